import { gameIcon, icons } from '../../art/panels/icons';
import { resources } from '../../art/resources';
import type { BundleContent } from '../../engine';
import { GameHardAddConfig } from '../../flow/catalogue/GameHardAddConfig.json';
import { GameTypeDef } from '../../flow/catalogue/GameTypeDef';
import { MainUIGameConfigJson } from '../../flow/catalogue/MainUIGameConfig.json';

const menu = MainUIGameConfigJson.List.map(({ name, gameType }) => [name, gameType] as const);
const hard = [
  ...GameHardAddConfig.map(({ GameName, GameType }) => [GameName, GameType] as const),
  ['合十麻将', GameTypeDef.MergeTen] as const,
];

/** All that lies in "sprite": the pictures of games in lists, in the covering between levels, and in offers. */
export default {
  picture: {
    ...resources.picture,
    ...Object.fromEntries(icons.map((_, kind) => [`sprite/kind/${kind}`, gameIcon(kind)])),
    ...Object.fromEntries(hard.map(([name, kind]) => [name, gameIcon(kind)])),
    ...Object.fromEntries(menu.map(([name, kind]) => [`sprite/gameIcon/${name}_bg`, gameIcon(kind)])),
  },
} satisfies BundleContent;
