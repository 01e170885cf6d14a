/** Looks over the player's shoulder for what a child would notice in any level, and fails at the moment it happens. */
import assert from 'node:assert/strict';
import { presentLevel } from '../src/controller/levels.ts';
import { carries, isAsked } from '../src/controller/rules.ts';
import { type Bubble, BUBBLES, child, type LevelStage } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import { type Box, overlap } from '../src/kit/box.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { Container, DisplayObject } from '../src/kit/display.ts';
import type { Point } from '../src/kit/matrix.ts';
import { player, SoundPlayer } from '../src/kit/sound.ts';
import type { Stage } from '../src/kit/stage.ts';
import { flags } from '../src/shell/flags.ts';
import { around, told } from './player.ts';
import { boxOf, figuresIn, PERSON, personOf, piecesOf } from './sight.ts';

const TUNES = /^(Ingame|Welcome|Win)Sound/;
/** What lies over the level without being part of it. */
const FLOATING = ['hand', 'bighand', 'tool', 'rain', 'Dobject', 'Dbaby', 'Dmom', 'Dboth', 'Dchar'];
/**
 * `sight` leaves these out, so that a hand or bubble that comes or goes does not count as a change
 * in the level.
 */
const OVERLAID: readonly string[] = [...FLOATING, ...BUBBLES];
const HIDDEN_LINKS = ['BtnFacebook', 'BtnYouTube', 'moreBtn', 'fullScreenBtn'];
/** Ticks for which the last figure may enjoy what is done. */
const HAPPY = 79;
/** The tip of the tail in a bubble's picture, and how far from it the one who asks may be. */
const TAIL = [42, 231] as const;
const TAIL_REACH = 50;
/** How far from the finger something has to go when it is taken. */
const NEAR = 110;

