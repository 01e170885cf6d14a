/** Level 3 as it is, played from its first hint to its end. */
import { orders, playthroughs } from './playthroughs.ts';

/**
 * The jewels go between lipstick and tatto, and what surrounds them is the same for each order.
 */
const story = (jewels: string): string => `
  +pimsy script +mom tray -mom askchair askeat milk askfloor dress makeupchair opendoor dryer comb band
  clickpimsy brush pimsy lipstick ${jewels} tatto removetatto
  askfloor1 turnpimsy fan bow turnpimsy1 shoe askdance`;

// Every entry from orders holds the numbers to draw and the jewels in the order that follows from
// them. Both are kept together, because a story played with another entry's numbers would expect
// the wrong jewel first.
playthroughs(3, {
  stories: orders('necklase', 'earring', 'braclet').map(([draws, jewels]) => [draws, story(jewels)]),
  unaided: 'milk milk> comb comb> pimsy> lipstick lipstick> necklase earring braclet tatto askdance',
  impatient: 'pimsy',
  lasting: {},
  sounds: {
    script: 'AppearSound',
    tray: 'OkSound',
    askeat: 'EatSound',
    milk: 'DrinkSound',
    opendoor: 'DoorOpen',
    dryer: 'DryerSound',
    comb: 'CombSound',
    band: 'LaughSound',
    lipstick: 'WowSound',
    necklase: 'LaughSound',
    removetatto: 'LaughSound',
    bow: 'DoorClose',
    shoe: 'ClapSound',
    askdance: 'DanceSound LaughSound',
  },
  returned: { askchair: 'drag_script', comb: 'drag_dryer', band: 'drag_comb', lipstick: 'drag_brush', tatto: 'drag_lipstick' },
});
