// Everything that the art and sound kits hold, a page for each group: npm run gallery
import { catalogue } from '../../src/art/catalogue';
import { fontUrl } from '../../src/art/drawing/font';
import { loadFont } from '../../src/view/font';
import { figuresPage, motionPages } from './galleryFigures';
import { kitsPage } from './galleryKits';
import { picturesPage } from './galleryPictures';
import { soundsPage } from './gallerySounds';

const main = document.querySelector('main')!;
const groups = [...new Set(catalogue.map(({ group }) => group))];
/**
 * The order of the keys is the order of the links, and the first one, `figures`, is the page that
 * opens without a query. Groups come last, so one named like an earlier page would take its place.
 */
const pages: Record<string, () => void | Promise<void>> = {
  figures: () => figuresPage(main),
  ...Object.fromEntries(
    Object.entries(motionPages).map(([name, show]) => [`motions of a ${name}`, () => show(main)] as const),
  ),
  kits: () => kitsPage(main),
  sounds: () => soundsPage(main),
  ...Object.fromEntries(
    groups.map(
      (group) =>
        [
          group,
          () =>
            picturesPage(
              main,
              catalogue.filter((entry) => entry.group === group),
            ),
        ] as const,
    ),
  ),
};
/**
 * The links carry the bare name after the `?`; the browser writes its spaces as `%20`, so
 * `?motions%20of%20a%20toy` has to be decoded before the lookup.
 */
const asked = decodeURIComponent(location.search.slice(1));
const here = pages[asked] ? asked : Object.keys(pages)[0];
document.querySelector('nav')!.append(
  ...Object.keys(pages).map((name) => {
    const link = document.createElement('a');
    Object.assign(link, { href: `?${name}`, textContent: name, className: name === here ? 'here' : '' });
    return link;
  }),
);
const levels = Object.assign(document.createElement('a'), { href: 'levels.html?type=52', textContent: 'levels' });
document.querySelector('nav')!.append(levels);
// Pictures are painted once onto canvases, which don't redraw themselves when a font arrives late.
await loadFont(fontUrl);
await pages[here]();
