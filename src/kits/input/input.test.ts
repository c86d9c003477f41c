/*
 * Plays strokes of simulated fingers on a stage and checks what the touch components make of them.
 * A test builds nodes with their components, lets fingers go down, move and lift, and then
 * advances the stage, after which positions, scales or recorded events are compared. All tests
 * share the one stage, so it is reset before each. Where a test steps between two actions, the
 * split matters: the first has been dealt with before the second comes.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { assign, component, node, type Point, stage, type TouchEvent } from '../../engine';
import { markKey } from '../../engine/keys';
import { BoxCollider, PolygonCollider } from '../../engine/overlaps';
import { ClickCtrl, ClickTouchType } from './ClickCtrl';
import { clickInput } from './clickInput';
import { DoubleTouch, PinchScaleType } from './DoubleTouch';
import { DragCtrl, DragDirection } from './DragCtrl';
import { FirstFinger } from './FirstFinger';
import { PieceFinger } from './PieceFinger';
import { QiuWangTouchLogic } from './QiuWangTouchLogic';
import { RubCtrl } from './RubCtrl';
import { TouchBase } from './TouchBase';
import { TouchMove } from './TouchMove';

const square = [
  { x: -50, y: -50 },
  { x: 50, y: -50 },
  { x: 50, y: 50 },
  { x: -50, y: 50 },
];
/**
 * The node is 200 wide but its collider only 100, so around (300, 300) the piece proper reaches
 * from 250 to 350. A finger at 380 is within the node's size and yet off the polygon.
 */
const piece = (...pieces: Parameters<typeof node>[2] & object) => {
  const made = node('piece', { x: 300, y: 300, size: [200, 200] }, [
    component(PolygonCollider, { points: square }),
    ...pieces,
  ]);
  stage.root.add(made);
  return made;
};
beforeEach(() => stage.reset());

test('a piece follows one finger along its axis and goes back', () => {
  const made = piece(component(DragCtrl, { dragDirection: DragDirection.水平 }));
  const finger = stage.finger().down(300, 300);
  stage.step();
  finger.move(340, 350);
  stage.step();
  // The finger also went up by 50, which the axis leaves out.
  expect([made.x, made.y]).toEqual([340, 300]);
  const other = stage.finger(1).down(500, 600);
  finger.move(400, 300);
  stage.step();
  // A second finger on the open board halts the drag, so the 60 units from 340 to 400 are lost.
  expect(made.x).toBe(340);
  // The hand that holds the phone is no other finger.
  other.up();
  stage.finger(1).down(740, 600);
  stage.finger(2).down(100, 50);
  stage.step();
  finger.move(420, 300);
  stage.step();
  // Only the 20 units from 400 to 420 count, added to 340. A jump to the finger's own place would
  // give 420.
  expect(made.x).toBe(360);
  made.get(DragCtrl)!.onReset();
  expect(made.x).toBe(300);
});

test('let go off the screen, a piece comes back along its axis, to a place that it may take', () => {
  // Stands for a piece with a bound of its own: the way back from the edge has to respect `setPos`
  // as well.
  class Halting extends DragCtrl {
    override setPos({ x, y }: Point): void {
      super.setPos({ x: Math.max(x, 60), y });
    }
  }
  const made = piece(component(Halting, { dragDirection: DragDirection.水平 }));
  made.y = 20;
  const finger = stage.finger().down(300, 20);
  stage.step();
  finger.move(1000, 20);
  stage.step();
  expect(made.x).toBe(1000);
  finger.up();
  stage.step();
  // The piece may leave the screen while it is held, and comes back to 24 inside the edge after
  // the lift. Its y of 20 is nearer to the edge than that, but stays, since it isn't on the axis.
  expect([made.x, made.y]).toEqual([stage.width - 24, 20]);
  stage.finger().down(700, 20).move(-100, 20).up();
  stage.step();
  // At the left edge the bound of 60 from `setPos` wins over the margin of 24.
  expect([made.x, made.y]).toEqual([60, 20]);
});

