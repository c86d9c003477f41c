/*
 * Builds the looks of the food-on-sticks boards: which foods are sorted, who waits for them, and
 * the stick, background and bed they are shown with. Each theme is a function that passes a name,
 * seven raw icon strings and a setting to food, which turns the icons into items and adds the
 * values shared by all of them. Because the themes are functions, the items, the sticks and the
 * places written inline are built when a theme is called, while the scenes from places and the
 * ready-made beds already exist once this module has loaded. The fruit and sweets lists hold the
 * functions themselves, so a caller picks an entry and then calls it.
 */
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import bat from '~icons/fluent-emoji-flat/bat?raw';
import birthdayCake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import bread from '~icons/fluent-emoji-flat/bread?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import brownMushroom from '~icons/fluent-emoji-flat/brown-mushroom?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import cookie from '~icons/fluent-emoji-flat/cookie?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import cucumber from '~icons/fluent-emoji-flat/cucumber?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import custard from '~icons/fluent-emoji-flat/custard?raw';
import cutOfMeat from '~icons/fluent-emoji-flat/cut-of-meat?raw';
import derelictHouse from '~icons/fluent-emoji-flat/derelict-house?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import earOfCorn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import fishCakeWithSwirl from '~icons/fluent-emoji-flat/fish-cake-with-swirl?raw';
import frenchFries from '~icons/fluent-emoji-flat/french-fries?raw';
import friedShrimp from '~icons/fluent-emoji-flat/fried-shrimp?raw';
import fuelPump from '~icons/fluent-emoji-flat/fuel-pump?raw';
import garlic from '~icons/fluent-emoji-flat/garlic?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import greenApple from '~icons/fluent-emoji-flat/green-apple?raw';
import hamburger from '~icons/fluent-emoji-flat/hamburger?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import jackOLantern from '~icons/fluent-emoji-flat/jack-o-lantern?raw';
import kiwiFruit from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import leafyGreen from '~icons/fluent-emoji-flat/leafy-green?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import mango from '~icons/fluent-emoji-flat/mango?raw';
import moonCake from '~icons/fluent-emoji-flat/moon-cake?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import onion from '~icons/fluent-emoji-flat/onion?raw';
import oyster from '~icons/fluent-emoji-flat/oyster?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import pear from '~icons/fluent-emoji-flat/pear?raw';
import pineDecoration from '~icons/fluent-emoji-flat/pine-decoration?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import poultryLeg from '~icons/fluent-emoji-flat/poultry-leg?raw';
import pretzel from '~icons/fluent-emoji-flat/pretzel?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import riceBall from '~icons/fluent-emoji-flat/rice-ball?raw';
import shortcake from '~icons/fluent-emoji-flat/shortcake?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sushi from '~icons/fluent-emoji-flat/sushi?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { tone, white } from '../../../../art/drawing/palette';
import { disc } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import * as who from '../../../../art/figures/cast';
import {
  awning,
  beams,
  bunting,
  canopy,
  chequers,
  curtains,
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
import { items } from '../../../../kits/stackSort/looks/pictures';
import type { StackTheme } from '../../common/stacks/level';
import * as places from './places';
import {
  chopping,
  chopsticks,
  cloth,
  doily,
  grill as embers,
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
} from './skewers';

/**
 * The part of a theme that differs from board to board and is written out by hand. The fields that
 * food fills in itself, namely items, pitch, finish and served, are left out, so a setting literal
 * that tries to set one of them fails the type check. At run time food spreads the setting first
 * and writes its own fields after it, so its values would win even if a wider object were passed
 * in. Keep that order if food changes.
 */
type Setting = Pick<StackTheme, 'holder' | 'place' | 'bed' | 'guests'>;

/** Food on sticks: each guest waits for one kind. */
export const food = (
  name: string,
  raws: readonly string[],
  setting: Setting,
  finish: StackTheme['finish'] = 'picture',
): StackTheme => ({
  ...setting,
  items: items(`brainHoleSort ${name}`, raws, 98),
  pitch: 78,
  finish,
  served: 'eaten',
});

/** Each board of a run has a place and food of its own. */
export const fruit: readonly (() => StackTheme)[] = [
  () =>
    food(
      'fruit',
      [strawberry, kiwiFruit, grapes, banana, blueberries, tangerine, coconut],
      {
        holder: paddle(['leaf']),
        place: places.picnic,
        bed: cloth,
        guests: [who.rabbit, who.monkey, who.pig, who.panda, who.bear, who.fox, who.mouse],
      },
      'fruit',
    ),
  () =>
    food(
      'orchard',
      [redApple, lemon, blueberries, pear, tangerine, grapes, kiwiFruit],
      {
        holder: paddle(['sun']),
        place: places.autumn,
        bed: chopping,
        guests: [who.horse, who.hen, who.sheep, who.cow, who.dog, who.farmer, who.pig],
      },
      'fruit',
    ),
  () =>
    food(
      'jungle',
      [pineapple, watermelon, coconut, banana, kiwiFruit, grapes, mango],
      {
        holder: twig(['leaf']),
        place: place(
          'jungle',
          sky('#2F9C7E', '#A8E6B0'),
          hills(200, '#63BE8C'),
          floor('#B98A55', '#D9B07A'),
          canopy('#0E5B45', '#177A58', hibiscus),
          props([palmTree, -306, 470, 160], [parrot, 304, 530, 92]),
        ),
        bed: leaves,
        guests: [who.monkey, who.tiger, who.frog, who.lion, who.koala, who.panda, who.pig],
      },
      'fruit',
    ),
  () =>
    food(
      'moon',
      [greenApple, grapes, lemon, strawberry, coconut, tangerine, blueberries],
      {
        holder: paddle(['grape']),
        place: place(
          'moonlight',
          sky('#1B2466', '#4F4BA6', '#C77FB4'),
          specks(4, 0.8),
          () => disc(-230, -400, 74, '#FFF3C4') + disc(-206, -416, 12, '#EBDCA0') + disc(-250, -380, 16, '#EBDCA0'),
          hills(230, '#4B4A9C'),
          floor('#3C7F78', '#6BB5A2'),
          lanterns,
          props([tent, 296, 510, 120]),
        ),
        bed: quilt,
        guests: [who.rabbit, who.mouse, who.fox, who.raccoon, who.bear, who.cat, who.hamster],
      },
      'fruit',
    ),
];

/**
 * Seven foods face seven guests, as in every other theme here; since each guest waits for one
 * kind, a food added to or taken from the list needs the same change among the guests. The theme
 * is named 'grill', not 'market', and that name goes into the string given to items. The bed
 * called embers is the grill platter from skewers, imported under another name. The 'food'
 * argument replaces the default 'picture' finish. This theme stands alone and is not an entry of
 * sweets.
 */
export const market = () =>
  food(
    'grill',
    [cutOfMeat, earOfCorn, garlic, broccoli, poultryLeg, fish, eggplant],
    {
      holder: ironSkewer(['cocoa']),
      place: places.market,
      bed: embers,
      guests: [who.tiger, who.dog, who.wolf, who.lion, who.fox, who.bear, who.raccoon],
    },
    'food',
  );

/**
 * Both exported and listed in sweets, so a change here shows up wherever either one is used. It
 * has to stay above sweets: the array reads this constant while the module loads, and a const read
 * before its own line has run throws a ReferenceError. The themes written inline in sweets have no
 * such rule among themselves. The paddle gets its tones as an array of names, here just 'lime',
 * and paints its grip with the lip and base shades of that tone.
 */
export const oden = () =>
  food(
    'oden',
    [fishCakeWithSwirl, sushi, leafyGreen, dumpling, eggplant, cheeseWedge, brownMushroom],
    {
      holder: paddle(['lime']),
      place: places.snackBar,
      bed: mat,
      guests: [who.raccoon, who.oldMan, who.fox, who.cat, who.woman, who.dog, who.pig],
    },
    'food',
  );
/**
 * Leaves out the last argument, so food falls back to the 'picture' finish, whereas oden and
 * seafood pass 'food'. The array in sweets holds a reference to this function, not its result, so
 * each call from there builds a fresh theme object. The chopping bed is one shared platter, the
 * same one the orchard theme uses, and a change to its grain or colours therefore alters both
 * boards.
 */
export const greens = () =>
  food('greens', [tomato, broccoli, eggplant, carrot, earOfCorn, brownMushroom, garlic], {
    holder: paddle(['sky']),
    place: places.farmStall,
    bed: chopping,
    guests: [who.cow, who.rabbit, who.sheep, who.horse, who.hamster, who.pig, who.farmer],
  });
/**
 * The lemon and the leafy green count as kinds of their own beside the sea creatures, so they too
 * have guests among the seven. Bed, place and stick are chosen to go together: ice blocks, the
 * beach scene and a navy paddle. Like oden it is read when the sweets array is built and must be
 * declared before it.
 */
export const seafood = () =>
  food(
    'seafood',
    [crab, fish, lemon, octopus, friedShrimp, oyster, leafyGreen],
    {
      holder: paddle(['navy']),
      place: places.beach,
      bed: ice,
      guests: [who.cat, who.polarBear, who.frog, who.koala, who.boy, who.raccoon, who.girl],
    },
    'food',
  );
/**
 * The bed is made by a call, unlike most others, because doily takes its name, rim tones and face
 * colour from the theme. Here that gives a navy rim around a pale blue face, and the call runs
 * again each time the theme is built. Each doily in this module gets a different name, the same as
 * that of its theme; keep that up when adding one, since platter receives the name as its first
 * argument.
 */
export const bakery = () =>
  food('bakery', [pretzel, cheeseWedge, bread, strawberry, doughnut, kiwiFruit, blueberries], {
    holder: ribbonStick(['sky']),
    place: places.bakery,
    bed: doily('bakery', tone.navy, '#C5E2FA'),
    guests: [who.bear, who.oldWoman, who.mouse, who.hen, who.boy, who.dog, who.pig],
  });

/**
 * Ten entries in a fixed order, four of them being the exported functions above; moving one
 * changes which index gives which board. In the camp theme the trees at -300, -170, 160 and 290
 * are kept only where their distance from the centre is below w, so a narrow screen gets fewer.
 * The stagger uses the index after that filter: with w at 250 only -170 and 160 remain, at y 330
 * and 354, and the rows still alternate. In pumpkin night the moon disc comes before the hills and
 * the bats come last, with the props.
 */
export const sweets: readonly (() => StackTheme)[] = [
  () =>
    food('sweets', [doughnut, candy, shortcake, custard, greenApple, strawberry, blueberries], {
      holder: ribbonStick(['berry']),
      place: places.sweetShop,
      bed: doily('sweets', tone.teal, '#C9F3EA'),
      guests: [who.girl, who.hamster, who.cat, who.mouse, who.pig, who.boy, who.rabbit],
    }),
  () =>
    food(
      'tea house',
      [leafyGreen, sushi, riceBall, fishCakeWithSwirl, moonCake, dumpling, eggplant],
      {
        holder: chopsticks(['berry']),
        place: place(
          'tea house',
          sky('#B23A3A', '#E27B56', '#F7C083'),
          stripes('#7E2230', 0.2, 70),
          planks,
          lanterns,
          props([teapot, -296, 530, 96], [pineDecoration, 298, 510, 110]),
        ),
        bed: steamer,
        guests: [who.panda, who.oldMan, who.rabbit, who.tiger, who.woman, who.monkey, who.pig],
      },
      'food',
    ),
  () =>
    food(
      'camp',
      [tomato, poultryLeg, mushroom, eggplant, fish, earOfCorn, greenApple],
      {
        holder: twig(['leaf']),
        place: place(
          'camp',
          sky('#10264F', '#27568A', '#5E93B5'),
          specks(3, 0.8),
          ({ w }) =>
            [-300, -170, 160, 290]
              .filter((x) => Math.abs(x) < w)
              .map((x, i) => placed(evergreenTree, x, 330 + 24 * (i % 2), 290))
              .join(''),
          floor('#35604F', '#5E947A'),
          props([tent, -292, 520, 130], [fire, 300, 540, 84]),
        ),
        bed: log,
        guests: [who.bear, who.wolf, who.raccoon, who.fox, who.rabbit, who.boy, who.girl],
      },
      'food',
    ),
  oden,
  () =>
    food('pumpkin night', [jackOLantern, candy, cookie, doughnut, cupcake, greenApple, lollipop], {
      holder: ribbonStick(['orange']),
      place: place(
        'pumpkin night',
        sky('#2A1750', '#6B3A94', '#E0784F'),
        specks(3, 0.7),
        () => disc(210, -360, 84, '#FFE9A8'),
        hills(250, '#43246E'),
        floor('#5A3A7E', '#8560AD'),
        props(
          [bat, 210, -350, 90],
          [bat, -240, -250, 60],
          [jackOLantern, -298, 535, 96],
          [derelictHouse, 292, 490, 140],
        ),
      ),
      bed: doily('pumpkin night', tone.orange, '#E5D6F7'),
      guests: [who.cat, who.skeleton, who.devil, who.goblin, who.alien, who.girl, who.ogre],
    }),
  seafood,
  () =>
    food('food truck', [hamburger, frenchFries, tomato, cheeseWedge, onion, cucumber, pretzel], {
      holder: ironSkewer(['berry']),
      place: place(
        'food truck',
        sky('#8FD3FF', '#E8F6FF'),
        skyline('#B9CDE8', white),
        floor('#7F86A8', '#DDE6F5'),
        awning('berry'),
        props([fuelPump, 306, 520, 92]),
      ),
      bed: steel,
      guests: [who.builder, who.policeman, who.mechanic, who.officeWorker, who.fireman, who.pilot, who.doctor],
    }),
  greens,
  bakery,
  () =>
    food('party', [birthdayCake, strawberry, lollipop, blueberries, cookie, cupcake, greenApple], {
      holder: ribbonStick(['grape']),
      place: place(
        'party',
        sky('#FFB25E', '#FFE2A8'),
        beams(-120, 0.25),
        chequers('#FFC9A0'),
        curtains('berry'),
        bunting,
        props([wrappedGift, -298, 535, 96], [balloon, 300, 500, 110]),
      ),
      bed: doily('party', tone.grape, '#FFF1C9'),
      guests: [who.king, who.princess, who.gentleman, who.prince, who.bride, who.judge, who.wizard],
    }),
];
