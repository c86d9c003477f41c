/*
 * Plays small levels with scripted fingers and checks how they end, what the player is told and
 * which events are sent. Most tests go through `play`, which lays a few changes over one square
 * board, and then read the game's singletons as the replay left them. Events are gathered in
 * `heard`, which is emptied before each test. Some tests move fingers on the stage themselves,
 * step by step, and the last ones look through the stored levels and the level list.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, node, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { type Trial, tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { type Person, type RecaptureLevel, recaptureLevel } from './level';
import levels from './levels.json';
import { RecaptureQYCutCount } from './RecaptureQYCutCount';
import { RecaptureQYEvent } from './RecaptureQYDef';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYIncisionDraw } from './RecaptureQYIncisionDraw';
import { RecaptureQYLevelConfigJson as records } from './RecaptureQYLevelConfig.json';
import { RecaptureQYUtils } from './RecaptureQYUtils';
import { texts } from './texts';

/** A square of 600 round the middle. */
const square: RecaptureLevel = {
  land: 'meadow',
  pair: 0,
  isles: [{ shape: 'square', at: [0, 0], size: [682, 682] }],
  people: [{ at: [-150, -50] }, { at: [150, -50], captor: true }],
  cuts: 2,
};
const captor = (x: number, y: number, trick?: Person['trick']): Person => ({ at: [x, y], captor: true, trick });
const target = (x: number, y: number, trick?: Person['trick']): Person => ({ at: [x, y], trick });

/**
 * Runs a solution on the square board with some fields changed, then lets `seconds` go by. The
 * level stays up afterwards, so a test can go on reading or touching it.
 */
const play = (level: Partial<RecaptureLevel>, solution: Solution, seconds = 3, more: Partial<Trial> = {}) =>
  tryLevel({
    kind: GameTypeDef.RecaptureQY,
    folder: 'recaptureQY',
    // A field given as undefined still replaces the one in `square`: `pair: undefined` takes the
    // pair 0 away, which makes a board of people who want to be alone.
    level: () => recaptureLevel({ ...square, ...level }, 1),
    solution,
    seconds,
    ...more,
  });

/**
 * A stroke from top to bottom with both ends in the water, since the ground reaches only to 300.
 * At 0 it parts the two people of `square`, at -260 it passes beside them, and at -150 it runs
 * into the target.
 */
const down = (x: number, seconds?: number): Solution[number] => ({
  drag: [
    [x, 340],
    [x, -340],
  ],
  for: seconds,
});
/**
 * Long enough for a cut piece to sink, as strokes made before that do not count.
 */
const rest = { wait: 0.8 };
/**
 * One cut that may consist of two lines. The target stands low in the middle, with a captor to
 * each side.
 */
const turning = { cuts: 1, lines: 2, people: [captor(-200, 0), target(0, -200), captor(200, 0)] };
const there = [0, 340] as const;
/**
 * The point at the top comes twice, so that the finger rests there for one of three legs. In 1.5
 * seconds that makes half a second of rest. The two lines form a narrow wedge round the target and
 * leave both captors outside.
 */
const turnIn = (seconds: number): Solution => [{ drag: [[-110, -340], there, there, [110, -340]], for: seconds }];
/**
 * Six places near the corner, never more than 7 apart, for a finger that rests without being quite
 * still.
 */
const trembling = [0, 7, 0, 7, 0, 7].map((x) => [x, 340] as const);
const left = () => RecaptureQYCutCount.inst.curCutCount;
/**
 * Who has sunk is no longer in this list, so its length tells how many are left.
 */
const inPlay = () => RecaptureQYGameLogic.inst.playerRoot.players;

const heard: string[] = [];
const note = ({ type }: Event) => void heard.push(type);
/**
 * The game's own events are taken from its definition, so one that is added there is heard here
 * too.
 */
const events = [EventDef.StartIncision, EventDef.GameOver, ...Object.values(RecaptureQYEvent)];
beforeEach(() => {
  // Emptied in place, because `note` and the listeners hold on to this very array.
  heard.length = 0;
  for (const event of events) App.inst.on(event, note, heard);
});
afterEach(() => {
  // Takes the same event, function and third argument as `on` did, so that no listener lasts into
  // the next test.
  for (const event of events) App.inst.off(event, note, heard);
});

