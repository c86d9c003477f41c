import { levelRecords } from '../../../flow/levelRecords';

export const OneStrokePassDoorLevelConfigJson = levelRecords({ folder: 'oneStrokePassDoor' }, '78001-78005');

export default { gameType: 95, config: OneStrokePassDoorLevelConfigJson };
