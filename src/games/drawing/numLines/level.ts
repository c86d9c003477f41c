/*
 * Builds a level's node tree from its data and wires the parts that the game logic looks up by
 * name. The cells come first, since tiles, lines and roads take their positions and components
 * from them. Their index, line by line over lawn and shelves, is the number by which lines,
 * answers and replay moves refer to them. Replay and tip then read the running level through the
 * game logic.
 */
import { inkSoft, type ToneName, tone, white } from '../../../art/drawing/palette';
import { mortarboard } from '../../../art/figures/accessories/mortarboard';
import { panda } from '../../../art/figures/cast/panda';
import { stars } from '../../../art/figures/effects';
import { block } from '../../../art/panels/cards';
import { asBoard } from '../../../art/scenery/behind';
import { assign, component, Figure, Label, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { CellLayout } from '../../../kits/grids/underFinger';
import { clickInput } from '../../../kits/input/clickInput';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { dragThrough, runningStage } from '../../../kits/replay/onStage';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { TapWish } from '../../../kits/screen/TapWish';
import { solvedTip } from '../../../kits/tips/tipPicture';
import * as art from './art';
import { NumLinesGameLogic } from './NumLinesGameLogic';
import { NumLinesGridItem } from './NumLinesGridItem';
import { NumLinesLineItem } from './NumLinesLineItem';
import { NumLinesMoveNode } from './NumLinesMoveNode';
import { operationOf } from './sums';

export interface NumberLine {
  start: number;
  target: number;
  /** Cells count line by line from the top left. */
  cells: readonly number[];
}

export interface NumLinesLevel {
  scene: art.Scene;
  /** The lawn; the shelves with the tiles lie below it. */
  size: readonly [lines: number, columns: number];
  lines: readonly NumberLine[];
  /**
   * Each is a sign followed by a number, such as "+3" or "x2"; the first ones lie furthest left.
   */
  tiles: readonly string[];
  /** Each tile's cell when all is right. */
  answer: readonly (readonly [tile: number, cell: number])[];
  teaches?: boolean;
}

const spotOf = ({ x, y }: Node): Spot => [x, y];
const text = (size: number, color: string, y = 0) => node('text', { y }, [label('', size, { color })]);

function tileNode(writing: string, cell: Node, finger: FirstFinger): Node {
  const [currCalType, currCalNum] = operationOf(writing);
  const colour = art.tileColours[currCalType];
  // Numbers of two digits get smaller writing. The text itself is set when the tile loads.
  const face = node('text', { y: 6 }, [label('', currCalNum > 9 ? 44 : 54, { color: white, cut: tone[colour].deep })]);
  const [showLabel, currGridItem] = [face.get(Label)!, cell.get(NumLinesGridItem)!];
  // Starts at scale 0 and grows when the game logic lets the tiles in. The order of the pictures
  // matters: NumLinesMoveNode shows and hides the second child as its rim.
  return node('tile', { x: cell.x, y: cell.y, size: [art.pitch - 8, art.pitch - 8], scale: 0 }, [
    component(NumLinesMoveNode, { currCalType, currCalNum, showLabel, currGridItem, finger }),
    component(TapWish, { isBelow: true }),
    pictureNode('block', block(colour, 104, 108)),
    pictureNode('held', art.heldRim(), { active: false }),
    face,
  ]);
}

function lineNode({ start, target }: NumberLine, cells: readonly Node[], colour: ToneName): Node {
  const [first, last] = [cells[0], cells.at(-1)!].map(({ x, y }) => ({ x, y }));
  const [startText, desText, endText] = [text(52, tone[colour].lip), text(54, tone[colour].lip, -12), text(30, white)];
  const tagPlace = { y: -62 };
  // Its first label has to be the target, for the line writes the number there.
  const rightGrid = pictureNode('right', art.housePicture('leaf'), { ...last, active: false }, [
    text(54, tone.leaf.lip, -12),
    pictureNode('tag', art.tagPicture(tone.leaf.base), tagPlace, [pictureNode('tick', art.tickPicture())]),
  ]);
  // The line pulses the parents of the start and end labels, so these have to sit in the circle
  // and in the tag. The green house comes after the plain one and covers it. The stars have to be
  // the first child of "yuanquan", where the line looks for them.
  return node('line', {}, [
    component(NumLinesLineItem, {
      startNum: start,
      desNum: target,
      startLabel: startText.get(Label),
      desLabel: desText.get(Label),
      endLabel: endText.get(Label),
      rightGrid,
      // It rises past the target, which stays legible, and has a rim, for it crosses the wall.
      labelPrefab: prefab('wrong', () =>
        node('text', { x: 50 }, [label('', 44, { color: white, cut: tone.berry.deep })]),
      ),
      gridItemArr: cells.map((cell) => cell.get(NumLinesGridItem)!),
    }),
    pictureNode('start', art.startPicture(colour), first, [startText]),
    pictureNode('house', art.housePicture(colour), last, [
      desText,
      pictureNode('tag', art.tagPicture(inkSoft), tagPlace, [endText]),
    ]),
    rightGrid,
    node('yuanquan', last, [node('stars', { active: false, scale: 1.4 }, [component(Figure, { data: stars })])]),
  ]);
}

/** Roads that share a stretch are narrower, and run side by side. */
function roadNode(lines: readonly NumberLine[], index: number, cells: readonly Node[]): Node {
  // Another line counts as sharing a stretch if it contains two successive cells of this one, in
  // whichever direction it runs. Behind the last cell there is undefined, which no line contains.
  const own = lines[index].cells;
  const beside = lines.findIndex(
    (other, i) => i !== index && own.some((cell, k) => other.cells.includes(cell) && other.cells.includes(own[k + 1])),
  );
  // The lower index gets 21 and the higher one -21. That puts the two roads 42 apart on level and
  // upright stretches alike, and at a width of 40 they leave a gap of 2.
  const shift = beside < 0 ? 0 : 21 * Math.sign(beside - index);
  const way = own.map((i) => ({ x: cells[i].x - shift, y: cells[i].y + shift }));
  const { picture, ...place } = art.roadPicture(way, art.lineColours[index], shift ? 40 : 58, shift);
  return pictureNode('road', picture, place);
}

export function numLinesLevel({ scene, size: [lawn, columns], lines, tiles, answer, teaches }: NumLinesLevel): Node {
  const shelves = Math.ceil(tiles.length / columns);
  const layout = new CellLayout(lawn + shelves, columns, art.pitch);
  const cells = layout.cells.map((cell, i) => {
    // The ends of a line are cut off here, but a cell in the middle of any line takes tiles, even
    // if another line should start or end there.
    const isCal = lines.some((line) => line.cells.slice(1, -1).includes(i));
    const isStartOrEnd = !isCal && lines.some((line) => line.cells.includes(i));
    return node('cell', { ...layout.middleOf(cell), size: [art.pitch, art.pitch] }, [
      component(NumLinesGridItem, { isCal, isStartOrEnd }),
      isCal && component(TapWish, { wish: '拖过来' }),
      pictureNode('highlight', art.glowPicture(), { active: false }),
      isCal && pictureNode('slot', art.slotPicture()),
    ]);
  });
  // One instance for all tiles, so what it knows of the finger holds for the whole board.
  const finger = new FirstFinger();
  // A single shelf is centred: 3 tiles in 5 columns below 4 lawn lines start at 20 + 1 = 21. With
  // several shelves the tiles fill them from the left.
  const firstHome = lawn * columns + (shelves > 1 ? 0 : Math.floor((columns - tiles.length) / 2));
  const tileNodes = tiles.map((writing, i) => tileNode(writing, cells[firstHome + i], finger));
  // Active from the beginning, so no tile can be taken before the game logic has let them in.
  const cover = assign(clickInput('input'), { active: true });
  // A drag that comes too early doesn't send the hand away.
  cover.on('start', (event) => event.stop(), cover);
  // The first move of the answer is the one the hand shows, so an answer must have at least one.
  const [[firstTile, firstCell]] = answer;
  // Roads lie under the cells, these under the lines' numbers, then come the tiles and over them
  // the cover. The logic finds the groups by their names below "board".
  return node('numLines', {}, [
    component(NumLinesGameLogic, { winDelay: 0.9 }),
    backdrop(art.scenes[scene].place),
    node('teacher', {}, [atEdge('bottom', 44), onlooker(panda.with({ wears: [mortarboard] }), { scale: 1.35 })]),
    pictureNode('board', asBoard(art.boardPicture(scene, layout.lines, columns, shelves)), {}, [
      fitBoard({ below: 310, largest: 1.5 }),
      lines.map((_, i) => roadNode(lines, i, cells)),
      node('gridNode', {}, [cells]),
      node('numLineNode', {}, [
        lines.map((line, i) =>
          lineNode(
            line,
            line.cells.map((k) => cells[k]),
            art.lineColours[i],
          ),
        ),
      ]),
      node('moveNodeParent', {}, [tileNodes]),
      cover,
      !!teaches && guideHand([spotOf(tileNodes[firstTile]), spotOf(cells[firstCell])]),
    ]),
  ]);
}

/** "2>7" drags the third tile onto cell 7. */
export function words(move: string): Solution {
  const { tiles, cells } = runningStage(NumLinesGameLogic)!;
  const [tile, cell] = move.split('>').map(Number);
  const { node: from } = tiles[tile];
  // Reads where the tile is now, so it also works after earlier moves. Tile and cell have
  // different parents, but neither parent is shifted on the board, so their coordinates agree.
  return [dragThrough(from.parent!, [spotOf(from), spotOf(cells[cell].node)])];
}

export const tips = (level: Node, { answer }: NumLinesLevel): Node =>
  solvedTip(level, (copyOf) => {
    // The logic fills these lists when it loads, so the level must have been loaded before.
    const { tiles, cells, lines } = level.get(NumLinesGameLogic)!;
    // The tiles may still be at the scale 0 with which they start.
    for (const { node: tile } of tiles) copyOf(tile).scale = 1;
    for (const [tile, cell] of answer)
      assign(copyOf(tiles[tile].node), { x: cells[cell].node.x, y: cells[cell].node.y });
    // Shows each house as if its number had arrived.
    for (const { rightGrid } of lines) copyOf(rightGrid).active = true;
  });
