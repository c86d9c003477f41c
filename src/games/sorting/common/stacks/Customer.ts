/*
 * Lets a guest react to the board and fetch its finished stack. Each ended move makes it look for
 * a shown display of its kind; the first one found marks it as served, and after a pause take()
 * moves a copy of the stack from the display to the guest, where enjoy() has it eaten or kept.
 * Until then, update() switches between hoping and idling. The end of the game changes the pose of
 * served guests.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component, ease, type Figure, type Node, pictureNode, tween } from '../../../../engine';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';
import { playInTurn } from '../../../../kits/actors/playInTurn';
import type { FinishedStackLogic } from '../../../../kits/stackSort/FinishedStackLogic';
import { StackMoveEnd } from '../../../../kits/stackSort/FoodQueueGameLogic';
import { tick } from '../../../../kits/stackSort/finishedPicture';

/** How long a finished stack is admired before it is served. */
const admired = 0.6;
const flight = 0.45;
const bite = 0.15;

/** Waits for all of one kind, as the card in front of it tells, and then takes it away. */
export class Customer extends Component {
  logic!: FinishedStackLogic;
  /**
   * Compared with node names, so it is the kind's number as text.
   */
  kind = '';
  figure!: Figure;
  /** Things to eat are eaten at once, from the top down. */
  isHungry = true;
  /** The full stack by itself, its lowest item standing at (0, 0); `height` is how tall it is. */
  order!: Node;
  /**
   * Divides the target size in take(), so it must be set to more than 0 before a stack is served.
   */
  height = 0;
  /**
   * Set as soon as the stack is found, before the pause, so that another move ending meanwhile
   * cannot start a second serving.
   */
  private isServed = false;
  private isLonging = false;

  override onLoad(): void {
    this.listenTo(App.inst, StackMoveEnd, this.look);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  /** Its own kind was picked up: that wakes hope. */
  override update(): void {
    const isLonging = !this.isServed && this.logic.lastNodeName === this.kind;
    // Playing the animation anew on each update would keep it at its start.
    if (isLonging === this.isLonging) return;
    this.isLonging = isLonging;
    // Being served also ends the longing, and going idle then would cut off the reaction that
    // look() has just started.
    if (!this.isServed) this.figure.play(isLonging ? 'qidai' : 'daiji', true);
  }

  private look(): void {
    if (this.isServed) return;
    const { showNode, foodLayout } = this.logic;
    // A stack and its display share one index. An active display means a finished stack, so its
    // lowest item is enough to tell the kind; an empty stack has no item and matches nothing.
    const i = foodLayout.children.findIndex(
      ({ children: [item] }, index) => item?.name === this.kind && showNode.children[index].active,
    );
    if (i < 0) return;
    this.isServed = true;
    this.figure.play('chijing');
    this.scheduleOnce(() => this.take(showNode.children[i]), admired);
  }

  private take(display: Node): void {
    const { node, height, order } = this;
    display.children[0].active = false;
    const done = pictureNode('done', tick, { y: 20, scale: 0 });
    display.add(done);
    tween(done).to(0.25, { scale: 1.25 }, ease.backOut).start();

    const start = node.toLocal(display.worldPlace);
    // The order becomes a child of the guest and is scaled with it, so dividing keeps its size on
    // screen: a display at 0.9 and a guest at 0.6 give 1.5.
    const size = display.scale / node.scale;
    assign(order, { ...start, scale: size, zIndex: 5 });
    node.add(order);
    const hand = { x: 30, y: 14 };
    // Shrinks the stack to 118 units high, whatever its capacity: a height of 472 ends at scale
    // 0.25. The path below runs at the same time and for as long, so both end in the hand.
    tween(order)
      .to(flight, { scale: 118 / height, angle: -12 }, ease.quadIn)
      .start();
    tween(order)
      .along(flight, [{ x: start.x, y: start.y + 120 }, { x: hand.x, y: start.y }, hand], ease.quadInOut)
      .call(() => this.enjoy())
      .start();
  }

  private enjoy(): void {
    const { order } = this;
    const card = this.node.child('card')!;
    tween(card).to(0.15, { scale: 0 }, ease.quadIn).start();
    if (!this.isHungry) {
      playInTurn(this.figure, ['shengli', 'daiji']);
      return;
    }
    PlaySoundMgr.playSound('chi');
    this.figure.play('chi', true);
    // The first child is the holder, which is not eaten; it fades with the whole order at the end.
    const [, ...items] = order.children;
    const eating = tween(order);
    for (const item of items.toReversed())
      eating
        .call(() =>
          tween(item)
            .to(0.1, { scale: 0, y: item.y + 30 })
            .start(),
        )
        .delay(bite);
    eating
      .call(() => playInTurn(this.figure, ['shengli', 'daiji']))
      .to(0.2, { opacity: 0 })
      .start();
  }

  private onGameOver({ data }: Event): void {
    const { win } = outcomeOf(data);
    if (this.isServed) this.scheduleOnce(() => this.figure.play(win ? 'shengli' : 'shibai', true), 0.05);
  }
}
