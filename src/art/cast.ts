/**
 * Everyone who plays. Each figure has a module of its own, so that a game's bundle holds only the pictures it uses;
 * this list costs nothing. Figures are data: `boy.with({ colour: tone.berry, wears: [crown, dagger] })` dresses one.
 */

// Toys: a head on the small body.

export { alien } from './figures/cast/alien';
export { baby } from './figures/cast/baby';
export { bandaged } from './figures/cast/bandaged';
export { bear } from './figures/cast/bear';
export { beard } from './figures/cast/beard';
export { blond } from './figures/cast/blond';
export { boy } from './figures/cast/boy';
export { cat } from './figures/cast/cat';
export { child } from './figures/cast/child';
export { clown } from './figures/cast/clown';
export { cold } from './figures/cast/cold';
export { cow } from './figures/cast/cow';
export { cured } from './figures/cast/cured';
export { curly } from './figures/cast/curly';
export { devil } from './figures/cast/devil';
export { dizzy } from './figures/cast/dizzy';
export { dog } from './figures/cast/dog';
export { dragon } from './figures/cast/dragon';
export { feverish } from './figures/cast/feverish';
export { fox } from './figures/cast/fox';
export { frog } from './figures/cast/frog';
export { girl } from './figures/cast/girl';
export { goblin } from './figures/cast/goblin';
export { hamster } from './figures/cast/hamster';
export { hen } from './figures/cast/hen';
export { horse } from './figures/cast/horse';
export { hot } from './figures/cast/hot';
export { joker } from './figures/cast/joker';
export { koala } from './figures/cast/koala';
export { lion } from './figures/cast/lion';
export { man } from './figures/cast/man';
export { masked } from './figures/cast/masked';
export { monkey } from './figures/cast/monkey';
export { mouse } from './figures/cast/mouse';
export { nauseated } from './figures/cast/nauseated';
export { nerd } from './figures/cast/nerd';
export { ogre } from './figures/cast/ogre';
export { oldMan } from './figures/cast/oldMan';
export { oldWoman } from './figures/cast/oldWoman';
export { panda } from './figures/cast/panda';
export { pig } from './figures/cast/pig';
export { polarBear } from './figures/cast/polarBear';
export { rabbit } from './figures/cast/rabbit';
export { raccoon } from './figures/cast/raccoon';
export { redhead } from './figures/cast/redhead';
export { robot } from './figures/cast/robot';
export { santa } from './figures/cast/santa';
export { sheep } from './figures/cast/sheep';
export { skeleton } from './figures/cast/skeleton';
export { sleepy } from './figures/cast/sleepy';
export { sneezing } from './figures/cast/sneezing';
export { tiger } from './figures/cast/tiger';
export { weary } from './figures/cast/weary';
export { wolf } from './figures/cast/wolf';
export { woman } from './figures/cast/woman';

// People with a trade.

export { artist } from './figures/cast/artist';
export { astronaut } from './figures/cast/astronaut';
export { bride } from './figures/cast/bride';
export { builder } from './figures/cast/builder';
export { cook } from './figures/cast/cook';
export { detective } from './figures/cast/detective';
export { doctor } from './figures/cast/doctor';
export { elf } from './figures/cast/elf';
export { farmer } from './figures/cast/farmer';
export { fireman } from './figures/cast/fireman';
export { gentleman } from './figures/cast/gentleman';
export { guard } from './figures/cast/guard';
export { hero } from './figures/cast/hero';
export { heroine } from './figures/cast/heroine';
export { judge } from './figures/cast/judge';
export { king } from './figures/cast/king';
export { mechanic } from './figures/cast/mechanic';
export { ninja } from './figures/cast/ninja';
export { officeWorker } from './figures/cast/officeWorker';
export { paintress } from './figures/cast/paintress';
export { pilot } from './figures/cast/pilot';
export { policeman } from './figures/cast/policeman';
export { prince } from './figures/cast/prince';
export { princess } from './figures/cast/princess';
export { student } from './figures/cast/student';
export { teacher } from './figures/cast/teacher';
export { technologist } from './figures/cast/technologist';
export { troll } from './figures/cast/troll';
export { villain } from './figures/cast/villain';
export { wizard } from './figures/cast/wizard';
export { zombie } from './figures/cast/zombie';

// Whole animals, then vehicles.

