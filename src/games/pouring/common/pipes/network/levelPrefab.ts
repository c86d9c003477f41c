import { Res } from '../../../../../core/ResMgr';
import { ResDef } from '../../../../../core/ResDef';
import type { Prefab } from '../../../../../engine';

export const levelPrefab = (name: 'Curve' | 'PipeOutParticle'): Prefab =>
  Res.getRes(`${ResDef.gameResRoot}prefab/${name}`, 'prefab')!;
