/*
 * Turns the drafts into finished boards, each with its guide and its solution. strokesOf derives
 * the gestures from the same geometry that places the nodes, and make plays them before it accepts
 * a board. A board is refused if its solution does not hold or if the start key alone does not
 * lose.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { cloudPlaces, pegAt, sheepOf, startKey } from './gorge';
import { type DrawBridgeLevel, drawBridgeLevel } from './level';

/**
 * The guide is missing here because make takes it from the first stroke of the solution.
 */
type Draft = Omit<DrawBridgeLevel, 'guide'>;

/** Only in the first level do the steps reach; there they allow one bridge and no other. */
const drafts: Draft[] = [
  {
    mode: 'Normal',
    sky: 'day',
    ground: 'soil',
    columns: 5,
    leftRow: 0,
    rightRow: 2,
    steps: 2,
    planks: [
      [1, 0, 2, 1],
      [3, 1, 4, 2],
    ],
    needed: [
      [0, 0, 1, 0],
      [2, 1, 3, 1],
    ],
  },
  { mode: 'DragFrom', sky: 'evening', ground: 'soil', columns: 5, leftRow: 1, rightRow: 3, steps: 3 },
  { mode: 'DragTarget', sky: 'winter', ground: 'snow', columns: 4, leftRow: 0, rightRow: 2, steps: 2 },
  {
    mode: 'TurnDir',
    sky: 'morning',
    ground: 'soil',
    columns: 5,
    leftRow: 2,
    rightRow: 2,
    steps: 2,
    planks: [[3, 2, 4, 2]],
  },
  {
    mode: 'Cloud',
    sky: 'night',
    ground: 'snow',
    columns: 5,
    leftRow: 0,
    rightRow: 1,
    steps: 1,
    clouds: [
      [-280, 320],
      [-94, 290],
      [94, 340],
      [280, 300],
    ],
  },
  { mode: 'DragPlane', sky: 'candy', ground: 'cake', columns: 5, leftRow: 1, rightRow: 1, steps: 3 },
];

/**
 * All modes are worked out and one is picked, so each entry has to bear a draft without planks or
 * clouds.
 */
function strokesOf(draft: Draft): Spot[][] {
  const { mode, needed = [], clouds = [] } = draft;
  // 50 above the feet, well inside the body, so that the finger takes hold of the sheep. The names
  // rely on sheepOf listing the lamb first.
  const [lamb, ewe] = Object.values(sheepOf(draft)).map(([x, y]): Spot => [x, y + 50]);
  // 50 up and 74 down gives 24 below the lamb's feet, the height at which the floors lie. One
  // height serves both sides because that draft has equal rows.
  const floorY = lamb[1] - 74;
  const strokes: Record<Draft['mode'], Spot[][]> = {
    Normal: needed.map(([i, j, k, l]) => [pegAt(draft, i, j), pegAt(draft, k, l)]),
    DragFrom: [[lamb, ewe]],
    DragTarget: [[ewe, lamb]],
    TurnDir: [
      [
        [lamb[0] + 30, lamb[1]],
        [lamb[0] - 70, lamb[1]],
      ],
    ],
    Cloud: cloudPlaces(draft, clouds).map((place, i) => [clouds[i], place]),
    DragPlane: [-1, 1].map((side) => [
      [side * 260, floorY],
      [side * 60, floorY],
    ]),
  };
  return strokes[mode];
}

export function make() {
  const boards = drafts.map((draft, i) => {
    const strokes = strokesOf(draft);
    const board = { ...draft, guide: strokes[0] };
    // In these two modes the drag itself wins the board, so no tap on the start key follows.
    const needsStart = draft.mode !== 'DragFrom' && draft.mode !== 'DragTarget';
    const start = [{ tap: startKey }];
    const solution = [...strokes.map((drag) => ({ drag })), ...(needsStart ? start : [])];
    const trial = { kind: GameTypeDef.DrawBridge, folder: 'drawBridge', level: () => drawBridgeLevel(board) };
    if (!isSteady({ ...trial, solution })) throw new Error(`${draft.mode} is not won.`);
    // Anything but a clear loss is refused, even a trial that ends undecided.
    if (tryLevel({ ...trial, solution: start }).win !== false) throw new Error(`${draft.mode} needs no trick.`);
    // Consecutive numbers keep the boards in the order of the drafts.
    return [97001 + i, { idea: draft.mode, ...board, solution }];
  });
  return Object.fromEntries(boards);
}
