/*
 * Draws everything seen in the climb, from fluent emoji and hand-made shapes. A theme is an index
 * into themes, and sky, land, towers, roof, airship and flier all take their looks from it, while
 * blocks are coloured by their gait. Within a picture, y counts downwards and later shapes cover
 * earlier ones, so the order in the lists matters.
 */
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import bear from '~icons/fluent-emoji-flat/bear?raw';
import bird from '~icons/fluent-emoji-flat/bird?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import tent from '~icons/fluent-emoji-flat/circus-tent?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import eagle from '~icons/fluent-emoji-flat/eagle?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import hamster from '~icons/fluent-emoji-flat/hamster?raw';
import bolt from '~icons/fluent-emoji-flat/high-voltage?raw';
import home from '~icons/fluent-emoji-flat/house-with-garden?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import monkey from '~icons/fluent-emoji-flat/monkey-face?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import sleeper from '~icons/fluent-emoji-flat/sleeping-face?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import flag from '~icons/fluent-emoji-flat/triangular-flag?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { cat } from '../../../art/figures/cast/cat';
import { frog } from '../../../art/figures/cast/frog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import type { FigureData } from '../../../engine';
import { beams, place, sky, specks } from '../../../kits/screen/layers';
import type { Gait } from './gaits';
import { blockSize, towerWidth, wingWidth } from './ReachTheTopDef';

/**
 * Keeps the names of these pictures apart from those of other games. Whatever changes a picture,
 * such as theme, gait or hatch, belongs in its name too.
 */
const own = (name: string) => `reachTheTop ${name}`;

/** Here whoever loses is knocked over, not just sad. */
const toppling = (figure: FigureData): FigureData => ({
  ...figure,
  // Swaps a single motion: when the figure is asked for "shibai" it performs "siwang". All other
  // names pass through.
  motion: (name) => figure.motion(name === 'shibai' ? 'siwang' : name),
});

/** `wall` has the colours of the towers: plaster, beams and panes. */
export const themes = [
  {
    hero: toppling(rabbit),
    sky: ['#35ABF7', '#D5F1FF'],
    far: '#A5E3C4',
    top: '#4FBF62',
    soil: material.soil,
    plant: tree,
    flier: bird,
    wall: ['#FFF3DC', '#F0B98A', '#8CCBEE'],
  },
  {
    hero: toppling(pig),
    sky: ['#A48BF5', '#FFE0EF'],
    far: '#F9BFDD',
    top: '#7CE588',
    soil: material.soil,
    plant: tent,
    flier: balloon,
    wall: ['#FFF0F8', '#E79BC9', '#B9A2F5'],
  },
  {
    hero: toppling(cat),
    sky: ['#FF9A76', '#FFEBC2'],
    far: '#F2AE8E',
    top: '#FFE2A8',
    soil: '#E0A063',
    plant: cactus,
    flier: eagle,
    wall: ['#FFF2D2', '#D98F5C', '#8FCFC6'],
  },
  {
    hero: toppling(panda),
    sky: ['#5C8FE0', '#DDF3FF'],
    far: '#BBD9F5',
    top: white,
    soil: '#8FC4E8',
    plant: fir,
    flier: snowflake,
    wall: ['#F4FAFF', '#8FB2DE', '#F2C27E'],
  },
  {
    hero: toppling(frog),
    sky: ['#1E1650', '#7450CE'],
    far: '#5A43A8',
    top: '#38AC62',
    soil: '#6B4A5C',
    plant: home,
    flier: planet,
    wall: ['#7A63C8', '#4A3694', '#FFDF8A'],
  },
];

/**
 * The last theme has a night sky, so it gets specks where the others have beams of light.
 */
export const heaven = (theme: number) =>
  place(own(`sky ${theme}`), sky(...themes[theme].sky), theme === 4 ? specks(4, 0.7) : beams(300, 0.07));

