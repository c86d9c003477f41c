/*
 * Turns the names used in themes and boards into something to look at. One table holds the SVG
 * source of each picture, and both exported functions read from it: one gives the bare picture
 * shown in the wish, the other builds the complete look of a thing on the field, with shadow,
 * white edge and trait. Names that are not in the table are still valid on the field, where they
 * are written out on a token. Either way the result is a node called `look`, the name by which
 * `EnclosureSigns` takes it from the thing.
 */
import airplane from '~icons/fluent-emoji-flat/airplane?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import axe from '~icons/fluent-emoji-flat/axe?raw';
import babyChick from '~icons/fluent-emoji-flat/baby-chick?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import bicycle from '~icons/fluent-emoji-flat/bicycle?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import bread from '~icons/fluent-emoji-flat/bread?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import carpentrySaw from '~icons/fluent-emoji-flat/carpentry-saw?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import chestnut from '~icons/fluent-emoji-flat/chestnut?raw';
import coin from '~icons/fluent-emoji-flat/coin?raw';
import cookie from '~icons/fluent-emoji-flat/cookie?raw';
import cow from '~icons/fluent-emoji-flat/cow?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import crayon from '~icons/fluent-emoji-flat/crayon?raw';
import crescentMoon from '~icons/fluent-emoji-flat/crescent-moon?raw';
import cucumber from '~icons/fluent-emoji-flat/cucumber?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import dog from '~icons/fluent-emoji-flat/dog?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import dress from '~icons/fluent-emoji-flat/dress?raw';
import drum from '~icons/fluent-emoji-flat/drum?raw';
import eagle from '~icons/fluent-emoji-flat/eagle?raw';
import earOfCorn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import egg from '~icons/fluent-emoji-flat/egg?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import ewe from '~icons/fluent-emoji-flat/ewe?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import greenApple from '~icons/fluent-emoji-flat/green-apple?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import hamburger from '~icons/fluent-emoji-flat/hamburger?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import hikingBoot from '~icons/fluent-emoji-flat/hiking-boot?raw';
import honeyPot from '~icons/fluent-emoji-flat/honey-pot?raw';
import honeybee from '~icons/fluent-emoji-flat/honeybee?raw';
import hotPepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import jeans from '~icons/fluent-emoji-flat/jeans?raw';
import ladyBeetle from '~icons/fluent-emoji-flat/lady-beetle?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import mapleLeaf from '~icons/fluent-emoji-flat/maple-leaf?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import peach from '~icons/fluent-emoji-flat/peach?raw';
import pencil from '~icons/fluent-emoji-flat/pencil?raw';
import pig from '~icons/fluent-emoji-flat/pig?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import pizza from '~icons/fluent-emoji-flat/pizza?raw';
import potato from '~icons/fluent-emoji-flat/potato?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import rose from '~icons/fluent-emoji-flat/rose?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import saxophone from '~icons/fluent-emoji-flat/saxophone?raw';
import scarf from '~icons/fluent-emoji-flat/scarf?raw';
import screwdriver from '~icons/fluent-emoji-flat/screwdriver?raw';
import shark from '~icons/fluent-emoji-flat/shark?raw';
import snake from '~icons/fluent-emoji-flat/snake?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import socks from '~icons/fluent-emoji-flat/socks?raw';
import softball from '~icons/fluent-emoji-flat/softball?raw';
import spiralShell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tShirt from '~icons/fluent-emoji-flat/t-shirt?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import triangularRuler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import trumpet from '~icons/fluent-emoji-flat/trumpet?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import violin from '~icons/fluent-emoji-flat/violin?raw';
import volleyball from '~icons/fluent-emoji-flat/volleyball?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import wolf from '~icons/fluent-emoji-flat/wolf?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import { emoji } from '../../../../art/drawing/svg';
import { label, type Node, node, type Picture, pictureNode } from '../../../../engine';
import { cutOut, shadow, token } from './art';

/**
 * The keys are the import names in camel case, and themes must spell them exactly so. A new
 * picture needs both its import and its entry here. A misspelt name raises no error in
 * `thingLook`: "carot" would simply appear as a word on a token. Keys must hold neither a space
 * nor a colon, since `theme` splits its lists at spaces and `thingLook` cuts a name at the colon.
 */
