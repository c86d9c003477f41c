/*
 * Shows how an attempt ended, with one scene for a miss and one for a success. Both read the
 * result that the game scene has left in AnZanTing_Data, so it must be there before either opens.
 * The shared base class fills in the percentage and handles the buttons, and each subclass decides
 * where going on leads. The prefabs below read the same result for their sizes and wording, and
 * their node names are what the scenes look up in _view.
 */
import star from '~icons/fluent-emoji-flat/star?raw';
import { tone } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { cat, pig } from '../../art/figures/cast';
import { rays } from '../../art/figures/effects';
import { plaque } from '../../art/panels/panels';
import { assign, component, Figure, node, pictureNode, prefab, sprite, type TouchEvent } from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { Arrival, resultFrame, titleRibbon } from '../../store/components/resultFrame';
import { resultKeys, valueLine } from '../../store/components/resultParts';
import { cover } from '../../store/components/screen';
import { My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { AnZanTing_Data } from './AnZanTing_Data';
import { AnZanTing_Mgr } from './AnZanTing_Mgr';
import type { Scene_Game_AnZanTing } from './Scene_Game_AnZanTing';
import type { Scene_Select_Level_AnZanTing } from './Scene_Select_Level_AnZanTing';

const titleY = 454;
const data = AnZanTing_Data.Instance;
/**
 * The bound itself is not enough: 90 is an ordinary success, 91 a perfect one.
 */
const isPerfect = () => data._Game_Result_Info.Per_Chao_Guo > 90;

/** What both results of an attempt do. */
abstract class Result_AnZanTing extends Scene_Base {
  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_Box();
    Ad_Mgr.Instance.Show_My_Ad(true, AD_TYPE.Native_Custom_Result, 0);
  }
  override start(): void {
    this.node.zIndex = 999;
    this.set_Label_Param(this._view.lbl_Per, '{0}%', data._Game_Result_Info.Per_Chao_Guo);
    this.init_Btn();
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    // Any button but btn_Main goes on, so btn_ReStart and btn_Continue need no case of their own.
    if (name !== 'btn_Main') {
      this.go_On();
      return;
    }
    this.dispose();
    // The game scene lies under the result and has to be closed as well; if it is not open,
    // nothing happens.
    Scene_Mgr.Instance.Scene_Handler(AnZanTing_Mgr.Instance.game_Scene)?.dispose();
  }
  protected abstract go_On(): void;
}

export class Scene_Failed_AnZanTing extends Result_AnZanTing {
  override _sceneName = 'Scene_Failed_AnZanTing';
  override _Arr_Btn_Name = ['btn_Main', 'btn_ReStart'];

  /** Closes this scene too. */
  protected go_On(): void {
    Scene_Mgr.Instance.Show_Scene(AnZanTing_Mgr.Instance.game_Scene);
  }
}

export class Scene_Success_AnZanTing extends Result_AnZanTing {
  override _sceneName = 'Scene_Success_AnZanTing';
  override _Arr_Btn_Name = ['btn_Main', 'btn_Continue'];
  /** A perfect stop. */
  _Is_WanMei = false;

  override start(): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Success);
    this._Is_WanMei = isPerfect();
    // Mode and level are taken before update_Data() runs, so the picture belongs to the attempt
    // that has just ended. In mode 1 level 3 shows "3", in the other modes "3.2", the whole
    // picture.
    const { _Cur_Mode: mode, _Select_Level: level } = data;
    this._Set_Img(this._view.img_Tar, `AnZanTing/Mode_${mode}/${level}${mode === 1 ? '' : '.2'}`);
    AnZanTing_Mgr.Instance.update_Data();
    super.start();
    this.init_Layout();
    Scene_Mgr.Instance.Scene_Handler<Scene_Select_Level_AnZanTing>(
      Scene_Data.SCENE._Select_Level_AnZanTing,
    )?.show_Progress();
  }

  private init_Layout(): void {
    const { WanMei, title_Success, lbl_Tips } = this._view;
    WanMei.active = this._Is_WanMei;
    title_Success.active = !this._Is_WanMei;
    // The label sits in Layer_Lbl at y 92, so -306 puts it at 92 - 306 = -214, below the picture
    // of a perfect stop and as high as on the failed screen. Otherwise it stays at 92.
    assign(lbl_Tips, { x: 0, y: this._Is_WanMei ? -306 : 0 });
  }

  protected go_On(): void {
    this.dispose();
    Scene_Mgr.Instance.Show_Scene(Scene_Data.SCENE._Select_Level_AnZanTing);
  }
}

