/*
 * Turns the drafts, written as compact text, into numbered level records, and refuses a draft that
 * plays badly. Each board is tried with its own stroke at each of `speeds`, tested for steadiness,
 * then tried with a straight stroke that must not win. The first breach throws, so `make` returns
 * either all the levels or none.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { drawnAt, speeds } from '../common/rope/speeds';
import { type DefenceBoard, drawlineClassifyLevel } from './level';

/** "x,y x,y …" */
const spots = (text: string): Spot[] => text.split(' ').map((pair) => pair.split(',').map(Number) as [number, number]);

/** The idea, the ground, the cast, the hunters, the prey, and a stroke from post to post that parts them. */
const drafts = [
  [
    'one bend',
    'meadow',
    'sheep',
    '0,-40 -190,330 170,330',
    '-170,-340 20,-400 190,-320',
    '-305,30 -190,-20 -110,-130 0,-185 110,-130 190,-20 305,30',
  ],
  [
    'a wave',
    'dusk',
    'chicks',
    '-120,-130 -210,320 20,390',
    '120,170 -50,-410 170,-330',
    '-305,30 -225,-100 -200,-220 -120,-265 -30,-200 0,20 30,230 120,300 200,240 230,120 305,30',
  ],
  [
    'from top to bottom',
    'autumn',
    'mice',
    '100,230 100,-230 -250,270 -260,-250',
    '-100,0 270,20 270,-400',
    '0,430 130,370 210,260 170,130 0,125 -160,110 -215,0 -160,-110 0,-125 150,-125 200,-230 140,-350 0,-450',
  ],
  [
    'a slanting border and a deep bay',
    'snow',
    'pigs',
    '180,-260 60,0 -250,390 240,400',
    '-110,170 -130,-130 -40,-420 290,-20',
    '-305,-260 -260,-100 -235,60 -220,220 -110,300 -20,220 -25,20 -10,-150 60,-320 180,-385 285,-300 250,-170 180,-90 180,60 240,150 305,240',
  ],
  [
    'three bends',
    'beach',
    'rabbits',
    '-170,-150 170,-150 0,420 -260,400 260,400',
    '0,170 0,-120 -230,-420 230,-420',
    '-305,30 -285,-90 -270,-210 -170,-290 -85,-210 -85,-60 -110,80 -110,220 0,300 110,220 110,80 85,-60 85,-210 170,-290 270,-210 285,-90 305,30',
  ],
] as const;

export function make() {
  const boards = drafts.map(([idea, ground, cast, hunters, prey, way], i) => {
    const stroke = spots(way);
    // The posts are the stroke's two ends, so a draft can't place them apart from its solution.
    const posts = [stroke[0], stroke.at(-1)!] as const;
    const board: DefenceBoard = {
      ground,
      cast,
      posts,
      hunters: spots(hunters),
      prey: spots(prey),
      guide: i ? undefined : stroke,
    };
    // The place in `drafts` sets the number, and `texts` names the animals in the same order, so a
    // draft that moves needs its pair of names moved too.
    const number = 32001 + i;
    const trial = {
      kind: GameTypeDef.DrawlineClassify,
      folder: 'drawlineClassify',
      // A function, as a trial moves the bodies: each call builds a new tree from the same board.
      level: () => drawlineClassifyLevel(board),
    };
    const solution = [{ drag: stroke }];
    // Collects the speeds that lose, so that the error can name them all.
    const lost = speeds.filter((speed) => !tryLevel({ ...trial, solution: drawnAt(stroke, speed) }).win);
    if (lost.length) throw new Error(`"${idea}" is lost at ${lost} units a second.`);
    if (!isSteady({ ...trial, solution })) throw new Error(`"${idea}" needs too steady a hand.`);
    // The two posts alone serve as the drag, from end to end.
    if (tryLevel({ ...trial, solution: [{ drag: posts }], seconds: 8 }).win)
      throw new Error(`A straight stroke wins "${idea}".`);
    return [number, { idea, ...board, solution }];
  });
  return Object.fromEntries(boards);
}
