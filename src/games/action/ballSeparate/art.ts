/*
 * Draws the scenery, rocks and cups of the game as SVG text. Each function hands `drawing` a name,
 * a view box and a callback that joins its shapes from back to front, so the order in a list
 * decides what covers what. Names carry whatever the shape depends on, such as the ground, the
 * kind or a rock's extent. Here y grows downwards, while the board's y grows upwards, so board
 * heights are negated.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  chance,
  disc,
  drawing,
  faded,
  fall,
  line,
  oval,
  polygon,
  rect,
  star,
} from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { grounds, pebble } from '../../../art/things/ground';
import { kindSign, kindTones } from '../../../art/things/signs';
import { cup, earth, type Rock, rockOutline, thornRadius } from './things';

/** Each kind of ground with the colour of its tunnels and the world behind it. */
export const places = [
  { ground: 'soil', hollow: '#5E3524', world: 'park' },
  { ground: 'sand', hollow: '#8A5A32', world: 'canyon' },
  { ground: 'snow', hollow: '#44588F', world: 'night' },
  { ground: 'cake', hollow: '#7A4030', world: 'shop' },
] as const;
export type Place = (typeof places)[number];

/**
 * An open path of equal arcs that swing to either side of `y` in turn, since each `t` mirrors the
 * arc before it. `wave(8, 1200, -14, 50)` has one `q` and 24 `t`, so it runs to 1250, one step
 * past the width, and strays 7 from the line, half of `rise`. The caller closes it with `V…H0z`.
 */
const wave = (y: number, width: number, rise: number, step: number) =>
  `M0 ${y}q${step / 2} ${rise} ${step} 0${`t${step} 0`.repeat(width / step)}`;

export function soil({ ground }: Place) {
  const [width, height] = [earth.width, earth.top - earth.bottom];
  const look = grounds[ground];
  // A ground may bring its own pair of edge and top colours; the others get a white edge over
  // their light tone.
  const [edge, top] = 'top' in look ? look.top : [white, look.hi];
  return drawing(`ballSeparate soil ${ground}`, [0, 0, width, height], () => {
    const random = chance(4);
    // Filled from the wave down to the lower edge, so each further layer lies over the last and
    // the earth darkens with depth.
    const layer = (y: number, colour: string, more = '') =>
      area(`${wave(y, width, -30, 120)}V${height}H0z`, colour, more);
    // Six rows of four cells, with one pebble loose in each so that they spread evenly. Pebble 5
    // is in column 1, row 1: x from 210 to 330, y from 185 to 245.
    const pebbles = Array.from({ length: 24 }, (_, i) =>
      pebble(180 * (i % 4) + 30 + 120 * random(), 80 + 105 * Math.floor(i / 4) + 60 * random(), 7 + 8 * random(), look),
    );
    return [
      rect(0, 0, width, height, 0, look.base),
      layer(270, look.low, faded(0.3)),
      layer(500, look.low, faded(0.5)),
      ...pebbles,
      layer(height - 14, look.lip, faded(0.45)),
      area(`${wave(34, width, 20, 40)}V0H0z`, ink, faded(0.14)),
      area(`${wave(27, width, 20, 40)}V0H0z`, top),
      rect(0, 0, width, 8, 0, edge),
    ].join('');
  });
}

/** The cave under the earth, in which the boats lie. */
export const grotto = ({ ground }: Place) =>
  drawing(`ballSeparate grotto ${ground}`, [0, 0, earth.width, 250], () => {
    // Nine spikes, each 80 wide, hang from the upper edge and return to it. The remainder makes
    // their lengths uneven but the same every time: 50, 87, 79 and so on.
    const spikes = Array.from(
      { length: 9 },
      (_, i) => `M${80 * i} 0q30 10 40 ${50 + ((i * 37) % 45)}q10-${40 + ((i * 37) % 45)} 40-${50 + ((i * 37) % 45)}z`,
    );
    return [
      fall('grotto', '#BFE6F2', '#EAFBFF'),
      rect(0, 0, earth.width, 250, 0, 'url(#grotto)'),
      area(`${wave(180, earth.width, -70, 180)}V250H0z`, '#C9EAF2'),
      area(spikes.join(''), grounds[ground].lip, faded(0.22)),
    ].join('');
  });

