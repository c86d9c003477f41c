/*
 * Turns a released ladder into a falling body and decides, shortly after its first touch, whether
 * it stands. A standing ladder becomes static, calls the climber to its place and switches physics
 * off until the camera has followed. Contacts with an edge are left to QWEdge.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { BodyBox, type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { QWEdge } from './QWEdge';
import { QWEventDef } from './QWEventDef';
import { QWUtil } from './QWUtil';

export class QWLadder extends Component {
  override onEnable(): void {
    // A ladder still on the rope has no body yet.
    this.listenTo(App.inst, QWEventDef.SyncLadderPos, () => this.node.get(RigidBody)?.sync());
  }

  activate(): void {
    this.node.active = true;
  }
  addPhysicsCom(gravityScale: number): void {
    const { node } = this;
    node.addComponent(RigidBody, { gravityScale, reportsContacts: true });
    node.addComponent(BodyBox, { size: { width: node.width, height: node.height }, friction: 0 });
  }

  onBeginContact(_contact: Contact, self: BodyShape, other: BodyShape): void {
    const body = self.body!;
    if (!body.reportsContacts || other.node.get(QWEdge)) return;
    // Cleared at the first hit, so that one ladder sounds and is judged only once.
    body.reportsContacts = false;
    PlaySoundMgr.playSound('pengzhuang');
    this.scheduleOnce(() => this.settle(body), 0.05);
  }

  private settle(body: RigidBody): void {
    // A ladder that still turns this fast is toppling: it stays a moving body and no climb starts.
    if (Math.abs(body.angularVelocity) >= 1 || LevelOutcome.isDecided) return;
    body.type = 'static';
    App.inst.dispatchEventWith(QWEventDef.PlayerClimb, this.node.worldPlace);
    QWUtil.setPhysicalMgrEnable(false);
  }
}
