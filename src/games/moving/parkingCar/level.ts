/*
 * Builds a level's node tree and turns solution colours into taps. parkingLevel converts the
 * corner cells of the cars into positions once; the config component gets the whole array, and the
 * places stand on the last position of each road. A car's index in the level serves as both carId
 * and parkId, which ties car, place and road together. tapOnCar and parkingWords look at the cars
 * of the running level, so they work only once it is loaded.
 */
import { tone } from '../../../art/drawing/palette';
import { policeman } from '../../../art/figures/cast/policeman';
import type { Ground } from '../../../art/scenery/seasons';
import { component, type Node, node, PolygonCollider, pictureNode } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { ByDepth } from '../../../kits/screen/ByDepth';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { bay, carPicture, sight, streets, tick } from './art';
import { ParkingCarGameLogic } from './ParkingCarGameLogic';
import { PCCarNodeLogic } from './PCCarNodeLogic';
import { PCEvent, PCGameConfigCom } from './PCGameConfigCom';
import { PCParkNodeLogic } from './PCParkNodeLogic';
import { cityEdge } from './scenery';
import { type Car, cellsOf, cornersOf, type ParkingLevel, town } from './town';

const grounds: Ground[] = ['meadow', 'beach', 'autumn', 'snow', 'dusk'];

const outline = (width: number, height: number) =>
  component(PolygonCollider, { points: rectCorners({ x: -width / 2, y: -height / 2, width, height }) });

/**
 * The node is named after its colour, and nextOf finds cars by that name; cars of one colour share
 * it. The tick starts at scale 0, so it is not seen at first.
 */
const carNode = ({ colour, road }: Car, carId: number) =>
  node(colour, { ...town.middleOf(cornersOf({ road })[0]), size: [134, 134] }, [
    outline(116, 70),
    outline(84, 90),
    component(PCCarNodeLogic, { carId, carSpeed: 620 }),
    (['heng', 'up', 'down'] as const).map((view) => pictureNode(view, carPicture(colour, view))),
    pictureNode('tick', tick(), { x: 46, y: 46, scale: 0 }),
  ]);

/** Houses and trees where no road runs, and a policeman as near the middle as there is room. */
function scenery(cars: readonly Car[], ground: Ground, index: number): Node[] {
  // The cells between the corners count as taken too, so nothing is put on a straight stretch.
  const taken = new Set(cars.flatMap(cellsOf));
  // Free cells are sorted by their distance from the middle, and the nearest becomes the
  // policeman's post. At least one cell has to be free, or reading post.x throws.
  const [post, ...plots] = town.cells
    .filter((cell) => !taken.has(town.indexOf(cell)))
    .map((cell) => town.middleOf(cell))
    .sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y));
  // Every fourth plot stays empty: 3, 7, 11 and so on. Adding the level's index makes neighbouring
  // levels begin with different sights.
  return [
    onlooker(policeman, { x: post.x, y: post.y - 56, scale: 0.9 }),
    ...plots.flatMap((at, i) => (i % 4 === 3 ? [] : pictureNode('sight', sight(ground, index + i), at))),
  ];
}

export function parkingLevel({ cars, solution }: ParkingLevel, number: number): Node {
  // Long and short numbers both work: 99001 and 1 give 0, the one index that shows the guiding
  // hand.
  const index = (number - 1) % 100;
  const ground = grounds[index % grounds.length];
  const roads = cars.map((car) => ({ roadPos: cornersOf(car).map((cell) => town.middleOf(cell)) }));
  // An empty solution finds no car, and first stays undefined. That does no harm as long as the
  // index is not 0, because only the hand reads it.
  const first = roads[cars.findIndex(({ colour }) => colour === solution[0])]?.roadPos[0];
  return node('parkingCar', {}, [
    cityEdge(ground),
    node('town', { size: town.size }, [
      fitBoard(),
      component(PCGameConfigCom, { ParkRoadConfigArr: roads }),
      component(ParkingCarGameLogic, { winDelay: 0.6, loseDelay: 0.3 }),
      pictureNode('streets', streets(cars)),
      scenery(cars, ground, index),
      // Cars are listed in their order, so a place lies over the lines that pass it.
      node('parkRoot', {}, [
        cars.map(({ colour }, parkId) =>
          node('place', roads[parkId].roadPos.at(-1), [
            component(PCParkNodeLogic, { parkId, colour: tone[colour] }),
            pictureNode('bay', bay(colour)),
          ]),
        ),
      ]),
      node('carRoot', {}, [component(ByDepth), cars.map(carNode)]),
      index === 0 && guideHand([[first.x, first.y - 10]]),
    ]),
  ]);
}

const carsNow = () => LevelRoot.inst.levelNode!.find('town/carRoot')!.all(PCCarNodeLogic);
/**
 * Takes the first waiting car in level order. When none waits any more it falls back to the first
 * of that colour, so a further tap still has a target.
 */
function nextOf(colour: string): PCCarNodeLogic {
  const own = carsNow().filter(({ node }) => node.name === colour);
  return own.find(({ isWaiting }) => isWaiting) ?? own[0];
}
/** The next car of that colour. */
export const tapOnCar = (colour: string) => ({ tap: spotOf(nextOf(colour).node) });

/**
 * A colour sends its next car off, and waits until all have parked; but where another one still stands on its road, that
 * has to follow at once.
 */
export function parkingWords(colour: string): Solution {
  const [car, cars] = [nextOf(colour), carsNow()];
  const isInWay = (other: PCCarNodeLogic) => other !== car && other.isWaiting && car.passes(other.node);
  if (cars.some(isInWay)) return [tapOnCar(colour), { wait: 0.3 }];
  // One wait for each car on the move, the tapped one included: if another is still driving, that
  // makes two. Waiting and parked cars are left out, since no end of a drive is due from them.
  const driving = cars.filter((other) => other === car || !(other.isWaiting || other.getIsParked()));
  return [tapOnCar(colour), ...driving.map(() => ({ wait: PCEvent.CarMoveEnd }))];
}
