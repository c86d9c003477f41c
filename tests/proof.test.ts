// Small false games, each with one flaw that the proof has to find.
import { expect, test } from 'vitest';
import { picture } from '../src/art/drawing/svg';
import { App } from '../src/core/app/App';
import { EventDef } from '../src/core/app/EventDef';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { findLevel } from '../src/core/catalogue/levelLookup';
import { CommonTipSystem } from '../src/core/services/CommonTipSystem';
import {
  addBundle,
  Button,
  Camera,
  Component,
  component,
  label,
  type Node,
  node,
  type Pieces,
  pictureNode,
  stage,
} from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { CountDown, countDown } from '../src/flow/rules/CountDown';
import { GameLogicBase } from '../src/flow/rules/GameLogicBase';
import { gameBundle } from '../src/kits/gameBundle';
import { isSteady, tryLevel } from '../src/kits/makers/trial';
import type { Bot, Goal, Solution } from '../src/kits/replay/solution';
import { TipRoot } from '../src/kits/stages/TipRoot';
import { tipPicture } from '../src/kits/tips/tipPicture';
import { registerAll } from '../src/start/registry';
import { boardsNamed } from '../tools/proof/boards';
import { silence } from '../tools/proof/game';
import { prove } from '../tools/proof/prove';

silence();
registerAll();

/** A tap on its key wins. */
class Rules extends Component {
  /**
   * True for a board that serves as one stage under a root. Its win is then told as an event, and
   * `update` stands still, so something outside has to call `onUpdate`.
   */
  isStage = false;
  /** The share of runs in which the key wins; in the others it loses. */
  luck = 1;
  /**
   * Seconds after loading until the game wins by itself; 0 sets no such timer.
   */
  winsAfter = 0;
  /** Seconds from the tap to what comes of it. Then the end of a countdown loses, and wins otherwise. */
  slowness = 0;
  /**
   * Taps are still counted but bring no end, so only a goal can judge such a game. A `slowness`
   * above 0 goes first, and would end the game all the same.
   */
  isEndless = false;
  taps = 0;

  override onLoad(): void {
    // Drawn once for each load and not for each tap: a run is lucky or unlucky as a whole, and
    // tapping again doesn't change its outcome.
    const isLucky = stage.random() < this.luck;
    const press = () => {
      this.taps++;
      if (this.slowness) this.scheduleOnce(() => this.end(true), this.slowness);
      else if (!this.isEndless) this.end(isLucky);
    };
    this.node.child('key')!.on('end', press, this);
    if (this.winsAfter) this.scheduleOnce(() => this.end(true), this.winsAfter);
    // `App.inst` outlives the board, so `onDisable` takes off the same method with the same
    // target. Otherwise a board that is gone would still answer the countdown of a later game.
    App.inst.on(EventDef.CountDownTimeFinish, this.onTimeUp, this);
  }
  override onDisable(): void {
    App.inst.off(EventDef.CountDownTimeFinish, this.onTimeUp, this);
  }
  /**
   * A plain level drives itself each frame. If a stage did so too, its countdown would tick twice
   * in a frame under a root that calls `onUpdate`.
   */
  override update(dt: number): void {
    if (!this.isStage) this.onUpdate(dt);
  }
  onUpdate(dt: number): void {
    this.node.first(CountDown)?.onUpdate(dt);
  }
  /**
   * With `slowness` 0 the end of the time wins, with `slowness` 1 it loses.
   */
  private onTimeUp(): void {
    this.end(!this.slowness);
  }
  /**
   * Only the win of a stage goes out as `SubGameOver`. A stage's loss, like both ends of a plain
   * level, goes to the `GameLogicBase` found from the level node.
   */
  private end(win: boolean): void {
    if (this.isStage && win) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else LevelRoot.inst.levelNode!.first(GameLogicBase)!.gameOver(win);
  }
}
class Root extends TipRoot<Rules> {
  protected readonly logicType = Rules;
  protected readonly tipReason = '';
}

/**
 * What a case changes in the game. An empty object gives one that the proof accepts: the key is at
 * 100, the solution taps at 100, and level 2 is played.
 */
interface Flaws {
  rules?: Partial<Pick<Rules, 'luck' | 'winsAfter' | 'slowness' | 'isEndless'>>;
  keyAt?: number;
  more?: () => Node | Pieces;
  solution?: Solution;
  bot?: Bot;
  goal?: Goal;
  record?: object;
  tips?: (level: Node) => Node;
  level?: number;
}

const tap: Solution = [{ tap: [100, 0] }];
/**
 * Builds the level anew at each call. A stage gets no `GameLogicBase` of its own, and `more` runs
 * while the board is built, so whatever it does besides making nodes happens at that moment.
 */
