/*
 * Four windows over the house puzzle's board: time for a video, a look at the finished house, and
 * the two results. A click runs through Over_Game, which plays the button sound and hands the
 * button's name to the window's `press`. Closing resumes the game that three of the windows pause
 * in `start`; the two that sell time share their reward through Time_Seller. The prefabs below
 * build the nodes, and their names must match those that the classes read from `_view` and list in
 * `_Arr_Btn_Name`.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { tone, white } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { cat, pig } from '../../art/figures/cast';
import { windowFrame } from '../../art/panels/panels';
import { hasVideos } from '../../art/ui/videos';
import {
  component,
  hearLater,
  label,
  type Node,
  node,
  pictureNode,
  prefab,
  sprite,
  type TouchEvent,
} from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { signKey, titledKey } from '../../store/components/keys';
import { Arrival, resultFrame } from '../../store/components/resultFrame';
import { Pin, veil } from '../../store/components/screen';
import { My_Data } from '../../store/data/My_Data';
import { Res_Data } from '../../store/data/Res_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { FangWuPinTu_Data } from './FangWuPinTu_Data';
import { FangWuPinTu_Mgr } from './FangWuPinTu_Mgr';

const bundle = Res_Data.BUNDLE_NAME.FangWuPinTu;
const data = FangWuPinTu_Data.Instance;
const { Button, Success } = My_Data.Sound;
const { Native_Custom_Result } = AD_TYPE;

/** What opens over the board. */
abstract class Over_Game extends Scene_Base {
  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(Button);
    this.press(name);
  }
  protected abstract press(button: string): void;

  /**
   * Counterpart of the `pause` in `start`; a window taken away without it would leave the game
   * standing. The success window doesn't pause, but passes through here as well.
   */
  override close(): void {
    super.close();
    Game_Mgr.Instance.resume();
  }

  /**
   * Closes the window first, which resumes the game, and then disposes of the board below. Without
   * a handler for the board there is nothing more to do.
   */
  protected leave(): void {
    this.close();
    Scene_Mgr.Instance.Scene_Handler(Scene_Data.SCENE._Game_FangWuPinTu)?.dispose();
  }
  /**
   * The arrow keeps `this`, so that the `ocCallBack` of the window that asked runs, which is where
   * Time_Seller gives the reward.
   */
  protected ask(): void {
    Ad_Mgr.Instance.Show_Ad(AD_TYPE.Video, this, () => this.ocCallBack());
  }
  /**
   * Measures only after the picture is set, because the scale depends on the node's size. A
   * picture of 1000 x 600 gives min(1, 0.5, 0.67) = 0.5 and so stands 500 x 300; a smaller one
   * keeps its size, since 1 is the limit.
   */
  protected show_House(): void {
    const { img_Tips } = this._view;
    this._Set_Img(img_Tips, `tips/${data._Select_Level_Id}`, bundle);
    img_Tips.scale = Math.min(1, house.width / img_Tips.width, house.height / img_Tips.height);
  }
}
/** Room for the picture of a finished house. */
const house = { width: 500, height: 400 } as const;

/** More time for a video. */
abstract class Time_Seller extends Over_Game {
  protected show_Seconds(): void {
    this.set_Label_Param(this._view.lbl_Add_Second, '+{0}秒', data._Add_Time);
  }
  /** The window may be gone by the time that the video ends. */
  override ocCallBack(): void {
    if (!this.node.valid) return;
    FangWuPinTu_Mgr.Instance.add_Game_Time();
    this.close();
  }
}

/**
 * Offered while the game still runs: closing it goes on without more time, the video goes on with
 * it.
 */
export class UI_AddTime_FangWuPinTu extends Time_Seller {
  override _sceneName = 'UI_AddTime_FangWuPinTu';
  override _Arr_Btn_Name = ['btn_AddTime', 'btn_Close'];

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
    Ad_Mgr.Instance.Show_My_Ad(true, 0);
  }
  override start(): void {
    this.node.zIndex = 9999;
    this.show_Seconds();
    Game_Mgr.Instance.pause();
  }
  /**
   * Whatever isn't the video key closes, so a further button in `_Arr_Btn_Name` would close too
   * until it gets its own case.
   */
  protected press(button: string): void {
    if (button === 'btn_AddTime') this.ask();
    else this.close();
  }
}

/** The finished house, to look at. */
export class UI_Tips_FangWuPinTu extends Over_Game {
  override _sceneName = 'UI_Tips_FangWuPinTu';
  override _Arr_Btn_Name = ['btn_OK'];

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_My_Ad(true);
  }
  override start(): void {
    this.node.zIndex = 9999;
    Audio_Mgr.Instance.Play_Effect(Success);
    this.show_House();
    this.init_Btn();
    Game_Mgr.Instance.pause();
  }
  protected press(): void {
    this.close();
  }
}

/**
 * Both ways out resume the game: the video adds time and uncovers the same board, the other key
 * disposes of the board as well.
 */
export class Scene_Failed_FangWuPinTu extends Time_Seller {
  override _sceneName = 'Scene_Failed_FangWuPinTu';
  override _Arr_Btn_Name = ['btn_Main', 'btn_AddTime'];

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_Box();
    Ad_Mgr.Instance.Show_My_Ad(true, Native_Custom_Result, 0);
    this.show_Seconds();
  }
  override start(): void {
    this.node.zIndex = 9999;
    this.init_Btn();
    for (const name of this._Arr_Btn_Name) hearLater(this._view[name]);
    Game_Mgr.Instance.pause();
  }
  protected press(button: string): void {
    if (button === 'btn_AddTime') this.ask();
    else this.leave();
  }
}

