import { getQueryString } from '../../core/app/pageAddress';
import { program } from '../../core/app/program';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { ResDef } from '../../core/loading/ResDef';
import { SoundMgr } from '../../core/services/SoundMgr';
import { assign, ease, Label, type Node, stage, type TouchEvent, tween } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { callHost } from '../Ad/callHost';
import { huawei_Ad } from '../Ad/huawei_Ad';
import { Scene_Base } from '../base/Scene_Base';
import { type GAME_TYPE, My_Data } from '../data/My_Data';
import type { Descriptor } from '../data/Scene_Data';
import { Audio_Mgr } from '../mgr/Audio_Mgr';
import { Res_Mgr } from '../mgr/Res_Mgr';
import { Scene_Mgr } from '../mgr/Scene_Mgr';
import { Timer_Mgr } from '../mgr/Timer_Mgr';
import { UI_Mgr } from '../mgr/UI_Mgr';
import { classicGames } from './classicGames';
import { doors } from './doors';
import { type GameTile, panelTiles } from './panelTiles';

/** The menu that the player sees: first the logo and the start key, then the tiles of the games. */
export class Ad_Buttons extends Scene_Base {
  override _sceneName = 'Ad_Buttons';
  override _Arr_Btn_Name = [
    'btn_Pelimo_1',
    'btn_Pelimo_2',
    'btn_Pelimo_3',
    'btn_Pelimo_4',
    'btn_KouSuan',
    'btn_FangWuPinTu',
    'btn_Mode_1',
    'btn_Mode_2',
    'btn_Mode_3',
    'btn_Game_2',
    'btn_Game_1',
    'btn_NingMeng',
    'btn_WuGui',
    'btn_WenZi',
    'btn_StartGame',
  ];
  /** When a button was last pressed, in milliseconds. */
  _Time = 0;
  /** The game that is being fetched; a later tap on any key replaces it. */
  private wanted?: Descriptor;
  private isCovered = false;
  /** The key that was pressed last. */
  private key = '';
  /** Games that could not be fetched once. The panel is made anew each time the menu opens. */
  private static readonly missed = new Set<string>();
  /** The page's address names a key only for the start. */
  private static isAddressRead = false;

  override start(): void {
    Ad_Mgr.Instance._Ad_Buttons_Handler = this;
    this.init_Btn();
    this.init_Ad_Button();
    this.init_Show();
    this.pressAddressed();
    // Measured as the time from the page's address to the first key.
    performance.mark('start panel');
  }

  /** The games' music ends with their scenes. */
  override update(): void {
    const { isOpen } = Scene_Mgr.Instance;
    if (this.isCovered && !isOpen) SoundMgr.playMusic(ResDef.soundRes.music.groundbgm);
    this.isCovered = isOpen;
  }

  init_Show(): void {
    for (const tile of this._view.tiles.children) tile.active = false;
    const { mainLineTitle } = Ad_Mgr.Instance._Game_Main_UI ?? {};
    if (mainLineTitle) this._view.btn_MainLevel.first(Label)!.text = mainLineTitle;
    this.showGames(false);
  }

  override init_Btn(): void {
    UI_Mgr.Instance.Node_Scale(this._view.btn_Pelimo_1, true, 0.3, 1, 0.96);
    super.init_Btn();
    for (const name of this._Arr_Btn_Name) this._view[name]?.on('start', this.hold, this);
  }

  /** Keys of our own, and those of the running store. */
  init_Ad_Button(): void {
    const host = Ad_Mgr.Instance.Host;
    const tiles = panelTiles.filter(({ name }) => !this._Arr_Btn_Name.includes(name));
    const actions: Record<string, (() => void) | undefined> = {
      btn_Back: () => this.showGames(false),
      btn_Set: doors.settings,
      btn_Skin: doors.skins,
      ...Object.fromEntries(tiles.map(({ name }) => [name, () => this.act(name)])),
      yinsi: () => Ad_Mgr.Instance.Show_PrivacyPolicy(),
      gengduo: doors.gameList,
      kefu: host?.openService && (() => callHost(() => host.openService?.())),
      zhuxiao: host?.deleteAccount && (() => huawei_Ad.Instance.Show_Logout()),
      logout: host?.logout && (() => callHost(() => host.logout?.())),
    };
    for (const [name, action] of Object.entries(actions)) {
      const node = this._view[name];
      node.active = action !== undefined;
      if (!action) continue;
      node.on('start', this.hold, this);
      node.on('end', (event) => stage.touches.fires(node, event) && this.press(action), this);
    }
    this.spread(['yinsi', 'kefu', 'gengduo', 'zhuxiao', 'logout']);
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    this.press(() => this.act(name));
  }

