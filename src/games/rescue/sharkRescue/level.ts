/*
 * Builds the playable scene and the tip from a level's blocks. Blocks are tuples of column, row,
 * length and kind; they become nodes with a look and an `SRMoveBlock`, under an `SRMoveBlockMgr`
 * that keeps them apart and beside an `SRRectRoot` that holds them in the grid. The index in
 * `blocks` counts throughout: 0 is the submarine, and the solution's moves name their piece by it.
 */
import { rabbit } from '../../../art/figures/cast/rabbit';
import { component, Figure, type Node, node, type Point, pictureNode, prefab } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { TapWish } from '../../../kits/screen/TapWish';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { slidesTip } from '../../../kits/tips/slidesTip';
import * as art from './art';
import { type Block, isUpright, lane, moveOf, side, slid } from './model';
import { SRBgBlock } from './SRBgBlock';
import { pitch } from './SREventDef';
import { SRMoveBlock } from './SRMoveBlock';
import { SRMoveBlockMgr } from './SRMoveBlockMgr';
import { SRRectRoot } from './SRRectRoot';

export interface SharkLevel extends Solved {
  /** The submarine first. */
  blocks: readonly Block[];
  /**
   * The hand of a guided level reads the first entry, so such a level needs a solution.
   */
  solution?: readonly string[];
  /**
   * An index into `art.waters`.
   */
  waters: number;
  guided?: boolean;
  /** The submarine stands upright, and the exit is above it. */
  rises?: boolean;
}

const cell = prefab('cell', () => pictureNode('cell', art.cell(), {}, [component(SRBgBlock)]));
/**
 * `length` runs along the block's axis. Across it a block measures one cell, except for an upright
 * whale with two.
 */
function countsOf(block: Block) {
  const [, , length, kind] = block;
  if (isUpright(block)) return { hCount: kind === 'whale' ? 2 : 1, vCount: length };
  return { hCount: length, vCount: 1 };
}

/**
 * Columns count from the left and rows from the top, while y grows upwards. On a side of 6, a
 * lying block of two in column 0, row 2 gets x = 110 * (0 + (2 - 6) / 2) = -220 and y = 110 * ((6
 * - 1) / 2 - 2) = 55.
 */
function middleOf(block: Block): Point {
  const { hCount, vCount } = countsOf(block);
  return { x: pitch * (block[0] + (hCount - side) / 2), y: pitch * ((side - vCount) / 2 - block[1]) };
}

function blockNode(block: Block, i: number): Node {
  const [, , length, kind] = block;
  const colour = length > 2 ? 'grape' : kind === 'upright' ? 'sky' : 'navy';
  const fish = () => (kind === 'whale' ? art.whale() : art.shark(length, colour));
  const look = i === 0 ? art.submarine(kind === 'upright') : kind === 'reef' ? art.reef() : fish();
  // Fish with an odd index swim the other way. Half a turn leaves the axis as it is: 270 % 180 is
  // still 90, so upright.
  const turned = kind === 'whale' || i % 2 ? 180 : 0;
  const mAngle = kind === 'reef' ? 0 : (isUpright(block) ? 90 : 0) + turned;
  return node('block', middleOf(block), [
    pictureNode('look', look),
    component(SRMoveBlock, {
      ...countsOf(block),
      mAngle,
      canDrag: kind !== 'reef',
      isPlayer: i === 0,
      // Upwards only as far as the surface.
      moveDis: kind === 'upright' ? 2.2 : 5,
      moveTime: 1.1,
    }),
    kind !== 'reef' && component(TapWish, { wish: '滑一滑' }),
  ]);
}

/**
 * Start and goal of the first slide. The hand hangs beside the board and not in it, so the board's
 * own height is added.
 */
function firstMove({ blocks, solution = [] }: SharkLevel): Spot[] {
  const [i, cells] = moveOf(solution[0]);
  return [blocks[i], slid(blocks[i], cells)].map(middleOf).map(({ x, y }) => [x, y + art.boardY]);
}

export function sharkRescueLevel(data: SharkLevel): Node {
  const { blocks, waters, guided, rises = false } = data;
  // Cells are counted row by row from the upper left. With a side of 6 and lane 2 the exit is cell
  // 2 of the top row, or else 6 * 3 - 1 = 17, the last of its row.
  const exit = rises ? lane : side * (lane + 1) - 1;
  return node('sharkRescue', {}, [
    component(PlainGameLogic),
    backdrop(art.waters[waters]),
    node('friend', { x: 210, y: art.surfaceY + 14 }, [
      component(Figure, { data: rabbit, auto: 'jinzhang' }),
      component(Onlooker),
    ]),
    pictureNode('boat', art.boat(), { x: 220, y: art.surfaceY + 4 }),
    node('board', { y: art.boardY }, [
      pictureNode('basin', art.basin(rises)),
      node('grid', {}, [component(SRRectRoot, { blockPrefab: cell, exits: [exit] })]),
      node('blocks', {}, [component(SRMoveBlockMgr), blocks.map(blockNode)]),
    ]),
    guided && guideHand(firstMove(data)),
  ]);
}

/** The moves one after the other; the sharks lie as those before have left them. */
export function sharkTip(level: Node, { blocks, solution = [] }: SharkLevel): Node {
  // A copy, as the slides replace its entries and the level's data must keep the start.
  const lies = [...blocks];
  // Each slide starts from where the one before has left the blocks, so the moves have to be
  // worked through in order.
  const slides = solution.map(moveOf).map(([piece, cells]) => {
    lies[piece] = slid(lies[piece], cells);
    return [{ piece, to: middleOf(lies[piece]) }];
  });
  // Relies on the nodes coming in the order of `blocks`, as `piece` is an index into both.
  const pieces = level.all(SRMoveBlock).map(({ node }) => node);
  return slidesTip(level, pieces, slides);
}
