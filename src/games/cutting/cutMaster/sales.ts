export type Range = readonly [low: number, high: number];

/** What a zone sells: so many units, one every so many seconds. */
export interface Sale {
  totalNum: number;
  timeDelta: number;
}

const ascending = (numbers: readonly number[]) => [...numbers].sort((a, b) => a - b);

/**
 * The sales of the three zones, given the prices of the shares in them. Type 1 draws by zone, type 2 by the share's
 * place among the prices; equal prices, and equal totals, take the higher place.
 */
export function drawSales(
  type: number,
  shares: readonly number[],
  ranges: readonly Range[],
  intervals: readonly number[],
  draw: (low: number, high: number) => number,
): Sale[] {
  if (type !== 1 && type !== 2) return shares.map(() => ({ totalNum: 0, timeDelta: 1 }));
  const prices = ascending(shares);
  const draws = shares.map((share, zone) =>
    ranges.filter((_, place) => (type === 1 ? place === zone : prices[place] === share)).map((range) => draw(...range)),
  );
  const totals = ascending(draws.flat()).slice(0, 3);
  return draws.map((drawn) => {
    const totalNum = drawn.at(-1)!;
    return { totalNum, timeDelta: intervals[totals.lastIndexOf(totalNum)] ?? 1 };
  });
}
