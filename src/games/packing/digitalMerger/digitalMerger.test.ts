/*
 * Plays small boards by touch and checks the sheep's strength and what the player was told. A
 * helper builds a bundle of one level from rows of cells, enters it and hands back the controller
 * with a list in which tips and outcomes land in the order they came. Slides take stage time, so
 * the tests let the stage run before they rely on the sheep having arrived.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import type { Direction } from '../../../kits/grids/cells';
import { runningStage } from '../../../kits/replay/onStage';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { DMBlock } from './DMBlock';
import { DMSlideCtrl } from './DMSlideCtrl';
import { digitalMergerLevel, walkedRes } from './level';

/**
 * Level 2 by default, because 38001 brings the guiding hand, which only the last test wants.
 */
function begin(rows: string[], level = 2) {
  const levels = { [38000 + level]: { rows, solution: [] } };
  const bundle = gameBundle({ folder: 'digitalMerger', levels, level: digitalMergerLevel, res: walkedRes });
  const told = startedWith(bundle, 'digitalMerger');
  enter(GameTypeDef.DigitalMerger, level);
  App.inst.on(EventDef.LevelOutcome, ({ data }: Event<{ win: boolean }>) => told.push(data.win ? 'won' : 'lost'), told);
  return { told, control: runningStage(DMSlideCtrl)! };
}

const tooWeak = '战力不足，无法攻击！';

// S1 eats g50 by its higher kind, and 51 then beats w50, which makes 101. In the silent case the
// free cell below the sheep keeps the refusals from losing. After g1 the sheep of 6 is shut in by
// c6 and trodden earth, yet only a refused move checks for the loss.
test.each<[string, string[], string, number, string[]]>([
  ['an equal wolf holds', ['g1 S5 w5'], 'right', 5, [tooWeak]],
  ['a weaker wolf is taken', ['g1 S5 w4'], 'right', 9, ['won']],
  ['grass is eaten whatever its number', ['S1 g50 w50'], 'right right', 101, ['won']],
  ['withered grass, rocks and the fence refuse silently', ['g0 S5 #', 'w9 . .'], 'left right up', 5, []],
  ['there is no way back', ['S5 . . w9'], 'right left', 5, []],
  ['shut in is not yet lost', ['S5 g1 c6 w9'], 'right', 6, []],
  ['the next refused move loses', ['S5 g1 c6 w9'], 'right right', 6, [tooWeak, 'lost']],
])('%s', (_, rows, moves, hp, heard) => {
  const { told, control } = begin(rows);
  for (const move of moves.split(' ')) {
    touch(control.hero.parent!, control.hero, control.beside(move as Direction));
    // Longer than a slide of 0.16 s or a bump of 0.14 s, so the next swipe finds the sheep at
    // rest.
    stage.run(0.25);
  }
  expect([control.hero.get(DMBlock)!.hp, told]).toEqual([hp, heard]);
});

test('who is shut in is told to begin anew, and the next refused move loses', () => {
  const { control, told } = begin(['S5 g1 g1 c9 w9']);
  const { hero } = control;
  const swipe = () => {
    touch(hero.parent!, hero, control.beside('right'));
    stage.run(0.25);
    return control.node.child('hopeless')?.first(Label)?.text;
  };
  expect([swipe(), swipe(), told]).toEqual([undefined, '没路可走了，点右上角重来', []]);
  swipe();
  expect(told).toEqual([tooWeak, 'lost']);
});

test('a swipe during a slide is dropped, and a slow finger leads the sheep on', () => {
  const { control } = begin(['S1 g1 g1 g1 g1 w99']);
  const { hero } = control;
  for (let i = 0; i < 2; i++) touch(hero.parent!, { x: 0, y: 200 }, { x: 200, y: 200 });
  stage.run(0.5);
  expect(hero.get(DMBlock)!.hp).toBe(2);
  // The finger covers 300, two cells. The first step comes by swipe after 32, the second by
  // leading, once the finger is within 54 of the next middle: 2 + 1 + 1 = 4.
  touch(hero.parent!, ...Array.from({ length: 31 }, (_, i) => ({ x: hero.x + 10 * i, y: 0 })));
  expect(hero.get(DMBlock)!.hp).toBe(4);
});

test('the sheep follows a quick finger through every cell that it passed', () => {
  // Four cells of grass lie on the way round the rocks, so 1 + 4 = 5 shows that no corner was cut.
  const { control } = begin(['S1 g1 g1', '# # g1', 'w99 # g1']);
  const { hero } = control;
  const { x, y, parent } = hero;
  const at = (px: number, py: number) => parent!.toWorld({ x: px, y: py });
  const finger = stage.finger();
  const start = at(x, y);
  finger.down(start.x, start.y);
  // The sheep arrives while the finger is still on the old cell.
  for (const point of [at(x + 50, y), at(x + 52, y), at(-x, y), at(-x, -y)]) {
    finger.move(point.x, point.y);
    stage.run(0.2);
  }
  finger.up();
  stage.run(1);
  expect(hero.get(DMBlock)!.hp).toBe(5);
});

test('the guiding hand stays until the sheep has gone a step', () => {
  const { hero } = begin(['S1 g1', 'g1 w9'], 1).control;
  const isShownAfter = (x: number, y: number) => {
    touch(hero.parent!, { x: 0, y: 0 }, { x, y });
    stage.run(1);
    return !!runningStage(GuideHand);
  };
  // The order matters: the first swipe goes up into the fence and only strains, the second is 40
  // long, above the least swipe of 32.
  expect([isShownAfter(0, 200), isShownAfter(40, 0)]).toEqual([true, false]);
});