  /** Of two keys held at once, the first wins. */
  private hold(event: TouchEvent): void {
    stage.touches.pressKey(event);
  }
  private press(action: () => void): void {
    this.wanted = undefined;
    this._Time = Timer_Mgr.Instance.Now_Time;
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    action();
  }

  /** Goes on where the old page could not. */
  private pressAddressed(): void {
    const name = Ad_Buttons.isAddressRead ? null : getQueryString('key');
    Ad_Buttons.isAddressRead = true;
    if (name === null) return;
    this.showGames(true);
    this.act(name);
  }

  private act(name: string): void {
    this.key = name;
    if (name === 'btn_StartGame') {
      Ad_Mgr.Instance.Show_Box();
      this.showGames(true);
      return;
    }
    const tile = panelTiles.find((one) => one.name === name);
    if (!tile) return;
    if ('opens' in tile) tile.opens();
    else this.play(tile);
  }

  private play({ game, part, asksForBox }: GameTile): void {
    if (asksForBox) Ad_Mgr.Instance.Show_Box();
    if (typeof game === 'string') {
      if (part) classicGames[game].choose?.(part);
      this.open(game);
      return;
    }
    const menu = Ad_Mgr.Instance._Game_Main_UI;
    if (game === GameTypeDef.CoinCompose) menu?.onClickBtnStart();
    else menu?.onClickBtnGame1(game);
  }

  private showGames(shown: boolean): void {
    const { Layer, Layer_Btn, Logo, btn_StartGame, scroll } = this._view;
    Layer_Btn.active = shown;
    for (const node of [Layer, Logo, btn_StartGame]) node.active = !shown;
    if (!shown) return;
    this.schedule(this.showRow, 0);
    assign(scroll, { scale: 0.92, opacity: 0 });
    tween(scroll).to(0.16, { opacity: 255 }).start();
    tween(scroll).to(0.28, { scale: 1 }, ease.backOut).start();
  }

  /** Tiles are painted when they first show; all at once would hold up the screen. */
  private readonly showRow = () => {
    const next = this._view.tiles.children.filter(({ active }) => !active).slice(0, 3);
    for (const tile of next) tile.active = true;
    if (!next.length) this.unschedule(this.showRow);
  };

  /** Fetches a classic game if need be, then shows its first scene. */
  private open(type: GAME_TYPE): void {
    const { folder, first, bundle } = classicGames[type];
    const scene = first();
    this.wanted = scene;
    const { key } = this;
    const isWanted = () => this.wanted === scene && this.node.valid && this.node.activeInTree;
    let asked = false;
    Res_Mgr.Instance.Load_Game(folder, (loaded) => {
      asked = true;
      if (!isWanted()) return;
      if (!loaded) {
        const giveUp = () => isWanted() && UI_Mgr.Instance.Show_Toast('加载失败，请检查网络后再试');
        const mayHelp = !program.isRestarted || Ad_Buttons.missed.has(folder);
        if (mayHelp) program.restartAtKey(key, isWanted, () => stage.answer(giveUp));
        else giveUp();
        Ad_Buttons.missed.add(folder);
        return;
      }
      this.wanted = undefined;
      // Only now: the windows of a game that runs already go by it.
      My_Data.Instance._Select_Game_Type = type;
      Scene_Mgr.Instance.Show_Scene(scene, bundle);
    });
    this.scheduleOnce(() => {
      if (!asked) UI_Mgr.Instance.Show_Toast('加载中...');
    }, 0.5);
  }

  /** Centres those of a row that are there. */
  private spread(names: readonly string[]): void {
    const row = names.map((name): Node => this._view[name]).filter(({ active }) => active);
    for (const [i, node] of row.entries()) node.x = 144 * (i - (row.length - 1) / 2);
  }
}
