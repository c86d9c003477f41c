import { App } from '../../../core/app/App';
import { Component, ease, tween } from '../../../engine';
import RescueDrawLineEvent from './RescueDrawLineEvent';

/** Tells of a fall to come, while all stands still. */
export class FallMark extends Component {
  onLoad(): void {
    App.inst.on(RescueDrawLineEvent.RescueGameStartTimeOut, this.leave, this);
    tween(this.node).by(0.5, { y: -12 }, ease.sineOut).by(0.5, { y: 12 }, ease.sineOut).forever().start();
  }
  onDisable(): void {
    App.inst.off(RescueDrawLineEvent.RescueGameStartTimeOut, this.leave, this);
  }

  private leave(): void {
    this.node.active = false;
  }
}
