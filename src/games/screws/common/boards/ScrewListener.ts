import type { Event } from '../../../../core/app/Event';
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import { Component } from '../../../../engine';

/** A piece that hears events of the level until it is disabled. */
export abstract class ScrewListener extends Component {
  private readonly leaves: (() => void)[] = [];

  protected hear<D>(type: string, listener: (event: Event<D>) => void): void {
    QuonEventDispatcher.on(type, listener, this);
    this.leaves.push(() => QuonEventDispatcher.off(type, listener, this));
  }
  onDisable(): void {
    for (const leave of this.leaves.splice(0)) leave();
  }
}
