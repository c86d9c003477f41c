/*
 * Takes each move from computer or player, tests it against `EMGameData.lastPoker`, lays out its
 * cards and calls the next mover. A refused move changes nothing on the table and leaves the turn
 * where it is. An accepted one is stored at once, while its cards and the next call wait for the
 * throw, so the next mover finds the new state. Once a hand is empty, `GameOver` goes out instead
 * of a call.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, Figure, Label, type Node, stand, stopTweens, tween } from '../../../engine';
import { EMEventDef, EMGameData, EMPutTip, type PokerMove, EMPokerCombinationType as Type } from './EMDef';
import { EMPoker } from './EMPoker';
import { EMPokerUtil } from './EMPokerUtil';

/** From one played card to the next. */
const pitch = 52;
/** Seconds for which a refusal stands, also if the player has gone on. */
const leastNotice = 1.2;

/** The referee: judges each move, shows it, and hands the turn over. */
export class EMPokerLogic extends Component {
  static inst: EMPokerLogic;

  pokerMoveTime = 0.2;
  gameOverDelay = 0.5;
  /** Time for the mover's throw. */
  putTimeDelay = 0.5;
  noRuleTipHideTime = 0.5;
  /** The computer's play area, then the player's. A pass notice stands in its mover's. */
  putPokerParents: Node[] = [];
  /** By `EMPutTip`. */
  putTips: Node[] = [];
  kingbombAni!: Node;
  bombAni!: Node;
  noRuleTip!: Node;

  override onLoad(): void {
    EMPokerLogic.inst = this;
    // An empty hand on the table lets the first mover lead.
    EMGameData.lastPoker = [];
    this.listenTo(App.inst, EMEventDef.PlayerPutPoker, this.onPlayerPutPoker);
  }
  override onDisable(): void {
    EMGameData.lastPoker = undefined;
  }

  showNoRuleTip(text: string): void {
    const { noRuleTip } = this;
    // Fades left from an earlier notice would otherwise dim this one.
    stopTweens(noRuleTip);
    noRuleTip.first(Label)!.text = text;
    noRuleTip.active = true;
    noRuleTip.opacity = 255;
    const fade = (seconds: number) => tween(noRuleTip).to(seconds, { opacity: 0 }, ease.quadIn).start();
    fade(this.noRuleTipHideTime);
    // Beside the cards that are chosen next it would seem to speak of them.
    tween(noRuleTip)
      .then(stand(leastNotice, this.noRuleTipHideTime))
      .call(() => {
        stopTweens(noRuleTip);
        fade(0.2);
      })
      .start();
  }
  private hideNoRuleTip(): void {
    stopTweens(this.noRuleTip);
    this.noRuleTip.active = false;
  }

  private onPlayerPutPoker({ data: move }: Event<PokerMove>): void {
    const { isAi, pokerValue, pokerNodes } = move;
    const { type } = EMPokerUtil.judgeCardType(pokerValue);
    const passes = !pokerValue.length;
    // A pass skips the comparison, so it is never refused.
    if (!passes && !EMPokerUtil.compareCard(EMGameData.lastPoker, pokerValue)) {
      move.noruleCallback?.();
      this.showNoRuleTip('你出的牌不符合规则');
      // The refused cards sink back and are no longer chosen, so the player picks afresh.
      for (const card of pokerNodes) card.get(EMPoker)!.reset();
      return;
    }
    this.hideNoRuleTip();
    // Written only on the computer's moves, as the player's buttons read it to decide whether
    // passing is possible.
    if (isAi) EMGameData.aiNoPut = passes;
    // `selectPokers` sends no type, so the computer's passes fall back to 不出.
    this.showPutTip(isAi, passes ? (move.type ?? EMPutTip.不出) : undefined);
    // A pass stores an empty list, which gives the lead to the other side.
    EMGameData.lastPoker = pokerValue;
    this.scheduleOnce(() => this.show(move, type), passes ? 0 : this.putTimeDelay);
    move.callback?.();
  }

  private showPutTip(isAi: boolean, kind?: EMPutTip): void {
    for (const [i, tip] of this.putTips.entries()) tip.active = i === kind;
    // Compared with undefined because 不出 is 0 and would count as false. The loop above has by now
    // hidden both notices.
    if (kind === undefined) return;
    const { x, y } = this.putPokerParents[isAi ? 0 : 1];
    tween(this.putTips[kind]).set({ x, y, scale: 0.4 }).to(0.2, { scale: 1 }, ease.backOut).start();
    if (kind === EMPutTip.要不起) PlaySoundMgr.playSound('要不起');
  }

  private show({ isAi, pokerNodes, lastPokerNum }: PokerMove, type: Type): void {
    if (type === Type.王炸) this.playSpecialAni(this.kingbombAni);
    if (type === Type.炸弹) this.playSpecialAni(this.bombAni);
    // The enum's reverse lookup gives the member's name, which is also the sound's name; renaming
    // a member changes the sound asked for.
    if (type === Type.王炸 || type === Type.炸弹 || type === Type.顺子) PlaySoundMgr.playSound(Type[type]);

    const area = this.putPokerParents[isAi ? 0 : 1];
    // A pass brings no cards, so it just clears what its mover had played before.
    area.destroyChildren();
    for (const each of this.putPokerParents) each.zIndex = each === area ? 1 : 0;
    for (const [i, card] of pokerNodes.entries()) {
      card.moveTo(area, 'place');
      // Centres the row: three cards lie at -52, 0 and 52, four at -78, -26, 26 and 78.
      const x = (i - (pokerNodes.length - 1) / 2) * pitch;
      tween(card).to(this.pokerMoveTime, { x, y: 0, scale: 1 }, ease.quadOut).start();
    }

    // The flag says whether the computer is next: true after the player's move. In `GameOver` the
    // same expression is true when the player has emptied their hand. That event waits 0.7 seconds
    // by default, longer than the 0.2 of the last cards' flight.
    if (lastPokerNum > 0) App.inst.dispatchEventWith(EMEventDef.CallPlayerPutPoker, !isAi);
    else
      this.scheduleOnce(
        () => App.inst.dispatchEventWith(EventDef.GameOver, !isAi),
        this.gameOverDelay + this.pokerMoveTime,
      );
  }

  private playSpecialAni(effect: Node): void {
    PlaySoundMgr.playSound('炸弹特效音效');
    effect.active = true;
    effect.first(Figure)!.play('animation').onComplete = () => {
      effect.active = false;
    };
  }
}
