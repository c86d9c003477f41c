/*
 * Runs a round in two halves that share gridNodeInfo. First onCheckAdsorb answers each dropped
 * share and notes it in its zone; once all three zones are filled, the shop opens for good.
 * updateGridInfo then draws how much and how fast each zone sells, updateUi changes the scene, and
 * only after that startSale sets one chain of timers going per zone. When all chains have run out,
 * checkResult compares the money with the goal.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { assign, instantiate, Label, type Node, type Prefab, stage, tween } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { type DropQuery, IWEventDef } from '../../../kits/cutting/IWEventDef';
import { clampedInto } from '../common/kitchen/pieces';
import { AddNumNode } from './AddNumNode';
import type { CutMasterDialog } from './CutMasterDialog';
import { CutMasterTexturePlus } from './CutMasterTexturePlus';
import type { CutMasterUISplitTexture } from './CutMasterUISplitTexture';
import { drawSales, type Range, type Sale } from './sales';
import { play, stop } from './sounds';

/**
 * saleNum counts the units sold up to totalNum, and share is missing while the zone is empty.
 * totalNum and timeDelta come from Sale and hold their real values only from updateGridInfo on.
 */
interface Zone extends Sale {
  node: Node;
  price: number;
  saleNum: number;
  share?: Node;
}

/** A share goes into each of three price zones; then the shop opens, and has to take enough money. */
export class CutMasterGameLogic extends GameLogicBase {
  UISplitTextureBaseArr: CutMasterUISplitTexture[] = [];
  cutMasterDialog!: CutMasterDialog;
  gridParent!: Node;
  /** The chopping board. */
  cutRectNode!: Node;
  saleLabel!: Label;
  unitLabel!: Label;
  addNumPrefab!: Prefab;
  /** 1: a zone sells by its own range; 2: by the range of its share's place among the prices. */
  currType = 1;
  labelScale = 1;
  unit = '元';
  needSaleMoney = 300;
  /** Three JSON lists: the zones' prices, the ranges of units sold, and the seconds between two sales. */
  priceInfo = '[10,5,30]';
  NumInfo = '[[1,2],[9,12],[13,16]]';
  timeInfo = '[3,5,7]';

  gridNodeInfo: Zone[] = [];
  currSaleMoney = 0;
  isStartSale = false;
  isStartAddMoney = false;
  isGameOver = false;
  /**
   * Its active state also tells that the shop is open, earlier than isStartSale, which waits for
   * the scene to change.
   */
  clickInput!: Node;

  override onLoad(): void {
    super.onLoad();
    for (const good of this.UISplitTextureBaseArr) good.init();
    const priceArr: number[] = JSON.parse(this.priceInfo);
    this.gridNodeInfo = this.gridParent.children
      .slice(0, 3)
      .map((node, i) => ({ node, price: priceArr[i], totalNum: 0, timeDelta: 1, saleNum: 0 }));
    this.clickInput = this.node.child('clickInput')!;
    this.updateSaleLabel();
    this.cutMasterDialog.showBeforeSaleDialog();
    this.showGridPrice();
    this.unitLabel.text = this.unit;
    this.listenTo(App.inst, IWEventDef.CheckAdsorb, this.onCheckAdsorb);
    this.listenTo(App.inst, EventDef.StartIncision, this.showtip);
    play('bgm', true);
  }
  override onDisable(): void {
    super.onDisable();
    stop('zhangqian');
    stop('bgm');
  }

