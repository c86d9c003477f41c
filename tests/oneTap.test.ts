/*
 * Checks how games tell a double tap from two taps, and a tap from a drag, by timing real touches
 * on the running stage. Tables list the games with small functions that find a spot to touch and
 * read the state that a touch changes; the tests enter a stage, touch, let time run and read
 * again. The first part counts mistakes and pieces taken, the second follows a holder that is
 * chosen and let go, and the last drags runs between holders. The waits between touches are what
 * is tested, so changing one changes the meaning of its test.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { Label, type Node, type Point, stage, type Type } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { EliminateChainGameLogic } from '../src/games/elimination/eliminateChain/EliminateChainGameLogic';
import { HotPotEliminationGameLogic } from '../src/games/elimination/hotPotElimination/HotPotEliminationGameLogic';
import { FindFaultGameLogic } from '../src/games/find/common/faults/FindFaultGameLogic';
import { MergeLevelCom } from '../src/games/merge/common/compose/MergeLevelCom';
import PackMacaronsGameLogic from '../src/games/packing/packMacarons/PackMacaronsGameLogic';
import PackMoneyBoxGameLogic from '../src/games/packing/packMoneyBox/PackMoneyBoxGameLogic';
import { FunnyScrewGameLogic } from '../src/games/screws/common/boards/FunnyScrewGameLogic';
import ScrewGroupGameLogic from '../src/games/screws/screwGroup/ScrewGroupGameLogic';
import LightBulbGameLogic from '../src/games/sorting/lightBulb/LightBulbGameLogic';
import PlacementGameLoigc from '../src/games/sorting/placement/PlacementGameLoigc';
import SCGameLogic from '../src/games/sorting/separateChanllenge/SCGameLogic';
import TrunkCollectionGameLogic from '../src/games/sorting/trunkCollection/TrunkCollectionGameLogic';
import type { PileTile } from '../src/games/tiles/common/mahjong/PileTile';
import type { TripleStage } from '../src/games/tiles/common/mahjong/TripleStage';
import { EMPoker } from '../src/games/tiles/endgameMaster/EMPoker';
import { GSKHGameLogic } from '../src/games/tiles/gskh/GSKHGameLogic';
import { MahjongBoard } from '../src/games/tiles/mahjongTriple/MahjongBoard';
import { MajhongEliminationGameLogic } from '../src/games/tiles/majhongElimination/MajhongEliminationGameLogic';
import { MahjongLineGameLogic } from '../src/games/tiles/majhongLine/MahjongLineGameLogic';
import { PackingGameLogic } from '../src/kits/packingGrid/PackingGameLogic';
import { PackingRootLogic } from '../src/kits/packingGrid/PackingRootLogic';
import { PourCupMgr } from '../src/kits/pouring/PourCupMgr';
import { FoodQueueGameLogic } from '../src/kits/stackSort/FoodQueueGameLogic';
import { TimedStacks } from '../src/kits/timedStacks/TimedStacks';
import { enterStage, silence } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';
import { touch } from './inGame';

/** What is tapped, and what a tap too many takes. */
interface Stake {
  /**
   * Found before the first tap, and touched again at the same node afterwards.
   */
  spot: Node;
  /**
   * Read anew after every tap; a changed value means that the tap counted.
   */
  left: () => unknown;
}

/**
 * With isFault the spot is a grid node that has children, without it one that has none. The
 * comparison with 0 binds first, so its result is what is held against isFault.
 */
const misses =
  (isFault: boolean) =>
  (root: Node): Stake => {
    const rules = root.first(FindFaultGameLogic)!;
    const spot = rules.gridNode.children.find(({ children }) => children.length > 0 === isFault)!;
    return { spot, left: () => rules.currWrongNum };
  };
/**
 * Starts the swap before any tap, so that the first tap chooses a piece. A second one that counted
 * would change isChangePos. In cellNode y is the column and x the place in it, counted from the
 * front.
 */
const onlySwap = (root: Node): Stake => {
  const logic = root.first(PackingGameLogic)!;
  stage.root.first(PackingRootLogic)!.onClickChangePos();
  return { spot: logic.field.cellNode({ x: 0, y: 1 }), left: () => logic.isChangePos };
};

