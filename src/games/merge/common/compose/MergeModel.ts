import { Draws } from '../../../../core/services/Draws';
import type { Random } from '../../../../engine/random';
import {
  boardPlaces,
  canCompose,
  freePlaces,
  type MergeBoard,
  type MergeCard,
  PokerComposeBoardType,
  topId,
  topRun,
} from './boards';
import { type DealtCard, planDeal } from './deal';
import { type MergeHistory, readHistory } from './history';
import type { MergeRules } from './rules';
import { nextTargetIndex, progressTargets } from './targets';

/** A card that went from one board to another. */
export interface Flight {
  readonly card: MergeCard;
  readonly from: MergeBoard;
  readonly to: MergeBoard;
}

export interface Move {
  /** In the order in which they land: the deepest first. */
  readonly cards: MergeCard[];
  /** Cards of the source that turned face up. */
  readonly turned: MergeCard[];
  /** The source was a temporary slot, is empty now and has closed. */
  readonly closed: boolean;
}

export interface Composed {
  readonly boards: MergeBoard[];
  readonly highest: number;
  /** The new cards of temporary slots, which close with that. */
  readonly handedOver: Flight[];
  /** `highest` was never reached before. */
  readonly raised: boolean;
  /** It is one of the targets that stood before. */
  readonly isTarget: boolean;
  /** It is the last of them: the round is over, and `newRound` is due. */
  readonly isRoundOver: boolean;
}

/**
 * The rules and the state of the card-merge game and its tile twin. Every call changes the stacks at once and
 * tells what happened; showing it may take as long as it likes.
 */
export class MergeModel {
  static readonly superDeals = 10;

  curMaxNum = 1;
  /** Temporary slots by their id, level boards by the target that opened them. */
  openMap: Record<string, boolean> = {};
  superLeftTime = 0;
  isWatchVideo = false;
  readonly boards: readonly MergeBoard[];
  private readonly normalBoards: readonly MergeBoard[];
  private readonly levelBoards: readonly MergeBoard[];
  private readonly draws: Draws;
  private undoHistory: MergeHistory | null = null;

  constructor(
    private readonly rules: MergeRules,
    boards: readonly Pick<MergeBoard, 'boardId' | 'boardType'>[],
    random: Random,
  ) {
    this.boards = boards.map(({ boardId, boardType }) => ({ boardId, boardType, cards: [] }));
    this.normalBoards = this.boards.filter(({ boardType }) => boardType === PokerComposeBoardType.默认开启);
    this.levelBoards = this.boards.filter(({ boardType }) => boardType === PokerComposeBoardType.等级解锁);
    this.draws = new Draws(random);
  }

  getProgressNumList(): number[] {
    return progressTargets(this.curMaxNum);
  }

  getNextOpenIndex(): number {
    return nextTargetIndex(this.curMaxNum);
  }

  getNextOpenLevel(): number {
    return this.getProgressNumList().find((target) => target > this.curMaxNum) ?? this.curMaxNum + 1;
  }

  /** The value that a level board waits for; nothing for other boards. */
  targetOf(board: MergeBoard): number | undefined {
    const place = this.levelBoards.indexOf(board);
    return place < 0 ? undefined : this.getProgressNumList()[place];
  }

  isOpen(board: MergeBoard): boolean {
    return board.boardType === PokerComposeBoardType.默认开启 || !!this.openMap[this.targetOf(board) ?? board.boardId];
  }

  /** Takes part in deals and washes; temporary slots never do. */
  isPlayable(board: MergeBoard): boolean {
    return board.boardType !== PokerComposeBoardType.临时槽位 && this.isOpen(board);
  }

  /** On all playable boards; the wash is offered from 8 down. */
  get freePlaces(): number {
    return this.boards.reduce((sum, board) => sum + (this.isPlayable(board) ? freePlaces(board) : 0), 0);
  }

  /** The cards for the first look at the game. */
  layFirstCards(): void {
    for (const board of this.normalBoards.slice(0, 2)) board.cards = cardsOf(1, 5);
  }

