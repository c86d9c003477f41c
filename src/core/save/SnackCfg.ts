const names = [
  ...'菠萝汁 葡萄汁 西瓜汁 蜜桃汁 草莓汁 橙子汁 青提汁 山竹汁 猕猴桃汁'.split(' '),
  ...'椰子汁 蓝莓汁 阳光玫瑰汁 百香果汁 香蕉汁 柿子汁 西红柿汁 榴莲汁 马蹄汁'.split(' '),
  ...'黑莓汁 蔬菜汁 花椰菜汁 牛油果汁 荔枝汁 青瓜汁 胡萝卜汁 枇杷汁 黄桃汁'.split(' '),
];

/** The juices that can be collected; `path` numbers the picture "icon<path>". */
export const SnackCfg = names.map((name, i) => ({ id: i + 1, name, path: String(i + 1) }));