const board = ({ rules, keyAt = 100, more }: Flaws, isStage: boolean): Node =>
  node('board', { group: 'world' }, [
    !isStage && component(GameLogicBase),
    component(Rules, { ...rules, isStage }),
    node('key', { x: keyAt, size: [60, 60] }),
    more?.(),
  ]);
/** Its stages lie aside, and not first among their kin. */
const root = () => node('root', {}, [component(Root), node('btnGroup'), node('levelRoot', { y: 200 }, [node('rug')])]);

/** Puts the game in the place of a real one. With `stages` the last has the flaws. */
async function proofOfFake(flaws: Flaws, stages?: number[]): Promise<string | undefined> {
  const { solution = tap, bot, goal, tips, level = 2 } = flaws;
  const kind = stages ? GameTypeDef.BlocksUpgrade : GameTypeDef.LineHome;
  const record = findLevel(level, kind)!.levelCfg;
  // This writes into the catalogue's own record, which later cases meet again. The tips and
  // `arrayParam` are therefore set at each call, and the record of the flaws comes last so that it
  // wins, as `gameTip: ''` does.
  Object.assign(record, { gameTip: 'Tap.', gameTip2: 'Tap.', arrayParam: stages }, flaws.record);
  const numbers = stages ?? [record.prefabId];
  // With stages 1 and 2 only 2 is flawed, and 1 keeps the plain board and the plain tap. A plain
  // level has one number, its `prefabId`, which is thus the flawed one.
  const isFlawed = (number: number) => number === numbers.at(-1);
  const content = gameBundle({
    folder: record.folder,
    levels: Object.fromEntries(numbers.map((number) => [number, { solution: isFlawed(number) ? solution : tap }])),
    level: (_data, number) => board(isFlawed(number) ? flaws : {}, !!stages),
    root: stages && root,
    bot,
    goal,
    tips,
  });
  // The content is put under both names of the record, as far as it has them, so that either one
  // leads to the false game.
  for (const name of [record.folder, record.bundle]) if (name) addBundle(name, content);
  // Resolves to the words of the fault, or to undefined when the proof finds none.
  return prove({ kind, level });
}

/**
 * Reads the count from the `Rules` now in play, so it follows each new run.
 */
const threeTaps: Goal = { what: 'taps', count: () => LevelRoot.inst.levelNode!.first(Rules)!.taps, least: 3 };
const endless = { rules: { isEndless: true }, solution: [{ bot: 2 }] };
/**
 * Makes a tip from moves of its own, which need not be those of the stored solution. That is how a
 * case shows the player something else than what wins.
 */
const tipOf =
  (...solution: Solution) =>
  (level: Node) =>
    tipPicture(level, solution);
/**
 * `name` belongs to the picture, while the node is called "dot" each time. Two pictures may share
 * a name if their drawing is the same, but not if they differ in colour.
 */
const dot = (name: string, colour: string) =>
  pictureNode(
    'dot',
    picture(name, 9, 9, () => `<g fill="${colour}"/>`),
  );
/**
 * The plate is 120 wide and the text has size 30. Three full-width characters take about 90 and
 * fit; six take about 180 and stick out.
 */
const plaque = (text: string) =>
  pictureNode(
    'plaque',
    picture('plaque', 120, 60, () => '<path d="M0 0h120v60H0z"/>'),
    {},
    [node('text', {}, [label(text, 30)])],
  );
/**
 * Shows the message as the board is built and adds no node. The key still wins, so the message
 * alone is at fault.
 */
const doubtful = () => {
  CommonTipSystem.showCommonTip('卡住了，撤回几步吧');
  return [];
};
/**
 * Seen from this camera the key at 1000 is only 100 away. Without it such a key would be out of
 * reach, as even one at 390 is refused below.
 */
const farCamera = () => node('camera', { x: 900 }, [component(Camera, { groups: ['world'], zoom: 2 })]);

// The third entry of a case lists its stages; without it the game is a plain level. At a luck of
// 0.7 about 14 of 20 runs win, so the bot case leaves room for bad luck.
test.each<[string, Flaws, number[]?]>([
  ['a plain level', {}],
  ['two stages', {}, [1, 2]],
  ['a single stage, in its own space', {}, [1]],
  ['what only a camera brings into sight', { keyAt: 1000, solution: [{ tap: [1000, 0] }], more: farCamera }],
  ['a bot that wins often enough', { rules: { luck: 0.7 }, solution: [{ bot: 8 }], bot: () => tap }, [1, 2]],
  ['an endless game whose bot reaches the goal', { ...endless, bot: () => tap, goal: threeTaps }],
  ['a picture for a tip', { record: { gameTip: '' }, tips: tipOf(...tap) }],
  ['a text as wide as its plaque', { more: () => plaque('第十关') }],
  ['one picture made twice', { more: () => [dot('same', '#F00'), dot('same', '#F00')] }],
])('the proof accepts %s', async (_name, flaws, stages) => {
  expect(await proofOfFake(flaws, stages)).toBeUndefined();
});

