import { App } from '../../../core/app/App';
import { Component, ease, tween } from '../../../engine';
import RescueDrawLineEvent from './RescueDrawLineEvent';

/** Tells of a fall to come, while all stands still. */
export class FallMark extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, RescueDrawLineEvent.RescueGameStartTimeOut, this.leave);
    tween(this.node).by(0.5, { y: -12 }, ease.sineOut).by(0.5, { y: 12 }, ease.sineOut).forever().start();
  }

  private leave(): void {
    this.node.active = false;
  }
}
