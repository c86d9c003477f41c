/*
 * Draws the pictures on the panel's tiles as SVG text, put together from emoji, cut letters and
 * simple shapes. Each entry of tileArt is a function made by art, which lays a floor colour, adds
 * the inner drawing and clips both to a rounded rectangle; the inner text is built only when that
 * function is called. Small helpers make the parts that recur, such as ground, halved things,
 * cards and blocks. Coordinates run from the upper left with y down, and whatever comes later in
 * the text covers what came before.
 */
import abacus from '~icons/fluent-emoji-flat/abacus?raw';
import alien from '~icons/fluent-emoji-flat/alien?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import couchAndLamp from '~icons/fluent-emoji-flat/couch-and-lamp?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import glowingStar from '~icons/fluent-emoji-flat/glowing-star?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import jackOLantern from '~icons/fluent-emoji-flat/jack-o-lantern?raw';
import kitchenKnife from '~icons/fluent-emoji-flat/kitchen-knife?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import magnifyingGlass from '~icons/fluent-emoji-flat/magnifying-glass-tilted-left?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import puzzlePiece from '~icons/fluent-emoji-flat/puzzle-piece?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import shoppingBags from '~icons/fluent-emoji-flat/shopping-bags?raw';
import shoppingCart from '~icons/fluent-emoji-flat/shopping-cart?raw';
import calendar from '~icons/fluent-emoji-flat/spiral-calendar?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { cutLetter } from '../../art/drawing/letters';
import { type ToneName, tint, tone, white } from '../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, rays, rect } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';

/** Sizes of the pictures on the panel's tiles: one column wide, or two. */
export const tilePicture = { narrow: 199, wide: 438, height: 140 } as const;

/** What is drawn counts from a corner 12 outside of the picture, as on the tile itself. */
const art = (name: string, floor: string, inner: () => string, wide = false) => {
  // The visible part runs from 12 to 211 across for a narrow picture, from 12 to 450 for a wide
  // one, and from 12 to 152 down. The choice here must agree with the wide flag of the tile in
  // panelTiles, because the tile takes its own width from that flag and not from the picture.
  const width = wide ? tilePicture.wide : tilePicture.narrow;
  const { height } = tilePicture;
  return () =>
    drawing(
      `panel ${name}`,
      [12, 12, width, height],
      () => clipped('tile', rect(12, 12, width, height, 24, white), rect(12, 12, width, height, 0, floor) + inner()),
      0,
    );
};

/** A picture of the set by its upper left corner. */
const put = (raw: string, x: number, y: number, size: number) => placed(raw, x + size / 2, y + size / 2, size);
/**
 * Reaches from y 122 to 162 and across 462, more than any picture shows. The clip in art trims it,
 * so one strip serves both widths and leaves no gap at the edges.
 */
const ground = (colour: string) => rect(0, 122, 462, 40, 0, colour);

/** Cut in two along a slant, the right half shifted by (x, y). */
const halves = (inner: string, x: number, y: number) =>
  clipped('half-l', area('M-80-80H8L-8 80H-80z', white), inner) +
  at(x, y, clipped('half-r', area('M80-80H12L-4 80H80z', white), inner));

/**
 * A halved thing with a pause sign over its lower right. The right half moves 8 aside and by shift
 * up or down: -16 lifts it, 16 drops it. The bars at 169 and 183 lie 7 to either side of the
 * disc's middle at 176, so they have to move along with the disc.
 */
const stopped = (raw: string, y: number, shift: number) =>
  at(88, y, halves(placed(raw, 0, 0, 100), 8, shift), 1.12) +
  disc(176, 116, 26, white) +
  line('M169 107v18M183 107v18', tone.grape.base, 8);

/**
 * Drawn around its own middle, so that scale and angle turn it in place before it lands at (x, y).
 */
const card = (digit: string, name: ToneName, x: number, y: number, scale: number, angle = 0) => {
  const t = tone[name];
  // The darker lip reaches down to 54 and the face over it only to 48, which leaves an edge of 6
  // showing below. The lip has to come first, or it would cover the face.
  const body = rect(-40, -46, 80, 100, 16, t.lip) + rect(-40, -50, 80, 98, 16, lit(t));
  return at(x, y, light(t) + body + cutLetter(digit, 0, 0, 58, t.deep), scale, angle);
};

/** A block of the game of monsters that merge. */
const block = (raw: string, name: ToneName, x: number) => {
  // Has the same lip and face as a card, with a white field inside that leaves a rim of 7 on all
  // four sides for the tone to show.
  const t = tone[name];
  const body =
    rect(-40, -46, 80, 100, 16, t.lip) + rect(-40, -50, 80, 98, 16, lit(t)) + rect(-33, -43, 66, 84, 10, white);
  // At a scale of 0.76 the 80 wide block takes about 61, so the steps of 60 between the three
  // blocks (52, 112, 172) make them just touch.
  return at(x, 90, light(t) + body + placed(raw, 0, -1, 60), 0.76);
};

/**
 * The first disc lies 5 lower and shows as a lip under the second, so their order matters. The
 * digit is centred on the upper disc.
 */
