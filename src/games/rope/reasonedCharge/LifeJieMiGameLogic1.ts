import type { Node, TouchEvent } from '../../../engine';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { LifeJieMiGameLogic } from './LifeJieMiGameLogic';

/** With a socket that is pulled out to the right, while nothing charges, until a longer one takes its place. */
export class LifeJieMiGameLogic1 extends LifeJieMiGameLogic {
  moveChaZuo!: Node;
  ChaZuo1!: Node;
  isChaZuoCanMove = true;
  private lastX = 0;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    super.onLoad();
    for (const type of ['start', 'move'] as const) this.moveChaZuo.on(type, this.pull, this);
  }

  override updatCdPhoneNum(isCharging: boolean, name: string): void {
    super.updatCdPhoneNum(isCharging, name);
    this.isChaZuoCanMove = !this.chatouNameArr.length && !this.ChaZuo1.active;
  }

  private pull(event: TouchEvent): void {
    if (!this.finger.leads(event) || !this.isChaZuoCanMove) return;
    const { x } = this.node.toLocal(event.location);
    const goesRight = event.type === 'move' && x > this.lastX;
    this.lastX = x;
    if (!goesRight) return;
    this.moveChaZuo.x = Math.min(x, this.ChaZuo1.x);
    if (x < this.ChaZuo1.x) return;
    this.isChaZuoCanMove = false;
    this.moveChaZuo.active = false;
    this.ChaZuo1.active = true;
  }
}
