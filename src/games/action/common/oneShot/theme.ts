import type { Tones } from '../../../../art/drawing/palette';
import type { FigureData, Picture } from '../../../../engine';

export interface WallLook {
  tones: Tones;
  pattern: 'grain' | 'stripes' | 'sheen' | 'studs';
}

/** A whole set of pictures and sounds; the rules are the same in all. */
export interface Theme {
  shooter: FigureData;
  /** Who is to be hit, or in a ball game the goal. */
  target?: FigureData;
  /** The target once it has got what was thrown. */
  gifted?: FigureData;
  goal?: Picture;
  /** Of a basket: the ball falls in from above, behind this. */
  goalFront?: Picture;
  /** Watches, or stands in the way. */
  rival?: FigureData;
  /** Jumps up and down before the goal. */
  keeper?: FigureData;
  /** Stand below and cheer. */
  fans?: readonly FigureData[];
  isKicked?: boolean;
  hasGlove?: boolean;
  missile: Picture;
  /** Of the aim line and the tail. */
  colour: Tones;
  wall: WallLook;
  hit: { effect: FigureData; sound: string };
  background: (width: number, height: number) => Picture;
}
