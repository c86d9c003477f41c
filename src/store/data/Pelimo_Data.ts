import { descriptor } from './Scene_Data';

/** What the panel and the hide-and-seek game know of each other. */
export class Pelimo_Data {
  static readonly Instance = new Pelimo_Data();
  static readonly Bundle_Name = 'Pelimo';

  static get SCENE() {
    return { _Main: undefined, _Game: descriptor('Scene_Game_Pelimo') };
  }

  /** The chosen level, 1 to 4. */
  _Select_Level_Index = 1;
}
