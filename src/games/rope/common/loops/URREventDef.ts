/*
 * Names the events that pass between the loops' components over App.inst and shapes their data.
 * One tap runs from ClickRopeNode to CheckRopeCanUnite and, after the slide, to CheckGameOver.
 */
import type { Node, Point } from '../../../../engine';

export const URREventDef = {
  ClickRopeNode: 'URRClickRopeNode',
  CheckRopeCanUnite: 'URRCheckRopeCanUnite',
  CheckGameOver: 'URRCheckGameOver',
  PlayPlayerAni: 'URRPlayPlayerAni',
  CreateEffect: 'URRCreateEffect',
} as const;

/** Called once, when a tap has been fully dealt with. */
export type Done = () => void;

export interface Click {
  touchPos: Point;
  callback?: Done;
}
export interface Check {
  targetNode: Node;
  parent: Node;
  callback?: Done;
}
export interface EffectOrder {
  res: string;
  posArr: readonly Point[];
  cb?: Done;
}
