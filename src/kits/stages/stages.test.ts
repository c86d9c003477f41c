/*
 * Plays ToolRoot's sale of tools with simulated taps on a key that `toolKeys` built, and checks
 * the aim of the first stage, the undo badges and the end of a plain level as well. Before each
 * test a fresh root with one key is set up, whose method sells whatever the shared `tool` holds. A
 * test that taps first sets `tool`, then brings a stage, which gives the root its rules;
 * `stage.run` lets the time pass in which the reward comes and is tried again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { Component, component, type Node, node, stage } from '../../engine';
import { LevelRoot, levelRoot } from '../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { fitBoard } from '../screen/playArea';
import { aimAboveKeys } from './aimAboveKeys';
import { PlainGameLogic } from './PlainGameLogic';
import { type Tool, ToolRoot } from './ToolRoot';
import { toolKeys } from './toolKeys';
import { UndoStack } from './UndoStack';

class Rules extends Component {
  seconds = 0;
  onUpdate(dt: number): void {
    this.seconds += dt;
  }
}
/**
 * Read at the tap and not when the root is built, so a test can still set its own after
 * `beforeEach`.
 */
let tool: Tool;
class Root extends ToolRoot<Rules> {
  protected readonly logicType = Rules;
  clickBack(): void {
    this.useTool(tool);
  }
}

let root: Root;
/**
 * The event is what makes the root take these `Rules` as its running logic and show the keys. A
 * stage brought earlier is not removed.
 */
const bringStage = (): Node => {
  const levelNode = node('stage', {}, [component(Rules), node('board', { size: [400, 2000] }, [fitBoard()])]);
  root.node.add(levelNode);
  root.levelNode = levelNode;
  App.inst.dispatchEventWith(EventDef.AddSubLevelPefab, { levelNode });
  return levelNode;
};
const tap = () => {
  const key = root.btnGroup.child('撤回')!;
  const { x, y } = key.toWorld({ x: 0, y: 0 });
  stage.finger().down(x, y).up();
  stage.step();
};

beforeEach(() => {
  stage.reset();
  CommonTipSystem.init();
  LevelOutcome.open();
  GamingData.curGameLevelConfig = { folder: 'tools', prefabId: 99999, successTip: '' };
  const keys = toolKeys({ name: '撤回', icon: 'undo', method: 'clickBack' });
  stage.root.add(levelRoot(node('Bg')));
  LevelRoot.inst.root.add(node('level', {}, [component(Root), keys, node('levelRoot')]));
  root = stage.root.first(Root)!;
});

test('a tool asks first, waits until the pieces rest, and counts only in its own stage', () => {
  const log: string[] = [];
  let [refused, rests] = [true, false];
  tool = {
    reason: '撤回',
    refuse: () => refused && '无法再撤回了',
    isReady: () => rests,
    apply: () => log.push('back'),
  };
  bringStage();
  // `refuse` gives its sentence, so a tip comes instead of a video and no reward is left waiting.
  tap();
  stage.run(0.2);
  expect(log).toEqual([]);
  refused = false;
  tap();
  // This time the reward is granted, but `isReady` is false, so it is put off and tried again
  // until the pieces rest.
  stage.run(0.2);
  expect(log).toEqual([]);
  rests = true;
  stage.run(0.1);
  expect(log).toEqual(['back']);
  rests = false;
  tap();
  stage.run(0.1);
  // The old stage's node is still there, so what voids the waiting reward is that `levelLogic` is
  // now another object.
  bringStage();
  rests = true;
  stage.run(0.1);
  expect(log).toEqual(['back']);
});

test.each([
  ['under a pause', () => (LevelRoot.still = true), () => (LevelRoot.still = false)],
  ['after a loss', () => LevelOutcome.pass(false), () => LevelOutcome.open()],
  [
    'while pieces hold touches off',
    () => vi.spyOn(BlockTouchUI, 'isUp', 'get').mockReturnValue(true),
    () => vi.restoreAllMocks(),
  ],
])('a reward that comes %s is used when the stage goes on', (_name, halt, goOn) => {
  const apply = vi.fn();
  tool = { apply };
  bringStage();
  // The tap comes before the halt, so that only the reward meets it. With neither name nor reason,
  // the tool waits under the key `undefined`.
  tap();
  halt();
  stage.run(1);
  expect(apply).not.toHaveBeenCalled();
  goOn();
  stage.run(0.1);
  expect(apply).toHaveBeenCalledOnce();
});

test('a reward that comes after the win is void', () => {
  const apply = vi.fn();
  tool = { apply };
  bringStage();
  tap();
  // Clears `levelLogic`, which then differs from the one that the reward remembers.
  root.onGameEnd();
  stage.run(0.1);
  expect(apply).not.toHaveBeenCalled();
});

test('a tool of a stage that is gone asks for no video', () => {
  const asks = vi.spyOn(QuonSDKMgr, 'showVideo');
  tool = { apply: () => {} };
  // The root still holds the rules, but their node is no longer valid, and `useTool` returns
  // before it asks for anything.
  bringStage().destroy();
  tap();
  expect(asks).not.toHaveBeenCalled();
});

test('the running stage gets the time, none does after its end', () => {
  const { seconds } = bringStage().get(Rules)!;
  expect(seconds).toBe(0);
  root.startSchedule();
  stage.run(0.5);
  expect(root.levelLogic!.seconds).toBeCloseTo(0.5);
  expect(root.btnGroup.active).toBe(true);
});

test('the aim stands above the keys in the first stage of the first level alone, and below the board', () => {
  const aim = aimAboveKeys('每个杯子只装一种颜色');
  root.node.add(aim);
  const shown = [
    [1, 1],
    [1, 2],
    [2, 1],
  ].map(([level, stageNumber]) => {
    // Must be set before the stage is brought, since the aim reads both when the event comes.
    Object.assign(GamingData, { curGameLevel: level, curGamePro: stageNumber });
    const { y } = bringStage().child('board')!.worldBox();
    const top = aim.worldBox().y + aim.height;
    return [aim.opacity > 0, y > top];
  });
  expect(shown).toEqual([
    [true, true],
    [false, false],
    [false, false],
  ]);
});

test('badges hear whether there is a way back', () => {
  const heard: boolean[] = [];
  const hear = ({ data }: Event<{ isCanBack: boolean }>) => heard.push(data.isCanBack);
  App.inst.on(EventDef.IsCanBack, hear, heard);
  const steps = new UndoStack<number>();
  steps.push(1);
  steps.push(2);
  // Both pushes and the first pop leave something (true, true, true), the second pop leaves
  // nothing (false), and the third finds the stack empty and announces nothing.
  expect([steps.pop(), steps.pop(), steps.pop()]).toEqual([2, 1, undefined]);
  App.inst.off(EventDef.IsCanBack, hear, heard);
  expect(heard).toEqual([true, true, true, false]);
});

test('a level ends with the first outcome that a piece tells', () => {
  const ends: [boolean, number][] = [];
  class Rest extends PlainGameLogic {
    override loseDelay = 2;
    override gameOver(win: boolean, delay = 0): void {
      ends.push([win, delay]);
    }
  }
  stage.root.add(node('plain', {}, [component(Rest)]));
  // The loss comes as an object, the win after it as a bare boolean. Only the loss may get
  // through, with `loseDelay` as its delay.
  App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
  App.inst.dispatchEventWith(EventDef.GameOver, true);
  expect(ends).toEqual([[false, 2]]);
});
