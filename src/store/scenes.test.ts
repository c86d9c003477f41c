/*
 * Checks the scenes, windows and assets of the store with the real managers on a stage whose time
 * the tests move themselves. The setup fills the bundles, among them one named Test whose prefabs
 * come from the `scene` helper; the tests then open scenes through Scene_Mgr, touch them with
 * `tap` and let time pass with `stage.run`. Clock tells whether a node's time goes on, Test_Scene
 * which button was clicked. The managers are shared instances that outlive a test, so what a test
 * changes in them has to be set back by the setup or by the test itself.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { program } from '../core/app/program';
import { addBundle, Component, component, instantiate, label, type Node, node, prefab, stage } from '../engine';
import { LevelRoot, levelRoot } from '../flow/levels/LevelRoot';
import { Ad_Mgr } from './Ad/Ad_Mgr';
import { buildSettings } from './Ad/buildSettings';
import { Scene_Base } from './base/Scene_Base';
import audio from './bundles/audio';
import store from './bundles/store';
import { Count_Down, TIME_FORMAT } from './components/Count_Down';
import { GAME_TYPE, My_Data } from './data/My_Data';
import { descriptor, Scene_Data } from './data/Scene_Data';
import { Asset_Mgr } from './mgr/Asset_Mgr';
import { Game_Mgr } from './mgr/Game_Mgr';
import { Res_Mgr } from './mgr/Res_Mgr';
import { Scene_Mgr } from './mgr/Scene_Mgr';
import { UI_Mgr } from './mgr/UI_Mgr';
import { loadingPrefab, Scene_Loading } from './scene/Scene_Loading';
import { healthPrefab } from './scene/Scene_PrivacyPolicy_Health';
import { UI_Box } from './ui/UI_Box';

/** Counts the steps that it lives through. */
class Clock extends Component {
  /**
   * Two equal readings with time between them mean that the node was paused; at 60 steps a second,
   * half a second of running adds 30.
   */
  steps = 0;
  override update(): void {
    this.steps++;
  }
}

class Test_Scene extends Scene_Base {
  override _Arr_Btn_Name = ['btn_A'];
  /**
   * Names in the order of the clicks, so an empty list proves that a touch did not get through to
   * this scene.
   */
  clicked: string[] = [];
  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }
  override on_Btn_Click(event: { currentTarget: Node }): void {
    this.clicked.push(event.currentTarget.name);
  }
}

/**
 * The builder writes the name over the class's own field, so one component class serves under
 * several descriptors, and the name is set before the node gets onto the stage.
 */
const scene = (name: string) =>
  prefab(name, () =>
    node(name, { size: [200, 200] }, [
      Object.assign(component(Test_Scene), { _sceneName: name }),
      component(Clock),
      node('Layer', {}, [node('btn_A', { size: [100, 100] }), node('lbl', {}, [label('', 30)])]),
    ]),
  );

const [game, result, pause] = ['Scene_Game_Test', 'Scene_Success_Test', 'UI_Test'].map(descriptor);
const turtle = Scene_Data.SCENE._Game_WuGui;
const shown = () => Scene_Mgr.Instance;

/** In the middle of a node, or beside it. */
function tap(target: Node, dx = 0, dy = 0): void {
  // The offsets count from the middle of the box, so a large one touches a point outside the node
  // while still being measured from it. Time passes both while the finger is down and after it is
  // lifted, so the click has been handled when this returns.
  const { x, y, width, height } = target.worldBox();
  const finger = stage.finger().down(x + width / 2 + dx, y + height / 2 + dy);
  stage.run(0.1);
  finger.up();
  stage.run(0.1);
}

beforeEach(() => {
  stage.reset();
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  // Left over from an earlier test, this could hold a node of a stage that has been reset.
  Ad_Mgr.Instance._Ad_Buttons_Node = undefined;
  for (const [name, content] of Object.entries({ audio, store, images: {}, animations: {} })) addBundle(name, content);
  // The prefabs lie one folder deeper than their type, which lets the asset tests show that the
  // first folder and the file name are enough to find them.
  addBundle('Test', {
    prefab: Object.fromEntries(
      [game, result, pause, turtle].map(({ _sceneName: n }) => [`prefab/deep/${n}`, scene(n)]),
    ),
    json: { 'json/Level': { data: [1] } },
  });
  // Bundles are registered before these loads ask for them. The callbacks do nothing; the short
  // run at the end gives the loads time to finish before a test begins.
  Asset_Mgr.Instance.Load_Subpackage(() => {});
  Res_Mgr.Instance.Load_AllRes(() => {});
  Res_Mgr.Instance.Load_Game('Test', () => {});
  stage.run(0.1);
});

