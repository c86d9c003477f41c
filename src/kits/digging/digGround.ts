import { asBoard } from '../../art/scenery/behind';
import { component, Graphics, Mask, type Node, node, type Picture, PolygonCollider, pictureNode } from '../../engine';
import type { Spot } from '../replay/solution';
import { BSDigCtrl } from './BSDigCtrl';
import { BSPhysicsPolygonColliderEx } from './BSPhysicsPolygonColliderEx';

interface Ground {
  /** The earth; it gives the ground its size. */
  spr: Picture;
  /** What is seen where the earth is gone. */
  bgColor: string;
  edgeColor: string;
  /** The height of its middle. */
  y: number;
  /** Outlines that are dug from the start, in the parent's space. */
  holes?: readonly (readonly Spot[])[];
  onDug?: BSDigCtrl['onDug'];
  /** Is drawn in the tunnels, behind the earth that is left. */
  inside?: Node;
}

/** A block of earth to dig in. */
export function digGround({ spr, bgColor, edgeColor, y: middle, holes = [], onDug, inside }: Ground): Node {
  const size = [spr.width, spr.height] as const;
  const back = component(Graphics, { fillColor: bgColor });
  back.rect(-spr.width / 2, -spr.height / 2, ...size);
  back.fill();
  const edges = component(Graphics, { lineWidth: 10, strokeColor: edgeColor });
  return node('dig', { y: middle, size }, [
    component(BSDigCtrl, { onDug }),
    node('bg', { size }, [back]),
    inside,
    node('edges', { size }, [component(Mask), node('lines', {}, [edges])]),
    node('graphicPhysics', { size }, [
      component(Graphics),
      component(Mask, { shape: 'graphics' }),
      component(BSPhysicsPolygonColliderEx, { edges }),
      pictureNode('digBackground', asBoard(spr)),
    ]),
    node(
      '自定义挖孔',
      {},
      holes.map((hole) => component(PolygonCollider, { points: hole.map(([x, y]) => ({ x, y: y - middle })) })),
    ),
  ]);
}
