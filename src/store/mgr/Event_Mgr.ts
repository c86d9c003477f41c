import { Component } from '../../engine';

export interface Store_Event {
  getType(): string;
  readonly data?: unknown;
}

interface Listener {
  handler: (event: Store_Event) => void;
  target: object;
}

const listeners = new Map<string, Listener[]>();

/** A component hears nothing after its node's end. */
const lives = ({ target }: Listener) => !(target instanceof Component) || target.node.valid;

/** The bus of the classic games. Handlers run within the call. */
export class Event_Mgr {
  /** So spelt by all who use it. */
  static readonly Instacne = new Event_Mgr();

  static on(type: string, handler: (event: Store_Event) => void, target: object): void {
    const others = (listeners.get(type) ?? []).filter(lives);
    listeners.set(type, [...others, { handler, target }]);
  }

  static emit(type: string, data?: unknown): void {
    const event = { getType: () => type, data };
    for (const listener of listeners.get(type) ?? [])
      if (lives(listener)) listener.handler.call(listener.target, event);
  }

  on(type: string, handler: (event: Store_Event) => void, target: object): void {
    Event_Mgr.on(type, handler, target);
  }
  emit(type: string, data?: unknown): void {
    Event_Mgr.emit(type, data);
  }
}
