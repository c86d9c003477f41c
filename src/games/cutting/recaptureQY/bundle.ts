/*
 * Puts the game together for `gameBundle`: level data, the function that builds a level, texts,
 * tips, and the extra resources named by path. The two effect prefabs come from one helper.
 */
import { explosion, scuffle } from '../../../art/figures/effects';
import { component, Figure, type FigureData, node, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { recaptureLevel } from './level';
import levels from './levels.json';
import { RecaptureQYConstant } from './RecaptureQYDef';
import { texts } from './texts';
import { recaptureTip } from './tip';

/**
 * Builds the node inside the prefab's factory. Only the scuffle passes `auto`; for the explosion
 * it stays undefined.
 */
const effect = (name: string, data: FigureData, auto?: string) =>
  prefab(name, () => node(name, {}, [component(Figure, { data, auto })]));

/** Cut the island between friend and foe. */
export default gameBundle({
  folder: 'recaptureQY',
  levels,
  level: recaptureLevel,
  texts,
  tips: recaptureTip,
  res: {
    // Who cheers and who moans: no other game has these voices.
    sound: Object.values(RecaptureQYConstant.Sound).filter((name) => /.(shengli|shibai)$/.test(name)),
    prefab: {
      'prefab/BoomEffect': effect('BoomEffect', explosion),
      'prefab/AttackEffect': effect('AttackEffect', scuffle, 'animation'),
    },
  },
});
