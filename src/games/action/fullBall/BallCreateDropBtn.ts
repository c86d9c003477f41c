import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component, instantiate, Label, type Prefab, stage, type TouchEvent, tween } from '../../../engine';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';

/** A key that pours its drops while it is held. */
export class BallCreateDropBtn extends Component {
  dropPrefab!: Prefab;
  dropCount = 10;
  dropTimeCountDown = 0.2;
  iconScaleAniCount = 0.5;

  curDropCount = 0;
  dropTimeCount = 0;
  needCreate = false;
  isPlayScaleAni = false;
  lastDropTimeCount = Number.NEGATIVE_INFINITY;

  get isDropAll(): boolean {
    return this.curDropCount === this.dropCount;
  }

  override onLoad(): void {
    this.node.get(ClickCtrl)!.clickEvents = [(event) => this.onClick(event)];
    this.showCount();
  }

  onReset(): void {
    this.curDropCount = this.dropTimeCount = 0;
    this.needCreate = this.isPlayScaleAni = false;
    this.lastDropTimeCount = Number.NEGATIVE_INFINITY;
    this.showCount();
  }

  onClick({ type }: TouchEvent): void {
    if (type !== 'start') {
      this.needCreate = this.isPlayScaleAni = false;
      App.inst.dispatchEventWith(EventDef.BallGuideStep);
    } else if (stage.now - this.lastDropTimeCount >= 1000 * this.dropTimeCountDown) {
      this.needCreate = true;
      this.dropTimeCount = 0;
    }
  }

  onUpdate(dt: number): void {
    if (!this.needCreate) return;
    if (this.dropTimeCount >= this.dropTimeCountDown) this.dropTimeCount = 0;
    if (this.dropTimeCount === 0) {
      this.createDrop();
      this.lastDropTimeCount = stage.now;
    }
    this.dropTimeCount += dt;
  }

  createDrop(): void {
    console.log('创建掉落物+++');
    if (this.isDropAll) return;
    this.playIconAni();
    this.curDropCount++;
    this.showCount();
    App.inst.dispatchEventWith(EventDef.BallCreateDrop, instantiate(this.dropPrefab));
  }

  playIconAni(): void {
    if (this.isPlayScaleAni) return;
    this.isPlayScaleAni = true;
    tween(this.node.child('icon')!)
      .set({ scale: 1 })
      .to(0.1, { scale: 1 + this.iconScaleAniCount })
      .to(0.1, { scale: 1 })
      .start();
  }

  private showCount(): void {
    this.node.first(Label)!.text = `x${this.dropCount - this.curDropCount}`;
    this.node.opacity = this.isDropAll ? 130 : 255;
  }
}
