/*
 * Drives the rescue from the drawn line to the result. Physics stays off until the line reports
 * itself finished; then the countdown runs, and the pieces take their steps with it. Reaching zero
 * wins, while a lose event from the bus ends the run at once. The running flag ties this together:
 * it gates the frame loop, shows the label and decides whether a resume may wake physics.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point } from '../../../engine';
import { physics } from '../../../engine/physics';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { RescueComBase } from './RescueComBase';
import { RescueDrawLine } from './RescueDrawLine';
import RescueDrawLineEvent from './RescueDrawLineEvent';
import { RescueTimeLabel } from './RescueTimeLabel';

/** All stands still until the line is drawn; then the players have to last through the countdown. */
export class RescueGameLogic extends GameLogicBase {
  /**
   * The level loaded last; playerPos may be read only after onLoad has set it.
   */
  static _inst: RescueGameLogic;
  /** What the bees fly at. */
  static get playerPos(): Point {
    // Takes the first player even if there are several, and needs at least one.
    const { x, y } = RescueGameLogic._inst.players[0].node;
    return { x, y };
  }

  countDownTime = 5;
  gameObjs: RescueComBase[] = [];
  players: RescueComBase[] = [];
  timeLabel!: RescueTimeLabel;
  lineMgr!: RescueDrawLine;
  oneSecondTimeCount = 0;
  private isRunning = false;
  private secondsLeft = 0;

  get timeStart(): boolean {
    return this.isRunning;
  }
  /**
   * Write through this and not the field, or the label's visibility falls out of step.
   */
  set timeStart(runs: boolean) {
    this.isRunning = runs;
    this.timeLabel.visible = runs;
  }
  get timeCount(): number {
    return this.secondsLeft;
  }
  /**
   * Keeps the label's text equal to the seconds left.
   */
  set timeCount(seconds: number) {
    this.secondsLeft = seconds;
    this.timeLabel.text = String(seconds);
  }

  override onLoad(): void {
    super.onLoad();
    RescueGameLogic._inst = this;
    this.timeLabel = this.node.child('TimeRoot')!.first(RescueTimeLabel)!;
    this.lineMgr = this.node.child('DrawRoot')!.get(RescueDrawLine)!;
    // Collected once, so pieces added to the tree later get no steps.
    this.gameObjs = this.node.child('OtherRoot')!.all(RescueComBase);
    this.players = this.gameObjs.filter(({ isPlayer }) => isPlayer);
    this.listenTo(App.inst, RescueDrawLineEvent.RescueGameStartTimeOut, this.onGameStartTimeOut);
    this.listenTo(App.inst, RescueDrawLineEvent.RecuseGameLose, this.onRecuseGameLose);
  }
  override start(): void {
    // The line has to remember its place before resetConfig sends it back there.
    this.lineMgr.init();
    this.resetConfig();
  }

  resetConfig(): void {
    this.timeStart = false;
    this.oneSecondTimeCount = 0;
    this.timeCount = this.countDownTime;
    this.lineMgr.onReset();
  }
  setPhysicsOpen(on: boolean): void {
    physics.enabled = on;
  }

  override onStartGame(): void {
    super.onStartGame();
    this.setPhysicsOpen(false);
  }
  override onPauseGame(): void {
    super.onPauseGame();
    this.setPhysicsOpen(false);
  }
  override onResumeGame(): void {
    super.onResumeGame();
    // Before the line is drawn, or after the end, a resume must leave the bodies still.
    if (this.timeStart) this.setPhysicsOpen(true);
  }
  override onExitGame(): void {
    super.onExitGame();
    this.setPhysicsOpen(false);
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!this.timeStart) return;
    // Looked at before the count goes down, so the win comes on the frame after the label shows 0,
    // and the player sees it.
    if (this.timeCount <= 0) {
      this.timeStart = false;
      this.gameOver(true, 1);
      return;
    }
    // The tolerance is for rounding: sixty steps of 1/60 may add up to slightly less than 1, and
    // the second would then last a frame too long. From 5, five such seconds bring the count to 0.
    if (this.oneSecondTimeCount >= 1 - 1e-6) {
      this.oneSecondTimeCount = 0;
      this.timeCount--;
      PlaySoundMgr.playSound('click');
    }
    this.oneSecondTimeCount += dt;
    for (const piece of this.gameObjs) piece.onUpdate(dt);
  }
  override gameOver(win: boolean, delay = 0): void {
    // The first result stands, so a win and a loss close together give one sound and one banner.
    if (LevelOutcome.isDecided) return;
    super.gameOver(win, delay);
    PlaySoundMgr.playSound(win ? 'shengli' : 'pengzhuang');
    if (win) for (const player of this.players) player.playWinAni?.();
    // Freezes the bodies where they are once the result is known.
    this.setPhysicsOpen(false);
  }

  /**
   * Comes from the line when its body is ready, so physics can start right here.
   */
  onGameStartTimeOut(): void {
    this.timeStart = true;
    this.setPhysicsOpen(true);
  }
  onRecuseGameLose({ data }: Event<number | undefined>): void {
    // Stops the countdown first, or it could go on to zero behind the lost level.
    this.timeStart = false;
    // An event without seconds means no wait before the banner.
    this.gameOver(false, data || 0);
  }
}
