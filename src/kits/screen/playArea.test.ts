import { beforeEach, expect, test } from 'vitest';
import { node, stage } from '../../engine';
import { atEdge, fitBoard } from './playArea';

beforeEach(() => {
  stage.reset();
  stage.resize(750, 1334);
});

test.each([{ anchor: [0.5, 0.5] as const }, { anchor: [0, 1] as const }])(
  'a board with the anchor $anchor fills what display and keys leave, on every screen',
  ({ anchor }) => {
    const board = node('board', { size: [400, 800], anchor }, [fitBoard()]);
    const keys = node('keys', {}, [atEdge('bottom', 80)]);
    stage.root.add(node('level', {}, [board, keys]));
    expect(board.box()).toEqual({
      x: expect.closeTo(-251),
      y: expect.closeTo(-513),
      width: expect.closeTo(502),
      height: expect.closeTo(1004),
    });
    stage.resize(750, 2000);
    expect(board.box()).toEqual({
      x: expect.closeTo(-351),
      y: expect.closeTo(-713),
      width: expect.closeTo(702),
      height: expect.closeTo(1404),
    });
    expect(keys.y).toBe(-920);
  },
);
