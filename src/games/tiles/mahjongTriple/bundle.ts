/*
 * Bundles the drawn levels, the builders of stage and root, the bot and the two generated stages
 * as extra prefabs.
 */
import { prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { tripleBot } from '../common/mahjong/tripleBot';
import { createLevel1, createLevel2, generatedStages } from './generated';
import { tripleRoot, tripleStage } from './level';
import levels from './levels.json';

const generated = [createLevel1, createLevel2].map((create, i) => {
  const name = `level${generatedStages[i]}`;
  // `create` is called inside the function, so the grid is drawn then and not while this module
  // loads.
  return [`mahjong/levels/${name}`, prefab(name, () => tripleStage(create(), generatedStages[i]))];
});

/** Take free tiles; three alike vanish. */
export default gameBundle({
  folder: 'mahjong',
  levels,
  level: tripleStage,
  root: tripleRoot,
  more: { prefab: Object.fromEntries(generated) },
  bot: tripleBot,
});
