import alien from '~icons/fluent-emoji-flat/alien?raw';
import americanFootball from '~icons/fluent-emoji-flat/american-football?raw';
import amphora from '~icons/fluent-emoji-flat/amphora?raw';
import ant from '~icons/fluent-emoji-flat/ant?raw';
import artistPalette from '~icons/fluent-emoji-flat/artist-palette?raw';
import badminton from '~icons/fluent-emoji-flat/badminton?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import bat from '~icons/fluent-emoji-flat/bat?raw';
import beverageBox from '~icons/fluent-emoji-flat/beverage-box?raw';
import blossom from '~icons/fluent-emoji-flat/blossom?raw';
import bug from '~icons/fluent-emoji-flat/bug?raw';
import chipmunk from '~icons/fluent-emoji-flat/chipmunk?raw';
import cookedRice from '~icons/fluent-emoji-flat/cooked-rice?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import cricket from '~icons/fluent-emoji-flat/cricket?raw';
import cupWithStraw from '~icons/fluent-emoji-flat/cup-with-straw?raw';
import custard from '~icons/fluent-emoji-flat/custard?raw';
import deer from '~icons/fluent-emoji-flat/deer?raw';
import eagle from '~icons/fluent-emoji-flat/eagle?raw';
import eyes from '~icons/fluent-emoji-flat/eyes?raw';
import fireExtinguisher from '~icons/fluent-emoji-flat/fire-extinguisher?raw';
import flamingo from '~icons/fluent-emoji-flat/flamingo?raw';
import flashlight from '~icons/fluent-emoji-flat/flashlight?raw';
import flute from '~icons/fluent-emoji-flat/flute?raw';
import forkAndKnifeWithPlate from '~icons/fluent-emoji-flat/fork-and-knife-with-plate?raw';
import fountainPen from '~icons/fluent-emoji-flat/fountain-pen?raw';
import garlic from '~icons/fluent-emoji-flat/garlic?raw';
import ghost from '~icons/fluent-emoji-flat/ghost?raw';
import giraffe from '~icons/fluent-emoji-flat/giraffe?raw';
import goat from '~icons/fluent-emoji-flat/goat?raw';
import goose from '~icons/fluent-emoji-flat/goose?raw';
import headstone from '~icons/fluent-emoji-flat/headstone?raw';
import highHeeledShoe from '~icons/fluent-emoji-flat/high-heeled-shoe?raw';
import hourglassNotDone from '~icons/fluent-emoji-flat/hourglass-not-done?raw';
import hyacinth from '~icons/fluent-emoji-flat/hyacinth?raw';
import jackOLantern from '~icons/fluent-emoji-flat/jack-o-lantern?raw';
import kitchenKnife from '~icons/fluent-emoji-flat/kitchen-knife?raw';
import lizard from '~icons/fluent-emoji-flat/lizard?raw';
import lobster from '~icons/fluent-emoji-flat/lobster?raw';
import luggage from '~icons/fluent-emoji-flat/luggage?raw';
import manZombie from '~icons/fluent-emoji-flat/man-zombie?raw';
import mansShoe from '~icons/fluent-emoji-flat/mans-shoe?raw';
import mantelpieceClock from '~icons/fluent-emoji-flat/mantelpiece-clock?raw';
import monkey from '~icons/fluent-emoji-flat/monkey?raw';
import moonCake from '~icons/fluent-emoji-flat/moon-cake?raw';
import nestingDolls from '~icons/fluent-emoji-flat/nesting-dolls?raw';
import ogre from '~icons/fluent-emoji-flat/ogre?raw';
import ox from '~icons/fluent-emoji-flat/ox?raw';
import peaPod from '~icons/fluent-emoji-flat/pea-pod?raw';
import peacock from '~icons/fluent-emoji-flat/peacock?raw';
import pick from '~icons/fluent-emoji-flat/pick?raw';
import pingPong from '~icons/fluent-emoji-flat/ping-pong?raw';
import poultryLeg from '~icons/fluent-emoji-flat/poultry-leg?raw';
import redPaperLantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import rescueWorkersHelmet from '~icons/fluent-emoji-flat/rescue-workers-helmet?raw';
import rhinoceros from '~icons/fluent-emoji-flat/rhinoceros?raw';
import scorpion from '~icons/fluent-emoji-flat/scorpion?raw';
import seal from '~icons/fluent-emoji-flat/seal?raw';
import shortcake from '~icons/fluent-emoji-flat/shortcake?raw';
import shorts from '~icons/fluent-emoji-flat/shorts?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import skull from '~icons/fluent-emoji-flat/skull?raw';
import snake from '~icons/fluent-emoji-flat/snake?raw';
import softIceCream from '~icons/fluent-emoji-flat/soft-ice-cream?raw';
import spider from '~icons/fluent-emoji-flat/spider?raw';
import spiderWeb from '~icons/fluent-emoji-flat/spider-web?raw';
import spiralShell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import spoutingWhale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import squid from '~icons/fluent-emoji-flat/squid?raw';
import steamingBowl from '~icons/fluent-emoji-flat/steaming-bowl?raw';
import stopwatch from '~icons/fluent-emoji-flat/stopwatch?raw';
import straightRuler from '~icons/fluent-emoji-flat/straight-ruler?raw';
import swan from '~icons/fluent-emoji-flat/swan?raw';
import tiger from '~icons/fluent-emoji-flat/tiger?raw';
import troll from '~icons/fluent-emoji-flat/troll?raw';
import waterPistol from '~icons/fluent-emoji-flat/water-pistol?raw';
import womansBoot from '~icons/fluent-emoji-flat/womans-boot?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';
import zebra from '~icons/fluent-emoji-flat/zebra?raw';
import { propOf } from '../../../../art/scenery/props';

