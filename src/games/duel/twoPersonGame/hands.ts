/*
 * Flies the hands of the board duels from one request to the next. Requests queue up in the hand
 * they are meant for; the front one is in flight, and goHome drops it and starts the next.
 * Subclasses decide in fly whether the hand places a piece of its own or carries one from the
 * board. The end of the game holds back idling and waiting requests, while a flight under way
 * still runs to its end.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { type Point, tween } from '../../../engine';
import { announce } from '../common/turns/announce';
import { DuelHand } from '../common/turns/DuelHand';
import { type HandRequest, TwoPersonGameEvent } from './TwoPersonGameEvent';

/** A hand of the duels on boards. It serves one request at a time; another one waits until it is home. */
abstract class BoardHand extends DuelHand {
  /** Units a second. */
  handMoveSpeed = 300;
  isGameOver = false;
  private readonly requests: HandRequest[] = [];

  override onLoad(): void {
    super.onLoad();
    const { HandIdle, PlayerHandMove, AiHandMove } = TwoPersonGameEvent;
    this.listenTo(App.inst, HandIdle, () => this.playIdle());
    this.listenTo(App.inst, this.isPlayer ? PlayerHandMove : AiHandMove, ({ data: request }: Event<HandRequest>) => {
      // A request stays in the queue until the hand is home, so a length of 1 after the push means
      // that the hand was free.
      if (this.requests.push(request) === 1) this.fly(request);
    });
    this.listenTo(App.inst, EventDef.GameOver, ({ data: { result } }: Event<{ result: boolean }>) =>
      this.playGameOver(result),
    );
  }

  playIdle(): void {
    if (!this.isGameOver) this.skeleton?.play('daiji', true);
  }
  playGameOver(win: boolean): void {
    // Set at once, not after the delay, so that idling can't start over the result animation.
    this.isGameOver = true;
    this.scheduleOnce(() => this.playGameResultAnimation(win), 0.5);
  }

  protected abstract fly(request: HandRequest): void;

  /** Fetches the piece, goes along with it and flies home; it holds itself that high above piece and target. */
  protected carry(
    { node: piece, pos, callback }: HandRequest,
    [overPiece, overTarget]: number[],
    endEvent: string,
  ): void {
    // A copy, because the second leg still measures its length from here after the callback, when
    // the piece may have moved.
    const from = { x: piece!.x, y: piece!.y };
    const to = this.node.parent!.toLocal(pos);
    this.leg(this.node, from, overPiece, () =>
      this.grab(() => {
        callback(pos);
        this.leg(from, to, overTarget, () => this.goHome(to, endEvent));
      }),
    );
  }
  protected grab(then: () => void): void {
    // The end of the game may cut the motion short, but not the flight.
    this.skeleton!.play('fangzhi_1');
    this.scheduleOnce(then, this.skeleton!.data!.motion('fangzhi_1')!.seconds);
  }
  /**
   * The tween starts wherever the hand is; from serves just to work out the time. At speed 300, a
   * way of 300 across and 400 up is 500 long and takes about 1.67 seconds. The lift isn't counted.
   */
  protected leg(from: Point, to: Point, lift: number, then: () => void): void {
    tween(this.node)
      .to(Math.hypot(to.x - from.x, to.y - from.y) / this.handMoveSpeed, { x: to.x, y: to.y + lift })
      .call(then)
      .start();
  }
  protected goHome(from: Point, endEvent?: string): void {
    this.skeleton!.play('fangzhi_3');
    this.leg(from, this.nodePos, 0, () => {
      this.playIdle();
      this.requests.shift();
      // Read before the announcement: if a listener answers with a new request while the queue is
      // empty, the push itself starts the flight, and next stays undefined, so it isn't flown
      // twice.
      const [next] = this.requests;
      if (endEvent) announce(endEvent);
      if (next && !this.isGameOver) this.fly(next);
    });
  }
}

/** Places an obstacle. */
export class PlayerHandLogic extends BoardHand {
  readonly isPlayer = true;

  protected fly({ pos, callback }: HandRequest): void {
    const to = this.node.parent!.toLocal(pos);
    const piece = this.node.child('piece')!;
    piece.active = true;
    // The piece is hidden before the callback reports the place, and the hand flies home empty.
    this.grab(() =>
      this.leg(this.node, to, 0, () => {
        piece.active = false;
        callback(pos);
        this.goHome(to);
      }),
    );
  }
}

export class AiHandLogic extends BoardHand {
  readonly isPlayer = false;

  protected fly(request: HandRequest): void {
    this.carry(request, [30, 40], TwoPersonGameEvent.NoTouchInput);
  }
}

export class NjqPlayerHandLogic extends PlayerHandLogic {
  protected override fly(request: HandRequest): void {
    this.carry(request, [50, 100], TwoPersonGameEvent.MoveCatOver);
  }
}

export class NjqAiHandLogic extends AiHandLogic {
  protected override fly(request: HandRequest): void {
    this.carry(request, [50, 100], TwoPersonGameEvent.MoveMouseOver);
  }
}
