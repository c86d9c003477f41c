/*
 * Draws a strip of role heads at the bottom of the screen and crosses out those that leave play.
 * It polls Pelimo_Data on each update, builds the heads once the player has a role, and afterwards
 * only marks changes.
 */
import { tone } from '../../art/drawing/palette';
import { drawing, line, rect } from '../../art/drawing/shapes';
import { component, node, pictureNode, Sprite, sprite, tween } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Pin } from '../../store/components/screen';
import { Pelimo_Data } from './Pelimo_Data';

const place = 72;

/** Shows who is still in play, the player's own role first. */
class Party extends Scene_Base {
  private seen = '';

  override update(): void {
    const { _Cur_My_Role_Id: mine, _Cur_Arr_Role_Id: left, _Cur_Level_Data: level } = Pelimo_Data.Instance;
    // The id list joins into the text, as in "3 1,2,3", so a shorter list gives a new state even
    // if the array object stays the same.
    const state = `${mine} ${left}`;
    if (!mine || state === this.seen) return;
    // Must precede the loop below, which walks the heads that fill creates.
    if (!this.seen) this.fill(mine, level!.role_count);
    this.seen = state;
    for (const head of this._view.heads.children) {
      const isOut = !left.includes(Number(head.name));
      // Heads already crossed out are skipped, so the bounce plays once for each role.
      if (!isOut || head.child('out')!.active) continue;
      head.child('out')!.active = true;
      head.child('head')!.get(Sprite)!.gray = true;
      tween(head).to(0.12, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
    }
  }

  private fill(mine: number, count: number): void {
    // Built from all ids 1 to count rather than from those left. With five roles and mine = 3 the
    // order is 3, 1, 2, 4, 5, at x from -144 to 144.
    const others = Array.from({ length: count }, (_, i) => i + 1).filter((id) => id !== mine);
    this._view.paper.get(Sprite)!.picture = strip(count);
    for (const [i, id] of [mine, ...others].entries()) {
      const head = node('head', { size: [54, 54] }, [sprite(undefined)]);
      // The id serves as the node name, which update turns back into a number.
      const frame = node(String(id), { x: place * (i - (count - 1) / 2) }, [
        id === mine && pictureNode('', ring()),
        head,
        pictureNode('out', cross(), { active: false }),
      ]);
      this._view.heads.add(frame);
      this._Set_Img(head, `role/${id}`, Pelimo_Data.Bundle_Name);
    }
  }
}

const strip = (count: number) => {
  const width = place * count + 24;
  return drawing(
    `hide-and-seek strip ${count}`,
    [-width / 2, -42, width, 84],
    () =>
      rect(-width / 2, -34, width, 84, 42, '#3B2B5C', 'opacity=".16"') +
      rect(-width / 2, -42, width, 84, 42, tone.paper.base),
  );
};
const ring = () => drawing('hide-and-seek mine', [-35, -35, 70, 70], () => rect(-33, -33, 66, 66, 33, tone.sun.hi));
const cross = () =>
  drawing('hide-and-seek out', [-20, -20, 40, 40], () => line('M-14-14L14 14M14-14L-14 14', tone.berry.base, 9));

export const party = () =>
  node('Layer_Party', {}, [
    component(Pin, { bottom: 66 }),
    component(Party),
    node('paper', {}, [sprite(undefined, { fit: true })]),
    node('heads'),
  ]);
