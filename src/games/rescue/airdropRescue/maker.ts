/*
 * Holds the hand-set boards and pairs them by position with the level records: make() returns an
 * object with each board under its record's prefabId, with a solution for the bot added. Shores
 * come from island(), whose sides spread by 30 down to −470, which is below the sea's surface, and
 * then go straight down.
 */
import { spots } from '../common/shield/strokes';
import { beyond, type Land } from '../common/shore/land';
import { AirdropRescueLevelConfigJson } from './AirdropRescueLevelConfig.json';
import type { AirdropLevel } from './level';

/** Its shores are too steep for a crate. */
const island = (left: number, right: number, top: number): Land =>
  spots(left, top, right, top, right + 30, -470, right + 30, beyond.y, left - 30, beyond.y, left - 30, -470);

/**
 * The order is the order of the levels, and there may be no more boards than records. Where
 * landing and camp have the same x, as at 70 on the second board, the bot drops straight into the
 * camp; elsewhere it drops at landing and drags from there. The last board's landing, −205, is the
 * middle of its floe from −270 to −140.
 */
const boards: AirdropLevel[] = [
  {
    idea: 'tap to drop, drag to the camp',
    place: 'coast',
    who: 'man',
    lands: [island(-320, 320, -270)],
    camp: [60, -270],
    feet: [-180, -270],
    tree: [270, -270],
    landing: [-200, -270],
    targetNum: 3,
    sourceNum: 8,
    speed: 400,
    guided: true,
  },
  {
    idea: 'what misses the island sinks',
    place: 'meadow',
    who: 'panda',
    lands: [island(-90, 340, -230)],
    camp: [70, -230],
    feet: [285, -230],
    landing: [70, -230],
    targetNum: 4,
    sourceNum: 6,
    speed: 420,
  },
  {
    idea: 'the camp lies under a rock',
    place: 'dusk',
    who: 'oldMan',
    roof: spots(-beyond.x, 200, 40, -10, 30, -50, -beyond.x, -50),
    lands: [island(-beyond.x, 250, -330)],
    camp: [-90, -330],
    feet: [-295, -330],
    landing: [160, -330],
    targetNum: 4,
    sourceNum: 6,
    speed: 440,
  },
  {
    idea: 'crates fly on with the plane',
    place: 'coast',
    who: 'girl',
    lands: [island(-345, -190, -200), island(-40, 280, -310)],
    camp: [120, -310],
    feet: [-235, -200],
    windSock: [-325, -200],
    landing: [120, -310],
    targetNum: 5,
    sourceNum: 7,
    speed: 460,
    dropSpeed: 260,
  },
  {
    idea: 'quick planes, one floe, a roofed camp',
    place: 'winter',
    who: 'polarBear',
    roof: spots(-50, -30, beyond.x, 200, beyond.x, -70, -40, -70),
    lands: [island(-50, beyond.x, -340), island(-270, -140, -340)],
    camp: [100, -340],
    feet: [300, -340],
    windSock: [-255, -340],
    landing: [-205, -340],
    targetNum: 5,
    sourceNum: 6,
    speed: 580,
    dropSpeed: 120,
  },
];

export const make = () =>
  Object.fromEntries(
    boards.map((board, i) => [AirdropRescueLevelConfigJson[i].prefabId, { ...board, solution: [{ bot: 18 }] }]),
  );
