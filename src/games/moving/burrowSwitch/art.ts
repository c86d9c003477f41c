/*
 * Draws the burrows, the bed they lie in and the number signs. A burrow is a figure of stacked
 * parts whose resting state is the head looking out in the light; the motion "daiji" hides that
 * head and leaves the eyes, while the others hide the eyes and move the head. `bed` paints the
 * ground for a whole board at the same `pitch` at which the burrows are set, so turf and burrows
 * meet.
 */
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import hamster from '~icons/fluent-emoji-flat/hamster?raw';
import greens from '~icons/fluent-emoji-flat/leafy-green?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face?raw';
import raccoon from '~icons/fluent-emoji-flat/raccoon?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { assemble, drawn } from '../../../art/figures/build/parts';
import { arc, type Parts, wave } from '../../../art/figures/moves';
import type { FigureData, Motion, Picture } from '../../../engine';
import { assign } from '../../../engine';

export const pitch = 140;

/** Face, colour of the paws, and what grows where no burrow is. */
export const dwellers = {
  hamster: [hamster, '#F3AD61', sunflower],
  rabbit: [rabbit, '#F4F4F4', carrot],
  panda: [panda, '#4A4458', mushroom],
  fox: [fox, '#FF822D', tulip],
  raccoon: [raccoon, '#9B9B9B', greens],
} as const;
export type Dweller = keyof typeof dwellers;

/**
 * Adds to the resting pose, in which the head is already out, so a lift and tilt of 0 still show
 * it.
 */
function lookOut(part: Parts, lift: number, tilt: number): void {
  part('eyes').opacity = 0;
  part('head').y += lift;
  part('head').angle += tilt;
}
const motions: Record<string, Motion> = {
  daiji: {
    seconds: 3,
    pose(t, part) {
      // Sets the head outright instead of adding to it: small, flat and unseen, down in the hole.
      assign(part('head'), { y: -6, scaleX: 0.5, scaleY: 0.05, opacity: 0 });
      part('paws').opacity = 0;
      part('glow').opacity = 0;
      part('eyes').x += 6 * wave(t);
      // A blink late in the three seconds, from about 2.7 to 2.94; at its height a tenth of the
      // eyes' height is left.
      part('eyes').scaleY *= 1 - 0.9 * arc(t, 0.9, 0.98);
    },
  },
  kai: { seconds: 1.6, pose: (t, part) => lookOut(part, 2 * wave(t), 3 * wave(t, 0.25)) },
  shengli: { seconds: 0.5, pose: (t, part) => lookOut(part, 22 * arc(t), 0) },
  shengli2: { seconds: 0.7, pose: (t, part) => lookOut(part, 6 * Math.abs(wave(t)), 16 * wave(t)) },
};

const hole = () =>
  oval(0, 38, 66, 27, ink, faded(0.16)) +
  oval(0, 24, 64, 36, material.soilLow) +
  oval(0, 20, 61, 33, material.soilHi) +
  oval(0, 20, 47, 24, '#3A2030');
/**
 * Only the front half of the edge, between the outer and inner curve. It is stacked above the
 * head, so the head seems to come out from behind it. The lumps sit higher towards the sides to
 * follow the curve: y is about 49 at x 15 and 41 at x -44.
 */
const rim = () =>
  area('M-64 24a64 36 0 0 0 128 0L47 20a47 24 0 0 1-94 0z', material.soil) +
  [-44, -17, 15, 43].map((x) => oval(x, 53 - Math.abs(x) * 0.28, 13, 7, material.soilHi)).join('');
const eyes = () => [-13, 13].map((x) => oval(x, 23, 8, 9, white) + disc(x, 25, 4, ink)).join('');

