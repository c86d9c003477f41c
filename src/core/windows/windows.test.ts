/*
 * Tests the window registry, the decorators that find parts, the queue of short messages and the
 * numbers made of pictures. Before each test the stage and the shared log are emptied, the
 * packages are added and a new `TestWindow` is registered. Hooks and mocks write to that one log,
 * so a single comparison checks both what happened and in which order.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { packages } from '../../art/ui/packages';
import { Component, component, node, stage } from '../../engine';
import {
  addPackage,
  button,
  Com,
  type Controller,
  com,
  createObject,
  root,
  screen,
  text,
  type UIObject,
} from '../../gui';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { CommonTipSystem } from '../services/CommonTipSystem';
import { PicLabel } from '../services/PicLabel';
import { BaseUI } from './BaseUI';
import { autoFindNode, FGUIClass, FindFguiController, FindFguiElement } from './DecorateFunction';
import { UIDef, type WindowName } from './UIDef';
import { UIWind } from './UIWind';

/**
 * Has a `c1` of its own with 2 pages, while the window's has 3. The logged `init name 3` thus
 * proves that the controller came from the window itself.
 */
const row = com({ pages: { c1: 2 } }, { name: text('name') });
const content = com({ ...screen, pages: { c1: 3 } }, { row, btnSure: button({ w: 100, h: 100 }) });
const log: string[] = [];

class TestWindow extends BaseUI<typeof content> {
  @FindFguiElement('row/name') label!: UIObject;
  @FindFguiController('c1') tab!: Controller;

  /**
   * Both parameters need defaults, because `UIWind.add` constructs the class without arguments.
   */
  constructor(pack = UIDef.Pack.Game as string, name: WindowName = 'GameTipUI') {
    super(pack, name);
  }
  override onInit(): void {
    // Binds `label` and `tab`; the log line below would throw if they were still undefined.
    super.onInit();
    log.push(`init ${this.label.name} ${this.tab.count}`);
  }
  override onShown(): void {
    log.push(`shown ${this.data}`);
  }
  override onHide(): void {
    log.push(`hide ${this.data}`);
  }
}

