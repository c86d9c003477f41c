/*
 * Turns one finger drag into a solid line. The base class does the drawing, while the touch
 * handlers gather spaced points in the same coordinates; lifting the finger either discards the
 * stroke or hands it to the subclass's `finish`. `createPy` then builds the body from those points
 * and the ink's own width, so it has to run before `wipe` empties them.
 */
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../../engine';
import { DrawLogicBase } from '../../../../kits/drawing/DrawLogicBase';
import { isMereDot } from '../../../../kits/input/isTap';
import LinePhysicsCollider from './LinePhysicsCollider';

/** The one line of a level: it turns solid when the finger lifts. */
export abstract class ShieldLine extends DrawLogicBase {
  /** The least distance between two kept points. */
  minSize = 30;
  gravityScale = 1;
  points: Point[] = [];

  override onTouchStart(event: TouchEvent): void {
    this.wipe();
    super.onTouchStart(event);
    this.addPoint(this.tempPos.x, this.tempPos.y);
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    this.addPoint(this.tempPos.x, this.tempPos.y);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // A single kept point has no stretch to make solid, so it goes the way of a mere tap: the ink
    // is wiped and `finish` is not called.
    if (this.points.length < 2 || isMereDot(event, this.points)) {
      this.wipe();
      return;
    }
    PlaySoundMgr.playSound('fangxia');
    this.finish();
  }

  override onInterrupt(): void {
    this.stopDraw();
    this.wipe();
  }

  /**
   * The first point of a stroke is kept whatever its place. Later ones are measured from the last
   * kept point, in squares: with a `minSize` of 30, a step of (18, 24) gives 324 + 576 = 900 and
   * just passes.
   */
  addPoint(x: number, y: number): void {
    const last = this.points.at(-1);
    if (!last || (x - last.x) ** 2 + (y - last.y) ** 2 >= this.minSize ** 2) this.points.push({ x, y });
  }
  createPy(): void {
    const { points, gravityScale } = this;
    const { lineWidth } = this.lineGraphicsCom;
    this.node.addComponent(LinePhysicsCollider, { points, lineWidth, gravityScale }).apply();
  }

  /** Closes the drawing, builds the body and tells the level. */
  protected abstract finish(): void;
  protected wipe(): void {
    this.points = [];
    this.lineGraphicsCom.clear();
  }
}
