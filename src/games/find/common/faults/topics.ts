/*
 * Builds the table of what a fault-finding level can ask for, as families of topics written in
 * space-separated words. `tagged` turns such words into the tests `fits`, `clear` and `near`;
 * other helpers reuse its result and replace a test that doesn't suit them, or build the topic
 * themselves. The tests judge one thing at a time, and marks such as `flaws`, `turned` or `single`
 * tell how targets differ where the thing alone can't. `topics` gathers the families by name,
 * while `twos` is exported by itself.
 */
import type { RoomName } from '../scenes/rooms';
import { type Flaw, is, mayBe, type Thing, thingOf } from '../scenes/things';

/** What a title asks for. A thing that neither `fits` nor is `clear` would be quarrelled about, and stays out. */
export interface Topic {
  title: string;
  idea: string;
  rooms: readonly RoomName[];
  fits(thing: Thing): boolean;
  /**
   * May hold together with `fits` for the same thing where `flaws`, `turned` or `single` is set,
   * since there the way it is shown makes the target, not the thing itself.
   */
  clear(thing: Thing): boolean;
  /** What is easily taken for a target at a glance. */
  near(thing: Thing): boolean;
  /** The tags that it speaks of. */
  tags: readonly string[];
  /** What is done to the targets; whole things of the same kind then stand among them. */
  flaws?: readonly Flaw[];
  /** Targets look to the right, everything else to the left. */
  turned?: boolean;
  /** Targets are brought in from other rooms. */
  foreign?: boolean;
  /** Everything else is there twice. */
  single?: boolean;
  /** How often one thing may be a target, where the title names few. */
  rounds?: number;
}

/**
 * Splitting an empty string gives one empty word, and joining with an empty `out` leaves a space
 * at the end. The filter drops both, so an empty list matches nothing.
 */
const list = (words: string) => words.split(' ').filter(Boolean);
/**
 * The cast silences the compiler: a misspelt room in the tables below is not caught here.
 */
const roomsOf = (words: string) => list(words) as RoomName[];
const anyOf = (words: string) => (thing: Thing) => list(words).some((tag) => is(thing, tag));
const perhaps = (words: string) => (thing: Thing) => list(words).some((tag) => mayBe(thing, tag));

/** Things that have all the tags. */
const tagged =
  (idea: string) =>
  (title: string, all: string, rooms: string, near = '', out = ''): Topic => {
    const tags = list(all);
    return {
      title,
      idea,
      tags,
      rooms: roomsOf(rooms),
      // All tags must surely hold. With no tags at all this is true of everything but `out`, which
      // `singles` relies on.
      fits: (thing) => tags.every((tag) => is(thing, tag)) && !perhaps(out)(thing),
      // One tag that can't hold is enough. For "red fruit" a red vegetable is clear if it can't be
      // fruit, but a fruit that only may be red neither fits nor is clear. What is in `out` fails
      // both tests, whatever its tags.
      clear: (thing) => tags.some((tag) => !mayBe(thing, tag)) && !perhaps(out)(thing),
      near: anyOf(near),
    };
  };

const kind = tagged('a kind');
/**
 * The columns are title, tags, rooms, near and out. In the row for "dessert", whatever may be
 * fruit is neither a target nor a filler, while a meal that can't be dessert is a filler easily
 * mistaken for one.
 */
const kinds = [
  kind('水果', 'fruit', 'market kitchen park', 'veg dessert'),
  kind('乐器', 'music', 'living classroom toyShop', 'electric toy'),
  kind('动物', 'animal', 'park farm beach', 'flower wild'),
  kind('蔬菜', 'veg', 'kitchen market farm', 'fruit'),
  kind('球', 'ball', 'toyShop classroom beach workshop', 'solid time', 'light-bulb'),
  kind('交通工具', 'vehicle', 'street beach', 'electric toy'),
  kind('帽子', 'hat', 'bedroom toyShop bathroom', 'clothes shoe'),
  kind('甜点', 'dessert', 'kitchen market street park', 'meal', 'fruit'),
  kind('电器', 'electric', 'living workshop bedroom', 'home toy', 'guitar'),
  kind('文具', 'stationery', 'classroom', 'music sport'),
  kind('饮料', 'drink', 'kitchen beach market', 'dessert meal'),
  kind('工具', 'tool', 'workshop', 'sport', 'electric time vehicle'),
  kind('玩具', 'toy', 'bedroom living', 'home', 'music'),
  kind('鸟类动物', 'bird', 'park farm forest', 'insect legs'),
  kind('清洁用品', 'wash', 'bathroom', 'toy home'),
  kind('昆虫', 'insect', 'park forest farm', 'flower bird'),
  kind('餐具', 'ware', 'kitchen', 'food', 'ice-cream custard'),
  kind('体育用品', 'sport', 'toyShop classroom workshop', 'music'),
];

/** One thing, many times over, among those that resemble it. */
const same = (id: string, rooms: string, near: string, out = '') =>
  tagged('one thing among its like')(thingOf(id).name, id, rooms, near, out);
