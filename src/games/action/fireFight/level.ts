import { ink, white } from '../../../art/drawing/palette';
import { cat } from '../../../art/figures/cast/cat';
import { wolf } from '../../../art/figures/cast/wolf';
import { cannon } from '../../../art/figures/drawn/cannon';
import { explosion } from '../../../art/figures/effects';
import { world } from '../../../art/scenery/worlds';
import { plank } from '../../../art/things/wood';
import {
  type Component,
  component,
  Figure,
  label,
  Mask,
  type Node,
  node,
  type Picture,
  pictureNode,
  prefab,
} from '../../../engine';
import { BodyBox, BodyCircle, RigidBody } from '../../../engine/physics';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { onlooker } from '../common/onlookers/onlooker';
import * as art from './art';
import { FFBall } from './FFBall';
import { FFBallMgr } from './FFBallMgr';
import { FFBomb, FFBombMgr } from './FFBomb';
import { FFCannonAI } from './FFCannonAI';
import { FFCannonSelf } from './FFCannonSelf';
import { FFCollisionMgr } from './FFCollisionMgr';
import { FFBallType, FFOperationSign } from './FFDef';
import { FFBoardMgr, FFHpBoard } from './FFHpBoard';
import { FFMaskRect } from './FFMaskRect';
import { FFOperation, FFOperationMgr } from './FFOperation';
import { FFTouchCtrl } from './FFTouchCtrl';
import { FFTweenChangePos } from './FFTweenChangePos';
import { FireFightGameLogic } from './FireFightGameLogic';
import { ballRadius, barHeight, boardSize, cannonY, type FireFightLevel, field, type Gate } from './things';

const point = ([x, y]: Spot) => ({ x, y });
const fieldSize = [field.width, field.height] as const;
const ballSpeed = 8;

const ballPrefab = prefab('ball', () =>
  pictureNode('ball', art.shot(art.camps[0]), {}, [
    component(RigidBody, { gravityScale: 0 }),
    component(BodyCircle, { radius: ballRadius, sensor: true }),
    component(FFBall, { battleTypeSprite: art.camps.map(art.shot) }),
  ]),
);

/** The red look of a shared piece, shown from its upper edge down. */
const redShare = (red: Picture) =>
  node('Mask', { y: red.height / 2, size: [red.width, red.height / 2], anchor: [0.5, 1] }, [
    component(Mask),
    pictureNode('red', red, { anchor: [0.5, 1] }),
  ]);

const gatePiece = ({ sign, value, at, drift = 0, jumps = [] }: Gate) =>
  pictureNode('gate', art.gate(sign === FFOperationSign['÷'] ? value < 1 : sign !== FFOperationSign['-']), point(at), [
    component(FFOperation, { operationSign: sign, operationValue: value, velocity: { x: drift, y: 0 } }),
    component(FFTweenChangePos, { randomPos: jumps.map(point), randomTime: 3 }),
    node('sum', {}, [label('', 46, { color: white, cut: ink })]),
  ]);

const boardPiece = ([x, y, hp]: FireFightLevel['boards'][number]) =>
  pictureNode('board', art.bricks(art.camps[0]), { x, y }, [
    component(RigidBody, { type: 'static', reportsContacts: true }),
    component(BodyBox, { size: { width: boardSize[0], height: boardSize[1] } }),
    component(FFHpBoard, { hp }),
    redShare(art.bricks(art.camps[1])),
    node('hp', {}, [label('', 34, { color: white, cut: ink })]),
  ]);

/** `up` is 1 for the player, who fires upwards, and −1 for the computer. */
const cannonPiece = (up: number, rules: Component, timeScale: number, gunner: Node) =>
  node('cannon', { y: -up * cannonY, size: [60, 100] }, [
    rules,
    node('look', { angle: 90 * up, scale: 0.9 }, [
      component(Figure, { data: cannon({ colour: art.camps[up > 0 ? 0 : 1] }), auto: 'daiji', timeScale }),
    ]),
    node('LaunchPos', { y: up * 70 }),
    gunner,
  ]);

export function fireFightLevel({ gates, boards, bombs, pace }: FireFightLevel, number: number): Node {
  const blasts = effectPool(explosion);
  const limit = pictureNode('bar', plank(field.width + 16, barHeight - 10), { size: [field.width + 16, barHeight] }, [
    node('BallRoot'),
  ]);
  const self = component(FFCannonSelf, { launchBallVelocity: { x: 0, y: ballSpeed } });
  const enemy = component(FFCannonAI, {
    cannonType: FFBallType.AI,
    launchBallVelocity: { x: 0, y: -ballSpeed },
    velocityX: [1, 3],
    moveTime: [1, 4],
    orignDirection: number % 2 ? 1 : -1,
  });
  const place = { x: -86, y: -48, scale: 0.7 };
  return node('fireFight', {}, [
    component(FireFightGameLogic),
    backdrop((width, height) => world(number % 10 < 5 ? 'meadow' : 'sea', width, height, number)),
    node('table', { y: -30 }, [
      pictureNode('arena', art.arena()),
      node('field', {}, [
        component(FFCollisionMgr),
        pictureNode('plank', art.court(0), {}, [
          component(FFMaskRect, { limit, ballForce: 0.22 }),
          redShare(art.court(1)),
          limit,
        ]),
        node('balls', { size: [field.width, 2 * cannonY] }, [component(FFBallMgr, { ballPrefab })]),
        node('gates', { size: fieldSize }, [component(FFOperationMgr), gates.map(gatePiece)]),
        node('boards', {}, [component(FFBoardMgr), boards.map(boardPiece)]),
        node('bombs', {}, [
          component(FFBombMgr),
          bombs.map((spot) =>
            node('bomb', { ...point(spot), size: [52, 52] }, [
              component(FFBomb, { blasts: blasts.get(EffectPool) }),
              pictureNode('look', art.bomb()),
            ]),
          ),
        ]),
      ]),
      node('cannons', { size: fieldSize }, [
        cannonPiece(1, self, 1.5, onlooker(cat, place)),
        cannonPiece(-1, enemy, pace, node('gunner', place, [component(Figure, { data: wolf, auto: 'daiji' })])),
      ]),
    ]),
    blasts,
    node('Boom', { active: false, scale: 1.8 }, [component(Figure, { data: explosion })]),
    node('touch', { size: [2000, 2400] }, [component(FFTouchCtrl)]),
    number === 200501 &&
      guideHand([
        [0, -520],
        [gates[0].at[0], -520],
      ]),
  ]);
}
