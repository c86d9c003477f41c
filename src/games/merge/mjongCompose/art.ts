/*
 * Turns numeric ids into mahjong tile pictures and draws the shelf they stand on. An id becomes a
 * face name first, and that name picks the picture for both the small tile and the larger goal
 * tile. The shelf takes its width from the rack layout, so it follows a change there.
 */
import { tone, world } from '../../../art/drawing/palette';
import { drawing, rect } from '../../../art/drawing/shapes';
import type { CardState } from '../../../art/panels/cards';
import { honours, mahjongTile, tileBack } from '../../../art/panels/tiles';
import type { Picture } from '../../../engine';
import { faceOf } from '../common/compose/art';
import { rackSize } from './Racks';

const nine = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/** Dots, sticks and characters from one to nine, then the seven honours. */
const faces = [...['dots', 'bamboo', 'characters'].flatMap((suit) => nine.map((n) => `${suit} ${n}`)), ...honours];

export const allMjongNum = faces.length;

/**
 * The face number counts from 1 and the list from 0: 1 gives 'dots 1', 10 gives 'bamboo 1'.
 */
const nameOf = (id: number) => faces[faceOf(id, allMjongNum) - 1];

export const tile = (id: number, hidden: boolean): Picture => (hidden ? tileBack(52) : mahjongTile(nameOf(id), 52));

export const tileGoal = (id: number, state: CardState): Picture =>
  mahjongTile(nameOf(id), 70, state === 'off' ? 'covered' : 'upright');

/** The long shelf of ten tiles. */
export const rack = (isOpen: boolean): Picture =>
  drawing(`rack ${isOpen}`, [0, 0, ...rackSize], () =>
    isOpen
      ? [
          rect(-4, 0, rackSize[0] + 8, 76, 16, world.tableLip),
          rect(-4, 0, rackSize[0] + 8, 70, 14, world.tableWellTop),
          rect(-4, 5, rackSize[0] + 8, 65, 14, world.tableWell),
        ].join('')
      : rect(-4, 0, rackSize[0] + 8, 76, 16, tone.grape.lip) + rect(-4, 0, rackSize[0] + 8, 70, 14, world.tableShut),
  );
