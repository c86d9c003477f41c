/*
 * Builds the node trees of the stages and of the root around them. A stage hands its level data
 * and the prefabs for carts and cups to ShoppingCartSortGameLogic, which the guide of the first
 * stage then reads to find its cup and cart. The order of the board's children matters, because
 * later ones cover earlier ones: the store hides the cups that wait, the carts pass in front of
 * the store, and the dragged cup lies above both and the sign.
 */
import trolley from '~icons/fluent-emoji-flat/shopping-cart?raw';
import shuffle from '~icons/fluent-emoji-flat/shuffle-tracks-button?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import { emoji } from '../../../art/drawing/svg';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { koala } from '../../../art/figures/cast/koala';
import { monkey } from '../../../art/figures/cast/monkey';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { raccoon } from '../../../art/figures/cast/raccoon';
import { stars } from '../../../art/figures/effects';
import { plaque } from '../../../art/panels/panels';
import { assign, Component, component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { GuideHand, guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { aisle, alarm, cartBack, cartFront, counter, cup, markets, shelfEnd, store } from './art';
import { findCups } from './deal';
import { ShoppingCartSortCartCom } from './ShoppingCartSortCartCom';
import { ShoppingCartSortCupCom } from './ShoppingCartSortCupCom';
import { type CartLevel, cupPitch, ShoppingCartSortCartDir as Dir, kindOfColor, path } from './ShoppingCartSortDef';
import ShoppingCartSortGameLogic from './ShoppingCartSortGameLogic';
import ShoppingCartSortRootLogic from './ShoppingCartSortRootLogic';

/**
 * One prefab serves the cups of all colours, unlike the carts, and it is built with the picture of
 * colour 0.
 */
const cupPrefab = prefab('cup', () =>
  node('cup', { size: [cupPitch.x, cupPitch.y] }, [pictureNode('look', cup(0)), component(ShoppingCartSortCupCom)]),
);

/**
 * One of four views of a cart, named after its direction, of which only Left starts active. The
 * cups stand between back and front so that the basket hides their lower part. All three start
 * inactive, as a new cart is empty. Only back and front are mirrored for Right; the cups and the
 * alarm keep their places.
 */
function cartLook(color: number, dir: Dir): Node {
  const isSide = dir === Dir.Left || dir === Dir.Right;
  const scaleX = dir === Dir.Right ? -1 : 1;
  return node(Dir[dir], { size: [210, 200], active: dir === Dir.Left }, [
    pictureNode('back', cartBack(color, isSide), { scaleX }),
    node('cups', {}, [
      [-46, 0, 46].map((x) => pictureNode('cup', cup(color), { x, y: 38, scale: 0.62, active: false })),
    ]),
    pictureNode('front', cartFront(color, isSide), { scaleX }),
    pictureNode('alarm', alarm(), { x: 84, y: 56, active: false }),
  ]);
}

/** Each colour has its customer. */
const customers = [pig, cat, bear, frog, koala, panda, dog, monkey, fox, raccoon];

/**
 * The index is the colour number, so customers needs an entry for each colour in kindOfColor. The
 * customer comes before the looks and is therefore partly covered by the cart.
 */
const cartPrefabs = kindOfColor.map((_, color) =>
  prefab('cart', () =>
    node('cart', {}, [
      node('customer', { scale: 0.95 }, [component(Figure, { data: customers[color], auto: 'yidong' })]),
      node('looks', {}, [[Dir.Left, Dir.Down, Dir.Right, Dir.Up].map((dir) => cartLook(color, dir))]),
      component(ShoppingCartSortCartCom, { color }),
    ]),
  ),
);

/** Shows the way of a cup to where the first cart will be. The cart rolls on, so each round of the hand aims anew. */
class FirstCupGuide extends Component {
  private hand!: GuideHand;

  /**
   * The first call of way() comes before the hand is set, so it relies on a cart that is already
   * there and has a cup of its colour.
   */
  override start(): void {
    const hand = guideHand(this.way());
    this.hand = hand.get(GuideHand)!;
    this.node.add(hand);
  }
  /**
   * Once the hand's node is gone there is nothing left to aim, and the guide switches itself off.
   * The way changes only while share is 0, at the start of a round, so the hand does not jump in
   * the middle of its move.
   */
  override update(): void {
    if (!this.hand.node.valid) this.enabled = false;
    else if (this.hand.share === 0) assign(this.hand, { way: this.way(), share: 0 });
  }

  private way(): GuideHand['way'] {
    const { cupComs, cartComs, cupRoot } = this.node.get(ShoppingCartSortGameLogic)!;
    const [cart] = cartComs;
    // The search covers whole rows but goes column by column, so it finds the cup nearest the
    // front. With no cart the wanted colour is undefined, no cup matches, and the hand keeps its
    // last way.
    const [found] = findCups(cupComs, ({ color }) => color === cart?.color);
    if (!found) return this.hand.way;
    const lead = 2 * cart.speed;
    // Two seconds of travel in a straight line, 180 units at speed 90, may overshoot a corner, so
    // the goal is held within the path. A cart 50 units before the left lane gets the corner
    // itself as its goal, not a point 130 beyond it.
    const goal = {
      x: Math.min(path.start.x, Math.max(path.LT.x, cart.node.x + lead * cart.moveVec.x)),
      y: Math.max(path.LB.y, cart.node.y + lead * cart.moveVec.y),
    };
    // The board is fitted to the screen, so points go through world space into the stage's. The
    // cart's goal can use cupRoot as well, because cupRoot and cartRoot are both placed on the
    // board without an offset.
    return [cupComs[found[0]][found[1]].node, goal]
      .map((point) => this.node.toLocal(cupRoot.toWorld(point)))
      .map(({ x, y }) => [x, y]);
  }
}

export function cartStage(level: CartLevel, number: number): Node {
  // Two stages in a row share a market: 1 and 2 get the first, 3 and 4 the second, 5 and 6 the
  // third, and 7 would begin again.
  const { shelf, floor } = markets[Math.floor((number - 1) / 2) % markets.length];
  // The guide looks up the game logic on its own node, so both components must stay on this one.
  return node('stage', {}, [
    backdrop(floor),
    node('board', { size: [750, 1230], anchor: [0.5, 0.46] }, [
      fitBoard({ above: 150, below: 150, side: 0, largest: 1 }),
      pictureNode('aisle', aisle(shelf)),
      onlooker(rabbit, { x: -270, y: 536, scale: 1.3 }),
      pictureNode('counter', counter(), { x: -240, y: 548 }),
      node('cupRoot'),
      pictureNode('store', store(shelf), { x: shelfEnd, anchor: [0, 0.5] }),
      node('cartRoot'),
      // Full carts leave behind it.
      pictureNode('sign', plaque(340, 62, 31, 6), { x: 110, y: 590 }, [node('countLabel', {}, [label('', 32)])]),
      node('dragRoot'),
      effectPool(stars),
    ]),
    node('touch', { size: [2400, 3600] }),
    component(ShoppingCartSortGameLogic, { level, cartPrefabs, cupPrefab }),
    number === 1 && component(FirstCupGuide),
  ]);
}

/**
 * The tool keys give their handlers as strings, which must match method names of
 * ShoppingCartSortRootLogic; renaming a method there means changing it here as well.
 */
export const cartRoot = (): Node =>
  node('shoppingCartSort', {}, [
    component(ShoppingCartSortRootLogic),
    backdrop(markets[0].floor),
    node('levelRoot'),
    toolKeys(
      { name: '减速', icon: emoji('shoppingCartSort slow', snail, 48), method: 'onClickSlowDown' },
      { name: '装满', icon: emoji('shoppingCartSort fill', trolley, 48), method: 'onClickFillIn' },
      { name: '打乱', icon: emoji('shoppingCartSort shuffle', shuffle, 48), method: 'onClickShuffleAll' },
    ),
    aimAboveKeys('把杯子拖进同色的购物车'),
    stageCurtain(),
  ]);