/** Hills, plants and the soil; the figure stands on its origin. */
export function landPicture(theme: number) {
  const { far, top, soil, plant } = themes[theme];
  // The frame reaches 420 to each side and 380 up and down, which puts the origin in its middle.
  // Soil begins at y 0, where the feet are, and hills and plants rise above it.
  return drawing(
    own(`land ${theme}`),
    [-420, -380, 840, 760],
    () =>
      [
        oval(-230, 20, 290, 250, mix(far, white, 0.3)),
        oval(250, 20, 300, 180, far),
        placed(plant, -128, -56, 124),
        placed(plant, 134, -40, 88),
        rect(-420, 0, 840, 380, 0, soil),
        ...[
          [-240, 150],
          [-60, 230],
          [120, 190],
          [260, 290],
          [230, 90],
          [-190, 320],
        ].map(([x, y]) => oval(x, y, 22, 12, ink, faded(0.12))),
        // Somebody lives down there.
        oval(0, 232, 128, 54, ink, faded(0.35)),
        oval(0, 262, 96, 20, '#F2D49A'),
        placed(hamster, -14, 232, 76),
        ...[62, 80, 70].map((x, i) => disc(x, 262 - 12 * (i >> 1), 11, material.wood)),
        placed(shell, -176, 176, 44, faded(0.55)),
        ...Array.from({ length: 18 }, (_, i) => disc(48 * i - 408, 22, 26, top)),
        rect(-420, -4, 840, 28, 0, top),
        rect(-72, 62, 144, 96, 18, material.woodLip),
        rect(-72, 58, 144, 92, 18, material.woodHi),
      ].join(''),
    0,
  );
}
const neighbours = [bear, koala, monkey, hamster];
/**
 * The number wraps round after four, so any count of storeys can be peopled: 5 gives the koala
 * again, as 1 does.
 */
export const neighbourPicture = (i: number) => emoji(own(`neighbour ${i % 4}`), neighbours[i % 4], 42);

/**
 * One storey of the towers on both sides, as high as a block: a hatch through which a block comes, or a window. Only
 * wide screens show the wing outside, in which the blocks wait.
 */
export function storeyPicture(theme: number, isHatch: boolean) {
  const [plaster, beam, pane] = themes[theme].wall;
  const { height } = blockSize;
  // Tower and wing side by side, 108 + 232 = 340.
  const width = towerWidth + wingWidth;
  // The beam takes the lowest 7 of the 66. A hatch is a dark band from 4 down to 59, right on top
  // of it, and runs through the whole width, so that the block's way from wing to tower looks
  // open. A window stays within the tower.
  return drawing(
    own(`storey ${theme} ${isHatch}`),
    [0, 0, width, height],
    () =>
      [
        rect(0, 0, width, height, 0, mix(plaster, beam, 0.3)),
        rect(0, 0, towerWidth, height, 0, plaster),
        rect(0, height - 7, width, 7, 0, beam),
        isHatch
          ? rect(0, 4, width, height - 11, 0, ink, faded(0.42))
          : rect(6, 4, 66, height - 12, 14, beam) + rect(11, 9, 56, height - 17, 10, pane),
      ].join(''),
    0,
  );
}
/**
 * The same outline is drawn twice, the darker lip 8 lower, so that it shows as an edge beneath the
 * roof. The eaves stand out 16 beyond the tower on both sides.
 */
export const roofPicture = (theme: number) =>
  drawing(own(`roof ${theme}`), [0, 0, towerWidth, 92], () => {
    const [plaster, beam] = themes[theme].wall;
    return (
      area('M-16 92L30 22Q54-10 78 22L124 92z', tone.berry.lip) +
      area('M-16 84L30 14Q54-18 78 14L124 84z', tone.berry.base) +
      disc(54, 50, 15, beam) +
      disc(54, 50, 9, plaster)
    );
  });
/** Between the roofs: whoever gets there has made it. */
export const finishPicture = () =>
  drawing(own('finish'), [-220, 0, 440, 90], () => {
    // Follows the rope drawn below: 0 at both ends, 210 from the middle, and 44 at the middle. A
    // quadratic curve gets only halfway to its control point, hence the 88 there. Changing one
    // means changing the other, or the flags come off the rope.
    const yAt = (x: number) => 44 - 44 * (x / 210) ** 2;
    const flags = (['berry', 'sun', 'sky', 'leaf', 'pink', 'orange', 'teal'] as const).map((colour, i) => {
      // Seven flags, 58 apart, from -174 to 174. Each is 44 wide, which leaves gaps of 14.
      const x = 58 * (i - 3);
      return area(`M${x - 22} ${yAt(x - 22)}L${x + 22} ${yAt(x + 22)}L${x} ${yAt(x) + 40}z`, tone[colour].base);
    });
    return line('M-210 0Q0 88 210 0', white, 5) + flags.join('');
  });