/** Gives the sounds that go on until they are stopped, but for the music. The music has to start after this call. */
export function watch(stage: Stage, root: Container): () => string[] {
  // Has to come before the music starts: a loop that began earlier is not in the set, and the
  // check of the tune would miss it.
  const looping = listen();
  const lasting = (): string[] => looping().filter((id) => !TUNES.test(id));
  // The originals are bound first, because both methods are replaced on this same object below,
  // and calling them through `stage` would never end.
  const tick = stage.tick.bind(stage);
  const pointerDown = stage.pointerDown.bind(stage);
  let before: DisplayObject | undefined;
  let open: Bubble[] = [];
  let happy = 0;

  // The real tick runs first, so every check sees the state that the player is shown after it.
  stage.tick = (time) => {
    tick(time);
    const level = game.currentStep;
    const front = root.children.at(-1) as Clip;
    checkSounds(front, looping());
    if (level) {
      checkNobodyTwice(level);
      // A bubble is checked on the tick at which it is first found open, not on those that follow;
      // if it closes and opens again, it is checked again.
      const wasOpen = open;
      open = BUBBLES.map((whose) => level[whose]).filter((one): one is Bubble => !!one?.visible && one.currentLabel === 'end');
      for (const bubble of open) if (!wasOpen.includes(bubble)) checkBubble(level, bubble);
    }
    // Counts ticks in a row: a single one on another label starts again from 0. At 24 ticks a
    // second, 79 are about 3.3 seconds. It has to be brought up to date before the pop-up is
    // judged.
    happy = level && child(level, presentLevel().last).currentLabel === 'happy' ? happy + 1 : 0;
    // What follows is looked at once for each change of the screen in front. `before` starts
    // undefined, so the first screen counts as a change.
    if (front === before) return;
    before = front;
    if (front.symbol === 'Levelup') {
      assert.ok(happy >= HAPPY, `the pop-up comes after ${happy} ticks`);
      // Twenty points across the middle of the stage, x from 20 to 780.
      for (let x = 20; x < 800; x += 40) assert.ok(!isIn(stage.find(x, 240), level!), 'the level takes presses under the pop-up');
      // Leaves before the check for lasting sounds, so those of the level may go on behind the
      // pop-up.
      return;
    }
    assert.deepEqual(lasting(), [], `sounds have outlived what came before ${front.symbol}`);
    // Frames count from 0 and levels from 1: level 3 needs frame 2.
    if (front.symbol === 'LevelInstruction') assert.equal(front.currentFrame + 1, game.currentLevel, 'the board of another level');
    if (front.symbol === 'YouWin') checkDancers(stage, front);
    assert.deepEqual(HIDDEN_LINKS.filter((link) => link in front && child(front, link).visible), [], 'links that are to be hidden');
  };

  stage.pointerDown = (x, y) => {
    // Read before the press is passed on, since the press may change all three; the checks compare
    // them with what holds afterwards.
    const { currentStep: level, dragObject: load, targetObject: source } = game;
    const seen = level ? sight(level) : [];
    const drop = level && presentLevel().drops.find((rule) => carries(level, rule.carrying) && isAsked(level, rule));
    // Where a rule takes what is carried, the change has to show at that rule's target. Otherwise
    // it has to show near the finger: a press at (400, 240) gives the box from 290 to 510 and from
    // 130 to 350.
    const place = drop ? boxOf(drop.on(level)) : { left: x - NEAR, top: y - NEAR, right: x + NEAR, bottom: y + NEAR };
    pointerDown(x, y);
    if (!level) return;
    if (load && game.dragObject !== load) {
      assert.ok(
        differsAt(place, sight(level), seen),
        `${called(load)} is put down and does not appear: its rule has to show it there, or someone who takes it`,
      );
      assert.notEqual(source?.currentFrame, 0, `${called(load)} is put down, and is back in its place too`);
    } else if (!load && game.dragObject === level.Dobject) {
      // The sights are the other way round than above: here a piece that was seen before has to be
      // gone.
      assert.ok(differsAt(place, seen, sight(level)), `${called(level.Dobject)} is taken and stays in its place`);
    }
    // This `x` is that of the child and hides the finger's; the finger's is meant again in the
    // loop below. Whatever stands outside the width of the stage is passed over.
    for (const one of level.children.filter(({ name, x }) => FLOATING.includes(name) && x > 0 && x < 800)) {
      for (const at of [one, { x, y }])
        assert.ok(!one.hitTest(at.x, at.y) || !isIn(stage.find(at.x, at.y), one), `${one.name} swallows presses`);
    }
  };
  return lasting;
}

function listen(): () => string[] {
  // Holds entries rather than ids: when one sound loops twice, stopping one leaves the other
  // counted.
  const looping = new Set<{ id: string }>();
  player.play = (id, repeat) => {
    // Goes to the prototype, because `player.play` is now this very function and would call
    // itself.
    const sound = SoundPlayer.prototype.play.call(player, id, repeat);
    const entry = { id };
    if (repeat) looping.add(entry);
    return Object.assign(sound, { stop: () => void looping.delete(entry) });
  };
  return () => [...looping].map(({ id }) => id);
}

function tuneOf({ symbol }: Clip): string {
  if (symbol === 'YouWin') return 'WinSound';
  // LevelInstruction and Levelup begin with "Level" too, so the tune of the level has to play
  // there as well.
  return /^(Step|Level)/.test(symbol) ? `IngameSound${game.currentLevel}` : 'WelcomeSound';
}

function checkSounds(front: Clip, looping: readonly string[]): void {
  // Exactly one tune may loop: none gives an empty string and two give "A and B", and neither
  // equals a single name.
  assert.equal(looping.filter((id) => TUNES.test(id)).join(' and '), tuneOf(front));
  if (!flags.isSound) assert.ok(player.volume < 0.001, 'the sound is switched off, and yet heard');
  if (!looping.includes('SobSound') || player.volume < 0.001) return;
  const states = figuresIn(game.currentStep!).map(({ currentLabel }) => currentLabel).join();
  // In the net Pimsy is drawn by the figure of the hunter.
  assert.match(states, /sobbing|pull|takeoutpimsy/, `sobs are heard, and nobody sobs: ${states}`);
}

