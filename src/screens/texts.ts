/** What a grown-up reads aloud from the boards, row by row as it stands there. */

/** Every row but the last fills the board's width. */
export const INSTRUCTIONS = [
  'Hip, hip, hurray! Pimsy’s school is holding a Velmora',
  'competition, and its theme is “Birds and Animals”.',
  'Pimsy has made up her mind to go there as a peacock.',
  'Help Pimsy and her mother to shop for the costume,',
  'and for all the accessories that go with it. Then use',
  'your own ideas to make a wonderful costume. At last,',
  'put it on Pimsy, and choose beautiful colours for her',
  'make-up. And on the day of the competition, sit back',
  'and enjoy the little play that Pimsy and her friends',
  'put on for you!',
];

/**
 * The lettering of one level's board. The values differ from level to level because fewer rows are
 * set larger and begin lower, to sit in the same board.
 */
interface BoardText {
  rows: readonly string[];
  /** Left edge and first baseline. */
  x: number;
  /**
   * The other rows follow at steps of pitch, so the last baseline is y + (rows - 1) * pitch: for
   * the first level 199 + 7 * 24.9 = 373.3. Check this sum after adding a row, since a longer text
   * needs a smaller pitch or a higher start.
   */
  y: number;
  size: number;
  pitch: number;
  /**
   * The width to which rows are stretched, counted from x: 237.7 + 362.3 puts the right edge of
   * the last level's text at 600. Where it is left out, undefined is handed on to lettering.
   */
  justify?: number;
}

/**
 * The order is the order of the levels: the index chooses the frame, the number in the heading and
 * the room behind the board. The length also sets how many frames the level board has.
 */
export const LEVELS: readonly BoardText[] = [
  {
    x: 235.2,
    y: 199,
    size: 14.3,
    pitch: 24.9,
    rows: [
      'Pimsy is so excited! There is an animal',
      'costume contest, and she has set her',
      'heart on going as a colourful peacock.',
      'The costume and its accessories will',
      'be made at home, so first we have to',
      'buy everything for them. Go shopping',
      'with Pimsy and her mother, and make',
      'sure that nothing is forgotten!',
    ],
  },
  {
    x: 238.8,
    y: 206,
    size: 15.4,
    pitch: 26.9,
    rows: [
      'Well done! Pimsy has finished her',
      'shopping. Now her mother has to',
      'design the peacock costume, and',
      'the accessories that go with it.',
      'Help the two of them: give them',
      'all that they ask for, and make a',
      'beautiful costume for little Pimsy!',
    ],
  },
  {
    x: 232.6,
    y: 217.4,
    size: 15.4,
    pitch: 26.9,
    rows: [
      'Look, the peacock costume is',
      'ready! Now Pimsy has to put it on.',
      'She also needs make-up that goes',
      'with it, in all the bright colours of',
      'a real peacock. Hurry up, so that',
      'she is ready in time!',
    ],
  },
  {
    x: 237.7,
    y: 220.8,
    size: 15.4,
    pitch: 26.9,
    justify: 362.3,
    rows: [
      'Pimsy and her friends are dressed',
      'up and ready to act on the stage!',
      'Help them to give a perfect show.',
      'See what each of them wants, and',
      'be quick about it, so that the whole',
      'audience enjoys their acting!',
    ],
  },
];
