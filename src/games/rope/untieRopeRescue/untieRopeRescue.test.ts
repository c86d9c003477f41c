/*
 * Taps through small tangles of the same three ropes and checks which ropes are left, when the
 * level is won and how knobs, colours and bends change. Only the weave differs: a rope is held
 * while a crossing rope has a half between its own two. The last two tests go on from the state
 * that play leaves, by running the stage further.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Node, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import type { Tangle } from '../common/loops/tangle';
import { URRRope } from '../common/loops/URRRope';
import { untieLevel } from './level';

/** Rope a lies across; b and c stand upright over it, side by side. */
const ropes: Tangle['ropes'] = [
  ['sky', [-280, 0], [280, 0]],
  ['berry', [-100, 200], [-100, -200]],
  ['leaf', [100, 200], [100, -200]],
];
/**
 * Each tap goes to the first end of its rope, so a is tapped at [-280, 0].
 */
const [a, b, c] = ropes.map(([, tap]) => ({ tap }));
/**
 * Long enough for a slide to end, since a tap during one is dropped.
 */
const wait = { wait: 1.2 };

function play(weave: string, solution: Solution, seconds = 0.1) {
  let level!: Node;
  const { win } = tryLevel({
    kind: GameTypeDef.UntieRopeRescue,
    folder: 'untieRopeRescue',
    level: () => (level = untieLevel({ ropes, weave, face: [0, 300] }, 70001)),
    solution,
    seconds,
  });
  return { win, left: level.all(URRRope) };
}

// In 'ababcc' a has a half of b between its own and b has one of a, so neither can go. In 'bccbaa'
// c lies between the halves of b but does not cross it, so b is free.
test.each<[string, string, Solution, left: string]>([
  ['a loop that others pass through stays', 'abbcca', [a, wait], 'sky berry leaf'],
  ['loops wholly above or below hold nothing', 'bbaacc', [a, wait], 'berry leaf'],
  ['a loop in between that does not cross holds nothing', 'bccbaa', [b, wait], 'sky leaf'],
  ['one half in between is enough', 'ababcc', [a, wait, b, wait], 'sky berry leaf'],
  ['a tap during a slide is dropped', 'abbcca', [{ ...b, at: 0 }, { ...c, at: 0.2 }, wait], 'sky leaf'],
])('%s', (_, weave, solution, left) => {
  expect(
    play(weave, solution)
      .left.map(({ node }) => node.name)
      .join(' '),
  ).toBe(left);
});

// The first two taps on a fail, as first b and c hold it, then c alone.
test('wrong taps cost nothing, and the last rope frees the captive', () => {
  expect(play('abbcca', [a, wait, b, wait, a, wait, c, wait, a], 4).win).toBe(true);
});

test('a tap on a strand shows the two ends of its loop', () => {
  // This point is near the middle of a, far from its knobs at -280 and 280.
  const { left } = play('abbcca', [{ tap: [0, 20] }]);
  const swollen = left.filter(({ ropeNodes }) => ropeNodes.every((end) => end.child('knob')!.scaleX > 1));
  expect(swollen.map(({ node }) => node.name)).toEqual(['sky']);
});

test('the nearer rope stops the slide and turns grey, then all springs back', () => {
  const [rope, near, other] = play('abbcca', [a, { wait: 0.3 }]).left;
  const isGrey = ({ ropeSprites: [half] }: URRRope) => half.sprite.picture !== half.initialSpriteFrame;
  const [end] = rope.ropeNodes;
  // The end has come from -280 to about -140, short of b at -100; c at 100 is farther off and
  // keeps its colour.
  expect([Math.round(end.x / 10), end.opacity, isGrey(near), isGrey(other)]).toEqual([-14, 0, true, false]);
  stage.run(0.6);
  expect([end.x, end.opacity, isGrey(near)]).toEqual([-280, 255, false]);
});

test('a shake takes eight frames', () => {
  const [rope, other] = play('abbcca', []).left;
  rope.playFailAni(rope.ropeNodes[0], { x: 0, y: 0 }, other);
  // A ninth frame is read to show that the values then rest: the last two are equal.
  const frames = Array.from({ length: 9 }, () => {
    stage.step();
    return `${rope.curRopeShakeBezierCtrlDis}/${rope.curRopeShakeCirclePrecisionOffset}`;
  });
  expect(frames.join(' ')).toBe('8.75/-1 17.5/-2 17.5/-2 8.75/-1 0/0 -8.75/1 -8.75/1 0/-1 0/-1');
});
