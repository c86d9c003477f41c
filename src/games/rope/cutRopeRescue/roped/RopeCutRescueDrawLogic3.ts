/*
 * Binds the shared knife line to the rescue levels' KnifeMoveEnd event.
 */
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { KnifeLine } from '../../common/ropes/KnifeLine';

export class RopeCutRescueDrawLogic3 extends KnifeLine {
  protected readonly answer = RopeCutRescueEvent.KnifeMoveEnd;
}
