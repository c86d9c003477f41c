import { Component } from '../component';
import { Change } from '../runtime';

const keysOf = new Map<object, string[]>();

/** Marks a field of a drawable: setting it tells the view, and copies of the node take it as it is now. */
export function drawn(prototype: Drawable, key: string): void {
  const hidden = `_${key}`;
  keysOf.set(prototype, [...(keysOf.get(prototype) ?? []), key]);
  Object.defineProperty(prototype, key, {
    get(this: Record<string, unknown>) {
      return this[hidden];
    },
    set(this: Drawable & Record<string, unknown>, value: unknown) {
      if (value === this[hidden]) return;
      this[hidden] = value;
      this.redraw();
    },
  });
}

/** Something to see. It is only data: the view follows it. */
export abstract class Drawable extends Component {
  /** Grows with every change. */
  version = 0;

  redraw(): void {
    this.version++;
    this.node?.changed(Change.drawing);
  }

  copyLook(from: Drawable): void {
    for (let type = Object.getPrototypeOf(from); type !== Drawable.prototype; type = Object.getPrototypeOf(type))
      for (const key of keysOf.get(type) ?? [])
        Object.assign(this, { [key]: (from as unknown as Record<string, unknown>)[key] });
  }
}
