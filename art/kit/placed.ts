/** Where a clip shows a picture: the way down to it, as `at` wants it, so that a drawing is cut to fit the clips. */
import '../../tools/headless.ts';
import type { Part } from '../../src/kit/definition.ts';
import { timelineOf } from '../../src/kit/library.ts';
import type { PictureId } from '../list.ts';
import type { ClipName } from '../../src/library/names.ts';
import type { At } from './cut.ts';

/**
 * `placed('bodyBabynormal', '_9')`: the places from the body down to the picture, each in its first pose.
 * Name clips between them to choose one of several ways. The module of the clip has to be imported.
 */
export function placed(clip: ClipName, ...names: readonly [...ClipName[], PictureId]): At[] {
  const way = find(clip, names);
  if (!way) throw new Error(`${clip} shows no ${names.join(' with ')}`);
  return way;
}

function find(clip: string, names: readonly string[], held?: number): At[] | null {
  for (const part of timelineOf(clip)?.children ?? []) {
    if (typeof part.of !== 'string' || (held !== undefined && typeof part.on === 'number' && part.on !== held)) continue;
    const rest = part.of === names[0] ? names.slice(1) : names;
    const below = rest.length === 0 ? [] : find(part.of, rest, part.frame);
    if (below) return [placeOf(part), ...below];
  }
  return null;
}

const placeOf = ({ x, y, scale, turn, skew, pivot, mirror, centred }: Part): At => ({ x, y, scale, turn, skew, pivot, mirror, centred });