describe('scenes', () => {
  it('opens the last one on top, and closes what lies above a scene that opens again', () => {
    const first = shown().Show_Scene(game);
    const second = shown().Show_Scene(result, 'Test');
    expect(shown().Scene_Handler(game)?.node).toBe(first);
    // Opening the first scene again does not bring back its old node: both old nodes are gone, and
    // a new one stands in their place.
    const again = shown().Show_Scene(game);
    expect([first.valid, second.valid, again.valid]).toEqual([false, false, true]);
    expect(shown().Scene_Handler(result)).toBeUndefined();
    shown().Scene_Handler(game)?.dispose();
    expect(shown().isOpen).toBe(false);
    const { length } = stage.root.children;
    shown().Show_Scene(game);
    expect(stage.root.children).toHaveLength(length);
  });

  it('stops the game while its window goes on, until any of them closes', () => {
    const open = shown().Show_Scene(game);
    const handler = shown().Scene_Handler<Test_Scene>(game)!;
    const window = handler.add_Child(pause);
    const steps = () => [open, window].map((one) => one.get(Clock)!.steps);
    // Paused before the stage has taken a step, so the game's clock reads exactly 0, while the
    // window's reaches 30 in half a second.
    Game_Mgr.Instance.pause();
    stage.run(0.5);
    expect(steps()).toEqual([0, 30]);
    // Touches the middle of the stage, where the buttons of both scenes lie on top of each other;
    // just the window's button may answer.
    const finger = stage.finger().down(stage.width / 2, stage.height / 2);
    stage.run(0.1);
    finger.up();
    stage.step();
    const above = shown().Scene_Handler<Test_Scene>(pause)!;
    expect([above.node, above.clicked, handler.clicked]).toEqual([window, ['btn_A'], []]);
    above.close();
    stage.run(0.5);
    // Exactly 30 means that closing the window set the game going at once, and that none of the
    // steps taken during the touch had counted for it.
    expect(steps()[0]).toBe(30);
  });

  it('replaces a child of the same name, and moves a node up so many times', () => {
    const open = shown().Show_Scene(game);
    const handler = shown().Scene_Handler(game)!;
    const old = handler.add_Child_By_Name('UI_Test');
    const fresh = handler.add_Child_By_Name('UI_Test');
    expect([old.valid, open.children.filter(({ name }) => name === 'UI_Test')]).toEqual([false, [fresh]]);
    let ends = 0;
    const { lbl } = handler._view;
    // After 0.1 seconds the label is 10 higher; by 0.7 seconds both rises are over, it is back at
    // 0, and the callback has run once, not once per rise.
    handler.Node_Up(lbl, true, 0.1, 10, 2, () => ends++);
    stage.run(0.1);
    expect(lbl.y).toBeCloseTo(10);
    stage.run(0.6);
    expect([lbl.y, ends]).toEqual([0, 1]);
  });

  it('counts down in minutes and can begin anew', () => {
    const ends: string[] = [];
    const clock = node('clock', {}, [label('', 30), component(Count_Down, { _Time_Format: TIME_FORMAT.TIME_M })]);
    stage.root.add(clock);
    const count = clock.get(Count_Down)!;
    count.Time_Begin(1, 61, 1, () => ends.push('first'));
    stage.run(2);
    expect(clock.worldBox().width).toBeGreaterThan(0);
    expect(count._Time_S).toBe(59);
    // Begins again while the first count still has 59 seconds left. The list of ends then holds
    // just 'second', so a new beginning must also drop the callback of the old one.
    count.Time_Begin(1, 2, 1, () => ends.push('second'));
    stage.run(5);
    expect([count._Time_S, ends]).toEqual([0, ['second']]);
  });

  it('shows a message on the given parent and none without one', () => {
    const parent = node('parent');
    stage.root.add(parent);
    // The short text is still there after one second and gone after two. The longer one below is
    // still there after 2.6 seconds, although its fades and the least reading time add up to 0.12
    // + 1.3 + 0.18 = 1.6, so the reading time has to grow with the text.
    UI_Mgr.Instance.Show_Toast('请选择幸运色~', parent);
    UI_Mgr.Instance.Show_Toast('请选择幸运色~', undefined);
    stage.run(1);
    expect(parent.children).toHaveLength(1);
    stage.run(1);
    expect(parent.children).toHaveLength(0);
    UI_Mgr.Instance.Show_Toast('加载失败，请检查网络后再试', parent);
    stage.run(2.6);
    expect(parent.children).toHaveLength(1);
  });
});

