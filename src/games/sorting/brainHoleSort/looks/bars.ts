/*
 * Holds the ten scenes in which drinks are poured, each with its backdrop, the waiting guests, the
 * shape of the vessel and the style of marks. The level code takes an entry by its distance from
 * level 81 and does not wrap round, so the order is part of the contract: entries 0 to 4 serve
 * levels 81 to 85 with one guest, entries 5 to 9 serve levels 86 to 90 with two. Inserting a scene
 * shifts all that follow. Entries are functions, so a scene is put together when its level is
 * built.
 */
import alembic from '~icons/fluent-emoji-flat/alembic?raw';
import artistPalette from '~icons/fluent-emoji-flat/artist-palette?raw';
import candle from '~icons/fluent-emoji-flat/candle?raw';
import croissant from '~icons/fluent-emoji-flat/croissant?raw';
import crystalBall from '~icons/fluent-emoji-flat/crystal-ball?raw';
import framedPicture from '~icons/fluent-emoji-flat/framed-picture?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import oilDrum from '~icons/fluent-emoji-flat/oil-drum?raw';
import paintbrush from '~icons/fluent-emoji-flat/paintbrush?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import skis from '~icons/fluent-emoji-flat/skis?raw';
import sled from '~icons/fluent-emoji-flat/sled?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import wheel from '~icons/fluent-emoji-flat/wheel?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import { material, tone, white, world } from '../../../../art/drawing/palette';
import * as who from '../../../../art/figures/cast';
import type { FigureData } from '../../../../engine';
import type { CupPlace } from '../../../../kits/pouring/cupNode';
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
  type Place,
  place,
  planks,
  props,
  sky,
  specks,
  stripes,
} from '../../../../kits/screen/layers';
import type { Marks } from '../pouring/art';
import { juiceBar } from './places';

/** Where somebody waits for something to be poured. */
export interface Bar {
  /**
   * The nine places written out below begin with the sky and end with the props, and what lies
   * between goes from far to near: the beach bar has deep water, then shallow water, then sand.
   * Keep this sequence when adding a layer, and give the place a name that no other has.
   */
  place: Place;
  /** As many as have wishes. */
  guests: readonly FigureData[];
  /** What it is poured into. */
  vessel: NonNullable<CupPlace['shape']>;
  /**
   * Chooses between the two styles used here. The potion cellar, the studio and the garage take
   * 'sign', the other seven take 'fruit'. The choice is free of the vessel: the jar appears with
   * fruit at the beach bar and with signs in the cellar, so both have to be set for a new bar.
   */
  marks: Marks;
}

/** First those with one guest, then those with two. */
export const bars: readonly (() => Bar)[] = [
  () => ({ place: juiceBar, guests: [who.koala], vessel: 'glass', marks: 'fruit' }),
  () => ({
    place: place(
      'beach bar',
      sky('#62CFF6', '#D5F6FF'),
      clouds,
      floor(material.water, material.waterHi, -60),
      floor(material.waterLow, material.water, 240),
      floor('#FBE3A6', '#FFF3CF'),
      awning('orange'),
      props([palmTree, -130, 560, 150], [hibiscus, 70, 590, 84]),
    ),
    guests: [who.cat],
    vessel: 'jar',
    marks: 'fruit',
  }),
  () => ({
    place: place(
      'tea garden',
      sky('#A9DDF5', '#F3FBE6'),
      hills(-60, world.parkFar),
      fence(90),
      floor(world.parkMid, world.parkMidHi, 90),
      floor(world.parkNear, world.parkNearHi),
      canopy('#E58BB5', '#F9B4D2'),
      props([teapot, -110, 580, 110], [sunflower, 70, 570, 110]),
    ),
    guests: [who.oldMan],
    vessel: 'drum',
    marks: 'fruit',
  }),
  () => ({
    place: place(
      'potion cellar',
      sky('#2B1B55', '#56398F'),
      bricks(0.1, 130, 64),
      floor('#3E2A63', '#7C5BB0'),
      specks(3, 0.35),
      props([alembic, -120, 580, 120], [candle, 0, 580, 90], [crystalBall, 110, 585, 96]),
    ),
    guests: [who.wizard],
    vessel: 'jar',
    marks: 'sign',
  }),
  () => ({
    place: place(
      'studio',
      sky('#9DBFD9', '#C4DCEC'),
      stripes(white, 0.16, 150),
      planks,
      props([framedPicture, 250, -330, 150], [artistPalette, -90, 580, 120], [paintbrush, 70, 580, 96]),
    ),
    guests: [who.artist],
    vessel: 'glass',
    marks: 'sign',
  }),
  () => ({
    place: place(
      'corner cafe',
      sky('#F0B48A', '#FCE3C8'),
      bricks(0.25, 120, 56),
      chequers('#C98B6B'),
      awning('cocoa'),
      props([croissant, -80, 580, 110], [pottedPlant, 60, 570, 110]),
    ),
    guests: [who.fox, who.cat],
    vessel: 'glass',
    marks: 'fruit',
  }),
  () => ({
    place: place(
      'birthday',
      sky('#C6B2FF', '#F3ECFF'),
      stripes(white, 0.35, 100),
      chequers('#FFD0E4'),
      bunting,
      props([wrappedGift, -20, 575, 120]),
    ),
    guests: [who.boy, who.panda],
    vessel: 'drum',
    marks: 'fruit',
  }),
  () => ({
    place: place(
      'garage',
      sky('#4B5E7A', '#8FA6C0'),
      stripes('#3C4C66', 0.35, 80),
      floor('#5B6478', '#9AA5BC'),
      props([oilDrum, -120, 575, 110], [wrench, 0, 585, 90], [wheel, 110, 580, 100]),
    ),
    guests: [who.robot, who.alien],
    vessel: 'drum',
    marks: 'sign',
  }),
  () => ({
    place: place(
      'ski hut',
      sky('#5E97DD', '#A9CDF5'),
      hills(120, '#8DB8EC'),
      specks(6, 0.9),
      floor('#EAF3FF', white),
      lanterns,
      props([skis, -90, 575, 110], [sled, 60, 580, 110]),
    ),
    guests: [who.polarBear, who.rabbit.with({ wears: [who.scarf] })],
    vessel: 'jar',
    marks: 'fruit',
  }),
  () => ({
    place: place(
      'palace',
      sky('#7A2A5E', '#C25A7F'),
      beams(-200, 0.12),
      chequers(tone.sun.hi),
      curtains('grape'),
      props([trophy, -10, 580, 110]),
    ),
    guests: [who.king, who.princess],
    vessel: 'glass',
    marks: 'fruit',
  }),
];
