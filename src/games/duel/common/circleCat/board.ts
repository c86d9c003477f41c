import { dog, fox, monkey, panda, polarBear } from '../../../../art/figures/cast';
import { asBoard } from '../../../../art/scenery/behind';
import { groundPicture } from '../../../../art/scenery/beyond';
import type { Ground } from '../../../../art/scenery/seasons';
import { component, type FigureData, type Node, node, type Point, pictureNode, prefab } from '../../../../engine';
import { Onlooker } from '../../../../kits/actors/Onlooker';
import { peeking } from '../../../../kits/actors/peeking';
import type { Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { lastStep } from '../turns/lastStep';
import { figureNode } from '../turns/look';
import { boardPicture, obstaclePicture } from './art';
import { CatchSDBox } from './CatchSDBox';
import type { RunnerPiece } from './CircleCatLogic';
import type { HexCell } from './HexCell';
import { HexGrid } from './hex';

export interface CircleLevel {
  ground: Ground;
  rows: number;
  cols: number;
  start: number;
  /** Strewn anew for every game. */
  obscaleCount: number;
  stones?: readonly number[];
  holes?: readonly number[];
  /** Cells that a hand shows. */
  guide?: readonly number[];
  /** Whoever begins here and makes no mistake is sure of the runner. */
  first?: number;
  /** The thought behind it, for the tip. */
  hint?: string;
}

interface Setting {
  isDuel: boolean;
  /** The board lies between these. */
  top: number;
  bottom: number;
  cell: () => HexCell;
  piece: RunnerPiece;
  figure: FigureData;
}

/** They keep their fingers crossed for the player. */
const friends: Readonly<Record<Ground, FigureData>> = {
  meadow: dog,
  beach: monkey,
  autumn: fox,
  snow: polarBear,
  dusk: panda,
};

/** The ground, the cells and the runner of a level. */
export function circleBoard(level: CircleLevel, number: number, { isDuel, top, bottom, cell, piece, figure }: Setting) {
  const { ground, rows, cols, start, obscaleCount, stones, holes = [] } = level;
  const grid = new HexGrid(rows, cols);
  const pitch = Math.floor(Math.min(702 / (cols + 0.74), (top - bottom) / (0.866 * (rows - 1) + 1.5)));
  const rowPitch = 0.866 * pitch;
  // Odd rows are shifted by a cell's width over 1.7: so narrow a cell makes that half a pitch.
  const size = [0.85 * pitch, rowPitch + 6] as const;
  const y = (top + bottom) / 2;
  const middleOf = (index: number): Point => {
    const { row, col } = grid.placeOf(index);
    return { x: (col - (cols - 1) / 2 + (row % 2) / 2 - 0.25) * pitch, y: ((rows - 1) / 2 - row) * rowPitch };
  };
  const spotOf = (index: number): Spot => [middleOf(index).x, y + middleOf(index).y];
  const exits = grid.exits(holes, isDuel);
  // In a duel the runner leaves from beside them: there they are no holes to fall into.
  const kindOf = (index: number) =>
    !isDuel && holes.includes(index) ? 'hole' : exits.includes(index) ? 'exit' : 'plain';
  const cells = grid.cells.map((index) => ({ ...middleOf(index), kind: kindOf(index) }) as const);
  const boxPrefab = prefab('cell', () => {
    const made = node('cell', { size }, [cell()]);
    made.hitTest = (world) => Math.hypot(...Object.values(made.toLocal(world))) < 0.54 * pitch;
    return made;
  });
  const obscalePreafb = prefab('obstacle', () => pictureNode('obstacle', obstaclePicture(ground, pitch)));
  const box = node('Box', { x: -pitch / 4, y }, [
    component(CatchSDBox, {
      boxPrefab,
      obscalePreafb,
      obscaleCount,
      line: rows,
      row: cols,
      lineDis: -6,
      rowDis: pitch - size[0],
      startCell: start,
      stones,
      holes,
    }),
  ]);
  const [x, runnerY] = spotOf(start);
  const runner = node('runner', { x, y: runnerY + (isDuel ? 10 : 0), size: [0.7 * pitch, 0.9 * pitch], zIndex: 16 }, [
    piece,
    figureNode('figure', figure, { y: -0.28 * pitch - (isDuel ? 10 : 0), scale: Math.max(0.98, pitch / 92) }),
  ]);
  const nodes: Node[] = [
    backdrop(groundPicture(ground, number % 3, { name: 'circleCat', cover: () => false })),
    peeking('friend', friends[ground], component(Onlooker)),
    pictureNode('board', asBoard(boardPicture({ name: `${number}`, ground, pitch, cells })), { y }),
    box,
    lastStep(),
    runner,
  ];
  const { row, col } = grid.placeOf(start);
  return { nodes, box, runner, pitch, spotOf, playerRowCol: { x: row, y: col } };
}
