/*
 * Fits the shared physics rope to the clothes game with its own link type, a mesh with a line
 * width of 10 and the game's events.
 */
import { GraphicsSpriteMesh_rope } from '../../../kits/ribbon/GraphicsSpriteMesh_rope';
import { PhysicsRope } from '../common/ropes/PhysicsRope';
import { RopeLink } from '../common/ropes/RopeLink';
import { CRWMWearMatchEvent } from './CRWMWearMatchEvent';

export class CRWMRopeCutLogic extends RopeLink {}

export class CRWMRopeMesh extends GraphicsSpriteMesh_rope {
  override lineWidth = 10;
}

/** The rope of the clothes game. */
export class CRWMRopeLogic extends PhysicsRope {
  protected readonly Link = CRWMRopeCutLogic;
  /**
   * breakAll has to stay the event with which the game's HangingSet is built.
   */
  protected readonly events = {
    line: CRWMWearMatchEvent.DrawLineEnd,
    breakAll: CRWMWearMatchEvent.BrokenAllRope,
    answer: CRWMWearMatchEvent.LineCutRope,
    broken: CRWMWearMatchEvent.BrokenRope,
  };
}