function checkNobodyTwice(level: LevelStage): void {
  const load = game.dragObject;
  // For `Dchar` the label tells who is carried, for the others the name does. With any other load,
  // or none, nobody is added below.
  const carried = load === level.Dchar
    ? load.currentLabel!.match(PERSON)
    : { Dbaby: ['pimsy'], Dmom: ['mom'], Dboth: ['pimsy', 'mom'] }[load?.name ?? ''];
  const people = [...figuresIn(level).map(personOf), ...carried ?? []];
  // A set drops doubles: with mom in the level and `Dboth` in hand the list has mom twice, and the
  // set is one shorter.
  assert.equal(new Set(people).size, people.length, `somebody is seen twice: ${people}`);
}

function checkBubble(level: LevelStage, bubble: Bubble): void {
  const outline = bubble.hint.children[0]!;
  const { left, top, right, bottom } = boxOf(outline);
  assert.ok(left >= 0 && top >= 0 && right <= 800 && bottom <= 480, `the bubble for ${called(bubble.hint)} leaves the stage`);
  const mother = figuresIn(level).filter((one) => personOf(one) === 'mom');
  const askers = { hint: [game.currentBaby, ...mother], mhint: mother, ohint: [game.currentFriend] }[bubble.name]!;
  // The tip is given in the outline's own coordinates; turning it into those of the stage takes in
  // how the bubble is moved or flipped.
  const tip = outline.localToGlobal(...TAIL);
  // The tail need not touch: it is enough that one of the points around its tip hits one of those
  // who may ask.
  if (around(tip, TAIL_REACH).some(({ x, y }) => askers.some((one) => one?.hitTest(x, y)))) return;
  const who = askers.flatMap((one) => (one ? `${one.name} at ${told(middleOf(one))}` : [])).join(' or ') || 'nobody';
  assert.fail(
    `the bubble for ${called(bubble.hint)} does not point at who asks: its tail ends at ${told(tip)}, and ${who} asks. ` +
      'Move it (moveTo, flip; in level 4 askAt), or set game.currentBaby or game.currentFriend: see "Add a rule" in CONTRIBUTING.md',
  );
}

/** Pimsy and the five animals: whatever is made of many pieces is one of them. */
function checkDancers(stage: Stage, screen: Clip): void {
  // A dancer counts if the stage finds it at its own middle, so one that is covered there is
  // missing from the six.
  const seen = screen.children.filter((one) => piecesOf([one]).length > 10).filter((one) => {
    const { x, y } = middleOf(one);
    return isIn(stage.find(x, y), one);
  });
  assert.equal(seen.length, 6, 'dancers who are seen at the happy end');
}

function middleOf(one: DisplayObject): Point {
  const { left, top, right, bottom } = boxOf(one);
  return { x: (left + right) / 2, y: (top + bottom) / 2 };
}

const called = (clip: Clip): string => clip.currentLabel ?? clip.name;
/**
 * Climbs from the thing found through its parents, so a press on any piece counts for the whole;
 * it ends with false above the topmost parent.
 */
const isIn = (one: DisplayObject | null, whole: DisplayObject): boolean => one !== null && (one === whole || isIn(one.parent, whole));

/** Everything that is to be seen of the level itself. */
const sight = (level: LevelStage): DisplayObject[] => piecesOf(level.children.filter(({ name }) => !OVERLAID.includes(name)));

/** Whether the one sight has something that the other lacks, at that place. */
function differsAt(place: Box, one: readonly DisplayObject[], other: readonly DisplayObject[]): boolean {
  // Pieces are compared as objects: one that has merely moved is in both sights and makes no
  // difference.
  return one.some((piece) => !other.includes(piece) && overlap(boxOf(piece), place));
}
