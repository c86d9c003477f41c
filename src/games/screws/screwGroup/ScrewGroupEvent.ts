export enum ScrewColorType {
  None,
  Cheng,
  Hong,
  Huang,
  Lan,
  LanLv,
  Lv,
  Qing,
  YanHong,
  Zi,
  ZiHong,
}

/** The skin of each colour. */
export const ScrewSkinArr = [
  'cheng',
  'cheng',
  'hong',
  'huang',
  'lan',
  'lanlv',
  'lv',
  'qing',
  'yanhong',
  'zi',
  'zihong',
] as const;

/** The nuts that fill a container. */
export const SGContainerMaxNum = 4;
