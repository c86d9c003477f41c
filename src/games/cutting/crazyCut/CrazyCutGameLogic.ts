/*
 * Runs the belt, the knife and the score of one stage. Each frame counts down the tools, moves the
 * belt once the first touch has come, and starts a chop when the finger is down and the pause is
 * over. At the bottom of the swing cutDown sends the cutting line to the food and counts a hit or
 * a miss, depending on the last InThing or OutThing event. The flag loop gates all of this:
 * winning or failing clears it, and fullBlood sets it again after a revive.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  instantiate,
  Label,
  type Node,
  type Point,
  type Prefab,
  ProgressBar,
  stage,
  type Tween,
  tween,
} from '../../../engine';
import { LevelTimers } from '../../../flow/rules/LevelTimers';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { CrazyCutEvent } from './CrazyCutEvent';
import { CrazyCutUISplitTexture } from './CrazyCutUISplitTexture';

const mostItems = 7;
const heightOf = (item: Node) => item.children[0].height;

/** Food rides past a knife that chops while a finger is down. Hits count, the third miss breaks it. */
export class CrazyCutGameLogic extends TimedStage {
  /** What the start tip says about the belt. */
  rhythm = '';
  /** Hits that win. */
  total = 50;
  conveyor!: Node;
  spawnPoint!: Node;
  conveyorSpeed = 350;
  /** Between two items. */
  spacing = 100;
  /** Holds the plain blade with its two cracks, the golden one and the broken one. */
  knife!: Node;
  /** Seconds that a tool brings. */
  goldTime = 10;
  slowTime = 10;
  /** Seconds between two chops, and of half a swing. */
  cool_use = 0.17;
  cool_fall = 0.08;
  newThings: readonly Prefab[] = [];

  loop = true;
  firstTouch = false;
  /** The finger is down. */
  loopKnife = false;
  isMoving = false;
  coliderThing = false;
  timer_succ = 0;
  timer_defeat = 0;
  isKnifeGold = false;
  isSlowing = false;
  uiSplitTextures: CrazyCutUISplitTexture[] = [];
  /** How far the belt has to go until the next item. */
  private moveDistance = 999;
  private _time = 0;
  private _knifeGoldTime = 0;
  private _slowingTime = 0;
  private knifeGoldShinking?: Tween;

