/*
 * Drafts random boards from a recipe until enough usable ones are found, then keeps the easiest or
 * the hardest. `makeBoard` hands each try to `maze` or `network`, which give undefined for a draft
 * that fails or is too plain, and the loop simply goes on. One `Dice`, seeded once, runs through
 * all the tries, so a change in how often it is rolled can change the board that a seed gives.
 */
import { seeded } from '../../../../../engine/random';
import type { Solved } from '../../../../../kits/gameBundle';
import { Dice } from '../../../../../kits/makers/Dice';
import { type PipeLevel, wayOf } from '../boards';
import { needs, type ThemeName } from '../needs';
import { draftMaze, type MazeRecipe } from './draftMaze';
import { draftNetwork, type NetworkRecipe } from './draftNetwork';
import { blindWins, nearestWins, solveNetwork, touchesOf } from './solveNetwork';

/** A board that teaches is the easiest of its drafts, and `guided` shows its first move; others are the hardest. */
export type Recipe = (NetworkRecipe | MazeRecipe) & { teaches?: boolean; guided?: boolean };

type Board = PipeLevel & Solved;
interface Draft {
  board: Board;
  hardness: number;
}

function network(recipe: NetworkRecipe & Recipe, theme: ThemeName, dice: Dice): Draft | undefined {
  const groups = draftNetwork(recipe, needs[theme][0], dice);
  if (!groups || (!recipe.guided && nearestWins(groups))) return undefined;
  const moves = solveNetwork(groups);
  if (!moves) return undefined;
  // Counts the lines whose vertices all share one x. Each takes a point off the hardness, unless
  // the board teaches.
  const straight = groups
    .flatMap(({ lines }) => lines)
    .filter(({ vertices }) => vertices.every(([x]) => x === vertices[0][0])).length;
  const luck = blindWins(groups, dice);
  // `blindWins` plays 24 games by default, so 4 wins (0.17) still pass and 5 (0.21) do not.
  if (!recipe.teaches && luck > 0.2) return undefined;
  // With 7 moves, 3 of 24 blind games won and 2 straight lines this gives 7 - 0.625 - 2 = 4.375.
  // Moves beyond the tenth add nothing.
  return {
    board: { theme, groups, solution: touchesOf(groups, moves) },
    hardness: Math.min(10, moves.length) - 5 * luck - (recipe.teaches ? 0 : straight),
  };
}

function maze(recipe: MazeRecipe, theme: ThemeName, dice: Dice): Draft | undefined {
  const draft = draftMaze(recipe, dice);
  if (!draft) return undefined;
  const { ways, length, ...level } = draft;
  // Straight down is no puzzle.
  if (ways.every((way) => way.every(([x]) => x === way[0][0]))) return undefined;
  return { board: { theme, ...level }, hardness: length };
}

export function makeBoard(recipe: Recipe, theme: ThemeName, seed: number): Board {
  const dice = new Dice(seeded(seed));
  const drafts: Draft[] = [];
  // Only maze recipes have `columns`. The limit on tries ends the search for a recipe that rarely
  // works: fewer drafts than wanted will do, none at all throws.
  const [wanted, tries] = 'columns' in recipe ? [8, 60000] : [7, 2500];
  for (let i = 0; i < tries && drafts.length < wanted; i++) {
    const draft = 'columns' in recipe ? maze(recipe, theme, dice) : network(recipe, theme, dice);
    if (draft) drafts.push(draft);
  }
  if (!drafts.length) throw new Error(`No board for ${seed} (${theme}): ${JSON.stringify(recipe)}`);
  drafts.sort((a, b) => a.hardness - b.hardness);
  const { board } = drafts[recipe.teaches ? 0 : drafts.length - 1];
  // A solution may begin with a wait, which is an object; the first string is the first real
  // touch.
  const first = board.solution?.find((move) => typeof move === 'string');
  return { idea: recipe.idea, ...board, guide: recipe.guided && first ? wayOf(first) : undefined };
}
