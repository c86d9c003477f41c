/*
 * Decides how a level looks: its scenery, the named pictures on its blocks and the figure that
 * watches. The icons come in as raw SVG text and are paired with names in eight chains of ten
 * entries. A table joins each chain to a world and a fan. The lookup at the end picks a row by
 * level number, then cuts a run of neighbouring entries from its chain, as long as the board has
 * block sizes. Order matters twice, therefore: that of the table sets which level gets which
 * theme, and that of a chain sets which pictures follow each other.
 */
import airplane from '~icons/fluent-emoji-flat/airplane?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import bank from '~icons/fluent-emoji-flat/bank?raw';
import bicycle from '~icons/fluent-emoji-flat/bicycle?raw';
import birthdayCake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import blowfish from '~icons/fluent-emoji-flat/blowfish?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import chicken from '~icons/fluent-emoji-flat/chicken?raw';
import coin from '~icons/fluent-emoji-flat/coin?raw';
import convenienceStore from '~icons/fluent-emoji-flat/convenience-store?raw';
import cookie from '~icons/fluent-emoji-flat/cookie?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import crystalBall from '~icons/fluent-emoji-flat/crystal-ball?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import custard from '~icons/fluent-emoji-flat/custard?raw';
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import deliveryTruck from '~icons/fluent-emoji-flat/delivery-truck?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import duck from '~icons/fluent-emoji-flat/duck?raw';
import eagle from '~icons/fluent-emoji-flat/eagle?raw';
import egg from '~icons/fluent-emoji-flat/egg?raw';
import factory from '~icons/fluent-emoji-flat/factory?raw';
import fourLeafClover from '~icons/fluent-emoji-flat/four-leaf-clover?raw';
import frontFacingBabyChick from '~icons/fluent-emoji-flat/front-facing-baby-chick?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import hatchingChick from '~icons/fluent-emoji-flat/hatching-chick?raw';
import hospital from '~icons/fluent-emoji-flat/hospital?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import iceCream from '~icons/fluent-emoji-flat/ice-cream?raw';
import jellyfish from '~icons/fluent-emoji-flat/jellyfish?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import locomotive from '~icons/fluent-emoji-flat/locomotive?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import mango from '~icons/fluent-emoji-flat/mango?raw';
import moneyBag from '~icons/fluent-emoji-flat/money-bag?raw';
import motorScooter from '~icons/fluent-emoji-flat/motor-scooter?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import officeBuilding from '~icons/fluent-emoji-flat/office-building?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import pancakes from '~icons/fluent-emoji-flat/pancakes?raw';
import peach from '~icons/fluent-emoji-flat/peach?raw';
import peacock from '~icons/fluent-emoji-flat/peacock?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import pie from '~icons/fluent-emoji-flat/pie?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import redEnvelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import ring from '~icons/fluent-emoji-flat/ring?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import rose from '~icons/fluent-emoji-flat/rose?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import seedling from '~icons/fluent-emoji-flat/seedling?raw';
import shark from '~icons/fluent-emoji-flat/shark?raw';
import ship from '~icons/fluent-emoji-flat/ship?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import skateboard from '~icons/fluent-emoji-flat/skateboard?raw';
import sportsMedal from '~icons/fluent-emoji-flat/sports-medal?raw';
import spoutingWhale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import swan from '~icons/fluent-emoji-flat/swan?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { monkey } from '../../../art/figures/cast/monkey';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import type { WorldName } from '../../../art/scenery/worlds';
import type { FigureData } from '../../../engine';
import { chain, type LevelName } from '../../../kits/slideMerge/art';

/**
 * From small fruit to large, so that a merge seems to grow the fruit as well. Boards use a run of
 * neighbours and not the whole chain, so each entry has to make sense as the first, the last or a
 * middle one.
 */
const fruits = chain(
  ['蓝莓', blueberries],
  ['樱桃', cherries],
  ['草莓', strawberry],
  ['柠檬', lemon],
  ['橘子', tangerine],
  ['苹果', redApple],
  ['桃子', peach],
  ['芒果', mango],
  ['菠萝', pineapple],
  ['西瓜', watermelon],
);

/**
 * Shrimp to whale. Second in the table, this chain serves levels 2, 10, 18 and so on, eight apart.
 */
const sea = chain(
  ['小虾', shrimp],
  ['水母', jellyfish],
  ['小鱼', tropicalFish],
  ['河豚', blowfish],
  ['螃蟹', crab],
  ['海龟', turtle],
  ['章鱼', octopus],
  ['海豚', dolphin],
  ['鲨鱼', shark],
  ['鲸鱼', spoutingWhale],
);

