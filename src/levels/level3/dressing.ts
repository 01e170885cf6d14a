/** The dressing table with its mirror, comb and make-up. The title screen shows the same things. */
import { attachDragObjectAtPointer } from '../../controller/carry.ts';
import { pointHand } from '../../controller/hand.ts';
import type { ClipDefinition } from '../../kit/definition.ts';
import { outline } from '../../kit/drawing.ts';
import { arriving } from '../../library/arriving.ts';
import { counted } from '../../library/counted.ts';
import { define } from '../../library/define.ts';
import type { ClipName, SymbolName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import { prop } from '../../library/props.ts';
import { send, showThought, step3 } from './cast.ts';
import { MIRROR_FRAME, MIRROR_GLASS, TABLE_CLOTH, TABLE_SLOPE, TABLE_TOP } from './vanity.ts';

// Defines the things on the dressing table, the palette in which the brush is dabbed, and the two
// mirrors that can show Pimsy. Once taken, the palette is drawn by `facecolourboxcopy`, which
// plays the strokes and then has `attachBrush` hang the green brush on the pointer. A mirror stops
// on frame 0 and shows its reflection on frame 1, behind a sheen that clears and closes again.
// Parts are listed from front to back.
define({
  dressingTable: { parts: [{ of: TABLE_TOP, x: 106.5, y: 41, turn: TABLE_SLOPE }, { of: TABLE_CLOTH, x: 106.5, y: 41 }, { of: '_356' }] },
  comb: prop({
    shown: [place('_317_', -71, -17, [.677, .685]), place('sdttyty', -74.1, -15, [.598, .54], { alpha: .45 })],
    pad: [-90, -72, 180, 110],
  }),
  lipsticcopy: prop({
    shown: [place('_353', -4.9, -17, .446), place('_32', -9, 12.5, [.1, .11])],
    taken: [place('_354', -5, -2.9, .294), place('_32', -11, 12.5, [.1, .11])],
    pad: [-13, -21, 26, 44],
  }),
  eyeliner: { parts: [place('_355', -39.4, -4.4, .447), place('Bitmap26', -39.1, -2.4)] },
});

/* The brush is dabbed in the palette, and comes back to the pointer green. */

const PALETTE = [place('_352', -72, -46.5, .833), place('_32', -75.1, -33, [.757, 1.158])];
/** The tip of `Greeneyeshcopy`. */
export const BRUSH_TIP = [-3.7, -35] as const;
const GREEN_PAN = { x: -38, y: -13 } as const;
/**
 * The last frame of a stroke, so the clip has 21 frames, 0 to 20. Keep it even: the turning point
 * is keyed at `SWEEP / 2`, here frame 10, and has to be a whole frame.
 */
const SWEEP = 20;

/**
 * `Dobject` is switched to the green brush before it is attached, so that the pointer picks up the
 * right drawing. The hint shown here, `h_pimsy`, has the same green brush as its sign.
 */
function attachBrush(): void {
  const { Dobject, pimsy6 } = step3();
  pimsy6.onlooker.eyes.gotoAndStop('ahead');
  send({ Dobject: 'greenbrush' });
  attachDragObjectAtPointer(Dobject);
  showThought('h_pimsy');
  pointHand();
}

define({
  Greeneyesh: prop({
    shown: [place('_320_', -7.6, -27, [.316, .342]), place('_319_', -7.2, -10.5, .36), place('_32', -15, 20.6, [.153, .106])],
    pad: [-15, -29, 30, 57],
  }),
  facecolourbox: prop({ shown: PALETTE, taken: [{ of: 'facecolourboxcopy' }], pad: [-80, -55, 160, 110] }),
  facecolourboxcopy: {
    frames: SWEEP + 1,
    scripts: counted({
      count: 'actionCount',
      times: 2,
      from: 0,
      to: SWEEP,
      // Runs after the second stroke. In each stroke the brush goes from x -46 to -30 and back, 8
      // to either side of the pan's middle.
      then() {
        attachBrush();
        send({ makeupbox: 0 });
      },
    }),
    parts: [
      place('Greeneyeshcopy', GREEN_PAN.x - 8, GREEN_PAN.y, 1.699, {
        frame: 1,
        pivot: BRUSH_TIP,
        turn: -150,
        glide: { [SWEEP / 2]: { x: GREEN_PAN.x + 8, turn: -168 }, [SWEEP]: 'rest' },
      }),
      ...PALETTE,
    ],
  },
});

/* The mirror on the wall. */

/** The wall runs down to the right. */
const ON_THE_WALL = { x: -1.5, skew: [0, 7.7] } as const;
/**
 * Used both for the resting glass and for the clearing sheen, so that the two cover exactly the
 * same area.
 */
const GLASS = place('_357', -69.9, -105.7, .834);
/** How long it shows her, in frames. */
const REFLECTED = 69;

const reflecting = (body: ClipName): ClipDefinition<SymbolName> => ({
  parts: [{ of: 'mirrorClearing' }, place(body, 0, 30, .41, { mirror: true, mask: { of: outline(MIRROR_GLASS), ...ON_THE_WALL } })],
});
/** On frame 1 it shows Pimsy. */
const mirror = (reflection: ClipName): ClipDefinition<SymbolName> => ({
  frames: 2,
  scripts: { 0: (me) => me.stop() },
  parts: [{ of: MIRROR_FRAME, ...ON_THE_WALL }, { of: reflection, on: 1 }, { of: 'Symbol10' }],
});

// With 69 frames for `REFLECTED`, the sheen thins out by frame 7, stays thin until 62 and is full
// again at 69.
define({
  Symbol10: { parts: [GLASS, place('Bitmap27', -60.4, -101.9)] },
  /** She comes out of the glass's sheen, and goes back into it. */
  mirrorClearing: arriving(GLASS, { 7: { alpha: .14 }, [REFLECTED - 7]: {}, [REFLECTED]: { alpha: 1, ease: 0 } }),
  flower1: mirror('aaena_1'),
  flower1_1: mirror('aaena'),
  aaena_1: reflecting('bodyBabynormalapplylipstick_1'),
  aaena: reflecting('bodyBabynormalapplylipstick'),
});
