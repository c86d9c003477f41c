import { Component } from '../component';
import type { Node } from '../node';
import { stage } from '../stage';
import { inDrawingOrder } from '../touches';

const shades = new Set<Shade>();

/** Tells that its node is a plain area of colour. One that covers the stage goes on beside it in a wide window. */
export class Shade extends Component {
  color?: string;
  /** From 0 to 1, besides the node's own. */
  opacity = 1;

  override onEnable(): void {
    shades.add(this);
  }
  override onDisable(): void {
    shades.delete(this);
  }
}

/** The colours that lie over the whole stage now, and over this background, each with how much it covers, from 0 to 1. */
export function veilsInSight(ground?: Node): { color: string; opacity: number }[] {
  return [...shades].flatMap(({ node, color, opacity }) => {
    const { width, height } = node.worldBox();
    if (!color || width < stage.width - 1 || height < stage.height - 1) return [];
    if (ground?.valid && !liesOver(node, ground)) return [];
    for (let up: Node | undefined = node; up; up = up.parent) opacity *= up.opacity / 255;
    return [{ color, opacity }];
  });
}

/** Whether it is drawn after the other one. */
export function liesOver(node: Node, other: Node): boolean {
  const [ours, others] = [node, other].map(wayTo);
  const fork = others.findIndex((one, i) => one !== ours[i]);
  if (fork < 0) return true;
  const order = inDrawingOrder(others[fork].parent?.children ?? []);
  return order.indexOf(ours[fork]) > order.indexOf(others[fork]);
}

/** From the root down. */
function wayTo(node: Node): Node[] {
  return node.parent ? [...wayTo(node.parent), node] : [node];
}
