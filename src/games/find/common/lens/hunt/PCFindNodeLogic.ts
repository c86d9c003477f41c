import { type Point, stopTweens, tween } from '../../../../../engine';
import { HiddenTarget } from '../HiddenTarget';

/** A target that flies to its place in the bar. */
export class PCFindNodeLogic extends HiddenTarget {
  endPos: Point = { x: 0, y: 0 };
  endScale = 1;
  /** What gives it away without the lens ends here. */
  onTaken?: () => void;

  setFind(): void {
    this.setFindTween();
  }
  setFindTween(): void {
    this.onTaken?.();
    // It may have been roaming.
    stopTweens(this.node);
    tween(this.node)
      .to(0.3, { ...this.endPos, scale: this.endScale })
      .call(() => {
        this.isFind = true;
      })
      .start();
  }
}