const raws: Readonly<Record<string, string>> = {
  airplane,
  automobile,
  axe,
  babyChick,
  backpack,
  banana,
  basketball,
  bicycle,
  blueberries,
  bomb,
  bone,
  books,
  bread,
  broccoli,
  bus,
  butterfly,
  cactus,
  candy,
  carpentrySaw,
  carrot,
  cheeseWedge,
  cherries,
  chestnut,
  coin,
  cookie,
  cow,
  crab,
  crayon,
  crescentMoon,
  cucumber,
  cupcake,
  dog,
  dolphin,
  doughnut,
  dress,
  drum,
  eagle,
  earOfCorn,
  egg,
  eggplant,
  elephant,
  ewe,
  fish,
  fox,
  gemStone,
  grapes,
  greenApple,
  guitar,
  hamburger,
  hammer,
  hikingBoot,
  honeyPot,
  honeybee,
  hotPepper,
  jeans,
  ladyBeetle,
  lemon,
  lollipop,
  mapleLeaf,
  mushroom,
  octopus,
  owl,
  parrot,
  peach,
  pencil,
  pig,
  pineapple,
  pizza,
  potato,
  rabbit,
  redApple,
  rock,
  rocket,
  rose,
  sailboat,
  saxophone,
  scarf,
  screwdriver,
  shark,
  snake,
  snowman,
  soccerBall,
  socks,
  softball,
  spiralShell,
  star,
  strawberry,
  sunflower,
  tShirt,
  tangerine,
  teddyBear,
  tomato,
  tractor,
  triangularRuler,
  tropicalFish,
  trumpet,
  tulip,
  turtle,
  violin,
  volleyball,
  watermelon,
  wolf,
  wrappedGift,
  wrench,
};

/**
 * The name has to be a key of `raws` just as it stands, because nothing here splits off a trait or
 * falls back on a token. `wish` calls this only for themes without a `word`, so a theme whose
 * wanted names are numbers or carry a trait needs a `word`. The picture's own name differs from
 * the "enclosure cut-out" one that `cutOut` gives, which keeps the two versions of one thing
 * apart.
 */
export const thingPicture = (name: string): Picture => emoji(`enclosure ${name}`, raws[name], 86);

/** What sets a thing apart from others of its name, as in "rocket:down". */
const traits = {
  down: { angle: 180 },
  back: { scaleX: -1 },
  small: { scale: 0.78 },
  large: { scale: 1.14 },
} as const;

/** A thing of the field; a name without a picture is a number, a sum or a word, and is written on a token. */
export function thingLook(name: string, scale: number, angle: number): Node {
  // "rocket:down" gives the kind "rocket" and the trait "down"; plain "rocket" leaves the trait
  // undefined. The cast only informs the compiler and checks nothing at run time: a trait that is
  // not in `traits` finds no properties there, and the thing then looks like the plain one of its
  // kind.
  const [kind, trait] = name.split(':') as [string, keyof typeof traits | undefined];
  // The test is on the kind, but the label shows the whole name. Up to two characters are written
  // at 50 and longer ones at 36, so "12" is large and "3+4" smaller, to fit on the face. The label
  // is a child of the token and grows with it: at a scale of 1.24 both are drawn at about 1.39.
  // The angle is not used here, so what is to be read stays upright.
  if (!(kind in raws))
    return pictureNode('look', token(), { scale: 1.12 * scale }, [
      node('text', {}, [label(name, name.length > 2 ? 36 : 50)]),
    ]);
  // Three nested nodes keep the changes from overwriting one another. The outer one takes the
  // scale of the field, the middle one the trait and the picture its own tilt, so "rocket:down"
  // with an angle of 5 is turned by 180 and tilted by 5 as well, and a "small" thing at scale 1.24
  // ends at about 0.97. The shadow stays outside the trait node: it lies below even when the
  // picture is upside down, and keeps its size. Only the look changes; the body's radius is set on
  // the thing's own node in `enclosureLevel`.
  return node('look', { scale }, [
    pictureNode('shadow', shadow(), { y: -44 }),
    node('trait', trait && traits[trait], [pictureNode('picture', cutOut(kind, raws[kind]), { angle })]),
  ]);
}
