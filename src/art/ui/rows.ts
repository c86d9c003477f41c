import { com, loader, text } from '../../gui';
import { ink, inkSoft } from '../drawing/palette';
import { listRow } from '../panels/panels';
import { face, startKey } from './keys';

const name = text('', { left: 134, top: 16, w: 300, h: 58, size: 42, align: 'left', color: ink });
const icon = loader({ w: 104, h: 104, left: 10, top: 10 });
const place = { w: 626, h: 130, skin: (w: number) => listRow(w, 124) };
const more = {
  /** "已过 12 / 60 关", "新游戏". */
  note: text('', { left: 134, top: 70, w: 300, h: 40, size: 28, align: 'left', color: inkSoft, strong: false }),
  btnStart: startKey.at({ right: 16, top: 14 }),
};

/** A game in a list, with the key that starts it. */
export const gameRow = com(place, { gameIcon: icon, gameName: name, ...more });
/** The same under the names that the list of all games uses. There a locked game is only marked: its key opens it too. */
export const plainGameRow = com(place, {
  icon,
  name,
  ...more,
  btnStart: more.btnStart.at({ pages: { c1: [face('sun'), face('grape')] }, title: '开始' }),
});
