import { Component, instantiate, MeshSprite, type Node, type Picture, type Point } from '../../../../../engine';
import { distance } from '../../../../../engine/geometry';
import { emptyMesh, PLCMeshTool } from '../../../../../kits/ribbon/PLCMeshTool';
import type { LiquidCurve } from '../flow/PLCLineTransitionMgr';
import type { LiquidType } from '../PLCDef';
import { levelPrefab } from './levelPrefab';

export interface PLCCurveTexture {
  liquidType: LiquidType;
  curveWidth: number;
  /** Repeats along the curve. */
  source: Picture;
}

/** The pattern drifts more slowly than the liquid runs, so that its signs can be read. */
const drift = 0.3;

/** A hose, or the liquid in a pipe: a ribbon over the first part of its points. */
export class PLCPipeCurve extends Component implements LiquidCurve {
  static pool: PLCPipeCurve[] = [];
  textures: readonly PLCCurveTexture[] = [];
  points: readonly Point[] = [];
  curveWidth = 0;
  private vertices!: MeshSprite;
  private tileLength = 1;
  private offset = 0;

  /** The parent lies at the board's origin. */
  static create(parent: Node, liquid: LiquidType, points: readonly Point[]): PLCPipeCurve {
    const curve = PLCPipeCurve.pool.pop() ?? instantiate(levelPrefab('Curve')).get(PLCPipeCurve)!;
    parent.add(curve.node);
    const { curveWidth, source } = curve.textures.find(({ liquidType }) => liquidType === liquid)!;
    curve.curveWidth = curveWidth;
    curve.tileLength = source.width;
    curve.offset = 0;
    curve.points = points;
    curve.vertices = curve.node.first(MeshSprite)!;
    curve.vertices.picture = source;
    return curve;
  }

  static recover(curve: PLCPipeCurve): void {
    emptyMesh(curve.vertices);
    curve.vertices.markDirty();
    curve.node.remove();
    PLCPipeCurve.pool.push(curve);
  }

  static clear(): void {
    for (const curve of PLCPipeCurve.pool.splice(0)) curve.node.destroy();
  }

  /** The share of the points that is drawn. */
  set time(share: number) {
    const { points, vertices } = this;
    let length = 0;
    for (let i = 1; i < Math.floor(points.length * share); i++) length += distance(points[i - 1], points[i]);
    emptyMesh(vertices);
    PLCMeshTool.setVertexData(vertices, points, share, this.curveWidth, length / this.tileLength / share, this.offset);
    vertices.markDirty();
  }

  run(way: number): void {
    const { nu } = this.vertices;
    const offset = (this.offset - (drift * way) / this.tileLength + 1) % 1;
    for (let i = 0; i < nu.length; i++) nu[i] += offset - this.offset;
    this.offset = offset;
    this.vertices.markDirty();
  }

  del(): void {
    PLCPipeCurve.recover(this);
  }
}
