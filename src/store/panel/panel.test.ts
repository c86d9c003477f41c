/*
 * Drives the panel with simulated fingers and checks which pages show, which game or window entry
 * is reached, and what follows when a game fails to load. Before each test the stage is reset,
 * bundles with one small named scene per game are added, and Ad_Mgr lays the panel under a new
 * root. The tests then press nodes by their name in panel._view and let stage time run before they
 * look. Results are read from Scene_Mgr, the menu's mock functions and the spies.
 */
import { afterEach, beforeEach, describe, expect, it, type MockInstance, vi } from 'vitest';
import { AnZanTing_Data } from '../../classic/AnZanTing/AnZanTing_Data';
import { Pelimo_Data } from '../../classic/Pelimo/Pelimo_Data';
import { program } from '../../core/app/program';
import { addBundle, audio, component, type Node, node, prefab, ScrollView, stage } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { Scene_Base } from '../base/Scene_Base';
import sounds from '../bundles/audio';
import { My_Data } from '../data/My_Data';
import { Asset_Mgr } from '../mgr/Asset_Mgr';
import { Res_Mgr } from '../mgr/Res_Mgr';
import { Scene_Mgr } from '../mgr/Scene_Mgr';
import { UI_Mgr } from '../mgr/UI_Mgr';
import { Ad_Buttons } from './Ad_Buttons';
import { panelPrefab } from './panelPrefab';

const manager = Ad_Mgr.Instance;
const menu = { onClickBtnStart: vi.fn(), onClickBtnGame1: vi.fn() };
let box: MockInstance;

/**
 * A scene is a bare node whose Scene_Base carries the name, which is what the tests later pass to
 * Scene_Handler to find it.
 */
const scene = (name: string) =>
  prefab(name, () => node(name, {}, [Object.assign(component(Scene_Base), { _sceneName: name })]));
/**
 * The keys are bundle names and the values scene names; beforeEach puts 'prefab/' before each
 * scene to form its path in the bundle.
 */
const games = {
  Pelimo: ['Scene_Game_Pelimo'],
  AnZanTing: ['Scene_Select_Level_AnZanTing'],
  WuGui: ['Scene_Game_WuGui'],
  QieNingMeng: ['Scene_Game_QieNingMeng'],
  FangWuPinTu: ['Scene_Game_FangWuPinTu'],
  KouSuan: ['Scene_Main_KouSuan'],
};

function tap(target: Node): void {
  const { x, y, width, height } = target.worldBox();
  const finger = stage.finger().down(x + width / 2, y + height / 2);
  stage.run(0.1);
  finger.up();
  stage.run(0.1);
}

let panel: Ad_Buttons;
/** Scrolls a tile into view first. */
function press(name: string): void {
  const tile = panel._view[name];
  // Tiles hang below the top of the content, so their y is negative. For btn_WuGui at -1498 this
  // asks for an offset of 1198, which would put its middle 300 below the top of the list.
  if (tile.parent?.name === 'tiles') panel._view.scroll.get(ScrollView)!.scrollTo(-tile.y - 300);
  tap(tile);
  stage.run(0.3);
}

beforeEach(() => {
  stage.reset();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  box = vi.spyOn(manager, 'Show_Box');
  addBundle('audio', sounds);
  Asset_Mgr.Instance.load('audio', () => {});
  for (const [name, scenes] of Object.entries(games))
    addBundle(name, { prefab: Object.fromEntries(scenes.map((one) => [`prefab/${one}`, scene(one)])) });
  manager._Top_Node = node('root', { y: stage.height });
  stage.root.add(manager._Top_Node);
  manager._Ad_Buttons = panelPrefab;
  manager._Game_Main_UI = menu;
  manager.Add_Ad_Buttons();
  stage.step();
  panel = manager._Ad_Buttons_Node!.get(Ad_Buttons)!;
  // Drops the calls recorded while the panel was being laid, so that each test counts from zero;
  // the spies themselves stay in place.
  vi.clearAllMocks();
});
afterEach(() => void vi.restoreAllMocks());

