/** One level of a game. */
export interface LevelRecord {
  /** The game's folder inside its bundle; also the bundle's name when `bundle` is absent. */
  folder: string;
  prefabId: number;
  /** The praise after a win. */
  successTip: string;
  /** What there is to do, in one short sentence over the board; the game's name stands there without it. */
  task?: string;
  /** The hint; an empty one of a one-stage level makes the tip window show a picture. */
  gameTip?: string;
  /** The hint tells all moves from the first on. */
  isTipWay?: boolean;
  /** What a hint that all levels share leaves out: this level's own answer, in a line below it. */
  gameAnswer?: string;
  /** The hint of the second stage. */
  gameTip2?: string;
  bundle?: string;
  /** The stages of a two-stage level. */
  arrayParam?: number[];
  /** The game that the level belongs to. */
  gameType?: number;
  /** A game to recommend after the win. */
  push?: number;
}

interface Place {
  folder: string;
  bundle?: string;
}

/** What a level's record holds besides its numbers; `level` counts from 1. */
export type LevelTexts = (level: number, prefabId: number) => Partial<LevelRecord>;

/** What a level says in words. They come with the game, so that the start need not load them; `level` counts from 1. */
export type LevelWords<Board = unknown> = (
  level: number,
  prefabId: number,
  /** What the level, or its first stage, holds. */
  board: Board,
) => Partial<Pick<LevelRecord, 'task' | 'gameTip' | 'isTipWay' | 'gameAnswer' | 'gameTip2'>> & {
  /** Several take turns, level by level. */
  successTip?: string | readonly string[];
};

/** "3-5,9" is 3, 4, 5, 9. */
export function numbersOf(runs: string): number[] {
  return runs.split(',').flatMap((run) => {
    const [, start, end = start] = /^\s*(\d+)(?:-(\d+))?\s*$/.exec(run) ?? [];
    const [first, last] = [Number(start), Number(end)];
    // Else a whole game would have no levels, and nobody would hear why.
    if (!(last >= first)) throw new Error(`"${run}" names no levels: write "3-5,9" for 3, 4, 5 and 9.`);
    return Array.from({ length: last - first + 1 }, (_, i) => first + i);
  });
}

/** A list of one-stage levels from runs of prefab numbers. */
export function levelRecords(place: Place, prefabs: string, texts: LevelTexts = () => ({})): LevelRecord[] {
  return numbersOf(prefabs).map((prefabId, i) => ({ ...place, prefabId, successTip: '', ...texts(i + 1, prefabId) }));
}

/** A list of levels in stages: "21+32" is one level, "1-6" three levels of two neighbouring stages each. */
export function stageRecords(place: Required<Place>, stages: string, texts: LevelTexts = () => ({})): LevelRecord[] {
  const levels = stages.split(',').flatMap((run) => {
    if (run.includes('+')) return [run.split('+').flatMap(numbersOf)];
    const numbers = numbersOf(run);
    return numbers.filter((_, i) => i % 2 === 0).map((_, i) => numbers.slice(2 * i, 2 * i + 2));
  });
  return levels.map((arrayParam, i) => ({
    ...place,
    prefabId: 99999,
    successTip: '',
    arrayParam,
    ...texts(i + 1, arrayParam[0]),
  }));
}
