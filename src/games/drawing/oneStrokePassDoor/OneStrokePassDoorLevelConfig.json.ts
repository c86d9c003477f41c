import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const OneStrokePassDoorLevelConfigJson = levelRecords({ folder: 'oneStrokePassDoor' }, '78001-78005');

export default { gameType: 95, config: OneStrokePassDoorLevelConfigJson, task: '一笔穿过每扇门，只过一次' };
