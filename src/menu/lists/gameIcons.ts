/*
 * Builds the table of game pictures, keyed by the names under which they are asked for. A game may
 * stand in it several times: by its kind, by its bare name, and by its name with the ending _bg.
 */
import { gameIcon } from '../../art/panels/icons';
import { resources } from '../../art/resources';
import { GameHardAddConfig } from '../../core/catalogue/GameHardAddConfig.json';
import { GameLevelConfigJson } from '../../core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { getGameLevelConfigJson } from '../../core/catalogue/levelLookup';
import { MainUIGameConfigJson } from '../../core/catalogue/MainUIGameConfig.json';
import type { BundleContent } from '../../engine';
import { unlistedGames } from './unlistedGames';

/**
 * Games missing from the menu's own table are added, so they get a _bg picture too.
 */
const menu = [...MainUIGameConfigJson.List, ...unlistedGames].map(({ name, gameType }) => [name, gameType] as const);
const hard = [
  ...GameHardAddConfig.map(({ GameName, GameType }) => [GameName, GameType] as const),
  ['合十麻将', GameTypeDef.MergeTen] as const,
];

/**
 * Every kind in menu and hard needs a level configuration: without one this throws while the
 * module loads.
 */
const iconOf = (kind: GameTypeDef) => gameIcon(getGameLevelConfigJson(kind)!.icon);

/** All that lies in "sprite": the pictures of games in lists, in the covering between levels, and in offers. */
export default {
  picture: {
    ...resources.picture,
    ...Object.fromEntries(GameLevelConfigJson.map(({ gameType, icon }) => [`sprite/kind/${gameType}`, gameIcon(icon)])),
    ...Object.fromEntries(hard.map(([name, kind]) => [name, iconOf(kind)])),
    ...Object.fromEntries(menu.map(([name, kind]) => [`sprite/gameIcon/${name}_bg`, iconOf(kind)])),
  },
} satisfies BundleContent;
