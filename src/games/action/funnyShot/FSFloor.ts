/*
 * Shows a splash where a bullet meets the floor, then leaves the contact to the base class.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { BodyShape, Contact } from '../../../engine/physics';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { FSBullet } from './FSBullet';
import { FSDestroyBulletObjBase } from './FSDestroyBulletObjBase';

/** Bullets that miss the cup splash where they come down. */
export class FSFloor extends FSDestroyBulletObjBase {
  splashes!: EffectPool;

  override onBeginContact(contact: Contact, self: BodyShape, other: BodyShape): void {
    const bullet = other.node.get(FSBullet);
    // Asked before super, which may change needDestroy: a bullet that is already marked gets no
    // splash.
    if (bullet && !bullet.needDestroy) this.splashes.play(other.node.worldPlace);
    super.onBeginContact(contact, self, other);
  }
  afterCallback(): void {
    PlaySoundMgr.playSound('落空');
  }
}
