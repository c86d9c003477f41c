import { App } from '../../../../core/app/App';
import { EREventDef } from '../EREventDef';
import { ERLineBoard } from './ERLineBoard';

/** Shrinks line by line until nothing is left. */
export class ERItemMapLogic1 extends ERLineBoard {
  protected shrunk(): void {
    this.openInput();
    if (!this.currLine) this.scheduleOnce(() => App.inst.dispatchEventWith(EREventDef.EliminateFinish), 0.2);
  }
}
