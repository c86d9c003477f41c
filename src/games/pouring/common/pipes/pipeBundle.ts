/*
 * Makes the game bundle for pipe levels and turns the words of a solution into touches. Data with
 * `groups` becomes a hose level with a moving tip; other data becomes a drawn level with a tip
 * picture. Levels and words are tied by `latest`, the level built last, in whose coordinates the
 * touches are given.
 */
import type { LevelWords } from '../../../../core/catalogue/levelRecords';
import { type BundleContent, Button, type Node, type Point } from '../../../../engine';
import { gameBundle } from '../../../../kits/gameBundle';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { FitBoard } from '../../../../kits/screen/playArea';
import { tipPicture } from '../../../../kits/tips/tipPicture';
import { type PipeLevel, startWord, wayOf } from './boards';
import { drawnLevel } from './drawn/level';
import { networkLevel, networkPrefabs } from './network/level';
import { plugTip } from './network/tip';

/** The bundle of a game of pipe levels; each is one of hoses or one of drawn lines. */
export function pipeBundle(folder: string, levels: unknown, texts: LevelWords<PipeLevel>): BundleContent {
  // Unset until the first level is built, so `words` may only be called after that.
  let latest: Node;
  const inLevel = (piece: Node, point: Point): Spot => {
    const { x, y } = latest.toLocal(piece.toWorld(point));
    return [x, y];
  };
  const words = (move: string): Solution => {
    if (move === startWord) return [{ tap: inLevel(latest.first(Button)!.node, { x: 0, y: 0 }) }];
    // The way's points are in board coordinates and are carried over into the level's.
    const way = wayOf(move).map(([x, y]) => inLevel(latest.first(FitBoard)!.node, { x, y }));
    // A way of one point is a tap, a longer one a drag through its points.
    return [way.length > 1 ? { drag: way } : { tap: way[0] }];
  };
  return gameBundle<PipeLevel & { solution?: Solution }>({
    folder,
    levels,
    level: (data, number) => {
      latest = 'groups' in data ? networkLevel(data, number) : drawnLevel(data, number);
      return latest;
    },
    texts,
    tips: (level, data) => {
      const { solution = [] } = data;
      if ('groups' in data) return plugTip(level, data, solution, words);
      // The start key lies outside the picture.
      const strokes = solution.filter((move) => move !== startWord);
      return tipPicture(level, strokes, words);
    },
    words,
    res: {
      prefab: networkPrefabs,
    },
  });
}
