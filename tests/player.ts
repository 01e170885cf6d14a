/**
 * Plays a level as a child would: looks at the open bubble, presses what it asks for, and gives the game a second
 * between presses. Everything goes through the stage's own pointer, so whatever would stop a child stops it too,
 * and it says where. It sees only what stands on the stage: the game may run in Node or in a page.
 */
import type { Clip } from '../src/kit/clip.ts';
import type { Container, DisplayObject } from '../src/kit/display.ts';
import type { Point } from '../src/kit/matrix.ts';
import type { Stage } from '../src/kit/stage.ts';
import type { Asked, Level } from '../src/controller/levels.ts';
import { bubbleOf, isAsked, isOpen } from '../src/controller/rules.ts';
import type { LevelStage } from '../src/controller/stages.ts';

export interface World {
  stage: Stage;
  root: Container;
  /** Lets the game run on for so many milliseconds. */
  pass(time: number): void | Promise<void>;
}

type Rules = Pick<Level, 'picks' | 'drops' | 'taps'>;

/** Something that the child can do now: a press on one of the targets, which has to report one of the names, if there are any. */
interface Move {
  why: string;
  targets: readonly DisplayObject[];
  names?: readonly string[];
}

const SECOND = 1000;

/** Plays until the level-up pop-up comes. Gives all that was asked for, in order. */
export async function play(world: World, rules: Rules, patience = 120): Promise<string[]> {
  const story: string[] = [];
  for (let waited = 0; !standing(world.root, 'Levelup'); await world.pass(SECOND)) {
    const level = present(world.root);
    const move = carried(world.stage, level) ? putDown(world.stage, level, rules) : take(level, rules);
    if (!move) {
      if (++waited > patience) throw new Stuck(`for ${patience} seconds there is nothing to press`, level, story);
      continue;
    }
    waited = 0;
    if (story.at(-1) !== move.why) story.push(move.why);
    const before = situation(world.stage, level);
    const place = pointFor(move, world.stage, level, story);
    const shown = tapPoint(level);
    press(world.stage, shown ?? place);
    if (situation(world.stage, level) === before)
      throw new Stuck(shown ? `the hint hand taps beside the place for ${move.why}` : 'the press changes nothing', level, story);
  }
  return story;
}

export function press(stage: Stage, { x, y }: Point): void {
  stage.pointerDown(x, y);
  stage.pointerUp(x, y);
}

/** Finds a button or figure by the name that a press on it reports, and presses it. */
export function pressNamed(stage: Stage, name: string): void {
  press(stage, pointFor({ why: name, targets: named(stage, [name]), names: [name] }, stage));
}

class Stuck extends Error {
  constructor(what: string, level?: LevelStage, story: readonly string[] = []) {
    const bubbles = level &&
      (['hint', 'mhint', 'ohint'] as const).map((whose) =>
        level[whose] && `${whose} ${level[whose].visible ? 'shows' : 'hides'} ${level[whose].hint.currentLabel}`
      );
    const figures = level &&
      Object.entries(level).flatMap((
        [name, one],
      ) => (/^(pimsy|mom|jas|layla|mia|akito|jake|liam)\d?$/.test(name) && one?.currentLabel && one.shown
        ? `${name} ${one.currentLabel}`
        : [])
      );
    super(
      [
        `A child would be stuck: ${what}.`,
        story.length && `Asked so far: ${story.join(', ')}.`,
        bubbles?.filter(Boolean).join(', '),
        figures?.join(', '),
      ].filter(Boolean).join('\n'),
    );
  }
}

const symbolOf = (object: DisplayObject): string => ('symbol' in object ? String(object.symbol) : '');
/** By its name for presses, else by the clip that it belongs to. */
const called = (object: DisplayObject | null): string => (object ? object.name || symbolOf(object) || called(object.parent) : 'nothing');
const standing = (root: Container, symbol: string): boolean => root.children.some((one) => symbolOf(one) === symbol);

function present(root: Container): LevelStage {
  const level = root.children.find((one) => 'hint' in one && 'hand' in one);
  if (!level) throw new Stuck('no level stands on the stage');
  return level as LevelStage;
}

/** What follows the pointer. */
const carried = ({ pointer }: Stage, level: LevelStage): Clip | undefined =>
  [level.Dobject, level.Dbaby, level.Dmom, level.Dboth, level.Dchar].find((one) =>
    one?.visible && one.x === pointer.x && one.y === pointer.y
  );

const word = (asked: Asked): string => asked[bubbleOf(asked)!] ?? '';

function take(level: LevelStage, { picks = [], taps = [] }: Rules): Move | undefined {
  const open = [...picks, ...taps].find((rule) => isOpen(level, rule));
  if (open) {
    const names = [open.press].flat() as string[];
    return { why: word(open), names, targets: named(level, names) };
  }
  // Some things ask by themselves, just by being there.
  for (const { press } of taps.filter((rule) => !bubbleOf(rule))) {
    const targets = named(level, [press]).filter((one) => one.visible);
    if (targets.length && level.mouseEnabled) return { why: press, names: [press], targets };
  }
  return undefined;
}

function putDown(stage: Stage, level: LevelStage, { drops = [] }: Rules): Move | undefined {
  const load = carried(stage, level)!;
  const rule = drops.find(({ carrying, ...asked }) =>
    load === level.Dobject
      ? load.currentLabel === carrying && isOpen(level, asked)
      : level[carrying as 'Dbaby'] === load && isAsked(level, asked)
  );
  return rule && { why: word(rule), targets: [rule.on(level)] };
}

function named(within: Container, names: readonly string[]): DisplayObject[] {
  return within.children.flatMap((
    one,
  ) => [...(names.includes(one.name) ? [one] : []), ...('children' in one ? named(one as Container, names) : [])]);
}

/** What a press is there to change. */
const situation = (stage: Stage, level: LevelStage): string =>
  [level.mouseEnabled, !!carried(stage, level), level.hint.visible, level.mhint?.visible, level.ohint?.visible].join();

/** Where the hint hand taps, if it points anywhere: the first place that a child tries. */
function tapPoint({ hand }: LevelStage): Point | undefined {
  const finger = hand.currentFrame ? hand.children.find((one) => symbolOf(one) === 'handCursor') : undefined;
  return finger?.localToGlobal(-8.9, -20);
}

const STEP = 8;

/** The middle of what can be pressed. */
function pointFor({ why, targets, names }: Move, stage: Stage, level?: LevelStage, story?: readonly string[]): Point {
  const what = `${names?.join(' or ') ?? 'the place'} for ${why}`;
  const drawn: Point[] = [];
  for (let y = STEP / 2; y < 480; y += STEP) {
    for (let x = STEP / 2; x < 800; x += STEP) if (targets.some((one) => one.hitTest(x, y))) drawn.push({ x, y });
  }
  if (!drawn.length) throw new Stuck(`${what} is not to be seen`, level, story);
  const free = drawn.filter(({ x, y }) => (names ? names.includes(stage.find(x, y)?.name ?? '') : stage.find(x, y)));
  if (!free.length) {
    const { x, y } = drawn[drawn.length >> 1]!;
    throw new Stuck(`${what} takes no press at ${x}, ${y}, where ${called(stage.find(x, y))} does`, level, story);
  }
  const middle = { x: free.reduce((sum, p) => sum + p.x, 0) / free.length, y: free.reduce((sum, p) => sum + p.y, 0) / free.length };
  const far = (p: Point): number => Math.hypot(p.x - middle.x, p.y - middle.y);
  return free.reduce((best, p) => (far(p) < far(best) ? p : best));
}