test.each([
  [ClickTouchType.抬起, true, 0],
  [ClickTouchType.抬起, false, 1],
  [ClickTouchType.按下, true, 1],
  [ClickTouchType.同时, false, 2],
])('click of type %s, checked at release: %s', (touchType, isCheckTouchEndPolygon, clicks) => {
  let heard = 0;
  piece(component(ClickCtrl, { touchType, isCheckTouchEndPolygon, clickEvents: [() => heard++] }));
  // Comes down on the polygon and lifts at 380, off it but still within the node. That tells the
  // check at release apart: with it 抬起 hears nothing, without it one click.
  stage.finger().down(300, 300).move(380, 300).up();
  stage.step();
  expect(heard).toBe(clicks);
  stage.finger().down(380, 300).up();
  stage.step();
  // A touch that begins off the polygon adds nothing for any type, so the count stays as it was.
  expect(heard).toBe(clicks);
});

test.each([
  [ClickTouchType.抬起, 1],
  [ClickTouchType.按下, 1],
  [ClickTouchType.同时, 2],
])('a fingertip that rolls off the rim clicks all the same, type %s', (touchType, clicks) => {
  let heard = 0;
  piece(component(ClickCtrl, { touchType, clickEvents: [() => heard++] }));
  // From 4 units inside the rim at 350 to 4 outside it: a roll this short still counts as a lift
  // on the piece.
  stage.finger().down(346, 300).move(354, 300).up();
  stage.step();
  expect(heard).toBe(clicks);
});

test.each([
  [ClickTouchType.抬起, []],
  [ClickTouchType.同时, ['start', 'cancel']],
])('a window breaks a touch off: type %s hears %j', (touchType, expected) => {
  const heard: string[] = [];
  piece(component(ClickCtrl, { touchType, clickEvents: [({ type }) => heard.push(type)] }));
  stage.finger().down(300, 300);
  // The start has to be delivered before the interruption, or there would be no touch to break
  // off.
  stage.step();
  stage.touches.interrupt();
  stage.step();
  expect(heard).toEqual(expected);
});

test('two fingers only enlarge where only that is allowed', () => {
  // The fingers begin 40 apart. At 360 they are 80 apart, which doubles the scale; at 300 they are
  // 20 apart, which would halve it, but it stays at 2.
  const made = piece(component(DoubleTouch, { scaleType: PinchScaleType.放大 }));
  const [a, b] = [stage.finger(0).down(280, 300), stage.finger(1).down(320, 300)];
  stage.step();
  for (const [x, scale] of [
    [320, 1],
    [360, 2],
    [300, 2],
  ]) {
    b.move(x, 300);
    stage.step();
    expect(made.scale).toBeCloseTo(scale);
  }
  a.up();
  b.up();
  stage.step();
  // With both fingers gone no distance is kept, so the next pinch has to measure its own.
  expect(made.get(DoubleTouch)!.originalTouchDistance).toBe(-1);
});

test('rubbing counts moves away from the start and ends with the step that passes the bound', () => {
  const made = piece(component(RubCtrl, { rubOpacity: 51 }));
  const rub = made.get(RubCtrl)!;
  const finger = stage.finger().down(300, 300);
  stage.step();
  // The first move goes only 4 units and doesn't count. The other five take 51 each, which brings
  // 255 down to exactly 0: the bound is reached, not passed, so `finishAction` is still false.
  for (const x of [304, 320, 330, 320, 330, 320]) {
    finger.move(x, 300);
    stage.step();
  }
  expect([made.opacity, rub.finishAction]).toEqual([0, false]);
  // The sixth counted move goes past 0 and ends the rubbing.
  finger.move(330, 300);
  stage.step();
  expect(rub.finishAction).toBe(true);
});

test('a bar grows only while both ends are dragged, and stops at its width', () => {
  const end = (name: string, x: number) => node(name, { x, size: [60, 60] });
  const bar = node('bar', { x: 300, y: 300, size: [200, 60] }, [
    component(BoxCollider),
    component(QiuWangTouchLogic, { isCanLong: true, maxWid: 220 }),
    end('left', -70),
    node('center', { size: [80, 60] }),
    end('right', 70),
  ]);
  stage.root.add(bar);
  const centre = bar.child('center')!;
  // Only the left end is pulled outwards here, so the centre must keep its 80.
  const left = stage.finger(1).down(230, 300).move(220, 300);
  stage.run(0.1);
  expect(centre.width).toBe(80);
  stage.finger(2).down(370, 300).move(380, 300);
  stage.run(0.1);
  expect(centre.width).toBe(92);
  // At `maxWid` the bar must not grow although both fingers still pull. Then there is room again,
  // but one end is let go. The single check of 92 at the end covers both cases.
  bar.width = 220;
  stage.run(0.1);
  bar.width = 200;
  left.up();
  stage.run(0.1);
  expect(centre.width).toBe(92);
});

