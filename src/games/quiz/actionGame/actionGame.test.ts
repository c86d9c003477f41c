/*
 * Plays levels with scripted fingers and checks how they end and what the speech bubble says. Most
 * checks run through tryLevel, which leaves its stage standing, so a test can read nodes and texts
 * from stage.root afterwards. Where a finger has to rest or be interrupted, an empty solution sets
 * the level up and the test then drives the stage by hand.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { AG2Sun } from './AG2Sun';
import { AGOffer } from './AGOffer';
import { drag, enter, levels, tap } from './levels';

/**
 * The first finger moves by a single unit while the second closes in, so their distance shrinks
 * from 360 to 159.
 */
const pinch = { ...drag(-315, -200, -314, -200), with: drag(45, -200, -155, -200).drag, for: 1.5 };
/**
 * The number is added to 44000. An undefined win means that the level is still open: the move was
 * neither right nor wrong, unlike false, which is a lost level. In "minus at nought" the extra tap
 * must not count below zero, or ten taps on plus would end at 9.
 */
const cases: [name: string, level: number, Solution, win: boolean | undefined][] = [
  ['a rock for the mouse', 1, [drag(220, -420, -240, -30)], undefined],
  ['balloons for the mouse', 1, [drag(200, 380, -240, -30)], undefined],
  ['balloons whose strings reach the head of the pig', 1, [drag(200, 380, 215, 230)], true],
  ['the sun moved within the sky', 2, [drag(210, 390, 0, 300)], undefined],
  ['the sun sets behind the hills', 2, [drag(210, 390, 100, -220)], true],
  ['the sun thrown downwards', 2, [drag(210, 390, 200, -600)], true],
  ['the tree bent once', 3, [drag(80, -50, 300, -50)], undefined],
  ['the tree rubbed beside where it is held', 3, [drag(80, -50, 230, -50, 170, -50, 230, -50, 170, -50)], true],
  ['the crown swept from beside the tree', 3, [drag(-235, 300, 300, 300, 0, 300, 300, 300, 0, 300)], true],
  ['the rabbit shaken beside the tree', 3, [drag(-205, -300, 0, -300, -205, -300, 0, -300, -205, -300)], undefined],
  ['the crown swept from farther off', 3, [drag(-245, 300, 300, 300, 0, 300, 300, 300, 0, 300)], undefined],
  ['a tap on the wool of the right sheep', 4, [tap(-60, -370)], false],
  ['wool moved a little', 4, [drag(-60, -370, -50, -370)], undefined],
  ['the right sheep, half out of its wool', 4, [drag(-60, -370, 30, -350), tap(-130, -350)], undefined],
  ['the right sheep, all in its wool', 4, [tap(62, -311)], false],
  ['a shorn sheep that is thin', 4, [drag(130, 230, -150, 400), tap(150, 230)], false],
  ['only the burning candles', 5, enter(7), false],
  ['one candle too many', 5, enter(11), false],
  ['minus at nought', 5, [tap(-186, -320), ...enter(10)], true],
  ['a cleared number', 5, [tap(186, -320), tap(-126, -448), ...enter(10)], true],
  ['the cat through the painting', 6, [tap(170, 286)], undefined],
  ['the tiger', 6, [drag(80, -190, 80, 100), tap(80, -220)], false],
  ['the elephant as it is', 7, [drag(-140, -200, 180, -150)], undefined],
  ['the elephant, shrunk towards a finger that lies still', 7, [pinch, drag(-140, -200, 180, -150)], true],
  ['the next even number', 8, enter(8), false],
  ['a curtain half drawn', 9, [drag(-160, 280, -10, 280), tap(-230, 260)], undefined],
  ['the clock, with the curtain gone', 9, [drag(-160, 280, -160, -300), tap(220, 290)], undefined],
  ['a bone for the cat', 10, [drag(-160, -440, 110, -280)], undefined],
];

test.each(cases)('%s', (_, number, solution, win) => {
  const level = levels[44000 + number].scene;
  const ending = tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level, solution, seconds: 8 });
  // The fault is compared too, so a row fails if its run reports one, even when the ending is as
  // expected.
  expect([ending.win, ending.fault]).toEqual([win, undefined]);
});

