/*
 * Builds the node tree of a level from its board data, and supplies the replay words and the
 * solved picture for the same tree. A hider gets one child node per pose, a frame gets an edge
 * that holds its shadows, and the two sides are tied together by numbers: `playerId` is the
 * hider's index in the level, `actionId` the index of the pose that fits. Both the tree and the
 * helpers take these answers from `poseFor` and `answerOf`, so a change to either moves the game,
 * the lesson and the tip together.
 */
import { tone, white } from '../../../art/drawing/palette';
import { lens } from '../../../art/figures/accessories/lens';
import { wolf } from '../../../art/figures/cast/wolf';
import { assign, component, Figure, label, type Node, node, PolygonCollider, pictureNode } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { CountDown, countDown } from '../../../flow/rules/CountDown';
import { peeking } from '../../../kits/actors/peeking';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { solvedTip } from '../../../kits/tips/tipPicture';
import { caughtMark, sceneryPicture } from './art';
import { answerOf, type Frame, type Hider, type PeekabooLevel, poseFor, startOf } from './board';
import { Lesson } from './Lesson';
import { PeekabooGameLogic } from './PeekabooGameLogic';
import { PkbEdge } from './PkbEdge';
import { PkbEdgeMgr } from './PkbEdgeMgr';
import { PkbMovePlayer } from './PkbMovePlayer';
import { PkbPlayer } from './PkbPlayer';
import { PkbPlayerRoot } from './PkbPlayerRoot';
import { PkbPoint } from './PkbPoint';
import { circle, moved, outlineOf, silhouetteOf } from './poses';
import { posePicture, shadowPicture } from './puppet';
import { Waiting } from './Waiting';

const seeker = wolf.with({ wears: [lens] });
/**
 * Counted in the units of the edge node, so the level's scale applies: at 1.12 it reaches about 51
 * level units.
 */
const snapRadius = 46;

/**
 * The pose nodes must stay the hider's only children and in the order of `poses`, because
 * `peekabooWords` counts the children and `peekabooTip` matches them by index.
 */
function hiderNode({ who, poses }: Hider, playerId: number, { hiders, scale }: PeekabooLevel): Node {
  return node(who, { ...startOf(playerId, hiders.length), scale }, [
    component(PkbPlayer, { playerId }),
    poses.map((pose, i) =>
      node(`pose${i + 1}`, { active: i === 0 }, [
        component(PolygonCollider, { points: outlineOf(pose) }),
        pictureNode('picture', posePicture(who, pose)),
        pictureNode('caught', caughtMark(), { x: 66, y: 112, active: false }),
      ]),
    ),
  ]);
}

function edgeNode({ x, y, shadows }: Frame, { hiders, scale }: PeekabooLevel): Node {
  // The offsets stay unscaled here, since the edge node scales its collider and its shadows alike.
  const points = silhouetteOf(shadows.map((shadow) => moved(outlineOf(shadow.pose), shadow)));
  return node('edge', { x, y, scale }, [
    component(PkbEdge),
    component(PolygonCollider, { points }),
    shadows.map((shadow) => {
      // A decoy fits no hider and yields −1, so it is drawn but gets neither a point nor a
      // collider. Where two hiders look alike, the pose decides between them.
      const playerId = hiders.findIndex((hider) => poseFor(hider, shadow) >= 0);
      return pictureNode('shadow', shadowPicture(shadow.who, shadow.pose), { x: shadow.x, y: shadow.y }, [
        playerId >= 0 && [
          component(PkbPoint, { playerId, actionId: poseFor(hiders[playerId], shadow) }),
          component(PolygonCollider, { points: circle(snapRadius) }),
        ],
      ]);
    }),
  ]);
}

/** It comes from outside, and ends its walk where it can still be seen giving up. */
const seekerNode = () =>
  node('seeker', { x: -620, y: -520, scale: 2.1 }, [
    component(PkbMovePlayer, {
      moveTime: 2.7,
      checkTime: 1.8,
      moveDis: 830,
      winAniName: 'shengli',
      loseAniName: 'shibai',
    }),
    node('figure', {}, [component(Figure, { data: seeker, auto: 'daiji' })]),
    node('puzzled', { x: -56, y: 146, angle: 15, active: false }, [
      label('?', 54, { color: white, cut: tone.grape.deep }),
    ]),
  ]);

export function peekabooLevel(level: PeekabooLevel): Node {
  // The clock and the players are built ahead of the tree because other components take them as
  // properties.
  const clock = countDown(level.time, { y: 476 });
  const hiders = level.hiders.map((hider, i) => hiderNode(hider, i, level));
  const playerRoot = node('players', {}, [component(PkbPlayerRoot, { countDown: clock.get(CountDown) }), hiders]);
  // This runs in levels without a guide too, so a level needs a second hider with a shadow of its
  // own; `answerOf` would otherwise give undefined, which cannot be taken apart.
  const { x, y, pose } = answerOf(level, level.hiders[1]);
  return node('peekaboo', {}, [
    component(PeekabooGameLogic, { winDelay: 0.3, loseDelay: 1.2 }),
    level.guide && component(Lesson, { player: hiders[1].get(PkbPlayer), pose, goal: [x, y] }),
    backdrop((width, height) => sceneryPicture(level, width, height)),
    node('edges', {}, [component(PkbEdgeMgr, { playerRoot }), level.frames.map((frame) => edgeNode(frame, level))]),
    clock,
    peeking('waiting', seeker, component(Waiting)),
    playerRoot,
    seekerNode(),
  ]);
}

/** "1" taps the hider at index 1 into its pose and drags it to its point. */
export function peekabooWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  const { node: hider, playerId, actionIndex } = level.all(PkbPlayer)[Number(move)];
  const point = level.all(PkbPoint).find((one) => one.playerId === playerId)!;
  // The point sits inside a scaled edge node, so its place goes by way of world coordinates into
  // those of the level.
  const { x, y } = level.toLocal(point.node.worldPlace);
  const here = [hider.x, hider.y] as const;
  // Taps only lead forwards, so the way to an earlier pose goes round the end: from pose 3 to pose
  // 1 of four it is (1 − 3 + 4) % 4 = 2 taps.
  const taps = (point.actionId - actionIndex + hider.children.length) % hider.children.length;
  return [...Array.from({ length: taps }, () => ({ tap: here })), { drag: [here, [x, y]], for: 0.6 }];
}

export const peekabooTip = (made: Node, level: PeekabooLevel): Node =>
  solvedTip(made, (copyOf) => {
    // Only their edges would be in the picture.
    for (const part of [made.child('waiting')!, made.first(CountDown)!.node]) copyOf(part).active = false;
    // The hiders are read from `made`, but only their copies are moved and switched to the fitting
    // pose.
    for (const { node: hider, playerId } of made.all(PkbPlayer)) {
      const { x, y, pose } = answerOf(level, level.hiders[playerId]);
      assign(copyOf(hider), { x, y });
      for (const [i, child] of hider.children.entries()) copyOf(child).active = i === pose;
    }
  });
