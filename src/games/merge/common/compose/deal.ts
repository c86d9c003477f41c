import type { Draws } from '../../../../core/services/Draws';
import { boardPlaces, freePlaces, type MergeBoard, PokerComposeBoardType, topId } from './boards';
import type { MergeRules } from './rules';
import { nextTargetIndex, progressTargets } from './targets';

interface DealState {
  /** In the order in which they stand in the level. */
  readonly boards: readonly MergeBoard[];
  readonly isOpen: (board: MergeBoard) => boolean;
  readonly curMaxNum: number;
  /** While a super deal lasts, only one value is dealt. */
  readonly isSuper: boolean;
  /** The last wash or opened slot still makes the next large deal smaller. */
  readonly isWatchVideo: boolean;
}

interface Group {
  id: number;
  count: number;
}

interface BoardPlan {
  readonly board: MergeBoard;
  /** From the bottom up. */
  readonly groups: Group[];
}

export interface DealtCard {
  readonly board: MergeBoard;
  readonly id: number;
  readonly hidden: boolean;
}

export interface Deal {
  /** In the order in which they fly, board by board and from the bottom up. */
  readonly cards: DealtCard[];
  readonly isWatchVideo: boolean;
}

/** A deduction for a watched video, and the smallest budget that bears it. */
const watched = { cards: 7, from: 10 };
const mostOnOneBoard = 6;
const halfEmpty = 0.61;

/** What the next deal brings; nothing when no board has a free place. Changes none of what it is given. */
export function planDeal(state: DealState, rules: MergeRules, draws: Draws): Deal | undefined {
  const free = state.boards.filter(
    (board) => board.boardType !== PokerComposeBoardType.临时槽位 && state.isOpen(board) && freePlaces(board) > 0,
  );
  if (!free.length) return undefined;
  const next = nextTargetIndex(state.curMaxNum);
  const drawId = idDraw(state, free, rules.topBonus[next], draws);

  // The fullest board gets nothing.
  const kept = free.toSorted((a, b) => freePlaces(b) - freePlaces(a)).slice(0, Math.max(free.length - 1, 1));
  draws.shuffle(kept);
  const budget = dealBudget(state, rules, free, kept, next, draws);

  let lastId = 0;
  const planBoard = ({ board, count }: Share): BoardPlan => {
    const groups = planGroups(count, rules.groupWeights[next], draws, (other) => {
      let id = drawId();
      for (let tries = 0; other && id === lastId && tries < 500; tries++) id = drawId();
      lastId = id;
      return id;
    });
    return { board, groups };
  };
  const shares = budget.single ? [{ board: kept[0], count: freePlaces(kept[0]) }] : shareOut(kept, budget.cards);
  const plans = shares.map(planBoard);
  easeIn(plans, budget.forced, state, draws);

  const cards = plans.flatMap(({ board, groups }) =>
    groups.flatMap(({ id, count }, i) => {
      const hidden = state.curMaxNum >= 10 && i < groups.length - 1 && count % 3 === 0;
      return Array.from({ length: count }, () => ({ board, id, hidden }));
    }),
  );
  return { cards, isWatchVideo: budget.isWatchVideo };
}

/** The highest value that is dealt. */
const topOf = (curMaxNum: number) => Math.max(curMaxNum, 5) - 1;

/** Draws ids around the player's level: those that already lie on the free boards come more often. */
function idDraw(state: DealState, free: MergeBoard[], topBonus: number, draws: Draws): () => number {
  const top = topOf(state.curMaxNum);
  const lowest = top < 9 ? 1 : Math.max(1, progressTargets(state.curMaxNum)[0] - 4);
  if (state.isSuper) return () => lowest + 2;
  const lying = free.flatMap(({ cards }) => cards.map(({ id }) => id));
  const ids = Array.from({ length: top - lowest + 1 }, (_, i) => lowest + i);
  const weights = ids.map((id) => {
    const share = lying.filter((other) => other === id).length / (boardPlaces * free.length);
    const chance = 1 / ids.length + share + draws.getRandomNum(-15, 10) / 100;
    return Math.floor(100 * (id === top ? Math.max(0, chance + topBonus) : chance));
  });
  return () => ids[draws.getWeight(weights)];
}

interface Budget {
  cards: number;
  /** Too little room to share out: one board is filled up. */
  single: boolean;
  /** How many plans have to fit onto cards in play. */
  forced: number;
  isWatchVideo: boolean;
}

