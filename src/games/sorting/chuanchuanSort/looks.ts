import beans from '~icons/fluent-emoji-flat/beans?raw';
import bear from '~icons/fluent-emoji-flat/bear?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import boy from '~icons/fluent-emoji-flat/boy?raw';
import brownMushroom from '~icons/fluent-emoji-flat/brown-mushroom?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import chestnut from '~icons/fluent-emoji-flat/chestnut?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import constructionWorker from '~icons/fluent-emoji-flat/construction-worker?raw';
import cook from '~icons/fluent-emoji-flat/cook?raw';
import farmer from '~icons/fluent-emoji-flat/farmer?raw';
import firefighter from '~icons/fluent-emoji-flat/firefighter?raw';
import clover from '~icons/fluent-emoji-flat/four-leaf-clover?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import garlic from '~icons/fluent-emoji-flat/garlic?raw';
import ginger from '~icons/fluent-emoji-flat/ginger-root?raw';
import girl from '~icons/fluent-emoji-flat/girl?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import healthWorker from '~icons/fluent-emoji-flat/health-worker?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import hotPepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import kiwi from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import manBeard from '~icons/fluent-emoji-flat/man-beard?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import oldMan from '~icons/fluent-emoji-flat/old-man?raw';
import oldWoman from '~icons/fluent-emoji-flat/old-woman?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import peanuts from '~icons/fluent-emoji-flat/peanuts?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import pilot from '~icons/fluent-emoji-flat/pilot?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import policeOfficer from '~icons/fluent-emoji-flat/police-officer?raw';
import potato from '~icons/fluent-emoji-flat/potato?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import rose from '~icons/fluent-emoji-flat/rose?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import tigerFace from '~icons/fluent-emoji-flat/tiger-face?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import womanRedHair from '~icons/fluent-emoji-flat/woman-red-hair?raw';
import headscarf from '~icons/fluent-emoji-flat/woman-with-headscarf?raw';
import type { ToneName } from '../../../art/palette';
import { blossom, juice } from '../../../art/things/goods';
import { ball, gem } from '../../../art/things/signs';
import type { Picture } from '../../../engine';
import { grillFoods } from '../../../kits/stackSort/looks/foods';
import * as goods from '../../../kits/stackSort/looks/goods';
import * as holders from '../../../kits/stackSort/looks/holders';
import { candied, items, people } from '../../../kits/stackSort/looks/pictures';
import type { StackLook } from '../../../kits/stackSort/stackBoard';
import type { Theme } from './themes';

/** Kinds that nobody takes for one another. */
const clear = [0, 2, 3, 5, 6, 7, 8, 1, 4, 10];
const inColours = (item: (kind: number) => Picture) => clear.map(item);

interface Look {
  items: readonly Picture[];
  pitch: number;
  holder: (colours: readonly ToneName[]) => StackLook['holder'];
}

const looks: Record<Theme, () => Look> = {
  grill: () => ({ items: grillFoods, pitch: 80, holder: holders.skewer }),
  haws: () => ({
    items: candied('haws', [
      [strawberry, 'berry'],
      [kiwi, 'leaf'],
      [grapes, 'grape'],
      [tangerine, 'orange'],
      [blueberries, 'sky'],
      [pineapple, 'sun'],
      [cherries, 'pink'],
      [coconut, 'cocoa'],
    ]),
    pitch: 80,
    holder: holders.skewer,
  }),
  beads: () => ({ items: inColours((kind) => ball(kind, 92)), pitch: 86, holder: holders.cord }),
  chocolate: () => ({ items: inColours(goods.chocolate), pitch: 74, holder: holders.skewer }),
  ingots: () => ({ items: inColours(goods.ingot), pitch: 72, holder: holders.cord }),
  koi: () => ({ items: inColours(goods.koi), pitch: 70, holder: holders.cord }),
  dumplings: () => ({ items: inColours(goods.dumpling), pitch: 70, holder: holders.stand }),
  firecrackers: () => ({ items: inColours(goods.firecracker), pitch: 76, holder: holders.cord }),
  gems: () => ({ items: inColours((kind) => gem(kind, 94)), pitch: 84, holder: holders.cord }),
  flowers: () => ({ items: inColours((kind) => blossom(kind, true, 96)), pitch: 82, holder: holders.branch }),
  plants: () => ({
    items: items('plants', [tulip, cactus, sunflower, mushroom, hibiscus, clover, rose, cherryBlossom]),
    pitch: 88,
    holder: holders.rack,
  }),
  drinks: () => ({ items: [1, 5, 9, 11, 10, 18, 23].map((n) => juice(n, 72)), pitch: 96, holder: holders.rack }),
  pencils: () => ({ items: inColours(goods.pencilPart), pitch: 66, holder: holders.pencilTip }),
  passengers: () => ({
    items: people('passengers', [catFace, pigFace, frog, panda, rabbitFace, koala, tigerFace, bear]),
    pitch: 84,
    holder: holders.lane,
  }),
  bangles: () => ({ items: inColours(goods.bangle), pitch: 54, holder: holders.arm }),
  dried: () => ({
    items: items('dried', [chestnut, garlic, hotPepper, brownMushroom, peanuts, ginger, beans, potato], 86),
    pitch: 82,
    holder: holders.skewer,
  }),
  tourists: () => ({
    items: people('tourists', [girl, oldMan, womanRedHair, manBeard, headscarf, boy, oldWoman]),
    pitch: 84,
    holder: holders.lane,
  }),
  copybooks: () => ({ items: inColours(goods.copybook), pitch: 64, holder: holders.rack }),
  staff: () => ({
    items: people('staff', [cook, policeOfficer, firefighter, farmer, healthWorker, constructionWorker, pilot]),
    pitch: 86,
    holder: holders.lane,
  }),
};

/** Colours of the holders, and of the tray below them; neighbouring levels have others. */
const sets: readonly { holders: readonly ToneName[]; tray: ToneName }[] = [
  { holders: ['berry'], tray: 'sun' },
  { holders: ['sky'], tray: 'orange' },
  { holders: ['leaf', 'sun'], tray: 'teal' },
  { holders: ['grape'], tray: 'pink' },
  { holders: ['orange'], tray: 'sky' },
  { holders: ['teal', 'pink'], tray: 'grape' },
  { holders: ['navy'], tray: 'leaf' },
];
/** They stand on the ground by themselves. */
const standing: readonly Theme[] = ['plants', 'drinks', 'passengers', 'tourists', 'staff', 'copybooks'];

/** Finished ones burst out as a picture; what can be eaten or is alive dances. */
const still: readonly Theme[] = ['ingots', 'firecrackers', 'gems', 'copybooks', 'pencils', 'drinks'];

export interface ThemeLook extends StackLook {
  /** How many kinds there are; they are counted from 1. */
  kinds: number;
  tray?: ToneName;
  isStill: boolean;
}

export function lookOf(theme: Theme, level: number): ThemeLook {
  const { items, pitch, holder } = looks[theme]();
  const colours = sets[level % sets.length];
  const isStill = still.includes(theme);
  return {
    item: (kind) => items[kind - 1],
    pitch,
    // One picture of a finished stack serves for all, whatever held it.
    holder: holder(isStill ? colours.holders.slice(0, 1) : colours.holders),
    isStill,
    kinds: items.length,
    tray: standing.includes(theme) ? undefined : colours.tray,
  };
}
