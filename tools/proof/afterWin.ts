import { GamingData } from '../../src/core/app/GamingData';
import {
  findLevel,
  getGameLevelConfigJson,
  getLevelTotalCount,
  levelAfter,
} from '../../src/core/catalogue/levelLookup';
import { StorageData } from '../../src/core/save/StorageData';
import { stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { isShowing, part, press, row, tap } from '../../src/menu/windowTouches';
import { lenderOf } from './boards';
import { type Board, proofOf } from './game';

/** The windows that tell of a win, with their ways on, of which one is in sight, and the coins that each brings. */
const winWindows = {
  GameWinUI: { btnNext: 0 },
  GameWinNewUI: { btnNextLevel: 20, btnMJMode: 0 },
} as const;
const windows = Object.keys(winWindows) as (keyof typeof winWindows)[];

/** Runs the game until something is so; answers whether it came to that. */
function runUntil(isSo: () => boolean): boolean {
  for (let steps = 600; steps > 0 && !isSo(); steps--) stage.step();
  return isSo();
}

const wonLevels = () =>
  Object.entries(StorageData.levelMsgMap).flatMap(([kind, states]) =>
    (states ?? []).flatMap((state, i) => (i && state ? `${kind}:${i}` : [])),
  );

/** The level that a list goes on with; an endless game begins again after its last one. */
function nextOf({ kind, level }: Board): Board | undefined {
  const isLoop = getGameLevelConfigJson(kind)!.isLoop;
  const next = isLoop ? (level % getLevelTotalCount(kind)) + 1 : levelAfter(kind, level);
  return next === undefined ? undefined : { kind, level: next };
}

/**
 * Of a player's first win, a moment ago: its own list keeps it, the reward comes, and the way on leads to the next
 * level, or to the game that is recommended. Answers what is not so.
 */
export async function lostAfterWin(board: Board): Promise<string | undefined> {
  const won = wonLevels().join();
  if (won !== `${board.kind}:${board.level}`) return `the save holds ${won || 'no level'} as won`;
  if (!runUntil(() => isShowing(...windows).includes(true))) return 'no window tells of the win';
  // Its keys may be deaf at first, for a finger that is still playing.
  stage.run(1);
  const window = windows[isShowing(...windows).indexOf(true)];
  const way = Object.entries(winWindows[window]).find(([name]) => part(window, name).node.activeInTree);
  if (!way) return 'the win has no way on';
  const [name, coins] = way;

  const { push: named } = findLevel(board.level, board.kind)!.levelCfg;
  // What is open already, as some games are from the menu's list on, is not offered, nor is what was won a moment ago.
  const isKnown = named === board.kind || (named !== undefined && StorageData.getGameTypeUnlock(named));
  const push = isKnown ? undefined : named;
  // An offer is taken in the game's own list, and declined in others.
  const isTaken = push !== undefined && !lenderOf(board);
  const next = isTaken ? { kind: push, level: 1 } : nextOf(board);
  // Steps don't wait for a game to arrive.
  if (next) await proofOf(next);
  const before = LevelRoot.inst.levelNode;
  tap(part(window, name));
  if (push !== undefined) {
    if (!isShowing('GamePushTipUI')[0]) return `kind ${push} is not recommended`;
    tap(part('GamePushTipUI', isTaken ? 'btnSure' : 'btnExit'));
    if (isTaken && !runUntil(() => isShowing('LevelSelectUI')[0])) return `the levels of kind ${push} do not follow`;
    if (isTaken) press(row('LevelSelectUI', 'list', 0));
  }
  const { coin } = StorageData.playerData;
  if (coin !== coins) return `the win brings ${coin} coins`;
  if (!next) return runUntil(() => isShowing('MainUI')[0]) ? undefined : 'the menu does not follow';
  const isThere = () => !LevelRoot.isLeft && ![undefined, before].includes(LevelRoot.inst.levelNode);
  const { kind, level } = next;
  if (runUntil(isThere) && GamingData.curGameType === kind && GamingData.curGameLevel === level) return undefined;
  return `${kind}:${level} does not follow`;
}
