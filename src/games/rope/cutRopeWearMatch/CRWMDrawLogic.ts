import { KnifeLine } from '../common/ropes/KnifeLine';
import { CRWMWearMatchEvent } from './CRWMWearMatchEvent';

export class CRWMDrawLogic extends KnifeLine {
  protected readonly answer = CRWMWearMatchEvent.LineCutRope;
}
