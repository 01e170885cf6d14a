/** The kit's rules of time, order and presses, on small clips of its own. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../tools/headless.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { Again, ClipDefinition, Part } from '../src/kit/definition.ts';
import { Container } from '../src/kit/display.ts';
import { circle, draw, outline, rectangle } from '../src/kit/drawing.ts';
import { images } from '../src/kit/images.ts';
import { createClip, register } from '../src/kit/library.ts';
import { apply, identity, setPlacement } from '../src/kit/matrix.ts';
import { canvases } from '../src/kit/canvases.ts';
import { Stage } from '../src/kit/stage.ts';
import { ease, tween } from '../src/kit/tween.ts';

/** Tests reach the children by name. */
type Fixture = any;

/**
 * Goes up with each `onStage` and gives its clips their suffix, because the library is shared by
 * the tests of this file.
 */
let count = 0;
const pad = draw({ d: rectangle(0, 0, 10, 10), fill: '#f00' });

const still: ClipDefinition = { parts: [{ of: pad }] };
/**
 * A clip that shows the pad on each of its frames, for tests where only the count of frames and
 * the scripts matter. Without a script that stops it, it starts over after its last frame.
 */
const runs = (frames: number, scripts: ClipDefinition['scripts'] = {}): ClipDefinition => ({ frames, scripts, parts: [{ of: pad }] });

/** Builds the last of the given clips on a stage of its own. Names are made unique, so that fixtures can't meet. */
function onStage(clips: Record<string, ClipDefinition>, canvas: HTMLCanvasElement | null = null) {
  const suffix = `~${++count}`;
  // Only names found among the given clips get the suffix. Drawings, parts without an `of` and
  // names from elsewhere, such as the picture `block~`, stay as they are.
  const renamed = (part: Part | Again): Part | Again =>
    'of' in part && typeof part.of === 'string' && part.of in clips ? { ...part, of: part.of + suffix } : part;
  for (const [name, clip] of Object.entries(clips)) register({ [name + suffix]: { ...clip, parts: clip.parts.map(renamed) } });
  const make = (name: string): Fixture => createClip(name + suffix);
  const stage = new Stage(canvas);
  // The last key is the top one, so callers must list the clip under test at the end.
  const top = stage.addChild(make(Object.keys(clips).at(-1)!));
  let time = 0;
  const ticks = (n: number): void => {
    // 24 ticks make a second, about 41.7 ms each. The time goes on from one call to the next,
    // which the tweens depend on.
    for (let i = 0; i < n; i++) stage.tick(time += 1000 / 24);
  };
  return { stage, top, make, ticks };
}

const log: string[] = [];
/**
 * Reading empties the log. It is shared by the tests, so one that leaves entries behind would
 * spoil the next one's first comparison.
 */
const logged = (): string => log.splice(0).join(' ');

/** A state clip of bodies: `states` gives each label its body's definition. */
function figure(states: Record<string, ClipDefinition>, name = 'figure'): Record<string, ClipDefinition> {
  // The order of the keys gives the frame numbers: in `{ normal, act }`, `normal` is frame 0 and
  // `act` is frame 1. Each frame stops the figure, so it changes state only when sent, and shows
  // one body, reached as `normalBody` or `actBody`.
  const labels = Object.keys(states);
  return {
    ...states,
    [name]: {
      frames: labels.length,
      labels: Object.fromEntries(labels.map((label, i) => [label, i])),
      scripts: Object.fromEntries(labels.map((_, i) => [i, (me: Clip) => me.stop()])),
      parts: labels.map((label, i) => ({ of: label, name: `${label}Body`, on: i })),
    },
  };
}

test('a body shown by a script reaches frame n exactly n ticks later, wherever it stands', () => {
  const { top, ticks } = onStage(figure({ normal: still, act: runs(30, { 0: () => log.push('0'), 20: () => log.push('20') }) }));
  ticks(3);
  top.gotoAndStop('act');
  assert.equal(logged(), '', 'its frame 0 waits for the next tick');
  ticks(1);
  assert.equal(logged(), '0');
  ticks(19);
  assert.equal(logged(), '');
  // 1 + 19 + 1 ticks since the go-to: the first gives frame 0, so the 21st gives frame 20.
  ticks(1);
  assert.equal(logged(), '20');
  // The body is on frame 20 now. A restart would put it on 0 with the next tick; instead it moves
  // on to 21.
  top.gotoAndStop('act');
  ticks(1);
  assert.equal(top.actBody.currentFrame, 21, 'asking for the state that it shows restarts nothing');
  top.gotoAndStop('normal');
  ticks(5);
  assert.equal(top.actBody.currentFrame, 21, 'off the display it stands still');
  top.gotoAndStop('act');
  ticks(1);
  assert.equal(top.actBody.currentFrame, 0);
  assert.equal(logged(), '0');
});

