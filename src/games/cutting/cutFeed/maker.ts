/*
 * Works out the data of the levels, one plan for each record. Walkers get places drawn from a
 * seed, then safeCut plays the level several times with other luck, and the poorest of these runs
 * limits how much the box may ask for. A level that yields too little is refused with an error.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { distanceToSegment, pointInPolygon } from '../../../engine/geometry';
import { seeded, seedOf } from '../../../engine/random';
import type { Solved } from '../../../kits/gameBundle';
import { tryLevel } from '../../../kits/makers/trial';
import { type FoodName, outlineOf, type Served } from '../common/kitchen/foods';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { CutFeedLevelConfigJson } from './CutFeedLevelConfig.json';
import { type FeedLevel, feedLevel, type Insect } from './level';
import { safeCut } from './player';
import { groundY } from './things';

/** What has to be seen, the food, and who walks on it: so few, or so slow, that one sees them gather. */
const plans: readonly (readonly [idea: string, food: FoodName, walkers: string])[] = [
  ['oneSlow', 'cheeseBlock', 'snail'],
  ['waitUntilTogether', 'melon', 'caterpillar caterpillar'],
  ['slowAndQuick', 'pizza', 'snail ant'],
  ['corners', 'cheese', 'ladybird ladybird'],
  ['threeSlow', 'heartCake', 'snail snail snail'],
  ['arms', 'waffleCross', 'ladybird caterpillar'],
  ['waitUntilTogether', 'orange', 'beetle beetle'],
  ['narrowWay', 'cheeseMoon', 'ladybird ladybird'],
  ['quickOnes', 'kiwi', 'bee snail'],
  ['arms', 'star', 'ladybird beetle'],
  ['threeSlow', 'mooncake', 'caterpillar caterpillar caterpillar'],
  ['corners', 'chocolateSteps', 'ladybird ladybird'],
  ['slowAndQuick', 'ham', 'snail snail bee'],
  ['crowd', 'cake', 'snail caterpillar snail caterpillar'],
  ['narrowWay', 'chocolateAngle', 'ladybird ant'],
  ['quickOnes', 'flower', 'bee ant'],
  ['arms', 'fir', 'caterpillar ladybird caterpillar'],
  ['crowd', 'waffle', 'ladybird caterpillar ladybird snail'],
  ['narrowWay', 'sausage', 'ladybird beetle'],
  ['slowAndQuick', 'house', 'snail caterpillar bee'],
  ['quickOnes', 'sunBiscuit', 'ant beetle'],
  ['arms', 'gingerMan', 'ladybird beetle ladybird'],
  ['crowd', 'pizza', 'caterpillar ladybird caterpillar ladybird'],
  ['quickOnes', 'melon', 'bee ant'],
  ['crowd', 'cheeseBlock', 'snail caterpillar ladybird ladybird'],
];
const shows = ['feast', 'cheer', 'leave'] as const;
/** How often the calm player looks at the board, some half a minute; what it has got by then even in the worst run can be asked for. */
const looks = 110;
const runs = 6;

function makeLevel(index: number): FeedLevel & Solved {
  const [idea, food, kinds] = plans[index];
  // The seed hangs on the index alone, so a level comes out the same each time; one draw more or
  // less would move the walkers placed after it.
  const random = seeded(seedOf('cutFeed', index));
  const ground: Served = { food, radius: 300, at: [0, groundY] };
  const outline = outlineOf(ground);
  // The first level has its snail set by hand, left of the guide's line at 110. slice then skips
  // the kinds already placed, here the only one.
  const walkers: [Insect, number, number][] = index ? [] : [['snail', -150, 0]];
  for (const kind of kinds.split(' ').slice(walkers.length) as Insect[]) {
    const spots = Array.from({ length: 200 }, () => ({
      x: Math.round(600 * random() - 300),
      y: Math.round(600 * random() - 300),
    }));
    // A walker's body has a radius of 25, so 44 leaves it some room at each edge. at(-1) is the
    // last corner, which pairs with the first and closes the outline.
    const free = spots.filter(
      (spot) =>
        pointInPolygon(spot, outline) && outline.every((a, i) => distanceToSegment(spot, a, outline.at(i - 1)!) > 44),
    );
    // Far from each other, so that the first cut can't be the last.
    const room = ({ x, y }: (typeof spots)[0]) => Math.min(...walkers.map(([, wx, wy]) => Math.hypot(x - wx, y - wy)));
    // For the first walker Math.min of nothing is Infinity, all spots tie and the first free one
    // stays. Without a free spot reduce throws.
    const { x, y } = free.reduce((best, spot) => (room(spot) > room(best) ? spot : best));
    walkers.push([kind, x, y]);
  }
  const guide = [
    [110, groundY + 310],
    [110, groundY - 310],
  ] as const;
  const level = { ground, walkers, show: shows[index % shows.length], ...(!index && { guide }) };
  const reached = (seed: number) => {
    let most = 0;
    tryLevel({
      kind: GameTypeDef.CutFeed,
      folder: 'cutFeed',
      // The 100 stands in for the real need, still unknown here, so that a win at a lower number
      // doesn't end the run early.
      level: () => feedLevel({ ...level, need: 100, show: 'cheer' }, 1),
      solution: Array(looks).fill('cut'),
      words: safeCut,
      seconds: 2,
      seed,
      watch: () => {
        most = CutFeedGameLogic.inst.currDropNode.length;
      },
    });
    return most;
  };
  const worst = Math.min(...Array.from({ length: runs }, (_, i) => reached(i + 1)));
  // Index 20 would like 70 + 13 = 83; if the worst run got 80 bits, it has to do with 78, two
  // fewer than that run.
  const need = Math.min(Math.round(70 + 0.65 * index), worst - 2);
  if (need < 50) throw new Error(`Luck decides in level ${index + 1}.`);
  return { idea, ...level, need, solution: [{ bot: 15 }] };
}

/**
 * Records and plans are matched by position alone, so a new record needs a plan at the same place.
 */
export const make = () => Object.fromEntries(CutFeedLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i)]));
