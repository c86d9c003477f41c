/*
 * Makes the boards from hand-written plans. A plan fixes the ware, the words, the quote and the
 * flaws; the dice decide merely where things lie, from a fixed seed, so a rerun gives the same
 * boards. The floor is the quote less the price of each flaw, so a win takes finding them all.
 * Each board also carries a solution that does this.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { passOver } from '../common/lens/LensDef';
import { firstOf, spread } from '../common/lens/spread';
import { BargainMasterLevelConfigJson } from './BargainMasterLevelConfig.json';
import type { FlawData } from './level';
import { type FlawName, lensStart, onWare, type PartName, type WareName } from './wares';

const seed = 73;

/** Where flaws may lie, on the ware's 32 × 32: a middle and half its sides; `round` takes the corners off. */
type Body = readonly [x: number, y: number, rx: number, ry: number, round?: boolean];

type Plan = readonly [
  ware: WareName,
  body: Body,
  opening: string,
  quote: string,
  /** Name and price; "!" is tiny, each "#" a patch, each ">" a flight. */
  flaws: string,
  idea: string,
  parts?: readonly [PartName, number],
];

const plans: readonly Plan[] = [
  ['melon', [16, 18, 8.5, 8.5, true], '刚摘的西瓜，不甜不要钱！', '60元', 'bug10 microbe10 hole15', 'flaws'],
  [
    'apple',
    [16, 18, 10.5, 8.5, true],
    '苹果大王，全城就这一个！',
    '90元',
    'worm20>> microbe10 hole15 bug15',
    'it flees',
  ],
  ['cake', [16, 19.5, 10.5, 8], '今早现做的蛋糕，新鲜着呢！', '280元', 'microbe40 fly50! cockroach60> rock30', 'tiny'],
  [
    'teddy',
    [16, 17, 6, 11, true],
    '全新的小熊，里面全是好棉花！',
    '200元',
    'socks40## pushpin50! hole20 bug30',
    'patches',
  ],
  [
    'radio',
    [16, 18.5, 11, 6],
    '里面的好零件，可别给我碰坏了！',
    '500元',
    'spiderWeb50 droplet80 cockroach60! fire100',
    'a sound part',
    ['battery', 1],
  ],
  [
    'fish',
    [14.5, 18.5, 9, 9, true],
    '刚捞上来的，一点没掺假！',
    '160元',
    'rock30## droplet20 worm25> pushpin15! microbe20',
    'mixed',
    ['redHeart', 1],
  ],
  [
    'clock',
    [16, 16, 8.5, 11, true],
    '祖传的座钟，一秒都不差！',
    '3000元',
    'crack500### spiderWeb200 fly300! adhesiveBandage400 lowBattery300!',
    'two sound parts',
    ['gear', 2],
  ],
  [
    'ship',
    [17, 21.5, 11, 5],
    '这条船风里来浪里去，从不漏水！',
    '900万',
    'droplet120 hole200## mouse80> crack150! fire100',
    'mixed',
    ['anchor', 1],
  ],
  [
    'house',
    [16, 18.5, 9, 7.5],
    '精装好房，拎包就能住！',
    '300万',
    'crack50## droplet30! mouse20> mushroom15! spiderWeb10 cockroach25',
    'mixed',
    ['lightBulb', 1],
  ],
  [
    'bus',
    [16, 17.5, 11.5, 7],
    '九成新的客车，一点毛病没有！',
    '80万',
    'fire12### droplet6! mouse5>> crack9! adhesiveBandage8## pushpin4!',
    'all at once',
    ['gear', 2],
  ],
];

/**
 * Turns one plan into a level, first finding enough places and then dealing them out to flaws,
 * flights and sound parts.
 */
function board([ware, [cx, cy, rx, ry, round], opening, quoted, list, idea, sound]: Plan, level: number, dice: Dice) {
  const words = list.split(' ');
  const count = (word: string, sign: string) => word.split(sign).length - 1;
  // One place for each flaw, flight and sound part: the apple has four flaws and two flights, so
  // it needs 6.
  const needed = words.length + count(list, '>') + (sound?.[1] ?? 0);
  const places = firstOf(ware, () => {
    // Random points in a square from -1 to 1. For a round body those outside the unit circle are
    // dropped, and scaling by rx and ry then turns the circle into the ware's ellipse.
    const shares = Array.from({ length: 300 }, () => [2 * dice.random() - 1, 2 * dice.random() - 1]);
    const inside = shares
      .filter(([x, y]) => !round || x * x + y * y <= 1)
      .map(([x, y]) => onWare(cx + x * rx, cy + y * ry));
    const found = spread(inside, needed, [{ x: lensStart[0], y: lensStart[1] }]);
    // Too few places count as a failed attempt, so the code below can rely on the exact number.
    return found.length === needed ? found : undefined;
  });
  const flaws = words.map((word): FlawData => {
    const [, name, price] = /^([a-zA-Z]+)(\d+)/.exec(word)!;
    // Takes this flaw's places off the front of the shared list: "worm20>>" takes three, one to
    // lie in and two to flee to. What remains after the last flaw is just enough for the sound
    // parts.
    const [place, ...flees] = places.splice(0, 1 + count(word, '>'));
    return {
      name: name as FlawName,
      price: Number(price),
      ...place,
      tiny: word.includes('!') || undefined,
      patches: count(word, '#') || undefined,
      flees: flees.length ? flees : undefined,
    };
  });
  // Parsing stops at the unit, so the text gives both the number and, as its last character, the
  // unit.
  const quote = Number.parseInt(quoted, 10);
  // The melon's floor is 60 - 10 - 10 - 15 = 25. In the solution a flaw takes one pass, plus one
  // for each patch and each flight, so "crack50##" takes three.
  return {
    idea,
    ware,
    opening,
    unit: quoted.at(-1),
    quote,
    floor: flaws.reduce((left, { price }) => left - price, quote),
    flaws,
    parts: sound && { name: sound[0], places },
    guide: level === 0 || undefined,
    solution: [
      ...flaws.flatMap(({ tiny, patches = 0, flees = [] }, i) =>
        Array(1 + patches + flees.length).fill(passOver(i, tiny)),
      ),
      'done',
    ],
  };
}

export function make(): Record<string, unknown> {
  // Each board has dice seeded by its own position, so changing one plan does not move the flaws
  // of the others. There must be a plan for each record.
  return Object.fromEntries(
    BargainMasterLevelConfigJson.map(({ prefabId }, i) => [
      prefabId,
      board(plans[i], i, new Dice(seeded(seedOf(seed, 'board', i)))),
    ]),
  );
}
