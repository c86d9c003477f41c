/*
 * Turns a theme and a level number into everything a board of stacks is drawn with: items, holder,
 * bed, background, guests and finish. The theme picks its entries from the tables here, while the
 * level only turns the colours of holder and tray and the order of the guests. stackThemeOf joins
 * the two and runs the recipe of just the theme it is asked for. level.ts shows a board with the
 * result, and maker.ts reads the number of items and their pitch from it to choose the board
 * sizes, so a change to those two also changes what gets dealt.
 */
import daisy from '~icons/fluent-emoji-flat/blossom?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import boy from '~icons/fluent-emoji-flat/boy?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import chestnut from '~icons/fluent-emoji-flat/chestnut?raw';
import chicken from '~icons/fluent-emoji-flat/chicken?raw';
import chocolateBar from '~icons/fluent-emoji-flat/chocolate-bar?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import constructionWorker from '~icons/fluent-emoji-flat/construction-worker?raw';
import cook from '~icons/fluent-emoji-flat/cook?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import farmer from '~icons/fluent-emoji-flat/farmer?raw';
import firefighter from '~icons/fluent-emoji-flat/firefighter?raw';
import driedFish from '~icons/fluent-emoji-flat/fish?raw';
import clover from '~icons/fluent-emoji-flat/four-leaf-clover?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import garlic from '~icons/fluent-emoji-flat/garlic?raw';
import girl from '~icons/fluent-emoji-flat/girl?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import healthWorker from '~icons/fluent-emoji-flat/health-worker?raw';
import hotPepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import hyacinth from '~icons/fluent-emoji-flat/hyacinth?raw';
import ice from '~icons/fluent-emoji-flat/ice?raw';
import kiwi from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import manBeard from '~icons/fluent-emoji-flat/man-beard?raw';
import mapleLeaf from '~icons/fluent-emoji-flat/maple-leaf?raw';
import monkeyFace from '~icons/fluent-emoji-flat/monkey-face?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import oldMan from '~icons/fluent-emoji-flat/old-man?raw';
import oldWoman from '~icons/fluent-emoji-flat/old-woman?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import peaPod from '~icons/fluent-emoji-flat/pea-pod?raw';
import peach from '~icons/fluent-emoji-flat/peach?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import pilot from '~icons/fluent-emoji-flat/pilot?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import policeOfficer from '~icons/fluent-emoji-flat/police-officer?raw';
import sweetPotato from '~icons/fluent-emoji-flat/roasted-sweet-potato?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import student from '~icons/fluent-emoji-flat/student?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import womanRedHair from '~icons/fluent-emoji-flat/woman-red-hair?raw';
import headscarf from '~icons/fluent-emoji-flat/woman-with-headscarf?raw';
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import * as who from '../../../art/figures/cast';
import { juice } from '../../../art/things/goods';
import { ball } from '../../../art/things/signs';
import type { FigureData, Picture } from '../../../engine';
import type { Place } from '../../../kits/screen/layers';
import { grillFoods } from '../../../kits/stackSort/looks/foods';
import * as goods from '../../../kits/stackSort/looks/goods';
import * as holders from '../../../kits/stackSort/looks/holders';
import { candied, items } from '../../../kits/stackSort/looks/pictures';
import type { StackLook } from '../../../kits/stackSort/stackBoard';
import { ledge, platter } from '../common/stacks/beds';
import type { StackTheme } from '../common/stacks/level';
import * as places from './places';
import type { Theme } from './themes';

/** Kinds that nobody takes for one another come first. */
const clear = [0, 2, 3, 5, 6, 1, 8, 7, 4, 10];
/**
 * A kind on the board is a place in the resulting list, not the number the picture is made from:
 * the fourth entry, kind 3, is drawn as 5. Reordering the list above therefore recolours boards
 * that exist already. map also hands over the index, so an item function with an optional second
 * parameter would take the index for it; wrap such a function in an arrow, as the beads do.
 */
const inColours = (item: (kind: number) => Picture) => clear.map(item);

