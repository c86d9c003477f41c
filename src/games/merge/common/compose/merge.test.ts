/*
 * Checks the rules of the merge game on its model alone, without a stage. Long seeded games look
 * for lost cards, overfull boards and dead ends, while the small tests lay out exact boards, make
 * one call and compare what lies there afterwards. Each model gets its own seeded draws, so a
 * failing case can be repeated with the same seed. Boards are shared objects: what a test lays on
 * one is what the model plays with.
 */
import { describe, expect, it, test } from 'vitest';
import { seeded } from '../../../../engine/random';
import { freePlaces, type MergeBoard, PokerComposeBoardType, topId } from './boards';
import { MergeModel } from './MergeModel';
import { tidyUp } from './player';
import { cardRules, tileRules } from './rules';

const { 默认开启: always, 临时槽位: slot, 等级解锁: level } = PokerComposeBoardType;

/** Boards 1, 2 … always open, then five level boards 101 …, then the slots 10001 and 10002. */
function game(alwaysOpen: number, seed = 1, rules = cardRules, Model = MergeModel): MergeModel {
  // Some tests pick boards by index and rely on this order: in `game(3)`, `boards[3]` is 101 and
  // the last one is 10002.
  const boards = [
    ...Array.from({ length: alwaysOpen }, (_, i) => ({ boardId: i + 1, boardType: always })),
    ...[101, 102, 103, 104, 105].map((boardId) => ({ boardId, boardType: level })),
    ...[10001, 10002].map((boardId) => ({ boardId, boardType: slot })),
  ];
  return new Model(rules, boards, seeded(seed));
}

/** Lays ids on a board; a negative one lies face down. */
function lay(model: MergeModel, boardId: number, ...ids: number[]): MergeBoard {
  const board = model.boards.find((one) => one.boardId === boardId)!;
  // Replaces whatever lay there, but opens nothing: a slot still has to be unlocked by the test.
  board.cards = ids.map((id) => ({ id: Math.abs(id), hidden: id < 0 }));
  return board;
}

const ids = (board: MergeBoard) => board.cards.map(({ id, hidden }) => (hidden ? -id : id));
const ten = (id: number) => Array<number>(10).fill(id);
const count = ({ boards }: MergeModel) => boards.reduce((sum, { cards }) => sum + cards.length, 0);

// In each row the last number is the first target above the highest value. Reaching the last
// target brings the next five: 7 still shows 5 to 10, but 10 already shows 11 to 16.
test.each([
  [1, [5, 6, 7, 9, 10], 5],
  [7, [5, 6, 7, 9, 10], 9],
  [10, [11, 12, 13, 15, 16], 11],
  [15, [11, 12, 13, 15, 16], 16],
  [16, [17, 18, 19, 21, 22], 17],
  [22, [23, 24, 25, 27, 28], 23],
])('with %d as the highest value the targets are %j', (curMaxNum, targets, next) => {
  const model = game(8);
  model.curMaxNum = curMaxNum;
  expect(model.getProgressNumList()).toEqual(targets);
  expect(model.getNextOpenLevel()).toBe(next);
});

// The last column is how many of the 50 games may end early. The seeds are fixed, so a change in
// the order of draws can shift this number even when the rules stay the same.
describe.each([
  ['cards', cardRules, 2],
  ['tiles', tileRules, 4],
])('50 games of 200 deals with %s', (_, rules, mostStuck) => {
  /** Looks at every stack after every call. */
  class Watched extends MergeModel {
    override move(from: MergeBoard, to: MergeBoard) {
      return this.watch(
        () => super.move(from, to),
        () => 0,
      );
    }

    override compose() {
      // Ten cards become two, so each composed board takes 8 off the total. With nothing to
      // compose the result is undefined and this would throw, so the player may call it only when
      // a board is ready.
      return this.watch(
        () => super.compose(),
        (composed) => -8 * composed!.boards.length,
      );
    }

    override deal() {
      // The highest value and the free places are taken before the deal, because the deal itself
      // fills the boards.
      const before = this.curMaxNum;
      const room = this.boards.map(freePlaces);
      return this.watch(
        () => super.deal(),
        (cards) => {
          for (const { board } of cards ?? []) room[this.boards.indexOf(board)]--;
          const highest = Math.max(0, ...(cards ?? []).map(({ id }) => id));
          // Plain tests first: a million calls of `expect` take longer than the games.
          if (highest >= Math.max(before, 5) || Math.min(...room) < 0) expect({ highest, room }).toBe('possible');
          return cards?.length ?? 0;
        },
      );
    }

    private watch<T>(act: () => T, more: (result: T) => number): T {
      const before = count(this);
      const result = act();
      const expected = before + more(result);
      if (count(this) !== expected) expect(count(this)).toBe(expected);
      return result;
    }
  }

  it('loses no card and seldom gets stuck', () => {
    let stuck = 0;
    for (let seed = 1; seed <= 50; seed++) {
      const model = game(8, seed, rules, Watched);
      model.newRound();
      for (let deals = 0; deals < 200; deals++) {
        tidyUp(model);
        // A deal that brings nothing ends the game, so `stuck` counts games and not deals.
        if (model.deal()) continue;
        stuck++;
        break;
      }
    }
    expect(stuck).toBeLessThanOrEqual(mostStuck);
  });
});

