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
