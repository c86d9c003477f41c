import { Component } from '../component';
import type { Node } from '../node';
import { stage } from '../stage';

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

/** The colours that lie over the whole stage now, each with how much it covers, from 0 to 1. */
export function veilsInSight(): { color: string; opacity: number }[] {
  return [...shades].flatMap(({ node, color, opacity }) => {
    const { width, height } = node.worldBox();
    if (!color || width < stage.width - 1 || height < stage.height - 1) return [];
    for (let up: Node | undefined = node; up; up = up.parent) opacity *= up.opacity / 255;
    return [{ color, opacity }];
  });
}
