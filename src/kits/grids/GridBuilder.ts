import { Component } from '../../engine';

/** Marks a field whose change lays the grid anew. */
export function relays(prototype: GridBuilder, key: string): void {
  const hidden = `_${key}`;
  Object.defineProperty(prototype, key, {
    get(this: Record<string, unknown>) {
      return this[hidden];
    },
    set(this: GridBuilder & Record<string, unknown>, value: unknown) {
      this[hidden] = value;
      if (this.isReady) this.lay();
    },
  });
}

/** Fills its node with cells when the level is built. Cells that the level brings itself stay as they are. */
export abstract class GridBuilder extends Component {
  isReady = false;

  override build(): void {
    if (!this.node.children.length) this.lay();
    this.isReady = true;
  }
  override onLoad(): void {
    // A copied grid has its cells already and was never built.
    this.isReady = true;
  }

  /** Makes all cells anew. */
  abstract lay(): void;
}
