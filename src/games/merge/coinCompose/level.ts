import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { type TrayState, tray, trayLip } from '../../../art/cards';
import { videoMark } from '../../../art/glyphs';
import { tone } from '../../../art/palette';
import { drawing, rect } from '../../../art/shapes';
import { emoji } from '../../../art/svg';
import { world } from '../../../art/worlds';
import { Button, component, Mask, type Node, node, type Pieces, pictureNode, sprite } from '../../../engine';
import { backdrop } from '../../../kits/Backdrop';
import { PokerComposeBoardType } from '../../../kits/merge/boards';
import {
  cardFan,
  clearMask,
  cutText,
  effects,
  goalRow,
  goldFrame,
  greatKey,
  heldRim,
  quietText,
  stripPaper,
  stripWindow,
  touchGround,
} from '../../../kits/merge/parts';
import { TargetStrip } from '../../../kits/merge/TargetStrip';
import { PokerComposeBoardCom, PokerComposeLevelCom, PokerComposePokerCom } from './PokerComposeLevelCom';

const { 默认开启, 临时槽位, 等级解锁 } = PokerComposeBoardType;
const size = [130, 240] as const;
const place = (i: number) => ({ x: 140 * (i % 5) - 280, y: 265 - 252 * Math.floor(i / 5) });

/** Eight places from the start, two for a video, and one for each goal of the round. */
const boards = Array.from({ length: 15 }, (_, i) => {
  if (i < 8) return { boardId: i + 1, boardType: 默认开启 };
  if (i < 10) return { boardId: 9993 + i, boardType: 临时槽位 };
  return { boardId: 91 + i, boardType: 等级解锁 };
});

/** What hides a place that is not open. */
const curtain = (name: string, state: TrayState, pieces: Pieces, active = true) =>
  node(name, { size, active }, [sprite(tray(state)), pictureNode('lip', trayLip(state), { y: -105 }), pieces]);

const openKey = drawing('open key', [0, 0, 106, 58], () =>
  [
    rect(0, 0, 106, 58, 24, tone.leaf.lip),
    rect(0, 0, 106, 50, 24, tone.leaf.base),
    rect(10, 4, 86, 6, 3, tone.leaf.hi),
  ].join(''),
);

const board = ({ boardId, boardType }: (typeof boards)[number], i: number) =>
  node(String(i + 1), { ...place(i), size }, [
    sprite(tray()),
    component(PokerComposeBoardCom, { boardId, boardType }),
    node('kuang', { size, active: false }, [sprite(goldFrame(130, 240, 22))]),
    curtain(
      '锁',
      'shut',
      [quietText('合成', 30, { y: 6 }), node('target', { y: -45, size: [54, 56] }, [sprite(undefined)])],
      false,
    ),
    node('Mask', { size }, [
      component(Mask),
      curtain(
        'btnUnlock',
        'video',
        [
          component(Button, { method: 'onClickUnlock', presses: false }),
          quietText('加一格', 30, { y: -8 }),
          pictureNode('video', videoMark(46), { y: -54 }),
        ],
        false,
      ),
    ]),
    node('Maskanim', { size }, [
      component(Mask),
      curtain(
        'anim',
        'next',
        [
          pictureNode('lock', emoji('unlocked', unlocked, 72), { y: 40 }),
          pictureNode('open', openKey, { y: -40 }, [cutText('打开', 30, tone.leaf.deep, { y: 3 })]),
        ],
        false,
      ),
    ]),
  ]);

/** The lower edge of a well lies over its cards. */
const cover = ({ boardId }: (typeof boards)[number], i: number) =>
  node(String(boardId), place(i), [
    pictureNode('lip', trayLip(), { y: -105 }),
    node('kuang2', { size, active: false }, [sprite(goldFrame(130, 240, 22))]),
  ]);

const arrow = (isOpen: boolean) =>
  drawing(
    `strip line ${isOpen}`,
    [0, 0, 112, 12],
    () => rect(0, 0, 112, 12, 0, isOpen ? tone.leaf.base : tone.paper.lip),
    0,
  );
const arrows = [1, 2, 3, 4, 5, 6].map((n) => [n, n === 1 ? -224 : 112 * (n - 3) - 56] as const);
const goals = (name: string, active = true) =>
  goalRow(
    name,
    {
      goal: [92, 96],
      pitch: 112,
      line: arrows.map(([n, x]) =>
        node(`箭头${n}`, { x }, [
          pictureNode('open', arrow(true), { width: n === 1 ? 60 : 112 }),
          pictureNode('close', arrow(false), { width: n === 1 ? 60 : 112 }),
        ]),
      ),
    },
    active,
  );

export const coinComposeLevel = (): Node =>
  node('coinCompose', {}, [
    component(PokerComposeLevelCom),
    backdrop((width, height) => world('table', width, height)),
    node('台子'),
    node('本关目标', { y: 603 }, [cutText('', 54, tone.grape.deep)]),
    node('配方', { y: 477 }, [
      component(TargetStrip),
      stripPaper(),
      stripWindow(590, -45, [goals('moveNode'), goals('moveNode2', false)]),
      pictureNode('gift', emoji('wrapped-gift', wrappedGift, 88), { x: 293 }),
    ]),
    touchGround(),
    greatKey('btnSend', { tone: 'sky', method: 'onClickSend', x: -181.5, y: -568, size: [339, 146], narrow: 284 }, [
      pictureNode('fan', cardFan('berry'), { x: -80 }),
      cutText('发牌', 72, tone.sky.deep, { x: 50 }),
    ]),
    greatKey(
      'btnCompose',
      { tone: 'sun', method: 'onClickCompose', x: 181.5, y: -568, size: [339, 146], narrow: 284 },
      [pictureNode('fan', cardFan('pink', '8'), { x: -80 }), cutText('合成', 72, tone.sun.deep, { x: 50 })],
    ),
    greatKey('btnWash', { tone: 'grape', method: 'onClickWash', x: 0, y: -568, size: [118, 146], video: true }, [
      cutText('洗牌', 40, tone.grape.deep),
    ]),
    node('容器', {}, [
      boards.map(board),
      node('pokerRoot', {}, [node('挡住', { zIndex: 50 }, boards.map(cover)), heldRim()]),
    ]),
    clearMask(),
    node('poker', { size: [118, 90], active: false }, [component(PokerComposePokerCom), sprite(undefined)]),
    node('问号', { size: [60, 60], active: false }, [cutText('?', 60, tone.navy.deep)]),
    effects(),
    node('动画', { active: false }),
  ]);
