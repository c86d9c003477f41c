import { effect } from '../../art/sound/sounds';
import type { BundleContent, Clip } from '../../engine';
import { knife, lemon, words } from './art';
import { hundredTones } from './bar';
import { slicePrefab } from './NingMeng_One';
import { scenePrefabs } from './scenePrefabs';

/** The bar's chime, higher each time that it is full. */
const chimes: Record<string, Clip> = Object.fromEntries(
  hundredTones.map((_, i) => [`audio/QieNingMeng/Full+${i + 1}`, effect('xiaowan', 2 * i)!]),
);

/** Cutting a lemon, or a word. */
export default {
  prefab: {
    ...Object.fromEntries(scenePrefabs.map((prefab) => [`prefab/scene/${prefab.name}`, prefab])),
    [`prefab/components/${slicePrefab.name}`]: slicePrefab,
  },
  figure: { 'animations/QieNingMeng/01_ske': knife },
  picture: { 'images/NingMeng': lemon(), 'images/WenZi': words() },
  sound: { 'audio/QieNingMeng/Cut_NingMeng': effect('Cut_NingMeng')!, ...chimes },
} satisfies BundleContent;
