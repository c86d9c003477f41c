/*
 * Turns a maze description into the node tree that is played, and into the picture that shows its
 * solution. Grid places become positions through the helpers of the maze module, so walls,
 * pillars, treasure and pictures share one geometry. The building carries the outline and the wall
 * bodies, each pillar is a static body of its own, and the rope component ties shoulder, hand,
 * pillars and treasure together. It finds them by relative node names, so a renamed or moved node
 * must be changed in its `ref` too.
 */
import { tone } from '../../../art/drawing/palette';
import { rays } from '../../../art/figures/effects';
import { component, Figure, type Node, node, PolygonCollider, pictureNode, ref, sprite } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { BodyBox, BodyCircle, RigidBody } from '../../../engine/physics';
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { solutionMarks } from '../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../kits/tips/tipPicture';
import {
  glow,
  handPicture,
  inside,
  landscape,
  outside,
  pillar,
  pillarRadius,
  prize,
  treasurePicture,
  wish,
} from './art';
import { LabyrinthTreasureGameLogic } from './LabyrinthTreasureGameLogic';
import { LTColumn } from './LTColumn';
import { LTRope } from './LTRope';
import { type Maze, middleOf, outlineOf, pillarsOf, roomSize, shoulder, spotOf, type Wall } from './maze';
import { Sleeve } from './Sleeve';
import { type Theme, themes } from './themes';

/**
 * `theme` is an index into `themes` and has to be in range, as the builder reads the entry's
 * fields at once. With a `guide`, a hand shows the way along those spots.
 */
export interface LabyrinthLevel extends Maze {
  theme: number;
  guide?: readonly Spot[];
}

/**
 * The box belongs to the building's static body, so its offset is in the building's space and not
 * relative to a corner.
 */
function wallShape(maze: Maze, [column, row, upright]: Wall) {
  const long = roomSize(maze);
  // Half a room along the wall gives its middle. With four columns a room is 147 wide, so the
  // level wall [1, 2, 0] has its middle at place [1.5, 2], which is x -73.5 and y 44.
  const [x, y] = spotOf(maze, [column + (1 - upright) / 2, row + upright / 2]);
  // Thinner than it looks, so that the rope meets the pillar at its end first.
  const size = upright ? { width: 8, height: long } : { width: long, height: 8 };
  return component(BodyBox, { offset: { x, y }, size, friction: 0 });
}

/**
 * The node sits on the corner itself, so the picture, the round body and the light share one
 * centre. The light starts switched off and is handed to `LTColumn`.
 */
const column = ([x, y]: Spot, theme: Theme): Node =>
  node('column', { x, y, size: [2 * pillarRadius, 2 * pillarRadius] }, [
    sprite(pillar(theme)),
    component(RigidBody, { type: 'static' }),
    component(BodyCircle, { radius: pillarRadius, friction: 0 }),
    component(LTColumn, { light: ref('light') }),
    pictureNode('light', glow(), { active: false }),
  ]);

/**
 * `number` is passed on to the pictures inside and outside the building. The order of the children
 * matters, since later ones are drawn over earlier ones.
 */
export function labyrinthLevel(level: LabyrinthLevel, number: number): Node {
  const theme = themes[level.theme];
  // Leaves 7 units free on each side of the room. The collider of the target is this same square
  // round its centre, so with four columns it reaches from -66.5 to 66.5 both ways.
  const size = roomSize(level) - 14;
  const [x, y] = shoulder;
  const [targetX, targetY] = middleOf(level, level.treasure);
  return node('labyrinthTreasure', {}, [
    component(LabyrinthTreasureGameLogic, { winDelay: 1 }),
    backdrop(landscape(theme)),
    pictureNode('inside', inside(level, theme, number)),
    node('target', { x: targetX, y: targetY, size: [size, size] }, [
      sprite(treasurePicture(theme, size)),
      component(PolygonCollider, { points: rectCorners({ x: -size / 2, y: -size / 2, width: size, height: size }) }),
    ]),
    node('building', {}, [
      component(PolygonCollider, { points: outlineOf(level).map(([px, py]) => ({ x: px, y: py })) }),
      component(RigidBody, { type: 'static' }),
      level.walls.map((wall) => wallShape(level, wall)),
      pillarsOf(level).map((corner) => column(spotOf(level, corner), theme)),
      pictureNode('out', outside(level, theme, number)),
    ]),
    node('rope', { x, y, size: [0, 0] }, [
      component(Sleeve, { lineWidth: 16, strokeColor: theme.sleeve.base }),
      component(LTRope, {
        pointArea: ref('../pointArea'),
        ropeEnd: ref('../ropeEnd'),
        playerSpine: ref('../player', Figure),
        otherNode: ref('../other'),
        otherPos: ref('../otherPos'),
        buildEdgePolygonCol: ref('../building', PolygonCollider),
        targetPolygonCol: ref('../target', PolygonCollider),
        outNodeOpacityTime: 0.4,
        // The hand keeps up with a quick finger, so whoever lets go on the treasure has it.
        ropeDragSpeed: 45,
      }),
    ]),
    node('ropeEnd', { x, y }, [
      component(RigidBody, { gravityScale: 0, fixedRotation: true, bullet: true, maySleep: false }),
      component(BodyCircle, { radius: 18, friction: 0 }),
      pictureNode('picture', handPicture()),
    ]),
    // Drawn in front of the arm and the hand, which come from behind its shoulder and may lead past the head.
    node('player', { x: x - 42, y: y - 84, scale: 1.5 }, [component(Figure, { data: theme.hero, auto: 'daiji' })]),
    node('other', { x: x - 158, y: y + 76 }, [
      pictureNode('wish', wish(theme)),
      node('prize', { active: false }, [
        node('rays', {}, [component(Figure, { data: rays(tone.sun.hi, 380), auto: 'animation' })]),
        pictureNode('treasure', prize(theme)),
      ]),
    ]),
    node('otherPos', { x: x + 110, y: y + 30 }),
    node('pointArea', { size: [1100, 1800] }),
    level.guide && guideHand(level.guide),
  ]);
}

/** The way through the open building. */
export const mazeTip = (level: Node, { solution = [] }: LabyrinthLevel & Solved): Node =>
  solvedTip(
    level,
    (copyOf) => {
      // The front picture would hide the rooms. The node found in the level is just the key to its
      // copy, and it is the copy that is switched off.
      copyOf(level.find('building/out')!).active = false;
    },
    solutionMarks(solution),
  );
