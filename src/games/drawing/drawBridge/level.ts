/*
 * Builds the whole scene of a board from its plain data. Positions come from the gorge's geometry,
 * and the same nodes are both placed in the scene and handed to DrawBridgeGameLogic, so logic and
 * picture share one lamb, one ewe and one set of clouds and floors. The mode decides which extras
 * appear, such as floors or a signpost. After the tree is made, the guiding hand is shown at once
 * or after a time to think.
 */
import { tone, white } from '../../../art/drawing/palette';
import { key, keyBuild } from '../../../art/panels/keys';
import { plaque } from '../../../art/panels/panels';
import { type GroundKind, ground } from '../../../art/things/ground';
import { plank } from '../../../art/things/wood';
import {
  Button,
  component,
  Figure,
  type FigureData,
  Graphics,
  label,
  type Node,
  node,
  type Point,
  PolygonCollider,
  pictureNode,
  prefab,
  tween,
} from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { toAndFro } from '../../../kits/actors/toAndFro';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { CoversPieces } from '../../../kits/screen/playArea';
import { splashes } from '../../../kits/water/Splashes';
import {
  cloudPlace,
  duckling,
  eweFigure,
  grip,
  lambFigure,
  looseCloud,
  peg,
  plant,
  river,
  type Sky,
  signpost,
  skyPicture,
  support,
} from './art';
import { DrawBridgeMode, type DrawBridgePlaneInfo } from './DrawBridgeDef';
import { DrawBridgeGameLogic } from './DrawBridgeGameLogic';
import { DrawBridgePoint } from './DrawBridgePoint';
import { FloorLook } from './FloorLook';
import { cloudPlaces, type Gorge, type Link, pegAt, rows, sheepOf, startKey } from './gorge';

/**
 * Plain data that fits into JSON, which is why the mode is kept as a name and looked up when the
 * scene is built.
 */
export interface DrawBridgeLevel extends Gorge {
  mode: keyof typeof DrawBridgeMode;
  sky: Sky;
  ground: GroundKind;
  steps: number;
  /** Planks that lie there at the start. */
  planks?: readonly Link[];
  /**
   * Planks the player has to draw. Like the given ones they must be written from left to right,
   * because the lamb's path takes the second peg of each.
   */
  needed?: readonly Link[];
  clouds?: readonly Spot[];
  /** The gesture that the hand shows. */
  guide: readonly Spot[];
}

/** Seconds to find a trick alone, before the hand gives it away. */
const thinkingTime = 12;
/**
 * Width of a floor before it is pulled; 24 of it stick out over the edge.
 */
const floorWidth = 190;
/**
 * The river's surface. Supports end here and the splashes are tied to it.
 */
const waterLine = -400;
/** From the ewe to the lamb before her: both have firm ground under their feet. */
const nestling = 44;
const pointOf = ([x, y]: Spot): Point => ({ x, y });

/**
 * The node's origin is at the feet, so a sheep is placed by the height of its ground. The box
 * reaches from 10 below the feet to 95 * size above them: at size 1.45 it is 145 wide and 147.75
 * high. A facing of -1 mirrors the figure.
 */
function sheep(name: string, data: FigureData, [x, y]: Spot, size: number, facing: number): Node {
  const box = { x: -50 * size, y: -10, width: 100 * size, height: 95 * size + 10 };
  return node(name, { x, y, scaleX: facing }, [
    component(PolygonCollider, { points: rectCorners(box) }),
    node('figure', { size: [100, 90], anchor: [0.5, 0], scale: size }, [component(Figure, { data })]),
  ]);
}

/** From its edge outwards, past every screen. */
function cliff([x, y]: Spot, side: number, kind: GroundKind): Node {
  // Reaches from the edge to 560 on its own side and down to -640: with the edge at -192 or 192
  // the width is 368.
  const [width, height] = [560 - side * x, y + 640];
  const edge: Spot[] = [
    [0, 0],
    [0, 90],
    [26, 150],
    [14, 260],
    [40, 340],
    [24, height],
  ];
  // The edge is written for the right cliff and mirrored for the left one. Mirroring turns the
  // direction round, so the right outline is reversed and both run the same way.
  const outline = [...edge, [width, height], [width, 0]].map(([cx, cy]): Spot => [side > 0 ? cx : width - cx, cy]);
  return pictureNode('cliff', ground(side > 0 ? outline.reverse() : outline, kind), {
    x,
    y,
    anchor: [side > 0 ? 0 : 1, 1],
  });
}

/**
 * Column by column, as PlankGrid numbers them: k = 6 is column 1, row 2. A plank is noted at its
 * first peg only, since laying it links both ends.
 */
function pegs(level: DrawBridgeLevel): Node[] {
  return Array.from({ length: level.columns * rows }, (_, k) => {
    const [i, j] = [Math.floor(k / rows), k % rows];
    const initLinkPoints = (level.planks ?? []).filter(([x, y]) => x === i && y === j).map(([, , x, y]) => ({ x, y }));
    return node('point', pointOf(pegAt(level, i, j)), [
      component(DrawBridgePoint, { initLinkPoints }),
      pictureNode('picture', peg(level.sky)),
    ]);
  });
}

