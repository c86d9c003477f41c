import { Component } from '../../../../engine';

/** Attackers are what nobody wants in the rope. */
export enum DLPGame2ObjType {
  攻击者,
  被攻击者,
}

/** A thing that belongs to one of the two sides. */
export class DLPColliderBase extends Component {
  selfType = DLPGame2ObjType.攻击者;

  get isWanted(): boolean {
    return this.selfType === DLPGame2ObjType.被攻击者;
  }
}
