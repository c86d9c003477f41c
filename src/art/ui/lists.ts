import { com, list, screen, text } from '../../gui';
import { inkSoft } from '../drawing/palette';
import { plaque } from '../panels/panels';
import { key } from './keys';
import { plainGameRow } from './rows';
import { paperCorners } from './windows';

const gamesOf = (tab: number) =>
  list(plainGameRow, { ...screen, gap: 14, pad: 22, corners: paperCorners.untilLine, on: { c1: 1, c2: tab } });

/** All games of the menu on four tabs: `c1` shows the lists, `c2` tells which. Its tabs belong to the window. */
export const mainGameList = com(
  { url: 'ui://Main/MainGameList', w: 626, h: 800, pages: { c1: 2, c2: 4 } },
  {
    list1: gamesOf(0),
    list2: gamesOf(1),
    list3: gamesOf(2),
    list4: gamesOf(3),
    btnBack: key('paper', '返回', { visible: false }),
  },
);

/** Number and task of the level that is played. */
export const levelTip = com(
  { url: 'ui://Game/LevelTip', w: 458, h: 112, skin: (w, h) => plaque(w, h) },
  {
    title: text('', { left: 24, right: 24, top: 8, h: 56, size: 44 }),
    task: text('', { left: 24, right: 24, top: 62, h: 40, size: 30, color: inkSoft, strong: false }),
  },
);
