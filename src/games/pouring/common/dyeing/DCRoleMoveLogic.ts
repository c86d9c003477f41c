import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component, Figure, type Point, stopTweens, tween } from '../../../../engine';
import { flyIn } from '../../../../kits/moving/flyIn';
import { strokeSeconds } from './DCSpriteMoveLogic';
import { DyeEvent } from './DyeEvent';

/** A painter: a tap sends him along his stroke. His figure is the node's first child. */
export class DCRoleMoveLogic extends Component {
  moveAniName = '';
  SQStartPos: Point = { x: 0, y: 0 };
  endPos: Point = { x: 0, y: 0 };
  moveSpeed = 300;
  roleId = 1;
  private restScale = 1;
  /** Where his parts stand on the node. */
  private places: Point[] = [];

  private get figure(): Figure {
    return this.node.children[0].get(Figure)!;
  }

  override onLoad(): void {
    this.restScale = this.node.scale;
    this.places = this.node.children.map(({ x, y }) => ({ x, y }));
    this.resetRole();
  }

  /** He stands still and takes a tap again, also one whose work is done and stays. */
  resetRole(isDone = false): void {
    const { node } = this;
    for (const part of [node, ...node.children]) stopTweens(part);
    for (const [i, part] of node.children.entries()) assign(part, this.places[i]);
    node.scale = isDone ? 1 : this.restScale;
    this.figure.play('daiji', true);
    this.showReady(!isDone);
    node.off('start', this.onTap, this);
    node.on('start', this.onTap, this);
  }

  /** Who has done his work has no paint left. */
  private showReady(isReady: boolean): void {
    for (const part of this.node.children.slice(1)) part.active = isReady;
  }

  private onTap(): void {
    const { node, restScale } = this;
    PlaySoundMgr.playSound('click');
    App.inst.dispatchEventWith(DyeEvent.StartJL);
    node.off('start', this.onTap, this);
    this.showReady(true);
    tween(node)
      .to(0.1, { scale: restScale + 0.2 })
      .to(0.1, { scale: restScale })
      .delay(0.05)
      .call(() => this.walk())
      .start();
  }

  /** He has arrived long before he is seen to: the next one may set off. */
  private walk(): void {
    const { node, SQStartPos: from, endPos: to, moveSpeed, roleId: id } = this;
    node.x = from.x;
    node.y = from.y;
    App.inst.dispatchEventWith(DyeEvent.StartSQ, { moveSpeed, id });
    this.figure.play(this.moveAniName, true);
    const seconds = Math.hypot(to.x - from.x, to.y - from.y) / moveSpeed;
    tween(node)
      .to(seconds, { x: to.x, y: to.y })
      .call(() => App.inst.dispatchEventWith(DyeEvent.ColorFinish, { id }))
      .delay(strokeSeconds - seconds)
      .call(() => {
        this.figure.play('wancheng');
        this.showReady(false);
      })
      // He makes room for those who still wait.
      .to(0.2, { scale: 1 })
      .start();
    // They follow after the node has moved in each step, or they would be seen ahead of themselves.
    for (const part of node.children) flyIn(part, [part.worldPlace], { seconds: strokeSeconds });
  }
}
