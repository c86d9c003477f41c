/*
 * Makes the board of every level from a table of plans. For each level the dice are seeded, the
 * room is set, and `draft` fills it with things, picks hiding places among them and shares these
 * out between targets and decoys. `draft` answers undefined when the places do not suffice, and is
 * therefore run through `firstOf`. The boards are keyed by prefab id, each with a solution that
 * visits every target.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { fill, inTurn, settingOf } from '../common/faults/makeScene';
import { passOver } from '../common/lens/LensDef';
import { isGoodHideout, placeOf } from '../common/lens/roomPlaces';
import { firstOf, spread } from '../common/lens/spread';
import { Arrangement, stockOf } from '../common/scenes/arrange';
import type { RoomName, Setting } from '../common/scenes/rooms';
import { is, type Thing, thingOf } from '../common/scenes/things';
import type { Hidden } from './level';
import { PerspectChallengeLevelConfigJson } from './PerspectChallengeLevelConfig.json';

const seed = 41;

interface Plan {
  room: RoomName;
  title: string;
  /** Taken in turn. */
  wanted: string;
  count: number;
  /** What hides them wobbles. */
  tells?: boolean;
  /** So does what hides other things. */
  lies?: boolean;
  night?: boolean;
  /**
   * How many of the sitting targets are tiny; those that roam never are.
   */
  tiny?: number;
  /**
   * How many of `count` move about in the open instead of sitting at a thing.
   */
  roaming?: number;
  /**
   * Ids parted by single spaces. Each one listed needs a hiding place of its own.
   */
  decoys?: string;
}

const plan = (room: RoomName, title: string, wanted: string, count: number, more: Partial<Plan> = {}): Plan => ({
  room,
  title,
  wanted,
  count,
  ...more,
});
const tells = true;

/**
 * Matched by index with the records of the level config, so there must be a plan for each record.
 * Moving a plan to another row also gives it other dice, and so another board.
 */
const plans: readonly Plan[] = [
  plan('living', '拖动放大镜，找出小猫', 'cat', 3, { tells }),
  plan('market', '找出虫子，太小就双击', 'bug', 4, { tells, tiny: 1 }),
  plan('street', '找出走丢的小狗', 'dog', 4, { tells, decoys: 'teddy-bear soccer-ball hamburger' }),
  plan('bedroom', '找出偷藏的零食', 'lollipop doughnut chocolate-bar french-fries cookie', 5),
  plan('sea', '找出会隐身的小鱼', 'tropical-fish', 4, { roaming: 4 }),
  plan('kitchen', '找出老鼠，别被晃动骗了', 'mouse', 5, { tells, lies: true, decoys: 'yo-yo key magnet' }),
  plan('workshop', '找出所有的钥匙', 'key', 5, { tiny: 1, decoys: 'magnet yarn game-die' }),
  plan('living', '找出调皮的幽灵', 'ghost', 6, { night: true, roaming: 5, decoys: 'socks cookie yarn key' }),
  plan('classroom', '找出偷带的玩具', 'teddy-bear yo-yo water-pistol nesting-dolls puzzle-piece', 5, {
    tiny: 2,
    decoys: 'pencil notebook scissors',
  }),
  plan('beach', '找出海盗藏的宝贝', 'trophy key watch amphora hourglass-not-done top-hat', 6, { tiny: 3 }),
  plan('toyShop', '找出藏起来的小鸡', 'baby-chick', 6, { tells, lies: true, tiny: 2, decoys: 'yarn candy tomato' }),
  plan('park', '找出会隐身的蝴蝶', 'butterfly', 6, { roaming: 4, tiny: 1, decoys: 'candy key snail' }),
  plan('farm', '找出母鸡藏的蛋', 'egg', 6, { tiny: 2, decoys: 'carrot tomato mushroom strawberry' }),
  plan('bathroom', '找出躲起来的鸭子', 'duck', 6, { night: true, tiny: 2, decoys: 'soap sponge socks' }),
  plan('forest', '找出会隐身的蜜蜂', 'honeybee', 7, { tiny: 2, roaming: 5, decoys: 'key' }),
  plan('kitchen', '找出所有的蚂蚁', 'ant', 7, { tiny: 3, roaming: 2, decoys: 'candy cookie cherries spoon' }),
  plan('toyShop', '找出外星人', 'alien', 7, { tiny: 2, roaming: 3, decoys: 'rocket candy light-bulb magnet key' }),
  plan('bedroom', '找出乱丢的袜子', 'socks', 8, { tiny: 4, decoys: 'gloves scarf shorts billed-cap yarn' }),
  plan('market', '找出捣乱的小动物', 'mouse snail bug ant lady-beetle cricket hedgehog chipmunk', 8, {
    tiny: 3,
    roaming: 3,
    decoys: 'key game-die watch pencil candy',
  }),
  plan('workshop', '找出所有的蜘蛛', 'spider', 8, { tiny: 4, roaming: 3, decoys: 'key magnet snail candy mouse yarn' }),
];

const hollow =
  'wrapped-gift luggage basket amphora bucket backpack jar teapot toolbox drum top-hat television rock wood'.split(' ');
