import { plaque } from '../../../../art/panels/panels';
import { behind } from '../../../../art/scenery/behind';
import { ground } from '../../../../art/things/ground';
import { house } from '../../../../art/things/houses';
import { screw } from '../../../../art/things/metal';
import { softShadow } from '../../../../art/things/signs';
import { AdaptSystem } from '../../../../core/services/AdaptSystem';
import {
  BoxCollider,
  CircleCollider,
  component,
  Figure,
  type Node,
  node,
  type Picture,
  type Pieces,
  PolygonCollider,
  pictureNode,
  ref,
} from '../../../../engine';
import { BodyCircle, BodyPolygon, RigidBody } from '../../../../engine/physics';
import { countDown } from '../../../../flow/rules/CountDown';
import { cutParts } from '../../../../kits/cutting/cutParts';
import type { Solved } from '../../../../kits/gameBundle';
import { guideHands } from '../../../../kits/screen/GuideHand';
import { CutPaveBallGameLogic } from './CutPaveBallGameLogic';
import { CutPaveBallLogic, lostTag } from './CutPaveBallLogic';
import { CutPaveRoadDrawLogicBase } from './CutPaveRoadDrawLogicBase';
import { CutPaveRoadGameLogic } from './CutPaveRoadGameLogic';
import { CutPaveRoadGameLogic2 } from './CutPaveRoadGameLogic2';
import { CutPaveRoadRoleLogic, goalTag } from './CutPaveRoadRoleLogic';
import { CutPaveRoadRoleLogic2 } from './CutPaveRoadRoleLogic2';
import { CutPaveRoadUISplitTxtureBase } from './CutPaveRoadUISplitTxtureBase';
import { CutTime } from './CutTime';
import { type WalkerName, walkerOf } from './cast';
import { FallShow } from './FallShow';
import { growth } from './growth';
import {
  type Corner,
  type CountryName,
  countries,
  flagPicture,
  footballPicture,
  golfBallPicture,
  netPicture,
  scissorsPicture,
  sky,
  soilPicture,
  timeBar,
  toiletPicture,
  tread,
  treatPicture,
  waterPicture,
} from './look';
import type { PavingGameLogic } from './PavingGameLogic';
import { Rolling } from './Rolling';
import { Swimmer } from './Swimmer';

/** Ground that hangs in the air, as an outline, clockwise. */
export interface Soil {
  outline: readonly Corner[];
  /** Where it is bolted on: that part stays. Without a bolt the highest part does. */
  bolt?: Corner;
}

/** Water in a gap: its left and right end and the height of its surface. */
export type Pool = readonly [left: number, right: number, surface: number];

/** All places are in the level's space: x to the right, y up, the origin in the middle of the screen. */
export interface PavingLevel {
  country: CountryName;
  /** The outlines of the fixed ground, clockwise. */
  land: readonly (readonly Corner[])[];
  soils: readonly Soil[];
  pools?: readonly Pool[];
  /** Where a ball is lost: between these ends, below this height. */
  lost?: readonly (readonly [left: number, right: number, top: number])[];
  /** Who walks, or who kicks. */
  who: WalkerName;
  from: Corner;
  to: Corner;
  /** How the ball or the walker gets there; without it, it walks home. */
  aim?: 'treat' | 'friend' | 'toilet' | 'football' | 'golf';
  /** The radius of the walker's foot: a rounder one forgives more. */
  foot?: number;
  /** The hanging ground swings from this place, at so many units a second. */
  swing?: readonly [from: number, speed: number];
  /** How many times harder than usual the ball is kicked. */
  kick?: number;
  /** Seconds for cutting on. */
  draw?: number;
  /** Seconds for the way: little more than it takes, so that nobody waits long for a loss. */
  time: number;
  /** The hand shows this cut, and those that come after it in the answer. */
  guide?: readonly Corner[];
}

const scale = 0.94;
const speed = 180;
const points = (corners: readonly Corner[]) => corners.map(([x, y]) => ({ x, y }));

/** A body with a round foot, grown by some units. */
function stature(foot: number, grown = 0): Corner[] {
  const half = 25;
  const quarter = (middle: number, from: number) =>
    Array.from({ length: 6 }, (_, i): Corner => {
      const angle = ((from + 18 * i) * Math.PI) / 180;
      return [middle + (foot + grown) * Math.cos(angle), foot + (foot + grown) * Math.sin(angle)];
    });
  const left = quarter(foot - half, 180);
  const right = quarter(half - foot, 270);
  return [...left, ...right.slice(foot < half ? 0 : 1), [20 + grown, 80 + grown], [-20 - grown, 80 + grown]];
}

/** The middle and the size of an outline. */
function boxOf(outline: readonly Corner[]) {
  const xs = outline.map(([x]) => x);
  const ys = outline.map(([, y]) => y);
  const [width, height] = [Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys)];
  return { x: Math.min(...xs) + width / 2, y: Math.min(...ys) + height / 2, width, height };
}

