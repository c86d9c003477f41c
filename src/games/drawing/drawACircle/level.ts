import { component, type Node } from '../../../engine';
import type { EnclosureBoard } from '../common/enclosure/board';
import { DLPGameLogic2 } from '../common/enclosure/DLPGameLogic2';
import { DLPGameLogic2new } from '../common/enclosure/DLPGameLogic2new';
import { enclosureLevel } from '../common/enclosure/enclosureLevel';
import { placeOf } from './places';
import { themes } from './themes';

/** So few things always fit into the tightened rope; in larger heaps it takes a clash to end a wrong catch. */
const fewThings = 7;

export function drawACircleLevel(board: EnclosureBoard): Node {
  const theme = themes[board.theme];
  const isHarmless = !theme.isWild && board.wanted.length + board.unwanted.length <= fewThings;
  const logic = isHarmless ? component(DLPGameLogic2) : component(DLPGameLogic2new, { winHideGameObj: true });
  return enclosureLevel(logic, board, theme, placeOf(theme), isHarmless);
}
