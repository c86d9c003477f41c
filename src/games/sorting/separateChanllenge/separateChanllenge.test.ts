/*
 * Tests the coin game from its rules up to the played stage. The first tables feed stacks written
 * as digits to `movingCount`, `isHopeless` and the dealer, without any nodes. The later tests
 * enter the game, touch grooves and let stage time run before they look at the logic and at the
 * words shown. `startedWith` has to come before `enter`, and its list gathers what the player is
 * told.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, seeded, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import { CoinDealer } from './deal';
import { coinStage } from './level';
import { isHopeless, movingCount } from './model';
import SCGameRootLogic from './SCGameRootLogic';

/**
 * The last digit is the top of a stack, and an empty text gives an empty stack.
 */
const digits = (text: string) => [...text].map(Number);

// A stack holds ten. So three coins fit onto seven, but eight leave room for two: a run is split
// there only if both stacks have a single colour.
test.each([
  ['2111', '', 3],
  ['2111', '12', 0],
  ['2111', '2222221', 3],
  ['2111', '11111111', 0],
  ['111', '21111111', 0],
  ['111', '11111111', 2],
])('%s onto %s moves %i', (source, target, count) => {
  expect(movingCount(digits(source), digits(target))).toBe(count);
});

// None of the first three boards has ten coins of a colour, so none can be won. The third is still
// not hopeless, because its free groove leads to more than ten positions. The last one is won by a
// single move, nine and one making ten.
test.each<[string, isHopeless: boolean, targets: string, board: string]>([
  ['no run finds its colour', true, '123', '21|12|33'],
  ['a colour only goes to and fro between two grooves', true, '123', '231|321|13'],
  ['there is a free groove', false, '1230', '21|12|33|'],
  ['the last coin can go home', false, '10', `${'1'.repeat(9)}|1`],
])('%s: hopeless is %s', (_, isIt, targets, board) => {
  expect(isHopeless(board.split('|').map(digits), digits(targets))).toBe(isIt);
});

test.each([
  ['1'.repeat(10) + '2'.repeat(10), [10, 10]],
  [`${'1'.repeat(30)}${'23'.repeat(10)}`, [10, 10, 10, 10, 10]],
  ['112233122', [2, 4, 3]],
])('%s is dealt whole into mixed stacks', (colors, sizes) => {
  // Thirty seeds, so that the result doesn't hang on one lucky deal.
  for (let seed = 1; seed <= 30; seed++) {
    const stacks = new CoinDealer(seeded(seed), 5).deal(digits(colors), sizes);
    // Sorting both sides leaves only the question whether the same coins are there, whatever their
    // order.
    expect([stacks.map(({ length }) => length), stacks.flat().sort()]).toEqual([sizes, digits(colors).sort()]);
    expect(stacks.every((stack) => new Set(stack).size > 1)).toBe(true);
  }
});

// Six containers: three with colours, two free and, at index 5, the locked one.
test('a locked groove opens by video under a lifted run; a shuffle lifts the covers and can be undone', () => {
  const told = startedWith(bundle, 'separateChanllenge', 'bundleSeparateChanllenge');
  enter(GameTypeDef.SeparateChanllenge);
  const root = withStage(SCGameRootLogic, () =>
    coinStage({ targets: [1, 2, 3], free: 2, locked: 1, marks: [3, 3], shop: 0 }, 2),
  );
  const logic = root.levelLogic!;
  const containers = logic.totalContainerLogicArr;
  const colors = () => containers.map(({ items }) => items.map(({ curColorType }) => curColorType));
  const covered = () => containers.flatMap(({ items }) => items.filter(({ isShowGrey }) => isShowGrey)).length;
  const dealt = colors();
  // Nothing has been moved yet, so this only brings the word that there is nothing to take back,
  // the first entry of `told`.
  root.onClickCheHui();
  // The first touch lifts a run and the second opens the door. `source` must still be set
  // afterwards, so the lifted run isn't dropped on the way.
  for (const i of [0, 5]) touch(containers[i].node);
  stage.run(1);
  expect([told, containers[5].isNeedVideo, !!logic.source, covered()]).toEqual([
    ['无法再撤回了', '硬币分离开槽'],
    false,
    true,
    9,
  ]);
  root.onClickMix();
  expect([covered(), colors().flat().sort()]).toEqual([0, dealt.flat().sort()]);
  root.onClickCheHui();
  expect(colors()).toEqual(dealt);
  // Each colour in a groove of its own, though not in its home.
  const items = containers.flatMap(({ layerNode }) => [...layerNode.children]);
  // Colour 1 goes to index 1, whose badge asks for 2, and so on; index 0 stays empty.
  const sorted = containers.map((_, i) => items.filter(({ name }) => Number(name) === i));
  // Undo then sets this board up, and the shuffle has to refuse it and leave it as it is.
  logic.stepInfo.push(sorted, sorted);
  root.onClickCheHui();
  root.onClickMix();
  expect([told.at(-1), colors()]).toEqual([
    '没有混色的槽，不用洗牌',
    sorted.map((stack) => stack.map(({ name }) => Number(name))),
  ]);
});

// `groove` counts from 1 among the containers after the first.
test.each([
  ['that is free', 3, '点一下'],
  ['of another colour', 1, undefined],
])('who drags a run to a groove %s is told to tap there, if it takes the run', (_, groove, word) => {
  startedWith(bundle, 'separateChanllenge', 'bundleSeparateChanllenge');
  enter(GameTypeDef.SeparateChanllenge);
  const logic = LevelRoot.inst.levelNode!.get(SCGameRootLogic)!.levelLogic!;
  const [from, ...others] = logic.totalContainerLogicArr.map(({ node }) => node);
  // A drag from the middle of the first groove to the middle of the other, given in the first
  // one's own space.
  touch(from, { x: 0, y: 0 }, from.toLocal(others[groove - 1].worldPlace));
  stage.run(0.6);
  expect([LevelRoot.inst.root.child('remark')?.first(Label)?.text, !!logic.source]).toEqual([word, !!word]);
});

// Without a free groove the two open ones can only be stuck, until the locked one is opened.
test('once no coin leads on, a word says so and what helps, until there is a free groove', () => {
  startedWith(bundle, 'separateChanllenge', 'bundleSeparateChanllenge');
  enter(GameTypeDef.SeparateChanllenge);
  const root = withStage(SCGameRootLogic, () => coinStage({ targets: [1, 2], free: 0, locked: 1, shop: 0 }, 2));
  const logic = root.levelLogic!;
  const [first, second, locked] = logic.totalContainerLogicArr.map(({ node }) => node);
  const word = () => logic.node.child('remark')?.first(Label)?.text;
  const tryOut = () => {
    for (const groove of [first, second]) touch(groove);
    stage.run(1.2);
    return word();
  };
  expect(tryOut()).toBe('再挪也没用了，撤回或洗牌吧');
  // The first word has to be gone by the last check, which expects none at all.
  stage.run(2);
  touch(locked);
  expect(tryOut()).toBeUndefined();
});
