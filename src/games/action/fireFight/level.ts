/*
 * Builds the node tree of one fight from its level data. Small functions make the single pieces,
 * and fireFightLevel places them around the middle of the field, with the player's side below 0
 * and the computer's above. Components that several pieces need are made once and passed on: the
 * plank's rules go to the fans and gunners, the pool of blasts to the bombs, and the player's
 * cannon to the guiding hand.
 */
import { ink, white } from '../../../art/drawing/palette';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { fox } from '../../../art/figures/cast/fox';
import { monkey } from '../../../art/figures/cast/monkey';
import { mouse } from '../../../art/figures/cast/mouse';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { raccoon } from '../../../art/figures/cast/raccoon';
import { tiger } from '../../../art/figures/cast/tiger';
import { wolf } from '../../../art/figures/cast/wolf';
import { cannon } from '../../../art/figures/drawn/cannon';
import { explosion } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import { landscape } from '../../../art/scenery/beyond';
import { plank } from '../../../art/things/wood';
import {
  type Component,
  component,
  Figure,
  type FigureData,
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
import * as art from './art';
import { FFBall } from './FFBall';
import { FFBallMgr } from './FFBallMgr';
import { FFBomb, FFBombMgr } from './FFBomb';
import { FFCannonAI } from './FFCannonAI';
import { FFCannonSelf } from './FFCannonSelf';
import { FFCollisionMgr } from './FFCollisionMgr';
import { FFBallType, FFOperationSign } from './FFDef';
import { FFFan } from './FFFan';
import { FFBoardMgr, FFHpBoard } from './FFHpBoard';
import { FFMaskRect } from './FFMaskRect';
import { FFOperation, FFOperationMgr } from './FFOperation';
import { FFStand } from './FFStand';
import { FFTouchCtrl } from './FFTouchCtrl';
import { FFTweenChangePos } from './FFTweenChangePos';
import { FireFightGameLogic } from './FireFightGameLogic';
import { ballRadius, barHeight, boardSize, cannonY, type FireFightLevel, field, type Gate } from './things';

const point = ([x, y]: Spot) => ({ x, y });
/**
 * The node of the gates needs this size, because a drifting gate turns round at the edges of its
 * parent.
 */
const fieldSize = [field.width, field.height] as const;
const ballSpeed = 8;
/** How far from a gate's middle a ball still flies into it. */
const gateReach = 90;

/**
 * Without gravity a ball keeps its straight course, and as a sensor it reports contacts without
 * bouncing off. Both camps' pictures are handed over in the order of FFBallType; the blue one is
 * only the first look.
 */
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

/**
 * The look follows the effect and not the sign alone: ÷0.25 turns one ball into 4 and is drawn as
 * a gate that gives, while ÷2 is drawn as one that takes. Without jumps the list of places is
 * empty, and the gate never fades.
 */
const gatePiece = ({ sign, value, at, drift = 0, jumps = [] }: Gate) =>
  pictureNode('gate', art.gate(sign === FFOperationSign['÷'] ? value < 1 : sign !== FFOperationSign['-']), point(at), [
    component(FFOperation, { operationSign: sign, operationValue: value, velocity: { x: drift, y: 0 } }),
    component(FFTweenChangePos, { randomPos: jumps.map(point), randomTime: 3 }),
    node('sum', {}, [label('', 46, { color: white, cut: ink })]),
  ]);

/**
 * A static body is not pushed away by hits, and its box is as large as the drawn bricks. The red
 * share covers the upper half at first.
 */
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

/** Each is the place of five fights. */
const places = ['meadow', 'canyon', 'park', 'table'] as const;
/**
 * FFBallType is the index, so the first row cheers for the player.
 */
const crowds: readonly (readonly FigureData[])[] = [
  [dog, pig, rabbit, panda, monkey],
  [fox, bear, tiger, mouse, raccoon],
];

/** A row of fans along an edge of the table. */
const crowd = (camp: FFBallType, y: number, plank: FFMaskRect) =>
  node(
    'crowd',
    { y },
    crowds[camp].map((data, i) => {
      const figure = component(Figure, { data, auto: 'daiji' });
      // Five fans stand from −260 to 260; the 2 is the middle index and has to change with the
      // length of a row.
      return node('fan', { x: 130 * (i - 2), scale: 0.85 }, [figure, component(FFFan, { camp, plank })]);
    }),
  );

export function fireFightLevel({ gates, boards, bombs, pace }: FireFightLevel, number: number): Node {
  // Made ahead of the tree because each bomb takes the pool from it; the node itself is added
  // further down.
  const blasts = effectPool(explosion);
  // The bar reaches 8 beyond the field on either side. Its picture is 10 lower than the node,
  // whose height stays barHeight.
  const limit = pictureNode('bar', plank(field.width + 16, barHeight - 10), { size: [field.width + 16, barHeight] }, [
    node('BallRoot'),
  ]);
  const self = component(FFCannonSelf, { launchBallVelocity: { x: 0, y: ballSpeed } });
  // The ball speed is the player's with the sign turned, so these balls fly down. Odd fights start
  // with direction 1 and even ones with −1, which makes neighbouring levels differ.
  const enemy = component(FFCannonAI, {
    cannonType: FFBallType.AI,
    launchBallVelocity: { x: 0, y: -ballSpeed },
    velocityX: [1, 3],
    moveTime: [1, 4],
    orignDirection: number % 2 ? 1 : -1,
  });
  // One instance for the whole level: it sits on the plank and is also what fans and gunners refer
  // to, so it has to exist before them.
  const plankRules = component(FFMaskRect, { limit, ballForce: 0.16 });
  const gunner = (camp: FFBallType, data: FigureData) =>
    node('gunner', { x: -86, y: -48, scale: 0.8 }, [
      component(Figure, { data, auto: 'daiji' }),
      component(FFFan, { camp, plank: plankRules }),
    ]);
  // The place changes every five fights: 200501 to 200505 give 40100, whose remainder by 4 is 0,
  // the meadow, and 200506 gives 40101, the canyon. Only the first fight has the guiding hand,
  // which needs at least one gate. Its condition stays true until the player fires within 90 of
  // that gate's middle, so for a gate at −200 the cannon must stand between −290 and −110.
  return node('fireFight', {}, [
    component(FireFightGameLogic),
    backdrop(landscape(places[Math.floor((number - 1) / 5) % places.length], number)),
    node('stands', {}, [component(FFStand), crowd(FFBallType.AI, 484, plankRules)]),
    node('table', { y: -30 }, [
      pictureNode('arena', asBoard(art.arena())),
      node('field', {}, [
        component(FFCollisionMgr),
        pictureNode('plank', art.court(0), {}, [plankRules, redShare(art.court(1)), limit]),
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
        cannonPiece(1, self, 1.5, gunner(FFBallType.Self, cat)),
        cannonPiece(-1, enemy, pace, gunner(FFBallType.AI, wolf)),
      ]),
    ]),
    node('stands', {}, [component(FFStand), crowd(FFBallType.Self, -652, plankRules)]),
    blasts,
    node('Boom', { active: false, scale: 3 }, [component(Figure, { data: explosion })]),
    node('touch', { size: [2000, 2400] }, [component(FFTouchCtrl)]),
    number === 200501 &&
      guideHand(
        [
          [0, -520],
          [gates[0].at[0], -520],
        ],
        () => !self.isLaunching || Math.abs(self.node.x - gates[0].at[0]) > gateReach,
      ),
  ]);
}
