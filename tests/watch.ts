/** Looks over the player's shoulder for what a child would notice in any level, and fails at the moment it happens. */
import assert from 'node:assert/strict';
import { presentLevel } from '../src/controller/levels.ts';
import { child, type LevelStage } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import type { Clip } from '../src/kit/clip.ts';
import { Container, type DisplayObject } from '../src/kit/display.ts';
import { player, SoundPlayer } from '../src/kit/sound.ts';
import type { Stage } from '../src/kit/stage.ts';
import { flags } from '../src/shell/flags.ts';

const TUNES = /^(Ingame|Welcome|Win)Sound/;
/** What lies over the level without being part of it. */
const FLOATING = ['hand', 'bighand', 'tool', 'rain', 'Dobject', 'Dbaby', 'Dmom', 'Dboth', 'Dchar'];
const BUBBLES = ['hint', 'mhint', 'ohint'];
/** Ticks for which the last figure may enjoy what is done. */
const HAPPY = 79;

/** Gives the sounds that go on until they are stopped, but for the music. */
export function watch(stage: Stage, root: Container): () => string[] {
  const looping = listen();
  const lasting = (): string[] => looping().filter((id) => !TUNES.test(id));
  const tick = stage.tick.bind(stage);
  const pointerDown = stage.pointerDown.bind(stage);
  let before: DisplayObject | undefined;
  let happy = 0;

  stage.tick = (time) => {
    tick(time);
    const level = game.currentStep;
    const front = root.children.at(-1) as Clip;
    const tunes = looping().filter((id) => TUNES.test(id));
    assert.ok(tunes.length <= 1, `${tunes.join(' and ')} play at once`);
    if (!flags.isSound) assert.ok(player.volume < 0.001, 'the sound is switched off, and yet heard');
    happy = level && child(level, presentLevel().last).currentLabel === 'happy' ? happy + 1 : 0;
    if (front === before) return;
    before = front;
    if (front.symbol === 'Levelup') {
      assert.ok(happy >= HAPPY, `the pop-up comes after ${happy} ticks`);
      for (let x = 20; x < 800; x += 40) assert.ok(!isIn(stage.find(x, 240), level!), 'the level takes presses under the pop-up');
      return;
    }
    assert.deepEqual(lasting(), [], `sounds have outlived what came before ${front.symbol}`);
    if (front.symbol === 'LevelInstruction') assert.equal(front.currentFrame + 1, game.currentLevel, 'the board of another level');
    const links = front.children.filter((one) => one.visible && /^(Btn(Facebook|YouTube)|moreBtn|fullScreenBtn)$/.test(one.name));
    assert.deepEqual(links.map(({ name }) => name), [], 'links that are to be hidden');
  };

  stage.pointerDown = (x, y) => {
    const level = game.currentStep;
    const load = game.dragObject;
    const seen = level && load ? sight(level) : [];
    pointerDown(x, y);
    if (!level) return;
    if (load && game.dragObject !== load) {
      assert.ok(sight(level).some((thing) => !seen.includes(thing)), `${load.currentLabel ?? load.name} is put down and does not appear`);
    }
    for (const one of level.children.filter(({ name, x }) => FLOATING.includes(name) && x > 0 && x < 800)) {
      assert.ok(!isIn(stage.find(one.x, one.y), one) && !isIn(stage.find(x, y), one), `${one.name} swallows presses`);
    }
  };
  return lasting;
}

function listen(): () => string[] {
  const looping = new Set<{ id: string }>();
  player.play = (id, repeat) => {
    const sound = SoundPlayer.prototype.play.call(player, id, repeat);
    const entry = { id };
    if (repeat) looping.add(entry);
    return Object.assign(sound, { stop: () => void looping.delete(entry) });
  };
  return () => [...looping].map(({ id }) => id);
}

const isIn = (one: DisplayObject | null, whole: DisplayObject): boolean => one !== null && (one === whole || isIn(one.parent, whole));

/** Everything that is to be seen of the level itself, each by its way down from the stage. */
function sight(level: LevelStage): string[] {
  const inside = (one: DisplayObject, way: string): string[] => {
    if (!one.visible) return [];
    const here = `${way}/${one.name}:${'symbol' in one ? one.symbol : ''}`;
    return one instanceof Container ? one.children.flatMap((part) => inside(part, `${here}@${Math.round(part.x)}`)) : [here];
  };
  return level.children.filter(({ name }) => !FLOATING.includes(name) && !BUBBLES.includes(name)).flatMap((one) => inside(one, ''));
}
