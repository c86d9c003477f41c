import { assign } from './assign';
import type { Component } from './component';
import type { Node, Type } from './node';

/** Stands for a node or component of the same prefab until all of its nodes are there. */
class Ref {
  constructor(
    readonly path: string,
    readonly type?: Type<unknown>,
  ) {}

  resolve(from: Component): unknown {
    const node = from.node.find(this.path);
    const found = this.type ? node?.get(this.type) : node;
    if (!found) throw new Error(`"${from.node.name}" refers to "${this.path}", which isn't there.`);
    return found;
  }
}

/** Names another node of the same prefab by its path from the component's node: `ref('../wall')`, `ref('../wall', Sprite)`. */
export function ref(path: string): Node;
export function ref<C>(path: string, type: Type<C>): C;
export function ref(path: string, type?: Type<unknown>): unknown {
  return new Ref(path, type);
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Copies lists and records in which `change` finds something; all else stays the same object, level data above all. */
export function replaceIn(value: unknown, change: (value: unknown) => unknown): unknown {
  const changed = change(value);
  if (changed !== value) return changed;
  if (Array.isArray(value)) {
    const next = value.map((item) => replaceIn(item, change));
    return next.some((item, i) => item !== value[i]) ? next : value;
  }
  if (isRecord(value)) {
    const next = Object.entries(value).map(([key, item]) => [key, replaceIn(item, change)] as const);
    return next.some(([key, item]) => item !== value[key]) ? Object.fromEntries(next) : value;
  }
  return value;
}

export function resolveRefs(component: Component): void {
  for (const [key, value] of Object.entries(component.given)) {
    const found = replaceIn(value, (item) => (item instanceof Ref ? item.resolve(component) : item));
    if (found === value) continue;
    component.given[key] = found;
    assign(component, { [key]: found });
  }
}
