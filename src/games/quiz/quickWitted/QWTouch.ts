import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { QWEventDef } from './QWEventDef';

/** A touch lets the ladder go: once for each, and only while the view stands still. */
export class QWTouch extends Component {
  isReady = false;

  override onEnable(): void {
    for (const name of [QWEventDef.OrignalMoveFinish, QWEventDef.SyncLadderPos])
      this.listenTo(App.inst, name, () => {
        this.isReady = true;
      });
    this.node.on('start', this.release, this);
  }

  private release(): void {
    if (!this.isReady || LevelOutcome.isDecided) return;
    this.isReady = false;
    App.inst.dispatchEventWith(QWEventDef.ReleaseLadder);
  }
}
