import { playArea, ScreenLayout } from '../../../kits/screen/playArea';

/** The fans above and below the table; a short screen has no room for them. */
export class FFStand extends ScreenLayout {
  fit(): void {
    for (const row of this.node.children) row.active = playArea().height > 1200;
  }
}
