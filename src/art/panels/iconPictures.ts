import abacus from '~icons/fluent-emoji-flat/abacus?raw';
import alembic from '~icons/fluent-emoji-flat/alembic?raw';
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import artist from '~icons/fluent-emoji-flat/artist?raw';
import artistPalette from '~icons/fluent-emoji-flat/artist-palette?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import axe from '~icons/fluent-emoji-flat/axe?raw';
import babyChick from '~icons/fluent-emoji-flat/baby-chick?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import battery from '~icons/fluent-emoji-flat/battery?raw';
import bear from '~icons/fluent-emoji-flat/bear?raw';
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import bowling from '~icons/fluent-emoji-flat/bowling?raw';
import boxingGlove from '~icons/fluent-emoji-flat/boxing-glove?raw';
import boy from '~icons/fluent-emoji-flat/boy?raw';
import brain from '~icons/fluent-emoji-flat/brain?raw';
import brick from '~icons/fluent-emoji-flat/brick?raw';
import broom from '~icons/fluent-emoji-flat/broom?raw';
import bucket from '~icons/fluent-emoji-flat/bucket?raw';
import bullseye from '~icons/fluent-emoji-flat/bullseye?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import busStop from '~icons/fluent-emoji-flat/bus-stop?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import canoe from '~icons/fluent-emoji-flat/canoe?raw';
import carpentrySaw from '~icons/fluent-emoji-flat/carpentry-saw?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import chains from '~icons/fluent-emoji-flat/chains?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import chessPawn from '~icons/fluent-emoji-flat/chess-pawn?raw';
import child from '~icons/fluent-emoji-flat/child?raw';
import clownFace from '~icons/fluent-emoji-flat/clown-face?raw';
import compass from '~icons/fluent-emoji-flat/compass?raw';
import constructionWorker from '~icons/fluent-emoji-flat/construction-worker?raw';
import convenienceStore from '~icons/fluent-emoji-flat/convenience-store?raw';
import cook from '~icons/fluent-emoji-flat/cook?raw';
import couchAndLamp from '~icons/fluent-emoji-flat/couch-and-lamp?raw';
import cowFace from '~icons/fluent-emoji-flat/cow-face?raw';
import crayon from '~icons/fluent-emoji-flat/crayon?raw';
import crocodile from '~icons/fluent-emoji-flat/crocodile?raw';
import crossedSwords from '~icons/fluent-emoji-flat/crossed-swords?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import dango from '~icons/fluent-emoji-flat/dango?raw';
import detective from '~icons/fluent-emoji-flat/detective?raw';
import dogFace from '~icons/fluent-emoji-flat/dog-face?raw';
import door from '~icons/fluent-emoji-flat/door?raw';
import dragonFace from '~icons/fluent-emoji-flat/dragon-face?raw';
import dress from '~icons/fluent-emoji-flat/dress?raw';
import droplet from '~icons/fluent-emoji-flat/droplet?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import electricPlug from '~icons/fluent-emoji-flat/electric-plug?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import eyes from '~icons/fluent-emoji-flat/eyes?raw';
import faceWithThermometer from '~icons/fluent-emoji-flat/face-with-thermometer?raw';
import ferrisWheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import fireExtinguisher from '~icons/fluent-emoji-flat/fire-extinguisher?raw';
import firecracker from '~icons/fluent-emoji-flat/firecracker?raw';
import firefighter from '~icons/fluent-emoji-flat/firefighter?raw';
import fireworks from '~icons/fluent-emoji-flat/fireworks?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import footprints from '~icons/fluent-emoji-flat/footprints?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import girl from '~icons/fluent-emoji-flat/girl?raw';
import goalNet from '~icons/fluent-emoji-flat/goal-net?raw';
import goat from '~icons/fluent-emoji-flat/goat?raw';
import guard from '~icons/fluent-emoji-flat/guard?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import hamster from '~icons/fluent-emoji-flat/hamster?raw';
import healthWorker from '~icons/fluent-emoji-flat/health-worker?raw';
import hedgehog from '~icons/fluent-emoji-flat/hedgehog?raw';
import helicopter from '~icons/fluent-emoji-flat/helicopter?raw';
import highVoltage from '~icons/fluent-emoji-flat/high-voltage?raw';
import hole from '~icons/fluent-emoji-flat/hole?raw';
import hook from '~icons/fluent-emoji-flat/hook?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import ice from '~icons/fluent-emoji-flat/ice?raw';
import iceCream from '~icons/fluent-emoji-flat/ice-cream?raw';
import joystick from '~icons/fluent-emoji-flat/joystick?raw';
import kangaroo from '~icons/fluent-emoji-flat/kangaroo?raw';
import kitchenKnife from '~icons/fluent-emoji-flat/kitchen-knife?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import ladder from '~icons/fluent-emoji-flat/ladder?raw';
import leafyGreen from '~icons/fluent-emoji-flat/leafy-green?raw';
import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import link from '~icons/fluent-emoji-flat/link?raw';
import lion from '~icons/fluent-emoji-flat/lion?raw';
import lizard from '~icons/fluent-emoji-flat/lizard?raw';
import locomotive from '~icons/fluent-emoji-flat/locomotive?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import longDrum from '~icons/fluent-emoji-flat/long-drum?raw';
import luggage from '~icons/fluent-emoji-flat/luggage?raw';
import magnet from '~icons/fluent-emoji-flat/magnet?raw';
import magnifyingGlassTiltedLeft from '~icons/fluent-emoji-flat/magnifying-glass-tilted-left?raw';
import mechanic from '~icons/fluent-emoji-flat/mechanic?raw';
import memo from '~icons/fluent-emoji-flat/memo?raw';
import mobilePhone from '~icons/fluent-emoji-flat/mobile-phone?raw';
import moneyBag from '~icons/fluent-emoji-flat/money-bag?raw';
import monkeyFace from '~icons/fluent-emoji-flat/monkey-face?raw';
import motorway from '~icons/fluent-emoji-flat/motorway?raw';
import mouseFace from '~icons/fluent-emoji-flat/mouse-face?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import nerdFace from '~icons/fluent-emoji-flat/nerd-face?raw';
import ninja from '~icons/fluent-emoji-flat/ninja?raw';
import nutAndBolt from '~icons/fluent-emoji-flat/nut-and-bolt?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import oden from '~icons/fluent-emoji-flat/oden?raw';
import oldKey from '~icons/fluent-emoji-flat/old-key?raw';
import oldMan from '~icons/fluent-emoji-flat/old-man?raw';
import oldWoman from '~icons/fluent-emoji-flat/old-woman?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import packagePicture from '~icons/fluent-emoji-flat/package?raw';
import paintbrush from '~icons/fluent-emoji-flat/paintbrush?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import parachute from '~icons/fluent-emoji-flat/parachute?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import pencil from '~icons/fluent-emoji-flat/pencil?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import pick from '~icons/fluent-emoji-flat/pick?raw';
import pickupTruck from '~icons/fluent-emoji-flat/pickup-truck?raw';
import pig from '~icons/fluent-emoji-flat/pig?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import pizza from '~icons/fluent-emoji-flat/pizza?raw';
import policeCar from '~icons/fluent-emoji-flat/police-car?raw';
import policeOfficer from '~icons/fluent-emoji-flat/police-officer?raw';
import potOfFood from '~icons/fluent-emoji-flat/pot-of-food?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import prince from '~icons/fluent-emoji-flat/prince?raw';
import princess from '~icons/fluent-emoji-flat/princess?raw';
import puzzlePiece from '~icons/fluent-emoji-flat/puzzle-piece?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import raccoon from '~icons/fluent-emoji-flat/raccoon?raw';
import racingCar from '~icons/fluent-emoji-flat/racing-car?raw';
import raisedFist from '~icons/fluent-emoji-flat/raised-fist?raw';
import raisedHand from '~icons/fluent-emoji-flat/raised-hand?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import redEnvelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import redPaperLantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import ringBuoy from '~icons/fluent-emoji-flat/ring-buoy?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import shark from '~icons/fluent-emoji-flat/shark?raw';
import sheafOfRice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import shield from '~icons/fluent-emoji-flat/shield?raw';
import ship from '~icons/fluent-emoji-flat/ship?raw';
import shoppingCart from '~icons/fluent-emoji-flat/shopping-cart?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import snowCappedMountain from '~icons/fluent-emoji-flat/snow-capped-mountain?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import speedboat from '~icons/fluent-emoji-flat/speedboat?raw';
import spider from '~icons/fluent-emoji-flat/spider?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import stethoscope from '~icons/fluent-emoji-flat/stethoscope?raw';
import stopwatch from '~icons/fluent-emoji-flat/stopwatch?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import student from '~icons/fluent-emoji-flat/student?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import sunglasses from '~icons/fluent-emoji-flat/sunglasses?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import taxi from '~icons/fluent-emoji-flat/taxi?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import telescope from '~icons/fluent-emoji-flat/telescope?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import tigerFace from '~icons/fluent-emoji-flat/tiger-face?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import triangularRuler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import umbrella from '~icons/fluent-emoji-flat/umbrella?raw';
import watch from '~icons/fluent-emoji-flat/watch?raw';
import waterPistol from '~icons/fluent-emoji-flat/water-pistol?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import wood from '~icons/fluent-emoji-flat/wood?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';

