import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, tween } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { FSBullet } from './FSBullet';

/** A bullet that flies in comes out of the exit, as fast as it was. */
export class FSPortal extends Component {
  exit!: Node;

  override onLoad(): void {
    tween(this.node).by(2, { angle: 360 }).forever().start();
    tween(this.exit).by(2, { angle: -360 }).forever().start();
  }

  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    other.node.get(FSBullet)?.updatePos(this.exit.worldPlace, () => PlaySoundMgr.playSound('xiaoshi'));
  }
}
