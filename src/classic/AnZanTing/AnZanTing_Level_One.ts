/*
 * Draws the key of one level for the level list: its number, cut from up to three digit pictures,
 * on a ground whose tone tells locked, next or done. The prefab lays out the nodes with no digits
 * in them; init_Data then fills them from the level number and from the progress in
 * AnZanTing_Data. It keeps nothing but that number, so calling it again with the same one repaints
 * the key after the progress has changed.
 */
import locked from '~icons/fluent-emoji-flat/locked?raw';
import { glyph } from '../../art/drawing/glyphs';
import { cutLetter } from '../../art/drawing/letters';
import { letters } from '../../art/drawing/letters.gen';
import { ink, type ToneName } from '../../art/drawing/palette';
import { drawing } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { type KeyState, key, keyBuild } from '../../art/panels/keys';
import { nextRing } from '../../art/panels/panels';
import { component, Layout, node, pictureNode, prefab, Sprite, sprite } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Sinks, sinking } from '../../store/components/keys';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { AnZanTing_Data } from './AnZanTing_Data';

export const levelSize = { width: 202, height: 172 } as const;
const { width, height } = levelSize;
const letterSize = 96;

/**
 * Fixes the tone and leaves the state open, so the result can be handed on whole and asked for a
 * picture later.
 */
const ground = (tone: ToneName) => (state: KeyState) => key(width, height, tone, state);

/**
 * Widths are kept in hundredths of the letter size: a width of 50 gives 50 * 96 / 100 = 48 units,
 * in a box from -24 to 24 around the origin.
 */
export const digitPicture = (digit: string) => {
  const size: [number, number] = [(letters[digit].width * letterSize) / 100, letterSize];
  return drawing(`stop digit ${digit}`, [-size[0] / 2, -size[1] / 2, ...size], () =>
    cutLetter(digit, 0, 0, letterSize, ink),
  );
};

/** The key of one level. */
export class AnZanTing_Level_One extends Scene_Base {
  override _sceneName = 'AnZanTing_Level_One';
  _Level_Id = 0;

  /**
   * With 3 as the open level, 1 to 3 are free and 4 is locked. Worked out on each read, so it
   * follows a change of mode or progress.
   */
  get Is_Lock(): boolean {
    return this._Level_Id > this.open;
  }
  private get open(): number {
    const { _Arr_Cur_Max_Level, _Cur_Mode } = AnZanTing_Data.Instance;
    return _Arr_Cur_Max_Level[_Cur_Mode];
  }

  init_Data(level: number): void {
    this._Level_Id = level;
    const { img_Bai, img_Shi, img_Ge, Img_Num, Layer_Lock, Layer_Next, Layer_Done, bg } = this._view;
    const digits = [Math.floor(level / 100), Math.floor((level % 100) / 10), level % 10];
    for (const [i, place] of [img_Bai, img_Shi, img_Ge].entries()) {
      // Leading zeros are hidden, inner ones stay: 15 splits into 0, 1, 5 and shows two digits,
      // while 105 would show its zero. The last place shows in any case.
      place.active = i === 2 || digits.slice(0, i + 1).some((digit) => digit > 0);
      this._Set_Img(place, `AnZanTing/num/${digits[i]}`);
    }
    const { Is_Lock } = this;
    Layer_Lock.active = Is_Lock;
    Img_Num.opacity = Is_Lock ? 120 : 255;
    // Once the last level is won the open level is 16, so no key is the next one and they count as
    // done.
    const isNext = level === this.open;
    Layer_Next.active = isNext;
    Layer_Done.active = !Is_Lock && !isNext;
    const look = ground(Is_Lock ? 'off' : isNext ? 'sky' : 'sun');
    // Sinks needs the new ground as well as the sprite its picture; otherwise it would keep the
    // 'sun' look from the prefab.
    bg.get(Sinks)!.ground = look;
    bg.get(Sprite)!.picture = look('up');
    UI_Mgr.Instance.Node_Scale(bg, isNext, 0.5, 1, 1.05);
  }
}

const digit = (name: string) => node(name, {}, [sprite(undefined, { fit: true })]);

export const levelPrefab = prefab('AnZanTing_Level_One', () =>
  node('AnZanTing_Level_One', { size: [width, height] }, [
    component(AnZanTing_Level_One),
    pictureNode('Layer_Next', nextRing(width, height, 66)),
    sinking('bg', ground('sun'), keyBuild(height).lip, {}, [
      node('Img_Num', {}, [
        component(Layout, { sizesNode: true, spacingX: 18 }),
        digit('img_Bai'),
        digit('img_Shi'),
        digit('img_Ge'),
      ]),
      node('Layer_Lock', {}, [pictureNode('lock', emoji('level lock', locked, 64), { x: 68, y: -42 })]),
      pictureNode('Layer_Done', glyph('done', 58), { x: 70, y: -44 }),
    ]),
  ]),
);
