/*
 * Makes the table of rescue levels, keyed by number. Each plan names an idea and a draft function;
 * levelOf seeds dice with the level number and draws drafts until one is proven winnable by a
 * trial run. Plans that use the shared solution constant are taken without a trial.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { tryLevel } from '../../../kits/makers/trial';
import { digDraft } from './digDrafts';
import { lineHeap, type Twist, tapHeap } from './heapDrafts';
import { rescueLevel } from './level';
import type { BeadLevel, HeapLevel, RescueLevel } from './things';
import { rescueWords } from './words';

/**
 * A draft may come back empty-handed; levelOf then simply draws again.
 */
type Draft = (dice: Dice) => RescueLevel | undefined;

/**
 * Recognised in levelOf by identity, not by content: a plan with an equal but separate array would
 * be put to the trial.
 */
const solution = [{ bot: 18 }];
/**
 * Writes a full rectangle as a shape, for example full(4, 2) as "####/####".
 */
const full = (columns: number, lines: number) => Array(lines).fill('#'.repeat(columns)).join('/');
const taps =
  (scene: HeapLevel['scene'], shape: string, colours: number, ease: number, twist?: Twist): Draft =>
  (dice) =>
    tapHeap(dice, { scene, shape, colours, ease, twist });

/** Storeys are parted by "/", piles by spaces; a digit is the height of a column. */
const beads =
  (plan: string, colours: number, speed: number): Draft =>
  (dice): BeadLevel => {
    // Adds up all digits of the plan: "1 22/22 22/1 22" needs 18 beads. The sum should be a
    // multiple of three, because colours are dealt in threes.
    const count = [...plan.replace(/\D/g, '')].reduce((sum, height) => sum + Number(height), 0);
    // 18 beads in 4 colours make six triples of kinds 0, 1, 2, 3, 0, 1, which are then mixed.
    const ids = dice.mix(Array.from({ length: count }, (_, i) => Math.floor(i / 3) % colours));
    const seen: Record<number, number> = {};
    // Keeps the first bead of every three of its colour, in dealt order: 0 0 1 0 1 1 0 gives 0, 1,
    // 0. The answer names each triple once in this way.
    const firsts = ids.filter((id) => {
      seen[id] = (seen[id] ?? 0) + 1;
      return seen[id] % 3 === 1;
    });
    // Takes the beads off the front of ids, storey by storey and column by column. This empties
    // the list, so firsts has to be gathered before.
    const storeys = plan
      .split('/')
      .map((storey) =>
        storey.split(' ').map((pile) => [...pile].map((height) => ids.splice(0, Number(height)).join(''))),
      );
    return { scene: 'beads', storeys, speed, solution: [{ wait: 0.5 }, ...firsts.map((id) => `b${id}`)] };
  };

/**
 * The place in this list sets the level number, which is also the seed. A plan put in or taken out
 * in the middle renumbers all later levels and so deals them other boards; new plans belong at the
 * end.
 */
