import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '../../../core/App';
import { CommonTipSystem } from '../../../core/CommonTipSystem';
import { addBundle, stage } from '../../../engine';
import { EventDef } from '../../../flow/EventDef';
import { GameTypeDef } from '../../../flow/GameTypeDef';
import { LevelOutcome } from '../../../flow/LevelOutcome';
import { LevelRoot } from '../../../flow/LevelRoot';
import { switchGame } from '../../../menu/listedGames';
import { registerShared } from '../../../registry';
import { startAnew } from '../../../startAnew';
import bundle from './bundle';
import ScrewJamGameRootLogic from './ScrewJamGameRootLogic';

registerShared();
for (const name of ['screwJam', 'bundleScrewJam']) addBundle(name, bundle);
let root: ScrewJamGameRootLogic;

beforeEach(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
  switchGame(GameTypeDef.ScrewJam, 1, () => {});
  stage.run(5);
  root = LevelRoot.inst.levelNode!.get(ScrewJamGameRootLogic)!;
});

const logic = () => root.levelLogic!;
const parked = () => logic().waitMapInfo.filter(({ waitScrewLogic }) => waitScrewLogic).length;
/** So many screws that fit the box in place, or that don't. */
const screws = (count: number, fit: boolean) =>
  logic()
    .screwItemArr.filter((one) => !one.isMoved && (one.curScrewColorType === logic().currScrweColorType) === fit)
    .slice(0, count);
function tap(some: ReturnType<typeof screws>): void {
  for (const screw of some) logic().onTouchScrew(screw);
}

test('a screw too many waits in a slot, a doubled tap counts once, and the box leaves once', () => {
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
  const toast = vi.spyOn(CommonTipSystem, 'showCommonTip');
  root.onClickAddPos();
  expect(toast).toHaveBeenCalledWith('没有可增加位置了');
});

test('full slots are no loss while the last screw of the box is on its way', () => {
  const next = logic().screwJamArr[1].colour;
  const strangers = screws(20, false).sort(
    (a, b) => Number(b.curScrewColorType === next) - Number(a.curScrewColorType === next),
  );
  tap([...screws(logic().curDesJamNum, true), ...strangers.slice(0, 5)]);
  stage.run(5);
  expect(LevelOutcome.isDecided).toBe(false);
});

test('the tool fills the box with the last screws that fit', () => {
  const last = screws(20, true).slice(-logic().curDesJamNum);
  root.onClickSendBox();
  stage.run(1);
  expect(logic().screwItemArr.filter(({ isMoved }) => isMoved)).toEqual(last);
  expect(logic().curJamIndex).toBe(1);
});
