/*
 * Plays small boards through the trial kit and checks how they end, what is said to the player and
 * how fingers are told apart. The first group works on physics ropes and varies one base board by
 * replacing some of its keys; the second works on straight ropes under a ceiling. Most tests hand
 * a list of moves to the trial, where a string stands for moves that a `words` function gives when
 * its turn comes. Others put fingers on the shared stage themselves and step it, so there the
 * order of downs, moves and steps is part of the test.
 */
import { describe, expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { CircleCollider, component, Label, type Node, node, stage } from '../../../engine';
import { rollWheel } from '../../../engine/mouse';
import { physics, RigidBody, RopeJoint } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { RopeCutRescueEvent } from '../../../kits/rescue/RopeCutRescueEvent';
import { KnifeNodeLogic3 } from './hanging/KnifeNodeLogic';
import { cutRopeLevel } from './level';
import levels from './levels.json';
import { playWords, trialOf } from './maker/trials';
import { AnimalNodeLogic3 } from './roped/AnimalNodeLogic3';
import { RCRGroundCtrl } from './roped/RCRGroundCtrl';
import { RCRRopeCutLogic, RCRRopeLogic } from './roped/RCRRopeLogic';
import { RopeCutRescueGameLogic3 } from './roped/RopeCutRescueGameLogic3';
import { beamY, groundY, type Hanger, type HangingBoard, type Role, type RopedBoard, stature } from './things';

/**
 * One stroke through the given spots, in the level's own coordinates; tests that use the stage
 * directly must convert with `toWorld` first.
 */
const drag = (...way: Spot[]): Move => ({ drag: way });
const wait = { wait: 2.5 };

/** Plays a board that `change` has had its hands on. */
function play(board: RopedBoard | HangingBoard, solution: Solution, change: (level: Node) => void = () => {}) {
  // Built here and not by the trial, so that `change` acts before the first step and the caller
  // can look at the same level afterwards.
  const level = cutRopeLevel(board, 1);
  change(level);
  return { ...tryLevel({ ...trialOf(board, solution), level: () => level }), level };
}

// In a tie the first entry is a point on the beam or the index of the piece it hangs from, the
// second the index of the piece that hangs. Cases spread their changes over `apart`, which
// replaces `pieces` and `ties` whole, so the two have to be given together.
describe('on physics ropes', () => {
  /** A prey on the left on rope 0, an attacker on the right on rope 1. */
  const apart: RopedBoard = {
    kind: 'roped',
    place: 'forest',
    pieces: [
      ['prey', -150, 145],
      ['attacker', 150, 145],
    ],
    ties: [
      [[-150, beamY], 0, 6, 50],
      [[150, beamY], 1, 6, 50],
    ],
    steps: [],
  };
  /** The second hangs under the prey, by rope 1. */
  const chain = (role: Role): Partial<RopedBoard> => ({
    pieces: [
      ['prey', 0, 195],
      [role, 0, -55],
    ],
    ties: [
      [[0, beamY], 0, 5, 50],
      [0, 1, 5, 50],
    ],
  });
  // Just under the ground's surface, inside the strip where `floorTouch` takes the fingers.
  const y = groundY - 40;
  // Two fingers that mirror each other: from 40 to 160 the left one goes from -40 to -160 and the
  // right one from 40 to 160.
  const fingers = (from: number, to: number): Move => ({
    ...(drag([-from, y], [-to, y]) as { drag: Spot[] }),
    with: [from, to].map((x) => [x, y] as const),
  });
  // The gap between the fingers grows from 80 to 320, or shrinks from 320 to 80.
  const [open, shut] = [fingers(40, 160), fingers(160, 40)];
  // The gap shrinks from 720 to 120, from fingers that start far from the boards.
  const thumbs = fingers(360, 60);
  // Each thumb goes 120 here, against 300 in `thumbs`.
  const lowThumbs: Move = {
    drag: [
      [-360, groundY - 110],
      [-240, groundY - 110],
    ],
    with: [
      [360, groundY - 110],
      [240, groundY - 110],
    ],
  };
  /** The upper one comes down above the boards. */
  const aslant = (from: number, to: number): Move => {
    // From 50 to 130 the lower finger goes from (-50, y + 30) to (-130, y - 50), the upper one
    // from (50, y + 130) to (130, y + 210). The upper one therefore starts 90 above the ground's
    // surface.
    const [lower, upper] = [-1, 1].map((side) => [from, to].map((by) => [side * by, y + 80 + side * by] as const));
    return { drag: lower, with: upper };
  };
  // The pit lies in the middle, right under both animals of the chain.
  const trap = { ...chain('attacker'), pit: 0 };
  /** The upper finger goes over a rope. */
  const acrossRope: Move = {
    drag: [
      [-40, y],
      [-110, y],
    ],
    with: [
      [-80, 250],
      [80, 400],
    ],
  };
  // The lid lies around x = -200 and is 160 wide, so it covers -280 to -120, left of where the
  // chain comes down.
  const hero = { ...chain('attacker'), hatch: -200 };
  // Adds to the hero's lists instead of naming new ones, so the chain keeps indices 0 and 1 and
  // the newcomer becomes piece 2 on rope 2.
  const twoAttackers: Partial<RopedBoard> = {
    pieces: [...(hero.pieces ?? []), ['attacker', 250, 95]],
    ties: [...(hero.ties ?? []), [[250, beamY], 2, 7, 50]],
  };
  // One finger goes 160 to the right, a little more than the 150 that the lid moves.
  const lid = drag([-240, y], [-80, y]);
  // Each finger goes 70. Added up that would be 140, so a control that summed the ways of several
  // fingers would be caught here.
  const twoOnLid: Move = {
    drag: [
      [-240, y],
      [-170, y],
    ],
    with: [
      [-220, y],
      [-150, y],
    ],
  };

  /** The first finger has only tapped the lid, and rests elsewhere. */
  const secondOnLid: Solution = [
    { tap: [-200, y] },
    {
      drag: [
        [250, -200],
        [251, -200],
      ],
      with: [
        [-240, y],
        [-80, y],
      ],
    },
  ];

  // The last entry is the outcome: true for won, false for lost, undefined when the level is still
  // undecided at the end of the trial.
  const cases: [name: string, Partial<RopedBoard>, Solution, win: boolean | undefined][] = [
    ['the prey alone', {}, ['cut 0'], true],
    ['a tap that rolls over a rope cuts none', {}, [drag([-155, 300], [-145, 300])], undefined],
    ['the attacker alone decides nothing', {}, ['cut 1'], undefined],
    ['both', {}, ['cut 1', 'cut 0'], false],
    ['the attacker loses its rope while the prey falls', {}, ['cut 0', 'cut 1'], false],
    ['the prey on spikes', { spikes: [[-250, -50]] }, ['cut 0'], false],
    ['the attacker dies after the prey has landed', { spikes: [[50, 250]] }, ['cut 0', 'cut 1'], true],
    ['the attacker runs into spikes', { spikes: [[-50, 50]] }, ['cut 1', 'cut 0'], true],
    ['those tied to each other are let go on the ground', chain('prey'), ['cut 0'], true],
    ['and so is an attacker among them', chain('attacker'), ['cut 0'], false],
    ['a ghost is slashed', chain('ghost'), ['slash 1', wait, 'cut 0'], true],
    ['no other attacker is', chain('attacker'), ['slash 1', wait, 'cut 0'], false],
    ['a line that takes its last rope leaves it alive', chain('ghost'), [drag([-90, -20], [90, -20]), 'cut 0'], false],
    ['the spell is broken', chain('bewitched'), ['tap 1', wait, 'cut 1', 'cut 0'], true],
    ['one tap is not enough', chain('bewitched'), [{ tap: [0, -55] }, 'cut 1', 'cut 0'], false],
    ['the trapdoor opens and shuts', trap, [open, 'cut 1', wait, shut, 'cut 0'], true],
    ['it opens under one who has landed', trap, ['cut 1', wait, open, wait, shut, 'cut 0'], true],
    ['it does so by fingers of one hand', trap, [aslant(50, 130), 'cut 1', wait, aslant(130, 50), 'cut 0'], true],
    ['what one of them draws across a rope cuts nothing', trap, [acrossRope], undefined],
    ["two thumbs that come from the screen's sides shut it", trap, [open, 'cut 1', wait, thumbs, 'cut 0'], true],
    ['two low ones shut it within a short way', trap, [open, 'cut 1', wait, lowThumbs, 'cut 0'], true],
    ['it is left open', trap, [open, 'cut 1', wait, 'cut 0'], false],
    ['fingers that hardly part', trap, [fingers(40, 85), 'cut 1', wait, 'cut 0'], false],
    ['the hero is let out', hero, [lid, 'cut 1', wait, 'cut 0'], true],
    [
      'he goes for the one who lands while he fights',
      { ...hero, ...twoAttackers },
      [lid, 'cut 1', 'cut 2', wait, 'cut 0'],
      true,
    ],
    ['not after a cut', hero, ['cut 1', lid, wait, 'cut 0'], false],
    ['nor by two fingers that share the way', hero, [twoOnLid, 'cut 1', wait, 'cut 0'], false],
    ['but by the second finger', hero, [...secondOnLid, 'cut 1', wait, 'cut 0'], true],
    ['food on the grill', { kind: 'barbecue' }, ['cut 0'], true],
    ['a bomb alone decides nothing', { kind: 'barbecue' }, ['cut 1'], undefined],
    ['a bomb before the food', { kind: 'barbecue' }, ['cut 1', 'cut 0'], false],
  ];
  test.each(cases)('%s', (_, changes, moves, win) => {
    // The wait of 0.7 comes ahead of every case, so the cases' own waits only count from there.
    expect(playWords({ ...apart, ...changes }, [{ wait: 0.7 }, ...moves]).win).toBe(win);
  });

  // Rope 1 of the chain runs from the prey at 195 down to the other at -55, and 70 is halfway. A
  // real stroke is drawn here instead of a word, since the remarks depend on what the finger does.
  const cut1 = drag([-60, 70], [60, 70]);
  // Passes 60 above the ground, through the body of one who has landed at x = 0.
  const acrossLanded = drag([-90, groundY + 60], [90, groundY + 60]);
  // Two quick strokes, the second begun 0.25 after the first. The first ends at 0, on the ghost,
  // which alone would earn a remark; the second goes on to 90 and is right, so nothing must be
  // said.
  const hasty = [0, 90].map((x, i) => ({
    drag: [
      [-90, -120],
      [x, -120],
    ] as Spot[],
    for: 0.1,
    at: 0.25 * i,
  }));
  // The last entry is the text of the remark, or undefined where the player must be left alone.
  test.each<[string, Partial<RopedBoard>, Solution, string | undefined]>([
    ['a lid that stays shut after a cut', hero, [cut1, lid], '先点重来，再拖盖子'],
    ['a lid that has been opened', hero, [lid, cut1, lid], undefined],
    ['a tap on who has landed', chain('bewitched'), [cut1, wait, { tap: [0, groundY + 60] }], '先点重来，再双击'],
    ['a line across a ghost that has landed', chain('ghost'), [cut1, wait, acrossLanded], '先点重来，再划散它'],
    ['a line that ends on a ghost', chain('ghost'), [drag([-90, -120], [0, -120])], '从身上整个划过去'],
    ['who at once draws the right one', chain('ghost'), hasty, undefined],
    ['a line from a ghost across its rope', chain('ghost'), [drag([-20, -80], [40, 80])], undefined],
  ])('what is said to %s', (_, changes, moves, words) => {
    const board = { ...apart, ...changes };
    tryLevel({ ...trialOf(board, [{ wait: 0.7 }, ...moves]), seconds: 0.2 });
    // The optional steps turn a level without a remark into undefined, which is what the silent
    // rows expect.
    expect(LevelRoot.inst.levelNode!.child('remark')?.first(Label)?.text).toBe(words);
  });

  test('spikes go on beside the screen, where a swing flings the prey', () => {
    // A real level is used because the case needs a prey that is flung past the edge of the board,
    // where `goingOn` in the ground's code prolongs the spikes.
    const swing = (levels as Record<number, RopedBoard>)[30170];
    const { win } = playWords(swing, [{ wait: 0.7 }, 'cut 1', { wait: 0.8 }, 'cut 0']);
    // Checking `swings` as well makes the test fail if the level's data loses the swing, instead
    // of passing for another reason.
    expect([swing.swings, win]).toEqual([true, false]);
  });

  test.each([0.1, 0.5, 0.9])('a ghost is gone wherever a line crosses it: at %f of its height', (share) => {
    const level = cutRopeLevel({ ...apart, ...chain('ghost') }, 1);
    // Called when 'slash' has its turn, after the wait, so the line is laid through the place
    // where the ghost is by then.
    const words = () => {
      // The animals come in the order of `pieces`, so index 1 is the ghost and 0 the prey.
      const { node: ghost } = level.all(AnimalNodeLogic3)[1];
      // The picture's place counts and not the node's, since the two can differ.
      const { x, y } = level.toLocal(ghost.child('spineNode')!.worldPlace);
      // Measured upwards from the feet: a share of 0.5 gives a line at half the height.
      const height = y + share * stature.height;
      return [drag([x - 60, height], [x + 60, height])];
    };
    const solution: Solution = [{ wait: 0.7 }, 'slash', wait];
    // `trialOf` gets the plain board here because both things that depend on the ghost, the level
    // and the words, are replaced.
    tryLevel({ ...trialOf(apart, solution), level: () => level, words });
    expect(level.all(AnimalNodeLogic3)[1].isDead).toBe(true);
  });

  test.each([[-360], [-360, 360]])(
    'who rests at the side leaves it to two other fingers to open the trapdoor: %j, %j',
    (...sides) => {
      const { level } = play({ ...apart, ...trap }, []);
      // Those who rest go down first and so get the lowest ids. With two at the sides, fingers 0
      // and 1 rest, and the slice leaves 2 and 3 to do the work.
      const [left, right] = [...sides, -40, 40]
        .map((x, id) => {
          const place = level.toWorld({ x, y });
          const finger = stage.finger(id).down(place.x, place.y);
          // A step after each finger makes them arrive one after the other and not all at once.
          stage.step();
          return { ...place, finger };
        })
        .slice(sides.length);
      // Ten a step, 120 in all for each finger, while the resting ones get no move.
      for (let way = 10; way <= 120; way += 10) {
        left.finger.move(left.x - way, left.y);
        right.finger.move(right.x + way, right.y);
        stage.step();
      }
      expect(level.first(RCRGroundCtrl)!.isOpen).toBe(true);
    },
  );

  test('two thumbs from the sides shut the trapdoor, also with a fingertip that comes to rest there between them', () => {
    // The trapdoor has to be open before the thumbs come, or its being shut at the end would prove
    // nothing.
    const { level } = play({ ...apart, ...trap }, [open]);
    // The fingertip in the middle of the list goes down between the two thumbs and stays down
    // unmoved; the hole in the pattern skips it.
    const [left, , right] = [
      [-360, y],
      [360, 0],
      [360, y],
    ].map(([x, height], id) => {
      const place = level.toWorld({ x, y: height });
      const finger = stage.finger(id).down(place.x, place.y);
      stage.step();
      return { ...place, finger };
    });
    // Each thumb goes 300 inwards, from 360 to 60 on its side.
    for (let way = 10; way <= 300; way += 10) {
      left.finger.move(left.x + way, left.y);
      right.finger.move(right.x - way, right.y);
      stage.step();
    }
    expect(level.first(RCRGroundCtrl)!.isOpen).toBe(false);
  });

  test.each([-220, -360])(
    'a thumb that holds the phone and rolls neither spoils a cut from %i nor works the trapdoor',
    (from) => {
      const level = cutRopeLevel({ ...apart, pit: 0 }, 1);
      const onBoards = drag([0, y], [30, y]);
      // The thumb is down from step 30, before the first stroke, and starts to roll after step 70.
      // The sine sways it by at most 15 up and down, once in about 57 steps.
      const watch = (steps: number) => {
        if (steps === 30) stage.finger(2).down(740, 560);
        // From the first finger on.
        if (steps > 70) stage.finger(2).move(740, 560 + 15 * Math.sin(steps / 9));
      };
      // The first stroke draws 30 across the boards with one finger, which together with the thumb
      // could pass for two that part. The second one crosses the prey's rope at -150 and ends at
      // 60, short of the attacker's at 150.
      const solution = [{ wait: 0.7 }, onBoards, drag([from, 200], [60, 200])];
      const { win } = tryLevel({ ...trialOf(apart, solution), level: () => level, watch });
      expect([win, level.first(RCRGroundCtrl)!.isOpen]).toEqual([true, false]);
    },
  );

  test('of three lines by thumbs that take turns the third one counts, though the second came too early', () => {
    const { level } = play(apart, [{ wait: 0.7 }]);
    const lines: number[] = [];
    // Notes whose line has ended, by the id of its finger.
    const listen = ({ data: { touch } }: Event<{ touch: { id: number } }>) => void lines.push(touch.id);
    App.inst.on(RopeCutRescueEvent.DrawLineEnd, listen, lines);
    const { x, y: height } = level.toWorld({ x: -100, y: 300 });
    // Each comes two steps before the last one lifts.
    for (let step = 0; step <= 34; step++) {
      for (const id of [0, 1, 2]) {
        // The finger's own clock: finger 1 comes down at step 10 and lifts at 22, finger 2 comes
        // at 20 and lifts at 32, so 34 steps are enough for all three.
        const own = step - 10 * id;
        if (own === 0) stage.finger(id).down(x, height);
        else if (own > 0 && own < 12) stage.finger(id).move(x + 10 * own, height);
        else if (own === 12) stage.touches.put('end', id, { x: x + 120, y: height });
      }
      stage.step();
    }
    // The app is shared between tests, so the listener must go, with the same function and target
    // that it was added with.
    App.inst.off(RopeCutRescueEvent.DrawLineEnd, listen, lines);
    // Finger 1 came while finger 0 was still drawing and stays without a line, but this must not
    // shut out finger 2, which comes after finger 0 has gone.
    expect(lines).toEqual([0, 2]);
  });

  test('a mouse works the trapdoor with its wheel', () => {
    const board = { ...apart, ...trap };
    const level = cutRopeLevel(board, 1);
    // The wheel is rolled as a side effect, and the empty list adds no stroke of its own.
    const words = (way: string) => {
      rollWheel(level.toWorld({ x: 200, y: 200 }), Number(way));
      return [];
    };
    const cutAt = (height: number) => drag([-60, height], [60, height]);
    // Two rolls one way open the trapdoor, the cut at 70 drops the attacker, one roll back shuts
    // it, and the cut at 350 drops the prey onto the boards.
    const solution = [{ wait: 0.7 }, '30', '30', cutAt(70), wait, '-30', cutAt(350)];
    expect(tryLevel({ ...trialOf(board, solution), level: () => level, words }).win).toBe(true);
  });

  test('two prey on one spot are seen side by side, clear of the spikes', () => {
    const { level } = play({ ...apart, ...chain('prey'), spikes: [[80, 300]] }, [drag([-60, 350], [60, 350])]);
    stage.run(0.5);
    // Adds the picture's own shift to the node's place, as the bodies may share a spot while the
    // pictures stand apart.
    const seen = level.children.filter(({ name }) => name === 'prey').map((one) => one.x + one.child('spineNode')!.x);
    // A precision of -1 allows a difference of 5. The spikes begin at 80 on the right, so the one
    // who makes room goes left.
    expect(seen).toEqual([expect.closeTo(-84, -1), expect.closeTo(0, -1)]);
  });

  test('the tuning fields set the world', () => {
    const { level } = play(apart, []);
    // Fields 1 to 4 become the switch, the steps per second, and the velocity and position rounds:
    // 50 steps give 1 / 50 = 0.02.
    for (const [i, text] of ['0', '50', '3', '4'].entries())
      level.add(node(`${i + 1}EditBox`, {}, [component(Label, { text })]));
    level.get(RopeCutRescueGameLogic3)!.applyPhy();
    expect([physics.enabled, physics.step]).toEqual([false, { every: 0.02, velocity: 3, position: 4 }]);
  });

  test('a rope keeps its length under a load, also after a swap', () => {
    // Two taps break the spell, and the swapped animal must hang as its forerunner did. It is
    // found below under the name 'prey' too.
    const { level } = play({ ...apart, ...chain('bewitched') }, [{ tap: [0, -55], times: 2 }]);
    const heights = level.children.filter(({ name }) => name === 'prey').map(({ y }) => y);
    // The heights are those of the board, 195 and -55; a precision of -0.7 allows about 2.5 either
    // way.
    expect(heights).toEqual([expect.closeTo(195, -0.7), expect.closeTo(-55, -0.7)]);
  });

  test('a line that is still under the finger at the win cuts nothing', () => {
    // Crosses the attacker's rope at 150 with its first piece and then rests at 220, so that the
    // finger is still down when the prey lands.
    const line = [80, 220, 220, 220, 220, 220, 220, 220].map((x) => [x, 320] as const);
    const { win, level } = play(apart, [drag([-220, 320], [-80, 320]), { drag: line, for: 7 }]);
    // Gives the attacker time to fall, should its rope have been cut after all.
    stage.run(1);
    expect([win, level.child('attacker')!.y]).toEqual([true, expect.closeTo(145, -1)]);
  });

  test('the hero stops for his fight and is seen again', () => {
    const { level } = play({ ...apart, ...hero }, [lid, drag([-60, 70], [60, 70])]);
    // The attacker comes down around 0 and the hero starts at -200; a precision of -1.5 allows
    // about 16 around -70.
    expect(level.child('hero')).toMatchObject({ active: true, x: expect.closeTo(-70, -1.5) });
  });

  test('a rope whose segments are given is cut like one that makes them', () => {
    const { win } = play(apart, [{ wait: 0.7 }, drag([-220, 320], [-80, 320])], (level) => {
      const rope = level.first(RCRRopeLogic)!;
      // Has to be set before the trial starts, so that the rope takes the links added below
      // instead of making its own.
      rope.isNewRope = false;
      // The body that the next link is tied to: first the rope's upper end, then the link before.
      // The fifth link is tied to the lower end as well, which closes the chain.
      let other = rope.connectNode_1.get(RigidBody)!;
      for (let i = 1; i <= 5; i++) {
        const link = node(`ropeCut${i}`, { x: -150, y: beamY - 50 * i, size: [8, 50] }, [component(RCRRopeCutLogic)]);
        link.addComponent(RopeJoint, { other, maxLength: 50 });
        other = link.addComponent(RigidBody);
        if (i === 5) link.addComponent(RopeJoint, { other: rope.connectNode_2.get(RigidBody), maxLength: 50 });
        rope.node.add(link);
      }
    });
    expect(win).toBe(true);
  });
});

describe('under the ceiling', () => {
  const board = (pieces: readonly Hanger[], gated?: boolean): HangingBoard => ({
    kind: 'hanging',
    place: 'forest',
    pieces,
    gated,
    order: [],
  });
  // Everybody runs to the right, so the attacker at -200 is behind the prey at 100. A stroke from
  // the right frees the prey first and gives it a start, one from the left frees the attacker
  // first.
  const chase = board([
    ['attacker', -200, 0],
    ['prey', 100, 0],
  ]);
  const alone = board([['prey', 0, 0]]);
  // Passes the middle, where the only rope of `alone` hangs.
  const across = drag([-60, 300], [60, 300]);

  // With one stroke per level, the order in which it meets the ropes decides; undefined again
  // means that nothing has been decided.
  const cases: [name: string, HangingBoard, Solution, win: boolean | undefined][] = [
    ['the prey has a start', chase, [drag([160, 300], [-260, 300])], true],
    ['the attacker is too near', chase, [drag([-260, 300], [160, 300])], false],
    ['a rope is missed, and there is no second stroke', chase, [drag([160, 300], [0, 300]), across], false],
    ['a tap uses no stroke up', alone, [{ tap: [0, 300] }], undefined],
    ['a rope under the last point', alone, [drag([-300, 300], [-20, 300])], true],
    ['a rope crossed twice', alone, [drag([-30, 300], [30, 300], [-30, 280])], true],
    ['into the spikes', { ...alone, gated: true }, [{ wait: 3 }, across], false],
    ['between their beats', { ...alone, gated: true }, [across], true],
    ['without prey the clock runs', board([['attacker', 0, 0]]), [{ wait: 6 }], false],
  ];
  test.each(cases)('%s', (_, level, solution, win) => {
    expect(play(level, solution).win).toBe(win);
  });

  test('who lands in a pause runs when it ends', () => {
    // Each word is the name of an event that is sent at its turn, which pauses and resumes the
    // game between the moves.
    const words = (event: string) => {
      App.inst.dispatchEventWith(event);
      return [];
    };
    // The pause begins right after the stroke, and the wait is longer than the fall, so the prey
    // lands while the game stands still.
    const solution = [across, EventDef.PauseGame, wait, EventDef.ResumeGame];
    expect(tryLevel({ ...trialOf(alone, solution), words }).win).toBe(true);
  });

  test('the straight knife cuts along a line that it is handed, and goes home', () => {
    const knife = component(KnifeNodeLogic3);
    // The board brings no knife of this kind, so one is added before the start, with a collider,
    // since it finds ropes by touching them.
    const { level } = play(alone, [], (made) =>
      made.add(node('knife3', { x: -300 }, [knife, component(CircleCollider)])),
    );
    // In world coordinates, as the knife turns them into its parent's own.
    const posArr = [-200, 200].map((x) => level.toWorld({ x, y: 300 }));
    // Called directly, since this knife listens to no event.
    knife.startCut({ data: { posArr } } as Event<{ posArr: typeof posArr }>);
    stage.run(1);
    // The way of 400 takes half a second at a speed of 800, so the knife is home again after one.
    // The prey is still falling then, hence a mere check that it is below its start at 0.
    expect([knife.node.x, knife.node.y, level.child('prey')!.y < 0]).toEqual([-300, 0, true]);
  });
});
