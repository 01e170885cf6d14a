/** General MIDI program, and how loud its C5 is in our soundfont, so that parts can be balanced in decibels. */
export interface Instrument {
  program: number;
  loudness: number;
  /** Blown or bowed: long notes swell and sink. */
  sings?: true;
}

/** Only instruments that are in tune over the range we use: checked to within ten cents. */
export const INSTRUMENTS = {
  piano: { program: 0, loudness: -33 },
  celesta: { program: 8, loudness: -35 },
  musicBox: { program: 10, loudness: -41 },
  marimba: { program: 12, loudness: -33 },
  xylophone: { program: 13, loudness: -36 },
  accordion: { program: 21, loudness: -31, sings: true },
  harmonica: { program: 22, loudness: -29, sings: true },
  guitar: { program: 24, loudness: -36 },
  steelGuitar: { program: 25, loudness: -37 },
  bass: { program: 33, loudness: -25 },
  harp: { program: 46, loudness: -35 },
  strings: { program: 48, loudness: -27, sings: true },
  trumpet: { program: 56, loudness: -25, sings: true },
  trombone: { program: 57, loudness: -21, sings: true },
  tuba: { program: 58, loudness: -21, sings: true },
  horn: { program: 60, loudness: -25, sings: true },
  oboe: { program: 68, loudness: -24, sings: true },
  bassoon: { program: 70, loudness: -26, sings: true },
  clarinet: { program: 71, loudness: -26, sings: true },
  flute: { program: 73, loudness: -25, sings: true },
  panFlute: { program: 75, loudness: -27, sings: true },
  ocarina: { program: 79, loudness: -22, sings: true },
  banjo: { program: 105, loudness: -32 },
  kalimba: { program: 108, loudness: -36 },
  steelDrum: { program: 114, loudness: -35 },
} satisfies Record<string, Instrument>;

/** The drum kit has one sound on each key. */
export const DRUMS = {
  kick: 36,
  rim: 37,
  brush: 38,
  clap: 39,
  hat: 42,
  tambourine: 54,
  cowbell: 56,
  highBongo: 60,
  lowBongo: 61,
  highConga: 63,
  lowConga: 64,
  maracas: 70,
  claves: 75,
  highBlock: 76,
  lowBlock: 77,
  triangle: 81,
  shaker: 82,
} satisfies Record<string, number>;

export type InstrumentName = keyof typeof INSTRUMENTS;
export type DrumName = keyof typeof DRUMS;