describe('a round', () => {
  it.each([
    [1, [2, 3, 4], 4, false],
    [10, [7, 8, 9], 3, true],
  ])('from %d on begins with %j and %d triples', (curMaxNum, values, triples, hidden) => {
    const model = game(8, curMaxNum);
    model.curMaxNum = curMaxNum;
    model.newRound();
    const cards = model.boards.flatMap((board) => board.cards);
    expect(new Set(cards.map(({ id }) => id))).toEqual(new Set(values));
    expect(cards.filter((card) => card.hidden)).toHaveLength(hidden ? 3 * triples : 0);
    // Four cards or more mean a triple with something on top. Its id must differ from the top one,
    // or the triple would not be buried.
    const withTriple = model.boards.filter((board) => board.cards.length >= 4);
    expect(withTriple).toHaveLength(triples);
    for (const board of withTriple) expect(board.cards[0].id).not.toBe(topId(board));
  });

  it('starts again with the same targets', () => {
    const model = game(8);
    // 13 lies among the targets 11 to 16, which begin to show at 10, so a restart goes back to 10
    // and closes what was opened.
    model.curMaxNum = 13;
    model.openMap = { 11: true, 10001: true };
    model.restart();
    expect([model.curMaxNum, model.openMap]).toEqual([10, {}]);
  });
});

describe('a deal', () => {
  const dealt = (model: MergeModel) => {
    const cards = model.deal()!;
    return Object.fromEntries(
      model.boards.map((board) => [board.boardId, cards.filter((card) => card.board === board)]),
    );
  };

  it('leaves out the fullest board and shares out the budget from the end', () => {
    for (let seed = 1; seed < 30; seed++) {
      const model = game(5, seed);
      model.curMaxNum = 4;
      // Each board has 6 free places, and four of the five share floor(2.55 × 6) = 15 cards. A
      // board takes at most 6, so the shares are 6, 6, 3 and none. Which board gets which depends
      // on the shuffle, hence the sorting.
      for (let id = 1; id <= 5; id++) lay(model, id, 1, 2, 1, 2);
      const { 1: a, 2: b, 3: c, 4: d, 5: e } = dealt(model);
      expect(e).toHaveLength(0);
      const sizes = [a, b, c, d].map(({ length }) => length).sort();
      // A last group that was made to fit onto a board in play never grows.
      expect(sizes).toEqual([0, 3, 6, 6]);
    }
  });

  it('fills up the only board with little room, and gives an empty one six', () => {
    const model = game(1);
    // Six free places are under the 8 needed for a budget, so the board is simply filled up.
    // Empty, its 10 places give a budget of 12 or more, but one board takes at most 6 of a shared
    // budget.
    const board = lay(model, 1, 1, 2, 3, 1);
    dealt(model);
    expect(freePlaces(board)).toBe(0);
    expect(model.deal()).toBeUndefined();
    lay(model, 1);
    expect(dealt(model)[1]).toHaveLength(6);
  });

  it('is smaller once after a watched video', () => {
    const size = (isWatchVideo: boolean) => {
      // Both models have the same seed and so the same draws. Five of the six empty boards share
      // floor(2.55 × 10) = 25 cards, or 18 after the deduction, and both amounts fit under six a
      // board.
      const model = game(6);
      model.isWatchVideo = isWatchVideo;
      const cards = model.deal()!;
      expect(model.isWatchVideo).toBe(false);
      return cards.length;
    };
    expect(size(false) - size(true)).toBe(7);
  });

  it('holds one value in a super deal, and hides buried threes from 10 on', () => {
    const model = game(8);
    model.curMaxNum = 10;
    model.startSuper();
    for (let i = 0; i < MergeModel.superDeals; i++) {
      for (let id = 1; id <= 8; id++) lay(model, id);
      // With 10 as the highest value the targets begin at 11, the lowest id dealt is 11 - 4 = 7,
      // and a super deal brings the one two above it: 9.
      expect(new Set(model.deal()!.map(({ id }) => id))).toEqual(new Set([9]));
    }
    expect(model.superLeftTime).toBe(0);
    let hidden = 0;
    for (let i = 0; i < 50; i++) {
      for (let id = 1; id <= 8; id++) lay(model, id);
      model.deal();
      for (const board of model.boards) {
        // Only groups below the last one are hidden, and only if their size is a multiple of
        // three. So the top card is face up and hidden cards come in threes.
        expect(board.cards.at(-1)?.hidden ?? false).toBe(false);
        expect(board.cards.filter((card) => card.hidden).length % 3).toBe(0);
        hidden += board.cards.filter((card) => card.hidden).length;
      }
    }
    expect(hidden).toBeGreaterThan(0);
  });
});

