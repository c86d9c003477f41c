/*
 * Checks the hand that shows a player the first move: when it leaves, when it stays, and whether
 * copying it is of use. Tests enter a level through begin, which hands back the hand along with
 * the proof's solution. playUntil then replays that solution step by step until a condition holds,
 * while copy turns the hand's own movement into touches. The stage and LevelOutcome are shared, so
 * each test has to enter its own level before it plays.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { type Point, stage } from '../src/engine';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import { playOut } from '../src/kits/replay/playOut';
import { type Replayed, replay } from '../src/kits/replay/replay';
import type { Solution, Spot } from '../src/kits/replay/solution';
import { GuideHand } from '../src/kits/screen/GuideHand';
import { ownBoards } from '../tools/proof/boards';
import { enter, silence, takeErrors } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';

silence();

/** A level of a game, once its hand has come, if it has one. */
async function begin(kind: GameTypeDef, number = 1) {
  const board = { kind, level: number };
  const { proof, nextStage } = await enter(board);
  const root = nextStage();
  // Gives the hand time to appear; a level whose hand is not in the tree by then counts as one
  // without a hand.
  stage.run(1.2);
  const hand = stage.root.first(GuideHand);
  if (!hand?.node.activeInTree) return undefined;
  const [first] = hand.way;
  // Small swings of the hand are no stroke: a way from [0, 0] to [30, 40] is 50 long and counts as
  // a tap, one to [0, 61] as a stroke.
  const strokes = hand.way.some(([x, y]) => Math.hypot(x - first[0], y - first[1]) > 60);
  return { hand, strokes, root, solution: proof.solutions[stageNames(board)[0]]!, words: proof.words, bot: proof.bot };
}

/** Plays a solution until this is so, for twenty seconds at most. */
function playUntil(isSo: () => boolean, solution: Solution, level: Omit<Replayed, 'heard'>): void {
  const moves = replay(solution, { ...level, heard: () => true });
  // Twenty seconds are 1200 steps of a sixtieth each. The condition is asked before the next move
  // is taken, so nothing more is played once it holds.
  for (let steps = 60 * 20; steps > 0 && !isSo() && !moves.next().done; steps--) stage.step();
}

// Where a tap is a move, too, the hand has nothing left to show.
const { SheepGun, FunnyBallShoot, FireFight, EliminateBlocks, FunnyMove, MergeBattle, SaveNewYearPig } = GameTypeDef;
const goesOnByTap: readonly GameTypeDef[] = [
  SheepGun,
  FunnyBallShoot,
  FireFight,
  EliminateBlocks,
  FunnyMove,
  MergeBattle,
  SaveNewYearPig,
];

const kinds = ownBoards().flatMap(({ kind, level }) => (level === 1 ? [[GameTypeDef[kind], kind] as const] : []));
test.each(kinds)('%s: the hand leaves when somebody has done what it shows', async (_name, kind) => {
  const level = await begin(kind);
  // Those that stay for longer come below.
  if (!level || level.hand.stays) return;
  // A stroke that is barely begun must not send the hand away. The finger moves by 3 and 4, thus 5
  // in all, and lifts; the hand has to be there still, unless the level is already decided.
  if (level.strokes && !goesOnByTap.includes(kind)) {
    const { node, way } = level.hand;
    const { x, y } = node.parent!.toWorld({ x: way[0][0], y: way[0][1] });
    const finger = stage.finger().down(x, y);
    stage.step();
    finger.move(x + 3, y + 4).up();
    stage.run(0.1);
    expect(node.valid || LevelOutcome.isDecided).toBe(true);
  }

  // The short touch above may have changed the board, so a level with strokes is entered afresh
  // before its solution is played.
  const { hand, solution, ...play } = level.strokes ? (await begin(kind))! : level;
  let touches = 0;
  // The count is read before it rises: the first touch sees 0 and goes through, the second gets
  // undefined and ends the play. The hand must therefore leave after one touch.
  playUntil(() => touches > 1, solution, { ...play, instead: (touch) => (touches++ ? undefined : touch) });
  // The first value guards against a solution that touches nothing, which would prove nothing
  // about the hand.
  expect([touches > 0, hand.node.valid]).toEqual([true, false]);
  expect(takeErrors()).toEqual([]);
});

const { RecaptureQY, CutRopeRescue, CutRopeWearMatch, SaveGoal, ReasonedCharge, PowerSocket } = GameTypeDef;
const { MoveRope, DartBalloon, EliminateRescue, MoveBlock, IncisionWell } = GameTypeDef;
const drag = (...way: Spot[]) => ({ drag: way });

