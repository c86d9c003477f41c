/*
 * Runs one stage from the tap to the win. A touch finds a pig, and movePig looks once along the
 * cells ahead of it and builds the whole walk beforehand as two tweens that keep step, one on the
 * node's place and one on the pig's length. The grid is kept in the cells' `inner`: a pig's cells
 * are freed as it sets off and taken again where it stops, and isMoving holds back other walks in
 * between. Started walks go on stepStack, and revoke relies on taking them back newest first, so
 * that the cells a pig returns to are free again.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { notYet } from '../../../kits/input/notYet';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { PigArchCabbageAnim, type PigArchCabbageSpriteInfo } from './PigArchCabbageDef';
import { type PigArchCabbageCell, PigArchCabbageFood, PigArchCabbageMap } from './PigArchCabbageMap';
import { PigArchCabbagePig } from './PigArchCabbagePig';

type Pig = PigArchCabbagePig;

/** A pig as it lay before a move, and what it ate on it. */
export interface PigArchCabbageStep {
  pig: Pig;
  /**
   * Kept by reference, which holds because updatePigCell gives the pig a new point instead of
   * altering this one.
   */
  posIndex: Point;
  length: number;
  foodCells: PigArchCabbageCell[];
}

/** One stage: a tapped pig walks ahead, eats what is of its colour, and leaves if nothing stops it. */
export default class PigArchCabbageGameLogic extends Component {
  spriteCfg: PigArchCabbageSpriteInfo[] = [];
  moveSpeed = 200;
  /**
   * Halves only the time of the last stretch off the grid; the steps from cell to cell keep to
   * moveSpeed.
   */
  isSpeedUp = false;

  root!: Node;
  pigRoot!: Node;
  map!: PigArchCabbageMap;
  eatEffectPool!: EffectPool;
  hitEffectPool!: EffectPool;
  /** Those still on the grid. */
  pigs: Pig[] = [];
  spriteMap = new Map<number, PigArchCabbageSpriteInfo>();
  stepStack: PigArchCabbageStep[] = [];
  /**
   * Ends once a leaving pig has walked off the grid, before its fade, so another can be tapped
   * meanwhile.
   */
  isMoving = false;

