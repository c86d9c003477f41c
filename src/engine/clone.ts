/*
 * Copies a node tree in two passes that share the map `copies`, from each original to its copy.
 * The first makes the nodes and bare components from the top down; the second gives the components
 * their properties, look and size. They can't be merged: a component may refer to a node further
 * down, whose copy exists only after the first pass.
 */
import type { Component } from './component';
import { Drawable } from './look/drawable';
import { Node } from './node';
import { replaceIn } from './ref';

/** Copies a subtree. References inside it point into the copy. */
export function copyOf(top: Node): Node {
  const copies = new Map<unknown, unknown>();
  const pairs: [Component, Component][] = [];

  const copyNode = (from: Node): Node => {
    const node = new Node(from.name);
    copies.set(from, node);
    const { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY } = from;
    const { opacity, color, zIndex, active, timeScale, hitTest, clip, passTouches } = from;
    Object.assign(node, { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY });
    Object.assign(node, { opacity, color, zIndex, active, timeScale, hitTest, clip, passTouches });
    if (from.group !== from.parent?.group) node.group = from.group;
    for (const component of from.components) {
      const copy = new (component.constructor as new () => Component)();
      copies.set(component, copy);
      pairs.push([component, copy]);
      node.attach(copy);
    }
    for (const child of from.children) node.add(copyNode(child));
    node.markPrepared();
    return node;
  };

  const copy = copyNode(top);
  for (const [from, to] of pairs) {
    // What isn't in the map stays as it is, so a reference to something outside the subtree is
    // shared with the original.
    to.given = replaceIn(from.given, (value) => copies.get(value) ?? value) as Record<string, unknown>;
    Object.assign(to, to.given);
    if (to instanceof Drawable) to.copyLook(from as Drawable);
    to.enabled = from.enabled;
    // Some drawables give their node a size when they are made.
    to.node.width = from.node.width;
    // Sizes come after the look, so that a size changed since the making wins over one that a
    // drawable sets.
    to.node.height = from.node.height;
  }
  return copy;
}
