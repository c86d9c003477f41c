/*
 * Builds the node tree of the level from the kits' parts and the table in places. Each entry there
 * yields a well and, in a later layer, a cover, with the cards meant to lie between them.
 * Behaviour comes from the attached components, which find their nodes by name or path, so names
 * such as 容器, 挡住, 问号 and clearMask have to match those lookups.
 */
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { tone } from '../../../art/drawing/palette';
import { drawing, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { type TrayState, tray, trayLip } from '../../../art/panels/cards';
import { landscape } from '../../../art/scenery/beyond';
import { component, Figure, type Node, node, type Pieces, pictureNode, sprite } from '../../../engine';
import { markPressedInTurn } from '../../../engine/keys';
import { backdrop } from '../../../kits/screen/Backdrop';
import { Pin } from '../../../store/components/screen';
import { Apart } from '../common/compose/Apart';
import {
  boardNode,
  cardFan,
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
import { entry } from './entry';
import { PokerComposeBoardCom, PokerComposeLevelCom, PokerComposePokerCom } from './PokerComposeLevelCom';
import { places, wellSize as size } from './places';

/**
 * Serves both the well and its cover. MergeBoardCom switches the two copies together, so a ready
 * pile is framed beneath and above its cards.
 */
const frame = goldFrame(...size, 22);
const well = (state: TrayState, more: Pieces): Pieces => [
  sprite(tray(state)),
  pictureNode('lip', trayLip(state), { y: -105 }),
  more,
];

/**
 * Named by position, from 1 to 15, while its cover is named by boardId: the ninth well is "9" but
 * its cover is "10001". The target sprite starts without a picture; showTarget fills it through
 * the path 锁/target.
 */
const board = (place: (typeof places)[number], i: number) =>
  boardNode(String(i + 1), place, {
    type: PokerComposeBoardCom,
    size,
    ground: tray(),
    frame,
    locked: well('shut', [
      quietText('合成', 30, { y: 6 }),
      node('target', { y: -45, size: [54, 56] }, [sprite(undefined)]),
    ]),
    bought: well('video', [quietText('加一格', 30, { y: -8 }), videoSign({ y: -54 })]),
    ready: well('open', [pictureNode('lock', emoji('unlocked', unlocked, 72), { y: 48 }), openKey({ y: -34 })]),
  });

/** The lower edge of a well lies over its cards. */
const cover = ({ boardId, x, y }: (typeof places)[number]) =>
  node(String(boardId), { x, y }, [
    pictureNode('lip', trayLip(), { y: -105 }),
    node('kuang2', { size, active: false }, [sprite(frame)]),
  ]);

const pitch = 112;
const piece = (isOpen: boolean) =>
  drawing(`strip line ${isOpen}`, [0, 0, pitch, 12], () =>
    rect(0, 0, pitch, 12, 0, isOpen ? tone.leaf.base : tone.paper.lip),
  );
/** One piece of the line before each goal, the last one leads to the prize. */
const line = () =>
  [1, 2, 3, 4, 5, 6].map((n) => {
    // The first one only looks out from under its goal.
    const [x, width] = n === 1 ? [-2 * pitch, 60] : [(n - 3.5) * pitch, pitch];
    // Pieces 2 to 6 join without a gap: n = 2 is centred at -168 and spans -224 to -112, where n =
    // 3 begins.
    return node(`箭头${n}`, { x }, [
      pictureNode('open', piece(true), { width }),
      pictureNode('close', piece(false), { width }),
    ]);
  });
/**
 * Calls line() anew for each row, so the shown and the hidden row don't share nodes.
 */
const goals = (name: string, active = true) => goalRow(name, { goal: [92, 96], pitch, line: line() }, active);

/**
 * At x = 181.5 a key reaches from 12 to 351. Drawn in to 284 it keeps the edge at 351 and starts
 * at 67, which leaves 8 beside the wash key's 59. That key overrides size and narrow after the
 * spread; the other order would undo it.
 */
const keys = { y: -568, size: [339, 146], narrow: 284, apart: -0.15 } as const;

/**
 * The covers' zIndex of 50 lies between resting cards, numbered by their place in the pile, and
 * lifted or flying ones, which start at 100.
 */
export const coinComposeLevel = (): Node =>
  node('coinCompose', {}, [
    component(PokerComposeLevelCom),
    backdrop(landscape('table')),
    node('本关目标', {}, [component(Pin, { top: 64 }), cutText('', 54, tone.grape.deep)]),
    node('配方', { y: 477 }, [
      component(TargetStrip),
      component(Apart, { share: 0.125 }),
      stripPaper(),
      stripWindow(590, -45, [goals('moveNode'), goals('moveNode2', false)]),
      stripEnd(),
    ]),
    touchGround(),
    greatKey('btnSend', { tone: 'sky', method: 'onClickSend', x: -181.5, ...keys }, [
      pictureNode('fan', cardFan('berry'), { x: -80 }),
      cutText('发牌', 72, tone.sky.deep, { x: 50 }),
    ]),
    markPressedInTurn(
      greatKey('btnCompose', { tone: 'sun', method: 'onClickCompose', x: 181.5, ...keys }, [
        pictureNode('fan', cardFan('pink', '8'), { x: -80 }),
        cutText('合成', 72, tone.sun.deep, { x: 50 }),
      ]),
    ),
    greatKey(
      'btnWash',
      { tone: 'grape', method: 'onClickWash', x: 0, ...keys, size: [118, 146], narrow: 0, video: true, active: false },
      [cutText('洗牌', 40, tone.grape.deep)],
    ),
    node('容器', {}, [
      places.map(board),
      node('pokerRoot', {}, [node('挡住', { zIndex: 50 }, places.map(cover)), heldRim()]),
    ]),
    clearMask(),
    node('poker', { size: [118, 90], active: false }, [component(PokerComposePokerCom), sprite(undefined)]),
    node('问号', { size: [60, 60], active: false }, [cutText('?', 60, tone.navy.deep)]),
    effects(),
    node('动画', { active: false }, [component(Figure, { data: entry })]),
  ]);
