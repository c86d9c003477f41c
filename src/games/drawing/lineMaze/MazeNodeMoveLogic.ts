/*
 * Lets the goal or the maze follow a finger, depending on which flag is set. Nothing is heard
 * until the matching event opens the dragging; beginning a line then locks it, and only a dropped
 * line unlocks it again. Letting go of the goal is announced, so that the game can test whether it
 * lies on the bee.
 */
import { App } from '../../../core/app/App';
import { Component, type Node, type TouchEvent } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { LineMazeEvent } from './LineMazeEvent';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;

/** The goal or the maze, where a level lets them be dragged before the line begins. */
export class MazeNodeMoveLogic extends Component {
  isEndNode = false;
  isMazeNode = false;
  /** Follows the finger as well. */
  moveNode?: Node;
  isCanMove = true;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    this.listenTo(App.inst, LineMazeEvent.EndNodeMoveRegist, this.onEndNodeMoveRegist);
    this.listenTo(App.inst, LineMazeEvent.MazeNodeMoveRegist, this.onMazeNodeMoveRegist);
    this.listenTo(App.inst, LineMazeEvent.StartDrawLine, this.onStartDrawLine);
    this.listenTo(App.inst, LineMazeEvent.DropDrawLine, this.onDropDrawLine);
  }
  override onDisable(): void {
    this.touchEventOff();
  }

  onEndNodeMoveRegist(): void {
    if (this.isEndNode) this.touchEventOn();
  }
  onMazeNodeMoveRegist(): void {
    if (this.isMazeNode) this.touchEventOn();
  }
  touchEventOn(): void {
    for (const type of touchTypes) this.node.on(type, this.hear, this, true);
  }
  touchEventOff(): void {
    for (const type of touchTypes) this.node.off(type, undefined, this);
  }

  touchMove({ location }: TouchEvent): void {
    // The node's own place jumps to the finger, with no regard to where on it the finger took
    // hold.
    this.node.worldPlace = location;
    if (this.moveNode) this.moveNode.worldPlace = location;
  }
  touchEnd(): void {
    if (this.isEndNode) App.inst.dispatchEventWith(LineMazeEvent.EndNodeMoveEnd);
  }

  private onStartDrawLine(): void {
    this.isCanMove = false;
  }
  private onDropDrawLine(): void {
    this.isCanMove = true;
  }
  private hear(event: TouchEvent): void {
    // The finger is asked first, so it hears of every touch, even while dragging is locked.
    if (!this.finger.leads(event) || !this.isCanMove || LevelOutcome.isDecided) return;
    if (event.type === 'move') this.touchMove(event);
    else if (event.type !== 'start') this.touchEnd();
  }
}
