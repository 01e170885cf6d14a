/** Pimsy's eyes when something delights her. */
import type { Span } from '../../kit/definition.ts';
import { define, picture } from '../../library/define.ts';

/** Her eyes shut with pleasure. */
export const BEAMING = { of: 'Eyefrontblinkcopy', frame: 7 } as const;
const EYES_SHUT: Span = [7, 28];
const EYES_OPEN: readonly Span[] = [[0, 6], [29, 47]];

define({
  Symbol25: picture('_298', { scale: .54, centred: true }),
  /** Left to themselves, they shut for a good while, and open again. */
  Eyefrontblinkcopy: {
    frames: 48,
    parts: [
      { of: 'Bitmap1', x: -3.2, y: -2, scale: .44, centred: true, on: EYES_OPEN },
      { of: 'Bitmap39', x: -3.2, y: -2, scale: .38, centred: true, on: EYES_SHUT },
      { of: 'Symbol20', x: -27.7, y: 9.2, on: EYES_OPEN },
      { of: 'Symbol20', x: 21.3, y: 9.5, on: EYES_OPEN },
      { of: 'Symbol25', x: -30, y: 5.8, on: EYES_OPEN },
      { of: 'Symbol25', x: 23.4, y: 5.8, mirror: true, on: EYES_OPEN },
    ],
  },
});
