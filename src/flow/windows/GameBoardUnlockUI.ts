/*
 * Lays out an unlock offer with its icon and hands VideoOffer a resource entry and the offer's
 * wording; the window adds no behaviour, so whatever its keys do comes from the base class.
 */
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { emoji } from '../../art/drawing/svg';
import { offer } from '../../art/ui/pieces';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { VideoOffer } from './videoOffer';

const icon = emoji('unlocked', unlocked, 160);
export const content = offer('解锁槽位', '解锁所有临时槽位', 'btnExit', 'btnSure', '解锁', { icon });

/** Offers all places of a board at once. */
@UIClass()
export class GameBoardUnlockUI extends VideoOffer {
  constructor() {
    super(UIDef.Res.UI.GameBoardUnlockUI, '解锁所有临时槽位');
  }
}