/** Its passenger has the best view. */
export const airship = (theme: number) =>
  drawing(own(`airship ${theme}`), [-66, -90, 132, 200], () => {
    // Balloon and stripe colours by theme, in the order of themes; a further theme needs a further
    // pair here.
    const [main, stripe] = [
      [tone.berry, tone.sun],
      [tone.teal, tone.sun],
      [tone.sky, tone.paper],
      [tone.orange, tone.paper],
      [tone.pink, tone.sun],
    ][theme];
    // Ropes first, so that the balloon hides their upper ends, and the basket last, so that the
    // passenger sits in it and not before it. Theme 3 takes the bear, theme 4 the koala.
    return [
      line('M-34 34L-20 76M34 34L20 76', material.ropeLip, 4),
      area('M0-88C46-88 66-54 66-22C66 12 34 30 26 46H-26C-34 30-66 12-66-22C-66-54-46-88 0-88z', main.base),
      area('M0-88C26-70 30 0 14 46H-14C-30 0-26-70 0-88z', stripe.base),
      line('M-46-44Q-38-62-24-68', white, 7, faded(0.8)),
      placed(neighbours[(theme + 1) % 4], 0, 70, 40),
      rect(-24, 78, 48, 30, 9, material.woodLip),
      rect(-24, 76, 48, 26, 9, material.wood),
    ].join('');
  });

export const flierPicture = (theme: number) => emoji(own(`flier ${theme}`), themes[theme].flier, 70);

/**
 * The record type demands a look for every gait, so a new one won't compile until it has a colour.
 * Without a sign the block gets a face.
 */
export const gaitLooks: Record<Gait, { colour: ToneName; sign?: string }> = {
  steady: { colour: 'sun' },
  slow: { colour: 'leaf', sign: snail },
  fast: { colour: 'berry', sign: bolt },
  rocket: { colour: 'grape', sign: rocket },
  brakes: { colour: 'teal', sign: turtle },
  halts: { colour: 'sky', sign: sleeper },
  feints: { colour: 'orange', sign: fox },
};

/** A toy block with its sign at both ends, so that it is known as soon as it peeps in. */
export function blockPicture(gait: Gait) {
  const { colour, sign } = gaitLooks[gait];
  const { width, height } = blockSize;
  const t = tone[colour];
  // One end of the block: the sign on a white disc, or else two eyes and a smile around the same
  // x.
  const mark = (x: number) =>
    sign
      ? disc(x, 30, 24, white, faded(0.9)) + placed(sign, x, 30, 38)
      : disc(x - 9, 25, 4, t.deep) + disc(x + 9, 25, 4, t.deep) + line(`M${x - 8} 36q8 8 16 0`, t.deep, 4);
  // The lip fills the full height and the face stops 8 short of it, which leaves a darker lower
  // edge. The gloss from 66 to 134 lies between the two marks, centred at 33 and 167.
  return drawing(own(`block ${gait}`), [0, 0, width, height], () =>
    [
      light(t),
      rect(0, 0, width, height, 14, t.lip),
      rect(0, 0, width, height - 8, 14, lit(t)),
      rect(66, 5, 68, 5, 3, white, faded(0.5)),
      mark(33),
      mark(width - 33),
    ].join(''),
  );
}

export const flagPicture = () => emoji(own('flag'), flag, 96);
/**
 * The faint ink plate lies 8 lower and is drawn first, so that only its lower rim shows, as a
 * shadow.
 */
export const startPlate = () =>
  drawing(
    own('start'),
    [0, 0, 440, 100],
    () => rect(0, 8, 440, 100, 50, ink, faded(0.2)) + rect(0, 0, 440, 100, 50, tone.paper.base),
  );
