/*
 * Builds the node tree of one level from its data. The index of a flaw ties together its target,
 * its sticker and the seller's excuse, so the three lists must keep the same order. The flaws and
 * sound parts go into the lens's pieces, while the stickers wait in the scanner until their flaws
 * are found. The game logic on the root looks up the seller, the scanner, the blast and the price
 * tags by node name, so renaming a node here breaks it there.
 */
import { ink, inkSoft, type ToneName, tone, white } from '../../../art/drawing/palette';
import { beard } from '../../../art/figures/cast/beard';
import { curly } from '../../../art/figures/cast/curly';
import { oldMan } from '../../../art/figures/cast/oldMan';
import { parrot } from '../../../art/figures/cast/parrot';
import { raccoon } from '../../../art/figures/cast/raccoon';
import { explosion } from '../../../art/figures/effects';
import { plaque } from '../../../art/panels/panels';
import { component, Figure, label, type Node, node, type Point, pictureNode, prefab } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { darkGrid } from '../common/lens/art';
import { BMFindNodeLogic } from '../common/lens/BMFindNodeLogic';
import { MirroScannerLogic } from '../common/lens/MirroScannerLogic';
import {
  dialogNode,
  glowing,
  lensGuide,
  lensParts,
  roleNode,
  targetNode,
  verdictKey,
  wantLens,
} from '../common/lens/nodes';
import { flawPicture, insidePicture, patch, shop, stickerGround, warePicture } from './art';
import { BargainMasterGameLogic } from './BargainMasterGameLogic';
import { BMBridNodeLogic } from './BMBridNodeLogic';
import { BMSubNum } from './BMSubNum';
import { excuses, type FlawName, lensStart, type PartName, soundParts, type WareName, wareY } from './wares';

export interface FlawData extends Point {
  name: FlawName;
  price: number;
  tiny?: boolean;
  /** Lies under so many patches: 2 or more. */
  patches?: number;
  /**
   * The further places it runs to, in order, before it can be caught.
   */
  flees?: readonly Point[];
}

export interface BargainLevel {
  ware: WareName;
  opening: string;
  unit: string;
  quote: number;
  /**
   * The deal is won at this price or below; the tag hides it until the verdict.
   */
  floor: number;
  flaws: readonly FlawData[];
  /** Tiny, and no flaws. */
  parts?: { name: PartName; places: readonly Point[] };
  guide?: boolean;
}

/**
 * Four sellers and five themes are picked by the level's number with separate remainders, so a
 * pairing comes back after 20 levels. Level 5 has the second seller in the first theme.
 */
const sellers = [oldMan, curly, beard, raccoon];
const themes: readonly (readonly [ToneName, ToneName])[] = [
  ['teal', 'berry'],
  ['sky', 'grape'],
  ['pink', 'teal'],
  ['leaf', 'sky'],
  ['grape', 'pink'],
];

/**
 * The label sits on a child node: BMSubNum moves and fades that child, then destroys the outer
 * node and the child with it. The bundle offers this prefab under the path that the game logic
 * loads.
 */
export const addNumNode = prefab('addNumNode', () => {
  const labelNode = label('', 64, { color: white, cut: tone.berry.lip });
  return node('addNumNode', {}, [component(BMSubNum, { labelNode }), node('labelNode', {}, [labelNode])]);
});

/**
 * The price starts empty because the game logic fills it in on loading, through the child named
 * "price".
 */
const priceTag = (name: string, x: number, title: string, color: string) =>
  pictureNode(name, plaque(300, 84, 24), { x, y: -462 }, [
    node('title', { x: -98 }, [label(title, 32, { color: inkSoft })]),
    node('price', { x: 40 }, [label('', 50, { color })]),
  ]);

