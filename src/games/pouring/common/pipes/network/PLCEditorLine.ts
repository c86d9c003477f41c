import { Component, type Point } from '../../../../../engine';
import type { PLCLinePoint } from '../flow/PLCLinePoint';
import type { PLCEditorDraw } from './PLCEditorDraw';
import type { PLCPipeGroup } from './PLCPipeGroup';

/** Shapes a group's pipes from one flat list, while a level is being built: each point, then its handle. */
export class PLCEditorLine extends Component {
  _graphic?: PLCEditorDraw;
  _pipeGroup!: PLCPipeGroup;
  _vertices: Point[] = [];

  override onLoad(): void {
    this.node.removeComponent(this);
  }

  /** As long as the lines need it; what it holds wins over the points. */
  get vertices(): Point[] {
    this.vertices = this.points.flatMap(({ p, ctrl }) => [p, ctrl]).map((own, i) => this._vertices[i] ?? own);
    return this._vertices;
  }
  set vertices(list: Point[]) {
    this._vertices = list;
    this.setPoints();
    this.drawLine();
  }

  setPoints(): void {
    for (const [k, point] of this.points.entries()) {
      point.p = this._vertices[2 * k] ?? point.p;
      point.ctrl = this._vertices[2 * k + 1] ?? point.ctrl;
    }
  }

  drawLine(): void {
    this._graphic?.draw();
  }

  private get points(): PLCLinePoint[] {
    return this._pipeGroup.allLine.flatMap(({ points }) => points);
  }
}
