/*
 * Sprays drops at the surface of a liquid while it is being filled. Each update sets the node's
 * height to the surface and starts or stops the particles as filling begins or ends.
 */
import { disc, drawing } from '../../art/drawing/shapes';
import { type Color, Component, type ParticleRecipe, Particles } from '../../engine';
import type { Water } from './Water';

const drops = (color: Color): ParticleRecipe => ({
  pictures: [drawing(`splash ${color}`, [-6, -6, 12, 12], () => disc(0, 0, 6, color), 0)],
  count: 34,
  stream: true,
  life: [0.22, 0.36],
  speed: [110, 210],
  angle: 90,
  spread: 24,
  gravity: 900,
  area: [12, 2],
  scale: [1, 0.5],
  opacity: [1, 0.7],
});

/** Drops that leap where a stream meets the rising liquid. */
export class Splash extends Component {
  water!: Water;

  override update(): void {
    const { node, water } = this;
    const particles = node.get(Particles)!;
    if (water.isFilling) {
      node.y = water.surface;
      // The recipe is set only at the start, so its colour holds until the particles stop.
      if (particles.playing) return;
      particles.recipe = drops(water.infos.at(-1)!.light);
      particles.play();
    } else if (particles.playing) particles.stop();
  }
}