function flawNode(flaw: FlawData, index: number, sticker: Node, hintText: string): Node {
  const { name, price, tiny, patches, flees } = flaw;
  const logic = component(BMFindNodeLogic, {
    price,
    dialogIndex: index,
    isNeedClick: tiny,
    scaleNum: 0.6,
    hintText,
    scanerTime: patches,
    movePosArr: flees,
    sticker,
  });
  // An unpatched flaw gets an empty list and no cover. Otherwise the patches are numbered from 1
  // and tilted by turns, -8 and 12 degrees, so that their corners stick out from under each other.
  const layers = Array.from({ length: patches ?? 0 }, (_, i) =>
    pictureNode('patch', patch(i), { angle: i % 2 ? 12 : -8 }, [
      node('text', {}, [label(String(i + 1), 48, { color: white })]),
    ]),
  );
  return targetNode(index, flaw, logic, glowing(flawPicture(name)), [layers.length > 0 && node('cover', {}, layers)]);
}

export function bargainLevel(level: BargainLevel, number: number): Node {
  const { ware, opening, unit, quote, floor, flaws, parts, guide } = level;
  // One for each flaw, hidden at first; the flaw's logic gets its own sticker to work with.
  const stickers = flaws.map(({ name }) =>
    pictureNode('sticker', stickerGround, { active: false }, [pictureNode('flaw', flawPicture(name), { scale: 0.84 })]),
  );
  // Where a double tap can ruin the ware, no tag asks for one.
  const hintText = parts ? '毛病？' : '双击';
  // Sound parts are numbered on from the flaws, which keeps each target's index unique. They carry
  // isWrong instead of a price, and need a tap, so merely passing the lens over one is harmless.
  const sound = parts?.places.map((place, i) => {
    const logic = component(BMFindNodeLogic, { isNeedClick: true, scaleNum: 0.6, hintText, isWrong: true });
    return targetNode(flaws.length + i, place, logic, glowing(flawPicture(parts.name)));
  });
  const { props, pieces } = lensParts(
    { start: lensStart, rim: 'sun', handle: 'cocoa' },
    [backdrop(darkGrid), pictureNode('inside', insidePicture(ware), { y: wareY })],
    [flaws.map((flaw, i) => flawNode(flaw, i, stickers[i], hintText)), sound],
  );
  // A flaw's dialogIndex points into onSaleContent, which is why the excuses follow the order of
  // the flaws. The line about ruining the ware exists only when there are parts to ruin.
  const lines = {
    beforeSaleContent: opening,
    onSaleContent: flaws.map(({ name }) => excuses[name]),
    findWrongContent: parts && `${soundParts[parts.name]}！弄坏了，赔钱！`,
    gameWinContent: '算你厉害，亏本卖给你了……',
    gameLoseContent: '成交！嘿嘿，还没砍到底价呢！',
  };
  const times = { winDelay: 1, loseDelay: 1.4, barginTime: 0.7 };
  const prices = { unit, initPrice: quote, minPrice: floor };
  const logic = component(BargainMasterGameLogic, { ...prices, wrongAni: 'chijing', ...times });
  // Same height as the inside picture, so the two coincide; the game logic hides it by this name
  // when the ware blows up.
  const shown = pictureNode('外部图', warePicture(ware), { y: wareY });
  const made = node('bargain', {}, [
    logic,
    backdrop(shop(ware, ...themes[number % themes.length])),
    roleNode('sales', sellers[number % sellers.length], { x: -250, y: 196, scale: 1.95 }),
    roleNode('bird', parrot, { x: 315, y: 286, scale: 0.7 }, component(BMBridNodeLogic)),
    node('MirroScanner', {}, [
      component(MirroScannerLogic, props),
      shown,
      node('endNode', {}, stickers),
      pieces,
      node('baozha', { y: wareY, scale: 3 }, [
        node('blast', { active: false }, [component(Figure, { data: explosion })]),
      ]),
    ]),
    dialogNode({ x: -118, y: 318 }, lines, 336),
    priceTag('initPriceNode', -166, '报价', tone.berry.lip),
    priceTag('minPriceNode', 166, '底价', ink),
    verdictKey('成交'),
    guide && lensGuide(lensStart, flaws[0]),
  ]);
  // Needs the finished tree, so it comes last. The callback turns true at the first press of the
  // deal, even while the verdict still waits for a flaw.
  wantLens(made, [shown], () => !!logic.awaited);
  return made;
}
