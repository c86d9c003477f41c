/*
 * Searches for one winnable board for each entry of the level config. The level's position and
 * prefabId choose an idea, a trick and a wished difficulty. Random drafts are then solved, rated
 * by how often luck wins them, and sorted by their distance from that wish. The first one in that
 * order that has room and is won when its solution is played becomes the level, stored with its
 * solution and sometimes a guide. All rolls of a level come from one seeded Dice, so adding,
 * dropping or reordering a roll changes its later drafts.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import type { Solved } from '../../../kits/gameBundle';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import type { Block } from '../common/plugs/pieces';
import { type PlugShape, pitch, plugSizes } from '../common/plugs/sizes';
import { hasRoom, luckOf, type Placed, solve, taskOf } from './fitting';
import { powerLevel } from './level';
import { PowerSocketLevelConfigJson } from './PowerSocketLevelConfig.json';
import { type Appliance, applianceNames, type PowerLevel, standOf, starOf, type Trick, trickOf } from './things';

/**
 * Part of the seed of each level's dice, so another number gives other boards throughout.
 */
const seed = 137;

interface Idea {
  /**
   * The first level, counted from 1, that uses the idea; it stays in use until the next entry's
   * `from`.
   */
  from: number;
  idea: string;
  strips: number;
  items: number;
  /** Columns and rows of the strips; the first form and the first shape are in every board. */
  forms: string[];
  /**
   * Repeats act as weights: after the first plug, ['big', 'big', 'small'] draws a big one two
   * times in three.
   */
  shapes: PlugShape[];
  /**
   * Shapes of the strips' own plugs; without it they are all small.
   */
  stripShapes?: PlugShape[];
  /** How often luck may win, where there is so much room that hard boards are rare and all alike. */
  luck?: number;
}
/**
 * The draft compares with this very array, not with its contents, to decide whether a board must
 * be well mixed. A copy with the same four shapes would skip that check.
 */
const every: PlugShape[] = ['tall', 'wide', 'big', 'small'];
/**
 * Must stay sorted by `from`, because the last entry that is not above the level is taken: level
 * 30 gets the one from 26.
 */
const ideas: Idea[] = [
  { from: 1, idea: 'a strip needs power', strips: 1, items: 2, forms: ['21'], shapes: ['small'] },
  { from: 2, idea: 'big plugs keep apart', strips: 1, items: 3, forms: ['31', '41'], shapes: ['big', 'big', 'small'] },
  {
    from: 3,
    idea: 'wide plugs go to the end',
    strips: 1,
    items: 3,
    forms: ['41', '51'],
    shapes: ['wide', 'small', 'big'],
  },
  {
    from: 5,
    idea: 'strip into strip',
    strips: 2,
    items: 3,
    forms: ['31', '21', '41'],
    shapes: ['wide', 'small', 'big'],
  },
  {
    from: 7,
    idea: 'wide plugs like upright strips',
    strips: 2,
    items: 4,
    forms: ['13', '31', '41'],
    shapes: ['wide', 'small', 'big'],
  },
  {
    from: 9,
    idea: 'tall plugs like level strips',
    strips: 2,
    items: 4,
    forms: ['31', '13', '14', '12'],
    shapes: every,
  },
  { from: 11, idea: 'square blocks', strips: 2, items: 4, forms: ['22', '31', '13', '41'], shapes: every },
  {
    from: 26,
    idea: 'strips with bulky plugs',
    strips: 2,
    items: 5,
    forms: ['32', '14', '41', '13'],
    shapes: every,
    stripShapes: ['big', 'wide'],
  },
  {
    from: 40,
    idea: 'three strips',
    strips: 3,
    items: 5,
    forms: ['31', '13', '22', '12', '14', '21'],
    shapes: every,
    luck: 0.2,
  },
  {
    from: 54,
    idea: 'the order of the chain',
    strips: 3,
    items: 5,
    forms: ['13', '31', '22', '14', '41'],
    shapes: every,
    stripShapes: ['wide', 'big', 'small'],
  },
];

/**
 * A festival begins with these numbers, so its players meet the game and each of its tricks here: every board is as easy
 * as the level that it is `like`.
 */
