/*
 * Makes the stored levels. Cases name a body part, a cause and a line; make pairs them with the
 * level ids by position, refuses findings that crowd each other and adds a solution that can be
 * replayed.
 */
import { passOver } from '../common/lens/LensDef';
import { areApart } from '../common/lens/spread';
import type { Cause } from './art';
import { DiagnosticMasterLevelConfigJson } from './DiagnosticMasterLevelConfig.json';
import type { DiagnosticLevel, Finding } from './level';

/** Left and right as the doctor sees them. */
const body = {
  brain: [0, 262],
  temple: [-62, 240],
  throat: [-10, 106],
  leftLung: [-64, 26],
  rightLung: [70, 14],
  leftBelly: [-64, -108],
  rightBelly: [64, -108],
  leftArm: [-166, -6],
  leftHand: [-190, -112],
  rightHand: [190, -112],
  knee: [-66, -226],
  foot: [-84, -296],
} as const;

/**
 * Takes the place from the table, so that moving a body part moves all findings in it. For
 * instance, at('brain', …) gives x 0 and y 262.
 */
const at = (part: keyof typeof body, cause: Cause, line: string, tiny?: boolean): Finding => ({
  cause,
  x: body[part][0],
  y: body[part][1],
  line,
  tiny,
});

/**
 * The order decides which id a case gets: the first goes to 65001, the fifth to 65005. Each needs
 * four findings, as the logic asks for four and there are four dishes.
 */
const cases: readonly (DiagnosticLevel & { idea: string })[] = [
  {
    idea: 'where it hurts',
    patient: 'nauseated',
    paint: 'teal',
    opening: '医生，我肚子疼，嗓子也堵得慌……',
    thanks: '舒服多了！再也不乱吃东西了！',
    guide: true,
    findings: [
      at('leftBelly', 'softIceCream', '我就吃了五个甜筒……'),
      at('rightBelly', 'worm', '饭前我忘了洗手……'),
      at('throat', 'candy', '糖还没嚼，就咽下去了。'),
      at('rightLung', 'coin', '我以为那是巧克力金币！'),
    ],
  },
  {
    idea: 'tiny',
    patient: 'cold',
    paint: 'pink',
    opening: '脑袋发木，胸口闷，手脚冰凉……',
    thanks: '暖和啦！明天一定穿秋裤！',
    findings: [
      at('brain', 'snowflake', '打雪仗的时候没戴帽子。'),
      at('leftLung', 'microbe', '阿嚏！原来是它在捣乱！', true),
      at('rightHand', 'ice', '手套送给雪人了……'),
      at('foot', 'droplet', '鞋里进了雪水，一直没换。'),
    ],
  },
  {
    idea: 'in the limbs',
    patient: 'bandaged',
    paint: 'leaf',
    opening: '从滑板上摔下来，头晕，手脚都疼！',
    thanks: '不疼啦！下次一定戴好护具！',
    findings: [
      at('temple', 'dizzy', '怪不得我眼前全是星星。'),
      at('leftArm', 'fracture', '我是用这只胳膊撑的地……'),
      at('knee', 'fracture', '哎哟，膝盖也裂了条缝！', true),
      at('rightHand', 'pushpin', '地上怎么还有图钉啊！', true),
    ],
  },
  {
    idea: 'mostly tiny',
    patient: 'hot',
    paint: 'grape',
    opening: '浑身又热又痒，嗓子直冒烟！',
    thanks: '凉快了！我这就去多喝水！',
    findings: [
      at('brain', 'sun', '我在太阳底下玩了一下午。', true),
      at('throat', 'fire', '难怪一张嘴就像喷火！'),
      at('rightBelly', 'hotPepper', '中午的火锅是特辣的……', true),
      at('leftHand', 'mosquito', '就是它，叮了我八个包！', true),
    ],
  },
  {
    idea: 'no word of where',
    patient: 'sleepy',
    paint: 'sky',
    opening: '说不清哪儿难受，就是困……',
    thanks: '精神了！今晚九点就睡觉！',
    findings: [
      at('temple', 'videoGame', '满脑子都是“再玩一局”。', true),
      at('rightLung', 'alarmClock', '我的生物钟全乱了……', true),
      at('leftBelly', 'hotBeverage', '睡前不该喝三杯咖啡的。', true),
      at('rightHand', 'mobilePhone', '手机都长在手上啦！', true),
    ],
  },
];

/**
 * The result is keyed by prefabId. An id without a case would stop it with an error at the
 * destructuring, so the list and the cases have to grow together.
 */
export function make(): Record<string, unknown> {
  return Object.fromEntries(
    DiagnosticMasterLevelConfigJson.map(({ prefabId }, i) => {
      const { findings } = cases[i];
      // Checked before anything is returned, so one crowded case stops the whole run.
      if (!areApart(findings)) throw new Error(`The findings of case ${i + 1} lie too close.`);
      // Goes through the findings in the order of their targets, then presses the key. The idea is
      // spread into the record along with the level's own fields.
      return [prefabId, { ...cases[i], solution: [...findings.map(({ tiny }, k) => passOver(k, tiny)), 'done'] }];
    }),
  );
}
