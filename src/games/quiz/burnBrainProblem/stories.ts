/*
 * Holds three stories as data for shotsOf and filmOf, with two helpers that prepare their
 * pictures. A beat's moves are laid over the layout before it, so a player it doesn't name keeps
 * its stand, while each chapter starts afresh from its own set. A stand is replaced whole: to
 * change a motion alone, its place and scale must be repeated. A player enters when a beat first
 * names it and leaves by going out of the picture or to scale 0. Names in a layout must be keys of
 * players, since filmOf moves nobody else.
 */
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import bell from '~icons/fluent-emoji-flat/bell?raw';
import glove from '~icons/fluent-emoji-flat/boxing-glove?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import cabinet from '~icons/fluent-emoji-flat/file-cabinet?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import disc from '~icons/fluent-emoji-flat/flying-disc?raw';
import ladder from '~icons/fluent-emoji-flat/ladder?raw';
import mirror from '~icons/fluent-emoji-flat/mirror?raw';
import box from '~icons/fluent-emoji-flat/package?raw';
import pizza from '~icons/fluent-emoji-flat/pizza?raw';
import car from '~icons/fluent-emoji-flat/racing-car?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import shoe from '~icons/fluent-emoji-flat/running-shoe?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import board from '~icons/fluent-emoji-flat/skateboard?raw';
import calendar from '~icons/fluent-emoji-flat/tear-off-calendar?raw';
import teddy from '~icons/fluent-emoji-flat/teddy-bear?raw';
import { whole } from '../../../art/figures/build/whole';
import { bus } from '../../../art/figures/cast/bus';
import { cat } from '../../../art/figures/cast/cat';
import { goose } from '../../../art/figures/cast/goose';
import { mouse } from '../../../art/figures/cast/mouse';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { taxi } from '../../../art/figures/cast/taxi';
import { teacher } from '../../../art/figures/cast/teacher';
import { wolf } from '../../../art/figures/cast/wolf';
import type { Story } from './film';

/**
 * Makes a figure of each picture under the name that layouts use. The order of the names survives,
 * and as players are listed hindmost first, it decides who covers whom; that is why the stories
 * spread several calls between the animals instead of making one. A picture may serve twice under
 * two names, as teddy and ted do. Props can be given motions like the animals, as the rocket is
 * with 'jinzhang', and fall back on 'daiji' without one.
 */
const props = (pictures: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, raw]) => [name, whole(`burnBrainProblem ${name}`, raw, { aloft: true })]),
  );

/** The set's skateboard leans; this one stands on its wheels. */
const flat = (raw: string) => raw.replace('<g ', '<g transform="rotate(45 16 16)" ');

/** Where the players stand. */
const y = -230;

/**
 * Tree and toys are listed before the animals, thrown and offered things after them. In the first
 * chapter the disc is not in the set, so it grows at 60, 230 and then flies to x 700, past the
 * film's edge at 375. The wolf follows with its scale going from -2.8 to 2.8: filmOf takes the
 * sign from the end and blends the absolute sizes, so it turns round at once and doesn't shrink on
 * the way. The second set leaves the wolf out, so it grows on the spot when a beat names it.
 */