const stop = (digit: string, x: number, y: number, name: ToneName) =>
  disc(x, y + 5, 24, tone[name].lip) + disc(x, y, 24, tone[name].base) + cutLetter(digit, x, y, 32, tone[name].deep);

/** The pictures of the panel's tiles. */
export const tileArt = {
  livingRoom: art(
    'living room',
    tint.mint,
    () =>
      ground('#8FDCC8') +
      put(catFace, 91, 33, 78) +
      put(couchAndLamp, 150, 10, 142) +
      put(pigFace, 297, 49, 74) +
      put(pottedPlant, 342, 28, 116) +
      put(magnifyingGlass, 26, 40, 92),
    true,
  ),
  school: art('school', tint.sky, () => ground('#8ECDEB') + put(fox, 139, 71, 66) + put(school, 38, 18, 122)),
  park: art(
    'park',
    tint.leaf,
    () => ground('#8FD88F') + put(rabbitFace, 118, 48, 72) + put(deciduousTree, 36, 14, 130),
  ),
  market: art('market', tint.peach, () => ground('#F2B184') + put(panda, 129, 57, 70) + put(shoppingCart, 44, 30, 116)),
  lemon: art('lemon', tint.berry, () => placed(lemon, 90, 86, 112) + placed(kitchenKnife, 150, 66, 108)),
  easyStop: art('easy stop', tint.sun, () => stopped(redApple, 80, -16)),
  middleStop: art('middle stop', tint.mint, () => stopped(cupcake, 80, 16)),
  hardStop: art('hard stop', tint.grape, () => stopped(teddyBear, 84, -16)),
  turtle: art(
    'turtle',
    tint.sky,
    () =>
      ground('#8ECDEB') +
      put(deciduousTree, 352, 10, 126) +
      put(shoppingBags, 186, 26, 106) +
      put(shoppingBags, 284, 54, 78) +
      put(turtle, 66, 38, 112),
    true,
  ),
  blocks: art(
    'blocks',
    tint.mint,
    () => block(jackOLantern, 'orange', 52) + block(octopus, 'berry', 112) + block(alien, 'teal', 172),
  ),
  letter: art('letter', tint.leaf, () => at(106, 84, halves(cutLetter('字', 0, 0, 104, tone.leaf.deep), 14, 12))),
  house: art(
    'house',
    tint.sun,
    () =>
      ground('#FFDF8E') +
      put(deciduousTree, 28, 22, 112) +
      at(204, 82, halves(placed(house, 0, 0, 100), 8, 14), 1.14) +
      at(322, 66, placed(puzzlePiece, 0, 0, 72), 1, -14) +
      at(396, 106, placed(puzzlePiece, 0, 0, 58), 1, 12),
    true,
  ),
  cards: art(
    'cards',
    tint.grape,
    () =>
      at(231, 84, area(rays(12, 300, 7.5), white), 1, 0, faded(0.4)) +
      card('3', 'sun', 126, 96, 0.92, -14) +
      card('4', 'leaf', 196, 86, 0.96, -5) +
      card('5', 'teal', 268, 86, 0.96, 5) +
      card('6', 'sky', 340, 92, 1.06, 13),
    true,
  ),
  journey: art(
    'journey',
    tint.sky,
    () =>
      area('M0 128Q120 96 240 122T462 104V170H0z', '#8FD88F') +
      line('M40 118Q90 60 150 92T262 82Q300 56 350 84', white, 20) +
      line('M40 118Q90 60 150 92T262 82Q300 56 350 84', tone.sun.base, 7, 'stroke-dasharray="2 17"') +
      put(castle, 322, 16, 122) +
      stop('1', 54, 106, 'leaf') +
      stop('2', 146, 92, 'sun') +
      stop('3', 250, 84, 'berry'),
    true,
  ),
  list: art('list', tint.mint, () =>
    [pigFace, puzzlePiece, cupcake, redApple, fox, rocket]
      .map((icon, i) => {
        // Counts the icons into three columns and two rows: the fifth, i = 4, lands in column 1 of
        // row 1, at (111.5, 113). Six fill the picture; a seventh would start at y 148 and be cut
        // off almost whole at 152.
        const [x, y] = [50 + 61.5 * (i % 3), 51 + 62 * Math.floor(i / 3)];
        // The white field of 54 leaves a margin of 5 around the icon of 44.
        return rect(x - 27, y - 27, 54, 54, 14, white) + placed(icon, x, y, 44);
      })
      .join(''),
  ),
  daily: art('daily', tint.peach, () => placed(calendar, 98, 84, 112) + placed(glowingStar, 164, 112, 66)),
  sums: art('sums', tint.berry, () => put(abacus, 34, 22, 108) + card('+', 'sky', 166, 90, 0.62, 8)),
  hard: art(
    'hard',
    '#FFCDB0',
    () =>
      [0, 1, 2, 3]
        .map((i) =>
          rect(
            40 + 62 * i,
            128 - 26 * i,
            46,
            60 + 26 * i,
            12,
            i > 2 ? tone.berry.base : i > 1 ? tone.orange.base : tone.sun.base,
          ),
        )
        .join('') +
      placed(rocket, 342, 78, 124) +
      placed(fire, 248, 34, 56),
    true,
  ),
} as const;
