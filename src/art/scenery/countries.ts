import type { Ground } from './seasons';
import { deciduousTree, evergreenTree, palmTree } from './worlds';

/** What a country has in whichever way a game draws it, from above or from the side. */
export interface Country {
  readonly sky: readonly [high: string, low: string];
  readonly tree: string;
}

const leaves = /#44911b/gi;

export const countries: Record<Ground, Country> = {
  meadow: { sky: ['#5FC2F7', '#E6F8F2'], tree: deciduousTree },
  beach: { sky: ['#58C8F2', '#F0FBF2'], tree: palmTree },
  autumn: { sky: ['#FFA980', '#FFF3D2'], tree: deciduousTree.replace(leaves, '#E5692A') },
  snow: { sky: ['#84BBEC', '#EAF5FF'], tree: evergreenTree },
  dusk: { sky: ['#30266F', '#CF90CB'], tree: evergreenTree.replace(leaves, '#43399A') },
};