test('a counted loop hands over after its passes, and never draws the frame that jumps back', () => {
  let passes = 0;
  const talk: ClipDefinition = {
    frames: 90,
    labels: { again: 45 },
    scripts: {
      45: () => passes++,
      // Stopping comes first, so that the clip rests on its last frame once the passes are done.
      // The jump back sets it playing again.
      89(me) {
        me.stop();
        if (passes >= 2) log.push('over');
        else me.gotoAndPlay('again');
      },
    },
    parts: [{ of: pad }],
  };
  const { top, ticks } = onStage({ talk });
  ticks(1 + 88);
  assert.equal(top.currentFrame, 88);
  // Frame 45 was counted once on the way here. The jump from 89 counts it a second time in this
  // tick, so `passes` is 2 when frame 89 comes round again, 44 ticks later.
  ticks(1);
  assert.equal(top.currentFrame, 45, 'frame 89 is left within its own tick');
  ticks(43);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), 'over');
  assert.equal(passes, 2);
  ticks(10);
  assert.equal(top.currentFrame, 89);
});

test('a clip that ends by sending itself to frame 0 counts each pass once', () => {
  // Stopped on frame 0: plays again in full. Played from frame 0 while off the display: that script has run already.
  for (const [again, expected] of [['gotoAndStop', 'start start | start'], ['gotoAndPlay', 'start start | ']] as const) {
    const act: ClipDefinition = {
      frames: 5,
      scripts: {
        0: () => log.push('start'),
        // The figure leaves first, so the clip is already off the display when it sends itself to
        // frame 0.
        4(me) {
          (me.parent as Clip).gotoAndStop('normal');
          me[again](0);
        },
      },
      parts: [{ of: pad }],
    };
    const { top, ticks } = onStage(figure({ normal: { parts: [] }, act }));
    top.gotoAndStop('act');
    ticks(5);
    assert.equal(top.currentLabel, 'normal');
    // Five ticks take `act` through frames 0 to 4, and its own go-to runs the script of frame 0
    // once more: hence two starts before the bar. The four ticks of the second visit reach frame 3
    // in both cases, and only the number of starts differs.
    const first = logged();
    top.gotoAndStop('act');
    ticks(4);
    assert.equal(`${first} | ${logged()}`, expected, again);
    assert.equal(top.actBody.currentFrame, 3);
  }
});

test('a swing that replays itself after it has left the stage is counted once a pass', () => {
  let swings = 0;
  const { top, ticks } = onStage(figure({
    normal: still,
    swing: runs(25, {
      0: () => swings++,
      24(me) {
        me.stop();
        // The first visit counts 1 on its first tick, 2 on tick 25 and, after leaving, 3 on tick
        // 49. The second finds 3 already counted and does not count its opening frame again: it
        // gets 4 on tick 25 and leaves with 5 on tick 49. An exit that waited for an exact number
        // of swings per visit would therefore miss it.
        if (swings === 2 || swings === 4) (me.parent as Clip).gotoAndStop('normal');
        me.gotoAndPlay(0);
      },
    }),
  }));
  for (const expected of [3, 5]) {
    top.gotoAndStop('swing');
    ticks(50);
    assert.deepEqual([top.currentLabel, swings], ['normal', expected]);
  }
});

test('a loop that was left on any frame begins anew', () => {
  let passes = 0;
  const { top, ticks } = onStage(
    figure({ awake: still, sleep: runs(20, { 0: () => passes++, 19: () => passes === 4 && log.push('wakes') }) }),
  );
  for (let frame = 0; frame < 20; frame++) {
    top.gotoAndStop('sleep');
    ticks(frame + 1);
    top.gotoAndStop('awake');
    // Set back while she is awake, so that only passes of the coming visit count. Four passes of
    // 20 frames wake her on tick 80, hence 79 silent ticks and one more, whatever frame the
    // earlier visit ended on.
    passes = 0;
    top.gotoAndStop('sleep');
    ticks(79);
    assert.equal(logged(), '', `left on frame ${frame}`);
    ticks(1);
    assert.equal(logged(), 'wakes', `left on frame ${frame}`);
    top.gotoAndStop('awake');
  }
});

test('figures sent on by one script keep time, whoever has the first turn', () => {
  // The teller has its turn first in one order and last in the other; both must give the same
  // frames on the same tick.
  for (const order of [['teller', 'mia', 'jas'], ['jas', 'mia', 'teller']]) {
    const { top, ticks } = onStage({
      ...figure({
        waits: still,
        flies: { ...runs(60, { 0: () => log.push('takes off'), 24: () => log.push('lands') }), labels: { onward: 25 } },
      }, 'mia'),
      ...figure({ stands: still, returns: runs(60) }, 'jas'),
      teller: runs(9, {
        3(me) {
          const { mia, jas } = me.parent as Fixture;
          mia.gotoAndStop('flies');
          // Sent on in the same script, the body starts at 25 and passes over frames 0 and 24.
          // That is why neither `takes off` nor `lands` is in the log at the end.
          mia.fliesBody.gotoAndPlay('onward');
          jas.gotoAndStop('returns');
          me.stop();
        },
      }),
      level: { parts: order.map((of) => ({ of, name: of })) },
    });
    ticks(4);
    const seen = (): number[] => [top.mia.fliesBody.currentFrame, top.jas.returnsBody.currentFrame];
    // The teller reaches frame 3 on the fourth tick, and both bodies already stand on their first
    // frames in that tick. A body that came before the teller must not fall one behind, nor one
    // after it run one ahead.
    assert.deepEqual(seen(), [25, 0]);
    ticks(24);
    assert.deepEqual(seen(), [49, 24]);
    assert.equal(logged(), '');
  }
});

