import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import jar from '~icons/fluent-emoji-flat/jar?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { pointer } from '../../../art/figures/drawn/pointer';
import { key } from '../../../art/panels/keys';
import { world } from '../../../art/scenery/worlds';
import { shelf } from '../../../art/things/wood';
import { component, Figure, label, type Node, node, PolygonCollider, pictureNode, prefab } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { ClickCtrl, ClickTouchType } from '../../../kits/input/ClickCtrl';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { onlooker } from '../common/onlookers/onlooker';
import * as art from './art';
import { BallContainer } from './BallContainer';
import { BallCreateDropBtn } from './BallCreateDropBtn';
import { BallDrop } from './BallDrop';
import { BallGameLogic } from './BallGameLogic';
import { BallGameRootLogic } from './BallGameRootLogic';
import { BallGuideTip } from './BallGuideTip';
import { currentStall } from './stalls';
import { containers, createY, type Drop, type FullBallStage, keyX, keyY, outlineOf, tableY } from './things';

const keySize = 152;
const halfWall = 11;

const dropPrefab = (drop: Drop) =>
  prefab('drop', () => {
    const [shape, radius] = drop;
    const outline = outlineOf(drop);
    const surface = { friction: 0.08, restitution: 0.05 };
    return pictureNode('drop', art.treat(drop), {}, [
      component(RigidBody, { gravityScale: 3, angularDamping: 0.5, reportsContacts: true }),
      shape === 'round'
        ? component(BodyCircle, { radius, ...surface })
        : component(BodyPolygon, { points: outline, ...surface }),
      component(BallDrop, { outline }),
    ]);
  });

const dropKey = (drop: Drop, i: number, { length }: readonly Drop[]) =>
  pictureNode('key', key(keySize, keySize, 'paper'), { x: keyX(i, length), y: keyY }, [
    component(PolygonCollider, {
      points: rectCorners({ x: -keySize / 2, y: -keySize / 2, width: keySize, height: keySize }),
    }),
    component(ClickCtrl, { touchType: ClickTouchType.同时, isCheckTouchEndPolygon: false }),
    component(BallCreateDropBtn, { dropPrefab: dropPrefab(drop), dropCount: drop[2] }),
    node('icon', { y: 18 }, [pictureNode('look', art.treat(drop), { scale: 0.7 })]),
    node('count', { y: -46 }, [label('', 38, { color: white, cut: ink })]),
  ]);

/** One slab for each side of the outline. */
const wallOf = (inside: readonly Spot[]) =>
  inside.slice(1).map(([bx, by], i) => {
    const [ax, ay] = inside[i];
    const k = halfWall / Math.hypot(bx - ax, by - ay);
    const [nx, ny] = [k * (ay - by), k * (bx - ax)];
    const points = [
      { x: ax + nx, y: ay + ny },
      { x: ax - nx, y: ay - ny },
      { x: bx - nx, y: by - ny },
      { x: bx + nx, y: by + ny },
    ];
    return component(BodyPolygon, { points, friction: 0.08 });
  });

export function fullBallStage({ container, drops }: FullBallStage, number: number): Node {
  const inside: readonly Spot[] = containers[container];
  const rim = tableY + inside[0][1];
  return node('stage', {}, [
    component(BallGameLogic),
    node('CreatePoint', { y: createY }),
    node('2259', { y: tableY - 20 }),
    pictureNode('ledge', shelf(330), { x: -310, y: 270, anchor: [0.5, 1] }),
    onlooker(currentStall().keeper, { x: -255, y: 270, scale: 1.6 }),
    pictureNode('container', art.container(container), { y: tableY, anchor: [0.5, 0] }, [
      component(RigidBody, { type: 'kinematic' }),
      wallOf(inside),
      component(PolygonCollider, { points: inside.map(([x, y]) => ({ x, y })) }),
      component(ClickCtrl),
      component(BallContainer),
    ]),
    pictureNode('LimitPoint', art.rimLine(), { y: rim }),
    node('DropRoot'),
    pictureNode('chute', art.chute(), { y: createY - 30, anchor: [0.5, 0] }),
    drops.map(dropKey),
    node('wait', { x: 240, y: 380 }, [label('', 130, { color: white, cut: tone.berry.deep })]),
    node('hideNode', { x: 60, y: 310, active: false }, [label('点一个，把它敲掉', 46, { color: white, cut: ink })]),
    number === 1 &&
      node('guide', { y: keyY }, [
        component(BallGuideTip),
        node('words', { y: 380 }, [label('按住按钮全倒进去\n别超过红线', 42)]),
        node('hand', { x: keyX(0, drops.length) + 30, scale: 1.1 }, [
          component(Figure, { data: pointer, auto: 'tap' }),
        ]),
      ]),
  ]);
}

export const fullBallRoot = (): Node =>
  node('fullBall', {}, [
    component(BallGameRootLogic),
    backdrop((width, height) => world(currentStall().world, width, height)),
    pictureNode('counter', art.counter(currentStall().cloth), { y: tableY + 8, anchor: [0.5, 1] }),
    node('levelRoot'),
    toolKeys(
      { name: '锤子', icon: emoji('hammer', hammer, 46), method: 'onCLickHamer', marked: false },
      { name: '抖一抖', icon: emoji('jar', jar, 46), method: 'onClickShake' },
    ),
    stageCurtain(),
  ]);
