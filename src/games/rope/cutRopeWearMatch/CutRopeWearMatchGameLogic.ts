/*
 * Runs the clothes level from cut to result. A rope's answer to a line updates what still hangs; a
 * landed garment goes to roleWear, which dresses the person, marks the slot and may call decide,
 * as the end of the countdown may too. currWearNode counts the landings, and isGameOver shuts out
 * later ones. The physics step is shared, so it is set on load and put back on disable.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure, type Node, type Point } from '../../../engine';
import { physics } from '../../../engine/physics';
import { CountDown } from '../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { sayWish } from '../../../kits/screen/nudge';
import { HangingSet } from '../common/ropes/HangingSet';
import { ropeStep, usualStep } from '../common/ropes/RopeDef';
import { CRWMDrawLogic } from './CRWMDrawLogic';
import { CRWMWearMatchEvent, partsOf } from './CRWMWearMatchEvent';
import { CRWMWearNodeLogic } from './CRWMWearNodeLogic';

/** Whatever falls is put on; won when every slot of the panel wears what it asks for. */
export class CutRopeWearMatchGameLogic extends GameLogicBase {
  /** The ropes on the wall. */
  ropeNodeArr: Node[] = [];
  /** The person: a figure for each slot, and last the effect "spine". */
  roleNode!: Node;
  /** After so many landings the level is judged. */
  wearNodeNum = 0;
  /** JSON: the right garment's name for each slot. */
  answerConfig = '';
  currAnswer: Record<string, string> = {};
  showNode!: Node;
  drawLogic!: CRWMDrawLogic;
  countDown!: CountDown;
  isGameOver = false;
  isPlayWaer = false;
  currWearNode = 0;
  private readonly hanging = new HangingSet(CRWMWearMatchEvent.BrokenAllRope);

  override onLoad(): void {
    super.onLoad();
    physics.enabled = true;
    physics.step = ropeStep;
    this.showNode = this.node.child('showNode')!;
    this.drawLogic = this.node.first(CRWMDrawLogic)!;
    this.drawLogic.onTap = (at) => this.askForCut(at);
    this.countDown = this.node.first(CountDown)!;
    // Lets the countdown ask whether the garments already falling can complete the panel.
    this.countDown.mayStillWin = () => this.mayStillWin();
    try {
      // An unreadable text is reported and leaves the answer empty; the level runs on, but no
      // garment then counts as right.
      this.currAnswer = { ...JSON.parse(this.answerConfig) };
    } catch {
      console.warn(`The level has no readable answer: "${this.answerConfig}"`);
    }
    PlaySoundMgr.playMusic('bgm');
    this.listenTo(App.inst, CRWMWearMatchEvent.LineCutRope, this.OnLineCutRope);
    this.listenTo(App.inst, CRWMWearMatchEvent.WearNodeDropGround, this.onWearNodeDropGround);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownFinish);
  }
  override onDisable(): void {
    super.onDisable();
    physics.step = usualStep;
  }
  override onUpdateFrameLoop(dt: number): void {
    this.countDown.onUpdate(dt);
  }

  /** A garment comes down by its ropes, not by a tap. */
  private askForCut(at: Point): void {
    if (this.isGameOver) return;
    const tied = this.node.all(CRWMWearNodeLogic).filter((one) => !one.getIsAllRopeBroken());
    // The tap is tested against the child "look", which each tied garment must have.
    const look = tied.map(({ node }) => node.child('look')!).find((one) => one.holds(at));
    // Below it: over it the word would hide the rope.
    if (look) sayWish(look, '剪绳子', look);
  }

  private OnLineCutRope(): void {
    if (this.hanging.rebuild(this.ropeNodeArr)) return;
    // A false answer from rebuild ends the cutting: dropAll runs and no more lines can be drawn.
    this.hanging.dropAll();
    this.drawLogic.setIsCanDraw(false);
  }
  private onWearNodeDropGround({ data: { wearNode, isDrop } }: Event<{ wearNode: Node; isDrop: boolean }>): void {
    // A landing after the game is over is ignored, so it can't change the marks or start a second
    // decision.
    if (!isDrop) this.hanging.onTiedTouch(wearNode);
    else if (!this.isGameOver) this.roleWear(wearNode);
  }
  /** All that is still asked for falls already. */
  private mayStillWin(): boolean {
    // Worn garments have no ropes either, but roleWear has made them inactive, so the test of
    // active leaves them out.
    const falling = this.node.all(CRWMWearNodeLogic).filter((one) => one.node.active && one.getIsAllRopeBroken());
    return this.showNode.children.every(
      (mark) =>
        !mark.active ||
        mark.child('right')!.active ||
        falling.some(({ node }) => node.name === this.currAnswer[mark.name]),
    );
  }
  private onCountDownFinish(): void {
    if (!this.isGameOver) this.decide();
  }

  private roleWear(garment: Node): void {
    const [slot, n] = partsOf(garment.name);
    this.roleNode.child('spine')!.get(Figure)!.play('baozha_1');
    // The name "xia_3" gives slot xia and n 3, hence index 2 and the skin "3_ku".
    this.roleNode.child(slot)!.get(Figure)!.skin = CRWMWearMatchEvent.wearNodeObj[slot][n - 1];
    // The count goes up inside this log call; removing the call would stop the count and with it
    // the end at the last garment.
    console.log('...........更换衣服', ++this.currWearNode);
    garment.active = false;
    // The panel needs a mark for any slot that can be worn, even one it does not ask for; such a
    // mark is inactive.
    const mark = this.showNode.child(slot)!;
    const isRight = garment.name === this.currAnswer[slot];
    if (mark.active) {
      // Both are set, since a later garment for the same slot replaces the verdict, even a right
      // one.
      mark.child('right')!.active = isRight;
      mark.child('wrong')!.active = !isRight;
    }
    PlaySoundMgr.playSound(!mark.active ? 'bianshen' : isRight ? 'dui' : 'cuowu');
    this.playWear();
    const isLast = this.currWearNode >= this.wearNodeNum;
    if (!isLast && !this.chcekWin()) return;
    console.log(isLast ? '全部衣服都穿过了' : '.........没有穿完但已经胜利了');
    this.decide();
  }

  private playWear(): void {
    // A garment that lands within the 0.8 seconds does not restart the cheer.
    if (this.isPlayWaer) return;
    this.isPlayWaer = true;
    const figures = this.roleNode.all(Figure);
    for (const figure of figures) figure.play('shengli');
    this.scheduleOnce(() => {
      this.isPlayWaer = false;
      // The last figure is the effect, which is not sent back to idling.
      for (const figure of figures.slice(0, -1)) figure.play('daiji', true);
    }, 0.8);
  }

  /**
   * Slots with an inactive mark count as fulfilled.
   */
  private chcekWin(): boolean {
    return this.showNode.children.every((mark) => !mark.active || mark.child('right')!.active);
  }
  private hideWearNode(): void {
    for (const garment of this.node.all(CRWMWearNodeLogic))
      if (garment.getIsAllRopeBroken()) garment.node.active = false;
  }
  private decide(): void {
    // Set first, so that nothing landing during the delay is put on. The result is taken now and
    // kept for that second.
    this.isGameOver = true;
    this.hideWearNode();
    const win = this.chcekWin();
    // The 1 second outlasts playWear's 0.8, so the return to "daiji" comes before the final
    // animation and can't replace it.
    this.scheduleOnce(() => this.onGameOver(win), 1);
  }
  private onGameOver(win: boolean): void {
    for (const figure of this.roleNode.all(Figure)) figure.play(win ? 'shengli2' : 'shibai2', true);
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