test.each<[what: string, GameTypeDef, level: number, ...idle: Solution]>([
  ['the ground is cut', RecaptureQY, 1, drag([-195, -246], [0, 0])],
  ['the trapdoor is open', CutRopeRescue, 13, drag([-100, -470], [-220, -470])],
  ['a tie is cut', CutRopeWearMatch, 1, drag([0, -350], [100, -350])],
  ['there is a line', SaveGoal, 1, drag([-300, -100], [0, -100])],
  ['the strip is out', ReasonedCharge, 5, drag([-5, 170], [70, 170])],
  ['the appliance is sent off', PowerSocket, 8, drag([-280, -462], [-340, -462])],
  ['a rope is carried', MoveRope, 1, drag([100, 50], [310, 310]), { tap: [0, 0] }],
  ['the cannon fires at the gate', FireFight, 1, { tap: [100, -520] }, drag([300, -520], [200, -520])],
  ['a dart is thrown', DartBalloon, 1, { tap: [0, -480] }],
  ['a bead is gone', EliminateRescue, 32, { tap: [-175, 230] }],
  ['a block is gone', MoveBlock, 1, drag([0, -14], [200, -14])],
  ['the pizza is cut', IncisionWell, 3, drag([0, -250], [60, -200])],
])('the hand stays until %s', async (_what, kind, number, ...idle) => {
  const { hand, solution, ...play } = (await begin(kind, number))!;
  // These moves touch the board without doing what the hand asks for. The condition is false
  // throughout, so they are played to their end, and the wait gives a hand that wrongly leaves the
  // time to do so.
  playUntil(() => false, [...idle, { wait: 1.2 }], play);
  expect([hand.node.valid, hand.node.opacity > 0]).toEqual([true, true]);
  playUntil(() => !hand.node.valid, solution, play);
  expect(hand.node.valid).toBe(false);
  expect(takeErrors()).toEqual([]);
});

// The finger stays down through both moves. At 30 from its start the hand still shows, at 60 it is
// hidden; after lifting it is hidden at 0.4 seconds and back at 0.7, which brackets the half
// second.
test('a hand that stays makes way for a stroke, and begins anew half a second after it', async () => {
  const { hand } = (await begin(RecaptureQY))!;
  const finger = stage.finger().down(0, 0);
  const seen = [30, 60].map((x) => {
    finger.move(x, 0);
    stage.run(1);
    return hand.node.opacity > 0;
  });
  finger.up();
  for (const seconds of [0.4, 0.3]) {
    stage.run(seconds);
    seen.push(hand.node.opacity > 0);
  }
  expect(seen).toEqual([true, false, false, true]);
});

/**
 * Does once what the hand shows, at its pace and a little beside it. Where that only goes up and down, it taps, as briefly
 * as people do.
 */
function copy({ node }: GuideHand): void {
  const shown: Point[] = [];
  // First the round that is under way has to fade out and the next one to fade in, or the copy
  // would begin in the middle of the way.
  while (node.valid && node.opacity > 0) stage.step();
  while (node.valid && node.opacity < 255) stage.step();
  // One place is noted for each step at full opacity, so that replaying one place a step keeps the
  // hand's pace.
  for (; node.valid && node.opacity === 255; stage.step()) shown.push(node.worldPlace);
  const top = Math.max(...shown.map(({ y }) => y));
  // A hand that keeps its x and moves by less than 40 in y is read as tapping.
  const taps = shown.every(({ x, y }) => x === shown[0].x && top - y < 40);
  const finger = stage.finger();
  let wasDown = false;
  for (const { x, y } of shown) {
    // When tapping, the finger is down only within 5 of the largest y; in a stroke it is down from
    // the first place to the last.
    const isDown = !taps || top - y < 5;
    if (isDown) finger[wasDown ? 'move' : 'down'](x - 11, y - 11);
    else if (wasDown) finger.up();
    wasDown = isDown;
    stage.step();
  }
  // The way may end while the finger is down, and a stroke counts as done only once it is lifted.
  if (wasDown) finger.up();
}

const { RiverChallenge, BuildBlockPave, FillBox, HunterMan, KingLine } = GameTypeDef;
const { JigsawClassify, TubeRescue, FillInColor } = GameTypeDef;
const { CirclePuzzle, NumLines, DigitalMerger, SearchMaster } = GameTypeDef;

test.each<[what: string, GameTypeDef, level: number, move?: number]>([
  ['a spell is broken', CutRopeRescue, 9],
  ['a passenger changes', RiverChallenge, 77],
  ['a block is turned', BuildBlockPave, 3],
  ['a hunter is called', HunterMan, 22],
  ['a disguise is taken off', KingLine, 4],
  ['the nearest pair is joined', KingLine, 3, 1],
  ['a disc on a tilted board is turned', CirclePuzzle, 2],
  ['a tile is laid', NumLines, 8],
  ['a pipe is turned', TubeRescue, 2],
  ['a region is dyed', FillInColor, 3],
  ['a ring is painted', FillBox, 23],
  ['a captor is rubbed', RecaptureQY, 31],
  ['a captor is rubbed before two cuts', RecaptureQY, 128],
  ['a sheep is swiped', DigitalMerger, 3],
  ['a ball is aimed', FunnyBallShoot, 3],
  ['the lens is moved', SearchMaster, 3],
  ['the pig is rubbed', PowerSocket, 21],
  ['the pig is rubbed at a festival', PowerSocket, 60],
  ['a line turns in the water', RecaptureQY, 252],
  ['a bent sweet is carried', JigsawClassify, 1],
])('who does once what the hand shows can win: %s', async (_what, kind, number, move) => {
  const { hand, solution, ...play } = (await begin(kind, number))!;
  copy(hand);
  // The hand has done one move of the solution, and that one must be left out below. Unless the
  // table gives its index, it is the first that is no wait: in a wait followed by a drag, index 1.
  const shown = move ?? solution.findIndex((one) => typeof one === 'string' || !('wait' in one));
  playOut({ ...play, solution: [{ wait: 0.6 }, ...solution.toSpliced(shown, 1)], seconds: 8 });
  expect([LevelOutcome.isDecided, LevelOutcome.isLost]).toEqual([true, false]);
});
