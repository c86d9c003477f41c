/*
 * Opens the shared guide with the tile game's own window, its word for the tiles and the size of a
 * rack.
 */
import { UIClass } from '../../../core/windows/DecorateFunction';
import { UIDef } from '../../../core/windows/UIDef';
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
