import { Component, type Node, type Point, Sprite, stopTweens, tween } from '../../../engine';
import { flowerPicture } from './art';
import { radius } from './model';

export const flightTime = 0.3;

export class FlowerEliminationFlower extends Component {
  type = 0;
  /** The flowers of higher layers that overlap this one. */
  coverSelfFlowers: FlowerEliminationFlower[] = [];

  get Clickable(): boolean {
    return !this.coverSelfFlowers.length;
  }
  hitTest(world: Point): boolean {
    const { x, y } = this.node.toLocal(world);
    return Math.hypot(x, y) <= radius;
  }
  updateSprite(): void {
    this.node.get(Sprite)!.picture = flowerPicture(this.type, this.Clickable);
  }

  /** Flies onto a node, and takes the size that it has there. */
  flyTo(goal: Node, scale: number): void {
    stopTweens(this.node);
    tween(this.node)
      .to(flightTime, { ...this.node.parent!.toLocal(goal.worldPlace), angle: 0, scale })
      .start();
  }
}
