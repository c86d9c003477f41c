import { App } from '../../../core/app/App';
import { Component, ease, stage, tween } from '../../../engine';
import RescueDrawLineEvent from './RescueDrawLineEvent';

/** Tells of a fall to come, while all stands still. */
export class FallMark extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, RescueDrawLineEvent.RescueGameStartTimeOut, this.leave);
    tween(this.node).by(0.5, { y: -12 }, ease.sineOut).by(0.5, { y: 12 }, ease.sineOut).forever().start();
  }

  /** Not at once: who leaves the bus while it calls keeps the next mark from hearing. */
  private leave(): void {
    stage.defer(() => {
      this.node.active = false;
    });
  }
}
