/** Her legs hang over the edge of the stool and swing by turns, on their own clock. */
import { LEGS } from '../../../characters/pimsy/costume/limbs.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { everyFrame } from '../../../library/keys.ts';
import { place } from '../../../library/places.ts';

const KNEE = { x: 29, y: 194 } as const;
const SWING = { frames: 40, degrees: 7, foreshortening: .07 } as const;
/** Her knee comes towards us and catches the light. */
const KNEECAP = draw({
  d: 'M-16 0A16 15 0 0 1 16 0Q16 10 12 26H-12Q-16 10 -16 0Z',
  fill: { radial: [0, -6, 0, 0, -1, 26], stops: [[0, '#A39CFF'], [.4, '#625DDE'], [.65, '#4441B8'], [1, 'rgba(68,65,184,0)']] },
});

function leg(side: -1 | 1): Drawn[] {
  const facing = side > 0 ? { mirror: true } as const : {};
  const swung = (frame: number) => {
    const forwards = side * Math.sin((2 * Math.PI * frame) / SWING.frames);
    return { turn: side * (forwards + .6) * SWING.degrees, scale: [1.08, 1 - forwards * SWING.foreshortening] } as const;
  };
  return [
    { of: 'hangingShin', x: side * KNEE.x, y: KNEE.y, ...facing, jump: everyFrame([0, SWING.frames - 1], swung) },
    place('_287', side * (KNEE.x - 5), KNEE.y - 18, [.8, .6], { centred: true, turn: -side * 20, ...facing }),
  ];
}

define({
  /** From the knee. The foot hangs with its toes down. */
  hangingShin: {
    parts: [
      { of: KNEECAP, y: -2, scale: [1, .92] },
      { ...LEGS.shinLeft, x: 0, y: 14 },
      { ...LEGS.footLeft, x: -20, y: 40, scale: [1.255, 1.5] },
    ],
  },
  danglingLegs: { frames: SWING.frames, parts: [...leg(-1), ...leg(1)] },
});
