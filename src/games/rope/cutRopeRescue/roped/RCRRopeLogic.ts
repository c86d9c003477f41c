/*
 * Fits the common physics rope to two ways of building it: segments made by the rope itself, or
 * segments that are already children of its node. The isNewRope flag picks the way for setup,
 * outline and drawing alike, so it must be set before the rope is initialised.
 */
import type { Point } from '../../../../engine';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { PhysicsRope } from '../../common/ropes/PhysicsRope';
import { RopeLink } from '../../common/ropes/RopeLink';

export class RCRRopeCutLogic extends RopeLink {}

/** The rope of the rescue levels. */
export class RCRRopeLogic extends PhysicsRope {
  /** Makes its segments itself; otherwise they and their joints are its children already. */
  isNewRope = false;
  protected readonly Link = RCRRopeCutLogic;
  protected readonly events = {
    line: RopeCutRescueEvent.DrawLineEnd,
    breakAll: RopeCutRescueEvent.BrokenAllRope,
    answer: RopeCutRescueEvent.KnifeMoveEnd,
    broken: RopeCutRescueEvent.BrokenRope,
  };

  override setIsRopeBroken(flag: true, index: number): void {
    // With 6 segments, an index of 7 becomes 5 and -1 becomes 0.
    super.setIsRopeBroken(flag, Math.max(0, Math.min(index, this.ropeCutArray.length - 1)));
  }

  protected override initRope(): void {
    // Child order becomes segment order, on which the break index and the drawing rely.
    if (this.isNewRope) super.initRope();
    else this.ropeCutArray = this.node.children.filter(({ name }) => name.includes('ropeCut'));
  }
  protected override outlinePoints(): Point[] {
    return this.isNewRope ? this.linePoint : super.outlinePoints();
  }
  protected override draw(points: Point[]): void {
    if (this.isNewRope) {
      super.draw(points);
      return;
    }
    const { mesh, isRopeBroken, brokenIndex } = this;
    mesh.clear();
    for (const [i, { x, y }] of points.slice(0, this.ropeCutArray.length + 1).entries()) {
      // Lifting the pen twice leaves the gap: broken at 2, the line runs through points 0 to 2,
      // skips 3 and goes on from 4.
      const isInGap = isRopeBroken && (i === brokenIndex + 1 || i === brokenIndex + 2);
      if (i === 0 || isInGap) mesh.graphics.moveTo(x, y);
      else mesh.graphics.lineTo(x, y);
    }
    mesh.stroke();
  }
}
