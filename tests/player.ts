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
import { BUBBLES, type LevelStage } from '../src/controller/stages.ts';
import { boxOf, figuresIn, inside, symbolOf } from './sight.ts';

export interface World {
  stage: Stage;
  root: Container;
  /** Lets the game run on for so many milliseconds. */
  pass(time: number): void | Promise<void>;
  /** Presses a point of the stage, where that takes more than to tell the stage. */
  tap?(point: Point): Promise<void>;
}

export type Rules = Pick<Level, 'picks' | 'drops' | 'taps'>;

/** Something that the child can do now: a press on one of the targets, which has to report one of the names, if there are any. */
interface Move {
  why: string;
  targets: readonly DisplayObject[];
  names?: readonly string[];
}

export interface Manner {
  /** Seconds without anything to press, after which a child gives up. */
  patience?: number;
  /** Called before each press with what has been asked so far, and with the place if something is to be put down there. */
  before?(story: readonly string[], putDownAt?: Point): void;
  /** Hears of a hint hand that taps badly and of a place that is too small, which otherwise end the game. */
  complain?(fault: Error): void;
}

const SECOND = 1000;
/** How far from the hint hand's fingertip a tap still has to count. */
const FINGER = 15;

/** Plays until the level-up pop-up comes. Gives all that was asked for, in order. */
export async function play(world: World, rules: Rules, { patience = 120, before, complain = raise }: Manner = {}): Promise<string[]> {
  const { stage, root } = world;
  const story: string[] = [];
  for (let waited = 0; !standing(root, 'Levelup'); await world.pass(SECOND)) {
    const level = present(root);
    const next = () => (carried(stage, level) ? putDown(stage, level, rules) : take(level, rules));
    const seen = next();
    if (!seen) {
      if (++waited > patience) throw new Stuck(`for ${patience} seconds there is nothing to press`, level, story);
      continue;
    }
    waited = 0;
    if (seen.names || story.at(-1) !== seen.why) story.push(seen.why);
    before?.(story, seen.names ? undefined : tapPoint(level) ?? pointFor(seen, stage, level, story));
    // Whoever has waited meanwhile may have changed their mood, and with it their hit area.
    const move = next() ?? raise(new Stuck(`${seen.why} is asked for no longer`, level, story));
    const shown = tapPoint(level);
    const aimsWell = shown && !missNear(move, stage, shown);
    const place = aimsWell ? shown : pointFor(move, stage, level, story);
    const miss = !aimsWell && missNear(move, stage, place);
    if (miss) {
      const instead = `${called(stage.find(miss.x, miss.y))} takes the press at ${told(miss)}`;
      complain(new Stuck(`the place for ${move.why} at ${told(place)} is covered or too small for a finger: ${instead}`, level, story));
    } else if (shown && !aimsWell) {
      const row = move.names ? 'its target' : "its row under 'carrying'";
      complain(
        new Stuck(`for ${move.why} the hint hand taps at ${told(shown)}; ${row} in hand.ts should aim at ${told(place)}`, level, story),
      );
    }
    const was = situation(stage, level);
    await tap(world, place);
    if (situation(stage, level) === was) throw new Stuck('the press changes nothing', level, story);
  }
  return story;
}

function raise(fault: Error): never {
  throw fault;
}

export const tap = async (world: World, point: Point): Promise<void> => (world.tap ? world.tap(point) : press(world.stage, point));

export function press(stage: Stage, { x, y }: Point): void {
  stage.pointerDown(x, y);
  stage.pointerUp(x, y);
}

/** Where a button or figure is, by the name that a press on it reports. */
export const placeOf = (stage: Stage, name: string): Point => pointFor({ why: name, targets: named(stage, [name]), names: [name] }, stage);

export const pressNamed = (stage: Stage, name: string): void => press(stage, placeOf(stage, name));

class Stuck extends Error {
  constructor(what: string, level?: LevelStage, story: readonly string[] = []) {
    const bubbles = BUBBLES.flatMap((whose) => level?.[whose] ?? []);
    super(
      [
        `A child would be stuck: ${what}.`,
        story.length && `Asked so far: ${story.join(', ')}.`,
        bubbles.map(({ name, visible, hint }) => `${name} ${visible ? 'shows' : 'hides'} ${hint.currentLabel}`).join(', '),
        level && figuresIn(level).map(({ name, currentLabel }) => `${name} ${currentLabel}`).join(', '),
      ].filter(Boolean).join('\n'),
    );
  }
}

/** By its name for presses, else by the clips that it lies in, up to one that has a name. */
function called(object: DisplayObject | null): string {
  const words: string[] = [];
  for (let at = object; at; at = at.name ? null : at.parent) words.push(at.name || symbolOf(at));
  return words.filter(Boolean).join(' in ') || 'nothing';
}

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

