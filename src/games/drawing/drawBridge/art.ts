import eweRaw from '~icons/fluent-emoji-flat/ewe?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, fall, line, rect, star } from '../../../art/drawing/shapes';
import { whole } from '../../../art/figures/build/whole';
import { cloudMarkup } from '../../../art/things/nature';

export const peg = () =>
  drawing('drawBridge peg', [-20, -20, 40, 40], () =>
    [
      disc(0, 3, 19, ink, faded(0.2)),
      disc(0, 0, 19, white),
      disc(0, 0, 13, tone.orange.base),
      disc(-4, -4, 4, tone.orange.hi),
    ].join(''),
  );

/** The water at the bottom of the gorge, wide and deep enough for every screen. */
export const river = () =>
  drawing(
    'drawBridge river',
    [-540, -20, 1080, 520],
    () => {
      const waves = (y: number, x: number) => `M${x} ${y}${'q30-22 60 0t60 0'.repeat(10)}`;
      return [
        fall('drawBridgeRiver', material.water, material.waterLow),
        area(`${waves(0, -600)}V500H-600z`, 'url(#drawBridgeRiver)'),
        line(waves(0, -600), material.waterHi, 12),
        ...[110, 220, 330].map((y, i) =>
          line(waves(y, -630 + 30 * i), material.waterHi, 6, `stroke-dasharray="70 110" ${faded(0.5)}`),
        ),
      ].join('');
    },
    0,
  );

const cloudAt = (inner: string) => at(0, 16, inner, 0.78);

export const looseCloud = () =>
  drawing(
    'drawBridge cloud',
    [-80, -48, 160, 96],
    () => at(0, 8, cloudAt(cloudMarkup.replace(white, tone.sky.hi))) + cloudAt(cloudMarkup),
  );

/** Where a cloud would carry the lamb. */
export const cloudPlace = () =>
  drawing('drawBridge cloud place', [-66, -66, 132, 132], () => at(0, 0, cloudAt(cloudMarkup), 0.85, 0, faded(0.22)));

/** A signpost whose board points to the right; its foot is the middle of the lower edge. */
export const signpost = () =>
  drawing('drawBridge signpost', [-56, -190, 112, 190], () =>
    [
      rect(-7, -180, 14, 180, 5, material.woodLip),
      area('M-50-186H28l28 28l-28 28H-50z', material.woodHi),
      line('M-32-158H26m-16-13l16 13l-16 13', tone.berry.base, 8),
    ].join(''),
  );

/** On a floor that can be pulled out. */
export const grip = () =>
  drawing('drawBridge grip', [-30, -16, 60, 32], () =>
    line('M-22-11l12 11l-12 11m18-22l12 11l-12 11m18-22l12 11l-12 11', material.woodLip, 6),
  );

/** Above, at the horizon, the far hills and the near ones. */
const skies = {
  day: ['#35ABF7', '#CDEFFF', '#A5E3C4', '#7BD592'],
  evening: ['#FF9F7A', '#FFE3B0', '#F7BFA6', '#EE9F86'],
  winter: ['#3F6FD0', '#8FB4F0', '#6F96DE', '#5578C8'],
  morning: ['#3CC4C9', '#FFF1BF', '#BFE3A0', '#8FD07F'],
  night: ['#241743', '#7B4BB5', '#5A3A9A', '#43297E'],
  candy: ['#A47CF0', '#FFC9E4', '#F3A6D3', '#DD86C4'],
} as const;
export type Sky = keyof typeof skies;

/** Calm behind the pegs: the hills stay low. The night has no clouds but those to play with. */
export const skyPicture = (sky: Sky) => (width: number, height: number) =>
  drawing(
    `drawBridge sky ${sky} ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const [top, horizon, far, near] = skies[sky];
      const hills = (x: number, y: number, colour: string) =>
        area(`M${x} ${y}q110-130 220 0${'t220 0'.repeat(6)}V900H${x}z`, colour);
      const random = chance(top.charCodeAt(2));
      const starAt = () =>
        at(900 * random() - 450, 760 * random() - 800, area(star(4, 11, 4), tone.sun.hi), 0.5 + random());
      const clouds = [
        [-250, -330, 0.9],
        [270, -520, 0.75],
        [-120, -590, 0.55],
      ].map(([x, y, size]) => at(x, y, cloudMarkup, size, 0, faded(0.75)));
      return [
        fall('drawBridgeSky', top, horizon, horizon),
        rect(-width / 2, -height / 2, width, 1.25 * height, 0, 'url(#drawBridgeSky)'),
        ...(sky === 'night'
          ? Array.from({ length: 30 }, starAt)
          : [disc(110, -310, 76, white, faded(0.25)), disc(110, -310, 52, '#FFF6CF'), ...clouds]),
        hills(-660, 270, far),
        hills(-870, 350, near),
      ].join('');
    },
    0,
  );

const sheepIn = (name: string, wool: string) => whole(name, eweRaw.replaceAll(/#cdc4d6/gi, wool), { facesLeft: true });
export const lambFigure = sheepIn('drawBridge lamb', white);
export const eweFigure = sheepIn('drawBridge ewe', '#FFF3DC');
