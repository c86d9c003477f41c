import { DrawLogicBase } from './DrawLogicBase';

/** Drawing with a finger on the child "TouchNode", and a way to begin anew. */
export abstract class DrawLogicBase2 extends DrawLogicBase {
  protected override readonly touchName = 'TouchNode';

  onReset(): void {
    this.lineGraphicsCom.clear();
  }
}
