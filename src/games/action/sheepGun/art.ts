/*
 * Builds the SVG markup for a ball of wool, a goal and the backdrops of each theme. A backdrop is
 * a `Scenery`: colours for sky and ground, and two functions, `far` and `near`, that join the
 * markup of small helpers when they are called. The order of joining is the order of painting, so
 * later pieces cover earlier ones, and y grows downward. Farm, football and christmas have a
 * function that fills in what their hours share; the other themes are written out in `sceneries`.
 */
import blossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import fir from '~icons/fluent-emoji-flat/christmas-tree?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import pine from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import { ink, material, type Tones, tone, white, world } from '../../../art/drawing/palette';
import { area, at, chance, clipped, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { cloudMarkup, flowerMarkup } from '../../../art/things/nature';
import { bunting, floorLine, type Scenery, stands } from '../common/oneShot/art';
import type { ThemeName } from './course';

export const woolBall = () =>
  drawing('sheepGun wool', [-28, -28, 56, 56], () => {
    const { hi, base, lip } = tone.berry;
    // The threads run out to a radius of 28 or so, past the wool's 27, and are clipped to the ball
    // so that they end exactly at its edge.
    const threads =
      line('M-26-8Q0-18 22-20M-28 4Q0-8 28-9', hi, 4) +
      line('M-14 4Q-8 18 2 28M0 0Q6 14 16 23M13-3Q17 7 24 13', lip, 4);
    // The white disc lies beneath and is 4 wider in radius, which leaves a light rim round the
    // wool.
    return disc(0, 0, 31, white) + disc(0, 0, 27, base) + clipped('ball', disc(0, 0, 27, white), threads);
  });

/**
 * The origin is on the ground, midway between the posts, so everything stands at negative y.
 */
export const goal = () =>
  drawing('sheepGun goal', [-96, -156, 192, 156], () => {
    const posts = 'M-88-4V-148H88V-4';
    let net = '';
    // Threads stand at −66, −44 and so on to 66. The loop stops short of 88, where the post itself
    // is.
    for (let x = -66; x < 88; x += 22) net += `M${x}-148V0`;
    // The rows run from −126 to −16 and leave out the ground line at 0.
    for (let y = -126; y < 0; y += 22) net += `M-88 ${y}H88`;
    // From back to front: the dark inside, the net, the rear frame, then the posts. The grey line
    // of 17 under the white one of 12 shows as an outline of 2.5 on either side, and the dashes
    // put a red band of 12 on the posts every 58.
    return [
      rect(-88, -148, 176, 148, 0, tone.navy.deep, faded(0.42)),
      line(net, white, 2.5, faded(0.8)),
      line('M-88-148L-62-118H62L88-148M-62-118V-20H62V-118M-88 0L-62-20M88 0L62-20', white, 4, faded(0.8)),
      line(posts, tone.grey.lip, 17),
      line(posts, white, 12),
      line(posts, tone.berry.base, 12, 'stroke-dasharray="12 46"'),
    ].join('');
  });

const hills = (y: number, edge: string, fill: string, way = 1) => {
  // Four arcs of 280 lead from −560 to 560. Each `t` mirrors the arc before it, so hills and dips
  // alternate, 45 above and below `y`; a `way` of −1 starts with a dip.
  const d = `M-560 ${y}q140 ${-90 * way} 280 0t280 0t280 0t280 0V${floorLine}H-560z`;
  // The same shape is laid on top 10 lower, so that `edge` stays visible as a bright rim along the
  // crest.
  return area(d, edge) + at(0, 10, area(d, fill));
};
const clouds = (opacity: number) =>
  at(-190, -270, cloudMarkup, 0.9, 0, faded(opacity)) + at(200, -90, cloudMarkup, 0.7, 0, faded(opacity));
const pale = (raw: string, x: number, y: number, size: number, opacity = 0.45) =>
  placed(raw, x, y, size, faded(opacity));

/** Not a full moon, which would look like something to bounce off. */
const crescent = (x: number, y: number) =>
  at(x, y, area('M14-48a50 50 0 1 0 34 66a44 44 0 0 1-34-66z', '#FFF6D8', faded(0.55)));

/** Snow, petals or stars, all over the sky. */
function specks(colour: string, size: number): string {
  const random = chance(size);
  // With `random` between 0 and 1, the specks spread over x −500 to 500 and y −800 to 400, and
  // their radius is half to one and a half times `size`: 2 to 6 for a size of 4.
  return Array.from({ length: 46 }, () =>
    disc(1000 * random() - 500, 1200 * random() - 800, size * (0.5 + random()), colour, faded(0.35)),
  ).join('');
}

function skyline(top: number, wall: string, windows: string, shift: number): string {
  // Nine houses, 116 wide and 126 apart, leave gaps of 10.
  return Array.from({ length: 9 }, (_, i) => {
    // `(i * 7) % 4` goes 0, 3, 2, 1 and round again, so the roofs lie 0, 138, 92 and 46 below
    // `top`: uneven, yet the same at every call.
    const [x, y] = [-560 + shift + 126 * i, top + 46 * ((i * 7) % 4)];
    let lights = '';
    // A window is 30 high and its row starts more than 40 above the floor line, so at least 10 of
    // wall remains under the last one.
    for (let row = y + 26; row < floorLine - 40; row += 62)
      lights += rect(x + 22, row, 26, 30, 6, windows) + rect(x + 68, row, 26, 30, 6, windows);
    // The wall goes 20 below the floor line, which puts its rounded lower corners out of the way.
    // The lights must follow it or it would cover them.
    return rect(x, y, 116, floorLine - y + 20, 12, wall) + lights;
  }).join('');
}

/** The frame's roof, with a row of tiles along its eaves. */
const roof = ({ hi, base, lip }: Tones, eaves = lip) =>
  [
    area('M-372-478L-300-580H300L372-478z', base, `stroke="${base}" stroke-width="10" stroke-linejoin="round"`),
    line('M-322-546H322M-346-513H346', lip, 4, faded(0.4)),
    line('M-300-582H300', hi, 14),
    area(`M-378-496v12${'a27 16 0 0 0 54 0'.repeat(14)}v-12z`, eaves),
  ].join('');

/**
 * The upright joints of the two rows are offset against each other, as in laid stone.
 */
const paving = (colour: string) =>
  line('M-500 580H500M-500 680H500M-200 520v60M160 520v60M-20 580v100M-330 580v100M320 580v100', colour, 5, faded(0.4));

/** The same meadow at other hours: sky, far and near hills, ground. */
interface Hour {
  sky: readonly string[];
  hills: readonly [edge: string, fill: string, nearEdge: string, nearFill: string];
  ground: Scenery['ground'];
  /**
   * Painted over the clouds but behind the trees and hills. It is a function, so its markup is
   * made only when `far` runs.
   */
  more?: () => string;
}

const farm = ({ sky, hills: [edge, fill, nearEdge, nearFill], ground, more }: Hour, tiles: Tones): Scenery => ({
  sky,
  // Each tree comes before a range of hills, which covers whatever part of it they overlap. The
  // near hills take −1 so that they rise where the far ones dip.
  far: () =>
    clouds(0.7) +
    (more?.() ?? '') +
    pale(tree, 110, 170, 150) +
    hills(230, edge, fill) +
    pale(pine, -100, 270, 110) +
    hills(340, nearEdge, nearFill, -1),
  ground,
  near: () =>
    roof(tiles) +
    placed(sunflower, -250, 500, 84) +
    placed(sunflower, 262, 506, 74) +
    [
      [-180, 640],
      [170, 650],
      [-300, 590],
      [300, 600],
      [20, 690],
    ]
      .map(([x, y]) => at(x, y, flowerMarkup(white), 1.2))
      .join(''),
});

/**
 * Unlike in `Hour`, `more` is finished markup here, built as soon as the module loads.
 */
const football = (
  sky: readonly string[],
  back: string,
  seat: string,
  more = '',
  ground?: Scenery['ground'],
): Scenery => ({
  sky,
  // `more` replaces the clouds instead of joining them; the hour with a sun therefore adds its own
  // clouds.
  far: () => (more ? more : clouds(0.6)) + stands(back, seat),
  ground: ground ?? [material.grassHi, material.grass, world.parkFront],
  near: () =>
    bunting() + line('M-500 540H500M-250 540L-320 720H320L250 540', white, 7, faded(0.55)) + placed(trophy, 0, 574, 84),
});

/** Lamps that shine down on an evening game. */
const floodlights = () =>
  [-230, 230]
    .map(
      (x) =>
        area(`M${x - 40}-330L${x - 190} 420H${x + 190}L${x + 40}-330z`, white, faded(0.07)) +
        line(`M${x}-330V400`, '#8CA0DC', 10, faded(0.5)) +
        rect(x - 62, -372, 124, 62, 14, '#AFC0F4', faded(0.6)) +
        [-36, 0, 36].map((dx) => disc(x + dx, -341, 14, '#FFF6D8', faded(0.8))).join(''),
    )
    .join('');

const christmas = (
  sky: readonly string[],
  more: () => string,
  [edge, fill, nearEdge, nearFill]: Hour['hills'],
): Scenery => ({
  sky,
  // There are no clouds of its own here: whatever hangs in the sky has to come from `more`. The
  // flakes fall behind both ranges of hills.
  far: () =>
    more() +
    specks(white, 5) +
    hills(250, edge, fill) +
    pale(pine, -120, 260, 140, 0.3) +
    pale(pine, 130, 290, 110, 0.3) +
    hills(350, nearEdge, nearFill, -1),
  ground: [white, '#F2FBFF', '#CFE3F7'],
  // The eaves are passed as white, since they would otherwise take the blue `lip` that also draws
  // the rows of tiles.
  near: () =>
    roof({ ...tone.paper, base: '#EAF5FF', lip: '#A9C8E6' }, white) +
    placed(fir, -262, 500, 120) +
    placed(snowman, 262, 512, 92),
});

/**
 * Handed over as `near` itself, so the hero scenes have neither roof nor paving.
 */
const street = () =>
  line('M-500 600H500', white, 10, 'stroke-dasharray="44 40" opacity=".6"') +
  rect(-500, 720, 1000, 400, 0, ink, faded(0.2));

/**
 * The paler disc is 22 wider in radius and makes the glow.
 */
const sun = (x: number, y: number) => disc(x, y, 74, '#FFF3C4', faded(0.35)) + disc(x, y, 52, '#FFF3C4', faded(0.7));

/** Each theme at several hours, in turn. */
export const sceneries: Record<ThemeName, readonly Scenery[]> = {
  farm: [
    farm(
      {
        sky: ['#5CBDF9', '#A4E3FF', '#E4F7F0'],
        hills: ['#D5F4E3', '#BCEBD2', world.parkFarHi, '#9CDFB0'],
        ground: [material.grassHi, material.grass, world.parkFront],
      },
      tone.berry,
    ),
    farm(
      {
        sky: ['#FF9E8A', '#FFC9A0', '#FFF0CF'],
        hills: ['#F9D3A6', '#F2C191', '#E9CB83', '#DDB96C'],
        ground: ['#E4F08A', '#B9CF52', '#8EA93A'],
        more: () => sun(-120, 120),
      },
      tone.teal,
    ),
    farm(
      {
        sky: ['#2F3C8C', '#5468BF', '#93A9E6'],
        hills: ['#6F87CB', '#6079BE', '#5B93A6', '#4C8296'],
        ground: ['#7CD3A0', '#3F9E78', '#2C7A62'],
        more: () => crescent(180, -300) + specks(white, 3),
      },
      tone.grape,
    ),
  ],
  football: [
    football(['#4FB6F7', '#A4E3FF', '#D9F3FF'], '#C3DCF5', '#AECBEE'),
    football(['#2A2F7E', '#4B57B4', '#8A97E0'], '#7482CC', '#6472BF', floodlights()),
    football(['#58C9BE', '#A9EBD3', '#F2FBDC'], '#BFE6D2', '#A6D8BF', sun(150, -200) + clouds(0.6)),
  ],
  christmas: [
    christmas(['#28378A', '#4E62C8', '#93A9EE'], () => crescent(190, -300), [
      '#AFC0F4',
      '#9DB1F0',
      '#CBD8FA',
      '#B7C8F6',
    ]),
    christmas(['#7FB7F0', '#BFE0FB', '#F3FAFF'], () => clouds(0.8), ['#E4F1FE', '#D3E7FB', white, '#E6F2FD']),
    christmas(['#5B3E9E', '#A46AC0', '#F5B7C6'], () => sun(-150, 150), ['#D9B6DF', '#C9A3D6', '#F0D6EA', '#E2C3E2']),
  ],
  girl: [
    {
      sky: ['#FFC9A3', '#FFE6BE', '#FFF3D6'],
      far: () => clouds(0.55) + skyline(170, '#FBD9B4', '#FFF0D0', 0),
      ground: ['#FFE2B8', '#F0B27A', '#DE9560'],
      near: () =>
        roof(tone.sun) + paving(tone.cocoa.base) + placed(tangerine, -250, 500, 76) + placed(tangerine, 262, 506, 60),
    },
    {
      sky: ['#35276E', '#7A4C9C', '#F0A087'],
      far: () => specks('#FFE6A0', 4) + skyline(150, '#8A5A9E', '#FFD98A', 40),
      ground: ['#F7C3A0', '#C98272', '#A4625F'],
      near: () =>
        roof(tone.berry) + paving('#8C4E55') + placed(tangerine, -250, 500, 76) + placed(tangerine, 262, 506, 60),
    },
  ],
  hero: [
    {
      sky: ['#241743', '#4A2F93', '#9160C4'],
      // The farther row comes first. Its lowest roof is at −20 + 138 = 118 and the nearer row's
      // highest at 190, so every far house shows above the near ones. The shift of 60 keeps the
      // two rows from lining up.
      far: () =>
        specks(white, 3) +
        crescent(-180, -290) +
        skyline(-20, '#6A47AC', '#7B58BC', 60) +
        skyline(190, '#523693', '#7C5DB0', 0),
      ground: ['#B9C3DC', world.streetRoad, '#5F6690'],
      near: street,
    },
    {
      sky: ['#FF8E7A', '#FFB98C', '#FFE2B0'],
      far: () => sun(140, -40) + skyline(-20, '#F3A98A', '#FFD2A6', 60) + skyline(190, '#DE8B80', '#FFC79A', 0),
      ground: ['#D9DDEA', '#98A0B8', '#737B98'],
      near: street,
    },
  ],
  grandpa: [
    {
      sky: ['#FFC4CF', '#FFE2DA', '#FFF4E4'],
      // The larger size makes petals of radius 3 to 9, where the stars of 3 have 1.5 to 4.5.
      far: () => specks(tone.pink.base, 6) + hills(200, '#FBDDD8', '#F8CFCB') + hills(330, '#F9CBC4', '#F3B9B4', -1),
      ground: ['#E3E8F0', '#C3CADB', '#A5AEC4'],
      near: () => roof(tone.navy) + paving(white) + placed(blossom, -250, 500, 64) + placed(blossom, 262, 506, 52),
    },
    {
      sky: ['#7CD0C4', '#C6EEDF', '#F5FBE6'],
      far: () => specks(white, 6) + hills(200, '#DDF3DF', '#CBEBD3') + hills(330, '#C0E5C8', '#A9D8B6', -1),
      ground: ['#EDE4D2', '#D3C3A5', '#B7A583'],
      near: () => roof(tone.berry) + paving(white) + placed(blossom, -250, 500, 64) + placed(blossom, 262, 506, 52),
    },
  ],
};
