import type { Node, Point, TouchEvent } from '../../../../../engine';
import { isDrag } from '../../../../../kits/input/isTap';
import { notYet } from '../../../../../kits/input/notYet';
import { OneTap } from '../../../../../kits/input/OneTap';
import type { HiddenTarget } from '../HiddenTarget';
import { MirroScannerLogic } from '../MirroScannerLogic';

/** The lens that hands what it meets to the rules on its own node. */
export class PCLens extends MirroScannerLogic {
  take!: (targets: readonly HiddenTarget[]) => void;
  /** Takes all touches while the glass pulses. */
  private inputNode!: Node;
  /** Who taps three times for good measure is not told to wait, unless he pulls. */
  private readonly doubleTap = new OneTap();
  private readonly told = new WeakSet<TouchEvent['press']>();

  override onLoad(): void {
    super.onLoad();
    this.inputNode = this.node.child('inputNode')!;
    this.inputNode.on('start', (event) => this.doubleTap.tap(event) || this.tellToWait(event), this);
    this.inputNode.on('move', (event) => isDrag(event) && this.tellToWait(event), this);
  }

  override moveFind(point: Point): void {
    this.take(this.sortInReach(point));
  }
  override clickDouble(event: TouchEvent): void {
    this.takeUnder();
    for (const target of this.tappedBy(event)) {
      this.inputNode.active = true;
      this.doubleTap.tap(event);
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

  /** Once for each finger, and not while the last target grows, which wins the level. */
  private tellToWait({ press, location }: TouchEvent): void {
    if (this.told.has(press) || this.targets.length === 1) return;
    this.told.add(press);
    notYet(location);
  }

  protected override announceMove(): void {}
}
