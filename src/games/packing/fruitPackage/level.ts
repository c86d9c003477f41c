/*
 * Joins the rules, settings and pictures of the fruit game into one definition and builds its
 * stage from it. The shared builder makes the whole node tree first, and only then is the conveyor
 * hung into its lane, where the game logic later finds and moves it.
 */
import { type Node, node, pictureNode } from '../../../engine';
import { type PackingGame, packingStage } from '../../../kits/packingGrid/stage';
import { beltPiece, looks } from './art';
import { type FruitLevel, FruitPackageGameLogic } from './FruitPackageGameLogic';
import { FruitPackageRootLogic } from './FruitPackageRootLogic';
import { settings } from './settings';

export const game: PackingGame = {
  folder: 'fruitPackage',
  aim: '把水果装进同类的箱子',
  logic: FruitPackageGameLogic,
  root: FruitPackageRootLogic,
  settings,
  looks,
};

/**
 * Takes the stage from `packingStage` and returns that same node with the belt added. The belt has
 * to be there before a box comes, since `onBoxComing` in the game logic looks it up by its path
 * and moves it.
 */
export function fruitStage(level: FruitLevel, number: number): Node {
  const made = packingStage(game, level, number);
  // Six pieces of 425 side by side, most of them to the left, because the belt runs to the right.
  // It travels 850, exactly two pieces, before it is set back to 0, so the spare ones on the left
  // fill the space that opens behind it.
  const pieces = [-4, -3, -2, -1, 0, 1].map((i) => pictureNode('belt', beltPiece, { x: i * beltPiece.width }));
  // The name and the parent are both fixed by the game logic, which asks for `lane/beltNode`;
  // renaming either here breaks the tween there.
  made.find('board/lane')!.add(node('beltNode', { y: -52 }, pieces));
  return made;
}