const firstMeetings: Readonly<Record<number, Omit<Idea, 'from'> & { like: number }>> = {
  94043: { like: 2, idea: 'big plugs keep apart', strips: 1, items: 3, forms: ['41'], shapes: ['big', 'big', 'small'] },
  94044: {
    like: 3,
    idea: 'wide plugs go to the end',
    strips: 1,
    items: 3,
    forms: ['41', '51'],
    shapes: ['wide', 'small', 'big'],
  },
  94045: { like: 5, idea: 'one socket short', strips: 1, items: 4, forms: ['31', '13'], shapes: ['small', 'tall'] },
  94046: {
    like: 7,
    idea: 'strip into strip',
    strips: 2,
    items: 4,
    forms: ['31', '21', '41'],
    shapes: ['wide', 'small', 'big'],
  },
  94047: {
    like: 9,
    idea: 'wide plugs like upright strips',
    strips: 2,
    items: 4,
    forms: ['13', '31', '41'],
    shapes: ['wide', 'small', 'big'],
  },
};

/** Blue and green are kept for the things that tips name. */
const colours: ToneName[] = ['berry', 'sun', 'grape', 'orange', 'pink', 'teal', 'cocoa', 'grey'];
/**
 * Height of the wall socket, and height at which the appliances' plugs lie at first.
 */
const [topY, restY] = [420, -268];

/** Lays blocks on a lattice of 6 × 4 with a free line between them. */
function layOut(forms: string[], dice: Dice): Block[] | undefined {
  // A form is two digits, columns then rows. For '31' in lattice column 0 the middle is at (0 + 1
  // - 2.5) * pitch, which is 1.5 pitches left of the centre; rows count downwards from y 250.
  const blocks = forms.map(([c, r]): Block => {
    const [columns, rows] = [Number(c), Number(r)];
    const x = (dice.between(0, 6 - columns, 1) + (columns - 1) / 2 - 2.5) * pitch;
    return { at: [x, 250 - (dice.between(0, 4 - rows, 1) + (rows - 1) / 2) * pitch], columns, rows };
  });
  // Blocks clash when they overlap or merely border on each other on both axes. Two single sockets
  // one pitch apart give 2 <= 2 and clash; two pitches apart give 4 <= 2 and are fine.
  const touch = (a: Block, b: Block) =>
    2 * Math.abs(a.at[0] - b.at[0]) <= (a.columns + b.columns) * pitch &&
    2 * Math.abs(a.at[1] - b.at[1]) <= (a.rows + b.rows) * pitch;
  // The average of the middles must be near (0, 94), whatever the sizes of the blocks, so that a
  // board does not crowd into one corner.
  const mean = (axis: number) => blocks.reduce((sum, { at }) => sum + at[axis], 0) / blocks.length;
  if (Math.abs(mean(0)) > 70 || Math.abs(mean(1) - 94) > 55) return undefined;
  return blocks.some((a, i) => blocks.slice(0, i).some((b) => touch(a, b))) ? undefined : blocks;
}

/** The middles of plugs that share a stretch evenly. */
function spread(shapes: PlugShape[], left: number, right: number): number[] | undefined {
  // Half a gap goes to each end and a whole one between neighbours. Widths of 100 and 60 between 0
  // and 300 leave a gap of 70 and give the middles 85 and 235. The list must not be empty, as the
  // sum has no start value.
  const widths: number[] = shapes.map((shape) => plugSizes[shape][0]);
  const gap = (right - left - widths.reduce((a, b) => a + b)) / shapes.length;
  if (gap < 22) return undefined;
  return widths.map((w, i) => Math.round(left + gap * (i + 0.5) + widths.slice(0, i).reduce((a, b) => a + b, w / 2)));
}

/**
 * Rolls one random board, or gives undefined as soon as the blocks clash, a row of plugs is too
 * tight or the shapes are too alike. The caller simply tries again.
 */
