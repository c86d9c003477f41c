import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const pairOf = (level: number) =>
  level <= 10 ? 'ape' : level <= 15 ? 'tiger' : level <= 20 ? 'lamb' : 'rabbit';

const names = { ape: ['猩猩', '女孩'], tiger: ['老虎', '小猪'], lamb: ['狼', '小羊'], rabbit: ['狼', '兔子'] };

/** Where one piece may be carried, marked by arrows. */
const carries: Record<number, 0 | 1> = { 4: 1, 8: 0, 13: 1, 16: 0, 21: 1 };

/** Where a rope reaches from corner to corner of a cell. */
const slanted = [9, 14, 18];

export const texts: LevelWords = (level) => {
  const pair = names[pairOf(level)];
  const both = pair.join('和');
  const carried = pair[carries[level]];
  const first = carried
    ? `先把带箭头的${carried}拖到别的格子，\n再`
    : slanted.includes(level)
      ? '长绳子还能斜着拉，\n'
      : '';
  return {
    successTip: '真聪明！',
    ...(level === 19 || level === 24
      ? { task: '绳子不够用，怎么办？', gameTip: '把笼子拖到大灰狼身上。' }
      : {
          task: carried
            ? `带箭头的${carried}可以搬家`
            : slanted.includes(level)
              ? '绳子变长了，可以斜着拉'
              : `拉绳子，隔开${both}`,
          gameTip: `${first}在木桩之间拖动拉绳，\n把${both}完全隔开。`,
        }),
  };
};