test('what the hand at the seesaw shows is neither a right answer nor a wrong one', () => {
  const play = (solution: Solution) =>
    tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level: levels[44001].scene, solution, seconds: 1 });
  // This run without moves only brings the guide hand on stage, so that its paths can be read and
  // replayed below.
  play([]);
  const { way, more } = stage.root.first(GuideHand)!;
  const { win } = play([way, ...more].map((shown) => ({ drag: shown })));
  const bubble = stage.root.first(SpeechBubble)!;
  // One entry in more makes two paths in all. The bubble must still show its opening line, so
  // neither path has drawn a remark.
  expect([more.length, win, bubble.label.text]).toEqual([1, undefined, bubble.opening]);
});

// All of these choices lose; the rows differ in the line that follows. Wool shifted by 5 units
// counts as still worn, wool pulled off to (200, -400) does not.
test.each<[string, Solution, string]>([
  ['the wool of the right sheep', [tap(-60, -370)], '拖开羊毛，比比谁的身子胖！'],
  ['its head', [tap(62, -311)], '拖开羊毛，比比谁的身子胖！'],
  ['its wool, just shifted', [drag(-60, -370, -55, -370), tap(-60, -370)], '拖开羊毛，比比谁的身子胖！'],
  ['its wool, pulled off', [drag(-60, -370, 200, -400), tap(200, -400)], '别比毛，比比谁的身子胖！'],
  ['the wool of another one', [tap(150, 230)], '别比毛，比比谁的身子胖！'],
])('who chooses %s hears why that loses', (_, solution, line) => {
  tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level: levels[44004].scene, solution, seconds: 1 });
  expect([LevelOutcome.isLost, stage.root.first(SpeechBubble)!.label.text]).toEqual([true, line]);
});

test('a mere tap on the painting or the sofa gives nothing away', () => {
  const solution = [tap(170, 286), tap(80, -190)];
  tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level: levels[44006].scene, solution, seconds: 1 });
  const bubble = stage.root.first(SpeechBubble)!;
  expect(bubble.label.text).toBe(bubble.opening);
});

test('a tap shows that the sun is loose, and who drags the alarm clock to the owl hears what a tap would tell', () => {
  const play = (solution: Solution, seconds: number) =>
    tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level: levels[44002].scene, solution, seconds });
  // The run stops after 0.1 seconds, while the tapped sun is still displaced.
  play([tap(210, 390)], 0.1);
  expect(stage.root.first(AG2Sun)!.node.behind?.x).toBeGreaterThan(5);
  play([drag(-170, -420, 0, 0)], 0.5);
  expect(stage.root.first(SpeechBubble)!.label.text).toBe('再睡五分钟……');
});

test('a finger that rests on the drum as night falls takes no last word', () => {
  const level = levels[44002].scene;
  tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level, solution: [], seconds: 1 });
  const { x, y } = stage.root.first(AG2Sun)!.node.worldPlace;
  // From (210, 390) this leads to (100, -220), the same drop that lets the sun set in the cases
  // above.
  stage
    .finger()
    .down(x, y)
    .move(x - 110, y - 610)
    .up();
  stage.step();
  // The win must not be settled yet, or the touch on the drum would come too late to test
  // anything.
  expect(LevelOutcome.isDecided).toBe(false);
  const drum = stage.root.first(SpeechBubble)!.node.parent!.child('drum')!.worldPlace;
  // The finger goes down and is not lifted, so it is still resting there when the level is
  // decided.
  stage.finger().down(drum.x, drum.y);
  stage.run(1.5);
  expect([LevelOutcome.isDecided, stage.root.first(SpeechBubble)!.label.text]).toEqual([true, '天黑啦？上班上班！']);
});

test('a window that opens over the fish on its dish sends it back', () => {
  const level = levels[44010].scene;
  tryLevel({ kind: GameTypeDef.ActionGame, folder: 'actionGame', level, solution: [], seconds: 1 });
  const { node: fish } = stage.root.all(AGOffer).find(({ node }) => node.name === 'fish')!;
  const { x, y } = fish.worldPlace;
  // The fish hangs at (120, 300), so this move takes it to (110, -280), the very middle of the
  // plate. Without the interruption, letting go here would win.
  stage
    .finger()
    .down(x, y)
    .move(x - 10, y - 580);
  stage.step();
  // AGOffer does not ask its level about an interrupted touch and starts the way back at once.
  stage.touches.interrupt();
  // The way back takes 0.15 seconds of delay and 0.3 of movement, so it is over well within this
  // second.
  stage.run(1);
  expect([LevelOutcome.isDecided, fish.worldPlace]).toEqual([false, { x, y }]);
});
