/*
 * Plays small boards through real touches and compares the chains and the row as text. `play`
 * builds a level from short rows, and its helpers tap cells, advance the stage's time and write
 * out the state. The board changes at the tap, so a state can be checked at once, but a win or a
 * loss needs time to run until the landing.
 */
import { expect, test } from 'vitest';
import { enter, revive, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import { EliminateChainRootLogic } from './EliminateChainRootLogic';
import { chainStage } from './level';

/** Each chain is a row from the left, "links" or "links+box"; the exits lie below the last. */
function play(rows: string[], slots: number) {
  const told = startedWith(bundle, 'eliminateChain', 'bundleEliminateChain');
  enter(GameTypeDef.EliminateChain);
  const chains = rows.map((row, x) => {
    const [colors, inBoxChains = []] = row.split('+').map((part) => [...part].map(Number));
    // One cell for the head, one for each link and one for a box however full: "01+2" gives 1 + 2
    // + 1 = 4.
    const length = 1 + colors.length + Math.sign(inBoxChains.length);
    return { colors, inBoxChains, cells: Array.from({ length }, (_, y): [number, number] => [x, y]) };
  });
  // Number 2, because stage 1 would add the tap guide.
  const root = withStage(EliminateChainRootLogic, () =>
    chainStage({ map: [...rows.map(() => '....'), 'oooo'], chains, slots }, 2),
  );
  const logic = root.levelLogic!;
  const tap = (x: number, y: number) => touch(logic.node, logic.node.toLocal(logic.placeOf({ x, y })));
  const text = (links: { color: number }[]) => links.map(({ color }) => color).join('');
  // The row comes last, so an empty one leaves a space at the end.
  const state = () =>
    [
      ...logic.board.chains.map(({ links, inBox }) => `${text(links)}+${text(inBox)}`),
      text(logic.board.row.pieces),
    ].join(' ');
  /** Taps one spot again and again, as quick players do. */
  const tapOn = (x: number, y: number, times: number) => {
    // The 0.15 seconds between taps are shorter than the 0.2 of a slide, so the next tap comes
    // while the chain still moves up.
    for (let i = 0; i < times; i++) {
      tap(x, y);
      stage.run(0.15);
    }
  };
  return { told, root, tap, tapOn, state };
}

// The second undo finds an empty stack, hence the refusal as the last message.
test('a shut-in link stays; a take pulls the chain out of its box, and an undo in flight puts all back', () => {
  const { root, tap, state, told } = play(['345', '01+2'], 4);
  tap(0, 1);
  expect(state()).toBe('345+ 01+2 ');
  tap(1, 1);
  expect(state()).toBe('345+ 12+ 0');
  root.onClickRevoke();
  root.onClickRevoke();
  stage.run(1);
  expect(state()).toBe('345+ 01+2 ');
  expect(told.at(-1)).toBe('无法撤回');
});

// Taking 1 ends its chain and empties the stack, so the revive has to use the step kept apart.
test('a revive undoes the take that filled the row, even one that removed its chain', () => {
  const { tapOn, state } = play(['22', '01'], 2);
  tapOn(1, 1, 2);
  expect(revive()).toBe('是否复活并撤回。');
  expect(state()).toBe('22+ 1+ 0');
});

// Four different colours on the board and in the row can't make three alike, however they are
// dealt.
test('a shuffle that can’t help names only keys that can', () => {
  const { root, tapOn, told } = play(['3', '012'], 5);
  const advice = () => {
    root.onClickShuffle();
    return told.at(-1);
  };
  tapOn(1, 1, 2);
  expect(advice()).toBe('打乱也凑不成三个，先撤回或加一格吧');
  root.onClickUnlock();
  expect(advice()).toBe('打乱也凑不成三个，先撤回吧');
  // The chain goes with its last link, and the undo with it.
  tapOn(1, 1, 1);
  expect(advice()).toBe('打乱也凑不成三个');
});

// Both taps fill the two slots before any time passes.
test('a slot that opens before the landing avoids the loss', () => {
  const { root, tap } = play(['012'], 2);
  tap(0, 1);
  tap(0, 1);
  root.onClickUnlock();
  stage.run(2);
  expect(LevelOutcome.isDecided).toBe(false);
});

// The third 0 takes the last of three slots, yet the triple leaves the row at once and makes room
// for the 1s.
test('two triples in a hurry both pop before the win', () => {
  const { tapOn, state } = play(['00+0111'], 3);
  tapOn(0, 1, 6);
  expect([state(), LevelOutcome.isDecided]).toEqual(['+ ', false]);
  stage.run(1.2);
  expect(LevelOutcome.isDecided).toBe(true);
});
