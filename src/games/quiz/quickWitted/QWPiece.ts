/*
 * Gives subclasses a way to hear app events by their data alone. Each call to hear stores how to
 * undo it, and onDisable runs and empties that store, so nothing is taken off twice.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component } from '../../../engine';

/** A piece that hears events until it is disabled. */
export abstract class QWPiece extends Component {
  private readonly leave: (() => void)[] = [];

  onDisable(): void {
    for (const off of this.leave.splice(0)) off();
  }

  protected hear<T>(name: string, handle: (data: T) => void): void {
    const listener = ({ data }: Event<T>) => handle(data);
    App.inst.on(name, listener, this);
    this.leave.push(() => App.inst.off(name, listener, this));
  }
}
