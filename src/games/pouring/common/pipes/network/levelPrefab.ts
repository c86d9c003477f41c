/*
 * Looks up one of the two hose prefabs, which must be loaded already.
 */
import { ResDef } from '../../../../../core/loading/ResDef';
import { Res } from '../../../../../core/loading/ResMgr';
import type { Prefab } from '../../../../../engine';

export const levelPrefab = (name: 'Curve' | 'PipeOutParticle'): Prefab =>
  Res.getRes(`${ResDef.gameResRoot}prefab/${name}`, 'prefab')!;