test('a finger pulls the parent sideways, as far as it may go', () => {
  const handle = node('handle', { size: [100, 100] }, [component(TouchMove, { maxX: 330 })]);
  const map = node('map', { x: 300, y: 300 }, [handle]);
  stage.root.add(map);
  const finger = stage.finger().down(300, 300);
  const places = [310, 400, 395].map((x) => {
    finger.move(x, 350);
    stage.step();
    return [map.x, map.y];
  });
  expect(places).toEqual([
    [310, 300],
    [330, 300],
    [325, 300],
  ]);
  // The second finger pulls the handle 40 to the left while the first still leads. The first then
  // repeats its last place, a step of 0, so any change of x would come from the second finger.
  stage.finger(1).down(330, 300).move(290, 300);
  stage.step();
  finger.move(395, 350);
  stage.step();
  expect(map.x).toBe(325);
});

test.each([
  ['the same piece', 300],
  ['another piece', 600],
])('a second finger on %s is not heard until the first has gone', (_where, x) => {
  const heard: string[] = [];
  class Piece extends TouchBase {
    override onTouchMove({ id }: TouchEvent): void {
      heard.push(`move ${id}`);
    }
    override onTouchEnd(event: TouchEvent): void {
      super.onTouchEnd(event);
      heard.push(`end ${event.id}`);
    }
  }
  piece(component(Piece));
  piece(component(Piece)).x = 600;
  // A whole stroke, played twice: once while the first finger is down, when nothing of it may be
  // heard, and once after the lift, when it is heard in full.
  const second = () => stage.finger(1).down(x, 300).move(x, 310).up();
  const first = stage.finger().down(300, 300);
  second();
  first.move(310, 300).up();
  second();
  stage.step();
  expect(heard).toEqual(['move 0', 'end 0', 'move 1', 'end 1']);
});

test('a tap of a second finger neither ends a drag nor moves another piece', () => {
  // Both pieces are made at 300, then one moves to 600, so that each finger finds its own.
  const [held, other] = [piece(component(DragCtrl)), piece(component(DragCtrl))];
  other.x = 600;
  const first = stage.finger().down(300, 300).move(310, 300);
  stage.finger(1).down(600, 300);
  stage.step();
  stage.finger(1).move(640, 300).up();
  // This tap lands on the held piece itself; its lift must not be taken for the end of the drag.
  stage.finger(2).down(310, 300).up();
  stage.step();
  first.move(340, 300);
  stage.step();
  expect([held.x, other.x]).toEqual([340, 600]);
  first.up();
  // After the first finger's lift the same piece follows, which shows that the lead was given
  // back.
  stage.finger(1).down(600, 300).move(620, 300).up();
  stage.step();
  expect(other.x).toBe(620);
});

