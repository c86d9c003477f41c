/*
 * Supplies the pictures for the cabinets: tile faces, icons, lacquered cases and the shades laid
 * over them. Cases and shades are drawn to the size asked for, and that size is part of the
 * drawing's name.
 */
import blossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import dice from '~icons/fluent-emoji-flat/game-die?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { ink, material, night } from '../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { mahjongTile } from '../../../art/panels/tiles';

/**
 * The order must follow the suit number in a tile's id: 1 bamboo, 2 dots, 3 characters.
 */
const suits = ['bamboo', 'dots', 'characters'];
export const tileWidth = 86;
/**
 * The tens give the suit and the units the number: 23 gives index 2 - 1 = 1 and so "dots 3".
 */
export const tileFace = (id: number) => mahjongTile(`${suits[Math.floor(id / 10) - 1]} ${id % 10}`, tileWidth);

export const icons = {
  shuffle: emoji('gskh shuffle', dice, 48),
  remove: emoji('gskh remove', hammer, 48),
  lock: emoji('gskh lock', locked, 60),
  key: emoji('gskh key', unlocked, 60),
  blossom: emoji('gskh blossom', blossom, 64),
};

/** A lacquered case with a golden rim. */
export const cabinetCase = (width: number, height: number) =>
  drawing(`gskh case ${width}×${height}`, [0, 0, width, height], () =>
    [
      rect(0, 10, width, height, 20, ink, faded(0.2)),
      rect(0, 5, width, height, 20, material.woodLip),
      rect(0, 0, width, height, 20, material.woodHi),
      rect(0, 4, width, height - 5, 19, material.wood),
      rect(9, 10, width - 18, height - 20, 13, '#63321F'),
      rect(9, 19, width - 18, height - 29, 13, '#86492B'),
    ].join(''),
  );

/**
 * Drawn 5 taller than its box, down to where the lip of the case ends.
 */
export const shade = (width: number, height: number, opacity: number) =>
  drawing(`gskh shade ${width}×${height}`, [0, 0, width, height], () =>
    rect(0, 0, width, height + 5, 20, night, faded(opacity)),
  );
