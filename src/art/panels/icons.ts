import type { Picture } from '../../engine/picture';
import { cutLetter } from '../drawing/letters';
import { numberLook, tint, tone, white } from '../drawing/palette';
import { at, clipped, drawing, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { sheepFace } from '../figures/sheepFace';
import { piece, slider } from '../things/boards';
import { fullVessel } from '../things/glass';
import { macaron } from '../things/goods';
import { ropeLook, strokes } from '../things/lines';
import { nail, nut, pin, ring, screw, wheel } from '../things/metal';
import { pipe } from '../things/pipes';
import { ball, coinDisc, kindBlock } from '../things/signs';
import { cone } from '../things/vehicles';
import { numberBlock, playingCard } from './cards';
import { iconPictures } from './iconPictures';
import { mahjongTile } from './tiles';

/** A picture of ours as a part of an icon, turned a little. */
const own = (picture: Picture, x: number, y: number, size: number, angle = 0) =>
  at(x, y, placed(picture.svg(), 0, 0, size), 1, angle);

function number(n: number, x: number, y: number, size: number, angle: number): string {
  const digit = cutLetter(String(n), 0, -0.04 * size, 0.62 * size, numberLook(n).tone.deep);
  return at(x, y, placed(numberBlock(n).svg(), 0, 0, 1.2 * size) + digit, 1, angle);
}

/** Things that the set lacks, around (0, 0) and about 64 across. */
const drawn = {
  '=sheep': () => placed(sheepFace, 0, 0, 64),
  '=numbers': () => number(2, -16, -12, 40, -8) + number(4, 14, 8, 46, 7),
  '=ten': () => own(mahjongTile('digit 4'), -16, -4, 56, -9) + own(mahjongTile('digit 6'), 16, 4, 56, 8),
  '=mahjong': () => own(mahjongTile('red'), -15, -4, 62, -9) + own(mahjongTile('bamboo 5'), 15, 5, 62, 8),
  '=card': () => own(playingCard('spades', 1), -12, -2, 68, -12) + own(playingCard('hearts', 13), 13, 3, 68, 9),
  '=blocks': () => own(kindBlock(0), -18, 12, 44) + own(kindBlock(5), 18, 12, 44) + own(kindBlock(2), 0, -20, 44),
  '=balls': () => own(ball(6), -17, 10, 44) + own(ball(3), 18, 13, 44) + own(ball(1), 2, -18, 44),
  '=coins': () => own(coinDisc(2), -14, -10, 50, -10) + own(coinDisc(2), 13, 11, 54, 8),
  '=tubes': () =>
    own(
      fullVessel('tube', [
        ['sky', 0.35],
        ['sun', 0.3],
      ]),
      -16,
      0,
      80,
      -5,
    ) +
    own(
      fullVessel('tube', [
        ['berry', 0.3],
        ['leaf', 0.4],
      ]),
      16,
      2,
      80,
      6,
    ),
  '=piece': () =>
    own(
      piece(
        [
          [0, 0],
          [0, 1],
          [1, 1],
        ],
        'grape',
        60,
      ),
      0,
      0,
      76,
      -6,
    ),
  '=slider': () =>
    own(slider(1, 2, 'sky'), -17, 0, 76) +
    own(slider(1, 1, 'sun'), 17, 16, 42) +
    own(slider(1, 1, 'berry'), 17, -17, 42),
  '=path': () =>
    own(
      piece(
        [
          [0, 0],
          [1, 0],
          [1, 1],
          [2, 1],
        ],
        'sun',
        60,
        false,
      ),
      0,
      0,
      84,
    ) + [-28, 0, 0, 28].map((x, i) => cutLetter(String(i + 1), x, i < 2 ? -14 : 14, 22, tone.sun.deep)).join(''),
  '=macaron': () => own(macaron(7), -10, -14, 56) + own(macaron(4), 10, 14, 58),
  '=nut': () => own(nut('leaf'), 0, -18, 64) + own(nut('berry'), 0, 2, 64) + own(nut('sky'), 0, 22, 64),
  '=nail': () => own(nail(), 0, 0, 80, 24),
  '=pin': () => own(pin(170), 0, 0, 96, -32),
  '=ring': () => own(ring('sky', 120, 50), -12, -6, 66) + own(ring('orange', 120, 50), 14, 10, 66, 160),
  '=gear': () => own(wheel(9, 120, 'sun'), -10, -8, 68) + own(wheel(8, 90, 'sky'), 24, 20, 46, 14),
  '=screw': () => own(screw('sun'), -14, -10, 48, 12) + own(screw('sky'), 16, 14, 48, 30),
  '=pipe': () =>
    own(pipe('bend', 1), -16, -16, 50) + own(pipe('bend', 1), 16, 16, 50, 180) + own(pipe('bend', 0), -16, 16, 50, 270),
  '=cone': () => own(cone(), 0, 0, 72),
  '=rope': () =>
    own(
      strokes(
        'icon rope',
        [
          [10, 50],
          [40, 12],
          [80, 88],
          [110, 44],
        ],
        ropeLook(),
        120,
        100,
      ),
      0,
      0,
      88,
    ),
  '=knot': () =>
    own(
      strokes(
        'icon knot',
        [
          [2, 60],
          [60, 66],
          [88, 34],
          [60, 14],
          [34, 36],
          [62, 70],
          [118, 56],
        ],
        ropeLook('berry'),
        120,
        90,
      ),
      0,
      0,
      92,
    ),
} satisfies Record<string, () => string>;

type Part = keyof typeof iconPictures | keyof typeof drawn;
type Floor = keyof typeof tint;

/** The darker strip on which the figure of an icon stands. */
const floors: Record<Floor, string> = {
  sky: '#93D6F8',
  leaf: '#98DDA0',
  sun: '#FAD273',
  berry: '#F9AEBA',
  grape: '#C4ADF7',
  peach: '#F8BC8B',
  mint: '#8FDCC8',
};

/** For every kind of game, in the order of their numbers: name, floor, a thing, a figure before it. */
export const icons: readonly (readonly [name: string, floor: Floor, thing: Part, figure?: Part])[] = [
  ['MainScrew', 'peach', 'nut-and-bolt', 'mechanic'],
  ['Main', 'sky', 'ferris-wheel', 'cat-face'],
  ['RecaptureQY', 'berry', 'red-heart', 'boy'],
  ['FillMedicine', 'mint', 'alembic', 'health-worker'],
  ['CutMaster', 'sun', 'kitchen-knife', 'cook'],
  ['FireFight', 'berry', 'fire-extinguisher', 'firefighter'],
  ['CrocodileCandy', 'mint', 'lollipop', 'crocodile'],
  ['CutFeed', 'sun', 'carrot', 'hamster'],
  ['LineMaze', 'grape', 'cheese-wedge', 'mouse-face'],
  ['PipelineConnect', 'sky', '=pipe', 'frog'],
  ['SheepGun', 'leaf', 'water-pistol', '=sheep'],
  ['FunnyShot', 'berry', 'bullseye', 'clown-face'],
  ['FindFault', 'sky', 'magnifying-glass-tilted-left', 'detective'],
  ['TwoPersonGame', 'grape', 'joystick', 'boy'],
  ['SharkRescue', 'sky', 'ring-buoy', 'shark'],
  ['DrawlinePuzzle', 'sun', 'pencil', 'fox'],
  ['JigsawPuzzle', 'mint', 'puzzle-piece', 'panda'],
  ['BallSeparate', 'grape', '=balls', 'penguin'],
  ['BrainHoleSort', 'peach', 'ice-cream', 'bear'],
  ['FunnyScrew', 'peach', '=screw', 'monkey-face'],
  ['River', 'sky', 'speedboat', 'dog-face'],
  ['GraphicChallenge', 'grape', 'triangular-ruler', 'owl'],
  ['RopeCutRescue', 'sun', 'scissors', 'girl'],
  ['EliminateBlocks', 'grape', '=blocks', 'frog'],
  ['FunnyBallShoot', 'peach', 'basketball', 'bear'],
  ['ClassSort', 'leaf', 'basket', 'rabbit-face'],
  ['BrainPourWater', 'berry', '=tubes', 'cow-face'],
  ['StandSort', 'sun', 'ladder', 'child'],
  ['IntellectOrange', 'leaf', 'tangerine', 'monkey-face'],
  ['OnlineRescue', 'mint', 'droplet', 'tulip'],
  ['DrawlineStorage', 'peach', 'pencil', 'package'],
  ['CutPaving', 'leaf', 'carpentry-saw', 'construction-worker'],
  ['ChuanchuanSort', 'leaf', 'dango', 'cook'],
  ['ConnectPipe', 'sky', 'wrench', 'fish'],
  ['DrawlineClassify', 'berry', 'pencil', 'basket'],
  ['CutRopeRescue', 'sky', 'scissors', 'monkey-face'],
  ['FunnyDrawPin', 'grape', '=pin', 'prince'],
  ['SaveNewYearPig', 'berry', 'firecracker', 'pig-face'],
  ['RiverChallenge', 'mint', 'canoe', '=sheep'],
  ['BuildBlockPave', 'peach', 'brick', 'racing-car'],
  ['DigitalDrawing', 'sun', 'crayon', 'koala'],
  ['PerspectChallenge', 'sky', 'eyes', 'cat-face'],
  ['NewYear1', 'sun', 'red-paper-lantern', 'child'],
  ['NewYear2', 'berry', 'red-envelope', 'girl'],
  ['NewYear3', 'peach', 'dumpling', 'panda'],
  ['NewYear4', 'grape', 'fireworks', 'tiger-face'],
  ['NewYear5', 'sun', 'long-drum', 'boy'],
  ['NewYear6', 'mint', 'wrapped-gift', 'old-man'],
  ['DigitalMerger', 'sky', '=numbers', 'bear'],
  ['QuickWitted', 'sun', 'high-voltage', 'fox'],
  ['EliminateRescue', 'berry', 'bomb', 'koala'],
  ['ObserveChallenge', 'sun', 'magnifying-glass-tilted-left', 'owl'],
  ['LineHome', 'leaf', 'house', 'pig-face'],
  ['IncisionWell', 'peach', 'axe', 'wood'],
  ['DyeingChallenge', 'mint', 'artist-palette', 'cat-face'],
  ['ActionGame', 'berry', 'boxing-glove', 'kangaroo'],
  ['FunnyMove', 'sun', 'package', 'elephant'],
  ['BrainIncision', 'peach', 'kitchen-knife', 'pizza'],
  ['FillBox', 'grape', '=piece', 'robot'],
  ['LittleDetective', 'sky', 'footprints', 'detective'],
  ['Peekaboo', 'leaf', 'potted-plant', 'cat-face'],
  ['LabyrinthTreasure', 'sun', 'old-key', 'ninja'],
  ['FunnyJigsawPuzzle', 'berry', 'puzzle-piece', 'rabbit-face'],
  ['SoldierWar', 'leaf', 'shield', 'guard'],
  ['CatchCow', 'peach', '=knot', 'cow-face'],
  ['EndgameMaster', 'grape', '=card', 'prince'],
  ['OneStrokeFinish', 'mint', 'pencil', 'snail'],
  ['BurnBrain', 'berry', 'fire', 'brain'],
  ['PavingShot', 'leaf', 'goal-net', 'soccer-ball'],
  ['BurrowSwitch', 'peach', 'hole', 'hamster'],
  ['ResponseChallenge', 'sky', 'stopwatch', 'rabbit-face'],
  ['CutRopeWearMatch', 'berry', 'dress', 'scissors'],
  ['DrawACircle', 'leaf', 'pencil', '=sheep'],
  ['BargainMaster', 'sun', 'money-bag', 'old-woman'],
  ['TrainGohome', 'sky', 'house', 'locomotive'],
  ['PavingFill', 'peach', '=piece', 'mouse-face'],
  ['Painter', 'grape', 'paintbrush', 'artist'],
  ['LogicalChalleng', 'mint', 'abacus', 'student'],
  ['DiagnosticMaster', 'sky', 'stethoscope', 'face-with-thermometer'],
  ['MysterySolver', 'grape', 'old-key', 'detective'],
  ['ReasonedCharge', 'leaf', 'electric-plug', 'mobile-phone'],
  ['SeekerMaster', 'mint', 'telescope', 'raccoon'],
  ['RingRemoval', 'sky', '=ring', 'octopus'],
  ['ExtremeRescue', 'peach', 'helicopter', 'boy'],
  ['SearchMaster', 'sun', 'backpack', 'raccoon'],
  ['UntieRopeRescue', 'grape', '=knot', 'princess'],
  ['PigGoHome', 'leaf', 'hut', 'pig-face'],
  ['ParkMaster', 'sky', '=cone', 'automobile'],
  ['BurnBrainProblem', 'sun', 'light-bulb', 'brain'],
  ['CorrectTypos', 'mint', 'memo', 'nerd-face'],
  ['DigRescue', 'peach', 'pick', 'dog-face'],
  ['GiveChange', 'leaf', '=coins', 'convenience-store'],
  ['NumLines', 'grape', '=numbers', 'pencil'],
  ['CirclePuzzle', 'sky', '=gear', 'puzzle-piece'],
  ['ReasonablePlanning', 'mint', 'compass', 'fox'],
  ['OneStrokePassDoor', 'berry', 'door', 'mouse-face'],
  ['MoveBlock', 'sky', 'ice', 'penguin'],
  ['ReasonableDemolition', 'peach', 'hammer', 'brick'],
  ['SaveGoal', 'leaf', 'goal-net', 'dog-face'],
  ['MathProblem', 'berry', '=numbers'],
  ['PullRopeRescue', 'leaf', 'hook', 'baby-chick'],
  ['BrainHoleShiftGrid', 'mint', '=path', 'cat-face'],
  ['ReasonableDrive', 'sun', 'motorway', 'bus'],
  ['GearRescue', 'grape', '=gear', 'mouse-face'],
  ['HandKnot', 'berry', '=knot', 'raised-hand'],
  ['StayWireDesign', 'sky', '=rope', 'robot'],
  ['SaveAnimals', 'leaf', 'umbrella', 'hedgehog'],
  ['MahjongTriple', 'leaf', '=mahjong', 'cat-face'],
  ['PourWater', 'sky', '=tubes'],
  ['CrazyCut', 'sun', 'kitchen-knife', 'watermelon'],
  ['AnimalsEliminate', 'mint', 'baby-chick', 'tiger-face'],
  ['SeparateChanllenge', 'peach', 'red-apple', 'carrot'],
  ['CoinCompose', 'grape', '=numbers', 'pig-face'],
  ['MjongCompose', 'mint', '=mahjong', 'panda'],
  ['MajhongLine', 'berry', '=mahjong', 'link'],
  ['DartBalloon', 'sky', 'balloon', 'bullseye'],
  ['MovePencil', 'sun', 'pencil', 'paintbrush'],
  ['AIChallege', 'grape', 'chess-pawn', 'robot'],
  ['FruitPackage', 'leaf', 'red-apple', 'package'],
  ['ChainVendingMachine', 'berry', 'oden', 'cook'],
  ['MoveRope', 'grape', '=rope', 'crossed-swords'],
  ['ShoppingCartSort', 'peach', 'strawberry', 'shopping-cart'],
  ['Dyeing', 'berry', 'droplet', 'lizard'],
  ['BlocksUpgrade', 'leaf', '=blocks', 'star'],
  ['MergingBalloon', 'grape', 'balloon', 'koala'],
  ['MergeBattle', 'berry', 'crossed-swords', 'lion'],
  ['FullBall', 'sky', '=balls', 'basket'],
  ['HunterMan', 'mint', 'police-officer', 'ninja'],
  ['ChickPackage', 'sun', 'baby-chick', 'pickup-truck'],
  ['BunchWool', 'berry', 'yarn', '=sheep'],
  ['KingLine', 'grape', 'crown', 'lion'],
  ['LightBulb', 'mint', 'light-bulb', 'battery'],
  ['JigsawClassify', 'sun', 'puzzle-piece', 'basket'],
  ['PackingElimination', 'peach', 'teddy-bear', 'package'],
  ['Majiang', 'peach', '=mahjong', 'fox'],
  ['ScrewGroup', 'mint', '=nut', 'wrench'],
  ['LineCircuit', 'sun', 'high-voltage', 'light-bulb'],
  ['PowerSocket', 'sky', 'electric-plug', 'television'],
  ['MovingBricks', 'peach', 'brick', 'construction-worker'],
  ['BrainCollect', 'berry', 'magnet', 'gem-stone'],
  ['HotPotElimination', 'berry', 'mushroom', 'pot-of-food'],
  ['MajhongElimination', 'sky', '=mahjong', 'tiger-face'],
  ['EliminateChain', 'mint', 'chains', 'frog'],
  ['TubeRescue', 'sky', '=pipe', 'tropical-fish'],
  ['PutOutNail', 'sun', '=nail', 'hammer'],
  ['MergeTen', 'grape', '=ten', 'owl'],
  ['CommandChannel', 'sky', 'anchor', 'ship'],
  ['CleanMaster', 'mint', 'broom', 'bucket'],
  ['DrawBridge', 'sky', 'pencil', 'taxi'],
  ['PiecingShape', 'grape', '=piece', 'puzzle-piece'],
  ['BlockCollide', 'sun', '=blocks', 'bowling'],
  ['FillInColor', 'berry', 'crayon', 'butterfly'],
  ['CarSort', 'leaf', 'taxi', 'police-car'],
  ['TrunkCollection', 'peach', 'sunglasses', 'luggage'],
  ['DogHeadEscape', 'leaf', 'bone', 'dog-face'],
  ['PaPaQuan', 'grape', 'watch', 'raised-fist'],
  ['GSKH', 'leaf', '=mahjong', 'cherry-blossom'],
  ['ParkingCar', 'mint', '=cone', 'taxi'],
  ['SpiderCard', 'grape', '=card', 'spider'],
  ['SaleHighPrice', 'sun', 'money-bag', 'parrot'],
  ['SharkStrand', 'peach', 'palm-tree', 'shark'],
  ['GetIntoCar', 'grape', 'crown', 'bus'],
  ['AirdropRescue', 'sky', 'parachute', 'package'],
  ['NewYearDragon1', 'berry', 'red-paper-lantern', 'dragon-face'],
  ['FlowerElimination', 'leaf', 'sunflower', 'tulip'],
  ['NewYearDragon2', 'sun', 'money-bag', 'dragon-face'],
  ['NewYearDragon3', 'peach', 'red-envelope', 'dragon-face'],
  ['NewYearDragon4', 'mint', 'star', 'dragon-face'],
  ['NewYearDragon5', 'grape', 'balloon', 'dragon-face'],
  ['NewYearDragon6', 'sky', '=coins', 'dragon-face'],
  ['NewYearDragon7', 'leaf', 'sheaf-of-rice', 'dragon-face'],
  ['PigArchCabbage', 'mint', 'leafy-green', 'pig-face'],
  ['HuaRongDao', 'sun', '=slider', 'guard'],
  ['NumLine', 'mint', '=numbers', 'snail'],
  ['PackMoneyBox', 'berry', '=coins', 'pig'],
  ['Placement', 'peach', 'couch-and-lamp', 'teddy-bear'],
  ['PackMacarons', 'berry', '=macaron', 'cupcake'],
  ['ReachTheTop', 'sky', 'snow-capped-mountain', 'goat'],
  ['ContainmentRescue', 'leaf', 'police-officer', 'raccoon'],
  ['BrainOnBus', 'sun', 'bus-stop', 'bus'],
  ['ScrewJam', 'sky', '=screw', 'toolbox'],
];

const markup = (part: Part): string =>
  part in drawn
    ? drawn[part as keyof typeof drawn]()
    : placed(iconPictures[part as keyof typeof iconPictures], 0, 0, 64);

/** The rounded tile that stands for a kind of game, by its number or its name. */
export function gameIcon(kind: number | string, size = 104): Picture {
  const entry = typeof kind === 'number' ? icons[kind] : icons.find(([name]) => name === kind);
  const [name, floor, thing, figure] = entry ?? icons[1];
  return drawing(
    `icon ${name} ${size}`,
    [0, 0, size, size],
    () => {
      const inner = [
        rect(0, 0, 104, 104, 0, tint[floor]),
        rect(0, 82, 104, 22, 0, floors[floor]),
        figure ? at(40, 38, markup(thing), 0.98) + at(69, 68, markup(figure), 0.9) : at(52, 52, markup(thing), 1.3),
      ];
      return at(0, 0, clipped('icon', rect(0, 0, 104, 104, 26, white), inner.join('')), size / 104);
    },
    0,
  );
}
