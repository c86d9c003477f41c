import { stage, tween } from '../../../engine';
import { GamingUINew } from '../../../flow/windows/GamingUINew';
import { dealOnce, type PackingLevel } from '../../../kits/packingGrid/deal';
import { PackingGameLogic } from '../../../kits/packingGrid/PackingGameLogic';
import type { Piece } from '../../../kits/packingGrid/PackingGrid';

export interface FruitLevel extends PackingLevel {
  /** Endless mode: `levelConfig` is dealt again whenever a column runs low. */
  isUnlimited?: boolean;
}

const lowColumn = 7;
/** A fruit holds a plate until it has passed it, so it hurries. */
const moveSpeed = 1200;

/** The packing grid with a conveyor, an endless mode and auto-play. */
export class FruitPackageGameLogic extends PackingGameLogic {
  declare level: FruitLevel;

  override onLoad(): void {
    super.onLoad();
    this.part('showLabel').active = !this.level.isUnlimited;
  }

  override update(): void {
    if (!GamingUINew.autoMode || !this.isReady || this.isAnyoneBoarding) return;
    const fruit = this.findBestFruit();
    const isTight = this.grid.slots.freeCount <= 1 && fruit?.kind !== this.grid.wanted;
    if (fruit && !isTight && !this.grid.slots.isFull) this.touchPiece(fruit);
    else if (fruit && !this.isUnlock) this.addWaitPos();
    else this.clickSendBox();
  }

  override touchPiece(fruit: Piece): void {
    this.field.viewOf(fruit).moveSpeed = moveSpeed;
    super.touchPiece(fruit);
  }

  /** A wanted fruit that can leave, or else the front of the column in which one lies nearest. */
  findBestFruit(): Piece | undefined {
    const { grid } = this;
    const isWanted = ({ kind }: Piece) => kind === grid.wanted;
    const nearest = grid.inRows(grid.lines).find(isWanted);
    return grid.tappable.find(isWanted) ?? (nearest && grid.columns[grid.cellOf(nearest)!.y][0]);
  }

  addUnlimitFruit(): void {
    const { levelConfig, boxGroupNum } = this.level;
    this.grid.append(dealOnce({ levelConfig, boxGroupNum }, this.settings.kinds, () => stage.random()));
  }

  protected override onColumnShrunk(column: number): void {
    if (this.level.isUnlimited && this.grid.columns[column].length <= lowColumn) this.addUnlimitFruit();
  }

  protected override onBoxComing(): void {
    tween(this.part('lane/beltNode')).to(1, { x: 850 }).set({ x: 0 }).start();
  }

  protected override getIsGameFail(): boolean {
    return !(this.level.isUnlimited && GamingUINew.autoMode) && super.getIsGameFail();
  }
}