export class Scene_Success_FangWuPinTu extends Over_Game {
  override _sceneName = 'Scene_Success_FangWuPinTu';
  override _Arr_Btn_Name = ['btn_Main', 'btn_Continue'];

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_Box();
    Ad_Mgr.Instance.Show_My_Ad(true, Native_Custom_Result, 0);
  }
  /**
   * `show_House` reads `_Select_Level_Id`, so it has to stay ahead of anything that could select
   * another level. The buttons are set up last, after `update_Data` has run.
   */
  override start(): void {
    this.node.zIndex = 9999;
    Audio_Mgr.Instance.Play_Effect(Success);
    this.show_House();
    FangWuPinTu_Mgr.Instance.update_Data();
    this.init_Btn();
  }
  /**
   * Unlike `leave`, going on doesn't dispose of the board here; it asks for the game's scene again
   * once this window is closed.
   */
  protected press(button: string): void {
    if (button === 'btn_Main') {
      this.leave();
      return;
    }
    this.close();
    Scene_Mgr.Instance.Show_Scene(Scene_Data.SCENE._Game_FangWuPinTu, bundle);
  }
}

const [width, height] = [600, 600];
/**
 * `y` is the upper edge of the window, half its height, as positions count from the middle. A
 * height of 600 puts the title at 300 - 62 = 238.
 */
const heading = (title: string, y: number) =>
  node('', { y: y - 62 }, [label(title, 56, { color: white, cut: tone.sky.deep })]);
/**
 * Starts without a picture, which `show_House` sets. `more` takes further components, such as the
 * entrance on the success window.
 */
const picture = (y: number, more: Node['components'] = []) =>
  node('img_Tips', { y }, [sprite(undefined, { fit: true }), ...more]);
/**
 * Without videos the keys that give time carry no icon.
 */
const video = hasVideos ? 'video' : undefined;

const timePrefab = prefab('UI_AddTime_FangWuPinTu', () =>
  node('UI_AddTime_FangWuPinTu', {}, [
    component(UI_AddTime_FangWuPinTu),
    veil(),
    pictureNode('bg', windowFrame(width, height)),
    heading('加时间', height / 2),
    pictureNode('', emoji('more time', alarmClock, 170), { y: 74 }),
    node('lbl_Add_Second', { y: -66 }, [label('', 72, { color: tone.sun.base, cut: tone.sun.deep })]),
    titledKey('btn_AddTime', '领取', { w: 400, h: 124, tone: 'grape', icon: video }, { y: -188 }),
    signKey('btn_Close', 'close', { tone: 'berry' }, { x: width / 2 - 30, y: height / 2 - 20 }),
  ]),
);

/**
 * Taller than the time window, to hold the house. The key is placed from the lower edge: 110 - 390
 * = -280.
 */
const tipHeight = 780;
const tipPrefab = prefab('UI_Tips_FangWuPinTu', () =>
  node('UI_Tips_FangWuPinTu', {}, [
    component(UI_Tips_FangWuPinTu),
    veil(),
    pictureNode('bg', windowFrame(width, tipHeight)),
    heading('拼好的房子', tipHeight / 2),
    picture(22),
    titledKey('btn_OK', '知道了', { w: 360, h: 124 }, { y: 110 - tipHeight / 2 }),
  ]),
);

/**
 * The seconds stand inside the key here, yet under the same node name as in the time window, so
 * that `show_Seconds` fills both.
 */
const failedPrefab = prefab('Scene_Failed_FangWuPinTu', () =>
  node('Scene_Failed_FangWuPinTu', { timeScale: 1 }, [
    component(Scene_Failed_FangWuPinTu),
    resultFrame('时间到', false),
    node('', { y: -196 }, [label('再来一点时间，接着把房子拼完吧！', 32, { color: tone.grape.hi, strong: false })]),
    titledKey(
      'btn_AddTime',
      '继续',
      {
        w: 540,
        h: 156,
        size: 76,
        icon: video,
        tail: [node('lbl_Add_Second', {}, [label('', 44, { color: white, cut: tone.sun.deep })]), 112],
      },
      { y: -330 },
    ),
    titledKey('btn_Main', '返回主页', { w: 400, h: 112, tone: 'paper' }, { y: -494 }),
  ]),
);

/**
 * The picture of the house is handed to the frame as its prize and must keep the name `img_Tips`,
 * by which `show_House` finds it.
 */
const successPrefab = prefab('Scene_Success_FangWuPinTu', () =>
  node('Scene_Success_FangWuPinTu', { timeScale: 1 }, [
    component(Scene_Success_FangWuPinTu),
    resultFrame('拼好啦', true, {
      prize: picture(134, [component(Arrival, { dy: -70, delay: 0.1, seconds: 0.34 })]),
      cast: [
        { figure: cat, x: -226, scale: 1.15 },
        { figure: pig, x: 226, scale: 1.15 },
      ],
    }),
    titledKey('btn_Continue', '下一关', { w: 540, h: 156, size: 80 }, { y: -330 }),
    signKey('btn_Main', 'home', {}, {}, [component(Pin, { top: 76, left: 70 })]),
  ]),
);

export const windowPrefabs = [timePrefab, tipPrefab, failedPrefab, successPrefab];
