/** What a stage asks of the player. */
export interface Design {
  idea: string;
  /** In the bottom: one hole, two alike, two of different width, or one that only a plank covers. */
  hole?: 'one' | 'twin' | 'uneven' | 'plank';
  /** How many bellies stand on the lowest one. */
  necks?: number;
  /** Kinds of drops that go through everywhere. */
  small?: number;
  /** The topmost kind is a plank, not a large one. */
  lid?: boolean;
  /** How many orders may win; 1 unless it is said. */
  most?: number;
}

// biome-ignore format: one idea a line
const ideas: Record<string, Design> = {
  pour: { idea: 'hold the key' },
  two: { idea: 'two keys', small: 2, most: 2 },
  neck: { idea: 'small things through the neck first', necks: 1 },
  neck3: { idea: 'all small things through the neck first', necks: 1, small: 2, most: 2 },
  leak: { idea: 'a large thing stops the hole', hole: 'one' },
  leak3: { idea: 'one of three stops the hole', hole: 'one', small: 2, most: 2 },
  leakNeck: { idea: 'the middle one passes the neck and stops the hole', hole: 'one', necks: 1 },
  leakNeck4: { idea: 'stop the hole, fill up, close the neck', hole: 'one', necks: 1, small: 2, most: 2 },
  steps: { idea: 'two necks: by size', necks: 2 },
  steps4: { idea: 'two necks, two small kinds', necks: 2, small: 2, most: 2 },
  leakSteps: { idea: 'two necks and a hole', hole: 'one', necks: 2 },
  plank: { idea: 'a plank over the hole', hole: 'plank' },
  plank3: { idea: 'a plank over the hole, not the ball', hole: 'plank', small: 2, most: 2 },
  twin: { idea: 'two holes, two stoppers', hole: 'twin' },
  twin3: { idea: 'two holes, one kind that stops them', hole: 'twin', small: 2, most: 2 },
  twinNeck: { idea: 'two holes below a neck', hole: 'twin', necks: 1 },
  uneven: { idea: 'two holes of different width: the larger stopper first', hole: 'uneven' },
  uneven4: { idea: 'two different holes and four kinds', hole: 'uneven', small: 2, most: 2 },
  lid: { idea: 'the plank would close the neck: last', necks: 1, lid: true },
  leakLid: { idea: 'a stopper below, a plank on top', hole: 'one', necks: 1, lid: true },
  stepsLid: { idea: 'two necks, the plank last', necks: 2, lid: true },
  leakStepsLid: { idea: 'two necks, a hole and a plank', hole: 'one', necks: 2, lid: true },
};

/** Two stages a level. */
const list =
  'pour two  neck neck  leak leak  neck3 leak3  leakNeck leak  leakNeck neck3  steps leakNeck  steps leak3  ' +
  'plank steps  plank3 leakNeck  twin steps  twin3 plank3  lid leakNeck  leakLid twin3  uneven steps  uneven leakLid  ' +
  'leakNeck4 uneven  twinNeck leakNeck4  plank3 twinNeck  stepsLid uneven  leakNeck4 stepsLid  twinNeck leakLid  ' +
  'leakSteps uneven  stepsLid leakNeck4  leakSteps twinNeck  uneven4 stepsLid  leakSteps uneven4  steps4 leakLid  ' +
  'leakStepsLid uneven4  steps4 leakSteps  twinNeck leakNeck4  uneven4 leakStepsLid  leakSteps steps4  ' +
  'leakStepsLid uneven4  leakNeck4 leakSteps  uneven4 leakStepsLid';

export const designs = list.split(/ +/).map((name) => ideas[name]);
