/*
 * Builds the node tree of one board from plain level data. Stakes come first, then the grid of
 * cells, which is told its corner stakes, then the pieces, and finally the root, whose game logic
 * receives all of them. Cells, ropes and logic share the same stake nodes, and the logic and the
 * scene share the same piece nodes. Floor, map, stakes and pieces lie in the yard's space under
 * one common offset and scale, which `shown` repeats for spots given in the level's space.
 */
import type { Ground } from '../../../art/scenery/seasons';
import { assign, component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { RigidBody } from '../../../engine/physics';
import { ByDepth } from '../../../kits/screen/ByDepth';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { cellSpot, cornerSpot, cornersOf, type Ends, type Plan, stakesOf } from '../common/stakes/plan';
import { ropeNode, stretch } from '../common/stakes/StakeRope';
import { landscape, stakeHeads, stakeNode, yardNode } from '../common/stakes/yard';
import { arrows, cage, danger, pairs, ropeCounter, tooShort } from './art';
import { FindPos, quarterShifts, type RoleInfo2 } from './PRRDef';
import { PRRLongZiLogic } from './PRRLongZiLogic';
import { PRRPigNode } from './PRRPigNode';
import { PRRWolfNode } from './PRRWolfNode';
import { PullRopeRescueGameLogic } from './PullRopeRescueGameLogic';
import { PullRopeRescueGridNode } from './PullRopeRescueGridNode';
import { PullRopeRescueMapNode } from './PullRopeRescueMapNode';

export interface PullRopeLevel {
  ground: Ground;
  pair: keyof typeof pairs;
  columns: number;
  rows: number;
  /** Their cells. */
  wolves: readonly number[];
  /**
   * Read after the wolves wherever both share one list, as in `quarters`.
   */
  prey: readonly number[];
  /** The ropes that hang already, and how many are to be laid. */
  ropes: readonly Ends[];
  count: number;
  /** What may be done besides laying ropes. */
  trick?: 'cage' | 'swipe';
  /** The cells of those who can be carried to another one. */
  carried?: readonly number[];
  /** Where wolves and prey stand in their cells, if ropes are long enough to part them there. */
  quarters?: readonly FindPos[];
  /**
   * In the level's space, so it has to go through `shown` first.
   */
  guide?: readonly Spot[];
}

type Size = Pick<PullRopeLevel, 'columns' | 'rows'>;

/**
 * The reach of a rope depends on it: a side measures 180 and a diagonal about 255, so a limit of
 * 235 allows sides alone and 260 allows diagonals too.
 */
const pitch = 180;
const yardY = -45;
/** In the yard's space. */
export const cageSpot: Spot = [-60, -385];

export const planOf = ({ columns, rows }: Size): Plan => ({ columns, rows, pitch });
/**
 * Fits the yard into 702 by 820, with 80 spare units in its width. Three columns and three rows
 * give the smaller of 702 / 620 and 820 / 540, about 1.13.
 */
const scaleOf = ({ columns, rows }: Size) => Math.min(702 / (columns * pitch + 80), 820 / (rows * pitch));
/** From the yard's space to the level's. */
export const shown = (size: Size, [x, y]: Spot): Spot => [
  Math.round(x * scaleOf(size)),
  Math.round(y * scaleOf(size) + yardY),
];

const gridPrefab = prefab('cell', () => node('cell', { size: [pitch, pitch] }, [component(PullRopeRescueGridNode)]));
/**
 * Each rope carries the cross as a hidden child named `end`.
 */
const ropePrefab = prefab('rope', () => ropeNode('berry', [pictureNode('end', tooShort(), { active: false })]));

/**
 * `number` reaches nothing but the landscape; the rules of the board come from `level` alone.
 */
export function pullRopeLevel(level: PullRopeLevel, number: number): Node {
  const { ground, columns, rows, trick, carried = [], quarters, guide } = level;
  const plan = planOf(level);
  // Has to agree with `shown`, or the guide and the recorded solutions would miss the stakes.
  const place = { y: yardY, scale: scaleOf(level) };
  // PullRopeRescueGridNode finds the ends of a rope by identity with indexOf, so these very nodes
  // must go to the cells, to the hanging ropes and into the scene.
  const stakes = stakesOf(plan).map((corner) => stakeNode(plan, corner));

  const map = node('map', place);
  // Called at once, since the loop below needs the cells as children. The map's `line` counts rows
  // and its `row` counts columns.
  map.addComponent(PullRopeRescueMapNode, { line: rows, row: columns, gridPrefab }).updateMapNode();
  // Children lie row by row, so the index of a child is its cell number.
  for (const [i, cell] of map.children.entries())
    cell.get(PullRopeRescueGridNode)!.zhuangNodeArr = cornersOf(plan, i).map((corner) => stakes[corner]);

  // These are the pictures of the hanging ropes. The logic gets the same ropes as pairs of stakes
  // in `initRopeInfoArr`.
  const hung = level.ropes.map(([a, b]) => {
    const [[x, y], [toX, toY]] = [cornerSpot(plan, a), cornerSpot(plan, b)];
    const rope = assign(ropeNode('cocoa'), { x, y });
    stretch(rope, { x: toX - x, y: toY - y }, pitch, pitch);
    return rope;
  });

  // Makes the node of one wolf or prey, along with the record by which the logic knows its cell
  // and quarter.
  const piece = (cell: number, isWolf: boolean, i: number): RoleInfo2 => {
    // The quarters of the wolves come first: with two wolves, the first prey has entry 2.
    const quarter = quarters?.[isWolf ? i : level.wolves.length + i];
    // Without quarters a piece stands in the middle of its cell.
    const [right, up] = quarter === undefined ? [0, 0] : quarterShifts[quarter];
    const [x, y] = cellSpot(plan, cell);
    const data = pairs[level.pair][isWolf ? 0 : 1];
    const isCanMoveOut = isWolf && trick === 'swipe';
    const isCanDrag = carried.includes(cell);
    // One that can't be moved leaves the finger to the stakes around it.
    const roleNode = node(
      isWolf ? 'wolf' : 'prey',
      {
        x: x + 0.8 * right,
        y: y + 0.8 * up,
        scale: quarters ? 0.68 : 1,
        size: isCanDrag || isCanMoveOut ? [110, 140] : undefined,
      },
      [
        isWolf
          ? component(PRRWolfNode, { isCanDrag, isCanMoveOut, moveSpeed: 260 })
          : component(PRRPigNode, { isCanDrag }),
        isCanMoveOut && component(RigidBody, { gravityScale: 0 }),
        node('figure', { y: -62, scale: (isWolf ? 138 : 130) / Math.max(data.height, data.width) }, [
          component(Figure, { data }),
        ]),
        isWolf && pictureNode('danger', danger(), { y: -56, zIndex: -1 }),
        isCanDrag && pictureNode('arrows', arrows(), { y: -56, zIndex: -2 }),
        // It goes with him, so the cage catches him anywhere.
        isWolf && node('check', { size: [pitch, pitch] }),
      ],
    );
    // `x` is the row and `y` the column, as in the map's search: cell 5 of three columns is row 1,
    // column 2. Up stands in where no quarter is given; while no diagonal is roped, every quarter
    // of a cell reaches every other.
    return {
      roleNode,
      rolePos: { x: Math.floor(cell / columns), y: cell % columns },
      currFindPos: quarter ?? FindPos.Up,
    };
  };
  const wolfInfoArr = level.wolves.map((cell, i) => piece(cell, true, i));
  const pigInfoArr = level.prey.map((cell, i) => piece(cell, false, i));
  // Wolves alone have a `check` child, so the lookup has to stay with them.
  const checkNodeArr = wolfInfoArr.map(({ roleNode }) => roleNode.child('check')!);

  return node('pullRopeRescue', {}, [
    component(PullRopeRescueGameLogic, {
      ropePrefab,
      wolfInfoArr,
      pigInfoArr,
      ropeNum: level.count,
      ropeMaxLength: quarters ? 260 : 235,
      // Time to see who is kept apart, or who meets.
      winDelay: 1,
      loseDelay: 0.9,
      initRopeInfoArr: level.ropes.map(([a, b]) => ({ startNode: stakes[a], endNode: stakes[b] })),
    }),
    landscape(ground, number),
    node('bg', { size: [3000, 3000] }, [node('floor', place, [yardNode(plan, ground), hung])]),
    map,
    node('zhuangsNode', place, [stakes]),
    node('pieces', place, [
      stakeHeads(stakes),
      // A beast that comes from above stays behind its prey.
      node('animals', {}, [component(ByDepth), [...wolfInfoArr, ...pigInfoArr].map(({ roleNode }) => roleNode)]),
      trick === 'cage' &&
        node('cage', { x: cageSpot[0], y: cageSpot[1], size: [170, 210], scale: 0.9 }, [
          component(PRRLongZiLogic, { checkNodeArr }),
          pictureNode('look', cage()),
        ]),
    ]),
    node('ropeNum', {}, [
      atEdge('top', 215),
      pictureNode('counter', ropeCounter()),
      node('label', { x: 44 }, [label('', 48)]),
    ]),
    guide && guideHand(guide),
  ]);
}
