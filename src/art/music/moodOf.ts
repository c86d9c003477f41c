import type { Mood } from './moods';

/**
 * Who has which mood: groups of games by their folders, and single games that sound unlike their group. A new game has
 * its group's mood until it is named here.
 */
export const whoHas: Partial<Record<Mood, string>> = {
  calm: 'drawing cutting pouring',
  cosy: 'jigsaw sorting screws merge elimination',
  playful: 'moving packing action',
  curious: 'find quiz',
  // A short clock, or a belt that waits for nobody.
  lively:
    'crazyCut shoppingCartSort cleanMaster responseChallenge reachTheTop peekaboo oneStrokePassDoor paPaQuan mergeTen ' +
    'cutRopeWearMatch',
  zither: 'tiles fillMedicine',
  tense: 'rescue rope eliminateRescue onlineRescue',
  duel: 'duel endgameMaster fireFight soldierWar',
  festive: 'cutPaving pavingShot chickPackage pigArchCabbage catchCow',
  market: 'cutMaster',
};

const moods = new Map(
  Object.entries(whoHas).flatMap(([mood, names]) => names.split(' ').map((name) => [name, mood as Mood])),
);

/** The mood of a game by its place, as "drawing/lineHome". */
export function moodOf(place: string): Mood {
  const [group, game] = place.split('/');
  return moods.get(game) ?? moods.get(group) ?? 'calm';
}
