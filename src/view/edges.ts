import type { Color } from '../engine/color';
import type { Picture } from '../engine/picture';
import { newContext } from './canvas';
import { paintSvg } from './painter/paint';

/** The colours in which a background ends, from top to bottom. */
export interface Ends {
  readonly top: Color;
  readonly bottom: Color;
}

const across = 24;

/** Looked up in a tiny painting: the mean of its first row and that of its last one. */
export function endsOf(picture: Picture): Ends {
  const scale = across / picture.width;
  const height = Math.max(1, Math.floor(picture.height * scale));
  const context = newContext(across, height);
  const margin = -picture.margin * scale;
  paintSvg(context, picture.svg(), margin, margin, scale);
  const mean = (y: number) => {
    const { data } = context.getImageData(0, y, across, 1);
    const part = (first: number) => data.reduce((sum, value, i) => (i % 4 === first ? sum + value : sum), 0) / across;
    return `#${[0, 1, 2].map((first) => Math.round(part(first)).toString(16).padStart(2, '0')).join('')}` as Color;
  };
  return { top: mean(0), bottom: mean(height - 1) };
}
