/*
 * Builds the node tree of a painter level from its record, and turns the name of a move into a
 * drag for replays. The floor's text decides what each cell gets: bare and painted pictures, or an
 * obstacle whose picture hangs elsewhere in the tree. The game logic receives the start and the
 * number of moves, while the grid, the figure and the input stand beside each other on the board.
 * The guiding hand and the replays share one conversion from direction to screen.
 */
import { tone } from '../../../art/drawing/palette';
import { brush } from '../../../art/figures/accessories/brush';
import { girl } from '../../../art/figures/cast/girl';
import { plaque } from '../../../art/panels/panels';
import { panel } from '../../../art/things/boards';
import { assign, component, Figure, label, type Node, node, pictureNode, textWidth } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { PainterMapLogic } from '../../../kits/grids/PainterMapLogic';
import { CellLayout } from '../../../kits/grids/underFinger';
import { clickInput } from '../../../kits/input/clickInput';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { fencedField } from '../common/outdoors/fields';
import * as art from './art';
import { OwnSize } from './OwnSize';
import { beyond, SliderDir } from './PainterDef';
import { PainterGameLogic } from './PainterGameLogic';
import { PainterGridNodeLogic } from './PainterGridNodeLogic';
import { PainterRoleLogic } from './PainterRoleLogic';
import { PainterSpNode } from './PainterSpNode';

export interface PainterLevel {
  yard: art.YardName;
  /** Lines from the top: "#" is an obstacle. */
  floor: readonly string[];
  /**
   * Here x is the line from the top and y the column, both from 0. It has to be a free cell of the
   * floor.
   */
  start: Cell;
  /**
   * Slides allowed in all; a bump into an obstacle uses one up too.
   */
  moves: number;
  /** The swipe that the hand shows. */
  guide?: string;
}

/**
 * The width of the terrace that shows around the floor on each side.
 */
const rim = 22;
/** Room above the floor for the moves that are left. */
const headroom = 130;
const plaqueHeight = 88;

/**
 * Cells and screen have different axes: a cell's x is its line, counted downwards, while the
 * screen's y grows upwards. A step along y therefore moves the spot sideways, and a step along x
 * is subtracted from its height. "Right" with length 90 leads from 0, 0 to 90, 0, and "Down" to 0,
 * -90.
 */
function swipe(dir: string, [x, y]: Spot, length: number): Spot[] {
  const step = beyond({ x: 0, y: 0 }, SliderDir[dir as keyof typeof SliderDir]);
  return [
    [x, y],
    [x + length * step.y, y - length * step.x],
  ];
}

/**
 * All lines of the floor must be as long as the first, which sets the number of columns. At least
 * two lines are needed, since a tile's share of the paint is its line divided by the number of
 * lines less one.
 */
export function painterLevel({ yard, floor, start, moves, guide }: PainterLevel): Node {
  const { ground, paint } = art.yards[yard];
  const layout = new CellLayout(floor.length, floor[0].length, art.cellSize);
  const [width, height] = layout.size.map((length) => length + 2 * rim);
  const obstacles: Node[] = [];
  const cells = layout.cells.map((cell) => {
    const place = layout.middleOf(cell);
    if (floor[cell.x][cell.y] !== '#')
      return node('cell', place, [
        component(PainterGridNodeLogic),
        pictureNode('cover', art.bareTile()),
        pictureNode('paint', art.paintedTile(yard, cell.x / (layout.lines - 1)), { active: false }),
      ]);
    // Beside the painter in the tree, so that she passes behind the nearer ones.
    const obstacle = pictureNode('obstacle', art.obstacle(yard, (cell.x + cell.y) % 2), {
      ...place,
      zIndex: 2 * cell.x + 2,
    });
    // The picture goes on the board next to the painter and not into its cell, because its zIndex
    // has to be weighed against hers.
    obstacles.push(obstacle);
    // The cell node of an obstacle has no picture; this reference is how its logic reaches the one
    // that wobbles.
    const spLogic = obstacle.addComponent(PainterSpNode);
    return node('cell', place, [component(PainterGridNodeLogic, { isObstacle: true, spLogic })]);
  });
  const home = layout.middleOf(start);
  const data = girl.with({ wears: [{ ...brush, name: 'painter brush', size: 72, x: 18, y: 22 }], colour: tone.navy });
  // Puts the plaque's foot 18 above the terrace, as half its height of 88 is 44 and 62 - 44 = 18.
  // Its upper edge is at 106, within the headroom of 130.
  const top = height / 2 + 62;
  // The board is taller than the terrace only at the top. The anchor is half the terrace's height
  // divided by this, which keeps the origin in the middle of the floor, where the cells' places
  // are counted from.
  const whole = height + headroom;
  return node('painter', {}, [
    component(PainterGameLogic, { winDelay: 1, loseDelay: 1, moveTime: moves, currBrushPos: start, moveSpeed: 1700 }),
    backdrop(fencedField(ground, { y: 590 })),
    node('board', { size: [width, whole], anchor: [0.5, height / 2 / whole] }, [
      fitBoard(),
      pictureNode('terrace', panel(width, height, 'wood')),
      node('mapNode', {}, [component(PainterMapLogic, { line: layout.lines, row: layout.columns }), cells]),
      // The count stands on a line of its own: after the colon its bracket would look like a sad face.
      pictureNode('timeLabel', plaque(280, plaqueHeight, 32, 6), { y: top }, [
        component(OwnSize, { foot: top - plaqueHeight / 2 }),
        node('text', { y: 2 }, [
          label('', 30, { align: 'left', wrap: textWidth('剩余移动步数:', 30) + 6, lineHeight: 36 }),
        ]),
      ]),
      width > 580 && paint.map((colour, i) => pictureNode('pot', art.paintPot(colour), { x: i ? 256 : -256, y: top })),
      obstacles,
      node('painter', home, [
        component(PainterRoleLogic),
        node('figure', { y: -44, scale: 1.05 }, [component(Figure, { data })]),
      ]),
      // Answers those who swipe while she slides: what lies over it is off then.
      assign(clickInput(), { active: true }),
      node('touchNode', { size: [1600, 2800] }),
      !!guide && guideHand(swipe(guide, [home.x, home.y], 2 * art.cellSize)),
    ]),
  ]);
}

/** "Left", "Right", "Up" or "Down". */
export const words = (move: string): Solution => [{ drag: swipe(move, [0, 0], 90) }, { wait: 0.5 }];
