/*
 * Describes five matches as plain data: the ground, four teams with their shirts, the vehicle that
 * takes them home, and the spectators. All grounds share two heights, so the road and the field
 * below it sit at the same place whichever match is chosen. Unlike the themes that are wrapped in
 * functions, these objects and their places are built once, when the module loads, and every
 * reader gets the same ones.
 */
import beachWithUmbrella from '~icons/fluent-emoji-flat/beach-with-umbrella?raw';
import earth from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import goalNet from '~icons/fluent-emoji-flat/goal-net?raw';
import iceHockey from '~icons/fluent-emoji-flat/ice-hockey?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import station from '~icons/fluent-emoji-flat/station?raw';
import ticket from '~icons/fluent-emoji-flat/ticket?raw';
import volleyball from '~icons/fluent-emoji-flat/volleyball?raw';
import { material, type ToneName, tone, white, world } from '../../../../art/drawing/palette';
import * as who from '../../../../art/figures/cast';
import type { FigureData } from '../../../../engine';
import {
  bricks,
  bunting,
  clouds,
  floor,
  hills,
  type Place,
  place,
  props,
  sky,
  skyline,
  specks,
} from '../../../../kits/screen/layers';
import type { Ride } from '../queues/coach';

/** Where a match has been played, who played it, and what takes the teams home. */
export interface Match {
  /**
   * Has to leave a clear strip for the vehicles: each ground here puts one floor at or just above
   * roadY and the next at fieldY.
   */
  place: Place;
  /** By kind, from 1 on: the players and their shirts. */
  teams: readonly (readonly [ReturnType<typeof who.pig.with>, ToneName])[];
  /**
   * Differs in every match, and suits its ground: a ferry on water, a snowcat on ice.
   */
  ride: Ride;
  /**
   * A tuple, so exactly two tones must be given; a third or a missing one fails the type check.
   */
  paints: readonly [ToneName, ToneName];
  /** The lines of the field. */
  chalk: string;
  /**
   * Three figures in each match, none of them also a player there, so nobody appears on the field
   * and beside it.
   */
  fans: readonly FigureData[];
}

/** The vehicles stand on a road of their own above the field. */
const [roadY, fieldY] = [-380, -222];

/**
 * The road strip is 158 units high, from -380 to -222; the beach starts its water 40 higher, at
 * -420, which makes 198. Within a match the four shirt tones differ, because they tell the teams
 * apart. Chalk is white except on the ice rink, where the pale field would swallow white lines, so
 * a blue is used. Layers run from sky to foreground, which is why the earth comes before the
 * moon's floors.
 */
export const matches: readonly Match[] = [
  {
    place: place(
      'stadium',
      sky('#5FBDF8', '#B5E8FF', '#FFF4D2'),
      skyline('#9CC6EE', white, roadY),
      floor(world.streetRoad, '#DDE6F5', roadY),
      floor(world.parkNear, '#F4F7FD', fieldY),
      bunting,
      props([soccerBall, -292, 590, 64], [goalNet, 286, 575, 120]),
    ),
    teams: [
      [who.pig, 'berry'],
      [who.panda, 'sky'],
      [who.tiger, 'sun'],
      [who.frog, 'grape'],
    ],
    ride: 'bus',
    paints: ['orange', 'teal'],
    chalk: white,
    fans: [who.boy, who.rabbit, who.girl],
  },
  {
    place: place(
      'ice rink',
      sky('#86B7EE', '#D6E9FF'),
      hills(-560, '#F4F9FF'),
      floor('#C4D6EE', white, roadY),
      floor('#B4DDF5', white, fieldY),
      specks(5, 0.7),
      props([iceHockey, -292, 580, 90], [snowman, 292, 570, 110]),
    ),
    teams: [
      [who.polarBear, 'berry'],
      [who.rabbit, 'navy'],
      [who.fox, 'leaf'],
      [who.koala, 'sun'],
    ],
    ride: 'snowcat',
    paints: ['berry', 'navy'],
    chalk: tone.sky.base,
    fans: [who.bear, who.mouse, who.hamster],
  },
  {
    place: place(
      'beach match',
      sky('#59C6F5', '#CFF3FF'),
      clouds,
      floor(material.water, material.waterHi, roadY - 40),
      floor('#F6D98E', '#FFF0C4', fieldY),
      props([volleyball, -292, 585, 76], [beachWithUmbrella, 292, 575, 120]),
    ),
    teams: [
      [who.cat, 'berry'],
      [who.dog, 'sky'],
      [who.cow, 'leaf'],
      [who.monkey, 'grape'],
    ],
    ride: 'ferry',
    paints: ['sky', 'sun'],
    chalk: white,
    fans: [who.frog, who.hen, who.girl],
  },
  {
    place: place(
      'underground',
      sky('#31417F', '#5A6FB5'),
      bricks(0.12, 100, 60),
      floor('#2D3252', '#8E97C4', roadY),
      floor('#C5CADF', tone.sun.base, fieldY),
      props([ticket, -292, 585, 84], [station, 292, 575, 100]),
    ),
    teams: [
      [who.lion, 'berry'],
      [who.wolf, 'sky'],
      [who.sheep, 'leaf'],
      [who.frog, 'orange'],
    ],
    ride: 'train',
    paints: ['leaf', 'berry'],
    chalk: white,
    fans: [who.oldWoman, who.boy, who.oldMan],
  },
  {
    place: place(
      'moon base',
      sky('#150D3C', '#43308A'),
      specks(4, 0.9),
      props([earth, 250, -560, 120]),
      floor('#6C639F', '#A79FD6', roadY),
      floor('#9089BF', '#D5D0F0', fieldY),
      props([rocket, 292, 570, 120]),
    ),
    teams: [
      [who.alien, 'berry'],
      [who.robot, 'sun'],
      [who.ogre, 'sky'],
      [who.pig, 'leaf'],
    ],
    ride: 'shuttle',
    paints: ['grape', 'orange'],
    chalk: white,
    fans: [who.skeleton, who.devil, who.goblin],
  },
];
