/*
 * Makes roped boards by drafting many at random and keeping one that is both hard and winnable.
 * Cheap checks come first: the model measures how far chance gets, then looks for the shortest way
 * and whether the wished trick is needed. What passes is collected, sorted by hardness and played
 * on the real ropes until one holds. Swing boards skip the model, as it knows only states of rest,
 * and are tried out directly at many moments.
 */
import type { Dice } from '../../../../kits/makers/Dice';
import { drawUntil } from '../../../../kits/makers/drawUntil';
import { isSteady } from '../../../../kits/makers/trial';
import type { Move, Solution } from '../../../../kits/replay/solution';
import type { Tie } from '../../common/ropes/RopeDef';
import { beamY, groundY, type PlaceName, type Role, type RopedBoard, type Stretch } from '../things';
import { type Fate, Model, type Scene, type State } from './model';
import { playWords, trialOf } from './trials';
import { crossingsOf, draftWeb, tie, type Web } from './webs';

export interface Wish {
  roles: readonly Role[];
  ropes: number;
  place: PlaceName;
  /** Plain ground, if not spikes. */
  ground?: 'bare' | 'grill';
  /** How an attacker must be got rid of. */
  fate?: Fate;
  /** An attacker has to be moved, with what hangs on it. */
  carries?: boolean;
  /** The most that cutting only the prey's ropes, in any order, may win, and the least: early boards forgive. */
  luck?: number;
  /**
   * Below this share the board counts as too unforgiving and is dropped.
   */
  least?: number;
  /** So many boards are compared. */
  choice?: number;
}

type Made = RopedBoard & { solution: Solution };

/**
 * Either two stretches with a free gap between them, or a single one. What is shorter than 80 is
 * dropped, so fewer or none may remain: a gap around -200 with a half of 130 leaves only 10 on the
 * left.
 */
function draftSpikes(dice: Dice): Stretch[] {
  const safe = dice.between(-260, 260);
  const half = dice.between(90, 130);
  const left = dice.between(-340, 100);
  const layouts: Stretch[][] = [
    [
      [-340, safe - half],
      [safe + half, 340],
    ],
    [[left, Math.min(340, left + dice.between(160, 460))]],
  ];
  return dice.pick(layouts).filter(([from, to]) => to - from >= 80);
}

function draftScene(dice: Dice, { roles, ground, fate }: Wish): Scene {
  // Spikes that come within 130 of the pit are left out entirely, not shortened.
  const pit = fate === 'pit' ? dice.between(-110, 110) : undefined;
  const spikes = ground
    ? []
    : draftSpikes(dice).filter(([from, to]) => pit === undefined || from > pit + 130 || to < pit - 130);
  return { roles: dice.mix(roles), spikes, pit, hasHero: fate === 'hero' };
}

/** Whether the board needs what it is to teach. */
function fits(wish: Wish, web: Web, model: Model, scene: Scene, { way, fates }: State): boolean {
  const { fate, carries, roles } = wish;
  // With a wished fate, it has to happen in the shortest way; without one, no attacker may be got
  // rid of on the ground at all.
  if (fate ? !fates.includes(fate) : fates.length) return false;
  if (fate !== 'lured' && fates.includes('lured')) return false;
  if (fates.filter((one) => one === 'hero').length > 1) return false;
  const isPrey = (end: unknown) => typeof end === 'number' && scene.roles[end] === 'prey';
  // True if some cut is on a rope with no prey at either end, so that something else had to be
  // moved first.
  const movesOthers = way.some(({ step: [what, i] }) => what === 'cut' && !web.ties[i].slice(0, 2).some(isPrey));
  if (carries && !movesOthers) return false;
  const tricks = way.filter(({ step }) => step[0] !== 'cut');
  if (roles.includes('ghost') && !tricks.some(({ step }) => step[0] === 'slash')) return false;
  if (roles.includes('bewitched') && !tricks.some(({ step }) => step[0] === 'tap')) return false;
  // From here on it is about whether the trick is really needed. Ghosts and bewitched animals
  // become plain attackers, and pit and hero are taken away; if the model still wins, the board
  // teaches nothing and is refused.
  if (!tricks.length && fate !== 'pit' && fate !== 'hero') return true;
  const plain = scene.roles.map((role) => (role === 'prey' ? role : 'attacker'));
  return !model.solve({ roles: plain, spikes: scene.spikes });
}

