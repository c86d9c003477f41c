/*
 * Draws the scenery behind the sea for each place. Small helpers return markup for a peak, a mesa,
 * a cloud or a gull, most of them drawn about their own origin and then moved and scaled by at().
 * A place's function lists such pieces from back to front, since later markup covers earlier, and
 * vista() puts three gulls on top. Height 0 is the sea's surface and up is negative; level.ts
 * anchors the picture's lower edge at the sea.
 */
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import sail from '~icons/fluent-emoji-flat/sailboat?raw';
import fish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { white } from '../../../art/drawing/palette';
import { area, at, drawing, faded, line, oval } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { cloudMarkup } from '../../../art/things/nature';
import type { PlaceName } from '../common/shore/places';

/** A peak whose foot is at (x, 0), with its sunny side and its cap. */
const peak = (x: number, width: number, height: number, [face, sunny, cap]: readonly string[]) =>
  at(
    x,
    0,
    [
      area(
        `M${-width / 2} 0Q${-0.2 * width} ${-0.45 * height}-34 ${-height}H34Q${0.2 * width} ${-0.45 * height} ${width / 2} 0z`,
        face,
      ),
      area(
        `M${-width / 2} 0Q${-0.2 * width} ${-0.45 * height}-34 ${-height}H0L-30 ${-0.6 * height}L10 ${-0.4 * height}L${-0.16 * width} 0z`,
        sunny,
      ),
      area(
        `M-34 ${-height}H34Q48 ${-0.86 * height} 72 ${-0.76 * height}L40 ${-0.81 * height}L14 ${-0.73 * height}L-16 ${-0.82 * height}L-44 ${-0.74 * height}L-72 ${-0.76 * height}Q-48 ${-0.86 * height}-34 ${-height}z`,
        cap,
      ),
    ].join(''),
  );
/** A flat-topped rock of the desert. */
const mesa = (x: number, width: number, height: number, face: string, band: string) =>
  at(
    x,
    0,
    area(`M${-width / 2} 0L${-0.36 * width} ${-height}H${0.36 * width}L${width / 2} 0z`, face) +
      area(
        `M${-0.39 * width} ${-0.8 * height}H${0.39 * width}L${0.41 * width} ${-0.66 * height}H${-0.41 * width}z`,
        band,
      ),
  );
const gull = (x: number, y: number, size: number) => at(x, y, line('M-30-10Q-14-22 0 0Q14-22 30-10', white, 7), size);
/**
 * The paler skies pass a lower opacity: 0.5 at dusk and 0.4 in winter.
 */
const cumulus = (x: number, y: number, size: number, opacity = 0.85) => at(x, y, cloudMarkup, size, 0, faded(opacity));
/** On the sun of the coast. */
const face = (x: number, y: number) =>
  at(
    x,
    y,
    line('M-34-8q8-12 16 0M18-8q8-12 16 0', '#C97A1E', 7) +
      line('M-16 16Q0 32 16 16', '#C97A1E', 7) +
      [-44, 44].map((dx) => oval(dx, 12, 11, 7, '#FFB38A', faded(0.8))).join(''),
  );
/**
 * Five bands from the outside in. Radii shrink by 26 while strokes are 27 wide, so neighbours
 * overlap by 1 and no gap shows.
 */
const rainbow = ['#FF97A8', '#FFD27A', '#A8E69A', '#8FD4FF', '#C9B0FF']
  .map((colour, i) => {
    const r = 560 - 26 * i;
    // A half circle about (150, −200): the outer one goes from x −410 to 710 and is highest at
    // −760. The minus of −200 also separates it from the number before it.
    return line(`M${150 - r}-200A${r} ${r} 0 0 1 ${150 + r}-200`, colour, 27, faded(0.45));
  })
  .join('');
/**
 * The y given is where the thing stands. The picture's middle is put 0.46 of its size higher, so
 * at size 100 its lower edge is 4 below y, which allows for a margin under the drawing.
 */
const standing = (raw: string, x: number, y: number, size: number, more = '') =>
  placed(raw, x, y - 0.46 * size, size, more);
const dim = faded(0.85);