test('what a clip holds goes on if its next frame shows it too, and else starts anew', () => {
  // Stops at both ends: it rests closed on frame 0 until sent to 1, and stays on 52 once it has
  // got there.
  const drape = runs(53, { 0: (me) => me.stop(), 52: (me) => me.stop() });
  const { top, make, ticks } = onStage({
    drape,
    curtain: {
      frames: 2,
      scripts: { 0: (me) => me.stop() },
      parts: [{ of: 'drape', name: 'left', on: 0 }, { of: 'drape', name: 'right' }],
    },
  });
  const seen = (): number[] => [top.left.currentFrame, top.right.currentFrame];
  const guest = top.addChild(make('drape'));
  ticks(1);
  // Frame 1 and 51 ticks give 52, the last frame.
  for (const one of [top.left, top.right, guest]) one.gotoAndPlay(1);
  ticks(51);
  assert.deepEqual(seen(), [52, 52]);
  // Frame 1 shows only `right`. So `left` is gone for one tick and comes back on frame 0, while
  // `right` keeps its 52, and so does the guest, which the timeline does not know.
  top.gotoAndStop(1);
  ticks(1);
  top.gotoAndStop(0);
  ticks(2);
  assert.deepEqual(seen(), [0, 52]);
  assert.deepEqual([top.children.indexOf(guest), guest.currentFrame], [2, 52], 'what code adds stays on top');
});

test('go-tos: unknown targets, frames already shown, scripts on hidden clips, two in one press', () => {
  const { top, make, ticks } = onStage({
    empty: { frames: 0, parts: [] },
    ...figure({
      normal: still,
      first: { scripts: { 0: () => log.push('first body') }, parts: [] },
      second: { scripts: { 0: () => log.push('second body') }, parts: [] },
    }),
  });
  ticks(1);
  // Hidden by code, the clip still has to run the scripts of its bodies below.
  top.visible = false;
  // The figure has frames 0 to 2, so neither the name nor the two numbers exist. Such a go-to
  // changes neither the frame nor whether the clip plays.
  for (const target of ['nowhere', 17, -1]) top.gotoAndPlay(target);
  // A clip without frames must take a go-to without throwing.
  make('empty').gotoAndStop('normal');
  assert.deepEqual([top.currentFrame, top.playing], [0, false]);
  top.gotoAndStop('first');
  top.gotoAndStop('second');
  ticks(2);
  assert.equal(logged(), 'second body', 'the first body never starts');
  // The frame is on show already, so its stop script does not run again and the clip stays
  // playing. It is the last of three frames, and the next tick leads round to frame 0.
  top.gotoAndPlay('second');
  assert.equal(top.playing, true);
  ticks(1);
  assert.equal(top.currentLabel, 'normal', 'asked to play the frame it stands on, it plays on');
});

test('the first tick: parents can send their children on first, and all scripts come before the level looks', () => {
  const { top, ticks } = onStage({
    guest: { ...runs(3, { 0: () => log.push('walks in') }), labels: { blank: 2 } },
    room: { parts: [{ of: 'guest', name: 'late' }] },
    rack: { scripts: { 0: (me) => (me.mouseEnabled = false) }, parts: [] },
    level: {
      scripts: { 0: (me: Fixture) => (me.mum.gotoAndStop('blank'), (me.room.visible = false)) },
      parts: [{ of: 'guest', name: 'mum' }, { of: 'guest', name: 'dad' }, { of: 'room', name: 'room' }, { of: 'rack', name: 'rack' }],
    },
  });
  // Set before the first tick, this is overwritten by the rack's script of frame 0. What code
  // wants to keep must be set after that tick.
  top.rack.mouseEnabled = true;
  top.on('tick', () => log.push('look'));
  assert.equal(logged(), '', 'building runs no script');
  ticks(1);
  // Two guests walk in, `dad` and the one in the hidden room. `mum` was sent to `blank` by the
  // level's script before her own frame 0 had its turn, so she says nothing.
  assert.equal(logged(), 'walks in walks in look', 'also inside what is hidden');
  assert.deepEqual([top.mum.currentFrame, top.dad.currentFrame, top.rack.mouseEnabled], [2, 0, false]);
});

