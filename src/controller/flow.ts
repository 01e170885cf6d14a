/**
 * The way through the game: title, level intro, level, level-up pop-up, and so on to the win screen.
 * Every move first takes off whatever stands, so that nothing can pile up.
 */
import { prepare } from '../kit/library.ts';
import { after } from '../kit/tween.ts';
import { showAd } from '../shell/ads.ts';
import { exits } from './buttons.ts';
import { removeLevelup } from './level-up.ts';
import { buildAhead, removeStep, startLevel } from './loop.ts';
import { bgSound, stopAllSounds, stopOtherMusic, titleMusic, winMusic } from './music.ts';
import { closeScreen, newScreen, openScreen } from './screens.ts';
import { game, hush, resetS, resetScore } from './state.ts';
import { openTitle } from './title.ts';

function clear(): void {
  closeScreen();
  removeLevelup();
  removeStep();
  stopAllSounds();
}

/** The title screen: everything starts anew. */
export function createWelcome(): void {
  clear();
  resetScore();
  resetS();
  openTitle();
}

export const createInstruction = (): void => openPage('Instruction');
export const createCreditScreen = (): void => openPage('CreditScreen');

function openPage(symbol: string): void {
  clear();
  const page = newScreen<'BtnBack'>(symbol);
  const leave = exits();
  openScreen(page, { BtnBack: () => leave(page.BtnBack, createWelcome) });
}

export function createLevelInstruction(): void {
  clear();
  stopOtherMusic();
  bgSound();
  const intro = newScreen<'BtnStart'>('LevelInstruction');
  intro.gotoAndStop(game.currentLevel - 1);
  const leave = exits();
  const building = after(intro, 600, buildAhead);
  openScreen(intro, { BtnStart: () => leave(intro.BtnStart, startGame) }, { left: () => building.stop() });
}

/** The present level, from its beginning. */
export function startGame(): void {
  clear();
  startLevel();
}

/** A level is done. */
export function gameOver(): void {
  game.currentLevel++;
  if (game.currentLevel <= game.maxLevel) createLevelInstruction();
  else createWinScreen();
}

function createWinScreen(): void {
  clear();
  prepare('YouWin');
  winMusic();
  openScreen(newScreen('YouWin'), { BtnPlayAgain: playAgain }, { left: () => hush('danceSND') });
}

function playAgain(): void {
  titleMusic();
  createWelcome();
  showAd('interstitial');
}
