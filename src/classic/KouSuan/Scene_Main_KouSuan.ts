/*
 * Shows the player's record, lets the player choose a grade and lists a duel for each question
 * type of that grade. The class and its node tree both live here: the class reaches nodes such as
 * lbl_WinCount and List_PK through _view, by the names the prefab gives them. The chosen grade is
 * shared through KouSuan_Data, where the duel reads its question types and the opponent's speed. A
 * new choice is stored first, and only then are the rows, the name and the duels drawn from it.
 */
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import { glyph } from '../../art/drawing/glyphs';
import { ink, inkSoft, tone, white } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { boy, girl } from '../../art/figures/cast';
import { type KeyState, key, keyBuild } from '../../art/panels/keys';
import { plaque } from '../../art/panels/panels';
import {
  component,
  Figure,
  Layout,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
  stage,
  type TouchEvent,
} from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { signKey, sinking } from '../../store/components/keys';
import { cover, Pin } from '../../store/components/screen';
import { Res_Data } from '../../store/data/Res_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Grade_One, gradeSize } from './Grade_One';
import { type Grade, KouSuan_Data } from './KouSuan_Data';
import { KouSuan_Mgr } from './KouSuan_Mgr';
import { PK_One } from './PK_One';

const bundle = Res_Data.BUNDLE_NAME.KouSuan;
const { COMPONENTS } = Scene_Data;
const data = KouSuan_Data.Instance;
/** Between two duels of the list. */
const gap = 30;

/** The share of duels won: "66.7", and a plain "0" before the first. */
export function winRate(won: number, played: number): string {
  // Rounding at a thousand keeps one decimal: 2 of 3 gives 666.67, then 667, then "66.7". Without
  // the test for zero, 0 / 0 would show as NaN.
  return played ? (Math.round((1000 * won) / played) / 10).toFixed(1) : '0';
}

/** The home of the arithmetic game: the player's record, the grades, and a duel for each question type. */
export class Scene_Main_KouSuan extends Scene_Base {
  override _sceneName = 'Scene_Main_KouSuan';
  override _Arr_Btn_Name = ['btn_Back', 'btn_Down'];
  /**
   * The row of the chosen grade, kept so that the next choice can draw it again as one that is no
   * longer chosen.
   */
  _Cur_Grade?: Grade_One;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
    Ad_Mgr.Instance.Show_My_Ad();
  }

  override start(): void {
    // Comes first because the grades and the record are read from KouSuan_Data right below.
    KouSuan_Mgr.Instance.init_Data();
    Audio_Mgr.Instance.Play_Music(KouSuan_Data.Sound.Bgm, bundle);
    // A grade that is already set stays, so this scene does not reset the choice when it is opened
    // again. The grade table must have at least one entry.
    if (!data._Cur_Grade_Data) this.choose(data._Arr_Grade_Data[0]);
    const { Win_Count, PK_Count } = data.My_Game_Data;
    this.set_Label_Param(this._view.lbl_WinCount, '{0}胜', Win_Count);
    this.set_Label_Param(this._view.lbl_Win_Per, '{0}%', winRate(Win_Count, PK_Count));
    this.init_Grade();
    this.init_PK();
    this._view.List_Grade.active = false;
    this.show_Grade_Name();
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(KouSuan_Data.Sound.Button, bundle);
    // Only two buttons are registered, so any other name is btn_Down, which opens and closes the
    // list of grades.
    if (name === 'btn_Back') this.dispose();
    else this._view.List_Grade.active = !this._view.List_Grade.active;
  }

  on_Grade_One_Click({ currentTarget }: TouchEvent): void {
    const chosen = currentTarget.get(Grade_One)!;
    const before = this._Cur_Grade;
    this._Cur_Grade = chosen;
    this.choose(chosen._Grade_Data!);
    // Runs after choose, so both rows are drawn with the new grade already stored. There is no
    // earlier row if none matched in init_Grade, hence the optional call; choosing the same grade
    // again merely draws its row twice.
    for (const item of [before, chosen]) item?.init_Data(item._Grade_Data);
    this.show_Grade_Name();
    this._view.List_Grade.active = false;
    this.init_PK();
  }

  private choose(grade: Grade): void {
    data._Cur_Grade_Data = grade;
    // The player's data gets a copy of its own, so a change to it cannot reach the shared grade
    // table.
    data.My_Game_Data.Cur_Grade_Data = structuredClone(grade);
    KouSuan_Mgr.Instance.update_My_Game_Data();
  }

  private init_Grade(): void {
    for (const grade of data._Arr_Grade_Data) {
      const item = this.put(this._view.List_Grade, COMPONENTS.Grade_One);
      const handler = item.get(Grade_One)!;
      handler.init_Data(grade);
      item.on('end', (event) => stage.touches.fires(item, event) && this.on_Grade_One_Click(event), this);
      // Compares ids, not objects, so a copy of a grade still finds its row.
      if (grade.id === data._Cur_Grade_Data?.id) this._Cur_Grade = handler;
    }
  }

  /** A duel for each question type of the grade. */
  init_PK(): void {
    const { List_PK } = this._view;
    // The rows belong to the previous grade and would otherwise stay above the new ones.
    List_PK.destroyChildren();
    const types = data._Cur_Grade_Data?.question_Type ?? [];
    for (const { id } of types) {
      const item = this.put(List_PK, COMPONENTS.PK_One);
      item.get(PK_One)!.init_Data(KouSuan_Mgr.Instance.get_Question_Data(id));
      // Each row counts with its own height and one gap of 30, so three rows of 150 would make
      // 540. The prefab anchors the list at its top edge, so a longer list grows downwards. The
      // value is set inside the loop because only a finished row tells its height.
      List_PK.height = (item.height + gap) * types.length;
    }
  }

  show_Grade_Name(): void {
    this.set_Label(this._view.lbl_Grade, data._Cur_Grade_Data?.name ?? '');
  }

  private put(list: Node, item: (typeof COMPONENTS)['PK_One']): Node {
    const made = UI_Mgr.Instance.Get_UI(item, bundle);
    list.add(made);
    return made;
  }
}

