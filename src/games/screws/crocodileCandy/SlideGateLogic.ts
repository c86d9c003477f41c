import { Component, ease, type Node, tween } from '../../../engine';
import { bombRadius, wallWidth } from './things';
import { ZhaDanLogic } from './ZhaDanLogic';

/** By then the pulled slide is out of the machine, and what it led out has gone. */
const shutAfter = 0.8;

/** On a slide: shuts the opening that it leaves, or stray candy would get out there long after. */
export class SlideGateLogic extends Component {
  gate!: Node;
  /** Holds the bombs, which may still be on their way out. */
  bombs!: Node;
  private isPulled = false;

  override onLoad(): void {
    this.listenTo(this.node, 'start', this.onPull);
  }

  private onPull(): void {
    if (!this.isPulled) this.scheduleOnce(this.shut, shutAfter);
    this.isPulled = true;
  }
  private readonly shut = (): void => {
    if (this.bombs.all(ZhaDanLogic).some(({ node }) => this.isInTheWay(node))) {
      this.scheduleOnce(this.shut, 0.1);
      return;
    }
    this.gate.active = true;
    tween(this.gate.children[0]).set({ scaleY: 0 }).to(0.15, { scaleY: 1 }, ease.quadOut).start();
  };
  private isInTheWay({ x, y }: Node): boolean {
    const { gate } = this;
    const { height } = gate.children[0];
    const reach = bombRadius + wallWidth / 2;
    return Math.abs(x - gate.x) < reach && Math.abs(y - gate.y + height / 2) < height / 2 + reach;
  }
}
