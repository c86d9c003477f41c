/*
 * Turns dragged blocks into closed slots and closed slots into a result. While a block moves,
 * touchNodeMove keeps the slots it would fill; on release touchNodeEnd closes those or sends the
 * block back to the mat. Once every block holds a slot, startGame searches the paths, sets the
 * butchers walking and settles the result in the same call, before anyone has taken a step.
 */
import { white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Node, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import type { Cell } from '../../../kits/grids/cells';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { assignTargets } from '../common/chase/chase';
import { SavePigMapLogic } from './SavePigMapLogic';
import { SNTPMoveNodeLogic } from './SNTPMoveNodeLogic';
import { SNYPObstacleLogic } from './SNYPObstacleLogic';
import { SNYPPigLogic } from './SNYPPigLogic';
import { SNYPTuFuLogic } from './SNYPTuFuLogic';

export class RoleInfo {
  /**
   * A pig with this set counts as caught when startGame works out the result.
   */
  isMark = false;
  isHasEndPos = false;
  constructor(
    readonly roleNode: Node,
    /** Its cell, not counting the board's ring. */
    readonly rolePos: Cell,
  ) {}
}

/** A slot is found within this distance of a piece. */
const reach = 43;
const previewOpacity = 100;
const red = '#FF0000';

const isLine = (piece: Node) => piece.name.includes('Line');
const wallOf = (slot: Node) => slot.get(SNYPObstacleLogic)!;

/** Fences are placed; with the last one the butchers look for a way to the pigs. */
export class SaveNewYearPigGameLogic extends GameLogicBase {
  /** The pigs. */
  endRoleInfo: RoleInfo[] = [];
  /** The butchers. */
  startRoleInfo: RoleInfo[] = [];
  mapLogic!: SavePigMapLogic;
  moveNode!: Node;
  /** Where the dragged block would land. */
  private currResultLineNode?: Node;
  /**
   * A straight block fills one of these two fields, a corner both.
   */
  private currResultRowNode?: Node;

  override onLoad(): void {
    super.onLoad();
    this.mapLogic = this.node.first(SavePigMapLogic)!;
    // Fills the slot lists that each drag searches, so it has to run before a block can be moved.
    this.mapLogic.initMapInfo();
    this.moveNode = this.mapLogic.node.parent!.child('moveNodes')!;
    const finger = new FirstFinger();
    for (const block of this.moveNode.all(SNTPMoveNodeLogic))
      block.setTouCallback(this.touchNodeMove, this.touchNodeEnd, finger);
    PlaySoundMgr.playMusic('bgm');
  }

  /**
   * An arrow field, so that it keeps its this when a block calls it. Pieces without a slot in
   * reach drop out of the list, and a list shorter than the pieces means that the block doesn't
   * fit.
   */
  readonly touchNodeMove = (block: Node): void => {
    const { pieces } = block.get(SNTPMoveNodeLogic)!;
    const slots = pieces.flatMap((piece) => this.checkLineOrRow(piece, isLine(piece)) ?? []);
    const isFound = slots.length === pieces.length;
    const isTaken = isFound && slots.some((slot) => wallOf(slot).isShow);
    for (const piece of pieces) piece.color = isTaken ? red : white;
    // A straight block keeps its last free slot while it is over a taken one.
    if (!isTaken || pieces.length > 1) this.aimAt(isFound && !isTaken ? slots : []);
  };

  readonly touchNodeEnd = (block: Node): void => {
    const logic = block.get(SNTPMoveNodeLogic)!;
    const { pieces } = logic;
    // Taken from the last preview, not searched again, so the block lands where the mark was.
    const slots = pieces.flatMap((piece) => (isLine(piece) ? this.currResultLineNode : this.currResultRowNode) ?? []);
    if (slots.length === pieces.length) {
      // The whole block moves by the first piece's distance from its slot: a piece at (90, 95) and
      // a slot at (100, 80) give a shift of (10, -15).
      const from = this.mapLogic.node.toLocal(pieces[0].worldPlace);
      tween(block)
        .by(0.1, { x: slots[0].x - from.x, y: slots[0].y - from.y })
        .start();
      logic.updateObstacleLogic(slots.map(wallOf));
    } else logic.resetPos();
    this.aimAt([]);
    this.checkGameStart();
  };

  checkLineOrRow(piece: Node, amongLines: boolean): Node | undefined {
    const { node, lineNodeArr, rowNodeArr } = this.mapLogic;
    const { x, y } = node.toLocal(piece.worldPlace);
    // Of several slots in reach the last in the list wins, not the nearest.
    return (amongLines ? lineNodeArr : rowNodeArr).findLast((slot) => Math.hypot(slot.x - x, slot.y - y) <= reach);
  }

  checkGameStart(): void {
    if (this.moveNode.all(SNTPMoveNodeLogic).every((block) => block.obstacleLogicArr.length)) this.startGame();
  }

  startGame(): void {
    // Roles count their cells without the ring, the map counts with it: (0, 0) becomes (1, 1).
    const inRing = ({ rolePos }: RoleInfo) => ({ x: rolePos.x + 1, y: rolePos.y + 1 });
    const pursuits = assignTargets(this.startRoleInfo, this.endRoleInfo, (butcher, pig) =>
      this.mapLogic.findPath(inRing(butcher), inRing(pig)),
    );
    for (const butcher of this.startRoleInfo) {
      const { path = [], prey, isFirst } = pursuits.get(butcher) ?? {};
      butcher.roleNode.get(SNYPTuFuLogic)!.startMove(path, prey?.roleNode, isFirst);
    }
    // Read only after assignTargets has had the pigs; a single marked pig loses the level.
    const result = !this.endRoleInfo.some((pig) => pig.isMark);
    if (result) {
      PlaySoundMgr.playSound('shengli');
      for (const pig of this.node.all(SNYPPigLogic)) pig.play('shengli');
    }
    this.gameOver(result, result ? this.winDelay : this.loseDelay);
    App.inst.dispatchEventWith(EventDef.GameOver, { result });
  }

  private aimAt(slots: readonly Node[]): void {
    // The old marks are hidden first, since a slot may be in both the old and the new choice.
    for (const last of [this.currResultLineNode, this.currResultRowNode]) if (last) last.opacity = 0;
    this.currResultLineNode = slots.find((slot) => slot.name === 'linePrefab');
    this.currResultRowNode = slots.find((slot) => slot.name === 'rowPrefab');
    for (const slot of slots) slot.opacity = previewOpacity;
  }
}
