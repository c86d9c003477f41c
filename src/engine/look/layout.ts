import { Component } from '../component';
import type { Node } from '../node';
import { stage } from '../stage';

const layouts = new Set<Layout>();
stage.systems.layouts = () => {
  for (const layout of layouts) layout.refresh();
};

/** Puts its node's active children in rows, columns or a grid. */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  /** Where the first child goes: left or right, and top or bottom. */
  fromRight = false;
  fromBottom = false;
  spacingX = 0;
  spacingY = 0;
  /** Left, top, right, bottom. */
  padding: readonly [number, number, number, number] = [0, 0, 0, 0];
  /** The node takes the size of what it holds. */
  sizesNode = false;
  private seen = '';

  override onEnable(): void {
    layouts.add(this);
  }
  override onDisable(): void {
    layouts.delete(this);
  }

  /** Arranges the children when some came, went, hid or changed size; a child that was only moved stays there. */
  refresh(): void {
    if (this.signature() !== this.seen) this.layout();
  }

  /** Arranges the children now. */
  layout(): void {
    const children = this.node.children.filter((child) => child.active);
    const [left, top, right, bottom] = this.padding;
    const room = this.kind === 'row' ? Number.POSITIVE_INFINITY : this.node.width - left - right;
    let [x, y, lineHeight, widest] = [0, 0, 0, 0];
    const places: { child: Node; x: number; y: number }[] = [];
    for (const child of children) {
      const width = child.width * Math.abs(child.scaleX);
      const height = child.height * Math.abs(child.scaleY);
      if (x > 0 && (this.kind === 'column' || x + width > room + 0.001)) {
        x = 0;
        y += lineHeight + this.spacingY;
        lineHeight = 0;
      }
      places.push({ child, x, y });
      widest = Math.max(widest, x + width);
      x += width + this.spacingX;
      lineHeight = Math.max(lineHeight, height);
    }
    if (this.sizesNode) {
      const empty = !children.length;
      if (this.kind !== 'grid') this.node.width = empty ? 0 : widest + left + right;
      if (this.kind !== 'row') this.node.height = empty ? 0 : y + lineHeight + top + bottom;
    }
    for (const place of places) this.put(place.child, place.x, place.y);
    this.seen = this.signature();
  }

  /** `x`, `y`: the child's corner, counted from where the first one stands. */
  private put(child: Node, x: number, y: number): void {
    const { node, padding } = this;
    const [left, top, right, bottom] = padding;
    const width = child.width * Math.abs(child.scaleX);
    const height = child.height * Math.abs(child.scaleY);
    const edgeX = -node.anchorX * node.width;
    const edgeY = -node.anchorY * node.height;
    const lowX = this.fromRight ? edgeX + node.width - right - x - width : edgeX + left + x;
    const lowY = this.fromBottom ? edgeY + bottom + y : edgeY + node.height - top - y - height;
    if (this.kind !== 'column') child.x = lowX + child.anchorX * width;
    if (this.kind !== 'row') child.y = lowY + child.anchorY * height;
  }

  private signature(): string {
    const { node } = this;
    const parts = [node.width, node.height];
    const ids: string[] = [];
    for (const child of node.children) {
      if (!child.active) continue;
      parts.push(child.width * child.scaleX, child.height * child.scaleY);
      ids.push(idOf(child));
    }
    return `${parts.join()}|${ids.join()}`;
  }
}

const ids = new WeakMap<Node, string>();
let lastId = 0;
function idOf(node: Node): string {
  const known = ids.get(node) ?? String(++lastId);
  ids.set(node, known);
  return known;
}
