/** In the close-up: what she wears and what the mirror shows, which a playthrough doesn't see. */
import '../tools/headless.ts';
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { presentLevel } from '../src/controller/levels.ts';
import '../src/game.ts';
import type { Container, DisplayObject } from '../src/kit/display.ts';
import type { Clip } from '../src/kit/clip.ts';
import { step3 } from '../src/levels/level3/cast.ts';
import { play } from './player.ts';
import { inLevel, seeded } from './world.ts';

/** The pictures and clips that show each thing on her. */
const WORN = { h_lipstick: 'paintedMouth', h_necklase: 'fghjh', h_earring: 'fhrfh', h_braclet: '_326_', h_tatto: '_327' };
