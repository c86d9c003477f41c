/*
 * Describes the looks of the pipe levels: who waits, in front of which house, and how a wish that
 * comes true is shown. Small pictures are drawn here as SVG or taken from emoji, and `whole` makes
 * figures of them; `turning` adds a win motion that swaps the picture. `places` holds the houses,
 * and `theme` joins one of them by its key to a list of figures. The resulting `themes` record has
 * one entry for each `ThemeName`.
 */
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import seedling from '~icons/fluent-emoji-flat/seedling?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { material, tone, white } from '../../../../art/drawing/palette';
import { area, disc, line, oval, rect } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import type { CastFigure } from '../../../../art/figures/build/castFigure';
import { whole } from '../../../../art/figures/build/whole';
import * as cast from '../../../../art/figures/cast';
import { cheer, onWheels } from '../../../../art/figures/motions';
import type { WorldName } from '../../../../art/scenery/worlds';
import type { House } from './art';
import type { ThemeName } from './needs';

/**
 * Shapes are painted in the order given, so a later one covers an earlier one. All coordinates lie
 * in a 32 by 32 box.
 */
const small = (...shapes: string[]) => `<svg viewBox="0 0 32 32">${shapes.join('')}</svg>`;

/**
 * The arm comes first so that the body is painted over its foot; the wheels come last because they
 * lie on the dark track.
 */
const excavator = whole(
  'pipes excavator',
  small(
    line('M15 19L22 7L28 14', tone.orange.base, 2.8),
    area('M26 13H31Q32 21 24 21Q28 17 26 13z', tone.grey.deep),
    rect(1, 17, 18, 7, 2, tone.sun.lip),
    rect(5, 8, 11, 14, 2.5, tone.sun.base),
    rect(8, 10.4, 6, 6, 1.2, tone.sky.hi),
    rect(1, 23.4, 21, 6.6, 3.3, tone.grey.deep),
    ...[4.6, 9.2, 13.8, 18.4].map((x) => disc(x, 26.7, 1.7, tone.grey.hi)),
  ),
  { top: 5, kind: onWheels },
);

/** Becomes something else when its wish has come true. */
function turning(name: string, from: string, into: string): CastFigure {
  // Made once, outside the pose, so that the motion reuses one picture instead of building it at
  // each step.
  const picture = emoji(`pipes ${name} after`, into, 100);
  // Runs the usual cheer and then sets the body's picture, so the new picture stands whatever the
  // cheer did to that part before.
  const pose: typeof cheer.pose = (t, part) => {
    cheer.pose(t, part);
    part('body').picture = picture;
  };
  // Borrows the length of the cheer as well, because the pose is driven by the cheer's own timing.
  return whole(`pipes ${name}`, from, { motions: { shengli: { seconds: cheer.seconds, pose } } });
}
const mound = turning(
  'mound',
  small(
    area('M1 30Q3 21 8 18Q10 8 17 8Q24 9 25 18Q30 22 31 30z', material.soilLow),
    area('M5 25Q7 20 10 19Q12 10 17 10Q22 11 22 19Q15 26 5 25z', material.soil),
    oval(12, 26, 2, 1.3, material.soilHi),
    oval(24, 25, 1.6, 1.1, material.soilLip),
    area('M18 13l2.6 2l-2.6 3.4l-2.6-3.4z', tone.sky.hi),
    disc(21.6, 12.4, 0.9, white),
  ),
  gemStone,
);
/**
 * All three start as the same seedling and differ only in what they become. The keys serve as
 * names, giving 'pipes tulip', 'pipes sunflower' and 'pipes cherryBlossom' in this order.
 */
const flowers = Object.entries({ tulip, sunflower, cherryBlossom }).map(([name, raw]) => turning(name, seedling, raw));

interface Place extends House {
  world: WorldName;
}
/**
 * Stays a pair of two colours; without `as const` it would widen to an array of any length.
 */