function dealBudget(
  state: DealState,
  rules: MergeRules,
  free: MergeBoard[],
  kept: MergeBoard[],
  next: number,
  draws: Draws,
): Budget {
  const places = kept.reduce((sum, board) => sum + freePlaces(board), 0);
  const large = next >= rules.largeDealsFrom;
  let cards = 0;
  let single = false;
  if (kept.length > 2) {
    cards = Math.floor(2.55 * Math.floor(places / kept.length)) + (large ? draws.getRandomNum(3, 7) : 0);
  } else if (places >= 8) {
    cards = Math.floor(places / 1.2) + draws.getRandomNum(4, 6);
  } else single = true;

  let forced = kept.length > 2 ? 2 : 0;
  const lying = free.reduce((sum, board) => sum + board.cards.length, 0);
  if (lying / (boardPlaces * free.length) <= halfEmpty) {
    if (large) {
      cards += draws.getRandomNum(15, 28);
      forced = 3;
    } else if (rules.bonusBefore && next === rules.largeDealsFrom - 1) {
      cards += draws.getRandomNum(...rules.bonusBefore);
    }
  }
  if (!state.isWatchVideo || cards < watched.from) return { cards, single, forced, isWatchVideo: state.isWatchVideo };
  return { cards: cards - watched.cards, single, forced, isWatchVideo: false };
}

interface Share {
  board: MergeBoard;
  count: number;
}

/** Empty boards first, then the others, both from the end of the list. */
function shareOut(kept: MergeBoard[], budget: number): Share[] {
  const shares: Share[] = [];
  const left = [...kept];
  let places = kept.reduce((sum, board) => sum + freePlaces(board), 0);
  let cards = budget;
  const give = (board: MergeBoard, count: number) => {
    cards -= count;
    if (count <= 0) return;
    shares.push({ board, count });
    left.splice(left.indexOf(board), 1);
  };
  for (const board of kept.toReversed().filter((board) => freePlaces(board) >= boardPlaces)) {
    const count = Math.min(mostOnOneBoard, cards);
    places -= count;
    give(board, count);
  }
  for (const board of left.toReversed()) {
    const even = Math.max(1, Math.floor(cards / left.length));
    const wanted = even + (freePlaces(board) / places <= 0.55 ? 5 : 0);
    give(board, Math.min(wanted, mostOnOneBoard, cards, freePlaces(board)));
    if (cards <= 0) break;
  }
  return shares;
}

/** Splits a board's cards into groups of equal ids. `draw(true)` avoids the id drawn before. */
function planGroups(
  cards: number,
  weights: readonly number[],
  draws: Draws,
  draw: (other: boolean) => number,
): Group[] {
  let left = cards;
  let count = draws.getWeight(weights.slice(0, cards)) + 1;
  const groups: Group[] = [];
  const tripleFrom = [Infinity, 3, 5, 6][count - 1];
  if (cards >= tripleFrom && draws.getRandomNum(1, 100) <= 50) {
    groups.push({ id: draw(false), count: 3 });
    left -= 3;
    count--;
  }
  const singles: Group[] = [];
  for (; count > 0 && left > 0; count--, left--) singles.push({ id: draw(true), count: 1 });
  for (; left > 0; left--) draws.getRandomFromArr(singles)!.count++;
  return [...groups, ...singles];
}

/** Sees to it that enough plans end in a card that can be moved on: changes the last groups of some others. */
function easeIn(plans: BoardPlan[], forced: number, state: DealState, draws: Draws): void {
  if (!forced) return;
  const others = state.boards.filter((board) => state.isOpen(board) && !plans.some((plan) => plan.board === board));
  const stuck = plans.filter(({ groups }) => {
    const last = groups.at(-1)!;
    return !others.some((board) => {
      if (!board.cards.length) return true;
      const mixed = board.cards.every(({ id }, i) => id !== board.cards[i + 1]?.id);
      return topId(board) === last.id && (freePlaces(board) >= last.count || mixed);
    });
  });
  const missing = forced - (plans.length - stuck.length);
  if (missing <= 0) return;
  for (const { groups } of draws.shuffle(stuck).slice(0, missing)) {
    const board = draws
      .newShuffle(others)
      .find((other) => other.cards.length && freePlaces(other) && topId(other) <= topOf(state.curMaxNum));
    if (!board) continue;
    const last = groups.at(-1)!;
    const below = groups.at(-2);
    if (below?.id === topId(board)) below.id = last.id;
    last.id = topId(board);
    last.count = Math.min(last.count, freePlaces(board));
  }
}
