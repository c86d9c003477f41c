import { App } from '../../../core/app/App';
import { Figure, type Node } from '../../../engine';
import { DigitalDrawingEventDef, DigitalDrawingSpineAni } from './DigitalDrawingDef';
import { DigitalDrawingTargetBase } from './DigitalDrawingTargetBase';

/** A fighter of either side. */
export abstract class DigitalDrawingAniTarget extends DigitalDrawingTargetBase {
  mHp = 2;
  /** It has finished falling. */
  canRemove = false;
  private damage = 0;
  private figure!: Figure;

  get isLive(): boolean {
    return this.damage < this.mHp;
  }

  override onLoad(): void {
    this.figure = this.node.first(Figure)!;
    this.listenTo(App.inst, DigitalDrawingEventDef.DigitalGameOver, this.onDigitalGameOver);
  }

  /** The node whose scale turns the figure left or right. */
  getSpineNode(): Node {
    return this.figure.node.parent!;
  }
  /** A loop that is running goes on. */
  playAnimation(name: string, loop: boolean, onComplete?: () => void): void {
    this.figure.play(name, loop).onComplete = onComplete;
  }

  beAttack(damage = 1): void {
    this.damage += damage;
    if (this.isLive) return;
    this.playAnimation(DigitalDrawingSpineAni.shibai, false, () => {
      this.canRemove = true;
    });
  }
  onDigitalGameOver(): void {
    if (this.isLive) this.playAnimation(DigitalDrawingSpineAni.shengli, true);
  }
}
