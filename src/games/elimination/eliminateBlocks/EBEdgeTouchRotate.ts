import { TouchBase } from '../../../kits/input/TouchBase';

/** Takes the touches on the frame. They turn nothing: only the tool does. */
export class EBEdgeTouchRotate extends TouchBase {
  useRotate = true;
  /** A thumb that holds the phone there keeps no finger from the blocks. */
  protected override hearsAllFingers = true;
}
