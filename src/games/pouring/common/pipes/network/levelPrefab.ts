import { ResDef } from '../../../../../core/ResDef';
import { Res } from '../../../../../core/ResMgr';
import type { Prefab } from '../../../../../engine';

export const levelPrefab = (name: 'Curve' | 'PipeOutParticle'): Prefab =>
  Res.getRes(`${ResDef.gameResRoot}prefab/${name}`, 'prefab')!;
