import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Graphics, type Node, type Point } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LightUp } from './LightUp';
import { SWDMoveNode } from './SWDMoveNode';

/** Draws a closed wire through the points, in all its layers. */
export function drawWire(wire: Node, points: readonly Point[]): void {
  for (const pen of wire.all(Graphics)) {
    pen.clear();
    for (const [i, { x, y }] of points.entries()) {
      const from = points.at(i - 1)!;
      pen.moveTo(from.x, from.y);
      pen.lineTo(x, y);
      pen.stroke();
    }
  }
}

/** Pins go onto free slots until the wire visits the slots in the order of an answer. */
export class StayWireDesignGameLogic extends GameLogicBase {
  graphics!: Graphics;
  /** The pins, in the wire's order. */
  moveNodes!: Node;
  /** The slots, named by their numbers. */
  RootNode!: Node;
  isShowOrder = false;
  /** Each a JSON list of slot numbers: a round that may begin anywhere, but has one direction. */
  answerConfig: readonly string[] = [];
  answerArr: number[][] = [];
  currPosIndex: number[] = [];
  inputNode!: Node;

  override onLoad(): void {
    super.onLoad();
    this.inputNode = this.node.child('inputNode')!;
    this.initAnswer();
    this.drawShape();
    this.initMoveNode();
  }

  drawShape(): void {
    drawWire(this.graphics.node, this.moveNodes.children);
  }

  touchEnd(point: Point, node: Node): void {
    const pin = node.get(SWDMoveNode)!;
    const place = this.RootNode.toLocal(point);
    const slot = this.RootNode.children.findLast((child) => rectHolds(child.box(), place));
    if (slot && !this.currPosIndex.includes(Number(slot.name))) {
      pin.setPosIndex(Number(slot.name));
      node.worldPlace = slot.worldPlace;
      PlaySoundMgr.playSound('fangxia');
    } else pin.resetPos();
    this.drawShape();
    this.checkGameResult();
  }

  private initAnswer(): void {
    this.answerArr = this.answerConfig.map((text) => JSON.parse(text));
  }
  private initMoveNode(): void {
    this.updateCurrIndex();
    const tochMove = () => this.drawShape();
    for (const pin of this.moveNodes.all(SWDMoveNode)) pin.setTouchCallback(tochMove, this.touchEnd.bind(this));
  }
  private updateCurrIndex(): void {
    this.currPosIndex = this.moveNodes.all(SWDMoveNode).map((pin) => pin.getPosIndex());
  }

  private checkGameResult(): void {
    this.updateCurrIndex();
    this.inputNode.active = this.checkPointOrder();
    if (!this.inputNode.active) return;
    this.node.first(LightUp)?.show();
    this.gameOver(true, this.winDelay);
  }
  private checkPointOrder(): boolean {
    const order = this.currPosIndex.join();
    if (this.isShowOrder) console.log('currIndex_string', order);
    return this.answerArr.some((answer) => {
      const at = answer.indexOf(this.currPosIndex[0]);
      return at >= 0 && [...answer.slice(at), ...answer.slice(0, at)].join() === order;
    });
  }
}
