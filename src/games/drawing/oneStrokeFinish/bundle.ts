/*
 * Hands the level builder, level data, texts, tips and move reader over as one bundle for the
 * `oneStrokeFinish` folder.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { oneStrokeFinishLevel, tips, words } from './level';
import levels from './levels.json';

/** Trace all dashed lines in one stroke. */
export default gameBundle({
  folder: 'oneStrokeFinish',
  levels,
  level: oneStrokeFinishLevel,
  texts: () => ({ gameTip: '', successTip: ['一笔点亮了星空！', '一笔到底，真流畅！', '不重不漏，完美！'] }),
  tips,
  words,
});
