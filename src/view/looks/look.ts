import type { Container } from 'pixi.js';
import type { RenderTexture } from '../../engine/look/camera';
import type { Painted, Paintings } from '../paintings';

/** Moves further than anything that may be drawn less often. */
export const fast = Number.POSITIVE_INFINITY;

/** What the screen shows of one component. */
export interface Look {
  /** Stands in its node's own space, y down. */
  readonly object: Container;
  /** Follows the component and its node; must be cheap when nothing has changed. */
  update(): void;
  /** Every now and then: paints again what is shown much larger or smaller than it was painted; `anew`: at any difference. */
  sharpen?(anew: boolean): void;
  /** Every frame in which the node can be seen. Answers how far anything has moved, in pixels. */
  animate?(seconds: number): number;
  destroy(): void;
}

/** What all looks share. */
export interface Scene {
  readonly paintings: Paintings;
  /** Pixels of the screen for each unit of the stage. */
  readonly scale: number;
  /** What a camera has painted. */
  taken(target: RenderTexture): Painted;
}
