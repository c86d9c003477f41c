/*
 * Supplies the settings of one store's ads and a layer that asks the host for interstitials; the
 * rest of its behaviour is inherited.
 */
import { Ad_Base } from './Ad_Base';
import { Ad_Data_Base, type NativeStyle } from './Ad_Data_Base';
import { callHost } from './callHost';

export class XiaoMi_Ad_Data extends Ad_Data_Base {
  override storage_key = 'xiaomi_Kelvasto_Orbelune';
  override Ad_ShowTime = '2025-03-01 19:00:00';
  Native_Icon_Width = 150;
  Native_Icon_Height = 100;
  Native_Icon_Style: NativeStyle = { position: [230, -260], size: [145, 140] };
  Main_Native_AD_Style: NativeStyle = { position: [50, 50], size: [160, 180] };
}

export class XiaoMi_Ad extends Ad_Base<XiaoMi_Ad_Data> {
  static readonly Instance = new XiaoMi_Ad(new XiaoMi_Ad_Data());

  /** A new one every time. */
  Show_Interstitial(): void {
    this.create_Interstitial_Ad();
  }
  create_Interstitial_Ad(): void {
    // A missing id still reaches the host, as an empty string, while a missing host or method
    // turns the call into nothing.
    callHost(() => this.host?.showInterstitial?.(this.ad_Data?.interstitial_Id ?? ''));
  }
}
