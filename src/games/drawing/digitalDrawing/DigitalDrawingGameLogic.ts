/*
 * Runs the level in two phases, switched by one flag. While the crowd walks, each frame tests it
 * against the gates; once DigitalStartAttack arrives, each frame sends it against the enemies
 * instead, in the manner set by attackType. Either way the enemies are updated first, then the
 * crowd, and during the fight the end is checked last, on the counts these updates leave.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { DigitalDrawingAttackType, DigitalDrawingEventDef } from './DigitalDrawingDef';
import { DigitalDrawingDigitCtrl } from './DigitalDrawingDigitCtrl';
import { DigitalDrawingMoveRoot } from './DigitalDrawingMoveRoot';
import { DigitalDrawingStaticRoot } from './DigitalDrawingStaticRoot';

/** A crowd is led through gates that do sums with it, and then has to outlast the enemies. */
export class DigitalDrawingGameLogic extends GameLogicBase {
  attackType = DigitalDrawingAttackType.群殴;
  canAttack = false;
  isGameOver = false;
  private crowd!: DigitalDrawingMoveRoot;
  private enemies!: DigitalDrawingStaticRoot;
  private gates: DigitalDrawingDigitCtrl[] = [];

  override onLoad(): void {
    super.onLoad();
    this.crowd = this.node.first(DigitalDrawingMoveRoot)!;
    this.enemies = this.node.first(DigitalDrawingStaticRoot)!;
    this.gates = this.node.all(DigitalDrawingDigitCtrl);
    this.listenTo(App.inst, DigitalDrawingEventDef.DigitalStartAttack, this.onDigitalStartAttack);
    this.listenTo(App.inst, DigitalDrawingEventDef.DigitalGameOver, this.onDigitalGameOver);
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  override onUpdateFrameLoop(dt: number): void {
    const { crowd, enemies } = this;
    if (!this.canAttack) crowd.checkCollide(this.gates);
    else if (this.attackType === DigitalDrawingAttackType.群殴) crowd.attack(enemies.getFirstIdTarget());
    else crowd.attackAll(enemies.getAllLiveTarget());
    enemies.onUpdate();
    crowd.onUpdate(dt);
    if (!this.canAttack) return;
    crowd.setCountLabelPos();
    // Both counts include those still falling, so the end waits for the last fall to finish. If
    // both sides are empty in the same step, it counts as a loss.
    if (!crowd.liveCount || !enemies.liveCount)
      App.inst.dispatchEventWith(DigitalDrawingEventDef.DigitalGameOver, crowd.liveCount > 0);
  }

  onDigitalStartAttack(): void {
    this.canAttack = true;
  }
  onDigitalGameOver({ data: win }: Event<boolean>): void {
    // The event comes again in each step while a side is empty; this lets only the first one set
    // the result and the sound.
    if (this.isGameOver) return;
    this.isGameOver = true;
    if (win) PlaySoundMgr.playSound('shengli');
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
