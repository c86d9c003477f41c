/*
 * Covers the duel with a staged search for an opponent and then clears the view. It is a chain of
 * timed steps: faces change for 3 s, the opponent stands revealed for 2 s, the VS burst grows, the
 * two halves slide apart, and the scene disposes of itself. The opponent is read from
 * KouSuan_Data, not chosen here. The last step starts the countdown of the duel below, which waits
 * for that call.
 */
import { tone, white } from '../../art/drawing/palette';
import { component, ease, label, node, pictureNode, prefab, Sprite, tween } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { cover } from '../../store/components/screen';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { duelHalf, portrait, versus } from './art';
import { KouSuan_Data } from './KouSuan_Data';
import type { Scene_Game_KouSuan } from './Scene_Game_KouSuan';

/** Across the portraits. */
export const faceSize = 260;

/** Finds an opponent, then opens the view on the duel like a curtain. */
export class Scene_Matching_KouSuan extends Scene_Base {
  override _sceneName = 'Scene_Matching_KouSuan';
  /**
   * The id of the portrait shown last; 0 until the first change.
   */
  private face = 0;

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_My_Ad();
  }
  override start(): void {
    this._view.Player_Name_2.active = false;
    this._view.Layer_Center.active = false;
    this.schedule(this.search, 0.14);
    this.scheduleOnce(this.find, 3);
  }

  /** One face after the other passes by. */
  private readonly search = () => {
    // Runs 1, 2, 3, 4 and then 1 again; 0 never comes up because that portrait is the player's.
    this.face = (this.face % 4) + 1;
    this._view.face.get(Sprite)!.picture = portrait(this.face, faceSize);
  };

  private readonly find = () => {
    const { Matching, Player_Name_2, head_Icon_Other } = this._view;
    // search repeats until it is removed, and would go on changing a face that is hidden from here
    // on.
    this.unschedule(this.search);
    Matching.active = false;
    Player_Name_2.active = true;
    this._Set_Img(head_Icon_Other, `head_Icon/matching/${KouSuan_Data.Instance._Other_Player_Data.id}`);
    tween(head_Icon_Other).set({ scale: 0.7 }).to(0.26, { scale: 1 }, ease.backOut).start();
    this.scheduleOnce(this.meet, 2);
  };

  /**
   * The burst grows for 1 s and rests for 0.2 s. Then it fades for 1.5 s while the halves need
   * only 1 s to leave, so they are gone before end runs, 2.9 s after the start.
   */
  private readonly meet = () => {
    const { Layer_Center } = this._view;
    Layer_Center.active = true;
    Layer_Center.scale = 0.1;
    tween(Layer_Center)
      .to(1, { scale: 1 }, ease.backOut)
      .delay(0.2)
      .call(() => this.part())
      .to(1.5, { scale: 1.5, opacity: 0 })
      .delay(0.2)
      .call(() => this.end())
      .start();
  };

  /**
   * Portraits and names are children of the halves, so moving two nodes takes everything along.
   * Each half reaches 90 across the middle at one side; a shift of 1500 leaves its nearest edge
   * 1410 away.
   */
  private part(): void {
    const { blue_Bg, red_Bg } = this._view;
    tween(blue_Bg).to(1, { x: 0, y: 1500 }, ease.quadIn).start();
    tween(red_Bg).to(1, { x: 0, y: -1500 }, ease.quadIn).start();
  }

  private end(): void {
    // The duel may not be found; then this scene just closes and no countdown starts.
    const duel = Scene_Mgr.Instance.Scene_Handler<Scene_Game_KouSuan>(Scene_Data.SCENE._Game_KouSuan);
    this.dispose();
    duel?.show_Ready_Go();
  }
}

/** What a half shows lies this far from the screen's middle. */
const away = 300;
/**
 * The outline takes the deep shade of the same tone as the half that the name stands on.
 */
const named = (name: string, title: string, colour: 'sky' | 'berry', y: number) =>
  node(name, { y }, [label(title, 60, { color: white, cut: tone[colour].deep })]);

/**
 * Matching and Player_Name_2 share one place below the opponent's face, and the scene shows them
 * one after the other. The size of head_Icon_Other is fixed here because its picture arrives only
 * in find.
 */
export const matchingPrefab = prefab('Scene_Matching_KouSuan', () =>
  node('Scene_Matching_KouSuan', {}, [
    component(Scene_Matching_KouSuan),
    // Nobody answers before the race begins.
    cover('ground'),
    node('red_Bg', {}, [
      pictureNode('', duelHalf(false), { y: -500 }),
      node('head_Icon_Other', { size: [faceSize, faceSize], y: -away }),
      named('Player_Name_2', '小小神算子', 'berry', -away - 174),
      node('Matching', { y: -away }, [
        pictureNode('face', portrait(1, faceSize), { opacity: 170 }),
        named('lbl_Matching', '正在寻找对手……', 'berry', -174),
      ]),
    ]),
    node('blue_Bg', {}, [
      pictureNode('', duelHalf(true), { y: 500 }),
      pictureNode('head_Icon_My', portrait(0, faceSize), { y: away + 40 }),
      named('Player_Name_1', '我', 'sky', away - 134),
    ]),
    node('Layer_Center', {}, [
      pictureNode('', versus()),
      node('', {}, [label('VS', 104, { color: white, cut: tone.sun.deep })]),
    ]),
  ]),
);
