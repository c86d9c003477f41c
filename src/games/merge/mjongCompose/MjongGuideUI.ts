import { UIClass } from '../../../core/DecorateFunction';
import { UIDef } from '../../../core/UIDef';
import { guideContent, MergeGuide } from '../common/compose/MergeGuide';
import { rackSize } from './Racks';

export const content = guideContent;

/** Teaches the tile game at its first start. */
@UIClass()
export class MjongGuideUI extends MergeGuide {
  constructor() {
    super(UIDef.Res.UI.MjongGuideUI, '麻将', rackSize);
  }
}
