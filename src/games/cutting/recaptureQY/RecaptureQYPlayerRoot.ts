/*
 * Keeps the list of players and answers from it who is still together on one piece, which is to
 * say who has the same gid. When a piece sinks, an event brings its gid here and all who carry it
 * leave the list and go down. The list is the truth for the queries: whoever has left it no longer
 * counts, even while the node is still sinking. The fights at the end change nodes and animations
 * but take nobody out of the list. The static getters need onLoad to have set the instance.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point, tween } from '../../../engine';
import { CommonSpineAni } from '../../../kits/screen/CommonSpineAni';
import { type PlayerAction, RecaptureQYConstant, RecaptureQYEvent, type SinkingPiece } from './RecaptureQYDef';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYPlayerBase } from './RecaptureQYPlayerBase';
import { RecaptureQYUtils } from './RecaptureQYUtils';

const { PlayerAnimation } = RecaptureQYConstant;
/** How long a fight lasts. */
const brawl = 0.8;

/** The parent of all who stand on the ground, and the list of those who are still in play. */
export class RecaptureQYPlayerRoot extends Component {
  static inst: RecaptureQYPlayerRoot;
  static get beAttackersGid(): (number | undefined)[] {
    return RecaptureQYPlayerRoot.inst.beAttackers.map(({ gid }) => gid);
  }
  static get beAttackersWorldPos(): Point[] {
    return RecaptureQYPlayerRoot.inst.beAttackers.map(({ worldPos }) => worldPos);
  }

  players: RecaptureQYPlayerBase[] = [];

  get beAttackers(): RecaptureQYPlayerBase[] {
    return this.players.filter(({ isAttacker }) => !isAttacker);
  }
  private get attackers(): RecaptureQYPlayerBase[] {
    return this.players.filter(({ isAttacker }) => isAttacker);
  }
  /** Somebody is still with a captor. */
  get beAttackerAroundHaveOther(): boolean {
    // Gathers the gids of the captors first, then looks for a target with one of them. Captors on
    // pieces 1 and 2 and a target on 2 give true; a target alone on 3 gives false.
    const taken = new Set(this.attackers.map(({ gid }) => gid));
    return this.beAttackers.some(({ gid }) => taken.has(gid));
  }
  /** Any two are still together. */
  get playerHaveOther(): boolean {
    // A gid that occurs twice makes the set smaller than the list: 1, 1, 2 gives 2 < 3, so two are
    // together. Players without a gid count as sharing one.
    return new Set(this.players.map(({ gid }) => gid)).size < this.players.length;
  }

  override onLoad(): void {
    RecaptureQYPlayerRoot.inst = this;
    this.players = this.node.all(RecaptureQYPlayerBase);
    this.listenTo(App.inst, RecaptureQYEvent.SyncDestroyBlockBySameGid, this.onPieceSinks);
    this.listenTo(App.inst, RecaptureQYEvent.ExecuteSpecialAction, this.onSpecialAction);
  }

  getPlayerByIndex(index: number): RecaptureQYPlayerBase | undefined {
    return this.players[index];
  }
  getPlayerNum(): number {
    return this.players.length;
  }

  playerSinkByObject(player: RecaptureQYPlayerBase, isDragEnd = false): void {
    this.playerSinkByIndex(this.players.indexOf(player), isDragEnd);
  }
  playerSinkByIndex(index: number, isDragEnd = false): void {
    // A negative index must not reach splice, which would count from the end: -1, the answer of
    // indexOf for somebody unknown, would remove the last player. An index past the end finds
    // nobody either.
    const [player] = index < 0 ? [] : this.players.splice(index, 1);
    if (!player) return;
    // Leaving the list comes before sinking, so the queries are right at once. The callback is
    // skipped if the node is sinking or busy already.
    RecaptureQYUtils.rqySinkTweenAni(player.node, RecaptureQYGameLogic.sinkY, RecaptureQYGameLogic.sinkTime, () => {
      player.playAnimation(PlayerAnimation.shibai, true);
      player.dive(RecaptureQYGameLogic.sinkTime);
    });
    if (!player.isAttacker) return;
    this.playSound(player, false);
    // After a drag the level is won as soon as one player is left. The list is already shorter
    // here, so with two players the first captor to sink ends it.
    if (!isDragEnd || this.players.length !== 1) return;
    App.inst.dispatchEventWith(EventDef.GameOver, { result: true, delay: 1.5 });
    this.playGameOverPlayerAnimation(true);
  }

