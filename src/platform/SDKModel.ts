import { GameServer } from './GameServer';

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
