/**
 * Everyone who plays. Each figure has a module of its own, so that a game's bundle holds only the pictures it uses;
 * this list costs nothing. Figures are data: `boy.with({ colour: tone.berry, wears: [crown, dagger] })` dresses one.
 */

// Toys: a head on the small body.

export { alien } from './cast/alien';
export { bandaged } from './cast/bandaged';
export { bear } from './cast/bear';
export { beard } from './cast/beard';
export { blond } from './cast/blond';
export { boy } from './cast/boy';
export { cat } from './cast/cat';
export { child } from './cast/child';
export { clown } from './cast/clown';
export { cold } from './cast/cold';
export { cow } from './cast/cow';
export { cured } from './cast/cured';
export { curly } from './cast/curly';
export { devil } from './cast/devil';
export { dizzy } from './cast/dizzy';
export { dog } from './cast/dog';
export { dragon } from './cast/dragon';
export { feverish } from './cast/feverish';
export { fox } from './cast/fox';
export { frog } from './cast/frog';
export { girl } from './cast/girl';
export { goblin } from './cast/goblin';
export { hamster } from './cast/hamster';
export { hen } from './cast/hen';
export { horse } from './cast/horse';
export { hot } from './cast/hot';
export { joker } from './cast/joker';
export { koala } from './cast/koala';
export { lion } from './cast/lion';
export { man } from './cast/man';
export { masked } from './cast/masked';
export { monkey } from './cast/monkey';
export { mouse } from './cast/mouse';
export { nauseated } from './cast/nauseated';
export { nerd } from './cast/nerd';
export { ogre } from './cast/ogre';
export { oldMan } from './cast/oldMan';
export { oldWoman } from './cast/oldWoman';
export { panda } from './cast/panda';
export { pig } from './cast/pig';
export { polarBear } from './cast/polarBear';
export { rabbit } from './cast/rabbit';
export { raccoon } from './cast/raccoon';
export { redhead } from './cast/redhead';
export { robot } from './cast/robot';
export { santa } from './cast/santa';
export { sheep } from './cast/sheep';
export { skeleton } from './cast/skeleton';
export { sleepy } from './cast/sleepy';
export { sneezing } from './cast/sneezing';
export { tiger } from './cast/tiger';
export { weary } from './cast/weary';
export { wolf } from './cast/wolf';
export { woman } from './cast/woman';

// People with a trade.

export { artist } from './cast/artist';
export { astronaut } from './cast/astronaut';
export { bride } from './cast/bride';
export { builder } from './cast/builder';
export { cook } from './cast/cook';
export { detective } from './cast/detective';
export { doctor } from './cast/doctor';
export { elf } from './cast/elf';
export { farmer } from './cast/farmer';
export { fireman } from './cast/fireman';
export { gentleman } from './cast/gentleman';
export { guard } from './cast/guard';
export { hero } from './cast/hero';
export { heroine } from './cast/heroine';
export { judge } from './cast/judge';
export { king } from './cast/king';
export { mechanic } from './cast/mechanic';
export { ninja } from './cast/ninja';
export { officeWorker } from './cast/officeWorker';
export { paintress } from './cast/paintress';
export { pilot } from './cast/pilot';
export { policeman } from './cast/policeman';
export { prince } from './cast/prince';
export { princess } from './cast/princess';
export { student } from './cast/student';
export { teacher } from './cast/teacher';
export { technologist } from './cast/technologist';
export { troll } from './cast/troll';
export { villain } from './cast/villain';
export { wizard } from './cast/wizard';
export { zombie } from './cast/zombie';

// Whole animals, then vehicles.

export { ant } from './cast/ant';
export { bee } from './cast/bee';
export { beetle } from './cast/beetle';
export { bison } from './cast/bison';
export { blowfish } from './cast/blowfish';
export { bus } from './cast/bus';
export { canoe } from './cast/canoe';
export { caterpillar } from './cast/caterpillar';
export { chick } from './cast/chick';
export { crab } from './cast/crab';
export { dolphin } from './cast/dolphin';
export { duck } from './cast/duck';
export { eagle } from './cast/eagle';
export { elephant } from './cast/elephant';
export { fish } from './cast/fish';
export { ghost } from './cast/ghost';
export { goose } from './cast/goose';
export { gorilla } from './cast/gorilla';
export { hatchling } from './cast/hatchling';
export { hedgehog } from './cast/hedgehog';
export { helicopter } from './cast/helicopter';
export { ladybird } from './cast/ladybird';
export { octopus } from './cast/octopus';
export { owl } from './cast/owl';
export { ox } from './cast/ox';
export { parrot } from './cast/parrot';
export { penguin } from './cast/penguin';
export { rocket } from './cast/rocket';
export { rooster } from './cast/rooster';
export { sailboat } from './cast/sailboat';
export { saucer } from './cast/saucer';
export { shark } from './cast/shark';
export { snail } from './cast/snail';
export { speedboat } from './cast/speedboat';
export { spider } from './cast/spider';
export { swan } from './cast/swan';
export { taxi } from './cast/taxi';
export { tractor } from './cast/tractor';
export { tropicalFish } from './cast/tropicalFish';
export { turtle } from './cast/turtle';
export { waterBuffalo } from './cast/waterBuffalo';
export { whale } from './cast/whale';
export { wholeCat } from './cast/wholeCat';
export { wholeCow } from './cast/wholeCow';
export { wholeDog } from './cast/wholeDog';
export { wholePig } from './cast/wholePig';
export { wholeTiger } from './cast/wholeTiger';

// Seen from above, as long as a game needs them: `longDog(3)` fills three cells.

export { longCat } from './long/longCat';
export { longDog } from './long/longDog';
export { longFrog } from './long/longFrog';
export { longMouse } from './long/longMouse';
export { longPanda } from './long/longPanda';
export { longPig } from './long/longPig';
export { longRabbit } from './long/longRabbit';
export { longWolf } from './long/longWolf';

// Drawn by hand: `hand` and `cannon` are made in a side's colour.

export { cannon } from './drawn/cannon';
export { claw } from './drawn/claw';
export { crocodile } from './drawn/crocodile';
export { hand } from './drawn/hand';
export { mallet } from './drawn/mallet';
export { pointer } from './drawn/pointer';

// Worn and held.

export { brush } from './accessories/brush';
export { bucket } from './accessories/bucket';
export { cap } from './accessories/cap';
export { crown } from './accessories/crown';
export { dagger } from './accessories/dagger';
export { gift } from './accessories/gift';
export { goggles } from './accessories/goggles';
export { headphones } from './accessories/headphones';
export { helmet } from './accessories/helmet';
export { knife } from './accessories/knife';
export { lens } from './accessories/lens';
export { mortarboard } from './accessories/mortarboard';
export { redEnvelope } from './accessories/redEnvelope';
export { rescueHelmet } from './accessories/rescueHelmet';
export { scarf } from './accessories/scarf';
export { shield } from './accessories/shield';

// To build and change them.

export { type CastFigure, inColours } from './build/castFigure';
