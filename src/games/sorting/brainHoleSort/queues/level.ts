/*
 * Builds the node tree of a queue stage: columns of figures hang down from a common head line over
 * marked lanes, and the cars stand above them. The car prefabs are made once, when the module
 * loads, for every match and each queue count in the fleet table. The level later asks AutoLoad
 * for them by name, so both sides must form that name with the same function. All positions and
 * sizes follow from the number of queues and the capacity.
 */
import { ink, tone, white } from '../../../../art/drawing/palette';
import { drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { AutoLoad } from '../../../../core/loading/AutoLoad';
import { component, Figure, Layout, type Node, node, type Prefab, pictureNode, prefab } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { stackCovers } from '../../../../kits/stackSort/stackBoard';
import { stackGuide } from '../../../../kits/stackSort/stackGuide';
import { audience } from '../../common/scenery/Audience';
import { readStacks, type StackLevel } from '../../common/stacks/board';
import { countPlates } from '../../common/stacks/level';
import { StuckWords } from '../../common/stacks/StuckWords';
import { matches } from '../looks/matches';
import { CarNodeLogic } from './CarNodeLogic';
import { coach } from './coach';
import { RoleNodeLogic } from './RoleNodeLogic';
import { RoleQueueGameLogic } from './RoleQueueGameLogic';

const headY = 186;
const length = 620;
const carY = 236;

/**
 * Shares a width of 690 among the queues: 230 each for three, 172 for four, 138 for five.
 */
const pitchOf = (queues: number) => Math.floor(690 / queues);
/** How many doors each car has, for so many queues. */
const fleets: Readonly<Record<number, readonly number[]>> = { 3: [3], 4: [2, 2], 5: [5] };
const carName = (match: number, queues: number, i: number) => `car${match}_${queues}_${i}`;

/** The cars, which load themselves. */
export const cars: Record<string, Prefab> = Object.fromEntries(
  matches.flatMap(({ paints, ride }, match) =>
    Object.entries(fleets).flatMap(([count, fleet]) =>
      fleet.map((doors, i) => {
        const queues = Number(count);
        const name = carName(match, queues, i);
        // Called inside the prefab's own function, so each run of that function makes a new
        // component.
        const look = () => component(Figure, { data: coach(doors, pitchOf(queues), paints[i], ride), auto: 'daiji' });
        return [`brainHoleSort/autoLoad/${name}`, prefab(name, () => node(name, {}, [look()]))];
      }),
    ),
  ),
);

/** Lines on the field, with a mark for each place. */
const lane = (width: number, places: number, chalk: string) =>
  drawing(`brainHoleSort lane ${width} ${places} ${chalk}`, [-width / 2, 0, width, length + 30], () => {
    // The marks lie one figure height apart: with 4 places they are at 163, 318, 473 and 628,
    // inside the lane's 650.
    const marks = Array.from({ length: places }, (_, i) =>
      oval(0, 8 + ((i + 1) * length) / places, 0.3 * width, 10, ink, faded(0.13)),
    );
    return (
      rect(-width / 2, 0, width, length + 30, 22, white, faded(0.3)) +
      line(`M${-width / 2} ${length + 16}V10M${width / 2} ${length + 16}V10`, white, 6) +
      marks.join('')
    );
  });

export function queueLevel({ stacks, capacity, solution }: StackLevel, match: number, isGuided: boolean): Node {
  const { place, teams, chalk, fans } = matches[match];
  const queues = readStacks(stacks);
  const pitch = pitchOf(queues.length);
  // Centres the queues on zero: four of them, 172 apart, stand at -258, -86, 86 and 258.
  const xOf = (i: number) => (i - (queues.length - 1) / 2) * pitch;
  const height = length / capacity;
  // The tighter direction decides the scale: with four queues and capacity 4, 155 / 122 is less
  // than 172 / 112, so height wins.
  const scale = Math.min(pitch / 112, height / 122);
  const role = (kind: number) => {
    // Kinds count from 1 and teams from 0; a kind of 0 would find no team and throw here.
    const [figure, shirt] = teams[kind - 1];
    return node(String(kind), { size: [pitch, height] }, [
      component(RoleNodeLogic),
      node('look', { y: -height / 2, scale }, [
        component(Figure, { data: figure.with({ colour: tone[shirt] }), auto: 'daiji' }),
      ]),
    ]);
  };
  const logic = component(RoleQueueGameLogic, {
    maxFoodName: capacity,
    isShowNum: true,
    moveSpeed: 2400,
    selectTime: 0.14,
    slowY: 30,
    slowTime: 0.2,
    minY: -470,
    carDoorY: carY - headY + 24 + height / 2,
    isOneByOne: queues.length < 5,
    succDelta: 0.2,
  });
  // Only three, four or five queues have an entry; with any other count the map over the fleet
  // below throws.
  const fleet = fleets[queues.length];
  const car = (doors: number, i: number) => {
    // The middle of the queues this car serves: with two doors, car 1 gets index 2.5, which is x =
    // 172, halfway between 86 and 258.
    const x = xOf(i * doors + (doors - 1) / 2);
    return node('car', { x, y: carY }, [
      component(AutoLoad, { url: carName(match, queues.length, i) }),
      component(CarNodeLogic, { carMoveTime: 0.9, endPos: { x: x - 1200, y: 0 } }),
    ]);
  };
  // Lanes and columns both name their children by queue index and take x from the same function,
  // so they line up.
  return node('queues', {}, [
    logic,
    component(StuckWords, { logic, words: '哪队都排不进了' }),
    backdrop(place),
    fleet.map(car),
    node('foodContainer', {}, [
      queues.map((_, i) =>
        node(String(i), { x: xOf(i), y: headY - length - 40, size: [pitch, length + 80], anchor: [0.5, 0] }, [
          pictureNode('look', lane(pitch - 16, capacity, chalk), { y: length / 2 + 37 }),
        ]),
      ),
    ]),
    node('foodLayout', {}, [
      queues.map((kinds, i) =>
        node(String(i), { x: xOf(i), y: headY, anchor: [0.5, 1] }, [
          component(Layout, { kind: 'column', sizesNode: true }),
          kinds.map(role),
        ]),
      ),
    ]),
    countPlates(queues.map((_, i) => ({ x: xOf(i), y: headY - length - 50 }))),
    audience(fans, 0),
    stackCovers(),
    isGuided && stackGuide(logic, solution.slice(0, 1)),
  ]);
}
