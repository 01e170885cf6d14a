/** Pimsy eats her bowl empty in four bites. */
import { act, type Change, together, type Worn } from '../../../characters/figure.ts';
import { MOUTH, SIDE_MOUTH } from '../../../characters/pimsy/mouths.ts';
import type { SidePart } from '../../../characters/pimsy/side.ts';
import type { Hand } from '../../../characters/reach.ts';
import { hush, sound } from '../../../controller/state.ts';
import type { Clip } from '../../../kit/clip.ts';
import type { Span } from '../../../kit/definition.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { inSpans } from '../../../library/keys.ts';
import { BREAKFAST, EMPTY } from '../breakfast.ts';
import { ask, step3 } from '../cast.ts';
import { arm, changed, EYES_SHUT, FIST, HEAD, LOOKING, moving, TRUNK } from '../robe-side.ts';
import { SITTING } from './bodies.ts';
import { fromStage, HER_TABLE } from './places.ts';

/** The fork points where her fingers do. */
const AT_BOWL: Hand = { x: 36, y: 84, turn: 56 };
/**
 * Only the last mouthful dips this low, at frame 70, before the hand returns to `AT_BOWL`.
 */
const SCOOPING: Hand = { x: 30, y: 86, turn: 46 };
const OVER_BOWL: Hand = { x: 26, y: 78, turn: 84 };
const IN_MOUTH: Hand = { x: 2, y: 52, turn: 155 };
const AT_LIP: Hand = { x: 7, y: 64, turn: 155 };
const UNDER_LIP: Hand = { x: 8, y: 72, turn: 136 };
/**
 * The last frame of a bite, which therefore has 80 frames, 0 to 79. The arm and the head end here
 * as they began, so that the next bite follows without a jump.
 */
const SWALLOWED = 79;

/**
 * Both drawings of the fork start where the hand does and move along with it. They change over
 * between frames 11 and 12, just as her lips close.
 */
const fork = (of: 'fork' | 'forkcopy2', on: Span): Worn<SidePart> => ({
  of,
  on,
  with: 'handNear',
  ...AT_BOWL,
  skew: [-90, -90],
  pivot: [12, 0],
});
/**
 * Held from frame 9 to 15, while the fork is at her mouth.
 */
const LEANING = { tilt: -3.4, head: [0, 6] } as const;
const UPRIGHT = { tilt: 0 } as const;
const { eyeNear, eyeFar } = SITTING.parts;

/** The frames on which her lips are open. */
const CHEWS: readonly Span[] = [[24, 28], [35, 41], [50, 56], [64, 70]];
/** Her open mouths from the side all show teeth, as if she talked. */
const PARTED: Change = { of: 'Babymouth01_1', frame: MOUTH.kissing };
const SHUT: Change = { of: 'leaps34', frame: SIDE_MOUTH.closed };
/** Her jaw drops each time, while she rocks her head to the taste. */
const CHEWING = Object.fromEntries(CHEWS.flatMap(([opens, last], chew) => {
  // One tilt for each span in `CHEWS`, so the two lists must stay equally long. The second chew,
  // [35, 41], drops the jaw at frame 37 with a tilt of 4, and at 44 keeps the tilt but gives no
  // more offset to head or mouth.
  const tilt = [0, 4, -3, 1][chew]!;
  return [
    [opens + 2, { tilt, head: [0, 2.5] as const, mouth: { y: 1, scale: [1.4, .95], skew: [6, -178] } as const }],
    [last + 3, { tilt }],
  ];
}));
/**
 * She shuts her eyes at frame 14 to taste, opens them at 46 and looks down into the bowl from 64,
 * which is also how the next bite starts.
 */
const tasting = (eye: Drawn, down: Pick<Drawn, 'of'>) => ({ 14: { of: eye.of, ...EYES_SHUT }, 46: { of: eye.of }, 64: down });

define({
  Babysitchaireategg: {
    ...act(changed(SITTING, arm('Near', { ...AT_BOWL, frame: FIST })), {
      frames: SWALLOWED + 1,
      layers: [
        { ...fromStage(BREAKFAST.drag_milk), frame: 0 },
        'forearmNear',
        'handNear',
        fork('fork', [0, 11]),
        fork('forkcopy2', [12, SWALLOWED]),
        { ...fromStage(BREAKFAST.bowl), name: 'inbowl' },
        { ...fromStage(BREAKFAST.tray), name: 'tray' },
        ...HEAD,
        'forearmFar',
        'handFar',
        HER_TABLE,
        ...TRUNK,
      ],
      rest: { ...LOOKING.down, armNear: { of: 'barmcopy4', frame: 7 }, forearmNear: { of: 'bhand1copy' } },
      poses: together(
        moving('Near', {
          0: AT_BOWL,
          9: IN_MOUTH,
          11: IN_MOUTH,
          12: AT_LIP,
          15: AT_LIP,
          19: UNDER_LIP,
          24: OVER_BOWL,
          29: AT_BOWL,
          60: AT_BOWL,
          70: SCOOPING,
          [SWALLOWED]: AT_BOWL,
        }),
        { 9: LEANING, 15: LEANING, ...CHEWING, [SWALLOWED]: UPRIGHT },
      ),
      looks: {
        mouth: { 3: SIDE_MOUTH.open, 5: SIDE_MOUTH.wide, 12: SIDE_MOUTH.closed, ...inSpans(CHEWS, PARTED, SHUT) },
        eyeNear: tasting(eyeNear, LOOKING.down.eyeNear),
        eyeFar: tasting(eyeFar, LOOKING.down.eyeFar),
      },
    }),
    scripts: {
      // Starts once the fork has left her lips, and is hushed under the same name, `eatSND`, when
      // the bite ends.
      19: () => sound('EatSound', 'eatSND', true),
      ...counted({
        count: 'eatCount',
        times: 4,
        from: 0,
        to: SWALLOWED,
        // Each bite moves the bowl on by one frame, so it empties step by step. The bowl is found
        // by the name `inbowl` that it gets in the layers.
        begins: ({ inbowl }: Clip & { inbowl: Clip }) => inbowl.gotoAndStop(inbowl.currentFrame + 1),
        ends: () => hush('eatSND'),
        then() {
          const stage = step3();
          // This clip draws its own tray, bowl, milk and fork, so the stage's things take over
          // when the meal is done.
          for (const thing of [stage.tray, stage.bowl, stage.drag_milk, stage.fork]) thing.visible = true;
          // The stage's bowl did not follow the bites and has to be set to empty, or it would look
          // full again.
          stage.bowl.gotoAndStop(EMPTY.bowl);
          ask('h_milk');
        },
      }),
    },
  },
});