test('from a tick listener a frame is drawn in the same tick; from a press the next one comes first', () => {
  const { top, ticks } = onStage({
    bubble: { ...runs(5, { 0: (me) => me.stop(), 4: (me) => (me.stop(), log.push('end')) }), labels: { end: 4 } },
  });
  let tick = 0;
  top.on('tick', () => {
    // The listener comes after the clip's turn in tick 7, so frame 2 belongs to that tick itself.
    // Tick 8 gives 3 and tick 9 gives 4, where the script logs `end` before the listener logs
    // `update`.
    if (++tick === 7) top.gotoAndPlay(2);
    if (tick === 9) log.push('update');
  });
  ticks(8);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), 'end update');
  // The clip stands on 4, so arriving on frame 0 runs the script there, which stops it.
  top.gotoAndPlay(0);
  ticks(1);
  assert.equal(top.currentFrame, 0, 'played from frame 0 while it stood elsewhere, it stops there');
  // Now frame 0 is already on show and its script is not run again, so two ticks lead to frame 2.
  top.gotoAndPlay(0);
  ticks(2);
  assert.equal(top.currentFrame, 2, 'played from the frame 0 that it shows, it goes on');
  // Frame 1 counts as shown, so three ticks give 2, 3 and 4, and `end` is logged.
  top.gotoAndPlay(1);
  ticks(3);
  assert.equal(logged(), 'end');
});

test("whoever leaves during a tick takes nobody else's turn, and has none inside", () => {
  const { stage, top, make, ticks } = onStage({
    walker: runs(9),
    leaver: { frames: 3, scripts: { 1: (me) => me.parent!.removeChild(me) }, parts: [{ of: 'walker', name: 'inner' }] },
    level: { parts: [] },
  });
  // The rule must hold for a clip, for the stage itself and for a plain container.
  for (const home of [top, stage, stage.addChild(new Container())]) {
    const leaver = home.addChild(make('leaver'));
    const walker = home.addChild(make('walker'));
    ticks(2);
    // On the second tick the leaver removes itself. Its inner clip had one turn and stays on 0;
    // the walker behind it had both and is on 1, though the list of children grew shorter in the
    // middle of the tick.
    assert.deepEqual([leaver.parent, leaver.inner.currentFrame, walker.currentFrame], [null, 0, 1]);
  }
});

test('held, following and free children', () => {
  const eye: ClipDefinition = { frames: 50, scripts: { 0: () => log.push('eye') }, parts: [{ of: pad }] };
  const { top, ticks } = onStage({
    eye,
    body: {
      frames: 100,
      parts: [
        { of: 'eye', name: 'eye', on: [[0, 54], [82, 99]], jump: { 47: { frame: 0 }, 82: { free: true } } },
        { of: 'eye', name: 'mouth', follow: 45, jump: { 9: { follow: 39 }, 19: { follow: 48, once: true } } },
        { of: 'eye', name: 'nose', frame: 5, jump: { 10: { free: true }, 20: { frame: 2 } } },
      ],
    },
  });
  // The frames to check, with null where the eye is not shown. The mouth's 45 + 8 runs past its 50
  // frames and gives 3, whereas with `once` it stays on 49. The nose is held on 5, still shows 5
  // on the frame that frees it, and moves from the next one on.
  const expected: Record<number, [eye: number | null, mouth: number, nose: number]> = {
    0: [0, 45, 5],
    8: [8, 3, 5],
    9: [9, 39, 5],
    10: [10, 40, 5],
    11: [11, 41, 6],
    18: [18, 48, 13],
    19: [19, 48, 14],
    25: [25, 49, 2],
    46: [46, 49, 2],
    47: [0, 49, 2],
    54: [0, 49, 2],
    60: [null, 49, 2],
    82: [0, 49, 2],
    85: [3, 49, 2],
  };
  for (let frame = 0; frame < 100; frame++) {
    ticks(1);
    const { eye, mouth, nose, currentFrame } = top;
    assert.equal(currentFrame, frame);
    if (expected[frame])
      assert.deepEqual([eye.shown ? eye.currentFrame : null, mouth.currentFrame, nose.currentFrame], expected[frame], `frame ${frame}`);
  }
  // The two are the eye's frame 0 at the start and again at 82, where it is set free. The mouth
  // comes past its own frame 0 on frame 5, and the eye is held on its 0 from 47, both without a
  // script.
  assert.equal(logged(), 'eye eye', 'only a free clip runs its scripts');
});

test('a script that sends its own figure away finishes, and plays the scene on', () => {
  const { top, ticks } = onStage({
    ...figure({
      normal: { scripts: { 0: () => log.push('normal') }, parts: [] },
      laugh: {
        frames: 3,
        scripts: {
          2(me) {
            (me.parent as Clip).gotoAndStop('normal');
            (me.parent!.parent as Clip).gotoAndPlay('goback');
            log.push('still here');
          },
        },
        parts: [{ of: 'normal' }],
      },
    }),
    scene: {
      frames: 9,
      labels: { goback: 4 },
      scripts: { 0: (me) => me.stop(), 4: () => log.push('scene') },
      parts: [{ of: 'figure', name: 'pimsy' }],
    },
  });
  top.pimsy.gotoAndStop('laugh');
  // This one `normal` comes from the part inside `laugh`. The figure's own `normalBody` was left
  // before the first tick and has not started.
  ticks(2);
  assert.equal(logged(), 'normal');
  ticks(1);
  // The scene's script runs inside the call that sends it on, before the laugh script's last line.
  // The body of the new state gets its turn after that, still in the same tick.
  assert.equal(logged(), 'scene still here normal');
  ticks(2);
  assert.equal(top.currentFrame, 6);
});

