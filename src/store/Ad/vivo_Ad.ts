/*
 * Gives one store its ad ids, storage key and show time; the layer adds no behaviour of its own to
 * the base class.
 */
import { Ad_Base } from './Ad_Base';
import { Ad_Data_Base } from './Ad_Data_Base';

export class vivo_Ad_Data extends Ad_Data_Base {
  native_Id_Icon = '';
  native_Id_Box = '';
  nativeCustom_Id_30s = '';
  video_Id_Box = '';
  net_Swt_Param = 'VIVO1';
  override storage_key = 'vivo_Pelimo_Morvask2';
  override Ad_ShowTime = '2025-05-13 19:00:00';
  IsInit_NativeCustom_Ad = true;
}

export class vivo_Ad extends Ad_Base<vivo_Ad_Data> {
  static readonly Instance = new vivo_Ad(new vivo_Ad_Data());
}
