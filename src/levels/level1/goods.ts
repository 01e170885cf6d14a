/** What the costume shop sells: things to take, each a picture of its own, and what they stand on. */
import { type ClipPart, define, picture } from '../../library/define.ts';
import { prop } from '../../library/props.ts';

define({
  bluedress: picture('_127', { centred: true, scale: .444 }),
  nek1: picture('_84', { x: -19.5, y: -8.2, scale: [.5, .621] }), // dear necklace
  Symbol3: picture('Bitmap38', { x: -81.5, y: -165 }), // lion costume
});

/** Two piles, the right one in front. A place is left empty when its top is taken. */
const pile = (x: number, foot: number, tops: number): ClipPart[] =>
  Array.from({ length: tops }, (_, i): ClipPart => ({ of: 'bluedress', x, y: foot - i * 12.6, scale: .9 })).reverse();
const PILE_LEFT = [-18, 19] as const;
const PILE_RIGHT = pile(18.5, 25.5, 4);

/** One lies in the other, so that both can be made out. */
const necklace = (y: number, scale: number): ClipPart => ({ of: '_82', centred: true, y, scale });
const earrings = (x: number, y: number): ClipPart => ({ of: 'earrings1', x, y, scale: .44 });
const EARRINGS_LEFT = [earrings(25.4, -9.5), earrings(-22.6, 19.5), earrings(25.4, 19.5)];
const BUST: ClipPart = { of: '_83', x: -46.7, y: -43, scale: .5 };

define({
  elephant: prop({ shown: [{ of: '_165', x: -44.3, y: -64.2, scale: .603 }], pad: [-44, -64, 89, 131] }),
  lion1: prop({ shown: [{ of: 'Symbol3' }], taken: [{ of: '_164', x: -81.5, y: -165 }], pad: [-81, -165, 240, 332] }),
  top: prop({ shown: [...PILE_RIGHT, ...pile(...PILE_LEFT, 4)], taken: [...PILE_RIGHT, ...pile(...PILE_LEFT, 3)] }),
  neck: prop({ shown: [{ of: '_84', x: -25.7, y: -19.8, scale: .54 }, BUST], taken: [BUST], pad: [-46, -40, 83, 70] }),
  peckneck: prop({ shown: [necklace(-9, .4), necklace(7, .54)], taken: [necklace(-9, .4)], pad: [-47, -33, 95, 64] }),
  earring_1: prop({
    shown: [earrings(-22.6, -9.5), ...EARRINGS_LEFT],
    taken: EARRINGS_LEFT,
    pad: [-46, -25, 95, 52],
  }),
  /** The tulle, with its shadow. */
  greenpapercopy: prop({
    shown: [{ of: '_132', x: -36.6, y: -50.1 }, { of: '_32', centred: true, y: 46, scale: [.56, .4] }],
    pad: [-75, -75, 150, 158],
  }),
});

/** The shop's fittings, and the bangles that only shine. */
define({
  Dresshanger1copy: picture('_166', { x: -47.2, y: -93.6, scale: .769 }), // a stand's pole
  Dresshanger1copy2: picture('_168', { x: -36.5, y: -64.4, scale: .668 }), // dress form
  rpart6: picture('_141', { centred: true, scale: .883 }), // rail before the hair bands
  glass1: picture('_525', { centred: true, x: -1.2, y: 4.7, scale: .9693 }), // the door's panes
  glass2: picture('_526', { centred: true, x: -1, y: 4.7, scale: .9693 }),
  banglesa: picture('_86', { centred: true, scale: [.519, .412], mirror: true }),
  banglesaa: picture('_87', { centred: true, scale: [.513, .412], mirror: true }),
  banglesxz: picture('_88', { centred: true, scale: .298 }),
});
