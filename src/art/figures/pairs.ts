import type { CastFigure } from './build/castFigure';
import * as who from './cast';

/** Chaser and chased, for every game in which one catches, hunts or must not be left alone with another. */
export const pairs: readonly (readonly [chaser: CastFigure, chased: CastFigure])[] = [
  [who.wolf, who.rabbit],
  [who.tiger, who.pig],
  [who.gorilla, who.girl],
  [who.wolf, who.ewe],
  [who.fox, who.chick],
  [who.cat, who.mouse],
  [who.dog, who.cat],
  [who.frog, who.bee],
  [who.polarBear, who.penguin],
  [who.bear, who.hamster],
  [who.lion, who.monkey],
  [who.policeman, who.ninja],
  [who.ogre, who.princess],
  [who.goblin, who.oldMan],
  [who.zombie, who.farmer],
  [who.ghost, who.student],
  [who.troll, who.prince],
  [who.clown, who.child],
  [who.dragon, who.guard],
  [who.detective, who.raccoon],
  [who.alien, who.astronaut],
  [who.villain, who.hero],
  [who.owl, who.frog],
  [who.robot, who.technologist],
];
