/*
 * Keeps a fixed table of everyday things, each an emoji picture with a name, a main colour and
 * some tags, and hands them out by name. The pictures come in as text, the table pairs each of
 * them with its description, and an index over the table is built once while the module loads.
 * Callers outside reach a thing only through the lookup, which throws for a name that isn't in the
 * table. A new thing needs an import and a row; the index picks it up by itself. Nothing here
 * changes after loading, so callers may ask in any order and as often as they like.
 */
import abacus from '~icons/fluent-emoji-flat/abacus?raw';
import accordion from '~icons/fluent-emoji-flat/accordion?raw';
import airplane from '~icons/fluent-emoji-flat/airplane?raw';
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import ambulance from '~icons/fluent-emoji-flat/ambulance?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import avocado from '~icons/fluent-emoji-flat/avocado?raw';
import axe from '~icons/fluent-emoji-flat/axe?raw';
import babyChick from '~icons/fluent-emoji-flat/baby-chick?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import baseball from '~icons/fluent-emoji-flat/baseball?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import bathtub from '~icons/fluent-emoji-flat/bathtub?raw';
import battery from '~icons/fluent-emoji-flat/battery?raw';
import bed from '~icons/fluent-emoji-flat/bed?raw';
import bell from '~icons/fluent-emoji-flat/bell?raw';
import bellPepper from '~icons/fluent-emoji-flat/bell-pepper?raw';
import bicycle from '~icons/fluent-emoji-flat/bicycle?raw';
import billedCap from '~icons/fluent-emoji-flat/billed-cap?raw';
import birthdayCake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import blowfish from '~icons/fluent-emoji-flat/blowfish?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import bowlWithSpoon from '~icons/fluent-emoji-flat/bowl-with-spoon?raw';
import bowling from '~icons/fluent-emoji-flat/bowling?raw';
import boxingGlove from '~icons/fluent-emoji-flat/boxing-glove?raw';
import bread from '~icons/fluent-emoji-flat/bread?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import broom from '~icons/fluent-emoji-flat/broom?raw';
import bubbleTea from '~icons/fluent-emoji-flat/bubble-tea?raw';
import bucket from '~icons/fluent-emoji-flat/bucket?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import camera from '~icons/fluent-emoji-flat/camera?raw';
import candle from '~icons/fluent-emoji-flat/candle?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import canoe from '~icons/fluent-emoji-flat/canoe?raw';
import carpentrySaw from '~icons/fluent-emoji-flat/carpentry-saw?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cat from '~icons/fluent-emoji-flat/cat?raw';
import chair from '~icons/fluent-emoji-flat/chair?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import chocolateBar from '~icons/fluent-emoji-flat/chocolate-bar?raw';
import chopsticks from '~icons/fluent-emoji-flat/chopsticks?raw';
import coat from '~icons/fluent-emoji-flat/coat?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import cookie from '~icons/fluent-emoji-flat/cookie?raw';
import cooking from '~icons/fluent-emoji-flat/cooking?raw';
import couchAndLamp from '~icons/fluent-emoji-flat/couch-and-lamp?raw';
import cow from '~icons/fluent-emoji-flat/cow?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import crayon from '~icons/fluent-emoji-flat/crayon?raw';
import croissant from '~icons/fluent-emoji-flat/croissant?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import cucumber from '~icons/fluent-emoji-flat/cucumber?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import deliveryTruck from '~icons/fluent-emoji-flat/delivery-truck?raw';
import desktopComputer from '~icons/fluent-emoji-flat/desktop-computer?raw';
import dog from '~icons/fluent-emoji-flat/dog?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import dove from '~icons/fluent-emoji-flat/dove?raw';
import dress from '~icons/fluent-emoji-flat/dress?raw';
import drum from '~icons/fluent-emoji-flat/drum?raw';
import duck from '~icons/fluent-emoji-flat/duck?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import earOfCorn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import egg from '~icons/fluent-emoji-flat/egg?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import electricPlug from '~icons/fluent-emoji-flat/electric-plug?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import ewe from '~icons/fluent-emoji-flat/ewe?raw';
import fallenLeaf from '~icons/fluent-emoji-flat/fallen-leaf?raw';
import faxMachine from '~icons/fluent-emoji-flat/fax-machine?raw';
import filmProjector from '~icons/fluent-emoji-flat/film-projector?raw';
import fireEngine from '~icons/fluent-emoji-flat/fire-engine?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import flyingSaucer from '~icons/fluent-emoji-flat/flying-saucer?raw';
import forkAndKnife from '~icons/fluent-emoji-flat/fork-and-knife?raw';
import framedPicture from '~icons/fluent-emoji-flat/framed-picture?raw';
import frenchFries from '~icons/fluent-emoji-flat/french-fries?raw';
import gameDie from '~icons/fluent-emoji-flat/game-die?raw';
import gemStone from '~icons/fluent-emoji-flat/gem-stone?raw';
import glassOfMilk from '~icons/fluent-emoji-flat/glass-of-milk?raw';
import glasses from '~icons/fluent-emoji-flat/glasses?raw';
import gloves from '~icons/fluent-emoji-flat/gloves?raw';
import graduationCap from '~icons/fluent-emoji-flat/graduation-cap?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import greenApple from '~icons/fluent-emoji-flat/green-apple?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import hamburger from '~icons/fluent-emoji-flat/hamburger?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import handbag from '~icons/fluent-emoji-flat/handbag?raw';
import headphone from '~icons/fluent-emoji-flat/headphone?raw';
import hedgehog from '~icons/fluent-emoji-flat/hedgehog?raw';
import helicopter from '~icons/fluent-emoji-flat/helicopter?raw';
import hikingBoot from '~icons/fluent-emoji-flat/hiking-boot?raw';
import honeyPot from '~icons/fluent-emoji-flat/honey-pot?raw';
import honeybee from '~icons/fluent-emoji-flat/honeybee?raw';
import hook from '~icons/fluent-emoji-flat/hook?raw';
import horse from '~icons/fluent-emoji-flat/horse?raw';
import hotBeverage from '~icons/fluent-emoji-flat/hot-beverage?raw';
import hotDog from '~icons/fluent-emoji-flat/hot-dog?raw';
import hotPepper from '~icons/fluent-emoji-flat/hot-pepper?raw';
import iceCream from '~icons/fluent-emoji-flat/ice-cream?raw';
import jar from '~icons/fluent-emoji-flat/jar?raw';
import jeans from '~icons/fluent-emoji-flat/jeans?raw';
import jellyfish from '~icons/fluent-emoji-flat/jellyfish?raw';
import joystick from '~icons/fluent-emoji-flat/joystick?raw';
import key from '~icons/fluent-emoji-flat/key?raw';
import kickScooter from '~icons/fluent-emoji-flat/kick-scooter?raw';
import kite from '~icons/fluent-emoji-flat/kite?raw';
import kiwiFruit from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import ladder from '~icons/fluent-emoji-flat/ladder?raw';
import ladyBeetle from '~icons/fluent-emoji-flat/lady-beetle?raw';
import laptop from '~icons/fluent-emoji-flat/laptop?raw';
import leafyGreen from '~icons/fluent-emoji-flat/leafy-green?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import lotionBottle from '~icons/fluent-emoji-flat/lotion-bottle?raw';
import magnet from '~icons/fluent-emoji-flat/magnet?raw';
import mango from '~icons/fluent-emoji-flat/mango?raw';
import maracas from '~icons/fluent-emoji-flat/maracas?raw';
import melon from '~icons/fluent-emoji-flat/melon?raw';
import microscope from '~icons/fluent-emoji-flat/microscope?raw';
import mirror from '~icons/fluent-emoji-flat/mirror?raw';
import mobilePhone from '~icons/fluent-emoji-flat/mobile-phone?raw';
import moneyBag from '~icons/fluent-emoji-flat/money-bag?raw';
import motorScooter from '~icons/fluent-emoji-flat/motor-scooter?raw';
import mouse from '~icons/fluent-emoji-flat/mouse?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import musicalKeyboard from '~icons/fluent-emoji-flat/musical-keyboard?raw';
import necktie from '~icons/fluent-emoji-flat/necktie?raw';
import notebook from '~icons/fluent-emoji-flat/notebook?raw';
import nutAndBolt from '~icons/fluent-emoji-flat/nut-and-bolt?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import oldKey from '~icons/fluent-emoji-flat/old-key?raw';
import onion from '~icons/fluent-emoji-flat/onion?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import paintbrush from '~icons/fluent-emoji-flat/paintbrush?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import parachute from '~icons/fluent-emoji-flat/parachute?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import peach from '~icons/fluent-emoji-flat/peach?raw';
import pear from '~icons/fluent-emoji-flat/pear?raw';
import pencil from '~icons/fluent-emoji-flat/pencil?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import pig from '~icons/fluent-emoji-flat/pig?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import pizza from '~icons/fluent-emoji-flat/pizza?raw';
import plunger from '~icons/fluent-emoji-flat/plunger?raw';
import policeCar from '~icons/fluent-emoji-flat/police-car?raw';
import popcorn from '~icons/fluent-emoji-flat/popcorn?raw';
import potOfFood from '~icons/fluent-emoji-flat/pot-of-food?raw';
import potato from '~icons/fluent-emoji-flat/potato?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import printer from '~icons/fluent-emoji-flat/printer?raw';
import puzzlePiece from '~icons/fluent-emoji-flat/puzzle-piece?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit?raw';
import racingCar from '~icons/fluent-emoji-flat/racing-car?raw';
import radio from '~icons/fluent-emoji-flat/radio?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import riceBall from '~icons/fluent-emoji-flat/rice-ball?raw';
import ring from '~icons/fluent-emoji-flat/ring?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import rollOfPaper from '~icons/fluent-emoji-flat/roll-of-paper?raw';
import rollerSkate from '~icons/fluent-emoji-flat/roller-skate?raw';
import rooster from '~icons/fluent-emoji-flat/rooster?raw';
import rose from '~icons/fluent-emoji-flat/rose?raw';
import runningShoe from '~icons/fluent-emoji-flat/running-shoe?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import salt from '~icons/fluent-emoji-flat/salt?raw';
import saxophone from '~icons/fluent-emoji-flat/saxophone?raw';
import scarf from '~icons/fluent-emoji-flat/scarf?raw';
import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import screwdriver from '~icons/fluent-emoji-flat/screwdriver?raw';
import shark from '~icons/fluent-emoji-flat/shark?raw';
import ship from '~icons/fluent-emoji-flat/ship?raw';
import skateboard from '~icons/fluent-emoji-flat/skateboard?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import soap from '~icons/fluent-emoji-flat/soap?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import socks from '~icons/fluent-emoji-flat/socks?raw';
import speedboat from '~icons/fluent-emoji-flat/speedboat?raw';
import sponge from '~icons/fluent-emoji-flat/sponge?raw';
import spoon from '~icons/fluent-emoji-flat/spoon?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import sunglasses from '~icons/fluent-emoji-flat/sunglasses?raw';
import sushi from '~icons/fluent-emoji-flat/sushi?raw';
import tShirt from '~icons/fluent-emoji-flat/t-shirt?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import taxi from '~icons/fluent-emoji-flat/taxi?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import telephone from '~icons/fluent-emoji-flat/telephone?raw';
import telescope from '~icons/fluent-emoji-flat/telescope?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import tennis from '~icons/fluent-emoji-flat/tennis?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import toothbrush from '~icons/fluent-emoji-flat/toothbrush?raw';
import topHat from '~icons/fluent-emoji-flat/top-hat?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import triangularRuler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import tropicalDrink from '~icons/fluent-emoji-flat/tropical-drink?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import trumpet from '~icons/fluent-emoji-flat/trumpet?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import umbrella from '~icons/fluent-emoji-flat/umbrella?raw';
import videoGame from '~icons/fluent-emoji-flat/video-game?raw';
import violin from '~icons/fluent-emoji-flat/violin?raw';
import volleyball from '~icons/fluent-emoji-flat/volleyball?raw';
import watch from '~icons/fluent-emoji-flat/watch?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import whale from '~icons/fluent-emoji-flat/whale?raw';
import womansHat from '~icons/fluent-emoji-flat/womans-hat?raw';
import wood from '~icons/fluent-emoji-flat/wood?raw';
import wrappedGift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import yoYo from '~icons/fluent-emoji-flat/yo-yo?raw';

