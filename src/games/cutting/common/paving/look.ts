import net from '~icons/fluent-emoji-flat/goal-net?raw';
import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import toilet from '~icons/fluent-emoji-flat/toilet?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import {
  area,
  at,
  chance,
  clipped,
  disc,
  drawing,
  faded,
  line,
  num,
  oval,
  polygon,
  rect,
} from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { world } from '../../../../art/scenery/worlds';
import { type GroundKind, type GroundLook, grounds, inside, pebble } from '../../../../art/things/ground';
import type { ParticleRecipe, Picture } from '../../../../engine';

export type Corner = readonly [x: number, y: number];

// ── Countries: the canyon at other hours and in other lands ──

/** Sky from top to bottom, sun, then each hill's light edge and body. */
type Country = { ground: GroundKind; colours: readonly string[] };

const canyonColours = [
  '#FFB98C',
  '#FFDDB0',
  '#FFF3D6',
  '#FFF3C9',
  '#FFF6D8',
  '#FFD6BF',
  '#F7BFA6',
  '#F9BDA3',
  '#EE9F86',
];

export const countries = {
  canyon: { ground: 'soil', colours: canyonColours },
  noon: {
    ground: 'soil',
    colours: ['#7FD0FA', '#C3ECFC', '#FFF3D6', '#FFF7D9', '#FFFBE8', '#FFDDB8', '#F8C79B', '#F7BE92', '#EBA177'],
  },
  desert: {
    ground: 'sand',
    colours: ['#45BFCB', '#A4E3DC', '#FFF1D0', '#FFF0BE', '#FFF8DC', '#F6B78D', '#EA9E74', '#E59A72', '#D8815C'],
  },
  snow: {
    ground: 'snow',
    colours: ['#4F8FE0', '#8FBEF3', '#D6EAFC', '#E9F5FF', '#FFFFFF', '#B5D0F2', '#93B6E6', '#88ADE0', '#6E95CF'],
  },
  dusk: {
    ground: 'soil',
    colours: ['#6A55B5', '#C786C6', '#FFCBA8', '#FFD9A6', '#FFE9C2', '#C79BDD', '#A97CC8', '#A57CCB', '#8560B0'],
  },
  candy: {
    ground: 'cake',
    colours: ['#FF9FCB', '#FFD0E2', '#FFF4DD', '#FFF1C9', '#FFFBE6', '#E3CDFB', '#CFB2F3', '#D3B4F2', '#B998E6'],
  },
} as const satisfies Record<string, Country>;
export type CountryName = keyof typeof countries;

/** Skies of the canyon without cacti, for lands where none grow. */
const bare: readonly number[] = [1, 8, 3, 26];

