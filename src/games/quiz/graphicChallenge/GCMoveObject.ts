import type { Node, Point } from '../../../engine';
import { wayBetween } from './enclosure';
import { GCSpineAni } from './GCDef';
import type { GCFences } from './GCFences';
import { GCGameObject } from './GCGameObject';

/** Steps of its way in a second, and those short of its prey at which it strikes. */
const pace = 46;
const reach = 7;

/** The chaser: it runs through the gap that was left to the nearest prey. */
export class GCMoveObject extends GCGameObject {
  fences!: GCFences;
  prey: readonly Node[] = [];
  private way?: Point[];
  private passed = 0;

  override onUpdate(dt: number): void {
    this.way ??= this.findWay();
    this.playAnimation(GCSpineAni.Move, true);
    this.passed += pace * dt;
    const ahead = this.way[Math.floor(this.passed)];
    if (!ahead || this.passed > this.way.length - reach) {
      this.contactAfter();
      return;
    }
    // Trailing a little rounds the corners of the way.
    this.node.x += 0.3 * (ahead.x - this.node.x);
    this.node.y += 0.3 * (ahead.y - this.node.y);
  }

  private findWay(): Point[] {
    const { fences } = this;
    const ways = this.prey.map((one) => wayBetween(fences.placeOf(this.node), fences.placeOf(one), fences.lines()));
    return ways.filter((way) => way !== undefined).sort((a, b) => a.length - b.length)[0] ?? [];
  }
}