/** A picture of the set as a thing in scenes and riddles: what it mainly looks like, what it is, where it belongs. */
export interface Prop {
  /**
   * The key for the lookup, so it must be unique in the table. It is spelled like the icon in the
   * import path, in small letters with hyphens, while the variable that holds the picture is in
   * camel case: `old-key` stands beside `oldKey`. Renaming a thing breaks each caller that asks
   * for the old name, and the compiler doesn't notice, since the type is a plain string.
   */
  readonly name: string;
  /**
   * The SVG markup itself, not an address: `?raw` makes the import yield the content as a string.
   * It can therefore be put into a larger drawing or have its colours replaced as text before it
   * is shown. It is the same string for everyone who asks, but strings can't change, so a
   * recoloured version is a new one and leaves this one as it was.
   */
  readonly raw: string;
  /**
   * One word, set by hand and not worked out from the picture, so it has to be looked at again if
   * the picture is swapped. A thing of several colours still gets a single one: the watermelon
   * counts as red, the penguin as white. The table uses eleven words: red, orange, yellow, green,
   * blue, purple, pink, brown, black, grey and white. The type allows any string, so a new
   * spelling such as `gray` would compile and silently form a group of its own.
   */
  readonly colour: string;
  /**
   * Single words that overlap on purpose: a lemon is `fruit`, `food` and `round`, and shares the
   * last with a volleyball. Some come together throughout the table: `fruit` and `vegetable` with
   * `food`, `flower` with `plant`, `fish` with `animal` and `sea`, and `vehicle` with one of
   * `road`, `flies` or `sea`. A new row should keep to that, or it falls out of the wider group.
   * The reverse doesn't hold: `sea` also covers boats, `flies` also covers a balloon and birds,
   * and drinks aren't `food`. `fish` is meant broadly, for the crab and the whale too. The order
   * has no fixed meaning, since `food` comes second for a banana but first for bread; test whether
   * a tag is contained, not which comes first.
   */
  readonly tags: readonly string[];
}

