import { effect } from '../../art/sound/sounds';
import type { BundleContent } from '../../engine';
import { knife, lemon, words } from './art';
import { slicePrefab } from './NingMeng_One';
import { scenePrefabs } from './scenePrefabs';

/** Cutting a lemon, or a word. */
export default {
  prefab: {
    ...Object.fromEntries(scenePrefabs.map((prefab) => [`prefab/scene/${prefab.name}`, prefab])),
    [`prefab/components/${slicePrefab.name}`]: slicePrefab,
  },
  figure: { 'animations/QieNingMeng/01_ske': knife },
  picture: { 'images/NingMeng': lemon(), 'images/WenZi': words() },
  sound: { 'audio/QieNingMeng/Cut_NingMeng': effect('Cut_NingMeng')! },
} satisfies BundleContent;
