/*
 * Draws the boards of the game from seeded dice, one for each entry in a list of plans. `make`
 * hands a plan to `draft`, which invents poses, picks the shadows, adds decoys and packs
 * everything into frames. A draft that breaks a rule comes back as undefined, and `drawUntil` asks
 * for another with the same dice. The rules keep every answer unique: no pose but the wanted one
 * may fit a shadow, by the test in `fits`. As the dice are shared by all steps of a draft, adding,
 * dropping or reordering a draw changes the boards.
 */
import { type Point, seeded, seedOf } from '../../../engine';
import { pointInPolygon, polygonsMeet } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { type Frame, type Hider, hiderNames, type PeekabooLevel, placeNames, type Shadow, type Who } from './board';
import { type Arm, arms, around, type Leg, legs, moved, outlineOf, type Pose, slack } from './poses';

/** How a hider's poses differ from one another. */
type Twist = 'plain' | 'lopsided' | 'mirror' | 'limb' | 'lean' | 'upside';

interface Plan {
  idea: string;
  twists: Twist[];
  hiders: number;
  /**
   * Decoys are made from the first hiders, so there can be no more of them than hiders.
   */
  decoys?: number;
  /** So many hiders share one silhouette. */
  joined?: number;
  /** So many pairs of hiders look alike, and each of them has poses of its own. */
  alike?: number;
}

/** One level each, with time to look. */
const firsts: Plan[] = [
  { idea: 'poses that are plain to see', twists: ['plain'], hiders: 3 },
  { idea: 'the sides differ', twists: ['lopsided'], hiders: 3 },
  { idea: 'head over heels', twists: ['upside'], hiders: 3 },
  { idea: 'left or right', twists: ['mirror'], hiders: 3 },
  { idea: 'a shadow that is nobody’s', twists: ['lopsided'], hiders: 3, decoys: 1 },
  { idea: 'pairs in one shadow', twists: ['lopsided'], hiders: 4, joined: 2 },
  { idea: 'leaning', twists: ['lean'], hiders: 3 },
  { idea: 'three in one shadow', twists: ['lopsided', 'upside'], hiders: 3, joined: 3 },
  { idea: 'two who look alike', twists: ['lopsided'], hiders: 3, alike: 1 },
  { idea: 'one limb differs', twists: ['limb'], hiders: 3 },
  { idea: 'four in one shadow', twists: ['lopsided', 'lean'], hiders: 4, joined: 4 },
  { idea: 'two shadows too many', twists: ['lopsided', 'mirror'], hiders: 4, decoys: 2 },
];

/** The rest; the clock tightens within each. */
const chapters: [levels: number, Plan][] = [
  [4, { idea: 'leaning to both sides', twists: ['lean', 'mirror'], hiders: 4 }],
  [5, { idea: 'two pairs who look alike', twists: ['mirror', 'upside'], hiders: 4, alike: 2 }],
  [5, { idea: 'one limb of four differs', twists: ['limb'], hiders: 4 }],
  [5, { idea: 'any way up, and a shadow too many', twists: ['upside', 'lean'], hiders: 3, decoys: 1 }],
  [5, { idea: 'pairs of near twins', twists: ['limb', 'mirror', 'lean'], hiders: 4, joined: 2 }],
  [4, { idea: 'near twins with two shadows too many', twists: ['mirror', 'limb', 'upside'], hiders: 4, decoys: 2 }],
  [5, { idea: 'one of four in a shadow is nobody’s', twists: ['lean', 'mirror'], hiders: 3, decoys: 1, joined: 4 }],
  [5, { idea: 'three near twins in one shadow', twists: ['lean', 'mirror', 'upside'], hiders: 3, joined: 3 }],
  [5, { idea: 'four near twins in one shadow', twists: ['lean', 'limb', 'upside', 'mirror'], hiders: 4, joined: 4 }],
  [5, { idea: 'a tangle of near twins', twists: ['limb'], hiders: 4, joined: 4 }],
];

const [armNames, legNames] = [Object.keys(arms) as Arm[], Object.keys(legs) as Leg[]];
/**
 * Limbs change sides and the angle its sign, so 30 becomes −30; `|| 0` turns the −0 of an upright
 * pose into a plain 0.
 */
const mirrored = ([a, b, c, d, angle]: Pose): Pose => [b, a, d, c, -angle || 0];

/**
 * Gives four poses for one hider, the first of them being the one it waits in. Some may come out
 * equal, as when a symmetrical pose is mirrored; `draft` then throws the board away.
 */