// Both classes must pass the same table. By default the starts lie 6/60 s apart, the strokes
// overlap for 4/60 s and the second goes 60 units. A row changes only what it names: a way of 30,
// starts 2/60 s apart or an overlap of 35/60 s is each enough for a refusal.
describe.each([
  ['FirstFinger', () => new FirstFinger()],
  ['PieceFinger', () => new PieceFinger()],
])('%s, strokes of two thumbs that take turns', (_name, make) => {
  /** Steps from start to start and from the second start to the first lift; how far the second one goes until then. */
  const play = ({
    apart = 6,
    overlap = 4,
    way = 60,
    from = 300,
    at = 400,
    cover = false,
    ball = false,
    rests = 0,
    third = false,
    lifted = 'up' as 'up' | 'none',
  }) => {
    const heard: string[] = [];
    const finger = make();
    const pad = node('pad', { x: 375, y: 667, size: [750, 1334] });
    stage.root.add(pad);
    // `leads` stands first because it has to see the events of every finger. The id then drops
    // finger 0, so only later fingers are recorded.
    for (const type of ['start', 'move', 'end'] as const)
      pad.on(type, (event) => finger.leads(event) && event.id && heard.push(`${type} ${event.location.x}`), pad);
    const [one, next] = [stage.finger(0).down(from, 900), stage.finger(1)];
    stage.run(apart / 60);
    if (ball) {
      const key = node('key', { x: 680, y: 70, size: [100, 100] });
      markKey(key);
      key.on('start', () => {}, key);
      stage.root.add(key);
      stage.finger(2).down(680, 70);
    }
    next.down(at, 600);
    // In seconds, unlike `apart` and `overlap`, which count sixtieths.
    stage.run(rests);
    if (third) stage.finger(3).down(740, 900);
    stage.step();
    next.move(at + way, 600);
    stage.run(overlap / 60);
    if (lifted === 'up') one.up();
    // The cover comes after the second finger's start but before its turn, so the stroke would
    // begin on a board that is closed by then.
    if (cover) stage.root.add(assign(clickInput(), { active: true }));
    stage.run(0.4);
    next.up();
    stage.step();
    return heard.join();
  };

  test.each([
    ['is heard from its start', {}, 'start 400,move 460,end 460'],
    [
      'is heard beside a thumb that has come to rest',
      { from: 80, apart: 28, lifted: 'none' },
      'start 400,move 460,end 460',
    ],
    [
      'begins at the side beside a thumb that rests there, and takes its time',
      { from: 10, at: 20, rests: 0.8, lifted: 'none' },
      'start 20,move 80,end 80',
    ],
    [
      'does so while a third one comes to rest',
      { from: 10, at: 20, rests: 0.8, third: true, lifted: 'none' },
      'start 20,move 80,end 80',
    ],
    ['is heard while a ball of a thumb lies on a key', { ball: true }, 'start 400,move 460,end 460'],
    ['only brushes the screen', { way: 30 }, ''],
    ['came with a fingertip of the same hand', { apart: 2 }, ''],
    ['began long ago', { overlap: 35 }, ''],
    ['begins where the game takes no touches by now', { cover: true }, ''],
  ] as const)('the second %s', (_what, how, expected) => {
    expect(play(how)).toBe(expected);
  });

  test('a thumb that comes to rest takes the lead from nobody', () => {
    const heard: string[] = [];
    const finger = make();
    const pad = node('pad', { x: 375, y: 667, size: [750, 1334] });
    stage.root.add(pad);
    pad.on('move', (event) => finger.leads(event) && heard.push(`${event.id}`), pad);
    // Records nothing, but `leads` must hear of the starts as well as the moves.
    pad.on('start', (event) => finger.leads(event), pad);
    const first = stage.finger(0).down(60, 600);
    // The first finger lies still for 0.7 s near the left edge, and still keeps the lead when
    // another comes down at the right one.
    stage.run(0.7);
    stage.finger(1).down(740, 600);
    stage.step();
    first.move(160, 600);
    stage.step();
    expect(heard).toEqual(['0']);
  });
});

test('a stroke that is refused again after half a second is not told of a third time', () => {
  const starts: number[] = [];
  const pad = node('pad', { x: 375, y: 667, size: [750, 1334] });
  stage.root.add(pad);
  // `push` returns the new length, which is never 0 here, so `wait` is called at each start, even
  // for id 0.
  pad.on('start', (event) => starts.push(event.id) && event.wait(), pad);
  const finger = stage.finger().down(300, 600);
  stage.run(0.6);
  finger.move(400, 600);
  stage.run(0.2);
  // One telling and one repeat; neither the time that goes on nor the 100 units of the move bring
  // a third.
  expect(starts).toEqual([0, 0]);
});

test('a stroke that has its turn reaches only who refused it, and nobody behind a piece that stops it', () => {
  const heard: string[] = [];
  const inner = node('inner', { size: [100, 100] });
  const outer = node('outer', { x: 400, y: 600, size: [200, 200] }, [inner]);
  const other = node('other', { x: 200, y: 900, size: [100, 100] });
  for (const piece of [outer, other]) stage.root.add(piece);
  for (const piece of [outer, inner, other]) {
    // Each piece has its own `PieceFinger`, yet the one of `inner` refuses while a finger holds
    // `other`.
    const finger = new PieceFinger();
    piece.on(
      'start',
      (event) => {
        // A refusal returns before `stop`, so the start goes on to `outer`, which refuses it too.
        // When the turn comes, `inner` stops it and `outer` hears nothing.
        if (!finger.leads(event)) return;
        heard.push(piece.name);
        event.stop();
      },
      piece,
    );
  }
  // Refuses nothing, so it hears the start at once and must not hear it again when `inner` gets
  // its turn.
  inner.on('start', () => heard.push('bystander'), heard);
  const one = stage.finger(0).down(200, 900);
  stage.run(0.1);
  const next = stage.finger(1).down(400, 600);
  stage.step();
  next.move(450, 600);
  stage.step();
  one.up();
  stage.run(0.1);
  expect(heard).toEqual(['other', 'bystander', 'inner']);
});
