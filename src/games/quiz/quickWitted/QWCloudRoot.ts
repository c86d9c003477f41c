/*
 * Adds a cloud at once and another after every timeout, picked and set at a random height, and
 * destroys each when its flight ends.
 */
import { DataUtil } from '../../../core/services/DataUtil';
import { BoxCollider, Component, instantiate, type Node, type Prefab, tween } from '../../../engine';

/** Sends clouds across the sky, at the heights that its box covers. */
export class QWCloudRoot extends Component {
  timeout = 0.5;
  clouds: readonly Prefab[] = [];
  time = 8;
  root!: Node;

  override onLoad(): void {
    this.addCloud();
    this.schedule(this.addCloud, this.timeout);
  }

  private readonly addCloud = () => {
    const { size, offset } = this.node.get(BoxCollider)!;
    const cloud = instantiate(this.clouds[DataUtil.randomMinToMax(0, this.clouds.length - 1)]);
    const y = DataUtil.randomMinToMax(offset.y - size.height / 2, offset.y + size.height / 2);
    this.node.add(cloud);
    cloud.worldPlace = this.root.toWorld({ x: this.root.width / 3, y });
    // The target mirrors the starting x, so the cloud has to be placed first. With a time of 12
    // and a timeout of 2.5, about five are in flight.
    tween(cloud)
      .to(this.time, { x: -cloud.x })
      .call(() => cloud.destroy())
      .start();
  };
}
