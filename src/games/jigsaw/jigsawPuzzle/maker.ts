/*
 * Makes the data of all levels, keyed by prefabId, by trial. make walks the level list and the
 * unrolled chapters of the plan side by side, works out how many pieces and twists each level
 * gets, and has firstOf try drafts until one passes. outlinePuzzle and cellsPuzzle return
 * undefined for a draft that breaks a rule. Dice and cuts are seeded from the level's index, so a
 * run can be repeated and a level's draws do not hang on those of its neighbours.
 */
import { type Point, seeded, seedOf } from '../../../engine';
import { area, pointInPolygon } from '../../../engine/geometry';
import { intersect } from '../../../engine/geometry/clipping';
import { Dice } from '../../../kits/makers/Dice';
import { cellPuzzle, changeOf, firstOf, solutionOf, type Twist } from '../common/makers/changes';
import { hasOneFilling } from '../common/makers/fillings';
import type { Joint } from '../common/pieces/board';
import { pitch } from '../common/pieces/cellBoard';
import { type Change, posed, wrongPoses } from '../common/pieces/JigsawPuzzleDef';
import { boundsOf, flatOf, plus, pointsOf, seenFrom } from '../common/table/layout';
import { type Cut, cutUp } from './cuts';
import { JigsawPuzzleLevelConfigJson } from './JigsawPuzzleLevelConfig.json';
import { chapters } from './plan';
import { silhouetteOf } from './silhouette';
import { type ThingName, thingSize, things } from './things';

const centred = (part: Point[]) => seenFrom(boundsOf(part), part);
/**
 * Goes through the flat form and back, so that the cuts are tried on the points as the level
 * stores them.
 */
const outlineOf = (thing: ThingName) => pointsOf(flatOf(silhouetteOf(things[thing][0], thingSize)));

function looksAlike(a: Point[], b: Point[]): boolean {
  // Shared area over joined area, after both are moved to a common origin. A 100 × 100 square and
  // a 100 × 90 piece give 9000 / 10000 = 0.9 and are alike; with 100 × 80 it is 0.8 and they are
  // not.
  const common = intersect([centred(a)], [centred(b)]).reduce((sum, ring) => sum + area(ring), 0);
  return common / (area(a) + area(b) - common) > 0.86;
}

/** Two pieces side by side, or one above the other: never as they belong, which would look right and be refused. */
function jointOf(shapes: Point[][], first: number, second: number): Joint {
  const [a, b] = [boundsOf(shapes[first]), boundsOf(shapes[second])];
  const isRow = a.width + b.width < 1.4 * (a.height + b.height);
  // The second piece goes to the side of the first where it does not belong. Equal places have
  // sign 0, which would leave the two on top of each other, so 1 stands in.
  const shiftBy = (by: number) =>
    isRow ? { x: by * Math.sign(a.x - b.x || 1), y: 0 } : { x: 0, y: by * Math.sign(a.y - b.y || 1) };
  const meets = (by: number) =>
    intersect([centred(shapes[first])], [centred(shapes[second]).map((point) => plus(point, shiftBy(by)))]).length;
  let by = 600;
  // Closes in from 600 by steps of 6 until the shapes overlap, or stops at 108, the first step
  // that is not above 110.
  while (by > 110 && !meets(by)) by -= 6;
  const { x, y } = shiftBy(by);
  return [first, second, x, y];
}

function outlinePuzzle(
  dice: Dice,
  outline: Point[],
  cut: Cut,
  twists: readonly Twist[],
  strays: Point[][],
  slack: number,
) {
  const shapes = cutUp(outline, cut);
  const isWhole = Math.abs(shapes.reduce((sum, shape) => sum + area(shape), 0) - area(outline)) < 150;
  // Slack goes up by 1 with every 50 attempts: the number of shapes may then be further off, and
  // the least side falls from 88 to 80 and on.
  if (!isWhole || Math.abs(shapes.length - cut.count) > slack) return undefined;
  if (shapes.map(boundsOf).some(({ width, height }) => Math.min(width, height) < 88 - 8 * slack)) return undefined;
  // Shapes are compared with the shapes before them and strays with all shapes, but strays not
  // with one another.
  if ([...shapes, ...strays].some((shape, i) => shapes.slice(0, i).some((other) => looksAlike(shape, other))))
    return undefined;
  const changes: (Change | undefined)[] = [];
  const joints: Joint[] = [];
  let free = dice.mix([...shapes.keys()]);
  for (const twist of twists) {
    if (twist === 'split') {
      if (free.length < 2) return undefined;
      // Joins the two smallest free pieces. The sort works on a copy, so that free keeps its mixed
      // order for the next twists.
      const [first, second] = [...free].sort((a, b) => area(shapes[a]) - area(shapes[b]));
      joints.push(jointOf(shapes, first, second));
      free = free.filter((i) => i !== first && i !== second);
      continue;
    }
    const change = changeOf(dice, twist);
    // In no wrong pose may it seem to fit anywhere.
    const chosen = free.find((i) =>
      wrongPoses(change).every((pose) => shapes.every((shape) => !looksAlike(posed(shapes[i], pose), shape))),
    );
    if (chosen === undefined) return undefined;
    // A changed piece leaves the free ones, so no piece gets two twists.
    changes[chosen] = change;
    free = free.filter((i) => i !== chosen);
  }
  // The spread keeps only the indexes that were set: a change on piece 3 alone gives an object
  // with the single key 3.
  return {
    cut,
    changes: changes.length ? { ...changes } : undefined,
    joints: joints.length ? joints : undefined,
    solution: solutionOf(shapes.map(boundsOf), changes, joints),
  };
}

