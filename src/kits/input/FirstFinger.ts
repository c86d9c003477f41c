import type { TouchEvent } from '../../engine';

/** For pieces that one finger moves: tells its events from those of fingers that join in. */
export class FirstFinger {
  private id?: number;

  /** Ask once for every event. */
  leads(event: TouchEvent): boolean {
    const { type, id, touches } = event;
    // A finger may have gone without a word, as when its node was hidden.
    if (type === 'start' && !touches.some((finger) => finger.id === this.id)) this.id = id;
    const leads = id === this.id;
    if (type === 'start' && !leads) event.wait();
    if (leads && (type === 'end' || type === 'cancel')) this.id = undefined;
    return leads;
  }
}
