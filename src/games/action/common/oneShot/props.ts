/*
 * Builds the pieces that act on the target in the shooter's stead: movers, a bomb with its rock,
 * and a pair of portals. Each function returns nodes that carry both the colliders and logic that
 * decide the game and the shows that are only seen and heard. The bomb reuses the mover for its
 * rock, so a rock falls by the same logic as a hammer. Places hang on the target's foot point
 * through the offsets in `above`.
 */
import { smoke, fuse as sparks } from '../../../../art/figures/effects';
import { portal } from '../../../../art/things/tools';
import { plank } from '../../../../art/things/wood';
import { BoxCollider, component, Figure, type Node, node, type Pieces, pictureNode } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';
import * as art from './art';
import { above, areas, JianCiMoveType, type Mover, moverSize, portalSize } from './board';
import { JianCiLogic } from './JianCiLogic';
import { LvNodeLogic } from './LvNodeLogic';
import { Beckon, FuseShow, HitShow } from './shows';
import { ZhaYaoLogic } from './ZhaYaoLogic';

/** A hammer that falls, or a glove that rolls. */
export function moverPiece([x, y, way]: Mover, layer: Node, look?: Node): Node {
  const [width, height] = moverSize(way);
  const falls = way === JianCiMoveType.Down;
  const side = way === JianCiMoveType.Left ? -1 : 1;
  // The rush trails behind the motion: above a falling piece, and for a rolling one at x = -84
  // when it goes right or 84 when it goes left.
  const rush = falls ? { y: 100, angle: -90 } : { x: -84 * side, scaleX: side };
  return node('mover', { x, y }, [
    component(BoxCollider, { size: { width, height } }),
    component(JianCiLogic, { JcMoveType: way, deltaNum: falls ? 5 : 4 }),
    component(HitShow, { layer, effect: smoke, sound: 'tan' }),
    pictureNode('rush', art.rush(), { ...rush, active: false }),
    look ?? pictureNode('look', falls ? art.hammer() : art.ram(), { scaleX: side }),
  ]);
}

/** A bomb, and its fuse to the plank that holds a rock over the target. */
export function bombPieces([x, y]: Spot, [targetX, targetY]: Spot, layer: Node): Pieces {
  const end = { x: targetX, y: targetY + above.support };
  const start = { x, y: y + areas.bomb[1] };
  // Measured from the support to the bomb. The cord is anchored at the support, so when `FuseShow`
  // shrinks its `scaleX` to 0 it burns away from the bomb's end, and the spark can run to the
  // cord's own position.
  const [dx, dy] = [start.x - end.x, start.y - end.y];
  const fuse = pictureNode('fuse', art.fuseCord(Math.round(Math.hypot(dx, dy))), {
    ...end,
    anchor: [0, 0.5],
    angle: (Math.atan2(dy, dx) * 180) / Math.PI,
  });
  const support = pictureNode('support', plank(170, 18, false), end);
  const rock = moverPiece([targetX, targetY + above.rock, JianCiMoveType.Down], layer, pictureNode('look', art.rock()));
  rock.zIndex = 1;
  // Waits unseen at the bomb's upper end of the fuse. Its place matters even before it shows,
  // because `FuseShow` sets the explosion there.
  const spark = node('spark', { ...start, scale: 1.6, zIndex: 1, active: false }, [
    component(Figure, { data: sparks, auto: 'animation' }),
  ]);
  // The node stands at the bomb's foot, so the collider is raised by `up`. `sceneOf` uses the same
  // area, which keeps the model and the real level in step.
  const [, up, width, height] = areas.bomb;
  const bomb = node('bomb', { x, y }, [
    component(Figure, { data: art.bombFigure() }),
    component(BoxCollider, { size: { width, height }, offset: { x: 0, y: up } }),
    component(FuseShow, { layer, spark, fuse, support }),
    component(ZhaYaoLogic, { disNode: support, sprNode: rock }),
  ]);
  return [fuse, support, rock, bomb, spark];
}

/**
 * Only the entry has a collider and logic; the exit is a mere picture that marks where
 * `LvNodeLogic` is pointed.
 */
export function portalPieces([x, y]: Spot, [targetX, targetY]: Spot, layer: Node): Pieces {
  // A function, so that entry and exit each get nodes of their own.
  const looks = (): Pieces => [
    pictureNode('frame', art.portalFrame()),
    node('swirl', { y: 3 }, [component(Beckon, { turns: true }), pictureNode('picture', portal('leaf', 100))]),
  ];
  const exit = node('exit', { x: targetX, y: targetY + above.exit }, looks());
  const entry = node('entry', { x, y }, [
    component(BoxCollider, { size: { width: portalSize, height: portalSize } }),
    component(HitShow, { layer, sound: 'bianshen' }),
    component(LvNodeLogic, { otherLvNode: exit }),
    looks(),
  ]);
  return [entry, exit];
}
