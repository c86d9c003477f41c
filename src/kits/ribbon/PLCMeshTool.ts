import type { Point } from '../../engine';

/** The lists of a `MeshSprite`. */
export interface MeshData {
  x: number[];
  y: number[];
  /** From the picture's left and top edge, each 1 for the whole picture. */
  nu: number[];
  nv: number[];
  triangles: number[];
}

export function emptyMesh({ x, y, nu, nv, triangles }: MeshData): void {
  for (const list of [x, y, nu, nv, triangles]) list.length = 0;
}

// The ways between the points and their lengths; used again by every call.
const wayX: number[] = [];
const wayY: number[] = [];
const lengths: number[] = [];

/** A ribbon along a line of points. Ropes and liquids call it in every frame, so it makes nothing but the numbers. */
export class PLCMeshTool {
  /**
   * Appends the ribbon along the first points, `progress` of them all. The picture runs once along it, `uvScale` times
   * if given. Answers null when that leaves fewer than two points.
   */
  static setVertexData(
    out: MeshData,
    points: readonly Point[],
    progress: number,
    width: number,
    uvScale = 1,
    uvOffset = 0,
  ): null | undefined {
    return PLCMeshTool.build(out, points, progress, width, -1, uvScale, uvOffset);
  }

  protected static build(
    out: MeshData,
    points: readonly Point[],
    progress: number,
    width: number,
    gap: number,
    uvScale: number,
    uvOffset: number,
  ): null | undefined {
    const count = Math.floor(points.length * progress);
    if (count < 2) return null;
    let total = 0;
    for (let i = 0; i < count - 1; i++) {
      const dx = points[i + 1].x - points[i].x;
      const dy = points[i + 1].y - points[i].y;
      const length = Math.sqrt(dx * dx + dy * dy);
      wayX[i] = length && dx / length;
      wayY[i] = length && dy / length;
      lengths[i] = length;
      total += length;
    }
    const first = out.x.length;
    const half = width / 2;
    let along = 0;
    for (let i = 0; i < count; i++) {
      // At a corner the two sides share the mean of their normals, which narrows the ribbon there.
      const before = Math.max(0, i - 1);
      const after = Math.min(i, count - 2);
      const dx = (-half * (wayY[before] + wayY[after])) / 2;
      const dy = (half * (wayX[before] + wayX[after])) / 2;
      const { x, y } = points[i];
      out.x.push(x + dx, x - dx);
      out.y.push(y + dy, y - dy);
      const u = uvOffset + uvScale * progress * (total && along / total);
      out.nu.push(u, u);
      out.nv.push(0, 1);
      along += lengths[i];
      if (i === count - 1 || i === gap) continue;
      const at = first + 2 * i;
      out.triangles.push(at, at + 2, at + 1, at + 2, at + 1, at + 3);
    }
    return undefined;
  }
}
