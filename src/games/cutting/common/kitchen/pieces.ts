/*
 * Finds points in pieces of cut food and draws the line round each piece. `FoodSplitter` calls
 * `drawRim` whenever a piece gets its texture. `heartOf` builds on `meanOf` to find a spot with
 * room around it, even where the mean itself lies outside.
 */
import { DataUtil } from '../../../../core/services/DataUtil';
import { Graphics, type Node, node, type Picture, type Point, type Rect } from '../../../../engine';
import { area, distanceToSegment, pointInPolygon, triangulate } from '../../../../engine/geometry';
import type { TexturePlusBase } from '../../../../kits/cutting/TexturePlusBase';
import { UISplitTextureBase } from '../../../../kits/cutting/UISplitTextureBase';

/**
 * The mean of the corners, not of the area, so it leans to where corners crowd. An empty list
 * gives NaN.
 */
export const meanOf = (points: readonly Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

/** A point well inside an outline, also a hollow one. */
export function heartOf(outline: readonly Point[]): Point {
  const corners = triangulate(outline).map((i) => outline[i]);
  const triangles = corners.flatMap((_, i) => (i % 3 ? [] : [corners.slice(i, i + 3)]));
  // The plain mean may fall into a hollow, so the middles of the six largest triangles compete
  // with it.
  const spots = [outline, ...triangles.sort((a, b) => area(b) - area(a)).slice(0, 6)].map(meanOf);
  const room = (spot: Point) =>
    pointInPolygon(spot, outline)
      ? Math.min(...outline.map((a, i) => distanceToSegment(spot, a, outline.at(i - 1)!)))
      : 0;
  // Only more room wins, so ties keep the earlier spot, and if no spot lies inside, the mean of
  // the outline is returned.
  return spots.reduce((best, spot) => (room(spot) > room(best) ? spot : best));
}

/** Draws a line round a piece, so that cut edges show also where pieces touch. */
export function drawRim(piece: TexturePlusBase, colour: string): void {
  if (!piece.node.child('rim')) piece.node.add(node('rim', {}, []));
  const rim = piece.node.child('rim')!;
  // Later calls reuse the node and its pen; the colour counts only when the pen is made.
  const pen = rim.get(Graphics) ?? rim.addComponent(Graphics, { lineWidth: 5, strokeColor: colour });
  pen.clear();
  pen.polygon(piece.polygon);
  pen.stroke();
}

/** A food whose pieces have a line round them. */
export class FoodSplitter<P extends TexturePlusBase = TexturePlusBase> extends UISplitTextureBase<P> {
  rim = '#000000';
  override needOutLine = false;

  override setTextureInfo(piece: P, texture: Picture, root: Node, polygon: Point[]): void {
    super.setTextureInfo(piece, texture, root, polygon);
    drawRim(piece, this.rim);
  }
}

/** The nearest point of a box. */
export const clampedInto = ({ x, y, width, height }: Rect, point: Point): Point => ({
  x: DataUtil.clamp(x, x + width, point.x),
  y: DataUtil.clamp(y, y + height, point.y),
});
