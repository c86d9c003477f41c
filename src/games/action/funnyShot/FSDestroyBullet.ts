/*
 * Adds a bursting sound, and a puff at its own place if a pool is set, for each bullet the base
 * class takes.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { FSDestroyBulletObjBase } from './FSDestroyBulletObjBase';

/** Bursts bullets. */
export class FSDestroyBullet extends FSDestroyBulletObjBase {
  puffs?: EffectPool;

  afterCallback(): void {
    PlaySoundMgr.playSound('破裂');
    this.puffs?.play(this.node.worldPlace);
  }
}
