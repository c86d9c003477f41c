/** The praises that several games share. */
export const praises = [
  '不可思议！',
  '堪称奇迹！',
  '无人能及！',
  '有点东西！',
  '还不错嘛！',
  '难以置信！',
  '干得漂亮！',
  '天纵之才！',
  '你真厉害！',
  '永远的神！',
];
