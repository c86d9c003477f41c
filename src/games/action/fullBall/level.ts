/*
 * Builds the node trees of the game: fullBallRoot makes the lasting scene with an empty levelRoot,
 * and fullBallStage makes one round from its description. The shapes come from the functions in
 * things, so that bodies, click areas and pictures share one set of measures. Each key carries the
 * prefab of what it pours. The scenery and the keeper depend on the current level in GamingData,
 * which has to be set before either tree is built.
 */
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import jar from '~icons/fluent-emoji-flat/jar?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { pointer } from '../../../art/figures/drawn/pointer';
import { confetti } from '../../../art/figures/effects';
import { key } from '../../../art/panels/keys';
import { world } from '../../../art/scenery/worlds';
import { shelf } from '../../../art/things/wood';
import { GamingData } from '../../../core/app/GamingData';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { component, Figure, label, type Node, node, PolygonCollider, pictureNode, prefab } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { BodyBox, BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { onlooker } from '../../../kits/actors/Onlooker';
import { ClickCtrl, ClickTouchType } from '../../../kits/input/ClickCtrl';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import * as art from './art';
import { BallContainer } from './BallContainer';
import { BallCreateDropBtn } from './BallCreateDropBtn';
import { BallDrop } from './BallDrop';
import { BallFace } from './BallFace';
import { BallGameLogic } from './BallGameLogic';
import { BallGameRootLogic } from './BallGameRootLogic';
import { BallGuideTip } from './BallGuideTip';
import { currentStall } from './stalls';
import {
  createY,
  type Drop,
  type Form,
  type FullBallStage,
  footHeight,
  halfWall,
  insideOf,
  isCircle,
  keyX,
  keyY,
  outlineOf,
  paceOf,
  tableY,
  wallsOf,
  weightOf,
} from './things';
import { colourOf, eye, eyeAt, lid, pupil, vesselPicture } from './vesselArt';

/**
 * Has to stay below the 172 that keyX puts between neighbours, or their click areas overlap; at
 * 152 there are 20 left between them.
 */
const keySize = 152;

const dropPrefab = (drop: Drop) =>
  prefab('drop', () => {
    const [shape, radius] = drop;
    // The unit shape scaled by the radius: a block of 40 gets its sides at 34.4 from the middle.
    // The polygon body and BallDrop take the same points, whereas a round shape gets a true circle
    // for its body.
    const outline = outlineOf(drop);
    const surface = { friction: 0.08, restitution: 0.05 };
    return node('drop', {}, [
      component(RigidBody, { gravityScale: 3, angularDamping: 0.5, reportsContacts: true }),
      isCircle(shape)
        ? component(BodyCircle, { radius, ...surface })
        : component(BodyPolygon, { points: outline, ...surface }),
      component(BallDrop, { outline, weight: weightOf(drop), isLong: shape === 'plank' }),
      pictureNode('look', art.treat(drop)),
    ]);
  });

/**
 * Serves as the callback of drops.map, whose third argument is the whole list: its length centres
 * the row, so three keys stand at -172, 0 and 172.
 */
const dropKey = (drop: Drop, i: number, { length }: readonly Drop[]) =>
  pictureNode('key', key(keySize, keySize, 'paper'), { x: keyX(i, length), y: keyY }, [
    component(PolygonCollider, {
      points: rectCorners({ x: -keySize / 2, y: -keySize / 2, width: keySize, height: keySize }),
    }),
    // The finger may leave the key before it is lifted: that ends the pour too.
    component(ClickCtrl, { touchType: ClickTouchType.同时, isCheckTouchEndPolygon: false }),
    component(BallCreateDropBtn, { dropPrefab: dropPrefab(drop), dropCount: drop[2], dropTimeCountDown: paceOf(drop) }),
    node('icon', { y: 16 }, [pictureNode('look', art.treat(drop), { scale: art.iconScale(drop) })]),
    node('count', { y: -46 }, [label('', 42, { color: white, cut: ink })]),
  ]);

const wall = { friction: 0.08 };

/** One slab for each leg of a wall, and round tips at its ends and waists, which make the openings as narrow as they look. */
function solid(points: readonly Spot[]) {
  const slabs = points.slice(1).map(([bx, by], i) => {
    const [ax, ay] = points[i];
    // Scales the leg to the length halfWall; turned by a right angle it leads from the middle line
    // to either face. A leg from (0, 0) to (0, 100) gives k = 0.11 and corners at x = -11 and 11.
    // Two equal points in a row would divide by zero and spoil the corners.
    const k = halfWall / Math.hypot(bx - ax, by - ay);
    const [nx, ny] = [k * (ay - by), k * (bx - ax)];
    const corners = [
      { x: ax + nx, y: ay + ny },
      { x: ax - nx, y: ay - ny },
      { x: bx - nx, y: by - ny },
      { x: bx + nx, y: by + ny },
    ];
    return component(BodyPolygon, { points: corners, ...wall });
  });
  // A waist is a point nearer to the middle line than both its neighbours. With a gap of 100 the
  // wall comes in to x = 61, and a circle of radius 11 there leaves 50 free on that side. The top
  // of the ridge between two holes, at 33 between -44 and 44, counts as well.
  const isTip = ([x]: Spot, i: number) =>
    Math.abs(x) < Math.min(...[points[i - 1], points[i + 1]].map((next) => Math.abs(next?.[0] ?? 1000)));
  const tips = points
    .filter((point, i) => i === 0 || i === points.length - 1 || isTip(point, i))
    .map(([x, y]) => component(BodyCircle, { radius: halfWall, offset: { x, y }, ...wall }));
  return [...slabs, ...tips];
}

const face = (form: Form) => {
  // One place serves both eyes, mirrored about the middle. Both lids and the confetti start
  // inactive, so a new face shows open eyes.
  const { x, y } = eyeAt(form);
  const colour = colourOf(form.vessel);
  const eyes = [-x, x].map((at) =>
    pictureNode('eye', eye(colour), { x: at, y }, [
      pictureNode('pupil', pupil()),
      pictureNode('glad', lid(true, colour), { active: false }),
      pictureNode('sad', lid(false, colour), { active: false }),
    ]),
  );
  return node('face', {}, [
    component(BallFace),
    eyes,
    node('party', { y: y - 60, scale: 2, active: false }, [component(Figure, { data: confetti, auto: 'animation' })]),
  ]);
};

/** A shake that settles a heap; a harder one throws things over the rim. */
const gentle = { aniUpVelocity: 40, aniShakeAngle: 12 };

/** What the hand shows in these stages: to hold a key, and to let it go early. */
const lessons: Record<number, string> = { 1: '按住按钮全倒进去\n别超过红线', 6: '倒一些，\n就可以松手' };

/** The keys that the solution presses, one after the other. */
const pressedKeys = ({ solution = [] }: FullBallStage): number[] =>
  solution.flatMap((move) => (typeof move === 'object' && 'tap' in move ? [move.tap[0]] : []));

/**
 * Festivals borrow late levels, so that a player may meet the game there for the first time. The first of a level's two
 * stages, always an odd one, tells how it is played; both tell where a key has to be let go before it is empty.
 */
function adviceForGuests(stage: FullBallStage, number: number): string | undefined {
  if (GamingData.curGameType === GameTypeDef.FullBall) return undefined;
  // More presses than keys means that some key is pressed again, as when part of the first is
  // poured, then the second, then the rest of the first. A stage without a solution has no presses
  // and counts as poured in one go.
  const isInParts = pressedKeys(stage).length > stage.drops.length;
  if (number % 2 === 0) return isInParts ? lessons[6] : undefined;
  return isInParts ? '按住倒一些，就可以松手\n别超过红线' : lessons[1];
}

export function fullBallStage(stage: FullBallStage, number: number): Node {
  const { drops } = stage;
  // The first point is the left end of the mouth, so its height is that of the rim. For a honeypot
  // this is 430: the rim line sits at 430 within the container, and LimitPoint, which is placed in
  // the stage, at -300 + 84 + 430 = 214.
  const inside = insideOf(stage);
  // A lesson of the level's own comes first, whatever game is being played; the advice for guests
  // only fills in where there is none.
  const advice = lessons[number] ?? adviceForGuests(stage, number);
  // Walls, click area, face and rim line are children of the container, so they move with it when
  // it is shaken, while LimitPoint and DropRoot stay outside. The body of the counter is 40 high
  // and centred 20 below tableY, which puts its upper side exactly at tableY.
  return node('stage', {}, [
    component(BallGameLogic),
    node('CreatePoint', { y: createY }),
    // Whatever lies on the counter has its middle below this.
    node('2259', { y: tableY + footHeight + 4 }),
    pictureNode('ledge', shelf(250), { x: -300, y: 322, anchor: [0.5, 1] }),
    onlooker(currentStall().keeper, { x: -282, y: 322, scale: 1.15 }),
    node('counter', { y: tableY - 20 }, [
      component(RigidBody, { type: 'static' }),
      component(BodyBox, { size: { width: 1400, height: 40 }, ...wall }),
    ]),
    node('container', { y: tableY + footHeight }, [
      component(RigidBody, { type: 'kinematic' }),
      wallsOf(stage).map(solid),
      component(PolygonCollider, { points: inside.map(([x, y]) => ({ x, y })) }),
      component(ClickCtrl),
      component(BallContainer, gentle),
      pictureNode('look', vesselPicture(stage), { anchor: [0.5, 0] }),
      face(stage),
      pictureNode('rim', art.rimLine(eyeAt(stage).x - 50), { y: inside[0][1] }),
    ]),
    node('LimitPoint', { y: tableY + footHeight + inside[0][1] }),
    node('DropRoot'),
    pictureNode('chute', art.chute(), { y: createY - 30, anchor: [0.5, 0] }),
    drops.map(dropKey),
    node('wait', { x: 240, y: 380 }, [label('', 130, { color: white, cut: tone.berry.deep })]),
    node('hideNode', { y: 335, active: false }, [label('点一个，把它敲掉', 46, { color: white, cut: ink })]),
    advice !== undefined &&
      node('guide', { y: keyY }, [
        component(BallGuideTip),
        node('words', { y: 445 }, [label(advice, 42, number in lessons ? {} : { color: white, cut: ink })]),
        number in lessons &&
          node('hand', { x: (pressedKeys(stage)[0] ?? 0) + 30, scale: 1.1 }, [
            component(Figure, { data: pointer, auto: 'tap' }),
          ]),
      ]),
  ]);
}

/**
 * World and cloth come from the same stall as the keeper in fullBallStage, so they match as long
 * as the level stays the same. Levels count from 1 there: 1 and 6 both get the first stall, and 0
 * would find none. The tool keys name their methods as strings, so a method that is renamed has to
 * be renamed here too, odd spelling included.
 */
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