function draft(idea: Idea, prefabId: number, trick: Trick, dice: Dice): PowerLevel | undefined {
  // The first entry of the list is certain, the others are drawn with repeats.
  const some = <T>(list: T[], count: number) =>
    Array.from({ length: count }, (_, i) => (i ? dice.pick(list) : list[0]));
  // Where a trick is to be needed, room must be short.
  const short = trick === 'swipe' || trick === 'rub' ? ['21', '12'] : [];
  const forms = idea.strips > 1 ? some([...idea.forms, ...short], idea.strips) : [dice.pick(idea.forms)];
  // The extra single socket is the pig's place. It comes last, so its index is idea.strips.
  const blocks = layOut(trick === 'rub' ? [...forms, '11'] : forms, dice);
  if (!blocks) return undefined;
  const side = dice.pick([-1, 1]);
  const columns = idea.strips > 1 && idea.from > 5 && dice.chance(0.3) ? 2 : 1;
  const stripShapes = some(idea.stripShapes ?? ['small' as const], idea.strips);
  const shapes = dice.mix(some(idea.shapes, idea.items));
  const [tops, rests] = [spread(stripShapes, -355, 270 - columns * pitch), spread(shapes, -355, 355)];
  // With all four shapes allowed, a board needs at least three different ones and at most three
  // tall plugs.
  const isMixed =
    idea.shapes !== every || (new Set(shapes).size > 2 && shapes.filter((one) => one === 'tall').length < 4);
  if (!tops || !rests || !isMixed) return undefined;
  // Eight colours are just enough for three strips and five appliances, each with its own. Beside
  // a green strip that must be turned, teal gives way to navy.
  const tones = dice.mix(colours.map((one) => (one === 'teal' && trick === 'turn' ? 'navy' : one)));
  const star = starOf(prefabId);
  const others = dice.mix((Object.keys(applianceNames) as Appliance[]).filter((what) => what !== star));
  const starAt = dice.between(0, idea.items - 2, 1);
  const turnedAt = trick === 'turn' ? dice.between(0, idea.strips - 1, 1) : -1;
  // The strips get the same order from left to right as their plugs, mirrored when the wall socket
  // is on the left. Since slice copies, the sort leaves the pig's block at its index.
  const strips = blocks.slice(0, idea.strips).sort((a, b) => side * (a.at[0] - b.at[0]));
  return {
    wall: { at: [side * (312 - (columns * pitch) / 2), topY], columns, rows: 1 },
    strips: strips.map((block, i) => ({
      ...block,
      plug: { at: [side * tops[i], topY - 20], shape: stripShapes[i], colour: i === turnedAt ? 'leaf' : tones[i] },
      turned: i === turnedAt || undefined,
    })),
    items: shapes.map((shape, i) => {
      // False becomes undefined here, so the field is absent once the board is written as JSON.
      const leaves = (trick === 'swipe' && i === starAt) || undefined;
      const colour = leaves ? 'sky' : tones[idea.strips + i];
      return { what: i === starAt ? star : others[i], at: [rests[i], restY], shape, colour, leaves };
    }),
    pig: blocks[idea.strips]?.at,
  };
}

/**
 * The moves that must come before any plugging, or none on a plain board. A draft holds at most
 * one trick, so the order of the checks does not matter.
 */
function trickMoves({ pig, strips, items }: PowerLevel): Move[] {
  if (pig) return [{ drag: [-40, 40].map((dx): Spot => [pig[0] + dx, pig[1]]), times: 9, for: 1 }];
  const turned = strips.find((strip) => strip.turned);
  if (turned) return [{ tap: turned.at, times: 2 }];
  const leaving = items.findIndex((item) => item.leaves);
  if (leaving < 0) return [];
  const [x, y] = standOf(leaving, items.length);
  return [{ drag: [0, 140].map((dx): Spot => [x + dx, y + 50]) }, { wait: 1.6 }];
}

/** In these levels the hand shows a new gesture. */
const guided = [94001, 94008, 94021, 94043, 94044, 94045, 94047];

/** The trick's gesture, or how a strip gets power; a single place is tapped twice. */
function guideOf({ wall, strips, pig }: PowerLevel, trick?: Move): Spot[] {
  // Without a trick the hand leads the first strip's plug to the wall.
  if (!trick) return [strips[0].plug.at, wall.at];
  const { tap, drag } = trick as { tap?: Spot; drag: Spot[] };
  if (tap) return [tap];
  return pig ? Array<Spot[]>(6).fill(drag).flat() : drag;
}

