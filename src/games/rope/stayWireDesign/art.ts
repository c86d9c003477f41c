/*
 * Draws the wire game's board, slots, chalk figure, lit sign, wish card and garland. Figures and
 * slots come as lattice places from 0 to 8, which are centred on 4 and then scaled, by pitch for
 * the board and by 26 for the card. So one list of corners serves both sizes, and the pictures fit
 * the nodes that the level places with the same pitch.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import type { Spot } from '../../../kits/replay/solution';
import { cornersOf, pitch, type SignName, signs } from './signs';

/**
 * With a step of 69, [8, 0] becomes [276, -276]. Here y counts downward, while placeOf turns it
 * upward for nodes.
 */
const spread = (spots: readonly Spot[], step: number) => spots.map(([x, y]): Spot => [(x - 4) * step, (y - 4) * step]);
/**
 * Corners reach 276 from the middle, which leaves 69 on each side, more than the 40 of half the
 * widest glow line.
 */
const box = [-345, -345, 690, 690] as const;

/** The sign maker's board on its legs, with bulbs round its rim. */
export const boardPicture = (name: ToneName) =>
  drawing(`stayWireDesign board ${name}`, [-360, -520, 720, 1040], () => {
    const { hi, base, lip, deep } = tone[name];
    // Nine places from -276 to 276 on each of four sides, in line with the lattice.
    const bulbs = Array.from({ length: 9 }, (_, i) => (i - 4) * pitch).flatMap((v) => [
      [v, -335],
      [v, 335],
      [-335, v],
      [335, v],
    ]);
    // Later shapes cover earlier ones, so the board hides the tops of its legs. The lip ends at
    // 363 and the base at 351, which leaves an edge of 12 below.
    return [
      oval(0, 500, 280, 20, ink, faded(0.16)),
      ...[-1, 1].map((side) => line(`M${150 * side} 340L${190 * side} 484`, material.woodLip, 36)),
      line('M-170 430H170', material.wood, 24),
      rect(-351, -341, 702, 704, 52, lip),
      rect(-351, -351, 702, 702, 52, base),
      rect(-319, -319, 638, 638, 30, deep),
      rect(-319, -311, 638, 630, 30, '#2F2660'),
      ...bulbs.map(([x, y]) => disc(x, y, 10, hi) + disc(x, y, 6, white)),
    ].join('');
  });

export const slotPicture = drawing('stayWireDesign slot', [-36, -36, 72, 72], () =>
  [disc(0, 0, 36, '#9C8FE0'), disc(0, 0, 29, '#171136'), disc(0, 5, 22, '#221A4D'), disc(0, 2, 7, '#9C8FE0')].join(''),
);

/** The figure in chalk on the board itself. */
export const chalkPicture = (sign: SignName) =>
  drawing(`stayWireDesign chalk ${sign}`, box, () => {
    const d = polygon(spread(cornersOf(sign), pitch));
    return area(d, white, faded(0.07)) + line(d, white, 6, `stroke-dasharray="12 18" ${faded(0.55)}`);
  });

function litMarkup(sign: SignName, step: number): string {
  const [, colour, , face] = signs[sign];
  const [[x, y]] = spread([face], step);
  const smile =
    [-1, 1].map((side) => oval(30 * side, -12, 9, 13, ink) + oval(50 * side, 12, 12, 8, white, faded(0.5))).join('') +
    line('M-15 12q15 20 30 0', ink, 7);
  // The smile is drawn for the board's size; on the card it shrinks to 26/69, about 0.38.
  return area(polygon(spread(cornersOf(sign), step)), tone[colour].base) + at(x, y, smile, step / pitch);
}

export const litPicture = (sign: SignName) =>
  drawing(`stayWireDesign lit ${sign}`, box, () => {
    const d = polygon(spread(cornersOf(sign), pitch));
    const { hi } = tone[signs[sign][1]];
    return line(d, hi, 80, faded(0.15)) + line(d, hi, 50, faded(0.25)) + litMarkup(sign, pitch);
  });

/** What the customer asks for: the figure among this board's slots. */
export const wishPicture = (sign: SignName, slots: readonly Spot[]) =>
  drawing(`stayWireDesign wish ${sign} ${slots.join(' ')}`, [-190, -140, 380, 280], () => {
    // Corners reach 104 from the middle at this step, inside the card's half width of 150.
    const step = 26;
    const corners = spread(cornersOf(sign), step);
    return [
      rect(-150, -130, 300, 274, 40, tone.paper.lip),
      area('M-146-10L-192 34L-146 44z', white),
      rect(-150, -138, 300, 274, 40, white),
      ...spread(slots, step).map(([x, y]) => disc(x, y, 10, '#B9B0E4') + disc(x, y, 5, white)),
      litMarkup(sign, step),
      line(polygon(corners), ink, 6),
      ...corners.map(([x, y]) => disc(x, y, 10, ink) + disc(x, y, 5, white)),
    ].join('');
  });

/** A string of lamps over the stall. */
export const garlandPicture = drawing('stayWireDesign garland', [-500, -40, 1000, 130], () => {
  const colours = [tone.berry, tone.sun, tone.teal, tone.grape];
  const lamps = Array.from({ length: 12 }, (_, i) => {
    const x = -458 + 83.3 * i;
    // The cord below is the parabola y = 42 - 70(x/500)², so the lamps follow it 2 lower, at 44 in
    // the middle.
    const y = 44 - 70 * (x / 500) ** 2;
    const { base, hi } = colours[i % 4];
    return disc(x, y + 22, 26, hi, faded(0.35)) + oval(x, y + 22, 14, 18, base) + rect(x - 7, y - 4, 14, 13, 3, ink);
  });
  return line('M-500-28Q0 112 500-28', ink, 5) + lamps.join('');
});
