/*
 * Runs a quiz chapter by chapter: the question's idle motion, two buttons that pop in, an answer,
 * its animation, then the next chapter or the end. Buttons and animation player report through
 * events on App.inst, so control comes back in playAnim and playAnimCom. currChapter picks both
 * the animations and the pair of buttons.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Node, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { BBPButtonLogic } from './BBPButtonLogic';
import { type Answer, BBPEvents } from './BBPEvents';
import { BBPSpineLogic } from './BBPSpineLogic';

/** A story in chapters; the right one of two answers leads on. */
export class BurnBrainProblemGameLogic extends GameLogicBase {
  totalChapter = 3;
  /** From the press of an answer to its animations. */
  timeDelta = 0.5;
  /**
   * Zero until the first nextChapter, then counted from one.
   */
  currChapter = 0;
  btnGroup!: Node;
  spineLogic!: BBPSpineLogic;

  private get buttons(): BBPButtonLogic[] {
    // Chapter 1 takes children 0 and 1, chapter 3 takes 4 and 5, so the group must hold two
    // buttons per chapter, in chapter order.
    const first = 2 * this.currChapter - 2;
    return this.btnGroup.children.slice(first, first + 2).map((button) => button.get(BBPButtonLogic)!);
  }

  override onLoad(): void {
    super.onLoad();
    this.btnGroup = this.node.child('btnGroup')!;
    this.spineLogic = this.node.first(BBPSpineLogic)!;
    this.listenTo(App.inst, BBPEvents.clickBtn, this.offClickBtn);
    this.listenTo(App.inst, BBPEvents.playAnimStart, this.playAnim);
    this.listenTo(App.inst, BBPEvents.playAnimCom, this.playAnimCom);
    this.scheduleOnce(() => this.nextChapter(), 0.5);
  }

  nextChapter(): void {
    this.currChapter++;
    this.spineLogic.playChapterIdle(this.currChapter);
    const [first, second] = this.buttons;
    this.btnGroup.active = true;
    tween(this.btnGroup)
      .to(0.2, { scale: 1 }, ease.quadOut)
      .call(() => first.showBtn())
      .delay(0.2)
      .call(() => second.showBtn())
      .start();
  }
  offClickBtn(): void {
    for (const button of this.buttons) button.endOffEvent();
  }
  playAnim({ data }: Event<Answer>): void {
    // The buttons start to go before the animation does, 0.1 against 0.5 seconds by default.
    this.scheduleOnce(() => this.hideCurrBtn(), 0.1);
    this.scheduleOnce(() => this.spineLogic.playChooseAnim(this.currChapter, data.isRight), this.timeDelta);
  }
  hideCurrBtn(): void {
    const [first, second] = this.buttons;
    first.hideBtn();
    second.hideBtn(() => this.hideBtnGoup());
  }
  hideBtnGoup(): void {
    // Scale and opacity are reset together with the hiding, so nextChapter can grow the group from
    // nothing again.
    tween(this.btnGroup).to(0.2, { opacity: 0 }).set({ active: false, scale: 0, opacity: 255 }).start();
  }
  playAnimCom({ data: { isRight } }: Event<Answer>): void {
    PlaySoundMgr.playSound(isRight ? 'dui' : 'cuowu');
    // With three chapters, a right answer in the third fails 3 < 3 and wins; a wrong answer loses
    // in any chapter.
    if (isRight && this.currChapter < this.totalChapter) this.nextChapter();
    else this.onGameOver(isRight);
  }
  onGameOver(win: boolean): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
