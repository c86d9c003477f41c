import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import type { Node } from '../../src/engine';
import type { GameTipUI } from '../../src/flow/windows/GameTipUI';
import { type Ending, playOut } from '../../src/kits/replay/playOut';
import type { Solution, Spot, Touch } from '../../src/kits/replay/solution';
import { TipSteps } from '../../src/kits/tips/TipSteps';
import { type Board, type Entered, enterStage } from './game';
import { stageNames } from './stages';

type Played = Entered & { played: Node };

/** Games whose tips show only how some levels begin, and why. */
const beginnings: Partial<Record<GameTypeDef, string>> = {
  [GameTypeDef.GraphicChallenge]: 'the picture shows the closed fence, and the finger only what has to be done before',
};
/** Games whose tips name things that have gone elsewhere when it is their turn, and why. */
const elsewhere: Partial<Record<GameTypeDef, string>> = {
  [GameTypeDef.CutRopeWearMatch]: 'after each cut the other ropes swing',
  [GameTypeDef.GearRescue]: 'a rope whose hook is carried away takes its nut along',
};

/** What the tip window shows of a level. */
export interface ShownTip {
  /** What its finger does, one after the other, in the level's space. */
  touches: readonly Touch[];
  /** Whether a place is to be seen in its picture. */
  shows(spot: Spot): boolean;
}

function touchesOf({ gestures }: TipSteps, spotOf: (spot: Spot) => Spot): Touch[] {
  const touches: Touch[] = [];
  let stroke: Spot[] = [];
  for (const { ways, taps, goesOn } of gestures) {
    const [way, second] = ways.map((spots) => spots.map(spotOf));
    if (taps && way.length > 1) touches.push(...way.map((tap) => ({ tap })));
    else if (taps) touches.push({ tap: way[0], times: taps });
    else {
      stroke = [...stroke, ...(stroke.length ? way.slice(1) : way)];
      if (goesOn) continue;
      touches.push({ drag: stroke, with: second });
      stroke = [];
    }
  }
  return touches;
}

/** Reads the tip window over a level that has just begun; none where it shows no steps. */
export function readTip(level: Node): ShownTip | undefined {
  const window = UIWind.get(UIDef.Urls.UI.GameTipUI) as GameTipUI | undefined;
  const tip = window?.isShowing ? window.ui.tip_img.content : undefined;
  const frame = tip?.child('frame');
  const copy = frame?.child('view')?.children[0];
  const piece = copy && level.subtree().find(({ name }) => name === copy.name);
  if (!piece) return undefined;
  const touches = tip!.all(TipSteps).flatMap((steps) =>
    touchesOf(steps, ([x, y]) => {
      const place = level.toLocal(piece.toWorld(copy.toLocal(steps.node.toWorld({ x, y }))));
      return [place.x, place.y];
    }),
  );
  const shows = ([x, y]: Spot) => frame!.holds(copy.toWorld(piece.toLocal(level.toWorld({ x, y }))));
  return touches.length ? { touches, shows } : undefined;
}

/**
 * Plays a stage as its tip shows it: at the moments of its solution, but where the tip's finger goes. The solution itself
 * has only the keys outside the picture.
 */
function follow({ touches, shows }: ShownTip, { played, proof: { words } }: Played, solution: Solution) {
  const left = [...touches];
  let isShort = false;
  const instead = (touch: Touch): Touch | undefined => {
    const shown = left.shift();
    if (shown) return { ...touch, ...shown } as Touch;
    isShort ||= 'drag' in touch || shows(touch.tap);
    return isShort ? undefined : touch;
  };
  const ending = playOut({ root: played, solution, words: words && ((move) => (isShort ? [] : words(move))), instead });
  return { ending, isShort, hasMore: left.length > 0 };
}

/** Whether a stage is won by doing what its tip shows; answers what becomes of it else. */
export async function misledBy(tip: ShownTip, board: Board, index: number): Promise<Ending | undefined> {
  if (board.kind in elsewhere) return undefined;
  const entered = await enterStage(board, index);
  const solution = entered.proof.solutions[stageNames(board)[index]] ?? [];
  const { ending, isShort, hasMore } = follow(tip, entered, solution);
  if (ending.win || (isShort && board.kind in beginnings)) return undefined;
  if (!hasMore) return isShort ? { ...ending, fault: 'ends too early' } : ending;
  // It shows a stroke in parts, which may be done one by one.
  const { played: root } = await enterStage(board, index);
  const parts = playOut({ root, solution: tip.touches.flatMap((touch) => [touch, { wait: 3 }]) });
  return parts.win ? undefined : parts;
}
