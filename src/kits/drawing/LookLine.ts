import type { Stroke } from '../../art/things/lines';
import { type Color, Graphics, node, type Point } from '../../engine';

interface Layer {
  graphics: Graphics;
  stroke: Stroke;
  /** How far its dashes have come. */
  gone: number;
}

/** A pen that draws every line in several strokes over each other: rim, colour, dots. Later lines lie on top. */
export class LookLine extends Graphics {
  /** The strokes for each of the pen's colours. */
  looks: ReadonlyMap<Color, readonly Stroke[]> = new Map();
  private layers: Layer[] = [];
  private path: Point[] = [];
  private at?: Point;
  private colour?: Color;

  override moveTo(x: number, y: number): void {
    // After every stroke the pen comes back to where the line ended: that goes on with it.
    if (this.layers.length && this.at?.x === x && this.at.y === y && this.colour === this.strokeColor) return;
    this.at = { x, y };
    this.path = [this.at];
    this.colour = this.strokeColor;
    const look = this.looks.get(this.strokeColor) ?? [{ width: this.lineWidth, colour: this.strokeColor }];
    this.layers = look.map((stroke) => {
      const layer = node('line', { y: -(stroke.below ?? 0) });
      this.node.add(layer);
      const { width, colour, alpha = 1, flat } = stroke;
      const graphics = layer.addComponent(Graphics, {
        lineWidth: width,
        strokeColor: colour,
        strokeAlpha: alpha,
        cap: flat ? 'butt' : 'round',
      });
      return { graphics, stroke, gone: 0 };
    });
  }
  override lineTo(x: number, y: number): void {
    this.at = { x, y };
    this.path.push(this.at);
  }
  /** Takes the latest line away. */
  takeBack(): void {
    for (const { graphics } of this.layers.splice(0)) graphics.node.destroy();
    this.at = undefined;
  }
  override stroke(): void {
    for (let i = 1; i < this.path.length; i++) {
      const [a, b] = [this.path[i - 1], this.path[i]];
      for (const layer of this.layers) draw(layer, a, b);
    }
    this.path = this.path.slice(-1);
  }
  override clear(): void {
    for (const child of this.node.children) if (child.name === 'line') child.destroy();
    this.layers = [];
    this.path = [];
    this.at = undefined;
  }
}

function draw(layer: Layer, a: Point, b: Point): void {
  const { graphics, stroke } = layer;
  const line = (from: Point, to: Point) => {
    graphics.moveTo(from.x, from.y);
    graphics.lineTo(to.x, to.y);
    graphics.stroke();
  };
  if (!stroke.dashed) {
    line(a, b);
    return;
  }
  const [on, off] = stroke.dashed;
  const length = Math.hypot(b.x - a.x, b.y - a.y);
  const point = (way: number): Point => ({
    x: a.x + ((b.x - a.x) * way) / length,
    y: a.y + ((b.y - a.y) * way) / length,
  });
  const round = on + off;
  for (let way = 0; way < length; ) {
    const place = layer.gone % round;
    const isOn = place < on;
    const step = Math.min(length - way, (isOn ? on : round) - place);
    // A dash shorter than a unit is a dot.
    if (isOn) line(point(way), point(on < 1 ? way : way + step));
    way += Math.max(step, 0.001);
    layer.gone += Math.max(step, 0.001);
  }
}
