/** The way from a drawing to its file: where a part is cut out, and what packing may change. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { type At, cut, svgOf } from '../art/kit/cut.ts';
import { type Ink, part } from '../art/kit/ink.ts';
import { dot } from '../art/kit/solid.ts';
import { raster } from '../art/kit/raster.ts';
import { type PictureId, pictures } from '../art/list.ts';
import { nearPng } from '../art/png.ts';
import { apply, identity, type Matrix, multiply, setPlacement } from '../src/kit/matrix.ts';

const SPOT = { x: 40, y: -25 };
/**
 * Only 'rest' takes the colour, and it fills 400 by 400 around the origin: a cut that let it
 * through would swamp the spot.
 */
const figure = (colour: string) => (ink: Ink): string =>
  part('spot', dot(SPOT.x, SPOT.y, 4, '#f00')) +
  part('rest', `<rect x="-200" y="-200" width="400" height="400" fill="${ink.linear(0, 0, 9, 9, [colour, '#fff'])}"/>`);

/** The middle of everything red. */
async function middle(id: PictureId): Promise<{ x: number; y: number }> {
  const { data, info } = await (await raster(svgOf(id))).raw().toBuffer({ resolveWithObject: true });
  let [x, y, weight] = [0, 0, 0];
  // Weighs each pixel by its alpha and never looks at the colour, so this gives the spot's middle
  // only while the cut shows nothing else. A pixel counts at its centre: a single opaque one in
  // column 3 gives x = 3.5.
  for (let i = 0; i < info.width * info.height; i++) {
    const alpha = data[i * 4 + 3]!;
    x += alpha * ((i % info.width) + .5);
    y += alpha * (Math.floor(i / info.width) + .5);
    weight += alpha;
  }
  assert.ok(weight > 0, 'the spot lies in the picture');
  return { x: x / weight, y: y / weight };
}

function matrixOf({ x = 0, y = 0, scale = 1, turn = 0, skew = [0, 0], mirror, centred }: At, id: PictureId): Matrix {
  const m = identity();
  const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  const { width, height } = pictures.find((picture) => picture.id === id)!;
  const [regX, regY] = centred ? [width! / 2, height! / 2] : [0, 0];
  setPlacement(m, { x, y, scaleX, scaleY, rotation: turn, skewX: skew[0], skewY: skew[1] + (mirror ? 180 : 0), regX, regY });
  return m;
}

test('a part lies in the clip where it was drawn', async () => {
  const places: { readonly [id in PictureId]?: At[] } = {
    _10: [{ x: 10, y: -60, scale: .8 }],
    _11: [{ x: 70, y: -50, scale: .7, mirror: true }],
    _12: [{ x: 45, y: -30, scale: [.9, .6], turn: 25, centred: true }],
    _13: [{ x: 5, y: 8, scale: 1.3 }, { x: 30, y: -20, scale: .5, skew: [160.6, -19.4], centred: true }],
  };
  cut(figure('#0f0'), Object.fromEntries(Object.entries(places).map(([id, at]) => [id, { show: ['spot'], at }])));
  for (const [id, at] of Object.entries(places) as [PictureId, At[]][]) {
    const inPicture = await middle(id);
    // The list runs from the outermost placement inwards, so a picture point goes through the last
    // one first. A lone placement comes out of reduce as it is.
    const m = at.map((place) => matrixOf(place, id)).reduce((outer, inner) => multiply(identity(), outer, inner));
    const inClip = apply(m, inPicture.x, inPicture.y);
    assert.ok(Math.hypot(inClip.x - SPOT.x, inClip.y - SPOT.y) < .3, `${id}: ${inClip.x}, ${inClip.y}`);
  }
});

test('a box turns and flips about its middle', async () => {
  cut(figure('#0f0'), {
    _14: { show: ['spot'], box: [SPOT.x - 10, SPOT.y - 20, 20, 40] },
    _15: { show: ['spot'], box: [SPOT.x - 30, SPOT.y - 15, 40, 30], mirror: true },
    _16: { show: ['spot'], box: [SPOT.x - 30, SPOT.y - 10, 40, 40], turn: 180 },
  });
  const share = async (id: PictureId) => {
    const { width, height } = pictures.find((picture) => picture.id === id)!;
    const { x, y } = await middle(id);
    return [x / width!, y / height!].map((value) => Math.round(value * 20) / 20);
  };
  // Unturned, the spot would lie at 10/20, 20/40 in the first box, 30/40, 15/30 in the second and
  // 30/40, 10/40 in the third. Mirroring makes .75 across into .25, and the half turn makes .75,
  // .25 into .25, .75.
  assert.deepEqual([await share('_14'), await share('_15'), await share('_16')], [[.5, .5], [.25, .5], [.25, .75]]);
});

test('a picture changes only with its own parts, and a missing part is named', () => {
  cut(figure('#0f0'), { _17: { show: ['spot'], box: [0, 0, 9, 9] } });
  cut(figure('#00f'), { _18: { show: ['spot'], box: [0, 0, 9, 9] }, _19: { show: ['nose'], box: [0, 0, 9, 9] } });
  // The two figures differ only in the colour of 'rest', which neither picture shows. The
  // placement matrix is dropped so that the parts alone are compared.
  const drawing = (id: PictureId) => svgOf(id).replace(/.*?<defs>/, '').replace(/matrix\([^)]*\)/, '');
  assert.equal(drawing('_17'), drawing('_18'));
  // Cutting out an unknown part goes through; the error comes only when the picture is drawn.
  assert.throws(() => svgOf('_19'), /_19.*nose/);
});

test('a packed picture is at most one tone off, and clear exactly where it was', async () => {
  for (const channels of [3, 4]) {
    const info = { width: 40, height: 30, channels };
    // The wave runs from -42 to 298 and is clamped to 0 and 255, which brings in fully clear and
    // fully opaque values.
    const data = Uint8ClampedArray.from(
      { length: 40 * 30 * channels },
      (_, i) => 128 + 170 * Math.sin(i / 97 + (i % channels) ** 2 * (i % 7)),
    );
    const read = await sharp(await nearPng({ data: new Uint8Array(data), info })).raw().toBuffer();
    data.forEach((value, i) => {
      const alpha = channels === 4 ? data[i | 3]! : 255;
      const isAlpha = i % channels === 3;
      // The clearer a pixel, the more its colour may stray: by 1 at alpha 255, by 5 at alpha 51,
      // by anything at 0. Alpha itself may be off by 1 at most.
      assert.ok(Math.abs(read[i]! - value) * (isAlpha ? 255 : alpha) <= 255, `value ${i}`);
      // The tolerance above would let an alpha of 1 become 0, so this is checked apart.
      if (isAlpha) assert.equal(read[i] === 0, value === 0);
    });
  }
});
