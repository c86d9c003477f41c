import { Component, type Node, type Point } from '../../../engine';

export const PCEvent = { CarMoveEnd: 'ParkingCarMoveEnd', CarHit: 'ParkingCarHit' } as const;

export interface CarHit {
  carNode: Node;
  hitNode: Node;
}

export interface ParkRoadConfig {
  /** From the car's start to its parking place, in level and upright legs. */
  roadPos: readonly Point[];
}

/** The roads, by parking id. */
export class PCGameConfigCom extends Component {
  ParkRoadConfigArr: readonly ParkRoadConfig[] = [];
}