/** Below this height of the sky's picture only rocks stand, and whatever hangs so near to one spoils it. */
const rocks = { top: -150, near: 60 };

/** Without the rocks beside and behind the hanging ground: they would look like its ghost. The sky grows with the screen. */
function skyBehind({ country, soils }: PavingLevel, number: number): Picture {
  const growth = AdaptSystem.defaultScale;
  const boxes = soils.map(({ outline }) => {
    const { x, y, width, height } = boxOf(outline);
    const [left, top] = [x - width / 2, -y - height / 2];
    return { x: left / growth, y: top / growth, width: width / growth, height: height / growth };
  });
  const around = boxes.map(({ x, y, width, height }) => {
    const top = Math.max(y, rocks.top);
    return { x: x - rocks.near, y: top, width: width + 2 * rocks.near, height: y + height + rocks.near - top };
  });
  return behind([...boxes, ...around], { x: -375, y: -667, width: 750, height: 1334 }, sky(country, number));
}

const land = (outline: readonly Corner[], country: CountryName): Node => {
  const { x, y } = boxOf(outline);
  const picture = ground(
    outline.map(([px, py]): Corner => [px, -py]),
    countries[country].ground,
  );
  return node('land', {}, [
    component(RigidBody, { type: 'static' }),
    component(BodyPolygon, { points: points(outline) }),
    pictureNode('picture', picture, { x, y: y - tread }),
  ]);
};

const soil = ({ outline, bolt }: Soil, country: CountryName): Node => {
  const { x, y, width, height } = boxOf(outline);
  const own = outline.map(([px, py]): Corner => [px - x, py - y]);
  const splitter = component(CutPaveRoadUISplitTxtureBase, {
    textureRoot: ref('root'),
    pic: soilPicture(own, width, height, countries[country].ground),
    splitGravityScale: 2,
    // Its picture has its own edges.
    needOutLine: false,
  });
  return node('soil', { x, y }, [
    splitter,
    node('root', {}, [component(PolygonCollider, { points: points(own) })]),
    bolt && node('point', { x: bolt[0] - x, y: bolt[1] - y }, [pictureNode('bolt', screw())]),
  ]);
};

const body = (name: string, who: WalkerName, way: number, size = scale): Node =>
  node(name, { size: [100, 140], anchor: [0.5, 0], scaleX: way * size, scaleY: size }, [
    component(Figure, { data: walkerOf(who).figure, auto: 'daiji' }),
  ]);

const headOf = (who: WalkerName) =>
  walkerOf(who)
    .figure.parts.find(({ name }) => name === 'head')
    ?.picture.svg() ?? '';

/** What stands at the goal, and where one arrives. */
function goal({ who, aim, to: [x, y], from }: PavingLevel, friend?: Node): Node {
  const { colour, treat } = walkerOf(who);
  const way = Math.sign(x - from[0]);
  const zone = (width: number, height: number, dx = 0, dy = height / 2) =>
    component(BoxCollider, { tag: goalTag, size: { width, height }, offset: { x: dx, y: dy } });
  const looks: Record<NonNullable<PavingLevel['aim']> | 'home', () => Pieces> = {
    home: () => [
      zone(40, 90),
      pictureNode('house', house(who, headOf(who), colour), { anchor: [0.5, 0], y: -6, scale: 0.86 }),
    ],
    treat: () => [zone(40, 90), pictureNode('treat', treatPicture(...treat!), { anchor: [0.5, 0], y: -6 })],
    friend: () => [zone(30, 90, -30 * way), friend],
    toilet: () => [zone(40, 90), pictureNode('toilet', toiletPicture, { anchor: [0.5, 0], scaleX: way, y: -6 })],
    football: () => [
      zone(60, 130, 30 * way),
      pictureNode('net', netPicture, { anchor: [0.5, 0], scaleX: 0.86 * way, y: -6 }),
    ],
    golf: () => [zone(70, 20, 0, -50), pictureNode('flag', flagPicture, { anchor: [0.12, 0], scaleX: way, y: -64 })],
  };
  return node('end', { x, y }, [looks[aim ?? 'home']()]);
}

/** One sits down with one's back to where one was going. */
const seatAt = ({ from, to: [x, y] }: PavingLevel) => ({ x: x - 14 * Math.sign(x - from[0]), y: y + 40 });

function walker(level: PavingLevel, logic: CutPaveRoadGameLogic): Node {
  const { who, from, to, aim, foot = 25, pools = [] } = level;
  const way = Math.sign(to[0] - from[0]);
  const type = aim === 'toilet' ? CutPaveRoadRoleLogic2 : CutPaveRoadRoleLogic;
  return node('role', { x: from[0], y: from[1] }, [
    component(RigidBody, { angularDamping: 3 }),
    component(BodyPolygon, { points: points(stature(foot)), friction: 0 }),
    component(PolygonCollider, { points: points(stature(foot, 3)) }),
    component(type, { speedX: way * speed }),
    component(Swimmer, { logic, pools }),
    pictureNode('shadow', softShadow()),
    body('figure', who, way),
  ]);
}