function posesOf(twist: Twist, dice: Dice, isTangled: boolean): Pose[] {
  const [arm, leg] = [() => dice.pick(armNames), () => dice.pick(legNames)];
  // One foot stays on the ground.
  const any = (angle = 0): Pose => {
    // One leg comes from the three that reach the ground and the other from all of them; mixing
    // decides which side gets which.
    const [a, b] = dice.mix([dice.pick<Leg>(['stand', 'wide', 'squat']), leg()]);
    return [arm(), arm(), a, b, angle];
  };
  // Redraws a single limb, which may land on the same value again.
  const changed = ([a, b, c, d, angle]: Pose, limb: number): Pose => [
    limb === 0 ? arm() : a,
    limb === 1 ? arm() : b,
    limb === 2 ? leg() : c,
    limb === 3 ? leg() : d,
    angle,
  ];
  const turned = ([a, b, c, d]: Pose, angle: number): Pose => [a, b, c, d, angle];
  const [first, second] = [any(), any()];
  const base = isTangled ? any(dice.pick([-45, -25, 0, 25, 45, 180])) : first;
  // Functions, so that only the chosen twist draws from the dice.
  const sets: Record<Twist, () => Pose[]> = {
    // Four different arm positions, each used on both sides, so these poses cannot repeat.
    plain: () =>
      dice
        .mix(armNames)
        .slice(0, 4)
        .map((both) => {
          const feet = dice.pick<Leg>(['stand', 'wide', 'squat', 'kick']);
          return [both, both, feet, feet, 0];
        }),
    lopsided: () => [first, second, any(), any()],
    mirror: () => [first, mirrored(first), second, mirrored(second)],
    limb: () => [
      base,
      ...dice
        .mix([0, 1, 2, 3])
        .slice(0, 3)
        .map((limb) => changed(base, limb)),
    ],
    lean: () => [first, turned(first, 30), turned(first, -30), turned(mirrored(first), dice.pick([30, -30]))],
    upside: () => [first, turned(first, 180), turned(mirrored(first), 180), turned(second, dice.pick([180, 90, -90]))],
  };
  const poses = dice.mix(sets[twist]());
  // Whoever can waits upright.
  const upright = Math.max(
    0,
    poses.findIndex((pose) => pose[4] === 0),
  );
  // Turns the list round instead of sorting it, so the cycle of taps stays the same: angles 30,
  // −30, 0, 30 become 0, 30, 30, −30. With no upright pose the −1 is raised to 0 and the order
  // stays.
  return [...poses.slice(upright), ...poses.slice(0, upright)];
}

/**
 * All offsets from −10 to 10 in both directions: step 10 gives 3 × 3 = 9 of them, step 2 gives 11
 * × 11 = 121. The step has to divide 20, or the far side is missed.
 */
const shiftsBy = (step: number) => {
  const ways = Array.from({ length: 20 / step + 1 }, (_, i) => i * step - 10);
  return ways.flatMap((x) => ways.map((y) => ({ x, y })));
};
const [shifts, fineShifts] = [shiftsBy(10), shiftsBy(2)];
/**
 * Tells whether some shift brings every corner of `pose` inside the silhouette of `other`. The
 * order of the two matters, since a compact pose may fit a wide one and not the other way round.
 */
function fits(pose: Pose, other: Pose, by = shifts): boolean {
  const edge = around([outlineOf(other)], slack);
  return by.some((shift) => moved(outlineOf(pose), shift).every((corner) => pointInPolygon(corner, edge)));
}

const extent = (points: Point[], axis: 'x' | 'y') => [
  Math.min(...points.map((p) => p[axis])),
  Math.max(...points.map((p) => p[axis])),
];
const shapeOf = (shadow: Shadow) => moved(outlineOf(shadow.pose), shadow);

/** Each comes from some side until it touches the others; nothing where the group outgrows its frame. */
function grouped(figures: Shadow[], frame: Omit<Frame, 'shadows'>, scale: number, dice: Dice): Frame | undefined {
  // The first figure stays where it is, and the rest gather round it.
  const shadows = figures.slice(0, 1);
  for (const figure of figures.slice(1)) {
    const [from, angle] = [dice.pick(shadows), (dice.between(0, 350) * Math.PI) / 180];
    const at = (far: number) => ({ ...figure, x: from.x + far * Math.cos(angle), y: from.y + far * Math.sin(angle) });
    const others = shadows.map(shapeOf);
    // Starts well apart and closes in by 12 down to 256, then by 6, so figures overlap by no more
    // than about one step when they first meet.
    let far = 520;
    while (!others.some((other) => polygonsMeet(other, shapeOf(at(far))))) far -= far > 260 ? 12 : 6;
    shadows.push(at(far));
  }
  const [[left, right], [low, high]] = (['x', 'y'] as const).map((axis) => extent(shadows.flatMap(shapeOf), axis));
  // Figures are measured before scaling and frames after it. In a frame 680 wide at scale 1.04, a
  // group may be at most 658 / 1.04 ≈ 632 wide.
  if ((right - left) * scale > frame.width - 22 || (high - low) * scale > frame.height - 30) return undefined;
  // Puts the middle of the group's bounding box on the middle of the frame, for a lone figure as
  // well.
  const centred = shadows.map((one) => ({
    ...one,
    x: Math.round(one.x - (left + right) / 2),
    y: Math.round(one.y - (low + high) / 2),
  }));
  return { ...frame, shadows: centred };
}

