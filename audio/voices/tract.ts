/** The five resonances of the mouth, in hertz, that make a vowel or a consonant. */
export type Formants = readonly [number, number, number, number, number];

export type Phone =
  | 'a'
  | 'e'
  | 'i'
  | 'o'
  | 'u'
  | 'ə' // the sound of a relaxed mouth, as in "the"
  | 'â' // an "a" with a smile
  | 'm'
  | 'n'
  | 'b'
  | 'd'
  | 'g'
  | 'w'
  | 'y';

export type Tract = Record<Phone, Formants>;

/** A child of about two. */
export const CHILD: Tract = {
  a: [1050, 1850, 3700, 5000, 6600],
  â: [1150, 2150, 3800, 5100, 6600],
  e: [700, 2750, 3900, 5100, 6700],
  i: [430, 3350, 4100, 5300, 6800],
  o: [650, 1250, 3600, 4900, 6500],
  u: [470, 1150, 3450, 4800, 6400],
  ə: [780, 2200, 3800, 5000, 6600],
  m: [300, 1250, 2900, 4300, 6000],
  n: [300, 1900, 3300, 4700, 6300],
  b: [280, 900, 3100, 4700, 6400],
  d: [280, 2700, 4000, 5100, 6700],
  g: [280, 2700, 3000, 4900, 6500],
  w: [330, 850, 3200, 4700, 6400],
  y: [320, 3300, 4100, 5200, 6800],
};

export const WOMAN: Tract = {
  a: [850, 1250, 2800, 3900, 4900],
  â: [900, 1650, 2850, 4000, 5000],
  e: [560, 2250, 2950, 4000, 5000],
  i: [330, 2750, 3300, 4100, 5100],
  o: [520, 920, 2700, 3800, 4800],
  u: [370, 900, 2650, 3700, 4700],
  ə: [620, 1650, 2850, 3900, 4900],
  m: [260, 1000, 2200, 3300, 4600],
  n: [260, 1450, 2500, 3600, 4800],
  b: [240, 750, 2350, 3600, 4700],
  d: [240, 1950, 3000, 4000, 5000],
  g: [240, 2150, 2400, 3800, 4800],
  w: [290, 700, 2350, 3600, 4700],
  y: [270, 2700, 3250, 4100, 5100],
};

/** A bigger head is a longer tract: all resonances come down together. */
export const longer = (tract: Tract, factor: number): Tract =>
  Object.fromEntries(
    Object.entries(tract).map(([phone, formants]) => [phone, formants.map((f) => f / factor)]),
  ) as unknown as Tract;
