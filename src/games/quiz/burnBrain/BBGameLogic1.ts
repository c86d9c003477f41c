import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import type { Node, TouchEvent } from '../../../engine';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { BBConfig } from './BBConfig';
import { BBEventDef, BBPlayerType, type PlayerMove } from './BBDef';
import { BBMoveLogic } from './BBMoveLogic';
import { BBPointMgr } from './BBPointMgr';
import { BurnBrainGameLogicBase } from './BurnBrainGameLogicBase';

/** A chase: knows where both pieces stand, and closes the board while they walk. */
export class BBGameLogic1 extends BurnBrainGameLogicBase {
  static inst: BBGameLogic1;
  prefabId = 0;
  /** Covers the board until the pieces stand on it, and during every turn. */
  blocker!: Node;
  moves!: BBMoveLogic;
  /** By piece type; a point is taken as soon as the step to it is chosen. */
  readonly playerPointMsg: number[] = [];
  /** The second half of a double tap on a point is not told to wait. */
  private readonly taps = new OneTap();

  override onLoad(): void {
    super.onLoad();
    BBGameLogic1.inst = this;
    this.blocker.on('start', this.onEarlyTap, this);
    this.listenTo(App.inst, BBEventDef.SetBlockInputVisible, this.onSetBlockInputVisible);
  }
  override start(): void {
    BBPointMgr.inst.node.on('start', (event) => this.taps.tap(event), this);
    const { lines, originalPoints } = BBConfig.inst;
    this.moves = new BBMoveLogic(lines, BBPointMgr.inst.pointNum, this.prefabId);
    for (const entry of originalPoints) {
      const [playerType, id] = [Number(entry[0]), Number(entry[2])];
      this.dispatchPlayerMoveEvent(id, playerType, true);
      App.inst.dispatchEventWith(BBEventDef.ChangePointSpr, { id, playerType });
    }
    App.inst.dispatchEventWith(BBEventDef.SetBlockInputVisible, false);
  }

  private onEarlyTap(event: TouchEvent): void {
    if (this.taps.tap(event)) return;
    // Each try that follows is answered, too.
    this.taps.forget();
    notYet(event.location);
  }

  /** The points to which a tap would send the player now. */
  get choices(): number[] {
    return this.moves.stepsFrom(this.playerPointMsg[BBPlayerType.自己]).filter((id) => !this.pointHavePlayer(id));
  }
  pointHavePlayer(id: number): boolean {
    return this.playerPointMsg.includes(id);
  }
  checkPlayerIdEqual(): boolean {
    return this.playerPointMsg[BBPlayerType.自己] === this.playerPointMsg[BBPlayerType.AI];
  }

  /** Answers whether the player goes there. */
  selfSelectMovePoint(id: number): boolean {
    if (this.blocker.active || !this.choices.includes(id)) return false;
    App.inst.dispatchEventWith(BBEventDef.SetBlockInputVisible, true);
    this.dispatchPlayerMoveEvent(id, BBPlayerType.自己);
    return true;
  }

  dispatchPlayerMoveEvent(id: number, playerType: BBPlayerType, init = false): void {
    if (!init) App.inst.dispatchEventWith(BBEventDef.ResetPoint, this.playerPointMsg[playerType]);
    this.playerPointMsg[playerType] = id;
    const move: PlayerMove = { id, playerType, worldPos: BBPointMgr.inst.getPointWorldPosById(id), init };
    App.inst.dispatchEventWith(BBEventDef.PlayerMove, move);
  }

  showChoices(): void {
    BBPointMgr.inst.offer(this.blocker.active ? [] : this.choices);
  }

  private onSetBlockInputVisible({ data }: Event<boolean>): void {
    this.blocker.active = data;
    this.showChoices();
  }
}
