/*
 * Collects sample pictures from the whole art folder into one flat list, each under a group and a
 * name. Every call of `list` below runs when the module loads and adds its entries to the same
 * array, which is exported at the end. The entries hold functions, so a picture is drawn only when
 * someone calls its entry. Most groups are either written out by hand or made by `each` from a
 * list of values, and many mix the two.
 */
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import dogFace from '~icons/fluent-emoji-flat/dog-face?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import type { Picture } from '../engine/picture';
import { glyph, glyphNames } from './drawing/glyphs';
import { kinds, type ToneName, tint, tone } from './drawing/palette';
import { area, drawing, polygon } from './drawing/shapes';
import { block, cardBack, joker, numberBlock, playingCard, suits, tray, trayLip, valueCard } from './panels/cards';
import { gameIcon, iconParts } from './panels/icons';
import { hudKey, key, roundKey } from './panels/keys';
import * as panels from './panels/panels';
import { honours, mahjongTile, tileBack, tileStone } from './panels/tiles';
import { groundPicture, landscape } from './scenery/beyond';
import { type Ground, grounds } from './scenery/seasons';
import { wallpaper } from './scenery/wallpaper';
import { world, worldNames } from './scenery/worlds';
import * as boards from './things/boards';
import * as containers from './things/containers';
import * as glass from './things/glass';
import * as goods from './things/goods';
import * as ground from './things/ground';
import * as houses from './things/houses';
import * as lines from './things/lines';
import * as metal from './things/metal';
import * as nature from './things/nature';
import { outlineNames, outlines } from './things/outlines';
import * as pipes from './things/pipes';
import * as power from './things/power';
import * as signs from './things/signs';
import * as tools from './things/tools';
import * as vehicles from './things/vehicles';
import * as wood from './things/wood';

/**
 * One sample: the group and name say where it stands, and each call of `picture` makes the picture
 * anew from the same arguments.
 */
export interface Entry {
  readonly group: string;
  readonly name: string;
  readonly picture: () => Picture;
}

/**
 * Filled by the calls of `list` below, in the order they stand; the export hands out this same
 * array as read-only.
 */
const entries: Entry[] = [];

/** Lists pictures of a group under what tells them apart. */
function list(group: string, pictures: Record<string, () => Picture>): void {
  // Object keys that are whole numbers come first and in rising order, whatever order they were
  // written in; other names keep their order.
  for (const [name, picture] of Object.entries(pictures)) entries.push({ group, name, picture });
}

/**
 * Names each picture after its value and puts off the drawing: `each([3], make)` gives `{ '3': ()
 * => make(3) }`. Two equal values would leave one entry, since they share a key.
 */
const each = <T extends string | number>(values: readonly T[], make: (value: T) => Picture) =>
  Object.fromEntries(values.map((v) => [String(v), () => make(v)]));

/**
 * `Object.keys` returns plain strings, so the cast brings back the names of the tones.
 */
const tones = Object.keys(tone) as ToneName[];
/**
 * Counts from 1, not 0: `upTo(3)` is [1, 2, 3].
 */
const upTo = (n: number) => Array.from({ length: n }, (_, i) => i + 1);

// The same worlds at the same size in three groups, so that only the seed differs between them.
for (const seed of [0, 1, 2])
  list(
    `worlds ${seed}`,
    each(worldNames, (name) => world(name, 750, 1334, seed)),
  );
list(
  'worlds wide',
  each(worldNames, (name) => world(name, 1000, 1500, 3)),
);
// `groundPicture` takes the country and the seed first and returns a function that takes the size,
// hence the two calls in a row.
list(
  'countries',
  each(Object.keys(grounds) as Ground[], (ground) => groundPicture(ground, 1)(750, 1624)),
);
list(
  'landscapes',
  each(['park', 'canyon', 'sea', 'shop', 'table'], (name) => landscape(name, 1)(750, 1624)),
);
// The names are the seeds, so these come out as 0, 3, 4, 6, 11, 16 and not in the order given
// here.
list(
  'wallpapers',
  each([0, 6, 11, 16, 4, 3], (seed) => wallpaper(seed, 750, 1334)),
);

