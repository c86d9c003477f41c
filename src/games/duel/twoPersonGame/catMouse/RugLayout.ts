import type { ToneName } from '../../../../art/drawing/palette';
import { pictureNode } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';
import { ScreenLayout } from '../../../../kits/screen/playArea';
import { hideLastStep } from '../../common/turns/lastStep';
import { cloth, spareHeight } from '../../common/turns/look';
import { type Cast, type Ways, waysPicture } from './art';
import { PlacePiece, standsAbove } from './pieces';

/** The rows of a board lie between these on the shortest screen. */
const rows = { top: 140, bottom: -425 };

/** In steps, so that a window that is being resized doesn't ask for ever new pictures. */
const growth = () => Math.min(140, 20 * Math.floor(spareHeight() / 20));

/** Where a place lies on this screen. */
export const stretched = ([x, y]: Spot): Spot => [x, y - (growth() * (rows.top - y)) / (rows.top - rows.bottom)];

/** Draws the rug with its ways, and lets it reach down as far as the screen allows. */
export class RugLayout extends ScreenLayout {
  board!: Ways & { cast: Cast };
  boardName = '';
  colour: ToneName = 'teal';
  private grown?: number;

  fit(): void {
    const { node, board } = this;
    const more = growth();
    if (more === this.grown) return;
    this.grown = more;
    const places = board.places.map(stretched);
    const rug = node.child('rug')!;
    rug.destroyChildren();
    rug.add(pictureNode('cloth', cloth(702, 764 + more, this.colour, false), { y: -122 - more / 2 }));
    rug.add(pictureNode('ways', waysPicture(`${this.boardName}+${more}`, { ...board, places }, board.cast)));
    for (const [i, place] of node.child('posNode')!.children.entries()) place.y = places[i][1];
    for (const piece of node.all(PlacePiece)) piece.node.y = places[piece.currPos][1] + standsAbove;
    hideLastStep(node);
  }
}