  playGameOverPlayerAnimation(win: boolean): void {
    if (!win) return;
    for (const player of this.players) {
      player.playAnimation(player.isAttacker ? PlayerAnimation.shibai : PlayerAnimation.shengli, true);
      if (!player.isAttacker) this.playSound(player, true);
    }
  }

  /** Every captor runs to a target on its piece, and both vanish in a cloud. */
  playAttackerAttackBeAttackerAni(): void {
    for (const captor of this.attackers) {
      // Targets stay in the list, so two captors on one piece may run to the same one.
      const target = this.beAttackers.find(({ gid, isLive }) => isLive && gid === captor.gid);
      if (!target) continue;
      const { x, y } = target.node;
      this.runTo(captor, { x, y }, 0.8, () => {
        // Both are hidden while the cloud plays; afterwards the captor alone is shown again.
        captor.node.active = false;
        target.node.active = false;
        CommonSpineAni.showAttackEffect(this.node, { x, y: y + 40 }, brawl, this, undefined, () => {
          captor.node.active = true;
          captor.playAnimation(PlayerAnimation.shengli, true);
          this.playSound(captor, true);
        });
      });
    }
  }

  /** Those who share a piece run together and fight. */
  playAttackEachOther(): void {
    // Sorts the list itself, so an index taken from it earlier may now mean somebody else. Players
    // without a gid come first.
    this.players.sort((a, b) => (a.gid ?? -1) - (b.gid ?? -1));
    for (const gid of new Set(this.players.map((player) => player.gid))) {
      const group = this.players.filter((player) => player.gid === gid);
      if (group.length < 2) continue;
      // They meet at the average of their places: two at x 10 and 50 meet at 30. It is worked out
      // once for the group, before the runs are started, so all head for the same point.
      const mean = (key: 'x' | 'y') => group.reduce((sum, { node }) => sum + node[key], 0) / group.length;
      const meeting = { x: mean('x'), y: mean('y') };
      for (const player of group)
        this.runTo(player, meeting, 1, () => {
          player.node.active = false;
          const cloud = { x: meeting.x, y: meeting.y + 40 };
          CommonSpineAni.showAttackEffect(this.node, cloud, brawl, this, undefined, () => {
            player.node.active = true;
            player.playAnimation(PlayerAnimation.daiji, true);
          });
        });
    }
  }

  /** Goes that share of the way in a second. */
  private runTo(player: RecaptureQYPlayerBase, to: Point, share: number, onArrival: () => void): void {
    const { node } = player;
    if (to.x < node.x) node.scaleX *= -1;
    player.playAnimation(PlayerAnimation.move, true);
    // The way is relative to where the player stands now: from x 0 to a target at 100, a share of
    // 0.8 ends at 80, beside the target, and a share of 1 ends on it.
    tween(node)
      .by(1, { x: share * (to.x - node.x), y: share * (to.y - node.y) })
      .call(onArrival)
      .start();
  }
  private playSound({ playerName }: RecaptureQYPlayerBase, win: boolean): void {
    PlaySoundMgr.playSound(RecaptureQYUtils.getSoundName(playerName, win));
  }

  private onPieceSinks({ data }: Event<SinkingPiece>): void {
    // Goes backwards because sinking removes the entry: with two neighbours on the same piece, a
    // forward loop would step over the second.
    for (let i = this.players.length - 1; i >= 0; i--) if (this.players[i].gid === data.gid) this.playerSinkByIndex(i);
  }
  private onSpecialAction({ data }: Event<PlayerAction>): void {
    RecaptureQYGameLogic.checkSpecialActionPlayersInPolygons(data);
  }
}
