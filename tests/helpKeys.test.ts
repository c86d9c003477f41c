/*
 * Presses the keys for help in the games listed below and checks that each one helps or says why
 * not. The table tells which keys a game has and in which order to press them; enter brings up the
 * second stage, press uses a key, and look writes down what can be seen, so that two states can be
 * compared. Undo and shuffle are followed by a full play to a win. The later tests take their
 * games from GameLevelConfigJson and press keys at bad moments: amid moves, while rewards wait, or
 * twice in a row.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GameLevelConfigJson } from '../src/core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { StorageData } from '../src/core/save/StorageData';
import { CommonTipSystem } from '../src/core/services/CommonTipSystem';
import { BlockTouchUI } from '../src/core/windows/BlockTouchUI';
import { Figure, Label, type Node, Sprite, stage } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { adviceBot } from '../src/games/elimination/common/shop/parts';
import { WaitingSlot } from '../src/games/elimination/common/shop/WaitingSlot';
import { EliminateChainGameLogic } from '../src/games/elimination/eliminateChain/EliminateChainGameLogic';
import { playOut } from '../src/kits/replay/playOut';
import type { Bot } from '../src/kits/replay/solution';
import { ChallengeSystem } from '../src/menu/challenges/ChallengeSystem';
import { QuonSDKMgr } from '../src/platform/QuonSDKMgr';
import { enterStage, silence } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';
import { touch } from './inGame';

type Game = keyof typeof GameTypeDef;

/**
 * What the tests need to know about the keys of one game. A key left out here is not tested by the
 * table's own tests.
 */
interface Keys {
  level?: number;
  /** Has a key 撤回. */
  undoes?: true;
  /**
   * The name of the key that shuffles; a game with it needs a bot, its own or the one below, as a
   * written solution no longer fits the board.
   */
  shuffle?: string;
  /** So many seconds were lost before it. */
  idle?: number;
  /** Who plays on after the shuffle, if not the game's own player. */
  bot?: Bot;
  /** Keys that are pressed in this order; the last time each of them has nothing to do. */
  vain?: string;
}

// Who presses a key for help is in trouble, and pays for it in a store build: what he gets helps, or the key says why not.
const games: [Game, Keys][] = [
  ['AnimalsEliminate', { undoes: true }],
  ['DartBalloon', { undoes: true }],
  ['MainScrew', { undoes: true }],
  ['BlocksUpgrade', { undoes: true }],
  ['BrainOnBus', { vain: '加一列 加一列' }],
  ['BunchWool', { undoes: true, vain: '加位 加位' }],
  ['CarSort', { undoes: true, vain: '加车道 加车道' }],
  ['ChainVendingMachine', { undoes: true, vain: '加列 加列 加列' }],
  ['CommandChannel', { level: 3, undoes: true, vain: '翻转 翻转' }],
  ['DogHeadEscape', { vain: '翻转 翻转' }],
  ['Dyeing', { undoes: true }],
  [
    'EliminateChain',
    { level: 3, undoes: true, shuffle: '打乱', bot: adviceBot(EliminateChainGameLogic, 0.5), vain: '加一格 加一格' },
  ],
  ['FlowerElimination', { level: 2, shuffle: 'btnShuffle', vain: 'btnClean' }],
  ...(['FruitPackage', 'ChickPackage', 'MovingBricks', 'SharkStrand', 'GetIntoCar'] as const).map(
    (game): [Game, Keys] => [game, { vain: '加位置 加位置 交换 交换' }],
  ),
  ['FullBall', { vain: '锤子 抖一抖 抖一抖' }],
  ['GSKH', { level: 4, undoes: true, shuffle: '洗牌' }],
  ['HotPotElimination', { level: 3, shuffle: '打乱', vain: '加一格 加一格 加一格' }],
  ['LightBulb', { undoes: true, vain: '加一格 加一格' }],
  ['MahjongTriple', { level: 3, undoes: true, shuffle: '洗牌', vain: '加一格 加一格' }],
  ['MajhongElimination', { level: 6, undoes: true, shuffle: '打乱', vain: '移除 加一格 加一格' }],
  ['MajhongLine', { level: 3, undoes: true, shuffle: '洗牌' }],
  ['MergingBalloon', { level: 2, shuffle: '打乱', vain: '凑齐 加格 加格' }],
  ['MergingBalloon', { level: 3, shuffle: '打乱' }],
  // A box that comes back keeps what it has traded, and a card that was turned stays open.
  ['PackingElimination', { level: 5, vain: '撤回 重排 锤子 锤子' }],
  ['SpiderCard', { vain: '撤回 解锁 解锁 明牌 明牌' }],
  ['PackMacarons', { undoes: true, vain: '加盒 加盒' }],
  ['PackMoneyBox', { vain: '解锁 解锁 交换 交换' }],
  ['PigArchCabbage', { undoes: true }],
  ['PourWater', { level: 2, undoes: true, vain: '增加瓶子 增加瓶子' }],
  ['SaveAnimals', { undoes: true, vain: '反转 反转' }],
  ['ScrewGroup', { vain: '加一格 加一格' }],
  ['ScrewJam', { vain: '加位置 加位置' }],
  ['SeparateChanllenge', { undoes: true, shuffle: '洗牌' }],
  ['ShoppingCartSort', { level: 2, shuffle: '打乱', vain: '减速 减速' }],
  ['ShoppingCartSort', { level: 3, shuffle: '打乱', idle: 4 }],
  ['TrunkCollection', { level: 3, undoes: true, shuffle: '打乱', vain: '解锁 解锁 解锁' }],
];

