import type { CastFigure } from './build/castFigure';
import * as who from './cast';

/** The figures a player can be, 1 to 11 in this order. */
export const players: readonly CastFigure[] = [
  who.pig,
  who.cat,
  who.alien,
  who.penguin,
  who.devil,
  who.lion,
  who.santa,
  who.cook,
  who.boy.with({ wears: [who.headphones] }),
  who.panda,
  who.king,
];

/** One for each rank, 1 to 11: from the egg to the crowned dragon. */
export const ranks: readonly CastFigure[] = [
  who.hatchling,
  who.chick,
  who.duck,
  who.rooster,
  who.owl,
  who.eagle,
  who.fox,
  who.wolf,
  who.tiger,
  who.lion,
  who.dragon.with({ wears: [who.crown] }),
];
