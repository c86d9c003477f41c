/*
 * Builds the scene of one level from a tale, a number of ladders, their width and a speed, and
 * wires its parts together. moveRoot holds what scrolls, such as ground, storeys, friend, ladders
 * and climber, while the rope, the gauge and the outer edges stay put. A round goes from touch to
 * falling ladder, climb and scroll, and then the next touch counts. Heights in the scrolled scene
 * start from floor, where the climber first stands.
 */
import { tone } from '../../../art/drawing/palette';
import { boy } from '../../../art/figures/cast/boy';
import { cat } from '../../../art/figures/cast/cat';
import { girl } from '../../../art/figures/cast/girl';
import { goose } from '../../../art/figures/cast/goose';
import { panda } from '../../../art/figures/cast/panda';
import { prince } from '../../../art/figures/cast/prince';
import { princess } from '../../../art/figures/cast/princess';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { cloud } from '../../../art/things/nature';
import { ladder } from '../../../art/things/wood';
import { assign, BoxCollider, component, type NodeProps, node, pictureNode, prefab } from '../../../engine';
import { BodyBox, RigidBody } from '../../../engine/physics';
import { SpeechBubble, speechBubble } from '../../../kits/actors/SpeechBubble';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { ending } from '../common/scenes/Ending';
import { act, actor } from '../common/scenes/pieces';
import * as art from './art';
import { BelowPlaque } from './BelowPlaque';
import { QuickWittedGameLogic } from './QuickWittedGameLogic';
import { QWCloudRoot } from './QWCloudRoot';
import { QWEdge } from './QWEdge';
import { QWLadder } from './QWLadder';
import { QWMoveRoot } from './QWMoveRoot';
import { QWPercent } from './QWPercent';
import { QWPlayer } from './QWPlayer';
import { QWPlea } from './QWPlea';
import { QWRope } from './QWRope';
import { QWTouch } from './QWTouch';

/** Who climbs to whom, and what that friend says before and after. */
const tales = {
  trunk: {
    hero: girl,
    friend: cat,
    plea: '我下不来啦！',
    welcome: '那咱俩怎么下去？',
    land: tone.leaf,
    sky: ['#35ABF7', '#A4E3FF', '#FFF4D2'],
  },
  tower: {
    hero: prince,
    friend: princess,
    plea: '快来接我呀！',
    welcome: '咦，你没走楼梯？',
    land: tone.teal,
    sky: ['#FF9E9E', '#FFC9A8', '#FFF0C8'],
  },
  stalk: {
    hero: boy,
    friend: goose,
    plea: '金蛋在这儿！',
    welcome: '蛋？孵成小鹅啦！',
    land: tone.lime,
    sky: ['#7F8CF0', '#B9C8FF', '#FFE0F0'],
  },
  lanterns: {
    hero: panda,
    friend: rabbit,
    plea: '上来吃月饼！',
    welcome: '月饼？刚吃完……',
    land: tone.teal,
    sky: ['#241743', '#4A2F93', '#9B6BC5'],
  },
};

export interface QuickWittedLevel {
  tale: art.Storey;
  /** How many have to be dropped, and how wide they are. */
  ladders: number;
  /**
   * Narrower ladders leave less to land on, since body and picture share this width.
   */
  width: number;
  /** Degrees a second. */
  speed: number;
  guide?: boolean;
}

const height = art.storeyHeight;
/**
 * The middle of the land picture's box is 135 below its ground line, so placing it at floor - 135
 * brings that line here.
 */
const floor = -410;
const gaugeLength = 420;

/**
 * A sensor notices a ladder without stopping it. Only the ground edge is solid, with its top 4
 * below floor; the other three catch what falls past the tower.
 */
const edge = (x: number, y: number, width: number, tall: number, sensor: boolean) =>
  node('edge', { x, y }, [
    component(RigidBody, { type: 'static', reportsContacts: true }),
    component(BodyBox, { size: { width, height: tall }, sensor }),
    component(QWEdge),
  ]);