beforeEach(() => {
  stage.reset();
  log.length = 0;
  for (const output of ['info', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  for (const [name, content] of Object.entries(packages)) addPackage(name, content);
  addPackage('Game', { components: { GameTipUI: content } });
  // The registry is static and outlives a test. Adding the class again puts an unbuilt window at
  // the same address, so `init` is logged anew.
  UIWind.add(TestWindow);
});
afterEach(() => void vi.restoreAllMocks());

test('a window is built once and hears of every request; a callback only when it was hidden', () => {
  const url = 'ui://Game/GameTipUI';
  TestWindow.showUI('a', () => log.push('there'));
  // The window is already up: `onShown` runs again with the new data, but this callback does not.
  TestWindow.showUI('b', () => log.push('never'));
  // Finds its address through the class and passes no data, hence `hide null`.
  TestWindow.hide();
  // Already hidden, so the call returns early and `c` never reaches the log.
  UIWind.hide(url, 'c');
  TestWindow.showUI('d');
  UIWind.hide(url, 'e');
  expect(log).toEqual(['init name 3', 'shown a', 'there', 'shown b', 'hide null', 'shown d', 'hide e']);
  UIWind.del(url);
  expect(UIWind.get(url)).toBeNull();
});

test.each([
  ['ui://Second/SettingUI', ['own false']],
  ['ui://Game/GamePauseUI', ['own false']],
  ['ui://Main/MainUI', []],
  ['ui://Loading/LoadingUI', []],
  ['ui://Game/GameFailUI', ['own undefined', 'box']],
  ['ui://Game/Nobody', ['own undefined']],
])('showing %s asks for its ads', (url, ads) => {
  // Logs the flag itself, which tells `Show_My_Ad(false)` from a call without an argument.
  vi.spyOn(Ad_Mgr.Instance, 'Show_My_Ad').mockImplementation((flag) => void log.push(`own ${flag}`));
  vi.spyOn(Ad_Mgr.Instance, 'Show_Box').mockImplementation(() => void log.push('box'));
  UIWind.show(url);
  expect(log).toEqual(ads);
});

test('component classes and pieces of levels find their parts too', () => {
  @FGUIClass('ui://Game/TestRow')
  class Row extends Com {
    @FindFguiElement('name') label!: UIObject;
    /**
     * A path that finds nothing leaves the property undefined and does not throw.
     */
    @FindFguiElement('../btnSure') nothing?: UIObject;
  }
  addPackage('Game', { components: { TestRow: com({}, { name: text('') }) } });
  const made = createObject('ui://Game/TestRow') as Row;
  expect([made instanceof Row, made.label?.name, made.nothing]).toEqual([true, 'name', undefined]);

  class Piece extends Component {
    @autoFindNode('arm/hand') hand!: object;
    @autoFindNode('arm', PicLabel) label!: PicLabel;
  }
  const arm = node('arm', {}, [component(PicLabel), node('hand')]);
  const holder = node('holder', {}, [component(Piece), arm]);
  // Adding the holder to the stage brings on `onLoad`, before which the decorators bind. `Piece`
  // declares no such hook and is bound all the same.
  stage.root.add(holder);
  const { hand, label } = holder.get(Piece)!;
  expect([hand, label]).toEqual([arm.child('hand'), arm.get(PicLabel)]);
});

test('messages come one a frame, each in full view', () => {
  CommonTipSystem.init();
  for (const words of ['a', 'b', 'c']) CommonTipSystem.showCommonTip(words);
  // Messages are told from other children of the root by their order of 10, the `CommonTip` value
  // in `UIDef`.
  const shown = () =>
    root().children.filter((child): child is Com => child instanceof Com && child.sortingOrder === 10);
  // All three were asked for at once, yet each update brings out one, and the newest starts at
  // 108.
  for (let i = 1; i <= 3; i++) {
    CommonTipSystem.update(1 / 60);
    expect([shown().length, shown().at(-1)!.title, shown().at(-1)!.y]).toEqual([i, 'abc'[i - 1], 108]);
  }
  stage.run(0.3);
  const tops = shown().map(({ y }) => Math.round(y));
  // Oldest first: the later ones have pushed it two steps of 88, from 108 to 284.
  expect(tops).toEqual([108 + 2 * 88, 108 + 88, 108]);
  stage.run(3);
  expect(shown()).toHaveLength(0);
  // Said again, one takes the place of its twin, and stands until it is read.
  for (const words of ['战力不足，无法攻击！', 'a', '战力不足，无法攻击！']) CommonTipSystem.showCommonTip(words);
  stage.run(0.1);
  for (let i = 0; i < 3; i++) CommonTipSystem.update(1 / 60);
  // Three requests leave two messages: the repeated one lost its first place and now comes after
  // `a`.
  expect(shown().map(({ title }) => title)).toEqual(['a', '战力不足，无法攻击！']);
  stage.run(2);
  expect(shown().map(({ title }) => title)).toEqual(['战力不足，无法攻击！']);
});

test('a number made of pictures closes up when it is long', () => {
  const glyphs = [...'+1234-'].map((sign) => node(sign, { size: [10, 10] }));
  const label = node('label', {}, [component(PicLabel, { distance: 1 }), glyphs]);
  stage.root.add(label);
  // Name and x run together: `1-12` is the glyph `1` at -12, and `414` is `4` at 14.
  const written = () => label.children.filter(({ active }) => active).map(({ name, x }) => `${name}${x}`);
  label.get(PicLabel)!.setString(1234);
  expect(written()).toEqual(['+-20', '1-12', '2-3', '37', '414']);
  label.get(PicLabel)!.setString(-3);
  // Sorted, because the order of the children does not matter here. Glyphs left from 1234 must be
  // inactive, or they would show up in this list.
  expect(written().sort()).toEqual(['--5', '35']);
});
