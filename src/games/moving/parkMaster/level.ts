/*
 * Turns the data of a level into its node tree. Place, car and colour lists share one index, so
 * the car that starts on place 2 is car2 and the place finds it under that name. Lanes are
 * numbered by their position in the list, and this number serves as the link, the node name and
 * the stacking order alike.
 */
import { policeman } from '../../../art/figures/cast/policeman';
import type { Ground } from '../../../art/scenery/seasons';
import { AutoLoad } from '../../../core/loading/AutoLoad';
import { assign, component, type Node, node, type Point, pictureNode, ref, sprite } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { onlooker } from '../../../kits/actors/Onlooker';
import { clickInput } from '../../../kits/input/clickInput';
import type { Spot } from '../../../kits/replay/solution';
import { guideHand } from '../../../kits/screen/GuideHand';
import { carPicture, lanePicture, pad, padRadius, tickPicture } from './art';
import { ParkMasterGameLogic } from './ParkMasterGameLogic';
import { PMCarNode } from './PMCarNode';
import { facing, PMPointNode } from './PMPointNode';
import { carSpeed, TypeEnum } from './PMType';
import { village } from './scenery';

/**
 * The lists of cars and wanted colours are as long as the list of places. One entry among the cars
 * is None and marks the empty place.
 */
export interface ParkMasterLevel {
  ground: Ground;
  places: readonly Spot[];
  /** "0-1" both ways, "0>1" one way; later ones lie over earlier ones. */
  lanes: readonly string[];
  /** For each place. */
  cars: readonly TypeEnum[];
  wanted: readonly TypeEnum[];
  warden: Spot;
  /** The colours in the order of their moves. */
  order?: readonly TypeEnum[];
  /** The place to which the hand points. */
  guide?: number;
}

/**
 * Reads single characters, so a place number can have one digit only.
 */
const laneOf = (text: string) => ({ from: Number(text[0]), to: Number(text[2]), isOneWay: text[1] === '>' });

/** Where a car may go from a place, and by which lane. */
export const linksFrom = (lanes: readonly string[], place: number): [point: number, lane: number][] =>
  lanes.map(laneOf).flatMap(({ from, to, isOneWay }, i): [number, number][] => {
    // With the lanes "0-1" and "1>2", place 1 gets [0, 0] and [2, 1], while place 2 gets nothing
    // because the second lane leads only toward it.
    if (from === place) return [[to, i]];
    return to === place && !isOneWay ? [[from, i]] : [];
  });

export function parkMasterLevel({ ground, places, lanes, cars, wanted, warden, guide }: ParkMasterLevel): Node {
  const points: Point[] = places.map(([x, y]) => ({ x, y }));
  const empty = cars.indexOf(TypeEnum.None);
  // A lane picture is 174 shorter than the distance of its places: 370 apart gives 196, so each
  // end lies 87 from a centre, 9 inside the rim of 96.
  const roads = lanes.map(laneOf).map(({ from, to, isOneWay }) => ({ a: points[from], b: points[to], isOneWay }));
  const point = ({ x, y }: Point, i: number) =>
    node(String(i), { x, y, size: [2 * padRadius, 2 * padRadius] }, [
      sprite(pad(wanted[i])),
      component(PMPointNode, {
        connecConfig: linksFrom(lanes, i).map(String),
        currPointType: wanted[i],
        currCar: i === empty ? undefined : ref(`../../GameNode/car${i}`, PMCarNode),
      }),
      pictureNode('tick', tickPicture(), { ...clearOfLanes(i), active: false }),
    ]);
  /** On the rim, away from the middle of the board. */
  const clearOfLanes = (i: number): Point => {
    // A place at the very middle has distance 0; the 1 avoids a division by zero and leaves its
    // tick at the centre.
    const far = Math.hypot(points[i].x, points[i].y) || 1;
    return { x: (points[i].x / far) * 92, y: (points[i].y / far) * 92 };
  };
  const car = (at: Point, i: number) => {
    // The car first looks to the empty place if it may go there, otherwise along its first lane. A
    // place with a car therefore needs at least one way out.
    const ways = linksFrom(lanes, i).map(([to]) => to);
    return node(
      `car${i}`,
      { ...at, size: [146, 80], angle: facing(at, points[ways.includes(empty) ? empty : ways[0]]) },
      [
        sprite(carPicture(cars[i])),
        component(AutoLoad, { url: 'exhaust' }),
        component(PMCarNode, { currCarType: cars[i], carSpeed }),
      ],
    );
  };
  // Within GameNode the lanes must come before the cars, because the game logic numbers the
  // children in order and a car finds its lane by that number.
  return node('parkMaster', {}, [
    component(ParkMasterGameLogic, { currEmptyPoint: String(empty), winDelay: 0.7 }),
    village(ground),
    node('pointNode', {}, [points.map(point)]),
    node('GameNode', {}, [
      roads.map(({ a, b, isOneWay }, i) =>
        pictureNode(String(i), lanePicture(Math.round(distance(a, b)) - 174, isOneWay), {
          x: (a.x + b.x) / 2,
          y: (a.y + b.y) / 2,
          angle: facing(a, b),
        }),
      ),
      points.map((at, i) => i !== empty && car(at, i)),
    ]),
    onlooker(policeman, { x: warden[0], y: warden[1], scale: 1.15 }),
    // Closed until the cars know their ways.
    assign(clickInput('inputNode'), { active: true }),
    guide !== undefined && guideHand([[places[guide][0] + 30, places[guide][1] - 40], places[guide]]),
  ]);
}
