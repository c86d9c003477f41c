import { tone, white } from '../../art/drawing/palette';
import { at, disc, drawing, line } from '../../art/drawing/shapes';
import type { Picture } from '../../engine';

/** A stack as it is drawn: what holds the items, and how far apart they lie. */
export interface Filled {
  picture: Picture;
  /** How much of the holder lies below the lowest item. */
  foot: number;
  pitch: number;
  count: number;
}

/** Says on the holder's foot that this stack is done. */
export const tick = /*#__PURE__*/ drawing('stack tick', [-26, -26, 52, 52], () =>
  [
    disc(0, 3, 25, tone.leaf.lip),
    disc(0, 0, 25, white),
    disc(0, 0, 20, tone.leaf.base),
    line('M-9 1L-3 7L9-6', white, 6.5),
  ].join(''),
);
export const tickHeight = (foot: number) => -0.56 * foot;

/** The markup of a picture, its middle at (0, 0). */
const markup = ({ width, height, svg }: Picture) => {
  const text = svg();
  return at(-width / 2, -height / 2, text.slice(text.indexOf('>') + 1, text.lastIndexOf('</svg>')));
};

/** A full stack of one kind; its lowest item stands in the middle of the picture's box. */
export function finishedPicture({ picture: holder, foot, pitch, count }: Filled, item: Picture): Picture {
  const reach = Math.max(foot, holder.height - foot);
  return drawing(`finished ${holder.name} ${count} ${item.name}`, [-60, -reach, 120, 2 * reach], () =>
    [
      at(0, foot - holder.height / 2, markup(holder)),
      ...Array.from({ length: count }, (_, i) => at(0, -pitch * (i + 0.5), markup(item))),
      at(0, -tickHeight(foot), markup(tick)),
    ].join(''),
  );
}
