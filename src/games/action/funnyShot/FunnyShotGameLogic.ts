/*
 * Judges the round whenever CheckGameOver comes through App, and drives the bullet manager from
 * the frame loop. A full cup is asked for first, then a used-up cannon, then a goal out of reach.
 * A win lays the cover over the board and brings cup and guest to the front.
 */
import { App } from '../../../core/app/App';
import { AdaptSystem } from '../../../core/services/AdaptSystem';
import { ease, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { askForRestart } from '../../../kits/screen/refusal';
import { FSBulletMgr } from './FSBulletMgr';
import { FSCannon } from './FSCannon';
import { FSEventDef } from './FSEventDef';
import { FSWaterCup } from './FSWaterCup';

/** Won when the cup is full; lost when the last bullet is gone before that. */
export class FunnyShotGameLogic extends GameLogicBase {
  waterCupMoveTime = 0.75;
  otherGameHideTime = 0.5;
  waterCupScale = 2;
  private bulletMgr!: FSBulletMgr;
  private cup!: FSWaterCup;
  private cannon!: FSCannon;

  override onLoad(): void {
    super.onLoad();
    this.bulletMgr = this.node.first(FSBulletMgr)!;
    this.cup = this.node.first(FSWaterCup)!;
    this.cannon = this.node.first(FSCannon)!;
    this.node.child('bgAni')!.scale = AdaptSystem.defaultScale;
    this.listenTo(App.inst, FSEventDef.CheckGameOver, this.onCheckGameOver);
  }

  override onUpdateFrameLoop(): void {
    this.bulletMgr.onUpdate();
  }

  onCheckGameOver(): void {
    // The last bullet may be the one that fills the cup, so the win has to be asked before the
    // loss.
    if (this.cup.isFill) this.playWinAni();
    else if (!this.bulletMgr.node.children.length && !this.cannon.haveCount) this.gameOver(false, 1);
    else if (this.isHopeless) askForRestart(this.node, '球不够了', { y: -472 });
  }

  /** All that was fired has come down, and what is left can't fill the cup. */
  private get isHopeless(): boolean {
    const { bulletMgr, cannon, cup } = this;
    // With 3 wanted, none caught and 2 left, 0 + 2 < 3. A bullet still in flight counts as hope.
    return !bulletMgr.node.children.length && !cannon.isShooting && cup.haveCount + cannon.count < cup.count;
  }

  playWinAni(): void {
    const cover = this.node.child('bgAni')!;
    // The cover's active flag marks a win already shown; without it, later events would call
    // gameOver again.
    if (cover.active) return;
    cover.active = true;
    tween(cover).to(this.otherGameHideTime, { opacity: 255 }).start();
    this.cup.node.zIndex = 1;
    tween(this.cup.node).to(this.waterCupMoveTime, { x: 0, y: 0, scale: this.waterCupScale }, ease.quadInOut).start();
    this.cup.invite({ x: 250, y: -240, scale: 2.2 }, this.waterCupMoveTime);
    // With these defaults max(0.75, 0.5) + 0.5 = 1.25, longer than both tweens.
    this.gameOver(true, Math.max(this.waterCupMoveTime, this.otherGameHideTime) + 0.5);
  }
}
