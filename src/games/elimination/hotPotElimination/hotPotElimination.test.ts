/*
 * Checks the game at two levels. The first tests work on FoodGrid and the dealing alone, without
 * nodes; the later ones start a stage through play and touch it as a player would. The expected
 * strings list the places row by row from the bottom, without corners, and show an empty place as
 * a dash.
 */
import { expect, test } from 'vitest';
import { enter, revive, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, seeded, stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import { HotPotEliminationRootLogic } from './HotPotEliminationRootLogic';
import levels from './levels.json';
import { creatFoods, FoodGrid, type HotPotLevel, isCleared } from './model';

/** Foods 1, 2, 3 … on a grid of 4 × 4; the rows are told from the bottom. */
function gridOf(ids: number[]) {
  // A grid of 4 × 4 has 12 places once the corners are gone, so a thirteenth food waits in the
  // queue.
  const grid = new FoodGrid(
    { x: 4, y: 4 },
    ids.map((id) => ({ id })),
  );
  return { grid, ids: () => grid.places.map((place) => grid.at(place)?.id ?? '-').join(' ') };
}
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

// In the first case food 1 leaves the bottom row, 4 and 8 move down behind it, and 13 from the
// queue fills the inner end of the line. In the third the queue is empty, so the gap stays at that
// end.
test.each([
  [{ x: 0, y: 1 }, 13, '4 2 3 8 5 6 7 13 9 10 11 12'],
  [{ x: 1, y: 3 }, 13, '1 2 3 13 4 5 7 8 9 10 11 12'],
  [{ x: 3, y: 2 }, 12, '1 2 3 4 - 6 7 8 5 10 11 9'],
])('taking %o of %i foods pulls its line and leaves the far side', (place, count, after) => {
  const { grid, ids } = gridOf(upTo(count));
  grid.take(place);
  expect(ids()).toBe(after);
});

test('packing takes inner foods before those of the ring, and a shuffle fills the ring first', () => {
  // Food 1 lies on two inner places and two of the ring. Packing three takes both inner ones and
  // the first of the ring, whose line then closes up. Nine foods remain for eight ring places, so
  // the shuffle fills the ring.
  const { grid, ids } = gridOf([1, 1, 2, 1, 2, 2, 2, 2, 1, 2, 2, 2]);
  grid.pack(1, 3);
  expect(ids()).toBe('2 1 2 - 2 2 2 - - 2 2 2');
  grid.lay(grid.laid);
  expect(grid.takeable).toHaveLength(8);
});

test('every stage is dealt so that it can be cleared', () => {
  // The fixed seed makes the deals repeatable, so a failure can be reproduced.
  for (const level of Object.values(levels as Record<string, HotPotLevel>))
    expect(isCleared(level, creatFoods(level, seeded(5)))).toBe(true);
});

function play(level: number) {
  const told = startedWith(bundle, 'hotPotElimination', 'bundleHotPotElimination');
  enter(GameTypeDef.HotPotElimination, level);
  const root = stage.root.first(HotPotEliminationRootLogic)!;
  return { told, root, logic: root.levelLogic! };
}

test('a food behind the ring says which come first, until the next touch', () => {
  const { logic } = play(1);
  const { grid } = logic;
  const tap = (isRing: boolean) =>
    touch(logic.node.child('mapRoot')!, logic.middleOf(grid.places.find((place) => grid.isRing(place) === isRing)!));
  const said = () => logic.node.child('remark')?.first(Label)?.text;
  tap(false);
  expect(said()).toBe('先拿外圈的');
  tap(true);
  expect(said()).toBeUndefined();
});

test('full panels lose, and a revive opens one more', () => {
  const { logic } = play(3);
  while (!logic.row.isFull) {
    // Only foods the pot does not want are tapped, so they pile up on the panels until the row is
    // full.
    const wrong = logic.grid.takeable.find((place) => logic.grid.at(place)!.id !== logic.getCurHotPot().id)!;
    touch(logic.node.child('mapRoot')!, logic.middleOf(wrong));
  }
  expect(revive()).toBe('无可放置空格，是否增加空格');
  expect(logic.row.freeCount).toBe(1);
});

test('tools and taps in every frame lose no food', () => {
  const { root, logic, told } = play(2);
  // The limit of 900 rounds ends the loop even if the stage is never decided; the check after it
  // would then fail.
  for (let i = 0; i < 900 && !LevelOutcome.isDecided; i++) {
    if (i % 7 === 0) root.onClickShuffle();
    if (i % 3 === 0) root.onClickPack();
    const wanted = logic.grid.takeable.find((place) => logic.grid.at(place)!.id === logic.getCurHotPot().id);
    touch(logic.node.child('mapRoot')!, wanted ? logic.middleOf(wanted) : { x: 0, y: 0 });
  }
  expect([LevelOutcome.isDecided, logic.row.pieces, logic.grid.takeable]).toEqual([true, [], []]);
  expect(told).toContain('当前无法使用该功能');
});
