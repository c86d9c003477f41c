const numbered = (count: number, name: (n: number) => string) => Array.from({ length: count }, (_, i) => name(i + 1));

export const CRWMWearMatchEvent = {
  /** `{ posArr }`; the same text as in the rescue levels, whose line this game uses. */
  DrawLineEnd: 'DrawLineEnd',
  BrokenRope: 'BrokenRope',
  BrokenAllRope: 'BrokenAllRope',
  /** An intact rope has examined a line. */
  LineCutRope: 'LineCutRope',
  /** `{ wearNode, isDrop }` */
  WearNodeDropGround: 'WearNodeDropGround',
  /** The skins of shoes, trousers, tops and hair: the garment "xia_3" is the third of "xia". */
  wearNodeObj: {
    jiao: ['1_xie', '2_xie', '3_xie', '4_xie', '5_xie', '6_xie2'],
    xia: numbered(9, (n) => `${n}_ku`),
    shang: numbered(9, (n) => `${n}_yi`),
    tou: numbered(13, (n) => `toufa${n}`),
  },
} as const;

export type Slot = keyof typeof CRWMWearMatchEvent.wearNodeObj;
export type Garment = `${Slot}_${number}`;

export function partsOf(garment: string): [slot: Slot, n: number] {
  const [slot, n] = garment.split('_');
  return [slot as Slot, Number(n)];
}
