/** How the food follows on the belt, told before it starts. */
export const rhythms = {
  hold: '又长又慢，不用着急',
  twoLengths: '有长有短，短的少切两刀',
  taps: '零零散散，来一个点一下',
  endless: '超长面包，按住别放，留意末尾',
  bursts: '一阵猛切，一阵停手',
  surprises: '点、点、点……大面包来了再按住',
  beat: '小个子排着队，跟着节拍点',
  links: '香肠一节接一节，空隙里抬抬手',
  fastSurprises: '跑得飞快，看清长短再下刀',
  market: '各种节奏一起来，看准再下刀',
} as const;
export type Rhythm = keyof typeof rhythms;
