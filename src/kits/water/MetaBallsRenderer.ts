import { material } from '../../art/drawing/palette';
import { Liquid } from '../../engine';
import type { Drops } from '../../engine/physics';

/** Shows the drops of a liquid as one surface; water unless a game gives other colours. */
export class MetaBallsRenderer extends Liquid {
  override onAttach(): void {
    if (!Object.keys(this.colors).length) this.colors = { 0: [material.water, material.waterHi] };
  }

  SetParticles(particles: Drops | undefined): void {
    this.source = particles;
  }
}