/**
 * These climb in worth rather than in size, from a coin to a crown.
 */
const treasures = chain(
  ['金币', coin],
  ['红包', redEnvelope],
  ['钱袋', moneyBag],
  ['礼物', wrappedGift],
  ['奖牌', sportsMedal],
  ['戒指', ring],
  ['宝石', gemStone],
  ['水晶', crystalBall],
  ['奖杯', trophy],
  ['皇冠', crown],
);

/**
 * Seedling to full-grown tree. Moving an entry changes the pictures of all levels whose run
 * includes its old or new place.
 */
const garden = chain(
  ['小苗', seedling],
  ['幸运草', fourLeafClover],
  ['蘑菇', mushroom],
  ['郁金香', tulip],
  ['玫瑰', rose],
  ['向日葵', sunflower],
  ['仙人掌', cactus],
  ['盆栽', pottedPlant],
  ['椰树', palmTree],
  ['大树', deciduousTree],
);

/**
 * From a skateboard to a rocket. A board of nine sizes has just two possible runs here: one
 * without the rocket, one without the skateboard.
 */
const traffic = chain(
  ['滑板', skateboard],
  ['单车', bicycle],
  ['摩托', motorScooter],
  ['汽车', automobile],
  ['货车', deliveryTruck],
  ['公交', bus],
  ['火车', locomotive],
  ['轮船', ship],
  ['飞机', airplane],
  ['火箭', rocket],
);

/**
 * Two cakes are in here, the small one seventh and the large one tenth. They have names of their
 * own, since a board of four sizes or more can show both.
 */
const sweets = chain(
  ['糖果', candy],
  ['饼干', cookie],
  ['棒棒糖', lollipop],
  ['布丁', custard],
  ['甜甜圈', doughnut],
  ['冰淇淋', iceCream],
  ['小蛋糕', cupcake],
  ['馅饼', pie],
  ['松饼', pancakes],
  ['大蛋糕', birthdayCake],
);

/**
 * The first four are one bird growing up, from egg to hen; after that come other birds, up to the
 * peacock.
 */
const birds = chain(
  ['鸡蛋', egg],
  ['破壳', hatchingChick],
  ['小鸡', frontFacingBabyChick],
  ['母鸡', chicken],
  ['鸭子', duck],
  ['企鹅', penguin],
  ['天鹅', swan],
  ['猫头鹰', owl],
  ['老鹰', eagle],
  ['孔雀', peacock],
);

/**
 * Tent to castle. Being last in the table, it serves the levels that divide by eight.
 */
const houses = chain(
  ['帐篷', tent],
  ['草屋', hut],
  ['小屋', house],
  ['商店', convenienceStore],
  ['学校', school],
  ['银行', bank],
  ['医院', hospital],
  ['工厂', factory],
  ['高楼', officeBuilding],
  ['城堡', castle],
);

/** What blocks show, where their board lies, and who looks on. Neighbours never share one. */
const themes: readonly (readonly [ground: WorldName, chain: readonly LevelName[], fan: FigureData])[] = [
  ['meadow', fruits, monkey],
  ['sea', sea, frog],
  ['table', treasures, cat],
  ['park', garden, rabbit],
  ['street', traffic, dog],
  ['shop', sweets, pig],
  ['canyon', birds, fox],
  ['room', houses, bear],
];

/** The look of the n-th level. Each time a theme returns, it begins further on in its chain. */
export function themeOf(
  level: number,
  count: number,
): { ground: WorldName; names: readonly LevelName[]; fan: FigureData } {
  // Levels count from 1: level 1 takes the first row, level 8 the last, and level 9 the first
  // again. Level 0 would look up index -1 and fail when the row is taken apart. Inside this
  // function `chain` is the list of names and hides the imported function that builds such lists.
  const [ground, chain, fan] = themes[(level - 1) % themes.length];
  // The rounds already played, wrapped to the starts that leave room for `count` names. Level 9
  // with 3 sizes: one round, 1 % 8 = 1, so cherry, strawberry and lemon. Level 157 with 7 sizes:
  // 19 rounds, 19 % 4 = 3, so the traffic chain from car to rocket. A count of 10 always starts at
  // 0. More sizes than the chain has entries must not be asked for: 11 would divide by 0, and the
  // slice would come out empty.
  const from = Math.floor((level - 1) / themes.length) % (chain.length - count + 1);
  // The start is at most the chain's length less `count`, so the slice is never short. It is also
  // a copy, which leaves the shared chain alone.
  return { ground, names: chain.slice(from, from + count), fan };
}