/**
 * The id serves as the only tag, and the title is the thing's own name. Look-alikes that would
 * start a quarrel go in the last column: with the red apple wanted, a green one stays out, but a
 * peach may stand beside it.
 */
const sames = [
  same('red-apple', 'market kitchen', 'red peach tangerine', 'green-apple beverage-box'),
  same('soccer-ball', 'toyShop classroom', 'ball game-die', 'american-football'),
  same('egg', 'kitchen farm', 'potato onion garlic mango lemon', 'cooking'),
  same(
    'alarm-clock',
    'bedroom living',
    'telephone stopwatch wrapped-gift',
    'mantelpiece-clock mobile-phone stopwatch watch',
  ),
  same('mushroom', 'forest park', 'lady-beetle rose strawberry'),
  same('tomato', 'market kitchen', 'red tangerine peach'),
  same('teddy-bear', 'toyShop bedroom', 'toy pet'),
  same('spiral-shell', 'sea beach', 'rock seal'),
  same('tangerine', 'market park', 'onion basketball lemon red-apple', 'peach mango'),
  same('snail', 'forest farm', 'hedgehog chipmunk wood'),
  same('doughnut', 'kitchen street', 'cookie moon-cake hot-beverage'),
  same('potato', 'farm market', 'egg onion cookie bread'),
];

/** Two things at once, each among its own like. */
const two = (ids: string, rooms: string, near: string, out = ''): Topic => {
  const wanted = list(ids);
  return {
    title: wanted.map((id) => thingOf(id).name).join('和'),
    idea: 'two things among their like',
    tags: wanted,
    rooms: roomsOf(rooms),
    // By id and not through `tagged`, which would ask one thing to carry both tags.
    fits: ({ id }) => wanted.includes(id),
    // Neither of the two may pass as a filler. The test in `tagged` would let a tomato through for
    // lacking the tag of the red apple.
    clear: (thing) => !perhaps(`${ids} ${out}`)(thing),
    near: anyOf(near),
    rounds: 5,
  };
};
export const twos = [
  two('alarm-clock teddy-bear', 'bedroom', 'telephone wrapped-gift toy pet', 'mantelpiece-clock mobile-phone watch'),
  two('crab spiral-shell', 'beach', 'lobster turtle shore rock seal'),
  two('tomato red-apple', 'market', 'red peach tangerine strawberry', 'green-apple beverage-box'),
  two('snail mushroom', 'forest', 'hedgehog chipmunk lady-beetle rose strawberry'),
  two('egg doughnut', 'kitchen', 'potato onion garlic cookie moon-cake', 'cooking'),
  two('soccer-ball teddy-bear', 'toyShop', 'ball game-die toy pet', 'american-football'),
  two('hedgehog turtle', 'park', 'chipmunk snail legs'),
  two('camera radio', 'living', 'electric'),
  two('tangerine potato', 'market', 'onion lemon peach mango egg'),
  two('egg snail', 'farm', 'potato onion hedgehog chipmunk', 'cooking'),
  two('tomato strawberry', 'kitchen', 'red peach tangerine'),
];

const quality = tagged('what it does or has');
/**
 * The last column is long where the quality is debatable: a mobile phone can tell the time too, so
 * it is neither a target nor a filler for "time".
 */
const qualities = [
  quality('能吃的东西', 'food', 'park beach living', 'ball toy', 'animal flower wild potted-plant'),
  quality('会飞的东西', 'flies', 'park farm beach forest', 'animal', 'ball'),
  quality('有轮子的东西', 'wheels', 'street workshop', 'toy electric shoe'),
  quality('会发光的东西', 'light', 'living bedroom', 'home', 'radio printer video-game telephone time trophy'),
  quality(
    '能计时的东西',
    'time',
    'living classroom bedroom',
    'ball home',
    'mobile-phone laptop telephone television radio video-game printer camera candle',
  ),
  quality('四条腿的动物', 'legs', 'farm forest park', 'bird', 'ant cricket lady-beetle honeybee butterfly bug'),
  quality('头上长角的动物', 'horns', 'farm forest', 'legs', 'insect rooster peacock'),
  quality('有硬壳的动物', 'shell', 'sea beach', 'sea', 'coral blowfish'),
  quality('有刃的工具', 'sharp', 'workshop', 'tool'),
];

const colour = tagged('colour and kind');
/**
 * Near is anything with either tag, so that fillers share the colour or the kind but not both.
 */
const colours = [
  colour('红色的水果', 'red fruit', 'market kitchen', 'red fruit'),
  colour('绿色的蔬菜', 'green veg', 'kitchen market farm', 'green veg'),
  colour('黄色的水果', 'yellow fruit', 'market park', 'yellow fruit'),
  colour('绿色的水果', 'green fruit', 'kitchen market', 'green fruit', 'banana lemon'),
  colour('紫色的食物', 'purple food', 'market kitchen', 'fruit veg', 'cupcake onion rice-ball lollipop'),
  colour('红色的蔬菜', 'red veg', 'market kitchen', 'red veg'),
];

