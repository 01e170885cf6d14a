/** Whoever imports this fails where a clip is sent to a label or frame that it lacks. */
import { slips } from '../src/kit/slips.ts';

slips.report = (slip) => {
  throw new Error(slip);
};
