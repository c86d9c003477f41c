/** A skin is there from the start, bought with coins, or lent for a day. */
export interface Skin {
  id: number;
  name: string;
  open?: true;
  coin?: number;
  isDaily?: true;
}

const bought = ['小咪', '小外', '小P', '小恶魔', '莱恩', '圣诞节', '大厨', '电音小子', '国宝'];

export const SkinCfg: readonly Skin[] = [
  { id: 1, name: '贱贱', open: true },
  ...bought.map((name, i) => ({ id: i + 2, name, coin: 100 * (i + 1) })),
  { id: 11, name: '国王', isDaily: true },
];
