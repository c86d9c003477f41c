import { levelRecords } from '../../../flow/levelRecords';

export const CutPavingLevelConfigJson = levelRecords(
  { folder: 'cutPaving' },
  '30081-30090,30101-30125,30131-30135,30151-30160,30071-30080,30126-30130,30136-30150,30161-30175,30181-30185,30191-30200,30186-30190,30176-30180,30201-30285,30326-30340,30346-30350,30341-30345,30351-30375',
);

export default { gameType: 31, config: CutPavingLevelConfigJson };
