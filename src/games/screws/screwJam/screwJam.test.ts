/*
 * Plays the first stage, and once the third, through the real scene with time run by hand. Most
 * tests pick screws by whether they fit the box in place, tap them through the stage logic, let
 * some seconds pass, and compare the box index and the parked screws. The rest press the tool keys
 * or touch a node.
 */
import { beforeEach, expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Component, Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import ScrewJamGameRootLogic from './ScrewJamGameRootLogic';

/**
 * Collects what the game reports; the tests find both the reasons of used tools and the messages
 * to the player in it.
 */
let told: unknown[];
let root: ScrewJamGameRootLogic;

beforeEach(() => {
  told = startedWith(bundle, 'screwJam', 'bundleScrewJam');
  enter(GameTypeDef.ScrewJam);
  root = LevelRoot.inst.levelNode!.get(ScrewJamGameRootLogic)!;
});

/**
 * Asked anew each time, because entering another level replaces the stage and its logic.
 */
const logic = () => root.levelLogic!;
const parked = () => logic().waitMapInfo.filter(({ waitScrewLogic }) => waitScrewLogic).length;
/** So many screws that fit the box in place, or that don't. */
const screws = (count: number, fit: boolean) =>
  logic()
    .screwItemArr.filter((one) => !one.isMoved && (one.curScrewColorType === logic().currScrweColorType) === fit)
    .slice(0, count);
/**
 * Goes straight to the logic, past the touch test, so screws behind a plate can be tapped as well.
 */
function tap(some: ReturnType<typeof screws>): void {
  for (const screw of some) logic().onTouchScrew(screw);
}

test('a screw too many waits in a slot, a doubled tap counts once, and the box leaves once', () => {
  // With a box for three this is four screws, each tapped twice: three go in, and the fourth parks
  // since the next box has another colour.
  const some = screws(logic().curDesJamNum + 1, true);
  tap([...some, ...some]);
  stage.run(4);
  expect([logic().curJamIndex, parked()]).toEqual([1, 1]);
});

test('five strangers lose, and the revive opens the sixth slot', () => {
  tap(screws(5, false));
  stage.run(1.5);
  expect(LevelOutcome.isDecided).toBe(true);
  LevelOutcome.open();
  App.inst.dispatchEventWith(EventDef.GameRevive);
  tap(screws(1, false));
  expect(parked()).toBe(6);
  // The revive has used up the one extra slot, so the tool must refuse.
  root.onClickAddPos();
  expect(told).toContain('没有可增加位置了');
});

test('the locked slot names the tool that opens it, as long as it can be had', () => {
  const said = () => {
    touch(logic().waitMapInfo[5].waitNode);
    return logic().node.child('remark')?.first(Label)?.text;
  };
  expect(said()).toBe('用“加位置”打开');
  root.onClickAddPos();
  stage.run(2);
  expect(said()).toBeUndefined();
  // The new stage has its sixth slot locked again, but the root still remembers that the extra
  // slot was spent.
  root.enterLevel(2);
  stage.run(2);
  expect(said()).toBe('这关已经加过位置了');
});

test('full slots are no loss while the last screw of the box is on its way', () => {
  // Strangers of the next box's colour are sorted to the front, so that the five parked ones
  // include some which that box can take.
  const next = logic().screwJamArr[1].colour;
  const strangers = screws(20, false).sort(
    (a, b) => Number(b.curScrewColorType === next) - Number(a.curScrewColorType === next),
  );
  tap([...screws(logic().curDesJamNum, true), ...strangers.slice(0, 5)]);
  stage.run(5);
  expect(LevelOutcome.isDecided).toBe(false);
});

test.each([
  ['changes', true],
  ['waits for screws', false],
])('who taps a sixth screw while the box %s is told to wait: %s', (_, told) => {
  // `told` is the flag of this row here and hides the list of the same name. When true, the box is
  // filled first, so that the sixth tap comes during the change.
  if (told) tap(screws(logic().curDesJamNum, true));
  stage.run(1.2);
  tap(screws(6, false));
  expect([parked(), !!LevelRoot.inst.root.child('notYet')]).toEqual([5, told]);
});

test('the tool fills the box with the last screws that fit', () => {
  // The tool is expected to take its screws from the end of the list, so the last ones that fit
  // are noted before it is pressed.
  const last = screws(20, true).slice(-logic().curDesJamNum);
  root.onClickSendBox();
  stage.run(1);
  expect(logic().screwItemArr.filter(({ isMoved }) => isMoved)).toEqual(last);
  expect(logic().curJamIndex).toBe(1);
});

test.each([1, 4])(
  'pressed %d times while the next box rolls in, the tool fills that one, and can be used again',
  (presses) => {
    tap(screws(logic().curDesJamNum, true));
    stage.run(1.5);
    // Makes sure that the presses really fall in the time when the next box is still moving.
    expect([logic().curJamIndex, logic().isMoveJam]).toEqual([1, true]);
    for (let i = 0; i < presses; i++) {
      root.onClickSendBox();
      stage.run(0.05);
    }
    stage.run(3);
    // Index 2 with no screw inside shows that four presses filled one box and left nothing over
    // for the one after.
    expect([logic().curJamIndex, logic().curScrewInJam]).toEqual([2, 0]);
    root.onClickSendBox();
    stage.run(1);
    // Exactly two entries: the repeated presses were not reported as further uses.
    expect([logic().curJamIndex, told]).toEqual([3, ['螺钉装箱装满', '螺钉装箱装满']]);
  },
);

test('who presses the tool at a full box hears that it is of no use, and the next box stays empty', () => {
  tap(screws(logic().curDesJamNum, true));
  root.onClickSendBox();
  stage.run(3);
  expect([logic().curJamIndex, logic().curScrewInJam]).toEqual([1, 0]);
  expect(told).toContain('当前无法使用该功能!');
});

test.each([
  ['fills the last box when the slots have filled the one before', 2, false],
  ['waits no longer when the slots have filled the last box', 1, true],
])('the tool %s', (_, fromEnd, isRefused) => {
  // Kept in a variable, since the last check is about this very stage after it has ended.
  const first = logic();
  const { screwJamArr } = first;
  // Stops one box before the one that the slots shall fill. With eight boxes and `fromEnd` 2 that
  // is index 5, and the slots then fill index 6.
  while (first.curJamIndex < screwJamArr.length - fromEnd - 1) {
    tap(screws(logic().curDesJamNum, true));
    stage.run(3);
  }
  const { colour, wanted } = screwJamArr.at(-fromEnd)!;
  const early = screws(20, false).filter((one) => one.curScrewColorType === colour);
  // The early ones don't fit yet and park, just enough of them to fill the next box by themselves.
  tap([...screws(logic().curDesJamNum, true), ...early.slice(0, wanted)]);
  stage.run(1.5);
  root.onClickSendBox();
  stage.run(4);
  expect([told.includes('当前无法使用该功能!'), first.isGameOver]).toEqual([isRefused, true]);
});

test('a plate that covers a screw answers for it', () => {
  enter(GameTypeDef.ScrewJam, 3);
  const { levelLogic } = LevelRoot.inst.levelNode!.get(ScrewJamGameRootLogic)!;
  // The foremost node that takes a touch at the middle of the screw; for a covered screw that is a
  // plate.
  const ownerOf = ({ node }: Component) => stage.touches.ownersAt(node.worldPlace)[0];
  const covered = levelLogic!.screwItemArr.find((screw) => ownerOf(screw) !== screw.node)!;
  const plate = ownerOf(covered);
  touch(covered.node);
  stage.run(0.1);
  expect([covered.isMoved, plate.behind !== undefined]).toEqual([false, true]);
});
