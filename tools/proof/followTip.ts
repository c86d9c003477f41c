import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import type { Node } from '../../src/engine';
import type { GameTipUI } from '../../src/flow/windows/GameTipUI';
import type { Hand } from '../../src/kits/replay/Hand';
import { type Ending, playOut } from '../../src/kits/replay/playOut';
import type { Solution, Spot, Touch } from '../../src/kits/replay/solution';
import { TipSteps } from '../../src/kits/tips/TipSteps';
import { type Board, type Entered, enterStage } from './game';
import { type Hold, holdsOf, wayWith } from './heldPieces';
import { stageNames } from './stages';

type Played = Entered & { played: Node };

/**
 * Seconds for which people look at what has come of a step. A step may miss while things are on their way: whoever has seen
 * that takes more time.
 */
const looks = [1, 2];
/** How often a finger goes along a way that it rubs. */
const rubbings = 4;
/** The words by which a tip asks for all steps without a look between. */
const inOneGo = '一口气';

interface ShownTouch {
  touch: Touch;
  hold?: Hold;
}

/** What the tip window shows of a level. */
export interface ShownTip {
  /** What its finger does, one after the other, in the level's space. */
  touches: readonly ShownTouch[];
  isInOneGo: boolean;
  /** Whether a place is to be seen in its picture. */
  shows(spot: Spot): boolean;
}

function touchesOf(level: Node, steps: TipSteps, spotOf: (spot: Spot) => Spot): ShownTouch[] {
  const touches: ShownTouch[] = [];
  const holds = holdsOf(level, steps);
  let stroke: Spot[] = [];
  for (const [i, { ways, taps, rubs, goesOn }] of steps.gestures.entries()) {
    const [way, second] = ways.map((spots) => spots.map(spotOf));
    if (taps && way.length > 1) touches.push(...way.map((tap) => ({ touch: { tap } })));
    else if (taps) touches.push({ touch: { tap: way[0], times: taps } });
    else {
      stroke = [...stroke, ...(stroke.length ? way.slice(1) : way)];
      if (goesOn) continue;
      touches.push({ touch: { drag: stroke, with: second, ...(rubs && { times: rubbings }) }, hold: holds[i] });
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
    touchesOf(level, steps, ([x, y]) => {
      const place = level.toLocal(piece.toWorld(copy.toLocal(steps.node.toWorld({ x, y }))));
      return [place.x, place.y];
    }),
  );
  const shows = ([x, y]: Spot) => frame!.holds(copy.toWorld(piece.toLocal(level.toWorld({ x, y }))));
  const isInOneGo = `${window!.ui.tip_text.text}${window!.ui.note.text}`.includes(inOneGo);
  return touches.length ? { touches, isInOneGo, shows } : undefined;
}

/** What each step is once it is its turn. */
const touchesIn = (level: Node, touches: readonly ShownTouch[]) =>
  touches.map(({ touch, hold }): (() => Touch) => {
    if (!hold || !('drag' in touch)) return () => touch;
    const way = wayWith(level, touch.drag, hold);
    return () => ({ ...touch, drag: way() });
  });

/** With time to look before each step that isn't timed. */
const withLooks = (solution: Solution, look: number): Solution =>
  solution.flatMap((move, i) => {
    const isStep = typeof move === 'string' || (('tap' in move || 'drag' in move) && move.at === undefined);
    return i && isStep ? [{ wait: look }, move] : [move];
  });

/**
 * Plays a stage as its tip shows it: after the waits of its solution, but where the tip's finger goes, and at the pace of
 * people, who look what comes of each step. The solution itself has only the keys outside the picture.
 */
function follow({ touches, shows }: ShownTip, { played, proof }: Played, solution: Solution, hand?: Hand) {
  const { words } = proof;
  const left = touchesIn(played, touches);
  let isShort = false;
  const instead = (touch: Touch): Touch | undefined => {
    const shown = left.shift()?.();
    // Who rubs goes on for as long as it takes.
    if (shown) return { ...touch, ...shown, ...('drag' in shown && touch.times && { times: touch.times }) } as Touch;
    isShort ||= 'drag' in touch || shows(touch.tap);
    return isShort ? undefined : touch;
  };
  const known = words && ((move: string) => (isShort ? [] : words(move)));
  const ending = playOut({ root: played, solution, words: known, instead, hand });
  return { ending, isShort, hasMore: left.length > 0 };
}

/** Whether a stage is won by doing what its tip shows; answers what becomes of it else. */
export async function misledBy(
  tip: ShownTip,
  board: Board,
  index: number,
  newHand?: () => Hand,
): Promise<Ending | undefined> {
  let misled: Ending | undefined;
  for (const look of tip.isInOneGo ? [0] : looks) {
    const entered = await enterStage(board, index);
    const stored = entered.proof.solutions[stageNames(board)[index]] ?? [];
    const solution = look ? withLooks(stored, look) : stored;
    const { ending, isShort, hasMore } = follow(tip, entered, solution, newHand?.());
    if (ending.win) return undefined;
    if (hasMore) return misledByParts(tip, board, index, newHand);
    misled = isShort ? { ...ending, fault: 'ends too early' } : ending;
  }
  return misled;
}

/** It shows a stroke in parts, which may be done one by one. */
async function misledByParts(tip: ShownTip, board: Board, index: number, newHand?: () => Hand) {
  const { played: root } = await enterStage(board, index);
  const parts = playOut({
    root,
    solution: tip.touches.flatMap(({ touch }) => [touch, { wait: 3 }]),
    hand: newHand?.(),
  });
  return parts.win ? undefined : parts;
}
