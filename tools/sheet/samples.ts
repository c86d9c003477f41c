import { GameLevelConfigJson } from '../../src/core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { type LevelRecord, levelRecords } from '../../src/core/catalogue/levelRecords';
import { registerBundle } from '../../src/engine';

/** Games that list no levels, and the numbers of their sample boards. */
const unlisted = [
  [GameTypeDef.LineMaze, 'lineMaze', '1-4', () => import('../../src/games/drawing/lineMaze/bundle')],
  [GameTypeDef.DigitalDrawing, 'digitalDrawing', '1-3', () => import('../../src/games/drawing/digitalDrawing/bundle')],
] as const;

/** Lists the samples of such a game as its levels, for this page only. */
export function listSamples(kind: number): void {
  for (const [gameType, folder, numbers, load] of unlisted) {
    if (gameType !== kind) continue;
    const list = GameLevelConfigJson.find((record) => record.gameType === kind)!.config as LevelRecord[];
    list.push(...levelRecords({ folder }, numbers));
    registerBundle(folder, load);
  }
}
