/*
 * Builds the backgrounds that the themes are set in, each from a list of layers that starts with a
 * sky and goes on to the ground and what stands or hangs in front. They are made once, when the
 * module loads, and looks.ts uses these same objects as keys to find the guests of a place. So
 * they must stay shared constants: one built anew for each level would look alike but find no
 * guests.
 */
import books from '~icons/fluent-emoji-flat/books?raw';
import globe from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import { material, tone, white, world } from '../../../art/drawing/palette';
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
} from '../../../kits/screen/layers';

/**
 * Puts the game's name in front, to keep these names apart from those of other games. The layer
 * type is read off the parameters of place, so it follows any change there.
 */
const at = (name: string, ...layers: Parameters<typeof place>[1][]) => place(`chuanchuanSort ${name}`, ...layers);
/**
 * One sky for the pond, the garden and the station, so a change here shows in all three.
 */
const day = sky('#5FBDF8', '#B5E8FF', '#FFF4D2');
const grass = floor(world.parkNear, world.parkNearHi);
const pavement = floor(world.streetRoad, '#DDE6F5');

export const nightStall = at(
  'night stall',
  sky('#241743', '#5B3A9C', '#E0738C'),
  specks(3, 0.6),
  skyline('#3A2870', tone.sun.hi),
  planks,
  awning('berry'),
);
export const fair = at(
  'fair',
  sky('#8CCBF4', '#E3F4FF'),
  specks(7, 0.7),
  hills(200, '#CFE6F7'),
  floor('#F4FAFF', white),
  lanterns,
);
export const newYear = at('new year', sky('#B01F45', '#F0605E'), specks(5, 0.3), bricks(0.08), planks, lanterns);
export const jeweller = at(
  'jeweller',
  sky('#28378A', '#6F7FE0'),
  beams(-900, 0.08),
  chequers('#B9C2F5'),
  curtains('berry'),
);
export const craftRoom = at('craft room', sky('#8FE3D2', '#E3FAF3'), stripes(white, 0.25, 84), planks, bunting);
export const confectioner = at(
  'confectioner',
  sky('#FFB9D5', '#FFE9DC'),
  bricks(0.3),
  chequers('#E9C9A0'),
  awning('cocoa'),
);
/**
 * The only place with two floors: the water, moved by its third argument, and then the shared
 * grass, which keeps the default.
 */
export const pond = at(
  'pond',
  day,
  clouds,
  hills(-260, world.parkFar),
  floor(material.water, material.waterHi, -120),
  grass,
  canopy(tone.teal.lip, tone.teal.base),
  props([lotus, -300, 530, 84], [lotus, 300, 540, 70]),
);
export const diner = at('diner', sky('#FFD98A', '#FFF1CE'), bricks(0.4, 110, 110), chequers('#F5B9AE'), lanterns);
export const garden = at(
  'garden',
  day,
  clouds,
  hills(120, world.parkFar),
  fence(470),
  grass,
  canopy(tone.pink.base, tone.pink.hi),
);
export const kiosk = at('kiosk', sky('#6FD6F7', '#E3FAF3'), clouds, floor('#FBE3A6', '#FFF3CF'), awning('orange'));
export const classroom = at(
  'classroom',
  sky('#A9DDA0', '#EAF8DC'),
  stripes(white, 0.22),
  planks,
  bunting,
  props([books, -298, 536, 90], [globe, 298, 536, 84]),
);
export const station = at('station', day, clouds, skyline('#9CC6EE', white), pavement, awning('sky'));
export const grocer = at(
  'grocer',
  sky('#D9A06A', '#F3D3A6'),
  stripes(material.woodLip, 0.14, 60),
  planks,
  awning('leaf'),
);
export const lookout = at(
  'lookout',
  sky('#FFB98C', '#FFF3D6'),
  clouds,
  hills(60, '#F7BFA6'),
  fence(470),
  grass,
  bunting,
);
