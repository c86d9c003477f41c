/*
 * Builds the node trees of a cutting round and of its two result screens, and exports them as one
 * list of prefabs. Small builders make the parts that repeat: a wall with its shelf, the progress
 * bar, the trophy. The game tree holds a lemon set and a text set side by side, under one top
 * layer with the knife, the hand, the count and the bar. The success and failure trees come from a
 * single builder, so they share their structure and node names and differ only in handler, mood
 * and wording.
 */
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import honeyPot from '~icons/fluent-emoji-flat/honey-pot?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import { ink, tone, white } from '../../art/drawing/palette';
import { disc, drawing } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { cat, pig } from '../../art/figures/cast';
import { glove } from '../../art/figures/drawn/pointer';
import { barFill, barTrack, plaque, toast } from '../../art/panels/panels';
import type { WorldName } from '../../art/scenery/worlds';
import { shelf } from '../../art/things/wood';
import {
  assign,
  type Component,
  component,
  Figure,
  label,
  node,
  Particles,
  pictureNode,
  prefab,
  Sprite,
} from '../../engine';
import { signKey } from '../../store/components/keys';
import { resultFrame } from '../../store/components/resultFrame';
import { resultKeys, resultPlaque, valueLine } from '../../store/components/resultParts';
import { cover, Pin } from '../../store/components/screen';
import { watchers } from '../../store/components/watchers';
import { board, glow, knife, lemon, paper, plate, sheet, words } from './art';
import { barWidth } from './bar';
import { goal } from './NingMeng_Mgr';
import { Scene_Failed_QieNingMeng, Scene_Success_QieNingMeng } from './results';
import { Scene_Game_QieNingMeng } from './Scene_Game_QieNingMeng';

/**
 * The box runs from -8 to 8 and the disc has a radius of 7, which leaves a margin of 1 around it.
 * The colour is part of the name, so drops of different colours don't share one.
 */
const drop = (colour: string) => drawing(`drop ${colour}`, [-8, -8, 16, 16], () => disc(0, 0, 7, colour), 0);

/** What flies up where the knife comes down. */
const juice = {
  pictures: [drop('#FFE45C'), drop(white), drop(tone.sun.base)],
  count: 10,
  life: [0.3, 0.55],
  speed: [260, 520],
  angle: 90,
  spread: 60,
  gravity: 1400,
  area: [10, 320],
  scale: [1.1, 0.3],
} as const;

/**
 * `x` is measured from the middle of the shelf. Two things on one shelf need different `x` values,
 * because the name of each picture is made of the ground's name and `x`.
 */
type Things = readonly (readonly [raw: string, x: number, size: number])[];

/** A wall with a shelf at its foot. */
const ground = (name: string, world: WorldName, things: Things) => {
  // The shelf and its things share one unnamed node pinned near the bottom, so they keep together
  // on any screen height. A thing's centre is at 14 + size / 2, which puts its lower edge at 14
  // whatever its size: the basket of 140 is centred at 84, the honey pot of 110 at 69.
  const made = cover(name, world);
  made.add(
    node('', {}, [
      component(Pin, { bottom: 16 }),
      pictureNode('', shelf(1040)),
      things.map(([raw, x, size]) => pictureNode('', emoji(`cut ${name} ${x}`, raw, size), { x, y: 14 + size / 2 })),
    ]),
  );
  return made;
};

/**
 * Three bars of the same width lie in a track that is 12 wider, 6 at each side. A round begins
 * with the full bar inactive and the flash at opacity 0, so only the filling one counts at first.
 */
const progress = () => {
  const bar = pictureNode('bar', barFill(barWidth));
  // Range 0 makes the bar start empty. Without it the whole picture would show before the first
  // cut.
  assign(bar.get(Sprite)!, { kind: 'filled', range: 0 });
  return pictureNode('track', barTrack(barWidth + 12), { y: 362 }, [
    pictureNode('bar_Full', barFill(barWidth), { active: false }),
    bar,
    pictureNode('flash', barFill(barWidth, undefined, 'paper'), { opacity: 0 }),
  ]);
};

/**
 * Both grounds and both cut layers are active as built, so the choice between lemon and text is
 * left to the handler. The knife's node takes its size from the figure's own data, and the goal
 * text is filled from `goal`, so neither has to be kept in step by hand.
 */
