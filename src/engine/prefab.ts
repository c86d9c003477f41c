import { Component, type Props } from './component';
import { make, Node } from './node';

/** Something that can be put on the stage any number of times. */
export interface Prefab {
  readonly type: 'prefab';
  readonly name: string;
  readonly make: () => Node;
}

export const prefab = (name: string, build: () => Node): Prefab => ({ type: 'prefab', name, make: build });

/** A complete copy with all properties set, not yet in the tree. */
export function instantiate(source: Prefab): Node {
  const node = source.make();
  node.prepare();
  return node;
}

type Fields = Pick<
  Node,
  | 'x'
  | 'y'
  | 'angle'
  | 'scale'
  | 'scaleX'
  | 'scaleY'
  | 'width'
  | 'height'
  | 'opacity'
  | 'color'
  | 'active'
  | 'zIndex'
  | 'group'
  | 'timeScale'
  | 'hitTest'
  | 'passTouches'
>;
export type NodeProps = Partial<Fields> & { size?: readonly [number, number]; anchor?: readonly [number, number] };

/** Components and children, in order. Inner lists are spread, `undefined` is left out. */
export type Pieces = readonly (Component | Node | undefined | false | Pieces)[];

/** A node with its properties, components and children; a property given as `undefined` keeps its default. */
export function node(name: string, { size, anchor, ...fields }: NodeProps = {}, pieces: Pieces = []): Node {
  const made = new Node(name);
  const given = Object.entries(fields).filter(([, value]) => value !== undefined);
  Object.assign(made, Object.fromEntries(given));
  if (size) [made.width, made.height] = size;
  if (anchor) [made.anchorX, made.anchorY] = anchor;
  put(made, pieces);
  return made;
}

function put(parent: Node, pieces: Pieces): void {
  for (const piece of pieces) {
    if (piece instanceof Node) parent.add(piece);
    else if (piece instanceof Component) parent.attach(piece);
    else if (piece) put(parent, piece);
  }
}

export const component = <C extends Component>(type: new () => C, props?: Props<C>): C => make(type, props);
