/** Names of the events that all games share. */
export const EventDef = {
  StartGame: 'StartGame',
  PauseGame: 'PauseGame',
  ResumeGame: 'ResumeGame',
  ExitGame: 'ExitGame',
  /** A piece reports the outcome; see `outcomeOf`. */
  GameOver: 'GameOver',
  GameRevive: 'GameRevive',
  /** A stage was won. */
  SubGameOver: 'SubGameOver',
  /** `{ pro }`: the stage that begins. */
  SubGamePro: 'SubGamePro',
  IsCanBack: 'IsCanBack',
  /** `{ levelNode }`: the stage's node. */
  AddSubLevelPefab: 'AddSubLevelPefab',
  AddLevelNodeToRoot: 'AddLevelNodeToRoot',
  ShowGamingBg: 'ShowGamingBg',
  /** The display shows; the covering opens. */
  LoadLevelResSuc: 'LoadLevelResSuc',
  RefreshPower: 'RefreshPower',
  UpdatePowerTimeCount: 'UpdatePowerTimeCount',
  UpdatePowerBuff: 'UpdatePowerBuff',
  StartIncision: 'StartIncision',
  CountDownTimeFinish: 'CountDownTimeFinish',
  HideTipHand: 'HideTipHand',
  UnlockAllGameType: 'UnlockAllGameType',
  UpdateUnlockAllGameBuff: 'UpdateUnlockAllGameBuff',
  UpdateUnlockAllGameTimeCount: 'UpdateUnlockAllGameTimeCount',
  UnlockAllHardGameType: 'UnlockAllHardGameType',
  UpdateUnlockAllHardGameBuff: 'UpdateUnlockAllHardGameBuff',
  UpdateUnlockAllHardGameTimeCount: 'UpdateUnlockAllHardGameTimeCount',
  /** The node whose own part has come. */
  GameLevelAutoLoadResFinish: 'GameLevelAutoLoadResFinish',
  /** `{ isDefaultBgm }`: all that the level needs is there. */
  GameLevelDepResLoadFinish: 'GameLevelDepResLoadFinish',
  BallCreateDrop: 'BallCreateDrop',
  BallGuideStep: 'BallGuideStep',
  /** Carried by the second bus. */
  UpdateMtTime: 'updateMtTime',
  UnlockMtBuff: 'UnlockMtBuff',
  ViewMtTip: 'ViewMtTip',
  /** The window of a rewarded video is gone; its reward, if it earned one, was granted just before. */
  VideoGone: 'VideoGone',
  /** `{ win }`: the outcome that counts, once for each level or stage. */
  LevelOutcome: 'LevelOutcome',
} as const;
