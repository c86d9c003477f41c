import { offer } from '../../art/ui/pieces';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { VideoOffer } from './videoOffer';

export const content = offer('整理', '把所有卡牌整理一遍', 'btnExit', 'btnSure', '整理');

/** Offers to sort the board of a merge game. */
@UIClass()
export class GameWashUI extends VideoOffer {
  constructor() {
    super(UIDef.Res.UI.GameWashUI, '弹框金币合成整理');
  }
}
