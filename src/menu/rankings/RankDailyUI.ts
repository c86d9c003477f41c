/*
 * Ties the shared score ranking window to RankDailySystem, which also supplies the name that
 * belongs to a score.
 */
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { RankDailySystem } from './ScoreRank';
import { ScoreRankUIBase, scoreRankContent } from './ScoreRankUIBase';

export const content = scoreRankContent('合十排行');

/** The ranking of the make-ten challenge. */
@UIClass()
export class RankDailyUI extends ScoreRankUIBase {
  constructor() {
    super(UIDef.Res.UI.RankDailyUI, RankDailySystem, (score) => RankDailySystem.getName(score).name);
  }
}
