/*
 * Builds the pictures of the car park as SVG text: cars with their lights, the tarmac, the exit
 * road, the barrier, the covers of locked lanes and the scenery of five sites. The drawing
 * functions hand `drawing` a key, a view box and a callback that joins the shapes from back to
 * front. Sizes come from `park.ts` or from the caller, so the pictures line up with the nodes that
 * `carStage` places. Here y runs down, while the positions in `park.ts` run up, hence the negated
 * `laneEndY` and `posMaxY`.
 */
import beach from '~icons/fluent-emoji-flat/beach-with-umbrella?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import blossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import tent from '~icons/fluent-emoji-flat/circus-tent?raw';
import shop from '~icons/fluent-emoji-flat/convenience-store?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import pump from '~icons/fluent-emoji-flat/fuel-pump?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import { ink, night, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { kindSign, kindTones } from '../../../art/things/signs';
import { place, sky, specks } from '../../../kits/screen/layers';
import { gateX, laneEndY, parkWidth, placeLength, posMaxY } from './park';

const glass = '#D5F1FF';

/** A car from above, nose up: a beetle, a pickup, a racer or a van, by its kind. */
export function car(kind: number, width: number, length: number) {
  const t = kindTones(kind);
  const [w, l] = [width / 2, length / 2];
  // The table has eleven entries, so `kind` must lie between 0 and 10; with any other the lookup
  // of the cabin's shares throws. Kind 3, for example, gives build 1: the pickup, with a corner
  // radius of 16.
  const build = [2, 0, 3, 1, 0, 1, 0, 3, 2, 1, 3][kind];
  const round = [w, 16, 26, 14][build];
  // The cabin's ends are shares of half the length, measured from the middle, with the nose at -1.
  // A pickup of length 168 has its cabin from -52.08 to 16.8, which leaves room for the bed that
  // starts at 0.28.
  const [front, back] = [
    [-0.5, 0.62],
    [-0.62, 0.2],
    [-0.3, 0.62],
    [-0.72, 0.9],
  ][build].map((share) => share * l);
  const extras = [
    '',
    rect(10 - w, 0.28 * l, width - 20, 0.62 * l, 5, t.deep) +
      line(`M-9 ${0.38 * l}V${0.8 * l}M9 ${0.38 * l}V${0.8 * l}`, t.lip, 5),
    rect(-12, -l, 8, length, 0, white) + rect(4, -l, 8, length, 0, white) + rect(-w, l - 15, width, 14, 5, t.deep),
    '',
  ][build];
  // Later shapes cover earlier ones: shadow, wheels, body, extras, then the cabin with its sign.
  // The sign shrinks with the cabin: at length 168 a pickup leaves 68.88 - 36 = 32.88 for it,
  // while a beetle would leave 58.08 and is held to 40.
  return drawing(`carSort car ${kind} ${width}×${length}`, [-w, -l, width, length], () =>
    [
      light(t),
      rect(3 - w, 7 - l, width, length, round, night, faded(0.3)),
      ...[-0.68, 0.36].map((y) => rect(-w - 2, y * l, width + 4, 0.34 * l, 6, night)),
      rect(2 - w, -l, width - 4, length, round, t.lip),
      rect(2 - w, -l, width - 4, length - 7, round, lit(t)),
      extras,
      ...[-1, 1].map((side) => oval(side * (w - 18), 11 - l, 8, 6, '#FFFBD6')),
      rect(9 - w, front, width - 18, back - front, 14, glass),
      rect(9 - w, front + 21, width - 18, back - front - 31, 8, t.base),
      at(0, (front + back) / 2 + 6, kindSign(kind, Math.min(40, back - front - 36))),
    ].join(''),
  );
}

/**
 * Each beam is 12 wide at the bottom and 42 at the top, so it spreads away from a car whose nose
 * points up.
 */
export const headlights = () =>
  drawing('carSort lights', [-44, -30, 88, 60], () =>
    area('M-26 30L-44-30H-2L-14 30zM26 30L44-30H2L14 30z', '#FFF3A8', faded(0.6)),
  );

/** Everything below is drawn in the board's space, y down. */
export const tarmac = (lanes: number, pitch: number, capacity: number, colour: string) =>
  drawing(
    `carSort tarmac ${lanes} ${capacity} ${colour}`,
    [-380, -500, 760, 1000],
    () => {
      // The lanes are centred on x 0: four lanes with a pitch of 178 start at -356. The pitch is
      // missing from the key above, which holds as long as callers derive it from the number of
      // lanes, as `carStage` does.
      const [w, left] = [parkWidth / 2, (-lanes * pitch) / 2];
      const laneAt = (i: number) => {
        const x = left + (i + 0.5) * pitch;
        // Bays are counted from the closed end upwards. With a capacity of 4 a place is 184 long,
        // so the first bay runs from y 272 to 444 and the fourth from -280 to -108.
        const bays = Array.from({ length: capacity }, (_, n) =>
          rect(
            x - pitch / 2 + 9,
            -laneEndY - (n + 1) * placeLength(capacity) + 6,
            pitch - 18,
            placeLength(capacity) - 12,
            12,
            night,
            faded(0.12),
          ),
        );
        return bays.join('') + rect(x - 24, 7 - laneEndY, 48, 9, 4, tone.sun.base);
      };
      // The short strip at `gateX` is painted after the pale kerb and breaks through its upper
      // edge. It is 120 wide like the road in `exitRoad`, so the two join.
      return [
        rect(-w - 14, -472, parkWidth + 28, 966, 36, ink, faded(0.15)),
        rect(-w - 14, -476, parkWidth + 28, 962, 36, '#EEF2FA'),
        rect(-w, -462, parkWidth, 936, 24, colour),
        rect(gateX - 60, -500, 120, 50, 0, colour),
        ...Array.from({ length: 9 }, (_, i) => rect(-340 + 80 * i, -posMaxY - 3, 42, 7, 3, tone.sun.hi)),
        ...Array.from({ length: lanes + 1 }, (_, i) =>
          line(`M${left + i * pitch} -296V${14 - laneEndY}`, white, 4, faded(0.85)),
        ),
        ...Array.from({ length: lanes }, (_, i) => laneAt(i)),
      ].join('');
    },
    0,
  );

export const exitRoad = (colour: string) =>
  drawing(
    `carSort exit ${colour}`,
    [-74, -350, 148, 700],
    () =>
      rect(-74, -350, 148, 700, 0, '#EEF2FA') +
      rect(-60, -350, 120, 700, 0, colour) +
      // Above it hangs the clock.
      line('M-20 250L0 228L20 250', white, 9, faded(0.8)),
    0,
  );

/** Turns about its right end. */
export const barrier = () =>
  drawing(
    'carSort barrier',
    [-150, -24, 300, 48],
    () =>
      rect(-146, -9, 150, 18, 9, white) +
      [-132, -92, -52].map((x) => rect(x, -9, 20, 18, 0, tone.berry.base)).join('') +
      disc(0, 0, 19, tone.sun.base) +
      disc(0, 0, 8, tone.sun.deep),
  );

/**
 * At a height of 740 it reaches from the closed end to just beyond the last bay, as four cars take
 * up 4 × 184 = 736.
 */
export const laneCover = (width: number) =>
  drawing(`carSort cover ${width}`, [-width / 2, -370, width, 740], () =>
    [
      rect(4 - width / 2, -366, width - 8, 736, 10, night, faded(0.3)),
      ...[-310, -110, 90, 290].map((y) =>
        at(
          0,
          y,
          rect(-27, 20, 54, 12, 5, tone.orange.lip) +
            area('M-7-32H7L21 22H-21z', tone.orange.base) +
            area('M-12-12H12L16 4H-16z', white),
        ),
      ),
    ].join(''),
  );

const site = (name: string, ground: readonly [string, string], road: string, sight: string, plant: string) => ({
  road,
  ground: place(`carSort ${name}`, sky(...ground), specks(9, 0.25)),
  // A function, so the sights are drawn when a stage asks for them, whereas the grounds of all
  // five sites are built as the module loads.
  sights: () =>
    drawing(
      `carSort sights ${name}`,
      [-375, -110, 750, 220],
      () =>
        oval(250, 92, 110, 14, ink, faded(0.12)) +
        placed(sight, 250, 0, 210) +
        placed(plant, -300, 20, 150) +
        placed(plant, -205, 52, 96),
    ),
});

/**
 * The order is the order of play, and the first entry's ground also serves as the backdrop in
 * `carRoot`.
 */
export const sites = [
  site('town', ['#A6E58F', '#7BD17C'], '#747CA3', shop, tree),
  site('beach', ['#8FE0F5', '#FFE3A0'], '#6A89A8', beach, palm),
  site('fair', ['#FFD0E4', '#E0C8FF'], '#76699F', tent, blossom),
  site('desert', ['#FFD29A', '#F5AF7C'], '#85748A', pump, cactus),
  site('winter', ['#D6EEFF', '#B5D8F7'], '#5F6C9C', castle, fir),
];
