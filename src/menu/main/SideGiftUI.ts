/*
 * Lays three answer keys on one spot and leaves a single one visible each time the window is
 * shown. Which one depends on what PlatformSystem says about the launch and about the way to the
 * side bar. A launch from there is paid while the window opens, so the keys that close it have no
 * part in the reward.
 */
import gift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { placed } from '../../art/drawing/svg';
import { frame, key, sentence, within } from '../../art/ui/pieces';
import { StorageData } from '../../core/save/StorageData';
import { TimeSystem } from '../../core/services/TimeSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, loader, screen } from '../../gui';
import { PlatformSystem } from '../../platform/PlatformSystem';
import { shining } from '../purse/shining';
import { MainUI } from './MainUI';

const coins = 20;
const h = 660;
const from = within(h);
/**
 * All three keys share this place, so two visible ones would cover each other.
 */
const answer = { ...from(470, 124), w: 460 };

export const content = com(
  { ...screen },
  {
    ...frame('侧边栏礼物', 'btnBack', { h }),
    icon: loader({ ...from(160, 170), w: 300, icon: shining('gift', () => placed(gift, 0, 0, 116)) }),
    sentence: sentence(`每次从侧边栏进来玩，\n都送你 ${coins} 金币`, from(350, 100)),
    btnClose: key('sun', '知道了', answer),
    btnGet: key('leaf', '收下', answer),
    btnEnter: key('sun', '去侧边栏', answer),
  },
);

/** Rewards players who come by the side bar of the host app, and shows others the way there. */
@UIClass()
export class SideGiftUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.SideGiftUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnClose, btnGet, btnEnter } = this.ui;
    for (const way of [btnBack, btnClose, btnGet]) way.onClick(() => this.hide());
    btnEnter.onClick(() => {
      this.hide();
      PlatformSystem.navigateToScene();
    });
  }

  override onShown(): void {
    const { btnClose, btnGet, btnEnter } = this.ui;
    const isFromSide = PlatformSystem.islaunchFromSide();
    console.log('onShown PlatformSystem.islaunchFromSide()=', isFromSide);
    // The launch is asked about first: who came from the side bar gets btnGet even if checkScene
    // is true as well.
    const answerKey = isFromSide ? btnGet : PlatformSystem.checkScene() ? btnEnter : btnClose;
    for (const one of [btnClose, btnGet, btnEnter]) one.visible = one === answerKey;
    if (isFromSide) this.grant();
  }

  /**
   * Runs at each opening after such a launch, before any tap: two openings add 40 coins. The gift
   * fields are set ahead of the save so that it includes them.
   */
  private grant(): void {
    StorageData.addCoin('看视频获得金币', coins);
    StorageData.playerData.isGetSideGift = 1;
    StorageData.playerData.getSideGiftTime = TimeSystem.getServerTime();
    StorageData.savePlayerData();
    MainUI.hideGiftBtn();
  }
}
