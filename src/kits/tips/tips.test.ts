import { beforeEach, expect, test } from 'vitest';
import { picture } from '../../art/drawing/svg';
import { Component, component, Label, type Node, node, Sprite, stage } from '../../engine';
import { gameBundle } from '../gameBundle';
import { solutionMarks } from './solutionMarks';
import { stillOf } from './stillOf';
import { solvedTip } from './tipPicture';

let loaded = 0;
class Rules extends Component {
  onLoad(): void {
    loaded++;
  }
}
class OwnSprite extends Sprite {
  onLoad(): void {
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
  stage.root.add(still);
  const [piece, ...others] = still.children;
  expect([loaded, others.length, piece.x, piece.opacity, piece.get(Sprite)?.picture]).toEqual([0, 0, 7, 90, dot]);
});

test('several moves are numbered in their order, own words as the game explains them', () => {
  const numbers = (...moves: Parameters<typeof solutionMarks>[0]) =>
    solutionMarks(moves, () => [{ tap: [1, 1] }, { wait: 1 }])
      .all(Label)
      .map(({ text }) => text);
  expect(numbers({ tap: [0, 0] })).toEqual([]);
  expect(
    numbers(
      'a>b',
      {
        drag: [
          [0, 0],
          [9, 9],
        ],
      },
      { tap: [5, 5] },
    ),
  ).toEqual(['1', '2', '3']);
});

test('numbers of one place do not cover each other', () => {
  const numbers = solutionMarks([{ tap: [0, 0] }, { tap: [0, 0] }]).children.filter(({ name }) => name === 'number');
  expect(numbers[1].y - numbers[0].y).toBeGreaterThan(50);
});

test('the number of a drag from the edge is seen whole', () => {
  const numbers = solutionMarks([
    {
      drag: [
        [-374, 0],
        [-280, 0],
      ],
    },
    { tap: [0, 0] },
  ]).children.filter(({ name }) => name === 'number');
  expect(numbers[0].x - 31).toBeGreaterThanOrEqual(-375);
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
