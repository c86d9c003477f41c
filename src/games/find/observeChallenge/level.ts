/*
 * Builds the node tree of a level and turns the words of a solution into touches. The place picks
 * the ground and the onlooker, while the data picks the rules: pens, zippers or a pile, each with
 * its own logic component and board. Words are looked up in the level that is standing, by node
 * name, so a piece must still be there when its word is resolved.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { cat } from '../../../art/figures/cast/cat';
import { cook } from '../../../art/figures/cast/cook';
import { dog } from '../../../art/figures/cast/dog';
import { fox } from '../../../art/figures/cast/fox';
import { girl } from '../../../art/figures/cast/girl';
import { mechanic } from '../../../art/figures/cast/mechanic';
import { oldWoman } from '../../../art/figures/cast/oldWoman';
import { panda } from '../../../art/figures/cast/panda';
import { penguin } from '../../../art/figures/cast/penguin';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { student } from '../../../art/figures/cast/student';
import { groundPicture } from '../../../art/scenery/beyond';
import type { Ground } from '../../../art/scenery/seasons';
import { component, type FigureData, type Node, node, type Pieces } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { desk, type Mat } from '../../../kits/pens/desk';
import { inputBlock } from '../../../kits/pens/PenHost';
import { type PenBoard, penBoard, penWords } from '../../../kits/pens/penBoard';
import { watcher } from '../../../kits/pens/Watcher';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { backdrop } from '../../../kits/screen/Backdrop';
import { ObserveChallengeGameLogic3 } from './ObserveChallengeGameLogic3';
import { type Pile, pileBoard } from './pile/level';
import { ObserveChallengeGameLogic } from './pile/ObserveChallengeGameLogic';
import { OCObj } from './pile/OCObj';
import { zipperBoard } from './zippers/level';
import { ObserveChallengeGameLogic4 } from './zippers/ObserveChallengeGameLogic4';
import { OCZipperNode } from './zippers/OCZipperNode';
import type { Zipper } from './zippers/zipper';

/**
 * The remainder keeps the picture's variant within 0 to 6, whatever the level number.
 */
const outdoors = (ground: Ground) => (number: number) => [
  backdrop(
    groundPicture(ground, number % 7, {
      name: 'observeChallenge',
      // True inside a box around (375, 667), from x 95 to 655 and from y 187 to 1147: the middle,
      // where the pieces lie.
      cover: (x, y) => Math.abs(x - 375) < 280 && Math.abs(y - 667) < 480,
    }),
  ),
];
const paints: readonly ToneName[] = ['sky', 'pink', 'teal', 'grape', 'sun'];
/**
 * The paint goes round with the level number: 8 % 5 is 3, which gives grape.
 */
const indoors = (mat: Mat) => (number: number) => desk(mat, paints[number % paints.length]);

/** Where a level lies, and who looks on. */
const places = {
  meadow: [outdoors('meadow'), girl],
  autumn: [outdoors('autumn'), fox],
  snow: [outdoors('snow'), penguin],
  beach: [outdoors('beach'), dog],
  kitchen: [indoors('gingham'), cook],
  party: [indoors('gingham'), girl],
  workshop: [indoors('pegboard'), mechanic],
  school: [indoors('notebook'), student],
  studio: [indoors('cutting'), student],
  sewing: [indoors('quilt'), oldWoman],
} satisfies Record<string, [(number: number) => Pieces, FigureData]>;
export type Place = keyof typeof places;

/**
 * The members carry no tag. Which key is present, `pens`, `zippers` or neither, decides the kind,
 * so a pile must have neither of the two.
 */
export type ObserveLevel = { place: Place } & (Pile | PenBoard | { zippers: Zipper[]; guide?: boolean });

const animals = [panda, rabbit, pig, cat];

/**
 * Pens and zippers get an input block beside their board; a pile does without one, so a second
 * object can be tapped while the first is still leaving.
 */
function rulesAndPieces(level: ObserveLevel, number: number): Pieces {
  if ('pens' in level) return [component(ObserveChallengeGameLogic3), penBoard(level, 'felt'), inputBlock()];
  if ('zippers' in level)
    return [component(ObserveChallengeGameLogic4), zipperBoard(level.zippers, level.guide), inputBlock()];
  // Turns the list of animals by the level number without changing it: number 5 starts at index 1
  // and gives rabbit, pig, cat, panda.
  const cast = animals.map((_, i) => animals[(i + number) % animals.length]);
  return [component(ObserveChallengeGameLogic), pileBoard(level, cast)];
}

export function observeLevel(level: ObserveLevel, number: number): Node {
  const [ground, figure] = places[level.place];
  return node('observeChallenge', {}, [ground(number), watcher(figure), rulesAndPieces(level, number)]);
}

/** "o3" taps the object at index 3, "z3" pulls that zipper; other words are those of pens. */
export function observeWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  // "o3" becomes the node name "object3". The name stays with a piece when others have gone,
  // unlike its place in the list; a word for a piece that has gone throws.
  const named = (pieces: readonly { node: Node }[], name: string) =>
    pieces.find(({ node }) => node.name === name + move.slice(1))!.node;
  if (move[0] === 'o') return [{ tap: spotOf(named(level.all(OCObj), 'object')) }, { wait: 0.5 }];
  // The tap goes to the zipper's first child, not to the zipper's own node, and the wait after it
  // is longer than for an object.
  if (move[0] === 'z')
    return [{ wait: 0.05 }, { tap: spotOf(named(level.all(OCZipperNode), 'zipper').children[0]) }, { wait: 1.1 }];
  return penWords(move);
}
