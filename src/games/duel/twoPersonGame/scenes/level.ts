/*
 * Turns the data of a counting level into a playable node. By the name of the scene, stageOf picks
 * the scene itself, the backdrop paint, the wording and the game type; countLevel adds the cast
 * and passes everything to one of two engines. Looks are chosen by remainders of the level number,
 * so a level looks alike each time it is built.
 */
import candy from '~icons/fluent-emoji-flat/candy?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import coin from '~icons/fluent-emoji-flat/coin?raw';
import cookie from '~icons/fluent-emoji-flat/cookie?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import gem from '~icons/fluent-emoji-flat/gem-stone?raw';
import moonCake from '~icons/fluent-emoji-flat/moon-cake?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import envelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import { emoji } from '../../../../art/drawing/svg';
import { fox, frog, koala, monkey, pig, raccoon, robot, wolf } from '../../../../art/figures/cast';
import { groundPicture } from '../../../../art/scenery/beyond';
import { type WorldName, world } from '../../../../art/scenery/worlds';
import { component, type Node } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { HGGameType1 } from '../../common/counting/HGDef1';
import { countingDuel } from '../../common/counting/level';
import type { CountingLevel } from '../../common/counting/parts';
import type { Wording } from '../../common/counting/Tally';
import { type Scene, tableScene } from '../../common/counting/table';
import { DuelLogic } from '../../common/turns/DuelLogic';
import { cloth } from '../../common/turns/look';
import { gambleDuel } from '../gamble/level';
import { jackScene } from './jack';
import { melonScene } from './melon';
import { raftScene, seaSky } from './raft';
import { slapScene } from './slap';
import { tigerScene } from './tiger';

export interface CountLevel extends CountingLevel {
  /**
   * Names the case in stageOf; boat and floe share the default one. A level with the pile hand
   * needs a scene that brings a pile, which jack doesn't.
   */
  scene: 'picnic' | 'melon' | 'jack' | 'tiger' | 'boat' | 'floe' | 'slap';
  /** How the hand plays: a handful from the pile, a trip for each unit, or one trip for all. */
  hand: 'pile' | 'each' | 'all';
  /** Things in a row on the cloth; 0 lays them in a coil. */
  across?: number;
}

/** The entry of levels whose hands play by options. */
export class HGGameLogic extends DuelLogic {}

/**
 * Picked by index, so adding or moving an entry changes the treat of existing picnic levels.
 */
const treats = [
  coin,
  strawberry,
  doughnut,
  gem,
  cookie,
  cherries,
  candy,
  dumpling,
  mushroom,
  cupcake,
  tangerine,
  envelope,
  moonCake,
];
const cloths = ['berry', 'sky', 'grape', 'orange', 'teal', 'pink'] as const;
const lawns = ['meadow', 'beach', 'autumn', 'snow', 'dusk'] as const;
const rivals = [fox, monkey, wolf, frog, raccoon, koala, robot];

/**
 * Returns a painter that waits for the size. For number 7 and the names room and night, it paints
 * night, with 3 as the last argument.
 */
const inWorld = (names: readonly WorldName[], number: number) => (width: number, height: number) =>
  world(names[number % names.length], width, height, number % 4);

type Paint = Parameters<typeof backdrop>[0];

function stageOf(
  { scene, amount, across = 0, hand }: CountLevel,
  number: number,
): [Scene, Paint, Wording, HGGameType1] {
  const { 拿, 放, 扇, 转 } = HGGameType1;
  switch (scene) {
    case 'picnic': {
      // Number 21026 gets the coin, and so does 21039, as there are 13 treats. The number must not
      // be lower than 21026: the remainder keeps its sign, and index -1 holds nothing.
      const kind = (number - 21026) % treats.length;
      const treat = (size: number) => emoji(`twoPersonGame treat ${kind}`, treats[kind], size);
      // Lawn, cloth and treat run in cycles of 5, 6 and 13, so neighbouring levels differ in all
      // three. Number 21026 has the meadow and the grape cloth.
      const lawn = groundPicture(lawns[(number - 1) % 5], number % 3, { name: 'picnic', cover: () => false });
      return [tableScene(amount, across, cloth(690, 620, cloths[number % 6]), treat), lawn, ['拿', '个'], 拿];
    }
    case 'melon':
      return [melonScene(amount), inWorld(['park', 'room', 'canyon'], number), ['放', '根'], 放];
    case 'jack':
      return [jackScene(amount, number), inWorld(['room', 'night'], number), ['转', '圈'], 转];
    case 'tiger': {
      // The keys of a pile know only two verbs.
      const verb = hand === 'pile' ? '拿' : '拔';
      return [tigerScene(amount, number), inWorld(['park', 'canyon', 'night', 'canyon'], number), [verb, '根'], 拿];
    }
    case 'slap':
      return [slapScene(amount, number), inWorld(['canyon', 'park'], number), ['拍', '下'], 扇];
    default: {
      const isPolar = scene === 'floe';
      return [raftScene(amount, isPolar), seaSky(isPolar), ['放', isPolar ? '只' : '箱'], 放];
    }
  }
}

export function countLevel(level: CountLevel, number: number): Node {
  const [scene, paint, wording, gameType] = stageOf(level, number);
  const staging = { scene, wording, backdrop: backdrop(paint), cast: [pig, rivals[number % rivals.length]] as const };
  // The game type settles whether units are held: picnic and tiger have them carried off, while
  // the melon has them put on.
  if (level.hand === 'pile') return gambleDuel(level, staging, gameType === HGGameType1.拿);
  const logic = component(HGGameLogic, { resultDelay: 1.3 });
  return countingDuel(level, staging, { gameType, atOnce: level.hand === 'all', logic });
}
