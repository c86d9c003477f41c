/*
 * Names the events that link grid, frame, bursts, watcher and tool, and types the data that two of
 * them carry.
 */
import type { Color, Point } from '../../../engine';

export const EBEventDef = {
  EdgeRotate: 'EdgeRotate',
  CreateEffect: 'CreateEffect',
  ClearPlaySoundFlag: 'ClearPlaySoundFlag',
} as const;

export interface EdgeTurn {
  angle: number;
  rotateFinish: () => void;
}

export interface Vanishing {
  color: Color;
  /** In world space. */
  pos: Point;
  angle: number;
}