describe('the panel', () => {
  // Each row names the node touched first, the one touched second, whether a classic scene must
  // open, and how often the menu's entry for btn_Game_1 must be called.
  it.each([
    ['btn_WuGui', 'btn_Game_1', true, 0],
    ['btn_Game_1', 'btn_WuGui', false, 1],
    ['btn_Game_1', 'btn_Sums', false, 1],
  ])('of %s and %s held at once opens only the first', (first, second, isClassic, entries) => {
    press('btn_StartGame');
    panel._view.scroll.get(ScrollView)!.scrollTo(-panel._view.btn_WuGui.y - 500);
    stage.run(0.5);
    const fingers = [first, second].map((name, id) => {
      const { x, y } = panel._view[name].worldPlace;
      return stage.finger(id).down(x, y);
    });
    stage.run(0.1);
    // The second finger is lifted first, so the result must depend on which node was touched first
    // and not on which was released first.
    for (const finger of fingers.reverse()) finger.up();
    stage.run(0.5);
    expect([Scene_Mgr.Instance.isOpen, menu.onClickBtnGame1.mock.calls.length]).toEqual([isClassic, entries]);
  });

  it('begins with logo and start key, shows the games, and begins anew when it is laid again', () => {
    const seen = () => ['Logo', 'btn_StartGame', 'Layer_Btn'].map((name) => panel._view[name].active);
    expect(seen()).toEqual([true, true, false]);
    audio.log.length = 0;
    press('btn_StartGame');
    expect([seen(), box.mock.calls.length]).toEqual([[false, false, true], 1]);
    press('btn_Back');
    expect([seen(), audio.log]).toEqual([
      [true, true, false],
      ['Button', 'Button'],
    ]);
    // Leaves the games page open on purpose: the new panel must show the start page again, and a
    // single child under the root proves that the old panel is gone.
    press('btn_StartGame');
    manager.Add_Ad_Buttons();
    stage.step();
    panel = manager._Ad_Buttons_Handler as Ad_Buttons;
    expect([seen(), manager._Top_Node!.children.length]).toEqual([[true, true, false], 1]);
  });

  it.each([
    ['btn_Pelimo_3', 'Pelimo', 'Scene_Game_Pelimo', true],
    ['btn_Mode_2', 'AnZanTing', 'Scene_Select_Level_AnZanTing', true],
    ['btn_WuGui', 'WuGui', 'Scene_Game_WuGui', true],
    ['btn_NingMeng', 'NingMeng', 'Scene_Game_QieNingMeng', true],
    ['btn_WenZi', 'WenZi', 'Scene_Game_QieNingMeng', false],
    ['btn_House', 'FangWuPinTu', 'Scene_Game_FangWuPinTu', false],
    ['btn_Sums', 'KouSuan', 'Scene_Main_KouSuan', false],
  ])('%s opens its game', (button, type, name, asksForBox) => {
    press('btn_StartGame');
    // The start key has already asked for the box once, so the count is cleared to measure the
    // tile alone.
    box.mockClear();
    press(button);
    expect(Scene_Mgr.Instance.Scene_Handler({ _sceneName: name })?.node.valid).toBe(true);
    expect([My_Data.Instance._Select_Game_Type, box.mock.calls.length]).toEqual([type, asksForBox ? 1 : 0]);
    if (type === 'Pelimo') expect(Pelimo_Data.Instance._Select_Level_Index).toBe(3);
    if (type === 'AnZanTing') expect(AnZanTing_Data.Instance._Cur_Mode).toBe(2);
  });

  it('begins anew with the key of a game that does not come, but a page that came so only on the second try', () => {
    // The load reports failure at once, without any waiting.
    vi.spyOn(Res_Mgr.Instance, 'Load_Game').mockImplementation((_folder, done) => done(false));
    const toast = vi.spyOn(UI_Mgr.Instance, 'Show_Toast').mockImplementation(() => {});
    const restart = vi.spyOn(program, 'restartAtKey');
    press('btn_StartGame');
    // While isRestarted is set, the first failure of btn_House must not restart and the second
    // must. With the flag cleared, btn_Sums restarts on its first failure.
    program.isRestarted = true;
    press('btn_House');
    expect(restart).not.toHaveBeenCalled();
    press('btn_House');
    expect(restart.mock.lastCall?.[0]).toBe('btn_House');
    program.isRestarted = false;
    press('btn_Sums');
    expect(restart.mock.lastCall?.[0]).toBe('btn_Sums');
    // Without a new page, each of the three tries ends with a word.
    expect(toast.mock.calls).toEqual(Array(3).fill([expect.stringContaining('加载失败')]));
  });

  it('leads back into the collection, and a scrolling finger opens nothing', () => {
    press('btn_StartGame');
    press('btn_Game_1');
    press('btn_Game_2');
    expect([menu.onClickBtnGame1.mock.calls, menu.onClickBtnStart.mock.calls.length]).toEqual([[[123]], 1]);
    // The finger goes down in the middle of the tile and moves 40 before it lifts, which must
    // count as scrolling and not as a tap.
    const { x, y, width, height } = panel._view.btn_WuGui.worldBox();
    stage
      .finger()
      .down(x + width / 2, y + height / 2)
      .move(x + width / 2, y + height / 2 + 40)
      .up();
    stage.run(0.1);
    expect(Scene_Mgr.Instance.isOpen).toBe(false);
  });
});
