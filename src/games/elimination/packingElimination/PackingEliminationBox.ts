/*
 * Gives a Carton its node and its movements, while the rules stay in the Carton and the map.
 * boxPrefab ties the two together, the game logic hands over items with receive, and the box
 * leaves the grid by shrinkAway or ship, both of which destroy its node.
 */
import {
  assign,
  Component,
  component,
  ease,
  type Node,
  type Point,
  pictureNode,
  stopTweens,
  tween,
} from '../../../engine';
import { cartonPicture, itemPicture, parcelPicture, slotPlace } from './art';
import type { Carton } from './Carton';

/** A box as it is seen; the items that rest in it are its children. */
export class PackingEliminationBox extends Component {
  carton!: Carton;

  slotPlace(slot: number): Point {
    return slotPlace(this.carton.rows, this.carton.columns, slot);
  }
  /** An item has landed. */
  receive(item: Node, slot: number): void {
    item.moveTo(this.node, 'local');
    assign(item, this.slotPlace(slot));
  }
  /**
   * Earlier tweens are stopped first, so that two goals never pull at the box together.
   */
  glide(goal: Partial<Point> & { scale?: number }, seconds = 0.2): void {
    stopTweens(this.node);
    tween(this.node).to(seconds, goal).start();
  }

  shrinkAway(): void {
    tween(this.node)
      .to(0.2, { scale: 0 })
      .call(() => this.node.destroy())
      .start();
  }
  /** It is taped shut, and flies to its order. */
  ship(goal: Point, done: () => void): void {
    // The label shows the first kind in the carton, so the items must still be in it when this is
    // called.
    const { node, carton } = this;
    const parcel = pictureNode('hezi', parcelPicture(carton.rows, carton.columns), { scaleY: 0 }, [
      pictureNode('label', itemPicture(carton.ids[0]), { scale: 0.68, y: 2 }),
    ]);
    node.add(parcel);
    // Boxes on the grid have a zIndex of 0 or less, so this one flies above them.
    node.zIndex = 10;
    tween(parcel).to(0.2, { scaleY: 1 }, ease.quadOut).start();
    // The goal is in world coordinates and is turned into those of the parent. done runs last,
    // after 0.6 seconds, when the node is already destroyed.
    tween(node)
      .to(0.3, { scale: 1.12 }, ease.backOut)
      .to(0.3, { ...node.parent!.toLocal(goal), scale: 0.25 }, ease.quadIn)
      .call(() => {
        node.destroy();
        done();
      })
      .start();
  }
}

export const boxPrefab = (carton: Carton): Node =>
  pictureNode('box', cartonPicture(carton.rows, carton.columns), {}, [component(PackingEliminationBox, { carton })]);
