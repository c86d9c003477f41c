/*
 * Sets the texts of an offer to watch a video in return for help; `VideoOffer` supplies the
 * behaviour.
 */
import { offer } from '../art/ui/pieces';
import { UIClass } from '../core/DecorateFunction';
import { UIDef } from '../core/UIDef';
import { VideoOffer } from './videoOffer';

export const content = offer('需要帮忙吗', '看一段视频，获取一次帮助', 'btnExit', 'btnSure', '获取');

/** Offers the help that its opener names. */
@UIClass()
export class GameTipVideoUI extends VideoOffer {
  constructor() {
    super(UIDef.Res.UI.GameTipVideoUI, '看视频获取提示');
  }
}
