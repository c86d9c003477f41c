/*
 * Turns hand-written drafts into finished level data and proves each by playing it. A draft's
 * channel becomes the level's solution, which has to win reliably and early enough. Simple shafts
 * are tried too, since from the second level on they must not win. A draft that fails a check
 * throws, so no level data comes out at all.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { DigRescueLevelConfigJson } from './DigRescueLevelConfig.json';
import { digRescueLevel } from './level';
import { type DigLevel, earth } from './things';

/** `channel` is the stroke that wins, from the pit on. */
type Draft = Omit<DigLevel, 'solution'> & { channel: Spot[] };

// biome-ignore format: a table
const drafts: Draft[] = [
  { idea: 'dig', source: -170, tub: 130, seconds: 14,
    channel: [[-170, 280], [-110, 120], [120, -60], [125, -235]] },
  { idea: 'round the stone', source: 170, tub: 160, seconds: 14,
    rocks: [[[-40, 60], [150, 110], [380, 60]], [[-380, -40], [-250, -120]]],
    channel: [[170, 280], [-130, 130], [-130, 0], [150, -130], [155, -235]] },
  { idea: 'old burrow', source: -190, tub: -170, seconds: 14,
    rocks: [[[20, 40], [-390, -36]], [[290, -50], [390, -110]]],
    drains: [[[30, 90], [-400, 10]], [[290, 0], [400, -66]]],
    channel: [[-190, 250], [150, 170], [165, 20], [100, -70], [-130, -140], [-140, -235]] },
  { idea: 'zigzag', source: 200, tub: -200, seconds: 17,
    rocks: [[[-120, 130], [380, 190]], [[-380, 20], [110, -45]], [[-380, -60], [-330, -200]]],
    drains: [[[-200, 300], [-400, 250]], [[310, 60], [400, 20]]],
    channel: [[200, 260], [-90, 195], [-200, 155], [-200, 70], [190, 10], [190, -90], [-160, -160], [-170, -235]] },
  { idea: 'stone bridge', source: -200, tub: 220, seconds: 14,
    rocks: [[[-150, 134], [90, 40]], [[30, -100], [-40, -230]], [[90, 250], [380, 180]], [[-390, 100], [-200, 60]], [[165, -80], [390, -130]]],
    drains: [[[-10, 30], [-20, -100], [-110, -270]], [[100, 300], [400, 224]]],
    channel: [[-200, 280], [-90, 170], [170, 75], [165, 20], [100, -60], [100, -150], [170, -195], [185, -235]] },
];

/**
 * The channel is taken out of the draft here, so it reaches the level only as the solution and, on
 * the first level, as the guide.
 */
function makeOne({ channel, ...draft }: Draft, index: number): DigLevel {
  const solution = [{ drag: channel, for: 2 }];
  // The index doubles as place, which gives each level its own animal. Only index 0 gets the
  // guiding hand.
  const level = { ...draft, place: index, guide: index ? undefined : channel, solution };
  // The level is passed as a function, so each trial can build a fresh tree. The 25 seconds are
  // the trial's limit, not the level's clock.
  const trial = { kind: GameTypeDef.DigRescue, folder: 'digRescue', level: () => digRescueLevel(level), seconds: 25 };
  const { seconds } = tryLevel({ ...trial, solution });
  // Down from the start of the channel to the tub's column at half depth, then straight to the
  // bottom of the earth.
  const shaft: Spot[] = [channel[0], [draft.tub, 0], [draft.tub, earth.bottom]];
  const steady = isSteady({ ...trial, solution }, 14, 4);
  // Tries two lazy strokes: the shaft with its bend, and without its middle point, which is one
  // straight line from pit to tub.
  const obvious = [shaft, shaft.toSpliced(1, 1)].some((drag) => tryLevel({ ...trial, solution: [{ drag }] }).win);
  // The win must come within 70 percent of the clock: by 9.8 seconds for a clock of 14, by 11.9
  // for one of 17.
  if (!steady || seconds > 0.7 * draft.seconds)
    throw new Error(`Level ${index + 1} is not won with time to spare: ${seconds} s.`);
  // The first level is exempt, since a plain dig is its whole idea.
  if (index && obvious) throw new Error(`A straight shaft wins level ${index + 1}.`);
  return level;
}

/**
 * Records and drafts are matched by position, so there must be a draft for each record; a missing
 * one makes makeOne throw.
 */
export const make = () =>
  Object.fromEntries(DigRescueLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeOne(drafts[i], i)]));
