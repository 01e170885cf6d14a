/** All that Jake does, by label: in the first act, and in the rescue and the finale. */
import { define } from '../../../library/define.ts';
import { friendStates } from '../friends/states.ts';
import { face } from '../friends/talk.ts';
import { LIPS, PLACE, PLACED_SHADOW, PROUD, RUBBING_AN_EYE, SOBBING, standing, TENSE, WRINGING_PAWS } from './rig.ts';

/**
 * Both characters below are built on this: `jake` takes it as it is, `jakerescusepimsy` spreads it
 * and adds a hit area, so a change here reaches him in the first act and in the rescue alike. The
 * two voice keys are the same mood words that `keeps` takes in the rows.
 */
const LION = { voices: { tense: 'jackTensedSND', sobbing: 'jackSobbingSND' }, shadow: PLACED_SHADOW, place: PLACE } as const;
/**
 * For a state whose clip brings a shadow itself: `mc_new_bay_normalthrowrope` appends one to its
 * parts, and `jakeentercopy` gets one through `hoppingIn`. The one from LION would come on top of
 * it.
 */
const OWN_SHADOW = { shadow: false } as const;

// The first word of a row is the label that `send` uses elsewhere, so the two must be renamed
// together. For instance, `comein1` plays `jakeentercopy`, which on frame 15 sends
// `Expnormalrope`, and `throwrope` ends on frame 37 by sending `Expnormalthrow`.
define({
  jakenormal: standing('calm', face('gr_new_boy_normal', LIPS.open), { stance: PROUD }),
  jaketence: standing('tense', TENSE, { stance: WRINGING_PAWS }),
  jakesobbing: standing('sobbing', SOBBING, { stance: RUBBING_AN_EYE }),

  jake: friendStates(LION, [
    ['normal', 'jakenormalcopy'],
    ['herethere', 'mc_new_bay_normalcopy'],
    ['comeinside', { of: 'Symbol217' }, OWN_SHADOW],
    ['angry', 'mc_new_bay_lion'],
    ['dance', 'mc_new_bay_liondance'],
    ['peacocktalk', 'jakesay'],
    ['normal1', 'jakewatch'],
    ['tense', 'jaketence', { keeps: 'tense' }],
    ['sobbing', 'jakesobbing', { keeps: 'sobbing' }],
    ['rescuetalk', 'jakesayletsrescueher'],
    ['think', 'jakenormalthink'],
    ['blank'],
  ]),

  jakerescusepimsy: friendStates({ ...LION, hit: { name: 'jkhit', x: 267.3, y: -16.8, scale: [.473, .454] } }, [
    // Never drawn, but it stands here for the level's first tick, and its figure counts an action then.
    ['comein', { of: 'jakeenter' }, OWN_SHADOW],
    ['normal', 'jakenormal'],
    ['tense', 'jaketence', { keeps: 'tense' }],
    ['sobbing', 'jakesobbing', { keeps: 'sobbing' }],
    ['Expnormalrope', 'mc_new_bay_normalrope'],
    ['Exptenserope', 'mc_new_bay_tenserope', { keeps: 'tense' }],
    ['Expsobbingrope', 'mc_new_bay_sobbingrope', { keeps: 'sobbing' }],
    ['throwrope', 'mc_new_bay_normalthrowrope', OWN_SHADOW],
    ['Expnormalthrow', 'mc_new_bay_normalthrowropecopy'],
    ['Exptensethrow', 'mc_new_bay_tensethrowrope', { keeps: 'tense' }],
    ['Expsobbingthrow', 'mc_new_bay_sobbingthrowrope', { keeps: 'sobbing' }],
    ['lookakito', 'mc_new_bay_lookakitothrowrope'],
    ['blank'],
    ['', 'mc_new_bay_eyeviewakito', { shadow: false, hit: false, keeps: 'both' }],
    ['dance', 'mc_new_bay_liondance', { hit: false }],
    ['comein1', { of: 'jakeentercopy' }, { ...OWN_SHADOW, hit: false }],
  ]),
});