export function quickWittedLevel({ tale, ladders, width, speed, guide }: QuickWittedLevel) {
  const { hero, friend, plea, welcome, land, sky } = tales[tale];
  // The climber goes up to the middle of each dropped ladder: 300 to the first and 200 to each
  // further one. So 3 ladders give 300 + 200 + 200 = 700, which is 3.5 * 200.
  const goal = (ladders + 0.5) * height;
  const ladderNode = (props: NodeProps = {}) =>
    pictureNode('ladder', ladder(height, width), props, [component(QWLadder)]);
  // The bottom ladder is static and in place from the start, so the first dropped one has
  // something to land on. It stays inactive until the opening scroll ends.
  const first = ladderNode({ y: floor + height / 2, active: false });
  first.addComponent(RigidBody, { type: 'static' });
  first.addComponent(BodyBox, { size: { width, height }, friction: 0 });
  const ladderRoot = node('ladderRoot', {}, [first]);
  // The middle of the hanging ladder is 630 + 100 from the pivot, so 19 degrees carry it about 238
  // to either side.
  const swinging = component(QWRope, {
    angleRange: [-19, 19],
    orignalAngle: 12,
    rotateSpeed: speed,
    ladder: prefab('ladder', ladderNode),
    ladderGravity: 6,
    ladderRoot,
  });
  const rope = node('rope', { y: 1000, active: false }, [
    swinging,
    node('ladderPos', { y: -630, angle: 90 }),
    pictureNode('look', art.rope(630), { anchor: [0.5, 1] }),
  ]);
  // Stands at the height that the climber reaches after the last ladder.
  const waiting = actor(friend, { x: 250, y: floor + goal, scale: 1.5 }, 'qidai');
  // Not up to the ears, which may touch a key.
  waiting.addComponent(BelowPlaque, { reach: 105 });
  const bubble = speechBubble({ x: 240, y: floor + goal + 230 }, { opening: plea, tail: 0.78 });
  bubble.addComponent(BelowPlaque, { reach: 80 });
  bubble.addComponent(QWPlea);
  const marker = node('marker', {}, [actor(hero, { y: -36, scale: 0.55 }, 'jingzhi')]);
  const hand = guide ? assign(guideHand([[140, -480]]), { active: false }) : undefined;
  // Takes the touches, and also gives the clouds their starting place, 1800 / 3 = 600 to the
  // right.
  const sides = node('sides', { size: [1800, 1800] }, [component(QWTouch, { ladders })]);
  // The opening y of moveRoot shows the friend at -100 whatever the goal is, because floor and
  // goal cancel out. With a moveY of 0 each climb is scrolled away in full, which brings the
  // climber back to the height of floor in the view.
  return node('quickWitted', {}, [
    component(QuickWittedGameLogic, { winDelay: 1.8, loseDelay: 0.7 }),
    backdrop(art.sky(sky, tale === 'lanterns')),
    sides,
    node('clouds', {}, [
      component(BoxCollider, { size: { width: 1, height: 800 }, offset: { x: 0, y: 200 } }),
      component(QWCloudRoot, {
        root: sides,
        timeout: 2.5,
        time: 12,
        clouds: [0.7, 1, 1.3].map((scale) =>
          prefab('cloud', () => pictureNode('cloud', cloud(), { scale, opacity: 130 })),
        ),
      }),
    ]),
    node('moveRoot', {}, [
      component(QWMoveRoot, {
        orignalY: -floor - goal - 100,
        orignalDelayTime: 1,
        orignalTime: 1.2,
        moveTime: 0.35,
        moveY: 0,
        ladder: first.get(QWLadder),
        rope: swinging,
        guide: hand,
      }),
      pictureNode('land', art.land(land, sky[2]), { y: floor - 135 }),
      Array.from({ length: ladders }, (_, i) =>
        pictureNode('storey', art.storey(tale), { x: 290, y: floor + (i + 0.5) * height }),
      ),
      pictureNode('bank', art.cloudBank(sky[0]), { y: floor + goal - 30 }),
      waiting,
      bubble,
      edge(0, floor - 54, 1800, 100, false),
      ladderRoot,
      node('player', { x: -150, y: floor }, [component(QWPlayer, { climbTime: 0.6 }), actor(hero, { scale: 1.25 })]),
    ]),
    [edge(-620, 0, 100, 2000, true), edge(620, 0, 100, 2000, true), edge(0, -800, 1300, 100, true)],
    rope,
    node('percent', { x: -320, y: -150 }, [
      component(QWPercent, { goal, marker, length: gaugeLength }),
      pictureNode('gauge', art.gauge(gaugeLength), { y: gaugeLength / 2 }),
      actor(friend, { y: gaugeLength + 10, scale: 0.55 }, 'jingzhi'),
      marker,
    ]),
    ending((win) => {
      // On a win the rope has just hung another ladder, since it hears the last climb too; hiding
      // the rope hides both.
      act(waiting, win ? 'shengli' : 'shibai');
      bubble.get(SpeechBubble)!.say(win ? welcome : '');
      if (win) rope.opacity = 0;
    }),
    hand,
  ]);
}
