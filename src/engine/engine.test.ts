/*
 * Checks the engine's rules for the life of nodes, for time and for touches, on one shared stage
 * that is reset before each test. Time moves only when a test calls `step`, `run` or `frame`, and
 * a finger's actions wait until then. Hooks and listeners write into the shared `log`, and most
 * checks compare its lines in order, so they test the order of calls as well as their number. The
 * same `log` array also serves as the owner under which many listeners are registered.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import {
  Component,
  component,
  instantiate,
  type Node,
  node,
  pauseByTag,
  prefab,
  ref,
  Sprite,
  setApart,
  sprite,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from './index';
import { heldToPlay, markKey, markPressedInTurn } from './keys';

let log: string[] = [];

/**
 * Writes its hooks into `log` with the name of its node. `target` takes the reference that the
 * test of copies follows.
 */
class Talker extends Component {
  say = '';
  target?: Node;
  override onLoad() {
    log.push(`load ${this.node.name}`);
  }
  override onEnable() {
    log.push(`enable ${this.node.name}`);
  }
  override start() {
    log.push(`start ${this.node.name}`);
  }
  override onDisable() {
    log.push(`disable ${this.node.name}`);
  }
  override onDestroy() {
    log.push(`destroy ${this.node.name}`);
  }
}
const talker = () => component(Talker);

beforeEach(() => {
  stage.reset();
  log = [];
});

