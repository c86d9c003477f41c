/** Patients of the herb shop: each has a shared waiting sound "daiji_…" and a cure sound "end_…". */
export const ailments = [
  'ganmao',
  'fashao',
  'dieda',
  'fanwei',
  'shimian',
  'zhongshu',
  'kesou',
  'touyun',
  'shouhan',
  'pilao',
] as const;

export type Ailment = (typeof ailments)[number];
