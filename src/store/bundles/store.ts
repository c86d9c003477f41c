/*
 * Gathers the prefabs of the windows into one table, each under `prefab/` and the prefab's own
 * name. That name thus decides the path: renaming a prefab moves it, and of two with the same name
 * the later would replace the earlier.
 */
import type { BundleContent, Prefab } from '../../engine';
import { loginPrefab } from '../components/loginPrompt';
import { logoutPrefab } from '../components/logoutPrompt';
import { panelPrefab } from '../panel/panelPrefab';
import { animationPrefab } from '../ui/UI_Animation';
import { boxPrefab } from '../ui/UI_Box';
import { pausePrefab } from '../ui/UI_Pause';
import { setPrefab } from '../ui/UI_Set';
import { toastPrefab } from '../ui/UI_Toast';

const prefabs: readonly Prefab[] = [
  panelPrefab,
  loginPrefab,
  logoutPrefab,
  animationPrefab,
  boxPrefab,
  pausePrefab,
  setPrefab,
  toastPrefab,
];

/** The framework's own windows. */
export default {
  prefab: Object.fromEntries(prefabs.map((prefab) => [`prefab/${prefab.name}`, prefab])),
} satisfies BundleContent;
