import type { BundleContent, Prefab } from '../../engine';
import { toastPrefab } from '../ui/UI_Toast';

const prefabs: readonly Prefab[] = [toastPrefab];

/** The framework's own windows. */
export default {
  prefab: Object.fromEntries(prefabs.map((prefab) => [`prefab/${prefab.name}`, prefab])),
} satisfies BundleContent;
