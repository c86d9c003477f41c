import { TouchBase } from '../../../kits/input/TouchBase';

/** Takes the touches on the frame. They turn nothing: only the tool does. */
export class EBEdgeTouchRotate extends TouchBase {
  useRotate = true;
}
