import { type Node, type Point, type Rect, type TouchEvent, tween } from '../../../../engine';
import { rectHolds } from '../../../../engine/geometry';
import { nearestBox } from '../../../../kits/grids/underFinger';
import { FindFaultGameLogic } from './FindFaultGameLogic';

/** How far beside a spot a tap still finds it. */
const fingertip = 20;

/** Faults in a picture: every cell is a spot to find, and a tap that no spot takes is a miss. */
export abstract class PictureFaultLogic extends FindFaultGameLogic {
  levelNode!: Node;
  /** Where fingers find the other things, in this node's space. */
  others: readonly Rect[] = [];
  private readonly found = new Set<Node>();

  override onLoad(): void {
    super.onLoad();
    this.levelNode.on('start', this.clickLevelNode, this);
  }

  clickLevelNode(event: TouchEvent): void {
    if (this.isGameOver) return;
    const spot = this.spotBeside(event.location);
    if (spot) this.clickGrid({ ...event, currentTarget: spot });
    else this.miss(event);
  }
  /** Only where nothing else lies under the finger. */
  private spotBeside(world: Point): Node | undefined {
    const spots = this.gridNode.children;
    const point = this.node.toLocal(world);
    if (spots.some((spot) => spot.holds(world)) || this.others.some((box) => rectHolds(box, point))) return undefined;
    const left = spots.filter((spot) => !this.found.has(spot));
    return nearestBox(left, world, fingertip);
  }

  /** Counts the spot and lets its mark grow. */
  protected findSpot(event: TouchEvent, whenMarked = () => {}): void {
    this.found.add(event.currentTarget);
    tween(event.currentTarget.children[0]).to(0.25, { scale: 1 }).call(whenMarked).start();
    this.find(event, 1.5);
  }
}
