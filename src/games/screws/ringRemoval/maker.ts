/*
 * Turns the sketches in the table into finished ring levels. Ring positions come first, then the
 * arms of closed rings, clasps for three or four, clasps for two, and inner rings last. The start
 * angles of the gaps follow, because they must keep clear of the grips placed before. The list of
 * holders, filled along the way, also yields the solution.
 */
import { seeded } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { type Grip, type Holder, type Ring, type RingLevel, turnBetween } from './things';

const radius = 92;
const pitch = 244;
/** Two arms on one ring stand so many degrees to either side. */
const twinSpread = 20;

/**
 * Rows of rings, each row centred: o an open ring, @ one with a small ring inside, X a closed one, . none.
 * Marks: a animals, t clasps for three or four rings, w twin arms, n narrow gaps, f all neighbours are joined.
 */
const boards: [idea: string, rows: string, marks?: string][] = [
  ['gap to the grip', 'o X', 'a'],
  ['a clasp', 'o o o', 'a'],
  ['a ring with many arms', 'oo X oo', 'a'],
  ['a circle of clasps', 'oo oo', 'f'],
  ['arms and clasps', 'o oX oo', 'a'],
  ['a clasp for three', 'o oo o', 'ta'],
  ['a clasp for three', 'oo ooo oo X', 't'],
  ['a clasp for four', 'oo oo Xo', 'ta'],
  ['two closed rings', '.o. oXo oXo', 'a'],
  ['a ring in a ring', '@ o@ o'],
  ['a ring in a ring', 'o@ Xo @o'],
  ['a circle of clasps', 'ooo o.o oXo', 'a'],
  ['a clasp for three', 'o oo oXo oo', 'ta'],
  ['a ring in a ring', 'o.o @X@ ooo', 't'],
  ['twin arms', 'o Xo o', 'wa'],
  ['twin arms', 'oo oXo oo X', 'wa'],
  ['a clasp for four', 'ooo ooo .X. ooo', 't'],
  ['two closed rings', 'oXo oo oXo oo', 'a'],
  ['twins and inner rings', '@.@ oXo o@o', 'w'],
  ['narrow gaps', 'o oo oXo oo o', 'na'],
  ['narrow gaps', 'o.o oXo ooo o.o', 'nt'],
  ['twin arms', 'oXo o.o ooo oXo', 'wa'],
  ['a ring in a ring', '@o oXo @@ ooo', 't'],
  ['a clasp for four', 'ooo oXo ooo ooo', 'tna'],
  ['twins and inner rings', 'o X@ ooo @X o', 'wt'],
  ['a net', 'ooo oo oXo oo', 'fa'],
  ['a net', 'o@o oXo @o@ .X.', 'fn'],
  ['twin arms', 'oo XoX oo oXo oo', 'wna'],
  ['inner rings in a net', '@o@ oXo oXo @o@', 'fn'],
  ['a net', 'ooo Xo ooo oX ooo', 'fta'],
  ['twins and inner rings', '@o oXo @@ oXo o@', 'wtn'],
  ['a net', 'ooo oX ooo Xo ooo oo', 'fna'],
  ['inner rings in a net', '@o@ oXo ooo oXo @o@', 'ftn'],
  ['a net', 'oo oXo oo XoX oo ooo', 'fwna'],
  ['all at once', '@o@ Xo o@o oX @o@ oo', 'fwtn'],
];

function placeRings(rows: string[], gap: number): (Ring & { sign: string })[] {
  let y = 0;
  const rings = rows.flatMap((row, r) => {
    // Rows whose lengths differ by an odd number stand half a pitch aside; 211 down and 122 across
    // is again about 244, so slanting neighbours count as neighbours too.
    if (r) y -= (row.length - rows[r - 1].length) % 2 ? 211 : pitch;
    return [...row].map((sign, i) => ({
      sign,
      x: (i - (row.length - 1) / 2) * pitch,
      y,
      radius,
      gap: sign === 'X' ? 0 : gap,
      angle: 0,
    }));
  });
  // y now holds the last row's height, so taking off half of it centres the board: two rows at 0
  // and −244 move to 122 and −122.
  return rings.filter(({ sign }) => sign !== '.').map((ring) => ({ ...ring, y: ring.y - y / 2 }));
}

