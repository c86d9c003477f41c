import { distance } from '../../../../../engine/geometry';
import type { Point } from '../../../../../engine/math';
import type { Random } from '../../../../../engine/random';
import { type PlainPlay, plainWins } from '../../../../../kits/makers/plainPlay';
import { centreOfMass, hangingTurn } from '../../plates/drafting';
import { depthIn, type Plate, platesOf, pointOf, turned } from '../../plates/plates';
import { type ScrewBoard, screwRadius } from '../board';

export type Draft = Omit<ScrewBoard, 'solution' | 'seconds' | 'idea'>;

/** Sets of holes are bit masks. */
export interface State {
  screws: number;
  /** For each plate; none once it has fallen. */
  pins: number[];
  /** For each plate that hangs: how many steps it has turned. */
  turns: (number | undefined)[];
  isOpen: boolean;
}
/** Without a second hole the screw is broken. */
export type Move = [from: number, to?: number];

/** What a player may do who wins in the usual way. */
interface Freedom {
  mayBreak?: boolean;
  /** Put a screw through a plate again that is still held by others. */
  mayGoBack?: boolean;
}

const step = 4;
/** More than the rules ask for: a plate may not have come to rest. */
const clearance = 42;
const lowest = (mask: number) => 31 - Math.clz32(mask & -mask);
const count = (mask: number): number => (mask ? 1 + count(mask & (mask - 1)) : 0);

/** The rules without momentum: a plate on one pin turns until it hangs straight or lies on a screw. */
export class BoardModel {
  readonly plates: readonly Plate[];
  readonly holes: Point[];
  readonly start: State;
  private readonly known = new Map<number, { touched: number; covered: number }>();
  private readonly hangs = new Map<number, number>();

  constructor(readonly draft: Draft) {
    this.plates = platesOf(draft.picture);
    this.holes = draft.holes.map(pointOf);
    const screws = (1 << draft.screws) - 1;
    const pins = this.plates.map(({ outline }) => screws & this.maskOf((hole) => depthIn(outline, hole) > 0));
    this.start = { screws, pins, turns: pins.map(() => undefined), isOpen: false };
  }

  moves(state: State, { mayBreak = true, mayGoBack = true }: Freedom = {}): Move[] {
    const { lockedHole = 31, lockedScrew = 31, breakable = 31 } = this.draft;
    let taken = state.screws | (state.isOpen ? 0 : 1 << lockedHole);
    for (const [i, pins] of state.pins.entries()) {
      if (!pins) continue;
      const turn = state.turns[i];
      if (!mayGoBack && turn === undefined) taken |= this.start.pins[i];
      taken |=
        turn === undefined
          ? this.reach(i, 0, 0).covered & ~this.start.pins[i]
          : this.reach(i, lowest(pins), turn).covered;
    }
    const pinning = state.pins.reduce((all, pins) => all | pins) & ~(state.isOpen ? 0 : 1 << lockedScrew);
    const moves: Move[] = [];
    for (let from = 0; from < this.holes.length; from++) {
      if (!(pinning & (1 << from))) continue;
      if (from === breakable && mayBreak && count(state.screws) === this.draft.screws) moves.push([from]);
      else for (let to = 0; to < this.holes.length; to++) if (!(taken & (1 << to))) moves.push([from, to]);
    }
    return moves;
  }

  after(state: State, [from, to]: Move): State {
    const put = to === undefined ? 0 : 1 << to;
    const screws = (state.screws | put) & ~(1 << from);
    const next = { screws, pins: [...state.pins], turns: [...state.turns], isOpen: state.isOpen };
    for (const [i, before] of state.pins.entries()) {
      if (!before) continue;
      const turn = state.turns[i];
      const pins = (before | (turn === undefined ? put & this.start.pins[i] : 0)) & ~(1 << from);
      next.pins[i] = pins;
      if (!pins) {
        next.isOpen ||= this.fallsOnKey(i, from, turn ?? 0);
        next.turns[i] = undefined;
      } else if (count(pins) === 1 && (turn !== undefined || pins !== before))
        next.turns[i] = this.swing(i, lowest(pins), turn ?? 0, screws & ~pins);
    }
    return next;
  }

