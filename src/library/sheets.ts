/** Sheets: one drawing a frame. Who places a sheet holds it on the frame that it wants, or sends it there by label. */
import type { ClipDefinition, Script } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import type { Keys } from './keys.ts';
import type { SymbolName } from './names.ts';

/** The poses by frame; the frames between them are empty. A pose of several parts lists them front first. */
export const poseSheet = (frames: number, poses: Keys<Drawn | readonly Drawn[]>): ClipDefinition<SymbolName> => ({
  frames,
  parts: Object.entries(poses).flatMap(([frame, parts]) => [parts].flat().map((part) => ({ ...(part as Drawn), on: +frame }))),
});

/**
 * A frame for each label, in their order; `enter` runs on every one of them. The labels have to be told, and then
 * all have to be there: `labelledSheet<Level1Labels['item']>({ drag_band: [...], ... })`.
 */
export function labelledSheet<Label extends string = never>(
  sheet: [Label] extends [never] ? never : Readonly<Record<NoInfer<Label>, readonly Drawn[]>>,
  enter: Script = (me) => me.stop(),
): ClipDefinition<SymbolName> {
  const frames = Object.entries<readonly Drawn[]>(sheet);
  return {
    ...poseSheet(frames.length, frames.map(([, parts]) => parts)),
    labels: Object.fromEntries(frames.map(([label], frame) => [label, frame])),
    scripts: frames.map(() => enter),
  };
}