/**
 * The 0 is only there until start() writes the percentage into lbl_Per.
 */
const share = (before: string) => valueLine('', [before, '玩家'], { name: 'lbl_Per', text: '0' });

const missed = { early: '早了一点', late: '晚了一点' } as const;
/**
 * A slide sets `miss` only if the picture still overlapped its target. Without it, or without an
 * open game scene, the general wording is used. The game scene must therefore still be open when
 * the failed prefab is built.
 */
const verdict = () => {
  const { miss } = Scene_Mgr.Instance.Scene_Handler<Scene_Game_AnZanTing>(AnZanTing_Mgr.Instance.game_Scene) ?? {};
  return miss ? missed[miss] : '没停准';
};

const failedPrefab = prefab('Scene_Failed_AnZanTing', () =>
  node('Scene_Failed_AnZanTing', {}, [
    component(Scene_Failed_AnZanTing),
    cover('mask'),
    resultFrame([node('title_Failed', {}, [titleRibbon(verdict(), false, { y: titleY })])], false),
    pictureNode('lbl_Tips', plaque(560, 104, 44), { y: -214 }, [share('仅超过')]),
    resultKeys(['btn_ReStart', '再来一次'], ['btn_Main', '返回选关']),
  ]),
);

/** Over the ribbon of a perfect stop. */
const stars = [
  [-128, 80, 84],
  [0, 104, 116],
  [128, 80, 84],
] as const;

const successPrefab = prefab('Scene_Success_AnZanTing', () => {
  // A perfect stop puts the picture on the stand; otherwise the stand makes room for what is told.
  const perfect = isPerfect();
  const size = data._Cur_Mode === 2 ? 0.78 : 1;
  // In mode 2 a perfect stop gives 0.78 * 370 = 288.6 and another success 0.78 * 290 = 226.2.
  const side = size * (perfect ? 370 : 290);
  // Both titles are built, title_Success and WanMei; init_Layout() then leaves just one of them
  // active. The stars of WanMei arrive one after another, after 0.2, 0.3 and 0.4.
  return node('Scene_Success_AnZanTing', {}, [
    component(Scene_Success_AnZanTing),
    cover('mask'),
    resultFrame([], true, {
      standY: perfect ? -94 : -270,
      cast: [
        { figure: cat, x: perfect ? -198 : -110, scale: perfect ? 1.2 : 1.7 },
        { figure: pig, x: perfect ? 198 : 110, scale: perfect ? 1.2 : 1.7 },
      ],
      prize: node('prize', { y: perfect ? 62 : 258 }, [
        node('ani_Guang', {}, [component(Figure, { data: rays(tone.grape.hi, 460), auto: 'animation' })]),
        node('img_Tar', { size: [side, side] }, [sprite(undefined)]),
      ]),
    }),
    node('title_Success', {}, [titleRibbon('停住啦', true, { y: titleY })]),
    node('WanMei', {}, [
      stars.map(([x, y, size], i) =>
        pictureNode('', emoji('perfect stop', star, size), { x, y: titleY + y, angle: -x / 8 }, [
          component(Arrival, { dy: -60, delay: 0.2 + 0.1 * i }),
        ]),
      ),
      titleRibbon('完美暂停', true, { y: titleY }),
    ]),
    node('Layer_Lbl', { y: 92 }, [pictureNode('lbl_Tips', plaque(560, 104, 44), {}, [share('超过')])]),
    resultKeys(['btn_Continue', '选下一关'], ['btn_Main', '返回选关']),
  ]);
});

export const resultPrefabs = [failedPrefab, successPrefab];
