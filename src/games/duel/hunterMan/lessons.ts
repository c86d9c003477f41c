import type { Trick } from './roles';

/** What a level tells since it comes as a surprise there: how near a way out is near enough, whom arrows bind … */
export type Lesson = 'slip' | 'post' | 'exits' | 'arrows' | Trick;

/**
 * Where a trick is new; level 30, with which the main line first brings arrows; and levels 95 to 112: festivals begin with
 * them, six each, so many players meet the game there. Each six teach it from the start.
 */
export const lessons: Readonly<Record<number, Lesson | undefined>> = {
  21: 'water',
  22: 'call',
  30: 'arrows',
  95: 'slip',
  96: 'post',
  97: 'arrows',
  98: 'water',
  99: 'exits',
  101: 'slip',
  102: 'exits',
  103: 'arrows',
  105: 'water',
  106: 'call',
  107: 'slip',
  108: 'arrows',
  109: 'post',
  111: 'water',
  112: 'call',
};
