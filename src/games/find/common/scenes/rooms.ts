/*
 * Ties each room to its furniture and to the tags of its things, and turns a setting into either
 * markup or ledges. Both come from one flattened list, built anew for each call, so the furnishing
 * functions must give the same result for the same tones or things would no longer match the
 * picture. Markup stays in the plan's space, with y down and unmirrored, while ledges come out in
 * the level's space, with (0, 0) in the middle and y up.
 */
import { type ToneName, type Tones, tone } from '../../../../art/drawing/palette';
import { carpet, dunes, hedge, reef } from './foregrounds';
import type { Furniture, Ledge } from './furniture';
import { bathroom, bedroom, classroom, kitchen, living, market, toyShop, workshop } from './indoors';
import { beach, farm, forest, park, sea, street } from './outdoors';

interface Room {
  furnish(paint: Tones, accent: Tones): Furniture;
  /** Tags of the things that belong there. */
  stock: readonly string[];
  /** Tags that its furniture may be taken to have: no title asks for them there. */
  shows: readonly string[];
}

const room = (furnish: Room['furnish'], stock: string, shows = ''): Room => ({
  furnish,
  stock: stock.split(' '),
  shows: shows.split(' '),
});

/**
 * `satisfies` checks each entry but keeps the exact keys, from which RoomName is made; a plain
 * Record type would widen the names to string.
 */
export const rooms = {
  living: room(living, 'home electric toy music pet shoe books teapot hot-beverage red-apple banana tangerine cookie'),
  kitchen: room(kitchen, 'food drink kitchen cat mouse bucket broom potted-plant', 'electric'),
  bedroom: room(bedroom, 'clothes hat shoe toy ball home electric pet books backpack guitar'),
  classroom: room(
    classroom,
    'stationery books backpack abacus artist-palette microscope scissors music ball sport hat time trophy potted-plant',
  ),
  toyShop: room(toyShop, 'toy ball sport music hat electric wrapped-gift game-die time lollipop candy kick-scooter'),
  workshop: room(
    workshop,
    'tool toolbox magnet fire-extinguisher electric sport ball shoe time bicycle motor-scooter kick-scooter bucket broom luggage scissors gloves key rescue-workers-helmet wood jar pet',
  ),
  bathroom: room(
    bathroom,
    'wash clothes shoe hat toy bucket plunger roll-of-paper jar candle potted-plant basket umbrella cat time radio',
  ),
  market: room(market, 'food drink basket pet rooster'),
  park: room(park, 'park pet flower food drink ball kite balloon skateboard kick-scooter basket mushroom chipmunk owl'),
  farm: room(farm, 'farm pet fruit veg egg flower bucket basket wood kite balloon helicopter eagle'),
  forest: room(forest, 'forest flower wild pig goat horse rooster dove'),
  beach: room(
    beach,
    'shore boat dolphin spouting-whale seal ball fruit drink dessert bucket kite balloon airplane helicopter umbrella dog water-pistol camera womans-hat',
  ),
  sea: room(sea, 'sea turtle rock amphora'),
  street: room(
    street,
    'vehicle dessert bread croissant drink toy electric hat shoe music pet dove balloon skateboard kick-scooter luggage potted-plant',
  ),
} satisfies Record<string, Room>;

export type RoomName = keyof typeof rooms;

/**
 * Rooms without an entry get the carpet.
 */
const foregrounds: Partial<Record<RoomName, Room['furnish']>> = {
  park: hedge,
  farm: hedge,
  forest: hedge,
  street: hedge,
  beach: dunes,
  sea: reef,
};

/**
 * Having a foreground of its own marks a room as outdoors, save for the sea. An indoor room added
 * to that table would get stars at night.
 */
export const hasSky = (name: RoomName): boolean => name in foregrounds && name !== 'sea';

/** Wall and furniture; none is as tan as bread, wood and most animals are. */
const themes: readonly (readonly [ToneName, ToneName])[] = [
  ['sky', 'berry'],
  ['teal', 'grape'],
  ['pink', 'sky'],
  ['grape', 'teal'],
  ['leaf', 'sky'],
];
export const themeCount = themes.length;

/** A room as one level has it. */
export interface Setting {
  room: RoomName;
  /**
   * An index from 0 to themeCount - 1; beyond that there is no pair of tones to take apart, and
   * furnishing throws.
   */
  theme: number;
  /**
   * Mirroring swaps a ledge's ends as well as their signs, so left stays below right: 24 to 220 is
   * -351 to -155 in the level, and 155 to 351 when mirrored.
   */
  mirrored?: boolean;
  night?: boolean;
}

function partsOf({ room: name, theme }: Setting): (string | Ledge)[] {
  const [paint, accent] = themes[theme];
  // A part is a string, a ledge, known by its `kind`, or a list of further parts at any depth.
  const flat = (part: Furniture): (string | Ledge)[] =>
    typeof part === 'string' || 'kind' in part ? [part] : part.flatMap(flat);
  // The foreground is furnished last, in the same two tones, so its markup lies over the room's.
  return flat([rooms[name].furnish, foregrounds[name] ?? carpet].map((furnish) => furnish(tone[paint], tone[accent])));
}

/** The furniture on a screen of 750 × 1334, y down, not yet mirrored. */
export const markupOf = (setting: Setting): string =>
  partsOf(setting)
    .filter((part) => typeof part === 'string')
    .join('');

/** Where things can be, in the level's space. */
export const ledgesOf = (setting: Setting): Ledge[] =>
  partsOf(setting)
    .filter((part) => typeof part !== 'string')
    .map(({ left, right, y, ...rest }) => ({
      ...rest,
      left: setting.mirrored ? 375 - right : left - 375,
      right: setting.mirrored ? 375 - left : right - 375,
      y: 667 - y,
    }));
