/*
 * Turns the text of a funnyMove board into the node tree of a playable level, and words for
 * directions into drags. The level's number picks the garden and shifts the choice of diners. The
 * map component, the touch area and the node that holds the pieces are made before the tree,
 * because the game logic is given the same three objects that are then placed in it. Cells hold
 * only ground and walls; animals, their cloths and the carts are nodes of their own above them.
 */
import { tone } from '../../../art/drawing/palette';
import { cook } from '../../../art/figures/cast/cook';
import { component, Figure, type Node, node, pictureNode, sprite } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { type Cell, type Direction, steps } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { clickInput } from '../../../kits/input/clickInput';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { cart, diners, type Garden, gardens, heart, picnic, terrace, wallPicture, wish } from './art';
import { cellOf, cellSize, type FunnyMoveLevel, rolesOf } from './board';
import { FMGridLogic } from './FMGridLogic';
import { FMMapLogic } from './FMMapLogic';
import { FMMoveNodeLogic, MoveNodeType } from './FMMoveNodeLogic';
import { FunnyMoveGameLogic } from './FunnyMoveGameLogic';
import { picnicPark } from './scenery';

const seasons = Object.keys(gardens) as Garden[];

/**
 * A small letter is an animal and the same letter in upper case its goal, so "a" has to reach "A";
 * each "x" is a cart. The z-indices put cloths at 0, carts at 1 and animals at 2.
 */
function piecesOf(board: readonly string[], layout: CellLayout, index: number): Node[] {
  const piece = (name: string, startPos: Cell, props: Partial<FMMoveNodeLogic>, looks: Node[], zIndex: number) =>
    node(name, { ...layout.middleOf(startPos), zIndex }, [component(FMMoveNodeLogic, { startPos, ...props }), looks]);
  const animals = rolesOf(board).flatMap((sign, i) => {
    // The index shifts the choice by two a level: at index 3 the first two animals take entries 6
    // and 7, wrapped at the end of the list. Neighbouring entries keep the animals of a board
    // different as long as there are no more of them than diners.
    const diner = diners[(2 * index + i) % diners.length];
    const Endpos = cellOf(board, sign.toUpperCase());
    const data = diner.figure.with({ colour: tone[diner.colour] });
    const looks = [
      node('figure', { y: -48, scale: 0.84 }, [component(Figure, { data })]),
      pictureNode('wish', wish(diner), { x: 34, y: -24, scale: 0.9 }),
      pictureNode('heart', heart(), { x: -38, y: 48, scale: 0 }),
    ];
    const end = { currNodeType: MoveNodeType.EndPos, nodeScale: 1 };
    return [
      piece('end', Endpos, end, [pictureNode('picnic', picnic(diner))], 0),
      piece(sign, cellOf(board, sign), { currNodeType: MoveNodeType.Role, Endpos, isHasSpine: true }, looks, 2),
    ];
  });
  const obstacle = { currNodeType: MoveNodeType.Obstacle, nodeScale: 1 };
  const carts = layout.cells
    .filter(({ x, y }) => board[x][y] === 'x')
    .map((cell) => piece('cart', cell, obstacle, [pictureNode('picture', cart())], 1));
  return [...animals, ...carts];
}

/**
 * Steps count lines and columns, while y grows upwards on the screen, hence the minus. One line
 * down, (1, 0), becomes a drag from (0, 80) to (0, -80).
 */
function swipeOf(direction: Direction): [Spot, Spot] {
  const { x, y } = steps[direction];
  return [
    [-80 * y, 80 * x],
    [80 * y, -80 * x],
  ];
}

export function funnyMoveLevel({ board, solution }: FunnyMoveLevel, number: number): Node {
  // Numbers repeat after a hundred: 1, 101 and 45001 all give 0, the index that gets the guiding
  // hand.
  const index = (number - 1) % 100;
  const garden = seasons[index % seasons.length];
  // The first line sets the number of columns, so all lines need the same length.
  const layout = new CellLayout(board.length, board[0].length, cellSize);
  const [width, height] = layout.size;
  const mapLogic = component(FMMapLogic, { line: layout.lines, row: layout.columns });
  const cells = layout.cells.map((cell) => {
    const isObstacle = board[cell.x][cell.y] === '#';
    return node('cell', { ...layout.middleOf(cell), size: [cellSize, cellSize] }, [
      component(FMGridLogic, { isObstacle }),
      isObstacle && sprite(wallPicture(garden)),
    ]);
  });
  const touchNode = node('touchNode', { size: [2000, 3000] });
  const moveNodeCon = node('pieces', {}, [piecesOf(board, layout, index)]);
  // The anchor splits the 140 extra units into 28 and 112, so the origin stays in the middle of
  // the cells and the pieces need no offset.
  const whole = height + 140;
  const resting = clickInput('inputNode');
  return node('funnyMove', {}, [
    component(FunnyMoveGameLogic, { mapLogic, touchNode, moveNodeCon, moveTime: 0.16, winDelay: 0.8 }),
    picnicPark(garden),
    node('board', { size: [width + 28, whole], anchor: [0.5, (height / 2 + 28) / whole] }, [
      fitBoard({ largest: 1.7 }),
      pictureNode('terrace', terrace(layout.lines, layout.columns, garden)),
      onlooker(cook, { y: height / 2 + 12, scale: 0.7 }),
      node('map', {}, [mapLogic, cells]),
      moveNodeCon,
    ]),
    touchNode,
    resting,
    // Wherever a tap ends, it moves them too.
    index === 0 && solution && guideHand(swipeOf(solution[0]), false, () => resting.active),
  ]);
}

/**
 * The cast checks nothing: a word that is no direction finds no step, and swipeOf throws.
 */
export const funnyMoveWords = (move: string): Solution => [{ drag: swipeOf(move as Direction), for: 0.1 }];
