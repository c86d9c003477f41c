import { distanceToSegment, pointInPolygon } from '../../../engine/geometry';
import { seeded, seedOf } from '../../../engine/random';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import type { Solved } from '../../../kits/gameBundle';
import { tryLevel } from '../../../kits/makers/trial';
import { type FoodName, outlineOf, type Served } from '../common/kitchen/foods';
import { CutFeedLevelConfigJson } from './CutFeedLevelConfig.json';
import { type FeedLevel, feedLevel, type Insect } from './level';
import { safeCut } from './player';
import { groundY } from './things';

/** What has to be seen, the food, the hundredths of it that are wanted, and who walks on it. */
const plans: readonly (readonly [idea: string, food: FoodName, need: number, walkers: string])[] = [
  ['oneSlow', 'cheeseBlock', 40, 'snail'],
  ['waitUntilTogether', 'melon', 50, 'caterpillar caterpillar'],
  ['quickOnes', 'pizza', 66, 'ant ant ladybird'],
  ['corners', 'cheese', 60, 'ladybird ladybird ladybird'],
  ['slowAndQuick', 'heartCake', 63, 'snail ant ant'],
  ['arms', 'waffleCross', 60, 'ladybird ladybird beetle beetle'],
  ['crowd', 'orange', 57, 'ladybird ladybird ladybird ladybird ladybird'],
  ['narrowWay', 'cheeseMoon', 60, 'beetle beetle beetle'],
  ['quickOnes', 'kiwi', 74, 'bee bee ant'],
  ['arms', 'star', 63, 'beetle beetle ladybird ladybird'],
  ['waitUntilTogether', 'mooncake', 74, 'beetle beetle beetle beetle'],
  ['corners', 'chocolateSteps', 70, 'ladybird ladybird ant ant'],
  ['slowAndQuick', 'ham', 72, 'caterpillar caterpillar bee bee'],
  ['crowd', 'cake', 68, 'ant ant ant ant ant'],
  ['narrowWay', 'chocolateAngle', 68, 'ladybird ant ant ladybird'],
  ['swarm', 'flower', 72, 'bee bee bee'],
  ['arms', 'fir', 70, 'ladybird beetle beetle ladybird'],
  ['crowd', 'waffle', 72, 'ladybird beetle ladybird beetle ant'],
  ['narrowWay', 'sausage', 68, 'ant ant beetle beetle'],
  ['slowAndQuick', 'house', 76, 'snail ladybird ant bee'],
  ['swarm', 'sunBiscuit', 73, 'bee bee bee bee'],
  ['arms', 'gingerMan', 70, 'ant ant ant ladybird'],
  ['crowd', 'pizza', 76, 'ladybird ladybird ladybird ant ant ant'],
  ['swarm', 'melon', 76, 'bee bee bee bee bee'],
  ['crowd', 'cheeseBlock', 80, 'caterpillar ladybird beetle ant bee bee'],
];
const shows = ['feast', 'cheer', 'leave'] as const;
/** Looks at the board, 0.3 s apart: within so many the careful player must win, whatever the walkers do. */
const patience = 100;
const runs = 3;

function makeLevel(index: number): FeedLevel & Solved {
  const [idea, food, wanted, kinds] = plans[index];
  const random = seeded(seedOf('cutFeed', index));
  const ground: Served = { food, radius: 300, at: [0, groundY] };
  const outline = outlineOf(ground);
  const walkers: [Insect, number, number][] = index ? [] : [['snail', -150, 0]];
  for (const kind of kinds.split(' ').slice(walkers.length) as Insect[]) {
    const spots = Array.from({ length: 200 }, () => ({
      x: Math.round(600 * random() - 300),
      y: Math.round(600 * random() - 300),
    }));
    const free = spots.filter(
      (spot) =>
        pointInPolygon(spot, outline) && outline.every((a, i) => distanceToSegment(spot, a, outline.at(i - 1)!) > 44),
    );
    // Far from each other, so that the first cut can't be the last.
    const room = ({ x, y }: (typeof spots)[0]) => Math.min(...walkers.map(([, wx, wy]) => Math.hypot(x - wx, y - wy)));
    const { x, y } = free.reduce((best, spot) => (room(spot) > room(best) ? spot : best));
    walkers.push([kind, x, y]);
  }
  const guide = [
    [110, groundY + 310],
    [110, groundY - 310],
  ] as const;
  for (let need = wanted; ; need -= 3) {
    const level = { ground, walkers, need, show: shows[index % shows.length], ...(!index && { guide }) };
    const wins = (seed: number) =>
      tryLevel({
        kind: GameTypeDef.CutFeed,
        folder: 'cutFeed',
        level: () => feedLevel({ ...level, show: 'cheer' }, 1),
        solution: Array(patience).fill('cut'),
        words: safeCut,
        seconds: 3,
        seed,
      }).win;
    if (need < 20) throw new Error(`Level ${index + 1} can't be won.`);
    if (Array.from({ length: runs }, (_, i) => i + 1).every(wins)) return { idea, ...level, solution: [{ bot: 15 }] };
  }
}

export const make = () => Object.fromEntries(CutFeedLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i)]));
