/** Where the high chair stands, and Pimsy in it; and how things round her lie in her own measure. */
import type { Drawn } from '../../../library/define.ts';

/** On the stage. */
export const HIGH_CHAIR = { x: 165.1, y: 317.1, scale: 1.032, mirror: true } as const;
/** In the chair's clip. */
export const SEATED = { x: -8.6, y: -64.9, scale: .52 } as const;
export const TABLE: Drawn = { of: 'Mc_Chairtable', name: 't1', x: -17.5, y: 15.3, scale: .62 };

function within(outer: { x: number; y: number; scale: number; mirror?: true }, part: Drawn): Drawn {
  const { x = 0, y = 0, scale = 1, turn = 0, mirror } = part;
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  const facing = outer.mirror ? -1 : 1;
  return {
    ...part,
    x: (facing * (x - outer.x)) / outer.scale,
    y: (y - outer.y) / outer.scale,
    scale: [across / outer.scale, down / outer.scale],
    turn: facing * turn,
    mirror: mirror === outer.mirror ? undefined : true,
  };
}

export const HER_TABLE = within(SEATED, TABLE);
/** The same thing in one of her bodies, exactly where the stage shows it. */
export const fromStage = (part: Drawn): Drawn => within(SEATED, within(HIGH_CHAIR, part));
