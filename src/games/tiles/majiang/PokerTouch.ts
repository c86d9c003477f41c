/*
 * Reads the leading finger on the board and turns what it does into pairs to remove. A touch runs
 * from onStart, which picks the held tile, through onMove, which slides the drawn tiles and counts
 * whole cells, to onEnd, which commits a push that makes a pair, treats the touch as a tap or puts
 * the tiles back. The map holds the old positions until onEnd commits, so dropping the held tile
 * and redrawing undoes a push. The selection, selectPoker with maskPokerList, outlives a touch and
 * bars pushes while it is open.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, TouchEvent } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { obstacle } from './modes';
import { down, left, type Move, type MoveInfo, type Poker, type PokerMap, right, up, type Way } from './PokerMap';
import type { PokerView } from './PokerView';

interface Board {
  readonly pokerMap: PokerMap;
  readonly view: PokerView;
  readonly isShuffling: boolean;
  onTouchBegan(): void;
  onTouchEnded(): void;
  removePair(pair: readonly Poker[]): void;
}

interface Held {
  poker: Poker;
  /** Chosen once a touch. */
  way?: Way;
  /**
   * Stays undefined while the finger is within the slack and also when the tiles cannot move that
   * way; onEnd treats both as a tap.
   */
  info?: MoveInfo;
  /** How many whole cells the tiles have been pushed. */
  steps: number;
}

/** A finger that has gone no further than this taps. */
const slack = 10;

/** Turns one finger's taps and pushes into pairs. */
export class PokerTouch {
  /** The tapped tile that has several partners. */
  selectPoker?: Poker;
  /** The tiles offered for it. */
  maskPokerList: Poker[] = [];
  private held?: Held;
  private readonly finger = new FirstFinger();

  constructor(private readonly board: Board) {}

  registTouch(touchBg: Node): void {
    touchBg.passTouches = true;
    const handlers = { start: this.onStart, move: this.onMove, end: this.onEnd, cancel: this.onEnd };
    for (const type of ['start', 'move', 'end', 'cancel'] as const)
      touchBg.on(type, (event) => this.finger.leads(event) && handlers[type].call(this, event), this);
  }

  /** The held tiles slip from the finger. */
  drop(): void {
    this.held = undefined;
    this.board.view.redraw();
  }
  /** After a shuffle none of the offered tiles may have a partner, and then no tap could close the selection. */
  closeDeadSelection(): void {
    if (!this.maskPokerList.some((poker) => this.board.pokerMap.getDirectSamePoker(poker).length)) this.hideMask();
  }

  /** With a selection open only the offered tiles answer. */
  offeredPair(): Move | undefined {
    for (const poker of this.maskPokerList) {
      const partners = this.board.pokerMap.getDirectSamePoker(poker);
      const partner = partners.find((one) => one === this.selectPoker) ?? partners[0];
      if (partner) return { removeList: [poker, partner] };
    }
    return undefined;
  }

  private onStart({ location }: TouchEvent): void {
    const { board } = this;
    if (board.isShuffling) return;
    this.drop();
    board.onTouchBegan();
    const poker = board.pokerMap.at(...board.view.cellAt(location));
    if (!poker || poker.id === obstacle) return;
    this.held = { poker, steps: 0 };
    PlaySoundMgr.playSound('点击');
  }

  private onMove({ location, startLocation }: TouchEvent): void {
    const { held } = this;
    const { pokerMap, view } = this.board;
    // While a selection is open no direction is chosen, so even a long stroke ends as a tap.
    if (!held || this.selectPoker) return;
    const [dx, dy] = [location.x - startLocation.x, location.y - startLocation.y];
    if (!held.way && Math.max(Math.abs(dx), Math.abs(dy)) > slack) {
      if (Math.abs(dx) > Math.abs(dy)) held.way = dx > 0 ? right : left;
      else held.way = dy > 0 ? up : down;
      held.info = pokerMap.getMovePokerInfo(held.poker, held.way);
    }
    const { info } = held;
    if (!info) return;
    const [from, to] = [startLocation, location].map((point) => view.pokerRoot.toLocal(point));
    const [across, upward] = info.way;
    // One of the two terms is zero, so this is the way gone in cells, negative when the finger
    // turns back. Pushing left by 93 with tiles 62 wide gives (-1 × -93) / 62 = 1.5; with two
    // empty cells ahead, rounding -1.5 then yields 1 step, while the same stroke to the right
    // yields 2.
    const far = (across * (to.x - from.x)) / view.pokerWidth + (upward * (to.y - from.y)) / view.pokerHeight;
    const cells = Math.min(Math.max(far, 0), info.emptyNum);
    view.slide(info, cells);
    // Half a cell counts to the right and upwards, but not the other way.
    const steps = Math.abs(Math.round((across + upward) * cells));
    if (steps === held.steps) return;
    held.steps = steps;
    PlaySoundMgr.playSound('点击');
    view.backFind(info, steps);
  }

  private onEnd({ interrupted }: TouchEvent): void {
    const { held, board } = this;
    board.onTouchEnded();
    if (interrupted) {
      this.drop();
      return;
    }
    const move = held?.info && board.pokerMap.getMoveDisappearInfo(held.info, held.steps);
    // The map has to move before drop redraws, or the tiles would jump back to the cells they were
    // pushed from.
    if (move?.push) board.pokerMap.push(move.push.info, move.push.steps);
    this.drop();
    if (move) board.removePair(move.removeList);
    else if (held && !held.info) this.tap(held.poker);
    else if (held?.steps) board.view.refuse(held.poker);
  }

  private tap(poker: Poker): void {
    const { selectPoker, board } = this;
    const partners = board.pokerMap.getDirectSamePoker(poker);
    if (selectPoker && !this.maskPokerList.includes(poker)) return;
    if (!partners.length) {
      board.view.refuse(poker);
      return;
    }
    // This clears this.selectPoker, so the lines below compare with the copy taken at the start.
    this.hideMask();
    if (selectPoker && partners.includes(selectPoker)) board.removePair([poker, selectPoker]);
    else if (partners.length === 1) board.removePair([poker, partners[0]]);
    else this.showMask(poker, partners);
  }

  private showMask(poker: Poker, partners: Poker[]): void {
    this.selectPoker = poker;
    this.maskPokerList = partners.map((partner) => this.board.pokerMap.chainEnd(partner));
    this.board.view.highlight(this.maskPokerList, true);
  }
  private hideMask(): void {
    this.selectPoker = undefined;
    // splice empties the list in place and hands the old tiles on, so that just those stop
    // breathing.
    this.board.view.highlight(this.maskPokerList.splice(0), false);
  }
}
