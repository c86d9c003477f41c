/*
 * Plays a web of ropes as a puzzle in turns, without simulating the swing. Ropes and hanging
 * pieces are bits of a number, and one step leads from one state of rest to the next. The search
 * for the shortest win and the random plays both go through the same step function; the search
 * only asks it to be careful, so that near misses count as losses. One model belongs to one web
 * and may serve many scenes, as the cached states of rest depend on the web alone.
 */
import type { Point } from '../../../../engine';
import type { Dice } from '../../../../kits/makers/Dice';
import { settle } from '../../common/ropes/settle';
import { groundY, type Role, type Step, type Stretch } from '../things';
import { areApart, type Web } from './webs';

/** A web with its cast and its ground. */
export interface Scene {
  /**
   * The index is shared by the places of the web, the piece numbers in its ties and the bits of
   * `hanging`.
   */
  roles: readonly Role[];
  spikes: readonly Stretch[];
  pit?: number;
  hasHero?: boolean;
}

/** How an attacker was got rid of. */
export type Fate = 'spikes' | 'lured' | 'pit' | 'hero';

/**
 * States are never changed after they are made: each step builds a new one, since several entries
 * of the queue may come from the same state.
 */
export interface State {
  /** A bit for each intact rope. */
  ropes: number;
  roles: readonly Role[];
  /** A bit for each piece that hangs. */
  hanging: number;
  /** Where they stand on the ground. */
  prey: readonly number[];
  attackers: readonly number[];
  /**
   * Only for those that reached the ground; a slashed ghost leaves no entry.
   */
  fates: readonly Fate[];
  /** The steps so far, with the pieces that each let fall and how far it moved the others. */
  way: readonly { step: Step; fell: readonly Role[]; moved: number }[];
}

/** The rules for a player who lets everything come to rest between two cuts. */
export class Model {
  /**
   * The key is the bits of the intact ropes.
   */
  private readonly rests = new Map<number, { held: number; places: Point[] }>();

  constructor(private readonly web: Web) {}

  /** The shortest way that wins with room to spare. */
  solve(scene: Scene): State | undefined {
    const seen = new Set<string>();
    const queue = [this.start(scene)];
    // The loop also visits what is pushed while it runs. That makes the search go breadth first,
    // so the first win found has the fewest steps.
    for (const state of queue)
      for (const step of this.steps(state)) {
        const next = this.after(scene, state, step, true);
        if (!next) continue;
        if (isWon(next)) return next;
        // The way and the fates are not in the key: of several ways to the same position, the
        // first one found is kept.
        const key = `${next.ropes} ${next.hanging} ${next.roles} ${next.attackers} ${next.prey[0]}`;
        if (!seen.has(key)) queue.push(next);
        seen.add(key);
      }
    return undefined;
  }

  /** The share of wins for one who cuts by chance: only the ropes of the prey, or any. */
  luck(scene: Scene, dice: Dice, onlyPrey: boolean, runs = 40): number {
    let wins = 0;
    for (let run = 0; run < runs; run++) {
      let state: State | undefined = this.start(scene);
      while (state && !isWon(state)) {
        const { roles } = state;
        const isPrey = (end: unknown) => typeof end === 'number' && roles[end] === 'prey';
        // Chance only ever cuts; it never slashes or taps. With no rope left to choose, or after a
        // losing cut, the state becomes undefined and the run counts as lost.
        const steps: Step[] = this.steps(state).filter(
          ([what, i]) => what === 'cut' && (!onlyPrey || this.web.ties[i].slice(0, 2).some(isPrey)),
        );
        state = steps.length ? this.after(scene, state, dice.pick(steps), false) : undefined;
      }
      if (state) wins++;
    }
    return wins / runs;
  }

  private start({ roles }: Scene): State {
    // Sets all bits: 5 ropes give 31 and 3 pieces give 7.
    const [ropes, hanging] = [2 ** this.web.ties.length - 1, 2 ** roles.length - 1];
    return { ropes, roles, hanging, prey: [], attackers: [], fates: [], way: [] };
  }

  private steps({ ropes, roles, hanging }: State): Step[] {
    const steps: Step[] = [];
    for (const [i, role] of roles.entries())
      if ((hanging >> i) & 1 && (role === 'ghost' || role === 'bewitched'))
        steps.push([role === 'ghost' ? 'slash' : 'tap', i]);
    for (const i of this.web.ties.keys()) if ((ropes >> i) & 1) steps.push(['cut', i]);
    return steps;
  }