/** Pictures of the set that are not among the common props. */
const more: Readonly<Record<string, string>> = {
  alien,
  'american-football': americanFootball,
  amphora,
  ant,
  'artist-palette': artistPalette,
  badminton,
  basket,
  bat,
  'beverage-box': beverageBox,
  blossom,
  bug,
  chipmunk,
  'cooked-rice': cookedRice,
  coral,
  cricket,
  'cup-with-straw': cupWithStraw,
  custard,
  deer,
  eagle,
  eyes,
  'fire-extinguisher': fireExtinguisher,
  flamingo,
  flashlight,
  flute,
  'fork-and-knife-with-plate': forkAndKnifeWithPlate,
  'fountain-pen': fountainPen,
  garlic,
  ghost,
  giraffe,
  goat,
  goose,
  headstone,
  'high-heeled-shoe': highHeeledShoe,
  'hourglass-not-done': hourglassNotDone,
  hyacinth,
  'jack-o-lantern': jackOLantern,
  'kitchen-knife': kitchenKnife,
  lizard,
  lobster,
  luggage,
  'man-zombie': manZombie,
  'mans-shoe': mansShoe,
  'mantelpiece-clock': mantelpieceClock,
  monkey,
  'moon-cake': moonCake,
  'nesting-dolls': nestingDolls,
  ogre,
  ox,
  'pea-pod': peaPod,
  peacock,
  pick,
  'ping-pong': pingPong,
  'poultry-leg': poultryLeg,
  'red-paper-lantern': redPaperLantern,
  'rescue-workers-helmet': rescueWorkersHelmet,
  rhinoceros,
  scorpion,
  seal,
  shortcake,
  shorts,
  shrimp,
  skull,
  snake,
  'soft-ice-cream': softIceCream,
  spider,
  'spider-web': spiderWeb,
  'spiral-shell': spiralShell,
  'spouting-whale': spoutingWhale,
  squid,
  'steaming-bowl': steamingBowl,
  stopwatch,
  'straight-ruler': straightRuler,
  swan,
  tiger,
  troll,
  'water-pistol': waterPistol,
  'womans-boot': womansBoot,
  yarn,
  zebra,
};

/** The SVG text of a thing. */
export const sourceOf = (id: string): string => more[id] ?? propOf(id).raw;
