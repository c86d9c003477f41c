import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, tween } from '../../../engine';
import { AirdropRescueDropItem } from './AirdropRescueDropItem';

/** What is seen and heard of a crate's way down: its child "parachute" opens and folds, and the sea splashes. */
export class Parachute extends Component {
  /** In the item layer. */
  seaY = 0;
  private phase: 'packed' | 'open' | 'folded' = 'packed';
  private isSunk = false;

  override update(): void {
    const crate = this.node.get(AirdropRescueDropItem)!;
    if (!crate.isDroped) return;
    if (this.phase === 'packed') this.turn('open');
    const sinks = !this.isSunk && this.node.y < this.seaY;
    if (sinks) PlaySoundMgr.playSound('sink');
    this.isSunk ||= sinks;
    if (this.phase === 'open' && (crate.target || sinks)) this.turn('folded');
  }
  onBeginContact(): void {
    if (this.phase !== 'open') return;
    PlaySoundMgr.playSound('fangxia');
    this.turn('folded');
  }

  private turn(phase: 'open' | 'folded'): void {
    this.phase = phase;
    const opens = phase === 'open';
    tween(this.node.child('parachute')!)
      .to(0.3, { scale: opens ? 1 : 0 }, opens ? ease.backOut : ease.quadOut)
      .start();
  }
}
