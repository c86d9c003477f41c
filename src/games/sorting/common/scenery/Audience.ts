import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import {
  Component,
  component,
  ease,
  Figure,
  type FigureData,
  type Node,
  node,
  type Picture,
  type Point,
  pictureNode,
  tween,
} from '../../../../engine';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';
import { playInTurn } from '../../../../kits/actors/playInTurn';

const Applause = 'sortingApplause';

interface Feat {
  /** In the world. */
  from: Point;
  gift?: Picture;
}

/** Something got finished: one of the audience is glad, and gets a piece of it. */
export const applaud = (feat: Feat) => App.inst.dispatchEventWith(Applause, feat);

/** Those who wait for the sorted things, and share the outcome. */
class Audience extends Component {
  guests: Figure[] = [];
  private served = 0;

  override onLoad(): void {
    this.listenTo(App.inst, Applause, this.onApplause);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onApplause({ data: { from, gift } }: Event<Feat>): void {
    const guest = this.guests[this.served++ % this.guests.length];
    playInTurn(guest, ['shengli', 'daiji']);
    if (!gift) return;
    const { node: holder } = guest;
    const start = holder.toLocal(from);
    const flying = pictureNode('gift', gift, { ...start, scale: 100 / gift.width });
    const before = holder.children.at(-1);
    holder.add(flying);
    const hand = { x: 46, y: 36 };
    tween(flying)
      .to(0.55, { scale: 56 / gift.width })
      .start();
    tween(flying)
      .along(0.55, [{ x: start.x, y: start.y + 160 }, { x: hand.x, y: start.y }, hand], ease.quadInOut)
      .call(() => before?.destroy())
      .start();
  }

  private onGameOver({ data }: Event): void {
    const motion = outcomeOf(data).win ? 'shengli' : 'shibai';
    // After the applause of the same move.
    this.scheduleOnce(() => {
      for (const guest of this.guests) guest.play(motion, true);
    }, 0.05);
  }
}

export const guestNode = (data: FigureData, x: number, y: number, scale: number): Node =>
  node('guest', { x, y, scale }, [component(Figure, { data, auto: 'daiji' })]);

export const audienceOf = (guests: Node[]): Node =>
  node('audience', {}, [component(Audience, { guests: guests.map((guest) => guest.get(Figure)!) }), guests]);

/** Three of the cast, in the free strip below the board; `turn` says who comes first. */
export const audience = (cast: readonly FigureData[], turn: number): Node =>
  audienceOf([-150, 0, 150].map((x, i) => guestNode(cast[(turn + i) % cast.length], x, -662, 1)));
