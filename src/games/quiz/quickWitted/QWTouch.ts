import { App } from '../../../core/app/App';
import { Component, type TouchEvent } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { QWEventDef } from './QWEventDef';

/** A touch lets the ladder go: once for each, and only while the view stands still. */
export class QWTouch extends Component {
  isReady = false;
  /** Still to be let go. How the last one falls decides the level, so nobody has to wait for anything then. */
  ladders = 1;
  private readonly taps = new OneTap();

  override onEnable(): void {
    for (const name of [QWEventDef.OrignalMoveFinish, QWEventDef.SyncLadderPos])
      this.listenTo(App.inst, name, () => {
        this.isReady = true;
      });
    this.node.on('start', this.release, this);
  }

  private release(event: TouchEvent): void {
    if (!this.taps.tap(event) && !this.isReady && this.ladders > 0) notYet(event.location);
    if (!this.isReady || LevelOutcome.isDecided) return;
    this.isReady = false;
    this.ladders--;
    App.inst.dispatchEventWith(QWEventDef.ReleaseLadder);
  }
}
