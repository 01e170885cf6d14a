/** The cupboard with dryer, bow and hair band, and what lies on the small table beside it. */
import { eyeAt } from '../../characters/pimsy/costume/pieces.ts';
import { circle, draw } from '../../kit/drawing.ts';
import { define, picture } from '../../library/define.ts';
import { place } from '../../library/places.ts';
import { prop } from '../../library/props.ts';
import { DRYER } from './pimsy-stool/dryer.ts';

const FAN_EYES = [[-80, 29], [-65, -11], [-27, -40], [25, -40], [63, -11], [78, 29]] as const;
/** The dryer's handle stands in a pot. */
const HOLDER = [{
  of: draw(
    {
      d: 'M-82 40H8L0 98Q-1 108 -12 108H-62Q-73 108 -74 98Z',
      fill: { linear: [-82, 0, 8, 0], stops: [[0, '#5CCDB8'], [.4, '#B4F2E2'], [1, '#43B7A4']] },
    },
    { d: 'M-78 32H4A8 8 0 0 1 4 48H-78A8 8 0 0 1 -78 32Z', fill: '#F2FFFB' },
    { d: circle(-37, 77, 11), fill: '#fff' },
  ),
}];

define({
  Symbol229: { parts: [place('_359', -98.5, -112.3, .909), place('Bitmap30', 40.7, -111.7)] },
  /** The door, closed and open. */
  cubboard: {
    frames: 2,
    scripts: { 0: (me) => me.stop() },
    parts: [place('_349', -68.4, -87.9, .766, { on: 0 }), { of: 'swingingDoor', on: 1 }, place('_350', -5, -87.9, .766)],
  },
  /** The leaf turns about its hinges: first its outside is seen, then its inside. */
  swingingDoor: {
    frames: 10,
    scripts: { 0: (me) => me.play(), 9: (me) => me.stop() },
    parts: [
      place('_349', -68.4, -87.9, [.68, .766], { on: [0, 2], glide: { 2: { scale: [.2, .766], skew: [0, 30] } } }),
      place('_351', -68.4, -80.4, [.1, .766], {
        pivot: [78.3, 0],
        skew: [0, -40],
        on: [3, 9],
        glide: { 3: {}, 9: { scale: .766, skew: [0, 0], ease: 1 } },
      }),
    ],
  },

  hairdryercopy: prop({
    shown: [...HOLDER, DRYER, place('Bitmap9', -92, 92, [.75, .7])],
    taken: HOLDER,
    pad: [-108, -120, 216, 240],
  }),
  TUTUcopy: prop({
    shown: [place('hairBand', 0, 140, .655), place('Bitmap29', -91, -20, [1, .8], { alpha: .6 })],
    pad: [-100, -48, 200, 185],
  }),
  ribboncopy: prop({ shown: [place('_358', -78, -70), place('Bitmap28', -74, -66, 1, { alpha: .6 })], pad: [-100, -95, 200, 205] }),

  script_1: prop({ shown: [place('_243', 0, -12, .28, { centred: true })], pad: [-28, -34, 52, 56] }),

  /** The fan's feathers once more, no finer than the small table needs them. */
  MORPIS_1: picture('_133', { x: -112.7, y: -68.9, scale: 1.535 }),
  PEFAN_1: {
    parts: [
      ...FAN_EYES.map(([x, y]) => eyeAt(x, y, .37, x)),
      place('MORPIS_1', 0, -4.3, 1, { filter: { box: [-115, -71, 222, 127], blur: [3, 3] } }),
    ],
  },
  PEFANcopy3_1: prop({ shown: [place('PEFAN_1', 23.8, 20.8, .941, { turn: 2.2 })], pad: [-72, -75, 200, 190] }),
});
