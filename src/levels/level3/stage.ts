/** The whole of level 3: the bedroom, the view closing in on the dressing table, the close-up, and the bedroom again. */
import { define, type Drawn, picture } from '../../library/define.ts';
import { area, foremost, place, shownOn } from '../../library/places.ts';
import { BREAKFAST } from './breakfast.ts';
import { named } from './cast.ts';
import { DUSK } from './dusk.ts';
import {
  CLOSE_UP,
  CLOSING_IN,
  DRESSING_TABLE,
  fading,
  JEWELS,
  MIRROR,
  ON_PIMSY,
  OPENING,
  ROOM,
  ROOM_AGAIN,
  SETTLING,
  zoomed,
} from './layout.ts';
import { HIGH_CHAIR } from './pimsy-chair/places.ts';
import { backInTheRoom, inCloseUp } from './rules.ts';

/**
 * Lays out the whole level as one long clip, `Step3`, whose timeline runs from the room through
 * the zoom into the close-up and, from the label `goback`, out to the room again. The spans up
 * here, built from the frames in the layout, decide when each group of parts is on stage. Helpers
 * such as `zoomed` and `fading` wrap parts that change with the view. The groups are then spread
 * into one list that runs from front to back, so their order is what covers what.
 */
const AT_REST = [[ROOM, ROOM], [CLOSE_UP, CLOSE_UP], [ROOM_AGAIN, ROOM_AGAIN]] as const;
/**
 * One unbroken span, close-up included: the enlarged `BG` and the dusk both hang on it, while
 * `_381BG` has the resting room before and after.
 */
const AWAY_FROM_THE_ROOM = [CLOSING_IN[0], OPENING[1]] as const;
const LATER = [CLOSING_IN[0], ROOM_AGAIN] as const;

/**
 * Two spans leave a gap between the end of closing in and the start of opening, so none of these
 * places is there in the close-up.
 */
const spots = shownOn(
  [[ROOM, CLOSING_IN[1]], [OPENING[0], ROOM_AGAIN]],
  named('pickshoe', area(0, 220, 104, 312)),
  named('droppimsy4', area(442, 190, 561, 377)),
  named('droppimsy3', area(340, 208, 459, 395)),
  named('droppimsy2', area(74, 191, 252, 378)),
  named('droptray', area(114, 280, 256, 356)),
  named('picktray', area(286, 178, 414, 258)),
);

/**
 * The key becomes the instance's name. It is written after the spread, so it wins over a name that
 * the part itself might bring.
 */
const breakfast = Object.entries(BREAKFAST).map(([name, part]) => fading({ ...part, name }));

const highChair: Drawn = { of: 'Boymainonchair', ...HIGH_CHAIR };
/**
 * Shown twice, as `pimsy1` in the room and then at its empty frame from the start of closing in.
 * Both share this placing, so the exchange doesn't shift it.
 */
const crib = place('Mc_Babyoncrib', 648.2, 367.5, .494, { turn: 11.2 });
const EMPTY_CRIB = 9;

const BELOW_THE_STAGE = 120;
/**
 * Two copies of the shelf share the work: one rises from 120 below to 0 for the close-up, the
 * other sinks back to 120 by the last frame. The jewels are there only between the two.
 */
const shelf: Drawn[] = [
  { of: 'TABLE1copy', on: CLOSING_IN, y: BELOW_THE_STAGE, glide: { [CLOSE_UP]: { y: 0 } } },
  ...shownOn(CLOSE_UP, ...JEWELS),
  { of: 'TABLE1copy2', on: OPENING, jump: { [CLOSE_UP]: 'rest' }, glide: { [ROOM_AGAIN]: { y: BELOW_THE_STAGE, ease: SETTLING } } },
];

/**
 * Each of her sitting clips starts from the same spot and scale and follows `ON_PIMSY`, so one can
 * replace another without a jump. The stool and its shadow take that same path and must keep to
 * it.
 */
const onTheStool = (of: Drawn['of'], on: Drawn['on']): Drawn =>
  zoomed({ of, x: ON_PIMSY.from[0], y: ON_PIMSY.from[1], scale: .518, on }, ON_PIMSY);
const WITH_HAIR_BAND = 15;

