// The ways of a new player to what can be won, through the real windows and games.
import { beforeEach, expect, test, vi } from 'vitest';
import { GamingData } from '../src/core/app/GamingData';
import { GameLevelConfigJson } from '../src/core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { hasLevel } from '../src/core/catalogue/levelLookup';
import { StorageData } from '../src/core/save/StorageData';
import { CommonTipSystem } from '../src/core/services/CommonTipSystem';
import { hasBundle, importBundle, stage } from '../src/engine';
import type { Com, List } from '../src/gui';
import { playOut } from '../src/kits/replay/playOut';
import { DailyChanllengeConfigJson } from '../src/menu/challenges/DailyChallengeConfig.json';
import { MainUI } from '../src/menu/main/MainUI';
import { SkinSystem } from '../src/menu/skins/SkinSystem';
import { isShowing, open, part, press, row, tap, textOf } from '../src/menu/windowTouches';
import { registerAll } from '../src/start/registry';
import { startAnew } from '../src/start/startAnew';
import { arrive, proofOf, silence, takeErrors } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';

const { CoinCompose, MahjongTriple, MainScrew, MergeTen, SaveAnimals } = GameTypeDef;

silence();
registerAll();
await importBundle('bundle1');
// The top-level await holds the tests back until level 1 of each kind in the daily list has been
// asked for, one after the other.
for (const { GameType: kind } of DailyChanllengeConfigJson) await proofOf({ kind, level: 1 });
// Each test starts from a restarted game, which is why the tests can expect exact sums of coins
// and stamina.
beforeEach(() => {
  startAnew();
  stage.run(0.5);
  takeErrors();
});
/**
 * Read at each call and not kept, since a restart may put another object in its place.
 */
const player = () => StorageData.playerData;

/** Wins the level that a touch leads to by its stored solution. */
async function win(go: () => void): Promise<void> {
  // The touch must come first: only after it does `GamingData` tell which game and level were
  // chosen.
  const { nextStage } = arrive(go);
  const board = { kind: GamingData.curGameType!, level: GamingData.curGameLevel };
  const { solutions, ...rest } = await proofOf(board);
  // The stages are played in their order, each on the root that `nextStage` gives at that moment
  // and with the solution stored under its name. A plain level goes through the same loop.
  for (const name of stageNames(board))
    expect(
      playOut({ root: nextStage(), solution: solutions[name], ...rest }),
      `${board.kind}:${board.level}`,
    ).toMatchObject({
      win: true,
    });
}

test('every game of a list is there', () => {
  // Entries that are not objects hold no record and are passed over. A record without a bundle
  // gives its folder twice, which the set below evens out.
  const named = GameLevelConfigJson.flatMap(({ config }) =>
    config.flatMap((record) => (typeof record === 'object' ? [record.folder, record.bundle ?? record.folder] : [])),
  );
  // Compares the names themselves and not their number, so a failure tells which bundles are
  // missing.
  expect([...new Set(named)].filter((name) => !hasBundle(name))).toEqual([]);
});

test('the 145 places of the festivals that have no level say so', () => {
  const told = vi.spyOn(CommonTipSystem, 'showCommonTip');
  let missing = 0;
  for (const { gameType, config } of GameLevelConfigJson.filter(({ gameType }) => gameType >= 42 && gameType <= 47)) {
    open('LevelSelectUI', { gameType });
    for (let level = 1; level <= config.length; level++) {
      if (hasLevel(level, gameType)) continue;
      missing++;
      // Levels count from 1 and rows from 0. The list is scrolled to the row and given one step
      // before the row is asked for and pressed.
      (part('LevelSelectUI', 'list') as List).scrollTo(level - 1);
      stage.step();
      press(row('LevelSelectUI', 'list', level - 1));
    }
  }
  // As many messages as missing levels, and just one wording among them. The next check adds that
  // no touch left the window or chose a game.
  expect([missing, told.mock.calls.length, new Set(told.mock.calls.flat())]).toEqual([145, 145, new Set(['没有此关'])]);
  expect([...isShowing('LevelSelectUI', 'ChangeSceneAniUI'), GamingData.curGameType]).toEqual([true, false, undefined]);
});