/** The cells of a map of 7 × 7 on which there is something of the thing. */
function cellsUnder(outline: Point[]): Point[] {
  const grid = (side: number, step: number) =>
    Array.from({ length: side * side }, (_, i) => ({
      x: ((i % side) - (side - 1) / 2) * step,
      y: ((side - 1) / 2 - Math.floor(i / side)) * step,
    }));
  // Of 25 probes spread evenly over a cell at least 5 must lie in the outline, so a cell that is
  // barely touched is left out.
  return grid(7, pitch).filter(
    (cell) => grid(5, pitch / 5).filter((probe) => pointInPolygon(plus(cell, probe), outline)).length > 4,
  );
}

/** Another filling would win with a scrambled picture. Maps that hardly have a single one get fewer pieces. */
function cellsPuzzle(dice: Dice, map: Point[], count: number, twists: readonly Twist[], attempt: number) {
  // A split takes up two pieces and another twist one, so 90, split, 90 and 180 need 5. The count
  // never falls below that, however many attempts fail.
  const changing = twists.length + twists.filter((twist) => twist === 'split').length;
  const fewer = Math.min(3, Math.floor(attempt / 100));
  const puzzle = cellPuzzle(dice, map, Math.max(changing, count - fewer), twists);
  return puzzle && hasOneFilling(puzzle) ? puzzle : undefined;
}

export function make() {
  // Level i shows the thing at index i, so a new order of things changes the levels.
  const names = Object.keys(things) as ThingName[];
  const plans = chapters.flatMap((chapter) =>
    Array.from({ length: chapter.levels }, (_, step) => ({ ...chapter, step })),
  );
  const levels = JigsawPuzzleLevelConfigJson.map(({ prefabId }, i) => {
    const {
      idea,
      levels: length,
      step,
      pieces,
      help,
      rules = 'outlines',
      cuts = [],
      twists: all = [],
      strays: strayCount = 0,
      guide,
    } = plans[i];
    const dice = new Dice(seeded(seedOf('jigsawPuzzle', i)));
    const share = step / Math.max(1, length - 1);
    // From 5 to 7 over four levels this gives 5, 6, 6 and 7.
    const count = Math.round(pieces[0] + share * (pieces[1] - pieces[0]));
    // Late chapters bring nothing that needs teaching.
    const fewest = i < 90 ? 1 : all.length / 2;
    const twists = all.slice(0, Math.round(fewest + share * (all.length - fewest)));
    const thing = names[i];
    const outline = outlineOf(thing);
    const [pattern, edge] = cuts[step % cuts.length] ?? [];
    const strays = Array.from({ length: strayCount }, (_, n) => {
      // The first stray comes from the thing of 7 levels before, the second from that of 19
      // before. It is cut like the level's own thing, and the part in the middle by size is taken.
      const other = names[i - 7 - 12 * n];
      const parts = cutUp(outlineOf(other), { pattern, edge, count, seed: i }).sort((a, b) => area(a) - area(b));
      return { thing: other, outline: flatOf(parts[parts.length >> 1]) };
    });
    const draft = (attempt: number) =>
      rules === 'outlines'
        ? outlinePuzzle(
            dice,
            outline,
            { pattern, edge, count, seed: 300 * i + attempt },
            twists,
            strays.map((stray) => pointsOf(stray.outline)),
            Math.floor(attempt / 50),
          )
        : cellsPuzzle(dice, cellsUnder(outline), count, twists, attempt);
    const { solution, ...puzzle } = firstOf<{ solution: string[] }>(thing, draft, rules === 'outlines' ? 300 : 800);
    // 9 pieces of cells with 6 twists get 108 + 30 = 138, rounded up to 140 seconds. The planned
    // count is used, even if the draft ended with another.
    const seconds = Math.max(60, 10 * Math.ceil(((rules === 'outlines' ? 7 : 12) * count + 5 * twists.length) / 10));
    const extras = { strays: strayCount ? strays : undefined, guide: (guide && step === 0) || undefined };
    return [prefabId, { idea, thing, rules, help, seconds, ...puzzle, ...extras, solution, outline: flatOf(outline) }];
  });
  return Object.fromEntries(levels);
}
