/*
 * Sets up the themes of the food stalls in five groups, which the table of stack themes takes in
 * whole. The first entry of each group is imported ready made; the others hand food a name, a list
 * of icons and a look made of holder, place, bed and guests. A place is built from its layers in
 * order, sky first and props last, so that the props stand in front. The roof garden alone gives
 * no icons: it spreads the theme that food returns and then sets grillFoods as its items, which
 * has to come after the spread to win.
 */
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import avocado from '~icons/fluent-emoji-flat/avocado?raw';
import beans from '~icons/fluent-emoji-flat/beans?raw';
import bellPepper from '~icons/fluent-emoji-flat/bell-pepper?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import bread from '~icons/fluent-emoji-flat/bread?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import brownMushroom from '~icons/fluent-emoji-flat/brown-mushroom?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import chestnut from '~icons/fluent-emoji-flat/chestnut?raw';
import chocolateBar from '~icons/fluent-emoji-flat/chocolate-bar?raw';
import clapperBoard from '~icons/fluent-emoji-flat/clapper-board?raw';
import croissant from '~icons/fluent-emoji-flat/croissant?raw';
import cucumber from '~icons/fluent-emoji-flat/cucumber?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import earOfCorn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import falafel from '~icons/fluent-emoji-flat/falafel?raw';
import filmFrames from '~icons/fluent-emoji-flat/film-frames?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import fishCakeWithSwirl from '~icons/fluent-emoji-flat/fish-cake-with-swirl?raw';
import friedShrimp from '~icons/fluent-emoji-flat/fried-shrimp?raw';
import garlic from '~icons/fluent-emoji-flat/garlic?raw';
import greenApple from '~icons/fluent-emoji-flat/green-apple?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import hotPepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import leafyGreen from '~icons/fluent-emoji-flat/leafy-green?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import lobster from '~icons/fluent-emoji-flat/lobster?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import mapleLeaf from '~icons/fluent-emoji-flat/maple-leaf?raw';
import meatOnBone from '~icons/fluent-emoji-flat/meat-on-bone?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import oyster from '~icons/fluent-emoji-flat/oyster?raw';
import peaPod from '~icons/fluent-emoji-flat/pea-pod?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import popcorn from '~icons/fluent-emoji-flat/popcorn?raw';
import potOfFood from '~icons/fluent-emoji-flat/pot-of-food?raw';
import potato from '~icons/fluent-emoji-flat/potato?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import riceBall from '~icons/fluent-emoji-flat/rice-ball?raw';
import riceCracker from '~icons/fluent-emoji-flat/rice-cracker?raw';
import sweetPotato from '~icons/fluent-emoji-flat/roasted-sweet-potato?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import shavedIce from '~icons/fluent-emoji-flat/shaved-ice?raw';
import sheafOfRice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import squid from '~icons/fluent-emoji-flat/squid?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import taco from '~icons/fluent-emoji-flat/taco?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import { tone, white, world } from '../../../../art/drawing/palette';
import { disc } from '../../../../art/drawing/shapes';
import * as who from '../../../../art/figures/cast';
import {
  awning,
  beams,
  bricks,
  bunting,
  canopy,
  chequers,
  clouds,
  curtains,
  fence,
  floor,
  hills,
  lanterns,
  place,
  planks,
  props,
  sky,
  skyline,
  specks,
  stripes,
} from '../../../../kits/screen/layers';
import { grillFoods } from '../../../../kits/stackSort/looks/foods';
import type { StackTheme } from '../../common/stacks/level';
import { bakery, food, greens, market, oden, seafood } from './foods';
import {
  chopping,
  chopsticks,
  cloth,
  doily,
  ice,
  ironSkewer,
  leaves,
  log,
  mat,
  paddle,
  quilt,
  ribbonStick,
  steamer,
  steel,
  twig,
  velvet,
} from './skewers';

/**
 * An ordered list of functions, not of finished themes, so icons, layers and guests are put
 * together only for a board that is asked for. The order counts, as boards are looked up by their
 * level. The type is applied to the table with satisfies, which checks each group yet keeps the
 * exact group names; these pass on into the stack themes, whose keys the maker uses as a type. The
 * icon lists here hold seven each, apart from the roof garden's empty one.
 */
type Looks = readonly (() => StackTheme)[];

