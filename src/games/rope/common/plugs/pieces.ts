import { type ToneName, tone } from '../../../../art/drawing/palette';
import { boy } from '../../../../art/figures/cast/boy';
import { cat } from '../../../../art/figures/cast/cat';
import { girl } from '../../../../art/figures/cast/girl';
import { panda } from '../../../../art/figures/cast/panda';
import { component, Graphics, type Node, node, type Pieces, pictureNode } from '../../../../engine';
import type { Spot } from '../../../../engine/geometry';
import { DistanceJoint, RigidBody } from '../../../../engine/physics';
import { onlooker } from '../../../../kits/actors/Onlooker';
import { plugPicture, redLight, socketsPicture } from './art';
import { type PlugShape, pitch, plugBox, pointsOf, snapSide } from './sizes';

/** A block of sockets round its middle. */
export interface Block {
  at: Spot;
  columns: number;
  rows: number;
}

/** A plug where it lies at the start. */
export interface LoosePlug {
  at: Spot;
  shape: PlugShape;
  colour: ToneName;
}

const fingertip = 100;

/** What takes the touches; never smaller than a fingertip, whatever it measures as an obstacle. */
export function plugHead(name: string, shape: PlugShape, colour: ToneName, look = plugPicture): Node {
  const head = node(name, { size: plugBox(shape) }, [
    pictureNode('normal', look(shape, colour, false)),
    pictureNode('right', look(shape, colour, true), { active: false }),
  ]);
  head.hitTest = (world) => {
    const { x, y } = head.toLocal(world);
    return 2 * Math.abs(x) <= Math.max(head.width, fingertip) && 2 * Math.abs(y) <= Math.max(head.height, fingertip);
  };
  return head;
}

export const plugNode = (name: string, { at: [x, y], shape }: LoosePlug, heads: Pieces): Node =>
  node(name, { x, y, size: plugBox(shape) }, [component(RigidBody, { type: 'static' }), heads]);

/** A wall socket, or in a colour a strip. */
export function socketNode({ at: [x, y], columns, rows }: Block, colour?: ToneName): Node {
  const size = [columns * pitch + 24, rows * pitch + 24] as const;
  return node('socket', { x, y, size }, [
    pictureNode('face', socketsPicture(columns, rows, colour)),
    pointsOf(columns, rows).map(([px, py]) => node('point', { x: px, y: py, size: [snapSide, snapSide] })),
    colour && pictureNode('redLight', redLight(), { x: 12 - size[0] / 2, y: size[1] / 2 - 10, active: false }),
  ]);
}

export const pointsIn = (sockets: readonly Node[]): Node[] =>
  sockets.flatMap((socket) => socket.children.filter(({ name }) => name === 'point'));

/** Where a strip's cable leaves it: at the side towards `x`. */
export const outletOf = ({ at: [x, y], columns, rows }: Block, towards: number): Spot => [
  x + (towards < x ? -1 : 1) * ((columns * pitch) / 2 + 12),
  y + ((rows - 1) * pitch) / 2,
];

const links = 11;

/**
 * A cable from a fixed place to a plug. Its links are soft springs, since no cable holds a drag back: it sags the same
 * at every length. `wiring` is what a `Cabled` needs.
 */
export function cable([x, y]: Spot, plug: Node, colour: ToneName) {
  const points = Array.from({ length: links }, (_, i) => {
    const share = i / links;
    const place = { x: x + (plug.x - x) * share, y: y + (plug.y - y) * share - 160 * share * (1 - share) };
    return node('link', place, [component(RigidBody, { type: i ? 'dynamic' : 'static', damping: 5, gravityScale: 2 })]);
  });
  const crtlNodeArr = [...points, plug];
  for (const [i, point] of points.entries())
    point.addComponent(DistanceJoint, {
      other: crtlNodeArr[i + 1].get(RigidBody),
      length: 6,
      frequency: 3.2,
      damping: 0.4,
    });
  const graphic = component(Graphics, { lineWidth: 15, strokeColor: tone[colour].lip, fillColor: tone[colour].base });
  return { node: node('cable', {}, [graphic, points]), wiring: { crtlNodeArr, graphic, chaTouNode: plug } };
}

/** Who lives in the room, on the rug, and waits for power. */
export const resident = (number: number): Node =>
  onlooker([girl, cat, boy, panda][number % 4], { y: -655, scale: 1.05 });