/**
 * One for each face by its index, so a group can have eight faces at most. A ninth would find no
 * tone, and drawing it would throw.
 */
const shirts: readonly ToneName[] = ['sky', 'leaf', 'berry', 'sun', 'grape', 'orange', 'navy', 'pink'];

/** Faces are much alike, so everyone wears a colour of their own. */
const people = (group: string, faces: readonly string[]): Picture[] =>
  faces.map((face, i) =>
    drawing(`chuanchuanSort ${group} ${i}`, [-50, -46, 100, 92], () => {
      // Later shapes cover earlier ones. The lip reaches down to 44 and the base only to 37, so a
      // rim of 7 shows below; the shoulders end at the same 37 to leave that rim free. The face
      // comes last, over the shirt and its shine.
      const { hi, base, lip } = tone[shirts[i]];
      return [
        rect(-46, -38, 92, 82, 28, lip),
        rect(-46, -40, 92, 77, 28, base),
        area('M-34 37Q-32 14 0 14Q32 14 34 37z', hi),
        line('M-38-14Q-38-30-24-33', white, 5, faded(0.8)),
        placed(face, 0, -5, 72),
      ].join('');
    }),
  );

/** The fruit that each glass is of lies on it. */
const juices = (): Picture[] =>
  (
    [
      [1, lemon],
      [5, strawberry],
      [9, kiwi],
      [11, blueberries],
      [10, coconut],
      [18, chocolateBar],
      [23, peach],
    ] as const
  ).map(([n, fruit]) =>
    drawing(`chuanchuanSort juice ${n}`, [-36, -47, 72, 94], () => {
      // The glass is placed at its height plus its margin on both sides, as its svg includes that
      // margin; with the bare height it would come out smaller. The fruit follows, so that the
      // glass can't hide it.
      const glass = juice(n, 72);
      return placed(glass.svg(), 0, 0, glass.height + 2 * glass.margin) + placed(fruit, -1, 16, 44);
    }),
  );

/**
 * What a theme decides by itself, whatever the level. Colours and guests are added in
 * stackThemeOf.
 */
interface Look {
  /**
   * The length caps the kinds of a level: maker.ts never plans more than there are pictures, nor
   * more than nine. With up to seven kinds it draws only on the first seven, so those that are
   * easiest to tell apart belong in front.
   */
  items: readonly Picture[];
  /**
   * The height that one item takes in a stack. maker.ts multiplies it by the capacity and drops
   * sizes that come out too low or too tall. With more than five holders the product must lie
   * between 200 and 450, so a pitch of 80 allows three to five items: 240, 320 or 400.
   */
  pitch: number;
  /**
   * Takes a list of colours, though stackThemeOf gives it just one, the holder colour of the
   * level's set.
   */
  holder: (colours: readonly ToneName[]) => StackLook['holder'];
}

/**
 * Each entry is a function, so that asking for one theme doesn't build the pictures of all the
 * others. The Record type makes the compiler demand an entry for every theme.
 */