silence();
afterEach(() => vi.restoreAllMocks());

/** The second stage of its level, which shows no first steps. */
async function enter(game: Game, { level = 1 }: Keys) {
  const board = { kind: GameTypeDef[game], level };
  // Stages count from 0, so 1 is the second one, and the solution is taken from the same place in
  // stageNames.
  const { played, proof } = await enterStage(board, 1);
  // Tiles and boxes come to rest.
  stage.run(5);
  const { words, bot } = proof;
  return { played, solution: proof.solutions[stageNames(board)[1]]!, words, bot };
}
function press(key: string): void {
  touch(LevelRoot.inst.levelNode!.find(`btnGroup/${key}`)!);
  // Two seconds let the effect of the key come to its end before anything is compared.
  stage.run(2);
}

/** What can be seen of a stage, and where; figures may breathe, and the guiding hand come and go. */
function look(top: Node): string[] {
  const { active, opacity, children, worldPlace } = top;
  // A hidden node hides its children too, so the whole branch is skipped.
  if (!active || !opacity) return [];
  const figure = top.get(Figure);
  const name = figure ? figure.data?.name : top.get(Sprite)?.picture?.name;
  // Places are kept in steps of 8, which swallows small differences: 97 and 99 give 12.1 and 12.4,
  // and both become 12.
  const place = [worldPlace.x, worldPlace.y].map((at) => Math.round(at / 8));
  const seen = name && !name.includes('guide') ? [`${name} ${place}`] : [];
  // The parts of a figure move by themselves and are left out. Sorting makes the order of the
  // children meaningless, as undo may put a node back at another index.
  return figure ? seen : [...seen, ...children.flatMap(look)].sort();
}

