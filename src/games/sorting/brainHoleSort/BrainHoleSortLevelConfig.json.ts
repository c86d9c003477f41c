import { levelRecords } from '../../../flow/levelRecords';
import { groupOf, texts } from './groups';

const gameType = 18;
const praises = [
  '干得漂亮！',
  '整整齐齐！',
  '真聪明！',
  '太棒了！',
  '脑洞真大！',
  '完美！',
  '好厉害！',
  '难不倒你！',
  '一点不乱！',
];
/** The games that levels recommend. */
const pushes: Readonly<Record<number, number>> = { 7: 32, 98: gameType, 137: gameType };

export const BrainHoleSortLevelConfigJson = levelRecords({ folder: 'brainHoleSort' }, '26001-26165', (level) => ({
  successTip: praises[(level - 1) % praises.length],
  ...texts[groupOf(level)],
  ...(level in pushes && { push: pushes[level] }),
}));

export default { gameType, config: BrainHoleSortLevelConfigJson };
