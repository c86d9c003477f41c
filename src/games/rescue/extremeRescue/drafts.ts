/*
 * Holds the boards from which the maker builds the levels, each with two drawings that have to win
 * and a naive one that has to lose. Positions are in the level's own units with y pointing up, and
 * strokes and outlines are flat lists of x, y pairs. The maker plays the drawings on each board
 * and passes the board on without its naive try; the tests borrow some of the boards as well.
 * Changing a coordinate therefore calls for another run of both.
 */
import type { Solution } from '../../../kits/replay/solution';
import { spots, stroke } from '../common/shield/strokes';
import { beyond, block } from '../common/shore/land';
import type { RescueLevel } from './level';

/**
 * The naive try sits here and not in RescueLevel because it serves only to prove a board: the
 * maker splits it off, so it never reaches the level data.
 */
export interface Draft extends RescueLevel {
  /** What a player tries first; it has to lose. */
  naive: Solution;
}

/**
 * These values carry an outline out to the sides and down. An open profile of the ground ends with
 * the corners (far, deep) and (-far, deep), which close it into one solid piece.
 */
const { x: far, y: deep } = beyond;

/**
 * The order counts: the maker gives each draft the level id at the same index, and the tests pick
 * the first, third and fifth by position. To read a board, take the first: the pit lies between x
 * = -110 and 110 and drops from y = -110 to -320. The guide runs from -270 to 270, so the lid
 * rests on 160 units of ground at either side. The dog's body reaches up 72 + 68 = 140 units from
 * its feet, to -180, which leaves 70 units below the rim.
 */
export const drafts: Draft[] = [
  {
    idea: 'a lid on the pit',
    place: 'meadow',
    lands: [spots(-far, -110, -110, -110, -110, -320, 110, -320, 110, -110, far, -110, far, deep, -far, deep)],
    players: [{ who: 'dog', feet: [0, -320] }],
    hives: spots(220, 340),
    guide: spots(-270, -60, 270, -60),
    solution: stroke(-270, -60, 270, -60),
    otherSolution: stroke(-300, -80, -150, -75, -80, 10, 80, 10, 150, -75, 300, -80),
    naive: stroke(-300, 100, -200, 100),
  },
  {
    idea: 'a hut that stands',
    place: 'wood',
    lands: [block(-far, far, -300)],
    players: [{ who: 'cat', feet: [30, -300] }],
    hives: spots(-220, 300),
    flanks: spots(340, -170, -300, -250),
    solution: stroke(-140, -275, -120, -70, 180, -70, 200, -275),
    otherSolution: stroke(-190, -275, 30, 30, 250, -275),
    naive: stroke(-100, -60, 160, -60),
  },
  {
    idea: 'a bridge for one who falls',
    place: 'dusk',
    lands: [block(-far, -190, -60), block(190, far, -220)],
    players: [{ who: 'dog', feet: [0, 200], falls: true }],
    solution: stroke(-310, -30, -150, -30, -120, -190, 320, -190),
    otherSolution: stroke(-310, -30, -150, -30, -100, -320, 100, -320, 150, -190, 310, -190),
    naive: stroke(-150, 100, 150, 100),
  },
  {
    idea: 'a door for the cave',
    place: 'winter',
    lands: [spots(-far, 90, 20, 90, 20, -30, -290, -30, -290, -310, 30, -310, 30, deep, -far, deep)],
    players: [{ who: 'panda', feet: [-190, -310] }],
    hives: spots(240, 130),
    flanks: spots(200, -260, 170, -80),
    solution: stroke(-260, 125, 70, 125, 70, -380),
    otherSolution: stroke(-10, -285, -10, -60, -110, -60, -110, -285, -20, -285),
    naive: stroke(70, 0, 70, -300),
  },
  {
    idea: 'a roof from shore to shore',
    place: 'coast',
    lands: [block(-far, -270, -140), block(-70, 70, -300), block(270, far, -140)],
    players: [{ who: 'rabbit', feet: [0, -300] }],
    hives: spots(-250, 330),
    flanks: spots(-170, -260, 170, -260),
    bombs: spots(-130, 200, 0, 150, 130, 260, -20, 400),
    solution: stroke(-330, -110, -200, -20, 200, -20, 330, -110),
    otherSolution: stroke(-340, -95, 340, -95),
    naive: stroke(-150, -150, 150, -150),
  },
  {
    idea: 'a bell that closes round the pillar',
    place: 'meadow',
    lands: [block(-60, 60, -170)],
    players: [{ who: 'cat', feet: [0, -170] }],
    hives: spots(-250, 330, 270, -250),
    solution: stroke(-85, -400, -85, 10, 85, 10, 85, -400),
    otherSolution: stroke(-85, -330, -130, -140, -80, 20, 80, 20, 130, -140, 85, -330),
    naive: stroke(-170, -150, -120, 40, 120, 40, 170, -150),
  },
  {
    idea: 'one line for two',
    place: 'wood',
    lands: [spots(-far, -140, -60, -140, -60, -340, far, -340, far, deep, -far, deep)],
    players: [
      { who: 'dog', feet: [170, -340] },
      { who: 'pig', feet: [-200, -140] },
    ],
    hives: spots(230, 330),
    flanks: spots(-340, 140, 355, -240),
    bombs: spots(-200, 330),
    solution: stroke(-320, -115, -310, 80, 100, 80, 310, -130, 315, -315),
    otherSolution: stroke(-310, -115, -300, 70, -90, 70, -10, -120, 290, -120, 290, -315),
    naive: stroke(30, -315, 50, -120, 290, -120, 310, -315),
  },
  {
    idea: 'a closed basket over the gorge',
    place: 'dusk',
    lands: [block(-far, -170, -230), block(170, far, -230)],
    players: [{ who: 'rabbit', feet: [0, -110], falls: true }],
    hives: spots(-230, 350),
    flanks: spots(330, -60, -330, -140),
    solution: stroke(-290, -200, 290, -200, 110, 90, -110, 90, -280, -190),
    otherSolution: stroke(-240, -200, 240, -200, 240, 80, -240, 80, -240, -190),
    naive: stroke(-290, -200, 290, -200),
  },
  {
    idea: 'hung from the rock above',
    place: 'winter',
    lands: [block(-110, 110, 170, 80)],
    players: [{ who: 'panda', feet: [0, -190], falls: true }],
    hives: spots(250, 380),
    solution: stroke(-150, 200, 150, 200, 150, -230, -150, -230, -150, 190),
    otherSolution: stroke(-30, 200, -145, 200, -145, -60, -80, -230, 80, -230, 145, -60, 145, 200, 30, 200),
    naive: stroke(-100, -220, 100, -220, 100, 10, -100, 10, -100, -210),
  },
  {
    idea: 'a basket hung between two rocks, under bombs',
    place: 'coast',
    lands: [block(-far, -240, 20, -70), block(240, far, -150)],
    players: [{ who: 'dog', feet: [0, -170], falls: true }],
    hives: spots(-275, -300, 250, 370),
    bombs: spots(-90, 300, 10, 420),
    solution: stroke(-340, 50, 140, 50, 190, -120, 340, -120, 180, -125, 130, -220, -130, -220, -150, 50),
    otherSolution: stroke(340, -120, 190, -120, 130, -220, -130, -220, -190, 50, -340, 50, 0, 110, 190, 40, 190, -120),
    naive: stroke(-300, 50, -170, 50, -120, -220, 120, -220, 190, -120, 310, -120),
  },
];
