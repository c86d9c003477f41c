import type { Feature } from './drafts';

/** What a board is made of, and how many animals go home; without a number, the maker draws it. */
export interface Station {
  features: readonly Feature[];
  animals?: number;
  /** Something is met for the first time: alone, on an empty board. */
  isFirst: boolean;
}

/** From which level on a feature is met: soon one after the other, later there is more to practise in between. */
const begins: readonly (readonly [Feature, number])[] = [
  ['plain', 1],
  ['stars', 6],
  ['leaves', 8],
  ['crate', 10],
  ['turtle', 16],
  ['wolf', 27],
  ['bridge', 38],
  ['hedges', 50],
  ['raft', 62],
  ['bait', 74],
  ['lake', 86],
];

/** From here on features are mixed, and new ones come in between. */
export const mixesFrom = 99;
const mixes: readonly (readonly [animals: number, ...features: Feature[]])[] = [
  [2, 'hedges'],
  [4, 'plain'],
  [3, 'turtle', 'stars'],
  [2, 'hedges'],
  [3, 'leaves'],
  [3, 'wolf', 'stars'],
  [3, 'hedges'],

  [2, 'raft'],
  [4, 'plain'],
  [3, 'raft'],
  [2, 'bridge'],
  [2, 'hedges', 'stars'],
  [3, 'raft', 'turtle'],
  [3, 'wolf'],

  [2, 'leaves', 'crate'],
  [4, 'plain'],
  [3, 'leaves', 'crate'],
  [2, 'bait'],
  [3, 'hedges'],
  [3, 'bait'],
  [3, 'leaves', 'crate', 'stars'],

  [2, 'lake'],
  [2, 'turtle'],
  [3, 'lake'],
  [3, 'raft', 'stars'],
  [2, 'hedges', 'leaves'],
  [4, 'plain'],
  [3, 'lake', 'stars'],

  [2, 'den'],
  [3, 'raft'],
  [2, 'den'],
  [3, 'leaves', 'crate', 'raft'],
  [3, 'lake'],
  [2, 'den', 'raft'],
  [4, 'stars'],

  [3, 'bridge'],
  [3, 'bait', 'turtle'],
  [3, 'hedges', 'stars'],
  [3, 'bridge'],
  [2, 'den', 'stars'],
  [3, 'lake', 'raft'],
  [4, 'plain'],

  [1, 'ferry'],
  [3, 'leaves', 'crate', 'stars'],
  [2, 'ferry'],
  [3, 'hedges', 'raft'],
  [2, 'den', 'turtle'],
  [2, 'bridge', 'stars'],
  [4, 'turtle'],

  [2, 'ferry'],
  [3, 'lake', 'stars'],
  [3, 'hedges', 'crate'],
  [2, 'wolf'],
  [3, 'bridge', 'stars'],
  [4, 'raft'],
  [2, 'den', 'raft', 'stars'],

  [2, 'ferry', 'stars'],
  [3, 'hedges', 'leaves'],
  [4, 'wolf'],
  [3, 'lake', 'raft', 'stars'],
  [3, 'bridge', 'stars'],
  [4, 'raft', 'stars'],
];

/** What is new comes again two levels later; else it is the turn of what was not there for longest. */
const single: Feature[] = [];
while (single.length < mixesFrom - 1) {
  const level = single.length + 1;
  const since = (age: number) => begins.find(([, from]) => from + age === level)?.[0];
  const known = begins.filter(([, from]) => from <= level).map(([feature]) => feature);
  const [rarest] = known.sort((a, b) => single.lastIndexOf(a) - single.lastIndexOf(b));
  single.push(since(0) ?? since(2) ?? rarest);
}

export function stationOf(level: number): Station {
  const mix = mixes[level - mixesFrom];
  if (mix) {
    const [animals, ...features] = mix;
    const known = [...begins, ...mixes.slice(0, level - mixesFrom)].flat();
    return { features, animals, isFirst: features.some((feature) => !known.includes(feature)) };
  }
  const feature = single[level - 1];
  return {
    features: [feature],
    animals: feature === 'bridge' ? 2 : undefined,
    isFirst: begins.some(([, from]) => from === level),
  };
}

export const lessonIdeas = [
  'draw a way home',
  'everyone has a house of their own',
  'go round the pond',
  'one gives way to the other',
];
const ideas: Record<Feature, string> = {
  plain: 'ways that keep clear of each other',
  hedges: 'find the gaps that lead on',
  lake: 'all go round the lake the same way',
  bridge: 'take turns on the bridge',
  ferry: 'let the turtle over the bridge first',
  leaves: 'rub the leaves out of the gate',
  crate: 'push the crate out of the gate',
  den: 'pass when the wolf has left for its den',
  wolf: "stay out of the wolf's sight",
  bait: "pull the star out of the wolf's sight",
  turtle: 'keep clear of a stranger who walks his own way',
  raft: 'pull the star ashore',
  stars: 'fetch the stars on the way',
};

/** What a level asks the player to see. */
export function ideaOf(level: number, animals: number): string {
  const { features } = stationOf(level);
  return (
    lessonIdeas[level - 1] ??
    features.map((one) => ideas[one]).join(', ') + (animals > 2 ? `, with ${animals} animals` : '')
  );
}
