import { levelRecords } from '../../../flow/levelRecords';

export const MoveRopeLevelConfigJson = levelRecords(
  { folder: 'moveRope' },
  '90001-90045,90051-90055,90061-90075,90046-90050,90056-90060,90076-90080',
);

export default { gameType: 120, config: MoveRopeLevelConfigJson };
