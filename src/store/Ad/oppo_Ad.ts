/*
 * Holds the settings of one store's ads, with a layer that adds a query for the host's system
 * information to its base class.
 */
import { Ad_Base } from './Ad_Base';
import { Ad_Data_Base, type NativeStyle } from './Ad_Data_Base';
import { callHost } from './callHost';

export class oppo_Ad_Data extends Ad_Data_Base {
  nativeCustom_Id_30s = '';
  video_Id_Box = '';
  net_Swt_Param = 'OPPO1';
  override storage_key = 'oppo_Pelimo_Tarvendil';
  override Ad_ShowTime = '2025-05-01 19:00:00';
  override Ad_Hei_ShowTime = '2025-05-01 19:00:00';
  Native_Icon_Width = 150;
  Native_Icon_Height = 100;
  Native_Icon_Style: NativeStyle = { position: [230, -260], size: [145, 140] };
  Main_Native_AD_Style: NativeStyle = { position: [50, 50], size: [160, 180] };
}

export class oppo_Ad extends Ad_Base<oppo_Ad_Data> {
  static readonly Instance = new oppo_Ad(new oppo_Ad_Data());

  get_SysInfo(): Readonly<Record<string, unknown>> | undefined {
    // The result is undefined without a host, without the method, or when the call throws.
    return callHost(() => this.host?.systemInfo?.());
  }
}
