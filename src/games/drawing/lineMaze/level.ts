/*
 * Turns a maze board into the node tree that is played. The pieces that the logics need are built
 * first and kept in variables, because the same nodes must both hang in the tree and be handed to
 * the game, drawing and moving logics. The hedges are one picture with a child collider for each
 * wall, and the board's trick frees the maze, frees the honey or lays the fog.
 */
import { bee } from '../../../art/figures/cast/bee';
import { wayLook } from '../../../art/things/lines';
import {
  assign,
  component,
  Figure,
  type FigureData,
  Graphics,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
} from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { pointOf } from '../common/joining/lattice';
import { pen } from '../common/joining/pieces';
import { floorPicture, fogPicture, garden, hedgePicture, honeyFigure, wallWidth, wrongGoals } from './art';
import type { MazeBoard, Wall } from './boards';
import { LineMazeGameLogic } from './LineMazeGameLogic';
import { MazeDrawLineLogic } from './MazeDrawLineLogic';
import { MazeLineTouchLogic } from './MazeLineTouchLogic';
import { MazeNodeMoveLogic } from './MazeNodeMoveLogic';

const outline = (x: number, y: number, width: number, height: number) =>
  component(PolygonCollider, { points: rectCorners({ x, y, width, height }) });

const actor = (name: string, data: FigureData, spot: Spot, facing = 1) =>
  node(name, { ...pointOf(spot), size: [90, 90] }, [
    node('figure', { y: -48, scaleX: 1.15 * facing, scaleY: 1.15 }, [component(Figure, { data, auto: 'daiji' })]),
  ]);

/**
 * The ends may come in either order. A wall from (100, 0) to (0, 0) puts the node at (0, 0), with
 * an outline that starts half a wall width before it and is 100 plus one wall width long, so walls
 * that meet at a corner overlap.
 */
const wallNode = ([[ax, ay], [bx, by]]: Wall) =>
  node('wall', { x: Math.min(ax, bx), y: Math.min(ay, by) }, [
    outline(-wallWidth / 2, -wallWidth / 2, Math.abs(bx - ax) + wallWidth, Math.abs(by - ay) + wallWidth),
  ]);

export function lineMazeLevel({ walls, wrong, trick, ...places }: MazeBoard): Node {
  // The two flips cancel: -1.15 on the figure times -1 on its node gives 1.15.
  const startNode = assign(actor('bee', bee, places.bee, -1), { scaleX: -1 });
  const endNode = actor('honeyNode', honeyFigure, places.honey);
  endNode.addComponent(MazeNodeMoveLogic, { isEndNode: true });
  // Undefined on a board without a wrong goal.
  const faultEndNode = wrong && actor('wrong', wrongGoals[wrong[0]], wrong[1]);
  const moveNode = pictureNode('floor', floorPicture());
  const mazeNode = pictureNode('maze', hedgePicture(walls), {}, [
    component(MazeNodeMoveLogic, { isMazeNode: true, moveNode }),
    walls.map(wallNode),
  ]);
  const lineCon = node('lineCon', {}, [outline(-365, -510, 730, 1000)]);
  const lineStartNode = node('lineStart', { ...pointOf(places.bee), size: [120, 120] });
  const line = node('line', {}, [pen(wayLook('sun'))]);
  return node('lineMaze', {}, [
    component(LineMazeGameLogic, {
      startNode,
      endNode,
      faultEndNode,
      hideFaultEnd: wrong?.[0] === 'bomb',
      isCanMoveMaze: trick === 'moveMaze',
      isCanMoveEndNode: trick === 'moveGoal',
      roleMoveSpeed: 520,
    }),
    backdrop(garden),
    node('mazeLogic', { size: [1100, 1800] }, [
      component(MazeDrawLineLogic, { lineCon, mazeNode, lineStartNode, graphics: line.get(Graphics) }),
      [moveNode, line, mazeNode, lineCon, lineStartNode],
    ]),
    faultEndNode,
    endNode,
    trick === 'fog' &&
      pictureNode('fog', fogPicture(), { y: 190 }, [component(MazeLineTouchLogic, { opacityDelta: 3 })]),
    startNode,
  ]);
}
