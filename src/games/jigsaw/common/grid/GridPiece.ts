import {
  type Component,
  component,
  type Node,
  type Point,
  PolygonCollider,
  stopTweens,
  type TouchEvent,
} from '../../../../engine';
import { area, rectCorners } from '../../../../engine/geometry';
import { grown } from '../../../../engine/geometry/growing';
import { DragToPlace } from '../../../../kits/input/DragToPlace';
import { Outline } from '../../../../kits/shapes/outline';
import { ShapeGrid } from './ShapeGrid';
import { type Cell, centreOf } from './shapes';

/** Seconds in which a piece that fits nowhere glides home. */
export const homeward = 0.2;

export type GridCallback = (piece: Node) => void;

/** A piece of cells that is taken by its very shape, follows at once, and is dropped wherever the finger lets go. */
export abstract class GridPiece extends DragToPlace {
  override threshold = 0;
  override follows = 'grip' as const;
  /** Where it rests when no board takes it. */
  parentNode!: Node;
  protected touchStartCallback?: GridCallback;
  protected touchEndCallback?: GridCallback;

  get grid(): ShapeGrid {
    return this.node.get(ShapeGrid)!;
  }
  /** Of its first cell, which may be a hole: that one decides where it lands. */
  get anchor(): Point {
    return this.node.children[0].worldPlace;
  }

  override onLoad(): void {
    super.onLoad();
    this.parentNode = this.node.parent!;
    const touchPolygon = this.node.get(PolygonCollider) && Outline.of(this.node);
    this.node.hitTest = (world) => this.canBeTaken() && !!touchPolygon?.holds(world);
  }

  resetPos(): void {
    const { parentNode } = this;
    this.node.moveTo(parentNode, 'place');
    // Over the other boards on its way.
    parentNode.zIndex = 1;
    this.goHome(homeward, () => {
      parentNode.zIndex = 0;
    });
  }

  protected canBeTaken(): boolean {
    return true;
  }
  protected override onGrab(_event: TouchEvent): void {
    // Taken again on its way home, it is bound for a place in another parent's space.
    stopTweens(this.node);
    this.parentNode.zIndex = 0;
  }
  protected override onTap(event: TouchEvent): void {
    this.onDrop(event);
  }
  protected onDrop({ location }: TouchEvent): void {
    this.followTo(location);
    this.touchEndCallback?.(this.node);
  }
}

/** The outline of the cells that have these middles. */
export function outlineRound(middles: readonly Point[], pitch: number): Point[] {
  const squares = middles.map(({ x, y }) =>
    rectCorners({ x: x - pitch / 2, y: y - pitch / 2, width: pitch, height: pitch }),
  );
  return grown(squares, 1).sort((a, b) => area(b) - area(a))[0];
}

/** The collider that a piece of these cells is taken by. */
export function touchShape(cells: readonly Cell[], pitch: number): Component {
  const middles = cells.map((cell) => centreOf([cell], cells, pitch));
  return component(PolygonCollider, { points: outlineRound(middles, pitch) });
}
