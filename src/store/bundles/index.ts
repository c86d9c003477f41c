import { addBundle, registerBundle } from '../../engine';
import { Res_Data } from '../data/Res_Data';

const { Images, Audio, Animations } = Res_Data.BUNDLE_NAME;

/** The store build's own bundles. Pictures come with the games that show them. */
export function registerStoreBundles(): void {
  registerBundle(Audio, () => import('./audio'));
  registerBundle('store', () => import('./store'));
  addBundle(Images, {});
  addBundle(Animations, {});
}