  override onLoad(): void {
    this.root = this.node.child('root')!;
    this.pigRoot = this.node.find('root/pigRoot')!;
    this.map = this.node.find('root/map')!.get(PigArchCabbageMap)!;
    this.eatEffectPool = this.root.child('eatEffects')!.get(EffectPool)!;
    this.hitEffectPool = this.root.child('hitEffects')!.get(EffectPool)!;
    this.pigs = this.pigRoot.all(PigArchCabbagePig);
    this.spriteMap = new Map(this.spriteCfg.map((info) => [info.type, info]));
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.onTouchStart);
  }
  /**
   * Works on what the onLoad of the map, its cells and the pigs set up: the grid, the cells'
   * contents and the head and tail nodes.
   */
  override start(): void {
    this.map.initFoodSprites(this.spriteMap);
    for (const pig of this.pigs) {
      pig.setType(this.spriteMap.get(pig.type)!);
      this.resetPigPos(pig);
    }
  }

  onTouchStart({ location }: TouchEvent): void {
    // A shaking pig is passed over, because shake returns to the place where it found the node,
    // and a second one begun midway would leave the pig shifted.
    const pig = this.pigs.find((one) => !one.isShake && one.hitTest(location));
    if (pig && this.isMoving) notYet(location);
    else if (pig) this.movePig(pig);
  }

  movePig(pig: Pig): void {
    const { posIndex, forward } = pig;
    const length = Math.round(pig.length);
    // Seconds for one cell: 101 / 680, about 0.15, at the speed that pigStage sets.
    const time = pig.cellLength / this.moveSpeed;
    const foodCells: PigArchCabbageCell[] = [];
    const [walk, grow] = [tween(pig.node), tween(pig)];
    const head = this.ahead(pig, 0)!;
    let last = head;
    let next = this.ahead(pig, 1);
    // Ends either at a cell that can't be entered or, with `next` undefined, past the edge; that
    // alone decides below between stopping and leaving. Heading right from column 1 of 4, a free
    // way leads over 2 and 3 and then out.
    for (let k = 2; next && this.canEnter(pig, next); next = this.ahead(pig, k++)) {
      const cell = next;
      if (cell.inner) {
        foodCells.push(cell);
        // The goal is fixed while planning: a pig of length 2 gets 3 for its first cabbage and 4
        // for its second. Empty cells add a delay instead, so that both tweens reach each cell
        // together.
        grow.call(() => this.bite(pig, cell, time / 2)).to(time, { length: length + foodCells.length });
      } else grow.delay(time);
      walk.to(time, this.placeOf(cell));
      last = cell;
    }
    // Blocked at the first step, so neither tween starts and there is nothing to undo. A pig at
    // the edge facing out also has `last === head`, but no `next`, and goes on to leave.
    if (next && last === head) {
      this.shakePig(pig);
      return;
    }

    this.isMoving = true;
    this.stepStack.push({ pig, posIndex, length, foodCells });
    for (const cell of pig.occupyCells) cell.inner = undefined;
    if (next)
      walk.call(() => {
        pig.playAnim(PigArchCabbageAnim.Idle, true);
        this.isMoving = false;
        // Has to come before updatePigCell, where a length of 2.9999 would yield only 2 cells.
        pig.fixNum();
        this.updatePigCell(pig, last.pos.x, last.pos.y);
        this.tellIfStuck();
      });
    else {
      const cells = foodCells.length + length;
      // Counts the grown length so that the tail gets out too: length 2 with one cabbage eaten
      // goes 3 cells, or 303, beyond the last one.
      const far = cells * pig.cellLength;
      const { x, y } = this.placeOf(last);
      walk
        .to((time * cells) / (this.isSpeedUp ? 2 : 1), { x: x + forward.x * far, y: y + forward.y * far })
        .call(() => this.leave(pig))
        .to(0.3, { opacity: 0 })
        .call(() => {
          // Hidden rather than destroyed, so that revoke can bring it back.
          pig.node.active = false;
          this.checkWin();
        });
    }
    PlaySoundMgr.playSound('猪');
    grow.start();
    walk.start();
  }

  updatePigCell(pig: Pig, row: number, col: number): void {
    pig.posIndex = { x: row, y: col };
    pig.occupyCells = Array.from({ length: pig.length }, (_, i) => this.ahead(pig, -i)!);
    for (const cell of pig.occupyCells) cell.inner = pig;
  }
  shakePig(pig: Pig): void {
    PlaySoundMgr.playSound('碰撞');
    this.showHitEffect(pig);
    pig.shake();
    this.tellIfStuck();
  }
  /**
   * Destroys whatever lies under the body, so the pig's own cells must be freed first, or it would
   * destroy itself.
   */
  resetPigPos(pig: Pig): void {
    assign(pig.node, this.placeOf(this.ahead(pig, 0)!));
    for (let i = 0; i < pig.length; i++) this.ahead(pig, -i)!.inner?.node.destroy();
    this.updatePigCell(pig, pig.posIndex.x, pig.posIndex.y);
  }

  /** Takes back the newest move, also one that still runs. */
  revoke(): void {
    const step = this.stepStack.pop();
    if (!step) return;
    const { pig, posIndex, length, foodCells } = step;
    this.isMoving = false;
    // A tween or a bite still to come would otherwise move the pig on, or eat a cabbage that has
    // just been put back.
    stopTweens(pig.node);
    stopTweens(pig);
    this.unscheduleAll();
    if (!this.pigs.includes(pig)) this.pigs.push(pig);
    assign(pig.node, { active: true, opacity: 255 });
    // The tween that would have cleared isShake has just been stopped, so it is cleared here.
    assign(pig, { length, posIndex, isShake: false });
    // Goes before the cabbages return, since a grown pig may lie on a cell where it ate and would
    // wipe the cabbage out again.
    for (const cell of pig.occupyCells) cell.inner = undefined;
    for (const cell of foodCells) {
      cell.inner = cell.getFood();
      cell.inner!.node.active = true;
    }
    this.resetPigPos(pig);
    pig.playAnim(PigArchCabbageAnim.Idle, true);
  }

  checkWin(): void {
    // The last but one may end its fade while the last still fades, and could still be called back.
    if (!this.pigs.length && this.pigRoot.children.every(({ active }) => !active))
      App.inst.dispatchEventWith(EventDef.SubGameOver);
  }

  /**
   * Rows go with forward.y and columns with forward.x. Negative counts run back along the body:
   * facing right at column 3, −1 gives column 2.
   */
  private ahead({ posIndex, forward }: Pig, cells: number): PigArchCabbageCell | undefined {
    return this.map.getCell(posIndex.x + cells * forward.y, posIndex.y + cells * forward.x);
  }
  private canEnter(pig: Pig, { inner }: PigArchCabbageCell): boolean {
    return !inner || (inner instanceof PigArchCabbageFood && inner.type === pig.type);
  }
  private placeOf({ node }: PigArchCabbageCell): Point {
    return this.pigRoot.toLocal(node.worldPlace);
  }
  private bite(pig: Pig, cell: PigArchCabbageCell, delay: number): void {
    pig.playAnim(PigArchCabbageAnim.Eat);
    // Scheduled on this component, so that unscheduleAll in revoke can call it off.
    this.scheduleOnce(() => {
      cell.getFood()!.node.active = false;
      cell.inner = undefined;
      PlaySoundMgr.playSound('吃');
      this.showEatEffect1(cell, pig);
      pig.playAnim(PigArchCabbageAnim.Eat1);
    }, delay);
  }
  private leave(pig: Pig): void {
    this.pigs = this.pigs.filter((one) => one !== pig);
    this.isMoving = false;
    pig.playAnim(PigArchCabbageAnim.Win);
    Onlooker.cheer(this.node);
    this.tellIfStuck();
  }
  /** Nothing loses here, so a player could go on tapping for ever. */
  private tellIfStuck(): void {
    const isHeld = (pig: Pig) => {
      const next = this.ahead(pig, 1);
      return !!next && !this.canEnter(pig, next);
    };
    // `every` holds for an empty list, so without the length check the hint would also show when
    // the last pig leaves.
    if (this.pigs.length && this.pigs.every(isHeld)) CommonTipSystem.showCommonTip('小猪都走不动了，撤回几步吧');
  }

  /** Half a cell ahead of a place, in the world. */
  private edgeAhead({ x, y }: Point, { forward, cellLength }: Pig): Point {
    return this.pigRoot.toWorld({ x: x + (forward.x * cellLength) / 2, y: y + (forward.y * cellLength) / 2 });
  }
  private showEatEffect1(cell: PigArchCabbageCell, pig: Pig): void {
    this.eatEffectPool.play(this.edgeAhead(this.placeOf(cell), pig)).color = this.spriteMap.get(pig.type)!.color;
  }
  private showHitEffect(pig: Pig): void {
    this.hitEffectPool.play(this.edgeAhead(pig.node, pig));
  }
}