  /** Empties and closes everything and lays out the cards of the next five targets. */
  newRound(): void {
    for (const board of this.boards) board.cards = [];
    this.openMap = {};
    const isLater = this.curMaxNum >= 10;
    const highest = Math.max(this.curMaxNum, 5) - 1;
    const draw = () => highest - 2 + this.draws.getWeight([33, 33, 19]);
    const boards = this.draws.newShuffle(this.normalBoards);
    const total = this.draws.getRandomNum(17, 21);
    boards.forEach((board, k) => {
      let count = Math.floor(total / boards.length) + (k < total % boards.length ? 1 : 0);
      let triple = 0;
      if (k < (isLater ? 3 : 4)) {
        triple = draw();
        board.cards.push(...cardsOf(triple, 3, isLater));
        count = Math.max(count, 4) - 3;
      }
      for (; count > 0; count--) {
        let id = draw();
        for (let tries = 0; id === triple && tries < 100; tries++) id = draw();
        board.cards.push(...cardsOf(id, 1));
        this.curMaxNum = Math.max(this.curMaxNum, id);
      }
    });
  }

  /** Back to the first cards of the present targets. */
  restart(): void {
    this.curMaxNum = this.getProgressNumList()[0] - 1;
    this.newRound();
  }

  /** May the lifted run of one board be laid on the other? A full board still takes the tap, and no card. */
  isFitting(from: MergeBoard, to: MergeBoard): boolean {
    return from !== to && (!to.cards.length || topId(to) === topId(from));
  }

  /** Moves as many cards of the top run as there are places. */
  move(from: MergeBoard, to: MergeBoard): Move {
    this.recordRevertHistory();
    const count = Math.min(freePlaces(to), topRun(from).length);
    const cards = from.cards.splice(from.cards.length - count);
    to.cards.push(...cards);
    const closed = count > 0 && !from.cards.length && from.boardType === PokerComposeBoardType.临时槽位;
    if (closed) this.openMap[from.boardId] = false;
    return { cards, turned: reveal(from), closed };
  }

  /** Nothing when no playable board has a free place. */
  deal(): DealtCard[] | undefined {
    const deal = planDeal(
      {
        boards: this.boards,
        isOpen: (board) => this.isOpen(board),
        curMaxNum: this.curMaxNum,
        isSuper: this.superLeftTime > 0,
        isWatchVideo: this.isWatchVideo,
      },
      this.rules,
      this.draws,
    );
    if (!deal) return undefined;
    this.recordRevertHistory();
    for (const { board, id, hidden } of deal.cards) {
      board.cards.push({ id, hidden });
      this.curMaxNum = Math.max(this.curMaxNum, id);
    }
    this.isWatchVideo = deal.isWatchVideo;
    this.superLeftTime = Math.max(0, this.superLeftTime - 1);
    return deal.cards;
  }

  startSuper(): void {
    this.superLeftTime = MergeModel.superDeals;
  }

  /** Every board of ten equal cards makes two of the next value. Nothing when there is none. */
  compose(): Composed | undefined {
    const boards = this.boards.filter(canCompose);
    if (!boards.length) return undefined;
    this.clearRevertHistory();
    for (const board of boards) board.cards = cardsOf(topId(board) + 1, 2);
    const highest = Math.max(...boards.map(topId));
    const handedOver = this.emptySlots(boards);
    const targets = this.getProgressNumList();
    const raised = highest > this.curMaxNum;
    if (raised) this.curMaxNum = highest;
    return {
      boards,
      highest,
      handedOver,
      raised,
      isTarget: raised && targets.includes(highest),
      isRoundOver: raised && highest === targets.at(-1),
    };
  }

