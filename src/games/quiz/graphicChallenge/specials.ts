/*
 * Builds the parts of special boards: the pit, the heap over a buried piece and the chaser in
 * disguise. The nodes are made here, and their components get references to what they have to
 * change, such as the cover, the rim or the disguise.
 */
import { component, ease, type Node, node, PolygonCollider, type Props, pictureNode, tween } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import type { Ground } from '../common/country/land';
import { actor, outline } from '../common/scenes/pieces';
import * as art from './art';
import { type Piece, pointsOf } from './board';
import { GCSide } from './GCDef';
import { GCDragCtrl } from './GCDragCtrl';
import { GCRub } from './GCRub';
import { GCSpecialObject } from './GCSpecialObject';
import { GCTrap } from './GCTrap';

/** The pit, and what is drawn before whoever has fallen in. */
export function trapNodes([x, y]: Spot, ground: Ground, movers: readonly Node[]): [pit: Node, rim: Node] {
  // Cover and rim exist before the pit because GCTrap needs both. The rim is returned separately,
  // so that the level can place it after the chaser.
  const cover = pictureNode('cover', art.twigs(ground));
  const rim = pictureNode('rim', art.pitRim(ground), { x, y, active: false });
  const pit = pictureNode('trap', art.pit(), { x, y }, [
    component(GCTrap, { selfType: GCSide.被攻击者, movers, cover, rim }),
    cover,
  ]);
  return [pit, rim];
}

/** Lies on a piece, but for the post at its end. */
export function heapNode({ at, line, grip = [] }: Piece, ground: Ground): Node {
  // Takes over the piece's place but no angle, which fits because the hidden piece is a loose one
  // and those are put without a turn.
  const [x, y] = at;
  return node('heap', { x, y }, [
    component(PolygonCollider, { points: pointsOf(grip) }),
    component(GCRub),
    art.heap(line, ground),
  ]);
}

/** The chaser as one of its prey; only its tail does not fit in. */
export function disguisedNode(
  { chaser, prey, tail }: (typeof art.casts)[number],
  [x, y]: Spot,
  props: Props<GCSpecialObject>,
): Node {
  // The anchor in the corner makes the tail swing about its root instead of its middle.
  const wagging = pictureNode('tail', art.tail(tail), { x: 26, y: -46, anchor: [0, 0] });
  tween(wagging).to(0.22, { angle: 16 }, ease.quadInOut).to(0.22, { angle: -6 }, ease.quadInOut).forever().start();
  const disguise = node('disguise', {}, [wagging, actor(prey, { y: (-1.05 * prey.height) / 2, scale: 1.05 }, 'daiji')]);
  // The real chaser is there from the start, at opacity 0 behind the disguise.
  return node('disguised', { x, y, size: [130, 170] }, [
    actor(chaser, { y: (-1.2 * chaser.height) / 2, scale: 1.2, opacity: 0 }),
    disguise,
    component(GCSpecialObject, { ...props, disguise }),
    outline(110, 130),
    component(GCDragCtrl),
  ]);
}
