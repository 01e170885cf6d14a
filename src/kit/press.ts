/** What a press lands on. */
import { Clip } from './clip.ts';
import { Container, type DisplayObject } from './display.ts';
import { applyInverse, identity, setPlacement } from './matrix.ts';

const place = identity();

/** The topmost part drawn at a point of the container, or the outermost clip around it that is pressed as a whole. */
export function targetIn(container: Container, x: number, y: number): DisplayObject | null {
  for (let i = container.children.length - 1; i >= 0; i--) {
    const child = container.children[i]!;
    if (!child.visible || child.alpha <= 0 || !child.mouseEnabled || !container.reveals(i, x, y)) continue;
    setPlacement(place, child);
    const p = applyInverse(place, x, y);
    if (!p) continue;
    if (child instanceof Clip && child.hitArea) {
      if (child.hitArea.covers(p.x, p.y)) return child;
    } else if (child instanceof Container && !child.still) {
      const found = targetIn(child, p.x, p.y);
      if (found) return child.mouseChildren ? found : child;
    } else if (child.drawsAt(p.x, p.y)) return child;
  }
  return null;
}