export function sky(country: CountryName, seed: number): Picture {
  const { colours }: Country = countries[country];
  const isWarm = country !== 'snow' && country !== 'candy';
  const picture = world('canyon', 750, 1334, isWarm ? seed % 6 : bare[seed % bare.length]);
  if (colours === canyonColours) return picture;
  const paint = new Map(canyonColours.map((colour, i) => [colour, colours[i]]));
  const svg = () => picture.svg().replace(/#[0-9A-F]{6}/g, (colour) => paint.get(colour) ?? colour);
  return { ...picture, name: `${picture.name} ${country}`, svg };
}

// ── Ground that is cut ──

/** How far the drawn edge of ground lies below the solid one, so that feet stand in the grass. */
export const tread = 9;

/** What grows on an upper edge, hanging a little over the soil below it. */
function turf(length: number, [edge, base]: readonly [string, string]): string {
  const count = Math.max(1, Math.round(length / 38));
  const w = length / count;
  let d = `M-3-4H${num(length + 3)}V22`;
  for (let i = 0; i < count; i++) d += `a${num(w / 2)} ${i % 2 ? 10 : 15} 0 0 1 ${num(-w)} 0`;
  return area(`${d}H-3z`, base) + line(`M5 6H${num(length - 5)}`, edge, 7);
}

/**
 * The picture of ground that strokes will cut: it fills the box of the outline, and the pieces show their parts of it.
 * The outline has its origin in the middle of that box, y up, clockwise.
 */
export function soilPicture(outline: readonly Corner[], width: number, height: number, kind: GroundKind): Picture {
  const look: GroundLook = grounds[kind];
  const points = outline.map(([x, y]): Corner => [x, -y]);
  return drawing(
    `cut ${kind} ${outline.join(' ')}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const [left, top] = [-width / 2, -height / 2];
      const random = chance(Math.round(width * 3 + height));
      const inner = [rect(left - 8, top - 8, width + 16, height + 16, 0, look.base)];
      let wave = `M${num(left - 10)} ${num(top + 0.58 * height)}q20-15 40 0`;
      for (let x = 0; x < width + 20; x += 40) wave += 't40 0';
      inner.push(area(`${wave}V${num(top + height + 10)}H${num(left - 10)}z`, look.low));
      for (let y = top + 50; y < top + height - 14; y += 46)
        for (let x = left + 30; x < left + width - 20; x += 92) {
          const [px, py, r] = [x + 44 * random(), y + 14 * random(), 8 + 10 * random()];
          const isLow = py > top + 0.58 * height;
          if (inside(points, px - r - 6, py) && inside(points, px + r + 6, py) && inside(points, px, py - r - 10))
            inner.push(pebble(px, py, r, isLow ? { ...look, low: look.lip, hi: look.base } : look));
        }
      points.forEach(([ax, ay], i) => {
        const [bx, by] = points[(i + 1) % points.length];
        const length = Math.hypot(bx - ax, by - ay);
        if (ax - bx > 0.4 * length)
          inner.push(area(`M${num(ax)} ${num(ay)}L${num(bx)} ${num(by)}v-9L${num(ax)} ${num(ay - 9)}z`, look.lip));
        if (bx - ax < 0.7 * length || length < 16) return;
        const edge = look.top ? turf(length, look.top) : rect(0, 0, length, 9, 0, look.hi);
        inner.push(at(ax, ay, edge, 1, (Math.atan2(by - ay, bx - ax) * 180) / Math.PI));
      });
      return clipped('soil', area(polygon(points), white), inner.join(''));
    },
    2,
  );
}

/** Water that fills a gap from its surface down. */
export const waterPicture = (width: number, height: number): Picture =>
  drawing(
    `gap water ${width}×${height}`,
    [0, 0, width, height],
    () => {
      const waves = (y: number, fill: string) => {
        let d = `M0 ${y}q${num(width / 12)}-9 ${num(width / 6)} 0`;
        for (let i = 1; i < 6; i++) d += `t${num(width / 6)} 0`;
        return area(`${d}V${height}H0z`, fill);
      };
      return [
        waves(8, material.waterHi),
        waves(20, material.water),
        waves(86, material.waterLow),
        line(
          `M${num(0.2 * width)} 52h${num(0.2 * width)}M${num(0.58 * width)} 66h${num(0.16 * width)}`,
          white,
          6,
          faded(0.6),
        ),
      ].join('');
    },
    0,
  );

// ── Tools, balls and goals ──

/** The scissors run ahead of the finger, blades first. */
export const scissorsPicture = drawing('cutting scissors', [-44, -44, 88, 88], () =>
  at(0, 0, placed(scissors, 0, 0, 84), 1, -90),
);

/** How long one may still cut. */
export const timeBar = drawing('paving cut time', [0, -7, 124, 14], () => rect(0, -7, 124, 14, 7, tone.leaf.base));

/** Where a cut went through. */
export const flashPicture = drawing('cut flash', [-100, -9, 200, 18], () =>
  area('M-100 0Q0-9 100 0Q0 9-100 0z', white),
);

export const footballPicture = drawing('paving football', [-35, -35, 70, 70], () => placed(soccerBall, 0, 0, 78));
export const golfBallPicture = drawing('paving golf ball', [-22, -22, 44, 44], () =>
  [
    disc(0, 0, 22, '#D8DCEA'),
    disc(-1, -2, 20, white),
    ...[-9, 0, 9].flatMap((x) => [-7, 3].map((y) => disc(x + (y > 0 ? 4 : 0), y, 2.4, '#CDD3E4'))),
  ].join(''),
);

const standing = (name: string, raw: string, size: number, low = 0) =>
  drawing(`goal ${name}`, [-size / 2, -size, size, size], () =>
    [oval(0, 0, 0.4 * size, 9, ink, faded(0.18)), placed(raw, 0, -size / 2 + low, size)].join(''),
  );
export const netPicture = standing('net', net, 190, 16);
/** Stands in its hole. */
export const flagPicture = drawing('golf flag', [-12, -190, 104, 190], () =>
  [
    line('M0-4V-180', tone.grey.lip, 9),
    line('M-1-4V-180', white, 5),
    area('M3-184L88-154 3-122z', tone.berry.lip),
    area('M3-188L88-158 3-128z', tone.berry.base),
    line('M12-176L42-165', tone.berry.hi, 6),
  ].join(''),
);
export const toiletPicture = standing('toilet', toilet, 150, 6);
/** Something good that is taken on arrival. */
export const treatPicture = (name: string, raw: string) => standing(name, raw, 104, -4);

/** Crumbs that spring from a fresh cut. */
export const crumbs = (kind: GroundKind, length: number): ParticleRecipe => {
  const look: GroundLook = grounds[kind];
  const bit = (colour: string, r: number) =>
    drawing(`crumb ${colour} ${r}`, [-r, -r, 2 * r, 2 * r], () => disc(0, 0, r, colour));
  return {
    pictures: [bit(look.low, 7), bit(look.base, 5), bit(look.lip, 4)],
    count: 18,
    life: [0.35, 0.65],
    speed: [40, 190],
    angle: 90,
    spread: 80,
    gravity: 900,
    area: [length, 8],
    scale: [1, 0.5],
  };
};
