/*
 * Bundles levels, builder, texts, tips and words with the music that the frightening rounds play
 * as 'kongbubgm'.
 */
import { music } from '../../../art/music/music';
import { gameBundle } from '../../../kits/gameBundle';
import { faultTip } from '../common/faults/tip';
import { findFaultLevel } from './level';
import levels from './levels.json';
import { roleTip } from './roles/tip';
import { texts } from './texts';
import { findFaultWords } from './words';

/** Find everything that is wrong or asked for in the picture. */
export default gameBundle({
  folder: 'findFault',
  levels,
  level: findFaultLevel,
  texts,
  // Boards of sliding bands are told by their layers; their tip needs the board itself, the others
  // just the level number.
  tips: (level, data) => ('layers' in data ? roleTip(level, data) : faultTip(level)),
  words: findFaultWords,
  more: { sound: { 'findFault/res/sound/kongbubgm': music('dread', 'findFault') } },
});
