/*
 * Builds boards from prefabs and checks the number of cells, the size of the node and the places
 * of single cells for four kinds of grid. `built` wraps the given components in a board and
 * instantiates it, which fills the grid; later changes to relayed fields lay it anew.
 */
import { expect, test } from 'vitest';
import { component, instantiate, Label, type Node, node, prefab, stage } from '../../engine';
import { BoxRootBase } from './BoxRootBase';
import { CreateNodes } from './CreateNodes';
import { FillBoxCom } from './FillBoxCom';
import { PainterMapLogic } from './PainterMapLogic';

const cell = (width: number, height: number) =>
  prefab('cell', () => node('cell', { size: [width, height] }, [node('num', {}, [component(Label)])]));
const built = (...pieces: Parameters<typeof node>[2] & object): Node =>
  instantiate(prefab('board', () => node('board', {}, pieces)));
const size = ({ width, height }: Node) => [width, height];
const place = (of?: Node) => of && [of.x, of.y];

class Board extends FillBoxCom {
  _createBox(): void {
    this._createCommonBox();
  }
}

test('a grid is there when the level is, follows its numbers, and a copy keeps its cells', () => {
  const board = built(component(BoxRootBase, { row: 3, col: 4, boxPrefab: cell(50, 40) }));
  expect([board.children.length, ...size(board)]).toEqual([12, 200, 120]);
  const grid = board.get(BoxRootBase)!;
  grid.row = 2;
  expect([board.children.length, board.height]).toEqual([8, 80]);
  grid.row = 0;
  // Without cells the width still comes from a fresh copy of the prefab, 4 × 50, while the height
  // is 0 × 40.
  expect(size(board)).toEqual([200, 0]);
  grid.row = 2;
  board.children[3].destroy();
  const copy = board.clone();
  stage.root.add(copy);
  // Two rows of four less the destroyed cell: loading a copy marks it as ready without laying it
  // anew, so the hole remains.
  expect(copy.children).toHaveLength(7);
  copy.get(BoxRootBase)!.col = 1;
  expect(copy.children).toHaveLength(3);
  grid.boxPrefab = undefined;
  // Without a prefab the cells are removed and the method returns before it sets a size, so the
  // last one stays.
  expect([board.children.length, ...size(board)]).toEqual([0, 200, 80]);
});

test('templates in turn make a chequerboard', () => {
  const grid = component(CreateNodes, {
    cell: [node('a'), node('b')],
    cellWidthHeight: { x: 100, y: 100 },
    rowAndCol: { x: 2, y: 3 },
    padding: { x: 10, y: 20 },
  });
  const board = built(grid);
  const names = () => board.children.map(({ name }) => name).join('');
  // Three columns would end on "a", and the second line starts with "b" because each line moves
  // the first template on by one. The width is 3 × 110 − 10, the height 2 × 120 − 20.
  expect([names(), ...size(board)]).toEqual(['ababab', 320, 220]);
  expect([place(board.children[0]), place(board.children.at(-1))]).toEqual([
    [-110, -60],
    [110, 60],
  ]);
  grid.rowBeginBottom = false;
  // `rowBeginBottom` is a plain field, so changing it lays nothing; the call does.
  grid.createNodes();
  expect(place(board.children[0])).toEqual([-110, 60]);
});

test('boards count their cells, maps let their rows overlap', () => {
  const board = built(component(Board, { line: 2, row: 3, boxPrefab: cell(50, 40) }));
  const numbers = board.children.map((child) => child.first(Label)!.text);
  expect([numbers.join(), ...size(board)]).toEqual(['0,1,2,3,4,5', 150, 80]);
  board.get(Board)!.line = 0;
  // This board clears its size before it makes cells and returns early when there are none, so the
  // width is 0 too.
  expect([board.children.length, ...size(board)]).toEqual([0, 0, 0]);

  const map = built(component(PainterMapLogic, { line: 2, row: 3, delta: -20, gridPrefab: cell(100, 100) }));
  // The width is (100 + 1) × 3 and the height (100 − 20) × 2. The first cell lies at −151.5 + 50
  // and 80 − 50; the second row is 80 lower, so it overlaps the first by 20.
  expect([size(map), place(map.children[0]), place(map.children[3])]).toEqual([
    [303, 160],
    [-101.5, 30],
    [-101.5, -50],
  ]);
});
