/** What is said in the game. A line's place in the table is its frame in the speech bubble. */

export interface Line {
  /**
   * One string for each printed row, top to bottom; the breaks are chosen by hand to suit `size`
   * and the width in `text`. `words` in bubble.ts sets the first baseline at top + size and the
   * next ones 1.82 sizes further down each: `letsMakeCostumes`, with size 17.9 and top -57.7, has
   * its baselines at -39.8 and about -7.2. Neither `text` nor `bubble` is worked out from the
   * number of rows, so a row more or less moves only the lower edge of the words, and the numbers
   * of `bubble` have to be fitted again by hand.
   */
  rows: readonly string[];
  /** Height of the capitals. */
  size: number;
  /** The rows together: left, top, right. */
  text: readonly [left: number, top: number, right: number];
  /** Where the bubble's picture stands, and how far it is stretched to hold the words. */
  bubble?: readonly [x: number, y: number, across: number, down: number];
  /** Its speaker stands mirrored, bubble and all: written backwards, it can be read. */
  reversed?: true;
  /** The bubble's tail points to the other side. */
  flipped?: true;
}

/**
 * The order is the numbering: `frameOf` looks up a name's index among the keys, so an entry put in
 * or taken out shifts the frame of each one after it, while one added at the end shifts none.
 * `unused` holds frame 1, which keeps `letsMakeCostumes` on 2; being null, it gets neither words
 * nor a bubble, yet counts towards the clip's length. Names must not look like whole numbers,
 * since JavaScript lists such keys first. An entry without `bubble` gets the default in `picture`.
 * `satisfies` checks the entries but keeps their exact names, from which `LineName` is made; a
 * `Record<string, …>` annotation would let through any string.
 */
