/*
 * Shows how many turtles a game has brought in, and lets that many fall into a box. The number
 * comes from the shared game data and is only read here: the digits, the falling turtles, the mood
 * of the frame and the next aim all derive from it. Each turtle starts on a timer of its own,
 * flies over the scene and becomes a child of the box when it lands. A touch on the covering mask
 * closes the screen and opens a new game.
 */
import { tone, white } from '../../art/drawing/palette';
import { cat, pig } from '../../art/figures/cast';
import { bin } from '../../art/things/containers';
import { assign, component, ease, Layout, label, node, pictureNode, prefab, sprite, tween } from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { resultFrame } from '../../store/components/resultFrame';
import { cover } from '../../store/components/screen';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { Math_Util } from '../../store/utils/Math_Util';
import { WuGui_Data } from './WuGui_Data';
import type { WuGui_One } from './WuGui_One';

const { Create_Random } = Math_Util;
const data = WuGui_Data.Instance;

/** Counts the turtles of a finished game into a box. A touch begins the next one. */
export class Scene_Game_End_WuGui extends Scene_Base {
  override _sceneName = 'Scene_Game_End_WuGui';
  override _Arr_Btn_Name = ['mask'];

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_Box();
  }

  override start(): void {
    this.node.zIndex = 999;
    // A tap that was still meant for the table must not skip the count.
    this.scheduleOnce(() => this.init_Btn(), 0.5);
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Success);
    this.show_Count(data._ShouJi_WuGui_Count);
    // Each call sets its own delay, so the loop ends at once while the turtles follow 0.05 s
    // apart. With 40 of them the last starts after 1.95 s and lands 0.3 s later.
    for (let n = 0; n < data._ShouJi_WuGui_Count; n++) this.drop(n);
    UI_Mgr.Instance.Node_Scale(this._view.lbl_Next, true, 0.5, 1, 1.06);
    Ad_Mgr.Instance.Show_My_Ad(true, AD_TYPE.Native_Custom_Result);
  }

  override on_Btn_Click(): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    this.dispose();
    Scene_Mgr.Instance.Show_Scene(Scene_Data.SCENE._Game_WuGui);
  }

  /**
   * Splits the count into hundreds, tens and units: 105 gives 1, 0, 5. There are three places, so
   * this holds up to 999.
   */
  private show_Count(count: number): void {
    const { img_Bai, img_Shi, img_Ge } = this._view;
    const digits = [Math.floor(count / 100), Math.floor((count % 100) / 10), count % 10];
    for (const [i, place] of [img_Bai, img_Shi, img_Ge].entries()) {
      this._Set_Img(place, `WuGui/num/${digits[i]}`);
      // Hides leading zeros only. A place shows if it or one before it is above 0, so 105 keeps
      // its middle 0 and 7 shows a single digit. The units always show, which leaves one 0 for an
      // empty result.
      place.active = i === 2 || digits.slice(0, i + 1).some((digit) => digit > 0);
    }
  }

  /**
   * Sends one turtle from above into the box. Its kind is drawn anew, so only the number of
   * turtles matches the game, not their colours.
   */
  private drop(n: number): void {
    const { WuGui_One: kind } = Scene_Data.COMPONENTS;
    const { Mask_Box } = this._view;
    const made = UI_Mgr.Instance.Get_UI(kind);
    assign(made, { name: `WuGui_${n + 1}`, x: Create_Random(-200, 200), y: Create_Random(570, 650) });
    this.node.add(made);
    const one = UI_Mgr.Instance.Get_UI_Handler<WuGui_One>(made, kind)!;
    one.init_Data(Create_Random(1, data._Max_WuGui_Id + 1));
    one.is_Show_In_Game(true);
    const [w, h] = [Mask_Box.width / 2, Mask_Box.height / 2];
    // The range is shifted 50 to the left because `Mask_Box` itself stands 50 to the right. With
    // its width of 290 the goals run from -195 to 95 inside it, which is -145 to 145 around the
    // middle of the whole box.
    const goal = Mask_Box.toWorld({ x: Create_Random(-w - 50, w - 50), y: Create_Random(-h, h) });
    this.scheduleOnce(() => {
      made.zIndex = 99;
      tween(made)
        .to(0.3, { ...this.node.toLocal(goal), scale: 0.8 }, ease.quadIn)
        .call(() => {
          // Until it lands the turtle belongs to the scene, whose coordinates the flight uses.
          // Inside `Mask_Box` it sits between the back and the front of the bin, and the high
          // `zIndex` of the flight is no longer wanted.
          made.moveTo(Mask_Box, 'pose');
          made.zIndex = 0;
          // Only every second turtle is heard, since they land 0.05 s apart: ten turtles make five
          // sounds.
          if (n % 2 === 0) Audio_Mgr.Instance.Play_Effect(`WuGui/${WuGui_Data.Sound.PaiFa}`);
        })
        .start();
    }, 0.05 * n);
  }
}

/**
 * The width of the front. The back is 16 narrower, 8 at each side.
 */
const width = 430;
/**
 * Has no picture until `show_Count()` sets one.
 */
const digitNode = (name: string) => node(name, {}, [sprite(undefined, { fit: true })]);

/** Stands on the stand. Turtles fall a little to the left of where they are sent. */
const box = () =>
  node('', { y: 20 }, [
    pictureNode('', bin(width - 16, 190, 'back'), { y: 40 }),
    node('Mask_Box', { x: 50, y: 56, size: [290, 120] }),
    pictureNode('', bin(width, 110), { y: -54 }),
  ]);

/** The next round number. */
const nextAim = () => `下次能收满 ${10 * Math.floor(data._ShouJi_WuGui_Count / 10) + 10} 只吗？`;

/**
 * The frame counts as won from the first turtle on. The aim is the next multiple of ten above the
 * count: 37 gives 40, and 40 gives 50, so a round number still gets a higher aim.
 */
export const endPrefab = prefab('Scene_Game_End_WuGui', () =>
  node('Scene_Game_End_WuGui', {}, [
    component(Scene_Game_End_WuGui),
    resultFrame('最终获得', data._ShouJi_WuGui_Count > 0, {
      prize: box(),
      cast: [
        { figure: cat, x: -254, scale: 1.15 },
        { figure: pig, x: 254, scale: 1.15 },
      ],
    }),
    node('count', { y: 296 }, [
      component(Layout, { sizesNode: true }),
      digitNode('img_Bai'),
      digitNode('img_Shi'),
      digitNode('img_Ge'),
    ]),
    node('lbl_Aim', { y: -232 }, [label(nextAim(), 40, { color: tone.sun.hi })]),
    node('lbl_Next', { y: -320 }, [label('点击空白处继续', 46, { color: white })]),
    cover('mask'),
  ]),
);
