import { Res_Data } from '../data/Res_Data';

const { Images, Audio, Animations } = Res_Data.BUNDLE_NAME;
const empty = async () => ({ default: {} });

/** The store build's own bundles. Pictures and animations come with the games that show them. */
export const storeBundles = {
  [Images]: empty,
  [Animations]: empty,
  [Audio]: () => import('./audio'),
  store: () => import('./store'),
};