// Starts with one key in each tone, all of one size; the named ones after them vary the state, the
// size or the kind of key.
list('keys', {
  ...each(tones, (t) => key(260, 106, t)),
  down: () => key(260, 106, 'sun', 'down'),
  off: () => key(260, 106, 'sun', 'off'),
  main: () => key(540, 176, 'sun'),
  tool: () => key(222, 108, 'paper', 'up', 40),
  video: () => key(460, 124, 'grape'),
  hud: () => hudKey(),
  'hud help': () => hudKey('sky'),
  'hud off': () => hudKey('paper', 'off'),
  round: () => roundKey(),
  'round down': () => roundKey('paper', 'down'),
  'round close': () => roundKey('berry'),
});
list(
  'glyphs',
  each(glyphNames, (name) => glyph(name, 64)),
);
list('panels', {
  window: () => panels.windowFrame(622, 460),
  'window with tabs': () => panels.windowFrame(702, 500, { paperTop: 224, tabs: true }),
  plaque: () => panels.plaque(458, 112),
  counter: () => panels.counter(),
  row: () => panels.listRow(),
  tile: () => panels.pictureTile(223, 220, tint.leaf),
  tab: () => panels.tab(false),
  'chosen tab': () => panels.tab(true),
  ribbon: () => panels.ribbon(),
  'ribbon of a loss': () => panels.ribbon(430, 'sky'),
  'gold stand': () => panels.goldStand(),
  toast: () => panels.toast(),
  'bar track': () => panels.barTrack(),
  'bar fill': () => panels.barFill(180),
  'stage reached': () => panels.stageDisc(true),
  'stage ahead': () => panels.stageDisc(false),
  flag: () => panels.cornerFlag(),
  on: () => panels.toggle(true),
  off: () => panels.toggle(false),
  input: () => panels.inputField(400),
  bubble: () => panels.bubble(300, 110),
  victory: () => panels.resultBanner(true),
  'stage won': () => panels.stageBanner(),
  defeat: () => panels.resultBanner(false),
  ...Object.fromEntries(upTo(11).map((n) => [`rank ${n}`, () => panels.rankPlaque(n)])),
});
// The faces are imported as raw markup and handed to the house as text, together with a name for
// each.
list('nature', {
  'house cat': () => houses.house('cat', catFace, 'orange'),
  'house pig': () => houses.house('pig', pigFace, 'berry'),
  'house dog, open': () => houses.house('dog', dogFace, 'sky', true),
  cloud: nature.cloud,
  flower: () => nature.flower(),
  rock: () => nature.rock(),
  pond: () => nature.pond(),
});
/**
 * The corners of a rectangle in order around it, from the top left: `slab(396, 150)` gives (0, 0),
 * (396, 0), (396, 150), (0, 150). With `as const` each corner stays a pair instead of becoming a
 * list of any length.
 */
const slab = (w: number, h: number) =>
  [
    [0, 0],
    [w, 0],
    [w, h],
    [0, h],
  ] as const;
list('ground', {
  ...each(Object.keys(ground.grounds) as ground.GroundKind[], (kind) => ground.ground(slab(396, 150), kind)),
  // Six corners with a step: the top is 280 wide, and from y = 130 down the body stands out 24
  // further to the right.
  cliff: () =>
    ground.ground(
      [
        [0, 0],
        [280, 0],
        [280, 130],
        [304, 130],
        [304, 400],
        [0, 400],
      ],
      'soil',
    ),
  // The top edge climbs from y = 100 at the left to y = 0 at x = 240 and is level from there on,
  // so one outline shows both a slanted and a flat edge.
  slope: () =>
    ground.ground(
      [
        [0, 100],
        [240, 0],
        [420, 0],
        [420, 240],
        [0, 240],
      ],
      'soil',
    ),
  grass: () => ground.grassTop(396),
});
list('wood and metal', {
  plank: () => wood.plank(220),
  'thin plank': () => wood.plank(380, 30),
  shelf: () => wood.shelf(400),
  crate: () => wood.crate(),
  fulcrum: () => wood.fulcrum(),
  stake: () => wood.stake(),
  ladder: () => wood.ladder(220),
  cork: () => wood.cork(),
  screw: () => metal.screw(),
  ...each(['berry', 'sun', 'leaf', 'sky'] as const, (t) => metal.screw(t)),
  'lifted screw': () => metal.screw('pink', 52, true),
  nut: () => metal.nut('leaf'),
  nail: () => metal.nail(),
  pin: () => metal.pin(),
  ring: () => metal.ring(),
  gear: () => metal.wheel(),
  knob: () => metal.knob(),
});
/**
 * One path for all the line looks, so that they can be compared. Its points keep at least 20 away
 * from the edges of the 300 × 150 given with them, which leaves room for the thickness of a
 * stroke.
 */
