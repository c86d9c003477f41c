/*
 * Ties three level numbers to their stories and hands storyLevel over to build them. Each story
 * comes through solved, which adds the taps that win it.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { solved, storyLevel } from './level';
import { late, picnic, snack } from './stories';

/** Stories in which one of two answers leads on. */
export default gameBundle({
  folder: 'burnBrainProblem',
  levels: {
    73001: solved(picnic, 'the wolf is a dog at heart'),
    73002: solved(late, 'the slow way is quicker'),
    73003: solved(snack, 'think like a cat'),
  },
  level: storyLevel,
  texts: () => ({
    successTip: ['机智过人，结局圆满！', '选得真妙！', '好主意！'],
    gameTip: '看起来最厉害的办法，\n往往最不靠谱。\n想想对方喜欢什么。',
  }),
});