/**
 * Functions, so only the place that is asked for gets built. A place without an entry still gets
 * its sky with the gulls.
 */
const vistas: Partial<Record<PlaceName, () => string[]>> = {
  // The face has no disc of its own, so its spot has to match the sun it lies on. The three puffs
  // climb from (−96, −640), just over the peak of height 590, to (−28, −780), and grow from 0.6 to
  // 1.2.
  coast: () => [
    face(230, -940),
    cumulus(-290, -900, 1.7),
    cumulus(-170, -872, 1.1),
    cumulus(330, -800, 1.4),
    ...[0, 1, 2].map((i) => at(-96 + 34 * i, -640 - 70 * i, cloudMarkup, 0.6 + 0.3 * i, 0, faded(0.55))),
    peak(-120, 760, 590, ['#8CCFE0', '#A5DEE8', '#FFB59C']),
    peak(270, 560, 360, ['#7CC9C8', '#98DAD2', '#98DAD2']),
    oval(-300, 10, 260, 96, '#6FCB9F'),
    oval(330, 10, 210, 76, '#6FCB9F'),
    standing(palm, -330, -74, 150, dim),
    standing(palm, 340, -50, 120, dim),
    standing(sail, 60, 8, 84),
  ],
  // The rainbow comes first so that the tall left peak hides its left ends; its right ends, at 606
  // and beyond, lie outside the box, which stops at 560.
  meadow: () => [
    rainbow,
    cumulus(300, -960, 1.6),
    cumulus(190, -930, 1),
    cumulus(-330, -850, 1.5),
    peak(-210, 700, 640, ['#9CCDEB', '#B9E0F5', white]),
    peak(210, 760, 480, ['#8FC9DD', '#ABDBEA', white]),
    oval(-280, 0, 330, 150, '#8ED8A0'),
    oval(330, 10, 300, 120, '#7CCB92'),
    standing(hut, -250, -126, 130),
    standing(fir, -340, -118, 130, dim),
    standing(fir, -160, -116, 100, dim),
  ],
  // The mesas get lower towards the front, 470, 300 and 240, so the tall one still shows behind
  // the others.
  dusk: () => [
    cumulus(270, -960, 1.8, 0.5),
    cumulus(120, -930, 1.1, 0.5),
    cumulus(-300, -850, 1.5, 0.5),
    mesa(230, 420, 470, '#EFA08E', '#F7BBA0'),
    mesa(-40, 300, 300, '#E58F83', '#F2AE98'),
    mesa(340, 330, 240, '#DC8279', '#EBA08E'),
    standing(palm, 330, 0, 190, dim),
    standing(sail, 130, 10, 80),
  ],
  // The two wide, faint strokes come before the peaks and so glow behind them. T mirrors the last
  // control point: (−260, −860) about (20, −720) gives (300, −580), so the band arches up and then
  // sags.
  winter: () => [
    cumulus(290, -950, 1.6, 0.4),
    cumulus(-300, -890, 1.3, 0.4),
    line('M-540-700Q-260-860 20-720T560-780', '#A9F5DC', 74, faded(0.28)),
    line('M-540-640Q-200-780 60-640T560-700', '#F5C6F4', 50, faded(0.28)),
    peak(-190, 700, 650, ['#9DA9EE', '#BCC6FA', white]),
    peak(230, 760, 520, ['#8B98E2', '#AAB6F2', white]),
    oval(-320, 10, 240, 110, '#D5DEFA'),
    standing(fir, -330, -90, 150, dim),
    standing(fir, -250, -84, 104, dim),
  ],
};

/** The land behind the sea, with its sky; its foot is the sea's surface. */
export const vista = (place: PlaceName) =>
  drawing(`airdropRescue vista ${place}`, [-560, -1300, 1120, 1300], () =>
    [...(vistas[place]?.() ?? []), gull(-250, -560, 1), gull(-190, -596, 0.7), gull(250, -640, 0.8)].join(''),
  );

const swimmers = { fish, turtle };
export const swimmer = (name: keyof typeof swimmers) => emoji(`airdropRescue ${name}`, swimmers[name], 100);