/** Two eyes in a dark hole, or a head that looks out of it into the sun. */
export function burrowFigure(who: Dweller): FigureData {
  const [face, fur] = dwellers[who];
  // Boxes and pivots count upwards, the shapes inside them downwards: the eyes are drawn at y 23,
  // turn about -23 and fit a box from -36 to -10. The taller box leaves room above for the face.
  const box = [-70, -70, 140, 150] as const;
  const paws = () => [-34, 34].map((x) => oval(x, 41, 13, 10, ink, faded(0.25)) + oval(x, 38, 13, 10, fur)).join('');
  const head = () => oval(0, 28, 32, 20, fur) + placed(face, 0, -13, 104);
  return {
    name: `burrowSwitch/${who}`,
    width: pitch,
    height: pitch,
    parts: assemble([
      drawn('glow', 'burrowSwitch/glow', box, [0, 0], () => rect(-66, -66, 132, 132, 26, tone.sun.hi)),
      drawn('hole', 'burrowSwitch/hole', box, [0, 0], hole),
      drawn('eyes', 'burrowSwitch/eyes', [-24, -36, 48, 26], [0, -23], eyes),
      drawn('head', `burrowSwitch/head ${who}`, box, [0, -30], head),
      drawn('rim', 'burrowSwitch/rim', box, [0, 0], rim),
      drawn('paws', `burrowSwitch/paws ${who}`, box, [0, 0], paws),
    ]),
    motion: (name) => motions[name],
    names: Object.keys(motions),
  };
}

/** A raised bed with a fence behind it: turf round the burrows, plants on bare soil elsewhere. */
export function bed(board: readonly string[], who: Dweller): Picture {
  const [w, h] = [board[0].length * pitch, board.length * pitch];
  // The margins are equal on opposite sides, though the fence stands only at the top, so the
  // middle of the picture stays the middle of the board.
  return drawing(`burrowSwitch/bed ${who} ${board}`, [-30, -110, w + 60, h + 220], () => {
    // Spreads the pales evenly and halves what is left over. Three columns are 420 wide: ten
    // pales, the first at 3 and the last at 417.
    const pales = Array.from({ length: Math.floor(w / 46) + 1 }, (_, i) =>
      at(
        (w % 46) / 2 + 46 * i,
        -20,
        area('M-14 0V-66L0-84L14-66V0z', white, 'stroke="#D5C6AE" stroke-width="2"') +
          area('M7 0V-75L14-66V0z', '#E6DCCB'),
      ),
    );
    const plots = board.flatMap((text, l) =>
      [...text].map((sign, c) => {
        // The upper sheet is 6 shorter, which leaves a darker edge below.
        const turf = rect(-66, -66, 132, 132, 26, '#3F9A4A') + rect(-66, -66, 132, 126, 26, '#68C364');
        const plant = oval(0, 32, 30, 9, material.soilLip, faded(0.5)) + placed(dwellers[who][2], 0, 0, 70);
        return at((c + 0.5) * pitch, (l + 0.5) * pitch, sign === 'o' ? turf : plant);
      }),
    );
    // Later shapes cover earlier ones: the wood begins at -26 and hides the feet of the pales,
    // which stand at -20.
    return [
      rect(-10, -70, w + 20, 14, 4, '#E6DCCB'),
      ...pales,
      rect(-26, -6, w + 52, h + 56, 40, ink, faded(0.16)),
      rect(-26, -26, w + 52, h + 64, 40, material.woodLip),
      rect(-26, -26, w + 52, h + 52, 40, material.woodHi),
      rect(-8, -8, w + 16, h + 16, 28, material.soilLip),
      rect(-8, 0, w + 16, h + 8, 28, material.soilLow),
      ...plots,
    ].join('');
  });
}

/** Carries the number of a line or a column. */
export const sign = (): Picture =>
  drawing('burrowSwitch/sign', [-22, -22, 44, 44], () =>
    [disc(0, 3, 22, material.woodLip), disc(0, 0, 22, tone.paper.base), line('M-14-7q3-7 9-8', white, 3)].join(''),
  );
