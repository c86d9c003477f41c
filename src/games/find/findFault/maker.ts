/*
 * Makes the content of each level in the config, keyed by prefab id. Diary and hidden-role levels
 * are dealt with first; for the rest a running credit picks the way of asking, use counts pick
 * topic and room, and dice seeded by the level draw the scene. Credit and counts carry over, so a
 * change to one level can shift the choices of the later ones. At the end some boards are replaced
 * by ones that ask for two things.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { diaryOf, type Entry } from '../common/faults/diary';
import { makeScene, settingOf } from '../common/faults/makeScene';
import { type Family, type Topic, topics, twos } from '../common/faults/topics';
import type { RoomName, Setting } from '../common/scenes/rooms';
import type { Thing } from '../common/scenes/things';
import { FindFaultLevelConfigJson, isDiary, isHiddenRole } from './FindFaultLevelConfig.json';
import { makeFrights } from './makeFrights';
import { makeRole } from './roles/makeRole';

const seed = 12;

/**
 * Taken by the level's index, so a diary level has to be among the first four. Of the two signs in
 * brackets the second fits the sentence: in 公[圆园] it is 园.
 */
const diaries: readonly Entry[] = [
  [
    'diary: same sound',
    '4月12日　星期六　晴',
    '今天天气真好，我和爸爸去公[圆园]玩。小鸟在树上唱[哥歌]，小鱼在水里[油游]泳。我吃了一个又大又红的[平苹]果，心里真高[性兴]！',
  ],
  [
    'diary: look-alikes',
    '5月18日　星期日　晴',
    '[令今]天是妈妈的生日。我画了一只小[乌鸟]送给她，[牛午]饭后又帮她扫[他地]。晚上[太大]家一起吃蛋糕，妈妈的眼[晴睛]笑成了弯月亮。',
  ],
  [
    'diary: one sign, right here and wrong there',
    '9月27日　星期六　多云',
    '小明说下午[在再]来找我玩。我在门口等了一会儿，又坐[再在]树下等。他来了！我们[再在]院子里踢球，踢完一场[在再]来一场。天快黑了，妈妈在楼上喊我吃饭，我们才说[在再]见，明天再玩。',
  ],
  [
    'diary: mixed',
    '10月6日　星期一　晴',
    '中秋节到了，我们全家[座坐]在院子里[尝赏]月。月亮[向像]一个大玉盘，奶奶[瑞端]来月[拼饼]和[萄葡]萄，给我讲[常嫦]娥的[古故]事。我[以已]经困了，还想[在再]听一[篇遍]。这个夜晚真[辛幸]福！',
  ],
];

/** The level at which each way of asking comes in: every second one at first, later before the known ones wear out. */
const begins: readonly (readonly [Family | 'frights', number])[] = [
  ['kinds', 5],
  ['sames', 6],
  ['upsides', 7],
  ['qualities', 9],
  ['frights', 10],
  ['dyed', 12],
  ['colours', 15],
  ['strays', 20],
  ['bitten', 27],
  ['looks', 36],
  ['knowledge', 47],
  ['singles', 59],
  ['doubles', 86],
];
/** How often a family returns, against the others. */
const weights: Record<Family | 'frights', number> = {
  kinds: 4,
  sames: 2.4,
  upsides: 1.3,
  qualities: 3,
  frights: 2.6,
  dyed: 1.2,
  colours: 2,
  strays: 1.2,
  bitten: 1,
  looks: 1,
  knowledge: 1.6,
  singles: 2,
  doubles: 1,
};
const haunts: readonly RoomName[] = [
  'bedroom',
  'living',
  'classroom',
  'kitchen',
  'forest',
  'toyShop',
  'bathroom',
  'park',
  'workshop',
  'street',
  'farm',
  'market',
];

/** From here on one thing among its like is found at a glance: every second time two are asked for at once. */
const twoFrom = 72;

/** It rises quickly at first: who has found a few things wants more of them, and better hidden. */
const hardnessOf = (level: number) => (level / FindFaultLevelConfigJson.length) ** 0.35;

/** Boards of their own, so that they change no others. */
function askForTwo(levels: Record<string, unknown>, prefabs: readonly number[]): void {
  for (const [i, prefab] of prefabs.entries()) {
    const topic = twos[i % twos.length];
    // The prefab id leads back to the level, counted from 1, which sets both the seed and the
    // hardness.
    const level = FindFaultLevelConfigJson.findIndex(({ prefabId }) => prefabId === prefab) + 1;
    const dice = new Dice(seeded(seedOf(seed, 'two', level)));
    const board = makeScene(topic, settingOf(topic.rooms[0], level, dice), hardnessOf(level), dice);
    levels[prefab] = { ...board, solution: ['all'] };
  }
}

type Scene = ReturnType<typeof makeScene>;

/**
 * Sorted and without duplicates, so that scenes asking for the same things give the same question,
 * whatever the order of their targets.
 */
