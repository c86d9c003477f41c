/** What a stage asks of the player. */
export interface Design {
  idea: string;
  /**
   * In the bottom: one hole, two alike, two of different width, one that only a plank covers, or one behind a room; or it is
   * in the side.
   */
  hole?: 'one' | 'twin' | 'uneven' | 'plank' | 'room' | 'side';
  /** With a hole in the side there is one in the bottom as well. */
  isTwice?: boolean;
  /** The first key has to be let go before it is empty. */
  inParts?: boolean;
  /** How many bellies stand on the lowest one. */
  necks?: number;
  /** Kinds of drops that go through everywhere. */
  small?: number;
  /** The topmost kind is a plank, not a large one. */
  lid?: boolean;
  /** What has to be pressed may be known from an earlier stage. */
  mayRepeat?: boolean;
  /** How many orders may win that empty one key after the other; 1 unless it is said. */
  most?: number;
}

// biome-ignore format: one idea a line
const ideas: Record<string, Design> = {
  pour: { idea: 'hold the key' },
  two: { idea: 'two keys', small: 2, most: 2 },
  neck: { idea: 'small things through the neck first', necks: 1, mayRepeat: true },
  neck3: { idea: 'all small things through the neck first', necks: 1, small: 2, most: 2 },
  leak: { idea: 'a large thing stops the hole', hole: 'one' },
  leak3: { idea: 'one of three stops the hole', hole: 'one', small: 2, most: 2 },
  leakNeck: { idea: 'the middle one passes the neck and stops the hole', hole: 'one', necks: 1 },
  leakNeck4: { idea: 'stop the hole, fill up, close the neck', hole: 'one', necks: 1, small: 2, most: 2 },
  steps: { idea: 'two necks: by size', necks: 2 },
  steps4: { idea: 'two necks, two small kinds', necks: 2, small: 2, most: 2 },
  leakSteps: { idea: 'two necks and a hole', hole: 'one', necks: 2 },
  plank: { idea: 'a plank over the hole', hole: 'plank', mayRepeat: true },
  plank3: { idea: 'a plank over the hole, not the ball', hole: 'plank', small: 2, most: 2 },
  twin: { idea: 'two holes, two stoppers', hole: 'twin' },
  twin3: { idea: 'two holes, one kind that stops them', hole: 'twin', small: 2, most: 2 },
  twinNeck: { idea: 'two holes below a neck', hole: 'twin', necks: 1, mayRepeat: true },
  uneven: { idea: 'two holes of different width: the larger stopper first', hole: 'uneven' },
  uneven4: { idea: 'two different holes and four kinds', hole: 'uneven', small: 2, most: 2 },
  lid: { idea: 'the plank would close the neck: last', necks: 1, lid: true, mayRepeat: true },
  leakLid: { idea: 'a stopper below, a plank on top', hole: 'one', necks: 1, lid: true },
  stepsLid: { idea: 'two necks, the plank last', necks: 2, lid: true },
  room: { idea: 'one kind fills the room, then the stopper rolls over its wall', hole: 'room', small: 2 },
  room4: { idea: 'which of three kinds fills the room', hole: 'room', small: 3, most: 2 },
  share: { idea: 'some small things fill the room, then the stopper', hole: 'room', inParts: true },
  share3: { idea: 'some of one kind fill the room', hole: 'room', small: 2, inParts: true },
  shareNeck: { idea: 'some small things fill the room under a neck', hole: 'room', necks: 1, inParts: true },
  part: { idea: 'small things up to the hole in the side, then large ones', hole: 'side', inParts: true },
  twice: { idea: 'one large thing below, the others at the hole in the side', hole: 'side', isTwice: true, inParts: true },
  share4: { idea: 'some of one of three kinds fill the room', hole: 'room', small: 3, inParts: true },
  twice3: { idea: 'two holes, a part of two kinds', hole: 'side', isTwice: true, small: 2, inParts: true },
  leakStepsLid: { idea: 'two necks, a hole and a plank', hole: 'one', necks: 2, lid: true, mayRepeat: true },
};

/** Two stages a level. A star is a breather: known presses may win it. */
const list = `
  pour two            neck leak           leak3 share         neck3 room
  leakNeck part       plank share         steps part          twin3 room
  lid share3          leakLid leakNeck4   uneven twinNeck     twin plank3*
  twice stepsLid      leak3* room4        room neck3*         steps4 shareNeck
  leakNeck* uneven4   leakSteps share*    room4 twice         steps* share3
  leakStepsLid part*  leakNeck4 room      twin3* uneven4      room4 leakLid*
  twice leakSteps     uneven* share3      twice3 twinNeck*    share4 steps4
  twin* room4         leakNeck4 plank3*   twice leakLid       stepsLid* twice3
  uneven4 shareNeck*  leak3 twinNeck      leakNeck* room4     twin share*`;

export const designs = list
  .trim()
  .split(/\s+/)
  .map((word): Design => (word.endsWith('*') ? { ...ideas[word.slice(0, -1)], mayRepeat: true } : ideas[word]));