test.each(games.filter(([, { undoes }]) => undoes))(
  'undo in %s %o gives all back, and one can win',
  async (game, keys) => {
    const { played, solution, words, bot } = await enter(game, keys);
    const before = look(played);
    const moves = 2;
    // The count starts one short, so that the goal is met only when the bot is asked a third time.
    // Two real moves bring it from -1 to 1, and the empty third answer to 2; by then the second
    // move has been made.
    let made = -1;
    const few: Bot = () => {
      const next = made < moves - 1 ? bot!() : [];
      if (next) made++;
      return next;
    };
    const isBot = typeof solution[0] === 'object' && 'bot' in solution[0];
    if (isBot) playOut({ root: played, solution, bot: few, goal: { what: 'moves', least: moves, count: () => made } });
    else playOut({ root: played, solution: solution.slice(0, moves), words, seconds: 3 });
    stage.run(3);
    // Without this check, moves that changed nothing would let undo pass unproved.
    expect(look(played)).not.toEqual(before);
    for (let i = 0; i < moves; i++) press('撤回');
    expect(look(played)).toEqual(before);
    // The solution is played from its first move, which fits only if undo has restored the state
    // behind the picture as well.
    expect(playOut({ root: played, solution, words, bot })).toMatchObject({ win: true });
  },
);

test.each(games.filter(([, { shuffle }]) => shuffle))('one can win %s %o after a shuffle', async (game, keys) => {
  const entered = await enter(game, keys);
  const player = keys.bot ?? entered.bot!;
  let moves = 0;
  const bot: Bot = () => {
    const next = player();
    // Three moves are made as usual. The fourth is thrown away for the shuffle, as it was planned
    // for the old board; the empty answer makes the bot plan again on the new one.
    if (!next || ++moves !== 4) return next;
    stage.run(keys.idle ?? 0);
    press(keys.shuffle!);
    return [];
  };
  expect(playOut({ root: entered.played, solution: [{ bot: 1 }], bot })).toMatchObject({ win: true });
});

test.each(games)('a key of %s %o that has nothing to do says so', async (game, keys) => {
  await enter(game, keys);
  const told = vi.spyOn(CommonTipSystem, 'showCommonTip');
  // The map keeps the count of the last press of a key. With '加一列 加一列' the first press may still
  // do its work, and only the second has to bring exactly one message.
  const words = new Map<string, number>();
  // Undo comes first, while there is no move to take back.
  for (const key of [...(keys.undoes ? ['撤回'] : []), ...(keys.vain?.split(' ') ?? [])]) {
    const before = told.mock.calls.length;
    press(key);
    words.set(key, told.mock.calls.length - before);
  }
  expect([...words.values()]).toEqual([...words].map(() => 1));
});

test.each(['EliminateChain', 'HotPotElimination'] as const)(
  'a shut place of %s names the key that opens it, as long as it is shut',
  async (game) => {
    const { played } = await enter(game, {});
    const place = played.all(WaitingSlot).find(({ isLock }) => isLock)!;
    const wordsOver = () => {
      touch(place.node);
      // The search covers the whole stage, so the second call also requires that the words from
      // the first have gone.
      return played.all(Label).find(({ text }) => text.includes('打开'))?.text;
    };
    expect(wordsOver()).toBe('用“加一格”打开');
    press('加一格');
    expect(wordsOver()).toBeUndefined();
  },
);

/** Two runs of these never look alike: what is there keeps rolling, or the opponent draws his moves. */
const restless: Game[] = ['AnimalsEliminate', 'ShoppingCartSort', 'CrazyCut', 'AIChallege'];
/** All other games in stages; whoever adds one need not think of this test. */
const staged = GameLevelConfigJson.flatMap(({ gameType, config: [first] }) => {
  const game = GameTypeDef[gameType] as Game;
  // The first record must belong to the game itself and name a second stage, which is the one that
  // enter needs.
  const isOwn = typeof first === 'object' && first.gameType === undefined;
  return isOwn && first.arrayParam?.[1] && !restless.includes(game) ? [game] : [];
});

