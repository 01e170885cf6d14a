/** Pose sheets: one drawing a frame. Who places a sheet holds it on the frame of the pose that it wants. */
import type { ClipDefinition, Part } from '../kit/definition.ts';
import type { SymbolName } from './names.ts';

type Drawn = Part<SymbolName>;

/** The poses by frame; the frames between them are empty. A pose of several parts lists them front first. */
export const poseSheet = (frames: number, poses: Readonly<Record<number, Drawn | readonly Drawn[]>>): ClipDefinition<SymbolName> => ({
  frames,
  parts: Object.entries(poses).flatMap(([frame, parts]) => [parts].flat().map((part) => ({ ...(part as Drawn), on: +frame }))),
});
