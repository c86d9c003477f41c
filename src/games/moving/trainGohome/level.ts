/*
 * Builds the scene of one board from plain data: ground, roads, rails, parked wagons, stations,
 * trains and sheds. Line number i ties the parts together: `rail0`, `train0`, `station0` and
 * `end0` find each other by paths through the tree, so names and nesting must change along with
 * the refs. A station gets the rail that it draws and the train that it hands the finished way to;
 * the train gets its shed and the engine picture that it hides on leaving.
 */
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import type { Ground } from '../../../art/scenery/seasons';
import { road } from '../../../art/things/vehicles';
import { assign, component, MeshSprite, type Node, node, PolygonCollider, pictureNode, ref } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Spot } from '../../../kits/replay/solution';
import { GraphicSprite } from '../../../kits/ribbon/GraphicSprite';
import { guideHand } from '../../../kits/screen/GuideHand';
import {
  carPicture,
  carSize,
  numberPlate,
  railPicture,
  railSize,
  siding,
  stationPicture,
  terminalPicture,
} from './art';
import { farTrain } from './FarTrain';
import { valley } from './scenery';
import { roadReach, TGObscaleWay } from './TGObscaleWay';
import { TGFontColor, TGStart } from './TGStart';
import { TGTrainRoot } from './TGTrainRoot';
import { boxOutline, trainNode } from './TGUtils';
import { TrainGohomeGameLogic } from './TrainGohomeGameLogic';

/**
 * From the station to the shed, with the number of cars that the plate shows.
 */
export interface Line {
  from: Spot;
  to: Spot;
  cars: number;
}
/** Parked wagons in a row: its middle, and how many. */
type Siding = readonly [x: number, y: number, wagons: number];

/**
 * The place of a line in `lines` picks its livery and its passenger. There are four of each, so a
 * board holds four lines at most.
 */
export interface TrainLevel {
  ground: Ground;
  lines: readonly Line[];
  sidings?: readonly Siding[];
  /** Across the board, to the right unless `leftwards`. */
  roads?: readonly { y: number; starts: readonly number[]; leftwards?: boolean }[];
  guide?: readonly Spot[];
}

const passengers = [rabbit, bear, cat, pig];

function station({ from: [x, y], cars }: Line, i: number): Node {
  // The waiting engine looks towards the middle of the board, and the plate sits behind it on the
  // side without a platform. A station at −150, −410 has its engine at 90 degrees and its plate at
  // 60, −52.
  const inwards = y > 0 ? -1 : 1;
  return node(`station${i}`, { x, y }, [
    // The platform lies on the outer side.
    component(PolygonCollider, { points: rectCorners({ x: x < 0 ? -114 : -72, y: -80, width: 186, height: 154 }) }),
    component(TGStart, {
      precision: 9,
      graphicSprite: ref(`../../rails/rail${i}`, GraphicSprite),
      trainRoot: ref(`../../trains/train${i}`, TGTrainRoot),
      trainCount: cars,
      fontColor: cars > 3 ? TGFontColor.红色 : TGFontColor.绿色,
    }),
    pictureNode('picture', stationPicture(i), { scaleX: x < 0 ? -1 : 1 }),
    pictureNode('sign', carPicture(`engine ${i}`), { angle: 90 * inwards, scale: 1.45 }),
    pictureNode('num', numberPlate(), { x: x < 0 ? 60 : -60, y: -52 * inwards }),
  ]);
}

/**
 * The name must contain "end", since a car tells a shed from other things by it. The outline is
 * the shed itself; `homeOf` adds the ground before the door.
 */
const terminal = ({ to: [x, y] }: Line, i: number): Node =>
  node(`end${i}`, { x, y }, [
    boxOutline(120, 110),
    pictureNode('picture', terminalPicture(i), { y: 10 }),
    onlooker(passengers[i], { x: x > 0 ? 92 : -92, y: -62, scale: 0.82 }),
  ]);

/**
 * Centres the row: three wagons stand at −88, 0 and 88. They are never given a route or a
 * terminal, so a train car that touches one crashes.
 */
const parked = ([x, y, wagons]: Siding): Node =>
  node('siding', { x, y }, [
    pictureNode('track', siding(wagons * carSize[0] + 12)),
    Array.from({ length: wagons }, (_, i) => assign(trainNode('logs 0'), { x: (i - (wagons - 1) / 2) * carSize[0] })),
  ]);

export function trainLevel({ ground, lines, sidings = [], roads = [], guide }: TrainLevel): Node {
  // Children further down lie on top. Rails thus cross over the roads but under the lorries, and
  // stations get the finger before rails. A leftward road turns its whole node, so a start of −320
  // is at 320 on the board.
  return node('trainGohome', {}, [
    component(TrainGohomeGameLogic, { winDelay: 0.7, loseDelay: 1 }),
    valley(ground),
    farTrain(),
    roads.map(({ y }) => pictureNode('road', road(2 * roadReach, 96), { y })),
    node('rails', {}, [
      lines.map((_, i) =>
        node(`rail${i}`, { size: railSize }, [
          component(MeshSprite, { picture: railPicture(i) }),
          component(GraphicSprite, { spriteH: railSize[1] }),
        ]),
      ),
    ]),
    sidings.map(parked),
    roads.map(({ y, starts, leftwards }) =>
      node('traffic', { y, angle: leftwards ? 180 : 0 }, [component(TGObscaleWay, { starts })]),
    ),
    node('stations', {}, [lines.map(station)]),
    node('trains', {}, [
      lines.map((_, i) =>
        node(`train${i}`, {}, [
          component(TGTrainRoot, {
            livery: i,
            waiting: ref(`../../stations/station${i}/sign`),
            terminal: ref(`../../terminals/end${i}`),
          }),
        ]),
      ),
    ]),
    node('terminals', {}, [lines.map(terminal)]),
    guide && guideHand(guide),
  ]);
}