test.each(staged)(
  'a key of %s that is pressed right after a touch waits until all rests, or does nothing',
  async (game) => {
    const keys = games.find(([other]) => other === game)?.[1] ?? {};
    /** What comes of four touches, and of a key so long after them. */
    const outcome = async (key?: string, rest = 0) => {
      const { played, solution, words, bot } = await enter(game, keys);
      // Four touches are allowed, and the moment of the last lifting is unknown until the fourth
      // is made.
      let [left, lifted] = [4, Number.POSITIVE_INFINITY];
      playOut({
        root: played,
        solution,
        words,
        bot,
        instead(move) {
          if (!left) return undefined;
          // Sets when the last touch is over: 100 after a tap, 350 after a drag, which is cut to
          // 0.3 seconds on the next line. The goal below then ends the play.
          if (!--left) lifted = stage.now + ('tap' in move ? 100 : 350);
          return 'tap' in move ? move : { ...move, for: 0.3 };
        },
        goal: { what: 'touches', least: 1, count: () => Number(stage.now > lifted) },
      });
      stage.run(rest);
      if (key) touch(LevelRoot.inst.levelNode!.find(`btnGroup/${key}`)!);
      // The time after the touches adds up to eight seconds with or without a rest, so that runs
      // differ only by the key.
      stage.run(8 - rest);
      return look(LevelRoot.inst.levelNode!.child('levelRoot')!);
    };
    const untouched = await outcome();
    const group = LevelRoot.inst.levelNode!.child('btnGroup')!.children;
    // The keys for the answer and the tip are left out, and the names are gathered before the
    // loop, since each outcome enters a new stage.
    const tools = group.filter(({ active, name }) => active && name !== '答案' && name !== '提示');
    for (const key of tools.map(({ name }) => name))
      expect([untouched, await outcome(key, 3)], key).toContainEqual(await outcome(key));
  },
);

test.each(staged)('while rewards wait, each key of %s costs one video, however often it is pressed', async (game) => {
  await enter(game, games.find(([other]) => other === game)?.[1] ?? {});
  const paid = vi.spyOn(QuonSDKMgr, 'showVideo');
  const told = vi.spyOn(CommonTipSystem, 'showCommonTip');
  // Makes the game believe that touches are blocked, so that a reward stays waiting between the
  // two presses.
  vi.spyOn(BlockTouchUI, 'isUp', 'get').mockReturnValue(true);
  for (const key of LevelRoot.inst.levelNode!.child('btnGroup')!.children.filter(({ active }) => active)) {
    for (const answers of [paid, told]) answers.mockClear();
    press(key.name);
    // The first press must lead to one answer, either a video or a message. The second may bring
    // another message, but no second video.
    expect(paid.mock.calls.length + told.mock.calls.length, key.name).toBe(1);
    press(key.name);
    expect(paid.mock.calls.length, key.name).toBeLessThanOrEqual(1);
  }
});

test.each([
  [GameTypeDef.Majiang, '洗牌'],
  [GameTypeDef.Majiang, '提示'],
  [GameTypeDef.MergeTen, 'BtnWash'],
  [GameTypeDef.MergeTen, 'BtnTip'],
  [GameTypeDef.FlowerElimination, 'btnPack'],
  [GameTypeDef.FlowerElimination, 'btnShuffle'],
])('kind %i: a double tap on %s, which has few uses, spends one', async (kind, name) => {
  // Else its rules would open over it.
  ChallengeSystem.firstEnter = true;
  await enterStage({ kind, level: 1 }, 0);
  stage.run(8);
  const paid = vi.spyOn(QuonSDKMgr, 'showVideo');
  const { playerData } = StorageData;
  // Sets both stocks to 5, which makes 10 in all. One tip used leaves 4 and 5, so spent gives 1; a
  // video counts as a use as well.
  Object.assign(playerData, { majiangTipNum: 5, majiangXPNum: 5 });
  const spent = () => 10 - playerData.majiangTipNum - playerData.majiangXPNum + paid.mock.calls.length;
  const key = LevelRoot.inst.levelNode!.find(`btnGroup/${name}`)!;
  touch(key);
  // The second tap comes 0.15 seconds after the first and must cost nothing.
  stage.run(0.15);
  press(name);
  expect(spent()).toBe(1);
  // After the two seconds within press, the key has to work again, so a use is spent once more.
  press(name);
  expect(spent()).toBe(2);
});