const grass = [material.grassHi, material.grass] as const;
/**
 * `satisfies` checks each entry against `Place` but keeps the exact keys, and `theme` accepts only
 * those keys.
 */
const places = {
  farm: { world: 'park', pattern: 'planks', wall: '#FBE3B8', joint: '#F0CF98', frame: tone.berry, floor: grass },
  garden: { world: 'park', pattern: 'tiles', wall: '#DDF7D6', joint: '#C3EBBE', frame: tone.pink, floor: grass },
  site: {
    world: 'canyon',
    pattern: 'bricks',
    wall: '#FFE8D2',
    joint: '#F7D0B2',
    frame: tone.orange,
    floor: [material.soilHi, material.soil],
  },
  bath: {
    world: 'room',
    pattern: 'tiles',
    wall: '#D9F3FF',
    joint: '#BCE4F8',
    frame: tone.sky,
    floor: [material.woodHi, material.wood],
  },
  beach: {
    world: 'sea',
    pattern: 'planks',
    wall: '#FFF6DA',
    joint: '#F3E2B4',
    frame: tone.teal,
    floor: ['#FFEDB5', '#F6D384'],
  },
  town: {
    world: 'street',
    pattern: 'bricks',
    wall: '#FFE1E2',
    joint: '#F8C8CE',
    frame: tone.navy,
    floor: ['#DDE6F5', '#9AA2C2'],
  },
  space: {
    world: 'night',
    pattern: 'plates',
    wall: '#DAD6F7',
    joint: '#C0BAEB',
    frame: tone.grape,
    floor: ['#B7A6EC', '#7C66C8'],
  },
  pole: {
    world: 'night',
    pattern: 'bricks',
    wall: '#E3F3FF',
    joint: '#C6E1F7',
    frame: tone.sky,
    floor: [white, '#CFE6F8'],
  },
} satisfies Record<string, Place>;

export interface Theme {
  place: Place;
  /** Who waits, from left to right and round again. */
  figures: readonly CastFigure[];
  /** In drawn levels they stand in no tub: they take off, or show what they have become. */
  ending?: 'flies' | 'stays';
}

/**
 * Themes share the place object itself: cows, horses and tractors all stand at the one `farm`, so
 * a change there shows in all three.
 */
const theme = (place: keyof typeof places, figures: CastFigure[], ending?: Theme['ending']): Theme => ({
  place: places[place],
  figures,
  ending,
});

/**
 * A missing or misspelt theme name fails to compile. The two themes built with `turning`, flowers
 * and mounds, are also the two that end with 'stays'.
 */
export const themes: Record<ThemeName, Theme> = {
  frogs: theme('garden', [cast.frog]),
  cows: theme('farm', [cast.cow]),
  flowers: theme('garden', flowers, 'stays'),
  excavators: theme('site', [excavator]),
  pigs: theme('bath', [cast.pig]),
  penguins: theme('pole', [cast.penguin]),
  rockets: theme('space', [cast.rocket], 'flies'),
  mounds: theme('site', [mound], 'stays'),
  dragons: theme('beach', [cast.dragon]),
  horses: theme('farm', [cast.horse]),
  astronauts: theme('space', [cast.astronaut]),
  firemen: theme('town', [cast.fireman]),
  ducks: theme('bath', [cast.duck]),
  robots: theme('town', [cast.robot]),
  fish: theme('beach', [cast.fish, cast.tropicalFish, cast.blowfish]),
  bears: theme('pole', [cast.polarBear]),
  tractors: theme('farm', [cast.tractor]),
  pandas: theme('garden', [cast.panda]),
  monkeys: theme('bath', [cast.monkey]),
  elephants: theme('site', [cast.elephant]),
  helicopters: theme('town', [cast.helicopter], 'flies'),
  rabbits: theme('pole', [cast.rabbit]),
  whales: theme('beach', [cast.whale, cast.dolphin]),
  pets: theme('town', [cast.cat, cast.dog]),
};