const { FindFault, SeekerMaster, CorrectTypos } = GameTypeDef;
const { FruitPackage, ChickPackage, MovingBricks, SharkStrand, GetIntoCar } = GameTypeDef;

type Case = [what: string, GameTypeDef, level: number, begin: (root: Node) => Stake];

test.each<Case>([
  ['a found thing', SeekerMaster, 1, misses(true)],
  ['a found thing', FindFault, 100, misses(true)],
  ['a frightening spot', FindFault, 31, misses(true)],
  ['a right character', FindFault, 1, misses(false)],
  ['a right character', CorrectTypos, 1, misses(false)],
  ...[FruitPackage, ChickPackage, MovingBricks, SharkStrand, GetIntoCar].map(
    (kind): Case => ['a piece that is chosen for the only swap', kind, 1, onlySwap],
  ),
])('a double tap on %s of kind %i is one tap, and a later one counts', async (_, kind, level, begin) => {
  silence();
  const { played } = await enterStage({ kind, level }, 0);
  stage.run(0.5);
  const { spot, left } = begin(played);
  // The three taps see the same spot: the second comes 0.15 seconds after the first and must
  // change nothing, the third another 0.4 seconds later and must count.
  touch(spot);
  const once = left();
  stage.run(0.15);
  touch(spot);
  expect(left()).toBe(once);
  stage.run(0.4);
  touch(spot);
  expect(left()).not.toBe(once);
});

/** A place where taps take one piece after the other, and how many pieces there are. */
interface Pile {
  /** Where each tap comes down. */
  taps: Point[];
  left: () => number;
}

const thrice = (at: Point) => [at, at, at];
/**
 * The taps stay on the front cell of the second column, where the next piece has to move up in
 * time for the next tap.
 */
const column = (root: Node): Pile => {
  const { field, grid } = root.first(PackingGameLogic)!;
  return { taps: thrice(field.cellNode({ x: 0, y: 1 }).worldPlace), left: () => grid.columns.flat().length };
};
/** So many tiles lie over each other, each free once those above it are gone. */
const heap =
  <T extends PileTile<unknown>>(rules: Type<TripleStage<T>>, deep: number, holds: (tile: T, at: Point) => boolean) =>
  (root: Node): Pile => {
    const board = root.first(rules)!;
    // Counts how many tiles can be taken one after the other at a point. Each round picks a tile
    // there that is not taken yet and whose covering tiles are all taken; the list grows each
    // time, so the loop ends. A tile covered by one that does not reach the point stops the count.
    const depth = (at: Point) => {
      const taken: unknown[] = [];
      const next = () =>
        board.crushCptList.find(
          (tile) => !taken.includes(tile) && holds(tile, at) && tile.overCrushList.every((one) => taken.includes(one)),
        );
      for (let tile = next(); tile; tile = next()) taken.push(tile);
      return taken.length;
    };
    // Two points are tried on each tile, 30 to either side of its origin along the diagonal,
    // because a tile that lies askew over others may have the wanted depth at just one of them.
    const spots = board.crushCptList.flatMap(({ node }) => [-30, 30].map((by) => node.toWorld({ x: by, y: by })));
    const at = spots.find((spot) => depth(spot) === deep)!;
    // At most three taps come out of thrice, so a depth above 3 would need more points here.
    return { taps: thrice(at).slice(0, deep), left: () => board.crushCptList.length };
  };

const { MahjongTriple, HotPotElimination, MajhongElimination } = GameTypeDef;
const { EliminateChain, TrunkCollection, PackMoneyBox } = GameTypeDef;