/** The one who kicks, the ball at his feet, and the ball that rolls once it is kicked. */
function kicker({ who, from: [x, y], to, aim, lost = [], kick = 1 }: PavingLevel): Pieces {
  const isGolf = aim === 'golf';
  const way = Math.sign(to[0] - x);
  const radius = isGolf ? 22 : 35;
  const picture = isGolf ? golfBallPicture : footballPicture;
  const place = { x: x + way * (30 + radius), y: y + radius + 1 };
  const resting = pictureNode('restingBall', picture, place);
  return [
    lost.map(([left, right, top]) =>
      node('lost', { x: (left + right) / 2, y: top - 400 }, [
        component(BoxCollider, { tag: lostTag, size: { width: right - left, height: 800 } }),
      ]),
    ),
    node('role', { x: x - 10 * way, y }, [pictureNode('shadow', softShadow()), body('figure', who, way)]),
    resting,
    node('ball', { ...place, active: false }, [
      component(RigidBody, { gravityScale: 2.5, bullet: true }),
      // Without friction its spin can't turn it back.
      component(BodyCircle, { radius, friction: 0 }),
      component(CircleCollider, { radius: radius + 3 }),
      component(CutPaveBallLogic, { forceX: way * kick * 30000 * (radius / 35) ** 2, isGefBall: isGolf }),
      pictureNode('picture', picture, {}, [component(Rolling, { radius, resting })]),
    ]),
  ];
}

/** Beside the clock, which begins when the cutting ends. */
function cutTime(seconds: number): Node {
  const bar = pictureNode('bar', timeBar, { x: -50, anchor: [0, 0.5] });
  return node('cutTime', { x: 112, y: 456 }, [
    pictureNode('plate', plaque(176, 36, 18, 4)),
    pictureNode('scissors', scissorsPicture, { x: -68, scale: 0.42, angle: 90 }),
    bar,
    component(CutTime, { bar, seconds }),
  ]);
}

/** What the picture of the cuts leaves open: it shows swinging ground where it began, and no time that runs out. */
export function cutAnswer({ swing, solution = [] }: PavingLevel & Solved) {
  if (swing) return { gameAnswer: '土块在晃，等它到缺口正上方再切。' };
  return solution.length > 1 && { gameAnswer: '先看清每一刀，再一口气切完。' };
}

/** Who sees only the first cut lets the time for the others pass. */
const cutsAfterFirst = ({ solution = [] }: Solved) =>
  solution.slice(1).flatMap((step) => (typeof step === 'object' && 'drag' in step ? [step.drag] : []));

export function pavingLevel(level: PavingLevel & Solved, number: number): Node {
  const { country, aim, swing, draw = 1, pools = [], guide } = level;
  const isBall = aim === 'football' || aim === 'golf';
  const settings = {
    drawTime: draw,
    winDelay: 0.8,
    loseDelay: 0.8,
    ...(swing && { isMove: true, minPosX: swing[0], moveSpeed: swing[1] }),
  };
  const friend = aim === 'friend' ? body('friend', level.who, Math.sign(level.from[0] - level.to[0])) : undefined;
  const logic: PavingGameLogic = isBall
    ? component(CutPaveBallGameLogic, { ...settings, ballDelayTime: 0.3 })
    : component(aim === 'toilet' ? CutPaveRoadGameLogic2 : CutPaveRoadGameLogic, {
        ...settings,
        winAnimArr: ['shengli'],
        failAnimArr: ['shibai'],
        isHideEnd: aim === 'treat',
        ...(aim === 'toilet' && { fallAnimArr: ['shibai'], isToilet: true, endPos: seatAt(level) }),
        endSpine: friend?.get(Figure),
      });
  return node('paving', {}, [
    logic,
    pictureNode('sky', skyBehind(level, number)),
    level.land.map((outline) => land(outline, country)),
    growth(level, number),
    goal(level, friend),
    node(
      'IncisionLogic',
      {},
      level.soils.map((one) => soil(one, country)),
    ),
    logic instanceof CutPaveRoadGameLogic ? walker(level, logic) : kicker(level),
    pools.map(([left, right, surface]) =>
      pictureNode('water', waterPicture(right - left, surface + 900), {
        x: (left + right) / 2,
        y: surface,
        anchor: [0.5, 1],
        opacity: 215,
      }),
    ),
    node('show', {}, [component(FallShow, { kind: countries[country].ground })]),
    countDown(level.time, { x: -92, y: 456 }),
    cutTime(draw),
    // Its words lie over the clock, not under it.
    node('cut', {}, [
      component(CutPaveRoadDrawLogicBase),
      cutParts({ size: [1100, 1700] }, node('point_1', {}, [pictureNode('scissors', scissorsPicture, { x: 44 })])),
    ]),
    guide && guideHands([guide, ...cutsAfterFirst(level)]),
  ]);
}
