/*
 * Builds the nodes of a scene of hanging pieces: ropes with their pegs, bodies for what hangs,
 * ground to land on and the line that cuts. `rig` turns a list of ties into ropes and enters each
 * rope's logic with the pieces at its ends, so that a piece can later tell whether all its ropes
 * are broken. The pieces must therefore exist before their ties are rigged. The nodes are handed
 * back unattached; adding them to a level is left to the caller.
 */
import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import { material, type ToneName, white } from '../../../../art/drawing/palette';
import { at, disc, drawing } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { ropeLook } from '../../../../art/things/lines';
import { screwMarkup } from '../../../../art/things/metal';
import { BoxCollider, component, type Node, node, type Pieces, PolygonCollider, pictureNode } from '../../../../engine';
import { rectCorners } from '../../../../engine/geometry';
import { BodyBox, type BodyType, RigidBody } from '../../../../engine/physics';
import { cutParts } from '../../../../kits/cutting/cutParts';
import { GraphicsSpriteMesh_rope } from '../../../../kits/ribbon/GraphicsSpriteMesh_rope';
import { ribbonPicture } from '../../../../kits/ribbon/lineLook';
import type { KnifeLine } from './KnifeLine';
import type { PhysicsRope } from './PhysicsRope';
import { Group, Tag, type Tie } from './RopeDef';
import { RopedPiece } from './RopedPiece';

const pegPicture = drawing(
  'rope peg',
  [-22, -22, 44, 44],
  () => disc(0, 3, 22, material.woodLip) + disc(0, 0, 22, white) + screwMarkup('cross', 17),
);
const scissorsPicture = drawing('rope scissors', [-44, -44, 88, 88], () =>
  at(0, 0, placed(scissors, 0, 0, 84), 1, -90),
);

/**
 * The colour is part of the name, so ropes of different colours don't share one; without a colour
 * the name ends in "plain".
 */
export const ropePicture = (colour?: ToneName) => ribbonPicture(`cut rope ${colour ?? 'plain'}`, ropeLook(colour));

export const ropeWidth = 17;

/**
 * What a game may swap: the rope's logic is required, while the mesh class and a colour by the
 * tie's index are optional.
 */
interface Kind {
  Rope: new () => PhysicsRope;
  Mesh?: new () => GraphicsSpriteMesh_rope;
  colourOf?: (index: number) => ToneName;
}

/** Ties the pieces to each other and to their pegs. */
export function rig(ties: readonly Tie[], pieces: readonly Node[], { Rope, Mesh, colourOf }: Kind) {
  // These two are filled in step: the rope at one index of `wallRopes` hangs from the peg at the
  // same index of `pegs`. `ropes` keeps the order of the ties instead.
  const pegs: Node[] = [];
  const wallRopes: Node[] = [];
  const ropes = ties.map(([from, to, links, link], i) => {
    // A number picks a piece that exists already; a spot gets a peg with a static body, which the
    // pull of the rope can't move.
    const upper =
      typeof from === 'number'
        ? pieces[from]
        : pictureNode('peg', pegPicture, { x: from[0], y: from[1] }, [component(RigidBody, { type: 'static' })]);
    const ends = { connectNode_1: upper, connectNode_2: pieces[to] };
    // The logic is given one less than the number of links: a tie of 6 links of 20 passes 5 and
    // 20.
    const logic = component(Rope, { ...ends, lineCutNumber: links - 1, ropeCutLong: link });
    const look = component(Mesh ?? GraphicsSpriteMesh_rope, {
      source: ropePicture(colourOf?.(i)),
      lineWidth: ropeWidth,
    });
    const rope = node('rope', {}, [logic, node('mesh', {}, [look])]);
    // A peg is no `RopedPiece` and is skipped. A rope between two pieces is entered with both, so
    // the upper one doesn't count as free until the ropes below it are broken too.
    for (const end of [upper, pieces[to]]) end.get(RopedPiece)?.ropeLogicArr.push(logic);
    if (typeof from !== 'number') {
      pegs.push(upper);
      wallRopes.push(rope);
    }
    return rope;
  });
  return { ropes, pegs, wallRopes };
}

/**
 * Corners of a box centred on x = 0, with its middle at height `middle`: 100 by 60 with middle -20
 * spans x from -50 to 50 and y from -50 to 10.
 */
export const boxPoints = (width: number, height: number, middle = 0) =>
  rectCorners({ x: -width / 2, y: middle - height / 2, width, height });

/**
 * Size and middle shape both the solid box and the collider, the tag goes to the collider alone,
 * and the remaining fields pass unchanged to the rigid body.
 */
interface Load {
  tag: number;
  width: number;
  height: number;
  /** Where its middle lies; the ropes hold it at 0. */
  middle?: number;
  gravityScale: number;
  damping: number;
  type?: BodyType;
}

/** The body of what hangs; its collider is a little larger, since bodies at rest keep a gap. */
export const load = ({ tag, width, height, middle = 0, ...body }: Load): Pieces => [
  component(RigidBody, { ...body, fixedRotation: true }),
  component(BodyBox, { size: { width, height }, offset: { x: 0, y: middle }, density: 1, friction: 1 }),
  component(PolygonCollider, { tag, points: boxPoints(width + 6, height + 6, middle) }),
];

/** Something to land on, by its middle. */
export const floor = (x: number, y: number, width: number, height: number, look: Pieces = []) =>
  node('ground', { x, y, group: Group.solid }, [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width, height }, friction: 1 }),
    component(BoxCollider, { tag: Tag.ground, size: { width, height } }),
    look,
  ]);

/**
 * The scissors are a child of `point_1`, 30 to its right, so they go wherever that node is moved.
 */
export const knifeLine = (Line: new () => KnifeLine) =>
  node('cut', {}, [
    component(Line),
    cutParts({ size: [2000, 2400] }, node('point_1', {}, [pictureNode('scissors', scissorsPicture, { x: 30 })])),
  ]);