describe('moves', () => {
  it('carry as many cards as fit, and turn up what lay below', () => {
    const model = game(3);
    const from = lay(model, 1, -4, -4, -4, 5, 5, 5, 5);
    // Eight cards leave two places, so only two of the four fives go over. The face-down fours
    // turn up only when the second move has taken the rest.
    const to = lay(model, 2, 1, 1, 1, 1, 1, 1, 1, 5);
    expect(model.move(from, to).cards).toHaveLength(2);
    expect(ids(from)).toEqual([-4, -4, -4, 5, 5]);
    expect(model.move(from, lay(model, 3)).turned).toHaveLength(3);
    expect(ids(from)).toEqual([4, 4, 4]);
    expect(model.isFitting(from, to)).toBe(false);
  });

  it('are taken back once, with places opened since left open', () => {
    const model = game(3);
    const from = lay(model, 1, 3, 3);
    model.unlockVideoBroad(model.boards.at(-1)!);
    model.move(from, lay(model, 2));
    model.curMaxNum = 5;
    // Opened after the move, so the moment that the undo returns to does not know this board; it
    // must stay open all the same.
    expect(model.unlockLevelBroad(model.boards[3])).toBe(true);
    expect(model.unlockLevelBroad(model.boards[4])).toBe(false);
    expect(model.resetRevertHistory()).toBe(true);
    expect(ids(from)).toEqual([3, 3]);
    expect(model.isOpen(model.boards[3])).toBe(true);
    expect(model.resetRevertHistory()).toBe(false);
  });

  it('close a temporary slot that they empty', () => {
    const model = game(3);
    const from = lay(model, 10001, 3, 3);
    model.unlockVideoBroad(from);
    expect(model.move(from, lay(model, 2)).closed).toBe(true);
    expect(model.isOpen(from)).toBe(false);
  });
});

describe('composing', () => {
  it('takes every board of ten, and tells when a round is over', () => {
    const model = game(4);
    model.curMaxNum = 9;
    // The third board has ten equal ids, but its bottom card lies face down, so only nine count
    // and it stays. 10 is the last of the targets 5 to 10, which ends the round.
    const [a, b, c] = [lay(model, 1, ...ten(9)), lay(model, 2, ...ten(3)), lay(model, 3, ...ten(4).with(0, -4))];
    expect(model.compose()).toMatchObject({ boards: [a, b], highest: 10, raised: true, isRoundOver: true });
    expect([ids(a), ids(b), c.cards.length, model.curMaxNum]).toEqual([[10, 10], [4, 4], 10, 10]);
    expect(model.compose()).toBeUndefined();
  });

  it.each([
    [2, false],
    [1, true],
  ])('in a slot with %d free places elsewhere', (free, staysOpen) => {
    const model = game(1);
    // The slot's ten threes become two fours. They leave only if both find a place: with eight
    // cards here they fill the board and the slot closes, with nine they stay and it remains open.
    const full = lay(model, 1, ...ten(2).slice(free));
    const board = lay(model, 10001, ...ten(3));
    model.unlockVideoBroad(board);
    expect(model.compose()!.handedOver).toHaveLength(staysOpen ? 0 : 2);
    expect(model.isOpen(board)).toBe(staysOpen);
    expect(freePlaces(full)).toBe(staysOpen ? free : 0);
  });
});

test('a wash sorts the boards, turns all cards up and drops what is left over', () => {
  const model = game(4);
  lay(model, 1, ...ten(5));
  lay(model, 2, -5, -5, -5, 7, 7);
  lay(model, 3, ...ten(5));
  lay(model, 4, 1, 2, 7);
  const open = lay(model, 10001, 5);
  model.unlockVideoBroad(open);
  // Of 23 fives on the four boards, two full tens remain and three are dropped, as is the single
  // 1. The opened slot takes no part and keeps its five.
  expect(model.wash().map(ids)).toEqual([[7, 7, 7], ten(5), ten(5), [2]]);
  expect(ids(open)).toEqual([5]);
});

describe('a saved game', () => {
  it('goes on as it was', () => {
    const model = game(8, 4);
    model.curMaxNum = 12;
    model.newRound();
    model.unlockVideoBroad(model.boards.at(-1)!);
    // Through JSON and back, as a save would go, so nothing is shared with the first model. Only
    // boards that were unlocked stand in `openMap`.
    const saved = JSON.parse(JSON.stringify(model.getHistory()));
    const later = game(8);
    expect(later.resetHistory(saved)).toBe(true);
    expect(later.getHistory()).toEqual(saved);
    expect(saved.openMap).toEqual({ 10002: true });
  });

  // The last three rows each break one rule: a board the level does not have, an id below 1, and
  // eleven cards where ten fit.
  it.each([
    undefined,
    null,
    [],
    { curMaxNum: 'x', openMap: {}, boardMap: {} },
    { curMaxNum: 3, openMap: {}, boardMap: { 999: [] } },
    { curMaxNum: 3, openMap: {}, boardMap: { 1: [{ id: 0, h: 0 }] } },
    { curMaxNum: 3, openMap: {}, boardMap: { 1: Array(11).fill({ id: 1, h: 0 }) } },
  ])('that is damaged is refused: %j', (saved) => {
    expect(game(8).resetHistory(saved)).toBe(false);
  });
});
