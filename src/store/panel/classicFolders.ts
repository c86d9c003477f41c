import { GAME_TYPE } from '../data/My_Data';

/** The bundle that holds each classic game. */
export const classicFolders: Readonly<Record<GAME_TYPE, string>> = {
  [GAME_TYPE.NingMeng]: 'QieNingMeng',
  [GAME_TYPE.WenZi]: 'QieNingMeng',
  [GAME_TYPE.WuGui]: 'WuGui',
  [GAME_TYPE.AnZanTing]: 'AnZanTing',
  [GAME_TYPE.FangWuPinTu]: 'FangWuPinTu',
  [GAME_TYPE.KouSuan]: 'KouSuan',
  [GAME_TYPE.Pelimo]: 'Pelimo',
};
