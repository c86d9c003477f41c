import { assign, Component, instantiate, type Prefab } from '../../../engine';
import { DogHeadDog } from './DogHeadDog';

/** The layer of the dogs: its children, or, where it has none, those that `datas` describes. */
export class DogHeadDogMap extends Component {
  prefab?: Prefab;
  datas: readonly (readonly [x: number, y: number, angle: number, width: number])[] = [];
  /** Those that have not run out. */
  dogs: DogHeadDog[] = [];

  override onLoad(): void {
    this.dogs = this.node.all(DogHeadDog);
    if (!this.dogs.length) this.createNodesByData();
  }

  createNodesByData(): void {
    for (const [x, y, angle, width] of this.datas) {
      const node = assign(instantiate(this.prefab!), { x, y, angle });
      const dog = node.get(DogHeadDog)!;
      dog.width = width;
      this.node.add(node);
      this.dogs.push(dog);
    }
    this.datas = [];
  }
  createDataByNodes(): void {
    this.datas = this.node.all(DogHeadDog).map(({ node, width }) => [node.x, node.y, node.angle, width]);
    this.node.destroyChildren();
    this.dogs = [];
  }
}
