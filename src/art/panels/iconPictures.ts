import airplane from '~icons/fluent-emoji-flat/airplane?raw';
import alien from '~icons/fluent-emoji-flat/alien?raw';
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import artist from '~icons/fluent-emoji-flat/artist?raw';
import artistPalette from '~icons/fluent-emoji-flat/artist-palette?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import babyChick from '~icons/fluent-emoji-flat/baby-chick?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import baguetteBread from '~icons/fluent-emoji-flat/baguette-bread?raw';
import balanceScale from '~icons/fluent-emoji-flat/balance-scale?raw';
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import battery from '~icons/fluent-emoji-flat/battery?raw';
import bear from '~icons/fluent-emoji-flat/bear?raw';
import beverageBox from '~icons/fluent-emoji-flat/beverage-box?raw';
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import boy from '~icons/fluent-emoji-flat/boy?raw';
import brick from '~icons/fluent-emoji-flat/brick?raw';
import bullseye from '~icons/fluent-emoji-flat/bullseye?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import camel from '~icons/fluent-emoji-flat/camel?raw';
import canoe from '~icons/fluent-emoji-flat/canoe?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import chains from '~icons/fluent-emoji-flat/chains?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import chessPawn from '~icons/fluent-emoji-flat/chess-pawn?raw';
import child from '~icons/fluent-emoji-flat/child?raw';
import constructionWorker from '~icons/fluent-emoji-flat/construction-worker?raw';
import convenienceStore from '~icons/fluent-emoji-flat/convenience-store?raw';
import cook from '~icons/fluent-emoji-flat/cook?raw';
import cowFace from '~icons/fluent-emoji-flat/cow-face?raw';
import crayon from '~icons/fluent-emoji-flat/crayon?raw';
import crocodile from '~icons/fluent-emoji-flat/crocodile?raw';
import crossedSwords from '~icons/fluent-emoji-flat/crossed-swords?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import cupWithStraw from '~icons/fluent-emoji-flat/cup-with-straw?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import dango from '~icons/fluent-emoji-flat/dango?raw';
import detective from '~icons/fluent-emoji-flat/detective?raw';
import dogFace from '~icons/fluent-emoji-flat/dog-face?raw';
import door from '~icons/fluent-emoji-flat/door?raw';
import dragonFace from '~icons/fluent-emoji-flat/dragon-face?raw';
import dress from '~icons/fluent-emoji-flat/dress?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import electricPlug from '~icons/fluent-emoji-flat/electric-plug?raw';
import faceWithThermometer from '~icons/fluent-emoji-flat/face-with-thermometer?raw';
import ferrisWheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import firecracker from '~icons/fluent-emoji-flat/firecracker?raw';
import fireworks from '~icons/fluent-emoji-flat/fireworks?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import flashlight from '~icons/fluent-emoji-flat/flashlight?raw';
import footprints from '~icons/fluent-emoji-flat/footprints?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import framedPicture from '~icons/fluent-emoji-flat/framed-picture?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import girl from '~icons/fluent-emoji-flat/girl?raw';
import goalNet from '~icons/fluent-emoji-flat/goal-net?raw';
import goat from '~icons/fluent-emoji-flat/goat?raw';
import gorilla from '~icons/fluent-emoji-flat/gorilla?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import guard from '~icons/fluent-emoji-flat/guard?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import hamster from '~icons/fluent-emoji-flat/hamster?raw';
import herb from '~icons/fluent-emoji-flat/herb?raw';
import highVoltage from '~icons/fluent-emoji-flat/high-voltage?raw';
import hole from '~icons/fluent-emoji-flat/hole?raw';
import honeybee from '~icons/fluent-emoji-flat/honeybee?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import jar from '~icons/fluent-emoji-flat/jar?raw';
import kitchenKnife from '~icons/fluent-emoji-flat/kitchen-knife?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import ladder from '~icons/fluent-emoji-flat/ladder?raw';
import leafyGreen from '~icons/fluent-emoji-flat/leafy-green?raw';
import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import link from '~icons/fluent-emoji-flat/link?raw';
import lion from '~icons/fluent-emoji-flat/lion?raw';
import locomotive from '~icons/fluent-emoji-flat/locomotive?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import longDrum from '~icons/fluent-emoji-flat/long-drum?raw';
import luggage from '~icons/fluent-emoji-flat/luggage?raw';
import magnifyingGlassTiltedLeft from '~icons/fluent-emoji-flat/magnifying-glass-tilted-left?raw';
import melon from '~icons/fluent-emoji-flat/melon?raw';
import memo from '~icons/fluent-emoji-flat/memo?raw';
import mobilePhone from '~icons/fluent-emoji-flat/mobile-phone?raw';
import moneyBag from '~icons/fluent-emoji-flat/money-bag?raw';
import monkeyFace from '~icons/fluent-emoji-flat/monkey-face?raw';
import motorway from '~icons/fluent-emoji-flat/motorway?raw';
import mouseFace from '~icons/fluent-emoji-flat/mouse-face?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import nerdFace from '~icons/fluent-emoji-flat/nerd-face?raw';
import ninja from '~icons/fluent-emoji-flat/ninja?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import oldMan from '~icons/fluent-emoji-flat/old-man?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import paintbrush from '~icons/fluent-emoji-flat/paintbrush?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import parachute from '~icons/fluent-emoji-flat/parachute?raw';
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
import prince from '~icons/fluent-emoji-flat/prince?raw';
import puzzlePiece from '~icons/fluent-emoji-flat/puzzle-piece?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import raccoon from '~icons/fluent-emoji-flat/raccoon?raw';
import raisedHand from '~icons/fluent-emoji-flat/raised-hand?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import redEnvelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import redPaperLantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import ringBuoy from '~icons/fluent-emoji-flat/ring-buoy?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import seedling from '~icons/fluent-emoji-flat/seedling?raw';
import shark from '~icons/fluent-emoji-flat/shark?raw';
import sheafOfRice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import shield from '~icons/fluent-emoji-flat/shield?raw';
import ship from '~icons/fluent-emoji-flat/ship?raw';
import shoppingCart from '~icons/fluent-emoji-flat/shopping-cart?raw';
import snake from '~icons/fluent-emoji-flat/snake?raw';
import sneezingFace from '~icons/fluent-emoji-flat/sneezing-face?raw';
import snowCappedMountain from '~icons/fluent-emoji-flat/snow-capped-mountain?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import speedboat from '~icons/fluent-emoji-flat/speedboat?raw';
import spider from '~icons/fluent-emoji-flat/spider?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import stethoscope from '~icons/fluent-emoji-flat/stethoscope?raw';
import stopwatch from '~icons/fluent-emoji-flat/stopwatch?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tShirt from '~icons/fluent-emoji-flat/t-shirt?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import taxi from '~icons/fluent-emoji-flat/taxi?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import tigerFace from '~icons/fluent-emoji-flat/tiger-face?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import topHat from '~icons/fluent-emoji-flat/top-hat?raw';
import triangularRuler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import waterPistol from '~icons/fluent-emoji-flat/water-pistol?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import wolf from '~icons/fluent-emoji-flat/wolf?raw';
import wood from '~icons/fluent-emoji-flat/wood?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';

