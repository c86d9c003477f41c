import { Component, type Node, tween } from '../../../../engine';

export enum CrushState {
  InList = 1,
  /** In the bar, or set aside from it. */
  InBottom = 2,
  Removed = 4,
}

/** A tile in a pile, as far as the rules see it. */
export interface Piled<K = unknown> {
  crushId: K;
  curState: CrushState;
  /** The tiles that cover it, also those that have left the board since. */
  overCrushList: Piled<K>[];
}

export const isOnBoard = (tile: Piled): boolean => tile.curState === CrushState.InList;
export const needShowMask = (tile: Piled): boolean => tile.overCrushList.some(isOnBoard);

export interface Placed {
  x: number;
  y: number;
  zIndex: number;
}

export const [itemWidth, itemHeight] = [89, 99];
const itemArea = itemWidth * itemHeight;

/** Whether the upper tile hides more than the share `areamPer` of the lower one's box. */
export function covers(upper: Placed, lower: Placed, areamPer: number): boolean {
  const across = Math.max(0, itemWidth - Math.abs(upper.x - lower.x));
  const down = Math.max(0, itemHeight - Math.abs(upper.y - lower.y));
  return upper.zIndex > lower.zIndex && (across * down) / itemArea > areamPer;
}

/** A tile that others may cover. Its node has a child "mask", the shade. */
export abstract class PileTile<K> extends Component implements Piled<K> {
  crushId!: K;
  curState = CrushState.InList;
  overCrushList: Piled<K>[] = [];
  /** Its slot in the bar, in games that have one. */
  bottomIndex = -1;
  startX = 0;
  startY = 0;

  get maskNode(): Node {
    return this.node.child('mask')!;
  }

  /** Gives it a kind, and that kind's face. */
  abstract init(kind: K): void;

  /** Where it lies now is where it belongs. */
  settle(): void {
    this.startX = this.node.x;
    this.startY = this.node.y;
  }
  /** Touched where it can't be taken. */
  wobble(): void {
    tween(this.node).to(0.05, { angle: 5 }).to(0.1, { angle: -5 }).to(0.05, { angle: 0 }).start();
  }
  refreshMask(): void {
    this.maskNode.active = isOnBoard(this) && needShowMask(this);
  }
}