/** The pictures of the set that game icons use; load this file with the windows that show them. */
export const iconPictures = {
  abacus: abacus,
  alembic: alembic,
  anchor: anchor,
  artist: artist,
  'artist-palette': artistPalette,
  automobile: automobile,
  axe: axe,
  'baby-chick': babyChick,
  backpack: backpack,
  balloon: balloon,
  basket: basket,
  basketball: basketball,
  battery: battery,
  bear: bear,
  bomb: bomb,
  bone: bone,
  bowling: bowling,
  'boxing-glove': boxingGlove,
  boy: boy,
  brain: brain,
  brick: brick,
  broom: broom,
  bucket: bucket,
  bullseye: bullseye,
  bus: bus,
  'bus-stop': busStop,
  butterfly: butterfly,
  canoe: canoe,
  'carpentry-saw': carpentrySaw,
  carrot: carrot,
  'cat-face': catFace,
  chains: chains,
  'cheese-wedge': cheeseWedge,
  'cherry-blossom': cherryBlossom,
  'chess-pawn': chessPawn,
  child: child,
  'clown-face': clownFace,
  compass: compass,
  'construction-worker': constructionWorker,
  'convenience-store': convenienceStore,
  cook: cook,
  'couch-and-lamp': couchAndLamp,
  'cow-face': cowFace,
  crayon: crayon,
  crocodile: crocodile,
  'crossed-swords': crossedSwords,
  crown: crown,
  cupcake: cupcake,
  dango: dango,
  detective: detective,
  'dog-face': dogFace,
  door: door,
  'dragon-face': dragonFace,
  dress: dress,
  droplet: droplet,
  dumpling: dumpling,
  'electric-plug': electricPlug,
  elephant: elephant,
  eyes: eyes,
  'face-with-thermometer': faceWithThermometer,
  'ferris-wheel': ferrisWheel,
  fire: fire,
  'fire-extinguisher': fireExtinguisher,
  firecracker: firecracker,
  firefighter: firefighter,
  fireworks: fireworks,
  fish: fish,
  footprints: footprints,
  fox: fox,
  frog: frog,
  'gem-stone': gemStone,
  girl: girl,
  'goal-net': goalNet,
  goat: goat,
  guard: guard,
  hammer: hammer,
  hamster: hamster,
  'health-worker': healthWorker,
  hedgehog: hedgehog,
  helicopter: helicopter,
  'high-voltage': highVoltage,
  hole: hole,
  hook: hook,
  house: house,
  hut: hut,
  ice: ice,
  'ice-cream': iceCream,
  joystick: joystick,
  kangaroo: kangaroo,
  'kitchen-knife': kitchenKnife,
  koala: koala,
  ladder: ladder,
  'leafy-green': leafyGreen,
  'light-bulb': lightBulb,
  link: link,
  lion: lion,
  lizard: lizard,
  locomotive: locomotive,
  lollipop: lollipop,
  'long-drum': longDrum,
  luggage: luggage,
  magnet: magnet,
  'magnifying-glass-tilted-left': magnifyingGlassTiltedLeft,
  mechanic: mechanic,
  memo: memo,
  'mobile-phone': mobilePhone,
  'money-bag': moneyBag,
  'monkey-face': monkeyFace,
  motorway: motorway,
  'mouse-face': mouseFace,
  mushroom: mushroom,
  ninja: ninja,
  'nut-and-bolt': nutAndBolt,
  octopus: octopus,
  oden: oden,
  'old-key': oldKey,
  'old-man': oldMan,
  'old-woman': oldWoman,
  owl: owl,
  package: packagePicture,
  paintbrush: paintbrush,
  'palm-tree': palmTree,
  panda: panda,
  parachute: parachute,
  parrot: parrot,
  pencil: pencil,
  penguin: penguin,
  pick: pick,
  'pickup-truck': pickupTruck,
  pig: pig,
  'pig-face': pigFace,
  pizza: pizza,
  'police-car': policeCar,
  'police-officer': policeOfficer,
  'pot-of-food': potOfFood,
  'potted-plant': pottedPlant,
  prince: prince,
  princess: princess,
  'puzzle-piece': puzzlePiece,
  'rabbit-face': rabbitFace,
  raccoon: raccoon,
  'racing-car': racingCar,
  'raised-fist': raisedFist,
  'raised-hand': raisedHand,
  'red-apple': redApple,
  'red-envelope': redEnvelope,
  'red-heart': redHeart,
  'red-paper-lantern': redPaperLantern,
  'ring-buoy': ringBuoy,
  robot: robot,
  scissors: scissors,
  shark: shark,
  'sheaf-of-rice': sheafOfRice,
  shield: shield,
  ship: ship,
  'shopping-cart': shoppingCart,
  snail: snail,
  'snow-capped-mountain': snowCappedMountain,
  'soccer-ball': soccerBall,
  speedboat: speedboat,
  spider: spider,
  star: star,
  stethoscope: stethoscope,
  stopwatch: stopwatch,
  strawberry: strawberry,
  student: student,
  sunflower: sunflower,
  sunglasses: sunglasses,
  tangerine: tangerine,
  taxi: taxi,
  'nerd-face': nerdFace,
  'teddy-bear': teddyBear,
  telescope: telescope,
  television: television,
  'tiger-face': tigerFace,
  toolbox: toolbox,
  'triangular-ruler': triangularRuler,
  'tropical-fish': tropicalFish,
  tulip: tulip,
  umbrella: umbrella,
  watch: watch,
  'water-pistol': waterPistol,
  watermelon: watermelon,
  wood: wood,
  'wrapped-gift': wrappedGift,
  wrench: wrench,
  yarn: yarn,
};
