import { offer } from '../../art/ui/pieces';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { VideoOffer } from './videoOffer';

export const content = offer('需要帮忙吗？', '要用一次帮助吗？', 'btnExit', 'btnSure', '获取');

/** Offers the help that its opener names. */
@UIClass()
export class GameTipVideoUI extends VideoOffer {
  constructor() {
    super(UIDef.Res.UI.GameTipVideoUI, '看视频获取提示');
  }
}
