import { bear } from '../../../../art/figures/cast/bear';
import { fox } from '../../../../art/figures/cast/fox';
import { hamster } from '../../../../art/figures/cast/hamster';
import { panda } from '../../../../art/figures/cast/panda';
import { raccoon } from '../../../../art/figures/cast/raccoon';
import type { Node, NodeProps, Point } from '../../../../engine';
import { onlooker } from '../../../../kits/actors/Onlooker';
import { playArea, ScreenLayout } from '../../../../kits/screen/playArea';

const cast = [hamster, panda, fox, bear, raccoon];

/** Grows with the room above its feet; on short screens it only peeps over the edge that it stands on. */
class Peep extends ScreenLayout {
  floor = 0;
  largest = 1.4;

  fit(): void {
    const { y, height } = playArea({ above: 150 });
    const room = y + height - this.floor;
    this.node.scale = Math.min(this.largest, Math.max(1, room / 140));
    this.node.y = this.floor + Math.min(0, room - 140);
  }
}

/** Watches the work. */
export const apprentice = (number: number, place: NodeProps): Node => onlooker(cast[number % cast.length], place);

/** One who stands on the upper edge of the board. */
export function peepingApprentice(number: number, { x, y }: Point, largest = 1.4): Node {
  const made = apprentice(number, { x, y });
  made.addComponent(Peep, { floor: y, largest });
  return made;
}
