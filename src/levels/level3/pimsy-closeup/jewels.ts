/** Her jewels come in any order: five bodies wear all three, and those that she hasn't been given yet are hidden. */
import { act } from '../../../characters/figure.ts';
import { BEAMING } from '../../../characters/pimsy/beaming.ts';
import { frontEyes, TENSE_LEFT } from '../../../characters/pimsy/front-eyes.ts';
import { LIDS } from '../../../characters/pimsy/make-up.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { checkComplete } from '../../../controller/demands.ts';
import { game } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { place } from '../../../library/places.ts';
import { labelledSheet } from '../../../library/sheets.ts';
import { finish, JEWELLED, step3 } from '../cast.ts';
import { gesture } from '../gesture.ts';
import { dressed, look, type Mood, OPEN, RIG, stance } from '../rig.ts';

/**
 * Three flags in the game tell which jewels she has, and setVisibility copies them onto the bodies
 * that can wear them. The bodies that wait, laugh or admire the bracelet call it on their first
 * frame, so they start out with the right jewels. When her delight is over, enjoyed returns her to
 * waiting and then checks whether the level's demands are met. The kiss uses the same two steps,
 * waitForJewel and setVisibility, to begin the wait.
 */
const BARE_ARM = 1;

/**
 * The laugh over her stickers uses this stance too.
 */
export const FLAPPING = stance({ left: [4, 22], right: [4, 22] });

/** Her eyes are shut with pleasure, and their green comes down with the lids. */
const DELIGHTED = {
  sway: FLAPPING,
  rest: { eyes: BEAMING },
  onSkin: LIDS.map((lid) => place('Eyelid1copy', 0, 0, [.96, .9], { ...lid, y: lid.y + 10 })),
};

/**
 * The same words are flags in the game and labels of the twinkles, so they have to be renamed
 * together.
 */
export type Jewel = 'neckDone' | 'earringDone' | 'bracletDone';

/**
 * It may be called at any time and any number of times, since it only copies the flags. Without a
 * current step, or in one that has no pimsy6, it leaves before step3 is asked for.
 */
export function setVisibility(): void {
  if (!game.currentStep || !('pimsy6' in game.currentStep)) return;
  const { pimsy6 } = step3();
  // The bodies of her other moods are set too, not just the one on show, so a change of mood
  // doesn't lose a jewel.
  for (const body of JEWELLED) {
    const { neck, ering1, ering2, hnd } = pimsy6[body];
    neck.visible = game.neckDone;
    ering1.visible = ering2.visible = game.earringDone;
    // The bracelet is no clip of its own but a frame of the hand, so it is chosen by label and not
    // by visibility.
    hnd.gotoAndStop(game.bracletDone ? 'bc' : BARE_ARM);
  }
}

/**
 * The state it goes to is the first of the three in which she waits for jewels. There has to be a
 * current baby by then.
 */
export function waitForJewel(): void {
  game.busy = false;
  game.responseTime = 0;
  game.currentBaby!.gotoAndStop('Expnormalbraclet');
}

/**
 * The check comes last, so that the return to waiting can't overwrite what it sets going.
 */
const enjoyed = finish(() => {
  waitForJewel();
  checkComplete();
});

const waiting = (mood: Mood) => ({ ...dressed(mood, 'bracelet'), scripts: { 0: setVisibility } });

// The gesture for the bracelet begins and ends with empty bearings, which count as zero, so it
// joins her resting pose at both ends. At frame 3, halfway to the first key, her forearm is at 34
// of its 68 degrees.
define({
  /** Stars show where a jewel has just gone. */
  twinkles: labelledSheet<'blank' | Jewel>({
    blank: [],
    neckDone: [place('twinkle', 0, 54)],
    earringDone: [place('twinkle', -90, 8, 1, { mirror: true }), place('twinkle', 86, 8)],
    bracletDone: [place('twinkle', 88, 78)],
  }),

  bodyBabynormalwithbracelet: waiting('normal'),
  bodyBabywatchtensebracelet: waiting('tense'),
  bodyBabysobbingbracelet: waiting('sobbing'),

  bodyBabylaughwithneckless: {
    ...dressed('laugh', 'bracelet', DELIGHTED),
    scripts: counted({ count: 'laughCount', times: 4, from: 0, to: 10, begins: setVisibility, then: enjoyed }),
  },

  Eyefrontblinklookdown1: frontEyes({ look: [[3, 2], [3.2, 2]], shaded: true }),
  /** She holds out her arm and admires it. */
  bodyBabynormalwithbracelet_1: {
    ...act(RIG, {
      ...look('still', 'bracelet', { eyes: ['Eyefrontblinklookdown1'], rest: { eyes: OPEN } }),
      frames: 25,
      poses: gesture('right', {
        0: {},
        6: { forearm: 68, tilt: 5 },
        12: { arm: 4, forearm: 76, tilt: 6 },
        18: { forearm: 66, tilt: 5 },
        24: {},
      }),
      looks: { mouth: { 3: MOUTH.open, 6: MOUTH.laughing, 19: MOUTH.open, 22: MOUTH.closed } },
    }),
    scripts: { 0: setVisibility, 24: enjoyed },
  },

  bodyBabynormalwithneckless: dressed('normal', 'necklace'),
  Babyst4tense_Rightside_T2copydfdf: frontEyes({ ...TENSE_LEFT, sink: [.8, 1], shaded: true }),
  bodyBabywatchtenseneckless: dressed('tense', 'necklace', { eyes: ['Babyst4tense_Rightside_T2copydfdf', 'Babyst4tense_Leftside_T1'] }),
  bodyBabysobbingneckless: dressed('sobbing', 'necklace'),
  bodyBabynormalwithearrings: dressed('normal', 'earrings'),
  bodyBabywatchtenseearings: dressed('tense', 'earrings'),
  bodyBabysobbingearings: dressed('sobbing', 'earrings'),
  bodyBabyhappywithearings: dressed('watch', 'earrings'),
});