function take(level: LevelStage, { picks, taps }: Rules): Move | undefined {
  const open = [...picks, ...taps].find((rule) => isOpen(level, rule));
  if (open) {
    const names = [open.press].flat() as string[];
    const only = 'on' in open && open.on?.(level);
    return { why: word(open), names, targets: only ? [only] : named(level, names) };
  }
  // Some things ask by themselves, just by being there.
  for (const { press } of taps.filter((rule) => !bubbleOf(rule))) {
    const targets = named(level, [press]).filter((one) => one.visible);
    if (targets.length && level.mouseEnabled) return { why: press, names: [press], targets };
  }
  return undefined;
}

function putDown(stage: Stage, level: LevelStage, { drops }: Rules): Move | undefined {
  const load = carried(stage, level)!;
  const rule = drops.find(({ carrying, ...asked }) =>
    load === level.Dobject
      ? load.currentLabel === carrying && isOpen(level, asked)
      : level[carrying as 'Dbaby'] === load && isAsked(level, asked)
  );
  return rule && { why: word(rule), targets: [rule.on(level)] };
}

const named = (within: Container, names: readonly string[]): DisplayObject[] => inside(within).filter(({ name }) => names.includes(name));

/** What a press is there to change. */
function situation(stage: Stage, level: LevelStage): string {
  const bubbles = BUBBLES.map((whose) => [level[whose]?.visible, level[whose]?.currentFrame]);
  return [level.mouseEnabled, !!carried(stage, level), bubbles].join();
}

/** Where the hint hand taps, if it points anywhere: the first place that a child tries. */
function tapPoint({ hand }: LevelStage): Point | undefined {
  const finger = hand.currentFrame ? hand.children.find((one) => symbolOf(one) === 'handCursor') : undefined;
  return finger?.localToGlobal(finger.regX, finger.regY);
}

export const told = ({ x, y }: Point): string => `${Math.round(x)}, ${Math.round(y)}`;

/** The point, and others all round it up to that distance. */
export function around({ x, y }: Point, distance: number): Point[] {
  const ring = (reach: number, count: number): Point[] =>
    Array.from({ length: count }, (_, i) => (2 * Math.PI * i) / count).map((angle) => ({
      x: x + reach * Math.cos(angle),
      y: y + reach * Math.sin(angle),
    }));
  return [{ x, y }, ...ring(distance / 2, 6), ...ring(distance, 16)];
}

function counts({ targets, names }: Move, stage: Stage, { x, y }: Point): boolean {
  const pressed = targets.some((one) => one.hitTest(x, y)) ? stage.find(x, y) : null;
  return pressed !== null && (!names || names.includes(pressed.name));
}

/** Where a finger that aims at the point would press in vain, if anywhere. */
const missNear = (move: Move, stage: Stage, point: Point): Point | undefined =>
  around(point, FINGER).find((near) => !counts(move, stage, near));

const STEP = 6;

/** Points of the stage, a step apart, at which it draws. */
function pointsOn(target: DisplayObject): Point[] {
  const { left, top, right, bottom } = boxOf(target);
  const points: Point[] = [];
  for (let y = Math.max(top, 0) + STEP / 2; y < Math.min(bottom, 480); y += STEP) {
    for (let x = Math.max(left, 0) + STEP / 2; x < Math.min(right, 800); x += STEP) if (target.hitTest(x, y)) points.push({ x, y });
  }
  return points;
}

/** As near to the middle of the targets as a finger can press. */
function pointFor(move: Move, stage: Stage, level?: LevelStage, story?: readonly string[]): Point {
  const what = `${move.names?.join(' or ') ?? 'the place'} for ${move.why}`;
  const drawn = move.targets.flatMap(pointsOn);
  if (!drawn.length) throw new Stuck(`${what} is not to be seen: not on the stage, or without a hit area in this state`, level, story);
  const mean = (axis: 'x' | 'y'): number => drawn.reduce((sum, point) => sum + point[axis], 0) / drawn.length;
  const middle = { x: mean('x'), y: mean('y') };
  const far = ({ x, y }: Point): number => (x - middle.x) ** 2 + (y - middle.y) ** 2;
  drawn.sort((one, other) => far(one) - far(other));
  const free = drawn.find((point) => !missNear(move, stage, point)) ?? drawn.find((point) => counts(move, stage, point));
  if (free) return free;
  const point = drawn[0]!;
  throw new Stuck(`${what} takes no press at ${told(point)}, where ${called(stage.find(point.x, point.y))} does`, level, story);
}
