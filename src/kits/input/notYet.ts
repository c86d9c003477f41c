import hourglass from '~icons/fluent-emoji-flat/hourglass-not-done?raw';
import { ink, white } from '../../art/drawing/palette';
import { disc, drawing, faded } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { SoundMgr } from '../../core/services/SoundMgr';
import { assign, ease, type Point, pictureNode, stage, stopTweens, tween } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';

const picture = () =>
  drawing('not yet', [0, 0, 88, 94], () =>
    [disc(44, 50, 42, ink, faded(0.2)), disc(44, 44, 42, white), placed(hourglass, 44, 44, 58)].join(''),
  );
/** How far from the fingertip the sign stands, so that the finger doesn't hide it. */
const away = 92;

/**
 * Answers a touch that comes while the board is closed, since something still flies: a small sand glass over the finger
 * says that it was no move. None is kept for later.
 */
export function notYet(finger: Point): void {
  if (LevelOutcome.isDecided || !LevelRoot.inst?.node.valid) return;
  const { root } = LevelRoot.inst;
  const sign = root.child('notYet') ?? pictureNode('notYet', picture(), { zIndex: 99 });
  if (!sign.parent) root.add(sign);
  // Over the keys at the screen's upper edge there is no room, so it shows below them.
  const up = finger.y + 1.5 * away < stage.top ? away : -1.3 * away;
  const { x, y } = root.toLocal({ x: finger.x, y: finger.y + up });
  SoundMgr.playSound('稍等');
  stopTweens(sign);
  assign(sign, { x, y, scale: 0.5, angle: 0, opacity: 255 });
  tween(sign)
    .to(0.12, { scale: 1 }, ease.backOut)
    .to(0.06, { angle: 12 })
    .to(0.1, { angle: -12 })
    .to(0.06, { angle: 0 })
    .delay(0.12)
    .to(0.14, { opacity: 0 })
    .start();
}