/** Each plug goes along the lanes between the socket points, which would catch it. */
function plugMoves({ strips, items }: PowerLevel, placed: Placed[]): Move[] {
  // Strips come first and appliances after them, the numbering that `plug` in a placement follows.
  const starts = [...strips.map(({ plug }) => plug.at), ...items.map(({ at }) => at)];
  return placed.map(({ plug, at: [x, y] }) => {
    // The lane lies half a pitch from the socket towards the middle of the room. Strips' plugs
    // enter it from above, appliances' plugs from below, and only the last stretch goes sideways
    // into the socket.
    const lane = x - (Math.sign(x) * pitch) / 2;
    const entry = plug < strips.length ? 335 : -150;
    return { drag: [starts[plug], [lane, entry], [lane, y], [x, y]], for: 0.3 };
  });
}

function makeLevel(level: number, prefabId: number): PowerLevel & Solved {
  const dice = new Dice(seeded(seedOf(seed, 'board', level)));
  const trick = trickOf(prefabId);
  const meeting = firstMeetings[prefabId];
  const rank = meeting?.like ?? level;
  // A first meeting counts as the first level of its idea, so it also gets the doubled wish below.
  const base: Idea = meeting ? { ...meeting, from: rank } : ideas.findLast(({ from }) => from <= level)!;
  // What leaves is one too many, and the pig takes a strip's place.
  const idea = {
    ...base,
    items: Math.min(5, base.items + Number(trick === 'swipe')),
    strips: trick === 'rub' ? Math.min(2, base.strips) : base.strips,
  };
  // Each such level has another strip for certain.
  if (idea.luck) idea.forms = idea.forms.map((_, i, all) => all[(i + level) % all.length]);
  // The wished share of lucky wins falls by 5.5% a level and is doubled where an idea is new:
  // about 0.48 at level 11, but 0.23 at level 12.
  const wish = idea.luck ?? (rank === idea.from ? 2 : 1) * 0.45 * 0.945 ** rank;
  const found: { board: PowerLevel; placed: Placed[]; off: number }[] = [];
  // Past rank 36 the search goes on beyond 30 boards, up to 400, until one turns up that has room
  // and that luck wins less than a quarter of the time.
  let isTooEasy = rank > 36;
  for (let tries = 0; (found.length < 30 || (isTooEasy && found.length < 400)) && tries < 150000; tries++) {
    const board = draft(idea, prefabId, trick, dice);
    const placed = board && solve(taskOf(board, true));
    if (!board || !placed) continue;
    // Each plug that stays must be needed; only after 90000 tries is a board with a spare one
    // accepted. A board with a trick is dropped if it can also be solved without it.
    const isAllUsed = placed.length === idea.strips + idea.items - Number(trick === 'swipe');
    if ((!isAllUsed && tries < 90000) || (trick !== 'plain' && solve(taskOf(board, false)))) continue;
    const luck = luckOf(taskOf(board, true), dice);
    // The logarithm compares ratios: for a wish of 0.2, a luck of 0.395 and one of 0.095 are
    // equally far off. The 0.005 keeps a luck of 0 from becoming infinite.
    found.push({ board, placed, off: Math.abs(Math.log((luck + 0.005) / wish)) });
    if (luck < 0.25 && hasRoom(placed)) isTooEasy = false;
  }
  // From the closest to the wish outwards, until a board is really won in play.
  for (const { board, placed } of found.sort((a, b) => a.off - b.off)) {
    if (!hasRoom(placed)) continue;
    const first = trickMoves(board);
    const solution = [...first, ...plugMoves(board, placed)];
    const build = () => powerLevel(board, prefabId);
    const trial = { kind: GameTypeDef.PowerSocket, folder: 'powerSocket', level: build, solution, seconds: 1 };
    if (!tryLevel(trial).win || !isSteady(trial)) continue;
    const guide = guided.includes(prefabId) ? guideOf(board, first[0]) : undefined;
    return { ...board, guide, idea: trick === 'plain' ? idea.idea : `${idea.idea}, ${trick}`, solution };
  }
  // Stops the whole run, so no level is left out silently.
  throw new Error(`Level ${level}: none of ${found.length} boards was won.`);
}

/**
 * The level number is the place in the config. Moving or inserting an entry therefore gives new
 * dice and another difficulty to all that shift.
 */
export const make = () =>
  Object.fromEntries(PowerSocketLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i + 1, prefabId)]));
