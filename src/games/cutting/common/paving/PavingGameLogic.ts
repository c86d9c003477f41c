import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Figure, type Node, tween } from '../../../../engine';
import { CountDown } from '../../../../flow/rules/CountDown';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { RopeCutRescueGameLogic } from '../../../../kits/rescue/RopeCutRescueGameLogic';
import { CutPaveRoadUISplitTxtureBase } from './CutPaveRoadUISplitTxtureBase';
import { checkCanCut, grounds } from './grounds';

/** What `EventDef.GameOver` carries here: the outcome, and the node that decided it unless time ran out. */
interface PavingEnd {
  result: boolean;
  endNode?: Node;
}

/** What all paving levels share: the time for cutting, which begins anew with every cut, and ground that swings. */
export abstract class PavingGameLogic extends RopeCutRescueGameLogic {
  /** Seconds for which one may go on cutting after a cut. They count whole. */
  drawTime = 2;
  /** Whether a goal that was reached disappears. */
  isHideEnd = false;
  /** Somebody at the goal, who is glad about a win. */
  endSpine?: Figure;
  isMove = false;
  /** Units a second. */
  moveSpeed = 100;
  /** Where the swing begins; it goes as far to the other side of 0. */
  minPosX = -200;

  isStartDraw = false;
  /** By the level's own clock. */
  startDrawTime = 0;
  isEndDraw = false;
  countDown!: CountDown;
  incisionNode?: Node;
  private steps = 0;

  static get uiSplitTextures(): readonly CutPaveRoadUISplitTxtureBase[] {
    return grounds.uiSplitTextures;
  }
  static readonly checkCanCut = checkCanCut;

  override onLoad(): void {
    super.onLoad();
    grounds.uiSplitTextures = this.node.all(CutPaveRoadUISplitTxtureBase);
    for (const ground of grounds.uiSplitTextures) ground.init();
    this.countDown = this.node.first(CountDown)!;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, EventDef.StartIncision, this.onStartIncision);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    PlaySoundMgr.playMusic('bgm2');
    this.incisionNode = this.node.child('IncisionLogic');
    if (this.isMove) this.startMoveIncisonNode();
  }

  override update(): void {
    this.steps++;
  }
  /** Milliseconds. It stands still under an open tip: who looks at the cuts after the first may still make the others. */
  private get now(): number {
    return (this.steps * 1000) / 60;
  }

  onStartIncision(): void {
    this.isStartDraw = true;
    this.startDrawTime = this.now;
  }
  onCountDownTimeFinish(): void {
    this.tellEnd({ result: false });
  }
  override onGameOver(event: boolean | Event): void {
    // A piece may report again; only the first outcome has consequences.
    if (typeof event === 'boolean' || LevelOutcome.isDecided) return;
    const { result, endNode } = event.data as PavingEnd;
    if (result && endNode && this.isHideEnd) endNode.active = false;
    this.gameOver(result, result ? this.winDelay : this.loseDelay);
    if (result) this.onWin();
    else this.onLoss(endNode);
  }

  /** Closes the time for cutting when it is over; answers whether that was now. */
  protected closeDraw(): boolean {
    if (!this.isStartDraw || this.isEndDraw) return false;
    if (Math.floor((this.now - this.startDrawTime + 0.001) / 1000) < this.drawTime) return false;
    this.isEndDraw = true;
    App.inst.dispatchEventWith(RopeCutRescueEvent.DrawLineEnd);
    return true;
  }
  protected tellEnd(end: PavingEnd): void {
    App.inst.dispatchEventWith(EventDef.GameOver, end);
  }
  protected abstract onWin(): void;
  /** Without a node it was the time that ran out. */
  protected abstract onLoss(endNode?: Node): void;

  private startMoveIncisonNode(): void {
    const { incisionNode: ground, minPosX } = this;
    if (!ground) return;
    ground.x = minPosX;
    const way = Math.abs(2 * minPosX);
    const seconds = way / this.moveSpeed;
    tween(ground).by(seconds, { x: way }).by(seconds, { x: -way }).forever().start();
  }
}
