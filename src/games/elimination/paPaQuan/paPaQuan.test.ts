/*
 * Plays a pile of two bands through touches and simulated time. play builds it afresh for each
 * case, and the touch points are in the touched band's own coordinates, so their sign chooses the
 * end. The cases cover a roll that is blocked and then resumed, the choice of band for a tip, and
 * a time-out while bands are still rolling.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch, withStage } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import bundle from './bundle';
import { bandStage } from './level';
import { PaPaQuanGameRootLogic } from './PaPaQuanGameRootLogic';
import { PPQItemLogic } from './PPQItemLogic';

/** An upright band, and another across its upper end. */
function play(seconds = 60) {
  startedWith(bundle, 'paPaQuan', 'bundlePaPaQuan');
  enter(GameTypeDef.PaPaQuan);
  const config = { isRandomLevel: false, quanTotalNum: 2, posXArr: [0], posYArr: [0], seconds };
  const root = withStage(PaPaQuanGameRootLogic, () =>
    bandStage(
      {
        ...config,
        bands: [
          [0, 0, false, 0],
          [0, 130, true, 1],
        ],
      },
      3,
    ),
  );
  // In the order of the pile, the lowest first, as the bands are given above.
  const [low, top] = root.levelLogic!.quanRoot.all(PPQItemLogic);
  return { root, low, top };
}

// The upper band covers y 88 to 172 of the lower one, which reaches from -195 to 195. So a start
// on the upper side is refused, and a start on the lower side halts at the cover with isStartRoll
// still set. Once the cover has gone, only a touch on the part still flat, at 150, carries on.
test('a band cannot start at a covered end, stops at the cover from the other, and goes on when that is gone', () => {
  const { low, top } = play();
  touch(low.node, { x: 0, y: 40 });
  expect(low.isStartRoll).toBe(false);
  touch(low.node, { x: 0, y: -40 });
  stage.run(2);
  expect([low.isStartRoll, low.isRolling, low.isFlying]).toEqual([true, false, false]);
  touch(top.node, { x: 0, y: 100 });
  stage.run(0.85);
  expect(top.node.x).toBeGreaterThan(0);
  stage.run(1);
  touch(low.node, { x: 0, y: -150 });
  expect(low.isRolling).toBe(false);
  touch(low.node, { x: 0, y: 150 });
  stage.run(1);
  expect(LevelOutcome.isDecided).toBe(true);
});

// The top band is already leaving when the tip is asked for, so the search passes over it to the
// one below.
test('the tip is for a band that stays, not for one that is leaving', () => {
  const { root, low, top } = play();
  touch(top.node, { x: 0, y: 100 });
  root.levelLogic!.showGameTip();
  stage.run(0.25);
  expect([low.node.scale > 1.1, top.node.scale]).toEqual([true, 1]);
});

test.each([
  ['wins if all that are left roll away', true],
  ['loses if another band stops the last one', false],
])('the time-out %s', (_, isFree) => {
  const { root, low, top } = play();
  if (isFree) touch(top.node);
  touch(low.node, { x: 0, y: -40 });
  // The clock runs out while the lower band is still rolling. If the top band was touched too,
  // nothing is at rest and the stage may still be won.
  root.levelLogic!.countDown.timeCount = 0.05;
  stage.run(5);
  expect([root.curSubLevel, !!UIWind.get(UIDef.Urls.UI.GameFailUI)?.isShowing]).toEqual([isFree ? 2 : 1, !isFree]);
});
