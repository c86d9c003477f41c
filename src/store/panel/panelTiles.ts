import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import type { Picture } from '../../engine';
import { GAME_TYPE } from '../data/My_Data';
import { doors } from './doors';
import { tileArt } from './tiles';

interface TileLook {
  name: string;
  title: string;
  art: () => Picture;
  /** Two columns. */
  wide?: boolean;
  hot?: boolean;
}
interface WindowTile extends TileLook {
  opens: () => void;
}
export interface GameTile extends TileLook {
  /** A classic game, or a game of the collection at the level that is next there. */
  game: GAME_TYPE | GameTypeDef;
  /** Which level or mode of a classic game. */
  part?: number;
  /** The publisher's gift box may come first. */
  asksForBox?: boolean;
}
export type PanelTile = WindowTile | GameTile;

const { Pelimo, NingMeng, AnZanTing, WuGui, WenZi, FangWuPinTu, KouSuan } = GAME_TYPE;
const asksForBox = true;

/** The panel's tiles, row by row: three columns each. A row is all that a new tile needs. */
export const panelTiles: readonly PanelTile[] = [
  { name: 'btn_MainLevel', title: '主线闯关', art: tileArt.journey, wide: true, opens: doors.mainLevels },
  { name: 'btn_GameList', title: '更多玩法', art: tileArt.list, opens: doors.gameList },
  { name: 'btn_HardAdd', title: '难度飙升', art: tileArt.hard, wide: true, opens: doors.hardGames },
  { name: 'btn_Daily', title: '每日挑战', art: tileArt.daily, opens: doors.dailyChallenge },
  {
    name: 'btn_Pelimo_1',
    title: '躲猫猫 1',
    art: tileArt.livingRoom,
    wide: true,
    hot: true,
    game: Pelimo,
    part: 1,
    asksForBox,
  },
  { name: 'btn_Pelimo_2', title: '躲猫猫 2', art: tileArt.school, game: Pelimo, part: 2, asksForBox },
  { name: 'btn_Pelimo_3', title: '躲猫猫 3', art: tileArt.park, game: Pelimo, part: 3, asksForBox },
  { name: 'btn_Pelimo_4', title: '躲猫猫 4', art: tileArt.market, game: Pelimo, part: 4, asksForBox },
  { name: 'btn_NingMeng', title: '切柠檬', art: tileArt.lemon, game: NingMeng, asksForBox },
  { name: 'btn_Mode_1', title: '暂停·入门', art: tileArt.easyStop, game: AnZanTing, part: 1, asksForBox },
  { name: 'btn_Mode_2', title: '暂停·进阶', art: tileArt.middleStop, game: AnZanTing, part: 2, asksForBox },
  { name: 'btn_Mode_3', title: '暂停·高手', art: tileArt.hardStop, game: AnZanTing, part: 3, asksForBox },
  { name: 'btn_Game_2', title: '硬币合成', art: tileArt.cards, wide: true, game: GameTypeDef.CoinCompose },
  { name: 'btn_Game_1', title: '方块升级', art: tileArt.blocks, game: GameTypeDef.BlocksUpgrade },
  { name: 'btn_WuGui', title: '乌龟盲袋', art: tileArt.turtle, wide: true, game: WuGui, asksForBox },
  { name: 'btn_WenZi', title: '切文字', art: tileArt.letter, game: WenZi },
  { name: 'btn_House', title: '房屋拼图', art: tileArt.house, wide: true, game: FangWuPinTu },
  { name: 'btn_Sums', title: '口算', art: tileArt.sums, game: KouSuan },
];
