import { GameHardAddConfig } from '../../core/catalogue/GameHardAddConfig.json';
import { GameLevelConfigJson } from '../../core/catalogue/GameLevelConfig.json';
import { type ListedGame, MainUIGameConfigJson, ShowType } from '../../core/catalogue/MainUIGameConfig.json';

const listed = new Set([
  ...MainUIGameConfigJson.List.map(({ gameType }) => gameType),
  ...GameHardAddConfig.map(({ GameType }) => GameType),
]);

/** Games that players know from the main line alone. A win there may unlock one, which then needs a place to be found. */
export const unlistedGames: readonly ListedGame[] = GameLevelConfigJson.flatMap(({ gameType, title }) =>
  title && !listed.has(gameType) ? [{ gameType, name: title, showType: ShowType.More }] : [],
);