// Each row has a name, changes to the square, the moves and the expected end: true for won, false
// for lost, undefined for a game that still goes on. The last matters for strokes that must not
// count. With `cuts: 1` a slit from 200 to -200 stays within the ground, and had it used up the
// only stroke, the game would be lost instead of open.
test.each<[string, Partial<RecaptureLevel>, Solution, boolean | undefined]>([
  ['a cut between them frees', {}, [down(0)], true],
  ['cuts elsewhere use up the strokes', {}, [down(-260), rest, down(240)], false],
  ['one such cut is no loss yet', {}, [down(-260)], undefined],
  [
    'a slit within the ground is no cut',
    { cuts: 1 },
    [
      {
        drag: [
          [0, 200],
          [0, -200],
        ],
      },
    ],
    undefined,
  ],
  [
    'nor is a tap that rolls over a corner of it',
    { cuts: 1 },
    [
      {
        drag: [
          [284, 298],
          [291, 294.2],
        ],
      },
    ],
    undefined,
  ],
  ['nor is a stroke that touches somebody', { cuts: 1 }, [down(-150)], undefined],
  ['two who want to be alone', { pair: undefined, people: [target(-150, 0), target(150, 0)] }, [down(0)], true],
  ['and still are not', { pair: undefined, people: [target(-150, 0), target(150, 0)], cuts: 1 }, [down(-260)], false],
  ['targets may stay together', { people: [target(-150, 100), target(-150, -100), captor(150, 0)] }, [down(0)], true],
  [
    'the last captor is dragged off',
    { people: [target(-150, 0), captor(150, 0, 'drag')] },
    [
      {
        drag: [
          [150, 30],
          [350, 30],
        ],
      },
    ],
    true,
  ],
  [
    'a target is dragged off',
    { people: [target(-150, 0, 'drag'), captor(150, 0)] },
    [
      {
        drag: [
          [-150, 30],
          [-350, 30],
        ],
      },
    ],
    false,
  ],
  [
    'a stroke frees nobody who is drowning',
    { people: [target(-150, 0, 'drag'), captor(150, 0)] },
    [
      {
        drag: [
          [-150, 30],
          [-350, 30],
        ],
      },
      {
        drag: [
          [0, 340],
          [0, -340],
        ],
        for: 0.1,
      },
    ],
    false,
  ],
  [
    'a captor put down on the ground stays',
    { people: [target(-150, 0), captor(150, 0, 'drag')] },
    [
      {
        drag: [
          [150, 30],
          [100, 130],
        ],
      },
    ],
    undefined,
  ],
  ...([250, 0] as const).map((y): [string, Partial<RecaptureLevel>, Solution, boolean | undefined] => [
    `ground with a handle ${y ? 'follows a finger there' : 'stays for a finger elsewhere'}`,
    { cuts: 0, handle: [0, 250], people: [target(-100, 0), captor(250, 0)] },
    [
      {
        drag: [
          [0, y],
          [-150, y],
        ],
      },
    ],
    y ? true : undefined,
  ]),
  [
    'the ground goes from under the captor',
    { cuts: 0, people: [target(-100, 0), captor(250, 0)] },
    [
      {
        drag: [
          [0, 0],
          [-150, 0],
        ],
      },
    ],
    true,
  ],
  [
    'the ground goes from under the target',
    { cuts: 0, people: [target(-250, 0), captor(100, 0)] },
    [
      {
        drag: [
          [0, 0],
          [150, 0],
        ],
      },
    ],
    false,
  ],
  [
    'the ground goes from under all',
    { cuts: 0, people: [target(200, 0), captor(250, 0)] },
    [
      {
        drag: [
          [0, 0],
          [-250, 0],
        ],
      },
    ],
    false,
  ],
  [
    'a rubbed captor is a friend',
    { people: [target(-150, 0), captor(-60, 0, 'rub'), captor(150, 0)] },
    [
      {
        drag: [
          [-90, 30],
          [-30, 30],
        ],
        times: 14,
        for: 2,
      },
      down(50),
    ],
    true,
  ],
  [
    'captors leave for the drink',
    { drink: [220, 0], people: [target(-200, 0), captor(-100, 150), captor(-80, -200)] },
    [{ tap: [220, 30] }, { wait: 1.8 }, down(20)],
    true,
  ],
  ['a stroke with a corner is one cut', turning, turnIn(3.6), true],
  ['half a second of rest is enough for a corner', turning, turnIn(1.5), true],
  [
    'a finger that rests for the corner may tremble',
    turning,
    [{ drag: [[-110, -340], ...trembling, [110, -340]], for: 3.6 }],
    true,
  ],
])('%s', (_name, level, solution, win) => {
  // `toBe` keeps undefined and false apart, and so an open game from a lost one.
  expect(play(level, solution).win).toBe(win);
});

