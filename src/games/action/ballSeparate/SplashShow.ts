/*
 * Watches the balls each frame and plays a splash and a sound for each that reaches the water.
 * `splashes` puts the component on the pool's own layer, because it looks for its `EffectPool` on
 * its node.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node } from '../../../engine';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { splashPool } from '../common/splash/splashPool';
import { waterLine } from './things';

/** Every ball that misses the boats falls into the lake with a splash. */
export class SplashShow extends Component {
  balls: readonly Node[] = [];
  private readonly sunk = new Set<Node>();

  lateUpdate(): void {
    for (const ball of this.balls) {
      // The set keeps a ball to one splash, though it stays below the line in later frames.
      if (ball.y > waterLine + 10 || this.sunk.has(ball)) continue;
      this.sunk.add(ball);
      this.node.get(EffectPool)!.play(this.node.toWorld({ x: ball.x, y: waterLine - 6 }));
      PlaySoundMgr.playSound('sink');
    }
  }
}

export function splashes(balls: readonly Node[]): Node {
  const layer = splashPool();
  layer.addComponent(SplashShow, { balls });
  return layer;
}
