/*
 * Builds the node tree of a stage from its level data. Each bus gets one map, shared by its seats,
 * its body picture and its own component, so a change to the map is seen by them all. All buses of
 * a stage start out of sight below the board, and the game logic receives the place where one
 * stops, the points of the queue and the prefabs of the passengers. Positions derive from the
 * bus's right wall, where doors and pavement are. Recorded moves are turned into finger paths here
 * too, for the replay and for the hand that guides the first stage.
 */
import chair from '~icons/fluent-emoji-flat/seat?raw';
import { emoji } from '../../../art/drawing/svg';
import { pilot } from '../../../art/figures/cast/pilot';
import { plaque } from '../../../art/panels/panels';
import { Component, component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { timeKey } from '../../../kits/timedStacks/stage';
import {
  busBody,
  busColours,
  doorLeaf,
  nose,
  passengers,
  seatPicture,
  stops,
  ticket,
  ticketBooth,
  wallWidth,
} from './art';
import { BrainOnBusBus } from './BrainOnBusBus';
import { type BusLevel, cellSize } from './BrainOnBusEvent';
import BrainOnBusGameLogic from './BrainOnBusGameLogic';
import { BrainOnBusMap, type BusData, type Side, sides } from './BrainOnBusMap';
import { BrainOnBusRole } from './BrainOnBusRole';
import BrainOnBusRootLogic from './BrainOnBusRootLogic';
import { BrainOnBusSeat, placeOf } from './BrainOnBusSeat';

/**
 * Indexed by passenger type, in the order of the cast in the art.
 */
const rolePrefabs = passengers.map((data, type) =>
  prefab('role', () =>
    node('role', {}, [
      node('figure', { y: -36 }, [component(Figure, { data, auto: 'daiji' })]),
      pictureNode('ticket', ticket(type), { x: -30, y: -10, angle: 10 }),
      component(BrainOnBusRole, { type }),
    ]),
  ),
);

function bus(data: BusData, colour: number): Node {
  const map = new BrainOnBusMap(data);
  // A function and not a picture: it reads the map's size when called, so a call after the columns
  // have changed draws a wider body.
  const body = () => busBody(map, busColours[colour % busColours.length]);
  // Two leaves for each door, one at the lower and one at the upper edge of its row, each anchored
  // at that edge. With 5 rows and the door in row 4 they sit 1.5 and 2.5 cells above the middle.
  const leaves = map.doors.flatMap((row) =>
    [0, 1].map((end) =>
      pictureNode('leaf', doorLeaf(), { x: 12, y: (row + end - map.rows / 2) * cellSize, anchor: [0.5, end] }),
    ),
  );
  return node('bus', { y: -2000 }, [
    node('pic', {}, [pictureNode('body', body(), { x: wallWidth, anchor: [1, 0.5] }), node('men', {}, leaves)]),
    node('seatRoot', {}, [
      map.seats.map((seat) =>
        node('seat', { ...placeOf(map, seat), size: [seat.cols * cellSize, seat.rows * cellSize] }, [
          pictureNode('look', seatPicture(seat)),
          component(BrainOnBusSeat, { map, model: seat }),
        ]),
      ),
    ]),
    component(BrainOnBusBus, { map, look: { body } }),
  ]);
}

/** The finger's way for a move of the standing bus, in the stage's space. */
export function wayOf(logic: BrainOnBusGameLogic, move: string): Spot[] {
  // A move is the seat's index, a space and one letter for each cell: "3 UL" slides seat 3 up and
  // then left, which gives three points.
  const [index, steps] = move.split(' ');
  const { node: space, seats } = logic.curBus!;
  const way = [seats[Number(index)].origPos];
  for (const [i, step] of [...steps].entries()) {
    const [up, right] = sides[step as Side];
    way.push({ x: way[i].x + right * cellSize, y: way[i].y + up * cellSize });
  }
  // The points are in the space of the bus, so they go through world space into that of the stage.
  return way.map((point) => logic.node.toLocal(space.toWorld(point))).map(({ x, y }) => [x, y]);
}

/** Shows the first move once the bus stands. */
class FirstSeatGuide extends Component {
  move = '';

  override update(): void {
    const logic = this.node.get(BrainOnBusGameLogic)!;
    // Before the bus stands there is no settled place to point at, so this asks again on each
    // update; after adding the hand it switches itself off, or each update would add another.
    if (!logic.moveBusComplete) return;
    this.node.add(guideHand(() => wayOf(logic, this.move)));
    this.enabled = false;
  }
}

export function busStage({ buses, seconds, solution }: BusLevel, number: number): Node {
  // Stages 1 and 2 get the first stop, 3 and 4 the second, 5 and 6 the third, and 7 the first
  // again.
  const { road, pavement } = stops[Math.floor((number - 1) / 2) % stops.length];
  // Only the first bus is asked, so all buses of a stage need the same rows and doors.
  const { rows, doors } = buses[0];
  // There is room for the column that a tool adds.
  const width = (Math.max(...buses.map(({ cols }) => cols)) + 1) * cellSize + 186;
  const height = rows * cellSize + nose + 130;
  // The x of the floor's right edge. With the widest bus one column wider, the left edge of the
  // floor still lies 22 inside the board, which is the width of the bus's wall.
  const wall = width / 2 - 164;
  const top = (rows * cellSize) / 2;
  // The queue starts level with the highest door: with 5 rows and a door in row 4, two cells above
  // the middle of the floor.
  const head = { x: wall + 104, y: (Math.max(...doors) + 0.5) * cellSize - top };
  const pointsVecs = Array.from({ length: 14 }, (_, i) => ({ x: head.x, y: head.y - 116 * i }));
  return node('stage', {}, [
    backdrop(road),
    node('board', { size: [width, height], anchor: [0.5, (top + 46) / height] }, [
      fitBoard({ above: 225, side: 4, largest: 1.3 }),
      pictureNode('pavement', pavement(), { x: wall + 34, anchor: [0, 0.5] }),
      onlooker(pilot, { x: head.x, y: top + 94, scale: 0.9 }),
      pictureNode('booth', ticketBooth(), { x: head.x, y: top + 96, scale: 0.9 }),
      node('busRoot', {}, [buses.map((data, i) => bus(data, number + i - 1))]),
      node('roleRoot'),
      pictureNode('站牌', plaque(220, 50, 25, 6), { x: width / 2 - 128, y: top + 234 }, [
        node('remain', {}, [label('', 27)]),
      ]),
    ]),
    // On short screens the plaque of the queue stands beside it.
    node('clock', { x: -130 }, [atEdge('top', 206), countDown(seconds)]),
    component(BrainOnBusGameLogic, { rolePrefabs, pointsVecs, busTargetPos: { x: wall, y: 0 } }),
    number === 1 && component(FirstSeatGuide, { move: solution[0] }),
  ]);
}

/**
 * The tools name their methods as text, so renaming onClickAddCol or onClickSit in the root logic
 * has to be done here as well.
 */
export const busRoot = (): Node =>
  node('brainOnBus', {}, [
    component(BrainOnBusRootLogic),
    backdrop(stops[0].road),
    node('levelRoot'),
    toolKeys({ name: '加一列', icon: 'plus', method: 'onClickAddCol' }, timeKey, {
      name: '入座',
      icon: emoji('brainOnBus sit', chair, 48),
      method: 'onClickSit',
    }),
    aimAboveKeys('挪开座位，让乘客坐到同色座位'),
    stageCurtain(),
  ]);
