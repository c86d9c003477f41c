/*
 * Sets up the shared ranking window for the make-ten challenge, with a function that turns a score
 * into its title.
 */
import { UIClass } from '../core/DecorateFunction';
import { UIDef } from '../core/UIDef';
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
