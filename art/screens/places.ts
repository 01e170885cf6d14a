/** What lies behind the boards and behind the happy end: the game's own places, with nobody there. */
import '../../src/levels/level3/dressing.ts';
import { MIRROR, TABLE } from '../../src/levels/level3/layout.ts';
import { type Draw, single } from '../kit/cut.ts';
import { group, type Ink } from '../kit/ink.ts';
import { still } from '../kit/still.ts';
import * as bedroom from '../scenes/bedroom.ts';
import * as craft from '../scenes/craft.ts';
import * as home from '../scenes/home.ts';
import { backdrop } from '../scenes/jungle.ts';
import * as theatre from '../scenes/theatre.ts';
import { room as dressingRoom } from './title.ts';

/** Back to front. */
const scene = (...pieces: readonly Draw[]): Draw => (ink) => pieces.map((piece) => piece(ink)).join('');
const at = (draw: Draw, where: string): Draw => (ink: Ink) => group(draw(ink), where);

const behindBoard = { x: -8, y: -4.8, scale: 1.02 };

single({
  step1bg: [scene(home.room, home.televisionTable, home.television, home.coffeeTable), behindBoard],
  step2bg: [
    scene(
      craft.room,
      craft.costumeStandFoot,
      craft.costumeStandPole,
      craft.costumeStandHoop,
      craft.motherChair,
      craft.pimsyChair,
      craft.workTables,
    ),
    behindBoard,
  ],
  step3bg: [
    scene(
      bedroom.room,
      bedroom.cupboardSide,
      bedroom.cupboardInside,
      bedroom.cupboardDoorLeft,
      bedroom.cupboardDoorRight,
      bedroom.smallTable,
      still([TABLE, MIRROR]),
      bedroom.cradleShadow,
      bedroom.cradle,
    ),
    behindBoard,
  ],
  _518: [(ink) => dressingRoom(ink, true), behindBoard],
  _521: scene(
    backdrop,
    at(theatre.stageLight, 'translate(155.2 -70.9) scale(1.124 1.11)'),
    at(theatre.drape, 'translate(-327.9 -1) scale(.948 1.809)'),
    at(theatre.drape, 'translate(749.6 -1) scale(.948 1.809)'),
    theatre.frame,
  ),
});
