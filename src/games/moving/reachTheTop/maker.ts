/*
 * Turns short plans into levels and plays each one before it is accepted. A letter picks how a
 * block comes; the time it needs to reach the figure is measured by running the real block, and
 * its wait is set so that it arrives when it is due. The taps of the solution are worked out from
 * the same measurement, so a change of speeds or sizes carries over to both. A level that its taps
 * don't win ends the whole run with an error.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { node, seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type Floor, type Gait, speedInfosOf } from './gaits';
import { type ReachTheTopLevel, reachTheTopLevel } from './level';
import { ReachTheTopBlock } from './ReachTheTopBlock';
import { blockSize, jump, roleBox, waitingX } from './ReachTheTopDef';
import { ReachTheTopLevelConfigJson } from './ReachTheTopLevelConfig.json';

/**
 * Keys are small letters, since make lowers a plan's letter before it looks here. A letter without
 * an entry would leave a floor without a gait, and speedInfosOf would throw.
 */
const letters: Record<string, Gait> = {
  o: 'steady',
  s: 'slow',
  f: 'fast',
  r: 'rocket',
  b: 'brakes',
  h: 'halts',
  x: 'feints',
};

/** The floors from below, and the seconds between two of them. A capital comes on the heels of the one before. */
const plans: [idea: string, floors: string, gap: number][] = [
  ['an even beat', 'ooooo', 1.5],
  ['slow blocks', 'oososso', 1.4],
  ['fast blocks', 'oofosfsf', 1.3],
  ['blocks that speed up', 'osrosofrs', 1.3],
  ['blocks that brake', 'obfbrobsfb', 1.2],
  ['two in a row', 'oOsfFoOrbfF', 1.25],
  ['blocks that halt', 'ohfhsrhOhbfh', 1.2],
  ['blocks that feint', 'oxfxhoxFrxbsx', 1.15],
  ['runs of three', 'fFFsxoOOhrRFbxF', 1.15],
  ['all of them', 'rxFbhFsRxOFhbRxfFF', 1.1],
];

/** Seconds until the block touches the figure. */
function arrival(floor: Floor): number {
  const block = node('floor', { x: floor[1] * waitingX }).addComponent(ReachTheTopBlock, {
    speedInfos: speedInfosOf(floor),
  });
  // The node is on no stage, so the block is started and stepped by hand, 60 steps to a second.
  // The loop ends only at touch: a gait that never comes that near would hang it.
  block.start();
  let steps = 0;
  for (; Math.abs(block.node.x) > (blockSize.width + roleBox.width) / 2; steps++) block.onUpdate(1 / 60);
  return steps / 60;
}

const rounded = (seconds: number) => Math.round(100 * seconds) / 100;

/** The first tap starts; each other one brings the figure to the top of its jump as a block arrives. */
const taps = (floors: readonly Floor[], late = 0): Solution =>
  [0, ...floors.map((floor) => arrival(floor) - jump.jumpHeight / jump.jumpSpeed + late)].map((at) => ({
    tap: [0, -200],
    at: rounded(at + 0.2),
  }));

export function make(): Record<string, ReachTheTopLevel & { idea: string; solution: Solution }> {
  const levels: ReturnType<typeof make> = {};
  for (const [i, { prefabId }] of ReachTheTopLevelConfigJson.entries()) {
    // Plans and config records pair up by index, so a record beyond the last plan would throw
    // here.
    const [idea, plan, gap] = plans[i];
    const dice = new Dice(seeded(seedOf(177, 'tower', i + 1)));
    // When the latest block reaches the figure, in seconds from the first tap; the waits count
    // from there too.
    let due = 0.4;
    let side = 1;
    const floors = [...plan].map((letter): Floor => {
      const gait = letters[letter.toLowerCase()];
      const isClose = letter !== letter.toLowerCase();
      // Here i is the level, not the floor: in the first level the sides strictly alternate. A
      // close block comes from the side opposite to the one before.
      if (i === 0 || isClose || dice.chance(0.65)) side = -side;
      const travel = arrival([gait, side, 0, 0]);
      // As at least the travel time is added, a block that isn't close sets off no sooner than the
      // one before arrives. A gap of 1.4 varies from 1.2 to 1.6; in the first level nothing
      // varies.
      due += isClose ? 0.75 : Math.max(travel, gap + (i && dice.between(-2, 2, 1) / 10));
      return [gait, side, rounded(Math.max(0, due - travel)), dice.between(-18, 18, 6)];
    });
    const level = { theme: i % 5, floors };
    const trial = {
      kind: GameTypeDef.ReachTheTop,
      folder: 'reachTheTop',
      level: () => reachTheTopLevel(level),
      seconds: 3,
    };
    // The shift moves all taps but the first, and −0.15 means early. A trial that ends undecided
    // counts as lost.
    for (const late of [-0.15, 0, 0.15])
      if (!tryLevel({ ...trial, solution: taps(floors, late) }).win)
        throw new Error(`Level ${i + 1} is lost by taps ${late} s late.`);
    levels[prefabId] = { idea, ...level, solution: taps(floors) };
  }
  return levels;
}