  /**
   * The bits of the ropes tied to at least one of these pieces. An end that is no number is a peg
   * and never matches.
   */
  private ropesOf(pieces: number): number {
    const has = (end: unknown) => typeof end === 'number' && (pieces >> end) & 1;
    return this.web.ties.reduce((bits, [from, to], i) => (has(from) || has(to) ? bits | (1 << i) : bits), 0);
  }

  private rest(ropes: number) {
    let rest = this.rests.get(ropes);
    if (rest) return rest;
    const ties = this.web.ties.filter((_, i) => (ropes >> i) & 1);
    let held = 0;
    // A piece is held if ropes lead from it to a peg, directly or through others. Each pass
    // carries this on by at least one piece if there is more to reach, so as many passes as pieces
    // are enough.
    for (const _ of this.web.places)
      for (const [from, to] of ties) {
        if (typeof from !== 'number') held |= 1 << to;
        else if (held & ((1 << from) | (1 << to))) held |= (1 << from) | (1 << to);
      }
    // It settles from the places of the web and not from the last rest; otherwise the result would
    // depend on the order of cuts and could not be cached.
    rest = { held, places: settle(this.web.places, ties) };
    this.rests.set(ropes, rest);
    return rest;
  }

  /** Nothing where the step loses or, for one who is `careful`, comes close to it. */
  private after(scene: Scene, state: State, step: Step, careful: boolean): State | undefined {
    const [what, index] = step;
    if (what === 'tap')
      return { ...state, roles: state.roles.with(index, 'prey'), way: [...state.way, { step, fell: [], moved: 0 }] };
    // A slash takes the piece away with all its ropes, a cut takes one rope.
    const gone = what === 'slash' ? 1 << index : 0;
    const left = state.ropes & ~(gone ? this.ropesOf(gone) : 1 << index);
    const before = this.rest(state.ropes).places;
    const { held, places } = this.rest(left);
    // Whoever hung before and no longer has a way to a peg falls, straight down from where it
    // rested before the step.
    const falling = state.hanging & ~held & ~gone;
    const hung = places.filter((_, i) => (held >> i) & 1);
    const isCramped = (a: Point, i: number) =>
      a.y < groundY + 150 || hung.some((b, j) => j < i && !areApart(a, b, 0.6));
    if (careful && hung.some(isCramped)) return undefined;

    const [prey, fates] = [[...state.prey], [...state.fates]];
    let attackers = [...state.attackers];
    const fell = state.roles.filter((_, i) => (falling >> i) & 1);
    if (careful && fell.length > 1) return undefined;
    for (const [i, role] of state.roles.entries()) {
      if (!((falling >> i) & 1)) continue;
      const { x } = before[i];
      // The distance to the nearest spikes, negative within them: for spikes from 100 to 200, x =
      // 70 gives 30 and x = 150 gives -50. Without spikes it is 999.
      const gap = Math.min(999, ...scene.spikes.map(([from, to]) => Math.max(from - x, x - to)));
      // Landing near an edge is too close to call, so a careful player avoids it whichever way it
      // would end.
      if (careful && gap > -15 && gap < 65) return undefined;
      if (role === 'prey' && gap < 28) return undefined;
      if (role === 'prey') prey.push(x);
      else if (gap < 28) fates.push('spikes');
      else if (scene.pit !== undefined && Math.abs(x - scene.pit) < 45) fates.push('pit');
      else if (scene.hasHero && !prey.length) fates.push('hero');
      else attackers.push(x);
    }
    if (prey.length) {
      // An attacker is shielded from a prey if spikes begin between the two, or if that prey is on
      // the other side of it than the first one that landed. For an attacker at 0 and a first prey
      // at 200, spikes from 80 to 120 will do.
      const isShielded = (x: number) =>
        prey.every((at) => scene.spikes.some(([from]) => (from - x) * (from - at) < 0) || (at - x) * (prey[0] - x) < 0);
      if (!attackers.every(isShielded)) return undefined;
      for (const _ of attackers) fates.push('lured');
      attackers = [];
    }
    // How far the piece that shifts most goes sideways; the maker derives its waiting times from
    // it.
    const moved = Math.max(0, ...places.map((place, i) => ((held >> i) & 1 ? Math.abs(place.x - before[i].x) : 0)));
    const way = [...state.way, { step, fell, moved }];
    return { ropes: left & ~this.ropesOf(falling), roles: state.roles, hanging: held, prey, attackers, fates, way };
  }
}

/**
 * A prey that lands badly has already ended the state in `after`, so here it is enough that none
 * hangs any more. A bewitched animal that was not tapped is no prey yet and may stay.
 */
const isWon = ({ roles, hanging }: State) => roles.every((role, i) => role !== 'prey' || !((hanging >> i) & 1));