const plans: [idea: string, draft: Draft, guide?: true][] = [
  ['whole lines', (dice) => lineHeap(dice, 'tower', 4, 3, 3, 3), true],
  ['whole lines', (dice) => lineHeap(dice, 'tower', 5, 4, 3, 8)],
  ['whole columns', (dice) => lineHeap(dice, 'fire', 3, 5, 3, 6), true],
  ['whole columns', (dice) => lineHeap(dice, 'bus', 4, 6, 4, 15)],
  ['hold off a growing wall', () => ({ scene: 'press', across: 4, speed: 22, seconds: 15, solution }), true],
  ['whole lines', (dice) => lineHeap(dice, 'tower', 7, 4, 5, 18)],
  ['hold off a growing wall', () => ({ scene: 'rise', across: 3, speed: 26, seconds: 15, solution }), true],
  ['tap groups', taps('tower', full(4, 5), 3, 1), true],
  ['tap groups', taps('spider', full(4, 6), 3, 0.6)],
  ['whole columns', (dice) => lineHeap(dice, 'fire', 4, 5, 3, 9), true],
  ['the largest group can wait', taps('balloon', full(5, 5), 3, 0.2)],
  ['leave no pair behind', taps('bus', full(4, 5), 3, 0.2, 'remnant')],
  ['steps slide together', taps('tower', '....#/...##/..###/.####/#####/#####/#####', 3, 0.3)],
  ['leave no pair behind', taps('fire', full(5, 6), 4, 0.25, 'remnant')],
  ['one tap opens the next', taps('balloon', full(4, 5), 3, 0.35, 'chain')],
  ['steps slide together', taps('spider', '#..../##.../###../####./#####/#####/#####/#####', 3, 0.25)],
  ['one tap opens the next', taps('tower', full(5, 6), 4, 0.15, 'chain')],
  ['holes close at the first tap', taps('bus', '#####/#.#.#/#####/#####/##.##/##.##/#####', 3, 0.2)],
  ['bring the last three together', taps('balloon', full(5, 5), 4, 0.2, 'lastThree')],
  ['two towers meet', taps('fire', '##.##/##.##/##.##/##.##/##.##/##.##/#####/#####', 3, 0.15)],
  ['bring the last three together', taps('tower', '...#/..##/.###/####/####/####/####', 4, 0.15, 'lastThree')],
  ['four colours', taps('spider', full(5, 7), 4, 0.35)],
  ['let the heap settle first', taps('balloon', '#####/#.#.#/#####/#.#.#/#####', 3, 0.3, 'settle'), true],
  [
    'two towers meet, leave no pair behind',
    taps('bus', '##.##/##.##/##.##/##.##/#####/#####/#####', 4, 0.12, 'remnant'),
  ],
  ['let the heap settle first', taps('tower', '##.##/##.##/#####/.###./#####/##.##/#####', 4, 0.2, 'settle')],
  [
    'steps slide together, one tap opens the next',
    taps('fire', '#..../##.../###../####./#####/#####/#####', 4, 0.2, 'chain'),
  ],
  [
    'two towers meet, bring the last three together',
    taps('balloon', '##..##/##..##/##..##/######/######/######', 4, 0.1, 'lastThree'),
  ],
  ['let the heap settle first', taps('spider', '#####/#...#/#####/#####/#...#/#####/#####', 4, 0.1, 'settle')],
  ['five colours', taps('bus', full(5, 8), 5, 0.25)],
  ['five colours, bring the last three together', taps('fire', `..#../.###./${full(5, 7)}`, 5, 0.06, 'lastThree')],
  ['five colours, leave no pair behind', taps('tower', full(6, 9), 5, 0.04, 'remnant')],
  ['beads in the way', beads('1 1 1/1 1 1/1 1 1', 3, 14), true],
  ['gates hold piles', beads('1 22/22 22/1 22', 4, 14)],
  ['gates hold piles', beads('1 232/33 22/3333', 5, 14)],
  ['gates hold piles', beads('22 232/33333/1 333', 6, 16)],
  ['dig straight down', (dice) => digDraft(dice, 5, 3, [], 3), true],
  ['colour quotas', () => ({ scene: 'quota', quotas: [6, 9, 12], columns: 6, speed: 8, solution }), true],
  ['dig past a gear', (dice) => digDraft(dice, 10, 4, [6.5], 4), true],
  ['the smallest quota first', () => ({ scene: 'quota', quotas: [24, 18, 9], columns: 7, speed: 9, solution })],
  ['undermine the plank', () => ({ scene: 'plank', columns: 6, speed: 2.2, solution }), true],
  ['dig past a gear', (dice) => digDraft(dice, 10, 5, [6.5], 6)],
  ['the smallest quota first', () => ({ scene: 'quota', quotas: [24, 15, 36], columns: 7, speed: 9, solution })],
  ['undermine the plank', () => ({ scene: 'plank', columns: 7, speed: 2.6, solution })],
  ['colour quotas', () => ({ scene: 'quota', quotas: [33, 36, 39], columns: 8, speed: 8, solution })],
  ['cross between two gears', (dice) => digDraft(dice, 15, 4, [6.5, 11.5], 10)],
];

function levelOf([idea, draft, guide]: (typeof plans)[number], number: number) {
  // One set of dice serves all tries, so each draft goes on from where the last one stopped
  // instead of repeating it.
  const dice = new Dice(seeded(number));
  // Two limits apply: 3000 draws in all, and 25 drafts that were actually built, since playing a
  // trial costs more than an empty draw.
  for (let tries = 0, trials = 0; tries < 3000 && trials < 25; tries++) {
    const data = draft(dice);
    if (!data) continue;
    trials++;
    // The trial plays the level as drafted; idea and guide are joined to the data only when it is
    // returned.
    const trial = { kind: GameTypeDef.EliminateRescue, folder: 'eliminateRescue', words: rescueWords, seconds: 20 };
    // What luck deals is left to the proof.
    if (
      data.solution === solution ||
      tryLevel({ ...trial, level: () => rescueLevel(data, number), solution: data.solution }).win
    )
      return { idea, ...data, guide };
  }
  // Stops the whole making, so that no level is left out of the table unnoticed.
  throw new Error(`No board for ${number}.`);
}

/**
 * Keys run on from 40001 in the order of the plans, and the same number goes to levelOf as seed.
 */
export const make = () => Object.fromEntries(plans.map((plan, i) => [40001 + i, levelOf(plan, 40001 + i)]));