/**
 * The tall plant comes first and the small one second, as `skyline` takes them apart. The keys
 * must match the grounds in `places`.
 */
const growths = { soil: [tree, mushroom], sand: [cactus, palm], snow: [fir, snowman], cake: [lollipop, strawberry] };

/** What grows behind the upper edge of the earth. */
export const skyline = ({ ground }: Place) =>
  drawing(`ballSeparate skyline ${ground}`, [0, -150, earth.width, 150], () => {
    const [tall, small] = growths[ground];
    return (
      placed(tall, 90, -62, 150) +
      placed(small, 200, -32, 80) +
      placed(small, 520, -42, 100) +
      placed(tall, 640, -52, 124)
    );
  });

/** The cliff on either side of the earth. */
export const cliff = () =>
  drawing('ballSeparate cliff', [0, 0, 240, 1020], () =>
    Array.from({ length: 12 }, (_, i) =>
      [rect(0, 85 * i, 240, 92, 12, grounds.stone.lip), rect(0, 85 * i, 240, 78, 12, grounds.stone.base)].join(''),
    ).join(''),
  );

/** Drawn round its first end. */
export function rock([[ax, ay], [bx, by]]: Rock) {
  // Only the way from the first end to the second counts, so rocks of equal extent have the same
  // picture wherever they lie.
  const [dx, dy] = [bx - ax, by - ay];
  // Leaves 30 on every side for the rock's thickness and outline. A level rock 400 long gets the
  // box from -30, -30 with a size of 460 by 60.
  const [w, h] = [Math.abs(dx) + 60, Math.abs(dy) + 60];
  return drawing(`ballSeparate rock ${dx} ${dy}`, [dx / 2 - w / 2, -dy / 2 - h / 2, w, h], () => {
    // The second end's y is negated to turn the board's upward axis into the drawing's downward
    // one.
    const d = polygon(
      rockOutline([
        [0, 0],
        [dx, -dy],
      ]),
    );
    // One joint for each full 70 of length, in the middle of equal parts: a length of 400 gives
    // five, at 0.1, 0.3, 0.5, 0.7 and 0.9 of the way. Below 70 there is none.
    const count = Math.floor(Math.hypot(dx, dy) / 70);
    const joints = Array.from({ length: count }, (_, i) => (i + 0.5) / count).map((t, i) =>
      at(dx * t, -dy * t, line('M0-4l7 9-5 9', '#5B6380', 4), 1, i * 70),
    );
    return [
      at(0, 6, area(d, '#454C69', 'stroke="#454C69" stroke-width="5" stroke-linejoin="round"')),
      area(d, '#8089A6', 'stroke="#5B6380" stroke-width="4" stroke-linejoin="round"'),
      line(`M-4-11l${dx} ${-dy}`, '#B4BCD2', 7),
      ...joints,
    ].join('');
  });
}

export const thorn = () =>
  drawing('ballSeparate thorn', [-40, -40, 80, 80], () =>
    [
      area(star(11, thornRadius + 12, 22), white, `stroke="${ink}" stroke-width="4" stroke-linejoin="round"`),
      disc(0, 0, 27, ink),
      disc(-10, -1, 7, tone.berry.base),
      disc(10, -1, 7, tone.berry.base),
      line('M-18-13l13 6M18-13l-13 6M-8 15q8-7 16 0', white, 4),
    ].join(''),
  );

/**
 * Runs from the upper left rim down, round the bottom and up to the right rim. The steps across,
 * 10 + 26 + (width - 72) + 26 + 10, add up to the full width. The path stays open, so that a line
 * along it leaves the mouth of the cup free.
 */
