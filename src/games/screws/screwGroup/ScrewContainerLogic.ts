/*
 * Manages one post, whose nuts are each made of two halves, one in the front and one in the back
 * layer. The children of the front layer are the record of the stack: their names are the colour
 * numbers and their order runs upwards. Both layers must therefore change together.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, Figure, instantiate, type Node, type Prefab } from '../../../engine';
import { nutHeight } from './art';
import { type ScrewColorType, SGContainerMaxNum } from './ScrewGroupEvent';
import { ScrewItemLogic } from './ScrewItemLogic';

/** The height of the n-th nut from the bottom in its layer. */
export const heightOf = (index: number): number => (index + 0.5) * nutHeight;

/** A post with its nuts. */
export class ScrewContainerLogic extends Component {
  frontItemPrefab!: Prefab;
  beforeItemPrefab!: Prefab;
  isFinish = false;
  get frontItemRoot(): Node {
    return this.node.child('qian')!;
  }
  get beforeItemRoot(): Node {
    return this.node.child('hou')!;
  }
  /** The colours' names, from the bottom up. */
  get names(): string[] {
    return this.frontItemRoot.children.map(({ name }) => name);
  }

  initScrewContainer(colours: readonly ScrewColorType[]): void {
    for (const [layer, source] of [
      [this.frontItemRoot, this.frontItemPrefab],
      [this.beforeItemRoot, this.beforeItemPrefab],
    ] as const) {
      // Clears the layer, so that filling a post again does not pile new nuts onto old ones.
      layer.destroyChildren();
      for (const [i, colour] of colours.entries()) {
        const half = assign(instantiate(source), { name: String(colour), y: heightOf(i) });
        half.get(ScrewItemLogic)!.initScrewNode(colour);
        layer.add(half);
      }
    }
  }

  checkFinish(): void {
    const { names } = this;
    // Four nuts of one colour finish a post; three of one colour do not.
    this.isFinish = names.length === SGContainerMaxNum && names.every((name) => name === names[0]);
    if (!this.isFinish) return;
    PlaySoundMgr.playSound('xiaowan');
    const glow = this.node.child('guang')!;
    glow.active = true;
    glow.get(Figure)!.play('animation');
    // The glow goes out after half a second, while the done mark stays.
    this.scheduleOnce(() => {
      glow.active = false;
    }, 0.5);
    this.node.child('done')!.active = true;
  }
  /**
   * The result of the last checkFinish, so a change of nuts does not show here until that is
   * called again.
   */
  getIsFinish(): boolean {
    return this.isFinish;
  }
  getIsEmpty(): boolean {
    return !this.frontItemRoot.children.length;
  }
}
