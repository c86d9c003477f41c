import { GAME_RESULT } from './Common_Data';

/** What the running classic game has come to. */
export class Game_Data {
  static readonly Instance = new Game_Data();

  Game_Result = GAME_RESULT.NULL;
}
