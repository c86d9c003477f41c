import { component, node, type Pieces, stage } from '../../../../engine';
import { ScreenLayout } from '../../../../kits/screen/playArea';

class TallOnly extends ScreenLayout {
  fit(): void {
    this.node.opacity = stage.height >= 1520 ? 255 : 0;
  }
}

/** Scenery above and below the board, which on short screens would lie under the plaque and the keys. */
export const tallOnly = (pieces: Pieces) => node('scenery', {}, [component(TallOnly), pieces]);
