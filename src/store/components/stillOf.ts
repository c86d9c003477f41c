import { assign, Drawable, type Node } from '../../engine';

/** A window's pictures and words without its life. Laid behind something else, they are painted before they are needed. */
export function stillOf(window: Node): Node {
  for (const node of window.subtree()) {
    assign(node, { name: '', active: true });
    for (const component of [...node.components]) if (!(component instanceof Drawable)) node.removeComponent(component);
  }
  return window;
}