const piles: [GameTypeDef, level: number, (root: Node) => Pile][] = [
  ...[FruitPackage, ChickPackage, MovingBricks, SharkStrand, GetIntoCar].map(
    (kind): [GameTypeDef, number, typeof column] => [kind, 1, column],
  ),
  [MahjongTriple, 3, heap(MahjongBoard, 3, ({ node }, at) => node.holds(at))],
  [MajhongElimination, 1, heap(MajhongEliminationGameLogic, 2, ({ outline }, at) => outline.holds(at))],
  [
    HotPotElimination,
    1,
    (root) => {
      // The advice is read once, before the first tap, so the later taps come down at the same
      // point even if the game then advises another. The count takes in the queue, so a piece that
      // moves from there onto the grid does not change it.
      const { advice, grid } = root.first(HotPotEliminationGameLogic)!;
      return { taps: thrice(advice!), left: () => grid.laid.length + grid.queue.length };
    },
  ],
  [
    EliminateChain,
    1,
    (root) => {
      const { advice, board } = root.first(EliminateChainGameLogic)!;
      return { taps: thrice(advice!), left: () => board.links.length };
    },
  ],
  [
    PackMoneyBox,
    1,
    (root) => {
      const rules = root.first(PackMoneyBoxGameLogic)!;
      const taps = thrice(rules.placed[0].item.node.worldPlace);
      // Both lists are counted together, so an entry that only passes from one to the other is not
      // taken for a piece gone.
      return { taps, left: () => rules.placed.length + rules.itemTypeArr.length };
    },
  ],
  [
    TrunkCollection,
    1,
    // None lies behind another, but a fingertip rolls over the edge between two.
    (root) => {
      const rules = root.first(TrunkCollectionGameLogic)!;
      const { node } = rules.placed[0].item;
      // The points lie 8 before and 8 behind the edge at half the width, so the two taps are 16
      // apart and hit neighbours.
      const taps = [-8, 8].map((x) => node.toWorld({ x: node.width / 2 + x, y: 0 }));
      return { taps, left: () => rules.placed.length };
    },
  ],
];

test.each(piles)(
  'kind %i, level %i: a double tap takes one piece, and quick taps take one each',
  async (kind, level, pileOf) => {
    silence();
    /** How many pieces the first taps take with so many seconds between them. */
    const taken = async (count: number | undefined, seconds: number) => {
      const { played } = await enterStage({ kind, level }, 0);
      stage.run(4);
      const { taps, left } = pileOf(played);
      const before = left();
      for (const at of taps.slice(0, count)) {
        // The taps are world points, while touch wants them in the space of the node it is given.
        touch(stage.root, stage.root.toLocal(at));
        stage.run(seconds);
      }
      return [before - left(), taps.length];
    };
    // Two taps with 0.08 seconds between them are one double tap and take one piece; with 0.13
    // seconds between them, three taps must take three.
    expect((await taken(2, 0.08))[0]).toBe(1);
    const [each, taps] = await taken(undefined, 0.13);
    expect(each).toBe(taps);
  },
);

// ── Holders, of which a tap chooses one and the next one there lets go of it ──

type Holders = [game: keyof typeof GameTypeDef, level: number, chosen: (root: Node) => unknown];

const cup = (root: Node) => root.first(PourCupMgr)!.selected;
const pile = (root: Node) => root.first(MergeLevelCom)!.curMoveBroad;
const screw = (root: Node) => root.first(FunnyScrewGameLogic)!.currSelectScrew;
const stack = (root: Node) => root.first(FoodQueueGameLogic)!.lastContainer;
/**
 * The first stack has index 0, which would count as false by itself, hence the comparison.
 */
const timed = (root: Node) => root.first(TimedStacks)!.curSelectIndex >= 0;

/** Here a move is over so soon that the next one may begin where it ended within the time of a double tap. */
const quickGames: Holders[] = [
  ['BrainHoleSort', 7, stack],
  ['BunchWool', 1, timed],
  ['CarSort', 1, timed],
  ['ChuanchuanSort', 1, stack],
  ['GSKH', 1, (root) => root.first(GSKHGameLogic)!.source],
  ['LightBulb', 1, timed],
  ['Placement', 1, (root) => root.first(PlacementGameLoigc)!.lastClickItem],
  ['ScrewGroup', 1, (root) => root.first(ScrewGroupGameLogic)!.source],
  ['SeparateChanllenge', 1, (root) => root.first(SCGameLogic)!.source],
  ['StandSort', 1, stack],
];
/**
 * These games take part in the tests of choosing and dragging, but not in the one that goes on at
 * once from the target.
 */
const otherGames: Holders[] = [
  ['BrainHoleSort', 81, cup],
  ['BrainPourWater', 1, cup],
  ['ChainVendingMachine', 1, timed],
  ['CoinCompose', 1, pile],
  ['EndgameMaster', 1, (root) => root.all(EMPoker).some(({ isSelect }) => isSelect)],
  ['FunnyScrew', 1, screw],
  ['MainScrew', 1, screw],
  ['MajhongLine', 1, (root) => root.first(MahjongLineGameLogic)!.lastClickItem],
  ['MjongCompose', 1, pile],
  ['PackMacarons', 1, timed],
  ['PourWater', 1, cup],
];