// Each case names the words that the proof must answer with, so a refusal for another reason fails
// too. For the clock, a tap at 14.5 seconds would win at 15.5, but the countdown of 15 has ended
// the game by then.
test.each<[string, Flaws, RegExp, number[]?]>([
  [
    'a bot that wins too seldom',
    { rules: { luck: 0.7 }, solution: [{ bot: 20 }], bot: () => tap },
    /must win 20 of 20/,
  ],
  ['a bot that only says that it has won', { solution: [{ bot: 20 }], bot: () => [{ wait: 600 }] }, /undecided/],
  ['an endless game that says nothing of a goal', { ...endless, solution: [{ bot: 20 }], bot: () => tap }, /undecided/],
  [
    'a goal that is reached from the start',
    { ...endless, bot: () => tap, goal: { ...threeTaps, least: 0 } },
    /waiting/,
  ],
  ['a second stage that wins itself', { rules: { winsAfter: 3 } }, /"level2" is won by waiting/, [1, 2]],
  ['a win by the end of a countdown', { more: () => countDown(15) }, /won by waiting/],
  ["a win by the end of a stage's long countdown", { more: () => countDown(300) }, /won by waiting/, [1, 2]],
  [
    'a clock that takes the last move',
    { rules: { slowness: 1 }, more: () => countDown(15), solution: [{ wait: 1 }, ...tap], level: 6 },
    /is lost when the time ends after the last move/,
  ],
  ['a win before the last move', { solution: [...tap, ...tap] }, /is won before the last move of its solution/],
  ['a win by a hidden timer', { rules: { winsAfter: 40 }, level: 1 }, /won by waiting/],
  ['a touch off the screen', { keyAt: 390, solution: [{ tap: [390, 0] }] }, /390, 0, which is off the screen/],
  ['a wait in vain', { solution: [{ wait: 'Never' }, ...tap] }, /"Never", which never comes/],
  ['a level without a tip', { record: { gameTip: '' } }, /no tip/],
  ['a second stage without a tip', { record: { gameTip2: '' } }, /"level2" has no tip/, [1, 2]],
  ['a tip that points elsewhere', { tips: tipOf({ tap: [-200, 0] }) }, /as its tip shows it, is undecided/],
  [
    'a tip that ends too early',
    { solution: [{ tap: [0, 0] }, ...tap], tips: tipOf({ tap: [0, 0] }) },
    /as its tip shows it, ends too early/,
  ],
  [
    'a colour that the painter can not read',
    { more: () => dot('odd', '#FF') },
    /can't read the picture "odd": <g fill="#FF">/,
  ],
  [
    'a text that is wider than its plaque',
    { more: () => plaque('第一百二十关') },
    /"第一百二十关" leaves its box by 23/,
  ],
  ['a text that the screen cuts', { more: () => node('far', { x: 370 }, [label('关', 30)]) }, /"关" leaves the screen/],
  ['a sign that calls a level lost which is won', { more: doubtful }, /"卡住了，撤回几步吧" stands on the way/],
  [
    'a key that calls what nobody has',
    { more: () => node('odd', {}, [component(Button, { method: 'onClik' })]) },
    /Nothing above "odd" has the method "onClik"/,
  ],
  ['two pictures of one name', { more: () => [dot('twin', '#F00'), dot('twin', '#00F')] }, /share the name "twin"/],
])('the proof refuses %s', async (_name, flaws, fault, stages) => {
  // `toMatch` needs a string, so a game that is accepted, and gives undefined, fails here as well.
  expect(await proofOfFake(flaws, stages)).toMatch(fault);
});

test('levels that are asked for and not built are told', () => {
  // Only a kind and a level that exist together make a board. The rest comes back as it was
  // written and in the order asked, so that it can be told to whoever typed it.
  const { boards, missing } = boardsNamed(['52:7', '52:999', '999', 'lineHome']);
  expect([boards, missing]).toEqual([[{ kind: 52, level: 7 }], ['52:999', '999', 'lineHome']]);
});

test('makers can try a stage, alone or driven by its root', () => {
  const trial = { kind: GameTypeDef.BlocksUpgrade, folder: 'blocks', level: () => board({}, true), solution: tap };
  // No move is made, so within the 3 seconds only the countdown of 2 can decide.
  const timed = { ...trial, level: () => board({ more: () => countDown(2) }, true), solution: [], seconds: 3 };
  expect([isSteady(trial), isSteady({ ...trial, root }), isSteady({ ...trial, root }, 200)]).toEqual([
    true,
    true,
    false,
  ]);
  // Alone, the stage's `update` does nothing and the countdown never moves, so the result stays
  // open. Under its root it runs out after 2 seconds and `onTimeUp` wins.
  expect([tryLevel(timed).win, tryLevel({ ...timed, root }).win]).toEqual([undefined, true]);
});
