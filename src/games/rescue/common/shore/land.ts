import fish from '~icons/fluent-emoji-flat/fish?raw';
import { white } from '../../../../art/drawing/palette';
import { area, drawing, faded, fall, line } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { shaded } from '../../../../art/figures/build/colour';
import { type GroundKind, ground } from '../../../../art/things/ground';
import { Component, component, ease, type Node, node, type Pieces, pictureNode, tween } from '../../../../engine';
import { BodyPolygon, RigidBody } from '../../../../engine/physics';
import type { Spot } from '../../../../kits/replay/solution';

/** Clockwise, so that grass grows on the upper edges. */
export type Land = readonly Spot[];

/** Beyond the edges of the widest and the tallest screen. */
export const beyond = { x: 520, y: -900 };

export const block = (left: number, right: number, top: number, bottom = beyond.y): Land => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];

/** Solid ground, seen from the side. */
export function land(outline: Land, kind: GroundKind, more: Pieces = [], friction = 0.9): Node {
  const picture = ground(
    outline.map(([x, y]) => [x, -y]),
    kind,
  );
  const x = Math.min(...outline.map(([x]) => x)) + picture.width / 2;
  const y = Math.min(...outline.map(([, y]) => y)) + picture.height / 2;
  return node('land', {}, [
    component(RigidBody, { type: 'static' }),
    component(BodyPolygon, { points: outline.map(([x, y]) => ({ x, y })), friction }),
    pictureNode('look', picture, { x, y }),
    more,
  ]);
}

class Swell extends Component {
  override start(): void {
    tween(this.node).by(1.8, { x: 44, y: 7 }, ease.sineOut).by(1.8, { x: -44, y: -7 }, ease.sineOut).forever().start();
  }
}

/** Dark in the deep, between the keys of the lower corners and over the edge of all but the lowest screens. */
const shoal = [
  [-176, 74, 48],
  [-118, 118, 70],
  [58, 92, 54],
  [134, 132, 76],
] as const;

const waves = () =>
  drawing('rescue waves', [-600, 0, 1200, 560], () => {
    const crest = `M-600 8q25-18 50 0${'t50 0'.repeat(23)}`;
    const ripples = Array.from({ length: 18 }, (_, i) => `M${((i * 277) % 1100) - 560} ${60 + 24 * i}q15-10 30 0t30 0`);
    return [
      fall('deep', '#55C8F5', '#2A9FDB', '#1B7CC4'),
      area(`${crest}V560H-600z`, 'url(#deep)', faded(0.92)),
      ...shoal.map(([x, y, size]) => placed(shaded(fish, '#145E9C', '#2A8BCB'), x, y, size)),
      line(crest, '#DFF7FF', 9),
      line(ripples.join(''), white, 5, faded(0.3)),
    ].join('');
  });

/** Water from `surface` down; what sinks is seen no more. */
export const sea = (surface: number): Node =>
  pictureNode('sea', waves(), { y: surface, anchor: [0.5, 1] }, [component(Swell)]);
