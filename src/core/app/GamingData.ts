import type { GameTypeDef } from '../catalogue/GameTypeDef';
import type { LevelRecord } from '../catalogue/levelRecords';

export enum GameLogicState {
  None = 0,
  Playing = 1,
  Pause = 2,
  GameOver = 3,
}

/** The stages of a two-stage level. */
export enum GamePro {
  level1 = 1,
  level2 = 2,
}

/** From where a level was entered. */
export enum GameMoudle {
  None = 0,
  Normal = 1,
  Old = 2,
  Challenge = 3,
  newChallenge = 4,
}

/** What is being played. Nothing here is saved. */
export class GamingData {
  /** None while the main menu shows. */
  static curGameType: GameTypeDef | undefined;
  /** Counts from 1. */
  static curGameLevel: number;
  static curGameLevelConfig: LevelRecord;
  static gameState: GameLogicState = GameLogicState.None;
  /** The running stage. */
  static curGamePro: number = GamePro.level1;
  static curGameMoudle: GameMoudle = GameMoudle.None;
  /** The entry of the main menu that led here. */
  static curGameHardInType: string | undefined;
}
