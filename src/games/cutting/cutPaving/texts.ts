/*
 * Gives each cutting board its words: the answer drawn from the board by `cutAnswer`, and for some
 * boards a task line.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { cutAnswer, type PavingLevel } from '../common/paving/level';

const first = '横着切一刀，下半块落下去铺路';
const pair = '两块都要切，三秒内切完两刀';
/** Festival lists play these before their players have met the game. */
const tasks: Record<number, string> = {
  30071: first,
  30072: '两头不一样高，要斜着切',
  30073: '一刀横穿，两块土一起落下',
  30074: '只切大块，别碰到旁边的小块',
  30075: pair,
  30101: '斜切中间大块，下半块落下铺路',
  30102: pair,
  30103: '切口接平两岸，球才滚得进洞',
  30126: first,
  30127: '只切大块，别碰到旁边的小块',
  30128: pair,
  30161: first,
  30162: '两头不一样高，要斜着切',
  30163: '等土块晃到缺口正上方再切',
  30164: pair,
};

/**
 * A prefabId without an entry spreads `false`, which adds nothing, so the result has no `task` key
 * at all rather than an undefined one.
 */
export const texts: LevelWords<PavingLevel> = (_level, prefabId, board) => ({
  ...cutAnswer(board),
  ...(prefabId in tasks && { task: tasks[prefabId] }),
});