describe('life of nodes', () => {
  test('all loads come parent first, then all enables, then starts in the next start pass', () => {
    const child = node('child', {}, [talker(), node('grandchild', {}, [talker()])]);
    stage.root.add(node('parent', {}, [talker(), child]));
    // Spelt out: three loads, parent first, then three enables in the same order. These six lines
    // are what `slice(6)` skips below.
    expect(log).toEqual(
      ['load', 'enable'].flatMap((hook) => ['parent', 'child', 'grandchild'].map((name) => `${hook} ${name}`)),
    );
    stage.step();
    expect(log.slice(6)).toEqual(['start parent', 'start child', 'start grandchild']);
  });

  test('what a load hook adds is loaded and enabled inside that call', () => {
    class Builder extends Component {
      override onLoad() {
        this.node.find('late')?.add(node('built', {}, [talker()]));
        log.push('built');
      }
    }
    stage.root.add(node('top', {}, [component(Builder), node('late', {}, [talker()])]));
    // `built` overtakes `late`, the node it hangs on: adding it runs its hooks at once, while
    // `late` still waits for its turn in the outer pass.
    expect(log).toEqual(['load built', 'enable built', 'built', 'load late', 'enable late']);
  });

  test('a node that was never shown works in the statement that shows it', () => {
    const hidden = node('hidden', { active: false }, [talker()]);
    stage.root.add(hidden);
    expect(log).toEqual([]);
    hidden.active = true;
    expect(log).toEqual(['load hidden', 'enable hidden']);
  });

  test('removed and added again it is enabled again, but neither loaded nor started', () => {
    const guest = node('guest', {}, [talker()]);
    stage.root.add(guest);
    stage.step();
    // Started but never stepped, so x is still 0 at the removal. Had the tween outlived that, x
    // would be near 30 after the half second.
    tween(guest).to(1, { x: 60 }).start();
    log = [];
    guest.remove();
    stage.root.add(guest);
    stage.run(0.5);
    expect(log).toEqual(['disable guest', 'enable guest']);
    expect(guest.x).toBe(0);
  });

  test('destroying in a loop skips none and leaves none', () => {
    const parent = node(
      'parent',
      {},
      [1, 2, 3, 4].map((i) => node(`${i}`, {}, [talker()])),
    );
    stage.root.add(parent);
    // Each destroy takes a child out of `parent.children` while the loop walks it. If the walked
    // array itself shrank, the loop would skip every second child and only two would be destroyed.
    for (const child of parent.children) child.destroy();
    expect(parent.children).toEqual([]);
    expect(log.filter((line) => line.startsWith('destroy'))).toHaveLength(4);
  });

  test('a change of parent inside the tree fires no hook and keeps the pose', () => {
    const guest = node('guest', { x: 30, y: 10, angle: 20, scaleX: -1 }, [talker()]);
    const old = node('old', { x: 100, angle: 35, scale: 2 }, [guest]);
    const next = node('next', { y: -50, angle: -80, scale: 0.5 });
    stage.root.add(old);
    stage.root.add(next);
    // A point beside the node's origin, so that a wrong angle or a lost mirroring shows as well as
    // a wrong place. Both parents are scaled alike in x and y, so the pose can be expressed under
    // the new one without shear.
    const corner = guest.toWorld({ x: 7, y: 3 });
    log = [];
    guest.moveTo(next, 'pose');
    expect(log).toEqual([]);
    const moved = guest.toWorld({ x: 7, y: 3 });
    expect([moved.x, moved.y]).toEqual([expect.closeTo(corner.x, 6), expect.closeTo(corner.y, 6)]);
  });

  test('a node without size keeps its place and can grow after a change of parent', () => {
    const seed = node('seed', { x: 10, scale: 0 });
    const next = node('next', { x: 4, scale: 2 });
    stage.root.add(seed);
    stage.root.add(next);
    seed.moveTo(next, 'pose');
    // The place is (10 − 4) / 2 = 3 under the new parent. The scale is 0 / 2 = 0 and must not
    // become NaN, or the node could never grow again.
    expect([seed.x, seed.scaleX, seed.scaleY]).toEqual([3, 0, 0]);
  });

  test('adding children again puts them last, in that order', () => {
    const stack = node('stack', {}, [node('a'), node('b'), node('c')]);
    // Walks a reversed copy, because `add` changes the order of `children` itself. Each child
    // moves to the end in turn: c, then b, then a.
    for (const child of [...stack.children].reverse()) stack.add(child);
    expect(stack.children.map(({ name }) => name)).toEqual(['c', 'b', 'a']);
  });

  test('a copy looks like the original now, and its references point into the copy', () => {
    const picture = (name: string) => ({ name, width: 10, height: 10, margin: 0, svg: () => '' });
    const card = prefab('card', () =>
      node('card', {}, [
        component(Talker, { target: ref('face') }),
        node('face', {}, [sprite(picture('back'), { fit: true })]),
      ]),
    );
    const first = instantiate(card);
    // Picture and width change after the card was made, so a copy that knew only what its
    // components were made with would fail both checks.
    first.first(Sprite)!.picture = picture('queen');
    first.child('face')!.width = 25;
    const copy = first.clone();
    expect(copy.child('face')!.width).toBe(25);
    expect(copy.first(Sprite)?.picture?.name).toBe('queen');
    expect(copy.get(Talker)?.target).toBe(copy.child('face'));
  });
});