/**
 * Turns the steps of the model into moves with waiting times, since the model assumes that
 * everything rests between two steps while the real ropes need time for it.
 */
function movesOf({ way }: State, { pit, hatch }: RopedBoard): Solution {
  const y = groundY - 40;
  // Two drags, mirrored about the pit: with the pit at 20, going from 40 to 160 moves one finger
  // from -20 to -140 and the other from 60 to 180. It may only be called when there is a pit.
  const fingers = (from: number, to: number): Move => {
    const [drag, other] = [-1, 1].map((side) => [from, to].map((x) => [pit! + side * x, y] as const));
    return { drag, with: other };
  };
  const moves: Move[] = [{ wait: 0.7 }];
  if (hatch !== undefined) moves.push({ drag: [hatch - 40, hatch + 120].map((x) => [x, y] as const) });
  for (const [i, { step, fell, moved }] of way.entries()) {
    const dropsAttacker = fell.some((role) => role !== 'prey');
    // The trapdoor is open only while an attacker falls; it is shut again after the wait, before
    // the next step.
    const opens = pit !== undefined && dropsAttacker;
    if (opens) moves.push(fingers(40, 160));
    moves.push(step.join(' '));
    const falls = dropsAttacker ? (hatch === undefined ? 1.8 : 3) : 0;
    // The longest of the three reasons counts: 50 of sideways movement asks for 1.6, but a falling
    // attacker raises that to 1.8, or to 3 with a hatch. After the last step there is no wait,
    // unless the trapdoor still has to be shut.
    const wait = Math.max(moved > 90 ? 2.6 : moved > 20 ? 1.6 : 0, falls, step[0] === 'slash' ? 3 : 0);
    if (wait && (opens || i < way.length - 1)) moves.push({ wait });
    if (opens) moves.push(fingers(160, 40));
  }
  return moves;
}

function boardOf({ place, ground }: Wish, { places, ties }: Web, scene: Scene, { way }: State): RopedBoard {
  // The model always lets things fall down. For the sea the heights of pieces and pegs are
  // mirrored here, so that the same solution works upwards.
  const flip = place === 'sea' ? -1 : 1;
  // The hatch takes the first of five spots that is more than 80 away from all spikes. If there is
  // none it stays undefined, and `makeRoped` drops the board.
  const isFree = (x: number) => scene.spikes.every(([from, to]) => x < from - 80 || x > to + 80);
  return {
    kind: ground === 'grill' ? 'barbecue' : 'roped',
    place,
    pieces: places.map(({ x, y }, i) => [scene.roles[i], x, flip * y]),
    ties: ties.map(([from, ...rest]): Tie => [typeof from === 'number' ? from : [from[0], flip * from[1]], ...rest]),
    spikes: scene.spikes.length ? scene.spikes : undefined,
    pit: scene.pit,
    hatch: scene.hasHero ? [-150, 150, -70, 70, 0].find(isFree) : undefined,
    steps: way.map(({ step }) => step),
  };
}

