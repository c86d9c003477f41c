import { Component } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { FSBullet } from './FSBullet';

/** Takes the bullets that touch it, unless another has taken them. */
export abstract class FSDestroyBulletObjBase extends Component {
  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    const bullet = other.node.get(FSBullet);
    if (!bullet || bullet.needDestroy) return;
    bullet.setDestroy();
    this.afterCallback();
  }

  abstract afterCallback(): void;
}
