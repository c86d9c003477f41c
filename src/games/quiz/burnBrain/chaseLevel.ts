/*
 * Builds the node tree of a chase board from its level data. `chaseLevel` picks cast, ground and
 * house from the board number, then stacks ways, plants, points, door, pieces and an input
 * blocker, in that order, so that later ones lie on top. `ways` gives each line the component for
 * its kind, and `plants` fills the gaps that lines and points leave. Guide hands come last, as
 * they need the finished board. The moves themselves are left to the components, with
 * `BBGameLogic1` on the root node.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { house } from '../../../art/things/houses';
import { component, type FigureData, type Node, node, PolygonCollider, pictureNode, sprite } from '../../../engine';
import { distanceToSegment, pointInPolygon, rectCorners } from '../../../engine/geometry';
import { wayNode } from '../../../kits/graphs/wayNode';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import type { Cast } from '../common/country/casts';
import { figureNode } from '../common/country/figure';
import { type Ground, groundNames, landPicture, plantPicture } from '../common/country/land';
import {
  bridgePicture,
  choiceRing,
  freeStone,
  goalStone,
  ownerSign,
  paintPicture,
  takenStones,
  wayPicture,
} from './art';
import { BBConfig } from './BBConfig';
import { BBPlayerType, BBWinAniType, type ChaseBoard, type ChaseLevel, exitPoint, frail, startPoints } from './BBDef';
import { BBDoor } from './BBDoor';
import { BBGameLogic1 } from './BBGameLogic1';
import { BBLine } from './BBLine';
import { BBLine1 } from './BBLine1';
import { BBPlayer } from './BBPlayer';
import { BBPlayer1 } from './BBPlayer1';
import { BBPoint } from './BBPoint';
import { BBPointMgr } from './BBPointMgr';
import { BBRubLine } from './BBRubLine';
import { castOf } from './castOf';

const roofs: Record<Ground, ToneName> = { meadow: 'orange', autumn: 'teal', beach: 'sky', snow: 'berry', dusk: 'sun' };
const size = [702, 1160] as const;
/**
 * Shared by both pieces and by the rotten bridges, in place of the default of 0.5 in `BBPlayer`.
 */
const moveTime = 0.32;
/** Here players meet the game: in its own list and in a festival. */
const guided = [56001, 56141];

/**
 * The order of the points sets their ids, so the exit has to be the first. Its touch area runs
 * from 66 below its place to 154 above, an ordinary one 70 each way.
 */
const point = ([x, y]: Spot, id: number): Node =>
  // The house belongs to the exit's touch area.
  node('point', { x, y, size: [140, id === exitPoint ? 220 : 140], anchor: [0.5, id === exitPoint ? 0.3 : 0.5] }, [
    component(BBPoint, { id }),
    pictureNode('stone', id === exitPoint ? goalStone : freeStone),
    pictureNode('ring', choiceRing, { active: false }),
  ]);

/**
 * Signs are collected apart and returned after all the ways, so that no way covers them.
 */
function ways({ points: places, lines, rub }: ChaseBoard, cast: Cast): Node[] {
  const signs: Node[] = [];
  const made = lines.map(([a, b, movePlayerType], i) => {
    const way = wayNode(places[a], places[b], 110, () => []);
    const length = Math.round(way.width);
    const twoPointId = `${a},${b}`;
    if (movePlayerType === frail) {
      const [whole, ruins] = [false, true].map((isBroken) => bridgePicture(length, isBroken));
      // The player type picks from these pictures, so the first three entries are the same whole
      // bridge and the last is the ruin.
      way.addComponent(BBLine1, { twoPointId, moveTime, lineSpriteFrame: [whole, whole, whole, ruins] });
      way.add(pictureNode('look', whole));
      return way;
    }
    const lineSpriteFrame = [0, 1, 2].map((who) => wayPicture(who, length));
    way.addComponent(BBLine, { twoPointId, movePlayerType, lineSpriteFrame });
    way.add(pictureNode('look', lineSpriteFrame[movePlayerType]));
    // A painted line gets the player's sign from the start, but hidden until `BBRubLine` shows it
    // after the rubbing.
    const who = i === rub ? BBPlayerType.自己 : movePlayerType;
    if (who === BBPlayerType.全部) return way;
    const owner = figureNode(who === BBPlayerType.自己 ? cast.chased : cast.chaser, { y: -25, scale: 0.36 }, '');
    const sign = pictureNode('sign', ownerSign(who), { x: way.x, y: way.y, active: i !== rub }, [owner]);
    signs.push(sign);
    if (i !== rub) return way;
    const paint = pictureNode('paint', paintPicture(length));
    way.add(paint);
    // With the stones at its ends.
    const points = rectCorners({ x: -length / 2 - 70, y: -55, width: length + 140, height: 110 });
    // The box is tested in the way's own coordinates, so it turns with the way. It reaches 70 past
    // each end, half the width of a stone: a length of 300 gives -220 to 220.
    way.hitTest = (world) => pointInPolygon(way.toLocal(world), points);
    way.addComponent(PolygonCollider, { points });
    way.addComponent(BBRubLine, { mTarget: paint, sign });
    return way;
  });
  return [...made, ...signs];
}