export { airplane } from './figures/cast/airplane';
export { ambulance } from './figures/cast/ambulance';
export { ant } from './figures/cast/ant';
export { bee } from './figures/cast/bee';
export { beetle } from './figures/cast/beetle';
export { blackCat } from './figures/cast/blackCat';
export { blowfish } from './figures/cast/blowfish';
export { bus } from './figures/cast/bus';
export { butterfly } from './figures/cast/butterfly';
export { canoe } from './figures/cast/canoe';
export { car } from './figures/cast/car';
export { caterpillar } from './figures/cast/caterpillar';
export { chick } from './figures/cast/chick';
export { crab } from './figures/cast/crab';
export { deliveryTruck } from './figures/cast/deliveryTruck';
export { dolphin } from './figures/cast/dolphin';
export { duck } from './figures/cast/duck';
export { eagle } from './figures/cast/eagle';
export { elephant } from './figures/cast/elephant';
export { ewe } from './figures/cast/ewe';
export { fireEngine } from './figures/cast/fireEngine';
export { fish } from './figures/cast/fish';
export { ghost } from './figures/cast/ghost';
export { goat } from './figures/cast/goat';
export { goose } from './figures/cast/goose';
export { gorilla } from './figures/cast/gorilla';
export { hatchling } from './figures/cast/hatchling';
export { hedgehog } from './figures/cast/hedgehog';
export { helicopter } from './figures/cast/helicopter';
export { invader } from './figures/cast/invader';
export { kangaroo } from './figures/cast/kangaroo';
export { ladybird } from './figures/cast/ladybird';
export { locomotive } from './figures/cast/locomotive';
export { lorry } from './figures/cast/lorry';
export { octopus } from './figures/cast/octopus';
export { owl } from './figures/cast/owl';
export { ox } from './figures/cast/ox';
export { parrot } from './figures/cast/parrot';
export { peacock } from './figures/cast/peacock';
export { penguin } from './figures/cast/penguin';
export { pickup } from './figures/cast/pickup';
export { policeCar } from './figures/cast/policeCar';
export { racingCar } from './figures/cast/racingCar';
export { railwayCar } from './figures/cast/railwayCar';
export { ram } from './figures/cast/ram';
export { rocket } from './figures/cast/rocket';
export { rooster } from './figures/cast/rooster';
export { sailboat } from './figures/cast/sailboat';
export { saucer } from './figures/cast/saucer';
export { shark } from './figures/cast/shark';
export { ship } from './figures/cast/ship';
export { sideChick } from './figures/cast/sideChick';
export { smallAirplane } from './figures/cast/smallAirplane';
export { snail } from './figures/cast/snail';
export { speedboat } from './figures/cast/speedboat';
export { spider } from './figures/cast/spider';
export { swan } from './figures/cast/swan';
export { taxi } from './figures/cast/taxi';
export { tractor } from './figures/cast/tractor';
export { tropicalFish } from './figures/cast/tropicalFish';
export { turtle } from './figures/cast/turtle';
export { whale } from './figures/cast/whale';
export { wholeCat } from './figures/cast/wholeCat';
export { wholeCow } from './figures/cast/wholeCow';
export { wholeDog } from './figures/cast/wholeDog';
export { wholeHorse } from './figures/cast/wholeHorse';
export { wholeMonkey } from './figures/cast/wholeMonkey';
export { wholeMouse } from './figures/cast/wholeMouse';
export { wholePig } from './figures/cast/wholePig';
export { wholeRabbit } from './figures/cast/wholeRabbit';
export { wholeTiger } from './figures/cast/wholeTiger';

// Seen from above, as long as a game needs them: `longDog(3)` fills three cells.

export { longCat } from './figures/long/longCat';
export { longCow } from './figures/long/longCow';
export { longDog } from './figures/long/longDog';
export { longFox } from './figures/long/longFox';
export { longFrog } from './figures/long/longFrog';
export { longMouse } from './figures/long/longMouse';
export { longPanda } from './figures/long/longPanda';
export { longPig } from './figures/long/longPig';
export { longRabbit } from './figures/long/longRabbit';
export { longTiger } from './figures/long/longTiger';
export { longWolf } from './figures/long/longWolf';

// Drawn by hand: `hand` and `cannon` are made in a side's colour.

export { cannon } from './figures/drawn/cannon';
export { claw } from './figures/drawn/claw';
export { crocodile } from './figures/drawn/crocodile';
export { hand } from './figures/drawn/hand';
export { mallet } from './figures/drawn/mallet';
export { moneyPig } from './figures/drawn/moneyPig';
export { pointer } from './figures/drawn/pointer';

// Worn and held.

export { axe } from './figures/accessories/axe';
export { backpack } from './figures/accessories/backpack';
export { balloon } from './figures/accessories/balloon';
export { bow } from './figures/accessories/bow';
export { brush } from './figures/accessories/brush';
export { bucket } from './figures/accessories/bucket';
export { cane } from './figures/accessories/cane';
export { cap } from './figures/accessories/cap';
export { crown } from './figures/accessories/crown';
export { dagger } from './figures/accessories/dagger';
export { fishingPole } from './figures/accessories/fishingPole';
export { gift } from './figures/accessories/gift';
export { glasses } from './figures/accessories/glasses';
export { goggles } from './figures/accessories/goggles';
export { hammer } from './figures/accessories/hammer';
export { headphones } from './figures/accessories/headphones';
export { helmet } from './figures/accessories/helmet';
export { knife } from './figures/accessories/knife';
export { lens } from './figures/accessories/lens';
export { mortarboard } from './figures/accessories/mortarboard';
export { redEnvelope } from './figures/accessories/redEnvelope';
export { rescueHelmet } from './figures/accessories/rescueHelmet';
export { scarf } from './figures/accessories/scarf';
export { shield } from './figures/accessories/shield';
export { sunglasses } from './figures/accessories/sunglasses';
export { sunHat } from './figures/accessories/sunHat';
export { topHat } from './figures/accessories/topHat';

// To build and change them.

export { type CastFigure, inColours, type Outfit } from './figures/castFigure';
export { half } from './figures/half';
export { longAnimal } from './figures/longAnimal';
export { outline } from './figures/outline';
export { silhouette } from './figures/silhouette';
export { toy } from './figures/toy';
export { whole } from './figures/whole';
