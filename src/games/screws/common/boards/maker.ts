import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { distance } from '../../../../engine/geometry';
import { seeded } from '../../../../engine/random';
import { Dice } from '../../../../kits/makers/Dice';
import { keepOrMake } from '../../../../kits/makers/keepOrMake';
import { offRange } from '../../../../kits/makers/plainPlay';
import { isSteady, type Trial } from '../../../../kits/makers/trial';
import { type PictureName, pictures } from '../plates/pictures';
import { pointOf } from '../plates/plates';
import { type ScrewBoard, wall } from './board';
import { screwLevel, screwWords } from './level';
import levels from './levels.json';
import { apart, drafter, type Plan } from './making/drafts';
import { BoardModel, luckShare, type Move, plainShare, solve } from './making/model';

const breakables: Record<number, [number, number]> = {
  2: [0, -40],
  24: [230, -170],
  26: [170, 120],
  27: [180, 50],
  29: [130, 90],
  35: [0, -40],
};
/** Early boards with many plates, and the first of the game in two stages. */
const gentle = [4, 5, 8, 10, 11, 21];
const keyed = [5, 7, 14, 16, 20, 22, 25, 26, 32, 33, 35, 36];
/** Where one has to put a screw through a plate again. */
const backwards = [9, 14, 16, 20, 22, 33, 36, 38];
/** All begins with a single free hole. */
const narrow = [9, 12, 19, 31];
/** With two screws to a plate these would fall apart by themselves. */
const tight = [25, 26];

/** Odd boards are first stages too, and stay lighter than their neighbours. */
function planOf(picture: PictureName, number: number): Plan {
  const isNarrow = narrow.includes(number);
  const breakAt = breakables[number];
  const isLight = number % 2 === 1;
  return {
    picture,
    spare: number === 2 || isNarrow ? 1 : gentle.includes(number) ? 3 : breakAt && number % 2 ? 1 : 2,
    hidden: number < 4 ? 0 : isLight || number < 20 ? 1 : number % 4 ? 1 : 0,
    large:
      number < 3 || isNarrow
        ? Infinity
        : tight.includes(number)
          ? 0
          : isLight && number < 24
            ? 70000
            : 60000 - 800 * number,
    hasKey: keyed.includes(number),
    hasLockedHole: number > 1,
    breakAt,
  };
}

function ideaOf({ hasKey, breakAt, hidden }: Plan, number: number): string {
  if (breakAt) return hasKey ? 'break a screw, then fetch the key' : 'break a screw to gain a hole';
  if (backwards.includes(number)) return 'put a screw through its plate again';
  if (hasKey) return 'drop a plate on the key';
  if (narrow.includes(number)) return 'a single free hole';
  if (number < 4) return 'finish one plate before the next';
  return hidden ? 'a hole hides behind a plate' : 'swing plates off the holes';
}

/** The moves as words, with time for what swings, falls or unlocks. */
function written(model: BoardModel, moves: Move[]): ScrewBoard['solution'] {
  let state = model.start;
  return moves.flatMap((move) => {
    const before = state;
    state = model.after(state, move);
    const swings = state.turns.some((turn, i) => turn !== undefined && turn !== before.turns[i]);
    const falls = state.pins.some((pins, i) => !pins && before.pins[i]);
    // Any falling plate may graze the key, and the input is closed while the locks open.
    const wait = falls && model.draft.key && !before.isOpen ? 3.8 : swings ? 2.4 : falls ? 1.2 : 0;
    return [move.length > 1 ? move.join('>') : `${move[0]}!`, ...(wait ? [{ wait }] : [])];
  });
}

/** How many of those may win who drop whatever can be dropped: once the game is known that must not do, nor be no way at all. */
function plainSharesAt(number: number): readonly [least: number, most: number] {
  if (number < 12 || number === 21) return [0.3, 1];
  return [0.1, number < 20 ? 0.7 : 0.33];
}
const offOf = (model: BoardModel, number: number): number =>
  offRange(plainShare(model, seeded(number)), plainSharesAt(number));

/** Whether a board is what its number stands for. */
function suits(model: BoardModel, { hasKey = false }: Plan, number: number): boolean {
  const { key, holes, screws, lockedHole } = model.draft;
  const isKeyRight = key ? hasKey && holes.every((hole) => distance(pointOf(hole), pointOf(key)) >= apart) : !hasKey;
  const onRail = holes.filter(([, y], i) => y === wall.railY && i >= screws && i !== lockedHole);
  if (!isKeyRight || (narrow.includes(number) && onRail.length > 1)) return false;
  return !backwards.includes(number) || !solve(model, { mayGoBack: false });
}

function makeBoard(picture: PictureName, number: number): ScrewBoard {
  const plan = planOf(picture, number);
  const dice = new Dice(seeded(number));
  const wanted = number < 3 || number === 21 ? 1 : (number % 2 ? 0.55 : 0.3) * (1 - number / 42);
  let nearest: { board: ScrewBoard; off: number } | undefined;
  for (let round = 0; round < 12; round++) {
    // A picture that proves too tight gets another hole.
    const draw = drafter({ ...plan, spare: plan.spare + (nearest ? 0 : Math.floor(round / 3)) }, dice);
    const found: { board: ScrewBoard; miss: number; off: number }[] = [];
    for (let tries = 0; tries < (backwards.includes(number) ? 1500 : 120) && found.length < 10; tries++) {
      const draft = draw();
      if (!draft) continue;
      const model = new BoardModel(draft);
      const moves = !model.isPoised && solve(model);
      if (!moves || !suits(model, plan, number)) continue;
      const seconds = 30 * Math.ceil(2 + moves.length / 3);
      const board = { ...draft, seconds, idea: ideaOf(plan, number), solution: written(model, moves) };
      const needsNoBreak = plan.breakAt && solve(model, { mayBreak: false });
      const miss = Math.abs(luckShare(model, dice.random) - wanted) + (needsNoBreak ? 1 : 0);
      found.push({ board, miss, off: miss < 1 ? offOf(model, number) : 1 });
    }
    found.sort((a, b) => a.off - b.off || a.miss - b.miss);
    for (const { board, off } of found.slice(0, 5)) {
      if (nearest && off >= nearest.off) break;
      const trial: Trial = {
        kind: GameTypeDef.FunnyScrew,
        folder: 'funnyScrew',
        level: () => screwLevel(board, number),
        solution: board.solution,
        words: screwWords,
        seconds: 3,
      };
      if (!isSteady(trial, 10, 1)) continue;
      if (!off) return board;
      nearest = { board, off };
    }
  }
  if (nearest) return nearest.board;
  throw new Error(`No board of the picture "${picture}" can be won.`);
}

export const make = () =>
  Object.fromEntries(
    (Object.keys(pictures) as PictureName[]).map((picture, i) => {
      const plan = planOf(picture, i + 1);
      const isGood = (board: ScrewBoard) => suits(new BoardModel(board), plan, i + 1);
      const board = keepOrMake(levels, i + 1, isGood, () => makeBoard(picture, i + 1));
      return [i + 1, { ...board, idea: ideaOf(plan, i + 1) }];
    }),
  );
