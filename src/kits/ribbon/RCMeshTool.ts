import type { Point } from '../../engine';
import { type MeshData, PLCMeshTool } from './PLCMeshTool';

/** A ribbon with a gap, for ropes that were cut. */
export class RCMeshTool extends PLCMeshTool {
  /** Leaves out the stretch after point `skipSegment`; −1 for none. */
  static setVertexData2(
    out: MeshData,
    points: readonly Point[],
    progress: number,
    width: number,
    skipSegment = -1,
    uvScale = 1,
    uvOffset = 0,
  ): null | undefined {
    return RCMeshTool.build(out, points, progress, width, skipSegment, uvScale, uvOffset);
  }
}
