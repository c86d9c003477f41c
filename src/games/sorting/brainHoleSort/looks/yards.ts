/*
 * Makes five outdoor scenes, each with the animals that visit it. A scene gives its colours and a
 * few layers of its own, and yard puts them into one fixed order, with the three grounds at the
 * same heights in every scene. The finished list holds functions, so a scene is built when it is
 * called for.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import giraffe from '~icons/fluent-emoji-flat/giraffe?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import { tone, white, world } from '../../../../art/drawing/palette';
import { disc } from '../../../../art/drawing/shapes';
import * as who from '../../../../art/figures/cast';
import { withoutMoon } from '../../../../art/things/nature';
import type { FigureData } from '../../../../engine';
import {
  canopy,
  clouds,
  fence,
  floor,
  hills,
  type Layer,
  lanterns,
  type Place,
  place,
  props,
  sky,
  specks,
} from '../../../../kits/screen/layers';

/** Where animals come to drink. */
export interface Yard {
  /**
   * Built by yard, which gives all scenes the same heights for their grounds, so whatever is laid
   * out on top fits each of them.
   */
  place: Place;
  /** As many as there are troughs at most, and some to take turns with them. */
  animals: readonly FigureData[];
}

/**
 * Only the colours of a scene; the heights belong to yard. There have to be three grounds, from
 * far to near, because yard finds the height for each by its index.
 */
interface Ground {
  /**
   * Handed on to the sky layer one by one; the scenes here use two or three colours.
   */
  sky: readonly string[];
  /**
   * One flat colour for the hills at -400, which lie over the sky and the layer behind them but
   * under the grounds.
   */
  far: string;
  /** Behind the troughs, under the buckets, and in front: each with its lighter edge. */
  grounds: readonly (readonly [colour: string, edge: string])[];
}

/**
 * Layers go from back to front. The last of the things is put after the grounds and so stands in
 * front; those before it go between hills and grounds. For the farm, the fence ends up behind the
 * grounds and the tractor with the sunflower before them. A single thing would land in front. The
 * sky colours are renamed on the way in, because the plain name would hide the sky function that
 * is called here.
 */
const yard = (name: string, { sky: colours, far, grounds }: Ground, behind: Layer, ...things: Layer[]): Place =>
  place(
    `yard ${name}`,
    sky(...colours),
    behind,
    hills(-400, far),
    ...things.slice(0, -1),
    ...grounds.map(([colour, edge], i) => floor(colour, edge, [-190, 10, 520][i])),
    ...things.slice(-1),
  );

/**
 * Without as const this would be a list of any length, which does not fit the pair of colour and
 * edge that a ground asks for.
 */
const mud = ['#EBCB8E', '#F8E2B4'] as const;

/**
 * The farm has seven animals and the other scenes five, so five is the most that any scene can be
 * counted on to bring. In each scene the third argument goes behind the hills, and the last one is
 * the props in the foreground.
 */
export const yards: readonly (() => Yard)[] = [
  () => ({
    place: yard(
      'farm',
      {
        sky: ['#5FBDF8', '#B5E8FF', '#FFF4D2'],
        far: world.parkFar,
        grounds: [[world.parkMid, world.parkMidHi], mud, [world.parkNear, world.parkNearHi]],
      },
      clouds,
      fence(-190),
      props([tractor, -130, 590, 120], [sunflower, 110, 590, 104]),
    ),
    animals: [who.cow, who.pig, who.horse, who.sheep, who.rabbit, who.hen, who.dog],
  }),
  () => ({
    place: yard(
      'savanna',
      {
        sky: ['#F58A55', '#FFD08A', '#FFF0C9'],
        far: '#E8B765',
        grounds: [
          ['#D9A04E', '#F3C97C'],
          ['#F0CF94', '#FFE7BD'],
          ['#C98A45', '#EDB871'],
        ],
      },
      () => disc(-210, -560, 92, '#FFF3C4'),
      props([giraffe, 300, -330, 190], [elephant, -300, -270, 130]),
      props([cactus, -90, 590, 110], [cactus, 100, 600, 80]),
    ),
    animals: [who.lion, who.monkey, who.tiger, who.mouse, who.horse],
  }),
  () => ({
    place: yard(
      'snow',
      {
        sky: ['#6F9BE0', '#DCEBFF'],
        far: '#E3EEFC',
        grounds: [
          ['#CBDFF5', white],
          ['#EAF3FF', white],
          ['#B9D3EF', '#E6F1FF'],
        ],
      },
      specks(6, 0.9),
      props([evergreenTree, -310, -300, 210], [evergreenTree, 310, -270, 160]),
      props([snowman, 0, 590, 120]),
    ),
    animals: [who.polarBear, who.fox, who.rabbit, who.wolf, who.bear],
  }),
  () => ({
    place: yard(
      'jungle',
      {
        sky: ['#2F9C7E', '#B9ECB4'],
        far: '#63BE8C',
        grounds: [
          ['#3F9E6A', '#7BCB8E'],
          ['#D9B98A', '#F0D8AE'],
          ['#2F8058', '#5DB07C'],
        ],
      },
      canopy('#0E5B45', '#177A58', hibiscus),
      props([palmTree, -300, -310, 200], [palmTree, 306, -280, 150]),
      props([parrot, -60, 595, 100], [hibiscus, 90, 600, 84]),
    ),
    animals: [who.panda, who.frog, who.monkey, who.koala, who.tiger],
  }),
  () => ({
    place: yard(
      'camp',
      {
        sky: ['#1B2466', '#4F4BA6', '#C77FB4'],
        far: '#5A559F',
        grounds: [
          ['#4A6FA0', '#7D9FCB'],
          ['#A8A3CF', '#CBC7E8'],
          ['#3A4F86', tone.navy.hi],
        ],
      },
      specks(4, 0.8),
      lanterns,
      props([withoutMoon(tent), 0, 590, 120]),
    ),
    animals: [who.raccoon, who.cat, who.hamster, who.dog, who.mouse],
  }),
];
