/*
 * Turns one level record into the scene: land, goal, kicker, clock, the pen with its line, and the
 * balls. The ball's start is worked out once from the kicker's feet and goes, with the same
 * velocity, both to the dotted preview and to the manager of the real balls, so the two start
 * alike. The rules component is kept in a variable because the guide hand reads its state.
 */
import { boy } from '../../../art/figures/cast/boy';
import { component, Figure, type Node, type NodeProps, node, type Point, pictureNode, prefab } from '../../../engine';
import { BodyBox, BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { countDown } from '../../../flow/rules/CountDown';
import type { Solved } from '../../../kits/gameBundle';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { bunting, clouds, hills, place, sky, skyline } from '../../../kits/screen/layers';
import { atEdge } from '../../../kits/screen/playArea';
import { pen } from '../common/shield/pen';
import { spots } from '../common/shield/strokes';
import { type Land, land, sea } from '../common/shore/land';
import * as art from './art';
import { BeforeKickOff } from './BeforeKickOff';
import { SaveGoalGameLogic } from './SaveGoalGameLogic';
import SGBall from './SGBall';
import { SGBallMgr } from './SGBallMgr';
import { SGDrawLine } from './SGDrawLine';
import { SGObstacle } from './SGObstacle';
import { SGPlayer } from './SGPlayer';
import { SGTerminal } from './SGTerminal';

export interface SaveGoalLevel extends Solved {
  lands: readonly Land[];
  /** The kicker's feet, and the foot of the goal's mouth. */
  kicker: Spot;
  goal: Spot;
  ballVelocity: Point;
  seconds: number;
  guide?: readonly Spot[];
  /** A second drawing that wins. */
  otherSolution?: Solution;
}

/**
 * Shared by the ball's body and the dots of the preview; changing it for one alone would part the
 * two paths.
 */
const ballGravity = 2.5;
const ballRadius = 29;
const town = place(
  'saveGoal town',
  sky('#6CC6FA', '#E4F8FF'),
  clouds,
  skyline('#B4DDF5', '#FFFFFF', 400),
  hills(300, '#9ADFB0'),
  bunting,
);

/**
 * The body starts with simulation off, so a new ball stays put until that is turned on. As a
 * bullet it is swept between physics steps and doesn't jump through a thin line at speed.
 */
const ball = prefab('ball', () =>
  pictureNode('ball', art.ball(), {}, [
    component(RigidBody, { gravityScale: ballGravity, bullet: true, simulated: false }),
    component(BodyCircle, { radius: ballRadius, density: 9, restitution: 0.55 }),
    component(SGBall),
  ]),
);

function goal(at: NodeProps): Node {
  const { width, height, bar } = art.goalSize;
  // An upside-down L: the bar along the top and the post at the right. The left side stays open as
  // the mouth, so the goal's x is also the mouth's.
  const frame = spots(0, height, width, height, width, 0, width - bar, 0, width - bar, height - bar, 0, height - bar);
  return pictureNode('goal', art.goal(), { ...at, anchor: [0, 0] }, [
    component(RigidBody, { type: 'static' }),
    component(BodyPolygon, { points: frame.map(([x, y]) => ({ x, y })), friction: 0.9 }),
    component(SGObstacle),
    node('net', { x: 105, y: 100 }, [
      component(RigidBody, { type: 'static', reportsContacts: true }),
      component(BodyBox, { size: { width: 110, height: 200 }, sensor: true }),
      component(SGTerminal),
    ]),
  ]);
}

/** The first ball, and dots along its flight down to `floor`. */
function flight(from: Point, velocity: Point, floor: number): Node {
  // Height is velocity times t less 160 · 2.5 · t², which is 400t². With a velocity of (250, 380)
  // the first dot, at 0.14 s, lies 35 to the right and about 45 up.
  const way = Array.from({ length: 30 }, (_, i) => 0.14 + 0.075 * i)
    .map((t) => ({ x: from.x + velocity.x * t, y: from.y + velocity.y * t - 160 * ballGravity * t * t }))
    .filter(({ y }) => y > floor + ballRadius);
  return node('flight', {}, [
    pictureNode('ball', art.ball(), from),
    way.map((at) => pictureNode('dot', art.dot(), at)),
    component(BeforeKickOff),
  ]);
}

export function saveGoalLevel({
  lands,
  kicker: [x, y],
  goal: mouth,
  ballVelocity,
  seconds,
  guide,
}: SaveGoalLevel): Node {
  // A radius and 2 more over the feet, so the ball starts clear of the ground: feet at (-290, 70)
  // put it at (-212, 101).
  const ballPos = { x: x + 78, y: y + ballRadius + 2 };
  const clock = countDown(seconds);
  clock.attach(atEdge('top', 215));
  const rules = component(SaveGoalGameLogic, { loseDelay: 0.9, winDelay: 0.8 });
  return node('saveGoal', {}, [
    rules,
    backdrop(town),
    lands.map((outline) => land(outline, 'soil', [component(SGObstacle)])),
    goal({ x: mouth[0], y: mouth[1] }),
    node('kicker', { x, y, scale: 1.35 }, [component(Figure, { data: boy }), component(SGPlayer)]),
    flight(ballPos, ballVelocity, mouth[1]),
    node('balls', {}, [component(SGBallMgr, { prefab: ball, ballPos, ballVelocity })]),
    node('line', {}, [pen('touchNode'), component(SGDrawLine, { gravityScale: 2 })]),
    sea(-540),
    clock,
    guide && guideHand(guide, () => !rules.countDownFlag),
  ]);
}
