/*
 * Supplies the wording of a search board; its title is built into the task.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['天再黑也难不倒你！', '眼睛比猫头鹰还亮！', '全都搜出来啦！'];

export const texts: LevelWords<{ title: string }> = (_level, _prefabId, board) => ({
  successTip: praise,
  task: `找出${board.title}`,
  gameTip: '',
});
