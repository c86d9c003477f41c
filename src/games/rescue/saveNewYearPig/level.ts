/*
 * Builds a level from its map and blocks: the yard with its figures above, a mat with the waiting
 * blocks below. The same record holds the solution as moves; pigWords turns one move into a touch
 * on the running level, and pigTip applies them all to copies for the picture of the solved yard.
 * Both address a block by its index, so the order of the blocks must stay the same throughout.
 */
import { scuffle } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import {
  assign,
  component,
  Figure,
  type FigureData,
  type Node,
  node,
  type Point,
  pictureNode,
  prefab,
  sprite,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { solvedTip } from '../../../kits/tips/tipPicture';
import { countryside } from '../common/country/countryside';
import { cellsWith } from '../common/country/plan';
import {
  bayPlate,
  butcherFigure,
  fenceAcross,
  fenceAlong,
  flagstone,
  garland,
  mat,
  pigFigure,
  slotMark,
  yardFloor,
} from './art';
import { RoleInfo, SaveNewYearPigGameLogic } from './SaveNewYearPigGameLogic';
import { SavePigMapLogic } from './SavePigMapLogic';
import { SNTPMoveNodeLogic, turnPieces } from './SNTPMoveNodeLogic';
import { SNYPObstacleLogic } from './SNYPObstacleLogic';
import { SNYPPigLogic } from './SNYPPigLogic';
import { SNYPTuFuLogic } from './SNYPTuFuLogic';
import { type Block, cellSize, middleOf, type PigYard, pitch, raised, readMove, sides } from './yard';

/** The room of one block on the mat. */
const bay = { width: 222, height: 240 };
/** Between the yard and the mat, where butchers may pass. */
const lane = 84;
const feet = -52;

/**
 * The name matters: the map collects its slots, and the game logic sorts its preview, by
 * linePrefab and rowPrefab. At opacity 0 a slot is there but unseen until a block aims at it.
 */
const slot = (name: string, isLine: boolean) =>
  prefab(name, () => node(name, { opacity: 0, zIndex: 1 }, [sprite(slotMark(isLine)), component(SNYPObstacleLogic)]));

function blockNode({ isCorner, turn }: Block, x: number, y: number): Node {
  // On the mat its whole field takes it.
  const isInBay = (world: Point) => {
    // The block is declared further down; this works because the test is only called after
    // blockNode has set it.
    const point = block.toLocal(world);
    // Away from its place on the mat, a block is taken by its pieces alone and no longer by the
    // bay.
    const isHome = block.x === x && block.y === y;
    return isHome && Math.abs(point.x) <= bay.width / 2 && Math.abs(point.y - 10) <= bay.height / 2;
  };
  // A corner has a piece for each of the four sides; a straight block has two in the same spot,
  // one across and one along.
  const places = isCorner ? sides : [sides[0], sides[1]].map(() => ({ x: 0, y: 0 }));
  const pieces = places.map((place, i) => {
    const isLine = i % 2 === 0;
    // A corner shows two pieces that follow each other, going round at the end: turn 3 shows 3 and
    // 0.
    const active = i === turn || (isCorner && i === (turn + 1) % 4);
    const piece = pictureNode(isLine ? 'Line' : 'Row', isLine ? fenceAcross : fenceAlong, { ...place, active });
    // A corner is also taken by the cell that it goes round, not by its neighbours'.
    const [inX, inY] = isCorner ? [-0.35 * place.x, -0.35 * place.y] : [0, 0];
    // The field is 184 along the fence and 124 across it. For a corner piece at x = 100 its middle
    // moves by -35, towards the middle of the block.
    piece.hitTest = (world) => {
      const point = piece.toLocal(world);
      const isNear = Math.abs(point.x - inX) <= (isLine ? 92 : 62) && Math.abs(point.y - inY) <= (isLine ? 62 : 92);
      return isNear || isInBay(world);
    };
    return piece;
  });
  const block = node('block', { x, y }, [component(SNTPMoveNodeLogic), pieces]);
  return block;
}

const figureAt = (data: FigureData, y: number) => node('figure', { y, scale: 0.95 }, [component(Figure, { data })]);

export function pigLevel({ map, blocks, guide, solution }: PigYard, number: number): Node {
  const [line, row] = [map.length, map[0].length];
  const [width, height] = [row * pitch + 30, line * pitch + 30];
  const shelves = blocks.length > 3 ? 2 : 1;
  const perShelf = Math.ceil(blocks.length / shelves);
  const [matWidth, matHeight] = [perShelf * bay.width + 30, shelves * bay.height + 30];
  const matY = -height / 2 - lane - matHeight / 2;
  const blockNodes = blocks.map((block, i) => {
    const shelf = Math.floor(i / perShelf);
    const beside = Math.min(perShelf, blocks.length - shelf * perShelf);
    // Each shelf is centred by its own count. Five blocks make shelves of 3 and 2, at x = -222, 0,
    // 222 and at -111, 111.
    const x = ((i % perShelf) - (beside - 1) / 2) * bay.width;
    return blockNode(block, x, matY - 10 + ((shelves - 1) / 2 - shelf) * bay.height);
  });
  const effects = effectPool(scuffle, 0.8);
  const pigs = cellsWith(map, 'P').map(
    (cell) =>
      new RoleInfo(node('pig', middleOf(map, cell), [component(SNYPPigLogic), figureAt(pigFigure, feet)]), cell),
  );
  const butchers = cellsWith(map, 'B').map((cell) => {
    const { x, y } = middleOf(map, cell);
    const logic = component(SNYPTuFuLogic, { moveSpeed: 720, effects: effects.get(EffectPool) });
    // The node is raised and the figure lowered by the same amount, so he still stands on his
    // cell.
    return new RoleInfo(node('butcher', { x, y: y + raised }, [logic, figureAt(butcherFigure, feet - raised)]), cell);
  });
  const first = guide ? readMove(solution[0]) : undefined;
  // The hand shows the first move: one spot for a tap, the block and its destination for a drag.
  const shown = first && [blockNodes[first.block], first.place ?? []].flat();
  // Taken now, while the block lies as it does at the start; once this piece is hidden, the block
  // has been turned.
  const lies = first && blockNodes[first.block].get(SNTPMoveNodeLogic)!.pieces[0];
  // From 40 above the yard down to the mat's lower edge; the table's anchor puts the origin back
  // at the yard's middle.
  const whole = height + lane + matHeight + 40;
  const size = [Math.max(matWidth, (row + 1.3) * pitch), whole] as const;
  return node('saveNewYearPig', {}, [
    component(SaveNewYearPigGameLogic, { winDelay: 1.4, loseDelay: 1.9, endRoleInfo: pigs, startRoleInfo: butchers }),
    countryside((['snow', 'dusk', 'autumn'] as const)[number % 3], number),
    pictureNode('garland', garland, {}, [atEdge('top', 200)]),
    node('table', { size, anchor: [0.5, 1 - (height / 2 + 40) / whole] }, [
      fitBoard({ above: 290, side: 12, largest: 1.1, spareAbove: 0.8 }),
      pictureNode('floor', asBoard(yardFloor(width, height))),
      pictureNode('mat', asBoard(mat(matWidth, matHeight)), { y: matY }),
      blockNodes.map(({ x, y }) => pictureNode('bay', bayPlate(bay.width - 10, bay.height - 12), { x, y: y + 10 })),
      node('map', {}, [
        component(SavePigMapLogic, {
          line,
          row,
          gridPrefab: prefab('gridPrefab', () =>
            node('gridPrefab', { size: [cellSize, cellSize] }, [sprite(flagstone)]),
          ),
          lineObstaclePrefab: slot('linePrefab', true),
          rowObstaclePrefab: slot('rowPrefab', false),
        }),
      ]),
      node('moveNodes', {}, [blockNodes]),
      node('roles', {}, [[...pigs, ...butchers].map((role) => role.roleNode)]),
      effects,
      shown &&
        guideHand(
          shown.map(({ x, y }) => [x, y]),
          false,
          // A tap turns the block, which then doesn't fit where it leads.
          () => !lies!.active,
        ),
    ]),
  ]);
}

export function pigWords(move: string): Solution {
  const { block, place } = readMove(move);
  const { moveNode } = LevelRoot.inst.levelNode!.get(SaveNewYearPigGameLogic)!;
  const node = moveNode.children[block];
  // The finger holds the first visible piece, so it must end at the block's place plus that
  // piece's offset: place (100, 50) and piece (0, 70) give (100, 120).
  const [piece] = node.get(SNTPMoveNodeLogic)!.pieces;
  const grip = spotOf(piece);
  return [place ? { drag: [grip, spotOf(moveNode, { x: place.x + piece.x, y: place.y + piece.y })] } : { tap: grip }];
}

/** The yard with its fence in place. */
export const pigTip = (level: Node, { solution }: PigYard): Node =>
  solvedTip(level, (copyOf) => {
    // The copies keep the order of the blocks, so a move's index fits them. A move without a place
    // turns its block once.
    const blocks = level.find('table/moveNodes')!.children.map(copyOf);
    for (const { block, place } of solution.map(readMove))
      if (place) assign(blocks[block], place);
      else turnPieces(blocks[block].children);
  });