const dressingCorner = [
  named('pimsy4', onTheStool('Mc_Babysitonchair', ROOM)),
  { ...onTheStool('Mc_Babysitonchair', CLOSING_IN), frame: WITH_HAIR_BAND },
  named('pimsy6', onTheStool('Mc_Babysitonchaircopy2', [CLOSE_UP, OPENING[1]])),
  named('pimsy7', onTheStool('Mc_Babysitonchaircopy3', ROOM_AGAIN)),
  zoomed(place('stool', 554.2, 274.9, .997, { mirror: true }), ON_PIMSY),
  ...shownOn(AT_REST, ...DRESSING_TABLE.map((part) => zoomed(part))),
  zoomed({ of: 'TABLE1', frame: 0, on: [CLOSING_IN, OPENING] }),
  named('mirror1', zoomed(MIRROR)),
];

/** The room is dimmed behind her. */
const dusk: Drawn = {
  ...DUSK,
  on: AWAY_FROM_THE_ROOM,
  alpha: 0,
  glide: { [CLOSE_UP]: { alpha: 1 }, [ROOM_AGAIN]: { alpha: 0, ease: SETTLING } },
};

/**
 * Written in the room's own measures, since the zoom is added to the whole list at the end. The
 * door has to come before its cupboard to cover it.
 */
const furniture = [
  named('drag_dress', place('ST', 50, 242.5)), // the clothes rack
  named('door', place('cubboard', 309.2, 164.4, 1.1)),
  named('drag_script', place('script_1', 421, 190, 1, { shadow: { colour: '#2c6b66', x: 1, y: 1, blur: 1 } })),
  named('drag_fan', place('PEFANcopy3_1', 484, 177, [.36, .36], { turn: 2.2 })),
  place('tab_1', 456.4, 212.7), // the small table
  named('drag_bow', place('ribboncopy', 272, 101, .29)),
  named('drag_band', place('TUTUcopy', 275, 234, [.3, .27])),
  named('drag_dryer', place('hairdryercopy', 271, 184, .3)),
  place('Symbol229', 327.8, 164.5), // the cupboard behind its door
].map((part) => zoomed(part));

// Frames count from 0, hence `ROOM_AGAIN + 1` of them, with the last script on the last one.
define({
  tab_1: picture('_360', { x: -71.3, y: -75.6, scale: [.7467, .75] }),
  Symbol239: picture('Bitmap2', { centred: true, scale: [3, 1.2] }),

  Step3: {
    frames: ROOM_AGAIN + 1,
    labels: { goback: OPENING[0] },
    scripts: { [CLOSE_UP]: inCloseUp, [ROOM_AGAIN]: backInTheRoom },
    parts: [
      ...foremost(
        'Step3hand',
        named('Dbaby', place('bodyBabymouseover3', 1232.3, 314.8, .533)),
        named('Dobject', place('MOALLOBJECTcopy2', 893.8, 249.1, .868)),
      ),
      named('pimsyhitt', { ...area(150, -12, 420, 390), on: CLOSE_UP }),
      ...spots,
      named('hint', place('hintstep3', 436, 356, .699, { mirror: true, pivot: [-4.4, 3.5] })),
      named('mom', place('mc_mom_step03', 310, 201, .715, { on: ROOM })),
      named('pimsy5', place('Mc_Babysitonchaircopy', 397.2, 276.9, .575, { on: ROOM_AGAIN })),
      named('pimsy3', place('Mc_BabystandingSTEP02', 395.8, 283.5, .518, { on: ROOM })),
      ...breakfast,
      ...shownOn(ROOM, named('pimsy1', crib), named('pimsy2', highChair)),
      named('chair', fading({ ...highChair, frame: 0, on: LATER })),
      ...shelf,
      fading({ ...crib, frame: EMPTY_CRIB, on: LATER }),
      ...dressingCorner,
      dusk,
      ...furniture,
      zoomed(place('Symbol239', 502, 372), ON_PIMSY), // the stool's shadow
      zoomed({ of: 'BG', on: AWAY_FROM_THE_ROOM }),
      place('_381BG', -8, -4.8, 1.02, { on: [[ROOM, ROOM], [ROOM_AGAIN, ROOM_AGAIN]] }), // the bedroom
    ],
  },
});
