import type { Color } from '../color';
import type { Picture } from '../picture';
import { Drawable, drawn } from './drawable';

/** How a burst or a stream looks. Only the view works it out; rules never read it. */
export interface ParticleRecipe {
  pictures: readonly Picture[];
  /** How many at once; in a stream how many a second. */
  count: number;
  stream?: boolean;
  /** Seconds that one lives, from and to. */
  life: readonly [number, number];
  /** Units a second, from and to. */
  speed: readonly [number, number];
  /** Direction in degrees and how far it spreads to both sides. */
  angle?: number;
  spread?: number;
  /** Units a second², downwards. */
  gravity?: number;
  /** Where they start, around the node. */
  area?: readonly [number, number];
  scale?: readonly [from: number, to: number];
  opacity?: readonly [from: number, to: number];
  color?: readonly [from: Color, to: Color];
  /** Degrees a second, to both sides. */
  turn?: number;
}

export class Particles extends Drawable {
  @drawn recipe?: ParticleRecipe;
  @drawn playing = false;
  /** Grows with each `play`, so that the view sees a restart. */
  @drawn round = 0;
  /** Plays as soon as it is shown. */
  auto = false;

  override onEnable(): void {
    if (this.auto) this.play();
  }
  play(): void {
    this.round++;
    this.playing = true;
  }
  stop(): void {
    this.playing = false;
  }
}
