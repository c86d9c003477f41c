/*
 * Builds the node tree of a nail level, in which a strip of nails and bombs passes under a hammer
 * that stays in place. The game logic receives prefabs for both kinds of item and for the beam,
 * and the tree holds just the first stretch of beam. Hammer, aim mark, hit box and guiding hand
 * all take their place from the same two coordinates, so they move together when those change.
 */
import { builder } from '../../../art/figures/cast';
import { explosion, stars } from '../../../art/figures/effects';
import { plaque } from '../../../art/panels/panels';
import { nail } from '../../../art/things/metal';
import { crate } from '../../../art/things/wood';
import { BoxCollider, component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { figureNode } from '../common/country/figure';
import { aimPicture, beamPicture, bombPicture, hammer, hammerReach, workshop } from './art';
import { hammerTag } from './ResponseCEventDef';
import { ResponseCHitSpine } from './ResponseCHitSpine';
import { ResponseChallengeGameLogic2 } from './ResponseChallengeGameLogic2';
import { ResponseCNode } from './ResponseCNode';
import type { NailLevel } from './things';

/**
 * The bot times its blows by this value as well.
 */
export const hammerX = -170;
const beamY = -210;
/**
 * Each item takes up 230 of the strip: its own width and the distance to the next.
 */
const [itemWidth, deltaX] = [100, 130];
/** How high items stand out of the beam. */
const tall = 115;

/**
 * Nail and bomb share size and collider, so a blow meets both alike; `isWrong` tells them apart
 * for the logic and chooses picture and effect.
 */
const item = (isWrong: boolean) =>
  prefab('item', () =>
    node('item', { y: tall, size: [itemWidth, tall] }, [
      component(BoxCollider, { size: { width: 56, height: 30 } }),
      component(ResponseCNode, { isWrong }),
      isWrong
        ? pictureNode('bomb', bombPicture, { x: 8, y: -48 })
        : pictureNode('nail', nail(80), { y: 4, anchor: [0.5, 1], scale: 1.6 }),
      node('effect', { active: false, scale: isWrong ? 2 : 1.2 }, [
        component(Figure, { data: isWrong ? explosion : stars }),
      ]),
    ]),
  );

export function nailLevel({ obstacleRatio, hitNum, speedArr }: NailLevel): Node {
  // The length of one stretch, so that its beam fits its items: "3,2" gives 5 items of 230, or
  // 1150.
  const length = obstacleRatio.split(',').reduce((sum, count) => sum + Number(count) * (itemWidth + deltaX), 0);
  // Anchored at its left top corner. The prefab uses it at 0 and the tree at minus its length, so
  // the first stretch ends exactly where `groundNode` stands, at 240.
  const beam = (x = 0) => pictureNode('beam', beamPicture(length), { x, anchor: [0, 1] });
  // One label for two users: the logic holds it by reference, the plaque shows it.
  const counter = label('', 64);
  const handY = beamY + tall + 88;
  return node('responseChallenge', {}, [
    component(ResponseChallengeGameLogic2, {
      obstacleRatio,
      hitNum,
      speedArr,
      deltaX,
      counter,
      desPrefab: item(false),
      obstaclePrefab: item(true),
      groundPrefab: prefab('ground', beam),
      loseDelay: 0.9,
    }),
    backdrop(workshop),
    pictureNode('aim', aimPicture, { x: hammerX, y: beamY, anchor: [0.5, 0] }),
    pictureNode('count', plaque(270, 92), { y: 406 }, [
      pictureNode('nail', nail(50), { x: -88 }),
      node('text', { x: 32 }, [counter]),
    ]),
    pictureNode('crate', crate(), { x: 190, y: beamY - 60, anchor: [0.5, 0], scale: 2 }),
    node('striker', {}, [
      component(ResponseCHitSpine),
      node('hammer', { x: hammerX + hammerReach, y: handY, zIndex: 1 }, [
        component(Figure, { data: hammer, auto: 'daiji' }),
      ]),
      figureNode(builder, { x: 185, y: handY - 100, scaleX: -2.9, scaleY: 2.9 }),
      node('head', { x: hammerX, y: beamY + tall + 20 }, [
        component(BoxCollider, { size: { width: 110, height: 60 }, tag: hammerTag }),
      ]),
    ]),
    node('gameNode', { x: 240, y: beamY }),
    node('groundNode', { x: 240, y: beamY }, [beam(-length)]),
    node('touchNode', { size: [2000, 2400] }),
    guideHand([[hammerX, beamY - 60]]),
  ]);
}
