/** Jas and Mia perform as a pair, in either order. When both have been seen, they fly home together. */
import { game, hush, sound } from '../../controller/state.ts';
import { askAt } from './asking.ts';
import { send, showHint, step4 } from './cast.ts';

/** Each flies between her seat and the front of the stage. The eagle's seat is on top of the rock. */
export const JAS_PLACES = { seat: { x: 275, y: 237, scale: .454 }, front: { x: 386, y: 339, scale: .728 } };
export const MIA_PLACES = { seat: { x: 690, y: 145, scale: .44 }, front: { x: 516, y: 343, scale: .724 } };

export function flyHome(): void {
  const { mia1 } = step4();
  sound('EagleSound', 'eagleSND', true);
  send({ jas2: 'goback', mia1: 'fly' });
  mia1.flymia.gotoAndPlay('continuefly');
}

/** Mia has spoken: she waits for Jas, if Jas is still in her seat. */
export function afterMiaDiag(): void {
  const { jas1, jas2 } = step4();
  if (jas2.currentLabel !== 'blank') {
    sound('FlamingoSound', 'FlamingoSND', true);
    return flyHome();
  }
  askAt('jasAtHome', 'h_jasfloor');
  send({ mia1: 'normal1' });
  game.currentFriend = jas1;
}

/** Jas has landed. The pair counts as one act, and the next one is asked for without a draw. */
export function afterJasGo(): void {
  const { jas1 } = step4();
  hush('eagleSND', 'FlamingoSND');
  game.totalToyCount2++;
  game.busy = true;
  if (game.laylaActDone) showHint('h_askfloor');
  else {
    askAt('laylaAtHome', 'h_laylafloor');
  }
  game.currentFriend = jas1;
  send({ jas1: 'normal', jas2: 'blank' });
  game.responseTime = 0;
  send({ pimsy1: 'normal' });
}