/** The pictures of the set that game icons use; load this file with the windows that show them. */
export const iconPictures = {
  airplane: airplane,
  alien: alien,
  anchor: anchor,
  artist: artist,
  'artist-palette': artistPalette,
  automobile: automobile,
  'baby-chick': babyChick,
  backpack: backpack,
  'baguette-bread': baguetteBread,
  'balance-scale': balanceScale,
  balloon: balloon,
  basketball: basketball,
  battery: battery,
  bear: bear,
  'beverage-box': beverageBox,
  bomb: bomb,
  bone: bone,
  boy: boy,
  brick: brick,
  bullseye: bullseye,
  bus: bus,
  butterfly: butterfly,
  camel: camel,
  canoe: canoe,
  carrot: carrot,
  'cat-face': catFace,
  chains: chains,
  'cheese-wedge': cheeseWedge,
  cherries: cherries,
  'cherry-blossom': cherryBlossom,
  'chess-pawn': chessPawn,
  child: child,
  'construction-worker': constructionWorker,
  'convenience-store': convenienceStore,
  cook: cook,
  'cow-face': cowFace,
  crayon: crayon,
  crocodile: crocodile,
  'crossed-swords': crossedSwords,
  crown: crown,
  'cup-with-straw': cupWithStraw,
  cupcake: cupcake,
  dango: dango,
  detective: detective,
  'dog-face': dogFace,
  door: door,
  'dragon-face': dragonFace,
  dress: dress,
  dumpling: dumpling,
  'electric-plug': electricPlug,
  'face-with-thermometer': faceWithThermometer,
  'ferris-wheel': ferrisWheel,
  firecracker: firecracker,
  fireworks: fireworks,
  fish: fish,
  flashlight: flashlight,
  footprints: footprints,
  fox: fox,
  'framed-picture': framedPicture,
  frog: frog,
  'gem-stone': gemStone,
  girl: girl,
  'goal-net': goalNet,
  goat: goat,
  gorilla: gorilla,
  grapes: grapes,
  guard: guard,
  hammer: hammer,
  hamster: hamster,
  herb: herb,
  'high-voltage': highVoltage,
  hole: hole,
  honeybee: honeybee,
  house: house,
  hut: hut,
  jar: jar,
  'kitchen-knife': kitchenKnife,
  koala: koala,
  ladder: ladder,
  'leafy-green': leafyGreen,
  'light-bulb': lightBulb,
  link: link,
  lion: lion,
  locomotive: locomotive,
  lollipop: lollipop,
  'long-drum': longDrum,
  luggage: luggage,
  'magnifying-glass-tilted-left': magnifyingGlassTiltedLeft,
  melon: melon,
  memo: memo,
  'mobile-phone': mobilePhone,
  'money-bag': moneyBag,
  'monkey-face': monkeyFace,
  motorway: motorway,
  'mouse-face': mouseFace,
  mushroom: mushroom,
  'nerd-face': nerdFace,
  ninja: ninja,
  octopus: octopus,
  'old-man': oldMan,
  owl: owl,
  package: parcel,
  paintbrush: paintbrush,
  'palm-tree': palmTree,
  panda: panda,
  parachute: parachute,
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
  prince: prince,
  'puzzle-piece': puzzlePiece,
  'rabbit-face': rabbitFace,
  raccoon: raccoon,
  'raised-hand': raisedHand,
  'red-apple': redApple,
  'red-envelope': redEnvelope,
  'red-heart': redHeart,
  'red-paper-lantern': redPaperLantern,
  'ring-buoy': ringBuoy,
  robot: robot,
  rock: rock,
  scissors: scissors,
  seedling: seedling,
  shark: shark,
  'sheaf-of-rice': sheafOfRice,
  shield: shield,
  ship: ship,
  'shopping-cart': shoppingCart,
  snake: snake,
  'sneezing-face': sneezingFace,
  'snow-capped-mountain': snowCappedMountain,
  snowflake: snowflake,
  'soccer-ball': soccerBall,
  speedboat: speedboat,
  spider: spider,
  star: star,
  stethoscope: stethoscope,
  stopwatch: stopwatch,
  strawberry: strawberry,
  sunflower: sunflower,
  't-shirt': tShirt,
  tangerine: tangerine,
  taxi: taxi,
  'teddy-bear': teddyBear,
  television: television,
  'tiger-face': tigerFace,
  toolbox: toolbox,
  'top-hat': topHat,
  'triangular-ruler': triangularRuler,
  tulip: tulip,
  turtle: turtle,
  'water-pistol': waterPistol,
  watermelon: watermelon,
  wolf: wolf,
  wood: wood,
  'wrapped-gift': wrappedGift,
  wrench: wrench,
  yarn: yarn,
};
