/*
 * Checks that boards and keys follow the screen's size, and that pieces let go out of reach come
 * back. The second resize of the first test must reach nodes that are already laid out.
 */
import { beforeEach, expect, test } from 'vitest';
import { component, node, stage } from '../../engine';
import { atEdge, CoversPieces, fitBoard, keepInReach } from './playArea';

beforeEach(() => {
  stage.reset();
  stage.resize(750, 1334);
});

test.each([{ anchor: [0.5, 0.5] as const }, { anchor: [0, 1] as const }])(
  'a board with the anchor $anchor fills what display and keys leave, on every screen',
  ({ anchor }) => {
    // Free are 702 by 1004, so the height decides: 1004 / 800 gives the scale 1.255 and a width of
    // 502. At a height of 2000 the width decides, 702 / 400 = 1.755, and half of the 266 to spare
    // lies below.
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

test.each([
  ['where a finger takes it', { x: 300, y: 0 }, { x: 300, y: 0 }],
  ['off the screen', { x: 500, y: 100 }, { x: 351, y: 100 }],
  ['under the keys at the bottom', { x: -200, y: -900 }, { x: -200, y: -846 }],
  ['under a key on the board, near its upper edge', { x: 10, y: -560 }, { x: 10, y: -526 }],
  ['under a key on the board, near its side', { x: 110, y: -600 }, { x: 124, y: -600 }],
])('a piece that is let go %s', (_, place, kept) => {
  stage.resize(750, 2000);
  const piece = node('piece', place);
  // With a fingertip's 24 around it, this key blocks x from −124 to 124 and y from −674 to −526.
  // From (10, −560) the upper rim is nearest, 34 away.
  const key = node('key', { y: -600, size: [200, 100] }, [component(CoversPieces)]);
  stage.root.add(node('level', { ...stage.middle }, [piece, key]));
  keepInReach(piece);
  expect({ x: piece.x, y: piece.y }).toEqual({ x: expect.closeTo(kept.x), y: expect.closeTo(kept.y) });
});
