/*
 * Checks tips in two ways: some tests call the makers directly and look at the nodes or gestures
 * they return, others build a small bundle with `gameBundle()`, start its level and then make its
 * tip. In the second way the level has to run first. Tests move time on themselves by running the
 * stage, which they share and which is reset before each.
 */
import { beforeEach, expect, test } from 'vitest';
import { picture } from '../../art/drawing/svg';
import {
  type BundleContent,
  Component,
  component,
  Figure,
  type FigureData,
  Label,
  label,
  type Motion,
  type Node,
  node,
  type Point,
  Sprite,
  stage,
} from '../../engine';
import { wayFromStart } from '../../flow/windows/wayFromStart';
import { gameBundle } from '../gameBundle';
import type { Move, Solution } from '../replay/solution';
import { columnsTip } from './columnsTip';
import { movingTip } from './movingTip';
import { StepsPlayer } from './StepsPlayer';
import { slidesTip } from './slidesTip';
import { stillOf } from './stillOf';
import { solvedTip } from './tipPicture';

/**
 * Counts each `onLoad()` of the two classes below; a still must leave it at 0.
 */
let loaded = 0;
class Rules extends Component {
  override onLoad(): void {
    loaded++;
  }
}
class OwnSprite extends Sprite {
  override onLoad(): void {
    loaded++;
  }
}
const dot = picture('dot', 10, 10, () => '');

beforeEach(() => {
  stage.reset();
  loaded = 0;
});

test('a still shows what is there and none of its rules', () => {
  const still = stillOf(
    node('level', { x: 5 }, [
      component(Rules),
      node('piece', { x: 7, opacity: 90 }, [component(OwnSprite, { picture: dot })]),
      node('hidden', { active: false }),
    ]),
  );
  // On the stage, so that `onLoad()` would run if `Rules` or an `OwnSprite` had been copied as
  // itself.
  stage.root.add(still);
  const [piece, ...others] = still.children;
  expect([loaded, others.length, piece.x, piece.opacity, piece.get(Sprite)?.picture]).toEqual([0, 0, 7, 90, dot]);
});

test('a copy of a copy keeps the pose of a figure', () => {
  const look: Motion = { seconds: 1, pose: (_, part) => void (part('head').y += 30) };
  const data: FigureData = { name: 'mole', width: 9, height: 9, parts: [], motion: () => look, names: ['look'] };
  // The first copy only holds its motion, and the second has to take it over from there. Were it
  // lost on the way, the head would stay at 0 instead of going up by 30.
  const [figure] = stillOf(stillOf(node('mole', {}, [component(Figure, { data, auto: 'look' })]))).all(Figure);
  const head = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, opacity: 1 };
  figure.pose(() => head);
  expect(head.y).toBe(30);
});

function openTip({ prefab = {} }: BundleContent): Node {
  const tip = prefab['sample/tips/7'].make();
  stage.root.add(tip);
  stage.run(0.1);
  return tip;
}
/**
 * Starts the level and lets it run for 0.3 seconds, longer than `TipOfStart` waits by default.
 */
function begin(bundle: BundleContent): BundleContent {
  stage.root.add(bundle.prefab!['sample/levels/7'].make());
  stage.run(0.3);
  return bundle;
}
/** The tip of a level with these moves, as the window shows it. */
function tipOf(...solution: Solution): Node {
  return openTip(
    begin(
      gameBundle({
        folder: 'sample',
        levels: { 7: { solution } },
        level: () => node('level'),
        tips: true,
        // Whatever the move is called, it becomes one step: `stepsOf()` makes one of the tap and
        // none of the wait.
        words: () => [{ tap: [0, 0] }, { wait: 1 }],
      }),
    ),
  );
}
/**
 * The frame's place is the middle of the picture; `beside` shifts the tap from there, to the left
 * if it is negative.
 */
const tapOn = (tip: Node, beside = 0) => {
  const { x, y } = tip.child('frame')!.worldPlace;
  stage
    .finger()
    .down(x + beside, y)
    .up();
  stage.run(0.05);
};
const way: Move = {
  drag: [
    [0, 0],
    [99, 99],
  ],
};

