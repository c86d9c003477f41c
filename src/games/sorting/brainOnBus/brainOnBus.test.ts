/*
 * Checks the route search on bare maps, then plays whole stages by touches and simulated time. The
 * helpers build a tiny bus, start the game with it and turn a drag measured in cells into touch
 * points. Results are read from the map, the running logic and the list of what the game told the
 * player.
 */
import { expect, test } from 'vitest';
import { enter, revive, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { cellSize } from './BrainOnBusEvent';
import { BrainOnBusMap, type SeatData } from './BrainOnBusMap';
import BrainOnBusRootLogic from './BrainOnBusRootLogic';
import bundle from './bundle';
import { busStage } from './level';

const seat = (type: number, row: number, col: number, walls = 'U'): SeatData => ({
  type,
  row,
  col,
  rows: 1,
  cols: 1,
  walls,
});
/** Two rows of three cells, the door at the upper right. */
const bus = (...seats: SeatData[]) => ({ rows: 2, cols: 3, doors: [1], seats });

// The number is the count of cells from the door to the seat, both included, so a seat on the door
// gives 1. In the last case the first seat is 3 cells away and the second 2, and the first is
// still chosen.
test.each([
  ['round the backrest', [seat(0, 0, 1)], 3],
  ['none past walls', [seat(0, 0, 0, 'UR')], undefined],
  ['into the cell that is open', [{ ...seat(0, 0, 0, 'ULR,LR'), cols: 2 }], 3],
  ['none through a covered door', [seat(0, 0, 0), seat(1, 1, 2)], undefined],
  ['on the door whatever the walls', [seat(0, 1, 2, 'UDLR')], 1],
  ['to the earlier seat, not the nearer', [seat(0, 1, 0), seat(0, 0, 2, '')], 3],
])('route: %s', (_, seats, length) => {
  expect(new BrainOnBusMap(bus(...seats)).getPath(0)?.route.length).toBe(length);
});

const begin = (...seats: SeatData[]) => beginWith([bus(...seats)]);
function beginWith(buses: ReturnType<typeof bus>[]) {
  const told = startedWith(bundle, 'brainOnBus', 'bundleBrainOnBus');
  enter(GameTypeDef.BrainOnBus);
  // Stage number 2 leaves out the guiding hand, which only stage 1 has and which would need a
  // first move from the empty solution.
  const root = withStage(BrainOnBusRootLogic, () => busStage({ buses, seconds: 30, solution: [] }, 2));
  const logic = root.levelLogic!;
  const { node, seats: pieces, map } = logic.curBus!;
  const slide = (i: number, up: number, right: number) => {
    // The drag starts at the seat's resting position; a slide of 0 and 0 is a plain tap.
    const { x, y } = pieces[i].origPos;
    touch(node, { x, y }, { x: x + right * cellSize, y: y + up * cellSize });
  };
  return { root, logic, told, map, slide };
}

test('a blocked head holds up the queue; seats stop at walls and at each other; a column makes room', () => {
  const { root, logic, told, map, slide } = begin(seat(0, 0, 0, 'UR'), seat(1, 0, 2, ''));
  // Five cells to the left is further than the bus is wide: the seat stops in column 1, beside the
  // one in column 0.
  slide(1, 0, -5);
  expect([map.seats[1].col, logic.remainNum]).toEqual([1, 2]);
  root.onClickAddCol();
  root.onClickAddCol();
  slide(1, 0, 0);
  stage.run(2);
  expect([told.at(-1), logic.curBus]).toEqual(['无法添加', undefined]);
});

test('a backrest towards the only free side is named once, and again where the seat was moved', () => {
  const { logic, slide } = begin(seat(0, 0, 0, 'URD'), seat(1, 0, 2, ''));
  const isNamed = (...way: [number, number]) => {
    slide(0, ...way);
    // The remark is looked for soon after the touch, then two seconds let it go, so that the next
    // call cannot find the old one.
    stage.run(0.1);
    const isSaid = !!logic.node.child('remark');
    stage.run(2);
    return isSaid;
  };
  expect([isNamed(0, 0), isNamed(0, 0), isNamed(1, 0)]).toEqual([true, false, true]);
});

test('the tool seats the head without a route, and the others follow', () => {
  const { root, logic } = begin(seat(0, 0, 0, 'UR'), seat(1, 0, 2, ''));
  root.onClickSit();
  stage.run(2);
  expect(logic.curBus).toBeUndefined();
});

test('the time waits for the last passengers; others fill their bus for the revive', () => {
  // With one bus the stage is already past it, at index 1; with two, the second is reached only
  // after the revive.
  for (const count of [1, 2]) {
    const { logic, slide } = beginWith(Array.from({ length: count }, () => bus(seat(0, 0, 0))));
    logic.countDown.timeCount = 0.15;
    slide(0, 0, 0);
    stage.run(1);
    expect([LevelOutcome.isDecided, logic.curBusIndex]).toEqual([true, count === 1 ? 1 : 0]);
    if (count > 1) revive();
    expect(logic.curBusIndex).toBe(1);
  }
});
