import { Component, component, Figure, type FigureData, type Node, node, type Point } from '../../engine';

/** A layer of short effects. One that is over is hidden, and used again before a new one is made. */
export class EffectPool extends Component {
  source!: { make: () => Node };
  /** How long an effect is shown. */
  seconds = 1;
  private readonly idle: Node[] = [];

  /** Shows an effect at a point of the world, its figure from the start. The caller may turn, scale or tint it. */
  play(world: Point, done?: () => void): Node {
    const effect = this.idle.pop() ?? this.source.make();
    if (!effect.parent) this.node.add(effect);
    effect.worldPlace = world;
    effect.active = true;
    effect.first(Figure)?.play('animation');
    this.scheduleOnce(() => {
      effect.active = false;
      this.idle.push(effect);
      done?.();
    }, this.seconds);
    return effect;
  }
}

/** A layer for one of `art/figures/effects`, or for nodes of the game's own. */
export function effectPool(effect: FigureData | (() => Node), seconds = 1, name = 'effects'): Node {
  const make = typeof effect === 'function' ? effect : () => node('effect', {}, [component(Figure, { data: effect })]);
  return node(name, {}, [component(EffectPool, { source: { make }, seconds })]);
}
