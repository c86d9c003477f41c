import { GameServer } from './GameServer';

export enum SDKChannel {
  None = 0,
  VivoQG = 1,
  OppoQG = 2,
  TT = 3,
  MP = 4,
  QQMiniGame = 5,
  HWMiniGame = 6,
}

export interface SDKConfigBase {
  GameId: string;
  APIVersion: string;
  AppID: string;
  VideoAdPos: string;
}

/** The state of a platform's SDK. */
export class SDKModelBase {
  useHttps = true;
  /** Tuning values by key. */
  mAdRate = new Map<string, unknown>();
  private _isPingbi = true;

  /** Whether the player's region is blocked. */
  get isPingbi(): boolean {
    return this._isPingbi;
  }
  init(config: SDKConfigBase, onReady?: () => void): void {
    GameServer.init(config.GameId, config.APIVersion, this.useHttps);
    this._isPingbi = false;
    onReady?.();
    console.log('屏蔽地区：', this.isPingbi);
  }
}

/** Starts a platform's SDK. A platform's own manager fills in what it offers. */
export class SDKMgrBase {
  sdkModel?: SDKModelBase;
  sdkConfig?: SDKConfigBase;

  /** The first model and configuration stay for good. */
  init(model: SDKModelBase, config: SDKConfigBase, onReady?: () => void): void {
    this.sdkModel ??= model;
    this.sdkConfig ??= config;
    this.sdkModel.init(this.sdkConfig, onReady);
  }
  showInsert(): void {}
  showVideo(): void {}
  showBanner(): void {}
  hideBanner(): void {}
  setVibrate(): void {}
  showToast(): void {}
  loadFont(): void {}
  report(): void {}
  exit(): void {}
}

/** No build starts it; one game asks it for a tuning value. */
export class TTSDKModel extends SDKModelBase {
  private static made?: TTSDKModel;
  static get inst(): TTSDKModel {
    TTSDKModel.made ??= new TTSDKModel();
    return TTSDKModel.made;
  }

  get ssk(): boolean {
    return String(this.mAdRate.get('ssk')) === '1';
  }
  getDaren(channel: string, channelId: string): void {
    GameServer.httpGet('admin/api/daren', { channel, channelId });
  }
  darenShangBao(channel: string, channelId: string): void {
    GameServer.httpGet('admin/api/darenshangbao', { channel, channelId });
  }
}
