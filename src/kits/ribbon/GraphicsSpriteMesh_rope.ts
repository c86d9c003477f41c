import { material } from '../../art/drawing/palette';
import { ropeLook } from '../../art/things/lines';
import { Component, Graphics, MeshSprite, type Picture, type Point } from '../../engine';
import { ribbonPicture } from './lineLook';
import { emptyMesh } from './PLCMeshTool';
import { RCMeshTool } from './RCMeshTool';

/** Draws a rope: plain along the path that the caller builds on `graphics`, or twisted through points. */
export class GraphicsSpriteMesh_rope extends Component {
  source: Picture = ribbonPicture('rope', ropeLook());
  lineWidth = 22;
  /** Shows the twisted rope; the first one below its node unless another is given. */
  sprite?: MeshSprite;
  graphics!: Graphics;

  override onLoad(): void {
    this.graphics = this.node.get(Graphics) ?? this.node.addComponent(Graphics);
    this.sprite ??= this.node.first(MeshSprite) ?? this.node.addComponent(MeshSprite);
    this.sprite.picture = this.source;
  }

  /** Draws the path since the last stroke. */
  stroke(): void {
    this.graphics.lineWidth = this.lineWidth;
    this.graphics.strokeColor = material.rope;
    this.graphics.stroke();
  }
  clear(): void {
    this.graphics.clear();
    emptyMesh(this.sprite!);
    this.sprite!.markDirty();
  }

  /** The whole rope anew, without the stretch after point `skipSegment`. Its twist keeps its length. */
  refreshPoint(points: readonly Point[], skipSegment = -1): void {
    const mesh = this.sprite!;
    emptyMesh(mesh);
    let length = 0;
    for (let i = 1; i < points.length; i++)
      length += Math.hypot(points[i].x - points[i - 1].x, points[i].y - points[i - 1].y);
    RCMeshTool.setVertexData2(mesh, points, 1, this.lineWidth, skipSegment, length / this.source.width);
    mesh.markDirty();
  }
}
