/*
 * Runs the win and loss screens of a duel and lays out their nodes. A shared base class does the
 * counting, the coin label and the buttons; the subclasses supply the sound and, for a win, the
 * extra reward before handing on to the base. Totals live in the KouSuan_Data singleton, and
 * KouSuan_Mgr is called after they change. The prefabs at the end tie each class to a node tree,
 * and the node names there must match those that the class looks up in _view and lists as buttons.
 */
import { glyph } from '../../art/drawing/glyphs';
import { ink, inkSoft } from '../../art/drawing/palette';
import { counter, plaque } from '../../art/panels/panels';
import { hasVideos } from '../../art/ui/videos';
import { component, hearLater, label, node, pictureNode, prefab, type TouchEvent } from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { signKey, titledKey } from '../../store/components/keys';
import { resultFrame } from '../../store/components/resultFrame';
import { Pin } from '../../store/components/screen';
import { Event_Data } from '../../store/data/Event_Data';
import { My_Data } from '../../store/data/My_Data';
import { Res_Data } from '../../store/data/Res_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Event_Mgr } from '../../store/mgr/Event_Mgr';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { KouSuan_Data } from './KouSuan_Data';
import { KouSuan_Mgr } from './KouSuan_Mgr';

const bundle = Res_Data.BUNDLE_NAME.KouSuan;
const data = KouSuan_Data.Instance;
const prize = 50;
const videoPrize = 100;

/** Counts a finished duel, and offers coins, another duel or the way back. */
abstract class Result_KouSuan extends Scene_Base {
  override _Arr_Btn_Name = ['btn_Back', 'btn_Coin', 'btn_Play'];
  /**
   * Effect that start plays; being abstract, it forces each result screen to name its own.
   */
  protected abstract readonly sound: string;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
    // update_Coin runs on this event as well as once from init_Data, so the number can change
    // while the screen stays open.
    Event_Mgr.on(Event_Data.TYPE.Coin, this.update_Coin, this);
    Ad_Mgr.Instance.Show_My_Ad(true, AD_TYPE.Native_Custom_Result, 0);
    Ad_Mgr.Instance.Show_Box();
  }
  override start(): void {
    Audio_Mgr.Instance.Play_Effect(this.sound, bundle);
    this.node.zIndex = 999;
    // They come up where answers were typed.
    for (const name of ['btn_Coin', 'btn_Play']) hearLater(this._view[name]);
    this.init_Data();
  }
  override onDestroy(): void {
    Game_Mgr.Instance.resume();
  }

  init_Data(): void {
    // Counts wins and losses alike. start calls this method once per screen; a second call would
    // count the same duel again.
    data.My_Game_Data.PK_Count++;
    KouSuan_Mgr.Instance.update_My_Game_Data();
    this._Set_Img(this._view.head_Icon_Other, `head_Icon/success/${data._Other_Player_Data.id}`);
    this.update_Coin();
  }
  update_Coin(): void {
    this.set_Label(this._view.lbl_Coin, data.Coin);
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Instance.Sound.Button);
    // The click itself pays nothing: the coins are added in ocCallBack, which is handed to the ad
    // manager as a callback.
    if (name === 'btn_Coin') Ad_Mgr.Instance.Show_Ad(AD_TYPE.Video, this, () => this.ocCallBack());
    else {
      const { _Game_KouSuan, _Main_KouSuan } = Scene_Data.SCENE;
      // Anything but btn_Play ends up here as the way back, so a new button in _Arr_Btn_Name needs
      // its own branch.
      Scene_Mgr.Instance.Show_Scene(name === 'btn_Play' ? _Game_KouSuan : _Main_KouSuan, bundle);
    }
  }
  override ocCallBack(): void {
    data.Coin += videoPrize;
    // Comes after the addition so that the manager works with the new total.
    KouSuan_Mgr.Instance.update_My_Game_Data();
  }
}

export class Scene_Success_KouSuan extends Result_KouSuan {
  override _sceneName = 'Scene_Success_KouSuan';
  protected readonly sound = KouSuan_Data.Sound.Success;

  override init_Data(): void {
    data.My_Game_Data.Win_Count++;
    data.Coin += prize;
    // The win and the prize go in first, because the base method calls the manager and writes the
    // coin label. With 200 coins before the duel, the label starts at 200 + 50 = 250.
    super.init_Data();
    this.set_Label_Param(this._view.lbl_Answer_Time, '答对10题  用时{0}秒', data._My_Answer_Time);
  }
}

export class Scene_Failed_KouSuan extends Result_KouSuan {
  override _sceneName = 'Scene_Failed_KouSuan';
  protected readonly sound = KouSuan_Data.Sound.Failed;
}

/** The opponent beside what is told of the duel. */
const report = (title: string, name = '', line = '') =>
  pictureNode('report', plaque(620, 132, 40), { y: -222 }, [
    node('head_Icon_Other', { size: [100, 100], x: -238 }),
    node('', { x: 56, y: 26 }, [label(title, 38, { color: ink })]),
    node(name, { x: 56, y: -26 }, [label(line, 32, { color: inkSoft })]),
  ]);

/**
 * Both outcomes share this layout and differ only in the heading and the story. The coin button
 * takes its text from videoPrize, the same constant that ocCallBack pays out, so the two cannot
 * drift apart.
 */
const frame = (won: boolean, story: ReturnType<typeof report>) => [
  resultFrame(won ? '你赢啦' : '惜败', won),
  story,
  titledKey(
    'btn_Coin',
    `口算币 +${videoPrize}`,
    { w: 460, h: 116, tone: 'grape', icon: hasVideos ? 'video' : 'coin', size: 48 },
    { y: -368 },
  ),
  titledKey('btn_Play', '再来一局', { w: 540, h: 156, size: 80 }, { y: -524 }),
  signKey('btn_Back', 'home', {}, {}, [component(Pin, { top: 76, left: 70 })]),
  pictureNode('coins', counter(220), {}, [
    component(Pin, { top: 72, right: 134 }),
    pictureNode('', glyph('coin', 56), { x: -78 }),
    node('lbl_Coin', { x: 22 }, [label('0', 40, { color: ink })]),
  ]),
];

/**
 * A win names its second line lbl_Answer_Time and leaves it empty for init_Data to fill; a loss
 * has fixed text there and needs no name.
 */
export const resultPrefabs = [
  prefab('Scene_Success_KouSuan', () =>
    node('Scene_Success_KouSuan', { timeScale: 1 }, [
      component(Scene_Success_KouSuan),
      frame(true, report('赢了这位对手！', 'lbl_Answer_Time')),
    ]),
  ),
  prefab('Scene_Failed_KouSuan', () =>
    node('Scene_Failed_KouSuan', { timeScale: 1 }, [
      component(Scene_Failed_KouSuan),
      frame(false, report('对手快了一步', '', '再来一局，一定能追上！')),
    ]),
  ),
];
