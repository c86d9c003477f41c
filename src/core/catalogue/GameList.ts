import type { IconLook } from '../../art/panels/icons';
import type { GameTypeDef } from './GameTypeDef';
import type { LevelRecord } from './levelRecords';

/** What a game says of itself beside its levels, in the list that lies in its folder. */
export interface AboutGame {
  gameType: GameTypeDef;
  /** Where no menu names it: players meet such games in the main line and in recommendations. */
  title?: string;
  /** Its rounded tile: the floor's tone, a thing, and a figure before it. */
  icon: IconLook;
  /** What there is to do, for levels that don't say it themselves. */
  task?: string;
  firstUnlock?: boolean;
  /** Endless: after the last level comes the first. */
  isLoop?: true;
  isDefaultBgm?: true;
  oneGame?: true;
  back?: true;
  /** Where bare prefab numbers find it, if not at its own number's place. */
  place?: number;
}

export interface GameList extends AboutGame {
  /** All level records, or all bare prefab numbers that are looked up across the catalogue. */
  config: readonly LevelRecord[] | readonly number[];
}

/** A list that takes over levels of other games. */
export interface Playlist extends AboutGame {
  borrowed: readonly { gameType: number; runs: string }[];
}
