// What phones of a few years ago lack of the language, for Chromium 86 and iOS 15 on. The first import of each program that
// runs in a browser. `lib` in tsconfig.json names the same methods: the type check refuses whatever is newer.

const lists: object[] = [Array.prototype, Object.getPrototypeOf(Uint8Array.prototype)];

function add(prototypes: readonly object[], methods: Record<string, (...given: never[]) => unknown>): void {
  for (const prototype of prototypes)
    for (const [name, value] of Object.entries(methods))
      if (!(name in prototype)) Object.defineProperty(prototype, name, { value, configurable: true, writable: true });
}

/** All that lists have in common here: also numbers in typed ones. */
type List = unknown[];
type Fits = (value: unknown, index: number, list: List) => unknown;

const indexOf = ({ length }: List, index: number) => (index < 0 ? length + index : index);

add([...lists, String.prototype], {
  at(this: List, index: number) {
    return this[indexOf(this, Math.trunc(index) || 0)];
  },
});
add(lists, {
  findLastIndex(this: List, fits: Fits) {
    let index = this.length - 1;
    while (index >= 0 && !fits(this[index], index, this)) index--;
    return index;
  },
  findLast(this: List, fits: Fits) {
    return this[this.findLastIndex(fits)];
  },
  toReversed(this: List) {
    return this.slice().reverse();
  },
  toSorted(this: List, compare?: (a: unknown, b: unknown) => number) {
    return this.slice().sort(compare);
  },
  with(this: List, index: number, value: unknown) {
    const copy = this.slice();
    copy[indexOf(this, index)] = value;
    return copy;
  },
});
add([Array.prototype], {
  toSpliced(this: List, ...how: [number, number, ...unknown[]]) {
    const copy = this.slice();
    copy.splice(...how);
    return copy;
  },
});
Object.hasOwn ??= (owner, key) => Object.getOwnPropertyDescriptor(owner, key) !== undefined;
// Copied here is only what saves hold.
globalThis.structuredClone ??= (value: unknown) => JSON.parse(JSON.stringify(value));
AbortSignal.timeout ??= (milliseconds) => {
  const timer = new AbortController();
  setTimeout(() => timer.abort(), milliseconds);
  return timer.signal;
};
