/** What points the way: the hint hand with a place for every target, and the arrow that leads to the shop. */
import type { Clip } from '../../kit/clip.ts';
import type { Key } from '../../kit/definition.ts';
import { define } from '../../library/define.ts';
import { lettering } from '../../library/lettering.ts';

/** x, y and turn of the tapping hand; 'over' has it reach from the other side. Frame 0 parks it beside the stage. */
const targets: readonly (readonly [x: number, y: number, turn: number, side?: 'over'])[] = [
  [-18.3, -4.6, 168.6],
  [-243.8, 216.9, 58.3, 'over'], // the remote
  [-443.2, 178.6, 168.6], // Pimsy at home
  [-345, 149.3, 168.6], // her mother at the shop's entrance
  [-281.2, 157.9, 168.6], // the elephant costume
  [-427.3, 174.4, 11.4, 'over'], // Pimsy at the entrance
  [-327.9, 111.2, 168.6], // the lion costume
  [-354.6, 243.7, 111.4], // her mother's place behind the counter
  [-420, 229.2, 95.9], // Pimsy's place beside her
  [-528.8, 257.8, 77.9], // the shopping bag
  [-594.9, 171.1, 169.1], // the feathers
  [-585.6, 223.6, 176.8], // the tulle
  [-586.1, 288, 168.6], // the bands
  [-199.1, 208, 59.3, 'over'], // the tops
  [-323.4, 291.7, 113.1, 'over'], // the earrings
  [-450.9, 297.1, 68.1], // the peacock necklace
  [-382.6, 289.3, 61.1], // the necklace that is too dear
  [-388.3, 332.1, 72.1], // the bracelet
  [-452.6, 237.9, -0.9, 'over'], // Pimsy behind the counter
  [-320.7, 193.1, 168.6], // her mother there
  [-413.5, 162.1, 108.4], // her mother's place at the cash desk
  [-436.5, 123.2, 11.4, 'over'], // her mother at the cash desk
  [-514.8, 160.8, 102.7], // the cash desk
];

/** Mirrored top to bottom, then turned. */
const pose = ([x, y, turn, side]: (typeof targets)[number]): Key => ({ x, y, skew: side ? [turn + 180, turn] : [turn, turn], scale: 0.4 });

define({
  Step1hand: {
    frames: targets.length,
    scripts: { 0: (me) => me.stop() },
    parts: [{ of: 'handCursor', ...pose(targets[0]!), jump: Object.fromEntries(targets.map((target, frame) => [frame, pose(target)])) }],
  },

  /** Pulses for as long as it is on stage: it starts over before it reaches its end. */
  bathroombtn: {
    frames: 20,
    labels: { end: 19 },
    scripts: {
      0: (me: Clip) => void (me.mouseChildren = false),
      18: (me) => me.gotoAndPlay(0),
      19: (me) => me.stop(),
    },
    parts: [{ of: 'batharrow', on: [0, 18], glide: { 9: { scale: 1.2 }, 18: 'rest' } }],
  },

  batharrow: {
    parts: [
      { ...lettering(["Let's go"], { size: 11, width: 64, colour: '#FFFFFF' }), x: -29.5, y: 9.2 },
      { ...lettering(["Let's go"], { size: 11, width: 64, colour: '#000000' }), x: -30.2, y: 11, alpha: 0.3 },
      { of: '_59', x: -72.5, y: -31.6, scale: 0.686 },
    ],
  },
});
