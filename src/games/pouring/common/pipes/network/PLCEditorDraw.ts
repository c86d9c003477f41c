/*
 * Strokes the curves of the active pipe groups under the same parent. Each `draw` clears the
 * graphic and starts again from the groups' current points, so it can be repeated after any
 * change.
 */
import { Component, type Graphics, type Point } from '../../../../../engine';
import { PLCLinePoint } from '../flow/PLCLinePoint';
import { PLCPipeGroup } from './PLCPipeGroup';

/** A preview of the pipes of the groups beside it, while a level is being built. A running level has none. */
export class PLCEditorDraw extends Component {
  graphic!: Graphics;

  override onLoad(): void {
    this.node.destroy();
  }

  getCtrlPosSide(p: Point, ctrl: Point): Point {
    return PLCLinePoint.setReverseCtrl(p, ctrl, { x: 0, y: 0 });
  }

  draw(): void {
    const { graphic } = this;
    graphic.clear();
    const groups = this.node.parent?.all(PLCPipeGroup).filter(({ node }) => node.active) ?? [];
    for (const { showCurve, points } of groups.flatMap(({ allLine }) => allLine)) {
      if (!showCurve || !points.length) continue;
      const [first, ...rest] = points;
      graphic.moveTo(first.p.x, first.p.y);
      // A line with a single point runs straight to its handle.
      if (!rest.length) graphic.lineTo(first.ctrl.x, first.ctrl.y);
      for (const [s, { p, ctrl }] of rest.entries()) {
        // `s` counts from the second point, so `points[s]` is where this piece starts. The first
        // point's handle already leads out; later handles lead in, and the reverse one is needed.
        const out = s ? this.getCtrlPosSide(points[s].p, points[s].ctrl) : first.ctrl;
        graphic.curveTo(out.x, out.y, ctrl.x, ctrl.y, p.x, p.y);
      }
      graphic.lineWidth = 34;
      graphic.stroke();
    }
  }
}
