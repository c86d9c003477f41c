import cowFace from '~icons/fluent-emoji-flat/cow-face?raw';
import hut from '~icons/fluent-emoji-flat/house-with-garden?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import rice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import { type CastFigure, farmer, ox, wholeCow, wholePig } from '../../../art/cast';
import { key, keyBuild } from '../../../art/keys';
import { pull } from '../../../art/motions';
import { type ToneName, tone, white } from '../../../art/palette';
import { counter } from '../../../art/panels';
import { groundPicture } from '../../../art/seasons';
import { emoji } from '../../../art/svg';
import { Button, component, label, type Node, node, type Pieces, pictureNode, prefab } from '../../../engine';
import { countDown } from '../../../flow/CountDown';
import { backdrop } from '../../../kits/Backdrop';
import { guideHand } from '../../../kits/GuideHand';
import { Outline } from '../../../kits/outline';
import { atEdge } from '../../../kits/playArea';
import { figureNode } from '../common/turns/look';
import { lasso, trackPicture } from './art';
import { CatchCowCow } from './CatchCowCow';
import { CatchCowCowRoot } from './CatchCowCowRoot';
import { CatchCowGameLogic } from './CatchCowGameLogic';
import { CatchCowHand } from './CatchCowHand';
import { CatchCowMissRoot } from './CatchCowMissRoot';
import { bodyShape, type Herd, keyAt, landing, loopShape, pullTime, trackOf } from './herd';

const kinds = {
  cow: { figures: [wholeCow, ox], face: cowFace, catchSound: '' },
  pig: { figures: [wholePig], face: pigFace, catchSound: '猪被抓住了' },
};
const handY = -320;
const countersBelowTop = 245;

const animalOf = (data: CastFigure, direction: number) =>
  prefab('cow', () => {
    const scale = 230 / data.width;
    const display = { y: -76, scaleX: scale * direction, scaleY: scale };
    return node('cow', {}, [
      component(CatchCowCow, { shape: bodyShape }),
      node('CatchPoint', { x: 30 * direction }),
      node('Spine', {}, [
        figureNode('running', data, display),
        figureNode('caught', data.with({ motions: { animation: pull } }), { ...display, active: false }),
      ]),
    ]);
  });

const keyOf = (name: string, title: string, colour: ToneName, pieces: Pieces): Node =>
  pictureNode(name, key(276, 150, colour), { x: keyAt[0], y: keyAt[1] }, [
    node('title', { y: keyBuild(150).lip / 2 }, [label(title, 56, { color: white, cut: tone[colour].deep })]),
    pieces,
  ]);

export function catchCowLevel(herd: Herd, number: number): Node {
  const { figures, face, catchSound } = kinds[herd.animal];
  const [cowStartPoint, cowEndPoint] = trackOf(herd);
  const reach = landing.y - handY;
  const loop = node('loop', { y: reach });
  const hand = component(CatchCowHand, {
    polygons: new Outline(loop, loopShape),
    handPullRopeTime: pullTime,
    handPullRopeDis: 520,
  });
  // It throws as the finger comes down: every moment counts.
  const btnThrow = keyOf('btnThrow', '扔绳子', 'sun', [component(Button)]);
  btnThrow.on('start', () => hand.catchCowPushRope(), hand);
  btnThrow.active = false;
  const missPrefab = prefab('miss', () =>
    node('miss', {}, [label('没套中', 60, { color: white, cut: tone.berry.deep })]),
  );
  return node('catchCow', {}, [
    component(CatchCowGameLogic, { needCatchCowCount: herd.need, difficult: herd.difficult, catchSound }),
    backdrop(groundPicture(herd.ground, number % 3, { name: 'catchCow', cover: () => false })),
    pictureNode('track', trackPicture(herd), landing),
    pictureNode('hut', emoji('house-with-garden', hut, 160), { x: 255, y: -245 }),
    pictureNode('hay', emoji('sheaf-of-rice', rice, 90), { x: -305, y: -440 }),
    figureNode('rancher', farmer, { x: -205, y: -440, scale: 1.7 }),
    node('CowRoot', {}, [
      component(CatchCowCowRoot, {
        cowPrefabs: figures.map((data) => animalOf(data, herd.direction)),
        cowStartPoint,
        cowEndPoint,
        moveBaseTime: 1,
        timeCountArr: herd.waits,
        moveTimeArr: herd.times,
      }),
    ]),
    node('Hand', { y: handY, active: false }, [hand, figureNode('lasso', lasso(reach), {}, 'taoshen'), loop]),
    node('MissRoot', { y: landing.y + 90 }, [component(CatchCowMissRoot, { missPrefab, delayTime: 0.25 })]),
    pictureNode('TipRoot', counter(240, 84), { x: -160, scale: 1.2 }, [
      atEdge('top', countersBelowTop),
      pictureNode('face', emoji(`catchCow ${herd.animal}`, face, 76), { x: -70 }),
      node('count', { x: 36 }, [label('', 52)]),
    ]),
    node('clock', {}, [atEdge('top', countersBelowTop), countDown(herd.seconds, { x: 160, scale: 1.56 })]),
    btnThrow,
    keyOf('btnStart', '开始', 'leaf', [component(Button, { method: 'onClickBtnStart' })]),
    number === 53001 && guideHand([[keyAt[0] + 60, keyAt[1] - 30]]),
  ]);
}