export const LINES = {
  peacockDecided: {
    rows: ['Mom, I have decided to', 'take part as peacock in', 'the velmora competition'],
    size: 20.2,
    text: [-77.7, -101.2, 262.1],
    bubble: [90.1, -31.6, 2.179, 2.25],
  },
  unused: null,
  letsMakeCostumes: { rows: ['Awesome! Let us make', 'peacock costumes at home'], size: 17.9, text: [-67, -57.7, 213.7], reversed: true },
  onlyPeacockPrints: {
    rows: ["No. We'll only pick", 'peacock print accessories'],
    size: 20.2,
    text: [-51.1, -69.4, 255.7],
    bubble: [103.2, -22.7, 1.85, 1.84],
  },
  finishBreakfast: {
    rows: ['Darling, can you quickly', 'finish with your breakfast and', 'then get ready?'],
    size: 18.6,
    text: [-67.7, -59.1, 273.4],
    bubble: [106, 4.9, 2, 2.05],
  },
  okInTheCrib: { rows: ['Ok Mom'], size: 36.8, text: [-18, -52.5, 157.8], bubble: [70.1, -15.8, 1.66, 1.68], flipped: true },
  removeCostume: { rows: ['Remove this costume'], size: 20.2, text: [-64, -35.6, 186], bubble: [62.8, -13.4, 1.56, 1.44] },
  wantToMakeLeaves: { rows: ['Mom I also want to', 'make these leaves'], size: 20.3, text: [-42.9, -56.3, 193.8] },
  makeThemTheSame: {
    rows: ['Sure, but make them same', 'as those kept on the table'],
    size: 19.6,
    text: [-46.5, -64.9, 268.7],
    bubble: [107.8, -21.5, 2.02, 1.81],
  },
  okAtTheTable: { rows: ['Ok Mom'], size: 28.6, text: [-13.1, -41.7, 123.6], bubble: [57.1, -12, 1.5, 1.58] },
  stickThemTogether: {
    rows: ['Now stick these cuttings', 'together. Cut blue paper in fringes', 'and stick the leaves on it'],
    size: 15.3,
    text: [-67.9, -69.3, 255.7],
    bubble: [95.2, -17.4, 1.89, 1.71],
  },
  stopCrying: { rows: ['Stop crying my', 'little doll'], size: 24.2, text: [-28.4, -71.5, 189.6], bubble: [79.6, -20.8, 1.73, 1.8] },
  yippee: { rows: ['Yippee!', "I've done it"], size: 24.1, text: [-4.8, -69.8, 169.6], bubble: [89.5, -15.5, 1.83, 1.92] },
  letsRead: { rows: ['Let us read', 'velmora script'], size: 24.3, text: [-56, -68.3, 209.7], bubble: [79.6, -13.1, 1.73, 1.61] },
  lookAtTheTop: {
    rows: ["Look mom, I've", 'designed the top'],
    size: 22.8,
    text: [-31.1, -66.8, 194.9],
    bubble: [79.6, -19.2, 1.73, 1.76],
  },
  iAmFlamingo: {
    rows: ['I am Flamingo,', 'National bird of Bahamas'],
    size: 19.5,
    text: [-70.2, -57.3, 225.7],
    bubble: [77.8, -13.1, 2.06, 1.61],
    reversed: true,
    flipped: true,
  },
  iAmEagle: {
    rows: ['I am Bald Eagle, National', 'bird of the United States'],
    size: 18.6,
    text: [-42.9, -60.9, 247.5],
    bubble: [102.3, -19, 1.9, 1.63],
    flipped: true,
  },
  iAmKangaroo: {
    rows: ['I am Kangaroo,', 'national animal of Australia'],
    size: 19.4,
    text: [-68.9, -64.8, 250.4],
    bubble: [90.9, -19.4, 2.16, 1.76],
  },
  iAmPeacock: { rows: ['I am Peacock,', 'National bird of India'], size: 20.3, text: [-58.8, -58, 208.9], bubble: [75, -15.8, 1.78, 1.68] },
  trappedAPeacock: {
    rows: ['Finally, I managed to trap a', 'Peacock. I’ll get a good', 'price for it'],
    size: 14.5,
    text: [-48.5, -65.6, 200.2],
    reversed: true,
  },
  whereIsThePeacock: { rows: ['Where is the beautiful', 'peacock?'], size: 17.8, text: [-47.7, -55.5, 195.6], flipped: true },
  peacockIsTrapped: { rows: ['Peacock has been', 'trapped'], size: 20.1, text: [-33.9, -61.1, 176.3] },
  letsRescueHer: {
    rows: ['Let’s rescue the', 'Peacock'],
    size: 20.3,
    text: [-29.5, -52.2, 166],
    bubble: [64.7, -8.5, 1.58, 1.5],
    flipped: true,
  },
  soTired: {
    rows: ['I am so tired.', 'Let me take a small nap'],
    size: 19.5,
    text: [-66.9, -59.1, 213.7],
    bubble: [73.3, -15.8, 1.94, 1.68],
  },
  thankYou: {
    rows: ['Thank you everyone for', 'rescuing me from the hunter'],
    size: 17.9,
    text: [-71.9, -56.1, 234.2],
    bubble: [81.2, -15.8, 1.96, 1.68],
    reversed: true,
  },
  saveAnimals: {
    rows: ['Stop Poaching And', 'Save Animals'],
    size: 20.2,
    text: [-22.7, -58.9, 200.2],
    bubble: [86.2, -15.8, 1.8, 1.68],
  },
  boredOfCartoons: {
    rows: ['I am bored of watching', 'these cartoons'],
    size: 18.7,
    text: [-41, -64, 223.1],
    bubble: [89.8, -25.5, 1.63, 1.69],
  },
  raiseYourHands: {
    rows: ['Pimsy, Please', 'raise your hands'],
    size: 20.2,
    text: [-28.3, -58.9, 170.8],
    bubble: [73.3, -15.8, 1.46, 1.45],
  },
  wowInTheMirror: {
    rows: ['Wow'],
    size: 27.4,
    text: [34.4, -39.7, 111.9],
    bubble: [73.3, -15.8, .88, 1.05],
    reversed: true,
    flipped: true,
  },
  whatIsHappening: {
    rows: ['What is happening?', 'Let me check'],
    size: 20.3,
    text: [-41.3, -59.1, 193.6],
    bubble: [76, -18, 1.68, 1.52],
    flipped: true,
  },
  letsGoShopping: { rows: ['So let’s go for shopping', 'to buy the necessities'], size: 17.9, text: [-50.3, -55, 202.1], reversed: true },
  wowAtTheBasket: { rows: ['Wow'], size: 27.4, text: [-52.5, -39.7, 25.1], bubble: [-14, -15.8, .88, 1.05] },
} satisfies Record<string, Line | null>;
