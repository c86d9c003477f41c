import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const FunnyJigsawPuzzleLevelConfigJson = levelRecords({ folder: 'funnyJigsawPuzzle' }, '51001-51005');

export default { gameType: 62, config: FunnyJigsawPuzzleLevelConfigJson, task: '拖动积木，填满所有格子' };