const wavy = [
  [20, 30],
  [90, 120],
  [190, 130],
  [280, 40],
] as const;
list('lines', {
  rope: () => lines.strokes('rope', wavy, lines.ropeLook(), 300, 150),
  'red rope': () => lines.strokes('red rope', wavy, lines.ropeLook('berry'), 300, 150),
  way: () => lines.strokes('way', wavy, lines.wayLook('sun'), 300, 150),
  cable: () => lines.strokes('cable', wavy, lines.cableLook('navy'), 300, 150),
  wall: () => lines.strokes('wall', wavy, lines.wallLook(), 300, 150),
});
const vesselShapes = Object.keys(glass.vessels) as glass.VesselShape[];
// Every shape of vessel gets the same three layers, whose parts add up to 0.8, so none is filled
// with a whole 1.
list('glass', {
  ...each(vesselShapes, (shape) =>
    glass.fullVessel(shape, [
      ['berry', 0.25],
      ['sky', 0.25],
      ['sun', 0.3],
    ]),
  ),
  back: () => glass.vesselBack(),
  front: () => glass.vesselFront(),
});
// Kinds are asked for by their place in the list, so the entries are named 0, 1, 2 and so on. A
// kind added to the palette shows up here and in the next three groups by itself.
list('kinds', {
  ...each(
    kinds.map((_, i) => i),
    (kind) => signs.ball(kind),
  ),
});
list(
  'gems',
  each(
    kinds.map((_, i) => i),
    (kind) => signs.gem(kind),
  ),
);
list(
  'coins',
  each(
    kinds.map((_, i) => i),
    (kind) => signs.coinDisc(kind),
  ),
);
list(
  'kind blocks',
  each(
    kinds.map((_, i) => i),
    (kind) => signs.kindBlock(kind),
  ),
);
list('numbers', {
  ...each([...upTo(10), 19], (n) => valueCard(n)),
  held: () => valueCard(3, 118, 90, 'held'),
  next: () => valueCard(4, 118, 90, 'next'),
  off: () => valueCard(5, 118, 90, 'off'),
  block: () => numberBlock(5),
  'block with rim': () => numberBlock(14),
  'block in a tone': () => block('teal'),
  tray: () => tray(),
  'tray lip': () => trayLip(),
  'ready tray': () => tray('next'),
  'shut tray': () => tray('shut'),
  'tray for a video': () => tray('video'),
});
// The first two suits show all 13 cards; any later suit shows only 1 and 10 to 13, five cards.
list('playing cards', {
  ...Object.fromEntries(
    suits.flatMap((suit, i) =>
      upTo(13)
        .filter((n) => i < 2 || n === 1 || n > 9)
        .map((n) => [`${suit} ${n}`, () => playingCard(suit, n)]),
    ),
  ),
  'big joker': () => joker(true),
  'small joker': () => joker(false),
  back: () => cardBack(),
  chosen: () => playingCard('hearts', 7, 120, 'next'),
});
// Three suits with nine numbers make 27 faces. The text, such as `dots 5`, is both the name of the
// entry and what the tile is asked for.
list('tiles', {
  ...each(
    ['bamboo', 'dots', 'characters'].flatMap((suit) => upTo(9).map((n) => `${suit} ${n}`)),
    (face) => mahjongTile(face),
  ),
  ...each([...honours, 'flower', 'digit 1', 'digit 4', 'digit 9'], (face) => mahjongTile(face)),
  tilted: () => mahjongTile('dots 5', 100, 'tilted'),
  covered: () => mahjongTile('dots 6', 100, 'covered'),
  selected: () => mahjongTile('bamboo 3', 100, 'selected'),
  back: () => tileBack(),
  stone: () => tileStone(),
});
// The slots and hexes carry a prefix because their names share one object with the cells: without
// it, the hexes `free` and `marked` would replace the cells of those names.
list('boards', {
  ...each(['paper', 'wood', 'table', 'sky', 'meadow'] as const, (look) => boards.panel(300, 240, look)),
  ...each(['free', 'marked', 'goal', 'hole', 'wrong'] as const, (state) => boards.cell(state)),
  ...Object.fromEntries((['open', 'next', 'locked', 'video'] as const).map((s) => [`slot ${s}`, () => boards.slot(s)])),
  'dark slot': () => boards.slot('video', 92, 100, true),
  ...Object.fromEntries(
    (['free', 'marked', 'edge', 'stone'] as const).map((s) => [`hex ${s}`, () => boards.hexCell(s)]),
  ),
  'shaped panel': () =>
    boards.shapedPanel(
      [
        [0, 0],
        [0, 1],
        [1, 1],
        [2, 1],
      ],
      84,
      'table',
    ),
  // The pairs are places on a grid, not pixels. These four make a bent piece; those of the square
  // piece fill a block of 2 × 2.
  piece: () =>
    boards.piece(
      [
        [0, 0],
        [0, 1],
        [1, 1],
        [2, 1],
      ],
      'grape',
    ),
  'square piece': () =>
    boards.piece(
      [
        [0, 0],
        [1, 0],
        [0, 1],
        [1, 1],
      ],
      'sun',
    ),
  slider: () => boards.slider(1, 2, 'berry'),
});

