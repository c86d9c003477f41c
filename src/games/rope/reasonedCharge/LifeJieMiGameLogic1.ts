import { ease, type Node, type TouchEvent, tween } from '../../../engine';
import { isDrag } from '../../../kits/input/isTap';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { refuseAt } from '../../../kits/screen/refusal';
import { LifeJieMiGameLogic } from './LifeJieMiGameLogic';

/** Only the view knows of it: a plug finds the strip in its place at once. */
function showSlide(strip: Node, from: number): void {
  const way = { x: from - strip.x };
  const show = () => {
    strip.behind = way.x ? { x: way.x, y: 0, angle: 0 } : undefined;
  };
  show();
  tween(way, strip).to(0.15, { x: 0 }, ease.quadOut).onUpdate(show).start();
}

/** With a socket that is pulled out to the right, while nothing charges, until a longer one takes its place. */
export class LifeJieMiGameLogic1 extends LifeJieMiGameLogic {
  moveChaZuo!: Node;
  ChaZuo1!: Node;
  isChaZuoCanMove = true;
  private lastX = 0;
  private home = 0;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    super.onLoad();
    this.home = this.moveChaZuo.x;
    for (const type of ['start', 'move'] as const) this.moveChaZuo.on(type, this.pull, this);
    for (const type of ['end', 'cancel'] as const) this.moveChaZuo.on(type, this.letGo, this);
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
    if (x >= this.ChaZuo1.x) this.pullOut();
  }
  private pullOut(): void {
    this.isChaZuoCanMove = false;
    this.moveChaZuo.active = false;
    this.ChaZuo1.active = true;
  }
  /** Half out, it would seem to have sockets that it lacks: it slides on, or back. */
  private letGo(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (!this.isChaZuoCanMove) {
      if (isDrag(event)) refuseAt(this.node, event.startLocation, '先拔下插头，再拉');
      return;
    }
    const { moveChaZuo, ChaZuo1, home } = this;
    const { x } = moveChaZuo;
    const isOut = x > (home + ChaZuo1.x) / 2;
    moveChaZuo.x = home;
    if (isOut) this.pullOut();
    showSlide(isOut ? ChaZuo1 : moveChaZuo, x);
  }
}
