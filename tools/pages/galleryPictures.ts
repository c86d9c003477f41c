/*
 * Paints each catalogue entry once onto a canvas of its own and puts it on the page with its name
 * as the caption.
 */
import type { Entry } from '../../src/art/catalogue';
import { paintSvg } from '../../src/view/painter/paint';

/** Tall pictures are shown smaller. */
const highest = 420;

function paint({ name, picture }: Entry): HTMLElement {
  const { width, height, margin, svg } = picture();
  const [w, h] = [width + 2 * margin, height + 2 * margin];
  const shown = Math.min(1, highest / h);
  // The canvas is sized in the screen's own pixels: with h = 840 and a pixel ratio of 2, `shown`
  // is 0.5 and `scale` 1, so 840 pixels are shown 420 high.
  const scale = shown * devicePixelRatio;
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(w * scale);
  canvas.height = Math.ceil(h * scale);
  canvas.style.width = `${w * shown}px`;
  paintSvg(canvas.getContext('2d')!, svg(), 0, 0, scale);
  const figure = document.createElement('figure');
  const caption = document.createElement('figcaption');
  caption.textContent = name;
  figure.append(canvas, caption);
  return figure;
}

export function picturesPage(main: HTMLElement, entries: readonly Entry[]): void {
  main.append(...entries.map(paint));
}
