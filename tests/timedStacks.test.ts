/*
 * Plays small boards of three sorting games that share one kit and checks how moves, hints, paid
 * undos and the clock behave. `begin` turns a line such as "100 110" into a level, enters it and
 * returns the means to move and to read the board back in the same notation, so that a test can
 * compare two strings. How long the stage runs after a touch decides whether a test looks at a
 * finished move or into the middle of one.
 */
import { expect, test, vi } from 'vitest';
import { kindTones } from '../src/art/things/signs';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { Label, stage } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { BWBunchWoolItemCom } from '../src/games/packing/bunchWool/BWBunchWoolItemCom';
import { woolRoot, woolStage } from '../src/games/packing/bunchWool/level';
import { ChainVendingMachineColumn } from '../src/games/packing/chainVendingMachine/ChainVendingMachineColumn';
import { vendingRoot, vendingStage } from '../src/games/packing/chainVendingMachine/level';
import { macaronRoot, macaronStage } from '../src/games/packing/packMacarons/level';
import { PackMacaronsBox } from '../src/games/packing/packMacarons/PackMacaronsBox';
import { gameBundle } from '../src/kits/gameBundle';
import { readMove } from '../src/kits/stackSort/model';
import { StacksRoot } from '../src/kits/timedStacks/StacksRoot';
import type { TimedStacks } from '../src/kits/timedStacks/TimedStacks';
import { QuonSDKMgr } from '../src/platform/QuonSDKMgr';
import { enter, startedWith, touch } from './inGame';

const games = {
  PackMacarons: { folder: 'packMacarons', level: macaronStage, root: macaronRoot },
  ChainVendingMachine: { folder: 'chainVendingMachine', level: vendingStage, root: vendingRoot },
  BunchWool: { folder: 'bunchWool', level: woolStage, root: woolRoot },
};
type Game = keyof typeof games;
const names = Object.keys(games) as Game[];

/** Boards are written as "001 11 -": the kinds of each holder from the bottom up. */
function begin(game: Game, board: string) {
  const stacks = board.split(' ').map((stack) => [...stack.replace('-', '')].map(Number));
  const data = { stacks, capacity: 4, spares: 1, seconds: 60, solution: ['0>1'] };
  const told = startedWith(gameBundle({ ...games[game], levels: { 1: data } }), games[game].folder, `bundle${game}`);
  enter(GameTypeDef[game]);
  const root = LevelRoot.inst.levelNode!.get(StacksRoot<TimedStacks<unknown>>)!;
  const logic = root.levelLogic!;
  // Finds the kind back from its base colour. Only kinds 0 to 2 are known here; another colour
  // would give undefined, which `join` prints as nothing.
  const kindOf = (color: string) => [0, 1, 2].find((kind) => kindTones(kind).base === color);
  // Holders beyond those of the written board, such as a spare one, are left out. Each game keeps
  // its pieces in another component, and the first one found on the holder is read.
  const shown = () =>
    logic.holders
      .slice(0, stacks.length)
      .map(
        (node) =>
          node.get(PackMacaronsBox)?.items.map(({ type }) => type) ??
          node.get(ChainVendingMachineColumn)?.items.map(({ id }) => id) ??
          node.get(BWBunchWoolItemCom)!.colors.map(kindOf),
      )
      .map((kinds) => kinds.join('') || '-')
      .join(' ');
  // Touches the two holders that the word names and lets time pass; with few seconds the move is
  // still under way afterwards.
  const move = (word: string, seconds = 1.5) => {
    for (const index of readMove(word)) touch(logic.holders[index]);
    stage.run(seconds);
  };
  return { root, logic, told, shown, move };
}

// A holder takes four. From "100" two zeros want to go onto "110", which has room for one:
// macarons and wool move that one, vending machines move a whole run or nothing.
test.each<[Game, string, string, string?]>([
  ['PackMacarons', '100 110', '10 1100'],
  ['PackMacarons', '100 1', '100 1'],
  ['PackMacarons', '100 -', '1 00'],
  ['ChainVendingMachine', '100 110', '100 110', '不可以再往这放了'],
  ['ChainVendingMachine', '100 1', '100 1', '不同种类不可以放一起'],
  ['ChainVendingMachine', '100 10', '1 1000'],
  ['BunchWool', '100 110', '10 1100'],
  ['BunchWool', '100 1', '100 1', '颜色不匹配'],
  ['BunchWool', '100 1110', '100 1110', '没有足够空余'],
  ['BunchWool', '- 10', '- 10', '颜色不匹配'],
  ['BunchWool', '- - 10', '- - 10'],
])('%s: from the first holder to the second, %s becomes %s', (game, before, after, toast) => {
  const { logic, told, shown, move } = begin(game, before);
  move('0>1');
  expect([shown(), told, logic.curSelectIndex]).toEqual([after, toast ? [toast] : [], -1]);
});