test('whoever copies the hand as it goes makes the corner too', () => {
  const board = (levels as Record<number, RecaptureLevel>)[10033];
  // Without moves or time this only puts up the board, so that its guiding hand can be watched
  // from the start.
  play(board, [], 0);
  const hand = stage.root.first(GuideHand)!;
  const drag: Spot[] = [];
  while (hand.share < 1) {
    stage.step();
    // One place is noted for each step until the hand has gone its whole way. Played back at sixty
    // places to a second, the copy keeps the hand's pace, with its rest at the corner.
    drag.push([hand.node.x, hand.node.y]);
  }
  expect(play(board, [{ drag, for: drag.length / 60 }]).win).toBe(true);
});

/**
 * The text shown within the game, or undefined while there is none.
 */
const said = () => RecaptureQYGameLogic.inst.node.child('remark')?.first(Label)?.text;
type Stroke = readonly [fromX: number, fromY: number, toX: number, toY: number];
// The captor stands at 210, and y = 30 runs through his body. The first answer says to put the
// finger on him first; it needs a person with a trick and a start close by, such as 145. The
// second says that strokes may not touch people, for those that come from far or meet somebody
// without a trick. The third says that both ends must reach the water.
test.each<[string, Person['trick'], Stroke, string]>([
  ['begins beside somebody who is rubbed and meets him', 'rub', [145, 30, 210, 30], '手指先按在他身上'],
  ['begins beside somebody who is dragged and meets him', 'drag', [145, 30, 210, 30], '手指先按在他身上'],
  ['rubs the ground beside him', 'rub', [150, 30, 150, 110], '手指先按在他身上'],
  ['is a cut that grazes him', 'drag', [340, 30, -340, 30], '不能划到他们身上'],
  ['begins far from him and meets him', 'rub', [-340, 30, 210, 30], '不能划到他们身上'],
  ['meets somebody who only stands there', undefined, [145, 30, 210, 30], '不能划到他们身上'],
  ['begins on the ground far from all', 'rub', [0, 30, 0, -340], '两头都要划到水里'],
])('a stroke that %s is told why it does nothing', (_name, trick, [x, y, toX, toY], word) => {
  const drag = [[x, y] as const, [toX, toY] as const];
  // The target stands low on the left, out of the way of these strokes, so that only the captor
  // can be met.
  play({ people: [target(-150, -200), captor(210, 0, trick)] }, [{ drag }], 0.3);
  expect(said()).toBe(word);
});

test('a stroke that cuts takes away what the one before was told', () => {
  play({ cuts: 3 }, [down(-150, 0.1)], 0.1);
  expect(said()).toBe('不能划到他们身上');
  // The refused stroke costs nothing and the one at -260 cuts, so 3 - 1 = 2 are left.
  play({ cuts: 3 }, [down(-150, 0.1), down(-260, 0.1)], 0.1);
  expect([left(), said()]).toEqual([2, undefined]);
});

test('what a refused stroke was told goes as the next one begins', () => {
  play({ cuts: 3 }, [down(-150, 0.1)], 0.1);
  // Touching the water above the ground is enough: the remark has to go before the finger moves at
  // all.
  stage.finger().down(stage.middle.x, stage.middle.y + 340);
  stage.step();
  expect(said()).toBeUndefined();
});

test('a good corner cuts, and what follows it in vain is told why', () => {
  // The first line runs from water to water and cuts at the corner. The second ends on the ground
  // at [100, 0], so it takes no further stroke and only brings the remark.
  const drag = [[-110, -340] as const, ...trembling, [100, 0] as const];
  play({ cuts: 2, lines: 2 }, [{ drag, for: 3.6 }], 0.1);
  expect([left(), said()]).toEqual([1, '两头都要划到水里']);
});

test('whoever goes back to the beginning after a corner has taken the whole stroke back', () => {
  // The finger rests at the far side, then returns to within 30 of its start. Nothing may come of
  // it: no stroke used, no remark and no event.
  const drag = [[0, 340] as const, ...[0, 7, 0, 7, 0, 7].map((x) => [x, -340] as const), [20, 320] as const];
  play({ cuts: 1, lines: 2 }, [{ drag, for: 4.4 }], 0.1);
  expect([left(), said(), heard]).toEqual([1, undefined, []]);
});

