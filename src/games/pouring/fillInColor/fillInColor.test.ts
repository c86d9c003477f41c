/*
 * Plays a tiny map of three squares through real touches and checks what becomes of the regions,
 * then checks the shipped levels' colourings. `begin` starts a fresh level for a case, and moves
 * are written as words, with the names of pots and regions looked up as spots in the level.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { gameBundle } from '../../../kits/gameBundle';
import { colourOf } from './art';
import { colouring } from './colouring';
import { FillInColorGameLogic } from './FillInColorGameLogic';
import { fillInColorLevel } from './level';
import levels from './levels.json';
import type { ColourMap, Region } from './maps';

/**
 * Squares are 160 wide, so centres 160 apart make them meet edge to edge.
 */
const square = (x: number, near: number[]): Region => ({
  outline: [x - 80, -80, x + 80, -80, x + 80, 80, x - 80, 80],
  heart: [x, 0],
  near,
});

/** Three in a row; the last one does not name its neighbour. */
const map: ColourMap = {
  idea: '',
  ware: 'cushion',
  regions: [square(-160, [1]), square(0, [0, 2]), square(160, [])],
  palette: ['blue', 'yellow'],
  secret: 'red',
  mixes: true,
  solution: [],
};

/**
 * Pots and regions share the `spot-` prefix, so a move can say `blue` as well as `0`. The places
 * are in the level's own space, which `touch` is given.
 */
function begin() {
  // The id has to be on the level list, since the level looks up its position there.
  startedWith(gameBundle({ folder: 'fillInColor', levels: { 89004: map }, level: fillInColorLevel }), 'fillInColor');
  enter(GameTypeDef.FillInColor);
  const level = LevelRoot.inst.levelNode!;
  const spotOf = (name: string) =>
    level.toLocal(level.subtree().find((node) => node.name === `spot-${name}`)!.worldPlace);
  return { level, spotOf };
}

// In the double tap case region 0 has to stay blue: had it turned red, the blue on region 1 would
// fit and nothing would be lost. It also shows that a clash loses at once, with region 2 still
// blank.
test.each([
  ['the last region fits', 'blue>0 yellow>1 blue>2', 'won'],
  ['the last region clashes', 'blue>0 yellow>2 blue>1', 'lost'],
  ['only the list of the coloured region counts', 'blue>1 blue>2', '-cc'],
  ['a region is coloured again', 'blue>0 yellow>0 blue>1', 'cc-'],
  ['a drag leaves the count of clicks', '0 blue>2 0', 'c-c'],
  ['a click elsewhere breaks it', '0 1 1 0', '---'],
  ['a coloured region keeps its colour at a double tap', 'blue>0 0 0 blue>1', 'lost'],
  ['green is not there at first', 'green>0', '---'],
  ['blue and yellow give green', 'yellow>blue green>0 blue>1 yellow>2', 'won'],
])('%s', (_name, moves, expected) => {
  const { level, spotOf } = begin();
  let outcome = '';
  App.inst.on(
    EventDef.LevelOutcome,
    ({ data }: Event<{ win: boolean }>) => void (outcome += data.win ? 'won' : 'lost'),
    {},
  );
  // `blue>0` becomes two points, a drag; `0` becomes one, a tap.
  for (const move of moves.split(' ')) touch(level, ...move.split('>').map((name) => spotOf(name)));
  stage.step();
  const { blocks } = level.first(FillInColorGameLogic)!;
  // A win or loss hides the letters; otherwise there is one per region, `c` for coloured.
  expect(outcome || blocks.map((block) => (block.ischangedColor ? 'c' : '-')).join('')).toBe(expected);
});

test('a double tap that trembles brings out the hidden colour; who paints over it has to begin anew', () => {
  const { level, spotOf } = begin();
  const { x, y } = spotOf('0');
  const [{ node }] = level.first(FillInColorGameLogic)!.blocks;
  // Each tap wanders 8 units to and fro, and must still count as a tap rather than a drag.
  for (let i = 0; i < 2; i++) touch(level, ...[0, 8, 0, 8].map((aside) => ({ x: x + aside, y })));
  expect(node.color).toBe(colourOf('red'));
  expect(level.child('hopeless')).toBeUndefined();
  touch(level, spotOf('blue'), { x, y });
  expect(level.child('hopeless')?.first(Label)?.text).toBe('中间要双击，点右上角重来');
});

test('a level with a hidden colour cannot do without it', () => {
  const special = Object.values(levels as Record<string, ColourMap>).filter(({ secret, mixes }) => secret || mixes);
  // `first` stays 0, so the middle region has to take a palette colour too, and that must be
  // impossible. The six are four levels with a hidden colour and two that mix.
  expect(special.map(({ regions, palette }) => colouring(regions, palette.length))).toEqual(Array(6).fill(undefined));
});