list('vehicles', {
  ...each(['berry', 'sun', 'leaf', 'sky', 'grape'] as const, (t) => vehicles.topCar(t)),
  'long car': () => vehicles.topCar('orange', 260),
  cone: () => vehicles.cone(),
  road: () => vehicles.road(300),
});
list('goods', {
  macaron: () => goods.macaron(7),
  wool: () => goods.wool(4),
  trunk: () => goods.trunk(5),
  balloon: () => goods.balloon(0),
  'covered balloon': () => goods.balloon(0, true),
  band: () => goods.snapBand(3),
  'rolled band': () => goods.snapBand(3, true),
  bag: () => goods.blindBag(6),
  'opened bag': () => goods.blindBag(6, true),
  ...Object.fromEntries(upTo(27).map((n) => [`juice ${n}`, () => goods.juice(n)])),
});
list('power and pipes', {
  battery: () => power.battery(),
  'dark bulb': () => power.bulb(false),
  'lit bulb': () => power.bulb(true),
  pipe: () => pipes.pipe('straight', 0.5),
  bend: () => pipes.pipe('bend', 1),
  tee: () => pipes.pipe('tee'),
  'pipe end': () => pipes.pipe('end'),
});
// Back and front are separate pictures, so that something can be drawn between them.
list('containers', {
  'bin back': () => containers.bin(180, 110, 'back'),
  bin: () => containers.bin(),
  'red bin': () => containers.bin(180, 110, 'front', 'berry'),
  'pot back': () => containers.pot('berry', 190, 'back'),
  pot: () => containers.pot(),
});
list('tools', {
  ...each(['whole', 'cracked', 'golden', 'broken'] as const, (state) => tools.knife(state)),
  gate: () => tools.gate(),
  'bad gate': () => tools.gate(false),
  arrow: () => tools.arrow(),
  door: () => tools.door(),
  'open door': () => tools.door(true),
  portal: () => tools.portal(),
  ...Object.fromEntries(
    (['brick', 'stone', 'crate', 'hedge'] as const).map((look) => [`${look} wall`, () => tools.wall(look)]),
  ),
});
// The outlines lie around (0, 0), so the frame starts at -104 and is 208 wide and high. The
// outline's name is part of the drawing's name, which keeps each one distinct.
list(
  'outlines',
  each(outlineNames, (name) =>
    drawing(`outline ${name}`, [-104, -104, 208, 208], () => area(polygon(outlines[name]), tone.teal.base)),
  ),
);
// Each part is shown with the same `sky`, so the entries differ in nothing but the part.
list(
  'icon parts',
  each(iconParts, (part) => gameIcon(['sky', part])),
);

/** Every picture function of the collection with arguments that show what it can do. */
export const catalogue: readonly Entry[] = entries;
