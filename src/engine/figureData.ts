import type { Picture } from './picture';

/** How one part of a figure stands at a moment, relative to its place at rest. */
export interface PartPose {
  x: number;
  y: number;
  /** Degrees anticlockwise about the part's pivot. */
  angle: number;
  scaleX: number;
  scaleY: number;
  /** 0 to 1. Parts that are `hidden` at rest (sweat, stars, dust) start at 0. */
  opacity: number;
  /** Another picture for the moment: a closed eye, an open lid. */
  picture?: Picture;
}

export interface FigurePart {
  name: string;
  picture: Picture;
  /** The pivot's place in the parent part's space (without a parent: in the figure's, feet at y = 0), y up. */
  x: number;
  y: number;
  /** The pivot inside the picture, as shares of its width and height from the lower left corner. Middle: 0.5, 0.5. */
  pivotX: number;
  pivotY: number;
  /** Moves with this part; a parent stands before its children in the list. */
  parent?: string;
  hidden?: boolean;
}

/** A motion moves parts by name; names that a figure lacks are ignored, so one motion serves many figures. */
export interface Motion {
  /** Exact: rules wait for it, also without a screen. */
  seconds: number;
  /** Named moments, in seconds from the start of a round. */
  events?: readonly { at: number; name: string }[];
  /** Writes the pose at `t`, the share of the round from 0 to 1. `part` answers a pose at rest, to be changed. */
  pose(t: number, part: (name: string) => PartPose): void;
}

export interface FigureData {
  name: string;
  width: number;
  height: number;
  /** In drawing order, hindmost first. */
  parts: readonly FigurePart[];
  /** The motion for a name that a game asks for, or none. */
  motion(name: string): Motion | undefined;
  /** Names that the figure itself lists, for callers that ask before they choose. */
  names: readonly string[];
  /** Other pictures for parts, by skin and part name. */
  skins?: Readonly<Record<string, Readonly<Record<string, Picture>>>>;
}
