/*
 * Turns a level's board of letters into a node tree: a grid of free cells, the blocks above it,
 * and a logic component that gets the number of moves. Blocks count in lines and columns, x down
 * and y across, while nodes have x to the right and y up, so going from one to the other swaps the
 * two and turns a sign. A move is a block's letter and a direction, and it serves three ways: as
 * the guide hand's drag, as a replayed drag and as a slide of the tip.
 */
import { ink } from '../../../art/drawing/palette';
import { plaque } from '../../../art/panels/panels';
import { landscape } from '../../../art/scenery/beyond';
import { cell as cellPicture, panel } from '../../../art/things/boards';
import {
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
  sprite,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { peeking } from '../../../kits/actors/peeking';
import type { Solved } from '../../../kits/gameBundle';
import { type Cell, steps } from '../../../kits/grids/cells';
import { clickInput } from '../../../kits/input/clickInput';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { heldRim } from '../../../kits/slideMerge/art';
import { BlockFace } from '../../../kits/slideMerge/BlockFace';
import { slidesTip } from '../../../kits/tips/slidesTip';
import { blockPicture, exitMat, type LookName, looks } from './art';
import { type Block, large, readBlocks, readMove } from './board';
import { HRDGridMap } from './HRDGridMap';
import { HRDMoveItemLogic } from './HRDMoveItemLogic';
import { HuaRongDaoGameLogic } from './HuaRongDaoGameLogic';

export interface HuaRongDaoLevel {
  idea?: string;
  look: LookName;
  /** Line by line, a letter for each cell of a block. */
  board: readonly string[];
  /** How many moves there are; the last one loses. */
  moves: number;
  /** The move that the hand shows. */
  guide?: string;
}

/**
 * Side of a cell in units. Block sizes, places and the tip's slides are multiples of it, but the
 * length of the drag in dragOf is a plain 100.
 */
const cell = 152;
const rim = 22;

/** Who sits in a block: in a wide one two, side by side. */
function riders({ size }: Block, figure: FigureData): Node[] {
  const scale = size.x === 1 ? 0.95 : size.y === 1 ? 1.5 : 1.95;
  // Only a wide block is broader than it is high; its two riders stand 0.42 * 152 = 63.84 to
  // either side.
  const at = size.y > size.x ? [-0.42, 0.42] : [0];
  return at.map((x) =>
    node('rider', { x: x * cell, y: -(size.x / 2) * cell + (size.x > 1 ? 24 : 16), scale }, [
      component(Figure, { data: figure, auto: 'daiji' }),
    ]),
  );
}

/** The upper left corner of a cell on the board. */
const placeOf = ({ x, y }: Cell, lines: number, columns: number) => ({
  x: (y - columns / 2) * cell,
  y: (lines / 2 - x) * cell,
});

function blockNode(block: Block, figure: FigureData, lines: number, columns: number): Node {
  const { name, pos, size } = block;
  const rimNode = node('rim', {}, [sprite(heldRim(), { kind: 'sliced', slice: [28, 28, 28, 28] })]);
  const face = component(BlockFace, { rim: rimNode });
  return node(
    name,
    {
      ...placeOf(pos, lines, columns),
      size: [size.y * cell, size.x * cell],
      anchor: [0, 1],
    },
    [
      component(HRDMoveItemLogic, { currPos: pos, itemMatix: size, isCC: name === large, face }),
      node('face', {}, [face, rimNode, pictureNode('block', blockPicture(block, cell)), riders(block, figure)]),
    ],
  );
}

/** Neighbours of one size are different people. */
function figuresOf(blocks: readonly Block[], look: LookName): FigureData[] {
  const { large: first, wide, upright, small } = looks[look];
  // Upright and small blocks are counted apart, and the remainder starts the row of figures again:
  // with 3 figures, the fourth small block gets the first one.
  const count = { upright: 0, small: 0 };
  return blocks.map(({ size }) => {
    if (size.x === 2 && size.y === 2) return first;
    if (size.y === 2) return wide;
    return size.x === 2 ? upright[count.upright++ % upright.length] : small[count.small++ % small.length];
  });
}

export function huaRongDaoLevel({ look, board, moves, guide }: HuaRongDaoLevel, number: number): Node {
  const [lines, columns] = [board.length, board[0].length];
  const blocks = readBlocks(board);
  const figures = figuresOf(blocks, look);
  const { world: ground, board: boardLook, friend } = looks[look];
  const [width, height] = [columns * cell + 2 * rim, lines * cell + 2 * rim];
  const level = node('huaRongDao', {}, [
    component(HuaRongDaoGameLogic, { winDelay: 0.6, loseDelay: 0.8, moveSpeed: 1000, operationNum: moves }),
    backdrop(landscape(ground, number % 7)),
    peeking('friend', friend, component(Onlooker)),
    node('touchNode', { size: [2000, 3000] }),
    pictureNode('operationNum', plaque(420, 72, 36, 6), { y: 446 }, [
      node('label', {}, [label('', 36, { color: ink })]),
    ]),
    node('board', { y: -8 }, [
      pictureNode('frame', panel(width, height, boardLook)),
      pictureNode('exit', exitMat(cell, look), { y: -height / 2 + 4 }),
      node('gridMap', {}, [
        component(HRDGridMap, {
          line: lines,
          row: columns,
          boxPrefab: prefab('cell', () =>
            node('cell', { size: [cell, cell] }, [pictureNode('picture', cellPicture('free', cell - 8, boardLook))]),
          ),
        }),
      ]),
      node('moveNode', {}, [blocks.map((block, i) => blockNode(block, figures[i], lines, columns))]),
    ]),
    clickInput(),
  ]);
  // Comes after the tree is built, because dragOf looks up the block's node and its place in it.
  if (guide) level.add(guideHand(dragOf(level, guide)));
  return level;
}

/** The drag that moves a block by a cell, from its middle. */
function dragOf(level: Node, move: string): [Spot, Spot] {
  const [name, direction] = readMove(move);
  const board = level.child('board')!;
  const block = board.find(`moveNode/${name}`)!;
  // The sum of board and block holds only while moveNode has no offset of its own.
  const [x, y] = [board.x + block.x + block.width / 2, board.y + block.y - block.height / 2];
  // A step counts lines in x and columns in y, so one line down (x 1, y 0) ends the drag at (x, y
  // - 100).
  const step = steps[direction];
  return [
    [x, y],
    [x + 100 * step.y, y - 100 * step.x],
  ];
}

/** "K down" drags that block, wherever it lies now. */
export const huaRongDaoWords = (move: string): Solution => [
  { drag: dragOf(LevelRoot.inst.levelNode!, move), for: 0.2 },
];

/** The moves one after the other; the blocks lie as those before have left them. */
export function huaRongDaoTip(level: Node, { solution = [] }: HuaRongDaoLevel & Solved): Node {
  const pieces = level.all(HRDMoveItemLogic).map(({ node }) => node);
  // Copies of the places, so that planning the slides leaves the nodes where they are.
  const places = pieces.map(({ x, y }) => ({ x, y }));
  const slides = solution.map((move) => {
    const [name, direction] = readMove(move as string);
    const piece = pieces.findIndex((one) => one.name === name);
    const step = steps[direction];
    const { x, y } = places[piece];
    // A new object each time: the slide keeps this one as its goal, and a later move of the same
    // piece must not shift it. One line down leads from (-152, 380) to (-152, 228).
    places[piece] = { x: x + cell * step.y, y: y - cell * step.x };
    return [{ piece, to: places[piece] }];
  });
  return slidesTip(level, pieces, slides);
}
