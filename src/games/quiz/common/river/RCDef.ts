import type { Node, Point } from '../../../../engine';

export enum RCGameType {
  配对 = 0,
  称重 = 1,
  克制 = 2,
  抓捕 = 3,
  平衡 = 4,
}

export enum RCKindPlayerType {
  类1 = 0,
  类2 = 1,
}

/** The left bank lies at the foot of the screen, the right one at its head. */
export enum RCSpace {
  左 = 0,
  右 = 1,
}

export const otherSpace = (space: RCSpace): RCSpace => (space === RCSpace.左 ? RCSpace.右 : RCSpace.左);

export const RCEventDef = {
  PlayerTouchEnd: 'PlayerTouchEnd',
  PlayerLeaveShip: 'PlayerLeaveShip',
  ShipMove: 'ShipMove',
  SetPlayerOrignalParent: 'SetPlayerOrignalParent',
  CheckGameLose: 'CheckGameLose',
  CheckGameWin: 'CheckGameWin',
  PlayLoseAni: 'PlayLoseAni',
  UpdateWeight: 'UpdateWeight',
} as const;

export interface Boarding {
  space: RCSpace;
  polygon: readonly Point[];
  success(holder: Node): void;
  fail(holder: Node): void;
}

export interface SlotWish {
  space: RCSpace;
  id: number;
  success(slot: Node): void;
}

export interface WinCheck {
  space: RCSpace;
  shipPlayerCount: number;
}

/** What the rules read of a passenger. */
export interface Passenger {
  kind?: RCKindPlayerType;
  /** The number of a couple, or the place in a food chain. */
  group?: number;
  weight?: number;
  isSupervisor?: boolean;
}

export interface Traveller extends Passenger {
  /** Begins on the bank that all have to reach. */
  across?: boolean;
  /** A double tap makes a supervisor of it. */
  changes?: boolean;
}

export interface Puzzle {
  mode: RCGameType;
  seats: number;
  /** The load that the boat bears. */
  limit?: number;
  passengers: readonly Traveller[];
  /** Where the boat begins: the bank that has to be emptied. */
  from?: RCSpace;
  /** Passengers stay where they are dropped; with "across" also on the other bank. */
  drag?: 'free' | 'across';
}

export interface RiverLevel extends Puzzle {
  cast: number;
  guide?: boolean;
  /** "+2" boards a passenger, "-2" lands it, "go" crosses, "!2" changes it, ">2" carries it over the river. */
  solution: readonly string[];
}
