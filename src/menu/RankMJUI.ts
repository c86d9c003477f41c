/*
 * Sets up the shared ranking window for the pair-moving game, passing no function to name the
 * scores.
 */
import { UIClass } from '../core/DecorateFunction';
import { UIDef } from '../core/UIDef';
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
