/*
 * Draws what the battle needs: fighters, scenery, the ground they stand on, crests and a halo.
 * Fighters are shared figures dressed anew. A country is painted in layers from back to front:
 * sky, then hills, road and castle, then the camp. Five countries with two foes each, and two
 * levels per foe, make twenty levels. The remaining drawings are built from plain shapes, and in
 * them too whatever comes later covers what came before.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import maple from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import tree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import tentByNight from '~icons/fluent-emoji-flat/tent?raw';
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { crown } from '../../../art/figures/accessories/crown';
import { dagger } from '../../../art/figures/accessories/dagger';
import { helmet } from '../../../art/figures/accessories/helmet';
import { shield } from '../../../art/figures/accessories/shield';
import { beard } from '../../../art/figures/cast/beard';
import { boy } from '../../../art/figures/cast/boy';
import { dragon } from '../../../art/figures/cast/dragon';
import { ghost } from '../../../art/figures/cast/ghost';
import { goblin } from '../../../art/figures/cast/goblin';
import { guard } from '../../../art/figures/cast/guard';
import { hero } from '../../../art/figures/cast/hero';
import { ninja } from '../../../art/figures/cast/ninja';
import { ogre } from '../../../art/figures/cast/ogre';
import { skeleton } from '../../../art/figures/cast/skeleton';
import { spider } from '../../../art/figures/cast/spider';
import { troll } from '../../../art/figures/cast/troll';
import { wizard } from '../../../art/figures/cast/wizard';
import { wolf } from '../../../art/figures/cast/wolf';
import { zombie } from '../../../art/figures/cast/zombie';
import { withoutMoon } from '../../../art/things/nature';
import { clouds, hills, type Layer, place, props, sky } from '../../../kits/screen/layers';
import { pitchOf } from './field';

/**
 * The icon is imported under another name so that camp and country both use this version, without
 * the moon.
 */
const tent = withoutMoon(tentByNight);

/**
 * The unit for the shortest chains is built on the same boy; its sun colour and the shield in
 * place of the dagger tell them apart.
 */
export const soldier = boy.with({ wears: [helmet, dagger] });
export const king = beard.with({ colour: tone.berry, wears: [crown, shield] });
/** What chains of at least so many become. */
export const units = [
  [2, boy.with({ colour: tone.sun, wears: [helmet, shield] })],
  [6, guard],
  [10, ninja],
  [14, hero],
] as const;

/** Grass, and the road to the enemy's castle. Layers count y down. */
const land =
  (grass: string, road: string): Layer =>
  ({ w, h }) =>
    rect(-w, -395, 2 * w, 2 * h, 0, grass) +
    rect(-w, -362, 2 * w, 84, 0, road) +
    rect(-w, -362, 2 * w, 8, 0, ink, faded(0.08)) +
    [-420, -250, -60, 90, 330, 500].map((x, i) => oval(x, -335 + 30 * (i % 2), 16, 6, ink, faded(0.1))).join('');

/** The army's camp, between the keys: the country's middle lies right of the screen's. */
const fire = [
  line('M-26 0L26-10M-26-10L26 0', material.woodLip, 11),
  area('M-19-6Q-26-34-6-58Q-2-40 6-44Q8-54 4-66Q28-40 19-6z', tone.orange.base),
  area('M-10-6Q-12-24 0-36Q12-22 10-6z', tone.sun.hi),
].join('');
/**
 * Everything is measured up from `h`, so the camp keeps to the lower edge whatever the height of
 * the view. The shift of -45 applies to the whole group: the fire at 8 ends up at -37, and the
 * plants at -178 and 176 at -223 and 131. The shadow comes first, to lie under the tents.
 */
const camp =
  (plant: string): Layer =>
  ({ h }) =>
    at(
      -45,
      0,
      [
        oval(0, h - 44, 190, 34, ink, faded(0.1)),
        placed(tent, -92, h - 96, 124),
        placed(tent, 98, h - 88, 108),
        at(8, h - 44, fire, 1.05),
        placed(plant, -178, h - 72, 78),
        placed(plant, 176, h - 66, 66),
      ].join(''),
    );

/**
 * Since y counts down, a rise of 40 becomes -40 and lifts the layers. Sky and camp are left out of
 * this in `country`, so they stay put while hills, road and castle move together.
 */
const shiftedBy =
  (rise: number, ...layers: Layer[]): Layer =>
  (view) =>
    at(0, -rise, layers.map((layer) => layer(view)).join(''));

