import { gameIcon } from '../../art/panels/icons';
import { resources } from '../../art/resources';
import type { BundleContent } from '../../engine';
import { GameHardAddConfig } from '../../flow/catalogue/GameHardAddConfig.json';
import { GameLevelConfigJson } from '../../flow/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../../flow/catalogue/GameTypeDef';
import { getGameLevelConfigJson } from '../../flow/catalogue/levelLookup';
import { MainUIGameConfigJson } from '../../flow/catalogue/MainUIGameConfig.json';

const menu = MainUIGameConfigJson.List.map(({ name, gameType }) => [name, gameType] as const);
const hard = [
  ...GameHardAddConfig.map(({ GameName, GameType }) => [GameName, GameType] as const),
  ['合十麻将', GameTypeDef.MergeTen] as const,
];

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
