/*
 * Builds the node trees of the game and turns move words into finger movements. `dogStage` makes
 * cells, dogs and scenery from a yard's data, and `dogRoot` makes the frame with the tool keys and
 * the node for the stage. The pieces find each other by order and by name: the map reads its cells
 * by their position among its children, and `dogWords` looks for dogs called `dog0`, `dog1` and so
 * on. Both must be kept when nodes are added or renamed.
 */
import pointer from '~icons/fluent-emoji-flat/backhand-index-pointing-up?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import flipSign from '~icons/fluent-emoji-flat/counterclockwise-arrows-button?raw';
import { tone } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { girl } from '../../../art/figures/cast/girl';
import type { Ground } from '../../../art/scenery/seasons';
import {
  assign,
  BoxCollider,
  CircleCollider,
  type Collider,
  component,
  Figure,
  Graphics,
  Mask,
  type Node,
  node,
  type Point,
  pictureNode,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { dimmer, prompt } from '../common/tools/dimmer';
import { bedding, bodyPicture, coats, dust, feetFigure, headFigure, jumpers, slab } from './art';
import { DogHeadCell } from './DogHeadCell';
import { DogHeadDog } from './DogHeadDog';
import { DogHeadDogMap } from './DogHeadDogMap';
import { DogHeadEscapeGameLogic } from './DogHeadEscapeGameLogic';
import { DogHeadEscapeRootLogic } from './DogHeadEscapeRootLogic';
import { DogHeadHexagonalMap } from './DogHeadHexagonalMap';
import { DogHeadNew } from './DogHeadNew';
import { dogPark } from './scenery';
import { ahead, bodyHeight, cellReach, type Dog, middleOf, radius, spacing, type Yard } from './yard';

const grounds: Ground[] = ['meadow', 'beach', 'autumn', 'snow', 'dusk'];

/** The rules ask the colliders for their shapes only; nobody listens for overlaps. */
const shapeOnly = (collider: Collider) => assign(collider, { enabled: false });

/**
 * The collider's radius is the slack that `getCanHoldCells` allows between a head's distance and
 * the cell's middle. A hole becomes an inactive cell.
 */
export const cellNode = (ground: Ground, place?: Point, active = true): Node =>
  pictureNode('cell', slab(ground, 2), { ...place, active }, [
    shapeOnly(component(CircleCollider, { radius: cellReach })),
    component(DogHeadCell),
    pictureNode('ocuppyPic', slab(ground, 3), { active: false }),
    pictureNode('holdPic', slab(ground, tone.leaf.hi), { active: false }),
    pictureNode('flash', slab(ground, tone.berry.hi), { opacity: 0 }),
  ]);

/** How far before its head and behind its pin a dog can be touched. */
const [before, behind] = [80, 60];

export function dogNode({ tail, length, angle, turn }: Dog, index: number): Node {
  const far = length * spacing;
  // Looks go by the place, so that they tell nothing of the order.
  const coat = (tail[0] + 3 * tail[1]) % coats.length;
  // A tail at [2, 1] gives coat (2 + 3) % 4 = 1 and jumper (6 + 1) % 7 = 0.
  const jumper = jumpers[(3 * tail[0] + tail[1]) % jumpers.length];
  // `turn` is added to the starting angle, so a dog with turn 0 has its tip where it already lies.
  const dog = component(DogHeadDog, { tipAngle: angle + turn, outset: before + behind });
  const made = node(`dog${index}`, { ...middleOf(tail), angle, height: 136, anchor: [0, 0.5] }, [
    shapeOnly(component(BoxCollider, { size: { width: far, height: bodyHeight } })),
    dog,
    pictureNode('tuowei1', dust(), { x: -190, opacity: 200 }),
    node('feet', {}, [component(Figure, { data: feetFigure(coat, far) })]),
    (['normal', 'drag', 'collide'] as const).map((state) =>
      pictureNode(`${state}Pic`, bodyPicture(jumper, Math.round(far), state), { anchor: [0, 0.5] }),
    ),
    node('head', {}, [component(Figure, { data: headFigure(coat) })]),
  ]);
  dog.width = far - dog.offset;
  dog.collideWidth = far;
  // The anchor is a share of the width, so it comes after the lengths: at 400 wide, 60 / 400 =
  // 0.15 keeps 60 units behind the pin.
  made.anchorX = behind / made.width;
  return made;
}

/** The first dog is tapped, the second turned. */
function tutorial(levelLogic: DogHeadEscapeGameLogic, [first, second]: Yard['dogs'], middle: number): Node {
  const pivot = middleOf(second.tail);
  // The first window lies near the head of the dog to be tapped, the second around the pin of the
  // one to be turned.
  const poses = [ahead(middleOf(first.tail), first.angle, spacing - 10), pivot].map((place) => node('pos', place));
  const descs = [prompt('前面没有挡路的，点它就跑', 900, 44), prompt('按住小狗转一转，松手就跑', 900, 44)];
  for (const desc of descs) desc.x = middle;
  // The hand goes from where the second dog's head lies to where it lies after its `turn`.
  const [startNode, endNode] = [0, second.turn].map((turn) => node('way', ahead(pivot, second.angle + turn, spacing)));
  // Far larger than the board, so that touches beside the windows land here too. The inverted mask
  // dims everything but the circle.
  return node('tutorial', { size: [5000, 6000] }, [
    component(DogHeadNew, { levelLogic, poses, descs, startNode, endNode }),
    node('mask', {}, [component(Graphics), component(Mask, { shape: 'graphics', inverted: true }), dimmer(0.45)]),
    [...poses, ...descs, startNode, endNode],
    pictureNode('hand', emoji('guide-hand', pointer, 96), { anchor: [0.42, 0.97], angle: 20 }),
  ]);
}

export function dogStage({ columns, rows, holes = [], dogs }: Yard, number: number): Node {
  // The ground changes after two stages: 1 and 2 are meadow, 3 and 4 beach, and 11 and 12 meadow
  // again.
  const ground = grounds[Math.floor((number - 1) / 2) % grounds.length];
  const cells = Array.from({ length: columns * rows }, (_, i) => {
    // Column by column from the bottom, as `initCells` cuts them up: with 7 rows, 8 is column 1,
    // row 1. Holes stay in the list, or the cells after them would slip into wrong places.
    const cell = [Math.floor(i / rows), i % rows] as const;
    return { ...middleOf(cell), isHole: holes.includes(String(cell)) };
  });
  const paved = cells.filter(({ isHole }) => !isHole);
  // `map` also passes the index, which becomes the node's name.
  const dogNodes = dogs.map(dogNode);
  const logic = component(DogHeadEscapeGameLogic, { tipDogs: dogNodes.map((dog) => dog.get(DogHeadDog)!) });
  const margin = 1.15 * radius;
  // Holes at the rim do not widen the board. A yard without a single slab would give -Infinity
  // here.
  const [right, top] = [Math.max(...paved.map(({ x }) => x)), Math.max(...paved.map(({ y }) => y))];
  // The origin is the first cell's middle, a margin in from the left and bottom edges. With a
  // margin of 115 and `right` 600 the width is 830 and the anchor 115 / 830.
  const [width, height] = [right + 2 * margin, top + 2 * margin];
  // The girl stands in the highest gap of the paving; bones lie in the others.
  const [post, ...gaps] = cells.filter(({ isHole }) => isHole).sort((a, b) => b.y - a.y);
  // The order counts: the dimmer of the reverse tool comes before `dogRoot`, so the dogs stay
  // bright above it, and the tutorial comes last, over everything on the board.
  return node('stage', {}, [
    logic,
    dogPark(ground),
    node('touch', { size: [2000, 3000] }),
    node('mapRoot', { size: [width, height], anchor: [margin / width, margin / height] }, [
      fitBoard({ above: 190, side: 14 }),
      paved.map(({ x, y }) => pictureNode('side', bedding(ground, 1), { x, y: y - 16 })),
      paved.map(({ x, y }) => pictureNode('joint', bedding(ground, 0), { x, y })),
      node('map', {}, [
        component(DogHeadHexagonalMap, { isCreate: true, radius, colNum: columns, rowNum: rows }),
        cells.map(({ x, y, isHole }) => cellNode(ground, { x, y }, !isHole)),
      ]),
      gaps.map(
        ({ x, y }, i) => i % 2 === 0 && pictureNode('bone', emoji('dogHeadEscape/bone', bone, 76), { x, y: y - 10 }),
      ),
      post && onlooker(girl, { x: post.x, y: post.y - 64, scale: 1.15 }),
      node('mask', { active: false, x: right / 2 }, [
        dimmer(),
        prompt('点一只小狗，让它掉头', -margin - 10, width / 18),
      ]),
      node('dogRoot', {}, [component(DogHeadDogMap), dogNodes]),
      number === 1 && tutorial(logic, dogs, right / 2),
    ]),
  ]);
}

/**
 * The reverse key names its method as a string, so it has to change along with `onClickReverse`.
 */
export const dogRoot = (): Node =>
  node('dogHeadEscape', {}, [
    component(DogHeadEscapeRootLogic),
    dogPark('meadow'),
    node('levelRoot'),
    toolKeys(
      { ...tipKey, name: '提示' },
      { name: '翻转', icon: emoji('moving/flip', flipSign, 52), method: 'onClickReverse' },
    ),
    stageCurtain(),
  ]);

/** "3" taps the fourth dog; "3 -60" turns it by so many degrees, with a finger near its tail. */
export function dogWords(move: string): Solution {
  const [index, turn] = move.split(' ').map(Number);
  // Found by name, so an index keeps its dog even after others have left the list.
  const dog = LevelRoot.inst.levelNode!.first(DogHeadDogMap)!.node.child(`dog${index}`)!;
  const along = (angle: number, far: number) => spotOf(dog, ahead({ x: 0, y: 0 }, angle, far));
  // No turn, or a turn of 0, is a tap one `spacing` ahead of the pin.
  if (!turn) return [{ tap: along(0, spacing) }];
  // Legs of at most 15 degrees keep the finger close to a circle around the pin. "3 -60" makes 4
  // legs with points at 0, -15, -30, -45 and -60, 100 units out, in 4 / 20 = 0.2 seconds.
  const legs = Math.ceil(Math.abs(turn) / 15);
  return [{ drag: Array.from({ length: legs + 1 }, (_, i) => along((turn * i) / legs, 100)), for: legs / 20 }];
}