/**
 * Makes one row of the table, with the tags written as one string to keep rows short: `'animal
 * fish sea'` becomes three tags, `'school'` a list of one. The split is at each single space, so a
 * doubled space or one at the end would add an empty tag. All four arguments are strings, which
 * means that the compiler accepts them in a wrong order; a colour in the place of the tags would
 * only show when a thing is sought by its tag.
 */
const prop = (name: string, raw: string, colour: string, tags: string): Prop => ({
  name,
  raw,
  colour,
  tags: tags.split(' '),
});

/** Some 230 things; a file for the games that use many of them, since it holds all their pictures. */
const props: readonly Prop[] = [
  prop('abacus', abacus, 'orange', 'school'),
  prop('accordion', accordion, 'pink', 'music'),
  prop('airplane', airplane, 'grey', 'vehicle flies'),
  prop('alarm-clock', alarmClock, 'red', 'home'),
  prop('ambulance', ambulance, 'red', 'vehicle road'),
  prop('automobile', automobile, 'red', 'vehicle road'),
  prop('avocado', avocado, 'green', 'vegetable food'),
  prop('axe', axe, 'red', 'tool metal'),
  prop('baby-chick', babyChick, 'yellow', 'animal'),
  prop('backpack', backpack, 'red', 'school'),
  prop('balloon', balloon, 'red', 'toy flies'),
  prop('banana', banana, 'yellow', 'fruit food'),
  prop('baseball', baseball, 'white', 'sport round'),
  prop('basketball', basketball, 'orange', 'sport round'),
  prop('bathtub', bathtub, 'grey', 'bath'),
  prop('battery', battery, 'green', 'electric'),
  prop('bed', bed, 'purple', 'home wood'),
  prop('bell', bell, 'yellow', 'treasure'),
  prop('bell-pepper', bellPepper, 'green', 'vegetable food'),
  prop('bicycle', bicycle, 'black', 'vehicle road'),
  prop('billed-cap', billedCap, 'blue', 'clothes'),
  prop('birthday-cake', birthdayCake, 'yellow', 'food bakery'),
  prop('blowfish', blowfish, 'orange', 'animal fish sea'),
  prop('blueberries', blueberries, 'purple', 'fruit food round'),
  prop('books', books, 'green', 'school'),
  prop('bowl-with-spoon', bowlWithSpoon, 'blue', 'kitchen'),
  prop('bowling', bowling, 'white', 'sport'),
  prop('boxing-glove', boxingGlove, 'red', 'sport'),
  prop('bread', bread, 'orange', 'food bakery'),
  prop('broccoli', broccoli, 'green', 'vegetable food'),
  prop('broom', broom, 'yellow', 'bath tool'),
  prop('bubble-tea', bubbleTea, 'orange', 'drink'),
  prop('bucket', bucket, 'blue', 'bath tool'),
  prop('bus', bus, 'blue', 'vehicle road'),
  prop('butterfly', butterfly, 'orange', 'animal flies'),
  prop('cactus', cactus, 'green', 'plant'),
  prop('camera', camera, 'purple', 'electric'),
  prop('candle', candle, 'yellow', 'home'),
  prop('candy', candy, 'red', 'food sweet'),
  prop('canoe', canoe, 'blue', 'vehicle sea'),
  prop('carpentry-saw', carpentrySaw, 'grey', 'tool metal'),
  prop('carrot', carrot, 'orange', 'vegetable food'),
  prop('cat', cat, 'orange', 'animal'),
  prop('chair', chair, 'brown', 'home wood'),
  prop('cheese-wedge', cheeseWedge, 'yellow', 'food'),
  prop('cherries', cherries, 'red', 'fruit food'),
  prop('cherry-blossom', cherryBlossom, 'pink', 'plant flower'),
  prop('chocolate-bar', chocolateBar, 'brown', 'food sweet'),
  prop('chopsticks', chopsticks, 'red', 'kitchen'),
  prop('coat', coat, 'yellow', 'clothes'),
  prop('coconut', coconut, 'grey', 'fruit food round'),
  prop('cookie', cookie, 'orange', 'food bakery'),
  prop('cooking', cooking, 'black', 'kitchen metal'),
  prop('couch-and-lamp', couchAndLamp, 'blue', 'home'),
  prop('cow', cow, 'grey', 'animal'),
  prop('crab', crab, 'red', 'animal fish sea'),
  prop('crayon', crayon, 'green', 'school'),
  prop('croissant', croissant, 'orange', 'food bakery'),
  prop('crown', crown, 'yellow', 'worn'),
  prop('cucumber', cucumber, 'green', 'vegetable food'),
  prop('cupcake', cupcake, 'pink', 'food bakery'),
  prop('deciduous-tree', deciduousTree, 'green', 'plant'),
  prop('delivery-truck', deliveryTruck, 'yellow', 'vehicle road'),
  prop('desktop-computer', desktopComputer, 'blue', 'electric'),
  prop('dog', dog, 'orange', 'animal'),
  prop('dolphin', dolphin, 'blue', 'animal fish sea'),
  prop('doughnut', doughnut, 'brown', 'food bakery'),
  prop('dove', dove, 'white', 'animal flies'),
  prop('dress', dress, 'blue', 'clothes'),
  prop('drum', drum, 'white', 'music'),
  prop('duck', duck, 'grey', 'animal'),
  prop('dumpling', dumpling, 'yellow', 'food'),
  prop('ear-of-corn', earOfCorn, 'yellow', 'vegetable food'),
  prop('egg', egg, 'orange', 'food'),
  prop('eggplant', eggplant, 'purple', 'vegetable food'),
  prop('electric-plug', electricPlug, 'purple', 'electric'),
  prop('elephant', elephant, 'grey', 'animal'),
  prop('evergreen-tree', evergreenTree, 'green', 'plant'),
  prop('ewe', ewe, 'grey', 'animal'),
  prop('fallen-leaf', fallenLeaf, 'red', 'nature'),
  prop('fax-machine', faxMachine, 'purple', 'electric'),
  prop('film-projector', filmProjector, 'grey', 'electric'),
  prop('fire-engine', fireEngine, 'red', 'vehicle road'),
  prop('fish', fish, 'blue', 'animal fish sea'),
  prop('flying-saucer', flyingSaucer, 'grey', 'vehicle flies'),
  prop('fork-and-knife', forkAndKnife, 'grey', 'kitchen metal'),
  prop('framed-picture', framedPicture, 'orange', 'home wood'),
  prop('french-fries', frenchFries, 'red', 'food'),
  prop('game-die', gameDie, 'white', 'toy'),
  prop('gem-stone', gemStone, 'blue', 'treasure'),
  prop('glass-of-milk', glassOfMilk, 'white', 'drink'),
  prop('glasses', glasses, 'blue', 'worn'),
  prop('gloves', gloves, 'purple', 'clothes'),
  prop('graduation-cap', graduationCap, 'black', 'school'),
  prop('grapes', grapes, 'purple', 'fruit food'),
  prop('green-apple', greenApple, 'green', 'fruit food round'),
  prop('guitar', guitar, 'red', 'music'),
  prop('hamburger', hamburger, 'orange', 'food'),
  prop('hammer', hammer, 'brown', 'tool metal'),
  prop('handbag', handbag, 'brown', 'clothes'),
  prop('headphone', headphone, 'grey', 'music'),
  prop('hedgehog', hedgehog, 'brown', 'animal'),
  prop('helicopter', helicopter, 'orange', 'vehicle flies'),
  prop('hiking-boot', hikingBoot, 'yellow', 'clothes'),
  prop('honey-pot', honeyPot, 'orange', 'food'),
  prop('honeybee', honeybee, 'yellow', 'animal flies'),
  prop('hook', hook, 'yellow', 'tool'),
  prop('horse', horse, 'brown', 'animal'),
  prop('hot-beverage', hotBeverage, 'brown', 'drink'),
  prop('hot-dog', hotDog, 'orange', 'food'),
  prop('hot-pepper', hotPepper, 'red', 'vegetable food'),
  prop('ice-cream', iceCream, 'yellow', 'food sweet'),
  prop('jar', jar, 'blue', 'kitchen'),
  prop('jeans', jeans, 'blue', 'clothes'),
  prop('jellyfish', jellyfish, 'blue', 'animal fish sea'),
  prop('joystick', joystick, 'purple', 'electric'),
  prop('key', key, 'yellow', 'treasure'),
  prop('kick-scooter', kickScooter, 'blue', 'sport'),
  prop('kite', kite, 'yellow', 'toy'),
  prop('kiwi-fruit', kiwiFruit, 'green', 'fruit food round'),
  prop('ladder', ladder, 'brown', 'camp'),
  prop('lady-beetle', ladyBeetle, 'red', 'animal flies'),
  prop('laptop', laptop, 'blue', 'electric'),
  prop('leafy-green', leafyGreen, 'green', 'vegetable food'),
  prop('lemon', lemon, 'yellow', 'fruit food round'),
  prop('light-bulb', lightBulb, 'yellow', 'home'),
  prop('lollipop', lollipop, 'yellow', 'food sweet'),
  prop('lotion-bottle', lotionBottle, 'pink', 'bath'),
  prop('magnet', magnet, 'red', 'tool metal'),
  prop('mango', mango, 'yellow', 'fruit food'),
  prop('maracas', maracas, 'green', 'music'),
  prop('melon', melon, 'green', 'fruit food round'),
  prop('microscope', microscope, 'grey', 'school'),
  prop('mirror', mirror, 'blue', 'home'),
  prop('mobile-phone', mobilePhone, 'black', 'electric'),
  prop('money-bag', moneyBag, 'yellow', 'treasure'),
  prop('motor-scooter', motorScooter, 'red', 'vehicle road'),
  prop('mouse', mouse, 'grey', 'animal'),
  prop('mushroom', mushroom, 'red', 'vegetable food'),
  prop('musical-keyboard', musicalKeyboard, 'white', 'music'),
  prop('necktie', necktie, 'blue', 'clothes'),
  prop('notebook', notebook, 'purple', 'school'),
  prop('nut-and-bolt', nutAndBolt, 'grey', 'tool metal'),
  prop('octopus', octopus, 'orange', 'animal fish sea'),
  prop('old-key', oldKey, 'yellow', 'treasure'),
  prop('onion', onion, 'orange', 'vegetable food'),
  prop('owl', owl, 'brown', 'animal flies'),
  prop('paintbrush', paintbrush, 'red', 'school tool'),
  prop('palm-tree', palmTree, 'green', 'plant'),
  prop('parachute', parachute, 'yellow', 'vehicle flies'),
  prop('parrot', parrot, 'pink', 'animal flies'),
  prop('peach', peach, 'orange', 'fruit food round'),
  prop('pear', pear, 'green', 'fruit food'),
  prop('pencil', pencil, 'orange', 'school'),
  prop('penguin', penguin, 'white', 'animal'),
  prop('pig', pig, 'pink', 'animal'),
  prop('pineapple', pineapple, 'orange', 'fruit food'),
  prop('pizza', pizza, 'yellow', 'food bakery'),
  prop('plunger', plunger, 'red', 'bath tool'),
  prop('police-car', policeCar, 'grey', 'vehicle road'),
  prop('popcorn', popcorn, 'red', 'food'),
  prop('pot-of-food', potOfFood, 'grey', 'kitchen metal'),
  prop('potato', potato, 'orange', 'vegetable food'),
  prop('potted-plant', pottedPlant, 'green', 'home'),
  prop('printer', printer, 'grey', 'electric'),
  prop('puzzle-piece', puzzlePiece, 'green', 'toy'),
  prop('rabbit', rabbit, 'white', 'animal'),
  prop('racing-car', racingCar, 'red', 'vehicle road'),
  prop('radio', radio, 'grey', 'electric'),
  prop('red-apple', redApple, 'red', 'fruit food round'),
  prop('red-heart', redHeart, 'red', 'treasure'),
  prop('rice-ball', riceBall, 'white', 'food'),
  prop('ring', ring, 'grey', 'worn'),
  prop('robot', robot, 'grey', 'electric'),
  prop('rock', rock, 'grey', 'nature'),
  prop('rocket', rocket, 'red', 'vehicle flies'),
  prop('roll-of-paper', rollOfPaper, 'grey', 'bath'),
  prop('roller-skate', rollerSkate, 'red', 'sport'),
  prop('rooster', rooster, 'brown', 'animal'),
  prop('rose', rose, 'red', 'plant flower'),
  prop('running-shoe', runningShoe, 'grey', 'clothes'),
  prop('sailboat', sailboat, 'blue', 'vehicle sea'),
  prop('salt', salt, 'blue', 'kitchen'),
  prop('saxophone', saxophone, 'yellow', 'music'),
  prop('scarf', scarf, 'red', 'clothes'),
  prop('scissors', scissors, 'red', 'school'),
  prop('screwdriver', screwdriver, 'pink', 'tool metal'),
  prop('shark', shark, 'grey', 'animal fish sea'),
  prop('ship', ship, 'grey', 'vehicle sea'),
  prop('skateboard', skateboard, 'purple', 'sport'),
  prop('snail', snail, 'brown', 'animal'),
  prop('soap', soap, 'pink', 'bath'),
  prop('soccer-ball', soccerBall, 'white', 'sport round'),
  prop('socks', socks, 'blue', 'clothes'),
  prop('speedboat', speedboat, 'blue', 'vehicle sea'),
  prop('sponge', sponge, 'yellow', 'bath'),
  prop('spoon', spoon, 'grey', 'kitchen metal'),
  prop('star', star, 'yellow', 'treasure'),
  prop('strawberry', strawberry, 'red', 'fruit food'),
  prop('sunflower', sunflower, 'yellow', 'plant flower'),
  prop('sunglasses', sunglasses, 'black', 'worn'),
  prop('sushi', sushi, 'white', 'food'),
  prop('t-shirt', tShirt, 'green', 'clothes'),
  prop('tangerine', tangerine, 'orange', 'fruit food round'),
  prop('taxi', taxi, 'yellow', 'vehicle road'),
  prop('teapot', teapot, 'red', 'kitchen'),
  prop('teddy-bear', teddyBear, 'orange', 'home'),
  prop('telephone', telephone, 'red', 'electric'),
  prop('telescope', telescope, 'purple', 'camp'),
  prop('television', television, 'grey', 'electric'),
  prop('tennis', tennis, 'red', 'sport round'),
  prop('tent', tent, 'green', 'camp'),
  prop('tomato', tomato, 'red', 'vegetable food'),
  prop('toolbox', toolbox, 'red', 'tool'),
  prop('toothbrush', toothbrush, 'red', 'bath'),
  prop('top-hat', topHat, 'purple', 'clothes'),
  prop('tractor', tractor, 'green', 'vehicle road'),
  prop('triangular-ruler', triangularRuler, 'grey', 'school'),
  prop('trophy', trophy, 'yellow', 'treasure'),
  prop('tropical-drink', tropicalDrink, 'orange', 'drink'),
  prop('tropical-fish', tropicalFish, 'blue', 'animal fish sea'),
  prop('trumpet', trumpet, 'yellow', 'music'),
  prop('tulip', tulip, 'pink', 'plant flower'),
  prop('turtle', turtle, 'green', 'animal'),
  prop('umbrella', umbrella, 'purple', 'worn'),
  prop('video-game', videoGame, 'purple', 'toy'),
  prop('violin', violin, 'brown', 'music'),
  prop('volleyball', volleyball, 'white', 'sport round'),
  prop('watch', watch, 'blue', 'worn'),
  prop('watermelon', watermelon, 'red', 'fruit food round'),
  prop('whale', whale, 'blue', 'animal fish sea'),
  prop('womans-hat', womansHat, 'orange', 'clothes'),
  prop('wood', wood, 'brown', 'nature'),
  prop('wrapped-gift', wrappedGift, 'yellow', 'toy'),
  prop('wrench', wrench, 'grey', 'tool metal'),
  prop('yo-yo', yoYo, 'purple', 'toy'),
];

