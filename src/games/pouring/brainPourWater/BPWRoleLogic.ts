import { AutoListener } from '../../../core/AutoListener';
import type { Event } from '../../../core/Event';
import { Figure, type Node } from '../../../engine';

/** Who watches the pouring; the figure arrives by itself. */
export class BPWRoleLogic extends AutoListener {
  roleSpine?: Figure;

  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    if (data !== this.node) return;
    this.roleSpine = this.node.children[0].get(Figure);
    this.roleSpine?.play('daiji', true);
  }

  playManYi(): void {
    this.roleSpine?.play('manyi', true);
  }
  playWin(): void {
    this.roleSpine?.play('shengli', true);
  }
  playFail(): void {
    this.roleSpine?.play('shibai', true);
  }
  chnageSkin(skin: string): void {
    this.chnageSkin2(skin);
    this.playManYi();
  }
  chnageSkin2(skin: string): void {
    if (this.roleSpine) this.roleSpine.skin = skin;
  }
}