const looks: Record<Theme, () => Look> = {
  grill: () => ({ items: grillFoods, pitch: 80, holder: holders.skewer }),
  // Each fruit is paired with a tone, and no tone comes twice, so colour helps to tell the kinds
  // apart as well as shape.
  haws: () => ({
    items: candied('haws', [
      [strawberry, 'berry'],
      [kiwi, 'leaf'],
      [grapes, 'grape'],
      [tangerine, 'orange'],
      [ice, 'sky'],
      [pineapple, 'sun'],
      [coconut, 'cocoa'],
      [cherries, 'pink'],
    ]),
    pitch: 80,
    holder: holders.skewer,
  }),
  // The arrow keeps the size at 92; given directly, ball would get the index from map as its
  // second argument.
  beads: () => ({ items: inColours((kind) => ball(kind, 92)), pitch: 86, holder: holders.cord }),
  chocolate: () => ({ items: inColours(goods.chocolate), pitch: 74, holder: holders.skewer }),
  ingots: () => ({ items: inColours(goods.ingot), pitch: 72, holder: holders.cord }),
  koi: () => ({ items: inColours(goods.koi), pitch: 70, holder: holders.cord }),
  dumplings: () => ({ items: inColours(goods.dumpling), pitch: 70, holder: holders.stand }),
  firecrackers: () => ({ items: inColours(goods.firecracker), pitch: 76, holder: holders.cord }),
  // With more than five holders, five gems just fit: 5 times 90 is 450, the most that maker.ts
  // allows. A slightly larger pitch would take that capacity away from such boards.
  gems: () => ({ items: inColours(goods.jewel), pitch: 90, holder: holders.cord }),
  flowers: () => ({ items: inColours(goods.bloom), pitch: 86, holder: holders.branch }),
  plants: () => ({
    items: items('plants', [tulip, cactus, sunflower, mushroom, hyacinth, mapleLeaf, daisy, clover]),
    pitch: 88,
    holder: holders.rack,
  }),
  // The largest pitch of all, so capacities stay low: with more than five holders only three (288)
  // or four (384) fit, as five would need 480. There are seven juices, hence at most seven kinds.
  drinks: () => ({ items: juices(), pitch: 96, holder: holders.rack }),
  pencils: () => ({ items: inColours(goods.pencilPart), pitch: 66, holder: holders.pencilTip }),
  // The group name goes into the name of each drawing and keeps these apart from the tourists and
  // the staff, who have the same indexes.
  passengers: () => ({
    items: people('passengers', [catFace, pigFace, frog, panda, chicken, penguin, monkeyFace, octopus]),
    pitch: 84,
    holder: holders.lane,
  }),
  // The smallest pitch, so stacks must be deep to fill the screen. With five holders, which need a
  // height of 380, seven bangles give only 378 and just eight, at 432, will do.
  bangles: () => ({ items: inColours(goods.bangle), pitch: 54, holder: holders.arm }),
  dried: () => ({
    items: items('dried', [chestnut, garlic, hotPepper, corn, peaPod, driedFish, sweetPotato, shrimp], 94),
    pitch: 82,
    holder: holders.skewer,
  }),
  tourists: () => ({
    items: people('tourists', [girl, oldMan, womanRedHair, manBeard, headscarf, boy, oldWoman, student]),
    pitch: 84,
    holder: holders.lane,
  }),
  copybooks: () => ({ items: inColours(goods.copybook), pitch: 64, holder: holders.rack }),
  // Seven faces, so these levels have at most seven kinds, one fewer than the other two groups of
  // people.
  staff: () => ({
    items: people('staff', [cook, policeOfficer, firefighter, farmer, healthWorker, constructionWorker, pilot]),
    pitch: 86,
    holder: holders.lane,
  }),
};

/**
 * Themes that share a place also share its guests, since those are looked up by place: gems and
 * bangles both get the jeweller's. A new place needs a list in guestsOf too.
 */
const placeOf: Record<Theme, Place> = {
  grill: places.nightStall,
  haws: places.fair,
  beads: places.craftRoom,
  chocolate: places.confectioner,
  ingots: places.newYear,
  koi: places.pond,
  dumplings: places.diner,
  firecrackers: places.newYear,
  gems: places.jeweller,
  flowers: places.garden,
  plants: places.garden,
  drinks: places.kiosk,
  pencils: places.classroom,
  passengers: places.station,
  bangles: places.jeweller,
  dried: places.grocer,
  tourists: places.lookout,
  copybooks: places.classroom,
  staff: places.station,
};

/** Colours of the holders, and of the tray below them; neighbouring levels have others. */
const sets: readonly { holders: ToneName; tray: ToneName }[] = [
  { holders: 'berry', tray: 'sun' },
  { holders: 'sky', tray: 'orange' },
  { holders: 'leaf', tray: 'teal' },
  { holders: 'grape', tray: 'pink' },
  { holders: 'orange', tray: 'sky' },
  { holders: 'teal', tray: 'grape' },
  { holders: 'navy', tray: 'leaf' },
];
/**
 * None of these is in the list of still themes or among the wanted ones, so they finish as figures
 * and no guest waits for them.
 */