/** What the game's own player taps in his first move. */
async function firstMove([game, level, chosen]: Holders) {
  silence();
  const board = { kind: GameTypeDef[game], level };
  const { played, proof } = await enterStage(board, 0);
  stage.run(1.2);
  // A solution may hold words among its moves. The first word is handed to proof.words; a solution
  // without one is left to proof.bot.
  const word = proof.solutions[stageNames(board)[0]]!.find((move) => typeof move === 'string');
  // Keeps the taps among the moves and turns their points from the space of the played node into
  // world points. An answer of null or undefined becomes an empty list.
  const aim = () =>
    ((word ? proof.words : proof.bot)!(word!) ?? []).flatMap((move) =>
      typeof move === 'object' && 'tap' in move ? played.toWorld({ x: move.tap[0], y: move.tap[1] }) : [],
    );
  const [from, to] = aim();
  // The first answer may hold just one tap. Then the target is asked for when to is called, which
  // has to happen after the first press, while the holder is chosen.
  return { from, to: () => to ?? aim()[0], isChosen: () => Boolean(chosen(played)) };
}
/**
 * With one point this is a tap, with two a drag. The finger rests for 0.08 seconds first, and the
 * step after the move lets the game see it at the target before it is lifted.
 */
function press(from: Point, to = from): void {
  const finger = stage.finger().down(from.x, from.y);
  stage.run(0.08);
  finger.move(to.x, to.y);
  stage.step();
  finger.up();
  stage.step();
}

test.each([...quickGames, ...otherGames])('%s %i: a double tap chooses, and a later tap lets go', async (...game) => {
  const { from, isChosen } = await firstMove(game);
  press(from);
  stage.run(0.15);
  // Falls into the time of a double tap, so it must not let go of what the first press has chosen.
  press(from);
  stage.run(0.8);
  expect(isChosen()).toBe(true);
  press(from);
  stage.run(0.8);
  expect(isChosen()).toBe(false);
});

test.each(quickGames)('%s %i: who goes on at once from where he has put something loses no tap', async (...game) => {
  const { from, to, isChosen } = await firstMove(game);
  press(from);
  stage.run(0.3);
  // The first press here puts the run down, and the second, 0.25 seconds later, must choose the
  // same holder again.
  press(to());
  stage.run(0.25);
  press(to());
  stage.run(0.1);
  expect(isChosen()).toBe(true);
});

const tapSends: Holders[0][] = ['BrainHoleSort', 'BrainPourWater', 'GSKH', 'MajhongLine', 'PourWater'];
/**
 * The filter keeps both rows of BrainHoleSort, the stacks of level 7 and the cups of level 81.
 */
const told = [...quickGames, ...otherGames].filter(([game]) => tapSends.includes(game));
test.each(told)('%s %i: who drags from one holder to another learns that a tap sends it there', async (...game) => {
  const { from, to, isChosen } = await firstMove(game);
  press(from);
  // The target is asked for while the holder is chosen; the next press lets go of it again, so
  // that the drag starts with nothing chosen.
  const target = to();
  stage.run(0.5);
  press(from);
  stage.run(0.5);
  press(from, target);
  stage.run(0.5);
  // The drag itself moves nothing: the holder stays chosen and the word asks for a tap.
  expect([isChosen(), LevelRoot.inst.root.child('remark')?.first(Label)?.text]).toEqual([true, '点一下']);
});

test.each(['BrainPourWater', 'PourWater'] as const)('%s: nobody is sent to a cup that takes nothing', async (game) => {
  silence();
  const { played } = await enterStage({ kind: GameTypeDef[game], level: 1 }, 0);
  stage.run(1.2);
  const rules = played.first(PourCupMgr)!;
  const [from, ...others] = rules._cupNodeArr;
  // Looks for a cup that refuses the first one. Dragging there must leave the first cup chosen and
  // show no word.
  const to = others.find((cup) => !rules.checkPour(from, cup).isCanPour)!;
  press(from.node.worldPlace, to.node.worldPlace);
  stage.run(0.5);
  expect([rules.selected, LevelRoot.inst.root.child('remark')]).toEqual([from, undefined]);
});

