import { App } from '../../../core/app/App';
import type { TouchEvent } from '../../../engine';
import { TouchBase } from '../../../kits/input/TouchBase';
import { ResponseCEventDef } from './ResponseCEventDef';

/** A car starts as the finger comes down. */
export class ResponseCTouch extends TouchBase {
  override onTouchStart(event: TouchEvent): void {
    App.inst.dispatchEventWith(ResponseCEventDef.LaunchCar, event);
  }
}
