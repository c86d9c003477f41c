/*
 * Builds the node tree of the game's main screen: the table of nine slots, the trays for waiting
 * bags and collected turtles, the legend of prizes with its banners, the lucky turtle and the
 * keys. The rows are placed by their distance from the upper edge, and `Place` spreads the
 * additional height of tall screens among them. Table list, trays and window layer start empty;
 * they are holders for what comes during play.
 */
import { ink, inkSoft, type ToneName, tone, white } from '../../art/drawing/palette';
import { rays } from '../../art/figures/effects';
import { counter, plaque, ribbon } from '../../art/panels/panels';
import { cell, panel, slot } from '../../art/things/boards';
import { bin } from '../../art/things/containers';
import {
  component,
  Figure,
  Layout,
  label,
  type Node,
  node,
  type Pieces,
  pictureNode,
  prefab,
  sprite,
  stage,
} from '../../engine';
import { signKey, titledKey } from '../../store/components/keys';
import { cover, Follower, Pin } from '../../store/components/screen';
import { dealKey, Scene_Game_WuGui } from './Scene_Game_WuGui';
import { turtleSize } from './turtles';
import { EVENT_WUGUI } from './WuGui_Data';

const lowest = 1334;

/** Stands so far below the upper edge; higher screens give everything more room, and the table grows. */
class Place extends Follower {
  top = 0;
  /** The share of the additional height that lies above. */
  share = 0;
  grows = false;

  /**
   * For the table, with top 586 and share 0.5, a height of 1334 gives y = 667 - 586 = 81. At 1534
   * it is 767 - 586 - 100, again 81, while the scale stops at 1.1. Lower screens add nothing, and
   * the distance from the upper edge stays.
   */
  protected fit(): void {
    const more = Math.max(0, stage.height - lowest);
    this.node.y = stage.height / 2 - this.top - this.share * more;
    if (this.grows) this.node.scale = Math.min(1.1, 1 + more / 1000);
  }
}
const place = (top: number, share: number, grows = false) => component(Place, { top, share, grows });

const [side, gap] = [190, 6];
/**
 * From centre to centre of two slots, 196. The board is three slots and two gaps, 582, with a
 * border of 20 on each side: 622.
 */
const pitch = side + gap;
const board = 3 * pitch - gap + 40;

/**
 * The cells are only drawn, and the turtles lie in a separate grid. Its spacing is the pitch less
 * a turtle's size, so turtles are 196 apart and meet the cells; change the two together.
 */
const table = () => [
  pictureNode('', panel(board, board, 'wood')),
  [-1, 0, 1].flatMap((row) =>
    [-1, 0, 1].map((column) => pictureNode('', cell('free', side, 'paper'), { x: column * pitch, y: row * pitch })),
  ),
  node('List_WuGui', { size: [2 * pitch + turtleSize, 2 * pitch + turtleSize] }, [
    component(Layout, { kind: 'grid', spacingX: pitch - turtleSize, spacingY: pitch - turtleSize }),
  ]),
];

/** A tray with its counter; what lies in it stays near its middle. */
const tray = (name: string, counterName: string, text: string, x: number, area: readonly [number, number]) =>
  node('', { x }, [
    pictureNode('', slot('open', 326, 164)),
    node(name, { y: -4, size: area }),
    pictureNode('', counter(236, 52), { y: 84, zIndex: 1 }, [node(counterName, {}, [label(text, 30, { color: ink })])]),
  ]);

/**
 * The prizes are plain text here and have to agree with the `_Add_` counts in WuGui_Data, which
 * aren't read.
 */
const events: readonly (readonly [event: EVENT_WUGUI, title: string, prize: string, colour: ToneName])[] = [
  [EVENT_WUGUI.SAN_LIAN, '三连', '+5', 'berry'],
  [EVENT_WUGUI.PENG, '对碰', '+1', 'orange'],
  [EVENT_WUGUI.XU_YUAN, '许愿', '+1', 'grape'],
  [EVENT_WUGUI.QING_TAI, '清台', '+5', 'leaf'],
];

/**
 * Four plaques 158 wide with 10 between them, at x = -252, -84, 84 and 252.
 */
const legend = () =>
  events.map(([, title, prize, colour], i) =>
    pictureNode('', plaque(158, 46, 23, 5), { x: 168 * (i - 1.5) }, [
      node('', { x: -24 }, [label(title, 28, { color: ink })]),
      node('', { x: 42 }, [label(prize, 30, { color: tone[colour].lip })]),
    ]),
  );

/**
 * The node is named by the event's value, such as 'SanLian', which tells the four banners apart;
 * they all lie in one spot.
 */
const banner = ([event, title, prize, colour]: (typeof events)[number]): Node =>
  pictureNode(event, ribbon(360, colour), {}, [
    node('', { y: 14 }, [label(`${title} ${prize}`, 76, { color: white, cut: tone[colour].deep })]),
  ]);

/**
 * The question mark and the lucky turtle's picture share one place. Turtle pictures look to the
 * right, so 90 degrees turn the head up.
 */
const luckyPlace = (): Pieces => [
  pictureNode('', plaque(132, 158, 36)),
  node('Ani_Guang', { y: 16 }, [component(Figure, { data: rays(tone.sun.base, 124), auto: 'animation' })]),
  node('lbl_No_Lucky', { y: 18 }, [label('?', 84, { color: tone.paper.lip })]),
  node('img_Lucky', { y: 16, scale: 0.66, angle: 90, size: [turtleSize, turtleSize] }, [sprite(undefined)]),
  node('', { y: -56 }, [label('幸运色', 26, { color: inkSoft })]),
];

/**
 * `Layer_Event` has the same place as the legend, so a banner covers it; windows in `Layer_Select`
 * lie above both.
 */
export const gamePrefab = prefab('Scene_Game_WuGui', () =>
  node('Scene_Game_WuGui', {}, [
    component(Scene_Game_WuGui),
    cover('bg', 'shop'),
    node('', {}, [
      place(124, 0.1),
      pictureNode('', bin(414, 150, 'back'), { x: 20, y: 10 }),
      node('Mask_Top', { x: 20, y: 8, scale: 0.52, size: [600, 180] }),
      pictureNode('', bin(430, 84), { x: 20, y: -50 }),
    ]),
    node('lucky', {}, [component(Pin, { top: 112, left: 90 }), luckyPlace()]),
    node('', {}, [place(244, 0.25), legend()]),
    node('', {}, [place(586, 0.5, true), table()]),
    node('', {}, [
      place(1030, 0.8),
      tray('Mask_ShengYu', 'lbl_ShengYu', '剩余:0包', -178, [200, 36]),
      tray('Mask_ShouJi', 'lbl_ShouJi', '已收集:0', 178, [210, 60]),
    ]),
    node('deal', {}, [place(1212, 0.9), titledKey('btn_PaiFa', '发盲袋', { w: dealKey.width, h: dealKey.height })]),
    node('Layer_Event', { zIndex: 150 }, [place(244, 0.25), events.map(banner)]),
    node('Layer_Select', { zIndex: 200 }),
    // Above the windows: it is the way out before the first order, too.
    signKey('btn_Pause', 'pause', {}, { zIndex: 300 }, [component(Pin, { top: 76, right: 70 })]),
  ]),
);
