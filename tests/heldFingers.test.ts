/*
 * Checks what becomes of fingers that are on the board when something interrupts them: a window, a
 * cancelled touch, or another finger. Most tests hold a finger down with stage.finger, cause the
 * interruption, and then let the level's solution be played or the same move repeated, to show
 * that the board was left playable. LevelRoot.still, set by hand, stands for an open window where
 * no real one is needed. Several ids of stage.finger let touches overlap, and the order of downs,
 * steps and ups is what each test is about.
 */
import { expect, test, vi } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { StorageData } from '../src/core/save/StorageData';
import { stage } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import ropes from '../src/games/rope/moveRope/bundle';
import { MRRopeLogic } from '../src/games/rope/moveRope/MRRopeLogic';
import { TexturePlusOld } from '../src/kits/cutting/TexturePlusOld';
import { playOut } from '../src/kits/replay/playOut';
import { replay } from '../src/kits/replay/replay';
import type { Solution, Spot } from '../src/kits/replay/solution';
import { isShowing, part, tap } from '../src/menu/windowTouches';
import { QuonSDKMgr } from '../src/platform/QuonSDKMgr';
import { enter as enterProof, silence, takeErrors } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';
import { enter, startedWith, touch } from './inGame';

test('a rope that is held as the tip opens goes back, and the game goes on', () => {
  startedWith(ropes, 'moveRope');
  enter(GameTypeDef.MoveRope);
  const space = LevelRoot.inst.root;
  // Reads the places where the ropes hang as plain numbers, so that two moments can be compared.
  const hung = () => space.all(MRRopeLogic).map((rope) => Object.values(rope.getStartNode()).map(({ x, y }) => [x, y]));
  // The first move of the first level's solution.
  const [from, to] = [
    { x: 0, y: 0 },
    { x: 310, y: 310 },
  ];
  const before = hung();
  const [start, end] = [from, to].map((point) => space.toWorld(point));
  // Finger 1 keeps the rope over its goal while the key is tapped.
  const held = stage.finger(1).down(start.x, start.y).move(end.x, end.y);
  stage.run(0.3);
  tap(part('GamingUI', 'btnTip'));
  // Moving and lifting after the tip has opened must not drop the rope where the finger is.
  held.move(end.x + 1, end.y).up();
  stage.run(1);
  expect([hung(), ...isShowing('GameTipUI', 'BlockTouchUI')]).toEqual([before, true, false]);
  tap(part('GameTipUI', 'btnExit'));
  // The same move, made after the window has closed, has to work; this shows that the rope was put
  // back and not left stuck.
  touch(space, from, to);
  expect(hung()).not.toEqual(before);
});

test.each([
  ['btnTip', 'a tip opens after the walk', [false, true], [true, false]],
  ['btnJump', 'the next level feels touches', [false, true], [false, false]],
] as const)('%s: where its video ends while the hero walks, %s', (key, _what, atOnce, later) => {
  startedWith(ropes, 'moveRope');
  let earn = () => {};
  // Holds back the reward of the video, so that the test itself decides when the video ends.
  vi.mocked(QuonSDKMgr.showVideo).mockImplementationOnce((reward) => {
    earn = reward;
  });
  // Without a free tip the key has to ask for a video.
  StorageData.firstMainLevelFreeTipVideo = 0;
  enter(GameTypeDef.MoveRope);
  tap(part('GamingUI', key));
  touch(LevelRoot.inst.root, { x: 0, y: 0 }, { x: 310, y: 310 });
  // The video ends right after the move was made. Touches must be blocked at once, while the tip
  // waits.
  earn();
  expect(isShowing('GameTipUI', 'BlockTouchUI')).toEqual(atOnce);
  // Ten seconds are enough for the walk to end. By then the block is gone in both cases, and the
  // tip shows only for btnTip.
  stage.run(10);
  expect(isShowing('GameTipUI', 'BlockTouchUI')).toEqual(later);
});

const { LineHome, BrainIncision, DrawACircle, DrawlineClassify, TrainGohome, ExtremeRescue, SaveGoal } = GameTypeDef;
const { OneStrokePassDoor, MergeBattle, KingLine, BrainCollect, NumLine } = GameTypeDef;