test.each<[Game, string]>([
  ['PackMacarons', '加盒'],
  ['ChainVendingMachine', '加列'],
  ['BunchWool', '加位'],
])('%s: where no move leads on any more, a word names what helps', (game, spareKey) => {
  // After 0>1 the board is "12 2100": 2 and 0 lie on top, and neither can go onto the other. The
  // added holder then takes both zeros, which leaves "12 21 00" with three different tops, and as
  // the only spare is used up, undoing is what remains.
  const { root, logic, move } = begin(game, '120 210');
  const said = () => logic.node.child('remark')?.first(Label)?.text;
  move('0>1', 0.1);
  expect(said()).toBeUndefined();
  stage.run(1.4);
  expect(said()).toBe(`再挪也没用了，${spareKey}吧`);
  touch(root.btnGroup.child(spareKey)!);
  expect(said()).toBeUndefined();
  stage.run(2);
  move('1>2');
  expect(said()).toBe('再挪也没用了，撤回几步吧');
  stage.run(2);
  // Whoever tries on hears it again.
  move('0>1', 0.1);
  expect(said()).toBe('再挪也没用了，撤回几步吧');
});

test.each(
  names.flatMap((game): [Game, string, string, string?][] => [
    [game, 'to an empty holder', '100 -', '点一下'],
    [game, 'onto another kind', '100 1 -'],
    // Zeros still go to and fro, but for vending machines, which move whole runs.
    [game, 'on a board that nothing can clear', '1000 200'],
  ]),
)('%s: who drags %s, on %s, is told %s', (game, _, board, word) => {
  const { logic, shown } = begin(game, board);
  touch(logic.node, ...logic.holders.slice(0, 2).map(({ worldPlace }) => logic.node.toLocal(worldPlace)));
  stage.run(0.6);
  expect([LevelRoot.inst.root.child('remark')?.first(Label)?.text, shown()]).toEqual([word, board]);
});

test('the word over an alpaca in the upper row leaves the clock in sight', () => {
  const { logic } = begin('BunchWool', '100 - - -');
  touch(logic.node, ...[0, 1].map((i) => logic.node.toLocal(logic.holders[i].worldPlace)));
  stage.run(0.6);
  const words = LevelRoot.inst.root.child('remark')!.find('upright/words')!.worldBox();
  // World y grows upwards, so the top edge of the words has to lie under the lower edge of the
  // clock.
  expect(words.y + words.height).toBeLessThan(logic.countDown.node.worldBox().y);
});

test('a tap that slides over the rim onto the next holder is told nothing', () => {
  const { logic } = begin('ChainVendingMachine', '100 - - - -');
  const { x, y, width, height } = logic.holders[0].worldBox();
  const rim = [-8, 8].map((aside) => ({ x: x + width + aside, y: y + height / 2 }));
  // Makes sure that the two points, 8 to either side of the rim, really lie in different holders;
  // otherwise the rest would prove nothing.
  expect(logic.holders.map((holder) => rim.map((finger) => holder.holds(finger))).slice(0, 2)).toEqual([
    [true, false],
    [false, true],
  ]);
  touch(logic.node, ...rim.map((finger) => logic.node.toLocal(finger)));
  stage.run(0.6);
  expect([logic.curSelectIndex, LevelRoot.inst.root.child('remark')]).toEqual([0, undefined]);
});

test.each(names)('%s: an undo that is paid in the middle of a move loses nothing', (game) => {
  // Wool is wound up soonest.
  for (const seconds of [0, game === 'BunchWool' ? 0.2 : 0.35]) {
    const { root, shown, move } = begin(game, '1000 - 12 2');
    move('2>3');
    // Keeps what the video would call once it is paid for, so that the test can pay in the middle
    // of the next move.
    let reward = () => {};
    vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementation((paid) => {
      reward = paid;
    });
    root.onClickRevoke();
    move('0>1', seconds);
    reward();
    stage.run(3);
    // Wool refuses the undo; the others wait, and then take the newest move back.
    expect(shown()).toBe(game === 'BunchWool' ? '1 000 1 22' : '1000 - 1 22');
  }
});

test.each(names)('%s: the time waits for the last move; any other loses as it ends', (game) => {
  for (const [board, wins] of [
    ['00 00', true],
    ['00 0 0', false],
  ] as const) {
    const { root, logic, move } = begin(game, board);
    // Less than a move takes, so the clock runs out while pieces are still moving. "00 00" ends in
    // one full holder and wins; "00 0 0" still has a loose zero and loses.
    logic.countDown.timeCount = 0.2;
    move('0>1', 2);
    // `logic` was fetched before the move, since the root has none any more after a win.
    expect([logic.isGameOver, !root.levelLogic]).toEqual([true, wins]);
  }
});