  get curConveyorSpeed(): number {
    return this.conveyorSpeed / (this.isSlowing ? 2 : 1);
  }
  get curCoolUse(): number {
    // Gold halves both the pause and the swing. A full swing must be shorter than the pause, or
    // useKnife drops the next chop: 2 × 0.08 = 0.16 against 0.17, and with gold 0.08 against
    // 0.085.
    return this.cool_use / (this.isKnifeGold ? 2 : 1);
  }
  get curCoolFall(): number {
    return this.cool_fall / (this.isKnifeGold ? 2 : 1);
  }
  /** In the world. */
  get drawLines(): Point[] {
    return ['p1', 'p2'].map((name) => this.node.child(name)!.worldPlace);
  }

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameRevive, this.fullBlood);
    super.onLoad();
    this.listenTo(App.inst, CrazyCutEvent.InThing, this.onInThing);
    this.listenTo(App.inst, CrazyCutEvent.OutThing, this.onOutThing);
    this.conveyor ??= this.node.child('IncisionLogic')!;
    this.uiSplitTextures = this.conveyor.all(CrazyCutUISplitTexture);
  }
  override start(): void {
    // Without a start value reduce throws on an empty list, so the belt needs at least one item
    // from the outset.
    const highest = this.conveyor.children.reduce((best, item) => (item.y > Math.max(0, best.y) ? item : best));
    this.spawnPoint.y = highest.y + heightOf(highest) / 2 + this.spacing;
    for (const item of this.uiSplitTextures) item.init();
    this.showScore();
  }

  /** The first touch only starts the belt. */
  beginCut(): void {
    if (this.firstTouch) {
      this.loopKnife = true;
      return;
    }
    // The knife stays off here, so holding this first touch does not chop; the finger has to come
    // down again.
    this.firstTouch = true;
    App.inst.dispatchEventWith(CrazyCutEvent.BeginScene);
    this.spawn();
  }
  stopCut(): void {
    this.loopKnife = false;
  }

  override onUpdate(dt: number): void {
    // A frame of more than a second is skipped whole, so that neither the belt nor the timers
    // jump.
    if (!this.loop || dt > 1) return;
    if (this.isKnifeGold) {
      this._knifeGoldTime -= dt;
      // The blinking lasts 4 × 0.5 = 2 seconds, just what is left of the gold. This line runs
      // every frame, and the assignment starts the tween only when none is under way.
      if (this._knifeGoldTime <= 2) this.knifeGoldShinking ??= this.blink();
      if (this._knifeGoldTime <= 0) this.becomeGold(false);
    }
    if (this.isSlowing) {
      this._slowingTime -= dt;
      if (this._slowingTime <= 0) this.slowDown(false);
    }
    if (this.firstTouch) {
      super.onUpdate(dt);
      this.conveyor.y -= dt * this.curConveyorSpeed;
      this.moveDistance -= dt * this.curConveyorSpeed;
      if (this.moveDistance <= 0) this.spawn();
    }
    // The pause also runs while no finger is down, so a touch after a rest chops on the next
    // update.
    this._time += dt;
    if (!this.loopKnife || this._time <= this.curCoolUse) return;
    this._time = 0;
    this.useKnife();
  }

  private spawn(): void {
    const item = instantiate(this.newThings[Math.floor(stage.random() * this.newThings.length)]);
    const splitter = item.get(CrazyCutUISplitTexture)!;
    splitter.init();
    // The item's lower edge is put on the spawn point. If it is 200 high, the next one follows
    // after 200 + 100 of travel, when its upper edge is 100 below that point.
    item.y = this.conveyor.toLocal(this.spawnPoint.worldPlace).y + heightOf(item) / 2;
    this.conveyor.add(item);
    this.moveDistance = heightOf(item) + this.spacing;
    // push returns the new length, so the eighth item removes the oldest one, node and all.
    if (this.uiSplitTextures.push(splitter) > mostItems) this.uiSplitTextures.shift()!.node.destroy();
  }

  useKnife(): void {
    if (this.isMoving) return;
    this.isMoving = true;
    tween(this.knife)
      .to(this.curCoolFall, { angle: 8 })
      .call(() => this.cutDown())
      .to(this.curCoolFall, { angle: 0 })
      .call(() => {
        this.isMoving = false;
      })
      .start();
  }
  cutDown(): void {
    // The stage may have ended during the swing.
    if (!this.loop) return;
    App.inst.dispatchEventWith(EventDef.StartIncision, this.drawLines);
    PlaySoundMgr.playSound(this.coliderThing ? '切菜2' : '切菜');
    // A golden knife that strikes the bare belt costs nothing.
    if (this.coliderThing) this.hit();
    else if (!this.isKnifeGold) this.miss();
  }
  private hit(): void {
    this.timer_succ++;
    this.showScore();
    if (this.timer_succ < this.total) return;
    console.log('胜利');
    this.loop = false;
    this.win();
  }
  private miss(): void {
    this.timer_defeat++;
    this.showKnife();
    if (this.timer_defeat < 3) return;
    PlaySoundMgr.playSound('break');
    // Stopped at once, so that no chop counts during the 0.6 seconds in which the broken knife is
    // seen.
    this.loop = false;
    LevelTimers.scheduleOnce('waitTOGGame', 0.6, () => this.gameFail());
  }

  // ── Tools, loss and revive ──

  becomeGold(on = true): void {
    if (on && this.isKnifeGold) CommonTipSystem.showCommonTip(`屠龙刀时间延长${this.goldTime}秒`);
    // Must be worked out before isKnifeGold changes: with 4 seconds left another tool makes 14,
    // while a plain knife starts at 10. Switching off leaves a value behind, which the next start
    // ignores.
    this._knifeGoldTime = (this.isKnifeGold ? this._knifeGoldTime : 0) + this.goldTime;
    this.isKnifeGold = on;
    this.knifeGoldShinking?.stop();
    this.knifeGoldShinking = undefined;
    // Stopping the tween may leave the knife half faded.
    this.knife.opacity = 255;
    this.showKnife();
  }
  private blink(): Tween {
    return tween(this.knife)
      .to(0.25, { opacity: 0 })
      .to(0.25, { opacity: 255 })
      .repeat(4)
      .call(() => {
        // It goes on while a revive is offered, and gold does not run out then: there has to be another warning.
        this.knifeGoldShinking = undefined;
      })
      .start();
  }
  slowDown(on = true): void {
    if (on && this.isSlowing) CommonTipSystem.showCommonTip(`减速时间增加${this.slowTime}秒`);
    this._slowingTime = (this.isSlowing ? this._slowingTime : 0) + this.slowTime;
    this.isSlowing = on;
  }

  /** The knife is on its way down, or up again. */
  protected override mayStillWin(): boolean {
    // With 49 of 50 hits, the chop in progress can still bring the last one.
    return this.isMoving && this.timer_succ === this.total - 1;
  }
  protected override onTimeUp(): void {
    this.gameFail();
  }
  gameFail(): void {
    this.loop = false;
    this.isGameOver = true;
    this.offerRevive();
  }
  fullBlood(): void {
    // Two or three misses are forgiven, a single one stays. The reset has to come before
    // showKnife, which would otherwise still show the old damage.
    if (this.timer_defeat >= 2) this.timer_defeat = 0;
    this.showKnife();
    this.loop = true;
  }

  private showKnife(): void {
    // The order of the children matters. Exactly one of the three is visible, and broken goes
    // before gold; after one miss the plain blade shows its first crack, after two both.
    const [plain, gold, broken] = this.knife.children;
    broken.active = this.timer_defeat >= 3;
    gold.active = this.isKnifeGold && !broken.active;
    plain.active = !gold.active && !broken.active;
    for (const [i, crack] of plain.children.entries()) crack.active = i < this.timer_defeat;
  }
  private showScore(): void {
    this.node.child('label')!.get(Label)!.text = `${this.timer_succ}/${this.total}`;
    this.node.child('process')!.get(ProgressBar)!.progress = this.timer_succ / this.total;
  }
  private onInThing(): void {
    this.coliderThing = true;
  }
  private onOutThing(): void {
    this.coliderThing = false;
  }
}