const flawed = (idea: string, title: string, flaws: Flaw[], all: string, rooms: string, out = ''): Topic => ({
  ...tagged(idea)(title, all, rooms, all, out),
  // Replaces the test from `tagged`, so it must come after the spread. Whole things of the wanted
  // kind are the fillers here, and the old test would have turned them away for having the tags.
  clear: (thing) => !perhaps(out)(thing),
  flaws,
});
/** What is drawn aslant, or has no up and down. */
const askew =
  'hammer wrench screwdriver carpentry-saw axe pick spoon lollipop chocolate-bar poultry-leg pizza key flashlight magnet carrot bat spider';
/**
 * One topic for each pair of rooms. A thing that can't be seen to stand on its head must be listed
 * as out, or its target could not be told from a whole one.
 */
const upsides = ['living bedroom', 'kitchen market', 'toyShop street', 'bathroom classroom'].map((rooms) =>
  flawed('upside down', '上下颠倒的东西', ['upside'], 'upright', rooms, `${askew} hourglass-not-done television`),
);
/** None is dyed green: whoever can't tell red from green would take it for brown. */
const dyed = [
  flawed(
    'wrong colour',
    '颜色不对的食物',
    ['blue'],
    'hued',
    'market kitchen park',
    'cupcake lollipop green-apple blueberries',
  ),
  flawed(
    'wrong colour',
    '颜色不对的动物',
    ['purple', 'blue'],
    'legs',
    'farm forest',
    'turtle lizard mouse ewe ant parrot peacock elephant rhinoceros cat rabbit bug',
  ),
];
const bitten = [
  flawed(
    'bitten',
    '被咬过的食物',
    ['bitten'],
    'solid',
    'kitchen market park',
    'watermelon cheese-wedge pizza shortcake chocolate-bar',
  ),
];
/**
 * A target may get either flaw, so a thing needs both tags, and the last column joins those of the
 * blue food and the bitten food. A thing added to one of them belongs here as well.
 */
const doubles = [
  flawed(
    'two faults to look for',
    '颜色不对或被咬过的食物',
    ['blue', 'bitten'],
    'hued solid',
    'market kitchen park',
    'watermelon cheese-wedge pizza shortcake chocolate-bar cupcake lollipop green-apple blueberries',
  ),
];

const astray = (title: string, rooms: string, strangers: string, out = ''): Topic => ({
  title,
  idea: 'out of place',
  tags: [],
  rooms: roomsOf(rooms),
  fits: anyOf(strangers),
  // The strangers can't be fillers, and `out` holds the doubtful ones: a turtle among the sea
  // animals is neither a stranger nor a filler.
  clear: (thing) => !perhaps(`${strangers} ${out}`)(thing),
  near: () => false,
  foreign: true,
});
const strays = [
  astray('不生活在海里的动物', 'sea', 'cat dog rabbit pig rooster hedgehog chipmunk mouse goat baby-chick', 'turtle'),
  astray(
    '不能吃也不能喝的东西',
    'market',
    'baseball basketball soap sponge light-bulb yarn game-die alarm-clock yo-yo telephone',
    'animal basket',
  ),
  astray('跑上岸的海洋动物', 'forest farm', 'octopus lobster crab seal', 'turtle snail'),
  astray('不该带进教室的动物', 'classroom', 'mouse hedgehog rabbit turtle snail baby-chick lizard chipmunk'),
];

const looks: Topic[] = ['farm', 'forest', 'sea'].map((room) => ({
  ...tagged('which way it looks')('头朝右的动物', 'animal sided', room, 'sided'),
  // Sided animals are targets and fillers alike, told apart by where they look. Other animals are
  // fillers only if named here, as they have no side to mistake; the rest stay out.
  clear: (thing) =>
    is(thing, 'sided') || !mayBe(thing, 'animal') || anyOf('octopus crab jellyfish coral owl butterfly')(thing),
  turned: true,
}));

const lore = tagged('knowledge');
const knowledge = [
  lore('十二生肖里的动物', 'zodiac', 'farm forest', 'animal'),
  lore('会生蛋或产卵的动物', 'lays', 'farm forest park', 'legs'),
  lore('鱼类动物', 'fish', 'sea', 'sea', 'jellyfish'),
];

const singles: Topic[] = ['toyShop', 'market', 'living', 'kitchen', 'classroom'].map((room) => ({
  ...tagged('no twin')('只出现一次的东西', '', room, '', 'pair green-apple blueberries books'),
  // With no tags, the test in `tagged` would find nothing clear, so it is replaced. The words must
  // match those passed as `out` above, or a thing could be a filler but never a target.
  clear: (thing) => !perhaps('pair green-apple blueberries books')(thing),
  single: true,
}));

export const topics = {
  kinds,
  sames,
  qualities,
  colours,
  upsides,
  dyed,
  bitten,
  doubles,
  strays,
  looks,
  knowledge,
  singles,
};
/**
 * Follows the keys of `topics`, so a family added there is allowed here at once.
 */
export type Family = keyof typeof topics;