test('the daily ladder is climbed with the games that it draws, up to the skin on loan', async () => {
  const draw = vi.spyOn(Math, 'random').mockReturnValue(0);
  open('DailyChallengeUI');
  const coins = [];
  const played = [];
  // Each number decides the game of the following round, as `played` shows: the first game comes
  // from the 0 above, the two 0.4 bring the second and third, and the next 0 the fourth. The last
  // one is drawn after that and not played.
  for (const next of [0.4, 0.4, 0, 0]) {
    await win(() => press(part('DailyChallengeUI', 'btnChallenge')));
    played.push(GamingData.curGameType);
    // The window of the win has to be open before its button can be tapped.
    stage.run(6);
    draw.mockReturnValue(next);
    tap(part('GameWinNewUI', 'btntiaozhan'));
    // Each game is played from its first level.
    draw.mockReturnValue(0);
    stage.run(2);
    coins.push(player().coin);
  }
  draw.mockRestore();
  expect(played).toEqual([SaveAnimals, MainScrew, MahjongTriple, SaveAnimals]);
  // The steps bring 50, 100 and 150 coins. The fourth adds none, and the skin appears instead.
  expect(coins).toEqual([50, 150, 300, 300]);
  expect([isShowing('SkinGetUI'), SkinSystem.getLeftTime(SkinSystem.dailySkin) > 0]).toEqual([[true], true]);
});

/** Plays make-ten until its time is up, with an answer to each offer of more. */
async function playForPoints(go: () => void, ...answers: ('btnGet' | 'btnCancel')[]): Promise<void> {
  const { solutions, ...rest } = await proofOf({ kind: MergeTen, level: 1 });
  const { root } = arrive(go);
  // The result is not looked at, since this game ends by its time and is judged by its points.
  playOut({ root, solution: Object.values(solutions)[0], ...rest });
  const runTo = (window: 'GameReviveUI' | 'ChallengeResUI') => {
    // Goes on second by second until the window shows, for 900 seconds at most. If it never comes,
    // the loop ends quietly and the touch that follows has to fail.
    for (let seconds = 0; seconds < 900 && !isShowing(window)[0]; seconds++) stage.run(1);
  };
  // One answer for each offer, in order. After the last one the game must run to its result
  // without asking again.
  for (const answer of answers) {
    runTo('GameReviveUI');
    // Nobody has read it sooner.
    stage.run(0.5);
    tap(part('GameReviveUI', answer));
  }
  runTo('ChallengeResUI');
  stage.run(8);
  expect(player().mergeTenScore).toBeGreaterThan(0);
  tap(part('ChallengeResUI', 'btnOk'));
}

test('the make-ten challenge is played to its title', async () => {
  open('DailyChallengeMtUI');
  await playForPoints(() => press(part('DailyChallengeMtUI', 'btnStart')), 'btnCancel');
  expect(isShowing('MainUI', 'DailyChallengeUI')).toEqual([true, false]);
});

test('on the daily ladder the same game climbs with its result', async () => {
  // A draw of 0.99 has to bring the make-ten game, because `playForPoints` plays with the solution
  // of that game whatever the ladder opens.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  open('DailyChallengeUI');
  await playForPoints(() => press(part('DailyChallengeUI', 'btnChallenge')), 'btnGet');
  stage.run(2);
  // The ladder stands at 2 with the 50 coins of its first step, and its window is open again for
  // the next game.
  expect([player().lastChallengeLevel, player().coin, isShowing('DailyChallengeUI')]).toEqual([2, 50, [true]]);
});

test('a round of the card game fills a place in the snack cabinet', async () => {
  const { solutions, ...rest } = await proofOf({ kind: CoinCompose, level: 1 });
  const { root } = arrive(() => MainUI.Inst!.onClickBtnStart());
  expect(playOut({ root, solution: Object.values(solutions)[0], ...rest }).win).toBe(true);
  stage.run(10);
  tap(part('GamingUICoin', 'btnSnack'));
  const { pages, ui } = row('SnackPanelUI', 'list', 0);
  // The first row turns to its filled page and has a name, and the counter stands at one of 27.
  expect([pages.key, textOf(ui.name) !== '', textOf(part('SnackPanelUI', 'typeNum'))]).toEqual([1, true, '1/27']);
});

test('coins and stamina come for videos, and a skin for the coins', () => {
  tap(part('MainUI', 'power'));
  tap(part('PowerUI', 'btnSure'));
  expect([StorageData.powerCount, isShowing('PowerUI')]).toEqual([20, [false]]);
  open('SkinUI');
  // Two videos bring just what the skin costs, since no coin is left at the end.
  for (let video = 0; video < 2; video++) {
    tap(part('SkinUI', 'coinCom'));
    tap(part('CoinUI', 'btnSure'));
  }
  tap(row('SkinUI', 'list', 1).getChild('btnUse') as Com);
  tap(part('SkinGetUI', 'btnOk'));
  // The row with index 1 holds skin 2.
  expect([player().coin, SkinSystem.data.curSkin]).toEqual([0, 2]);
});