  showGridPrice(): void {
    for (const { node, price } of this.gridNodeInfo)
      node.child('priceLabel')!.get(Label)!.text = `${price}${this.unit}区`;
  }
  showtip(): void {
    for (const { node } of this.gridNodeInfo)
      tween(node.child('tip')!).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).forever().start();
  }

  onCheckAdsorb({ data: { worldPos, textureNode, callback } }: Event<DropQuery>): void {
    // A second finger may still hold a share when the shop opens: that one goes back where it was.
    const isOpen = this.clickInput.active;
    const left = this.gridNodeInfo.find(({ share }) => share === textureNode);
    const spot = this.gridParent.toLocal(worldPos);
    const under = this.gridNodeInfo.find(({ node }) => rectHolds(node.box(), spot));
    if (!isOpen && under?.share && under !== left) CommonTipSystem.showCommonTip('该位置已有物品');
    // In an open shop a share goes back to its zone; before that, a taken zone is no target. The
    // choice is made before left is emptied, or the zone that the share comes from would look
    // free.
    const target = isOpen ? left : under?.share ? undefined : under;
    if (left) left.share = undefined;
    if (target) {
      target.share = textureNode;
      play('fang');
      callback(target.node.worldPlace, target.node);
    } else callback(clampedInto(this.cutRectNode.worldBox(), worldPos), null);
    this.updateShowGrid();
    // isOpen was read before any change, so a later drop stops here and the sales are drawn once.
    if (isOpen || !this.gridNodeInfo.every(({ share }) => share)) return;
    this.clickInput.active = true;
    this.updateGridInfo();
    this.updateUi();
  }
  updateShowGrid(): void {
    for (const { node, share } of this.gridNodeInfo) node.child('tip')!.active = !share;
  }

  updateGridInfo(): void {
    const shares = this.gridNodeInfo.map(({ share }) => share!.get(CutMasterTexturePlus)!.getCurPrice());
    const numArr: Range[] = JSON.parse(this.NumInfo);
    // getRanNum is handed over without its object, which works because it doesn't touch this.
    const sales = drawSales(this.currType, shares, numArr, JSON.parse(this.timeInfo), this.getRanNum);
    for (const [i, zone] of this.gridNodeInfo.entries()) assign(zone, sales[i]);
  }
  /**
   * Both ends can come out: 9 and 12 give 9 plus 0, 1, 2 or 3.
   */
  getRanNum(low: number, high: number): number {
    return low + Math.floor(stage.random() * (high - low + 1));
  }

  /** The board leaves, the zones come forward, the customers arrive. */
  updateUi(): void {
    const child = (name: string) => this.node.child(name)!;
    for (const name of ['bottom', 'IncisionNode']) tween(child(name)).to(1, { y: -1000 }).start();
    // The steps run one after another, 1 second and then 0.8, so nothing is sold in the first 1.8
    // seconds after the shop opens.
    tween(this.gridParent)
      .to(1, { y: -500 })
      .call(() => {
        child('srNode').active = true;
      })
      .then(tween(child('srNode')).to(0.8, { x: 0 }))
      .call(() => {
        child('before').active = false;
        child('after').active = true;
        this.startSale();
      })
      .start();
  }

  startSale(): void {
    this.cutMasterDialog.showAfterSaleDialog();
    for (const zone of this.gridNodeInfo) this.planSale(zone);
    this.isStartSale = true;
  }
  /**
   * One timer per unit: with timeDelta 3 and totalNum 2 the zone sells 3 and 6 seconds after the
   * start, then books no more.
   */
  private planSale(zone: Zone): void {
    this.scheduleOnce(() => this.sell(zone), zone.timeDelta);
  }
  private sell(zone: Zone): void {
    if (this.isGameOver) return;
    zone.saleNum++;
    this.updateGridLabel(zone.node, zone.price);
    this.currSaleMoney += zone.price;
    this.updateSaleLabel();
    if (zone.saleNum < zone.totalNum) this.planSale(zone);
    this.checkResult();
  }
  checkResult(): void {
    // The round goes on after the goal is reached, until the slowest zone has sold out; exactly
    // the needed amount still wins.
    if (this.gridNodeInfo.some(({ saleNum, totalNum }) => saleNum < totalNum)) return;
    stop('zhangqian');
    this.isGameOver = true;
    this.gameOver(this.currSaleMoney >= this.needSaleMoney, 2);
  }

  updateSaleLabel(): void {
    // onLoad also calls this, when nothing is sold yet and the sound must stay silent. The second
    // flag starts the loop once, at the first sale.
    if (this.isStartSale && !this.isStartAddMoney) {
      this.isStartAddMoney = true;
      play('zhangqian', true);
    }
    this.saleLabel.text = String(this.currSaleMoney);
    tween(this.saleLabel.node).to(0.3, { scale: 1.5 }).to(0.3, { scale: 1 }).start();
  }
  updateGridLabel(zone: Node, price: number): void {
    // x can be copied as it is, since zone and amount hang in the same parent; the amount removes
    // itself when it has faded.
    const amount = assign(instantiate(this.addNumPrefab), { x: zone.x, y: 140, scale: this.labelScale });
    this.gridParent.add(amount);
    amount.get(AddNumNode)!.setLabelNode(`+${price}${this.unit}`);
  }
}