describe('time', () => {
  test('timers and tweens of equal length end in the same step, in whole steps', () => {
    const ends: [number, number, number][] = [];
    const target = node('target', {}, [talker()]);
    stage.root.add(target);
    const started = stage.now;
    // `stage.now` is in milliseconds and a second has 60 steps, so 100 ms are 6 steps. Rounding
    // removes the error of adding up fractions.
    const steps = () => Math.round(((stage.now - started) * 60) / 1000);
    for (const seconds of [0.1, 0.2, 0.5]) {
      const moved = node('moved');
      target.add(moved);
      tween(moved).to(seconds, { x: 100 }).start();
      // Reads `moved.x` as the timer rings: 100 means that the tween had already arrived in that
      // same step.
      target.get(Talker)!.scheduleOnce(() => ends.push([seconds, steps(), moved.x]), seconds);
    }
    stage.run(1);
    expect(ends).toEqual([
      [0.1, 6, 100],
      [0.2, 12, 100],
      [0.5, 30, 100],
    ]);
  });

  test('start comes before a timer of the next frame, whoever made both', () => {
    class Maker extends Component {
      override update() {
        // Switches itself off at the first update, so that node and timer are made just once.
        this.enabled = false;
        this.node.add(node('made', {}, [talker()]));
        stage.after(0, () => log.push('timer'), this.node);
      }
    }
    stage.root.add(node('maker', {}, [component(Maker)]));
    stage.run(0.1);
    // The first two lines are the load and enable of `made`, which come at once inside the update.
    // Its start was queued before the timer and has to stay ahead of it.
    expect(log.slice(2)).toEqual(['start made', 'timer']);
  });

  test('a timer waits while its owner is hidden and ends with it', () => {
    const owner = node('owner', {}, [talker()]);
    stage.root.add(owner);
    let count = 0;
    // Shorter than a step of 1/60 s, yet it rings once a step at most: 6 times in 0.1 s. The
    // seventh call comes from the single step between showing and destroying the owner.
    owner.get(Talker)!.schedule(() => count++, 0.01);
    stage.run(0.1);
    expect(count).toBe(6);
    owner.active = false;
    stage.run(0.1);
    expect(count).toBe(6);
    owner.active = true;
    stage.step();
    owner.destroy();
    stage.run(0.1);
    expect(count).toBe(7);
  });

  test.each([0.02, 0.03, 0.055, 0.07, 0.55])('a timer of %f s keeps its average pace', (interval) => {
    const owner = node('owner', {}, [talker()]);
    stage.root.add(owner);
    let [count, sum] = [0, 0];
    owner.get(Talker)!.schedule((dt) => {
      count++;
      sum += dt;
    }, interval);
    stage.run(11);
    expect(Math.abs(count * interval - 11)).toBeLessThan(interval + 1 / 60);
    // The `dt` values add up to the time of the step in which the last call fell due. At 0.07 s,
    // which is 4.2 steps, the first call comes in step 5 and the second, due at 8.4, in step 9.
    // The 0.001 keeps a rounding error from lifting a whole number to the next step.
    expect(sum).toBeCloseTo(Math.ceil(count * interval * 60 - 0.001) / 60);
  });

  test('a timer that is armed again begins anew, and none outlives the removal of its owner', () => {
    const owner = node('owner', {}, [talker()]);
    stage.root.add(owner);
    stage.step();
    log = [];
    const ring = () => log.push('ring');
    owner.get(Talker)!.scheduleOnce(ring, 0.1);
    stage.run(0.05);
    owner.get(Talker)!.scheduleOnce(ring, 0.1);
    // The first arming would have rung 6 steps after it was made, which is within this run.
    // Silence shows that the second arming replaced it instead of adding a timer.
    stage.run(0.08);
    expect(log).toEqual([]);
    stage.run(0.1);
    expect(log).toEqual(['ring']);
    for (const whose of [owner, owner.get(Talker)!]) stage.after(100, ring, whose);
    owner.remove();
    stage.root.add(owner);
    stage.run(0.5);
    expect(log).toEqual(['ring', 'disable owner', 'enable owner']);
  });

  test('deferred calls run in order after the outermost callback, before the next touch', () => {
    const pad = node('pad', { size: [100, 100] });
    stage.root.add(pad);
    pad.on('start', () => stage.defer(() => log.push('A')), log);
    const second = () => {
      stage.defer(() => log.push('B'));
      log.push('handler');
    };
    pad.on('start', second, pad);
    pad.on('end', () => log.push('end'), log);
    // Down and up are queued together, so both are handled in one step and the deferred calls have
    // to fit between them.
    stage.finger().down(0, 0).up();
    stage.step();
    // `A` was deferred by the first listener but waits for the second one: the whole delivery of a
    // touch counts as the outermost callback, not each listener.
    expect(log).toEqual(['handler', 'A', 'B', 'end']);
  });

  test('three legs share one clock, shifts add up, time scale 0 halts', () => {
    const target = node('target');
    stage.root.add(target);
    let done = 0;
    const started = stage.now;
    // 0.35 s are 21 steps, so three legs take 63. Each call makes a new tween, as a chain needs
    // three separate ones.
    const leg = () => tween(target).by(0.35, { x: 10 });
    leg()
      .then(leg())
      .then(leg())
      .call(() => (done = Math.round((stage.now - started) * 0.06)))
      .start();
    // Works on the same x at the same time as the legs. Since `by` adds its share instead of
    // setting a value, the end is 3 × 10 + 5 = 35.
    tween(target).by(1, { x: 5 }).start();
    stage.run(0.5);
    target.timeScale = 0;
    const { x } = target;
    stage.run(1);
    expect(target.x).toBe(x);
    target.timeScale = undefined;
    stage.run(1);
    // 63 steps of the chain and the 60 that passed on the stage while the target stood still.
    expect(done).toBe(63 + 60);
    expect(target.x).toBeCloseTo(35);
    tween(target).to(1, { x: 0 }).forever().start();
    stopTweens(target);
    stage.run(0.1);
    expect(target.x).toBeCloseTo(35);
  });

  test('a chain knows its length, jumps on, and waits by its tag', () => {
    const target = node('target');
    stage.root.add(target);
    const way = tween(target).to(1, { x: 10 }).delay(0.5).tag(7).start();
    stage.run(0.25);
    expect([way.duration(), way.elapsed()]).toEqual([1.5, 0.25]);
    // From 0.25 s to 0.75 s of 1.5 s, which puts x at 7.5 at once, without a step. The last run of
    // 0.75 s then covers the rest of the way and the delay exactly.
    way.goto(0.75);
    expect(target.x).toBeCloseTo(7.5);
    pauseByTag(7, true);
    stage.run(1);
    expect(target.x).toBeCloseTo(7.5);
    pauseByTag(7, false);
    stage.run(0.75);
    expect([target.x, way.done]).toEqual([10, true]);
  });

  test.each([60, 120, 144])('a screen of %i Hz moves the game at the same pace', (rate) => {
    let steps = 0;
    // Uneven frame lengths in milliseconds that cancel out over five frames, so ten seconds still
    // make 600 steps.
    const noise = [0.1, -0.1, 0.05, 0, -0.05];
    const perFrame = Array.from({ length: rate * 10 }, (_, i) => stage.frame(1000 / rate + noise[i % 5]));
    for (const count of perFrame) steps += count;
    expect(Math.abs(steps - 600)).toBeLessThanOrEqual(1);
    // At 60 Hz a frame is as long as a step, and the noise must not turn that into a frame with no
    // step followed by one with two.
    if (rate === 60) expect(new Set(perFrame)).toEqual(new Set([1]));
  });
});