const bowl = `M${-cup.width / 2} ${-cup.height / 2}l10 ${cup.height - 24}q2 24 26 24h${cup.width - 72}q24 0 26-24l10 ${24 - cup.height}`;
/**
 * Shared by cup and mud, so that the mud lies exactly over the cup it covers.
 */
const cupBox = [-cup.width / 2, -cup.height / 2, cup.width, cup.height] as const;

/** A glass cup in a boat; without a kind it is plain. */
export function tub(kind?: number) {
  // Without a kind the cup takes the neutral tones, and the sign is left out below.
  const { hi, base, lip } = kind === undefined ? tone.off : kindTones(kind);
  return drawing(
    `ballSeparate cup ${kind}`,
    cupBox,
    () =>
      [
        area(bowl, hi, faded(0.4)),
        kind === undefined ? '' : at(0, -18, kindSign(kind, 62, base), 1, 0, faded(0.75)),
        line(bowl, lip, 15),
        line(bowl, base, 9),
        line('M-64-44l5 56', white, 7, faded(0.7)),
        area('M-116 66H116q-6 66-56 66H-60q-50 0-56-66z', lip),
        area('M-116 66H116q-6 54-56 54H-60q-50 0-56-54z', base),
        rect(-120, 60, 240, 14, 7, hi),
      ].join(''),
    70,
  );
}

/**
 * Here the bowl is closed with `z`, so the outline runs across the mouth too. The light line and
 * the dot below it form a question mark.
 */
export const mud = () =>
  drawing('ballSeparate mud', cupBox, () =>
    [
      area(`${bowl}z`, tone.cocoa.base, `stroke="${tone.cocoa.lip}" stroke-width="14" stroke-linejoin="round"`),
      oval(-48, 30, 16, 11, tone.cocoa.lip),
      oval(50, -36, 13, 9, tone.cocoa.hi),
      line('M-20-22q0-22 21-22t21 19q0 13-21 23v12', white, 12),
      disc(1, 36, 8, white),
    ].join(''),
  );

export const gust = () =>
  drawing('ballSeparate gust', [-55, -20, 110, 40], () =>
    line('M-52 0H48M32-14 48 0 32 14M-36-15H4M-24 15H10', material.waterHi, 7),
  );

/**
 * The second wave lies 12 lower than the first, which leaves a bright rim along the surface.
 */
export const lake = () =>
  drawing('ballSeparate lake', [0, 0, 1200, 520], () =>
    [
      fall('lake', material.water, material.waterLow),
      area(`${wave(8, 1200, -14, 50)}V520H0z`, material.waterHi),
      area(`${wave(20, 1200, -14, 50)}V520H0z`, 'url(#lake)'),
      line('M300 110h60M560 170h80M820 90h50M400 260h50M740 280h70', material.waterHi, 8, faded(0.7)),
    ].join(''),
  );

/** The bottom of the lake; it stands on its lower edge. */
export const lakeBed = () =>
  drawing('ballSeparate lake bed', [-600, -220, 1200, 220], () => {
    // Three arcs of a third of the height each, swaying to either side. A height of 120 reaches
    // from -30 up to -150.
    const weed = (x: number, height: number, colour: string) =>
      line(`M${x}-30q-26-${height / 6} 0-${height / 3}t0-${height / 3}t0-${height / 3}`, colour, 16);
    // Weeds and coral come before the sand, which hides their feet; the shell comes after it and
    // lies on top.
    return [
      ...[-480, -345, -200, 60, 215, 350, 490].map(
        (x, i) => weed(x, 120 + 24 * (i % 3), tone.teal.lip) + weed(x + 28, 84, tone.leaf.base),
      ),
      placed(coral, -100, -96, 124),
      at(-600, 0, area(`${wave(-48, 1200, -34, 200)}V0H0z`, grounds.sand.base)),
      placed(shell, 150, -48, 62),
    ].join('');
  });
