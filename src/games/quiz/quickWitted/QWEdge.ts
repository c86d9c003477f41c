import { RigidBody } from '../../../engine/physics';
import { report } from '../common/scenes/ReportedLogic';
import { QWEventDef } from './QWEventDef';
import { QWPiece } from './QWPiece';

/** Whatever touches it has fallen off the tower. */
export class QWEdge extends QWPiece {
  onEnable(): void {
    this.hear(QWEventDef.SyncLadderPos, () => this.node.get(RigidBody)!.sync());
  }
  onBeginContact(): void {
    report(false);
  }
}