test('the cross lies where the line first meets somebody', () => {
  play({ people: [target(150, 0), captor(-150, 0)] }, [{ drag: [[-340, 30] as const, [340, 30] as const] }], 0.1);
  const { node, gameObjects } = RecaptureQYGameLogic.inst;
  // The one left of the middle is the captor at -150, whom a line from the left meets first. Its
  // meeting point is the left side of his box.
  const { x } = gameObjects.find((one) => one.worldPos.x < stage.middle.x)!.worldRect;
  const [from, cross] = [node.toWorld({ x: -340, y: 30 }), node.child('remark')!.worldPlace];
  // The 3 is a number of decimal digits and not a distance, so the places must agree almost
  // exactly.
  expect([cross.x, cross.y]).toEqual([expect.closeTo(x, 3), expect.closeTo(from.y, 3)]);
});

test.each([
  ['drag', '拖一拖'],
  ['rub', '擦一擦'],
] as const)('whoever taps the ring of somebody for a %s reads "%s"', (trick, word) => {
  // The tap lies 54 to the left of the captor's place, on his ring.
  play({ people: [target(-150, 0), captor(150, 0, trick)] }, [{ tap: [96, -20] }], 0.5);
  // This remark hangs under the level's root and not under the game's node, so `said` would not
  // find it.
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a cut may begin where the ring of somebody lies over the water', () => {
  // The start is 52 to the right of the captor and beyond the shore at 300. The finger has to
  // begin a cut there and not take hold of him.
  const drag = [
    [352, -20],
    [0, -340],
  ] as const;
  play({ people: [target(-150, 0), captor(300, 0, 'drag')] }, [{ drag }], 0.1);
  expect(left()).toBe(1);
});

test('a target that has lost the ground is gone where the water begins', () => {
  play(
    { people: [target(-150, 0, 'drag'), captor(150, 0)] },
    [
      {
        drag: [
          [-150, 30],
          [-350, 30],
        ],
      },
    ],
    0.45,
  );
  // After 0.45 seconds he is still first in the list. His body must be hidden already, while he
  // has not come down to -250; the lower shore is at -300.
  const { node } = inPlay()[0];
  expect([node.child('body')!.opacity, node.y > -250]).toEqual([0, true]);
});

test('a stroke cuts, moves who stands there, counts and judges, all before anything sinks', () => {
  play({}, [down(0)]);
  // Events that follow their own kind are counted once, so the order can be compared however often
  // one of them repeats.
  const order = heard.filter((name, i) => name !== heard[i - 1]);
  expect(order).toEqual(['StartIncision', 'CheckPointInSplitPolygon', 'RQYCutSuccess', EventDef.GameOver]);
  expect(RecaptureQYUtils.haveSkinCount()).toBe(false);
  // The game is already over here, and yet the piece has not gone. These 0.2 seconds take it away,
  // and one person is left.
  stage.run(0.2);
  expect(heard.at(-1)).toBe('SyncDestroyBlockBySameGid');
  expect([RecaptureQYUtils.haveSkinCount(), inPlay().length]).toEqual([true, 1]);
});

test('a dot tells a finger that has rested that it may turn', () => {
  play({ lines: 2 }, [], 0.1);
  const { incisionLine, node } = RecaptureQYIncisionDraw.inst;
  // Shown once, the line has no dot. Shown again while it is already visible, it gets one, and
  // hiding it clears the dot. Hence 0, 1, 0.
  const dots = [true, true, false].map((isSeen, i) => {
    incisionLine.setVisible(isSeen, { x: 100 * i, y: 0 });
    return node.find('line/corners')!.children.length;
  });
  expect(dots).toEqual([0, 1, 0]);
});

test('a cut may begin at the very side, beside a thumb that has rested there since before the level', () => {
  play({}, [], 0.1);
  // Something else takes the thumb's touch and is then destroyed, with the thumb still down.
  // Another finger must be able to cut all the same.
  const curtain = node('curtain', { x: 10, y: 600, size: [60, 60] });
  curtain.on('start', () => {}, curtain);
  stage.root.add(curtain);
  stage.finger(1).down(10, 600);
  stage.step();
  curtain.destroy();
  const finger = stage.finger(0).down(20, 800);
  // One step for each place lets the game see the finger on its way across, and not just at its
  // end.
  for (const x of [200, 400, 740]) {
    stage.step();
    finger.move(x, 800);
  }
  stage.step();
  finger.up();
  stage.step();
  expect(left()).toBe(1);
});

