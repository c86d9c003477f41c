import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component } from '../../../engine';
import { RevoluteJoint, RigidBody } from '../../../engine/physics';
import { report } from '../common/scenes/ReportedLogic';
import { GCDetectionColliderBase } from './detectors';
import { GCEventDef } from './GCDef';

/** The hinge of a gate, until the start. */
export class GCJoint extends RevoluteJoint {
  remove(): void {
    this.enabled = false;
  }
}

/** A piece that stays where it is from the start on. */
export class GCRigidBody extends RigidBody {
  setStartConfig(): void {
    this.type = 'static';
  }
}

/** The check at the start. */
export class GCColliderMgr extends Component {
  colliders: GCDetectionColliderBase[] = [];
  joints: GCJoint[] = [];
  rigidBodys: GCRigidBody[] = [];
  private isStarted = false;

  /** Whether the player has still something to close. */
  get isOpen(): boolean {
    return !this.isStarted && !this.isClosed;
  }
  private get isClosed(): boolean {
    return this.colliders.every((collider) => collider.isMeetCondition);
  }

  override onLoad(): void {
    this.colliders = this.node.all(GCDetectionColliderBase);
    this.joints = this.node.all(GCJoint);
    this.rigidBodys = this.node.all(GCRigidBody);
    this.listenTo(App.inst, GCEventDef.Start, this.onStart);
  }

  private onStart({ data }: Event<{ isWaitChase: boolean }>): void {
    this.isStarted = true;
    for (const joint of this.joints) joint.remove();
    for (const body of this.rigidBodys) body.setStartConfig();
    if (this.isClosed) report(true);
    else if (!data.isWaitChase) report(false);
  }
}
