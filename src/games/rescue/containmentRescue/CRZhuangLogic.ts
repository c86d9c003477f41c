import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure, tween } from '../../../engine';

/** A stake. Its first child is the loose one, its second the one that is driven in. */
export class CRZhuangLogic extends Component {
  startPut(): void {
    const [loose, planted] = this.node.children;
    loose.active = false;
    planted.active = true;
  }
  startDrop(): void {
    tween(this.node.children[0])
      .to(0.1, { y: 0 })
      .call(() => PlaySoundMgr.playSound('click'))
      .start();
  }
  startChui(): void {
    const mallet = this.node.child('chuizi')!;
    mallet.active = true;
    mallet.get(Figure)!.play('animation');
    this.scheduleOnce(() => {
      mallet.active = false;
      PlaySoundMgr.playSound('碰撞');
      this.startPut();
    }, 0.15);
  }
}
