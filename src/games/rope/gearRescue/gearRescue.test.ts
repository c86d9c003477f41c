import { expect, test } from 'vitest';
import type { Node } from '../../../engine';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { wayIntoReach } from '../../../kits/screen/playArea';
import { GRRopeNode } from './GRRopeNode';
import { gearLevel, type Rope } from './level';
import { gearWords } from './words';

const rope = (length: number): Rope => ['nut', length, [-250, 140], [-200, 0]];
const piece: Rope = ['ring', 120, [220, 200], [220, 20]];
const lift = ['wait 0 0', 'nut 0 0 0'];

test.each<[string, Rope[], Solution, win: boolean | undefined]>([
  ['a hooked stone is lifted', [rope(375)], ['hook 0 0', ...lift], true],
  ['a stone without a hook falls', [rope(375)], lift, false],
  ['a slack rope does not hold it', [rope(520)], ['hook 0 0', ...lift], false],
  ['a short rope does not reach the magnet', [rope(130)], ['hook 0 0', ...lift], undefined],
  ['two joined ropes carry it', [rope(130), piece], ['hook 1 0', 'join 0 1', ...lift], true],
  ['a touch on the hook lets the stone go', [rope(375)], ['hook 0 0', { tap: [0, -128] }, ...lift], false],
  [
    'a hook hurts',
    [rope(375)],
    [
      {
        drag: [
          [-200, 0],
          [-200, -430],
          [0, -430],
          [0, -430],
        ],
        for: 3,
      },
    ],
    false,
  ],
])('%s', (_, ropes, solution, win) => {
  const level = () => gearLevel({ gears: [[0, 360]], stones: [0], ropes }, 1);
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level, words: gearWords, solution, seconds: 10 };
  expect(tryLevel(trial).win).toBe(win);
});

test('a hook that is let go under a key comes back into reach', () => {
  const away: Solution = [
    {
      drag: [
        [-200, 0],
        [-340, 480],
        [-340, 600],
        [-340, 600],
      ],
      for: 3,
    },
  ];
  let level!: Node;
  tryLevel({
    kind: GameTypeDef.GearRescue,
    folder: 'gearRescue',
    level: () => (level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(900)] }, 1)),
    solution: away,
    seconds: 1,
  });
  const { worldPlace } = level.first(GRRopeNode)!.startNode_2.node;
  const way = wayIntoReach(worldPlace);
  expect(Math.hypot(way.x, way.y)).toBeLessThan(5);
});
