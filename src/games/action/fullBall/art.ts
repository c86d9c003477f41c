import { ink, material, type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import { type ContainerName, containers, type Drop, outlineOf, type ShapeName } from './things';

const rimmed = (d: string, { base, lip }: Tones, width = 22) => line(d, lip, width) + line(d, base, width - 9);
const foot = (d: string, { base, lip }: Tones) =>
  area(d, base, `stroke="${lip}" stroke-width="8" stroke-linejoin="round"`);

/** Each container's colour and what makes it that thing, drawn behind it; it stands on (0, 0) and y goes down. */
const looks: Record<ContainerName, [ToneName, (t: Tones) => string]> = {
  jar: [
    'teal',
    (t) =>
      rimmed('M-186-432h14M172-432h14M-186-456h14M172-456h14', t) +
      at(262, -96, foot('M-22-92h44v184h-44z', tone.berry), 1, -14),
  ],
  mug: ['berry', (t) => rimmed('M205-360q115-10 112 120t-112 120', t, 44)],
  bucket: [
    'sky',
    () =>
      rimmed('M-250-400q-90 250 90 300M250-400q90 250-90 300', tone.grey, 16) +
      disc(-258, -400, 22, tone.sun.base) +
      disc(258, -400, 22, tone.sun.base),
  ],
  fishbowl: [
    'sky',
    () =>
      line('M-110-30q-40-60-6-110t-14-110M-70-24q26-50 0-110M130-40q30-50 0-100', tone.leaf.hi, 18) +
      at(
        70,
        -280,
        oval(0, 0, 44, 28, tone.orange.base) + area('M34 0l42-28v56z', tone.orange.base) + disc(-22, -6, 6, ink),
      ) +
      disc(0, -330, 10, white) +
      disc(-14, -366, 14, white),
  ],
  noodles: [
    'navy',
    (t) => foot('M-110-36h220l12 32h-244z', t) + rimmed('M120-130 318-520M150-130 350-490', tone.cocoa, 18),
  ],
  flask: ['grape', (t) => line('M110-110h70M110-170h40M60-230h70M60-290h40', t.hi, 9)],
  trophy: [
    'sun',
    (t) =>
      rimmed('M230-440q100-10 84 80t-110 120M-230-440q-100-10-84 80t110 120', t, 32) +
      foot('M-34-104h68l14 56h-96z', t) +
      foot('M-130-52h260v48h-260z', tone.cocoa),
  ],
  boot: [
    'berry',
    () =>
      rect(-190, -510, 410, 96, 44, white) +
      rimmed('M-270 0H180', tone.cocoa, 26) +
      line('M-150-330h70M-150-270h70', tone.sun.base, 14),
  ],
  teapot: [
    'teal',
    (t) =>
      rimmed('M222-300q112-20 104 90t-116 100', t, 38) +
      foot('M-214-110q-70-20-84-110t-46-120l50-6q30 30 40 80t34 40z', t),
  ],
  vase: ['navy', (t) => line(`M-200-210q25-40 50 0${'t50 0'.repeat(7)}`, t.hi, 12) + foot('M-120-14h240v12h-240z', t)],
  sundae: [
    'pink',
    (t) => foot('M-24-66h48q0 40 100 62h-248q100-22 100-62z', t) + rimmed('M120-330 250-570l70-20', tone.teal, 26),
  ],
  cart: [
    'orange',
    (t) =>
      line('M-235-330H235M-220-210H220M-120-90l-20-350M0-90v-350M120-90l20-350', t.hi, 8) +
      rimmed('M255-440l24-70h56', t) +
      [-130, 130].map((x) => disc(x, -40, 42, ink) + disc(x, -40, 18, white)).join(''),
  ],
};

/** Its box stands on the container's foot. */
export function container(name: ContainerName) {
  const [colour, extras] = looks[name];
  const t = tone[colour];
  const inside = polygon(containers[name].map(([x, y]) => [x, -y]));
  const wall = inside.slice(0, -1);
  return drawing(
    `ball container ${name}`,
    [-350, -600, 700, 600],
    () =>
      [
        oval(0, 4, 220, 14, ink, faded(0.15)),
        area(inside, white, faded(0.88)),
        area(inside, t.hi, faded(0.25)),
        extras(t),
        line(wall, t.lip, 26),
        line(wall, t.base, 18),
        line(wall, t.hi, 5),
      ].join(''),
    24,
  );
}

/** Colours of a shape, by its size; and what makes it something to eat, within ±50. */
const treats: Record<ShapeName, [readonly ToneName[], (t: Tones) => string]> = {
  round: [
    ['grape', 'orange', 'leaf'],
    (t) =>
      t === tone.leaf
        ? line('M-22-50q-22 50 0 100M22-50q22 50 0 100', t.lip, 9, faded(0.5))
        : at(8, -36, oval(0, 0, 13, 7, tone.leaf.base), 1, -20),
  ],
  block: [['pink', 'sky', 'cocoa'], (t) => rect(-50, -50, 100, 24, 0, t.hi)],
  egg: [['teal', 'pink', 'sky'], () => line('M-44-26l14 8 15-10 15 10 15-10 15 10 14-8', white, 7)],
  rice: [['paper', 'paper', 'paper'], () => rect(-17, 22, 34, 24, 5, tone.leaf.deep)],
  honey: [['sun', 'lime', 'orange'], (t) => line('M-40 0-20-34H20L40 0 20 34H-20z', t.hi, 5)],
  melon: [
    ['berry', 'berry', 'berry'],
    () => line('M-60-25A60 60 0 0 0 60-25', white, 34) + line('M-60-25A60 60 0 0 0 60-25', tone.leaf.base, 25),
  ],
  bar: [['navy', 'teal', 'grape'], () => line('M-44-30l-10 60M54-30l-10 60', white, 9)],
  star: [['sun', 'sun', 'sun'], () => ''],
};

export function treat(drop: Drop) {
  const [shape, radius] = drop;
  const [colours, marks] = treats[shape];
  const t = tone[colours[radius < 42 ? 0 : radius < 58 ? 1 : 2]];
  const d = polygon(outlineOf(drop).map(({ x, y }) => [0.96 * x, -0.96 * y]));
  const body = (fill: string, more = '') =>
    shape === 'round' ? disc(0, 0, radius - 2, fill, more) : area(d, fill, more);
  const face =
    disc(-14, -3, 5.5, ink) +
    disc(14, -3, 5.5, ink) +
    line('M-7 8q7 8 14 0', ink, 4) +
    oval(-25, 9, 7, 4, white, faded(0.5)) +
    oval(25, 9, 7, 4, white, faded(0.5));
  return drawing(
    `ball treat ${shape} ${radius}`,
    [-radius, -radius, 2 * radius, 2 * radius],
    () =>
      [
        body(t.base),
        clipped('treat', body(white), at(0, 0, marks(t) + oval(-20, -24, 12, 7, white, faded(0.45)), radius / 50)),
        body('none', `stroke="${t === tone.paper ? tone.cocoa.base : t.lip}" stroke-width="5" stroke-linejoin="round"`),
        at(0, shape === 'melon' ? -0.12 * radius : 0, face, radius / 50),
      ].join(''),
    30,
  );
}

/** The pipe that the drops come out of; its mouth is the lower edge. */
export const chute = () =>
  drawing('ball chute', [-100, -600, 200, 600], () =>
    [
      rect(-78, -600, 156, 560, 0, material.metalLip),
      rect(-70, -600, 132, 560, 0, material.metal),
      rect(-52, -600, 18, 560, 0, material.metalHi),
      rect(-100, -62, 200, 62, 18, tone.sun.lip),
      rect(-100, -62, 200, 52, 18, tone.sun.base),
      line('M-78-47H40', tone.sun.hi, 8),
    ].join(''),
  );

export const rimLine = () =>
  drawing('ball rim line', [-340, -5, 680, 10], () =>
    line('M-336 0h22'.concat('m21 0h22'.repeat(15)), tone.berry.base, 7),
  );

/** A counter under a checked cloth with a scalloped hem. */
export const counter = (cloth: ToneName) =>
  drawing(`ball counter ${cloth}`, [0, 0, 1200, 700], () => {
    const { hi, base, lip } = tone[cloth];
    const hem = `M0 0V226${'q0 40 40 40t40-40'.repeat(15)}V0z`;
    return [
      rect(0, 0, 1200, 700, 0, material.wood),
      line('M100 0v700'.concat('m200-700v700'.repeat(5)), material.woodGrain, 6),
      at(0, 12, area(hem, ink, faded(0.16))),
      area(hem, base),
      line('M40 0v226'.concat('m80-226v226'.repeat(14), 'M0 100H1200M0 180H1200'), hi, 30, faded(0.3)),
      rect(0, 30, 1200, 10, 0, lip, faded(0.6)),
      rect(0, 0, 1200, 30, 0, hi),
    ].join('');
  });
