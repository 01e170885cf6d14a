/** The mother puts six drops of glue on the skirt, and later on the fan, and draws the piece toward her as she goes. */
import type { Stance } from '../../../characters/mother/posed.ts';
import { hush, sound } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import type { Key, Script } from '../../../kit/definition.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import { type Spot, turned } from '../../../library/geometry.ts';
import { finish, send, step2 } from '../cast.ts';
import { glueDrop } from '../glue-drop.ts';
import { SKIRT_GATHERED } from '../things/clothes.ts';
import { FAN_SPOTS, SKIRT_SPOTS } from '../things/glue.ts';
import { bendingTo, LOOKING_DOWN, puttingAway, seated, UPRIGHT } from './seated.ts';
import { fromStage, ON_HER_TABLE } from './table.ts';

const LAST = 131;
/** The frames on which a drop shows, lands, has its sound stopped, and on which her hand moves on. */
const STROKES = [
  { swells: 9, lands: 18, hushed: 18, leaves: 19 },
  { swells: 28, lands: 36, hushed: 36, leaves: 37 },
  { swells: 60, lands: 68, hushed: 68, leaves: 68 },
  { swells: 76, lands: 84, hushed: 87, leaves: 88 },
  { swells: 95, lands: 103, hushed: 105, leaves: 106 },
  { swells: 114, lands: 122, hushed: 122, leaves: 124 },
] as const;
/** The piece slides to the left before the last two drops. */
const SLIDES = [[88, 95], [106, 114]] as const;
/** From here on she looks to the right. */
const LOOKS_RIGHT = 60;
const FALL = 3;
const REACHES_BACK = 6;

/** In her hand: the bottle's nozzle, and how she tips it. */
const NOZZLE: Spot = [-31, 41];
const TIPPED = -84;
const NOZZLE_HEIGHT = 20;
const BOTTLE_BACK = puttingAway({ of: 'mh2copy3', frame: 0 }, LAST - 4);
const SITTING_UP = { lean: 0, breath: 0, tilt: 0, nod: 0, near: { wrist: [-24, 2], turn: -112, elbow: [-64, 12] } } as const;

/** Her other hand steadies the piece, clear of the bottle; `drawn` is how far it has pulled the piece along. */
const beside = (drawn = 0) => ({ wrist: [118 - drawn, 52], turn: -26 + drawn / 2, elbow: [78 - drawn / 3, 12] }) as const;

function tippedAt([x, y]: Spot): Partial<Stance> {
  const [right, down] = turned(NOZZLE, [0, 0], TIPPED);
  return { ...bendingTo(x, { wrist: [x - right, y - down], turn: TIPPED }), far: beside() };
}

interface Gluing {
  /** The piece and its spots where the stage shows them afterwards. */
  piece: Drawn & { x: number };
  spots: readonly (Drawn & { x: number; y: number })[];
  /** How far to the right of that it lies at first, and after the first slide. */
  away: readonly [number, number];
  then: () => void;
}

function gluing({ piece, spots, away, then }: Gluing) {
  const awayOn = (frame: number): number => away[SLIDES.findIndex(([from]) => frame < from)] ?? 0;
  const sliding = ({ x, ...part }: Gluing['piece']): Drawn => ({
    ...part,
    x: x + away[0],
    glide: Object.fromEntries<Key>(SLIDES.flatMap(([from, to]) => [
      [from, {}],
      [Math.round((from + to) / 2), { x: x + (awayOn(from - 1) + awayOn(to)) / 2, ease: -1 }],
      [to, { x: x + awayOn(to), ease: 1 }],
    ])),
  });
  const stances: Record<number, Partial<Stance>> = { 0: SITTING_UP, 45: SITTING_UP, 52: {}, [LAST]: UPRIGHT };
  const scripts: Record<number, Script> = { [LAST]: finish(then) };
  const drops: Drawn[] = [];
  STROKES.forEach(({ swells, lands, hushed, leaves }, i) => {
    const spot: Spot = [spots[i]!.x + awayOn(swells), spots[i]!.y];
    const nozzle: Spot = [spot[0], spot[1] - NOZZLE_HEIGHT];
    const spread = lands + 2;
    Object.assign(stances, { [swells]: tippedAt(nozzle), [leaves]: {} });
    scripts[swells] = () => sound('GlueDrop', 'glueSND');
    scripts[hushed] = () => hush('glueSND');
    drops.push(
      ...glueDrop({ nozzle, spot, frames: [swells, lands - FALL, lands, spread, spread], size: 4.4, spreadsTo: [8, 5] }),
      { ...sliding(spots[i]!), on: [spread + 1, LAST] },
    );
  });
  for (const [from, to] of SLIDES) {
    stances[to] = { ...stances[to], far: beside(awayOn(from - 1) - awayOn(to)) };
    stances[to + REACHES_BACK] = { far: beside() };
  }
  return {
    ...seated({
      frames: LAST + 1,
      stances,
      holds: BOTTLE_BACK.tool,
      onTable: [...drops, sliding(piece)],
      rest: {
        ...LOOKING_DOWN,
        farEye: { ...LOOKING_DOWN.farEye, on: [0, LOOKS_RIGHT - 1] },
        nearHand: { of: 'mh2copy3', frame: 0 },
      },
      looks: { nearHand: BOTTLE_BACK.hand, nearEye: { [LOOKS_RIGHT]: { of: 'mom_eye_01downcopy3' } } },
    }),
    scripts,
  };
}

/** The bottle is back, and the stage's own piece and spots take over. */
function handBack(piece: Clip, frame: number, spots: Clip): void {
  send({ drag_glue: 0 });
  piece.visible = spots.visible = true;
  piece.gotoAndStop(frame);
  send({ mom: 'normal' });
}

/** Also for a quick child, who brings the feathers before she is done. */
export const finishFanGluing = (): void => handBack(step2().fan1, 0, step2().gluepatch);

define({
  /** Her hand round the bottle. */
  mh2copy3: {
    frames: 8,
    parts: [
      fitted('_198', [-14, -9, 28, 44]),
      { of: '_200', pivot: [43, 2], x: NOZZLE[0], y: NOZZLE[1], scale: .42, turn: -120 },
      fitted('_199', [1, -4, 17, 28]),
    ],
  },

  mommakeskirtdropglu: gluing({
    piece: fromStage({ ...ON_HER_TABLE.skirt, frame: 2 }),
    spots: SKIRT_SPOTS.map((spot) => fromStage(spot, ON_HER_TABLE.skirtglue)),
    away: [SKIRT_GATHERED, SKIRT_GATHERED / 2],
    then: () => handBack(step2().skirt, 1, step2().skirtglue),
  }),
  mommakeFANdropglucopy: gluing({
    piece: fromStage({ ...ON_HER_TABLE.fan1, frame: 0 }),
    spots: FAN_SPOTS.map((spot) => fromStage(spot, ON_HER_TABLE.gluepatch)),
    away: [52, 26],
    then: finishFanGluing,
  }),
});