test('while something sinks no stroke counts', () => {
  play(
    { people: [target(-150, 0), captor(-50, 0), captor(150, 0)], cuts: 3 },
    [
      down(50),
      {
        drag: [
          [-100, 340],
          [-100, -340],
        ],
        for: 0.1,
      },
    ],
    0.1,
  );
  // The first stroke sinks the captor at 150. The second would part the other two but comes at
  // once, so it neither costs a stroke nor sinks anybody.
  expect([left(), inPlay().length]).toEqual([2, 2]);
});

// `told` says whether the notice to wait appears. It is meant for a stroke that would have cut but
// came too early: not for one that touches somebody, nor for one after the game is lost.
test.each<[string, told: boolean, Solution]>([
  ['a good stroke that comes while a piece sinks', true, [down(-260), down(0, 0.1)]],
  ['one that touches somebody then', false, [down(-260), down(150, 0.1)]],
  ['a good one afterwards', false, [down(-260), rest, down(240)]],
  ['one after the only target was lost', false, [{ drag: [[-150, 30], [-350, 30]] }, down(0, 0.1)]], // biome-ignore format: one way
])('%s is told to wait: %s', (_, told, solution) => {
  const people = [target(-150, 0, 'drag'), captor(150, 0)];
  play({ people, cuts: 3 }, solution, 0.1);
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

test('stored solutions also hold where a tall screen stretches the board', () => {
  stage.resize(750, 1624);
  const boards = Object.entries(levels as unknown as Record<string, RecaptureLevel & { solution: Solution }>);
  // Every eighteenth board is tried. Whole entries are kept, so a failure shows which boards were
  // lost.
  const lost = boards.filter(([, level], i) => i % 18 === 0 && !play(level, level.solution).win);
  // Set back before the check, since a failing `expect` throws and would leave the tall screen to
  // the tests that follow.
  stage.resize(750, 1334);
  expect(lost).toEqual([]);
});

test('where a tap comes first, the hand draws no stroke', () => {
  const boards = Object.values(levels as unknown as Record<string, RecaptureLevel & { solution: Solution }>);
  const tapped = boards.filter(({ guide, solution: [first] }) => guide && typeof first === 'object' && 'tap' in first);
  // Without such boards the next check would pass on an empty list and prove nothing.
  expect(tapped.length).toBeGreaterThan(0);
  expect(tapped.filter(({ guide }) => guide?.length !== 1)).toEqual([]);
});

test('every number of the list has its level, and lists elsewhere find theirs', () => {
  expect(records).toHaveLength(262);
  // Compared as sets, so that a record without a level fails as well as a level that no record
  // names.
  expect(new Set(records.map(({ prefabId }) => String(prefabId)))).toEqual(new Set(Object.keys(levels as object)));
  // Levels count from 1 and the list from 0. The ids do not simply follow the level numbers: level
  // 107 has 10114.
  expect([1, 107, 108, 118, 262].map((level) => records[level - 1].prefabId)).toEqual([
    10001, 10114, 10135, 10115, 10269,
  ]);
  expect(records.filter(({ push }) => push).map(({ prefabId }) => prefabId)).toEqual([
    10004, 10008, 10010, 10016, 10106,
  ]);
  expect(records.filter(({ gameType }) => gameType === GameTypeDef.RecaptureQY)).toHaveLength(12);
  const tips = records.map(({ prefabId }, i) => texts(i + 1, prefabId).gameTip);
  // Index 54 is level 55, the first with a tip. An empty text counts as one here, as only
  // undefined is passed over.
  expect(tips.findIndex((tip) => tip !== undefined)).toBe(54);
  // Besides the empty one: two general hints, and those on dragging and rubbing.
  expect(new Set(tips.filter((tip) => tip && !/[拖擦]/.test(tip))).size).toBe(2);
});

test.each([
  ['ground', {}, -0.2],
  ['the ring of ground', { handle: [0, 250] as const }, 250],
])('a tap on %s that can be dragged says so', (_, more, y) => {
  // Without cuts the ground can be dragged, anywhere or by its handle where it has one. A mere tap
  // moves nothing, so the answer says to drag.
  play({ cuts: 0, people: [target(-100, 0), captor(250, 0)], ...more }, [{ tap: [0, y] }], 0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe('拖一拖');
});