test('the timeline writes a value only when it changes there; code owns the rest', () => {
  const { top, ticks } = onStage({
    dot: { parts: [{ of: pad }] },
    stage: {
      frames: 4,
      parts: [{ of: 'dot', name: 'hint', x: 5, y: 5, jump: { 3: { x: 9 } } }, { of: 'dot', name: 'band', on: [[0, 0], [2, 3]] }],
    },
  });
  ticks(1);
  // Done on frame 0. Of these values only the hint's `x` has a later change in the timeline, on
  // frame 3.
  Object.assign(top.hint, { x: 100, y: 50, scaleX: -1 });
  Object.assign(top.band, { visible: false, name: 'drag_band' });
  ticks(2);
  assert.deepEqual([top.hint.x, top.hint.y, top.hint.scaleX], [100, 50, -1]);
  // The band is off on frame 1 and back on 2 as the same object, with what code gave it. `shown`
  // belongs to the timeline and `visible` to code, so it can be shown and still invisible.
  assert.deepEqual([top.band.shown, top.band.visible, top.band.name], [true, false, 'drag_band']);
  ticks(1);
  // Frame 3 writes `x` alone; `y` keeps the 50 from code instead of going back to 5.
  assert.deepEqual([top.hint.x, top.hint.y], [9, 50]);
});

test('keys glide with ease and plain angles, and the rest pose comes back', () => {
  const { top, ticks } = onStage({
    body: {
      frames: 25,
      parts: [{
        of: pad,
        name: 'head',
        x: 10,
        scale: [2, 1],
        turn: -144,
        mirror: true,
        glide: { 12: { x: 22, turn: -228, alpha: 0.5, ease: -1 }, 24: 'rest' },
      }],
    },
  });
  ticks(7);
  // Frame 6 is half way to 12. Ease -1 makes a quarter of the way out of that half: 10 + 12 / 4 =
  // 13, and -144 - 84 / 4 = -165. The angle is not folded to a shorter turn, and `mirror` shows up
  // as a skew of 180.
  assert.deepEqual([top.head.x, top.head.rotation, top.head.skewY], [13, -165, 180]);
  ticks(6);
  assert.deepEqual([top.head.x, top.head.rotation, top.head.alpha], [22, -228, 0.5]);
  ticks(12);
  assert.deepEqual([top.head.x, top.head.scaleX, top.head.alpha], [10, 2, 1]);
});

test('a glide along a curve keeps an even pace and turns with it', () => {
  const { top, ticks } = onStage({
    body: {
      frames: 41,
      parts: [{
        of: pad,
        name: 'dryer',
        turn: 10,
        glide: { 20: { x: 100, y: 100, turn: 40, via: [100, 0] }, 40: { x: 0, y: 0, turn: 10, via: [100, 0] } },
      }],
    },
  });
  const places = Array.from({ length: 41 }, () => {
    ticks(1);
    return [top.dryer.x, top.dryer.y, top.dryer.rotation] as const;
  });
  const steps = places.slice(1).map(([x, y], i) => Math.hypot(x - places[i]![0], y - places[i]![1]));
  // The longest step may exceed the shortest by less than 2 percent, over both legs. Running the
  // curve's own parameter evenly would not do: such a curve is slower near its middle than at its
  // ends.
  assert.ok(Math.max(...steps) < 1.02 * Math.min(...steps), `${steps}`);
  const rounded = (frame: number): number[] => places[frame]!.map((value) => Math.round(value * 10) / 10);
  // Half of the leg's length is the middle of the curve: 0.5 * 100 + 0.25 * 100 = 75 across and
  // 0.25 * 100 = 25 down, with the turn half way from 10 to 40.
  assert.deepEqual([0, 10, 20, 30, 40].map(rounded), [[0, 0, 10], [75, 25, 25], [100, 100, 40], [75, 25, 25], [0, 0, 10]]);
  for (let frame = 1; frame < 20; frame++) {
    const [[x0, y0], [x1, y1]] = [places[frame - 1]!, places[frame + 1]!];
    const heading = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
    // The heading swings by 90 degrees over 20 frames while the turn gains only 30, so the other
    // 60 are taken back evenly, 3 a frame. On frame 10 the heading is 45, and 45 + 10 - 30 = 25.
    assert.ok(Math.abs(places[frame]![2] - (heading + 10 - 3 * frame)) < 1, `it turns with the curve on frame ${frame}`);
  }
});

