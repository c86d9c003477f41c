/** What the start tip says where a stage brings something new. */
const rules: Record<string, string> = {
  twoLengths: '有长有短，快到头就松手',
  taps: '又短又圆，点一下就松手',
  bone: '骨头切不动，等肉来了再下刀',
  narrowGaps: '空隙很窄，松手要快',
  surprises: '长的后面藏着短的，别贪刀',
  stone: '果核切不动，切到一半先停刀',
  beat: '小个子排着队，跟着节拍点',
  fastSurprises: '传送带跑得飞快，看准了再按',
  market: '什么都有，骨头和果核别碰',
};
export const ruleOf = (idea: string) => rules[idea] ?? '按住切菜，松手停刀，切空三次刀就断';
