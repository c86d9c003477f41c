import { Component, type Node } from '../../../engine';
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
  readonly animalList: SAAnimal[] = [];
  /** Those who have joined the track, in the order of their arrival. */
  readonly trackList: SAAnimal[] = [];
  /** The pairs whose collision ended play, in each the moving one first. */
  readonly reviveAnimals: SAAnimal[] = [];
}
