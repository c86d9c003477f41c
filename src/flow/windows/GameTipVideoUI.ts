import { offer } from '../../art/ui/pieces';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { VideoOffer } from './videoOffer';

export const content = offer('打开锁？', '锁住的全都打开', 'btnExit', 'btnSure', '打开');

/** Offers to open all locked holes and screws of a level. */
@UIClass()
export class GameTipVideoUI extends VideoOffer {
  constructor() {
    super(UIDef.Res.UI.GameTipVideoUI, '看视频获取提示');
  }
}
