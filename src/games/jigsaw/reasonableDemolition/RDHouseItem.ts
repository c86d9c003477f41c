import { smoke } from '../../../art/figures/effects';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, component, Figure, instantiate, Label, node, type Prefab, tween } from '../../../engine';
import { storeyHeight } from './things';

/** Its children are the ground storey with the number of storeys on it, the stack of the others, and the roof. */
export class RDHouseItem extends Component {
  oddLayerPrefab!: Prefab;
  evenLayerPrefab!: Prefab;
  private currHouseLayer = 1;

  getCurrHouseLayer(): number {
    return this.currHouseLayer;
  }
  /** Builds it up to so many storeys. */
  setLayer(count: number): void {
    const [, stack, roof] = this.node.children;
    for (let n = this.currHouseLayer + 1; n <= count; n++) {
      const storey = instantiate(n % 2 ? this.oddLayerPrefab : this.evenLayerPrefab);
      storey.y = (n - 1) * storeyHeight;
      stack.add(storey);
    }
    roof.y = count * storeyHeight;
    this.show(count);
  }
  subHouseLayer(): void {
    if (!this.currHouseLayer) return;
    const [, stack, roof] = this.node.children;
    this.show(this.currHouseLayer - 1);
    if (this.currHouseLayer) {
      stack.children.at(-1)!.destroy();
      roof?.destroy();
    } else this.node.destroyChildren();
    this.raiseDust();
  }

  /** Sways as if to say no: it is out of the car's reach. */
  defy(): void {
    tween(this.node).to(0.06, { angle: 4 }).to(0.12, { angle: -4 }).to(0.06, { angle: 0 }).repeat(3).start();
  }

  private show(count: number): void {
    this.currHouseLayer = count;
    this.node.first(Label)!.text = `${count}`;
  }
  private raiseDust(): void {
    const y = this.currHouseLayer * storeyHeight - 20;
    const dust = node('dust', { y }, [component(Figure, { data: smoke })]);
    this.node.parent!.add(dust);
    dust.get(Figure)!.play('animation').onEnd = () => dust.destroy();
    PlaySoundMgr.playSound('拆');
  }
}