export const picnic: Story = {
  place: ['park', 0],
  players: { ...props({ tree, teddy, ted: teddy }), wolf, rabbit, ...props({ rock, disc, carrot, pizza }) },
  chapters: [
    {
      question: '大灰狼追来了！扔点什么？',
      set: { rabbit: [-190, y, 2.2, 'jinzhang'], wolf: [190, y, -2.8, 'gongji'] },
      wrong: {
        word: '石头',
        sign: rock,
        beats: [
          ['小兔使出吃奶的劲……', { rock: [-150, 200, 1.4], rabbit: [-190, y, 2.2, 'rengshengzi'] }, '扔绳子'],
          [
            '可惜，扔得太直了。',
            { rock: [-150, y + 10, 1.4], rabbit: [-40, y, 2.2, 'siwang2'], wolf: [210, y, -2.8, 'shengli'] },
            'pengzhuang',
          ],
        ],
      },
      right: {
        word: '飞盘',
        sign: disc,
        beats: [
          ['“哼，我可是狼，才不会……”', { disc: [60, 230, 1.5], wolf: [190, y, -2.8, 'qidai'] }, '扔绳子'],
          ['“汪！”', { disc: [700, 200, 1.5], wolf: [700, y, 2.8], rabbit: [-190, y, 2.2, 'shengli'] }, '小狗叫'],
        ],
      },
    },
    {
      question: '它快回来了！躲到哪儿？',
      isRightFirst: true,
      set: { rabbit: [-40, y, 2, 'sikao1'], tree: [210, y, 4], teddy: [-290, y, 1.7], ted: [-170, y + 30, 1.7] },
      wrong: {
        word: '大树下',
        sign: tree,
        beats: [
          ['树下凉快，又隐蔽。', { rabbit: [150, y, 2] }],
          ['大灰狼也这么想。', { wolf: [280, y, -2.6, 'shengli'], rabbit: [130, y, 2, 'jinzhang'] }, 'pengzhuang'],
        ],
      },
      right: {
        word: '玩具堆',
        sign: teddy,
        beats: [
          ['不许动，我是毛绒玩具。', { rabbit: [-220, y - 20, 1.4, 'jingzhi'] }],
          ['“这只做得真假，不要。”', { wolf: [60, y, -2.8, 'sikao1'] }, 'tanchutishi'],
        ],
      },
    },
    {
      question: '糟糕，打了个喷嚏！请它吃什么？',
      set: { rabbit: [-190, y, 2.2, 'jinzhang'], wolf: [190, y, -2.8, 'qidai'] },
      wrong: {
        word: '胡萝卜',
        sign: carrot,
        beats: [
          ['小兔献上了胡萝卜。', { carrot: [0, y + 90, 1.6] }, 'tanchutishi'],
          ['“真贴心，自带配菜！”', { wolf: [110, y, -3, 'shengli'], rabbit: [-190, y, 2.2, 'shibai'] }],
        ],
      },
      right: {
        word: '比萨',
        sign: pizza,
        beats: [
          ['“这也太香了吧！”', { pizza: [20, y + 90, 1.8], wolf: [170, y, -2.8, 'chifan'] }, 'chi'],
          [
            '从此，狼只追外卖车。',
            { pizza: [20, y + 90, 0], wolf: [150, y, -2.8, 'shengli'], rabbit: [-150, y, 2.2, 'shengli'] },
          ],
        ],
      },
    },
  ],
};

/**
 * The board is listed before the pig and the car after it, so the pig stands on the one and sits
 * behind the other. Board and pig both go from x -200 to 650 in the same time with the same
 * easing, which keeps the rider on; a new target for one needs the same shift for the other. The
 * school comes first because at scale 5 it would cover the others. The test wants each ending told
 * within five seconds, and shots grow with their lines, so a longer line or one more beat can
 * break it.
 */
export const late: Story = {
  place: ['street'],
  players: {
    ...props({ school, ladder }),
    bus,
    taxi,
    teacher,
    goose,
    ...props({ board: flat(board) }),
    pig,
    ...props({ car, glove, mirror, calendar }),
  },
  chapters: [
    {
      question: '要迟到啦！怎么去学校最快？',
      isRightFirst: true,
      set: { pig: [-200, y, 2.2, 'jinzhang'], bus: [290, y + 20, 3], taxi: [30, y + 10, 2.2] },
      wrong: {
        word: '赛车',
        sign: car,
        beats: [
          ['最高时速三百公里！', { car: [-190, y - 20, -3.2], pig: [-200, y + 20, 1.5, 'shengli'] }, '喇叭'],
          ['堵车时速：零公里。', { taxi: [80, y - 10, 2.4, 'jinzhang'], pig: [-200, y + 20, 1.5, 'shibai'] }, '喇叭'],
        ],
      },
      right: {
        word: '滑板',
        sign: board,
        beats: [
          ['别看它小……', { board: [-200, y - 50, 2], pig: [-200, y + 30, 2.2, 'shengli'] }, 'tanchutishi'],
          ['它可从来不堵车！', { board: [650, y - 50, 2], pig: [650, y + 30, 2.2] }, '扔绳子'],
        ],
      },
    },
    {
      question: '一只大鹅拦住了路！怎么办？',
      set: { pig: [-200, y, 2.2, 'jinzhang'], goose: [170, y, -3.4, 'gongji'] },
      wrong: {
        word: '拳套',
        sign: glove,
        beats: [
          ['小猪跟它比试比试。', { glove: [-80, y + 80, 1.2], pig: [-200, y, 2.2, 'gongji'] }, 'tanchutishi'],
          [
            '没人打得过大鹅。',
            { glove: [-600, 400, 1.2], goose: [180, y, -3.4, 'shengli'], pig: [-30, y, 2.2, 'siwang2'] },
            'pengzhuang',
          ],
        ],
      },
      right: {
        word: '镜子',
        sign: mirror,
        beats: [
          ['“天哪，这是谁？太美了！”', { mirror: [-30, y + 60, 2.4], goose: [170, y, -3.4, 'qidai'] }, 'tanchutishi'],
          ['大鹅看得入了迷。', { pig: [650, y - 40, 2.2] }],
        ],
      },
    },
    {
      question: '校门已经锁上了！怎么办？',
      set: { pig: [-230, y, 2.2, 'sikao1'], school: [110, y + 40, 5] },
      wrong: {
        word: '翻墙',
        sign: ladder,
        beats: [
          ['神不知，鬼不觉……', { ladder: [-110, y, 3], pig: [-110, y + 180, 1.7, 'yidong'] }],
          [
            '“来得正好，帮我大扫除！”',
            { teacher: [170, y, -2.6, 'zhaoduo'], pig: [-150, y, 2.2, 'shibai'] },
            'pengzhuang',
          ],
        ],
      },
      right: {
        word: '看日历',
        sign: calendar,
        beats: [
          ['等等，今天是……', { calendar: [-200, 130, 2.2] }, 'tanchutishi'],
          ['星期天！回家接着睡！', { pig: [-200, y, 2.4, 'shengli'] }],
        ],
      },
    },
  ],
};

