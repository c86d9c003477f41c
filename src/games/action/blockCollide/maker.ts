// Five machines, laid out by hand. Each is kept only if its moves win, and its hasty ones lose.
import type { ToneName } from '../../../art/drawing/palette';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { blockCollideLevel } from './level';
import type { Block, BlockCollideLevel } from './things';

/** Corners as "x,y x,y …". */
const spots = (text: string) =>
  text.split(' ').map((pair): Spot => [Number(pair.split(',')[0]), Number(pair.split(',')[1])]);

/** A block at the start of its rail. */
function bar(colour: ToneName, width: number, height: number, way: string, angle?: number): Block {
  // The text must hold exactly the two ends of the rail, the start first: '0,-380 0,330' puts the
  // block at 0,-380. Width and height are meant before the turn by angle.
  const [at, to] = spots(way);
  return { at, size: [width, height], angle, rail: [at, to], colour };
}
const slide = (way: string): Move => ({ drag: spots(way) });
/**
 * Needed between moves because a block lags behind a quick finger and the balls take time to roll.
 * A block on an upright rail makes at most 9 units a step, so a rise of 390 takes 44 steps.
 */
const rest = (seconds: number): Move => ({ wait: seconds });

/**
 * A drag counts only by its way along the rail, since RailBlock remembers where the block was
 * gripped. So the wedge, lying at y 20, may be drawn at y 0; from the middle of its rail, 285 to
 * the left brings it to the rail's start. The wedge is written out because bar puts a block at an
 * end. A drag may also stop halfway: the bridge goes 390 of its 710 units, too far from either end
 * to be drawn there.
 */
const machines: readonly (BlockCollideLevel & { solution: Solution; hasty?: Solution })[] = [
  {
    idea: 'trapdoor',
    friends: [
      ['cat', -190, 335],
      ['dog', 220, -247],
    ],
    grounds: [spots('-520,10 -290,-20 90,-300 320,-300 350,-200 520,-200 520,-640 -520,-640')],
    blocks: [bar('berry', 240, 72, '-190,246 170,246')],
    guide: spots('-190,246 170,246'),
    solution: [slide('-190,246 170,246')],
  },
  {
    idea: 'bridge first',
    friends: [
      ['pig', -262, 222],
      ['rabbit', 250, 43],
    ],
    grounds: [spots('-520,232 -120,128 -120,-640 -520,-640'), spots('124,-10 340,-10 360,70 520,70 520,-120 124,-90')],
    blocks: [bar('berry', 72, 150, '-172,226 -172,400'), bar('sky', 220, 72, '0,-380 0,330', -22)],
    solution: [slide('0,-380 0,10'), rest(0.5), slide('-172,226 -172,400')],
    hasty: [slide('-172,226 -172,400')],
  },
  {
    idea: 'catapult',
    friends: [
      ['panda', 215, -291],
      ['frog', -290, -32],
    ],
    grounds: [
      spots('-5,-345 75,-345 105,-640 -35,-640'),
      spots('195,-395 305,-395 305,-640 195,-640'),
      spots('-205,-395 -145,-395 -145,-640 -205,-640'),
      // Its rim keeps the frog at home when the iron ball rolls off to the left.
      spots('-520,40 -350,40 -335,-84 -225,-78 -235,-130 -520,-150'),
    ],
    seesaw: { at: [35, -300], tilt: -17 },
    iron: [-160, 398],
    blocks: [
      bar('berry', 200, 72, '-160,300 75,300'),
      bar('sky', 200, 72, '15,40 250,40'),
      bar('leaf', 66, 190, '-330,400 -330,170'),
    ],
    solution: [slide('15,40 250,40'), slide('-330,400 -330,170'), slide('-160,300 75,300')],
    hasty: [{ drag: spots('-160,300 10,300'), for: 2 }],
  },
  {
    idea: 'lift',
    friends: [
      ['dog', -268, -166],
      ['cat', 255, 253],
    ],
    grounds: [
      spots('-520,-156 -126,-260 -126,-640 -520,-640'),
      spots('116,200 340,200 360,290 520,290 520,-640 116,-640'),
    ],
    blocks: [bar('berry', 72, 150, '-178,-160 -178,60'), bar('sun', 214, 72, '-2,200 -2,-340', -14)],
    solution: [
      slide('-2,200 -2,-340'),
      rest(0.6),
      slide('-178,-160 -178,60'),
      rest(1.6),
      { drag: spots('-2,-340 -2,200'), for: 1.4 },
    ],
    hasty: [slide('-178,-160 -178,60')],
  },
  {
    idea: 'one roof for two',
    friends: [
      ['cat', 0, -296],
      ['rabbit', -235, 355],
      ['pig', 235, 355],
    ],
    grounds: [spots('-170,-240 -130,-300 0,-350 130,-300 170,-240 170,-300 110,-640 -110,-640 -170,-300')],
    blocks: [
      bar('berry', 160, 72, '-235,266 -84,266'),
      bar('sky', 160, 72, '235,266 84,266'),
      {
        at: [0, 20],
        size: [320, 150],
        isWedge: true,
        rail: [
          [-285, 20],
          [285, 20],
        ],
        colour: 'leaf',
      },
    ],
    solution: [
      slide('0,0 -285,0'),
      slide('-235,266 -84,266'),
      rest(1.5),
      slide('-285,0 285,0'),
      slide('235,266 84,266'),
    ],
    hasty: [slide('0,0 -285,0'), slide('-235,266 -84,266'), slide('235,266 84,266')],
  },
];

export function make() {
  // Taking hasty out here keeps it from the finished level, while solution stays in, as the tests
  // replay it.
  return Object.fromEntries(
    machines.map(({ hasty, ...level }, i) => {
      const trial = {
        kind: GameTypeDef.BlockCollide,
        folder: 'blockCollide',
        // A function, so that each trial can build a fresh tree. The number 1 merely picks the
        // scenery, and the machine behaves alike under any other.
        level: () => blockCollideLevel(level, 1),
        solution: level.solution,
        seconds: 8,
      };
      // The hasty moves must really lose: a trial that ends undecided gives undefined, not false,
      // and the machine is refused. Machines without hasty moves skip this check.
      const isSound =
        tryLevel(trial).win && isSteady(trial) && (!hasty || tryLevel({ ...trial, solution: hasty }).win === false);
      // A single failing machine stops the whole making, so no partial set of levels comes out.
      if (!isSound) throw new Error(`The machine "${level.idea}" does not work.`);
      // Numbers follow the order of the list. A machine put in before others would shift theirs,
      // and the tests name levels by number.
      return [99001 + i, level];
    }),
  );
}
