import { type Node, PolygonCollider } from '../../../engine';
import { polygonsMeet } from '../../../engine/geometry';
import { worldPolygon } from '../../../kits/shapes/outline';

/** A piece's polygon as it lies in the world now. */
export const shapeOf = (piece: Node) => worldPolygon(piece, piece.get(PolygonCollider)!.points);

export const overlap = (a: Node, b: Node) => polygonsMeet(shapeOf(a), shapeOf(b));