/** Drafts boards in the model, and keeps the hardest that the real ropes win too. */
export function makeRoped(dice: Dice, wish: Wish): Made {
  const { luck = 0.3, least = 0, choice = 6, ground } = wish;
  let found: { board: RopedBoard; end: State; hardness: number }[] = [];
  for (let tries = 1; tries <= 400000; tries++) {
    const web = draftWeb(dice, wish.roles.length, wish.ropes);
    const model = web && new Model(web);
    // One web is tried with several casts and grounds. Boards with a ground of their own have no
    // spikes to vary, so they get fewer tries.
    for (let i = 0; web && model && i < (ground ? 3 : 8); i++) {
      const scene = draftScene(dice, wish);
      // Measured without pit and hero, so that it shows what simply cutting the prey loose
      // achieves. It runs before `solve`, which is then spared for boards outside the wished
      // range.
      const obvious = model.luck({ ...scene, pit: undefined, hasHero: false }, dice, true, 16);
      const end = obvious >= least && obvious <= luck && model.solve(scene);
      if (!end || !fits(wish, web, model, scene, end)) continue;
      const blind = model.luck({ ...scene, pit: undefined, hasHero: false }, dice, false);
      const board = boardOf(wish, web, scene, end);
      if (blind > Math.max(0.2, luck * 0.6) || (scene.hasHero && board.hatch === undefined)) continue;
      const tangle = (ground === 'grill' ? 1.5 : 0.3) * crossingsOf(web);
      // More steps and crossings make a board harder, wins by chance make it easier: 5 steps, 0.25
      // obvious, 0.1 blind and 2 crossings on common ground give 5 - 0.75 - 0.8 + 0.6 = 4.05.
      found.push({ board, end, hardness: end.way.length - 3 * obvious - 8 * blind + tangle });
      break;
    }
    // Goes on drafting until enough boards are there to compare. Every 20000 tries it makes do
    // with fewer, so that a rare wish still gets its chance.
    if (found.length < choice && tries % 20000) continue;
    for (const { board, end } of found.sort((a, b) => b.hardness - a.hardness)) {
      const { win, room, solution } = playWords(board, movesOf(end, board));
      if (win && room >= 26 && isSteady(trialOf(board, solution), 10, 2)) return { ...board, solution };
    }
    // None of these held on the real ropes, so the next batch starts from nothing.
    found = [];
  }
  throw new Error(`No board for ${JSON.stringify(wish)}.`);
}

/** The prey rests over spikes on either rope: it must be let go in its swing, over a gap of that width. */
export function makeSwing(dice: Dice, place: PlaceName, gap: number): Made {
  return drawUntil({ place, gap }, 1000, () => {
    // Everything is worked out for the right side and mirrored when this is -1.
    const side = dice.pick([-1, 1]);
    const [x, y, peg] = [dice.between(200, 250), dice.between(60, 160), dice.between(-10, 50)];
    // The free gap ends at -95. A gap of 175 leaves 70 of spikes on the far side, which stay; one
    // of 190 leaves 55, which the filter below drops.
    const stretches: Stretch[] = [
      [-340, -95 - gap],
      [-95, 340],
    ];
    const board: RopedBoard = {
      kind: 'roped',
      place,
      swings: true,
      pieces: [
        ['prey', side * x, y],
        ['attacker', side * -255, 255],
      ],
      ties: [
        tie([side * 300, beamY], 0, Math.hypot(300 - x, beamY - y)),
        tie([side * peg, beamY], 0, Math.hypot(peg - x, beamY - y)),
        tie([side * -255, beamY], 1, 190),
      ],
      spikes: stretches
        .filter(([from, to]) => to - from >= 60)
        .map(([from, to]) => (side > 0 ? [from, to] : [-to, -from])),
      steps: [
        ['cut', 0],
        ['cut', 1],
      ],
    };
    // Tries 20 moments for the second cut, from 0.5 to 2.4 after the first.
    const plays = Array.from({ length: 20 }, (_, i) =>
      playWords(board, [{ wait: 0.7 }, 'cut 0', { wait: 0.5 + i / 10 }, 'cut 1']),
    );
    // The neighbours must win too, so that letting go 0.1 early or late does no harm. The first
    // and the last moment lack a neighbour and are never taken.
    const best = plays.find((_, i) => [-1, 0, 1].every((near) => plays[i + near]?.win));
    if (best && isSteady(trialOf(board, best.solution), 10, 3)) return { ...board, solution: best.solution };
    return undefined;
  });
}
