/** Pimsy in the close-up, and back on the stool after it, one state a frame. */
import { define } from '../../../library/define.ts';
import { place } from '../../../library/places.ts';
import { adorned } from '../../../library/states.ts';
import { onStool } from '../states.ts';

// She grows impatient from one frame to the next: each three "Exp" states have to stay together.
const WITH_STICKERS = [
  ['tattolaugh', 'bodyBabylaughwithtatto', 'laughSND'],
  ['Expnormaltatto', 'bodyBabynormalwithtatto'],
  ['Exptensetatto', 'bodyBabywatchtensetatoo', 'tenseSND'],
  ['Expsobbingtatto', 'bodyBabysobbingtatto', 'sobbingSND'],
] as const;

/**
 * The labels are called from the other files: the eye shadow leads to 'Expnormalshadow', the
 * lipstick to 'kiss', the jewels to 'Expnormalbraclet' and the sticker to 'tattolaugh', so a new
 * label has to be changed there too. A body with a name can be reached from scripts, which is how
 * setVisibility finds the jewels on it; one without a name can't be found that way.
 */
const CLOSE = onStool([
  ['', 'bodyBabyhappywithhband'],
  ['Expnormalband', { of: 'waitingForTheBrush', name: 'onlooker' }],
  ['Exptenseband', 'bodyBabywatchtensehband', 'tenseSND'],
  ['Expsobbingband', 'bodyBabysobbinghband', 'sobbingSND'],
  ['applyeyeshadow', 'bodyBabyapplygreensh'],
  ['', 'bodyBabyhappywitheyelid'],
  ['Expnormalshadow', 'bodyBabynormalwitheyelid'],
  ['Exptenseshadow', 'bodyBabywatchtenseeyelid', 'tenseSND'],
  ['Expsobbinglshadow', 'bodyBabysobbingeyelid', 'sobbingSND'],
  ['applylipstick', 'bodyBabynormalapplylipstick_1'],
  ['kiss', 'bodyBabynormalkissingexp'],
  ['necklaselaugh', { of: 'bodyBabylaughwithneckless', name: 'mkupbaby_happy' }, 'laughSND'],
  ['Expnormalnecklase', 'bodyBabynormalwithneckless'],
  ['Exptensenecklase', 'bodyBabywatchtenseneckless', 'tenseSND'],
  ['Expsobbingnecklase', 'bodyBabysobbingneckless', 'sobbingSND'],
  ['Expnormalring', 'bodyBabynormalwithearrings'],
  ['Exptensering', 'bodyBabywatchtenseearings', 'tenseSND'],
  ['Expsobbingring', 'bodyBabysobbingearings', 'sobbingSND'],
  ['lookbraclet', { of: 'bodyBabynormalwithbracelet_1', name: 'mkupbaby_watch' }],
  // In these three she waits for every jewel, wearing those that she has.
  ['Expnormalbraclet', { of: 'bodyBabynormalwithbracelet', name: 'mkupbaby' }],
  ['Exptensebraclet', { of: 'bodyBabywatchtensebracelet', name: 'mkupbaby_tense' }, 'tenseSND'],
  ['Expsobbingbraclet', { of: 'bodyBabysobbingbracelet', name: 'mkupbaby_sob' }, 'sobbingSND'],
  ['sticktatto', { of: 'bodyBabynormalwithtatto_1', name: 'tattoBaby' }],
  ...WITH_STICKERS,
  ['', 'bodyBabyhappywithearings'],
  ['blank'],
]);

// The twinkles are a part of their own beside her states, so their label can be set apart from her
// mood. The two extra stars belong to 'tattolaugh' alone. The second clip takes the same four
// sticker states, in the same order, but plays 'laughSND' with the happy body after them, which
// the close-up doesn't.
define({
  Mc_Babysitonchaircopy2: adorned(
    { ...CLOSE, parts: [{ of: 'twinkles', name: 'twinkles', y: -55 }, ...CLOSE.parts] },
    { tattolaugh: [place('twinkle', -72, -60, 1, { mirror: true }), place('twinkle', 68, -60)] },
  ),
  Mc_Babysitonchaircopy3: onStool([...WITH_STICKERS, ['', 'bodyBabyhappywithearings', 'laughSND'], ['blank']]),
});
