import type { Node, Point, TouchEvent } from '../../../../../engine';
import type { HiddenTarget } from '../HiddenTarget';
import { MirroScannerLogic } from '../MirroScannerLogic';

/** The lens that hands what it meets to the rules on its own node. */
export class PCLens extends MirroScannerLogic {
  take!: (targets: readonly HiddenTarget[]) => void;
  /** Takes all touches while the glass pulses. */
  private inputNode!: Node;

  override onLoad(): void {
    super.onLoad();
    this.inputNode = this.node.child('inputNode')!;
    this.inputNode.on('start', () => {}, this);
  }

  override moveFind(point: Point): void {
    this.take(this.sortInReach(point));
  }
  override clickDouble(event: TouchEvent): void {
    this.takeUnder();
    for (const target of this.tappedBy(event)) {
      this.inputNode.active = true;
      const found = () => {
        if (this.isHidden(target)) this.take([target]);
      };
      this.magnify(target, found, () => {
        this.inputNode.active = false;
      });
    }
  }

  protected override answerTap(event: TouchEvent): void {
    if (!this.takeUnder()) super.answerTap(event);
  }
  /** What roams may have come under the resting lens. */
  private takeUnder(): boolean {
    const tiny = this.currTouchNode;
    const under = this.sortInReach(this.focus);
    this.currTouchNode = [...new Set([...tiny, ...this.currTouchNode])];
    if (under.length) this.take(under);
    return under.length > 0;
  }

  protected override announceMove(): void {}
}
