/*
 * Lists the levels of the chosen mode in a scrolling grid and opens the game for the one that is
 * tapped. start() loads the progress before it makes the keys, since each key reads it while being
 * filled. As long as the scene is enabled, device.onReturn loads the progress again and repaints
 * the same keys. The choice reaches the game scene through _Select_Level in AnZanTing_Data, not as
 * an argument.
 */
import { tone, white } from '../../art/drawing/palette';
import { windowFrame } from '../../art/panels/panels';
import {
  component,
  device,
  Layout,
  label,
  node,
  pictureNode,
  prefab,
  ScrollView,
  stage,
  type TouchEvent,
  tween,
} from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { signKey } from '../../store/components/keys';
import { cover, Pin, Reach } from '../../store/components/screen';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { AnZanTing_Data } from './AnZanTing_Data';
import { AnZanTing_Level_One, levelSize } from './AnZanTing_Level_One';
import { AnZanTing_Mgr } from './AnZanTing_Mgr';

const titles = ['入门', '进阶', '高手'];

/** The levels of the chosen mode. */
export class Scene_Select_Level_AnZanTing extends Scene_Base {
  override _sceneName = 'Scene_Select_Level_AnZanTing';
  override _Arr_Btn_Name = ['btn_Back'];
  private readonly data = AnZanTing_Data.Instance;
  /** The player may have won levels in another page. */
  private readonly catch_Up = () => {
    // Loads first, as show_Progress paints from what this leaves in AnZanTing_Data.
    AnZanTing_Mgr.Instance.init_Data();
    this.show_Progress();
  };

  /**
   * The callback is a field and not a new function here, so that onDisable can take out the very
   * one that was added.
   */
  override onEnable(): void {
    device.onReturn.add(this.catch_Up);
  }
  override onDisable(): void {
    device.onReturn.delete(this.catch_Up);
  }

  override start(): void {
    AnZanTing_Mgr.Instance.init_Data();
    Ad_Mgr.Instance.Show_My_Ad();
    this.init_Btn();
    // Modes count from 1 and titles from 0: mode 2 takes the title at index 1.
    this.set_Label(this._view.lbl_Title, `暂停·${titles[this.data._Cur_Mode - 1]}`);
    const { AnZanTing_Level_One: One } = Scene_Data.COMPONENTS;
    for (let level = 1; level <= this.data._Max_Level; level++) {
      const made = UI_Mgr.Instance.Get_UI(One);
      this._view.content.add(made);
      UI_Mgr.Instance.Get_UI_Handler<AnZanTing_Level_One>(made, One)!.init_Data(level);
      // The end of a touch is not enough by itself: stage.touches.fires has to agree before the
      // level counts as clicked.
      made.on('end', (event) => stage.touches.fires(made, event) && this.on_Level_Click(event), this);
    }
  }

  /** After a win, for who comes back to this page. */
  show_Progress(): void {
    // Each key still knows its number, so it is filled anew in place and the list keeps its nodes.
    for (const { components } of this._view.content.children)
      for (const one of components) if (one instanceof AnZanTing_Level_One) one.init_Data(one._Level_Id);
  }

  /**
   * The back key is the one name in _Arr_Btn_Name, so the name needs no check.
   */
  override on_Btn_Click(_event: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    this.dispose();
  }

  on_Level_Click({ currentTarget }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    const one = currentTarget.get(AnZanTing_Level_One)!;
    // Set before the scene is shown, because the game scene reads the level as soon as it is
    // created.
    this.data._Select_Level = one._Level_Id;
    // Asked at the tap and not when the key was made, so progress loaded since then counts. A
    // locked level answers with a toast and a shake, and the game stays closed.
    if (one.Is_Lock) {
      UI_Mgr.Instance.Show_Toast('请先通过前面关卡~');
      tween(currentTarget).to(0.05, { angle: 4 }).to(0.1, { angle: -4 }).to(0.05, { angle: 0 }).start();
      return;
    }
    Scene_Mgr.Instance.Show_Scene(AnZanTing_Mgr.Instance.game_Scene);
  }
}

const head = 140;
const gap = 22;
const width = 3 * levelSize.width + 2 * gap;
/**
 * 15 levels make 5 rows. Each takes 172 + 22, and the last needs no gap below it: 5 * 194 - 22 =
 * 948.
 */
const rows = Math.ceil(AnZanTing_Data.Instance._Max_Level / 3);
const height = rows * (levelSize.height + gap) - gap;

export const selectPrefab = prefab('Scene_Select_Level_AnZanTing', () => {
  // In the middle of a high screen.
  const above = Math.max(30, (stage.height - head - height) / 2 - 20);
  // The height includes the paddings. On a stage 1334 high, above is (1334 - 140 - 948) / 2 - 20 =
  // 103, and the content 103 + 948 + 30 = 1081 high.
  const content = node('content', { size: [width, above + height + 30], anchor: [0.5, 1] }, [
    component(Layout, { kind: 'grid', spacingX: gap, spacingY: gap, padding: [0, above, 0, 30] }),
  ]);
  // The sheet lies outside the scroll node, so it stays put while the keys move. It starts 38
  // above the first row and is 76 higher than the grid, which leaves 38 at either end unless the
  // stage's height caps it; 726 against 650 leaves the same at the sides.
  return node('Scene_Select_Level_AnZanTing', {}, [
    component(Scene_Select_Level_AnZanTing),
    cover('mask'),
    cover('bg', 'park'),
    node('title', {}, [
      component(Pin, { top: 76 }),
      node('lbl_Title', {}, [label('', 62, { color: white, cut: tone.sky.deep })]),
      signKey('btn_Back', 'back', {}, { x: 70 - 375 }),
    ]),
    pictureNode(
      'sheet',
      windowFrame(726, Math.min(height + 76, stage.height), { paperTop: 14 }),
      { anchor: [0.5, 1] },
      [component(Pin, { top: head + above - 38 })],
    ),
    node('scroll', { size: [750, 1334 - head], anchor: [0.5, 1] }, [
      component(Pin, { top: head }),
      component(Reach, { from: head }),
      component(ScrollView, { content }),
      content,
    ]),
  ]);
});