const strokes = [
  LineHome,
  BrainIncision,
  DrawACircle,
  DrawlineClassify,
  TrainGohome,
  ExtremeRescue,
  SaveGoal,
  OneStrokePassDoor,
  MergeBattle,
  KingLine,
  BrainCollect,
  NumLine,
];
test.each(strokes.flatMap((kind) => [[kind, 'window'] as const, [kind, 'call'] as const]))(
  'in kind %i a stroke that a %s breaks off decides nothing',
  async (kind, breaker) => {
    silence();
    const board = { kind, level: 1 };
    const { proof, nextStage } = await enterProof(board);
    const root = nextStage();
    const { solutions, words, bot } = proof;
    const solution = solutions[stageNames(board)[0]]!;
    const stroke = replay(solution, { root, words, bot, heard: () => false });
    // Takes one step of the stroke for one step of the stage, so that the break falls at a known
    // place: after 14 steps the stroke is under way.
    const go = (steps: number) => {
      for (; steps > 0; steps--) {
        stroke.next();
        stage.step();
      }
    };
    go(14);
    // A call ends the touch itself, whereas a window leaves the finger down and only stills the
    // level.
    if (breaker === 'call') stage.finger().cancel();
    LevelRoot.still = breaker === 'window';
    // The replay goes on for half a second, as a finger would that nobody lifts because of the
    // window.
    go(30);
    LevelRoot.still = false;
    stage.finger().up();
    stage.run(0.5);
    // The whole solution is played from its start on the same level. It can win only if the broken
    // stroke neither decided the level nor left something in its way.
    expect([playOut({ root, solution, words, bot }).win, takeErrors()]).toEqual([true, []]);
  },
);

const { RiverChallenge, ActionGame, SaveNewYearPig, IntellectOrange, RecaptureQY } = GameTypeDef;

test.each<[number, number, Solution?]>([
  [RiverChallenge, 78],
  [ActionGame, 7],
  [SaveNewYearPig, 1],
  [IntellectOrange, 1],
  // Into the water.
  [
    RecaptureQY,
    85,
    [
      {
        drag: [
          [51, -304],
          [-350, -304],
        ],
      },
    ],
  ],
])('kind %i, level %i: what is held over its goal as a window opens is not judged', async (kind, level, slip) => {
  silence();
  const board = { kind, level };
  const { proof, nextStage } = await enterProof(board);
  const root = nextStage();
  const { solutions, words, bot } = proof;
  const solution = solutions[stageNames(board)[0]]!;
  // Without a slip, all moves but the last are played first, and the last one is what gets
  // interrupted. With a slip, nothing comes before it, and the whole solution follows.
  const before = slip ? [] : solution.slice(0, -1);
  const rest = slip ? solution : solution.slice(-1);
  playOut({ root, solution: before, words, bot, seconds: 0.5 });
  const last = (slip ?? rest)[0];
  // A move written as words is first turned into real moves, of which the first drag is taken.
  const drag = (typeof last === 'string' ? words!(last) : [last]).find(
    (move) => typeof move === 'object' && 'drag' in move,
  );
  const [from, to] = (drag as { drag: Spot[] }).drag.map(([x, y]) => root.toWorld({ x, y }));
  const finger = stage.finger().down(from.x, from.y);
  // The finger goes in three parts with a step before each, as a jump to the goal might pass over
  // what lies between.
  for (const share of [0.1, 0.5, 1]) {
    stage.step();
    finger.move(from.x + share * (to.x - from.x), from.y + share * (to.y - from.y));
  }
  stage.step();
  // The window opens while the piece is over its goal, and the finger lifts only after it has
  // closed. Neither the pause nor the late lifting may decide the level.
  LevelRoot.still = true;
  stage.run(0.5);
  LevelRoot.still = false;
  finger.up();
  stage.run(2);
  expect(LevelOutcome.isDecided).toBe(false);
  expect(playOut({ root, solution: rest, words, bot }).win).toBe(true);
});

