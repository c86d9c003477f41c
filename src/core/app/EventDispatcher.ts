import { callBack } from '../../engine';
import { Event } from './Event';

type Listener<D> = (event: Event<D>) => void;

interface Entry {
  type: string;
  listener: Listener<never>;
  thisObject: object;
  priority: number;
  dispatchOnce: boolean;
}

/** Calls listeners within the announcing call, higher priorities first, then in the order of registration. */
export class EventDispatcher {
  private readonly dicEventListener = new Map<string, Entry[]>();
  private readonly onceList: Entry[] = [];

  constructor(private readonly eventClass: typeof Event = Event) {}

  /** The same function with the same caller is registered once; the first registration stays as it is. */
  on<D = unknown>(type: string, listener: Listener<D>, caller: object, priority = 0, once = false): this {
    const list = this.dicEventListener.get(type) ?? [];
    this.dicEventListener.set(type, list);
    if (list.some((entry) => entry.listener === listener && entry.thisObject === caller)) return this;
    const entry = { type, listener, thisObject: caller, priority: priority | 0, dispatchOnce: once };
    const at = list.findIndex((other) => other.priority < entry.priority);
    list.splice(at < 0 ? list.length : at, 0, entry);
    return this;
  }

  once<D = unknown>(type: string, listener: Listener<D>, caller: object, priority = 0): this {
    return this.on(type, listener, caller, priority, true);
  }

  off<D = unknown>(type: string, listener: Listener<D>, caller: object): this {
    const list = this.dicEventListener.get(type);
    const at = list?.findIndex((entry) => entry.listener === listener && entry.thisObject === caller) ?? -1;
    if (at >= 0) list?.splice(at, 1);
    return this;
  }

  /** True as soon as anybody has ever listened. */
  hasEventListener(type: string): boolean {
    return this.dicEventListener.has(type);
  }

  /** Whether somebody listens now. */
  isHeard(type: string): boolean {
    return Boolean(this.dicEventListener.get(type)?.length);
  }

  /** Forgets everybody, as at the start of the program. */
  clear(): void {
    this.dicEventListener.clear();
  }

  dispatchEvent(event: Event): this {
    event.target = this;
    const list = this.dicEventListener.get(event.type);
    if (!list?.length) return this;
    // This is the live list: whoever registers meanwhile hears the event too, and whoever leaves moves the next one up into
    // a place that has been passed already.
    for (let at = 0; at < list.length; at++) {
      const entry = list[at];
      callBack(entry.thisObject, entry.listener as Listener<unknown>, event);
      if (entry.dispatchOnce) this.onceList.push(entry);
      if (event.isPropagationImmediateStopped) break;
      if (list[at] !== entry && at < list.length && list.indexOf(entry) < at)
        console.error(`Somebody has left while "${event.type}" was announced, so the next one doesn't hear it.`);
    }
    while (this.onceList.length) {
      const { type, listener, thisObject } = this.onceList.pop()!;
      this.off(type, listener, thisObject);
    }
    return this;
  }

  dispatchEventWith(type: string, data?: unknown): boolean {
    if (!this.dicEventListener.has(type)) return true;
    const event = this.eventClass.create(type);
    event.data = data;
    this.dispatchEvent(event);
    this.eventClass.release(event);
    return true;
  }
}
