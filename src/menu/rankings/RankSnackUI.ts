/*
 * Binds the shared score-ranking window to the list scored by `PokerSnackSystem.mySnackNum()`;
 * loading, drawing and closing all come from `ScoreRankUIBase`.
 */
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { RankSnackSystem } from './ScoreRank';
import { ScoreRankUIBase, scoreRankContent } from './ScoreRankUIBase';

export const content = scoreRankContent('零食排行');

/** The ranking of the collectors of juices. */
@UIClass()
export class RankSnackUI extends ScoreRankUIBase {
  constructor() {
    super(UIDef.Res.UI.RankSnackUI, RankSnackSystem);
  }
}