/** Each lies on its cliff and is pulled out to the middle of the gorge. */
function floor([x, y]: Spot, dirX: 1 | -1, dropAt: number): DrawBridgePlaneInfo {
  // With the left edge at -192 the floor starts at -358. Its full width is then 362, which ends 4
  // past the middle, so two floors pulled out overlap by 8.
  const from = x - dirX * (floorWidth - 24);
  const dragedWidth = Math.abs(from) + 4;
  const plane = node('plane', { x: from, y: y - 24, size: [floorWidth, 88], anchor: [dirX > 0 ? 0 : 1, 0.5] }, [
    component(FloorLook, { dirX, full: dragedWidth }),
    pictureNode('board', plank(dragedWidth, 48), { anchor: [dirX > 0 ? 0 : 1, 0.5], y: -4 }),
    pictureNode('grip', grip(), { scaleX: dirX, y: 2 }),
  ]);
  return { plane, dirX, dragedWidth, failMovePath: [{ x: dropAt, y }] };
}

export function drawBridgeLevel(level: DrawBridgeLevel): Node {
  const { columns, leftRow, rightRow, needed = [], planks = [], clouds = [] } = level;
  const mode = DrawBridgeMode[level.mode];
  const [left, right] = [pegAt(level, 0, leftRow), pegAt(level, columns - 1, rightRow)];
  // Feet of both sheep; the win targets below are 44 beside them, at 240 for the lamb and -240 for
  // the ewe.
  const places = sheepOf(level);
  const [role, end] = [sheep('lamb', lambFigure, places.lamb, 1.45, 1), sheep('ewe', eweFigure, places.ewe, 1.85, -1)];
  const beside = { x: places.ewe[0] - nestling, y: right[1] };
  // The spread makes a copy, so the level's own lists keep their order. Sorted by first column,
  // the second pegs give the way over: in the first level (1, 0), (2, 1), (3, 1), (4, 2).
  const bridge = [...needed, ...planks].sort(([a], [b]) => a - b).map(([, , i, j]) => pointOf(pegAt(level, i, j)));
  const cloudNodes = clouds.map((spot) => pictureNode('cloud', looseCloud(), pointOf(spot)));
  // One fewer than the clouds, and none at all without clouds.
  const cloudTargets = cloudPlaces(level, clouds).map((spot) => pictureNode('place', cloudPlace(), pointOf(spot)));
  // Empty in the other modes, so neither the logic nor the scene gets a floor there.
  const floors = mode === DrawBridgeMode.DragPlane ? [floor(left, 1, left[0] + 70), floor(right, -1, 50)] : [];
  const made = node('drawBridge', {}, [
    component(DrawBridgeGameLogic, {
      winDelay: 1.1,
      loseDelay: 0.8,
      stickPrefab: prefab('stick', () => pictureNode('stick', plank(120, 20, false), { anchor: [0.5, 0.6] })),
      rowColNum: { x: columns, y: rows },
      radius: 40,
      stepNum: level.steps,
      role,
      end,
      mode,
      winRoleTargetNode: beside,
      winEndTargetNode: { x: places.lamb[0] + nestling, y: left[1] },
      failMovePoints: [{ x: left[0] + 50, y: left[1] }],
      winPath: [pointOf(left), ...bridge, pointOf(right), beside],
      normalLinkInfos: needed,
      clouds: cloudNodes,
      cloudTargets,
      dragPlaneInfos: floors,
    }),
    backdrop(skyPicture(level.sky)),
    mode !== DrawBridgeMode.TurnDir &&
      pictureNode('plant', plant(level.sky), { x: -326, y: left[1] - 12, anchor: [0.5, 0] }),
    pictureNode('plant', plant(level.sky), { x: 306, y: right[1] - 12, anchor: [0.5, 0], scale: 1.2 }),
    Array.from({ length: columns }, (_, i) => {
      // The top row of pegs is at 180, so a support is 580 long and its foot is at -400, the water
      // line. Winter and night yield false instead of a picture, and the node is left out.
      const [x, y] = pegAt(level, i, rows - 1);
      const stem = support(level.sky, y + 400);
      return stem && pictureNode('support', stem, { x, y, anchor: [0.5, 1], opacity: 170 });
    }),
    cliff(left, -1, level.ground),
    cliff(right, 1, level.ground),
    mode === DrawBridgeMode.TurnDir &&
      pictureNode('signpost', signpost(), { x: -310, y: left[1], anchor: [0.5, 0], scaleX: -1 }),
    floors.map(({ plane }) => plane),
    cloudTargets,
    node('drawRoot', {}, [
      node('stickRoot'),
      node('pointRoot', {}, [pegs(level)]),
      node('graphics', {}, [component(Graphics, { lineWidth: 14, strokeColor: tone.sun.base })]),
    ]),
    cloudNodes,
    end,
    role,
    toAndFro(pictureNode('duck', duckling(), { x: 70, y: -378 }), { x: -110, y: -378 }, 9),
    pictureNode('river', river(), { y: waterLine, anchor: [0.5, 1] }, [component(CoversPieces)]),
    splashes([role], waterLine),
    pictureNode('stepLabel', plaque(320, 72, 36, 6), { y: 446 }, [node('text', { y: 2 }, [label('', 40)])]),
    node('touch', { size: [1100, 1800] }),
    pictureNode('startBtn', key(280, 116, 'leaf'), pointOf(startKey), [
      component(Button, { method: 'onClickStart' }),
      node('text', { y: keyBuild(116).lip / 2 }, [label('出发', 56, { color: white, cut: tone.leaf.deep })]),
    ]),
  ]);
  // The conditions are read when the hand is due, not when the level is built: after 12 seconds
  // the start button may be gone or the game over, and then no hand comes.
  const showHand = () =>
    made.child('startBtn')!.active && !made.get(DrawBridgeGameLogic)!.isGameOver && made.add(guideHand(level.guide));
  if (mode === DrawBridgeMode.Normal) showHand();
  else tween(made).delay(thinkingTime).call(showHand).start();
  // The tree is complete here; in the Normal mode the hand is already in it.
  return made;
}