test('who drags from a cup to the one above it reads the word over that one', async () => {
  silence();
  const { played } = await enterStage({ kind: GameTypeDef.BrainHoleSort, level: 81 }, 0);
  stage.run(1.2);
  const cups = played.first(PourCupMgr)!._cupNodeArr.map(({ node }) => node);
  // Greater y is higher up. The pair stands in one column, so a word placed over the lower cup
  // would fail the comparison at the end.
  const from = cups.find((low) => cups.some((high) => high.x === low.x && high.y > low.y))!;
  const to = cups.find((high) => high.x === from.x && high.y > from.y)!;
  press(from.worldPlace, to.worldPlace);
  stage.run(0.5);
  expect(LevelRoot.inst.root.child('remark')?.worldPlace.y).toBeGreaterThan(to.worldPlace.y);
});

// ── Runs that are dragged onto a holder that refuses them ──

const stackGames: Holders[0][] = [
  'BrainHoleSort',
  'BunchWool',
  'CarSort',
  'ChainVendingMachine',
  'ChuanchuanSort',
  'GSKH',
  'LightBulb',
  'PackMacarons',
  'SeparateChanllenge',
  'StandSort',
];
/**
 * Level 81 of BrainHoleSort is played with cups and drops out through its reader; level 7 stays.
 */
const runs = [...quickGames, ...otherGames].filter(([game, , chosen]) => stackGames.includes(game) && chosen !== cup);

/**
 * Asks for each kind of rules in turn, and the first that is found gives the holders. The last one
 * is taken for granted, so a game with none of them throws here.
 */
const holdersOf = (root: Node): readonly Node[] =>
  root.first(TimedStacks)?.holders ??
  root.first(FoodQueueGameLogic)?.foodContainer.children ??
  (root.first(GSKHGameLogic)?.cabList ?? root.first(SCGameLogic)!.totalContainerLogicArr).map(({ node }) => node);
/**
 * The box is given by its corner: x 100 and width 60 make a middle of 130.
 */
const middleOf = (holder: Node): Point => {
  const { x, y, width, height } = holder.worldBox();
  return { x: x + width / 2, y: y + height / 2 };
};
/** The words on the screen; clocks and counters have none. */
const words = () =>
  stage.root
    .all(Label)
    .filter(({ node, text }) => node.activeInTree && node.worldMatrix().a > 0 && /\p{L}/u.test(text))
    .map(({ text }) => text);

test.each(runs)('%s %i: who drags a run onto a holder hears what a tap there says', async (game, level, chosen) => {
  silence();
  const { played } = await enterStage({ kind: GameTypeDef[game], level }, 0);
  stage.run(1.2);
  const [from, ...others] = holdersOf(played).map(middleOf);
  // Words that were there before do not count as an answer. Whether something is chosen is read
  // after the long wait, once the moves have come to rest.
  const answerTo = (touches: () => void) => {
    const before = words();
    touches();
    stage.run(0.45);
    const said = words().filter((word) => !before.includes(word));
    // Until the words have gone.
    stage.run(3);
    return { said, isChosen: Boolean(chosen(played)) };
  };
  const answers = others.map((to) => {
    const dragged = answerTo(() => press(from, to));
    // If the drag has left the run chosen, one press on its holder lets go of it. If not, the same
    // move is made with two taps. Either way nothing is chosen when the next target comes.
    const tapped = answerTo(() => {
      press(from);
      if (!dragged.isChosen) press(to);
    });
    // A refusal has to use the same words for the drag and for the taps, and leave the same state.
    if (!dragged.isChosen) expect(dragged).toEqual(tapped);
    return dragged.isChosen ? dragged.said[0] : 'refused';
  });
  // Both outcomes must turn up among the targets, so a board that refuses everything, or nothing,
  // fails.
  expect(answers).toEqual(expect.arrayContaining(['refused', '点一下']));
});

