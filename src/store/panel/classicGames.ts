import { AnZanTing_Data } from '../../classic/AnZanTing/AnZanTing_Data';
import { Pelimo_Data } from '../../classic/Pelimo/Pelimo_Data';
import { GAME_TYPE } from '../data/My_Data';
import { type Descriptor, Scene_Data } from '../data/Scene_Data';

interface ClassicGame {
  /** Its folder in `src/classic`, which is also its bundle. */
  folder: string;
  first: () => Descriptor;
  /** Where the first scene lies, if not in the bundle that is searched without a name. */
  bundle?: string;
  /** Tells it the part that a tile stands for. */
  choose?: (part: number) => void;
}

export const classicGames: Readonly<Record<GAME_TYPE, ClassicGame>> = {
  [GAME_TYPE.NingMeng]: { folder: 'QieNingMeng', first: () => Scene_Data.SCENE._Game_QieNingMeng },
  [GAME_TYPE.WenZi]: { folder: 'QieNingMeng', first: () => Scene_Data.SCENE._Game_QieNingMeng },
  [GAME_TYPE.WuGui]: { folder: 'WuGui', first: () => Scene_Data.SCENE._Game_WuGui },
  [GAME_TYPE.AnZanTing]: {
    folder: 'AnZanTing',
    first: () => Scene_Data.SCENE._Select_Level_AnZanTing,
    choose(mode) {
      AnZanTing_Data.Instance._Cur_Mode = mode;
    },
  },
  [GAME_TYPE.FangWuPinTu]: { folder: 'FangWuPinTu', first: () => Scene_Data.SCENE._Game_FangWuPinTu },
  [GAME_TYPE.KouSuan]: { folder: 'KouSuan', first: () => Scene_Data.SCENE._Main_KouSuan },
  [GAME_TYPE.Pelimo]: {
    folder: 'Pelimo',
    first: () => Pelimo_Data.SCENE._Game,
    bundle: Pelimo_Data.Bundle_Name,
    choose(level) {
      Pelimo_Data.Instance._Select_Level_Index = level;
    },
  },
};
