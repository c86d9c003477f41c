/*
 * Holds the data for opening windows by name, and the names to go through, flattened from the
 * groups in `windows`. A window without an entry in `samples` gets undefined.
 */
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { windows } from '../src/core/windows/UIDef';
import { node } from '../src/engine';

/** What callers hand over, where a window needs it. */
export const samples: Readonly<Record<string, unknown>> = {
  AddChipUI: { state: 1 },
  ChallengeResUI: { score: '38' },
  ChangeSceneAniUI: { gameType: GameTypeDef.RiverChallenge, gameName: '趣味过河', callback() {} },
  DailyChallengeUI: { isShowing: true },
  // The function itself is the data here, not an object around it.
  FireFightStartAniUI: () => {},
  GameResultUI: { win: true, callback() {}, showAniDelay: 0 },
  GamePushTipUI: { gameType: GameTypeDef.RiverChallenge },
  LevelSelectUI: { gameType: GameTypeDef.RiverChallenge },
  MjongGuideUI: { node: node('level') },
  PokerGuideUI: { node: node('level') },
  SkinGetUI: { skinCfg: { id: 3, name: '小外' } },
};
// These two are never on a screen.
export const names = Object.values(windows)
  .flat()
  .filter((name) => name !== 'LoadingUI' && name !== 'VerifyUI');
