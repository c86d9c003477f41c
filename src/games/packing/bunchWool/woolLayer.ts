import { white } from '../../../art/drawing/palette';
import { line } from '../../../art/drawing/shapes';
import { assemble, drawn } from '../../../art/figures/build/parts';
import type { FigureData, Motion, Point } from '../../../engine';
import { assign } from '../../../engine';

/** The motions of a layer, by its index from the bottom. */
export const SpineAnimName = {
  add: ['step_1', 'step_2', 'step_3', 'step_4'],
  remove: ['step_8', 'step_7', 'step_6', 'step_5'],
  standby: ['step_b', 'step_c', 'step_d', 'step_e'],
  none: 'step_a',
};

export const layerHeight = 54;
export const windSeconds = 0.3;
const turns = 3;
const reach = 50;
const turnY = (turn: number) => ((turn + 0.5) * layerHeight) / turns;
/** The thread runs to and fro. */
const sideOf = (turn: number) => (turn % 2 ? -1 : 1);

/** Where the thread meets a layer of which that share is wound. */
export function threadEnd(wound: number): Point {
  const turn = Math.min(turns - 1, Math.floor(wound * turns));
  return { x: sideOf(turn) * reach * (2 * (wound * turns - turn) - 1), y: turnY(turn) - 4 };
}

/** One turn of twisted yarn, in white: its node gives it a colour. */
function strand(turn: number) {
  const y = -turnY(turn);
  const way = (down: number) => `M${8 - reach} ${y + down - 2}Q0 ${y + down + 9} ${reach - 8} ${y + down - 2}`;
  const twists = [-36, -24, -12, 0, 12, 24, 36].map(
    (x) => `M${x - 3 * sideOf(turn)} ${y + 8 - x ** 2 / 300}l${6 * sideOf(turn)} -11`,
  );
  const markup = () => line(way(1), '#B4B4B4', 23) + line(way(-1), white, 18) + line(twists.join(''), '#DADADA', 2.5);
  return drawn(
    `turn${turn}`,
    `bunchWool turn ${turn}`,
    [-reach - 6, -y - 18, 2 * reach + 12, 36],
    [-sideOf(turn) * reach, -y],
    markup,
  );
}

const winding = (seconds: number, wound: (t: number) => number): Motion => ({
  seconds,
  pose(t, part) {
    for (let turn = 0; turn < turns; turn++) {
      const share = Math.max(0, Math.min(1, wound(t) * turns - turn));
      assign(part(`turn${turn}`), { scaleX: share, opacity: share ? 1 : 0 });
    }
  },
});

const each = (names: string[], motion: Motion) => names.map((name) => [name, motion] as const);
const motions = new Map([
  ...each(
    SpineAnimName.add,
    winding(windSeconds, (t) => t),
  ),
  ...each(
    SpineAnimName.remove,
    winding(windSeconds, (t) => 1 - t),
  ),
  ...each(
    SpineAnimName.standby,
    winding(0.1, () => 1),
  ),
  ...each(
    [SpineAnimName.none],
    winding(0.1, () => 0),
  ),
]);

/** A layer of wool that winds and unwinds turn by turn. */
export const woolLayer: FigureData = {
  name: 'bunchWool layer',
  width: 2 * reach,
  height: layerHeight,
  parts: assemble(Array.from({ length: turns }, (_, turn) => strand(turn))),
  motion: (name) => motions.get(name),
  names: [...motions.keys()],
};
