import { App } from '../../../../core/app/App';
import { CommonTipSystem } from '../../../../core/services/CommonTipSystem';
import { Component, ease, Figure, type Node, node, type Point, tween } from '../../../../engine';
import { GuideHand, guideHand, guideHands } from '../../../../kits/screen/GuideHand';
import { EliminateBeadGameLogic } from '../beads/EliminateBeadGameLogic';
import { ERBoard } from '../boards/ERBoard';
import { ERGrowingBoard } from '../boards/ERGrowingBoard';
import { EREventDef } from '../EREventDef';
import { ERChiLunRoleLogic } from '../gears/ERChiLunRoleLogic';
import { EliminateRescueGameLogic2 } from '../logics/EliminateRescueGameLogic2';
import { EliminateRescueGameLogicNew2 } from '../logics/EliminateRescueGameLogicNew2';
import { loop } from '../logics/ERLogicBase';
import { ERMoveNodeLogic } from '../logics/ERMoveNodeLogic';
import { groupsOf, isLeftOver, isWalledIn, settled } from '../model';
import { nextMoves, spotsOf } from '../words';

/** Plays a figure's first motion. */
export class Idle extends Component {
  motion = 'daiji';

  override onLoad(): void {
    this.node.get(Figure)!.play(this.motion, true);
  }
}

/** Stands on a board's highest cell, and falls when it goes. */
export class Rider extends Component {
  lowest = 0;
  private board!: ERBoard;
  private speed = 0;

  override onLoad(): void {
    this.board = this.node.parent!.first(ERBoard)!;
  }
  override update(dt: number): void {
    const { node } = this;
    const top = Math.max(this.lowest, this.board.topAt(node.x));
    this.speed = node.y > top ? Math.min(this.speed + 2600 * dt, 1500) : 0;
    node.y = node.y > top ? Math.max(top, node.y - this.speed * dt) : Math.min(top, node.y + 900 * dt);
  }
}

/** Wins the level when its rider has come all the way down. */
export class SafeBelow extends Component {
  override update(): void {
    const { node } = this;
    if (node.y > node.get(Rider)!.lowest) return;
    const logic = node.parent!.get(EliminateRescueGameLogic2)!;
    this.enabled = false;
    if (logic.isGameOver) return;
    node.parent!.first(ERMoveNodeLogic)?.stopMove();
    for (const friend of [node, logic.role2Node]) loop(friend, 'shengli');
    logic.gameWin();
  }
}

/** Once the broken plank has fallen out of the way, the role leaps onto the ledge and wins. */
export class PlankGone extends Component {
  ledge: Point = { x: 0, y: 0 };

  override update(): void {
    const logic = this.node.parent!.get(EliminateRescueGameLogicNew2)!;
    if (!logic.isDrop || !logic.mapLogic.isCanMove) return;
    logic.mapLogic.isCanMove = false;
    this.scheduleOnce(() => this.leap(logic), 0.3);
  }

  private leap(logic: EliminateRescueGameLogicNew2): void {
    if (logic.isGameOver) return;
    const { roleNode: role } = logic;
    const { x, y } = this.ledge;
    role.get(Rider)!.enabled = false;
    tween(role).to(0.8, { x }).start();
    tween(role)
      .to(0.45, { y: Math.max(role.y, y + 110) }, ease.quadOut)
      .to(0.35, { y }, ease.quadIn)
      .call(() => logic.gameWin())
      .start();
  }
}

/** On a shaft's board: says so when the role sits behind a wall that can no longer be dug away. */
export class ShaftWatch extends Component {
  role!: Node;

  override onLoad(): void {
    this.schedule(() => this.look(), 0.5);
  }

  private look(): void {
    const { kinds, blockWidth, row, inputNode } = this.node.get(ERBoard)!;
    const walker = this.role.get(ERChiLunRoleLogic)!;
    const column = Math.floor(this.role.x / blockWidth + row / 2);
    const level = Math.ceil((this.role.y - this.node.y - 10) / blockWidth);
    if (!this.enabled || inputNode.active || walker.isGameOver || !isWalledIn(kinds, column, level)) return;
    this.enabled = false;
    CommonTipSystem.showCommonTip('挖得太深，过不去啦，重来吧');
  }
}

const sayItStays = () => CommonTipSystem.showCommonTip('消不完啦，换个顺序重来吧');

/** On the board over a cave: says so when some of its middle column will never go. */
export class BurrowWatch extends Component {
  override onLoad(): void {
    this.schedule(() => this.look(), 0.5);
  }

  private look(): void {
    const { kinds, row, inputNode } = this.node.get(ERBoard)!;
    const { isGameOver } = this.node.parent!.get(EliminateRescueGameLogic2)!;
    if (!this.enabled || inputNode.active || isGameOver || !isLeftOver(kinds, Math.floor(row / 2))) return;
    this.enabled = false;
    sayItStays();
  }
}

/** Calls off the danger as the last block of the heap goes, and says so when it never will. */
export class HeapWatch extends Component {
  private hasTold = false;
  private danger?: ERMoveNodeLogic;

  override onLoad(): void {
    this.danger = this.node.first(ERMoveNodeLogic);
    this.listenTo(App.inst, EREventDef.EndEliminate, this.onRest);
  }

  /** The board says only later that it is empty: by then the spider might have landed. */
  override update(): void {
    if (this.danger?.isCanMove && this.isCleared) this.danger.stopMove();
  }
  private get isCleared(): boolean {
    return this.node
      .first(ERBoard)!
      .kinds.flat()
      .every((kind) => kind < 0);
  }
  private onRest(): void {
    const { kinds } = this.node.first(ERBoard)!;
    if (this.hasTold || this.isCleared) return;
    const left = kinds.flat().filter((kind) => kind >= 0);
    const isRemnant = left.some((kind) => left.filter((other) => other === kind).length < 3);
    if (!isRemnant && (groupsOf(kinds).length || `${settled(kinds)}` !== `${kinds}`)) return;
    this.hasTold = true;
    sayItStays();
  }
}

/** Shows the first move with a hand, once the board has been dealt. */
export class FirstMove extends Component {
  move?: string;

  override start(): void {
    const move = this.move ?? nextMoves()[0];
    if (!move) return;
    const way = spotsOf(move);
    const rules = this.node.first(EliminateBeadGameLogic);
    if (rules) {
      const all = rules.beads.length;
      this.node.add(
        guideHands(
          way.map(([x, y]) => [-26, 0, -26].map((down) => [x, y + down])),
          () => rules.beads.length === all,
        ),
      );
      return;
    }
    // A swipe that is too short for a stroke may swap two cells, too.
    const { inputNode } = this.node.first(ERBoard)!;
    const hand = guideHand(way.length > 1 ? way : [way[0], way[0]], false, () => inputNode.active);
    const wall = this.node.first(ERGrowingBoard)?.node;
    if (!wall) {
      this.node.add(hand);
      return;
    }
    // On a wall that advances, the hand rides along with the cells that it points at, and no touch gets there.
    hand.get(GuideHand)!.ground = this.node;
    wall.add(node('guide', { x: -wall.x, y: -wall.y, zIndex: 2 }, [hand]));
  }
}
