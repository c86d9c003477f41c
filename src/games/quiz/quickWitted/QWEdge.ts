/*
 * Reports the level lost on contact, and syncs its body after each scroll, because the ground edge
 * is moved along with the scrolled scene.
 */
import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { report } from '../common/scenes/ReportedLogic';
import { QWEventDef } from './QWEventDef';

/** Whatever touches it has fallen off the tower. */
export class QWEdge extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, QWEventDef.SyncLadderPos, () => this.node.get(RigidBody)!.sync());
  }
  onBeginContact(): void {
    report(false);
  }
}
