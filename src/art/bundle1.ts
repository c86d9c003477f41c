/*
 * Wraps figure data in prefabs and exports them as a bundle's content, under the keys by which
 * they are found. Lists are numbered by their order, so moving a figure within a list changes its
 * key.
 */
import { type BundleContent, component, Figure, type FigureData, node, prefab } from '../engine';
import { clickRing, coin, explosion, firework, superDeal } from './figures/effects';
import { players, ranks } from './figures/players';

/**
 * The node takes its size from the data, so the two cannot drift apart.
 */
const figure = (name: string, data: FigureData) =>
  prefab(name, () => node(name, { size: [data.width, data.height] }, [component(Figure, { data, auto: 'animation' })]));

/** Figures under their numbers. */
const numbered = (folder: string, figures: readonly FigureData[]) =>
  Object.fromEntries(figures.map((data, i) => [`${folder}/${i + 1}`, figure(`${folder} ${i + 1}`, data)]));

/** Figures and effects that windows show. */
export default {
  prefab: {
    ...numbered('role', players),
    ...numbered('roleChallenge', ranks),
    coin: figure('coin', coin),
    yanhua: figure('yanhua', firework()),
    chaojifapai: figure('chaojifapai', superDeal),
    zhadan: figure('zhadan', explosion),
    clickEffect: figure('clickEffect', clickRing),
  },
} satisfies BundleContent;
