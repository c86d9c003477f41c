import { ink, material, tone, white } from '../../../art/drawing/palette';
import { drawing, faded, line, rect } from '../../../art/drawing/shapes';

/** Shop scales from above: two windows on the left, the pan on the right. */
export const scalesPicture = drawing(
  'incisionWell scales',
  [-351, -130, 702, 260],
  () =>
    [
      rect(-351, -112, 702, 260, 40, ink, faded(0.18)),
      rect(-351, -118, 702, 260, 40, '#B9B3D6'),
      rect(-351, -130, 702, 260, 40, white),
      rect(-333, -112, 236, 92, 22, '#FFE9A8'),
      rect(-333, -6, 236, 118, 22, tone.navy.lip),
      rect(-325, 2, 220, 102, 16, '#A9DFA8'),
      rect(-325, 10, 220, 94, 16, '#D5F7CB'),
      rect(-81, -106, 416, 224, 30, material.metalLip),
      rect(-81, -116, 416, 224, 30, material.metalHi),
      rect(-67, -102, 388, 196, 20, '#B4BBD3'),
      rect(-67, -94, 388, 188, 20, material.metal),
      line('M-30 60L60-66M6 66L76-32', material.metalHi, 12, faded(0.6)),
    ].join(''),
  24,
);
