import { material, white } from '../../art/drawing/palette';
import { area, disc, drawing } from '../../art/drawing/shapes';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { Component, component, ease, type Node, node, pictureNode, tween } from '../../engine';
import { EffectPool, effectPool } from '../screen/EffectPool';

const splash = () =>
  drawing('water splash', [-60, -96, 120, 96], () =>
    [
      area('M-56 0Q-50-44-40-62Q-30-30-22-24Q-10-70 0-92Q10-70 22-24Q30-30 40-62Q50-44 56 0z', material.water),
      area('M-40 0Q-34-22-30-30Q-20-12-14-10Q-6-36 0-52Q6-36 14-10Q20-12 30-30Q34-22 40 0z', white),
      disc(-52, -76, 6, material.water) + disc(50, -84, 7, material.water) + disc(20, -90, 5, white),
    ].join(''),
  );

/** Rises from the water and falls back. */
class Splash extends Component {
  override onEnable(): void {
    tween(this.node)
      .set({ scaleX: 0.5, scaleY: 0.2, opacity: 255 })
      .to(0.16, { scaleX: 1, scaleY: 1.15 }, ease.quadOut)
      .to(0.3, { scaleX: 1.25, scaleY: 0.1, opacity: 0 }, ease.quadIn)
      .start();
  }
}

/** Everything that falls into the water does so with a splash. */
class Splashes extends Component {
  things: readonly Node[] = [];
  waterLine = 0;
  private readonly sunk = new Set<Node>();

  override lateUpdate(): void {
    for (const thing of this.things) {
      if (thing.y > this.waterLine + 10) {
        // A finger may have dipped it in.
        this.sunk.delete(thing);
        continue;
      }
      if (this.sunk.has(thing)) continue;
      this.sunk.add(thing);
      this.node.get(EffectPool)!.play(this.node.toWorld({ x: thing.x, y: this.waterLine - 6 }));
      PlaySoundMgr.playSound('sink');
    }
  }
}

/** A layer of splashes for games that say themselves where something sinks. */
export const splashPool = (): Node =>
  effectPool(
    () => node('splash', {}, [pictureNode('look', splash(), { anchor: [0.5, 0] }, [component(Splash)])]),
    0.5,
    'splashes',
  );

/** A layer for the splashes of these nodes; its parent has the same space as theirs. */
export function splashes(things: readonly Node[], waterLine: number): Node {
  const layer = splashPool();
  layer.addComponent(Splashes, { things, waterLine });
  return layer;
}