/** Frames in two rows, or one for all. */
function framesFor(count: number): Omit<Frame, 'shadows'>[] {
  if (count === 1) return [{ x: 0, y: 103, width: 680, height: 640 }];
  // Spreads the frames evenly about x = 0. Three frames make a row of two at −177 and 177 above a
  // single one at 0; six make two rows at −236, 0 and 236.
  const row = (across: number, y: number, width: number) =>
    Array.from({ length: across }, (_, i) => ({ x: ((i - (across - 1) / 2) * 708) / across, y, width, height: 308 }));
  const width = count === 2 ? 620 : count === 6 ? 224 : 320;
  return [...row(Math.ceil(count / 2), 272, width), ...row(Math.floor(count / 2), -66, width)];
}

function draft(plan: Plan, number: number, time: number, dice: Dice): PeekabooLevel | undefined {
  const { twists, decoys = 0, joined = 1, alike = 0 } = plan;
  const scale = decoys > 1 ? 0.96 : plan.hiders > 3 ? 1.04 : 1.12;
  const cast = dice.mix(Object.keys(hiderNames) as Who[]).slice(0, plan.hiders - alike);
  // Lookalikes repeat the front of the cast: four hiders with two alike become a, b, a, b. Each
  // still draws its own poses.
  const hiders = [...cast, ...cast.slice(0, alike)].map(
    (who, i): Hider => ({ who, poses: posesOf(twists[(i + number) % twists.length], dice, joined > 3) }),
  );
  // Pose 0 is never wanted, because a hider waits in it and would need no tap; the first board
  // always wants pose 1, a single tap away. The pose must remain the very array from `poses`, as
  // `isAmbiguous` tells it from the others by identity.
  const wanted = hiders.map(({ who, poses }) => ({
    who,
    x: 0,
    y: 0,
    pose: poses[number === 1 ? 1 : dice.between(1, 3, 1)],
  }));
  // A decoy keeps the animal, three limbs and the angle of a wanted shadow, and redraws the left
  // arm. If the same arm comes up, the copy is a new array, so `isAmbiguous` finds the original
  // fitting it and rejects the board.
  const lures = wanted
    .slice(0, decoys)
    .map(({ pose: [, b, c, d, angle], ...rest }): Shadow => ({ ...rest, pose: [dice.pick(armNames), b, c, d, angle] }));
  // A shadow takes one pose of one hider, and a decoy none.
  const all = hiders.flatMap(({ poses }) => poses);
  // Checks the poses of all hiders, whichever animal they are.
  const isAmbiguous = ({ pose }: Shadow) => all.some((other) => other !== pose && fits(other, pose));
  if (hiders.some(({ poses }) => new Set(poses.map(String)).size < 4) || [...wanted, ...lures].some(isAmbiguous))
    return undefined;
  const shadows = dice.mix([...wanted, ...lures]);
  // `joined` must divide the number of shadows, decoys included: three hiders and one decoy with
  // `joined` 4 fill one frame.
  const frames = framesFor(shadows.length / joined).map((frame, i) => {
    // A lone figure would come out the same each time, so only groups get further tries.
    for (let tries = 0; tries < (joined > 1 ? 12 : 1); tries++) {
      const filled = grouped(shadows.slice(i * joined, (i + 1) * joined), frame, scale, dice);
      if (filled) return filled;
    }
    return undefined;
  });
  if (!frames.every((frame) => frame !== undefined)) return undefined;
  // Whoever a decoy is drawn after must not seem well hidden there.
  const isHomely = ({ who, pose }: Shadow) =>
    hiders.some((hider) => hider.who === who && hider.poses.some((other) => fits(other, pose, fineShifts)));
  // Runs last, as the fine grid tries 121 shifts for a pose instead of 9.
  if (lures.some(isHomely)) return undefined;
  const place = placeNames[(number - 1) % placeNames.length];
  // `|| undefined` matters for JSON, which leaves out an undefined key but would write false.
  return { place, paint: (number - 1) % 5, scale, time, hiders, frames, guide: number === 1 || undefined };
}

export function make(): Record<string, unknown> {
  // Four hiders in one shadow get 40 + 10 = 50 seconds. As one of the first levels that becomes
  // 65, and over a chapter of five it falls from 50 to 42.
  const calm = ({ hiders, joined = 1 }: Plan) => 10 * hiders + (joined > 2 ? 10 : 0);
  const plans = [
    ...firsts.map((plan) => ({ plan, time: calm(plan) + 15 })),
    ...chapters.flatMap(([levels, plan]) =>
      Array.from({ length: levels }, (_, i) => ({ plan, time: calm(plan) - 2 * i })),
    ),
  ];
  const boards = plans.map(({ plan, time }, i) => {
    // Every board has its own seed, so the number of drafts one needs does not disturb the next.
    const dice = new Dice(seeded(seedOf(60, 'board', i)));
    const board = drawUntil(plan, 10_000, () => draft(plan, i + 1, time, dice));
    // The solution lists each hider's index once, in the form `peekabooWords` reads.
    return [49001 + i, { idea: plan.idea, ...board, solution: board.hiders.map((_, k) => `${k}`) }];
  });
  return Object.fromEntries(boards);
}
