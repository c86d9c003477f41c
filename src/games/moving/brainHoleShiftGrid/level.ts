/*
 * Builds the node tree of a level from its data and turns the words of a solution into touches on
 * that tree. `shiftGridLevel` derives the size of a cell from the rows, lets `partsOf` choose
 * cells, strokes, walker and rules by mode, and puts them together with the scenery.
 * `shiftGridWords` reads positions back from the tree in `LevelRoot`, so it works only while a
 * level is there.
 */
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { clickRing, explosion } from '../../../art/figures/effects';
import { landscape } from '../../../art/scenery/beyond';
import { type BoardLook, shapedPanel } from '../../../art/things/boards';
import {
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Picture,
  type Pieces,
  pictureNode,
  prefab,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { peeking } from '../../../kits/actors/peeking';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import {
  blockLooks,
  fanOf,
  gardenLooks,
  headFrame,
  jointStrokes,
  numberBadge,
  openDot,
  pathBlock,
  prizeParts,
  redBlock,
  redFood,
  snakeLooks,
  wayStrokes,
} from './art';
import { BHSCell } from './BHSCell';
import { BHSGridNode } from './BHSGridNode';
import { BHSPathLogic } from './BHSPathLogic';
import { BHSRoleLogic } from './BHSRoleLogic';
import { BHSSnakeGridNode } from './BHSSnakeGridNode';
import { BHSTrail } from './BHSTrail';
import { BrainHoleShiftGridGameLogic } from './BrainHoleShiftGridGameLogic';
import { BrainHoleShiftGridGameLogic2 } from './BrainHoleShiftGridGameLogic2';
import { BrainHoleShiftSnackGridGameLogic } from './BrainHoleShiftSnakeGridGameLogic';
import { type Cell, cellsOf, pitchOf, placeOf, type ShiftGridLevel, startOf, steps, wayOf } from './board';
import { snakeHead, snakePieces } from './snakeArt';

/** An animal in a cell. */
const inCell = 0.9 / 140;
/** The walk over a covered board takes no longer than this. */
const longestWalk = 3;

/** What all cells have in common, in play terms. */
const cellProps = (level: ShiftGridLevel, [x, y]: Cell) => {
  const [startX, startY] = startOf(level.rows);
  const isStart = x === startX && y === startY;
  const step = level.red?.find(([rx, ry]) => rx === x && ry === y)?.[2];
  // Without the first test, a level that has no `cracked` would compare undefined with undefined
  // and make each plain cell crackable.
  const isCanCancelRed = step !== undefined && step === level.cracked;
  // `gridNum` is the step for a red cell, 1 for the start, where counting begins, and -1 for the
  // rest.
  return {
    isStart,
    isShowRed: step !== undefined,
    isCanCancelRed,
    crackEffect: isCanCancelRed ? explosion : undefined,
    gridNum: step ?? (isStart ? 1 : -1),
  };
};

const numLabel = (size: number, { mode }: ShiftGridLevel, isRed: boolean, path: ToneName) =>
  // Food is widest in its lower half.
  node('numLabel', { y: (isRed && mode !== 'blocks' && mode !== 'walk' ? -0.04 : 0.03) * size }, [
    label('', Math.round((mode === 'snake' ? 0.34 : 0.42) * size), {
      color: white,
      cut: tone[isRed ? 'berry' : path].deep,
    }),
  ]);

interface Board {
  level: ShiftGridLevel;
  cells: readonly Cell[];
  size: number;
  path: ToneName;
}

/** Puts a cell where it belongs, as large as the distance to the next one. */
function cellNode({ level, size, path }: Board, [x, y]: Cell, rules: BHSCell, red: Picture, looks: Pieces): Node {
  const { rows } = level;
  // Measured from the middle of the board, with y growing upwards while rows count downwards. In
  // four columns and three rows of 140, the upper left cell lies at x = -210, y = 140. The offset
  // of the board itself is not added, because `mapNode` carries it.
  const place = { x: (x - (rows[0].length - 1) / 2) * size, y: ((rows.length - 1) / 2 - y) * size };
  return node('cell', { ...place, size: [size, size] }, [
    rules,
    looks,
    pictureNode('redNode', red, { active: false }),
    numLabel(size, level, rules.isShowRed, path),
  ]);
}

function blockCells(board: Board, boardLook: BoardLook, parts: readonly Picture[]): Node[] {
  const { level, cells, size, path } = board;
  return cells.map((cell, i) => {
    const props = cellProps(level, cell);
    // Each cell holds the full list and its own index, so `parts` must keep the order of `cells`;
    // in `walk` mode the list is empty.
    const rules = component(BHSGridNode, {
      ...props,
      showSprFramArr: [pathBlock(path, size)],
      showSprIndex: 0,
      winShowSprArr: parts,
      winShowSprIndex: i,
    });
    return cellNode(board, cell, rules, redBlock(size, props.isCanCancelRed), [
      pictureNode('gridBg', openDot(boardLook, size)),
      pictureNode('showNode', pathBlock(path, size), { active: false }),
    ]);
  });
}

function gardenCells(board: Board, food: string, isSnakeLevel: boolean): Node[] {
  const { level, cells, size, path } = board;
  return cells.map((cell) => {
    const props = cellProps(level, cell);
    const snake = isSnakeLevel ? snakeOn(path, size) : undefined;
    // `first(Figure)` has to find the head's figure; a Figure added to `snakeOn` ahead of it would
    // be taken in its place.
    const rules = component(BHSSnakeGridNode, {
      ...props,
      isSnakeLevel,
      snakeNode: snake,
      touSpine: snake?.first(Figure),
    });
    return cellNode(board, cell, rules, redFood(food, size, props.isCanCancelRed), [snake]);
  });
}

/** All pieces of a snake that may lie on a cell. */
const snakeOn = (path: ToneName, size: number): Node =>
  node('snakeNode', {}, [
    Object.entries(snakePieces(path, size)).map(([name, picture]) => pictureNode(name, picture, { active: false })),
    node('tou', { active: false, size: [size, size] }, [
      component(Figure, { data: snakeHead(path, size), auto: 'daiji' }),
    ]),
  ]);

/** Feet a little above the lower edge of the cell on which it stands. */
const roleNode = (data: FigureData, size: number, moveSpeed: number): Node =>
  node('role', {}, [
    component(BHSRoleLogic, { moveSpeed }),
    node('figure', { y: -0.36 * size, size: [100, 140], anchor: [0.5, 0], scale: inCell * size, active: false }, [
      component(Figure, { data }),
    ]),
  ]);

const entered = (size: number) =>
  prefab('entered', () =>
    node('entered', { scale: size / 64 }, [component(Figure, { data: clickRing, auto: 'animation' })]),
  );

/** The pieces that differ between the ways to play. */
function partsOf(level: ShiftGridLevel, cells: readonly Cell[], size: number) {
  const { mode, look } = level;
  // Sixteen cells of 140 are 2240 units, which in 3 seconds takes a speed of 747; twelve would
  // need only 560, so the floor of 700 holds.
  const moveSpeed = Math.max(700, Math.ceil((cells.length * size) / longestWalk));
  const spinePrefab = entered(size);
  if (mode === 'blocks' || mode === 'walk') {
    const own = blockLooks[look % blockLooks.length];
    const isShowRole = mode === 'walk';
    const role = isShowRole ? roleNode(own.animal, size, moveSpeed) : undefined;
    // The whole look is spread in, because the caller also reads its world, board, path and
    // animal, the last even when no walker is made.
    return {
      ...own,
      role,
      cells: blockCells(
        { level, cells, size, path: own.path },
        own.board,
        isShowRole ? [] : prizeParts(own, cells, size),
      ),
      strokes: jointStrokes(own.path, size),
      rules: component(BrainHoleShiftGridGameLogic, {
        spinePrefab,
        isShowWinSpr: !isShowRole,
        // The picture is the prize: it is seen before the banner covers it.
        winDelay: isShowRole ? 0.5 : 1,
        isShowRole,
        roleLogic: role?.get(BHSRoleLogic),
      }),
    };
  }
  const sounds = { soundName: '移动', redSoundName: '吃' };
  const isSnake = mode === 'snake';
  const looks = isSnake ? snakeLooks : gardenLooks;
  const own = looks[look % looks.length];
  // Snake looks have no animal, so this stays undefined and adds nothing to the tree.
  const role = own.animal && roleNode(own.animal, size, moveSpeed);
  // A snake is drawn by the pieces within its cells, so its trail gets no strokes.
  return {
    ...own,
    role,
    cells: gardenCells({ level, cells, size, path: own.path }, own.food, isSnake),
    strokes: isSnake ? [] : wayStrokes(own.path, size),
    rules: isSnake
      ? component(BrainHoleShiftSnackGridGameLogic, { ...sounds, winDelay: 0.8 })
      : component(BrainHoleShiftGridGameLogic2, {
          ...sounds,
          spinePrefab,
          isShowRole: true,
          isFollow: true,
          roleLogic: role?.get(BHSRoleLogic),
        }),
  };
}

/**
 * `number` touches only the scenery and the onlooker: 12 gives landscape 5 and the fan at index 2
 * once the walker is left out. The puzzle comes from `level` alone.
 */
export function shiftGridLevel(level: ShiftGridLevel & { solution?: Solution }, number: number): Node {
  const { rows, guide, solution } = level;
  const size = pitchOf(rows);
  const cells = cellsOf(rows);
  const own = partsOf(level, cells, size);
  const [width, height] = [rows[0].length * size, rows.length * size];
  // The fractional row is the middle of the board: 1.5 of four rows cancels out, which leaves just
  // the offset of the room.
  const place = { y: placeOf(rows, [0, (rows.length - 1) / 2])[1], size: [width, height] as const };
  // The same node goes to `BHSTrail` and into the tree beside it. The badge is shared likewise,
  // but hangs under `count`, which follows the cells and the walker.
  const frame = pictureNode('frame', headFrame(size));
  const badge =
    level.mode === 'follow'
      ? pictureNode('badge', numberBadge(own.path, size), {}, [
          node('number', { y: 1 }, [label('', Math.round(0.3 * size), { color: white, cut: tone[own.path].deep })]),
        ])
      : undefined;
  // The way begins with the start cell, so five steps are six cells. The last word is taken since
  // a number to crack may stand before the way. A level with a guide must bring a solution, or
  // `wayOf` fails at the first letter.
  const way = guide ? wayOf(rows, String(solution?.at(-1))).slice(0, guide + 1) : undefined;
  return node('shiftGrid', {}, [
    own.rules,
    backdrop(landscape(own.world, number % 7)),
    peeking('fan', fanOf(number, own.animal), component(Onlooker)),
    pictureNode('board', shapedPanel(cells, size, own.board), place),
    node('trail', place, [component(BHSTrail, { strokes: own.strokes, frame, badge }), frame]),
    node('mapNode', place, own.cells),
    own.role,
    badge && node('count', place, [badge]),
    way &&
      guideHand(
        way.map((cell) => placeOf(rows, cell)),
        false,
        () => own.rules.path.length > 1,
      ),
  ]);
}

/** "RRDL" draws from the start; a number is a red cell to be cracked. */
export function shiftGridWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  const { mapNode, startCell } = level.first(BHSPathLogic)!;
  // Cells are placed within `mapNode`, whereas a spot is in the space of the level, so the place
  // goes through world coordinates.
  const placeOfCell = ({ x, y }: { x: number; y: number }): Spot => {
    const place = level.toLocal(mapNode.toWorld({ x, y }));
    return [place.x, place.y];
  };
  // A word such as "RRDL" gives NaN and goes on to the drag.
  if (Number(move)) {
    const cell = mapNode.children.find((one) => {
      const { isShowRed, gridNum } = one.get(BHSCell)!;
      return isShowRed && gridNum === Number(move);
    });
    return [{ tap: placeOfCell(cell!), times: 2 }];
  }
  const { x, y, width } = startCell!;
  const way: Spot[] = [placeOfCell({ x, y })];
  let at = { x, y };
  for (const step of move) {
    const [right, down] = steps[step];
    // A cell is as wide as the distance to the next one, so its width serves as the step. Down is
    // 1 in `steps` but y grows upwards, hence the minus: from y = 140, one D at width 140 leads to
    // 0.
    at = { x: at.x + right * width, y: at.y - down * width };
    way.push(placeOfCell(at));
  }
  return [{ drag: way }];
}