test('a placement with two scales and two skews covers its true box', () => {
  const m = identity();
  setPlacement(m, { x: -14.6, y: -18.4, scaleX: 0.534, scaleY: 0.559, rotation: 0, skewX: 12.9, skewY: 20.5, regX: 0, regY: 0 });
  const corners = [[0, 0], [72, 0], [0, 37], [72, 37]].map(([x, y]) => apply(m, x!, y!));
  const xs = corners.map((p) => p.x);
  const ys = corners.map((p) => p.y);
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys)];
  // The height of 37 at scale 0.559 is 20.7, and leaning by 12.9 degrees it carries the lower left
  // corner 4.6 to the left. So the left edge lies near -19.2, not at the placement's own -14.6.
  [-19.3, -18.4, 40.7, 33.6].forEach((expected, i) => assert.ok(Math.abs(box[i]! - expected) <= 0.1, `${box}`));
});

test('presses find the right target', () => {
  // Almost clear, yet it counts as drawn: the floor made of it can be pressed, unlike the part
  // with alpha 0.
  const faint = draw({ d: rectangle(0, 0, 40, 40), fill: 'rgba(248,225,139,0.008)' });
  const { stage, top } = onStage({
    goods: { parts: [{ of: pad, x: 2 }, { of: pad, x: 20 }] },
    glass: { parts: [{ of: faint }] },
    inner: { parts: [{ of: 'goods', name: 'ring' }] },
    shop: {
      parts: [
        { of: 'glass', name: 'glass' },
        { of: 'inner', name: 'tray', mask: { of: outline(rectangle(0, 0, 12, 12)) } },
        { of: 'glass', name: 'floor', x: 100, scale: 0.25 },
        { of: pad, x: 200, alpha: 0 },
        {
          of: draw({
            d: rectangle(300, 0, 100, 10),
            fill: { linear: [300, 0, 400, 0], stops: [[0, '#fff'], [0.5, 'rgba(255,255,255,0)']] },
          }),
        },
      ],
    },
  });
  const heard: string[] = [];
  top.on('press', ({ name }: { name: string }) => heard.push(name));
  // The glass covers the tray up to 40, so without this it would take the presses meant for the
  // tray.
  top.glass.mouseEnabled = false;
  Object.assign(top.tray, { name: 'tray', mouseChildren: false });
  Object.assign(top.tray.ring, { name: 'ring', mouseChildren: false });
  top.floor.name = 'floor';
  // Gives the name of the target that the press reached. Undefined means nothing was hit, an empty
  // string that the target has no name.
  const press = (x: number, y: number): string | undefined => {
    heard.length = 0;
    stage.pointerDown(x, y);
    stage.pointerUp(x, y);
    return heard[0];
  };
  assert.equal(press(5, 5), 'tray', 'the outermost that is pressed as a whole, through the glass');
  assert.equal(press(25, 5), undefined, 'a mask cuts away what could be pressed');
  assert.equal(press(105, 5), '', 'a named clip lends its name to nothing inside it');
  assert.equal(press(115, 5), undefined);
  assert.equal(press(205, 5), undefined, 'alpha 0 is not there');
  assert.deepEqual([press(310, 5), press(390, 5)], ['', undefined], 'nor is the clear end of a gradient');
  top.tray.mouseChildren = true;
  // With the tray open to its children, the next clip inside that is closed to them answers.
  assert.equal(press(5, 5), 'ring');
  // Hidden and closed to the pointer, the floor still answers `hitTest`. At a quarter of 40 it
  // covers 100 to 110, so 105 lies on it and 111 beside it.
  top.floor.visible = top.floor.mouseEnabled = false;
  assert.equal(top.floor.hitTest(105, 5), true, 'a drop asks for the drawn pixel alone');
  assert.equal(top.floor.hitTest(111, 5), false);
  // The last press was at 5, 5; asking `hitTest` about other points does not move the pointer.
  assert.deepEqual(stage.pointer, { x: 5, y: 5 });
});

test('a button shows how the pointer stands to it, and is pressed where its own hit area lies', () => {
  const { stage, top, ticks } = onStage({
    logo: { frames: 4, scripts: { 0: () => log.push('rest') }, parts: [{ of: pad, on: [0, 2] }, { of: pad, x: 50, on: 3 }] },
    bar: { parts: [{ of: 'logo', name: 'logo', button: true }] },
  });
  // Frame 0 is at rest, 1 under the pointer, 2 pressed; frame 3 holds the hit area, from 50 to 60.
  // The script of frame 0 waits for the first tick, and three ticks run it once because a button
  // does not play through its frames.
  assert.equal(logged(), '');
  stage.hovering = true;
  ticks(3);
  assert.equal(logged(), 'rest');
  const frames = [top.logo.currentFrame];
  for (const act of [
    () => stage.pointerMove(5, 5),
    () => stage.pointerMove(55, 5),
    () => stage.pointerDown(55, 5),
    () => stage.pointerUp(55, 5),
    () => stage.pointerMove(5, 5),
  ]) {
    act();
    frames.push(top.logo.currentFrame);
  }
  // At 5, 5 the pointer is on the drawn pad but outside the hit area, so the button stays at rest.
  // At 55, 5 nothing is drawn, and yet it reacts.
  assert.deepEqual(frames, [0, 0, 1, 2, 1, 0]);
  log.length = 0;
});

