/** Little stars that fly out round what has just been finished. */
import { draw } from '../../kit/drawing.ts';
import type { Drawn } from '../../library/define.ts';
import { fleeting } from '../../library/fleeting.ts';
import { star } from '../../library/shapes.ts';

const STAR = draw({ d: star(10, 1.6), fill: '#ffd454', stroke: '#f5a623', width: .9 });

/** Where each ends, in shares of the reach, and how large it gets. */
const STARS = [[-1, -.15, 1.2], [.95, -.35, 1], [-.6, .6, .8], [1, .35, 1.3], [.25, .75, .9]] as const;
const [BRIGHTEST, GONE] = [4, 10];

export const twinkles = ({ x, y }: { x: number; y: number }, reach: number, from: number): Drawn[] =>
  STARS.map(([right, down, scale]) => {
    const out = (share: number) => ({ x: x + right * reach * share, y: y + down * reach * share });
    return fleeting({ of: STAR, ...out(.6), scale: .2 }, [from, from + GONE - 1], {
      [BRIGHTEST]: { ...out(.9), scale, ease: 1 },
      [GONE]: { ...out(1.05), scale: .2, turn: 45, ease: -1 },
    });
  });
