/*
 * Builds the nodes of pieces and boxes from a game's looks. Both take a kind's look from one
 * helper, so the wishes in a box show the same shape as the pieces it wants.
 */
import { component, Figure, type Node, type NodeProps, node, pictureNode } from '../../engine';
import { PackingBox } from './PackingBox';
import type { PackingLooks } from './PackingDef';
import { PackingPiece } from './PackingPiece';

/**
 * A figure starts with the animation `auto`; a still picture ignores it.
 */
function lookOf(looks: PackingLooks, kind: number, auto: string): Node {
  const look = looks.piece(kind);
  return 'figure' in look
    ? node('look', { y: look.y, scale: look.scale }, [component(Figure, { data: look.figure, auto })])
    : pictureNode('look', look);
}

/**
 * The look must stay the first child node, since PackingPiece moves and turns `children[0]`.
 */
export const pieceNode = (looks: PackingLooks, kind: number, props: NodeProps): Node =>
  node('piece', props, [component(PackingPiece), lookOf(looks, kind, 'daiji')]);

/** Parts with a `zIndex` above 0 stand before the pieces. */
export const boxNode = (looks: PackingLooks, kind: number, props: NodeProps): Node =>
  node('box', props, [
    component(PackingBox),
    looks.box(kind),
    node(
      'wishes',
      {},
      looks.seats.map((seat) =>
        node('wish', { ...seat, scale: 0.78 * looks.seatScale, opacity: 140 }, [lookOf(looks, kind, 'jingzhi')]),
      ),
    ),
    node('content'),
  ]);
