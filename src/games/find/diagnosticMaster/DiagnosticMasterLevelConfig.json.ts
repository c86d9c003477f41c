/*
 * Lists the game under type 78 and turns its range of five ids into level records, which the maker
 * pairs with its cases.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const DiagnosticMasterLevelConfigJson = levelRecords({ folder: 'diagnosticMaster' }, '65001-65005');

export default {
  gameType: 78,
  title: '诊断高手',
  icon: ['sky', 'stethoscope', 'face-with-thermometer'],
  config: DiagnosticMasterLevelConfigJson,
  task: '找出4处病因，再下诊断',
} satisfies GameList;