test('the steps of a tip are played one after the other, and again; a tap on the picture goes on', () => {
  const tip = tipOf('a>b', way, { tap: [5, 5] });
  const count = tip.child('count')!.first(Label)!;
  const steps = tip.all(StepsPlayer)[0].node.children.filter(({ name }) => name === 'step');
  const seen: string[] = [];
  // At most 30 seconds, so a count that stands still ends in a failed comparison, not in an
  // endless loop.
  for (let i = 0; i < 600 && seen.length < 4; i++) {
    stage.run(0.05);
    if (seen.at(-1) !== count.text) seen.push(count.text);
  }
  expect(seen).toEqual(['1/3', '2/3', '3/3', '1/3']);
  stage.run(0.5);
  expect(steps.map(({ opacity }) => Math.round(opacity / 255))).toEqual([1, 0, 0]);
  tapOn(tip);
  expect(count.text).toBe('2/3');
  // On its left, back.
  for (const shown of ['1/3', '1/3']) {
    // The first tap leads from step 2 to step 1; the second finds nothing before it and stays,
    // without going round to the last.
    tapOn(tip, -200);
    expect(count.text).toBe(shown);
  }
});

test.each<[string, Solution, Point]>([
  ['below on the right', [way, way], { x: 1, y: -1 }],
  [
    'to the left, where a way ends on the right',
    [
      way,
      {
        drag: [
          [0, 0],
          [270, -450],
        ],
      },
    ],
    { x: -1, y: -1 },
  ],
  ['above, where both lower corners are taken', [{ tap: [-290, -460] }, { tap: [290, -460] }], { x: 1, y: 1 }],
])('the steps are counted %s', (_, solution, corner) => {
  const tip = tipOf(...solution);
  const [{ x, y }, frame] = [tip.child('count')!, tip.child('frame')!];
  expect({ x: Math.sign(x - frame.x), y: Math.sign(y - frame.y) }).toEqual(corner);
});

test('a piece slides along with the finger, and a long tip that is opened again goes on where it was closed', () => {
  // Each way is 40 long and would take less than 0.1 seconds at the usual pace; `secondsOf()`
  // raises that to 0.7, so the piece is still under way when the test looks.
  const slides = Array.from({ length: 9 }, (_, i) => [{ piece: 0, to: { x: 40 * (i + 1) } }]);
  const bundle = begin(
    gameBundle({
      folder: 'sample',
      levels: { 7: {} },
      level: () => node('level', {}, [node('piece', { size: [40, 40] })]),
      tips: (level) => slidesTip(level, level.children, slides),
    }),
  );
  const seen = (tip: Node) => [tip.child('count')!.first(Label)!.text, tip.find('frame/view/level/piece')!.x];
  const tip = openTip(bundle);
  expect(seen(tip)).toEqual(['1/9', 0]);
  stage.run(0.6);
  expect(seen(tip)[1]).toBeGreaterThan(10);
  expect(seen(tip)[1]).toBeLessThan(39);
  // Three taps lead to step 4, where the piece lies as the third slide left it: 3 * 40 = 120.
  for (let i = 0; i < 3; i++) tapOn(tip);
  tip.destroy();
  expect(seen(openTip(bundle))).toEqual(['4/9', 120]);
});

// On the fixed board `stepsPicture()` leaves out taps at or below -12 - 502 + 24 = -490, so of
// three steps two are counted.
test('a key below the picture is no step of it', () => {
  expect(
    tipOf(way, way, { tap: [0, -560] })
      .child('count')!
      .first(Label)!.text,
  ).toBe('1/2');
});

test('what has gone to another column is taken from there, with all that hangs on it', () => {
  const column = (x: number, ...names: string[]) =>
    node('column', { x }, [names.map((name, i) => node(name, { y: 20 + 40 * i, size: [40, 40] }))]);
  const level = node('level', {}, [column(0, 'a', 'b', 'c', 'c'), column(100), column(200)]);
  // With a pitch of 40 the places in a column are 20, 60, 100 and so on. The first transfer has no
  // `at` and takes both c, from 100 on; the second takes b alone, which lands on them at 100; the
  // third takes the upper c together with b.
  const tip = columnsTip(level, { columns: level.children, pitch: () => 40 }, [
    { from: 0, to: 1 },
    { from: 0, to: 1, at: 1 },
    { from: 1, to: 2, at: 1 },
  ]);
  const [{ gestures, pieces }] = tip.all(StepsPlayer);
  expect(gestures.map(({ ways: [[from, to]] }) => [from, to].join(' '))).toEqual([
    '0,100 100,20',
    '0,60 100,100',
    '100,60 200,20',
  ]);
  const moved = gestures[2].moves!.map(({ piece, to }) => [pieces[piece].name, to.x, to.y].join(' '));
  expect(moved).toEqual(['c 200 20', 'b 200 60']);
});

