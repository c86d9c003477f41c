/*
 * Builds the fixed parts of one chain once, then shows or drops them as the chain shrinks and
 * grows. The game logic calls refresh after each change of the board; the first call also fills in
 * the box's number, which starts blank.
 */
import { assign, Label, label, type Node, node, type Point, pictureNode, stopTweens, tween } from '../../../engine';
import { chestPicture, headPicture, jointPicture } from './art';
import { type Chain, coveredBy } from './model';

/** What never moves of a chain: its head, its box, and the joints between its cells. */
export class Fittings {
  private readonly head: Node;
  private readonly box?: Node;
  private readonly joints: Node[];
  /**
   * The height each dropped part had before its fall; being listed here is also what marks it as
   * dropped.
   */
  private readonly fallen = new Map<Node, number>();

  constructor(
    private readonly chain: Chain,
    places: Point[],
    root: Node,
  ) {
    this.head = pictureNode('head', headPicture(), { ...places[0], zIndex: 2 });
    if (chain.inBox.length)
      this.box = pictureNode('box', chestPicture(), { ...places.at(-1), zIndex: 2 }, [
        node('num', {}, [label('', 36)]),
      ]);
    this.joints = places.slice(1).map(({ x, y }, i) => {
      // Midway between two neighbouring cells: places at x 0 and 96 in one row give x 48 and angle
      // 0, and two cells with the same x give 90.
      const place = { x: (x + places[i].x) / 2, y: (y + places[i].y) / 2, angle: x === places[i].x ? 90 : 0 };
      return pictureNode('joint', jointPicture(), { ...place, zIndex: 3, scaleX: 0.85 });
    });
    for (const part of [this.head, this.box, ...this.joints]) if (part) root.add(part);
  }

  refresh(): void {
    const { chain, box } = this;
    const covered = coveredBy(chain).length;
    // Joint i links cells i and i + 1, so a covered length of 3 shows joints 0 and 1.
    for (const [i, joint] of this.joints.entries()) joint.active = i + 1 < covered;
    this.keep(this.head, covered > 0);
    if (!box) return;
    this.keep(box, chain.inBox.length > 0);
    this.freshBoxNum(box);
  }

  private freshBoxNum(box: Node): void {
    box.first(Label)!.text = String(this.chain.inBox.length);
  }

  /** A part that is no longer needed falls away; an undo brings it back. */
  private keep(part: Node, isNeeded: boolean): void {
    // Repeated calls in the same state do nothing, so a refresh neither restarts a fall nor saves
    // a height from the middle of one.
    const y = this.fallen.get(part);
    if (isNeeded && y !== undefined) {
      stopTweens(part);
      assign(part, { y, opacity: 255 });
      this.fallen.delete(part);
    } else if (!isNeeded && y === undefined) {
      this.fallen.set(part, part.y);
      tween(part)
        .to(0.3, { y: part.y - 100, opacity: 0 })
        .start();
    }
  }
}