  /** Temporary slots that composed hand their two new cards to the first free places, and close. */
  private emptySlots(composed: MergeBoard[]): Flight[] {
    const slots = composed.filter(({ boardType }) => boardType === PokerComposeBoardType.临时槽位);
    if (!slots.length) return [];
    const places = this.boards
      .filter((board) => this.isPlayable(board))
      .flatMap((board) => Array<MergeBoard>(Math.max(0, freePlaces(board))).fill(board));
    const flights: Flight[] = [];
    for (const from of slots) {
      if (places.length < 2) break;
      for (const to of places.splice(0, 2)) {
        const card = from.cards.pop()!;
        to.cards.push(card);
        flights.push({ card, from, to });
      }
      this.openMap[from.boardId] = false;
    }
    return flights;
  }

  /** A tap on a closed level board; false while its target has not been reached. */
  unlockLevelBroad(board: MergeBoard): boolean {
    const target = this.targetOf(board)!;
    if (this.curMaxNum < target) return false;
    this.openMap[target] = true;
    return true;
  }

  unlockVideoBroad(board: MergeBoard): void {
    this.openMap[board.boardId] = true;
    this.isWatchVideo = true;
  }

  /**
   * Sorts all playable boards by value, the highest first, ten to a board. What does not fill another board is
   * thrown away, and so is what finds none. Answers the boards that received cards.
   */
  wash(): MergeBoard[] {
    this.clearRevertHistory();
    this.isWatchVideo = true;
    const boards = this.boards.filter((board) => this.isPlayable(board));
    const washed = boards.flatMap((board) => board.cards.splice(0).reverse());
    const filled: MergeBoard[] = [];
    for (const id of [...new Set(washed.map((card) => card.id))].sort((a, b) => b - a)) {
      const cards = washed.filter((card) => card.id === id);
      if (cards.length > boardPlaces) cards.length -= cards.length % boardPlaces;
      for (const card of cards) card.hidden = false;
      while (cards.length && filled.length < boards.length) {
        const board = boards[filled.length];
        board.cards = cards.splice(0, boardPlaces);
        filled.push(board);
      }
    }
    return filled;
  }

  /** Takes all cards off one board. A slot stays open. */
  clear(board: MergeBoard): void {
    board.cards = [];
  }

  get canClear(): boolean {
    return this.boards.some(({ cards }) => cards.length);
  }

  get canRevert(): boolean {
    return !!this.undoHistory;
  }

  recordRevertHistory(): void {
    // The open places go along as they are, not as a copy: what is opened later stays open after an undo.
    this.undoHistory = { ...this.getHistory(), openMap: this.openMap };
  }

  clearRevertHistory(): void {
    this.undoHistory = null;
  }

  resetRevertHistory(): boolean {
    if (!this.undoHistory) return false;
    this.takeHistory(this.undoHistory);
    this.undoHistory = null;
    return true;
  }

  /** What the save keeps. */
  getHistory(): MergeHistory {
    return {
      curMaxNum: this.curMaxNum,
      openMap: { ...this.openMap },
      boardMap: Object.fromEntries(
        this.boards.map(({ boardId, cards }) => [boardId, cards.map(({ id, hidden }) => ({ id, h: hidden ? 1 : 0 }))]),
      ),
    };
  }

  /** Goes on from a save. False when it holds nothing usable; the caller then deals a new round. */
  resetHistory(saved: unknown): boolean {
    const history = readHistory(saved, this.boards);
    if (history) this.takeHistory(history);
    return !!history;
  }

  private takeHistory({ curMaxNum, openMap, boardMap }: MergeHistory): void {
    this.curMaxNum = curMaxNum;
    this.openMap = openMap;
    for (const board of this.boards) {
      board.cards = (boardMap[board.boardId] ?? []).map(({ id, h }) => ({ id, hidden: h === 1 }));
    }
  }
}

const cardsOf = (id: number, count: number, hidden = false): MergeCard[] =>
  Array.from({ length: count }, () => ({ id, hidden }));

/** Turns the face-down cards on top face up, on boards of three cards or more. */
function reveal({ cards }: MergeBoard): MergeCard[] {
  if (cards.length < 3) return [];
  const turned = cards.slice(cards.findLastIndex(({ hidden }) => !hidden) + 1).reverse();
  for (const card of turned) card.hidden = false;
  return turned;
}
