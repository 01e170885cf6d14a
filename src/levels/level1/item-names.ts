/** In the shop, the name of what the pointer is over. */
import { game } from '../../controller/state.ts';
import type { PointerInput } from '../../kit/display.ts';
import type { Step1 } from './cast.ts';
import type { ItemName } from './tool-tip.ts';

type Name = readonly [label: ItemName, x: number, y: number];

const FAN: Name = ['fan', 86, 133.05];
const BAND: Name = ['band', 70, 312];

/** The first one under the pointer counts. */
const names = {
  drag_feather_1: FAN,
  drag_feather_2: FAN,
  drag_feather_3: FAN,
  drag_feather_4: FAN,
  drag_tulle: ['tulle', 126.15, 247],
  drag_band_1: BAND,
  drag_band_2: BAND,
  drag_band_3: BAND,
  drag_band_4: BAND,
  drag_top: ['top', 600, 266],
  drag_earring: ['earring', 420, 390],
  drag_peckneck: ['peckneck', 186, 390],
  drag_braclet: ['braclet', 325, 464],
} as const satisfies { [item in keyof Step1]?: Name };

const items = Object.keys(names) as (keyof typeof names)[];
const AWAY = -500;

/** A finger that takes something up need not move, and the name would stay. */
export function hideNameWhileCarrying({ tool }: Step1): void {
  if (game.dragObject) tool.x = AWAY;
}

export function nameItem(stage: Step1, { x, y }: PointerInput): void {
  if (stage.currentLabel !== 'lastplay') return;
  const { tool } = stage;
  const item = game.dragObject || game.isClickable ? undefined : items.find((name) => stage[name].hitTest(x, y));
  if (!item) {
    tool.x = AWAY;
    return;
  }
  const [label, atX, atY] = names[item];
  tool.gotoAndStop(label);
  tool.x = atX;
  tool.y = atY;
}
