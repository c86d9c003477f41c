import { bear } from '../../../art/figures/cast/bear';
import { boy } from '../../../art/figures/cast/boy';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { farmer } from '../../../art/figures/cast/farmer';
import { girl } from '../../../art/figures/cast/girl';
import { monkey } from '../../../art/figures/cast/monkey';
import { mouse } from '../../../art/figures/cast/mouse';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { prince } from '../../../art/figures/cast/prince';
import { princess } from '../../../art/figures/cast/princess';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { santa } from '../../../art/figures/cast/santa';
import { teacher } from '../../../art/figures/cast/teacher';
import { wizard } from '../../../art/figures/cast/wizard';
import { type Theme, theme } from '../common/enclosure/theme';

/** In the order in which they are met. */
export const themes: Readonly<Record<string, Theme>> = {
  carrots: theme(rabbit, 'meadow', 'one kind', 'carrot', 'rock', '画绳圈住胡萝卜，别圈石头'),
  bananas: theme(monkey, 'dusk', 'one kind', 'banana', 'cactus', '圈住香蕉，别圈仙人掌'),
  shells: theme(girl, 'beach', 'several kinds', 'spiralShell star', 'crab rock octopus', '圈住海螺和星星'),
  gifts: theme(santa, 'snow', 'one kind', 'wrappedGift', 'bomb', '圈住礼物，别圈炸弹'),
  apples: theme(pig, 'autumn', 'look-alikes', 'redApple', 'tomato cherries', '只圈苹果，看仔细哦'),
  sheep: theme(farmer, 'meadow', 'one kind', 'ewe', 'wolf', '圈住小羊，别圈大灰狼', { isWild: true }),
  red: theme(
    girl,
    'snow',
    'colour',
    'redApple strawberry tomato hotPepper cherries',
    'banana broccoli grapes cucumber lemon',
    '圈住红色的东西',
    { word: '红色' },
  ),
  fish: theme(cat, 'beach', 'one kind', 'fish', 'hikingBoot', '圈住小鱼，别圈旧靴子'),
  roses: theme(prince, 'meadow', 'look-alikes', 'rose', 'tulip sunflower', '只圈玫瑰，送给公主', { partner: princess }),
  upsideDown: theme(
    boy,
    'snow',
    'upside down',
    'snowman:down teddyBear:down babyChick:down',
    'snowman teddyBear babyChick',
    '圈住头朝下的',
    { word: '头朝下' },
  ),
  bones: theme(dog, 'dusk', 'one kind', 'bone', 'bomb cactus', '只圈住骨头'),
  large: theme(teacher, 'beach', 'numbers', '6 7 8 9', '1 2 3 4 5', '圈住比5大的数', { word: '比5大' }),
  chicks: theme(farmer, 'autumn', 'several kinds', 'babyChick egg', 'fox snake', '圈住小鸡和鸡蛋', { isWild: true }),
  honey: theme(bear, 'autumn', 'one kind', 'honeyPot', 'mushroom', '圈住蜂蜜，别圈毒蘑菇'),
  balls: theme(boy, 'beach', 'look-alikes', 'basketball', 'tangerine cookie coin', '只圈篮球，看仔细哦'),
  green: theme(
    panda,
    'autumn',
    'colour',
    'broccoli cucumber greenApple cactus',
    'carrot eggplant redApple banana grapes',
    '圈住绿色的东西',
    { word: '绿色' },
  ),
  treasure: theme(wizard, 'dusk', 'several kinds', 'gemStone coin', 'rock snake bone', '圈住宝石和金币'),
  snacks: theme(mouse, 'snow', 'several kinds', 'cheeseWedge cookie', 'bomb hotPepper socks', '圈住奶酪和饼干'),
  small: theme(
    mouse,
    'autumn',
    'size',
    'cheeseWedge:small cookie:small redApple:small',
    'cheeseWedge:large cookie:large redApple:large',
    '圈住个头小的',
    { word: '个头小的' },
  ),
  moons: theme(rabbit, 'dusk', 'look-alikes', 'crescentMoon', 'banana lemon', '只圈月亮，看仔细哦'),
  inedible: theme(
    pig,
    'meadow',
    'all but',
    'basketball rock socks coin books drum',
    'tangerine bread cookie egg redApple banana cheeseWedge',
    '圈住所有不能吃的',
    { word: '不能吃的' },
  ),
  yellow: theme(
    monkey,
    'meadow',
    'colour',
    'banana lemon star cheeseWedge crescentMoon',
    'tomato eggplant blueberries greenApple gemStone',
    '圈住黄色的东西',
    { word: '黄色' },
  ),
  even: theme(teacher, 'meadow', 'numbers', '2 4 6 8 10 12 14 16', '1 3 5 7 9 11 13 15', '圈住所有的双数', {
    word: '双数',
  }),
  rightwards: theme(cat, 'beach', 'facing', 'tropicalFish:back fish:back', 'tropicalFish fish', '圈住往右游的', {
    word: '往右游',
  }),
  redFruit: theme(
    bear,
    'autumn',
    'two signs',
    'redApple strawberry cherries',
    'hotPepper rose ladyBeetle banana lemon blueberries greenApple',
    '圈住红色的水果',
    { word: '红色水果' },
  ),
  threes: theme(wizard, 'snow', 'numbers', '3 6 9 12 15 18 21 24 27', '4 7 8 10 13 14 16 20 23 25', '圈住3的倍数', {
    word: '3的倍数',
  }),
  beasts: theme(teacher, 'dusk', 'words', '马 牛 羊 狗 猫 鸡 鱼', '火 山 花 月 日 车 水 米', '圈住动物的名字', {
    word: '动物',
  }),
  sevens: theme(teacher, 'beach', 'numbers', '7 17 27 70 72 37 75', '1 11 12 14 21 24 41 61', '圈住带7的数', {
    word: '带7的数',
  }),
  machines: theme(
    boy,
    'meadow',
    'two signs',
    'airplane rocket',
    'eagle butterfly honeybee bus sailboat bicycle',
    '圈住会飞的，动物除外',
    { word: '会飞的机器' },
  ),
  tens: theme(
    teacher,
    'dusk',
    'numbers',
    '1+9 2+8 3+7 4+6 5+5 7+3 8+2',
    '2+7 3+8 4+5 6+5 7+4 6+3 9+2 4+4',
    '圈住得数是10的算式',
    { word: '等于10' },
  ),
  waters: theme(teacher, 'snow', 'words', '河 海 湖 江 洗 汗', '花 草 吃 树 妈 桥 冰 冷', '圈住三点水的字', {
    word: '三点水',
  }),
  yellowThings: theme(
    monkey,
    'dusk',
    'two signs',
    'star cheeseWedge crescentMoon babyChick',
    'banana lemon greenApple gemStone broccoli blueberries',
    '圈住黄色的，水果除外',
    { word: '黄色非水果' },
  ),
  teens: theme(teacher, 'meadow', 'numbers', '11 12 13 14 16 17 18 19', '2 5 8 9 21 23 30 41 91', '圈住十几的数', {
    word: '十几',
  }),
};
