/*
 * Places an animal figure by the board that acts out how the level goes and stays in view on short
 * screens. `apprentice` builds a node with the figure in a child and hangs the behaviour on the
 * node itself. Apprentice turns the LevelOutcome and GameRevive events of `App.inst` into
 * animations, while Peep sets scale and height from the room that the screen leaves. The two
 * components share only that node.
 */
import { bear } from '../../../../art/figures/cast/bear';
import { fox } from '../../../../art/figures/cast/fox';
import { hamster } from '../../../../art/figures/cast/hamster';
import { panda } from '../../../../art/figures/cast/panda';
import { raccoon } from '../../../../art/figures/cast/raccoon';
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { component, Figure, node, type Point } from '../../../../engine';
import { EventDef } from '../../../../flow/rules/EventDef';
import { Actor } from '../../../../kits/actors/Actor';
import { playArea, ScreenLayout } from '../../../../kits/screen/playArea';

const cast = [hamster, panda, fox, bear, raccoon];

/** Watches the work, is glad of every step forward and feels the outcome. */
export class Apprentice extends Actor {
  onLoad(): void {
    super.onLoad();
    // `off` in onDestroy must name the same event, method and `this` as `on` does here, or the
    // listener would outlive the node.
    App.inst.on(EventDef.LevelOutcome, this.feel, this);
    App.inst.on(EventDef.GameRevive, this.cheer, this);
  }
  onDestroy(): void {
    App.inst.off(EventDef.LevelOutcome, this.feel, this);
    App.inst.off(EventDef.GameRevive, this.cheer, this);
  }

  cheer(): void {
    this.play('shengli', this.idle);
  }
  private feel({ data }: Event<{ win: boolean }>): void {
    this.play(data.win ? 'shengli' : 'shibai');
  }
}

/** Grows with the room above its feet; on short screens it only peeps over the edge that it stands on. */
class Peep extends ScreenLayout {
  floor = 0;
  largest = 1.4;

  fit(): void {
    const { y, height } = playArea({ above: 150 });
    // The distance from the feet to the upper edge of the play area.
    const room = y + height - this.floor;
    // Room for 140 units is scale 1, so a room of 168 gives 1.2 and one of 196 or more gives the
    // default limit of 1.4. It never shrinks below 1 to fit, which is why the next step lowers it.
    this.node.scale = Math.min(this.largest, Math.max(1, room / 140));
    // With a room of 100 the node sinks 40 below its floor; from 140 upwards it stands on the
    // floor. Starting from `floor` rather than the current y keeps repeated fits from adding up.
    this.node.y = this.floor + Math.min(0, room - 140);
  }
}

/**
 * The number wraps round the cast, so 7 picks index 2, the fox. `y` is passed on as Peep's floor
 * because Peep overwrites the node's own y.
 */
export const apprentice = (number: number, { x, y }: Point, peeps = true, largest = 1.4) =>
  node('apprentice', { x, y }, [
    node('figure', {}, [component(Figure, { data: cast[number % cast.length] })]),
    component(Apprentice),
    peeps && component(Peep, { floor: y, largest }),
  ]);
