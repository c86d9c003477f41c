import { beforeEach, describe, expect, it, vi } from 'vitest';
import { addBundle, Component, component, label, type Node, node, prefab, stage } from '../engine';
import { Ad_Mgr } from './Ad/Ad_Mgr';
import { Scene_Base } from './base/Scene_Base';
import audio from './bundles/audio';
import store from './bundles/store';
import { Count_Down, TIME_FORMAT } from './components/Count_Down';
import { descriptor } from './data/Scene_Data';
import { Asset_Mgr } from './mgr/Asset_Mgr';
import { Game_Mgr } from './mgr/Game_Mgr';
import { Res_Mgr } from './mgr/Res_Mgr';
import { Scene_Mgr } from './mgr/Scene_Mgr';
import { UI_Mgr } from './mgr/UI_Mgr';

/** Counts the steps that it lives through. */
class Clock extends Component {
  steps = 0;
  update(): void {
    this.steps++;
  }
}

class Test_Scene extends Scene_Base {
  _Arr_Btn_Name = ['btn_A'];
  clicked: string[] = [];
  onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }
  on_Btn_Click(event: { currentTarget: Node }): void {
    this.clicked.push(event.currentTarget.name);
  }
}

const scene = (name: string) =>
  prefab(name, () =>
    node(name, { size: [200, 200] }, [
      Object.assign(component(Test_Scene), { _sceneName: name }),
      component(Clock),
      node('Layer', {}, [node('btn_A', { size: [100, 100] }), node('lbl', {}, [label('', 30)])]),
    ]),
  );

const [game, result, pause] = ['Scene_Game_Test', 'Scene_Success_Test', 'UI_Test'].map(descriptor);
const shown = () => Scene_Mgr.Instance;

beforeEach(() => {
  stage.reset();
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  Ad_Mgr.Instance._Ad_Buttons_Node = undefined;
  for (const [name, content] of Object.entries({ audio, store })) addBundle(name, content);
  addBundle('Test', {
    prefab: Object.fromEntries([game, result, pause].map(({ _sceneName: n }) => [`prefab/deep/${n}`, scene(n)])),
    json: { 'json/Level': { data: [1] } },
  });
  Res_Mgr.Instance.Load_AllRes(() => {});
  Res_Mgr.Instance.Load_Game('Test', () => {});
  stage.run(0.1);
});

describe('scenes', () => {
  it('opens the last one on top, and closes what lies above a scene that opens again', () => {
    const first = shown().Show_Scene(game);
    const second = shown().Show_Scene(result, 'Test');
    expect(shown().Scene_Handler(game)?.node).toBe(first);
    const again = shown().Show_Scene(game);
    expect([first.valid, second.valid, again.valid]).toEqual([false, false, true]);
    expect(shown().Scene_Handler(result)).toBeUndefined();
    shown().Scene_Handler(game)?.dispose();
    expect(shown().isOpen).toBe(false);
  });

  it('stops the game while its window goes on, until any of them closes', () => {
    const open = shown().Show_Scene(game);
    const handler = shown().Scene_Handler<Test_Scene>(game)!;
    const window = handler.add_Child(pause);
    const steps = () => [open, window].map((one) => one.get(Clock)!.steps);
    Game_Mgr.Instance.pause();
    stage.run(0.5);
    expect(steps()).toEqual([0, 30]);
    const finger = stage.finger().down(stage.width / 2, stage.height / 2);
    stage.run(0.1);
    finger.up();
    stage.step();
    const above = shown().Scene_Handler<Test_Scene>(pause)!;
    expect([above.node, above.clicked, handler.clicked]).toEqual([window, ['btn_A'], []]);
    above.close();
    stage.run(0.5);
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
    count.Time_Begin(1, 2, 1, () => ends.push('second'));
    stage.run(5);
    expect([count._Time_S, ends]).toEqual([0, ['second']]);
  });

  it('shows a message on the given parent and none without one', () => {
    const parent = node('parent');
    stage.root.add(parent);
    UI_Mgr.Instance.Show_Toast('请选择幸运色~', parent);
    UI_Mgr.Instance.Show_Toast('请选择幸运色~', undefined);
    stage.run(1);
    expect(parent.children).toHaveLength(1);
    stage.run(1);
    expect(parent.children).toHaveLength(0);
  });
});

describe('assets', () => {
  it('finds files by first folder and name, and tells what is missing', async () => {
    const assets = Asset_Mgr.Instance;
    expect(Res_Mgr.Instance.GetJson('Level', 'Test')).toEqual({ data: [1] });
    expect(Res_Mgr.Instance.Get_Preb(game._sceneName, 'Test').name).toBe(game._sceneName);
    expect(() => assets.Get_Res('Test', 'json_None', 'json')).toThrow('Get_Res  asset = null ');
    expect(() => assets.Get_Res('None', 'a', 'json')).toThrow('bundle: None not exist');
    const missing = assets.Load_Bundle('None');
    stage.run(0.1);
    await expect(missing).rejects.toThrow('res name: None not exist');
  });

  it('keeps values across runs, and takes the default for a wrong one', () => {
    Game_Mgr.Instance.set_Item('Level_Progress', [1, 2]);
    expect(Game_Mgr.Instance.get_Item('Level_Progress', [0])).toEqual([1, 2]);
    expect(Game_Mgr.Instance.get_Item('Level_Progress', 7)).toBe(7);
  });
});