  /** Whether a plate stands on its pin so that nobody can tell to which side it will tip. */
  get isPoised(): boolean {
    return this.plates.some(
      (plate, i) =>
        count(this.start.pins[i]) > 1 &&
        this.holes.some((hole, h) => {
          if (!(this.start.pins[i] & (1 << h))) return false;
          const centre = centreOfMass(plate);
          return distance(centre, hole) > 8 && centre.y > hole.y && Math.abs(centre.x - hole.x) < 4;
        }),
    );
  }

  private swing(i: number, pin: number, from: number, pegs: number): number {
    const key = 32 * i + pin;
    if (!this.hangs.has(key)) this.hangs.set(key, Math.round(hangingTurn(this.plates[i], this.holes[pin]) / step));
    const goal = this.hangs.get(key)!;
    const side = Math.sign(goal);
    let turn = from;
    while (turn !== goal && !(this.reach(i, pin, turn + side).touched & pegs)) turn += side;
    return turn;
  }

  private fallsOnKey(i: number, pin: number, turn: number): boolean {
    const { key } = this.draft;
    if (!key) return false;
    const xs = this.plates[i].outline.map((point) => turned(point, turn * step, this.holes[pin]).x);
    return Math.min(...xs) < key[0] && key[0] < Math.max(...xs);
  }

  private reach(i: number, pin: number, turn: number) {
    const key = (32 * i + pin) * 128 + turn + 64;
    let reach = this.known.get(key);
    if (!reach) {
      const { outline, middle, size } = this.plates[i];
      const depths = this.holes.map((hole) => {
        const point = turned(hole, -turn * step, this.holes[pin]);
        const isFar =
          Math.abs(point.x - middle.x) > size[0] / 2 + clearance ||
          Math.abs(point.y - middle.y) > size[1] / 2 + clearance;
        return isFar ? -Infinity : depthIn(outline, point);
      });
      reach = {
        touched: this.maskOf((_, h) => depths[h] > -screwRadius),
        covered: this.maskOf((_, h) => depths[h] > (turn ? -clearance : -27)),
      };
      this.known.set(key, reach);
    }
    return reach;
  }

  private maskOf(test: (hole: Point, index: number) => boolean): number {
    return this.holes.reduce((mask, hole, h) => (test(hole, h) ? mask | (1 << h) : mask), 0);
  }
}

const pinsLeft = ({ pins }: State) => pins.reduce((sum, mask) => sum + count(mask), 0);

/** Depth first, the moves that leave the fewest pins before the others. */
export function solve(model: BoardModel, freedom?: Freedom): Move[] | undefined {
  const seen = new Set<string>();
  const from = (state: State, depth: number): Move[] | undefined => {
    if (!pinsLeft(state)) return [];
    const key = `${state.screws} ${state.pins} ${state.isOpen}`;
    if (seen.has(key) || seen.size > 900 || depth > model.draft.screws + 3) return undefined;
    seen.add(key);
    const options = model.moves(state, freedom).map((move) => {
      const next = model.after(state, move);
      return { move, next, left: pinsLeft(next) + 2 * next.pins.filter(Boolean).length };
    });
    for (const { move, next } of options.sort((a, b) => a.left - b.left)) {
      const rest = from(next, depth + 1);
      if (rest) return [move, ...rest];
    }
  };
  return from(model.start, 0);
}

/** How often somebody wins who takes any screw that holds something to any free hole. */
export function luckShare(model: BoardModel, random: () => number, runs = 40): number {
  let wins = 0;
  for (let run = 0; run < runs; run++) {
    let state = model.start;
    for (let left = 3 * model.draft.screws; left > 0; left--) {
      const moves = model.moves(state);
      if (!moves.length) break;
      state = model.after(state, moves[Math.floor(random() * moves.length)]);
    }
    if (!pinsLeft(state)) wins++;
  }
  return wins / runs;
}

/** How often somebody wins who takes a screw that drops a plate wherever there is one, and else any. */
export function plainShare(model: BoardModel, random: Random, players = 60): number {
  const plates = ({ pins }: State) => pins.filter(Boolean).length;
  const game: PlainPlay<State> = {
    next: (state) => model.moves(state).map((move) => model.after(state, move)),
    likes: (after, before) => plates(after) < plates(before),
    isWon: (state) => !pinsLeft(state),
    key: ({ screws, pins, turns, isOpen }) => `${screws} ${pins} ${turns} ${isOpen}`,
  };
  return plainWins(game, model.start, random, players) / players;
}
