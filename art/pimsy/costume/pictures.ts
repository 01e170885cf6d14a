/** The pictures of Pimsy's costume. What she wears is drawn on her and cut out as her bodies show it. */
import '../../../src/characters/pimsy/index.ts';
import '../../../src/characters/pimsy/costume/index.ts';
import { LEGS } from '../../../src/characters/pimsy/costume/limbs.ts';
import { HALF_BAND, HALF_SKIRT } from '../../../src/characters/pimsy/costume/pieces.ts';
import { COSTUME_SIDE } from '../../../src/characters/pimsy/costume/turned.ts';
import { cut, type Draw, single } from '../../kit/cut.ts';
import { group, type Ink, part, place } from '../../kit/ink.ts';
import { placed } from '../../kit/placed.ts';
import { band } from './band.ts';
import { bareHeel, bow, cheekAway, clasp, hairBehind, heel, whirl } from './behind.ts';
import { dress, leg, neck, skirt, sleeve } from './clothes.ts';
import { fan, fanBase, featherEye, quill } from './feathers.ts';
import { cap, face, fringe, looseStrand, STRANDS } from './hair.ts';
import { bracelet, button, earring, eyeShadow, heart, necklace, wornBracelet } from './jewels.ts';
import { gown, looseHair, nearArm, sideBand } from './turned.ts';

/**
 * Assigns a drawing to each picture id of the costume, all while the module loads. This figure
 * joins the front view in paint order, and the first cut picks named parts out of it. Other views
 * have drawings and cuts of their own, while things that need no body go to single, with a box or
 * moved into their picture by a transform.
 */
const figure = (ink: Ink): string =>
  leg(ink) + neck(ink) + dress(ink) + skirt(ink) + part('face-bare', face(ink)) +
  part('cap', cap(ink)) + part('fringe', fringe(ink)) + part('band', band(ink)) + part('necklace', necklace(ink));

const BODY = 'bodyBabynormalwithshoe';
// The names under show must match those given to part. A list under at joins several placements:
// foot and shoe both begin with LEGS.footLeft, so a change there moves them together.
cut(figure, {
  _318_: { show: ['face-bare'], at: placed(BODY, '_318_') },
  _305: { show: ['cap'], at: placed(BODY, '_305') },
  _306: { show: ['fringe'], at: placed(BODY, '_306') },
  _126: { show: ['band'], hide: ['band-eye'], box: HALF_BAND },
  _285: { show: ['neck'], at: placed(BODY, 'swimdress01copy2', '_285') },
  _284: { show: ['dress'], at: placed(BODY, 'swimdress01copy2', '_284') },
  _266: { show: ['skirt'], box: HALF_SKIRT },
  _287: { show: ['thigh'], at: LEGS.thighLeft },
  _288: { show: ['shin'], at: [LEGS.shinLeft, ...placed('B_leg2copy_1', '_288')] },
  _283: { show: ['foot'], at: [LEGS.footLeft, ...placed('B_leg3_1', '_283')] },
  _348: { show: ['shoe'], at: [LEGS.footLeft, ...placed('B_leg3_1', '_348')] },
  fghjh: { show: ['necklace'], at: placed(BODY, 'neckless', 'fghjh') },
});

/** Strands hang from a point at their upper end. */
const hung = (id: keyof typeof STRANDS) => (ink: Ink): string => group(looseStrand(ink, STRANDS[id]), place(12, 4, 0, 1.35));
// The ids come from STRANDS itself, so a strand added there gets its picture without a change
// here. The cast is needed because Object.keys gives plain strings.
single(Object.fromEntries((Object.keys(STRANDS) as (keyof typeof STRANDS)[]).map((id) => [id, hung(id)])));

/**
 * Wraps a drawing so that it is moved each time it is drawn; the drawing itself keeps its own 0,0.
 */
const at = (draw: Draw, where: string): Draw => (ink) => group(draw(ink), where);

single({
  _134: at((ink) => featherEye(ink, 0, 0), place(28.5, 34.8, -65.7, 2.02)),
  hfttt: [fan, [-188.98, -199.8, 369.8, 207.8]],
  Bitmap5: [fanBase, [-163.4, -164.1, 330.5, 181.4]],
  _369_1: quill,
  _286: [sleeve, [-16.5, -15, 33, 34]],
  _247: at(button, place(13.5, 13.5, 0, 3.2)),
  fhrfh: at(earring, place(51, 70.5, 0, 5, 3.65)),
  dfgd: at(bracelet, place(50.5, 50, 0, 1.1)),
  _326_: [wornBracelet, [-11.5, -9.5, 23, 22]],
  _93: at(heart, place(87.5, 80)),
  Bitmap32: [eyeShadow, [-27.5, -38, 55, 44]],
});

/** Turned to the side. */
const SIDE = 'bodyBaby34watchtablecopy';
/** In the dance she holds her head at a tilt; the drawing doesn't. */
const upright = (hairPiece: '_373' | '_329') => [COSTUME_SIDE.parts.hair, ...placed('bhair012copy', hairPiece)];
// Hair and band are cut separately but share the head's placement through upright, which keeps the
// band in its place on the hair.
cut(looseHair, { _329: { at: upright('_329') } });
cut(sideBand, { _373: { at: upright('_373') } });
// The scale acts first and the shift after it: x 10 becomes 9.2, then 4.2.
cut((ink) => group(gown(ink), 'translate(-5 1) scale(.92 .99)'), { _375: { at: placed(SIDE, '_375') } });
// The far shin is the one from the front view, placed anew, so a change to leg shows here too.
cut(leg, { _376: { show: ['shin'], at: [COSTUME_SIDE.parts.shinFar, ...placed('B_leg2copy', '_376')] } });
single({ _374: [nearArm, [-13, -14, 26, 62]], _85: at(earring, place(33, 58, 0, 3)) });

/** From behind, and turned away. */
const BACK = 'bodyBabybacknormal1copy3';
const AWAY = 'bodyBaby34watchtablecopy2';
cut(hairBehind, { _367_1: { at: placed(BACK, '_367_1') } });
cut((ink) => hairBehind(ink, 34), { _378: { at: placed(AWAY, '_378') } });
cut(cheekAway, { _379: { at: placed(AWAY, '_379') } });
// Two ids share the heel and its box, and the bracelet is the one used from the front.
single({
  _368: [bareHeel, [-18.2, -9.4, 36.4, 34.7]],
  _377: [heel, [-18, -8, 36, 32]],
  _380: [heel, [-18, -8, 36, 32]],
  _370: [wornBracelet, [-11.5, -9.5, 23, 22]],
  Bitmap31_1: at(clasp, place(29, 18, 0, .72)),
  _358: at(bow, place(78, 58)),
});
cut(whirl, { _372: { at: placed('fdfdtte', '_372') } });
