import { App } from '../core/app/App';
import { EventDef } from '../core/app/EventDef';
import { BlockTouchUI } from '../core/windows/BlockTouchUI';
import { AD_TYPE } from '../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../store/Ad/Ad_Mgr';

/** The one door to rewarded videos. */
export class QuonSDKMgr {
  /** Grants the reward of the latest request. */
  static ocCallBack?: () => void;
  static isPlayVideo = false;
  static ocVideoGone(): void {
    App.inst.dispatchEventWith(EventDef.VideoGone);
  }

  /** There is nothing to start; the program goes on by itself. */
  static init(_onReady?: () => void): void {}

  /**
   * Only a granted reward answers: `_onFailure` never runs. Who holds something up for the video listens to `VideoGone`.
   * Of two requests before a reward, the later one gets it.
   */
  static showVideo(onSuccess: () => void, _onFailure?: () => void, _reason?: string): void {
    console.info('激励 =========================================== ');
    BlockTouchUI.hide();
    QuonSDKMgr.ocCallBack = () => onSuccess();
    Ad_Mgr.Instance.Show_Ad(AD_TYPE.Video, QuonSDKMgr, () => QuonSDKMgr.ocCallBack?.());
  }

  static report(eventName: string, data?: unknown): void {
    console.log('report ======================= ', eventName, ' : ', data);
  }
}