/** Stalls that take turns through the long runs of one sort of food; nearly all have food of their own. */
export const stalls = {
  grill: [
    market,
    () => ({
      ...food(
        'roof',
        [],
        {
          holder: ironSkewer(['teal']),
          place: place(
            'roof garden',
            sky('#F7865E', '#FFC27D', '#FFE9B8'),
            skyline('#D9826B', '#FFE9B8', 430),
            planks,
            bunting,
            props([pottedPlant, -300, 530, 100], [guitar, 300, 530, 100]),
          ),
          bed: mat,
          guests: [who.nerd, who.redhead, who.beard, who.curly, who.blond, who.student, who.teacher],
        },
        'food',
      ),
      items: grillFoods,
    }),
    () =>
      food(
        'desert',
        [hotPepper, avocado, cheeseWedge, meatOnBone, eggplant, garlic, fish],
        {
          holder: twig(['orange']),
          place: place(
            'desert',
            sky('#4F74C9', '#F2A77B', '#FFE0A3'),
            () => disc(190, -330, 80, '#FFF0C2'),
            hills(180, '#F0B56E', 520),
            floor('#E39B57', '#FFD08A'),
            props([cactus, -300, 500, 140], [cactus, 304, 530, 96]),
          ),
          bed: log,
          guests: [who.lion, who.mouse, who.horse, who.monkey, who.man, who.dog, who.woman],
        },
        'food',
      ),
    () =>
      food(
        'winter',
        [sweetPotato, earOfCorn, broccoli, chestnut, eggplant, fish, fishCakeWithSwirl],
        {
          holder: paddle(['berry']),
          place: place(
            'winter market',
            sky('#3E5FAE', '#A9C8F2'),
            specks(6, 0.9),
            hills(220, '#DCE9FA'),
            floor('#EAF3FF', white),
            awning('berry'),
            props([snowman, -298, 525, 116], [evergreenTree, 298, 490, 150]),
          ),
          bed: quilt,
          guests: [who.polarBear, who.rabbit, who.santa, who.fox, who.elf, who.bear, who.wolf],
        },
        'food',
      ),
  ],
  oden: [
    oden,
    () =>
      food(
        'fiesta',
        [taco, hotPepper, avocado, falafel, shavedIce, riceCracker, eggplant],
        {
          holder: ironSkewer(['orange']),
          place: place(
            'fiesta',
            sky('#FFC94D', '#FFE9A6'),
            beams(-200, 0.3),
            bunting,
            floor('#E2764A', '#FFB07A'),
            props([guitar, -300, 520, 110], [cactus, 300, 510, 120]),
          ),
          bed: cloth,
          guests: [who.curly, who.horse, who.beard, who.hen, who.redhead, who.pig, who.clown],
        },
        'food',
      ),
    () =>
      food(
        'cinema',
        [popcorn, doughnut, cupcake, cheeseWedge, greenApple, lollipop, blueberries],
        {
          holder: ribbonStick(['sun']),
          place: place(
            'cinema',
            sky('#2B1546', '#5E2A70'),
            beams(-560, 0.12),
            floor('#7E2347', '#B8466A'),
            curtains('berry'),
            props([clapperBoard, -296, 530, 100], [filmFrames, 298, 530, 96]),
          ),
          bed: velvet,
          guests: [who.girl, who.robot, who.boy, who.alien, who.cat, who.ninja, who.gentleman],
        },
        'food',
      ),
    () =>
      food(
        'lotus lake',
        [friedShrimp, peaPod, riceBall, chestnut, sweetPotato, fish, cheeseWedge],
        {
          holder: chopsticks(['teal']),
          place: place(
            'lotus lake',
            sky('#7BC8C0', '#E9F7DA'),
            hills(-40, '#9AD3B0'),
            floor('#5FB8C9', '#B5E8EA', 190),
            planks,
            lanterns,
            props([lotus, -250, 330, 100], [lotus, 270, 390, 84]),
          ),
          bed: steamer,
          guests: [who.panda, who.frog, who.oldWoman, who.rabbit, who.monkey, who.oldMan, who.tiger],
        },
        'food',
      ),
  ],
  greens: [
    greens,
    () =>
      food('soup kitchen', [hotPepper, carrot, leafyGreen, eggplant, earOfCorn, beans, garlic], {
        holder: ironSkewer(['leaf']),
        place: place(
          'soup kitchen',
          sky('#F4D9A4', '#FFF4DA'),
          bricks(0.5),
          chequers('#BFE0A8'),
          awning('orange'),
          props([potOfFood, -298, 535, 110], [sheafOfRice, 300, 525, 100]),
        ),
        bed: steel,
        guests: [who.cook, who.oldMan, who.pig, who.child, who.goblin, who.woman, who.bear],
      }),
    () =>
      food('greenhouse', [tomato, avocado, eggplant, chestnut, garlic, carrot, earOfCorn], {
        holder: twig(['teal']),
        place: place(
          'greenhouse',
          sky('#BDEBDD', '#F2FCEB'),
          stripes(white, 0.55, 150),
          floor('#A9744B', '#D3A272'),
          canopy(tone.leaf.base, tone.leaf.hi),
          props([pottedPlant, -300, 520, 120], [pottedPlant, 300, 535, 92]),
        ),
        bed: leaves,
        guests: [who.hamster, who.farmer, who.koala, who.sheep, who.girl, who.mouse, who.frog],
      }),
    () =>
      food('harvest', [bellPepper, mushroom, carrot, potato, eggplant, cheeseWedge, beans], {
        holder: paddle(['orange']),
        place: place(
          'harvest',
          sky('#FFB27A', '#FFEBC4'),
          hills(150, '#E9B45C'),
          fence(470),
          floor('#C9873F', '#F0BE6D'),
          bunting,
          props([tractor, -290, 520, 130], [mapleLeaf, 300, 545, 80]),
        ),
        bed: quilt,
        guests: [who.horse, who.raccoon, who.farmer, who.cow, who.fox, who.hen, who.rabbit],
      }),
  ],
  seafood: [
    seafood,
    () =>
      food(
        'harbour',
        [lobster, tropicalFish, squid, oyster, cucumber, lemon, fishCakeWithSwirl],
        {
          holder: ironSkewer(['sky']),
          place: place(
            'fish market',
            sky('#FFB48F', '#FFE3C2'),
            clouds,
            floor('#4E9FC9', '#A8DCEB', 60),
            planks,
            awning('teal'),
            props([sailboat, -240, 40, 150], [anchor, 300, 530, 90]),
          ),
          bed: chopping,
          guests: [who.cat, who.beard, who.dog, who.frog, who.pilot, who.raccoon, who.hen],
        },
        'food',
      ),
    () =>
      food(
        'polar night',
        [shrimp, fish, lemon, leafyGreen, squid, riceBall, oyster],
        {
          holder: paddle(['grape']),
          place: place(
            'polar night',
            sky('#14204F', '#2E6F8E', '#7FD8B8'),
            specks(4, 0.8),
            hills(230, '#9CC6E6'),
            floor('#D9ECFB', white),
            lanterns,
            props([penguin, -304, 525, 96], [snowman, 300, 515, 120]),
          ),
          bed: ice,
          guests: [who.polarBear, who.wolf, who.fox, who.cold, who.rabbit, who.elf, who.cat],
        },
        'food',
      ),
  ],
  bakery: [
    bakery,
    () =>
      food('café', [croissant, chocolateBar, cupcake, cheeseWedge, greenApple, strawberry, blueberries], {
        holder: chopsticks(['pink']),
        place: place(
          'café',
          sky('#9FD6E8', '#EAF8F5'),
          skyline('#C4E3EA', white),
          floor('#C9B8D9', '#E9DFF2'),
          awning('pink'),
          props([pottedPlant, -300, 525, 110], [pottedPlant, 300, 525, 110]),
        ),
        bed: doily('café', tone.pink, '#FFEFF7'),
        guests: [who.artist, who.cat, who.bride, who.gentleman, who.mouse, who.princess, who.rabbit],
      }),
    () =>
      food('wheat field', [bread, tomato, cucumber, cheeseWedge, eggplant, brownMushroom, fish], {
        holder: twig(['sun']),
        place: place(
          'wheat field',
          sky('#5FBDF8', '#DDF3FF'),
          clouds,
          hills(60, '#F5D36B'),
          floor(world.parkNear, world.parkNearHi),
          canopy(tone.leaf.lip, tone.leaf.base),
          props([sheafOfRice, -300, 520, 120], [sheafOfRice, 304, 535, 96]),
        ),
        bed: cloth,
        guests: [who.farmer, who.dog, who.sheep, who.boy, who.hen, who.girl, who.hamster],
      }),
  ],
} satisfies Record<string, Looks>;
