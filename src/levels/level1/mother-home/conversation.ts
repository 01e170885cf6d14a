/** What the mother says: she asks Pimsy, and later proposes the trip to the costume shop. */
import { grows, talking } from '../../../characters/mother/talking.ts';
import { sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { lettering } from '../../../library/lettering.ts';
import { playSound } from '../../../shell/sounds.ts';
import { step1 } from '../cast.ts';

define({
  momcomenormaltalk: {
    ...talking(72, {
      front: [{ of: 'h4copy2', ...grows(11, { x: 145.7, y: -146.9, scale: .478 }, { x: 197.3, y: -176.7, scale: .9, pivot: [-.4, .3] }) }],
    }),
    labels: { continuetalk: 11 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 11,
      to: 71,
      then: () => {
        step1().pimsy1.gotoAndStop('talkmom');
        step1().mom1.gotoAndStop('normal');
      },
    }),
  },

  /** She stands mirrored on the stage, with her box: written backwards, it can be read. */
  h4copy2: {
    parts: [
      {
        ...lettering(['You are so excited!', 'What is it, darling?'], {
          size: 17,
          pitch: 33,
          bold: 40,
          centred: true,
          width: 232,
          colour: '#000066',
        }),
        x: 8.4,
        y: -4.7,
        skew: [0, 180],
      },
      { of: 'textbox', x: 8.6, y: 20.8, scale: [1.564, 1.624], pivot: [.1, 0] },
    ],
  },

  momcomenormaltalkcopy2: {
    ...talking(72, {
      front: [{
        of: 'h4copy4',
        frame: 2,
        ...grows(11, { x: 80.3, y: -124.4, scale: .478 }, { x: 139, y: -162, scale: [.81, .78], pivot: [-.4, .4] }),
        jump: { 35: { frame: 30 } },
      }],
    }),
    labels: { continuetalk: 11, continuetalk1: 35 },
    scripts: {
      ...counted({ count: 'talkCount', times: 4, from: 11, to: 34 }),
      ...counted({
        count: 'talkCount',
        times: 2,
        from: 35,
        to: 71,
        then: () => {
          sounds.hurraySND = playSound('HurraySound');
          step1().pimsy1.gotoAndStop('hurray');
          step1().mom1.gotoAndStop('normal');
        },
      }),
    },
  },
});
