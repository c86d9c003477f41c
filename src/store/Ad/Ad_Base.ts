import { stage } from '../../engine';
import { AD_TYPE, type Ad_Data_Base } from './Ad_Data_Base';
import { callHost } from './callHost';

/** Whoever asks for a video also keeps the reward under this name; a store may call either. */
export interface AdCaller {
  ocCallBack?: () => void;
  /** Hears that a video is gone, watched to its end or not, or that there is none. */
  ocVideoGone?: () => void;
}

/** A banner that the store has prepared. Nothing takes it away again, so it needs a place beside the game. */
export interface HostBanner {
  show(): void;
}

/** Where the player is, in Chinese: 中国, 山东省, 青岛市. */
export type Area = Readonly<Record<'country' | 'province' | 'city', string>>;

/** What a store's program offers to the page in it. Whatever is missing, that store doesn't have. */
export interface AdHost {
  /**
   * Has to answer in any case: at the end, whether the video has earned its reward; without a value, that there is none to
   * show. The game stands still meanwhile only if its page is hidden.
   */
  showVideo?(unit: string, answer: (earned?: boolean) => void): void;
  createBanner?(unit: string): HostBanner;
  /** Nothing asks for it so far. */
  showInterstitial?(unit: string): void;
  showNative?(unit: string): void;
  /** Asked once, after the player has agreed to the privacy policy. */
  locate?(answer: (area: Area) => void): void;
  /** Nothing asks for it so far. */
  systemInfo?(): Readonly<Record<string, unknown>>;
  /** Signs the player in with the store, and tells whether it went well. Only `HUAWEI_RPK` asks for it, before play. */
  login?(answer: (ok: boolean) => void): void;
  /** Opens the store's customer service. */
  openService?(): void;
  /** Deletes the player's account with the store. `exit` follows at once. */
  deleteAccount?(): void;
  logout?(): void;
  exit?(): void;
}

/** How ads are played. Without a store there are none, and a reward comes with the next frame. */
export class Ad_Base<D extends Ad_Data_Base = Ad_Data_Base> {
  host?: AdHost;
  Banner_Ad?: HostBanner;
  /** Tells the player that no video can be had. */
  onNoVideo?: () => void;
  /** The requests since the last reward share one: that of the latest. */
  private open?: { reward: () => void };

  constructor(readonly ad_Data?: D) {}

  /** Prepares the store's ads. */
  init_Ad(): void {
    const id = this.ad_Data?.banner_Id;
    if (id) this.Banner_Ad = callHost(() => this.host?.createBanner?.(id));
  }

  /** Of requests that overlap the latest is rewarded, once, whichever of their videos is watched. */
  Show_Ad(type: AD_TYPE, caller: AdCaller, reward: () => void): void {
    if (type !== AD_TYPE.Video) {
      this.Show_My_Ad(true, type);
      return;
    }
    const { host, ad_Data } = this;
    const answer = this.ask(caller, reward);
    if (!ad_Data) stage.answer(() => answer(true));
    else if (host?.showVideo && ad_Data.video_Id) callHost(() => host.showVideo?.(ad_Data.video_Id, answer), answer);
    else answer();
  }

  /** Opens a request; only its first answer counts. */
  private ask(caller: AdCaller, reward: () => void): (earned?: boolean) => void {
    const open = Object.assign(this.open ?? {}, { reward });
    this.open = open;
    let isAnswered = false;
    return (earned) => {
      if (isAnswered) return;
      isAnswered = true;
      if (earned && this.open === open) {
        this.open = undefined;
        open.reward();
      }
      if (earned === undefined) this.onNoVideo?.();
      caller.ocVideoGone?.();
    };
  }

  /** For a screen that opens: a native ad where the build has one for it, else the banner. */
  Show_My_Ad(flag = true, type?: AD_TYPE, _at?: number): void {
    const { ad_Data } = this;
    if (!ad_Data) return;
    const ids = {
      [AD_TYPE.Native_Custom]: ad_Data.nativeCustom_Id,
      [AD_TYPE.Native_Custom_Result]: ad_Data.nativeCustom_Id_Result,
    };
    const unit = type && type !== AD_TYPE.Video ? ids[type] : '';
    if (unit) callHost(() => this.host?.showNative?.(unit));
    else if (flag) this.Show_Banner();
  }

  Show_Banner(): void {
    callHost(() => this.Banner_Ad?.show());
  }
}
