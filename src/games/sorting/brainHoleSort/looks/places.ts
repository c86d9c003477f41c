/*
 * Composes the background scenes that the boards pick from, each a name followed by layers listed
 * from the sky to the nearest things. Coordinates are measured from the middle of the screen, with
 * y growing downwards, so props near x -300 and 300 stand at the sides. A few layers that recur
 * are made once and shared. Everything is built when the module loads, so the shared layers must
 * be declared before the scenes that use them.
 */
import basket from '~icons/fluent-emoji-flat/basket?raw';
import circusTent from '~icons/fluent-emoji-flat/circus-tent?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import ferrisWheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import goalNet from '~icons/fluent-emoji-flat/goal-net?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import spiralShell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import umbrellaOnGround from '~icons/fluent-emoji-flat/umbrella-on-ground?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';
import { material, tone, white, world } from '../../../../art/drawing/palette';
import {
  awning,
  beams,
  bricks,
  bunting,
  canopy,
  chequers,
  clouds,
  curtains,
  fence,
  floor,
  hills,
  lanterns,
  place,
  planks,
  props,
  sky,
  skyline,
  specks,
  stripes,
} from '../../../../kits/screen/layers';

/**
 * Shared by picnic, farmStall and orchard, so a new colour here changes all three.
 */
const day = sky('#5FBDF8', '#B5E8FF', '#FFF4D2');
/**
 * Leaves out the height, as most floors here do, and so takes the default of floor.
 */
const grass = floor(world.parkNear, world.parkNearHi);
/**
 * Autumn repeats the 120 with its own colour; change both to keep the horizons alike.
 */
const far = hills(120, world.parkFar);
/**
 * Closes the ground of beach, reef and promenade, after any water.
 */
const sand = floor('#FBE3A6', '#FFF3CF');

export const gym = place(
  'gym',
  sky('#3F8FDB', '#7CC3F2'),
  bricks(0.1),
  planks,
  bunting,
  props([trophy, -300, 520, 96], [goalNet, 300, 510, 120]),
);
export const picnic = place(
  'picnic',
  day,
  clouds,
  far,
  grass,
  canopy(tone.leaf.lip, tone.leaf.base),
  props([basket, -296, 536, 100], [tulip, 300, 540, 76]),
);
/**
 * Gives the skyline a sun tone as its second colour, where the daytime skylines of other boards
 * use white.
 */
export const market = place(
  'market',
  sky('#1C1546', '#45308C', '#B2569B'),
  specks(3, 0.6),
  skyline('#2F2466', tone.sun.hi),
  planks,
  lanterns,
);
export const sweetShop = place(
  'sweet shop',
  sky('#FFB9D5', '#FFE6EC'),
  stripes(white, 0.3),
  chequers('#FFCFE0'),
  awning('pink'),
);
export const snackBar = place(
  'snack bar',
  sky('#C98F5A', '#E9BE88'),
  stripes(material.woodLip, 0.16, 60),
  floor('#6E7593', '#A2A9C4'),
  awning('navy'),
  lanterns,
);
/**
 * The fence is listed before the floor and the awning after it, which keeps the fence in the
 * background and the awning in front.
 */
export const farmStall = place(
  'farm stall',
  day,
  clouds,
  far,
  fence(470),
  floor('#E2B57E', world.parkNearHi),
  awning('leaf'),
  props([sunflower, 306, 520, 100]),
);
/**
 * Three floors step down the screen: water from -140, darker water from 170, then sand. The second
 * colour of the lower water is the main colour of the upper one, which ties the two bands
 * together.
 */
export const beach = place(
  'beach',
  sky('#6FD6F7', '#E3FAF3'),
  clouds,
  floor(material.water, material.waterHi, -140),
  floor(material.waterLow, material.water, 170),
  sand,
  awning('sky'),
  props([spiralShell, -296, 560, 64]),
);
export const bakery = place('bakery', sky('#EFB27E', '#FADDB5'), bricks(0.25), chequers('#E9C9A0'), awning('orange'));
export const workshop = place(
  'workshop',
  sky('#BFA9FA', '#EDE3FF'),
  stripes(white, 0.22, 84),
  planks,
  bunting,
  props([yarn, -298, 540, 80], [scissors, 298, 540, 70]),
);
/**
 * Under water the sky colours run from light to dark, the reverse of the scenes on land. The beams
 * start at -900, far higher than the -560 used backstage.
 */