test('every finger taps for itself, and one that only holds the device is not the pointer', () => {
  const canvas = canvases.make(1600, 960);
  const { stage, top } = onStage({ level: { parts: [{ of: draw({ d: rectangle(0, 0, 800, 480), fill: '#fff' }) }] } }, canvas);
  // The canvas holds 1600 pixels for 800 units and lies 400 wide on the page, so one page pixel is
  // two units.
  stage.scaleX = stage.scaleY = 2;
  const heard: string[] = [];
  for (const kind of ['press', 'click', 'move'] as const)
    top.on(kind, ({ x, y }: { x: number; y: number }) => heard.push(`${kind} ${x},${y}`));
  // Stands in for the page's element: it keeps the listeners by kind, so that the test can send
  // events by hand.
  const page: Record<string, (event: object) => void> = {};
  stage.listen({
    addEventListener: (kind: string, listener: (event: object) => void) => void (page[kind] = listener),
    getBoundingClientRect: () => ({ left: 10, top: 0, width: 400, height: 240 }),
    setPointerCapture() {},
  } as unknown as HTMLElement);
  // The last column names the kinds that the stage reports; the place is added when comparing. A
  // new finger takes over as the pointer. Another one's tremble of a few units is silent, but
  // finger 3 moves by 40 and becomes the pointer again. A cancelled finger gives no click, not
  // even on a later `up`.
  const events: [kind: string, finger: number, x: number, expected: string][] = [
    // A thumb comes to rest and trembles, before, during and after a tap.
    ['down', 1, 100, 'move press'],
    ['move', 1, 102, 'move'],
    ['down', 2, 400, 'move press'],
    ['move', 1, 96, ''],
    ['up', 2, 400, 'click'],
    ['move', 1, 104, ''],
    // Another lands in the middle of a tap, and the first finger goes on to drag.
    ['down', 3, 200, 'move press'],
    ['down', 4, 700, 'move press'],
    ['move', 3, 240, 'move'],
    ['move', 4, 702, ''],
    ['move', 3, 242, 'move'],
    ['up', 3, 242, 'click'],
    // The device takes a touch for itself.
    ['cancel', 4, 702, ''],
    ['up', 4, 702, ''],
    // A mouse without a button down.
    ['move', 6, 100, 'move'],
  ];
  for (const [kind, pointerId, x, expected] of events) {
    // Undoes the stage's conversion: 100 is sent as 60 on the page, and (60 - 10) * 2 gives 100
    // again. The fixed 10 down the page is the 20 in the expected places.
    page[`pointer${kind}`]!({ pointerId, clientX: 10 + x / 2, clientY: 10, preventDefault() {} });
    assert.equal(
      heard.splice(0).join(' '),
      expected && expected.split(' ').map((one) => `${one} ${x},20`).join(' '),
      `${kind} of finger ${pointerId} at ${x}`,
    );
  }
});

test('masks, colours, pictures drawn once and fine lines reach the canvas', () => {
  const canvas = canvases.make(200, 100);
  const square = draw({ d: rectangle(0, 0, 40, 40), fill: '#ff0000' });
  const hole = outline(circle(20, 20, 10));
  const { stage, top, ticks } = onStage({
    two: { frames: 2, parts: [{ of: square, on: 1 }] },
    picture: {
      frames: 3,
      scripts: { 0: (me) => me.stop() },
      parts: [
        { of: square, mask: [{ of: hole, on: 0 }, { of: hole, on: 2, jump: { 2: { x: 15 } } }] },
        { of: square, x: 50, filter: { box: [0, 0, 40, 40], hue: 120 } },
        { of: square, y: 50, alpha: 0.5 },
        { of: 'two', x: 50, y: 50, frame: 1, cache: [0, 0, 40, 40] },
        { of: draw({ d: 'M0 0V90', stroke: '#000', hairline: true }), x: 150.5, scale: [7, 1] },
      ],
    },
  }, canvas);
  // Red, green, blue and alpha of one canvas pixel, each from 0 to 255.
  const pixel = (x: number, y: number): number[] => [...canvas.getContext('2d')!.getImageData(x, y, 1, 1).data];
  stage.tick(0);
  assert.deepEqual(pixel(20, 20), [255, 0, 0, 255]);
  assert.deepEqual(pixel(3, 3), [0, 0, 0, 0]);
  assert.ok(pixel(70, 20)[1]! > 100 && pixel(70, 20)[0]! < 20, `a red turned by 120 degrees is green: ${pixel(70, 20)}`);
  assert.ok(Math.abs(pixel(20, 70)[3]! - 128) <= 1);
  // The clip `two` is empty on frame 0. A cached picture made before the held frame was set would
  // be blank here.
  assert.deepEqual(pixel(70, 70), [255, 0, 0, 255], 'drawn on the frame that it is held on');
  // The line stands at 150.5 so that a width of one fills pixel 150 exactly; half a pixel off, it
  // would spread over two.
  assert.deepEqual([149, 150, 151].map((x) => pixel(x, 50)[3]), [0, 255, 0], 'a hairline is one pixel wide at any scale');
  top.gotoAndStop(1);
  ticks(1);
  assert.deepEqual(pixel(3, 3), [255, 0, 0, 255], 'without an outline on a frame nothing is cut');
  top.gotoAndStop(2);
  ticks(1);
  // On frame 2 the outline is moved by 15, so the circle spans 25 to 45. Unmoved it would span 10
  // to 30 and let 12 through instead of 35.
  assert.deepEqual([12, 35].map((x) => pixel(x, 20)[3]), [0, 255], 'a mask has a place of its own');
});

