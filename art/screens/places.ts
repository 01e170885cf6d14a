/** What lies behind the boards and behind the happy end: the game's own places, with nobody there. */
import '../../src/levels/level3/dressing.ts';
import { MIRROR, TABLE } from '../../src/levels/level3/layout.ts';
import { type Draw, single } from '../kit/cut.ts';
import { group, type Ink } from '../kit/ink.ts';
import { still } from '../kit/still.ts';
import { crib, cribShadow } from '../scenes/bedroom/crib.ts';
import { cupboardDoorLeft, cupboardDoorRight, cupboardInside, cupboardSide } from '../scenes/bedroom/cupboard.ts';
import { smallTable } from '../scenes/bedroom/furniture.ts';
import { bedroom } from '../scenes/bedroom/room.ts';
import { costumeStandFoot, costumeStandHoop, costumeStandPole } from '../scenes/craft/costume-stand.ts';
import { motherChair, pimsyChair, workTables } from '../scenes/craft/furniture.ts';
import { craftRoom } from '../scenes/craft/room.ts';
import { coffeeTable } from '../scenes/home/coffee-table.ts';
import { livingRoom } from '../scenes/home/room.ts';
import { television, televisionTable } from '../scenes/home/television.ts';
import { drape, stageLight } from '../scenes/theatre/curtain.ts';
import { frame } from '../scenes/theatre/frame.ts';
import { backdrop } from '../scenes/theatre/jungle.ts';
import { bareDressingRoom } from './title.ts';

/** Back to front. */
const scene = (...pieces: readonly Draw[]): Draw => (ink) => pieces.map((piece) => piece(ink)).join('');
/**
 * Wraps a drawing without running it: the result is a Draw again and can stand in a scene's list
 * beside unmoved pieces.
 */
const at = (draw: Draw, where: string): Draw => (ink: Ink) => group(draw(ink), where);

/**
 * Makes the picture a little larger than the stage, so that no bare edge shows. With the shift
 * applied after the scaling, 800 x 480 becomes 816 x 489.6 and stands over by 8 at left and right
 * and by 4.8 at top and bottom.
 */
const behindBoard = { x: -8, y: -4.8, scale: 1.02 };

// Within a scene the order of the pieces decides what covers what: the cupboard's doors come after
// its inside, the things on the small table after the table, the crib after its shadow. In the
// theatre the one drape is hung twice, in front of the backdrop and behind the frame; that scene
// is passed without the enlargement the others get.
single({
  step1bg: [scene(livingRoom, televisionTable, television, coffeeTable), behindBoard],
  step2bg: [
    scene(
      craftRoom,
      costumeStandFoot,
      costumeStandPole,
      costumeStandHoop,
      motherChair,
      pimsyChair,
      workTables,
    ),
    behindBoard,
  ],
  step3bg: [
    scene(
      bedroom,
      cupboardSide,
      cupboardInside,
      cupboardDoorLeft,
      cupboardDoorRight,
      smallTable,
      still([TABLE, MIRROR]),
      cribShadow,
      crib,
    ),
    behindBoard,
  ],
  _518: [bareDressingRoom, behindBoard],
  _521: scene(
    backdrop,
    at(stageLight, 'translate(155.2 -70.9) scale(1.124 1.11)'),
    at(drape, 'translate(-327.9 -1) scale(.948 1.809)'),
    at(drape, 'translate(749.6 -1) scale(.948 1.809)'),
    frame,
  ),
});
