import { Component, MeshSprite, type Point } from '../../engine';
import { emptyMesh, type MeshData } from './PLCMeshTool';

/** Draws the picture of the `MeshSprite` on its node as a band along a line, once for each width of the node. */
export class GraphicSprite extends Component {
  /** Width of the band. */
  spriteH = 30;
  sprite!: MeshSprite;
  vertices!: MeshData;

  override onLoad(): void {
    this.sprite = this.node.get(MeshSprite)!;
    this.vertices = this.sprite;
  }

  addVertices(...points: readonly Point[]): void {
    for (const { x, y } of points) {
      this.vertices.x.push(x);
      this.vertices.y.push(y);
    }
  }
  getTriangleOffset(): number {
    return this.vertices.x.length;
  }

  /** `normals` has one unit vector for each point. A closed line is not drawn: the old picture stays until the next one. */
  stroke(points: readonly Point[], normals: readonly Point[]): void {
    emptyMesh(this.vertices);
    const last = points.at(-1);
    const isClosed = points.length > 2 && last!.x === points[0].x && last!.y === points[0].y;
    if (points.length < 2 || isClosed) return;
    this.sprite.markDirty();
    const { nu, nv, triangles } = this.vertices;
    let arc = 0;
    for (let i = 0; i + 1 < points.length; i++) {
      const [p, q] = [points[i], points[i + 1]];
      const base = this.getTriangleOffset();
      this.addVertices(...this.sides(p, normals[i]), ...this.sides(q, normals[i + 1]));
      const from = arc / this.node.width;
      arc += Math.hypot(q.x - p.x, q.y - p.y);
      const to = arc / this.node.width;
      nu.push(from, from, to, to);
      nv.push(1, 0, 1, 0);
      triangles.push(base, base + 1, base + 2, base + 1, base + 2, base + 3);
    }
  }

  private sides({ x, y }: Point, normal: Point): [Point, Point] {
    const dx = (normal.x * this.spriteH) / 2;
    const dy = (normal.y * this.spriteH) / 2;
    return [
      { x: x - dx, y: y - dy },
      { x: x + dx, y: y + dy },
    ];
  }
}
