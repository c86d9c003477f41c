import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, type Point } from '../../../engine';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { FFMgrBase } from './FFMgrBase';
import { FFUtils } from './FFUtils';

const blastSeconds = 0.1;
const blastScale = 3.4;
const awaySeconds = 5;

/** Goes off when a stuck ball touches it, and takes those around with it. After a while a new one lies there. */
export class FFBomb extends Component {
  blasts?: EffectPool;
  /** Seconds since it went off. */
  private since?: number;

  get worldPolygon(): Point[] {
    return (this.since ?? 0) > blastSeconds ? [] : FFUtils.worldOutline(this.node);
  }

  goOff(): void {
    if (this.since !== undefined) return;
    this.since = 0;
    assign(this.node, { scale: blastScale, opacity: 0 });
    this.blasts?.play(this.node.worldPlace);
    PlaySoundMgr.playSound('baozha');
  }

  onUpdate(dt: number): void {
    if (this.since === undefined) return;
    this.since += dt;
    if (this.since < awaySeconds) return;
    this.since = undefined;
    assign(this.node, { scale: 1, opacity: 255 });
  }
}

export class FFBombMgr extends FFMgrBase<FFBomb> {
  protected readonly pieceType = FFBomb;
}
