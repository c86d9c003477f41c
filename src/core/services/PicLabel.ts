/*
 * Draws a number as a row of pictures cloned from the node's own children. onLoad turns those
 * children into hidden templates, and it has to run before setString. Each new text hands the
 * shown nodes back to a pool per sign, takes what it needs from there and lets lay place the row
 * around x = 0.
 */
import { type Color, Component, type Node } from '../../engine';

interface Glyph {
  sign: string;
  node: Node;
}

/** Writes a number with one picture for each sign; its children are the signs, named by them. */
export class PicLabel extends Component {
  /** How much longer numbers close up. */
  distance = 0.1;
  interval = 0;
  private prefabMap = new Map<string, Node>();
  private wordMapList = new Map<string, Node[]>();
  private curWordList: Glyph[] = [];
  private lastString = '';

  override onLoad(): void {
    for (const template of this.node.children) {
      template.active = false;
      this.prefabMap.set(template.name, template);
      this.wordMapList.set(template.name, []);
    }
  }

  setString(value: string | number, color?: Color): void {
    const text = String(value);
    if (text === this.lastString) return;
    this.lastString = text;
    for (const { sign, node } of this.curWordList) {
      node.active = false;
      this.wordMapList.get(sign)!.push(node);
    }
    // A plus sign is put before anything not negative, 0 included, but only if a picture named "+"
    // exists.
    const signs = [...(text.startsWith('-') || !this.prefabMap.has('+') ? text : `+${text}`)];
    this.curWordList = signs.flatMap((sign) => {
      const node = this.glyph(sign);
      return node ? { sign, node } : [];
    });
    this.lay(signs.length, color);
  }

  private glyph(sign: string): Node | undefined {
    const template = this.prefabMap.get(sign);
    if (!template) return undefined;
    let node = this.wordMapList.get(sign)!.pop();
    if (!node) {
      node = template.clone();
      this.node.add(node);
    }
    node.active = true;
    return node;
  }

  private lay(length: number, color?: Color): void {
    const middle = Math.floor(length / 2);
    let cursor = -this.curWordList.reduce((sum, { node }) => sum + node.width, 0) / 2;
    for (const [i, { node }] of this.curWordList.entries()) {
      node.x = cursor + node.width / 2 + this.interval * i;
      node.y = 0;
      if (color) node.color = color;
      cursor += node.width;
      // The shift adds up in the cursor. With five signs and distance 0.1 the middle is 2, so the
      // gaps change by -0.2, -0.1, 0 and -0.3.
      if (length >= 4) cursor += this.distance * (i - middle) * (i > middle ? -3 : 1);
    }
  }
}
