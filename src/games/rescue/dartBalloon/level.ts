/*
 * Builds the node trees of the game: a root with the tool keys and a place for the level, and for
 * each wall a fair booth with darts, balloons, masks, clock and onlooker. Wall data become nodes
 * through one shared cell layout, and the rules component receives the very nodes that are put on
 * the stage. For replays, a recorded move is turned into a tap and a wait.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import redBalloon from '~icons/fluent-emoji-flat/balloon?raw';
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import { emoji } from '../../../art/drawing/svg';
import { panda } from '../../../art/figures/cast/panda';
import { firework } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import { world } from '../../../art/scenery/worlds';
import { balloon } from '../../../art/things/goods';
import { kindTones } from '../../../art/things/signs';
import { component, Figure, type Node, node, pictureNode, sprite } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { countDown } from '../../../flow/rules/CountDown';
import { onlooker } from '../../../kits/actors/Onlooker';
import { CellLayout } from '../../../kits/grids/underFinger';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { aimLine, dimmer, faultMark, toolHint } from '../common/country/overlays';
import { awningHeight, booth, counterHeight, dartPicture, glow, kindOfId } from './art';
import { BalloonLogic } from './BalloonLogic';
import { DartBalloonGameLogic } from './DartBalloonGameLogic';
import { DartLogic } from './DartLogic';
import { SaveDartBalloonLogic } from './SaveDartBalloonLogic';
import { type Balloon, cellSize, type Dart, type Wall } from './wall';

/** Units a second. */
const speed = 1700;
/** By stage: what is new in it. */
const lessons: Record<number, string> = { 1: '点飞镖，只扎同色的气球', 3: '飞镖撞上飞镖，就会停下' };
const fairs = [
  ['park', 'berry'],
  ['canyon', 'sky'],
  ['night', 'teal'],
] as const;

/**
 * The keys name their methods by string; these have to match the click methods of
 * SaveDartBalloonLogic.
 */
export const dartRoot = (): Node =>
  node('dartBalloon', {}, [
    component(SaveDartBalloonLogic),
    node('levelRoot'),
    toolKeys(
      { name: '提示', icon: emoji('light-bulb', bulb, 48), method: 'onClickTip' },
      { name: '加时', icon: emoji('alarm-clock', alarmClock, 48), method: 'onClickAddTime' },
      { name: '撤回', icon: 'undo', method: 'onClickWithdraw' },
      { name: '消除', icon: emoji('balloon', redBalloon, 48), method: 'onClickRemove' },
    ),
    stageCurtain(),
  ]);

/**
 * The id is what the rules compare with a dart's; the kind serves the pictures only. Id 2, for
 * example, is drawn as kind 5.
 */
function balloonNode([x, y, balloonId]: Balloon, layout: CellLayout): Node {
  const kind = kindOfId[balloonId];
  return node('balloon', { ...layout.middleOf({ x, y }), size: [90, 90] }, [
    component(BalloonLogic, { balloonId }),
    pictureNode('待机', balloon(kind, false, 78), { y: -10 }),
    node('爆炸', { scale: 0.6, active: false }, [component(Figure, { data: firework(kindTones(kind)), timeScale: 2 })]),
  ]);
}

/**
 * A flight counts quarter turns from the left: 0 left, 1 down, 2 right, 3 up.
 */
function dartNode([x, y, dartId, flight]: Dart, layout: CellLayout): Node {
  // Being a child of the dart, the tip turns with it and leads in every direction. DartLogic gets
  // the same node and tests its place for hits.
  const target = node('tip', { x: -45 });
  const angle = 90 * flight;
  return node('dart', { ...layout.middleOf({ x, y }), angle, size: [98, 98] }, [
    component(DartLogic, { dartId, target, speed }),
    pictureNode('glow', glow, { active: false }),
    node('picture', { size: [100, 72] }, [sprite(dartPicture(kindOfId[dartId], angle))]),
    target,
  ]);
}

export function dartStage({ lines, columns, balloons, darts, seconds, guide }: Wall, number: number): Node {
  const layout = new CellLayout(lines, columns, cellSize);
  // Two stages share a fair: 1 and 2 the park, 3 and 4 the canyon, 5 and 6 the night; after that
  // they start over.
  const [place, colour] = fairs[(Math.ceil(number / 2) - 1) % fairs.length];
  const [width, height] = layout.size;
  const mask = dimmer('mask');
  const removeHint = toolHint('消除提示', '点一个气球，把它戳破');
  // The keys are field names of the rules, and their order is the order on the stage. The balloons
  // come after removeMask to stay bright above it, while the darts have their mask among them, so
  // that the hinted one can rise over it.
  const parts = {
    darts: node('darts', {}, [darts.map((dart) => dartNode(dart, layout)), mask]),
    fault: faultMark(),
    removeMask: dimmer('removeMask'),
    balloons: node('balloons', {}, [balloons.map((one) => balloonNode(one, layout))]),
  };
  // The darts come first among the children and the mask last, so a dart's index finds its node.
  // Index 0 is a valid guide, hence the test for undefined.
  const shown = guide === undefined ? undefined : parts.darts.children[guide];
  const lesson = lessons[number];
  const rules = component(DartBalloonGameLogic, { ...parts, mask, removeHint });
  // Two of the tools point at something else.
  const isUntouched = () => !rules.isFire && !rules.stepList.length && !rules.isTip && !rules.isRemove;
  // The anchor puts the node's origin in the middle of the wall although the awning is higher than
  // the counter. For two lines that is (100 + 12 + 96) / 450, about 0.46 from below.
  const whole = height + 24 + awningHeight + counterHeight;
  return node('fair', {}, [
    backdrop((wide, high) => world(place, wide, high, number)),
    node('booth', { size: [width + 96, whole], anchor: [0.5, (height / 2 + 12 + counterHeight) / whole] }, [
      fitBoard({ above: lesson ? 220 : 160, side: 4, largest: 1.3, spareAbove: 0.6 }),
      rules,
      pictureNode('frame', asBoard(booth(lines, columns, colour))),
      countDown(seconds, { y: height / 2 + 96 }),
      onlooker(panda, { x: width / 2 - 40, y: -height / 2 - 132, scale: 0.92 }),
      Object.values(parts),
      shown && guideHand([[shown.x, shown.y]], isUntouched),
    ]),
    !!lesson && aimLine(lesson),
    removeHint,
  ]);
}

/** "7" throws the eighth dart and lets it fly. */
export function dartWords(move: string): Solution {
  const { node: dart, heading } = LevelRoot.inst.levelNode!.first(DartBalloonGameLogic)!.dartList[Number(move)];
  // The way to the edge at which DartLogic takes a dart off the board; 500 and 800 must agree with
  // its bounds. From x = -150 to the right it is 500 + 150 = 650, which gives a wait of 0.38 -
  // 0.25 = 0.13 seconds. A dart that is stopped on its way is given the same time.
  const way = (heading.x ? 500 : 800) - dart.x * heading.x - dart.y * heading.y;
  return [{ tap: spotOf(dart) }, { wait: Math.max(0, way / speed - 0.25) }];
}
