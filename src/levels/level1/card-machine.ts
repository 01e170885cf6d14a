/** The card machine on the cash desk. Its clip shows it on one frame only, on which all its parents hold it. */
import { circle, draw, type Stops } from '../../kit/drawing.ts';
import { type ClipPart, define, type Drawn, picture } from '../../library/define.ts';
import { fleeting } from '../../library/fleeting.ts';
import { turned } from '../../library/geometry.ts';

const MACHINE: readonly Drawn[] = [
  { of: 'glow_Starmain', name: 'glowEffect', x: 26.7, y: -28.7, scale: .55, shadow: { colour: '#99FF00', x: 0, y: 0, blur: 5 } },
  { of: '_152', x: -50.1, y: -24.7 }, // screen and keys
  { of: 'moneybox', x: -50.1, y: -24.7 },
  { of: draw({ d: 'M-48 27C-40 21 54 21 62 27C54 34 -40 34 -48 27Z', fill: 'rgba(102,0,0,0.302)' }) },
];

const [WHITE, CLEAR] = ['#FFFFFF', 'rgba(255,255,255,0)'];
const light = (radius: number, stops: Stops) => ({
  parts: [{ of: draw({ d: circle(0, 0, radius), fill: { radial: [0, 0, 0, 0, 0, radius], stops } }) }],
});

/** The frame on which each sparkle comes, and where it flies: degrees, clockwise from straight up. */
const SPARKLES = [[0, -90], [0, 40], [2, 90], [2, -50], [4, 180], [4, -20], [6, -135], [7, 65]] as const;

function sparkle([from, direction]: (typeof SPARKLES)[number]): ClipPart {
  const away = (distance: number) => {
    const [x, y] = turned([0, -distance], [0, 0], direction);
    return { x, y };
  };
  return fleeting({ of: 'glow_Star' }, [from, from + 11], {
    6: { ...away(52), scale: .7 },
    12: { ...away(70), scale: .5, alpha: 0, ease: 1 },
  });
}

define({
  moneybox: picture('_153'),
  Mc_moneymachine: { frames: 50, parts: MACHINE.map((part) => ({ ...part, on: 38 })) },

  /** A burst of light over the machine. It waits unseen on its first frame until it is played. */
  glow_Starmain: {
    frames: 15,
    scripts: {
      0: (me) => me.stop(),
      14(me) {
        me.gotoAndStop(0);
        me.x = -100;
      },
    },
    parts: [
      { of: 'glow_Star2', scale: .441, on: [2, 14] },
      { of: 'glow_Glow3', scale: .536, alpha: 0, on: [2, 9], glide: { 2: {}, 5: { alpha: 1 }, 9: { alpha: 0 } } },
      {
        of: 'glow_Glow4',
        scale: .347,
        alpha: 0,
        on: [0, 12],
        glide: { 2: { scale: .33, alpha: 1 }, 7: { scale: .24 }, 12: { scale: .05, alpha: 0 } },
      },
    ],
  },
  glow_Glow3: light(39.4, [[0, WHITE], [1, CLEAR]]),
  glow_Glow4: light(58.3, [[.6, CLEAR], [.8, WHITE], [1, CLEAR]]),
  glow_Star2: { frames: 20, parts: SPARKLES.map(sparkle) },
  glow_Star: { frames: 20, parts: [{ of: 'glow_Star1', y: .1, glide: { 19: { y: 0, turn: 143.1 } } }] },
  glow_Star1: { parts: [{ of: draw({ d: 'M0-8.4Q1-1 7.8 0Q1 1 0 8.4Q-1 1-7.8 0Q-1-1 0-8.4Z', fill: WHITE }), x: .8 }] },
});
