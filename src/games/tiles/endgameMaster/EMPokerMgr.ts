/*
 * Deals one hand onto the table, lets the player mark cards by tap or swipe, and hands a chosen
 * play or a pass over as an event. A level uses it twice; both instances hear the call for the
 * next move, and the one whose isAI matches it answers. The computer's hand then asks EMAiLogic
 * for cards after a delay, while the player's shows the buttons and waits for a click. Whether a
 * play obeys the rules is not decided here: the answer comes back through the callbacks in the
 * move. For the player canTouch is down from a click until a refusal or the next call.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { ease, type Figure, type Point, type TouchEvent, tween } from '../../../engine';
import { playInTurn } from '../../../kits/actors/playInTurn';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import { EMAiLogic } from './EMAiLogic';
import { EMEventDef, type OptionRequest, type PokerMove } from './EMDef';
import { EMPoker, getPokerValues, pokerNode } from './EMPoker';
import { EMPokerLogic } from './EMPokerLogic';

/** A hand of cards, its node's children: the player's, which follows touches, or the computer's. */
export class EMPokerMgr extends TouchBase {
  pokerScale = 1;
  isAI = false;
  aiDelayPutTime = 1;
  handCards: readonly string[] = [];
  character!: Figure;
  /** From one card to the next. */
  pitch = 70;
  canTouch = false;

  /** Marked by the touch in progress; the first is where it began. */
  private selectPokers: EMPoker[] = [];
  /** The card that was tapped last. */
  private tapped?: EMPoker;
  private readonly taps = new OneTap();
  private laidOut = 0;

  get cards(): EMPoker[] {
    return this.node.all(EMPoker);
  }

  override onLoad(): void {
    if (!this.isAI) {
      // Only the player's hand runs TouchBase's own loading and hears the buttons; canTouch stays
      // false for the computer's.
      super.onLoad();
      this.listenTo(App.inst, EMEventDef.ClickOptionBtn, this.onClickOptionBtn);
      this.canTouch = true;
    }
    this.listenTo(App.inst, EMEventDef.CallPlayerPutPoker, this.onCall);
    this.listenTo(App.inst, EventDef.GameOver, this.playResultAni);
    this.listenTo(App.inst, EventDef.GameLevelDepResLoadFinish, this.initHandCards);
  }

  /** Fans the cards out, and closes the gaps of played ones. */
  override lateUpdate(): void {
    const { children } = this.node;
    // Goes on when the number of children has changed, so also after the deal. With 7 cards and a
    // pitch of 70 the middle one goes to 0 and the outer ones to -210 and 210.
    if (children.length === this.laidOut) return;
    this.laidOut = children.length;
    for (const [i, card] of children.entries())
      tween(card)
        .to(0.2, { x: (i - (children.length - 1) / 2) * this.pitch }, ease.quadOut)
        .start();
  }

  getAllPoker(): number[] {
    return getPokerValues(this.cards);
  }
  getSelectedPokers(): EMPoker[] {
    return this.cards.filter((card) => card.isSelect);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.canTouch) {
      if (this.cardAt(event.location)) notYet(event.location);
      return;
    }
    super.onTouchStart(event);
    this.selectPokers = [];
    this.mark(event.location);
  }
  override onTouchMove({ location }: TouchEvent): void {
    if (this.canTouch) this.mark(location);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // Unmarks before the early return, so that no mask stays on a card when the touch was
    // interrupted.
    const marked = this.unmark();
    if (!this.canTouch || event.interrupted) return;
    const last = this.tapped;
    this.tapped = marked.length === 1 ? marked[0] : undefined;
    // The next card may begin close by.
    if (this.taps.repeatsChoice(event, last?.isSelect === true && last === this.tapped)) return;
    for (const card of marked) card.setSelect();
    App.inst.dispatchEventWith(EMEventDef.ShowBtn, this.getSelectedPokers().length > 0);
  }

  private cardAt(point: Point): EMPoker | undefined {
    // Where cards overlap, the later child wins.
    return this.cards.findLast((card) => card.node.holds(point));
  }
  /** A finger that turns back lets go of the cards beyond it. */
  private mark(point: Point): void {
    const under = this.cardAt(point);
    if (!under) return;
    if (!this.selectPokers.includes(under)) this.selectPokers.push(under);
    // Distance is measured from the first card. From x 0 out to 210 and back to 140, the card at
    // 210 is dropped, as 210 exceeds 140.
    const origin = this.selectPokers[0].node.x;
    const reach = (card: EMPoker) => Math.abs(card.node.x - origin);
    this.selectPokers = this.selectPokers.filter((card) => reach(card) <= reach(under));
    for (const card of this.cards) card.setTouchMask(this.selectPokers.includes(card));
  }
  private unmark(): EMPoker[] {
    for (const card of this.selectPokers) card.setTouchMask(false);
    return this.selectPokers.splice(0);
  }

  private initHandCards(): void {
    for (const code of this.handCards) this.node.add(pokerNode(code, this.pokerScale));
  }

  private onCall({ data: isAiNext }: Event<boolean>): void {
    if (isAiNext !== this.isAI) return;
    if (this.isAI)
      this.scheduleOnce(() => EMAiLogic.selectPokers(this.cards, () => this.playChupai()), this.aiDelayPutTime);
    else {
      App.inst.dispatchEventWith(EMEventDef.SetOptionBtnsVisible, true);
      this.canTouch = true;
    }
  }

  private onClickOptionBtn({ data: { put, type, suc, fail } }: Event<OptionRequest>): void {
    // A second finger may still lie on the cards.
    this.unmark();
    const selected = this.getSelectedPokers();
    // An empty play is turned down before canTouch falls, so the player can go on choosing.
    if (put && !selected.length) {
      EMPokerLogic.inst.showNoRuleTip('没有选择牌');
      return;
    }
    this.canTouch = false;
    // A pass empties the list, so the move carries no cards and lastPokerNum is the full hand;
    // playing 2 of 7 leaves 5.
    if (!put) for (const card of selected.splice(0)) card.reset();
    const move: PokerMove = {
      isAi: false,
      pokerValue: getPokerValues(selected),
      pokerNodes: selected.map((card) => card.node),
      lastPokerNum: this.cards.length - selected.length,
      type,
    };
    if (put) {
      move.callback = () => {
        suc?.();
        this.playChupai();
      };
      // A refusal opens the hand again; after an accepted play it stays shut until onCall.
      move.noruleCallback = () => {
        this.canTouch = true;
        fail?.();
      };
    }
    App.inst.dispatchEventWith(EMEventDef.PlayerPutPoker, move);
  }

  private playChupai(): void {
    playInTurn(this.character, ['chupai', 'daiji2']);
  }
  private playResultAni({ data: hasPlayerWon }: Event<boolean>): void {
    // For the computer's hand the result is turned round: a player's win gives true !== true,
    // hence 'shibai'.
    this.character.play(hasPlayerWon !== this.isAI ? 'shengli' : 'shibai', true);
  }
}
