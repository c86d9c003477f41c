/*
 * Puts together the levels, scene, texts, tips and sounds of the demolition game. RDHouseItem and
 * RDCarLogic play the three sounds by exactly these names, so a sound renamed here must be renamed
 * there as well.
 */
import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { swipesTip } from '../../../kits/tips/swipesTip';
import { touchWords } from '../common/table/Table';
import { reasonableDemolitionLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Swipe the bulldozer about until every house is down. */
export default gameBundle({
  folder: 'reasonableDemolition',
  levels,
  level: reasonableDemolitionLevel,
  tips: (level, { way }) => swipesTip(level, way),
  texts,
  words: touchWords(0.25),
  res: { sound: [ownSound('拆', 'baozha', 3), ownSound('撞', 'fangxia', -9), ownSound('开', 'xuanzhong', -7)] },
});
