import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, Figure, tween } from '../../../engine';
import { SCScrewColorType } from './ScrewJamEvent';

/** A box for two or three screws of its colour. */
export class ScrewJamLogic extends Component {
  colour = SCScrewColorType.None;
  wanted = 3;
  private shown = 0;

  getDesScrewNum(): number {
    return this.wanted;
  }
  getScrewColorType(): SCScrewColorType {
    return this.colour;
  }

  /** Shows its n-th screw, from 1. Only the one that fills it calls `done`, so that it leaves once. */
  showScrew(n: number, done: () => void): void {
    this.node.child('screws')!.children[n - 1].active = true;
    tween(this.node).to(0.06, { scaleY: 0.92 }).to(0.12, { scaleY: 1 }, ease.backOut).start();
    if (++this.shown === this.wanted) done();
  }

  playFillAnim(): void {
    PlaySoundMgr.playSound('xiaowan');
    tween(this.node.child('lid')!).set({ active: true }).to(0.2, { scaleY: 1 }, ease.backOut).start();
    const stars = this.node.child('stars')!;
    stars.active = true;
    stars.get(Figure)!.play('animation');
  }
}
