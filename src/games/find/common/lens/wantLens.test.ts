/*
 * Plays real levels of four lens games and checks what a player hears who taps a thing instead of
 * using the lens. `after` runs a solution on a fresh level and reports the remark, if there is
 * one, and whether the guiding hand is still there. The first table covers taps and pulls at the
 * start of a level; the second follows one patient up to the end of the search.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { Label, type Node, stage } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../../kits/makers/trial';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { GuideHand } from '../../../../kits/screen/GuideHand';
import { type BargainLevel, bargainLevel } from '../../bargainMaster/level';
import wares from '../../bargainMaster/levels.json';
import { type DiagnosticLevel, diagnosticLevel } from '../../diagnosticMaster/level';
import patients from '../../diagnosticMaster/levels.json';
import { type MysteryLevel, mysteryLevel } from '../../mysterySolver/level';
import cases from '../../mysterySolver/levels.json';
import { type PerspectLevel, perspectLevel } from '../../perspectChallenge/level';
import rooms from '../../perspectChallenge/levels.json';
import { lensWords } from './help';
import { verdictAt } from './nodes';
import { placeOf } from './roomPlaces';

/**
 * The cast is unchecked: the type named by the caller has to fit the JSON.
 */
const first = <L>(levels: unknown): L => Object.values(levels as Record<string, L>)[0];
const room = first<PerspectLevel>(rooms);
const mystery = first<MysteryLevel>(cases);
const games: Record<string, () => Node> = {
  PerspectChallenge: () => perspectLevel(room),
  BargainMaster: () => bargainLevel(first<BargainLevel>(wares), 0),
  DiagnosticMaster: () => diagnosticLevel(first<DiagnosticLevel>(patients)),
  MysterySolver: () => mysteryLevel(mystery),
};
const spotOf = (thing: PerspectLevel['things'][number]): Spot => [placeOf(thing).x, placeOf(thing).y];
/**
 * One thing that hides a target and one picked by its index, since both have to answer alike. The
 * first target of this room must have a host.
 */
const [hider, other] = [room.things[room.targets[0].host!], room.things[1]].map(spotOf);
const body: Spot = [0, -200];

function after(game: string, solution: Solution) {
  const kind = GameTypeDef[game as keyof typeof GameTypeDef];
  // The folder is the game's name with a small first letter: 'PerspectChallenge' gives
  // 'perspectChallenge'.
  const folder = game[0].toLowerCase() + game.slice(1);
  tryLevel({ kind, folder, level: games[game], solution, words: lensWords, seconds: 0.6 });
  // Without a remark the text is undefined, which is what the pull expects below.
  return [LevelRoot.inst.root.child('remark')?.first(Label)?.text, !!stage.root.first(GuideHand)];
}

test.each<[string, Spot]>([
  ['PerspectChallenge', hider],
  ['PerspectChallenge', other],
  ['BargainMaster', body],
  ['DiagnosticMaster', body],
  ['MysterySolver', spotOf(mystery.things[0])],
])('%s: who taps what is at %j learns that the lens is to be dragged, and a pull leaves the hand', (game, [x, y]) => {
  expect(after(game, [{ tap: [x, y] }])).toEqual(['拖一拖', true]);
  const pull: Spot[] = [
    [x, y],
    [x + 60, y],
  ];
  expect(after(game, [{ drag: pull }])).toEqual([undefined, true]);
});

// A row without a third entry expects no remark. Target '3' is still hidden in the first and last
// rows; in the last it is the verdict that silences the answer.
test.each<[string, Solution, string?]>([
  ['as long as something is to be found', ['0', '1', '2', { wait: 0.6 }], '拖一拖'],
  ['but not once all is found', ['0', '1', '3', '2', { wait: 0.6 }]],
  ['nor once the diagnosis has been given', ['0', '1', '2', { wait: 0.6 }, { tap: verdictAt }]],
])('who taps a patient hears so %s', (_, moves, word) => {
  expect(after('DiagnosticMaster', [...moves, { tap: [-150, -330], at: 0.2 }])[0]).toBe(word);
});