/** Trees wherever ways and points leave room for one, small things in narrower gaps. */
function plants({ points, lines }: ChaseBoard, ground: Ground, seed: number): Node[] {
  const at = points.map(([x, y]) => ({ x, y }));
  const made: Node[] = [];
  for (let y = 480; y > -540; y -= 30)
    for (let i = 0; i < 21; i++) {
      // As 8 and 21 share no factor, each of the 21 columns from -300 to 300 comes up once per
      // row, in scattered order. With seed 56001 the first two are 150 and -240.
      const x = (((i * 8 + seed) % 21) - 10) * 30;
      // The free distance to the nearest line, point or earlier plant. The 150 taken off for
      // plants means that, with the limit of 80, they stand at least 230 apart. A plant's y is its
      // foot, so 50 is added to get back near its middle.
      const room = Math.min(
        ...lines.map(([a, b]) => distanceToSegment({ x, y }, at[a], at[b])),
        ...at.map(
          (p, id) => Math.hypot(p.x - x, p.y + (id === exitPoint ? 70 : 20) - y) - (id === exitPoint ? 70 : 40),
        ),
        ...made.map((other) => Math.hypot(other.x - x, other.y + 50 - y) - 150),
      );
      if (room < 80) continue;
      const isTree = room > 92;
      const picture = plantPicture(ground, isTree ? 'tree' : 'small');
      made.push(
        pictureNode('plant', picture, { x, y: y - (isTree ? 55 : 28), anchor: [0.5, 0], scale: isTree ? 0.95 : 0.45 }),
      );
    }
  return made;
}

const piece = (player: BBPlayer, data: FigureData): Node =>
  node('piece', {}, [player, figureNode(data, { y: -14, scale: 1.05 })]);

export function chaseLevel(level: ChaseLevel, prefabId: number): Node {
  const { points, pursuer, solution } = level;
  const cast = castOf(prefabId);
  // Two boards in a row share a ground: 56001 and 56002 give index 0, 56003 gives 1.
  const ground = groundNames[Math.floor(((prefabId - 1) % 1000) / 2) % groundNames.length];
  const [x, y] = points[exitPoint];
  const home = (open: boolean) => house(cast.chased.name, cast.face, roofs[ground], open, 0.85);
  // As large as the board and added after the pieces, so it can catch touches during a turn; the
  // game logic gets the same node.
  const blocker = node('blocker', { size });
  const board = node('board', { size }, [
    fitBoard(),
    node('lines', {}, [
      component(BBConfig, {
        originalPoints: startPoints.map((id, type) => `${type},${id}`),
        pointSpriteFrame: takenStones,
      }),
      ways(level, cast),
    ]),
    plants(level, ground, prefabId),
    node('points', {}, [component(BBPointMgr), points.map(point)]),
    node('door', { x, y: y + 2, size: [170, 136], anchor: [0.5, 0] }, [
      sprite(home(false)),
      component(BBDoor),
      pictureNode('open', home(true), { anchor: [0.5, 0], active: false }),
    ]),
    piece(
      component(BBPlayer, { moveTime, winAni: BBWinAniType.移动, winMoveOffset: { x: 0, y: -16 }, winTime: 0.3 }),
      cast.chased,
    ),
    piece(
      component(pursuer === 'hunter' ? BBPlayer1 : BBPlayer, { moveTime, playerType: BBPlayerType.AI }),
      cast.chaser,
    ),
    blocker,
  ]);
  if (guided.includes(prefabId)) board.add(guideHand([points[Number(solution[0])]]));
  // Compared with `undefined` because 0 is a valid line index.
  if (level.rub !== undefined) {
    const ends = level.lines[level.rub].slice(0, 2);
    const rub = board.first(BBRubLine)!;
    // The hand shows the rubbing only as long as the paint is not finished.
    board.add(guideHand(rubWay(ends.map((id) => points[id])), () => !rub.finishAction));
    // The stones lie over it: a finger that begins there rubs too.
    for (const end of ends) board.child('points')!.children[end].passTouches = true;
  }
  return node('burnBrain', {}, [
    component(BBGameLogic1, { prefabId, blocker, winDelay: 0.8, loseDelay: 0.9 }),
    backdrop(landPicture(ground, prefabId % 3)),
    board,
  ]);
}

/** To and fro over the middle of a line. */
export function rubWay([[ax, ay], [bx, by]]: readonly Spot[]): Spot[] {
  // On a line from 0 to 100 the stops are 50, 70, 30, 70, 30 and 70, well away from the stones at
  // its ends.
  return [0.5, 0.7, 0.3, 0.7, 0.3, 0.7].map((share) => [ax + (bx - ax) * share, ay + (by - ay) * share]);
}