/**
 * The cat is listed before the box and the mouse before the shoe, so each seems to be inside.
 * Rocket and mouse both travel 680 across and 1330 up, from -180, -230 to 500, 1100 and from -190,
 * -110 to 490, 1220, so the mouse keeps its seat. In the last wrong ending the mouse moves from
 * -200 to -165: 35 is below the 60 beyond which filmOf may put in 'run', so 'siwang2' shows from
 * the start of the shot. The fish goes by shrinking to scale 0.
 */
export const snack: Story = {
  place: ['room'],
  players: {
    ...props({ cabinet, cheese }),
    cat,
    ...props({ box, rocket, balloon }),
    mouse,
    ...props({ bell, shoe, fish }),
  },
  chapters: [
    {
      question: '猫守着厨房！怎么把它引开？',
      set: { mouse: [-220, y, 1.7, 'sikao1'], cat: [120, y, -2.8] },
      wrong: {
        word: '铃铛',
        sign: bell,
        beats: [
          ['给猫挂铃铛，叮叮当……', { bell: [-100, y + 110, 1.2, 'jinzhang'] }, '硬币'],
          ['“开饭铃？外卖到啦！”', { cat: [0, y, -3, 'shengli'], mouse: [-220, y, 1.7, 'jinzhang'] }, 'pengzhuang'],
        ],
      },
      right: {
        word: '纸箱',
        sign: box,
        beats: [
          ['只是一个普通的纸箱。', { box: [230, y - 30, 2.5], cat: [40, y, 2.8, 'qidai'] }, 'tanchutishi'],
          ['没有一只猫能拒绝纸箱。', { cat: [230, y + 50, -2], mouse: [-120, y, 1.7, 'shengli'] }],
        ],
      },
    },
    {
      question: '奶酪放得好高！怎么上去？',
      set: { mouse: [-180, y, 1.7, 'qidai'], cabinet: [150, y - 10, 4.4], cheese: [150, 160, 1.5] },
      wrong: {
        word: '火箭',
        sign: rocket,
        beats: [
          [
            '三、二、一，点火！',
            { rocket: [-180, y, 2.6, 'jinzhang'], mouse: [-190, y + 120, 1.2, 'shengli'] },
            'tanchutishi',
          ],
          ['听说月亮也是奶酪做的……', { rocket: [500, 1100, 2.6], mouse: [490, 1220, 1.2, 'xialuo'] }, '扔绳子'],
        ],
      },
      right: {
        word: '气球',
        sign: balloon,
        beats: [
          ['轻轻地，慢慢地……', { balloon: [-50, 230, 1.8], mouse: [-20, 60, 1.5, 'xialuo'] }, 'tanchutishi'],
          ['奶酪到手！', { balloon: [-50, 1100, 1.8], mouse: [-160, y, 1.7, 'shengli'], cheese: [-10, y, 1.5] }],
        ],
      },
    },
    {
      question: '纸箱塌了，猫过来了！拿什么？',
      isRightFirst: true,
      set: { mouse: [-220, y, 1.7, 'jinzhang'], cheese: [-90, y, 1.2], cat: [190, y, -2.8, 'gongji'] },
      wrong: {
        word: '跑鞋',
        sign: shoe,
        beats: [
          ['穿跑鞋，谁也追不上！', { shoe: [-220, y - 20, 2.2], mouse: [-200, y + 50, 1.5, 'shengli'] }, 'tanchutishi'],
          ['就是大了四十码。', { mouse: [-165, y + 50, 1.5, 'siwang2'], cat: [70, y, -2.8, 'shengli'] }, 'pengzhuang'],
        ],
      },
      right: {
        word: '小鱼干',
        sign: fish,
        beats: [
          ['“咳，我什么也没看见。”', { fish: [60, y + 100, 1.4], cat: [190, y, -2.8, 'chifan'] }, 'chi'],
          [
            '合作愉快，明晚见！',
            { fish: [60, y + 100, 0], cat: [170, y, -2.8, 'shengli'], mouse: [-220, y, 1.7, 'shengli'] },
          ],
        ],
      },
    },
  ],
};
