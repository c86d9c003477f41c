/*
 * Runs a round of sanding and selling. The first tap on the item starts it; each sanding then
 * takes a layer off the item and its copy together, and lets the words, the price and the two
 * choices follow on timers. Selling, or sanding the last layer away, sends the app's GameOver
 * event, and the same class hears it and closes the round.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Figure, type Label, type Node, type TouchEvent, tween } from '../../../engine';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';
import { sayWish } from '../../../kits/screen/nudge';
import type { SaleHighPriceItem, SaleHighPriceStepInfo } from './SaleHighPriceItem';

/** An item is sanded layer by layer, and must be sold when it is worth the most. */
export class SaleHighPriceGameLogic extends GameLogicBase {
  /**
   * This and the fields below are filled from outside, and must be set before `start` shows the
   * opening words and price.
   */
  item!: SaleHighPriceItem;
  itemCopy!: SaleHighPriceItem;
  anim!: Figure;
  priceLabel!: Label;
  startTalkDesc = '';
  startPriceStr = '';
  startAnimName = '';
  /**
   * The number of sandings after which a sale wins.
   */
  sucIndex = 3;

  /**
   * True until the first tap on the item, after which tapping it does nothing more.
   */
  isFirst = true;
  curInfo?: SaleHighPriceStepInfo;

  override onLoad(): void {
    super.onLoad();
    this.offerChoice(false);
    this.part('effect').active = false;
  }
  override onEnable(): void {
    const touch = this.part('touch');
    this.listenTo(touch, 'end', this.touchEnd);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    this.showTalk(this.startTalkDesc);
    this.priceLabel.text = this.startPriceStr;
    this.anim.play(this.startAnimName, true);
  }

  touchEnd(touch: TouchEvent): void {
    const { node } = this.item;
    // A touch that moved too far is no tap; if it began on the item before the first sanding, the
    // player is told to tap.
    if (touch.strayed <= tremor) this.onClick(touch);
    else if (this.isFirst && node.holds(touch.startLocation)) sayWish(node, '点一下');
  }
  onClick({ location }: TouchEvent): void {
    if (!this.isFirst || !this.item.node.holds(location)) return;
    this.isFirst = false;
    const tip = this.node.child('tip');
    if (tip) tip.active = false;
    this.clean();
  }

  clean(): void {
    PlaySoundMgr.playSound('砂纸');
    // Must be read before the item is cleaned, since that moves `nextIndex` on to the next step.
    const step = this.item.getSegmentInfo();
    this.curInfo = step;
    // The choices stay shut for the 3 seconds that the timers below need, so that sandings cannot
    // overlap.
    this.offerChoice(false);
    this.part('talk').active = false;
    const isLast = this.item.clean();
    this.itemCopy.clean();
    const effect = this.part('effect');
    effect.worldPlace = step.segment.worldPlace;
    effect.active = true;
    effect.first(Figure)!.play('animation');
    this.scheduleOnce(() => {
      this.anim.play(step.animName, true);
      this.showTalk(step.talk);
      effect.active = false;
    }, 1);
    this.scheduleOnce(() => this.showPrice(step.price), 2);
    // With the last layer gone there is nothing left to sell, and the round is lost.
    this.scheduleOnce(() => (isLast ? this.report(false) : this.offerChoice(true)), 3);
  }
  sale(): void {
    this.showTalk(this.curInfo!.saleTalk);
    this.offerChoice(false);
    // `nextIndex` already stands past the layer just taken, so it equals the number of sandings: 3
    // after the third.
    const win = this.item.nextIndex === this.sucIndex;
    this.anim.play(win ? 'kaixin' : 'daiji', true);
    this.scheduleOnce(() => this.report(win), 1);
  }
  showTalk(text: string): void {
    const talk = this.part('talk');
    talk.active = true;
    talk.get(SpeechBubble)!.say(text);
  }
  onGameOver({ data: win }: Event<boolean>): void {
    // Drops steps still waiting, or a loss during a sanding would be followed by a new price and
    // open choices.
    if (!win) this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }

  private part(name: string): Node {
    return this.node.child(name)!;
  }
  private offerChoice(isOpen: boolean): void {
    this.part('btnSale').active = isOpen;
    this.part('btnProcess').active = isOpen;
  }
  private showPrice(price: string): void {
    this.priceLabel.text = price;
    tween(this.priceLabel.node).set({ scale: 1.5 }).to(0.3, { scale: 1 }, ease.backOut).start();
  }
  private report(win: boolean): void {
    App.inst.dispatchEventWith(EventDef.GameOver, win);
  }
}
