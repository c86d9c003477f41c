/** How sliding boards are won, for the level lists of all games that have them. */
export const slideMergeTip = '滑动方块，按照提示顺序从小到大合并同种方块，注意空间不够合成会失败。';
