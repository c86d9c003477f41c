import { object, screen } from '../../gui';
import { world } from '../scenery/worlds';

/** The ground of the menus. In whole units it is the painting that the loading screen has shown. */
export const park = object({ ...screen, opaque: true, skin: (w, h) => world('park', Math.ceil(w), Math.ceil(h)) });
