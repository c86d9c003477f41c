/*
 * Turns the tile ids of the map into pictures, and draws the tray, shade, icons and badge around
 * them. Pictures that depend on an id or a size come from functions; the others are made once when
 * the module loads.
 */
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import { material, tone, white, world } from '../../../art/drawing/palette';
import { disc, drawing, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { honours, tileBack, tileStone } from '../../../art/panels/tiles';
import type { Picture } from '../../../engine';
import { tilePicture } from '../common/mahjong/art';
import { faceOfKind, MahjongTypeArr } from '../common/mahjong/MahjongLineUtil';
import { obstacle } from './modes';

/**
 * An id is a place in this list plus one: id 1 is the first entry, 28 the first honour. Changing
 * the order changes what the ids show.
 */
const faces = [...MahjongTypeArr.slice(0, 27).map(faceOfKind), ...honours, 'flower'];

/**
 * The obstacle's 100 is caught first, because it is not a place in the list of faces.
 */
export const pokerPicture = (id: number): Picture => (id === obstacle ? tileStone(120) : tilePicture(faces[id - 1]));
export const backPicture = tileBack(120);

export const tipIcon = emoji('majiang tip', bulb, 48);
export const rankIcon = emoji('majiang rank', trophy, 48);

/** The wooden tray that the tiles slide in. */
export const tray = (width: number, height: number): Picture =>
  drawing(`majiang tray ${width}×${height}`, [0, 0, width, height], () =>
    [
      rect(0, 7, width, height, 22, material.woodLip),
      rect(0, 0, width, height, 22, material.wood),
      rect(10, 10, width - 20, height - 20, 13, world.tableWell),
    ].join(''),
  );

export const dimmer = drawing('majiang dimmer', [0, 0, 200, 260], () => rect(0, 0, 200, 260, 3, '#140C30'), 0);

/** Carries the number of helps in stock. */
export const badge = drawing(
  'majiang badge',
  [-28, -28, 56, 56],
  () => disc(0, 0, 28, white) + disc(0, 0, 25, tone.berry.lip),
);
