import { component, node, type Pieces, stage } from '../../../../engine';
import { ScreenLayout } from '../../../../kits/screen/playArea';

/** Whether there is room to spare above and below a board. */
export const isTall = () => stage.height >= 1520;

class TallOnly extends ScreenLayout {
  fit(): void {
    this.node.opacity = isTall() ? 255 : 0;
  }
}

/** Scenery above and below the board, which on short screens would lie under the plaque and the keys. */
export const tallOnly = (pieces: Pieces) => node('scenery', {}, [component(TallOnly), pieces]);
