/*
 * Turns a tap on a thing on the ground into something the players do. The tap picks an action by
 * the special type, wraps it so that it needs nothing but a player, and sends it out as an event;
 * the player root hands it to the game logic, which applies it. The thing also carries a gid and
 * sinks with the piece of that gid.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Point, tween } from '../../../engine';
import { type PlayerAction, RecaptureQYConstant, RecaptureQYEvent, type SinkingPiece } from './RecaptureQYDef';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYGameObject } from './RecaptureQYGameObject';
import type { RecaptureQYPlayerBase } from './RecaptureQYPlayerBase';
import { RecaptureQYUtils } from './RecaptureQYUtils';

const { PlayerAnimation, Sound } = RecaptureQYConstant;
/** They stop so far from it. */
const reach = 50;

enum RecaptureQYSpecialType {
  移动到自己位置 = 0,
}

type Action = (player: RecaptureQYPlayerBase, seconds: number, place: Point) => void;

/** A captor walks up to the drink and has a sip. It counts on its old piece until that is cut. */
const drink: Action = (player, seconds, { x, y }) => {
  if (player.isAttacker === false) return;
  const { node } = player;
  // Puts the walker on the busy list, which holds up cutting and dragging until it has arrived.
  RecaptureQYUtils.addSkinCount(node);
  const [dx, dy] = [x - node.x, y - node.y];
  // The part of the way to leave out: from 0 to a drink at 200 it is 50 / 200 = 0.25, so the walk
  // ends at 150. Somebody nearer than 50 steps back to that distance. The 1 avoids dividing by
  // zero when both stand on one spot.
  const share = reach / (Math.hypot(dx, dy) || 1);
  node.scaleX = dx > 0 ? 1 : -1;
  player.playAnimation(PlayerAnimation.move, true);
  tween(node)
    .to(seconds, { x: x - dx * share, y: y - dy * share })
    .call(() => {
      PlaySoundMgr.playSound(Sound.hejiu);
      player.playAnimation(PlayerAnimation.hejiu, false, () => player.playAnimation(PlayerAnimation.daiji, true));
      // Taken off when the sip starts, not when it ends. Left out, the list would never become
      // empty again.
      RecaptureQYUtils.delSkinCount(node);
    })
    .start();
};

const actions: Readonly<Record<number, Action | undefined>> = { [RecaptureQYSpecialType.移动到自己位置]: drink };

/** Something on the ground that draws the captors when it is tapped. */
export class RecaptureQYSpecial extends RecaptureQYGameObject {
  specialType = RecaptureQYSpecialType.移动到自己位置;
  specialActionTime = 1;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, RecaptureQYEvent.SyncDestroyBlockBySameGid, this.onPieceSinks);
  }

  onClick(): void {
    const action = actions[this.specialType];
    if (!action) {
      console.warn('找不到函数', this.specialType);
      return;
    }
    // The place is worked out for each player when the action runs, in the space of that player's
    // parent, since the walk is a tween of x and y there.
    const call: PlayerAction = (player) =>
      action(player, this.specialActionTime, player.node.parent!.toLocal(this.worldPos));
    App.inst.dispatchEventWith(RecaptureQYEvent.ExecuteSpecialAction, call);
  }

  private onPieceSinks({ data }: Event<SinkingPiece>): void {
    if (data.gid === this.gid)
      RecaptureQYUtils.rqySinkTweenAni(this.node, RecaptureQYGameLogic.sinkY, RecaptureQYGameLogic.sinkTime);
  }
}
