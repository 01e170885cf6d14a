/** Liam meets Pimsy, Jake and Akito at places that nothing ties together: move one of them on the stage, and net, rope or trunk will miss. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../tools/headless.ts';
import '../src/game.ts';
import type { DisplayObject } from '../src/kit/display.ts';
import { createClip } from '../src/kit/library.ts';
import { Stage } from '../src/kit/stage.ts';
import { type Step4, step4 } from '../src/levels/level4/cast.ts';
import { LOOP } from '../src/levels/level4/jake/parts.ts';
import { SPRINGS } from '../src/levels/level4/liam/fall.ts';
import { inside, symbolOf } from './sight.ts';
import { inLevel } from './world.ts';

/** Where a point of a symbol inside a figure lies on the stage. */
function spot(figure: DisplayObject, symbol: string, [x, y]: readonly [number, number] = [0, 0]) {
  // The first match inside the figure is taken, and a symbol that is not there throws. Without a
  // point, the symbol's own origin is measured.
  return inside(figure).find((one) => symbolOf(one) === symbol)!.localToGlobal(x, y);
}
const apart = (one: { x: number; y: number }, other: typeof one): number => Math.hypot(one.x - other.x, one.y - other.y);

test('the boot is in the loop, and neither Jake nor his rope jumps when he begins to pull', () => {
  // This stage has no canvas and is not driven by a running game: frames pass only through the
  // tick calls below, so each position belongs to a known frame.
  const stage = new Stage(null);
  const { jake2, liam3 } = stage.addChild(createClip('Step4')) as Step4;
  // Head, leg and loop, always in this order: the marks of Jake and Liam are compared by index,
  // and waiting[2] has to be the loop.
  const marks = (figure: DisplayObject) => [spot(figure, 'gr_new_boy_head'), spot(figure, 'gr_new_boy_leg'), spot(figure, 'rope4', LOOP)];
  jake2.gotoAndStop('Expnormalthrow');
  const waiting = marks(jake2);

  liam3.gotoAndStop('getup');
  for (let frame = 0; frame < 17; frame++) {
    // The stage is given the time in milliseconds at 24 frames a second, so frame 12 comes at 500.
    stage.tick((frame * 1000) / 24);
    // Until SPRINGS the boot is still on its way, so the distance counts only from that frame to
    // frame 16.
    if (frame < SPRINGS) continue;
    const off = apart(spot(liam3, 'l3', [0, 16]), waiting[2]!);
    assert.ok(off < 18, `the sole is ${off} from the middle of the loop on frame ${frame}`);
  }

  liam3.gotoAndStop('pullrope');
  // liam3 now shows Jake as well, so the three marks found inside it must lie within half a unit
  // of those taken from jake2.
  marks(liam3).forEach((mark, i) => assert.ok(apart(mark, waiting[i]!) < .5, `mark ${i} jumps by ${apart(mark, waiting[i]!)}`));
});

test('Pimsy does not jump when the hunter takes her over', () => {
  const { pimsy2, liam2 } = createClip('Step4') as Step4;
  pimsy2.gotoAndStop('scare');
  liam2.gotoAndStop('trappimsy');
  // Two points far apart on the body are compared, because one alone could match while she is
  // tilted or sized differently.
  for (const height of [-230, 230]) {
    const [free, hunted] = [pimsy2, liam2].map((figure) => spot(figure, 'bodyBabynormalscarring', [0, height]));
    assert.ok(apart(free!, hunted!) < .5, `she jumps by ${apart(free!, hunted!)}`);
  }
});

test("the trunk reaches the sleeper's cheek, and he laughs only while it does", () => {
  const world = inLevel(4);
  const { akito2, liam3 } = step4();
  // His laugh is read from the eyes: liamsMerryEyes is among his parts only while he laughs.
  const laughs = (): boolean => inside(liam3).some((one) => symbolOf(one) === 'liamsMerryEyes');
  world.ticks(60);
  liam3.gotoAndStop('sleep');
  world.ticks(30);
  // He must be quiet before the trunk moves; otherwise the laugh at the end would prove nothing
  // about the touch.
  assert.ok(!laughs());

  akito2.gotoAndStop('movetrunk');
  // The trunk's position is checked at just this tick, so a change to the timing of movetrunk
  // needs a new number here.
  world.ticks(14);
  const off = apart(spot(akito2, '_426'), spot(liam3, 'Boy_facecopy', [66, -4]));
  assert.ok(off < 16, `the tip is ${off} from his cheek`);
  assert.ok(laughs());
});
