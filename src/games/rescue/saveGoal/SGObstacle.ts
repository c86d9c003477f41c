import { Component, type Point } from '../../../engine';
import { BodyPolygon } from '../../../engine/physics';

/** No line is drawn in it or through it, unless it is a sensor. */
export class SGObstacle extends Component {
  ctrl!: BodyPolygon;
  readonly polygon: Point[] = [];

  get isSensor(): boolean {
    return this.ctrl.sensor;
  }
  get worldPolygon(): Point[] {
    this.polygon.splice(0, Infinity, ...this.ctrl.points.map((point) => this.node.toWorld(point)));
    return this.polygon;
  }

  override onLoad(): void {
    this.ctrl = this.node.get(BodyPolygon)!;
  }
}
