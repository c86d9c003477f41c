/*
 * Draws the sweet stall as SVG text for the board to stand in. `stallPicture` derives its measures
 * from the size of the shelves and lays the wooden back, the counter, two showcases of sweets and
 * the awning from `stripes` over one another. The origin is the middle of the shelves, with y
 * running downwards. `awning` and `counter` are shared with the level, which needs them to put the
 * picture in its place.
 */
import candy from '~icons/fluent-emoji-flat/candy?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, drawing, faded, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { pitch } from './layout';

/**
 * A dark square of 78 in a cell of 84, so that the marks of neighbouring cells stay 6 apart.
 */
export const shadow = drawing('jigsawClassify shadow', [0, 0, pitch, pitch], () =>
  rect(3, 3, pitch - 6, pitch - 6, 15, tone.cocoa.base, faded(0.5)),
);

/** How far the stall reaches above and below its shelves. */
export const [awning, counter] = [130, 250];

function stripes(width: number, top: number, colour: ToneName): string {
  const count = 9;
  // Hems are wider than roofs, so the awning spreads downwards: at a width of 656 a stripe grows
  // from about 66 to 77. Nine is odd, which gives both ends the coloured stripe.
  const [low, high] = [(width + 40) / count, (width - 60) / count];
  return Array.from({ length: count }, (_, i) => {
    const [x, from] = [low, high].map((step) => (i - count / 2) * step);
    const [roof, hem] = i % 2 ? [white, '#F3E9E4'] : [tone[colour].hi, tone[colour].base];
    const flap = `M${x} ${top + 74}v18a${low / 2} 32 0 0 0 ${low} 0v-18z`;
    return (
      area(flap, ink, `${faded(0.25)} transform="translate(0 12)"`) +
      area(`M${from} ${top}h${high}L${x + low} ${top + 75}H${x}z`, roof) +
      area(flap, hem)
    );
  }).join('');
}

/** A sweet stall round shelves of this size. Its back is dark, so that the pale boxes stand out. */
export function stallPicture([width, height]: readonly [number, number], colour: ToneName, back: ToneName) {
  const [left, top, bottom] = [-width / 2, -height / 2 - awning, height / 2 - 20];
  const showcase = (side: number, sweets: readonly string[]) => {
    // At a width of 656 the cases lie 208 to either side and are 188 wide. The middle of the
    // counter stays free for a keeper who stands at x 0.
    const [x, wide] = [side * (width / 4 + 44), width / 2 - 140];
    return (
      rect(x - wide / 2, bottom + 36, wide, 140, 24, material.woodLip) +
      rect(x - wide / 2, bottom + 44, wide, 132, 24, '#FFF3D9') +
      sweets.map((sweet, i) => placed(sweet, x + (i - 0.5) * 0.46 * wide, bottom + 110, 0.44 * wide)).join('')
    );
  };
  // Later shapes cover earlier ones, so the awning comes last and hides the upper edge of the
  // back.
  const draw = () =>
    oval(0, bottom + 216, width / 2 + 24, 30, ink, faded(0.18)) +
    rect(left - 10, top + 70, width + 20, bottom - top - 50, 0, material.wood) +
    rect(left + 6, top + 70, width - 12, bottom - top - 50, 0, tone[back].lip) +
    rect(left - 10, bottom, width + 20, 222, 18, material.woodLip) +
    rect(left - 10, bottom, width + 20, 208, 18, material.wood) +
    showcase(-1, [lollipop, cupcake]) +
    showcase(1, [doughnut, candy]) +
    stripes(width, top, colour);
  const whole = height + awning + counter;
  return drawing(`jigsawClassify stall ${width}×${height} ${colour} ${back}`, [left, top, width, whole], draw, 26);
}
