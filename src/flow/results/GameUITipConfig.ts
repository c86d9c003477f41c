/** What the windows after and between levels say at their foot. */
export const GameUITipConfig = [
  '查看提示或使用关卡道具能助你通关哦!',
  '想挑战更多高难度关卡,就去难度飙升!',
  '要体验更多有趣玩法吗?去更多玩法吧!',
] as const;