/** `rise` is how much higher than in the level's own space its road is seen. */
const country =
  (name: string, air: [string, string], far: string, grass: string, road: string, plant: string) => (rise: number) =>
    place(
      `mergeBattle ${name}`,
      sky(air[0], air[1], air[1], air[1]),
      shiftedBy(
        rise,
        () => at(0, -210, clouds({ w: 0, h: 0 })),
        hills(-480, far, 300),
        land(grass, road),
        props([castle, 292, -500, 270], [tent, -345, -435, 150], [plant, -60, -430, 112], [plant, 24, -418, 84]),
      ),
      camp(plant),
    );

/** Two levels in each, against one foe, and two more against the other. */
export const countries = [
  {
    foes: [goblin, wolf],
    paint: country('meadow', ['#5CC3FA', '#D5F2FF'], '#9ADFB4', '#6FCC72', '#F3D9A4', maple),
    floor: ['#F7E3B4', '#F0D69E'],
  },
  {
    foes: [skeleton, spider],
    paint: country('desert', ['#FFA877', '#FFE9C4'], '#F0A483', '#F3C074', '#FFEBC2', cactus),
    floor: ['#FFF0CF', '#FBE3B5'],
  },
  {
    foes: [troll, ghost],
    paint: country('snow', ['#7FB5F0', '#E4F3FF'], '#B5D5F2', '#F0F8FF', '#C4D6EC', tree),
    floor: ['#CFE4F6', '#BFD9F0'],
  },
  {
    foes: [ogre, zombie],
    paint: country('forest', ['#4FC9C0', '#DDF8DC'], '#5DB88A', '#3FA565', '#DDB985', tree),
    floor: ['#C7E8A2', '#B8DF90'],
  },
  {
    foes: [dragon, wizard],
    paint: country('dusk', ['#5A3FAE', '#FFB3A8'], '#8A69C4', '#6C5BB8', '#B7A6E0', tree),
    floor: ['#DDD2F5', '#CFC2EE'],
  },
];

/** Flagstones in rows and columns: they show who stands in line with whom. */
export function drillGround(rows: readonly string[], floor: readonly string[]) {
  // The pitch comes from the same rows that the ground is drawn for, so that stones and soldiers
  // can share one grid.
  const pitch = pitchOf(rows);
  // Three rows of four at a pitch of 80 give 320 by 240. The width is read from the first row, so
  // all rows should be equally long.
  const [w, h] = [rows[0].length * pitch, rows.length * pitch];
  // Only the shape of the rows counts: a cell gets its stone whatever its letter. Stones are inset
  // by 3 on each side, which leaves 6 between neighbours; at a pitch of 80 the first runs from 3
  // to 77 and the next begins at 83. The two floor colours alternate like a chessboard.
  const stones = () =>
    rows.flatMap((row, y) =>
      [...row].map((_, x) => rect(x * pitch + 3, y * pitch + 3, pitch - 6, pitch - 6, 18, floor[(x + y) % 2])),
    );
  // Size, pitch and first floor colour go into the name, so that different grounds are named
  // differently. Two floors with the same first colour and size would share a name. The lip
  // reaches 22 below the stones and the wood 12, so 10 of the lip stays visible.
  return drawing(
    `mergeBattle ground ${w}×${h} ${pitch} ${floor[0]}`,
    [0, 0, w, h],
    () =>
      rect(-12, -4, w + 24, h + 26, 30, material.woodLip) +
      rect(-12, -12, w + 24, h + 24, 30, material.wood) +
      stones().join(''),
    26,
  );
}

/** A shield that carries a number. */
export const crest = ({ base, lip }: Tones) =>
  drawing(`mergeBattle crest ${base}`, [-50, -52, 100, 104], () => {
    // One outline, used three times: as a white rim, as the dark lip, and as the face, squeezed
    // and moved up. The top stays where it was, as -48 × 0.92 - 4 is about -48, while the lower
    // tip goes from 54 to about 46 and lets the lip show.
    const outline = 'M0-48Q22-38 44-40V4Q44 38 0 54Q-44 38-44 4V-40Q-22-38 0-48z';
    return (
      line(outline, white, 12) + area(outline, lip) + area(outline, base, 'transform="translate(0 -4) scale(1 .92)"')
    );
  });

/**
 * Each smaller disc covers the middle of the last, leaving a white ring 7 wide and a darker one of
 * 11 around the bright centre.
 */
export const halo = drawing(
  'mergeBattle halo',
  [-60, -60, 120, 120],
  () => disc(0, 0, 60, white) + disc(0, 0, 53, tone.sun.base) + disc(0, 0, 42, tone.sun.hi),
);
