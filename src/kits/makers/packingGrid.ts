import { seeded } from '../../engine/random';
import { dealLaid, dealOnce, type Field, type PackingLevel } from '../packingGrid/deal';
import type { PackingGrid } from '../packingGrid/PackingGrid';
import { isWonBy, quickChoice } from '../packingGrid/quickPlayer';
import { thoughtfulChoice } from '../packingGrid/thoughtfulPlayer';

type PackingPlan = readonly [idea: string, level: PackingLevel];

/** Segments as boxes and kinds in turn. */
export const segments = (...boxNumKindConfig: (readonly [number, number])[]): PackingLevel => ({ boxNumKindConfig });

const trials = 400;
/** The game deals again until the quick player wins, so it has to win every run. */
const botWins = 20;

/** The stages of a packing game, each with the percentages of first deals that the quick player and blind taps win. */
export function makePackingStages(field: Field, plans: readonly PackingPlan[]): Record<number, unknown> {
  const stages = plans.map(([idea, level], i) => {
    const random = seeded(i + 1);
    const { mapLine = field.mapLine, mapRow = field.mapRow, lays } = level;
    const deals = Array.from({ length: trials }, (_, trial) =>
      lays ? dealLaid(lays[trial % lays.length], random) : dealOnce(level, field.kinds, random),
    );
    const wonBy = (choose: typeof quickChoice) =>
      Math.round((100 * deals.filter((deal) => isWonBy(choose, mapLine, mapRow, deal)).length) / trials);
    const quickWins = wonBy(quickChoice);
    const blindWins = wonBy(({ tappable }: PackingGrid) => tappable[Math.floor(random() * tappable.length)]);
    if (!lays && quickWins < 25) throw new Error(`Stage ${i + 1} is won in only ${quickWins} % of its deals.`);
    // As it is drawn, and from the other side.
    for (const [turn, lay] of lays?.entries() ?? [])
      for (const luck of [0, 0.99])
        if (
          !isWonBy(
            thoughtfulChoice,
            mapLine,
            mapRow,
            dealLaid(lay, () => luck),
          )
        )
          throw new Error(`Who thinks ahead loses lay ${turn + 1} of stage ${i + 1}.`);
    if (blindWins >= 25) throw new Error(`Blind taps win stage ${i + 1} in ${blindWins} % of its deals.`);
    return [i + 1, { idea, ...level, quickWins, blindWins, solution: [{ bot: botWins }] }];
  });
  return Object.fromEntries(stages);
}
