/*
 * Draws a cut piece of ground with some depth, using two pens on child nodes of their own. One
 * traces the light edge when the outline is set, the other paints foam and sides when the shadow
 * is built. Both read `polygon` after the base class has had its turn, and both need `rim` set
 * beforehand; without it the piece stays as the base class makes it.
 */
import { assign, Graphics, Node, type Picture, type Point } from '../../../engine';
import { TexturePlusBase } from '../../../kits/cutting/TexturePlusBase';

/** The side of an island that one sees from above. */
export interface Rim {
  side: string;
  low: string;
  edge: string;
  foam: string;
}

const thickness = 26;

/** A piece of an island: thick, with foam round it and a light upper edge, wherever it was cut. */
export class IslandPiece extends TexturePlusBase {
  rim?: Rim;
  private below?: Graphics;
  private above?: Graphics;

  override setInfo(texture: Picture, rootNode: Node, polygon?: Point[]): void {
    super.setInfo(texture, rootNode, polygon);
    if (!this.rim) return;
    this.above ??= this.addPen('edge');
    // The pen is kept between calls, so the old outline has to go first.
    this.above.clear();
    assign(this.above, { lineWidth: 5, strokeColor: this.rim.edge, strokeAlpha: 0.9 });
    this.above.polygon(this.polygon);
    this.above.stroke();
  }

  override buildShoadow(texture: Picture, rootNode: Node): void {
    super.buildShoadow(texture, rootNode);
    if (!this.rim) return;
    this.below ??= this.addPen('side');
    this.drawSide(this.below, this.rim);
  }

  /** Its sides are under water from now on. */
  dive(): void {
    // Only the sides and foam vanish; the light edge has its own node and stays.
    if (this.below) this.below.node.active = false;
  }

  private drawSide(pen: Graphics, { side, low, foam }: Rim): void {
    const outline = this.polygon;
    const lowered = (depth: number) => outline.map(({ x, y }) => ({ x, y: y - depth }));
    const band = (from: number, to: number, colour: string) => {
      const [upper, lower] = [lowered(from), lowered(to)];
      pen.fillColor = colour;
      for (const [i, point] of upper.entries()) {
        // The last corner joins the first: with four corners, 3 leads back to 0.
        const next = (i + 1) % upper.length;
        pen.polygon([point, upper[next], lower[next], lower[i]]);
        pen.fill();
      }
      pen.polygon(lower);
      pen.fill();
    };
    pen.clear();
    assign(pen, { strokeColor: foam, strokeAlpha: 0.55, lineWidth: 18 });
    pen.polygon(lowered(thickness));
    pen.stroke();
    // Order matters, as later fills cover earlier ones: foam lies lowest, then the band from 13 to
    // 26 down, then the one from 0 to 13.
    band(thickness / 2, thickness, low);
    band(0, thickness / 2, side);
  }

  private addPen(name: string): Graphics {
    const child = new Node(name);
    this.node.add(child);
    return child.addComponent(Graphics);
  }
}