test.each(runs)(
  '%s %i: a finger that leaves the board puts down nothing that another one has lifted',
  async (game, level, chosen) => {
    silence();
    const { played } = await enterStage({ kind: GameTypeDef[game], level }, 0);
    stage.run(1.2);
    const [from, ...others] = holdersOf(played).map(middleOf);
    const tap = () => {
      press(from);
      stage.run(0.8);
      return Boolean(chosen(played));
    };
    for (const to of others) {
      // This second finger chooses the holder as it comes down and stays there. The first tap of
      // the other finger lets go of it, and the next one lifts it again, hence false and then
      // true.
      const lying = stage.finger(1).down(from.x, from.y);
      stage.run(0.8);
      expect([tap(), tap()]).toEqual([false, true]);
      // The lying finger now leaves for another holder, but what it had chosen was let go
      // meanwhile, so the run must stay up.
      lying.move(to.x, to.y).up();
      stage.run(0.8);
      expect(Boolean(chosen(played))).toBe(true);
      // Lets go of the run, so that the next target starts with nothing chosen.
      tap();
    }
  },
);

test.each(runs)('%s %i: a thumb that brushes over the board puts nothing down', async (game, level, chosen) => {
  silence();
  const brush = async (target: number) => {
    const { played } = await enterStage({ kind: GameTypeDef[game], level }, 0);
    stage.run(1.2);
    const holders = holdersOf(played);
    const [from, to] = [holders[0], holders[target]].map(middleOf);
    // The brush begins 100 above the highest holder, where there is nothing to grab.
    const top = Math.max(...holders.map((one) => one.worldBox().y + one.worldBox().height));
    press(from);
    stage.run(0.8);
    // The last groove for coins is locked.
    press(played.first(SCGameLogic) ? middleOf(holders.at(-1)!) : { x: from.x, y: top + 100 }, to);
    stage.run(0.8);
    return Boolean(chosen(played));
  };
  expect([await brush(1), await brush(2)]).toEqual([true, true]);
});

test.each<[game: keyof typeof GameTypeDef, holder: number, lifted: (root: Node) => Node, edge: number]>([
  ['GSKH', 0, (root) => root.first(GSKHGameLogic)!.cabList[0].tile(3), 1],
  ['LightBulb', 2, (root) => root.first(LightBulbGameLogic)!.moveNodeArr[0], 0],
  ['PackMacarons', 0, (root) => root.first(PackMacaronsGameLogic)!.boxes[0].topRun[0].node, 1],
])('%s: a run may also be dragged by what stands out of its holder', async (game, holder, lifted, edge) => {
  silence();
  const { played } = await enterStage({ kind: GameTypeDef[game], level: 1 }, 0);
  stage.run(1.2);
  const [, , chosen] = runs.find(([one]) => one === game)!;
  const others = holdersOf(played).map(middleOf);
  // splice takes the run's own holder out of the targets and returns it.
  const [from] = others.splice(holder, 1);
  const stayUp = others.map((to) => {
    // A drag that was refused a landing may leave the run up; another press would then put it
    // down, so it is chosen only when nothing is.
    if (!chosen(played)) press(from);
    stage.run(0.8);
    const { x, y, width, height } = lifted(played).worldBox();
    // The edge picks the end that is grabbed, 5 per cent inside the box: on a height of 100 that
    // is 95 up for 1, and 5 up for 0.
    press({ x: x + width / 2, y: y + 0.05 * height + 0.9 * height * edge }, to);
    stage.run(0.8);
    return Boolean(chosen(played));
  });
  // One target that ends the choice is enough to show that the drag was felt.
  expect(stayUp).toContain(false);
});

test.each([
  [60, true],
  [80, false],
])('a finger that slides by %i onto the next lane, which refuses: the cars stay up: %s', async (way, isLifted) => {
  silence();
  const { played } = await enterStage({ kind: GameTypeDef.CarSort, level: 1 }, 0);
  stage.run(1.2);
  const { x, y, width, height } = holdersOf(played)[0].worldBox();
  // Both points lie around the right edge of the first lane. A way of 60 goes from 30 before it to
  // 30 behind it and still counts as a tap; one of 80, from 40 to 40, is a drag, and the refusal
  // puts the cars down.
  const [from, to] = [-way / 2, way / 2].map((aside) => ({ x: x + width + aside, y: y + height / 2 }));
  press(from, to);
  stage.run(0.8);
  expect(timed(played)).toBe(isLifted);
});