export const reef = place(
  'reef',
  sky('#35B8EA', '#1672C4', '#17408F'),
  beams(-900, 0.09),
  specks(9, 0.2),
  hills(300, '#1B4F9E', 300),
  sand,
  props([coral, -306, 500, 130], [coral, 312, 520, 96]),
);
export const parlour = place(
  'parlour',
  sky('#8FE3D2', '#DDF9EE'),
  bricks(0.3, 90, 90),
  chequers('#A9E8DB'),
  awning('teal'),
);
export const hatShop = place('hat shop', sky('#FFD98A', '#FFF1CE'), stripes(white, 0.3, 70), planks, curtains('grape'));
/**
 * Picnic without its props; the third argument of canopy hangs tangerines in the same leaves.
 */
export const orchard = place('orchard', day, clouds, far, grass, canopy(tone.leaf.lip, tone.leaf.base, tangerine));
export const autumn = place(
  'autumn',
  sky('#FFC98C', '#FFF0CF'),
  clouds,
  hills(120, '#F0C078'),
  floor('#B9CF5C', '#DAE88C'),
  canopy('#D9772B', '#F4A93C', redApple),
);
export const terrace = place(
  'terrace',
  sky('#B7EBD9', '#F1FBE8'),
  stripes(tone.leaf.base, 0.14, 80),
  planks,
  canopy(tone.teal.lip, tone.teal.base),
);
export const kitchen = place(
  'kitchen',
  sky('#BFE0F5', '#E8F5FD'),
  bricks(0.5, 110, 110),
  chequers('#F5B9AE'),
  awning('berry'),
);
/**
 * The fruit stands in a group around the middle, at x -120, 0 and 110, and not at the sides.
 */
export const juiceBar = place(
  'juice bar',
  sky('#FFE58F', '#FFF6D8'),
  stripes(tone.orange.hi, 0.2),
  chequers('#FFD98A'),
  awning('lime'),
  props([pineapple, -120, 560, 130], [watermelon, 0, 580, 110], [tangerine, 110, 584, 84]),
);
/**
 * Built like reef, but darker throughout and with fainter beams, 0.05 against 0.09.
 */
export const abyss = place(
  'abyss',
  sky('#2B2A7A', '#1B1C58', '#120F3D'),
  beams(-900, 0.05),
  specks(7, 0.25),
  hills(260, '#241C63', 340),
  floor('#3B2F86', '#6A59BE'),
  props([coral, -300, 505, 120], [spiralShell, 304, 560, 72]),
);
export const lagoon = place(
  'lagoon',
  sky('#8DEBDD', '#3FC6D6', '#2297C4'),
  beams(-900, 0.16),
  specks(9, 0.3),
  hills(280, '#1E86B3', 260),
  floor('#FFD9C9', '#FFF0E6'),
  props([coral, 304, 500, 130], [spiralShell, -300, 560, 72]),
);
/**
 * The boat's y of 70 belongs to the water line at 90; move the two together or it leaves the
 * horizon.
 */
export const promenade = place(
  'promenade',
  sky('#62C4F5', '#E2F7FF'),
  clouds,
  floor(material.water, material.waterHi, 90),
  sand,
  awning('berry'),
  props([umbrellaOnGround, -290, 530, 110], [sailboat, 260, 70, 130]),
);
/**
 * The wheel and the tent come before the floor, unlike the props of most scenes, because they are
 * large and belong behind it.
 */
export const funfair = place(
  'funfair',
  sky('#3A2A86', '#8B4FB0', '#F08A7E'),
  specks(4, 0.7),
  props([ferrisWheel, -230, 250, 330], [circusTent, 250, 330, 230]),
  floor('#5B3F8C', '#8E6CC0'),
  bunting,
);
export const iceCave = place(
  'ice cave',
  sky('#9BD4F5', '#E6F8FF'),
  bricks(0.35, 190, 96),
  hills(240, '#CDEBFA'),
  floor('#B5E0F5', white),
  canopy('#6DBFEA', '#B5E7FF'),
);
export const backstage = place(
  'backstage',
  sky('#6B2346', '#B24A5E'),
  beams(-560, 0.14),
  planks,
  curtains('berry'),
  props([trophy, -298, 530, 90], [scissors, 298, 540, 70]),
);
export const armoury = place(
  'armoury',
  sky('#8FA3C9', '#D8E2F2'),
  bricks(0.3, 120, 80),
  chequers('#AEBBD6'),
  curtains('navy'),
);
export const fancyDress = place(
  'fancy dress',
  sky('#B7F0C2', '#F1FFE9'),
  stripes(white, 0.5, 100),
  chequers('#FFD3E4'),
  bunting,
  props([yarn, -298, 540, 80]),
);
