import type { Point } from './math';
import type { Node } from './node';

export type TouchType = 'start' | 'move' | 'end' | 'cancel';

export interface Listener {
  type: TouchType;
  fn: (event: TouchEvent) => void;
  owner: object;
  capture: boolean;
}

/** A finger that is down. */
export interface Finger {
  readonly id: number;
  readonly location: Point;
}

export interface TouchEvent {
  readonly type: TouchType;
  readonly id: number;
  /** On the screen, which is the world while no level camera has moved. */
  readonly location: Point;
  readonly delta: Point;
  readonly startLocation: Point;
  /**
   * The farthest that its moves have taken the finger from its start so far: one that trembles goes a long way on the
   * spot, and one that comes back has been away. Where it is lifted only `location` tells.
   */
  readonly strayed: number;
  /**
   * When the finger came down and when it was last heard of, in milliseconds of the device's clock: on a slow screen
   * steps come late. It lives on with the touch, so whoever keeps it knows later when the finger was lifted.
   */
  readonly press: { readonly from: number; readonly until: number };
  /**
   * All fingers that are down now, but for those that lie on a key and don't press it, and those that only hold the phone. A
   * `start` tells of these too.
   */
  readonly touches: readonly Finger[];
  /** The node that owns the touch. */
  readonly target: Node;
  /** The node whose listener hears it now. */
  readonly currentTarget: Node;
  /**
   * A cancel under a finger that is still down, since a window, a call or another app has come over it. The player has
   * decided nothing: what he drags may fall where it is, but no tap, shot or stroke counts.
   */
  readonly interrupted: boolean;
  /** Ancestors don't hear it. */
  stop(): void;
  /**
   * The listener refuses this start beside another finger. If that one goes soon or only holds the phone, and this one
   * draws the stroke of the next thumb, the listener hears it then from its start.
   */
  wait(): void;
  /** From now on the touch belongs to `currentTarget`; the old owner hears `cancel`. */
  take(): void;
}
