/*
 * Builds the board on which a crusted find is sanded layer by layer and sold to a dealer. layersOf
 * stacks the layers from the outside in, and itemNode turns each into a step with the price, talk
 * and mood that follow once it is gone. saleLevel builds the item twice, large in the room and
 * small beside the price, and gives both to SaleHighPriceGameLogic together with the opening
 * state.
 */
import { inkSoft, tone, white } from '../../../art/drawing/palette';
import { beard } from '../../../art/figures/cast/beard';
import { curly } from '../../../art/figures/cast/curly';
import { oldMan } from '../../../art/figures/cast/oldMan';
import { oldWoman } from '../../../art/figures/cast/oldWoman';
import { smoke } from '../../../art/figures/effects';
import { underBubble } from '../../../art/figures/motions';
import {
  component,
  Figure,
  Label,
  label,
  type Node,
  type NodeProps,
  node,
  pictureNode,
  ref,
  tween,
} from '../../../engine';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import { guideHand } from '../../../kits/screen/GuideHand';
import { furnished, person, spot } from '../common/scenes/setPieces';
import { wordKey } from '../common/scenes/wordKey';
import {
  across,
  bench,
  crumbs,
  filmed,
  gleaming,
  halo,
  lump,
  lumpMiddle,
  parlour,
  priceBoard,
  sander,
  scratched,
} from './art';
import { finds } from './finds';
import { SaleHighPriceGameLogic } from './SaleHighPriceGameLogic';
import { SaleHighPriceItem } from './SaleHighPriceItem';

export interface SaleLevel {
  find: keyof typeof finds;
  guide?: boolean;
}

/**
 * So many sandings bring the highest price. It must equal the number of layers that lie over
 * 'best' in layersOf, as itemNode cuts the list there.
 */
const sucIndex = 4;
const dealers = [oldMan, curly, oldWoman, beard];
const paints = [tone.grape, tone.teal, tone.berry, tone.sky, tone.pink];
/**
 * 88000 becomes 8.8万元, while 9500 stays 9500元.
 */
const yuan = (price: number) => (price >= 10000 ? `${price / 10000}万元` : `${price}元`);

/** From the outermost to the innermost. */
function layersOf(name: SaleLevel['find']): Node[] {
  const find = finds[name];
  const lumps = Array.from({ length: find.lumps }, (_, i) => {
    const [x, y] = lumpMiddle(i, find.lumps);
    // The node sits in the middle of its lump and the picture is shifted back by as much, so the
    // crust stays in place while the lump can be moved or scaled about its own middle.
    return node('lump', { x, y: -y }, [pictureNode('crust', lump(name, find, i), { x: -x, y })]);
  });
  // Films fill the lumps up to four layers: 2 lumps take depths 1 and 0, 3 take only 0, and 4 take
  // none. Other numbers of lumps would shift 'best' away from sucIndex.
  const films = [1, 0].slice(find.lumps - 2).map((depth) => filmed(name, find, depth));
  return [
    ...lumps,
    ...films.map((film) => pictureNode('film', film)),
    node('best', {}, [pictureNode('halo', halo(), { active: false }), pictureNode('find', gleaming(name, find))]),
    pictureNode('scratched', scratched(name, find), { active: false }),
  ];
}

function itemNode(name: string, findName: SaleLevel['find'], place: NodeProps): Node {
  const { prices, talks } = finds[findName];
  const layers = layersOf(findName);
  const remains = pictureNode('crumbs', crumbs(findName, finds[findName]), { active: false });
  const [best, spoilt] = layers.slice(sucIndex);
  // Read at done - sucIndex: the fourth sanding uncovers the halo, the fifth the scratched
  // picture, the sixth the crumbs. Before that the index is negative and gives undefined.
  const fromBestOn = [best.child('halo'), spoilt, remains];
  const cleanSegments = layers.map((segment, i) => {
    const done = i + 1;
    // Tells whether this sanding raised the price: the teapot falls from 300 to 120 at the second,
    // which gives 'sikao1'. Used only before the fourth.
    const mood = prices[done] > prices[i] ? 'qidai' : 'sikao1';
    return {
      segment,
      uncovers: fromBestOn[done - sucIndex],
      price: yuan(prices[done]),
      talk: talks[done],
      saleTalk:
        done < sucIndex ? '嘿嘿，没磨完，我捡漏了！' : done > sucIndex ? '磨过头了，只值这点。' : '最高价，成交！',
      animName: done < sucIndex ? mood : done > sucIndex ? 'shibai' : 'chijing',
    };
  });
  // reverse() turns the list round in place, so cleanSegments must be mapped before it. The
  // outermost layer ends up as the last child.
  return node(name, { ...place, size: [across, across] }, [
    component(SaleHighPriceItem, { cleanSegments }),
    remains,
    layers.reverse(),
  ]);
}

function sandingEffect(): Node {
  const block = pictureNode('sander', sander(), { angle: 20 });
  tween(block).to(0.1, { x: 50, y: 18 }).to(0.1, { x: -50, y: -18 }).forever().start();
  return node('effect', {}, [node('dust', { scale: 2 }, [component(Figure, { data: smoke })]), block]);
}

export function saleLevel({ find, guide }: SaleLevel): Node {
  // The place among the finds picks the looks: dragon, at 8, gets paint 8 % 5 = 3 and dealer 8 % 4
  // = 0.
  const index = Object.keys(finds).indexOf(find);
  const paint = paints[index % paints.length];
  const { prices, talks } = finds[find];
  // The refs go by name, so 'item', 'itemCopy', 'dealer' and 'price' must match the names given to
  // the nodes below.
  return node('parlour', {}, [
    component(SaleHighPriceGameLogic, {
      item: ref('item', SaleHighPriceItem),
      itemCopy: ref('itemCopy', SaleHighPriceItem),
      anim: ref('dealer', Figure),
      priceLabel: ref('price', Label),
      startTalkDesc: talks[0],
      startPriceStr: yuan(prices[0]),
      startAnimName: 'daiji',
      sucIndex,
    }),
    furnished(`saleHighPrice/parlour ${paint.base}`, () => parlour(paint)),
    person('dealer', dealers[index % dealers.length].with({ motions: underBubble }), 150, 605),
    pictureNode('bench', bench(paint), spot(375, 1070)),
    pictureNode('board', priceBoard(), { x: 151, y: 212 }),
    itemNode('itemCopy', find, { x: 33, y: 225, scale: 0.26 }),
    node('caption', { x: 218, y: 266 }, [label('现在估价', 30, { color: inkSoft })]),
    node('price', { x: 218, y: 206 }, [label('', 56, { color: tone.berry.lip })]),
    itemNode('item', find, { y: -118 }),
    node('touch', { size: [750, 1000] }),
    speechBubble({ x: -225, y: 384 }, { name: 'talk', tail: 0.08, wrap: 560, letters: 34 }),
    sandingEffect(),
    node('tip', { y: -450 }, [label('点一下宝贝，开始打磨', 44, { color: white, cut: tone.cocoa.deep })]),
    wordKey('btnProcess', { word: '继续打磨', method: 'clean', paint: 'sky', width: 310 }, { x: -175, y: -452 }),
    wordKey('btnSale', { word: '卖出', method: 'sale', paint: 'sun', width: 310 }, { x: 175, y: -452 }),
    guide && guideHand([[0, -118]]),
  ]);
}
