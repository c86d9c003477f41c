/*
 * Picks, by store and operator, the predicate that says whether the box may show. boxRule
 * evaluates nothing itself: the caller hands the manager to the returned rule, which reads its
 * state at that moment.
 */
import { AD_PLATFORM, type YUNYING } from './Ad_Data_Base';
import type { Ad_Mgr } from './Ad_Mgr';

type Rule = (state: Ad_Mgr) => boolean;
/**
 * A store has to give other, so boxRule can fall back on it without a check.
 */
type Rules = Partial<Record<YUNYING, Rule>> & { other: Rule };

const always = () => true;
const never = () => false;
const strongDrumaven: Rule = (state) => state.Check_Time && state.Drumaven_Type >= 3;

const rules: Partial<Record<AD_PLATFORM, Rules>> = {
  [AD_PLATFORM.VIVO_RPK]: {
    Selvo: (state) => state.Check_Time && state._Is_Selvo_Hei,
    Drumaven: strongDrumaven,
    Kastrel: (state) => state.Is_Show_Box_Kastrel,
    Yorrin: (state) => state.Is_Holiday,
    Halvek: always,
    Tessarin: never,
    Oskuval: never,
    other: (state) => state.Check_Time && state.Is_Area,
  },
  [AD_PLATFORM.OPPO_RPK]: {
    Drumaven: strongDrumaven,
    Kastrel: never,
    Yorrin: never,
    Oskuval: never,
    Selvo: (state) => state.Is_Holiday,
    other: (state) => state.Check_Hei_Time && state.Is_Area,
  },
};

/** When a build of this store and operator may show the box. */
export function boxRule(platform?: AD_PLATFORM, operator?: YUNYING): Rule {
  const own = platform && rules[platform];
  if (!own) return never;
  // Tessarin has no entry under OPPO_RPK and so gets other there, while under VIVO_RPK its own
  // entry refuses.
  return (operator && own[operator]) || own.other;
}
