/*
 * Builds the node tree of the level: a strip of goals, three keys, a column of racks and a tile
 * node that starts inactive. Rack places are worked out once from the layout constants, and each
 * is then turned into a board with its own id, type and looks. Texts and some sprites start out
 * empty here, so the tree fixes only places, sizes and components.
 */
import locked from '~icons/fluent-emoji-flat/locked?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { glyph } from '../../../art/drawing/glyphs';
import { world as colours, tone } from '../../../art/drawing/palette';
import { drawing, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { rays } from '../../../art/figures/effects';
import { landscape } from '../../../art/scenery/beyond';
import { component, Figure, type Node, node, ProgressBar, pictureNode, sprite } from '../../../engine';
import { markPressedInTurn } from '../../../engine/keys';
import { backdrop } from '../../../kits/screen/Backdrop';
import { Pin } from '../../../store/components/screen';
import { PokerComposeBoardType } from '../common/compose/boards';
import {
  boardNode,
  clearMask,
  cutText,
  effects,
  goalRow,
  goldFrame,
  greatKey,
  heldRim,
  openKey,
  quietText,
  stripEnd,
  stripPaper,
  stripWindow,
  touchGround,
  videoSign,
} from '../common/compose/parts';
import { TargetStrip } from '../common/compose/TargetStrip';
import { rack } from './art';
import { MjongComposeBoardCom, MjongComposeLevelCom, MjongComposeMjongCom } from './MjongComposeLevelCom';
import { Racks, rackCount, rackPitch, rackSize, rackX } from './Racks';

const { 默认开启, 临时槽位, 等级解锁 } = PokerComposeBoardType;

/** Eight rows from the start, one for each goal of the round, and one for a video. */
const places = Array.from({ length: rackCount }, (_, i) => ({
  boardId: i < 8 ? i + 1 : i < 13 ? 93 + i : 10001,
  boardType: i < 8 ? 默认开启 : i < 13 ? 等级解锁 : 临时槽位,
  x: rackX,
  y: rackPitch * ((rackCount - 1) / 2 - i),
}));

/**
 * The node name counts all racks from 1, while the board id jumps between the groups: the eighth
 * rack is named 8 with id 8, the ninth is named 9 with id 101, and the fourteenth would be named
 * 14 with id 10001. Don't use one for the other. The locked and bought looks share the closed
 * shelf, and the ready look already has the open one.
 */
const board = (place: (typeof places)[number], i: number) =>
  boardNode(String(i + 1), place, {
    type: MjongComposeBoardCom,
    size: rackSize,
    ground: rack(true),
    frame: goldFrame(rackSize[0], 72, 16),
    locked: [
      sprite(rack(false)),
      pictureNode('lock', emoji('locked', locked, 46), { x: -72, y: 2 }),
      quietText('合成', 30, { x: -6, y: 2 }),
      node('target', { x: 58, y: 2, size: [44, 59] }, [sprite(undefined)]),
    ],
    bought: [
      sprite(rack(false)),
      pictureNode('plus', glyph('plus', 52, colours.tableLipHi), { x: -80, y: 2 }),
      quietText('加一格', 30, { y: 2 }),
      videoSign({ x: 84, y: 2 }),
    ],
    ready: [
      sprite(rack(true)),
      pictureNode('lock', emoji('unlocked', unlocked, 50), { x: -66 }),
      openKey({ x: 24, y: 2 }),
    ],
  });

const pitch = 112;
/**
 * Track and progress share this length, 4 × 112 = 448. The progress bar is anchored at its left
 * end and placed at −224, so it fills towards the right; its totalLength has to change along with
 * the drawing.
 */
const bar = (name: string, colour: string) =>
  drawing(`strip bar ${name}`, [0, 0, 4 * pitch, 12], () => rect(0, 0, 4 * pitch, 12, 0, colour));
/**
 * Called twice for the strip window, the second time with an inactive row. The two rows differ
 * only in name and active state.
 */
const goals = (name: string, active = true) =>
  goalRow(
    name,
    {
      goal: [70, 94],
      pitch,
      line: [
        pictureNode('track', bar('open', tone.paper.lip)),
        pictureNode('progress', bar('done', tone.leaf.base), { x: -2 * pitch, anchor: [0, 0.5] }, [
          component(ProgressBar, { totalLength: 4 * pitch }),
        ]),
      ],
    },
    active,
  );

/**
 * Shared by the goal strip and the clear mask, so that both stay pinned at the same height.
 */
const stripTop = 192;
/**
 * Common to all three keys, which differ in y alone: −102, −318 and −534 are 216 apart, which
 * leaves 16 between keys 200 high. A two-sign word puts its signs at 26 and −36; a third would
 * land at −98, close to the key's lower edge at −100.
 */
const key = { x: 313, size: [108, 200] } as const;
/** A narrow key carries its word from top to bottom. */
const upright = (word: string, cut: string) => [...word].map((sign, i) => cutText(sign, 56, cut, { y: 26 - 62 * i }));

export const mjongComposeLevel = (): Node =>
  node('mjongCompose', {}, [
    component(MjongComposeLevelCom),
    backdrop(landscape('table')),
    node('本关目标', {}, [component(Pin, { top: 64 }), cutText('', 54, tone.grape.deep)]),
    node('配方', {}, [
      component(TargetStrip),
      component(Pin, { top: stripTop }),
      stripPaper(),
      node('guang', { x: 293, scale: 0.3 }, [
        // Once round in 5 s.
        component(Figure, { data: rays(tone.orange.base, 420), auto: 'animation', timeScale: 6 }),
      ]),
      stripWindow(590, -45, [goals('moveNode'), goals('moveNode2', false)]),
      stripEnd(),
    ]),
    touchGround(),
    greatKey(
      'btnWash',
      { tone: 'grape', method: 'onClickWash', ...key, y: -102, video: true },
      upright('洗牌', tone.grape.deep),
    ),
    greatKey('btnSend', { tone: 'sky', method: 'onClickSend', ...key, y: -318 }, upright('发牌', tone.sky.deep)),
    markPressedInTurn(
      greatKey(
        'btnCompose',
        { tone: 'sun', method: 'onClickCompose', ...key, y: -534 },
        upright('合成', tone.sun.deep),
      ),
    ),
    node('容器', {}, [component(Racks), places.map(board), node('mjongRoot', {}, [heldRim()])]),
    clearMask(component(Pin, { top: stripTop })),
    node('mjong', { size: [52, 69.7], active: false }, [component(MjongComposeMjongCom), sprite(undefined)]),
    effects(),
  ]);
