/*
 * Draws the distant scenery of a place as one picture, with the horizon at y 0 and heights counted
 * upwards as negative y. Small helpers return markup for peaks, rocks, clouds and standing things;
 * a list for each place puts them in painting order, and later items cover earlier ones. `vista`
 * joins that list with the foreground and the gulls. The foreground depends on `depth`: slopes
 * where the land goes on below the horizon, otherwise a boat if the place has one.
 */
import castle from '~icons/fluent-emoji-flat/castle?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import sail from '~icons/fluent-emoji-flat/sailboat?raw';
import { white } from '../../../../art/drawing/palette';
import { area, at, drawing, faded, line, oval } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { cloudMarkup } from '../../../../art/things/nature';
import type { PlaceName } from './places';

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
const cumulus = (x: number, y: number, size: number, opacity = 0.85) => at(x, y, cloudMarkup, size, 0, faded(opacity));
/**
 * Five half circles around x 150, from the outermost inwards, with their ends at y -200.
 */
const rainbow = ['#FF97A8', '#FFD27A', '#A8E69A', '#8FD4FF', '#C9B0FF']
  .map((colour, i) => {
    // Radii run 560, 534, 508, 482, 456. The stroke of 27 is one unit wider than the step of 26,
    // so no gap shows between the bands.
    const r = 560 - 26 * i;
    return line(`M${150 - r}-200A${r} ${r} 0 0 1 ${150 + r}-200`, colour, 27, faded(0.45));
  })
  .join('');
/**
 * Here `y` is where the thing stands, so the picture is lifted by 46% of its size: the castle of
 * size 150 at y -112 is placed at -112 - 69 = -181.
 */
const standing = (raw: string, x: number, y: number, size: number, more = '') =>
  placed(raw, x, y - 0.46 * size, size, more);
const dim = faded(0.85);

/**
 * The order within a list matters: sky items first, then peaks or mesas, then the ovals that hide
 * their feet, and last whatever stands on them.
 */
const vistas: Record<PlaceName, () => string[]> = {
  wood: () => [
    cumulus(-300, -900, 1.6),
    cumulus(-190, -872, 1),
    cumulus(310, -820, 1.3),
    peak(190, 760, 600, ['#8FCFD2', '#ABDEDD', white]),
    peak(-230, 680, 430, ['#82C9BC', '#9FD9CB', white]),
    oval(-290, 0, 350, 170, '#8BD59A'),
    oval(330, 10, 320, 130, '#79C98B'),
    standing(castle, 250, -112, 150),
    standing(tree, -338, -124, 170, dim),
    standing(tree, -240, -144, 120, dim),
    standing(hut, -130, -128, 110),
    standing(tree, 352, -104, 130, dim),
  ],
  // The three puffs grow as they climb from (-96, -640) to (-28, -780), starting just above the
  // first peak, whose top is at y -590. The second peak repeats its sunny colour as its cap, so no
  // cap shows.
  coast: () => [
    cumulus(-290, -900, 1.7),
    cumulus(-170, -872, 1.1),
    ...[0, 1, 2].map((i) => at(-96 + 34 * i, -640 - 70 * i, cloudMarkup, 0.6 + 0.3 * i, 0, faded(0.55))),
    peak(-120, 760, 590, ['#8CCFE0', '#A5DEE8', '#FFB59C']),
    peak(270, 560, 360, ['#7CC9C8', '#98DAD2', '#98DAD2']),
    oval(-300, 10, 260, 96, '#6FCB9F'),
    oval(330, 10, 210, 76, '#6FCB9F'),
    standing(palm, -330, -74, 150, dim),
    standing(palm, 340, -50, 120, dim),
  ],
  // The rainbow leads the list so that clouds and peaks are painted over it.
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
  // The lowest mesa comes last and stands before the right flank of the tallest: they span x 175
  // to 505 and 20 to 440.
  dusk: () => [
    cumulus(270, -960, 1.8, 0.5),
    cumulus(120, -930, 1.1, 0.5),
    cumulus(-300, -850, 1.5, 0.5),
    mesa(230, 420, 470, '#EFA08E', '#F7BBA0'),
    mesa(-40, 300, 300, '#E58F83', '#F2AE98'),
    mesa(340, 330, 240, '#DC8279', '#EBA08E'),
    standing(palm, 330, 0, 190, dim),
  ],
  // The two broad, translucent bands precede the peaks, so they pass behind the summits.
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

/**
 * Places without an entry get an empty string in `vista`.
 */
const boats: Partial<Record<PlaceName, string>> = {
  coast: standing(sail, 60, 8, 84),
  dusk: standing(sail, 130, 10, 80),
};

/** Slopes before a land that is not cut off by the sea. */
const slopes: Record<PlaceName, readonly [string, string]> = {
  meadow: ['#7CCB92', '#6BBE85'],
  wood: ['#79C98B', '#69BC7D'],
  dusk: ['#E08C7F', '#D47C74'],
  winter: ['#C3CEF5', '#AEBBEE'],
  coast: ['#6FCB9F', '#5DBD91'],
};

/** The land behind the scene, with its sky. It goes on for `depth` below its foot. */
export const vista = (place: PlaceName, depth = 0) =>
  drawing(`rescue vista ${place} ${depth}`, [-560, -1300, 1120, 1300 + depth], () => {
    const [far, near] = slopes[place];
    // A band with a wavy upper edge. It overshoots the picture by 20 on either side and by 40
    // below, so its straight edges stay out of sight.
    const slope = (y: number, fill: string) =>
      area(`M-580 ${y}Q-300 ${y - 40}-40 ${y}T580 ${y - 20}V${depth + 40}H-580z`, fill);
    // The near slope starts 120 lower and covers the foot of the far one. A depth of 0 leaves no
    // room below the horizon, so the boat takes their place.
    const before = depth ? slope(0, far) + slope(120, near) : (boats[place] ?? '');
    const gulls = gull(104, -676, 1) + gull(164, -712, 0.7) + gull(250, -640, 0.8);
    return vistas[place]().join('') + before + gulls;
  });
