/*
 * Moves one piece over the chase board and passes the turn on through events sent by `App.inst`. A
 * `PlayerMove` event slides the piece whose type matches, and `arrive` then decides between win,
 * catch and next turn. When the player has arrived, `AISelectPoint` makes the pursuer choose a
 * step, which comes back as another `PlayerMove`. Once the pursuer has arrived or found no step,
 * the input block is lifted.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Node, type Point, tween } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { BBEventDef, BBPlayerAni, BBPlayerType, BBWinAniType, exitPoint, type PlayerMove } from './BBDef';
import { BBGameLogic1 } from './BBGameLogic1';

/** The player's piece, or a pursuer that follows its tracks. */
export class BBPlayer extends Actor {
  playerType = BBPlayerType.自己;
  moveTime = 0.5;
  winAni = BBWinAniType.无;
  winMoveOffset: Point = { x: 0, y: 0 };
  winTime = 1;
  winHideObj: readonly Node[] = [];
  curId = 0;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, BBEventDef.PlayerMove, this.onPlayerMove);
    this.listenTo(App.inst, BBEventDef.AISelectPoint, this.onAISelectPoint);
    this.listenTo(App.inst, BBEventDef.HidePlayer, this.onHidePlayer);
  }

  /**
   * A subclass swaps the pursuer's rule here; `undefined` means that it stays where it is.
   */
  protected chooseStep(lastId: number, otherId: number): number | undefined {
    return BBGameLogic1.inst.moves.aiSelectMovePoint(this.curId, lastId, otherId);
  }

  private onPlayerMove({ data: { id, playerType, worldPos, init } }: Event<PlayerMove>): void {
    if (playerType !== this.playerType) return;
    // Kept before `curId` is overwritten, since a follower needs the point just left: a step from
    // 1 to 3 later sends `lastId` 1 and `otherId` 3.
    const lastId = this.curId;
    this.curId = id;
    const { x, y } = this.node.parent!.toLocal(worldPos);
    // Setting up places the piece at once and skips `arrive`, so it starts no turn.
    if (init) {
      assign(this.node, { x, y });
      return;
    }
    this.face(Math.round(x - this.node.x));
    this.play(BBPlayerAni.Move);
    tween(this.node)
      .to(this.moveTime, { x, y })
      .call(() => this.arrive(lastId))
      .start();
  }

  private arrive(lastId: number): void {
    const { curId: id, playerType } = this;
    const isPlayer = playerType === BBPlayerType.自己;
    this.play(BBPlayerAni.Idle);
    // Tested before the catch, so the player who reaches the exit wins whatever the pursuer's
    // place.
    if (isPlayer && id === exitPoint) {
      App.inst.dispatchEventWith(EventDef.GameOver, true);
      this.gameWinLogic();
    } else if (BBGameLogic1.inst.checkPlayerIdEqual()) {
      this.play(BBPlayerAni.Attack);
      PlaySoundMgr.playSound('战斗');
      App.inst.dispatchEventWith(EventDef.GameOver, false);
      App.inst.dispatchEventWith(BBEventDef.HidePlayer, BBPlayerType.自己);
    } else {
      App.inst.dispatchEventWith(BBEventDef.ChangePointSpr, { id, playerType });
      if (isPlayer) App.inst.dispatchEventWith(BBEventDef.AISelectPoint, { lastId, otherId: id });
      else App.inst.dispatchEventWith(BBEventDef.SetBlockInputVisible, false);
    }
  }

  private onAISelectPoint({ data }: Event<{ lastId: number; otherId: number }>): void {
    if (this.playerType !== BBPlayerType.AI) return;
    const step = this.chooseStep(data.lastId, data.otherId);
    // Compared with `undefined` because 0 is a point number too.
    if (step !== undefined) {
      BBGameLogic1.inst.dispatchPlayerMoveEvent(step, this.playerType);
      return;
    }
    console.log('什么都没找到！');
    this.play('sikao1');
    // No move means no `arrive` for the pursuer, so the block has to be lifted here or the board
    // would stay locked.
    App.inst.dispatchEventWith(BBEventDef.SetBlockInputVisible, false);
  }

  private onHidePlayer({ data }: Event<BBPlayerType>): void {
    if (data === this.playerType && this.figure) this.figure.node.active = false;
  }

  private gameWinLogic(): void {
    if (this.winAni === BBWinAniType.渐隐) tween(this.node).to(this.winTime, { opacity: 0 }).start();
    if (this.winAni === BBWinAniType.移动) tween(this.node).by(this.winTime, this.winMoveOffset).start();
    for (const thing of this.winHideObj) thing.active = false;
    this.play('shengli');
  }
}
