/*
 * Builds the node tree of the panel: a start page with figures and keys, and a games page with a
 * scrolling list of tiles. Places are worked out on a 750 × 1334 screen, while nodes count from
 * its middle with y up. The tiles come from the panelTiles table, are laid into three columns and
 * become the content of the list. Node names matter, because they are how other code reaches the
 * nodes, as the tests do through the view of Ad_Buttons.
 */
import gear from '~icons/fluent-emoji-flat/gear?raw';
import headphone from '~icons/fluent-emoji-flat/headphone?raw';
import shield from '~icons/fluent-emoji-flat/shield?raw';
import shirt from '~icons/fluent-emoji-flat/t-shirt?raw';
import { glyph } from '../../art/drawing/glyphs';
import { ink, tone, white } from '../../art/drawing/palette';
import { drawing, faded, rect } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { boy } from '../../art/figures/cast/boy';
import { cat } from '../../art/figures/cast/cat';
import { panda } from '../../art/figures/cast/panda';
import { pig } from '../../art/figures/cast/pig';
import { sheep } from '../../art/figures/cast/sheep';
import { type KeyState, key } from '../../art/panels/keys';
import { cornerFlag } from '../../art/panels/panels';
import {
  component,
  Figure,
  type FigureData,
  label,
  node,
  pictureNode,
  prefab,
  ScrollView,
  setApart,
} from '../../engine';
import { ageMark, logo } from '../art/logo';
import { signKey, sinking, titledKey, wordKey } from '../components/keys';
import { ScrollEdge } from '../components/ScrollEdge';
import { area, cover, Pin, Reach } from '../components/screen';
import { Ad_Buttons } from './Ad_Buttons';
import { type PanelTile, panelTiles } from './panelTiles';
import { Troupe } from './Troupe';
import { tilePicture } from './tiles';

/** Where something stands that lies at (x, y) of the 750 × 1334 screen, y down. */
const on = (x: number, y: number) => ({ x: x - 375, y: 667 - y });

/**
 * Each entry is a figure, its x on the 750 wide screen and its scale. The start page stands them
 * all at y 946, so the sheep at x 156 ends up at (-219, -279).
 */
const toys: readonly (readonly [FigureData, x: number, scale: number])[] = [
  [sheep, 156, 1.15],
  [pig, 264, 1.26],
  [boy, 378, 1.34],
  [cat, 492, 1.26],
  [panda, 598, 1.15],
];

/**
 * The height is the step from one row to the next and already includes the gap. A narrow tile is
 * 199 + 24 = 223 wide, so columns lie 223 + 16 = 239 apart; a wide one is 462, exactly two columns
 * and the gap between them.
 */
const row = { height: 228, width: 702, gap: 16 } as const;
const tileHeight = row.height - row.gap;
/** What the heading takes. */
const head = 124;

/**
 * Takes the upper left corner and turns it into the middle, from which the children are placed.
 * With a tile height of 212, half is 101, so the picture's middle lies at 101 - 12 - 70 = 19 and
 * the title at -75.
 */
function tileNode({ name, title, art, wide, hot }: PanelTile, x: number, y: number) {
  const width = (wide ? tilePicture.wide : tilePicture.narrow) + 24;
  const half = (tileHeight - 10) / 2;
  const ground = (state: KeyState) => key(width, tileHeight, 'paper', state, 36);
  return sinking(name, ground, 10, { x: x + width / 2, y: y - tileHeight / 2 }, [
    pictureNode('', art(), { y: half - 12 - tilePicture.height / 2 }),
    node('', { y: 26 - half }, [label(title, title.length > 5 && !wide ? 32 : 36, { color: ink })]),
    hot &&
      node('Hot', { x: width / 2 - 36, y: half - 4 }, [
        pictureNode('', cornerFlag(96)),
        node('', { angle: -7 }, [label('热门', 30, { color: white })]),
      ]),
  ]);
}