describe('touches', () => {
  // Logs the four touch types under the node's name and returns the node, so that it can wrap a
  // node where it is made.
  const heard = (target: Node, name = target.name) => {
    for (const type of ['start', 'move', 'end', 'cancel'] as const)
      target.on(type, () => log.push(`${name} ${type}`), log);
    return target;
  };

  test('a release beside the owner is a cancel, and all moves go to it', () => {
    stage.root.add(heard(node('pad', { size: [100, 100] })));
    stage.finger().down(0, 0);
    stage.step();
    stage.finger().move(200, 0);
    stage.step();
    stage.finger().move(300, 0).up();
    stage.step();
    // The second move and the release lie outside the pad, which is 100 wide. The pad still hears
    // that move as the owner, but gets a cancel in place of an end.
    expect(log).toEqual(['pad start', 'pad move', 'pad move', 'pad cancel']);
  });

  test('the drawing order decides; a missed outline and a node that lets through go on below', () => {
    const low = heard(node('low', { size: [100, 100], zIndex: 2 }));
    const outlined = heard(node('outlined', { size: [100, 100], zIndex: 3, hitTest: () => false }));
    const open = heard(node('open', { size: [100, 100], zIndex: 4, passTouches: true }));
    const high = heard(node('high', { size: [100, 100], zIndex: 1 }));
    const parent = heard(node('parent', { size: [500, 500] }, [low, outlined, open, high]));
    stage.root.add(parent);
    // `zIndex` decides who is on top but leaves the order of `children` alone.
    expect(parent.children.map(({ name }) => name)).toEqual(['low', 'outlined', 'open', 'high']);
    stage.finger().down(0, 0);
    stage.step();
    // From the top down: `open` hears the touch and lets it through, `outlined` says that the
    // point misses it, and `low` keeps it, so `high` below hears nothing. The parent is told once,
    // though two of its children are hit.
    expect(log).toEqual(['open start', 'parent start', 'low start']);
  });

  test('whoever takes a touch ends it for the old owner', () => {
    const key = heard(node('key', { size: [100, 100] }));
    const list = node('list', { size: [300, 300] }, [key]);
    // The list's listener comes before the key's, which is why the log holds no move of the key.
    // Once taken, the touch has the list as its target, and the check keeps it from being taken
    // again.
    list.on('move', (event) => event.target !== list && event.take(), list, true);
    stage.root.add(heard(list));
    const finger = stage.finger().down(0, 0);
    stage.step();
    finger.move(0, 20);
    stage.step();
    finger.move(0, 40).up();
    stage.step();
    expect(log).toEqual(['key start', 'list start', 'key cancel', 'list move', 'list end']);
  });

  test('a hidden owner hears no more, and the next touch works', () => {
    const pad = heard(node('pad', { size: [100, 100] }));
    stage.root.add(pad);
    stage.finger().down(0, 0);
    stage.step();
    pad.active = false;
    stage.finger().up();
    stage.step();
    pad.active = true;
    stage.finger().down(0, 0);
    stage.step();
    // Neither an end nor a cancel reaches the pad after it is hidden, even though it is shown
    // again before the second touch.
    expect(log).toEqual(['pad start', 'pad start']);
  });

  test.each([
    ['interrupt', true, 0],
    ['cancel', false, 50],
  ] as const)('%s ends what is held on a surface, once the running callback has returned', (way, interrupted, x) => {
    const [pad, other] = ['pad', 'other'].map((name) => setApart(heard(node(name, { size: [100, 100] }))));
    other.x = 200;
    pad.on('cancel', (event) => log.push(`${event.interrupted} ${event.location.x}`), log);
    other.on(
      'move',
      () => {
        stage.touches[way](pad);
        log.push('closed');
      },
      log,
    );
    for (const one of [pad, other]) stage.root.add(one);
    const [held, second] = [stage.finger(0).down(0, 0).move(50, 0), stage.finger(1).down(200, 0)];
    stage.step();
    // Emptied in place, so that `log` stays the object under which the listeners above are
    // registered.
    log.length = 0;
    second.move(210, 0);
    held.move(60, 0).up();
    second.up();
    held.down(0, 0);
    stage.step();
    const over = ['pad cancel', `${interrupted} ${x}`];
    // The pad's cancel comes after `closed`, so the handler that asked for it has finished first.
    // An interrupt reports x 0, where the finger came down; a cancel reports 50, where it last
    // was. The queued move to 60 and the release belong to the ended touch and are dropped, while
    // the new press counts.
    expect(log).toEqual(['other move', 'closed', ...over, 'other end', 'pad start']);
  });

  test('a touch goes on while its owner changes the parent', () => {
    const pad = heard(node('pad', { size: [100, 100] }));
    const other = node('other', { x: 20 });
    stage.root.add(pad);
    stage.root.add(other);
    const finger = stage.finger().down(0, 0);
    stage.step();
    pad.moveTo(other, 'place');
    finger.move(10, 0);
    stage.step();
    finger.up();
    stage.step();
    expect(log).toEqual(['pad start', 'pad move', 'pad end']);
  });

  test('two fingers are two touches, and each moves once a step', () => {
    const pads = [-100, 100].map((x) => node(`${x}`, { x, y: 600, size: [100, 100] }));
    for (const pad of pads) {
      stage.root.add(pad);
      pad.on('move', ({ id, delta, touches }) => log.push(`${id} ${delta.x} ${touches.length}`), log);
    }
    const fingers = [0, 1].map((id) => stage.finger(id).down(id ? 100 : -100, 600));
    stage.step();
    for (let way = 1; way <= 3; way++) fingers.forEach((finger, id) => finger.move((id ? 100 : -100) + way, 600));
    stage.step();
    // The three moves of a finger arrive as one with the whole way of 3, and each event knows of
    // both touches.
    expect(log).toEqual(['0 3 2', '1 3 2']);
  });

  test('a touch knows how far its own moves have taken it, also when it has come back', () => {
    const pad = node('pad', { size: [400, 400] });
    stage.root.add(pad);
    pad.on('end', ({ id, strayed }) => log.push(`${id} ${strayed}`), log);
    const roaming = stage.finger(0).down(0, 0);
    // The farthest point counts, not the last one or the sum of the ways: 30, −50 and 0 give 50.
    for (const x of [30, -50, 0]) {
      roaming.move(x, 0);
      stage.step();
    }
    stage.finger(1).down(0, 0).up();
    roaming.up();
    // The screen has told nothing of a short roll but its end.
    stage.finger(2).down(0, 0);
    // The end lies 20 away from the press, but no move led there, so the way counts as 0.
    stage.touches.put('end', 2, { x: 20, y: 0 });
    stage.step();
    expect(log).toEqual(['1 0', '0 50', '2 0']);
  });

  test('a slow picture brings a finger’s way spread over its steps, and lifts it a step after its last move', () => {
    const pad = node('pad', { size: [100, 100] });
    stage.root.add(pad);
    const began = stage.now;
    const say = ({ type, location, press }: TouchEvent) =>
      log.push(`${Math.round((stage.now - began) * 0.06)} ${type} ${location.x} ${press.until - press.from}`);
    for (const type of ['start', 'move', 'end'] as const) pad.on(type, say, log);
    const put = (type: 'start' | 'move' | 'end', x: number, time: number) =>
      stage.touches.put(type, 0, { x, y: 0 }, time);
    put('start', 0, 1002);
    for (const x of [1, 2, 3]) put('move', x, 1002 + 16 * x);
    // A screen that feels a finger more often gives no more moves.
    put('move', 4, 1054);
    put('end', 4, 1060);
    stage.touches.shown(1067);
    stage.frame(4000 / 60);
    // The frame covers 4 steps, and each event falls into one by its own time. The last number is
    // the time since the press: 1018 − 1002 = 16 for the first move. The move to 3 is missing
    // because the one to 4 came only 4 ms later and replaced it. The end waits for step 4, so that
    // it doesn't share a step with the last move.
    expect(log).toEqual(['1 start 0 0', '2 move 1 16', '3 move 2 32', '3 move 4 52', '4 end 4 58']);
  });

  test.each([
    [60, 30],
    [80, 30],
    [120, 30],
    [240, 30],
    [30, 15],
  ])('after a hitch a screen that feels a finger %i times a second brings its whole way in %i moves', (rate, moves) => {
    const pad = node('pad', { size: [1000, 100] });
    stage.root.add(pad);
    const way: number[] = [];
    const busy = new Set<number>();
    // `add` returns the set, which is truthy, so the push always follows. The set collects the
    // different times at which moves were heard, one for each step.
    pad.on('move', ({ location }) => busy.add(stage.now) && way.push(location.x), log);
    const put = (ms: number) => stage.touches.put(ms ? 'move' : 'start', 0, { x: ms, y: 0 }, 2000 + ms);
    for (let n = 0; n <= rate / 2; n++) put((1000 * n) / rate);
    // The page was busy, and heard of it late.
    stage.touches.shown(4000);
    // A frame of two seconds is cut to 6 steps, and all 6 must carry moves. The positions equal
    // the milliseconds, so the way ends at 500.
    expect([stage.frame(2000), busy.size, way.at(-1)]).toEqual([6, 6, 500]);
    expect(Math.abs(way.length - moves)).toBeLessThanOrEqual(2);
  });

  // The rows close in on when a resting finger gives way to a new one. At 10 from a side it does
  // so at once, at 60 only after a wait between 0.4 and 0.6 s, and at 110 not even then. A way of
  // 38 still counts as rest, one of 45 doesn't. The last column is the number of touches that the
  // latest start saw.
  test.each([
    ['ground', 10, 0, 0, 'interrupted', 1],
    ['ground', 740, 38, 0, 'interrupted', 1],
    ['ground', 10, 45, 0, '', 2],
    ['ground', 60, 0, 0.4, '', 2],
    ['ground', 60, 38, 0.6, 'interrupted', 1],
    ['ground', 110, 0, 0.6, '', 2],
    ['what is held', 60, 0, 0.6, '', 2],
    ['a piece', 60, 0, 0.6, '', 1],
    ['a key', 10, 0, 0.6, '', 2],
  ])(
    'a finger on %s at %i that moved by %i, when another one comes after %f s: "%s"',
    (on, x, way, later, expected, fingers) => {
      // A piece is only 100 wide, so the second finger at 400 misses it and `count` keeps the 1 of
      // the first start. The other pads span the full width of 750 and hear both fingers.
      const pad = node('pad', on === 'a piece' ? { x, size: [100, 100] } : { x: 375, size: [750, 100] });
      markKey(pad, () => on === 'a key');
      if (on === 'what is held') heldToPlay.add(pad);
      stage.root.add(pad);
      let count = 0;
      pad.on('cancel', ({ interrupted }) => interrupted && log.push('interrupted'), log);
      pad.on('start', ({ touches }) => (count = touches.length), log);
      stage.finger(0).down(x, 0).move(x, way);
      stage.step();
      stage.run(later);
      stage.finger(1).down(400, 0);
      stage.step();
      expect([log.join(), count]).toEqual([expected, fingers]);
    },
  );

  test.each([
    ['comes to rest at the other side', 740, ''],
    ['plays', 400, 'interrupted'],
  ])('what one thumb holds still near a side, while the other one %s', (_what, x, expected) => {
    const pad = node('pad', { x: 375, y: 667, size: [750, 1334] });
    stage.root.add(pad);
    pad.on('cancel', ({ interrupted }) => interrupted && log.push('interrupted'), log);
    const thumb = stage.finger(0).down(60, 600);
    // Long enough for a finger at 60 from the side to count as resting, going by the table above;
    // the move of 20 that follows doesn't undo that.
    stage.run(0.6);
    thumb.move(60, 620);
    stage.step();
    stage.finger(1).down(x, 600);
    stage.step();
    expect(log.join()).toBe(expected);
  });

  const low = [70, 70] as const;
  // The tip plays on the ground at `x`, 600, and the ball touches the key at `at`. In the expected
  // text, `key` stands for a press that the key heard at all, `clicked` for a release that fires
  // it, and `risen` for a press that was cancelled. A row without `key` means that the key heard
  // no start.
  test.each<[string, number, string, string, (readonly [x: number, y: number])?, isPressedInTurn?: boolean]>([
    ['the ball of a thumb that plays near the side', 30, 'play 6 press 6 roll release', 'play of 1'],
    ['the same at the inner end of the corner', 30, 'play 6 press 6 release', '', [140, 140]],
    ['above the corner', 300, 'play 6 press 6 release', 'key true,clicked', [70, 180]],
    [
      'the other hand, while something is held still',
      300,
      'play 18 roll press 6 release',
      'play of 1,key true,clicked',
    ],
    [
      'above the corner, while the other hand plays',
      300,
      'press 18 play 6 lift 18 release',
      'key true,clicked',
      [70, 180],
    ],
    ['the other hand, while a resting thumb rolls', 10, 'play 36 far press 6 release', 'play of 1,key true,clicked'],
    ['the other hand, while a thumb trembles', 10, 'play 36 roll press 6 release', 'play of 1,key true,clicked'],
    ['a finger right after a tap', 300, 'play 3 lift 3 press 6 release', 'key true,clicked'],
    ['a thumb that lay there while another finger played', 300, 'press 18 play 6 lift 18 release', 'key true,risen'],
    [
      'the second of two thumbs that press it in turn',
      300,
      'play 3 press 3 lift 3 release',
      'key true,clicked',
      low,
      true,
    ],
    ['the first of them', 300, 'press 3 play 3 release', 'key true,clicked', low, true],
    ['a ball that comes with its tip, where thumbs take turns', 300, 'play 1 press 6 release', '', low, true],
    ['a ball that comes just before its tip', 300, 'press 1 play 6 release', 'key true,risen', low, true],
  ])('on a key in a lower corner: %s', (_what, x, touches, expected, at = low, isPressedInTurn = false) => {
    const ground = node('ground', { x: 375, y: 667, size: [750, 1334] });
    const key = node('key', { x: at[0], y: at[1], size: [100, 100] });
    for (const one of [ground, key]) stage.root.add(one);
    markKey(key);
    // With this mark the time between the two fingers matters: a press 4 steps after the play
    // clicks, one 2 steps after it isn't heard.
    if (isPressedInTurn) markPressedInTurn(key);
    ground.on('move', (event) => log.push(`play of ${event.touches.length}`), log);
    key.on('start', (event) => log.push(`key ${stage.touches.pressKey(event)}`), log);
    // A release that doesn't fire logs nothing, so it can't be mistaken for a cancel.
    key.on('end', (event) => stage.touches.fires(key, event) && log.push('clicked'), log);
    key.on('cancel', () => log.push('risen'), log);
    const [tip, ball] = [stage.finger(0), stage.finger(1)];
    const done: Record<string, () => void> = {
      play: () => tip.down(x, 600),
      roll: () => tip.move(x, 610),
      far: () => tip.move(x, 625),
      lift: () => tip.up(),
      press: () => ball.down(...at),
      release: () => ball.up(),
    };
    // A name does its action and lets one step pass; a number has no action and lets that many
    // steps pass. `play 6` therefore takes 7 steps.
    for (const word of touches.split(' ')) {
      done[word]?.();
      stage.run((Number(word) || 1) / 60);
    }
    expect(log.join()).toBe(expected);
  });

  test('a finger that drags from a key in a lower corner goes on beside another one', () => {
    const [ground, key] = [500, 70].map((y) => node('one', { x: 70, y, size: [100, 100] }));
    for (const one of [ground, key]) stage.root.add(one);
    markKey(key);
    ground.on('start', () => {}, log);
    for (const type of ['move', 'cancel'] as const) key.on(type, () => log.push(type), log);
    // The way of 45 stays on the key, but by the table above it is too far for a finger at rest.
    // The second finger on the same side therefore doesn't cancel the first.
    stage.finger(0).down(70, 70).move(70, 115);
    stage.step();
    stage.finger(1).down(70, 500);
    stage.step();
    expect(log).toEqual(['move']);
  });

  test('a thumb that lay on a key while another finger played keeps no other key from being pressed', () => {
    const [low, high, ground] = [70, 900, 500].map((y) => node('one', { x: 70, y, size: [100, 100] }));
    for (const key of [low, high]) {
      markKey(key);
      key.on('start', (event) => log.push(`${stage.touches.pressKey(event)}`), log);
    }
    // Does nothing itself, but gives the ground a listener for the second finger.
    ground.on('start', () => {}, log);
    for (const one of [low, high, ground]) stage.root.add(one);
    // The fingers come down in the order low key, ground, high key and all stay down, so the last
    // press happens beside two held touches.
    for (const [id, y] of [70, 500, 900].entries()) {
      stage.finger(id).down(70, y);
      stage.run(0.3);
    }
    expect(log).toEqual(['true', 'true']);
  });

  test('two thumbs that drum on a ground near its lower corners both click', () => {
    const ground = node('ground', { x: 375, y: 667, size: [750, 1334] });
    stage.root.add(ground);
    ground.on('end', (event) => stage.touches.fires(ground, event) && log.push(`${event.id}`), log);
    const [left, right] = [stage.finger(0).down(70, 70), stage.finger(1)];
    stage.step();
    // Comes down while the left thumb is still held, as close to the right side as that one is to
    // the left. Neither may take the other for a resting thumb, or one click would be missing.
    right.down(680, 70);
    stage.step();
    left.up();
    stage.step();
    right.up();
    stage.step();
    expect(log).toEqual(['0', '1']);
  });
});
