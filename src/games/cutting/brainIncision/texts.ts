/*
 * Picks a level's praise: the usual one at odd levels up to 25, else one from `others`, so level 4
 * gets `others[2]`.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const others = [
  '好刀法！',
  '脑洞真大！',
  '切得漂亮！',
  '人人有份！',
  '这都能想到！',
  '几何高手！',
  '一块不少！',
  '太聪明了！',
  '真有你的！',
];
const usualUpTo = 25;

export const texts: LevelWords = (level) => ({
  successTip: level % 2 && level <= usualUpTo ? '厉害伙计！' : others[Math.ceil(level / 2) % others.length],
  gameTip: '',
});
