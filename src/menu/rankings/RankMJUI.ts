/*
 * Binds the shared score-ranking window to the list that reads the player's `majiangScore`;
 * loading, drawing and closing all come from `ScoreRankUIBase`.
 */
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { RankMJSystem } from './ScoreRank';
import { ScoreRankUIBase, scoreRankContent } from './ScoreRankUIBase';

export const content = scoreRankContent('麻将排行');

/** The ranking of the pair-moving game. */
@UIClass()
export class RankMJUI extends ScoreRankUIBase {
  constructor() {
    super(UIDef.Res.UI.RankMJUI, RankMJSystem);
  }
}
