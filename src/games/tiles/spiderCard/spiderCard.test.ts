/*
 * Plays the game through drags, touches and its tool buttons, and reads the columns back as text.
 * `table` enters the game, puts a level with the wanted columns in place of the present one and
 * returns the helpers. The messages that the game gives are gathered in `told`, and stage time is
 * run where a test needs a later state.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, prefab, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import { spiderStage } from './level';
import { writeCards } from './SpiderCardDef';
import { SpiderCardRootLogic } from './SpiderCardRootLogic';

/**
 * Takes at most five columns and fills up with empty ones; the locked column comes sixth, which is
 * why `piles` yields five bars.
 */
function table(...columns: string[]) {
  const told = startedWith(bundle, 'spiderCard', 'bundleSpiderCard');
  enter(GameTypeDef.SpiderCard);
  const root = stage.root.first(SpiderCardRootLogic)!;
  root.levelNode!.destroy();
  const filled = [...columns, ...Array<string>(5 - columns.length).fill('')];
  root.addStage(prefab('stage', () => spiderStage({ columns: filled, locked: 1, solution: [] }, 2)));
  stage.run(0.5);
  const logic = root.levelLogic!;
  const { cols } = logic;
  // A point 15 below the upper end of the given card's strip. `drag` uses the same card index in
  // both columns, also where the target has fewer cards.
  const edgeOf = (col: number, card: number) => ({
    x: cols[col].node.x,
    y: cols[col].node.y - 15 - card * cols[col].spacingY,
  });
  return {
    root,
    logic,
    told,
    drag: (from: number, card: number, to: number) => touch(logic.node, edgeOf(from, card), edgeOf(to, card)),
    piles: () => cols.map((col) => writeCards(col.cardComs)).join('|'),
  };
}

// Card and target count from 0. In the second case the finger takes s9, which is no part of the
// run, and still h7 h6 h5 move.
test.each([
  ['a run from the touched card', 2, 1, 's9 h7|h6 h5|s8|||'],
  ['the whole run by a card beneath it', 0, 1, 's9|h7 h6 h5|s8|||'],
  ['nothing onto another suit', 1, 2, 's9 h7 h6 h5||s8|||'],
  ['nothing onto a locked column', 3, 5, 's9 h7 h6 h5||s8|||'],
])('a drag moves %s, and an undo takes it back', (_, card, to, after) => {
  const { root, logic, drag, piles } = table('s9 h7 h6 h5', '', 's8');
  const before = piles();
  logic.cols[0].openAllCards();
  drag(0, card, to);
  expect(piles()).toBe(after);
  root.onClickRevoke();
  expect(piles()).toBe(before);
});

// The first column holds h3 and s13 down to s2, so the dragged s1 completes the run.
test('a completed run leaves, turns the card beneath, and cannot be undone', () => {
  const { root, logic, told, drag, piles } = table(
    `h3 ${Array.from({ length: 12 }, (_, i) => `s${13 - i}`).join(' ')}`,
    's1',
  );
  // h3 is left out, so that it is the run's leaving that has to turn it.
  for (const card of logic.cols[0].cardComs.slice(1)) card.isBack = false;
  drag(1, 0, 0);
  root.onClickRevoke();
  stage.run(2);
  expect([piles(), logic.hasOpenCol(), told]).toEqual(['h3|||||', false, ['无法撤回']]);
});

// With h3 beneath, the game goes on and the touch is answered; without it the table is empty and
// no hint may appear.
test.each([
  ['a run', true, 'h3 '],
  ['the last run', false, ''],
])('a touch while %s flies off is told to wait: %s', (_, told, beneath) => {
  const { logic, drag } = table(`${beneath}${Array.from({ length: 12 }, (_, i) => `s${13 - i}`).join(' ')}`, 's1');
  for (const card of logic.cols[0].cardComs) card.isBack = false;
  drag(1, 0, 0);
  touch(logic.node);
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

test('words tell what a card wants, that a free column takes any, and what helps once there is none', () => {
  const { root, logic, drag } = table('c4 s2 h7', 'c9', 'd5', 's9');
  const { cols } = logic;
  // Gives the remark that stands half a second after the act, or undefined if there is none.
  const hear = (act: () => void) => {
    act();
    stage.run(0.5);
    return stage.root.all(Label).find(({ node }) => node.parent?.parent?.parent?.name === 'remark')?.text;
  };
  // The steps build on each other: h7 takes the last free column, then s2 takes the unlocked one,
  // after which no card fits and undoing is what remains.
  expect([
    hear(() => touch(cols[0].cardComs[2].node)),
    hear(() => root.onClickTip()),
    hear(() => drag(0, 2, 4)),
    hear(() => {
      root.onClickUnlock();
      drag(0, 1, 5);
    }),
  ]).toEqual(['拖一拖', '空列什么牌都能放', '没牌可接了，解锁一列吧', '没牌可接了，撤回几步吧']);
});

test('the tools: a tip keeps to the suit, one column is opened, one unlocked', () => {
  const { root, logic, told, drag } = table('c2 h5', 's6', 'c9 h6');
  root.onClickTip();
  root.onClickTip();
  // h5 would also go on s6 by its number, but the tip picks h6 in column 2.
  expect(logic.tipInfo).toEqual({ from: 0, target: 2, num: 1 });
  root.onClickOpenCol();
  drag(2, 0, 3);
  // Column 2, where the drag began, has nothing left to open, column 0 still has, and no card has
  // moved.
  expect(logic.cols.slice(0, 4).map((col) => [col.cardComs.length, col.canOpen()])).toEqual([
    [2, true],
    [1, false],
    [2, false],
    [0, false],
  ]);
  // There is one locked column, so the second call gets the message.
  root.onClickUnlock();
  root.onClickUnlock();
  expect(told.filter(Boolean)).toEqual(['已显示提示', '没有格子可解锁']);
});
