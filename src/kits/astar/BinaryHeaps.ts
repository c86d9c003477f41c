import type { NodePoint } from './GridData';

/** The open list of a search: the node with the lowest f lies in slot 0. */
export class BinaryHeaps {
  arr: NodePoint[] = [];

  get index(): number {
    return this.arr.length - 1;
  }

  get length(): number {
    return this.arr.length;
  }

  get vector(): NodePoint[] {
    return this.arr;
  }

  /** 1 when a leaves before b, −1 when b goes first. Of two equal ways the one nearer to the end is tried first. */
  compare(a: NodePoint, b: NodePoint): number {
    return Math.sign(b.f - a.f || b.h - a.h);
  }

  push(node: NodePoint): void {
    this.arr.push(node);
    this.reBuildHeap(this.index);
  }

  pop(): NodePoint | undefined {
    const [first] = this.arr;
    const last = this.arr.pop();
    if (last && last !== first) {
      this.arr[0] = last;
      this.reOrder(0);
    }
    return first;
  }

  /** To be told when a node's f has dropped. */
  valueChanged(node: NodePoint): void {
    this.reBuildHeap(this.arr.indexOf(node));
  }

  reset(): void {
    this.arr.length = 0;
  }

  /** Lets the node in slot i rise. */
  reBuildHeap(i: number): void {
    for (let slot = i; slot > 0; ) {
      const parent = this.getParentNodeIndex(slot);
      if (this.compare(this.arr[slot], this.arr[parent]) === 1) this.swap(slot, parent);
      slot = parent;
    }
  }

  /** Lets the node in slot i sink below children that go first; of two equal children the left one rises. */
  reOrder(i: number): void {
    const left = this.getLeftNodeIndex(i);
    const right = this.getRightNodeIndex(i);
    if (left > this.index) return;
    const child = right <= this.index && this.compare(this.arr[right], this.arr[left]) === 1 ? right : left;
    if (this.compare(this.arr[i], this.arr[child]) !== -1) return;
    this.swap(i, child);
    this.reOrder(child);
  }

  getParentNodeIndex(i: number): number {
    if (i === 0) throw new Error('不能使用0');
    return Math.floor((i - 1) / 2);
  }

  getLeftNodeIndex(i: number): number {
    return 2 * i + 1;
  }

  getRightNodeIndex(i: number): number {
    return 2 * i + 2;
  }

  toString(): string {
    return `[BinaryHeaps]${this.arr.map(({ f }) => `${f},`).join('')}`;
  }

  private swap(i: number, j: number): void {
    [this.arr[i], this.arr[j]] = [this.arr[j], this.arr[i]];
  }
}