const isHollow = (thing: Thing) => hollow.includes(thing.id) || is(thing, 'vehicle');
/**
 * The shorter side counts: something 200 wide but 50 high hides nothing.
 */
const canHide = (thing: Thing) => !is(thing, 'animal') && Math.min(thing.width, thing.height) >= 62;

function draft({ wanted, count, tells, lies, tiny = 0, roaming = 0, decoys }: Plan, setting: Setting, dice: Dice) {
  const [ids, decoyIds] = [wanted.split(' '), decoys?.split(' ') ?? []];
  // What is looked for is never in plain sight, nor anything like it.
  const kinds = ids.length > 1 ? ids.map((id) => thingOf(id).tags[0]) : [];
  // The id itself is always kept out. When several ids are wanted, whatever shares the first tag
  // of one of them goes too, unless that tag is 'home'. With a single id such as 'cat', `kinds` is
  // empty and other animals may stay.
  const isAlike = (thing: Thing) =>
    ids.includes(thing.id) ||
    kinds.some((kind) => kind !== 'home' && is(thing, kind)) ||
    (is(thing, 'fish') && !!roaming);
  const stock = stockOf(setting.room).filter((thing) => !isAlike(thing));
  const room = new Arrangement(setting, dice, 1.2);
  const put = (thing: Thing) => room.put(thing);
  // The hollow things are put in first, while the room is still empty, since they are the
  // preferred hiding places.
  const things = [
    ...fill(inTurn(stock.filter(isHollow), dice, 2), 9, put),
    ...fill(
      inTurn(
        stock.filter((thing) => !isHollow(thing)),
        dice,
        2,
      ),
      19,
      put,
    ),
  ];
  // The index is noted before mixing, so `host` still points into `things` afterwards. The sort is
  // stable: hollow things move to the front, and within both groups the mixed order stays.
  const hosts = dice
    .mix(things.map((thing, host) => ({ ...placeOf(thing), host, thing: thingOf(thing[0]) })))
    .filter((one) => canHide(one.thing) && isGoodHideout(one))
    .sort((a, b) => Number(isHollow(b.thing)) - Number(isHollow(a.thing)));
  // Roaming targets need no seat, but decoys do: 7 targets of which 5 roam, with one decoy, make 3
  // seats.
  const sitting = spread(hosts, count - roaming + decoyIds.length);
  if (sitting.length < count - roaming + decoyIds.length) return undefined;
  // Mixed again, so that the order in which places were chosen does not decide who gets a target
  // and who a decoy.
  const seats = dice.mix(sitting);
  // `splice` takes these seats out, which leaves one for each decoy. The tiny ones are the last:
  // with 5 seated and 3 tiny, those at 2, 3 and 4.
  const targets: Hidden[] = seats.splice(0, count - roaming).map(({ x, y, host }, i, all) => ({
    id: ids[i % ids.length],
    x,
    y,
    tiny: i >= all.length - tiny || undefined,
    host: tells ? host : undefined,
  }));
  const open = Array.from({ length: 60 }, () => ({ x: dice.between(-300, 300), y: dice.between(-470, 280) }));
  // Each roams towards the middle and maybe past it, which keeps both ends within 300 of it: from
  // 200 by 180 to 20, from 100 by 180 to -80. An x of 0 counts as positive, since a sign of 0
  // would leave the target standing still.
  for (const { x, y } of spread(open.filter(isGoodHideout), roaming, sitting))
    targets.push({ id: ids[targets.length % ids.length], x, y, roams: x - Math.sign(x || 1) * dice.between(160, 260) });
  // Fewer open places than roaming targets may have been found.
  if (targets.length < count) return undefined;
  return {
    things,
    targets,
    decoys: seats.map(({ x, y, host }, i) => ({ id: decoyIds[i], x, y, host: lies ? host : undefined })),
  };
}

const isRoaming = ({ roams }: Hidden) => roams !== undefined;

/**
 * Flags that are unset and counts of 0 drop out; if nothing is left, the empty string gives way to
 * the last wording.
 */
const ideaOf = ({ tells, lies, night, tiny, roaming, decoys }: Plan) =>
  [
    night && 'at night',
    tells && 'it wobbles',
    lies && 'so do others',
    tiny && 'tiny',
    roaming && 'it roams',
    decoys && 'other things hide too',
  ]
    .filter(Boolean)
    .join(', ') || 'nothing gives it away';

export function make(): Record<string, unknown> {
  return Object.fromEntries(
    PerspectChallengeLevelConfigJson.map(({ prefabId }, i) => {
      // Each level has dice of its own, so changing one plan does not shift the throws of the
      // others.
      const dice = new Dice(seeded(seedOf(seed, 'board', i)));
      const { room, title, night } = plans[i];
      const setting = { ...settingOf(room, i, dice), night };
      const board = firstOf(title, () => draft(plans[i], setting, dice));
      // What roams comes first: the lens would meet it on its way to the others.
      const hunt = [...board.targets.entries()].sort(([, a], [, b]) => Number(isRoaming(b)) - Number(isRoaming(a)));
      const solution = hunt.map(([k, { tiny }]) => passOver(k, tiny));
      return [prefabId, { idea: ideaOf(plans[i]), title, ...setting, ...board, guide: i === 0 || undefined, solution }];
    }),
  );
}
