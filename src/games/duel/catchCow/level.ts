/*
 * Builds the node tree of a level from the description of its herd. The beasts become figures for
 * the runners, the grazing animals and the pen, while the track, the landing place and the pull's
 * measures go to both picture and rules, which keeps them in step. The game logic sits on the root
 * and finds its helpers by class or by node name, so names and nesting are part of the wiring.
 * Start and throw keys lie on the same spot and are swapped when the round begins.
 */
import cowFace from '~icons/fluent-emoji-flat/cow-face?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { bison, type CastFigure, ox, waterBuffalo, wholeCow, wholePig } from '../../../art/figures/cast';
import { pull } from '../../../art/figures/motions';
import { key, keyBuild } from '../../../art/panels/keys';
import { counter } from '../../../art/panels/panels';
import { Button, component, Figure, label, type Node, node, type Pieces, pictureNode, prefab } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { Gathering } from '../../../kits/actors/Gathering';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { Outline } from '../../../kits/shapes/outline';
import { figureNode } from '../common/turns/look';
import { lasso, trackPicture } from './art';
import { CatchCowCow } from './CatchCowCow';
import { CatchCowCowRoot } from './CatchCowCowRoot';
import { CatchCowGameLogic } from './CatchCowGameLogic';
import { CatchCowHand } from './CatchCowHand';
import { CatchCowMissRoot } from './CatchCowMissRoot';
import { type Beast, bodyShape, type Herd, keyAt, landing, loopShape, pullLength, pullTime, trackOf } from './herd';
import { cowboy, hayPicture, penFront, penPicture, penSpots, ranchPicture, shoulder } from './ranch';

const kinds = {
  cow: { face: cowFace, catchSound: '' },
  pig: { face: pigFace, catchSound: '猪被抓住了' },
};
/**
 * The record type demands a look for each beast, so a new one cannot be forgotten. The dark pig is
 * the usual pig in other colours.
 */
const looks: Readonly<Record<Beast, CastFigure>> = {
  cow: wholeCow,
  ox,
  buffalo: waterBuffalo,
  bison,
  pig: wholePig,
  darkPig: wholePig.with({ colour: { hi: tone.grey.base, base: tone.grey.lip, lip: tone.grey.deep, deep: ink } }),
};
const handY = -320;
const countersBelowTop = 190;
const cowboyAt = { x: 215, y: -485 };
const penAt = { x: -165, y: -350 };
/** Where the hay stands when the herd runs to the right. */
const hayAt = { x: -185, y: landing.y - 42 };