test('a circle that drops into its goal as the tip is asked for wins, and no tip is spent', async () => {
  silence();
  const { proof, root } = await enterProof({ kind: GameTypeDef.CirclePuzzle, level: 1 });
  stage.run(1);
  const [turn] = proof.words!(proof.solutions[76001]![0] as string) as { drag: Spot[] }[];
  const [from, ...way] = turn.drag.map(([x, y]) => root.toWorld({ x, y }));
  const held = stage.finger(1).down(from.x, from.y);
  for (const { x, y } of way) {
    // A step before each point lets the board turn along the way instead of leaping to its end.
    stage.step();
    held.move(x, y);
  }
  stage.run(0.3);
  // Two free tips are there, so one would be spent if the key opened the tip. The level has to be
  // decided first and the count to stay at 2.
  StorageData.firstMainLevelFreeTipVideo = 2;
  tap(part('GamingUI', 'btnTip'));
  expect([LevelOutcome.isDecided, ...isShowing('GameTipUI')]).toEqual([true, false]);
  expect(StorageData.firstMainLevelFreeTipVideo).toBe(2);
});

test('a second finger cuts nothing while a piece is held', async () => {
  silence();
  const { nextStage } = await enterProof({ kind: GameTypeDef.IncisionWell, level: 1 });
  const root = nextStage();
  const goods = () => root.all(TexturePlusOld).length;
  const cut = (id: number) => {
    // The cut runs straight down through the point where finger 0 holds the piece.
    const [from, to] = [root.toWorld({ x: 0, y: 21 }), root.toWorld({ x: 0, y: -493 })];
    const finger = stage.finger(id).down(from.x, from.y);
    stage.step();
    finger.move(to.x, to.y);
    stage.step();
    finger.up();
    stage.run(0.5);
  };
  const middle = root.toWorld({ x: 0, y: -250 });
  const held = stage.finger(0).down(middle.x, middle.y);
  stage.step();
  cut(1);
  // The same cut is made twice: held, the piece stays one; released, it becomes two. The second
  // half proves that the cut itself is good.
  expect(goods()).toBe(1);
  held.up();
  stage.step();
  cut(1);
  expect(goods()).toBe(2);
});

const { LineCircuit, FireFight, FillBox, CrazyCut, FullBall } = GameTypeDef;

test.each([
  [FireFight, 1],
  [FillBox, 23],
  [CrazyCut, 1],
  [FullBall, 19],
])(
  'in kind %i, level %i a finger that lies still near the side goes on playing as another comes',
  async (kind, level) => {
    silence();
    (await enterProof({ kind, level })).nextStage();
    stage.run(3);
    // This object is both the place of the touch and the target that the listener is tied to.
    const at = { x: 80, y: 250 };
    let ends = 0;
    // Counts cancels at the node that owns the touch, as a cancel would end the first finger's
    // play.
    stage.touches.ownersAt(at)[0].on('cancel', () => ends++, at);
    stage.finger(0).down(at.x, at.y);
    stage.run(0.6);
    stage.finger(1).down(400, 700);
    stage.run(0.1);
    expect(ends).toBe(0);
  },
);

test.each([LineCircuit, KingLine])(
  'in kind %i two thumbs take turns, each before the last one is done',
  async (kind) => {
    silence();
    const board = { kind, level: 1 };
    const { proof, nextStage } = await enterProof(board);
    const root = nextStage();
    let finishLast = () => {};
    // Each move gets a finger of its own, numbered by its place in the solution. The next finger
    // goes down before finishLast brings the last one to its end and lifts it, so two are down at
    // each change.
    for (const [id, move] of proof.solutions[stageNames(board)[0]]!.entries()) {
      const way = (move as { drag: Spot[] }).drag.map(([x, y]) => root.toWorld({ x, y }));
      const finger = stage.finger(id).down(way[0].x, way[0].y);
      stage.run(0.1);
      finishLast();
      // The last point is left to finishLast, so that the move is still open when the next finger
      // comes.
      for (const { x, y } of way.slice(1, -1)) {
        finger.move(x, y);
        stage.step();
      }
      finishLast = () => {
        finger.move(way.at(-1)!.x, way.at(-1)!.y);
        stage.step();
        finger.up();
      };
    }
    // No finger follows the last move, so it has to be finished here.
    finishLast();
    stage.run(5);
    expect(LevelOutcome.isDecided && !LevelOutcome.isLost).toBe(true);
  },
);
