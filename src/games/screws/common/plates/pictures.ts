/**
 * Things made of plates, hindmost first, in tens of units with y up. A plate is its colour, its form and the form's
 * numbers (see `plates.ts`); "2" before the form adds its mirror image, and "+" a mark that is painted on it.
 */
export const pictures = {
  mushroom: 'sun r 0 -14 22 36 +face 0 -14; berry h 0 -2 29 0',
  pinwheel:
    'berry p 0 -3 -4 28 20 18 6 -9 -5 -9; sun p -5 1 6 1 30 1 22 -24 -5 -10; leaf p -6 2 6 2 4 -36 -21 -26; sky p 6 2 6 -9 -30 -9 -22 16 ; grape d 0 -4 9',
  house: 'cocoa r 16 18 10 22; sun r 0 -17 46 38 +window 12 -12; sky r -10 -24 14 24; berry p -31 -2 31 -2 0 28',
  flower:
    'leaf b 0 -34 0 0 9; lime 2o 14 -25 15 7 30; pink 2o 14 9 14 8 0; berry 2o 8 20 12 8 60; berry 2o 8 -2 12 8 -60; sun d 0 9 10',
  fir: 'cocoa r 0 -28 12 20; teal p -31 -25 31 -25 0 4; leaf p -25 -9 25 -9 0 16; lime p -18 6 18 6 0 31',
  sailboat:
    'cocoa b 0 -22 0 27 8; paper p 3 -10 31 -10 3 27; sun p -3 -10 -28 -10 -3 18; berry p -30 -14 30 -14 20 -31 -20 -31; sky 2b 2 -33 27 -33 9',
  fish: 'orange p -8 -4 -31 16 -31 -24; berry p -8 4 16 4 -6 27; berry p -8 -12 16 -12 -6 -34; sky o 7 -4 24 16 0 +eye 21 0',
  rocket:
    'orange p -10 -18 10 -18 0 -39; grape 2p 6 2 27 -18 27 -32 6 -20; paper r 0 -5 24 38 +window 0 1; sky r 0 -19 28 10; berry p -16 10 16 10 0 33',
  iceCream: 'orange p -19 -2 19 -2 0 -40; teal d -13 1 14; pink d 13 1 14 +face 14 1; sun d 0 17 14',
  butterfly:
    'sun 2o 15 -19 16 11 -50; pink 2o 17 7 19 13 50; berry 2d 19 10 7; grape b 0 -27 0 10 11; orange d 0 17 12 +face 0 21',
  snowman:
    'cocoa 2b 10 -10 27 4 8; paper d 0 -20 18; paper d 0 7 14 +face 0 8; berry b -16 -5 16 -5 9; navy p -17 16 17 16 10 31 -10 31',
  train:
    'grey r -20 12 10 24; sky r 16 2 26 38 +window 16 8; berry r -10 -6 40 22; sun b 3 23 28 23 9; navy b -27 -19 27 -19 9; cocoa 2d 16 -26 11; orange d -5 9 7',
  car: 'sky p -22 -2 24 -2 15 20 -13 20 +window 1 10; berry r 0 -9 62 21; navy 2d 17 -21 11; sun b -8 23 8 23 8',
  robot:
    'grey 2b 8 -14 10 -33 10; orange 2b 12 1 27 -15 9; sky r 0 -8 30 26; teal r 0 17 34 22 +face 0 17; sun 2d 22 17 7; berry b -9 -17 9 -17 9',
  cat: 'cocoa b 10 -30 27 -10 9; orange o -2 -19 19 18 0; pink 2p 3 16 23 8 21 32; sun o 0 9 22 16 0 +face 0 8',
  crab: 'orange 2b 10 -18 24 -32 8; orange 2b 12 -11 28 -15 8; pink 2b 11 -4 22 12 8; berry 2h 20 13 12 20; berry o 0 -10 20 15 0 +face 0 -8',
  umbrella:
    'cocoa b 0 10 0 -32 8; orange b 0 -33 -15 -33 9; sky h 0 -2 31 0; sun p 0 32 14 -2 -14 -2; teal 2o 22 -17 6 9 0',
  castle:
    'grey r 0 2 20 34 +window 0 6; sun r 0 -23 44 28; sky 2r 22 -14 16 46 +window 22 -6; berry 2p 11 6 33 6 22 27; grape p -15 15 15 15 0 33; cocoa r 0 -27 13 20',
  cactus:
    'teal 2b 0 -4 20 -4 11; lime 2b 21 -4 21 16 11; leaf b 0 -22 0 21 18 +face 0 10; orange p -19 -19 19 -19 13 -38 -13 -38',
  airplane:
    'berry 2p 0 14 32 -6 32 -16 0 -5; sun 2p 0 -19 19 -30 19 -38 0 -33; grey 2b 18 -6 18 9 9; sky b 0 -28 0 22 15 +window 0 20',
  chick: 'berry o 0 26 7 7 0; orange 2o 23 4 11 6 40; sun d 0 4 20 +face 0 5; paper h 0 -8 27 180',
  windmill:
    'paper p -18 -38 18 -38 10 6 -10 6; cocoa r 0 -30 12 16; berry b 0 6 22 26 12; sky b 0 6 -22 26 12; sun b 0 6 24 -14 12; leaf b 0 6 -24 -14 12; grape d 0 6 8',
  turtle: 'lime 2b 11 -10 15 -25 11; lime o 21 8 11 11 0 +eye 26 12; leaf h -4 -10 25 0; sun b -27 -13 17 -13 9',
  monkey:
    'cocoa 2b 8 -18 14 -34 9; cocoa 2b 8 -4 26 -12 8; orange o 0 -14 14 17 0; pink 2d 19 16 8; orange o 0 15 17 15 0 +face 0 14; sun c 14 -8 16 -50',
  balloon: 'grey 2b 15 -2 7 -27 8; berry d 0 8 23; sun o 0 8 10 23 0 +face 0 8; cocoa r 0 -30 26 16',
  bells: 'leaf 2o 15 22 16 8 10; cocoa b -24 12 24 12 10; orange 2d 17 -29 7; sun 2l 17 -9 15; berry d 0 22 9',
  fruitBowl:
    'leaf o -7 24 11 6 30; berry d -16 6 14 +face -17 8; grape d 2 1 12; sun c 10 18 19 -60; sky h 0 -5 30 180; navy b -13 -34 13 -34 9',
  lighthouse:
    'sun 2p 6 15 32 27 32 3; paper p -16 -32 16 -32 9 12 -9 12; berry r 0 -8 28 10; berry r 0 -23 33 10; sky r 0 15 18 15; grape p -16 20 16 20 0 34; teal b -26 -34 26 -34 9',
  bellTower:
    'cocoa 2b 27 -33 27 14 8; berry p -33 16 33 16 18 31 -18 31; orange b -26 9 26 9 10; sun 2l 13 -12 12; grey b -27 -33 27 -33 10',
  owl: 'cocoa b -28 -33 28 -33 9; navy 2p 2 16 20 10 21 33; grape o 0 -5 21 27 0; paper o 0 -16 12 14 0; sky 2o 21 -10 16 8 -75; sun 2d 9 11 9 +eye 8 13',
  cake: 'sky 2b 10 6 10 19 8; orange 2o 10 26 5 7 0; cocoa r 0 -23 52 20; pink r 0 -4 40 22 +face 0 -3; grey b -27 -34 27 -34 8',
  rabbit:
    'pink 2o 10 18 14 7 75; grape 2b 10 -14 24 -22 9; sky o 0 -22 16 15 0; paper 2o 13 -33 11 6 0; paper o 0 0 20 15 0 +face 0 -1',
  whale:
    'teal 2o 9 24 11 6 35; teal b 0 4 0 21 8; navy p -10 -24 -10 -8 -22 14 -33 8 -28 -16; sky o 7 -13 25 20 0 +eye 21 -7; navy o 0 -27 12 7 40',
  crown:
    'grape 2p 2 -20 24 -20 22 16 ; orange 2p 10 -24 26 -24 33 8; sun p -17 -24 17 -24 0 26; berry d 0 23 8; sky 2d 21 14 7; sun r 0 -27 56 15; leaf d 0 -8 7',
  sun: 'orange b 0 -33 0 25 10; orange b -28 -4 28 -4 10; berry 2b -20 -24 20 16 10; sun d 0 -4 19 +face 0 -12; paper o -17 -31 14 7 0',
  bee: 'teal o -10 17 15 9 115; sky o 6 18 15 9 70; grey p -18 -2 -18 -18 -34 -10; cocoa 2b 6 -18 10 -33 8; sun o -2 -10 23 17 0; navy b -12 -21 -12 1 9; navy b 1 -22 1 2 9; orange d 20 -6 12 +face 22 -6',
  truck:
    'sun r -19 16 18 18; leaf r 0 14 16 14; orange r -10 -3 42 26; sky p 11 -17 32 -17 32 0 24 14 11 14 +window 21 3; grey b -27 -18 27 -18 9; navy 2d 18 -27 10',
  ferrisWheel:
    'navy 2b 0 2 20 -33 9; paper d 0 3 21 +spokes 0 3; berry 2d 25 2 8; leaf 2d 14 23 8; sky 2d 17 -15 8; sun d 0 3 9; cocoa b -28 -35 28 -35 8',
} as const;

/**
 * A new entry above is at once a valid name for `platesOf`, and a misspelt name does not compile.
 * The strings are not checked: `readPlate` parses them when a picture is first asked for. It
 * splits at single spaces, so a doubled space between numbers would slip in a 0 and shift the
 * rest. `sun d 0 9 10` becomes a disc of radius 100 round (0, 90). A plate's place in its string
 * is also part of its name, here `flower 5 1`, so moving plates about changes their names as well
 * as what covers what.
 */
export type PictureName = keyof typeof pictures;