test('the box of a path holds all of it', () => {
  // Between them the paths use curves, arcs, relative and shorthand commands, repeated commands
  // without their letter, and numbers written without a space between them.
  const paths = [
    circle(50, 50, 20),
    'M10 50c0-40 20 40 30 0s20-40 30 0m-5 5 9 9h-30V90z',
    'M20 60Q30 10 40 60T60 60t20 0zl-1e1-.5.5 30',
    'M30 50A2 6 30 0 1 60 55',
    'M48 80a30 30 0 1 1 4 0',
  ];
  for (const d of paths) {
    const drawing = draw({ d, stroke: '#000', width: 6 });
    const { left, top, right, bottom } = drawing.box;
    // Strokes with the same width of 6 and round joins and ends, so that the canvas itself tells
    // which points the line covers.
    const pad = Object.assign(canvases.make(1, 1).getContext('2d')!, { lineWidth: 6, lineJoin: 'round', lineCap: 'round' });
    const isDrawn = (x: number, y: number): boolean => pad.isPointInStroke(drawing.path(0), x, y);
    // The samples below only catch a box that is too small; this limit keeps one that is far too
    // large from passing.
    assert.ok(right - left < 140 && bottom - top < 140, d);
    for (let y = -20; y < 120; y += 2) {
      for (let x = -20; x < 120; x += 2)
        assert.ok((x >= left && x <= right && y >= top && y <= bottom) || !isDrawn(x, y), `${d} at ${x}, ${y}`);
    }
  }
});

test('a shadow follows what the thing shows', () => {
  const canvas = canvases.make(100, 100);
  const block = canvases.make(10, 10);
  block.getContext('2d')!.fillRect(0, 0, 10, 10);
  // Put among the pictures by hand. No clip of this fixture has that name, so it gets no suffix
  // and is found as it is.
  images['block~'] = block;
  const { top, ticks } = onStage({
    inner: { parts: [{ of: 'block~', name: 'one' }, { of: 'block~', name: 'other', y: 40 }] },
    thing: { parts: [{ of: 'inner', name: 'inner' }] },
    table: { parts: [{ of: 'thing', name: 'thing', shadow: { colour: '#000', x: 20, y: 0, blur: 0 } }] },
  }, canvas);
  const shadows = (): boolean[] => {
    ticks(1);
    // The blocks span 0 to 10 across, and the shadow's shift of 20 puts theirs at 20 to 30. So 25
    // meets shadow alone, at 5 for the first block and at 45 for the one placed 40 lower.
    return [5, 45].map((y) => canvas.getContext('2d')!.getImageData(25, y, 1, 1).data[3]! > 0);
  };
  assert.deepEqual(shadows(), [true, true]);
  // The change lies two clips below the one that casts the shadow, and must still show on the next
  // tick.
  top.thing.inner.other.visible = false;
  assert.deepEqual(shadows(), [true, false]);
  top.thing.inner.one.visible = false;
  assert.deepEqual(shadows(), [false, false]);
});

test('tweens end on the first tick after their time, the later one writes last, and an end action outlives its screen', () => {
  const { stage, top, ticks } = onStage({ button: still });
  ticks(1);
  tween(top, [{ to: { scaleX: 0.9 }, time: 100 }, { to: { scaleX: 1 }, time: 100, ease: ease.quadInOut }], () => log.push('action'));
  tween(top, [{ to: { y: 10 }, time: 50 }, { to: { y: 0 }, time: 50 }], undefined, { repeat: true });
  ticks(3);
  // 125 ms have passed: the first step is over and the second is a quarter done. The ease makes an
  // eighth of that, so the scale is about 0.9125.
  assert.ok(top.scaleX < 0.92);
  // The two steps take 200 ms, so the fourth tick at 167 is too early and the fifth at 208 brings
  // the action, though the object has left the stage by then.
  stage.removeChild(top);
  ticks(1);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), 'action');
  // Were the repeating tween still running, it would write a value between 0 and 10 over this.
  top.y = 77;
  ticks(3);
  assert.equal(top.y, 77, 'an endless one ends with its object');
});
