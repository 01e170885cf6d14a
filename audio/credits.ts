/** For the credits screen; the full notices are in LICENCES.md. */
export const credits: readonly string[] = [
  'Music played on the MuseScore_General soundfont',
  'by S. Christian Collins, Michael Cowgill, Frank Wen and friends (MIT licence)',
];
