import { effect } from '../../art/sound/sounds';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { assign, type Clip, Component, type Figure, type Node } from '../../engine';
import { type Cell, type Direction, steps } from '../grids/cells';
import { sayAt } from '../screen/refusal';
import type { GoalSign } from './GoalSign';
import MPMoveItemLogic from './MPMoveItemLogic';

/** A chime for each level that a merge can reach, the higher the level the higher it sounds. */
export const mergeSounds: Readonly<Record<string, Clip>> = Object.fromEntries(
  Array.from({ length: 15 }, (_, i) => [`合成${i + 1}`, effect('移动', i)!]),
);

const overlap = (a: Cell, aSize: Cell, b: Cell, bSize: Cell) =>
  a.x < b.x + bSize.x && b.x < a.x + aSize.x && a.y < b.y + bSize.y && b.y < a.y + aSize.y;

/** Above all other blocks. */
function raise(node: Node): void {
  for (const block of node.parent!.children) block.zIndex = block === node ? 1 : 0;
}

/** What swipes look and sound like. The rules tell it what happens and never ask it anything. */
export class MergeShow extends Component {
  /** Flashes up where blocks merge. */
  flash!: Figure;
  /** Bits of paper for the last level. */
  confetti!: Figure;
  goal!: GoalSign;
  /** Of the swipe that runs. */
  direction: Direction = 'up';

  private turns = 0;
  private isExplained = false;

  /** The blocks come one after the other, the largest last. */
  override start(): void {
    const blocks = this.blocks.sort((a, b) => a.currLevelNum - b.currLevelNum);
    blocks.forEach(({ face }, i) => face.pop((0.3 * i) / blocks.length));
    this.count();
    this.schedule(this.wiggle, 2.2);
  }
  /** Tells the goal how far the largest block has come. */
  count(): void {
    this.goal.reach(Math.max(...this.blocks.map(({ currLevelNum }) => currLevelNum)));
  }

  held({ node, face }: MPMoveItemLogic): void {
    raise(node);
    face.hold();
  }
  launched({ node, face }: MPMoveItemLogic): void {
    raise(node);
    face.launch(this.direction);
  }
  /** Those that it ran into feel it. */
  landed(mover: MPMoveItemLogic): void {
    mover.face.land(this.direction);
    for (const { face } of this.metBy(mover)) face.hit(this.direction);
    PlaySoundMgr.playSound('fangxia');
    this.explain(mover);
  }
  /** It can't move at all. */
  stuck(mover: MPMoveItemLogic): void {
    mover.face.bump(this.direction);
    this.explain(mover);
  }
  private metBy(mover: MPMoveItemLogic): MPMoveItemLogic[] {
    const step = steps[this.direction];
    const { x, y } = mover.currPos;
    const ahead = { x: x + step.x, y: y + step.y };
    return this.blocks.filter(
      (block) => block !== mover && overlap(ahead, mover.itemMatix, block.currPos, block.itemMatix),
    );
  }
  /** Two alike that are out of line touch and don't merge: once a level it is said why. */
  private explain(mover: MPMoveItemLogic): void {
    const across = steps[this.direction].x ? 'y' : 'x';
    const twin = this.metBy(mover).find(
      ({ currLevelNum, currPos }) => currLevelNum === mover.currLevelNum && currPos[across] !== mover.currPos[across],
    );
    if (!twin || this.isExplained) return;
    this.isExplained = true;
    const { node } = twin;
    sayAt(this.node, node.toWorld({ x: node.width / 2, y: -node.height / 2 }), '对齐了才能合成');
  }
  refused(): void {
    PlaySoundMgr.playSound('cuowu');
  }

  merged({ node, face, currLevelNum }: MPMoveItemLogic, isLast: boolean): void {
    raise(node);
    this.count();
    face.pop();
    PlaySoundMgr.playSound(`合成${currLevelNum - 1}`);
    const middle = { x: node.x + node.width / 2, y: node.y - node.height / 2 };
    this.burst(this.flash, middle, Math.hypot(node.width, node.height) / 175);
    if (isLast) this.burst(this.confetti, middle, 2);
  }

  private get blocks(): MPMoveItemLogic[] {
    return this.node.all(MPMoveItemLogic).filter(({ node }) => node.active);
  }
  /** Now this one, now that one. */
  private readonly wiggle = () => {
    const { blocks } = this;
    this.turns += 5;
    blocks[this.turns % blocks.length]?.face.wiggle();
  };

  private burst(figure: Figure, middle: { x: number; y: number }, scale: number): void {
    assign(figure.node, { ...middle, scale, active: true });
    figure.play('animation').onEnd = () => {
      figure.node.active = false;
    };
  }
}