describe('windows', () => {
  // Opens the turtle scene whatever type is given, so a type that the pause window knows no scene
  // for can be tried as well. The half second lets the window's entrance end, and with it the call
  // that pauses the game.
  const open = (type?: GAME_TYPE) => {
    My_Data.Instance._Select_Game_Type = type;
    const scene = shown().Show_Scene(turtle);
    const window = shown().Scene_Handler(turtle)!.add_Child(Scene_Data.UI._Pause);
    stage.run(0.5);
    return { scene, window, press: (name: string) => tap(window.first(Scene_Base)!._view[name]) };
  };

  // `isThere` says whether the old scene's node survives, `isNew` whether another one takes its
  // place. With KouSuan the window finds no scene to leave, so the main key merely closes it and
  // the scene stays; with WuGui the same key leaves nothing open.
  it.each<[string, GAME_TYPE | undefined, isThere: boolean, isNew: boolean]>([
    ['btn_Continue', GAME_TYPE.WuGui, true, false],
    ['btn_Main', GAME_TYPE.WuGui, false, false],
    ['btn_Main', GAME_TYPE.KouSuan, true, false],
    ['btn_PlayAgain', GAME_TYPE.WuGui, false, true],
  ])('the pause window: %s in %s', (button, type, isThere, isNew) => {
    const { scene, window, press } = open(type);
    const before = scene.get(Clock)!.steps;
    stage.run(0.2);
    // The scene has to stand still before the key is pressed; otherwise the growing count checked
    // at the end would not prove that closing the window resumed it.
    expect(scene.get(Clock)!.steps).toBe(before);
    press(button);
    expect([window.valid, scene.valid, shown().isOpen]).toEqual([false, isThere, isThere || isNew]);
    if (isThere) expect(scene.get(Clock)!.steps).toBeGreaterThan(before);
  });

  it('a tap beside the pause window goes on', () => {
    const { scene, window } = open(GAME_TYPE.WuGui);
    // The frame is 620 high and reaches 310 from its middle, so a point 600 away lies beside it.
    tap(scene, 0.5, 600);
    expect([window.valid, scene.valid]).toEqual([false, true]);
  });

  it('a box halts the level, and the game that arrives under it; it opens after one to three taps', () => {
    const root = levelRoot(node('Bg'));
    const level = node('level', {}, [component(Clock)]);
    stage.root.add(root);
    root.get(LevelRoot)!.root.add(level);
    const box = UI_Mgr.Instance.Get_UI_By_Name('UI_Box');
    const parent = node('', { x: 375, y: 667 });
    stage.root.add(parent);
    parent.add(box);
    Ad_Mgr.Instance._Is_Show_Box = true;
    stage.run(2);
    const handler = box.get(UI_Box)!;
    expect([1, 2, 3]).toContain(handler._Tar_Count);
    const arriving = shown().Show_Scene(game);
    // Asks for the game to go on while the box is still open. The arriving scene must stay at 0
    // steps and the level at its old count all the same.
    Game_Mgr.Instance.resume();
    const steps = () => [level, arriving].map((one) => one.get(Clock)!.steps);
    const before = steps();
    stage.run(0.5);
    expect([steps(), before[1]]).toEqual([before, 0]);
    // Taps exactly as often as this box asks for, since the number is drawn by chance. The three
    // seconds after that cover the opening motion and the delay before the box closes.
    for (let i = 0; i < handler._Tar_Count; i++) tap(handler._view.btn_OpenBox);
    stage.run(3);
    expect([box.valid, Ad_Mgr.Instance._Is_Show_Box]).toEqual([false, false]);
    expect(Math.min(...steps())).toBeGreaterThan(before[0]);
  });

  it.each(['store', 'audio'])('the loading screen offers a new start when "%s" does not arrive', (name) => {
    addBundle('game', { prefab: { 'prefab/game': prefab('game', () => node('game')) } });
    const assets = Asset_Mgr.Instance;
    const load = assets.load.bind(assets);
    // The setup has already loaded this bundle, so it is removed to make the loading screen ask
    // for it again.
    assets.map_Bundles.delete(name);
    const failing = vi
      .spyOn(assets, 'load')
      .mockImplementation((one, done) => (one === name ? done() : load(one, done)));
    const restart = vi.spyOn(program, 'restart');
    const screen = instantiate(loadingPrefab);
    stage.root.add(screen);
    // Longer than the 1.5 seconds in which the game is open when nothing fails, so its absence
    // below is no matter of waiting.
    stage.run(2);
    failing.mockRestore();
    tap(screen.child('bg')!);
    expect([restart.mock.calls.length, stage.root.child('game')]).toEqual([1, undefined]);
    restart.mockRestore();
  });

  it('a long registration line is whole on the smallest screen, below the advice', () => {
    const { registration } = buildSettings;
    // 84 characters of size 24 are about 2016 wide, which fills three lines at a wrap of 690.
    buildSettings.registration = '著作权登记号'.repeat(14);
    const screen = instantiate(healthPrefab);
    stage.root.add(node('middle', stage.middle, [screen]));
    stage.step();
    // Set back before the checks, so a failing one doesn't hand the long text on to later tests.
    buildSettings.registration = registration;
    const [line, advice] = ['lbl_V', 'health'].map((name) => screen.find(`healthInfo/${name}`)!.worldBox());
    expect(Math.min(line.x, line.y)).toBeGreaterThanOrEqual(0);
    expect(line.x + line.width).toBeLessThanOrEqual(stage.width);
    // Heights count upwards here: the top of the text must not be above the lower edge of the
    // advice.
    expect(line.y + line.height).toBeLessThanOrEqual(advice.y);
  });

  it('the loading screen opens the game one second after all is there', () => {
    addBundle('game', { prefab: { 'prefab/game': prefab('game', () => node('game')) } });
    const screen = instantiate(loadingPrefab);
    stage.root.add(screen);
    stage.run(0.5);
    // The bar is full after half a second, yet the game is not there; one more second replaces the
    // loading screen with it.
    expect([screen.get(Scene_Loading)!._N, stage.root.child('game')]).toEqual([100, undefined]);
    stage.run(1);
    expect([screen.valid, stage.root.children.map(({ name }) => name)]).toEqual([false, ['game']]);
  });
});

