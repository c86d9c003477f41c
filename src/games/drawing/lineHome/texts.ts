import type { LevelWords } from '../../../core/catalogue/levelRecords';
import levels from './levels.json';

const praise = [
  '太棒了，安全到家啦！',
  '画得真好，一路平安！',
  '好聪明，一步也没走错！',
  '小动物们给你点赞！',
  '路线漂亮极了！',
  '你是最棒的小向导！',
  '真厉害，这都难不倒你！',
  '回家的感觉真好！',
  '眼明手快，佩服佩服！',
  '又送大家回家啦，真贴心！',
];

interface Board {
  stars?: unknown;
  rafts?: unknown;
  bridges?: unknown;
  walkers: readonly unknown[];
  strangers?: unknown;
}
const boards = levels as Record<number, Board>;

/** Not in the list: that is loaded at the start, and these are needed only in the game. */
export const texts: LevelWords = (_level, prefabId) => {
  const { stars, rafts, bridges, walkers, strangers } = boards[prefabId];
  const hasStars = Boolean(stars || rafts);
  const isAlone = walkers.length === 1 && !strangers;
  return {
    successTip: praise,
    // Who comes home without all the stars has lost. Only on a bridge may lines cross.
    task: `${hasStars ? '带上星星回家' : '画线送小动物回家'}${isAlone ? '' : bridges ? '，别相碰' : '，线别交叉'}`,
    gameTip: '按住小动物画线，\n送它回自己的家，大家别相碰。',
    ...(hasStars && { gameAnswer: '路上要带齐星星。' }),
  };
};