/**
 * Finds a thing without walking through the table on each call. It is filled while the module
 * loads, so it has to stand below the table: a `const` can't be read before its line has run. It
 * holds the very objects of the table, not copies. Of two rows with the same name the later one
 * would replace the earlier here without an error, although both would stay in the table. With a
 * `Map`, a word such as `constructor` is simply not found, whereas a plain object would answer
 * with something it inherits.
 */
const byName = new Map(props.map((p) => [p.name, p]));

/**
 * Gives the thing of exactly this name, or throws; it never returns undefined, so callers can read
 * the picture or the tags at once. Capitals and hyphens count: `alarm-clock` is found,
 * `alarmClock` and `Alarm-clock` are not. Repeated calls return the same shared object. Its fields
 * are read-only for the compiler alone, so code that gets round the types and changes one would
 * change it for every later caller; make a copy to alter something.
 */
export function propOf(name: string): Prop {
  // Undefined can only mean that the name is missing, because every value in the index is an
  // object. That is why a plain truth test is enough below and no separate `has` is needed.
  const found = byName.get(name);
  // A mistyped name stops here, with the word in the message, instead of surfacing later as a
  // missing picture somewhere in a drawing. Since any string compiles, this is the first moment at
  // which such a mistake shows. A caller that takes names from a list of its own thus fails at the
  // first wrong one.
  if (!found) throw new Error(`No such thing: ${name}`);
  // The throw above has ruled out undefined, so the compiler takes this as a `Prop` without an
  // assertion. Were that check removed, the return type would no longer fit under strict null
  // checks.
  return found;
}