const wantedIn = ({ targets }: Scene) => [...new Set(targets.map(([name]) => name))].sort();
const questionOf = (scene: Scene) => [scene.title, scene.room, ...wantedIn(scene)].join();

/** A question that comes again in the same room asks for other things there: one or two of the last ones stay away. */
function askedAnew(topic: Topic, setting: Setting, level: number, scene: Scene, asked: ReadonlySet<string>): Scene {
  const dice = new Dice(seeded(seedOf(seed, 'again', level)));
  const wanted = wantedIn(scene);
  // With only one or two different things wanted, a repeated question is accepted as it is.
  if (wanted.length < 3 || !asked.has(questionOf(scene))) return scene;
  for (let tries = 0; tries < 12; tries++) {
    // One thing stays away in the first six tries and two in the last six, but with three wanted
    // it is one throughout. If all twelve tries repeat a question, the first scene is kept.
    const away = dice.mix(wanted).slice(0, tries < 6 || wanted.length < 4 ? 1 : 2);
    const fits = (thing: Thing) => topic.fits(thing) && !away.includes(thing.id);
    const clear = (thing: Thing) => topic.clear(thing) && !away.includes(thing.id);
    const other = makeScene({ ...topic, fits, clear, rounds: 3 }, setting, hardnessOf(level), dice);
    if (!asked.has(questionOf(other))) return other;
  }
  return scene;
}

export function make(): Record<string, unknown> {
  const levels: Record<string, unknown> = {};
  const credit = new Map<string, number>();
  const uses = new Map<unknown, number>();
  const used = (what: unknown) => uses.get(what) ?? 0;
  const use = (what: unknown) => uses.set(what, used(what) + 1);
  // On a tie the earlier one stays. An empty list throws: no family is open before level 5, so the
  // levels before it have to be diaries or roles.
  const leastUsed = <T>(list: readonly T[], cost: (one: T) => number) =>
    list.reduce((a, b) => (cost(b) < cost(a) ? b : a));
  const lastRooms: RoomName[] = [];
  // The penalty keeps the rooms of the last three scenes out as long as another choice costs less.
  const recent = (room: RoomName) => (lastRooms.slice(-3).includes(room) ? 100 : 0);
  const alike: number[] = [];
  const asked = new Set<string>();
  let roles = 0;

  for (const [i, { prefabId }] of FindFaultLevelConfigJson.entries()) {
    const level = i + 1;
    const dice = new Dice(seeded(seedOf(seed, 'board', level)));
    if (isDiary(level) || isHiddenRole(level)) {
      levels[prefabId] = isDiary(level) ? diaryOf(diaries[i], i) : makeRole(roles++, dice);
      continue;
    }
    const open = begins.filter(([, from]) => from <= level).map(([family]) => family);
    // Each open family gains its weight and the chosen one pays the sum of them, so the credits
    // add up to zero after each board. If levels 5 to 7 bring in kinds, sames and upsides, they
    // stand at 8, -1.6 and -6.4; level 8 raises them to 12, 0.8 and -5.1, and kinds is chosen and
    // drops to 4.3.
    for (const family of open) credit.set(family, (credit.get(family) ?? 0) + weights[family]);
    // At the level where it comes in, a family is asked whatever its credit.
    const newcomer = begins.find(([, from]) => from === level)?.[0];
    const family = newcomer ?? leastUsed(open, (one) => -credit.get(one)!);
    if (family === 'sames' && level >= twoFrom) alike.push(prefabId);
    credit.set(family, credit.get(family)! - open.reduce((sum, one) => sum + weights[one], 0));
    // A new way of asking begins easy.
    const hardness = hardnessOf(level) * (newcomer ? 0.4 : 1);

    // The least penalty among its rooms counts, so a topic is put off only if all its rooms are
    // recent.
    const topic =
      family === 'frights'
        ? undefined
        : leastUsed(topics[family], (one) => used(one) + Math.min(...one.rooms.map(recent)));
    const pair = (room: RoomName) => `${topic?.title} ${room}`;
    // A twelfth for each use lets the room's total decide between pairs used equally often: a new
    // pair in a room used six times costs 0.5, less than the 1 of a pair used once.
    const room = leastUsed(
      topic?.rooms ?? haunts,
      (one) => used(pair(one)) + recent(one) + (topic ? used(one) / 12 : 0),
    );
    for (const what of [topic, room, pair(room)]) use(what);
    lastRooms.push(room);
    const setting = settingOf(room, level, dice);
    const drawn = topic && makeScene(topic, setting, hardness, dice);
    const board = drawn ? askedAnew(topic, setting, level, drawn, asked) : makeFrights(setting, hardness, dice);
    if (drawn) asked.add(questionOf(board as Scene));
    levels[prefabId] = { ...board, solution: ['all'], guide: level === 5 || undefined };
  }
  askForTwo(
    levels,
    alike.filter((_, i) => i % 2 === 0),
  );
  return levels;
}
