import { type Node, type TouchEvent, tween } from '../../../../engine';
import { FindFaultGameLogic } from './FindFaultGameLogic';

/** Faults in a picture: every cell is a spot to find, and a tap that no spot takes is a miss. */
export abstract class PictureFaultLogic extends FindFaultGameLogic {
  levelNode!: Node;

  override onLoad(): void {
    super.onLoad();
    this.levelNode.on('start', this.clickLevelNode, this);
  }

  clickLevelNode(event: TouchEvent): void {
    if (!this.isGameOver) this.miss(event);
  }

  /** Counts the spot and lets its mark grow. */
  protected findSpot(event: TouchEvent, whenMarked = () => {}): void {
    tween(event.currentTarget.children[0]).to(0.25, { scale: 1 }).call(whenMarked).start();
    this.find(event, 1.5);
  }
}
