import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component } from '../../../../engine';

/** What one piece listens to on the bus, so that it can stop all at once. */
export class Ears {
  private stops: (() => void)[] = [];

  on<T = undefined>(name: string, hear: (data: T) => void): void {
    const listener = ({ data }: Event<T>) => hear(data);
    App.inst.on(name, listener, this);
    this.stops.push(() => App.inst.off(name, listener, this));
  }
  close(): void {
    for (const stop of this.stops) stop();
    this.stops = [];
  }
}

/** A piece that listens until it is disabled. */
export class DuelPiece extends Component {
  protected readonly ears = new Ears();

  onDisable(): void {
    this.ears.close();
  }
}

export const announce = (name: string, data?: unknown): void => void App.inst.dispatchEventWith(name, data);
