/** What all levels of stacks of one kind share. */
export const stackTip = (holder: string, measure: string, item: string, last = '注意看还放得下几个。'): string =>
  `点${holder}顶上的${item}，再点另一${measure}，\n和同类放一起，${last}`;

/** What all levels of strings of one kind share: each item hangs under its own kind, and the string under its sign. */
export const chainTexts = (item: string, sign: string) => ({
  task: `把一样的${item}接到同样的${sign}下`,
  gameTip: `一样的${item}才能接在一起，\n每串还要和上面的${sign}一样。`,
});
