import boy from '~icons/fluent-emoji-flat/boy?raw';
import { emoji } from '../../art/drawing/svg';
import { device, type Picture } from '../../engine';
import type { Icon } from '../../gui';

const size = 76;
export const anybody = emoji('boy', boy, size);

const fetched = new Map<string, Promise<Picture | undefined>>();
/** Rows of a list are used again for other players, so a picture may arrive for one who has gone. */
const wanted = new WeakMap<object, string>();

/** Shows a player's own picture once it is there; until then, and without one, anybody's. */
export function showHead(loader: { icon?: Icon }, url = ''): void {
  loader.icon = anybody;
  wanted.set(loader, url);
  if (!device.fetchPhoto || !/^https?:\/\//.test(url)) return;
  const photo = fetched.get(url) ?? device.fetchPhoto(url, size).catch(() => undefined);
  fetched.set(url, photo);
  photo.then((picture) => {
    if (picture && wanted.get(loader) === url) loader.icon = picture;
  });
}