test('the counts of columns go along with what they count', () => {
  const column = (...names: string[]) => node('column', {}, [names.map((name) => node(name))]);
  const columns = [column('a', 'b', 'b'), column('b', 'b')];
  const places = columns.map(({ children }) => node('count', {}, [label(String(children.length), 30)]));
  const level = node('level', {}, [columns, places]);
  // First both b leave a, and then a itself, as a column of one name goes whole: 3 and 2 become 1
  // and 4, then 0 and 5.
  const tip = columnsTip(level, { columns, pitch: () => 40, counts: { places, text: String } }, [
    { from: 0, to: 1 },
    { from: 0, to: 1 },
  ]);
  stage.root.add(tip);
  const counted = new Set<string>();
  for (let i = 0; i < 300; i++) {
    stage.step();
    // Each new text has a label of its own, and those not shown have an opacity of 0. Only moments
    // with just two full ones are taken.
    const shown = tip.all(Label).filter(({ node: { name, opacity } }) => name === 'count' && opacity === 255);
    if (shown.length === 2)
      counted.add(
        shown
          .map(({ text }) => text)
          .sort()
          .join(),
      );
  }
  expect([...counted]).toEqual(['2,3', '1,4', '0,5']);
});

test('a cord is stretched between the two that it holds', () => {
  const [peg, load] = [node('peg'), node('load', { x: 30, y: -40 })];
  const level = node('level', {}, [peg, load]);
  const cords = [{ piece: 2, length: 100, from: 0, to: 1 }];
  const settles = [{ piece: 1, to: { x: 0, y: -100 } }];
  // Given twice below, since `stepMarks()` takes a `StepsPlayer` only for more than one step.
  const steps = [{ ways: [[[0, 0]] as const], taps: 1, settles }];
  const tip = movingTip(level, [peg, load, node('cord')], [...steps, ...steps], undefined, cords);
  stage.root.add(tip);
  const seen = () => {
    const { scaleX, angle } = tip.find('frame/view/level/cord')!;
    return [Math.round(100 * scaleX), Math.round(angle)];
  };
  stage.run(0.1);
  // 30 to the side and 40 down make 50, half the cord's length, at -53 degrees; with the load
  // straight below at 100 it has its full length.
  expect(seen()).toEqual([50, -53]);
  stage.run(1.2);
  expect(seen()).toEqual([100, -90]);
});

test('whoever did something else begins anew where a wrong step stays', () => {
  const asks = (tips: true | 'lasting', ...solution: Solution) =>
    openTip(begin(gameBundle({ folder: 'sample', levels: { 7: { solution } }, level: () => node('level'), tips })))
      .name === wayFromStart;
  // More than one step makes a tip a way from the start; 'lasting' asks for that with a single
  // step too.
  expect([asks(true, way), asks(true, way, way), asks('lasting', way)]).toEqual([false, true, true]);
});

test('a single step stands still', () => {
  expect(tipOf(way).all(StepsPlayer)).toEqual([]);
});

test('the picture shows the start, whatever the player has moved since', () => {
  const { prefab = {} } = gameBundle({
    folder: 'sample',
    levels: { 7: { solution: [{ tap: [0, 0] }] } },
    level: () => node('level', {}, [node('piece', { x: 20 })]),
    tips: true,
  });
  const level = prefab['sample/levels/7'].make();
  stage.root.add(level);
  stage.run(0.3);
  // Moved on the running level before the tip is made, so a picture taken only now would show 500.
  level.child('piece')!.x = 500;
  const tip = prefab['sample/tips/7'].make();
  expect(tip.find('frame/view/level/piece')?.x).toBe(20);
});

test('the picture of the solved board leaves the level unsolved', () => {
  const { prefab = {} } = gameBundle<{ home: number }>({
    folder: 'sample',
    levels: { 7: { home: 300 } },
    level: () => node('level', {}, [node('piece', { x: 20 }), node('lamp', { active: false }), node('hand')]),
    tips: (level, { home }) =>
      solvedTip(level, (copyOf) => {
        // The lamp is hidden in the level but has a copy all the same, since `solvedTip()` passes
        // a map to `stillOf()`.
        const [piece, lamp, hand] = level.children.map(copyOf);
        piece.x = home;
        lamp.active = true;
        hand.active = false;
      }),
  });
  const level = prefab['sample/levels/7'].make();
  stage.root.add(level);
  stage.run(0.3);
  const seen = ({ children }: Node) => children.filter(({ active }) => active).map(({ name, x }) => `${name} ${x}`);
  expect(seen(prefab['sample/tips/7'].make().find('frame/view/level')!)).toEqual(['piece 300', 'lamp 0']);
  expect(seen(level)).toEqual(['piece 20', 'hand 0']);
});
