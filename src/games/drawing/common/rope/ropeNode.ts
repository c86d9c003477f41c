/*
 * Builds the node tree of a rope level. The root holds the touch area, the line shown for the
 * stroke, the cord, an empty parent for links and two fixed posts, and the game's own rope
 * component is put on it last. Links and posts share one collision group and carry the same kinds
 * of physics parts, so a rope can be joined from post to post.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { scuffle } from '../../../../art/figures/effects';
import { ropeLook } from '../../../../art/things/lines';
import { component, Figure, type Node, node, type Props, pictureNode, prefab, tween } from '../../../../engine';
import { BodyCircle, DistanceJoint, RigidBody } from '../../../../engine/physics';
import { LookLine } from '../../../../kits/drawing/LookLine';
import type { Spot } from '../../../../kits/replay/solution';
import { Cord } from './Cord';
import { type DLPRope, ropeGroup } from './DLPRope';

/** Damped, or the springs would swing and whole runs of links count as slack at once. */
const linePoint = prefab('linePoint', () =>
  node('point', { group: ropeGroup }, [
    component(RigidBody, { damping: 2, fixedRotation: true, maySleep: false }),
    component(BodyCircle, { friction: 0 }),
    component(DistanceJoint),
  ]),
);

/** A stake with a pennant and some turns of rope, which lie at (0, 0). */
const postPicture = (flag: ToneName) =>
  drawing(`drawn rope post ${flag}`, [-44, -76, 88, 152], () =>
    [
      oval(0, 34, 40, 14, ink, faded(0.18)),
      line('M0-30V-70', material.woodLip, 5),
      area('M2-72l38 13l-38 13z', tone[flag].base),
      rect(-19, -32, 38, 70, 13, material.woodLip),
      rect(-19, -32, 27, 66, 12, material.wood),
      oval(0, -27, 19, 10, material.woodHi),
      ...[-4, 10].map(
        (y) => line(`M-20 ${y}q20 10 40 0`, material.ropeLip, 16) + line(`M-20 ${y}q20 10 40 0`, material.ropeHi, 9),
      ),
    ].join(''),
  );
/**
 * The box runs from -56 to 56 both ways, exactly the disc's radius, so the two must be changed
 * together.
 */
const haloPicture = () => drawing('drawn rope halo', [-56, -56, 112, 112], () => disc(0, 0, 56, white, faded(0.5)));

/**
 * A post is a static body, so the pull of the links cannot move it. Like a link, it has a
 * frictionless circle and a joint of its own, and the turns of rope in its picture lie at the
 * node's origin, where the rope meets it.
 */
function post(name: string, [x, y]: Spot, flag: ToneName): Node {
  const halo = pictureNode('halo', haloPicture());
  const made = node(name, { x, y, group: ropeGroup }, [
    component(RigidBody, { type: 'static' }),
    component(BodyCircle, { friction: 0 }),
    component(DistanceJoint),
    halo,
    pictureNode('picture', postPicture(flag)),
  ]);
  // The halo shrinks to three quarters and grows back, 0.7 each way, so one pulse takes 1.4. It is
  // tweened apart from the post, whose body keeps its size.
  tween(halo).to(0.7, { scale: 0.75 }).to(0.7, { scale: 1 }).forever().start();
  return made;
}

/** The node "drawRoot": the posts, the place to draw on and, later, the rope. */
export function ropeNode(kind: new () => DLPRope, [start, end]: readonly Spot[], values: Props<DLPRope>): Node {
  // Only the first two spots are used, the start before the end; with fewer than two, building a
  // post fails.
  const [pointRoot, ropeStart, ropeEnd] = [node('pointRoot'), post('start', start, 'berry'), post('end', end, 'sky')];
  const made = node('drawRoot', {}, [
    node('touchNode', { size: [1100, 1800] }),
    node('line', {}, [
      component(LookLine, { strokeColor: material.rope, looks: new Map([[material.rope, ropeLook()]]) }),
    ]),
    node('cord', {}, [component(Cord)]),
    pointRoot,
    ropeStart,
    ropeEnd,
  ]);
  // The component comes after the children because it is given references to them. The game's
  // values are spread last, so they win over the defaults given here, linePoint included.
  made.addComponent(kind, { linePoint, pointRoot, ropeStart, ropeEnd, ...values });
  return made;
}

/** What the bundle of every rope game holds. */
export const ropeResources = {
  prefab: {
    'prefab/AttackEffect': prefab('AttackEffect', () =>
      node('AttackEffect', {}, [component(Figure, { data: scuffle, auto: 'animation' })]),
    ),
  },
};
