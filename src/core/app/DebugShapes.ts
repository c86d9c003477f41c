/*
 * Outlines colliders, physics bodies and mesh triangles with a single pen, anew in each
 * `lateUpdate`. `debugShapes` builds the node that carries the pen and the component with its
 * switches. For each kind switched on, the whole stage is searched, and a method of its own turns
 * every find into world coordinates for `drawLine`.
 */
import {
  type Color,
  Component,
  component,
  Graphics,
  MeshSprite,
  type Node,
  node,
  type Point,
  stage,
} from '../../engine';
import { Collider } from '../../engine/overlaps';
import { BodyShape } from '../../engine/physics';
import { unitsPerMetre } from '../../engine/units';

/** What to draw, each in its colour. */
interface DebugSwitches {
  showBoundingBox: boolean;
  showPhysicsDraw: boolean;
  showMesh: boolean;
}

/** Draws the areas, bodies and triangles that the rules see over everything else, for developers. */
class DebugShapes extends Component {
  switches!: DebugSwitches;

  override lateUpdate(): void {
    // `debugShapes` puts this pen on the same node; the component can't work without it.
    const pen = this.node.get(Graphics)!;
    // Without this the outlines of earlier frames would pile up.
    pen.clear();
    const { showBoundingBox, showPhysicsDraw, showMesh } = this.switches;
    if (showBoundingBox) for (const area of stage.root.all(Collider)) this.drawArea(pen, area);
    if (showPhysicsDraw) for (const shape of stage.root.all(BodyShape)) this.drawBody(pen, shape);
    if (showMesh) for (const mesh of stage.root.all(MeshSprite)) this.drawMesh(pen, mesh);
  }

  private drawArea(pen: Graphics, area: Collider): void {
    if (!area.node.activeInTree) return;
    const { points, centre, radius, box } = area.worldShape();
    this.drawLine(pen, '#FFD000', points, centre, radius);
    const [right, top] = [box.x + box.width, box.y + box.height];
    const corners = [
      { x: box.x, y: box.y },
      { x: right, y: box.y },
      { x: right, y: top },
      { x: box.x, y: top },
    ];
    // The upright box around the area, in white over the yellow outline of its real shape.
    this.drawLine(pen, '#FFFFFF', corners);
  }

  /** A body's outline is in metres and turned with its node, never scaled. */
  private drawBody(pen: Graphics, { node: body, outline }: BodyShape): void {
    if (!outline || !body.activeInTree) return;
    const { a, b, tx, ty } = body.worldMatrix();
    // Dividing by the length takes out the node's scale: a = 0 and b = 2 become 0 and 1, a plain
    // quarter turn. A node scaled to zero gets 1 here, which avoids a division by zero.
    const length = Math.hypot(a, b) || 1;
    const [cos, sin] = [(unitsPerMetre * a) / length, (unitsPerMetre * b) / length];
    const place = (x: number, y: number): Point => ({ x: tx + cos * x - sin * y, y: ty + sin * x + cos * y });
    // The points are a flat list of x and y in turn, so only even places start a corner: [1, 2, 3,
    // 4] gives (1, 2) and (3, 4).
    const corners = outline.points.flatMap((x, i) => (i % 2 ? [] : [place(x, outline.points[i + 1])]));
    this.drawLine(pen, '#FF3050', corners, place(outline.x, outline.y), outline.radius * unitsPerMetre);
  }

  private drawMesh(pen: Graphics, { node: owner, x, y, triangles }: MeshSprite): void {
    if (!owner.activeInTree) return;
    // Three entries make a triangle, and each is an index into `x` and `y`: [0, 1, 2, 0, 2, 3] are
    // two triangles with a common side.
    for (let i = 0; i < triangles.length; i += 3) {
      const corners = triangles.slice(i, i + 3).map((at) => owner.toWorld({ x: x[at], y: y[at] }));
      this.drawLine(pen, '#30E0FF', corners);
    }
  }

  private drawLine(pen: Graphics, color: Color, corners: readonly Point[], centre?: Point, radius = 0): void {
    pen.strokeColor = color;
    // Corners win over the circle; callers may pass both, and the circle is drawn just when the
    // list is empty.
    if (corners.length) {
      for (const [i, { x, y }] of corners.entries()) i ? pen.lineTo(x, y) : pen.moveTo(x, y);
      pen.close();
    } else if (centre) pen.circle(centre.x, centre.y, radius);
    pen.stroke();
  }
}

export const debugShapes = (switches: DebugSwitches): Node =>
  node('debugShapes', { zIndex: 1_000_000 }, [
    component(Graphics, { lineWidth: 3 }),
    component(DebugShapes, { switches }),
  ]);
