import { component, type Node } from '../../../engine';
import { type EnclosureBoard, posts } from '../common/enclosure/board';
import { DLPGameLogic2 } from '../common/enclosure/DLPGameLogic2';
import { DLPGameLogic2new } from '../common/enclosure/DLPGameLogic2new';
import { enclosureLevel } from '../common/enclosure/enclosureLevel';
import { fencedField } from '../common/outdoors/fields';
import { themes } from './themes';

/** So few things always fit into the tightened rope; in larger heaps it takes a clash to end a wrong catch. */
const fewThings = 7;

/** The two posts are the field's gate. */
const front = { y: 34 - posts[1][1], gate: posts[1][0] };

export function drawACircleLevel(board: EnclosureBoard): Node {
  const theme = themes[board.theme];
  const isHarmless = !theme.isWild && board.wanted.length + board.unwanted.length <= fewThings;
  const logic = isHarmless ? component(DLPGameLogic2) : component(DLPGameLogic2new, { winHideGameObj: true });
  const place = fencedField(theme.riddle === 'numbers' ? 'schoolyard' : theme.ground, front);
  return enclosureLevel(logic, board, theme, place, isHarmless);
}
