import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import type { Picture } from '../../engine';
import { GAME_TYPE } from '../data/My_Data';
import { tileArt } from './tiles';

export interface PanelTile {
  name: string;
  title: string;
  art: () => Picture;
  /** Two columns. */
  wide?: boolean;
  hot?: boolean;
  /** What it plays; tiles without a game open a window. */
  game?: GAME_TYPE | GameTypeDef;
}

/** The panel's tiles, row by row: three columns each. */
export const panelTiles: readonly PanelTile[] = [
  { name: 'btn_MainLevel', title: '主线闯关', art: tileArt.journey, wide: true },
  { name: 'btn_GameList', title: '游戏列表', art: tileArt.list },
  { name: 'btn_HardAdd', title: '难度飙升', art: tileArt.hard, wide: true },
  { name: 'btn_Daily', title: '每日挑战', art: tileArt.daily },
  {
    name: 'btn_Pelimo_1',
    title: '躲猫猫 1',
    art: tileArt.livingRoom,
    wide: true,
    hot: true,
    game: GAME_TYPE.Pelimo,
  },
  { name: 'btn_Pelimo_2', title: '躲猫猫 2', art: tileArt.school, game: GAME_TYPE.Pelimo },
  { name: 'btn_Pelimo_3', title: '躲猫猫 3', art: tileArt.park, game: GAME_TYPE.Pelimo },
  { name: 'btn_Pelimo_4', title: '躲猫猫 4', art: tileArt.market, game: GAME_TYPE.Pelimo },
  { name: 'btn_NingMeng', title: '切柠檬', art: tileArt.lemon, game: GAME_TYPE.NingMeng },
  { name: 'btn_Mode_1', title: '暂停·入门', art: tileArt.easyStop, game: GAME_TYPE.AnZanTing },
  { name: 'btn_Mode_2', title: '暂停·进阶', art: tileArt.middleStop, game: GAME_TYPE.AnZanTing },
  { name: 'btn_Mode_3', title: '暂停·高手', art: tileArt.hardStop, game: GAME_TYPE.AnZanTing },
  { name: 'btn_Game_2', title: '硬币合成', art: tileArt.cards, wide: true, game: GameTypeDef.CoinCompose },
  { name: 'btn_Game_1', title: '方块升级', art: tileArt.blocks, game: GameTypeDef.BlocksUpgrade },
  { name: 'btn_WuGui', title: '乌龟盲袋', art: tileArt.turtle, wide: true, game: GAME_TYPE.WuGui },
  { name: 'btn_WenZi', title: '切文字', art: tileArt.letter, game: GAME_TYPE.WenZi },
  { name: 'btn_House', title: '房屋拼图', art: tileArt.house, wide: true, game: GAME_TYPE.FangWuPinTu },
  { name: 'btn_Sums', title: '口算', art: tileArt.sums, game: GAME_TYPE.KouSuan },
];
