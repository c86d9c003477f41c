/*
 * Holds the backgrounds of classSort, a list of places for each group, and picks one by the level.
 * A place is a name with its layers, starting with the sky or wall and going on to hills, floor
 * and props. The emoji are imported as raw SVG text and handed to the layers that show them. All
 * places are built once, when the module loads, so levels with the same place share one object.
 * The themes in art.ts ask placeOf for theirs, under the same group names that groups.ts uses.
 */
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import crescentMoon from '~icons/fluent-emoji-flat/crescent-moon?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import firTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import ferrisWheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import firecracker from '~icons/fluent-emoji-flat/firecracker?raw';
import fountain from '~icons/fluent-emoji-flat/fountain?raw';
import fullMoon from '~icons/fluent-emoji-flat/full-moon?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import pick from '~icons/fluent-emoji-flat/pick?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import redEnvelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import satellite from '~icons/fluent-emoji-flat/satellite-antenna?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import spiralShell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import { material, type ToneName, tone, white, world } from '../../../art/drawing/palette';
import {
  awning,
  beams,
  bricks,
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
  skyline,
  specks,
  stripes,
} from '../../../kits/screen/layers';

/**
 * The rooms for the beads differ in the colours of curtain and wall, while stripes, planks and the
 * plant stay the same. The curtain's colour is also what tells their names apart, so a further
 * doorway needs a colour that is not taken yet. The wall colours go to the sky layer as they come,
 * in the order given; the doorways here pass two each.
 */
const doorway = (colour: ToneName, ...wall: string[]) =>
  place(
    `doorway ${colour}`,
    sky(...wall),
    stripes(white, 0.14, 76),
    planks,
    curtains(colour),
    props([pottedPlant, -304, 520, 110]),
  );

/** Where each group is sorted; every second level is somewhere else. */
const places = {
  gems: [
    place(
      'mine',
      sky('#241A52', '#433087', '#2E2166'),
      beams(-800, 0.04),
      specks(4, 0.35),
      hills(240, '#2B1F5E', 260),
      floor('#5C4A92', '#8370BD'),
      canopy('#3A2B78', '#1B1340', gemStone),
      props([pick, -300, 530, 90], [rock, 300, 540, 96]),
    ),
    place(
      'sea cave',
      sky('#0B3F66', '#14779A', '#0E5A80'),
      beams(-800, 0.07),
      specks(6, 0.3),
      hills(220, '#0C4C70', 300),
      floor('#D9BE8A', '#F0DCB0'),
      canopy('#0F5578', '#07304E'),
      props([coral, -300, 526, 100], [spiralShell, 300, 540, 84]),
    ),
    place(
      'treasury',
      sky('#5B1F4F', '#96386F', '#6E2860'),
      bricks(0.07),
      beams(-700, 0.06),
      floor('#7A3C68', tone.sun.base),
      curtains('grape'),
      props([crown, -300, 536, 92], [gemStone, 300, 540, 80]),
    ),
  ],
  birds: [
    place(
      'dusk',
      sky('#3B3A96', '#A86FC4', '#FFB98C'),
      specks(3, 0.6),
      props([crescentMoon, 250, -470, 90]),
      skyline('#7A5CB0', tone.sun.hi),
      floor('#5D628A', '#9CA3C6'),
    ),
    place(
      'harbour',
      sky('#2A4E9A', '#6C8FD6', '#FFC9A3'),
      specks(3, 0.5),
      hills(60, '#4D6DB0', 380),
      floor('#2F74B5', '#8CC4EA', 190),
      props([sailboat, -250, 190, 170], [sailboat, 230, 214, 120]),
      floor('#8A6A55', '#C09A78'),
      props([anchor, -300, 536, 84]),
    ),
    place(
      'evening park',
      sky('#23608F', '#5FB0B8', '#FBE3A6'),
      specks(3, 0.4),
      hills(130, '#3C8F7E'),
      props([tree, -300, 330, 250], [tree, 310, 350, 210]),
      fence(470),
      floor('#3F8F62', '#6CBF86'),
      props([fountain, 298, 536, 96]),
    ),
    place(
      'roof',
      sky('#1A1B55', '#3E3F9E', '#7C62C4'),
      specks(4, 0.7),
      props([fullMoon, -250, -440, 120]),
      skyline('#2F2F78', tone.sun.hi, 560),
      floor('#9A4E5C', '#D07E82'),
      props([satellite, 298, 526, 96]),
    ),
    place(
      'first snow',
      sky('#38498F', '#8AA0DC', '#E8DDF5'),
      specks(6, 0.6),
      hills(140, '#B7C6EC'),
      props([firTree, -300, 340, 230], [firTree, 312, 360, 190]),
      floor('#DCE6FA', white),
      props([snowman, -300, 530, 96]),
    ),
  ],
  fruit: [
    place(
      'pergola',
      sky('#7CCBF8', '#D6F3FF', '#FFF4D2'),
      clouds,
      hills(160, world.parkFar),
      fence(470),
      floor(world.parkNear, world.parkNearHi),
      canopy(tone.leaf.lip, tone.leaf.base, cherryBlossom),
      props([basket, 298, 540, 96]),
    ),
    place(
      'fruit market',
      sky('#FFD98A', '#FFF1CE'),
      bricks(0.35, 110, 110),
      chequers('#F5B9AE'),
      awning('leaf'),
      props([basket, -300, 536, 96]),
    ),
    place(
      'farm',
      sky('#FFB27C', '#FFE9C4'),
      clouds,
      hills(140, '#E9B45E'),
      fence(470),
      floor('#C98F4E', '#E9BE82'),
      props([sunflower, -300, 500, 130], [sunflower, 304, 510, 110]),
    ),
  ],
  beads: [
    doorway('teal', '#2F8F9D', '#7FD3CB'),
    doorway('pink', '#9A6BD6', '#E3B9F0'),
    doorway('orange', '#C9574F', '#FFC48F'),
    doorway('leaf', '#4E7FC9', '#B6DDF5'),
  ],
  coins: [
    place(
      'hall',
      sky('#A5122F', '#E4453C', '#F7833E'),
      beams(0, 0.07),
      specks(5, 0.3),
      floor('#8E1B2D', tone.sun.base),
      lanterns,
      props([firecracker, -302, 536, 90], [redEnvelope, 302, 536, 90]),
    ),
    place(
      'temple fair',
      sky('#2B1C66', '#7A2F8F', '#F0605E'),
      specks(5, 0.6),
      props([ferrisWheel, 220, 300, 330]),
      floor(material.wood, material.woodHi),
      lanterns,
      props([firecracker, 302, 536, 90]),
    ),
  ],
} satisfies Record<string, readonly Place[]>;

/**
 * The level is counted through the whole game, not from the start of the group's run, so a run
 * need not begin with the first place of its list. Birds start at level 6, where floor(6 / 2) = 3
 * gives the roof; the dusk comes at levels 10 and 11. The group's type is taken from the keys of
 * places, so a group without places of its own doesn't compile.
 */
export function placeOf(group: keyof typeof places, level: number): Place {
  const own = places[group];
  // Halving keeps two neighbouring levels in one place, an even one and the odd one after it, and
  // the remainder starts the list again at its end. With three places for gems, level 1 gives 0
  // for the mine, levels 2 and 3 give 1 for the sea cave, and 4 and 5 give 2 for the treasury. The
  // list must not be empty, as the remainder by zero would name no place.
  return own[Math.floor(level / 2) % own.length];
}
