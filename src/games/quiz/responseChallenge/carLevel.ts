/*
 * Builds the node tree of a road level from its plain data. The pipes become colliding nodes that
 * carry their own path and speed, while a group component above them holds the changes of pace.
 * Cars aren't placed here: their manager gets a prefab, the skins and the three points of a car's
 * way. The game logic sits on the root and receives the blocker, the marshal's figure and the
 * guiding hand by reference, so those must be the same nodes that hang in the tree.
 */
import { tone, white } from '../../../art/drawing/palette';
import { builder } from '../../../art/figures/cast';
import { smoke } from '../../../art/figures/effects';
import { key } from '../../../art/panels/keys';
import { plaque } from '../../../art/panels/panels';
import { cone, topCar } from '../../../art/things/vehicles';
import {
  assign,
  BoxCollider,
  Button,
  component,
  Figure,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
} from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { figureNode } from '../common/country/figure';
import { landPicture, plantPicture } from '../common/country/land';
import { finishPicture, pipePicture, railPicture, roadPicture } from './art';
import { ResponseCCar } from './ResponseCCar';
import { ResponseCCarMgr } from './ResponseCCarMgr';
import { ResponseChallengeGameLogic } from './ResponseChallengeGameLogic';
import { ResponseCPipe } from './ResponseCPipe';
import { ResponseCPipeGroup } from './ResponseCPipeGroup';
import { ResponseCTip } from './ResponseCTip';
import { ResponseCTouch } from './ResponseCTouch';
import { type CarLevel, car, finishY, type Pipe, pipeWidth } from './things';

/**
 * The bot and the tests tap at this very point, so the key has to be drawn from it too.
 */
export const startKey = [0, -250] as const;
const screen = [2000, 2400] as const;
/**
 * One tone for each distinct pipe height, taken by index, so a level may have at most three rows.
 */
const rowTones = [tone.leaf, tone.orange, tone.sky];
const carSkins = (['berry', 'sun', 'sky', 'teal', 'pink'] as const).map((name) => topCar(name, car.length, car.width));
const box = (width: number, height: number) => component(BoxCollider, { size: { width, height } });

/**
 * The skin is drawn lengthwise, hence the turn by 90 degrees; the collider isn't turned and is 80
 * wide and 144 high.
 */
const carPrefab = prefab('Car', () =>
  node('Car', {}, [
    // A little smaller than it looks: a near miss is a miss.
    box(car.width - 12, car.length - 16),
    component(ResponseCCar),
    pictureNode('body', carSkins[0], { angle: 90 }),
    node('yan', { y: 40, active: false }, [component(Figure, { data: smoke, auto: 'animation' })]),
  ]),
);

export function carLevel({ ground, seconds, targetNum, pipes, timeVelocityMsg, guide }: CarLevel): Node {
  // A set keeps the order of first appearance, so heights -130, -130, 50, 230 give three rows.
  // Both pipes of a gate then share one tone and one rail.
  const rows = [...new Set(pipes.map(({ y }) => y))];
  const pipe = ({ x, y, path, length, speed }: Pipe) =>
    pictureNode('pipe', pipePicture(length, rowTones[rows.indexOf(y)]), { x, y }, [
      box(length, pipeWidth),
      component(ResponseCPipe, { movePath: path.map((end) => ({ x: end, y })), initialVelocity: speed }),
    ]);
  const tree = (x: number, y: number) => pictureNode('tree', plantPicture(ground, 'tree'), { x, y, scale: 1.2 });
  const marshal = figureNode(builder, { x: 205, y: finishY - 84, scale: 1 });
  // Covers the same area as the touch node and is listed after it, but before the start key.
  const blocker = node('blocker', { size: screen });
  // Starts inactive and is handed to the logic as its guide; without `guide` it's undefined both
  // there and in the list of children.
  const hand = guide ? assign(guideHand([[20, car.startY]]), { active: false }) : undefined;
  // A car enters from -1000 to -400 at 1000, which takes 0.6 s, and then drives at the speed that
  // the bot's forecast also reads from `car`.
  return node('responseChallenge', {}, [
    component(ResponseChallengeGameLogic, { blocker, marshal: marshal.get(Figure), guide: hand, loseDelay: 0.9 }),
    backdrop(landPicture(ground, targetNum % 3)),
    pictureNode('road', roadPicture),
    [tree(-290, -400), tree(290, -430), tree(-300, 365), tree(335, 400)],
    [-175, 175].map((x) => pictureNode('cone', cone(70), { x, y: car.startY + 70 })),
    pictureNode('终点', finishPicture, { y: finishY }, [box(244, 60)]),
    rows.map((y) => pictureNode('rail', railPicture, { y })),
    marshal,
    node('pipes', {}, [component(ResponseCPipeGroup, { timeVelocityMsg }), pipes.map(pipe)]),
    node('cars', {}, [
      component(ResponseCCarMgr, {
        carOriginPos: { x: 0, y: -1000 },
        carStartPos: { x: 0, y: car.startY },
        carEndPos: { x: 0, y: 1100 },
        carInitVelocity: 1000,
        carMoveVelocity: car.speed,
        carPrefab,
        carSkins,
      }),
    ]),
    node('display', {}, [
      atEdge('top', 200),
      countDown(seconds, { x: -250 }),
      pictureNode('cars left', plaque(204, 60, 30, 6), { x: 250 }, [
        node('text', {}, [label('还差%d辆', 38), component(ResponseCTip, { targetNum })]),
      ]),
    ]),
    node('touch', { size: screen }, [component(ResponseCTouch)]),
    blocker,
    pictureNode('btnStart', key(300, 116, 'sun'), { x: startKey[0], y: startKey[1] }, [
      component(Button, { method: 'onClickBtnStart' }),
      node('text', { y: 5 }, [label('开始', 56, { color: white, cut: tone.sun.deep })]),
    ]),
    hand,
  ]);
}
