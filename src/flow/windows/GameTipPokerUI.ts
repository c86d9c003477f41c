/*
 * Lays out the window that offers super dealing and starts it in the current merge game. The game
 * type is read afresh on showing and on granting, and one getter picks both the icon and the
 * system to start.
 */
import { offer } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import type { Loader } from '../../gui';
import { composeSystems } from '../rules/composeSystem';
import { VideoOffer } from './videoOffer';

const { CoinCompose, MjongCompose } = GameTypeDef;
const iconOf = { [CoinCompose]: 'ui://Game/composeIcon1', [MjongCompose]: 'ui://Game/composeIcon2' } as const;

export const content = offer('超级发牌', '接下来10次都发好牌', 'btnExit', 'btnSure', '开启', {
  icon: iconOf[CoinCompose],
});

/** Offers super dealing in the two merge games. */
@UIClass()
export class GameTipPokerUI extends VideoOffer {
  constructor() {
    super(UIDef.Res.UI.GameTipPokerUI);
  }
  private get kind(): typeof CoinCompose | typeof MjongCompose {
    // Any type but MjongCompose, undefined included, falls back to CoinCompose, so iconOf has an
    // entry for the result.
    return GamingData.curGameType === MjongCompose ? MjongCompose : CoinCompose;
  }
  override onShown(): void {
    (this.contentPane?.getChild('icon') as Loader).icon = iconOf[this.kind];
  }
  protected override grant(): void {
    super.grant();
    composeSystems.get(this.kind)?.startSuper();
  }
}
