import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, component, ease, type Node, node, pictureNode, tween } from '../../../engine';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { splash } from './art';
import { waterLine } from './things';

/** Rises from the water and falls back. */
class Splash extends Component {
  onEnable(): void {
    tween(this.node)
      .set({ scaleX: 0.5, scaleY: 0.2, opacity: 255 })
      .to(0.16, { scaleX: 1, scaleY: 1.15 }, ease.quadOut)
      .to(0.3, { scaleX: 1.25, scaleY: 0.1, opacity: 0 }, ease.quadIn)
      .start();
  }
}

/** Every ball that misses the boats falls into the lake with a splash. */
export class SplashShow extends Component {
  balls: readonly Node[] = [];
  private readonly sunk = new Set<Node>();

  lateUpdate(): void {
    for (const ball of this.balls) {
      if (ball.y > waterLine + 10 || this.sunk.has(ball)) continue;
      this.sunk.add(ball);
      this.node.get(EffectPool)!.play(this.node.toWorld({ x: ball.x, y: waterLine - 6 }));
      PlaySoundMgr.playSound('sink');
    }
  }
}

export function splashes(balls: readonly Node[]): Node {
  const layer = effectPool(
    () => node('splash', {}, [component(Splash), pictureNode('look', splash(), { anchor: [0.5, 0] })]),
    0.5,
    'splashes',
  );
  layer.addComponent(SplashShow, { balls });
  return layer;
}