const [width, height] = gradeSize;
/**
 * Room for six grades, plus the two paddings of 16 that the layout of List_Grade has. A seventh
 * grade needs a larger factor here.
 */
const listHeight = 6 * height + 32;

/** A number of the player's record, with what it counts. */
const record = (name: string, title: string, x: number) =>
  node('', { x }, [
    node('', { y: 30 }, [label(title, 28, { color: inkSoft })]),
    node(name, { y: -18 }, [label('', 56, { color: ink })]),
  ]);

const gradeKey = (state: KeyState) => key(width, 104, 'paper', state);

/**
 * The names in this tree are what the class looks up, so a renamed node needs the same change
 * there. The girl on the right is mirrored by a negative scaleX, so the two figures are turned
 * opposite ways. List_Grade is placed by half its height, which keeps its top edge at 222 however
 * many rows listHeight allows for.
 */
export const mainPrefab = prefab('Scene_Main_KouSuan', () =>
  node('Scene_Main_KouSuan', {}, [
    component(Scene_Main_KouSuan),
    cover('bg', 'park'),
    node('head', {}, [
      component(Pin, { top: 76 }),
      node('title', {}, [label('口算对战', 62, { color: white, cut: tone.sky.deep })]),
      signKey('btn_Back', 'back', {}, { x: 70 - 375 }),
    ]),
    [boy, girl].map((figure, i) =>
      node('', { x: i ? 260 : -260, scaleX: i ? -1.4 : 1.4, scaleY: 1.4 }, [
        component(Pin, { bottom: 64 }),
        component(Figure, { data: figure, auto: 'daiji' }),
      ]),
    ),
    pictureNode('record', plaque(600, 144), { y: 434 }, [
      pictureNode('', emoji('trophy', trophy, 92), { x: -218 }),
      record('lbl_WinCount', '胜场', -60),
      record('lbl_Win_Per', '胜率', 170),
    ]),
    node('List_PK', { y: 200, size: [702, 0], anchor: [0.5, 1] }, [
      component(Layout, { kind: 'column', spacingY: gap }),
    ]),
    sinking('btn_Down', gradeKey, keyBuild(104).lip, { y: 284 }, [
      node('lbl_Grade', { x: -16 }, [label('', 46, { color: ink })]),
      pictureNode('', glyph('down', 44), { x: width / 2 - 52 }),
    ]),
    pictureNode('List_Grade', plaque(width, listHeight, 40), { y: 222 - listHeight / 2 }, [
      component(Layout, { kind: 'column', padding: [0, 16, 0, 16] }),
    ]),
  ]),
);