describe('assets', () => {
  it('finds files by first folder and name, and tells what is missing', async () => {
    const assets = Asset_Mgr.Instance;
    expect(Res_Mgr.Instance.GetJson('Level', 'Test')).toEqual({ data: [1] });
    expect(Res_Mgr.Instance.Get_Preb(game._sceneName, 'Test').name).toBe(game._sceneName);
    // A missing file or bundle throws at once when something is fetched, whereas loading an
    // unknown bundle rejects its promise, so that one is awaited.
    expect(() => assets.Get_Res('Test', 'json_None', 'json')).toThrow('Get_Res  asset = null ');
    expect(() => assets.Get_Res('None', 'a', 'json')).toThrow('bundle: None not exist');
    const missing = assets.Load_Bundle('None');
    stage.run(0.1);
    await expect(missing).rejects.toThrow('res name: None not exist');
  });

  it('keeps values across runs, and takes the default for a wrong one', () => {
    Game_Mgr.Instance.set_Item('Level_Progress', [1, 2]);
    expect(Game_Mgr.Instance.get_Item('Level_Progress', [0])).toEqual([1, 2]);
    // The default also decides which kind of value is accepted: the stored list is returned where
    // a list is expected, but with 7 as default a list is no answer and 7 comes back.
    expect(Game_Mgr.Instance.get_Item('Level_Progress', 7)).toBe(7);
  });
});
