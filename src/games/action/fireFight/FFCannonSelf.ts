/*
 * Turns touch events into moves and state changes of the cannon. The state setter of the base
 * class starts the firing, which then repeats by itself until the state is Idle again.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { FFCannonBase } from './FFCannonBase';
import { FFCannonState, FFEvent, FFTouchScreenType, type ScreenTouch } from './FFDef';

/** Follows the finger, and fires while that is down. */
export class FFCannonSelf extends FFCannonBase {
  override onEnable(): void {
    this.listenTo(App.inst, FFEvent.TouchScreen, this.onTouchScreen);
  }

  onTouchScreen({ data: { deltaX = 0, touchType, worldPos } }: Event<ScreenTouch>): void {
    // A finger at x = 120 over a cannon at 80 gives a move of 40; without worldPos the event's own
    // delta serves.
    this.setCannonPosX(worldPos ? this.node.parent!.toLocal(worldPos).x - this.node.x : deltaX);
    // A drag without touchType leaves the state alone, so firing goes on.
    if (touchType !== undefined)
      this.state = touchType === FFTouchScreenType.Start ? FFCannonState.Launch : FFCannonState.Idle;
  }

  override startLaunch(): void {
    super.startLaunch(false);
    PlaySoundMgr.playSound('kaipao');
  }
}
