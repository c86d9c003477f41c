/*
 * Keeps one pile of cards and decides what may be lifted from it, what may land on it and when a
 * full run leaves. Dealt, dropped and returned cards all enter through holdOnCards, which
 * reparents them, lays them out, starts their glide and then looks for a full run. Cards leave
 * through removeTopCards, so the card list is up to date before any animation ends. Progress is
 * reported to the game through App events.
 */
import { App } from '../../../core/app/App';
import { assign, Component, type Node, type Point, stopTweens, tween } from '../../../engine';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { cardNode, glideTime, SpiderCardCard } from './SpiderCardCard';
import { fits, fullRun, type SpiderCardCardInfo, SpiderCardEvent } from './SpiderCardDef';

/** A pile of cards, fanned downwards from its node's origin. Lists of cards begin at the bottom of the pile. */
export class SpiderCardColumn extends Component {
  spacingY = 60;
  cardWidth = 100;
  cards: readonly SpiderCardCardInfo[] = [];
  /** Where completed runs fly to. */
  web!: Node;
  cardComs: SpiderCardCard[] = [];

  get isLock(): boolean {
    // The state lives in the lock picture itself: a column built without one counts as open, and
    // setting it there does nothing.
    return this.node.child('lock')?.active ?? false;
  }
  set isLock(isLock: boolean) {
    const lock = this.node.child('lock');
    if (lock) lock.active = isLock;
  }

  override start(): void {
    this.createCards();
  }

  hitTest(point: Point): boolean {
    return this.node.holds(point);
  }
  getCardPosY(place: number): number {
    // The first term is half the height of a card, so the top edge of the first card touches the
    // node's origin. With a width of 90 and a spacing of 50, places 0 and 2 lie at -60 and -160.
    return (-this.cardWidth * 2) / 3 - place * this.spacingY;
  }
  getTopCard(): SpiderCardCard | undefined {
    return this.cardComs.at(-1);
  }

  /** How many cards on top lie open, in one suit and unbroken order. */
  get runLength(): number {
    // Counted from the top down to the first card that is closed or doesn't fit. Open 9, 8, 7 of
    // one suit on a closed card gives 3; a closed top card gives 0.
    const cards = this.cardComs.toReversed();
    const end = cards.findIndex((card, i) => card.isBack || (i > 0 && !fits(cards[i - 1], card)));
    return end < 0 ? cards.length : end;
  }
  getMaxCanDragInfo(): { bottom: number; top: number } | undefined {
    const top = this.getTopCard()?.num;
    // Numbers, not places: a top card 5 with a run of three gives top 5 and bottom 7.
    return top === undefined ? undefined : { top, bottom: top + this.runLength - 1 };
  }

  /** Takes the run from the touched card on. A touch elsewhere takes all of it, if something else lies beneath. */
  getDragCards(point: Point): SpiderCardCard[] {
    const { runLength, cardComs } = this;
    // Cards overlap, so the topmost is asked first. The index counts from the top: a hit at 2
    // lifts three cards.
    const hit = cardComs
      .toReversed()
      .slice(0, runLength)
      .findIndex((card) => card.hitTest(point));
    if (hit >= 0) return this.removeTopCards(hit + 1);
    return runLength < cardComs.length ? this.removeTopCards(runLength) : [];
  }
  removeTopCards(count: number): SpiderCardCard[] {
    // The count must not exceed the pile, or the start turns negative and counts from the end. The
    // cards come back in pile order, the lowest first.
    return this.cardComs.splice(this.cardComs.length - count);
  }

  canHoldOn(card: SpiderCardCardInfo): boolean {
    const top = this.getTopCard();
    return !top || (!top.isBack && fits(card, top));
  }
  holdOnCards(cards: readonly SpiderCardCard[]): void {
    // Read before the cards change parents, as this is where each glide begins. Newly made cards
    // have no parent yet and simply appear in place.
    const starts = cards.map(({ node }) => node.parent && node.worldPlace);
    for (const card of cards) {
      this.node.add(card.node);
      this.cardComs.push(card);
    }
    // Before the glides, which set a picture's world place relative to where its node now lies.
    this.placeCards();
    for (const [i, start] of starts.entries()) if (start) cards[i].glideFrom(start);
    this.raise(glideTime);
    this.checkElimination();
  }
  /** Over its neighbours, for as long as its cards fly. */
  private raise(seconds: number): void {
    // An earlier raise would otherwise drop the column back while newer cards still fly.
    stopTweens(this.node);
    tween(this.node).set({ zIndex: 1 }).delay(seconds).set({ zIndex: 0 }).start();
  }
  placeCards(): void {
    for (const [i, { node }] of this.cardComs.entries()) assign(node, { x: 0, y: this.getCardPosY(i) });
  }

  refreshTopBack(): void {
    const top = this.getTopCard();
    if (top) top.isBack = false;
  }
  canOpen(): boolean {
    return this.cardComs.some((card) => card.isBack);
  }
  hitCard(point: Point): boolean {
    return this.cardComs.some((card) => card.hitTest(point));
  }
  openAllCards(): void {
    for (const card of this.cardComs) card.isBack = false;
  }

  hitUnlock(point: Point): void {
    if (!this.node.child('bg')!.holds(point)) return;
    QuonSDKMgr.showVideo(() => {
      this.isLock = false;
    });
  }

  private createCards(): void {
    if (!this.cards.length) return;
    // The cards are still face down here, so the run length is 0 and dealing can't set off an
    // elimination. Only then is the top one turned.
    this.holdOnCards(this.cards.map((info) => cardNode(info, this.cardWidth).get(SpiderCardCard)!));
    this.refreshTopBack();
    App.inst.dispatchEventWith(SpiderCardEvent.CreateCradComplete);
  }

  private checkElimination(): void {
    if (this.runLength === fullRun) this.eliminate();
  }

  private eliminate(): void {
    App.inst.dispatchEventWith(SpiderCardEvent.SpiderCardEliminate);
    // Each card reports its own landing; the thirteenth brings this to 0 and ends the elimination.
    let flying = fullRun;
    const onGone = () => {
      if (--flying) return;
      App.inst.dispatchEventWith(SpiderCardEvent.SpiderCardEliminateSuc);
      this.refreshTopBack();
    };
    // The ace leaves at once and the king last, after 1.2 seconds.
    for (const card of this.removeTopCards(fullRun))
      card.showEliminate(0.1 * (card.num - 1), this.web.worldPlace, onGone);
    // Replaces the shorter raise from holdOnCards and lasts until the king has landed, 1.5 seconds
    // in all.
    this.raise(0.1 * (fullRun - 1) + 0.3);
  }
}
