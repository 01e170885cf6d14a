/** What is asked for in level 4: both bubbles show whose turn it is. */
import { actHint_step4, actOtherHint } from '../../controller/hints.ts';
import type { Mask } from '../../kit/definition.ts';
import { outline } from '../../kit/drawing.ts';
import { bubble, GROWTH, hintSheet, type Message } from '../../library/bubbles.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { ClipName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import { AKITO } from './akito/rig.ts';
import { cageWith, pimsyInside } from './cage.ts';
import type { Level4Labels } from './cast.ts';
import { JAKE } from './jake/rig.ts';
import { JAS } from './jas/rig.ts';
import { LAYLA } from './layla/rig.ts';
import { LIAM, RESTING, UPPER } from './liam/rig.ts';
import { MIA } from './mia/rig.ts';
import { sideBySide, still, stillPimsy } from './stills.ts';

/**
 * Draws the two hint bubbles of level 4. The friends, Pimsy, the kangaroo and the cage are first
 * defined as still pictures under clip names. Then portrait, cage and place fit those clips into a
 * bubble, and showing pairs them with the labels that ask for them. hintSheet gathers these
 * messages round a common bubble, and the outer clips show the sheets by name.
 */
const WIDE_AWAKE = { eyes: { frame: 0 } } as const;
/**
 * These four are kept in constants because each is used twice: in a portrait alone, and in the
 * group picture Symbol182.
 */
const layla = still(LAYLA, WIDE_AWAKE);
const jas = still(JAS, WIDE_AWAKE);
const akito = still(AKITO, WIDE_AWAKE);
const mia = still(MIA, WIDE_AWAKE);

// Symbol185 takes Pimsy by the name FLKcopy3, so a change to her still shows in the cage as well.
// FLKcopy5 spreads RESTING and its rest into new objects before it turns the body, which leaves
// the shared rig as it was.
define({
  FLKcopy2: picture('kangaroo11', { scale: .84 }),
  FLKcopy3: stillPimsy(WIDE_AWAKE),
  FLKcopy4: jas,
  FLKcopy5: still(
    { ...RESTING, rest: { ...RESTING.rest, body: { turn: 3 } }, layers: UPPER },
    { eyes: { of: 'Boy_eyelookherethere', frame: 0 } },
  ),
  FLKcopy6: layla,
  FLKcopy7: mia,
  FLKcopy8: still(LIAM, WIDE_AWAKE),
  FLKcopyjk: still(JAKE, WIDE_AWAKE),
  FLKcopyak: akito,
  Symbol182: sideBySide(220, akito, layla, jas, mia),
  Symbol183: cageWith('shut'),
  Symbol184: cageWith('open'),
  Symbol185: cageWith('shut', pimsyInside('FLKcopy3')),
});

/**
 * The tail at the right is this bubble mirrored about x = 3, where portraits stand: -97.2 is 100.2
 * to the left of it and 103.2 as far to the right. Scale and y follow from here, but a new x must
 * be matched by hand in tailRight.
 */
const BUBBLE = { x: -97.2, y: -79.6, scale: .682 } as const;
/** Mia sits too high for a bubble over her head. */
const SIDEWAYS = { x: -76, y: 40, scale: [.48, .92], turn: -90 } as const;
/** The bubble's white, open at the top: hoods and hats stand out over its rim. */
const WHITE: Mask = { of: outline('M-86 -200H92V-20C92 22 60 30 3 30C-54 30 -86 22 -86 -20Z') };

/**
 * The extras are spread after the mask, so a caller could replace that too.
 */
const portrait = (of: ClipName, more: Partial<Drawn> = {}): Drawn => place(of, 3, 2, .42, { mask: WHITE, ...more });
const TURNED = { mirror: true } as const;
/**
 * Makes one message a label, and all of them share the same part: two labels with PIMSY give two
 * messages with one picture.
 */
const showing = <Label extends string>(part: Drawn, ...labels: readonly Label[]): Message<Label>[] =>
  labels.map((label) => ({ label, shows: [part] }));
/** For those who stand at the right, with their bubble at their left. */
const tailRight = <Label extends string>(messages: readonly Message<Label>[]): Message<Label>[] =>
  messages.map((message) => ({ ...message, bubble: { ...BUBBLE, x: 103.2, scale: [-BUBBLE.scale, BUBBLE.scale] } }));
const cage = (of: ClipName): Drawn => place(of, 3, -32, .38);

const PIMSY = portrait('FLKcopy3', { scale: .4 });

// The same portrait can need another bubble: Jas has his tail at the left for h_jasfloor, where he
// is fetched, and at the right for h_jfloor.
define({
  hintstep4: bubble('hintstep4a', GROWTH, actHint_step4),
  hintstep4a: hintSheet<Level4Labels['hint']>([
    { label: 'blank' },
    ...tailRight(showing(PIMSY, 'h_askfloor')),
    ...showing(PIMSY, 'h_askdance'),
  ], BUBBLE),

  hint4oyjer: bubble('hintstep4aother', { frames: 10, from: { scale: .424, alpha: 0 }, to: { scale: 1, alpha: 1 } }, actOtherHint),
  hintstep4aother: hintSheet<Level4Labels['ohint']>([
    { label: 'blank' },
    ...showing(place('FLKcopy2', 3, -28), 'h_kangaroo'),
    ...showing(PIMSY, 'h_clickpimsy', 'h_rescuepimsy'),
    ...showing(portrait('FLKcopy4', TURNED), 'h_jasfloor', 'h_jasdance', 'h_jkaskjas'),
    ...tailRight(showing(portrait('FLKcopy4', TURNED), 'h_jfloor')),
    ...showing(cage('Symbol183'), 'h_opencage'),
    ...showing(cage('Symbol184'), 'h_closecage'),
    { shows: [cage('Symbol185')] },
    ...showing(portrait('FLKcopy6', { ...TURNED, y: 8, scale: .38 }), 'h_laylafloor', 'h_lfloor', 'goback'),
    { label: 'h_miafloor', shows: [portrait('FLKcopy7', { x: 6, scale: .4 })], bubble: SIDEWAYS },
    ...showing(portrait('FLKcopy8', TURNED), 'h_lmaskpimsy'),
    ...showing(portrait('FLKcopy8'), 'h_asksleep', 'h_cageliam'),
    ...showing(portrait('FLKcopy5'), 'h_getup'),
    ...showing(portrait('FLKcopyjk'), 'h_rope', 'h_pullrope', 'h_jkfloor'),
    ...showing(portrait('FLKcopyak'), 'h_trunk', 'h_akfloor'),
    ...tailRight(showing(place('Symbol182', 3, -21, .175), 'h_pickall')),
  ], BUBBLE),
});