const animalOf = (data: CastFigure, direction: number) =>
  prefab('cow', () => {
    // Every beast comes out 230 wide: a figure of 460 gets 0.5. That lets one body outline serve
    // them all. A direction of -1 mirrors the figure.
    const scale = 230 / data.width;
    // The node's origin is the middle of the body, so the figure hangs 76 lower; the release point
    // allows for the same 76.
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

/**
 * The number decides only about the guide hand, so a trial may pass any other one.
 */
export function catchCowLevel(herd: Herd, number: number): Node {
  const { face, catchSound } = kinds[herd.animal];
  const figures = herd.beasts.map((beast) => looks[beast]);
  const [cowStartPoint, cowEndPoint] = trackOf(herd);
  // Measured from the hand's node: 110 + 320 = 430 up to the landing place.
  const reach = landing.y - handY;
  // The shoulder is turned into the hand's own space. Only y needs a shift, since the hand stands
  // at x 0.
  const swing = lasso(reach, { x: cowboyAt.x + shoulder.x, y: cowboyAt.y + shoulder.y - handY });
  // Blending would take the arm off its shoulder when the hand jumps back.
  const mix = { 'rengshengzi>lashengzi': 0, 'lashengzi>taoshen': 0 };
  // Few figures repeat along the row. The odd ones stand higher and smaller, as if further off.
  // The heights follow the track: at x 305 a slope of 90 to the right adds 305 * 90 / 620, about
  // 44.
  const grazing = [-290, -120, 50, 190, 305].map((x, i) => {
    const data = figures[i % figures.length];
    const scale = (i % 2 ? 115 : 135) / data.width;
    const y = (i % 2 ? 335 : 305) + (x * herd.slope) / cowEndPoint.x;
    return figureNode(
      'grazing',
      data,
      { x, y, scaleX: scale * herd.direction, scaleY: scale },
      i === 2 ? 'kaixin' : 'daiji',
    );
  });
  // As a child of the hand it lies on the landing place at rest and goes down with the pull, which
  // makes it the target for a caught animal.
  const loop = node('loop', { y: reach });
  const hand = component(CatchCowHand, {
    polygons: new Outline(loop, loopShape),
    handPullRopeTime: pullTime,
    handPullRopeDis: pullLength,
  });
  // It throws as the finger comes down: every moment counts.
  const btnThrow = keyOf('btnThrow', '扔绳子', 'sun', [component(Button)]);
  // It would lie under the start key; the start handler hides that one and shows this one.
  btnThrow.active = false;
  // Who watches the herd misses the key: a touch anywhere does the same.
  const yard = node('yard', { size: [1100, 2400] });
  // The yard can be touched before the start as well. The hand's node is inactive then, and the
  // throw returns without effect.
  for (const place of [btnThrow, yard]) place.on('start', () => hand.catchCowPushRope(), hand);
  // The handler is given by name, so renaming the method in the game logic has to be followed
  // here.
  const btnStart = keyOf('btnStart', '开始', 'leaf', [component(Button, { method: 'onClickBtnStart' })]);
  // The label is filled when a mark appears, with the word for too early or too late.
  const missPrefab = prefab('miss', () => node('miss', {}, [label('', 60, { color: white, cut: tone.berry.deep })]));
  // Later children cover earlier ones: the hay stands after the runners to hide them, and the
  // pen's front after the penned. `warmUp` shows the same figure at the same height as the hand,
  // which takes over at the start. With a base time of 1 the herd's `times` are plain seconds. The
  // hay's height uses the absolute end, because it stands before the loop in both directions: with
  // a slope of 90 it sits 185 * 90 / 620, about 27, lower.
  return node('catchCow', {}, [
    component(CatchCowGameLogic, { needCatchCowCount: herd.need, difficult: herd.difficult, catchSound }),
    backdrop(ranchPicture(herd.ground)),
    yard,
    grazing,
    pictureNode('track', trackPicture(herd), landing),
    pictureNode('pen', penPicture(), penAt),
    node('penned', penAt, [
      component(Gathering, { spots: penSpots, figureScale: (herd.need > 5 ? 130 : 155) / figures[0].width }),
    ]),
    pictureNode('penFront', penFront(), penAt),
    figureNode('warmUp', swing, { y: handY }, 'taoshen'),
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
    herd.hay &&
      pictureNode('hay', hayPicture(), {
        x: hayAt.x * herd.direction,
        y: hayAt.y + (hayAt.x * herd.slope) / Math.abs(cowEndPoint.x),
      }),
    node('Hand', { y: handY, active: false }, [
      hand,
      node('lasso', {}, [component(Figure, { data: swing, auto: 'taoshen', mix })]),
      loop,
    ]),
    figureNode('rancher', cowboy(), cowboyAt),
    node('MissRoot', { y: landing.y + 150 }, [
      component(CatchCowMissRoot, { missPrefab, delayTime: 0.25, readTime: 0.8 }),
    ]),
    pictureNode('TipRoot', counter(240, 84), { x: -160 }, [
      atEdge('top', countersBelowTop),
      pictureNode('face', emoji(`catchCow ${herd.animal}`, face, 76), { x: -70 }),
      node('count', { x: 36 }, [label('', 52)]),
    ]),
    node('clock', {}, [atEdge('top', countersBelowTop), countDown(herd.seconds, { x: 160, scale: 1.3 })]),
    btnThrow,
    btnStart,
    number === 53001 && guideHand([[keyAt[0] + 60, keyAt[1] - 30]], () => btnStart.active),
  ]);
}
