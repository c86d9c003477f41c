import { UIClass } from '../../../core/windows/DecorateFunction';
import { UIDef } from '../../../core/windows/UIDef';
import { guideContent, MergeGuide } from '../common/compose/MergeGuide';

export const content = guideContent;

/** Teaches the card game at its first start. */
@UIClass()
export class PokerGuideUI extends MergeGuide {
  constructor() {
    super(UIDef.Res.UI.PokerGuideUI, '牌', [130, 240]);
  }
}
