import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';

/** Listens to several events of the application's bus, and answers what ends the listening. */
export function hear(owner: object, handlers: Record<string, (event: Event<never>) => void>): () => void {
  const entries = Object.entries(handlers) as [string, (event: Event) => void][];
  for (const [name, handler] of entries) App.inst.on(name, handler, owner);
  return () => {
    for (const [name, handler] of entries) App.inst.off(name, handler, owner);
  };
}
