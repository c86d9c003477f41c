/*
 * Joins the rule map of one bus to its nodes: finds the component of a map seat, turns cells into
 * points, seats passengers who arrive and animates the body. Seats can slide only between stop and
 * move, which set the flag they check.
 */
import { assign, Component, type Node, type Picture, type Point, Sprite, stage, tween } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import type { BrainOnBusMap, Seat } from './BrainOnBusMap';
import { BrainOnBusAnimType, type BrainOnBusRole } from './BrainOnBusRole';
import { BrainOnBusSeat, placeOf } from './BrainOnBusSeat';

export class BrainOnBusBus extends Component {
  map!: BrainOnBusMap;
  /** Draws the body round the floor as it is now. */
  look!: { body(): Picture };
  maxAddCol = 1;
  addedCol = 0;
  shakeRange = 2;
  satNum = 0;

  get seats(): BrainOnBusSeat[] {
    return this.node.child('seatRoot')!.all(BrainOnBusSeat);
  }
  get totalNum(): number {
    return this.map.seats.reduce((sum, { rows, cols }) => sum + rows * cols, 0);
  }

  sitFull(): boolean {
    return this.satNum >= this.totalNum;
  }
  seatOf(seat: Seat): BrainOnBusSeat {
    // The position in the map's list picks the component, so both lists must keep the same order,
    // and the seat must be the map's own object.
    return this.seats[this.map.seats.indexOf(seat)];
  }
  /** The middles of cells in the space of a node. */
  getPathPoses(cells: readonly Cell[], space: Node): Point[] {
    return cells.map(({ x, y }) => space.toLocal(this.node.toWorld(placeOf(this.map, { row: x, col: y }))));
  }
  sitRoleComplete(role: BrainOnBusRole, seat: BrainOnBusSeat, cell: Cell): void {
    const place = placeOf(this.map, { row: cell.x, col: cell.y });
    seat.node.add(role.node);
    // The passenger is now a child of the seat and rides with it, so the seat's own place is taken
    // off.
    assign(role.node, {
      x: place.x - seat.origPos.x,
      y: place.y - seat.origPos.y,
      zIndex: this.map.rows - cell.x,
    });
    role.playAnim(BrainOnBusAnimType.Sit);
    this.satNum++;
  }

  stop(): void {
    for (const seat of this.seats) seat.isStop = true;
    this.shake();
  }
  move(): void {
    for (const seat of this.seats) seat.isStop = false;
  }
  /** The engine idles. */
  shake(): void {
    const offset = () => (stage.random() - 0.5) * this.shakeRange;
    const jitter = tween(this.node.child('pic')!);
    // The offsets are drawn once, within 1 either way, and the same 0.35 second loop then repeats.
    for (let i = 0; i < 6; i++) jitter.to(0.05, { x: offset(), y: offset() });
    jitter.to(0.05, { x: 0, y: 0 }).forever().start();
  }
  playDoorAnim(open: boolean, done: () => void): void {
    for (const leaf of this.node.find('pic/men')!.children)
      tween(leaf)
        .to(0.3, { scaleY: open ? 0.15 : 1 })
        .start();
    // Waits as long as the leaves take, and calls back once however many there are.
    this.scheduleOnce(done, 0.3);
  }

  addcol(): void {
    this.addedCol++;
    // Must come before the body is drawn, which uses the new width. Seats keep their x, since col
    // and cols both grow by one.
    this.map.addCol();
    const body = this.node.find('pic/body')!;
    const picture = this.look.body();
    body.get(Sprite)!.picture = picture;
    body.width = picture.width;
  }
}
