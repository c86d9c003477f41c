/*
 * Decides whether a requested move may happen and whether it ends the level. The sheep's
 * controller sends its request as an app event; the board looks up what lies on the wanted cell
 * and calls the request's suc within the same dispatch, or leaves it uncalled, which the sender
 * takes as a refusal. An entered cell leads to the check for a win, a refusal to the check for a
 * loss. No grid is kept beside the nodes, so adding or removing a child changes what can be
 * entered at once.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Res } from '../../../core/loading/ResMgr';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, ease, instantiate, type Node, type Point, tween } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { steps } from '../../../kits/grids/cells';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { DMBlock } from './DMBlock';
import { beats, DMBlockType, DMEventDef, type Fighter, gainOf, type MoveRequest } from './DMDef';

/** The board. Its children are all its state: blocks, rocks, and the marks on cells that were left. */
export class DMBlockRoot extends Component {
  get hasCarnivore(): boolean {
    return this.node.children.some((child) => child.get(DMBlock)?.selfType === DMBlockType.食肉);
  }

  override onLoad(): void {
    this.listenTo(App.inst, DMEventDef.BlockTouchMove, this.onBlockTouchMove);
  }

  onBlockTouchMove({ data: move }: Event<MoveRequest>): void {
    if (!this.isInside(move.nextPos)) {
      this.checkGameLose(move);
      return;
    }
    const target = this.childAt(move.nextPos);
    if (!target) {
      console.log('没有东西！！！！');
      move.suc(0, () => this.createWalked(move));
      return;
    }
    const foe = target.get(DMBlock)?.fighter;
    // Rocks and trodden cells have no DMBlock, so foe is undefined and the gain 0, which refuses
    // them like withered grass.
    const gain = foe ? gainOf(move, foe) : 0;
    if (gain > 0) {
      move.suc(gain, () => {
        // Must come before createWalked, whose win check looks for wolves still among the
        // children.
        this.take(target, move.time);
        this.createWalked(move);
      });
      return;
    }
    // Sheep 5 against wolf 5 gets the tip, as neither kind nor strength is higher. Grass of 0 is
    // beaten but gives nothing, so it refuses silently.
    if (foe && !beats(move, foe)) {
      CommonTipSystem.showCommonTip('战力不足，无法攻击！', 0, 200);
      tween(target.child('face')!).to(0.08, { scale: 1.3 }).to(0.2, { scale: 1 }).start();
    }
    this.checkGameLose(move);
  }

  /** No neighbouring cell can be entered. */
  isShutIn(node: Node, mover: Fighter): boolean {
    const { width, height } = node.worldBox();
    const { x, y } = node.worldPlace;
    return Object.values(steps).every((step) => {
      // A step's x counts rows downwards and its y counts columns, hence the swap and the minus.
      const probe = { x: x + step.y * width, y: y - step.x * height };
      if (!this.isInside(probe)) return true;
      const child = this.childAt(probe);
      const foe = child?.get(DMBlock)?.fighter;
      // An empty cell gives undefined, which ends the search: there is a way out.
      return child && !(foe && gainOf(mover, foe));
    });
  }

  private isInside(world: Point): boolean {
    return rectHolds(this.node.worldBoxOfAll(), world);
  }
  private childAt(world: Point): Node | undefined {
    return this.node.children.find((child) => rectHolds(child.worldBoxOfAll(), world));
  }

  /** Off the board at once; what is seen of it goes on in the layer of effects. */
  private take(target: Node, time: number): void {
    const scene = this.node.parent!;
    const effects = scene.first(EffectPool)!;
    const isGrass = target.get(DMBlock)!.selfType === DMBlockType.草;
    PlaySoundMgr.playSound(isGrass ? '吃' : '战斗');
    target.moveTo(effects.node, 'local');
    if (!isGrass) {
      effects.play(target.worldPlace);
      Onlooker.cheer(scene.parent!);
    }
    // The height is read after the move to the effects layer, in whose space the tween runs.
    const gone = isGrass ? { scale: 0 } : { y: target.y + 190, angle: 200, scale: 0.4, opacity: 0 };
    tween(target)
      .to(isGrass ? time : 0.4, gone, ease.quadOut)
      .call(() => target.destroy())
      .start();
  }
  private createWalked({ curPos, time }: MoveRequest): void {
    const made = instantiate(Res.getRes('digitalMerger://digitalMerger/res/prefab/Walked', 'prefab')!);
    const walked = assign(made, curPos, { scale: 0 });
    this.node.add(walked);
    tween(walked).to(time, { scale: 1 }).start();
    this.checkGameWin();
  }
  private checkGameWin(): void {
    if (!this.hasCarnivore) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
  /**
   * A refused sheep has not moved, so its node still gives the cell to look round from.
   */
  private checkGameLose(move: MoveRequest): void {
    if (this.isShutIn(move.node, move)) App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
}
