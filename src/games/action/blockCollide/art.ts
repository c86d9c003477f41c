/*
 * Draws the pictures of this game as SVG shapes: the friends, hearts, blocks and rails, the seesaw
 * with its rim, the iron ball and the water. Sizes come from the same constants and outlines that
 * the level gives to its physics bodies, so a change there moves picture and body together.
 * Heights count downwards in these drawings but upwards in the level, which is why outlines and
 * angles change their sign on the way.
 */
import broken from '~icons/fluent-emoji-flat/broken-heart?raw';
import cat from '~icons/fluent-emoji-flat/cat-face?raw';
import dog from '~icons/fluent-emoji-flat/dog-face?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import pig from '~icons/fluent-emoji-flat/pig-face?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face?raw';
import heart from '~icons/fluent-emoji-flat/red-heart?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { shaded } from '../../../art/figures/build/colour';
import { asBoard } from '../../../art/scenery/behind';
import { type Block, ironRadius, outlineOf, seesaw as plank, radius, type Who } from './things';

const looks: Record<Who, readonly [string, ToneName]> = {
  cat: [cat, 'sky'],
  dog: [dog, 'sun'],
  pig: [pig, 'teal'],
  rabbit: [rabbit, 'grape'],
  panda: [panda, 'leaf'],
  frog: [frog, 'pink'],
};

/** A friend in a ball, no larger than its body; the face fills it, and the ears stand out. */
export const friend = (who: Who) =>
  drawing(
    `blockCollide ${who}`,
    [-radius, -radius, 2 * radius, 2 * radius],
    () => {
      const [face, colour] = looks[who];
      return disc(0, 0, radius, white) + disc(0, 0, radius - 5, tone[colour].base) + placed(face, 0, -5, 110);
    },
    24,
  );

export const wish = () => emoji('blockCollide heart', heart, 58);
export const brokenHeart = () => emoji('blockCollide broken heart', broken, 66);

/** A toy block, with arrows the ways it slides. */
export function block(shape: Block) {
  const { size, colour, isWedge, rail, angle = 0 } = shape;
  // The way the rail runs, in whole degrees with up as 90. The look turns along with its block, so
  // the arrows have to make up for the block's own angle: a block tilted by -22 on an upright rail
  // gets them at -22 - 90 = -112, and they stand upright again on the screen.
  const heading = Math.round((Math.atan2(rail[1][1] - rail[0][1], rail[1][0] - rail[0][0]) * 180) / Math.PI);
  // Every value that shapes the picture has to stand in its name, or two different blocks would
  // share one name. Heading and angle count only by their difference.
  const name = `blockCollide block ${size} ${colour} ${isWedge} ${heading - angle}`;
  const made = drawing(
    name,
    [-size[0] / 2, -size[1] / 2, ...size],
    () => {
      const colours = tone[colour];
      const inset = (value: number, by: number) => value - Math.sign(value) * by;
      // The corners are drawn in by 9 and the stroke of 18 adds 9 again, so the rounded block ends
      // at its body's edge: a half width of 120 becomes 111, then 120. A wedge comes in further at
      // the sides, where its corners are sharp. Its tip stays in the middle, since the sign of 0
      // is 0.
      const d = polygon(outlineOf(shape).map(([x, y]) => [inset(x, isWedge ? 20 : 9), inset(-y, 9)]));
      const rounded = (fill: string) => area(d, fill, `stroke="${fill}" stroke-width="18" stroke-linejoin="round"`);
      const arrows = line('M-10-11L-22 0L-10 11M10-11L22 0L10 11M-20 0H20', white, 7);
      return [
        at(0, 8, rounded(colours.lip)),
        rounded(colours.hi),
        at(0, 4, rounded(colours.base), 0.97),
        at(0, isWedge ? size[1] / 6 : 0, arrows, 1, angle - heading),
      ].join('');
    },
    20,
  );
  return asBoard(made);
}

/** From its start to the right. */
export const rail = (length: number, colour: ToneName) =>
  drawing(
    `blockCollide rail ${length} ${colour}`,
    [0, -14, length, 28],
    () => {
      const d = `M0 0H${length}`;
      const ends = [0, length].map((x) => disc(x, 0, 17, white) + disc(x, 0, 10, tone[colour].base)).join('');
      return line(d, ink, 22, faded(0.14)) + line(d, white, 7, 'stroke-dasharray="2 18"') + ends;
    },
    20,
  );

/**
 * Ten units longer than the rim's body shape, 54 instead of 44; the extra length hangs down over
 * the plank.
 */
export const rim = () =>
  drawing('blockCollide rim', [-9, -plank.rim / 2, 18, plank.rim + 10], () =>
    rect(-9, -plank.rim / 2, 18, plank.rim + 10, 8, material.woodLip),
  );

/**
 * The box leaves a rim's height free below as well as above, which keeps the plank at its middle.
 */
export const seesaw = () =>
  drawing(
    'blockCollide seesaw',
    [-plank.length / 2, -plank.height / 2 - plank.rim, plank.length, plank.height + 2 * plank.rim],
    () => {
      const [x, y] = [-plank.length / 2, -plank.height / 2];
      return [
        rect(x, y, plank.length, plank.height + 6, 12, material.woodLip),
        rect(x, y, plank.length, plank.height - 4, 11, material.wood),
        line(`M${x + 16} ${y + 6}H${-x - 16}`, material.woodHi, 5),
      ].join('');
    },
    10,
  );

export const iron = () =>
  drawing(
    'blockCollide iron',
    [-ironRadius, -ironRadius, 2 * ironRadius, 2 * ironRadius],
    () =>
      [
        disc(0, 0, ironRadius, tone.grey.deep),
        disc(-2, -4, ironRadius - 7, tone.grey.lip),
        oval(-20, -24, 16, 10, tone.grey.hi),
        line('M-16 14h32M-16 26h32', tone.grey.deep, 7),
      ].join(''),
    10,
  );

export const water = () =>
  drawing('blockCollide water', [-520, 0, 1040, 620], () => {
    // Multiplying by 277 and wrapping at 960 scatters the starts without chance: -480, -203, 74
    // and so on, each row 22 lower than the last.
    const ripples = Array.from(
      { length: 14 },
      (_, i) => `M${((i * 277) % 960) - 480} ${48 + 22 * i}q15-10 30 0t30 0`,
    ).join('');
    // One curve of 40 units and 25 mirrored ones make 1040, the full width from -520 to 520; a
    // change of either number must keep that sum.
    const waves = `M-520 0q20-16 40 0${'t40 0'.repeat(25)}V620H-520z`;
    return (
      area(waves, material.waterHi) +
      at(0, 10, area(waves, material.water)) +
      at(0, 84, area(waves, material.waterLow)) +
      // Between the keys.
      [-184, -96, 0, 92, 180]
        .map((x, i) => placed(shaded(fish, '#0F5D97', '#2588C6'), x, 118 + 30 * ((i * 2) % 3), 48 + 8 * ((i * 3) % 5)))
        .join('') +
      line(ripples, material.waterHi, 5, faded(0.6))
    );
  });
