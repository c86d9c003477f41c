/** The store that a build is made for. */
export enum AD_PLATFORM {
  HUAWEI_APK = 'HUAWEI_APK',
  VIVO_APK = 'VIVO_APK',
  OPPO_APK = 'OPPO_APK',
  TT_APK = 'TT_APK',
  HONOR_APK = 'HONOR_APK',
  XIAOMI_APK = 'XIAOMI_APK',
  HUAWEI_RPK = 'HUAWEI_RPK',
  VIVO_RPK = 'VIVO_RPK',
  OPPO_RPK = 'OPPO_RPK',
  TT_RPK = 'TT_RPK',
  XIAOMI_RPK = 'XIAOMI_RPK',
}

export enum AD_TYPE {
  /** A video that earns a reward. */
  Video = 'Video',
  /** Beside the box popup. */
  Native_Custom = 'Native_Custom',
  /** On result and pause screens. */
  Native_Custom_Result = 'Native_Custom_Result',
}

/** Who publishes a build. */
export enum YUNYING {
  Selvo = 'Selvo',
  Drumaven = 'Drumaven',
  Kastrel = 'Kastrel',
  Yorrin = 'Yorrin',
  Halvek = 'Halvek',
  Tessarin = 'Tessarin',
  Oskuval = 'Oskuval',
}

export enum Native_POS {
  Center = 0,
  Bottom = 1,
}

/** Where a store lays a native ad, and how large. */
export interface NativeStyle {
  readonly position: readonly [x: number, y: number];
  readonly size: readonly [width: number, height: number];
}

/** Ids that a publisher sets for a build. */
export const adIds = [
  'app_Id',
  'pkg_Name',
  'banner_Id',
  'interstitial_Id',
  'video_Id',
  'native_Id',
  'nativeCustom_Id',
  'nativeCustom_Id_Result',
] as const;
export type AdSettings = Partial<Record<(typeof adIds)[number], string>>;

/** One store's record. An empty id: the build has no such ad. */
export abstract class Ad_Data_Base {
  app_Id = '';
  pkg_Name = '';
  banner_Id = '';
  interstitial_Id = '';
  video_Id = '';
  native_Id = '';
  nativeCustom_Id = '';
  nativeCustom_Id_Result = '';
  storage_key = '';
  /** Local times, from which on ads may show. */
  Ad_ShowTime = '';
  Ad_Hei_ShowTime = '';
  Native_Width = 650;
  Native_Height = 400;

  /** Takes the ids of the running build. */
  set(settings: AdSettings): void {
    Object.assign(this, settings);
  }
}