function board(rows: string, marks: string, dice: Dice): RingLevel {
  const rings = placeRings(rows.split(' '), marks.includes('n') ? 38 : 54);
  // Listed before inner rings are added, so loops over it see the sketched rings alone, although
  // an inner ring copies the sign @.
  const all = [...rings.keys()];
  const apart = (a: number, b: number) => Math.hypot(rings[a].x - rings[b].x, rings[a].y - rings[b].y);
  const grip = (i: number, { x, y }: { x: number; y: number }): Grip => [
    i,
    Math.round(angleOf({ x: x - rings[i].x, y: y - rings[i].y })),
  ];
  const pairs = all.flatMap((a) => all.filter((b) => b > a && apart(a, b) < pitch + 5).map((b) => [a, b]));
  const holders: Holder[] = [];
  // Rings with the same number hang together, directly or through others; join gives the touched
  // groups one common number.
  const party = [...all];
  const join = (members: number[]) => {
    const joined = members.map((i) => party[i]);
    for (const i of all) if (joined.includes(party[i])) party[i] = joined[0];
  };
  const open = all.filter((i) => rings[i].gap);

  for (const owner of all.filter((i) => !rings[i].gap)) {
    const held = open.filter((i) => apart(owner, i) < pitch + 5);
    const grips = held.flatMap((i, n): Grip[] => {
      const [, angle] = grip(i, rings[owner]);
      if (!marks.includes('w') || n % 2 || rings[i].sign === '@' || pairs.filter((pair) => pair.includes(i)).length > 3)
        return [[i, angle]];
      // The gap becomes 84 degrees, so half of it, 42, covers an arm 20 degrees aside with 22 to
      // spare.
      rings[i].gap = 2 * twinSpread + 44;
      return [-twinSpread, twinSpread].map((aside) => [i, angle + aside]);
    });
    holders.push({ owner, grips });
    join([owner, ...held]);
  }
  // Clasps in the hollows between three or four rings.
  const shared: number[][] = [];
  if (marks.includes('t'))
    for (const [a, b] of dice.mix(pairs))
      for (const side of [-1, 1])
        for (const depth of [0.289, 0.5]) {
          // The hollow lies beside the middle of the pair: 0.289 of the pitch away is the centre
          // of three rings in a triangle, 0.5 that of four in a square.
          const [p, q] = [rings[a], rings[b]];
          const hollow = {
            x: (p.x + q.x) / 2 + side * depth * (p.y - q.y),
            y: (p.y + q.y) / 2 + side * depth * (q.x - p.x),
          };
          const reach = pitch * Math.hypot(0.5, depth);
          const members = open.filter(
            (i) => Math.abs(Math.hypot(rings[i].x - hollow.x, rings[i].y - hollow.y) - reach) < 4,
          );
          // Sharing two rings with an earlier clasp rules a hollow out, which also drops one that
          // is found again from another of its pairs.
          if (members.length < 3 || shared.some((other) => other.filter((i) => members.includes(i)).length > 1))
            continue;
          shared.push(members);
          holders.push({ grips: members.map((i) => grip(i, hollow)) });
          join(members);
        }
  for (const [a, b] of dice.mix(pairs)) {
    if (!rings[a].gap || !rings[b].gap || shared.some((members) => members.includes(a) && members.includes(b)))
      continue;
    // Neighbours that do not hang together yet are clasped whatever the dice say; a further clasp
    // within a group is left to chance unless the board is marked f.
    if (party[a] === party[b] && !marks.includes('f') && dice.chance(0.5)) continue;
    holders.push({ grips: [grip(a, rings[b]), grip(b, rings[a])] });
    join([a, b]);
  }

  const gripsOn = (i: number) =>
    holders.flatMap(({ grips }) => grips.filter(([ring]) => ring === i).map(([, at]) => at));
  /** One of the directions that keep clear of a ring's grips, or the clearest. */
  const clearAngle = (i: number, by: number) => {
    // Capped at by, so directions that are clear enough tie; the stable sort keeps those in their
    // mixed order, and chance picks among them.
    const room = (angle: number) => Math.min(by, ...gripsOn(i).map((at) => Math.abs(turnBetween(at, angle))));
    return dice.mix(Array.from({ length: 72 }, (_, k) => 5 * k)).sort((a, b) => room(b) - room(a))[0];
  };
  for (const i of all.filter((one) => rings[one].sign === '@')) {
    const angle = clearAngle(i, 50);
    const inner = rings.push({ ...rings[i], radius: 42, gap: 76 }) - 1;
    holders.push({ grips: [i, inner].map((ring) => [ring, angle]) });
  }
  for (const [i, ring] of rings.entries()) {
    if (!ring.gap) continue;
    ring.angle = clearAngle(i, ring.gap / 2 + 35);
    // A ring that is gripped all round only has room for a narrow gap.
    if (ring.gap === 54 && gripsOn(i).length > 4) ring.gap = 38;
    // Checked after the narrowing: a grip must be at least half the gap plus 4 degrees away, 31
    // for a gap of 54 and 23 for 38, or it would lie open from the start.
    if (gripsOn(i).some((at) => Math.abs(turnBetween(at, ring.angle)) < ring.gap / 2 + 4))
      throw new Error(`Ring ${i} of "${rows}" has no room for its gap.`);
  }

  // Opening a holder never closes another, so any order wins; twin arms are let go by one turn. The tip's picture counts
  // on the order of the holders, though.
  const solution = holders.flatMap(({ grips }) =>
    [...new Set(grips.map(([ring]) => ring))].map((ring) => {
      // Twin arms at 70 and 110 are answered by their middle, 90, where the wide gap covers both;
      // a single grip gives its own angle.
      const angles = grips.filter(([i]) => i === ring).map(([, at]) => at);
      return `${ring}:${(angles[0] + angles.at(-1)!) / 2}`;
    }),
  );
  return { rings: rings.map(({ sign: _, ...ring }) => ring), holders, hasAnimals: marks.includes('a'), solution };
}

/**
 * The place in the table gives both the number and the seed, so a board inserted in the middle
 * changes the ones after it.
 */
export const make = () =>
  Object.fromEntries(
    boards.map(([idea, rows, marks = ''], i) => [
      68001 + i,
      { idea, ...board(rows, marks, new Dice(seeded(i + 1))), ...(i < 2 && { guided: true }) },
    ]),
  );
