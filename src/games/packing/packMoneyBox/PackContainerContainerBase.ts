/*
 * Counts pieces up to a limit given by init; addItem doesn't look at that limit, so callers have
 * to.
 */
import { Component } from '../../../engine';

/** Swallows a group of pieces of one kind. */
export class PackContainerContainerBase extends Component {
  eliminateNum = 3;
  curNum = 0;
  type = 1;

  init(eliminateNum: number, type: number): void {
    this.eliminateNum = eliminateNum;
    this.type = type;
    this.curNum = 0;
  }
  addItem(): void {
    this.curNum++;
  }
  isFull(): boolean {
    return this.curNum >= this.eliminateNum;
  }
}
