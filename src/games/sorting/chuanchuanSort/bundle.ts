/*
 * Joins the levels, their builder, the texts and the tips of the skewer game into one bundle under
 * its folder name.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/stackSort/stackBoard';
import { stacksTip } from '../../../kits/stackSort/stacksTip';
import { chuanchuanSortLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Sort the skewers until like is with like. */
export default gameBundle({
  folder: 'chuanchuanSort',
  levels,
  level: chuanchuanSortLevel,
  // A level without a solution passes an empty list on, so `stacksTip` gets an array either way.
  tips: (level, { solution = [] }) => stacksTip(level, solution),
  texts,
  words: stackWords,
});
