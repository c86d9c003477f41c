/*
 * Turns touches on its node into TouchScreen events on the app, so that the cannon needs no link
 * to this component. A start sends the world position, a move only the sideways delta, and an end
 * the delta with its type.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import type { Point, TouchEvent } from '../../../engine';
import { heldToPlay } from '../../../engine/keys';
import { TouchBase } from '../../../kits/input/TouchBase';
import { FFEvent, FFTouchScreenType, type ScreenTouch } from './FFDef';

/** Tells the player's cannon of the finger, until the fight is over. */
export class FFTouchCtrl extends TouchBase {
  override onLoad(): void {
    super.onLoad();
    heldToPlay.add(this.node);
  }
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onDisable);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.dispatchCannonEvent(undefined, FFTouchScreenType.Start, event.location);
  }
  override onTouchMove({ delta }: TouchEvent): void {
    this.dispatchCannonEvent(delta.x);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    this.dispatchCannonEvent(event.delta.x, FFTouchScreenType.End);
  }

  /**
   * What a caller leaves out stays undefined, so a listener knows a move by its missing touchType.
   */
  dispatchCannonEvent(deltaX?: number, touchType?: FFTouchScreenType, worldPos?: Point): void {
    App.inst.dispatchEventWith(FFEvent.TouchScreen, { deltaX, touchType, worldPos } satisfies ScreenTouch);
  }
}
