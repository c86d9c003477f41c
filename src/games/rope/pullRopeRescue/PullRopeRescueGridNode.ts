import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, type Node } from '../../../engine';
import { FindPos, type RopeInfo } from './PRRDef';

const { Up, Left, Down, Right } = FindPos;

/** What a rope between two of the corners closes. */
const closes = {
  '0,1': 'isUpGo',
  '1,2': 'isRightGo',
  '2,3': 'isDownGo',
  '0,3': 'isLeftGo',
  '0,2': 'isCenterGo_1',
  '1,3': 'isCenterGo_2',
} as const;

/** A cell, which knows which of its sides and diagonals are still open. */
export class PullRopeRescueGridNode extends Component {
  /** Clockwise from the top left. */
  zhuangNodeArr: Node[] = [];
  isUpGo = true;
  isRightGo = true;
  isDownGo = true;
  isLeftGo = true;
  /** From the top left, and from the top right. */
  isCenterGo_1 = true;
  isCenterGo_2 = true;

  override onLoad(): void {
    this.listenTo(App.inst, 'PullRope', this.onPullRope);
  }

  onPullRope({ data }: Event<RopeInfo>): void {
    const corners = [data.startNode, data.endNode].map((stake) => this.zhuangNodeArr.indexOf(stake));
    const pair = corners.sort().join();
    if (pair in closes) this[closes[pair as keyof typeof closes]] = false;
  }

  isUpCanGo(from: FindPos): boolean {
    return this.isUpGo && this.isACanToB(from, Up);
  }
  isRightCanGo(from: FindPos): boolean {
    return this.isRightGo && this.isACanToB(from, Right);
  }
  isDownCanGo(from: FindPos): boolean {
    return this.isDownGo && this.isACanToB(from, Down);
  }
  isLeftCanGo(from: FindPos): boolean {
    return this.isLeftGo && this.isACanToB(from, Left);
  }

  isACanToB(a: FindPos, b: FindPos): boolean {
    const together = (half: FindPos[]) => half.includes(a) === half.includes(b);
    return (this.isCenterGo_1 || together([Up, Right])) && (this.isCenterGo_2 || together([Up, Left]));
  }
}
