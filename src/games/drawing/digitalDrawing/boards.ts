/*
 * Describes sample levels as plain data: the gates with their sums, the number of enemies, the way
 * of attacking and a solution to replay. Places are shared constants where several entries need
 * the same one, so a route and the gates it crosses have to be moved together.
 */
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import type { DigitalDrawingAttackType, DigitalDrawingDigitType } from './DigitalDrawingDef';

export interface Gate {
  /**
   * The gate's middle, from which keyPlace measures the buttons. For a gate at (0, -200), the
   * first of two buttons lies at (-55, -236), just where the solution of board 3 taps.
   */
  at: Spot;
  type: keyof typeof DigitalDrawingDigitType;
  /**
   * Only the value at the start where the gate has buttons: in board 3, the first press of "+,2"
   * turns minus 2 into plus 2, and the second makes it plus 4.
   */
  value: number;
  /** "<operator>,<value>" for each of its buttons. */
  keys?: readonly string[];
}

export interface CrowdBoard extends Solved {
  task: string;
  attack: keyof typeof DigitalDrawingAttackType;
  enemies: number;
  gates: readonly Gate[];
}

/**
 * The drags in the solutions begin here and end at `front`.
 */
export const camp: Spot = [0, -430];
const [nearLeft, nearRight, farLeft, farRight]: Spot[] = [
  [-190, -220],
  [190, -220],
  [-190, 50],
  [190, 50],
];
const front: Spot = [0, 220];

/** Where a gate's buttons lie, from its middle. */
export const keyPlace = (index: number, count: number): Spot => [110 * (index - (count - 1) / 2), -36];

/** Samples for the developers' page and the tests; the game lists no levels. */
export const boards: Record<number, CrowdBoard> = {
  1: {
    idea: 'the better gate',
    task: '画线穿过门，壮大队伍',
    attack: '群殴',
    enemies: 3,
    gates: [
      { at: [-190, -80], type: '加', value: 4 },
      { at: [190, -80], type: '乘', value: 2 },
    ],
    solution: [{ drag: [camp, [-190, -220], [-190, 60], front] }],
  },
  2: {
    idea: 'add, then multiply',
    task: '先加还是先乘？',
    attack: '均分',
    enemies: 8,
    gates: [
      { at: nearLeft, type: '除', value: 2 },
      { at: nearRight, type: '加', value: 3 },
      { at: farLeft, type: '乘', value: 3 },
      { at: farRight, type: '减', value: 5 },
    ],
    solution: [{ drag: [camp, [190, -330], [190, -130], [-190, -70], [-190, 170], front] }],
  },
  3: {
    idea: 'retune a gate',
    task: '点按钮改一改门，再出发',
    attack: '群殴',
    enemies: 5,
    gates: [
      { at: [0, -200], type: '减', value: 2, keys: ['+,2', '-,1'] },
      { at: [0, 50], type: '乘', value: 2 },
    ],
    solution: [{ tap: [-55, -236] }, { tap: [-55, -236] }, { drag: [camp, front] }],
  },
};
