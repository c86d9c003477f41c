/*
 * Plays the game for a replay: it dismisses the rules, asks findTen for a frame and returns one
 * drag across it, while goodScore reads the points reached.
 */
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { stage } from '../../../engine';
import type { Bot, Goal } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import type { MergeTenTipUI } from '../../../menu/challenges/MergeTenTipUI';
import { MergeTenGameLogic } from './MergeTenGameLogic';
import { findTen, middleOf } from './tens';

const running = () => stage.root.first(MergeTenGameLogic);

/** Closes the rules, then frames whatever the tip would mark. */
export const tenBot: Bot = () => {
  const rules = UIWind.get(UIDef.Urls.UI.MergeTenTipUI) as MergeTenTipUI | undefined;
  if (rules?.isShowing) rules.onClickBack();
  const logic = running();
  // Gives nothing while the opening runs, after the end or when no ten is left.
  const area = logic?.loop && findTen(logic.matrix)?.area;
  if (!area) return undefined;
  // Opposite corners suffice, as the selection spans them.
  const corners = [middleOf(area.top, area.left), middleOf(area.bottom, area.right)];
  return [{ drag: corners.map((corner) => spotOf(logic.center, corner)) }];
};

export const goodScore: Goal = { what: 'points', count: () => running()?.score ?? 0, least: 70 };