/** Tiles side by side, as many as a row takes. */
function tiles() {
  let column = 0;
  let line = 0;
  const made = panelTiles.map((tile) => {
    // The first column starts at -351, the left edge of the 702 wide row, the second at -112 and
    // the third at 127.
    const one = tileNode(tile, 239 * column - row.width / 2, -24 - row.height * line);
    // A row closes once three columns are taken, and nothing moves a tile that doesn't fit. The
    // table must therefore fill rows to exactly three: a wide tile after two narrow ones would
    // stick out on the right.
    column += tile.wide ? 2 : 1;
    if (column < 3) return one;
    column = 0;
    line++;
    return one;
  });
  // The origin is the middle of the top edge, so rows run downwards into negative y. A last row
  // that isn't full still counts; eight full ones give 24 + 1824 + 16 = 1864.
  return node(
    'tiles',
    { size: [row.width, 24 + row.height * (column ? line + 1 : line) + 16], anchor: [0.5, 1] },
    made,
  );
}

/**
 * Troupe has to sit on the node above the figures, since it looks for them from its own node.
 */
const startPage = () =>
  node('Layer', {}, [
    node('toys', {}, [
      toys.map(([data, x, scale]) => node('', { ...on(x, 946), scale }, [component(Figure, { data, auto: 'daiji' })])),
      component(Troupe),
    ]),
    node('age', {}, [
      component(Pin, { top: 86, left: 80 }),
      pictureNode('age_16', ageMark(), {}, [
        node('', { y: -37 }, [label('适龄提示', 26, { color: white, cut: tone.sky.deep })]),
      ]),
    ]),
    signKey('btn_Set', emoji('gear', gear, 58), {}, {}, [component(Pin, { top: 74, right: 70 })]),
    signKey('btn_Skin', emoji('t-shirt', shirt, 58), {}, {}, [component(Pin, { top: 74, right: 186 })]),
    node('services', {}, [
      component(Pin, { bottom: 80 }),
      wordKey('yinsi', '隐私', emoji('shield', shield, 50)),
      wordKey('kefu', '客服', emoji('headphone', headphone, 50)),
      wordKey('gengduo', '更多', glyph('more', 50)),
      wordKey('zhuxiao', '注销', glyph('close', 50, tone.berry.base)),
      wordKey('logout', '退出', glyph('exit', 50)),
    ]),
  ]);

const scrollShade = () => drawing('scroll shade', [0, 0, 1000, 10], () => rect(0, 0, 1000, 10, 0, ink, faded(0.16)), 0);

function gamesPage() {
  // The content is both a child of the scroll node and what the list moves, and the same list goes
  // to ScrollEdge, so each is made once and shared.
  const content = tiles();
  const list = component(ScrollView, { content });
  const page = node('Layer_Btn', {}, [
    cover('bg', (w, h) => drawing(`shade ${w}×${h}`, [0, 0, w, h], () => area(w, h, tone.sky.lip, 0.3), 0)),
    node('head', {}, [
      component(Pin, { top: 70 }),
      node('title', {}, [label('选个游戏玩一玩', 58, { color: white, cut: tone.sky.deep })]),
      signKey('btn_Back', 'back', {}, { x: 70 - 375 }),
    ]),
    node('scroll', { size: [750, 1334 - head], anchor: [0.5, 1] }, [
      component(Pin, { top: head }),
      component(Reach, { from: head }),
      list,
      content,
    ]),
    pictureNode('edge', scrollShade(), {}, [component(Pin, { top: head + 5 }), component(ScrollEdge, { list })]),
  ]);
  return setApart(page);
}

/** The panel that lies over the main menu; its origin is the middle of the screen. */
export const panelPrefab = prefab('Ad_Buttons', () =>
  setApart(
    node('Ad_Buttons', {}, [
      component(Ad_Buttons),
      cover('main_Bg', 'park'),
      startPage(),
      pictureNode('Logo', logo(), { y: 357 }),
      titledKey('btn_StartGame', '开始游戏', { w: 540, h: 176, size: 92 }, on(375, 1028)),
      gamesPage(),
      // Wired, but without a game of their own: the tiles for both stand among the others.
      ['btn_KouSuan', 'btn_FangWuPinTu'].map((name) => node(name, { active: false })),
    ]),
  ),
);