const scenePrefab = prefab('Scene_Game_QieNingMeng', () =>
  node('Scene_Game_QieNingMeng', {}, [
    component(Scene_Game_QieNingMeng),
    ground('NingMeng_Bg', 'shop', [
      [basket, -130, 140],
      [honeyPot, 10, 110],
      [teapot, 140, 120],
    ]),
    ground('WenZi_Bg', 'table', [
      [books, -130, 130],
      [pottedPlant, 10, 140],
      [backpack, 140, 130],
    ]),
    node('', {}, [component(Pin, { bottom: 30 }), watchers(284, 1)]),
    cover('Layer_Bg'),
    node('Layer_NingMeng', {}, [pictureNode('', board()), pictureNode('NingMeng', lemon())]),
    node('Layer_WenZi', {}, [pictureNode('', paper()), pictureNode('WenZi', words())]),
    node('Layer_Top', {}, [
      node('Juice', {}, [component(Particles, { recipe: juice })]),
      node('Ani_Dao', { size: [knife.width, knife.height] }, [component(Figure, { data: knife })]),
      node('Hand', { x: 60, y: -60, scale: 1.5 }, [component(Figure, { data: glove, auto: 'animation' })]),
      node('count', { y: 452 }, [node('lbl_Cut_Count', {}, [label('0', 120, { color: white, cut: tone.berry.deep })])]),
      progress(),
      node('goal', { y: -440 }, [
        pictureNode('', toast(520, 72)),
        node('lbl_Goal', {}, [label(`在刀停下之前切满 ${goal} 刀`, 34, { color: white })]),
      ]),
    ]),
    pictureNode('head', plaque(470, 96), {}, [
      component(Pin, { top: 76 }),
      node('lbl_Title', {}, [label('点击屏幕切柠檬', 44, { color: ink })]),
    ]),
    signKey('btn_Back', 'back', {}, {}, [component(Pin, { top: 78, left: 70 })]),
  ]),
);

/**
 * The offsets mirror each other around the middle, which leaves room for the trophy. Both result
 * screens get this same array.
 */
const helpers = [
  { figure: cat, x: -132, scale: 1.5 },
  { figure: pig, x: 132, scale: 1.5 },
];

/** What was cut, above those two. */
const trophy = () =>
  node('cut', { y: 205 }, [
    pictureNode('ani_Guang', glow(), { scale: 0.9 }),
    pictureNode('NingMeng_Bg', plate(), { y: -92, scale: 0.8 }),
    pictureNode('WenZi_Bg', sheet(), { y: 24, scale: 0.72 }),
    pictureNode('NingMeng', lemon(), { scale: 0.46 }),
    pictureNode('WenZi', words(), { y: 24, scale: 0.4 }),
  ]);

/**
 * Everything in which the two results differ. `handler` is the class itself, not an instance,
 * because it is handed to `component()` while the tree is built.
 */
interface ResultLook {
  handler: new () => Component;
  /**
   * Goes to the result frame only. The texts don't follow from it, so they have to be chosen to
   * match.
   */
  won: boolean;
  title: string;
  /** Before the share of players beaten. */
  beaten: string;
  /** The share until the real one is known. */
  share: string;
  /**
   * The text on `btn_Continue`. The key has that name on both screens, though one text leads on
   * and the other starts again.
   */
  again: string;
}

/**
 * `name` serves for the prefab and for its root node. `trophy()` is called inside the builder, so
 * each tree gets nodes of its own. The texts 0 and `share` are only starting values: a won round
 * first reads 超过了 99.9% 的玩家, with the share in a label of its own so that it can be replaced
 * alone.
 */
const resultPrefab = (name: string, { handler, won, title, beaten, share, again }: ResultLook) =>
  prefab(name, () =>
    node(name, {}, [
      component(handler),
      resultFrame(title, won, { cast: helpers, prize: trophy() }),
      resultPlaque([
        valueLine('lbl_Tips', ['本次切了', '刀'], { name: 'lbl_Cut_Count', text: '0' }, { y: 32 }),
        valueLine('lbl_End', [beaten, '的玩家'], { name: 'lbl_Per', text: share }, { y: -32 }),
      ]),
      resultKeys(['btn_Continue', again], ['btn_Main', '返回主页']),
    ]),
  );

export const scenePrefabs = [
  scenePrefab,
  resultPrefab('Scene_Success_QieNingMeng', {
    handler: Scene_Success_QieNingMeng,
    won: true,
    title: '刀工了得',
    beaten: '超过了',
    share: '99.9%',
    again: '下一关',
  }),
  resultPrefab('Scene_Failed_QieNingMeng', {
    handler: Scene_Failed_QieNingMeng,
    won: false,
    title: '切得太慢',
    beaten: '仅超过',
    share: '0.01%',
    again: '重新开始',
  }),
];
