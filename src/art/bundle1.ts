import { type BundleContent, component, Figure, type FigureData, node, prefab } from '../engine';
import { alien, boy, cat, cook, devil, dog, headphones, king, lion, panda, pig, santa } from './cast';
import { clickRing, coin, explosion, firework, superDeal } from './effects';

const figure = (name: string, data: FigureData) =>
  prefab(name, () => node(name, { size: [data.width, data.height] }, [component(Figure, { data, auto: 'animation' })]));

/** The skins, in the order of their numbers. */
const roles = [dog, cat, alien, pig, devil, lion, santa, cook, boy.with({ wears: [headphones] }), panda, king];
const numbered = (folder: string) =>
  Object.fromEntries(roles.map((data, i) => [`${folder}/${i + 1}`, figure(`role ${i + 1}`, data)]));

/** Figures and effects that windows show. */
export default {
  prefab: {
    ...numbered('role'),
    ...numbered('roleChallenge'),
    coin: figure('coin', coin),
    yanhua: figure('yanhua', firework()),
    chaojifapai: figure('chaojifapai', superDeal),
    zhadan: figure('zhadan', explosion),
    clickEffect: figure('clickEffect', clickRing),
  },
} satisfies BundleContent;
