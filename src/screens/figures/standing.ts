/** Pimsy on the instructions screen, in her finished costume: she stands still, shows the way with one arm, and blinks. */
import { HANDS_AND_HEAD } from '../../characters/pimsy/costume/bodies.ts';
import { costumeBody, stand, UNDER_HER_FEET } from '../../characters/pimsy/costume/figure.ts';
import { MOUTH } from '../../characters/pimsy/mouths.ts';
import { define } from '../../library/define.ts';

const SHOWING = stand({ head: 3, left: [-2, 22], right: [18, 70] });

define({
  bodyBabynormalwithfancopy: costumeBody({
    layers: [...HANDS_AND_HEAD, 'skirt', 'dress', 'armLeft', 'armRight', 'fan', 'legs', UNDER_HER_FEET],
    rest: { ...SHOWING, eyes: { ...SHOWING.eyes, of: 'Eyefrontblinkcopy5' }, mouth: { ...SHOWING.mouth, frame: MOUTH.laughing } },
  }),
});
