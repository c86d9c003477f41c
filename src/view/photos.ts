import type { Picture } from '../engine/picture';

/** By names of our own, so that no address from outside gets into a picture's text. */
const photos = new Map<string, HTMLImageElement>();

/** What an `<image>` of that `href` shows. */
export const photoOf = (href: string): HTMLImageElement | undefined => photos.get(href);

/** A photo from the web as a round picture. It fails where its server lets no other site read it. */
export async function fetchPhoto(url: string, size: number): Promise<Picture> {
  const image = new Image();
  // A photo fetched otherwise would spoil the canvas that it shares with all other pictures.
  image.crossOrigin = 'anonymous';
  image.src = url;
  await image.decode();
  const name = `photo-${photos.size}`;
  photos.set(name, image);
  const r = size / 2;
  return {
    name,
    width: size,
    height: size,
    margin: 0,
    svg: () =>
      `<svg viewBox="0 0 ${size} ${size}"><clipPath id="round"><circle cx="${r}" cy="${r}" r="${r}"/></clipPath>` +
      `<image href="${name}" width="${size}" height="${size}" clip-path="url(#round)"/></svg>`,
  };
}
