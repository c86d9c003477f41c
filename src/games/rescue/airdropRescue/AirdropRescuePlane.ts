/*
 * Moves a plane every frame and lets its crate go once: level flight at its own speed before the
 * drop, moveOutVec after it. The crate then hangs on the plane's parent and no longer follows the
 * plane.
 */
import { Component } from '../../../engine';
import type { AirdropRescueDropItem } from './AirdropRescueDropItem';

/** Crosses the sky with one crate, and climbs away without it. */
export class AirdropRescuePlane extends Component {
  static readonly moveOutVec = { x: 200, y: 150 };

  dropItem!: AirdropRescueDropItem;
  speed = 0;
  /** 1 to the right, −1 to the left. */
  dirX = 1;
  dropVelocityX = 0;
  isDroped = false;

  override start(): void {
    this.dropItem.node.active = true;
  }
  override update(dt: number): void {
    const { x, y } = this.isDroped ? AirdropRescuePlane.moveOutVec : { x: this.speed, y: 0 };
    this.node.x += x * dt * this.dirX;
    this.node.y += y * dt;
  }

  drop(): AirdropRescueDropItem | undefined {
    if (this.isDroped) return undefined;
    this.isDroped = true;
    const { dropItem, dirX } = this;
    dropItem.node.moveTo(this.node.parent!, 'place');
    // The game logic mirrors the plane by the same factor, −dirX.
    dropItem.node.scaleX *= -dirX;
    dropItem.dropDown(dirX * this.dropVelocityX);
    return dropItem;
  }
}
