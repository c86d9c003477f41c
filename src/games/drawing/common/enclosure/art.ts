import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';

const ring = 'M0-60a60 60 0 1 0 .1 0z';
const sign = (name: string, colour: string, mark: string) =>
  drawing(`enclosure ${name}`, [-66, -66, 132, 132], () =>
    [
      line(ring, white, 14),
      line(ring, colour, 8),
      disc(40, -40, 25, white),
      disc(40, -40, 21, colour),
      line(mark, white, 6),
    ].join(''),
  );

/** Round what should not be in the rope. */
export const wrongSign = () => sign('wrong', tone.berry.base, 'M32-48l16 16m0-16l-16 16');
/** Round what was left outside. */
export const missedSign = () => sign('missed', tone.orange.base, 'M40-52v14m0 10v.1');

/** A picture of the set with a white edge, by which it stands out on every ground. */
export const cutOut = (name: string, raw: string) =>
  drawing(`enclosure cut-out ${name}`, [-52, -52, 104, 104], () => {
    const edge = raw.replace(
      /fill="#\w+"/g,
      `fill="${white}" stroke="${white}" stroke-width="2.6" stroke-linejoin="round"`,
    );
    return placed(edge, 0, 0, 104) + placed(raw, 0, 0, 104);
  });

export const shadow = () => drawing('enclosure shadow', [-42, -14, 84, 28], () => oval(0, 0, 42, 14, ink, faded(0.16)));

/** The face of a number; right and wrong ones look the same. */
export const token = () =>
  drawing('enclosure token', [-46, -46, 92, 92], () =>
    [disc(0, 5, 44, tone.sky.lip), disc(0, 0, 44, tone.sky.base), disc(0, 0, 37, tone.paper.base)].join(''),
  );

/** What is collected lies between the basket's two halves. */
export const basket = (part: 'back' | 'front') =>
  drawing(`enclosure basket ${part}`, [-76, -90, 152, 180], () =>
    part === 'back'
      ? [
          oval(0, 70, 66, 14, ink, faded(0.18)),
          line('M-60 0C-60-100 60-100 60 0', material.woodLip, 13),
          line('M-60 0C-60-100 60-100 60 0', material.wood, 6),
          oval(0, 0, 68, 18, tone.cocoa.lip),
        ].join('')
      : [
          area('M-68 8H68L56 60q-3 14-18 14H-38q-15 0-18-14z', material.wood),
          line('M-62 34H62M-56 54H56M-36 14l4 56M0 14v56M36 14l-4 56', material.woodGrain, 5),
          rect(-75, 4, 150, 20, 10, material.woodLip),
          rect(-75, 0, 150, 19, 10, material.woodHi),
        ].join(''),
  );
