import { Component, type Node } from '../../../engine';
import type { Gathering } from '../../../kits/actors/Gathering';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { standing } from '../common/runners/standing';
import type { SAAnimal } from './SAAnimal';

/** One stage: its ground, its track, and the lists that driver and animals share. */
export class TrackBoard extends Component {
  /** Its children are the cells; its scale leads from the animals' frame to the track's. */
  mapNode!: Node;
  /** Its children are the waypoints of the closed track. */
  path!: Node;
  animals!: Node;
  black!: Node;
  /** Marks the place of the collision. */
  fault!: Node;
  /** Those who are out, beside the starter. */
  saved!: Gathering;
  private readonly kindsOut = new Set<string>();
  readonly animalList: SAAnimal[] = [];
  /** Those who have joined the track, in the order of their arrival. */
  readonly trackList: SAAnimal[] = [];
  /** The pairs whose collision ended play, in each the moving one first. */
  readonly reviveAnimals: SAAnimal[] = [];

  /** Three of a kind are out. There is room for one of each. */
  welcome({ name, worldPlace }: Node): void {
    if (this.kindsOut.has(name)) return;
    this.kindsOut.add(name);
    this.saved.admit(standing[Number(name.slice('kind'.length))], worldPlace)?.addComponent(Onlooker);
  }
}
