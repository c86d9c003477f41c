/*
 * Resizes one level between a short and a tall screen and checks whether the bay's guest shows.
 */
import { beforeEach, expect, test } from 'vitest';
import { node, stage } from '../../engine';
import { bay } from './bay';
import { fillScreen } from './fillScreen';

beforeEach(() => {
  stage.reset();
  stage.resize(750, 1334);
});

test('a guest leaves when the screen has no room for it, and comes back when it has', () => {
  const board = { x: -375, y: -500, width: 750, height: 1000 };
  const island = [
    { x: -600, y: -600 },
    { x: 600, y: -600 },
    { x: 600, y: 600 },
    { x: -600, y: 600 },
  ];
  const level = node('level', {}, [fillScreen(board, { largest: 1, stretch: 1 }), bay('beach', 1, [island])]);
  stage.root.add(level);
  const berth = level.child('bay')!.child('berth')!;
  // A berth without room stays active and only turns transparent, so opacity has to be read as
  // well.
  const isSeen = () => berth.active && berth.opacity > 0;
  // The low corners lie at 300 - 667 = -367, then at 300 - 1200 = -900. Going back and forth shows
  // that a hidden guest still hears the next resize.
  const seen = [1334, 2400, 1334, 2400].map((height) => {
    stage.resize(750, height);
    return isSeen();
  });
  expect(seen).toEqual([false, true, false, true]);
});