const alive: readonly Theme[] = ['passengers', 'tourists', 'staff'];
/** They stand on a ledge; the others lie on a tray. */
const standing: readonly Theme[] = [...alive, 'plants', 'drinks', 'copybooks', 'flowers'];
/** Finished ones burst out as a picture; what can be eaten or is alive dances. */
const still: readonly Theme[] = ['ingots', 'firecrackers', 'gems', 'copybooks', 'pencils', 'drinks'];

/** Who comes to a place; two of each list were not seen at the last one. */
const guestsOf = new Map<Place, readonly FigureData[]>([
  [places.nightStall, [who.boy, who.bear, who.girl, who.beard, who.fox, who.curly]],
  [places.fair, [who.child, who.polarBear, who.oldWoman, who.rabbit, who.clown, who.cat]],
  [places.craftRoom, [who.artist, who.cat, who.redhead, who.mouse, who.oldWoman, who.koala]],
  [places.confectioner, [who.cook, who.pig, who.blond, who.hamster, who.monkey, who.girl]],
  [places.newYear, [who.dragon, who.tiger, who.pig, who.monkey, who.sheep, who.dog]],
  [places.pond, [who.frog, who.raccoon, who.oldMan, who.cat, who.polarBear, who.child]],
  [places.diner, [who.builder, who.panda, who.policeman, who.bear, who.farmer, who.wolf]],
  [places.jeweller, [who.princess, who.fox, who.gentleman, who.rabbit, who.bride, who.lion]],
  [places.garden, [who.farmer, who.hen, who.girl, who.cow, who.rabbit, who.oldWoman]],
  [places.kiosk, [who.koala, who.boy, who.lion, who.redhead, who.panda, who.curly]],
  [places.classroom, [who.student, who.frog, who.teacher, who.mouse, who.nerd, who.dog]],
  [places.station, [who.pilot, who.dog, who.policeman, who.horse, who.woman, who.raccoon]],
  [places.grocer, [who.farmer, who.hamster, who.beard, who.monkey, who.woman, who.hen]],
  [places.lookout, [who.man, who.tiger, who.blond, who.sheep, who.robot, who.bear]],
]);

/** Where each guest can wait for one kind: to eat it, or to keep it. */
const wanted: Partial<Record<Theme, StackTheme['served']>> = {
  grill: 'eaten',
  haws: 'eaten',
  chocolate: 'eaten',
  dumplings: 'eaten',
  dried: 'eaten',
  drinks: 'eaten',
  beads: 'kept',
  gems: 'kept',
  flowers: 'kept',
  bangles: 'kept',
};

/** `isServed`: the board's kinds each fill a holder, and are few enough for a guest each. */
export function stackThemeOf(theme: Theme, level: number, isServed = false): StackTheme {
  const { items, pitch, holder } = looks[theme]();
  // Level 1 takes the second set, level 7 the first, and level 8 the second again. Neighbours
  // differ because their remainders do.
  const { holders: colour, tray } = sets[level % sets.length];
  // No two sets have the same tray, so the tray alone tells the beds of the sets apart.
  const name = `chuanchuanSort ${tray}`;
  const place = placeOf[theme];
  // The map is searched by the very object that placeOf holds. Each place used there has a list,
  // which is what the exclamation mark relies on; without one, the next line would throw.
  const guests = guestsOf.get(place)!;
  // The list is turned, not shuffled, so a level has the same order each time. With six guests
  // level 8 gives 2: the third comes first and the first two go to the end. The slices make a new
  // array and leave the shared list as it is.
  const turn = level % guests.length;
  return {
    items,
    pitch,
    holder: holder([colour]),
    place,
    bed: standing.includes(theme)
      ? ledge(name, tone[tray], 0.55)
      : platter(name, tone[tray], tone.paper.base, () => ''),
    guests: [...guests.slice(turn), ...guests.slice(0, turn)],
    served: isServed ? wanted[theme] : undefined,
    finish: still.includes(theme) ? 'picture' : 'figure',
    isAlive: alive.includes(theme),
  };
}
