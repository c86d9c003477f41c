/*
 * Runs one sale at the till. Touches on goods, scanner and money box come through `hear`, and when
 * the scanner's head meets an unscanned item, that item is marked and its price printed. After the
 * last item `payMoney` lays the customer's notes on the desk and fixes the change due. `checkWin`
 * then compares the change with all that lies on the desk, so the player has to take notes away as
 * well as put money down.
 */
import { GamingData } from '../../../core/app/GamingData';
import { Res } from '../../../core/loading/ResMgr';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  instantiate,
  Label,
  type Node,
  type Point,
  type Prefab,
  stage,
  type TouchEvent,
  tween,
} from '../../../engine';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { keepInReach } from '../../../kits/screen/playArea';
import { beckon, hush, refuseAt } from '../../../kits/screen/refusal';
import { GCCustomerLogic } from './GCCustomerLogic';
import { GCDialogLogic } from './GCDialogLogic';
import { GCSannerLogic } from './GCSannerLogic';
import { GoodItemLogic } from './GoodItemLogic';
import { fenOf, type GoodInfo, goodOf, noteValue } from './GoodsConfig';
import { MoneyNodeLogic, touchTypes } from './MoneyNodeLogic';
import { notePlace, receiptPitch, till } from './things';

export interface LevelGoodInfo {
  goodId: number;
  goodPos: Point;
}

/** Scan the goods, take the customer's notes, and leave exactly the change on the desk. Sums are in fen. */
export class GiveChangeGameLogic extends GameLogicBase {
  static inst: GiveChangeGameLogic;

  /**
   * Seconds for which the scanner stands still after a hit.
   */
  scannerTime = 0.5;
  payMoneyNum = 100;
  labelPrefab!: Prefab;
  currLevelGoodIndfo: readonly LevelGoodInfo[] = [];
  /** One for each slot that isn't empty; the last is the note with which the customer pays. */
  moneyPrefabArr: readonly (Prefab | undefined)[] = [];

  totalPrice = 0;
  payMoneyPrice = 0;
  changePrice = 0;
  /**
   * Goods scanned so far; payment starts when it reaches the number of goods in goodsNode.
   */
  scannerNum = 0;
  isPay = false;
  isScannerModel = false;
  isScanning = false;
  lastScannerTime = 0;
  currMoveMoneyNode?: Node;

  moneyBox!: Node;
  settlementDesk!: Node;
  scannerNode!: Node;
  goodsNode!: Node;
  /**
   * Holds money that is in the hand or on its flight home. It is outside the desk, so such a piece
   * doesn't count in `deskValue`.
   */
  private tempNode!: Node;
  private customer!: GCCustomerLogic;
  private dialog!: GCDialogLogic;
  /**
   * Shared with the money on the desk, so that the touch layer and the pieces go by the same
   * finger.
   */
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    GiveChangeGameLogic.inst = this;
    this.moneyBox = this.part('moneyBox');
    this.settlementDesk = this.part('settlementDesk');
    this.tempNode = this.part('tempNode');
    this.scannerNode = this.part('scannerNode');
    this.goodsNode = this.part('goodsNode');
    this.customer = this.part('customer').get(GCCustomerLogic)!;
    this.dialog = this.part('dialog').get(GCDialogLogic)!;
    this.part('btnSure').active = false;
    for (const type of touchTypes) this.part('touchNode').on(type, this.hear, this);
    this.scheduleOnce(() => this.addLevelGoods(), 0.1);
  }

  addLevelGoods(): void {
    for (const entry of this.currLevelGoodIndfo) this.addGoodPrefab(entry);
  }
  addGoodPrefab({ goodId, goodPos }: LevelGoodInfo): void {
    const record = goodOf(goodId);
    if (!record) return;
    // Counted at once, not when the picture has loaded. An entry without a record is left out of
    // the sum as well.
    this.totalPrice += fenOf(record.price);
    const { folder } = GamingData.curGameLevelConfig;
    Res.loadRes(`${folder}://${folder}/res/prefab/${record.goodName}`, false, 'prefab', (found) => {
      // The answer may come when the level is no longer on the stage.
      if (!found || !this.node.activeInTree) return;
      const item = assign(instantiate(found), goodPos);
      item.get(GoodItemLogic)!.setGoodItemInfo(record);
      this.goodsNode.add(item);
    });
  }

  touchStart(touch: TouchEvent): void {
    hush(this.node);
    // The scanner goes first: where it lies over a money slot, the finger takes the scanner.
    if (this.scannerNode.active && this.checkPosInNode(touch.location, this.scannerNode)) {
      this.isScannerModel = true;
      return;
    }
    const slot = this.getClickMoneyNode(touch);
    if (!slot) {
      this.showScanner(touch.location);
      return;
    }
    this.spawnMoneyNode(slot);
    PlaySoundMgr.playSound('拖动零钱');
  }
  /** The goods stay where they are: the scanner comes to them. */
  private showScanner(finger: Point): void {
    const touched = this.goodsNode.all(GoodItemLogic).filter(({ node }) => this.checkPosInNode(finger, node));
    // Once the money is due there is nothing left to scan.
    if (!touched.length || this.isPay) return;
    // Where goods overlap under the finger, one that isn't scanned yet is enough to ask for the
    // scanner.
    const isDone = touched.every(({ isSanner }) => isSanner);
    refuseAt(this.node, finger, isDone ? '这件扫过了，去扫别的' : '商品不动，拖扫码枪来扫');
    beckon(this.scannerNode.child('body')!);
  }
  touchMove(touch: TouchEvent): void {
    // While the finger stays down, only a move can end the hold: the first one after scannerTime
    // frees the scanner and already drags it. At 0.5 the moves of the first 500 ms are dropped.
    if (this.isScanning && stage.now - this.lastScannerTime >= 1000 * this.scannerTime) this.endHold();
    const moved = this.isScannerModel ? this.scannerNode : this.currMoveMoneyNode;
    if (!moved || this.isScanning) return;
    moved.x += touch.delta.x;
    moved.y += touch.delta.y;
    if (this.isScannerModel && moved.active) this.touchScannerMove();
  }
  touchEnd(touch: TouchEvent): void {
    const { scannerNode: scanner, currMoveMoneyNode: piece } = this;
    // A stroke that scans may also end where it began.
    if (this.isScannerModel && !this.isPay && isMereTap(touch, tremor)) sayWish(scanner, '拖一拖');
    this.isScannerModel = false;
    this.currMoveMoneyNode = undefined;
    this.endHold();
    // It trails the finger after a hold, and could be left where no finger reaches it.
    keepInReach(scanner);
    if (!piece) return;
    // Who only taps the money would see nothing happen.
    const from = piece.get(MoneyNodeLogic)!.getPutPos();
    // Less than 20 from where it was taken gets a hint; the piece then goes through `drop` like
    // any other.
    if (Math.hypot(piece.x - from.x, piece.y - from.y) < 20) {
      refuseAt(this.node, piece.worldPlace, this.isPay ? '把钱拖到桌上' : '先扫完商品，再找零');
    }
    this.drop(piece);
  }

  /**
   * Runs on each move of the scanner. The customer comes before the goods, so a head over both
   * scans nothing.
   */
  touchScannerMove(): void {
    const head = this.scannerNode.children[0].worldPlace;
    if (this.checkPosInNode(head, this.customer.node)) {
      this.customer.playSalesAnimation('beisao', true);
      this.dialog.showBeiSaoDialog();
      return;
    }
    // An item's first child is the area that the head must meet; its second is shown once the item
    // is scanned. Scanned goods are passed over, so none is counted twice.
    const item = this.goodsNode
      .all(GoodItemLogic)
      .find(({ isSanner, node }) => !isSanner && this.checkPosInNode(head, node.children[0]));
    if (!item) return;
    const record = item.getGoodItemInfo();
    item.isSanner = true;
    item.node.children[1].active = true;
    this.isScanning = true;
    this.lastScannerTime = stage.now;
    this.addLabelNode(record);
    this.scannerNum++;
    this.dialog.showOnSannerDialog(record.SMDialog);
    this.scannerNode.get(GCSannerLogic)!.playAnimation('kai');
    PlaySoundMgr.playSound('扫描商品');
    if (this.scannerNum < this.goodsNode.children.length) return;
    this.part('btnSure').active = true;
    this.payMoney();
    // Half a second lets the last beam finish, which takes 0.08 + 0.4 s.
    this.scheduleOnce(() => {
      this.scannerNode.active = false;
    }, 0.5);
  }
  addLabelNode({ goodName, price }: GoodInfo): void {
    const [box, line] = [this.part('labelBox'), instantiate(this.labelPrefab)];
    line.get(Label)!.text = `${goodName}:${price}元`;
    // Counted before the line is added, so the first is at 0 and the third at −2 pitches.
    line.y = -receiptPitch * box.children.length;
    box.add(line);
  }

  getClickMoneyNode({ location }: TouchEvent): Node | undefined {
    if (!this.checkPosInNode(location, this.moneyBox)) return undefined;
    return this.moneyBox.children.find((slot) => this.checkPosInNode(location, slot));
  }
  checkPosInNode(point: Point, node: Node): boolean {
    // The node's x and y are taken as its middle, and the edges count: at x = 100 and 80 wide it
    // takes 60 to 140, in its parent's space.
    const { x, y } = node.parent!.toLocal(point);
    return Math.abs(x - node.x) <= node.width / 2 && Math.abs(y - node.y) <= node.height / 2;
  }
  spawnMoneyNode(slot: Node): void {
    // Slots and entries go together by their place, so the box and the array must keep the same
    // order.
    const made = this.moneyPrefabArr[slot.siblingIndex];
    if (!made) {
      refuseAt(this.node, slot.worldPlace, '这种钱用完了');
      return;
    }
    const piece = instantiate(made);
    this.tempNode.add(piece);
    // Placed only when it has a parent, since its x and y are read next as its home within
    // tempNode.
    piece.worldPlace = slot.worldPlace;
    piece.get(MoneyNodeLogic)!.setPutPos(piece.x, piece.y);
    this.currMoveMoneyNode = piece;
  }
  touchMoneyNodeStart(_touch: TouchEvent, piece: Node): void {
    hush(this.node);
    piece.moveTo(this.tempNode, 'place');
    PlaySoundMgr.playSound('拖动零钱');
  }
  touchMoneyNodeEnd(_touch: TouchEvent, piece: Node): void {
    this.drop(piece, '柜台收钱');
  }

  payMoney(): void {
    for (let n = 0; n < this.payMoneyNum; n++) {
      const note = instantiate(this.moneyPrefabArr.at(-1)!);
      assign(note, notePlace(n, this.payMoneyNum, note.width, note.height));
      this.settlementDesk.add(note);
      const money = note.get(MoneyNodeLogic)!;
      // Fixes its worth at noteValue; the put position below sends it to the till, not to the box,
      // when it leaves the desk.
      money.isPayMoney = true;
      money.setPutPos(till.x, till.y);
      this.makeMovable(money);
      this.payMoneyPrice += noteValue;
    }
    // Notes of 10000 fen for goods of 8650 leave 1350 due.
    this.changePrice = this.payMoneyPrice - this.totalPrice;
    console.log('应找零钱', this.changePrice / 100);
    this.isPay = true;
    const guide = this.node.child('payGuide');
    if (guide) guide.active = true;
  }
  /** The customer doesn't give the right amount away: it draws the same as too much. */
  checkPlayAnim(): void {
    // Money that is still on its way after the judgement doesn't take the last word.
    if (!this.isPay || LevelOutcome.isDecided) return;
    // With 1350 due, a desk of 1350 or 10000 brings 'zhaoduo', and 1300 brings 'zhaoshao'.
    const isEnough = this.deskValue >= this.changePrice;
    this.customer.playSalesAnimation(isEnough ? 'zhaoduo' : 'zhaoshao', true);
    if (isEnough) this.dialog.showOnGiveMoreDialog(-1);
    else this.dialog.showOnGiveLessDialog(-1);
  }
  checkWin(): void {
    // Until the customer pays, changePrice is still 0, and an empty desk would pass for right.
    if (!this.isPay) return;
    if (this.deskValue !== this.changePrice) {
      // Comes before `gameOver`, as `checkPlayAnim` does nothing once the outcome is decided.
      this.checkPlayAnim();
      this.gameOver(false, this.loseDelay);
      return;
    }
    this.playChangeMove();
    this.customer.playSalesAnimation('zhaoduo', false);
    this.dialog.showWinDialog();
    this.gameOver(true, this.winDelay);
  }
  playChangeMove(): void {
    for (const piece of this.settlementDesk.children) tween(piece).to(0.3, { x: -80, y: 200 }).start();
  }

  private get deskValue(): number {
    // The customer's notes count too: right after payment the sum is payMoneyPrice and whatever
    // the player had already put there.
    return this.settlementDesk
      .all(MoneyNodeLogic)
      .reduce((sum, money) => sum + (money.isPayMoney ? noteValue : money.getMoneyValue()), 0);
  }
  private part(name: string): Node {
    return this.node.child(name)!;
  }
  private hear(touch: TouchEvent): void {
    if (!this.finger.leads(touch)) return;
    if (touch.type === 'start') this.touchStart(touch);
    else if (touch.type === 'move') this.touchMove(touch);
    else this.touchEnd(touch);
  }
  private endHold(): void {
    this.isScanning = false;
    this.lastScannerTime = 0;
  }
  private makeMovable(money: MoneyNodeLogic): void {
    money.finger = this.finger;
    money.setTouchCallback(this.touchMoneyNodeStart.bind(this), this.touchMoneyNodeEnd.bind(this));
  }
  /** A piece stays on the desk, or flies home and is gone. */
  private drop(piece: Node, soundAtHome?: string): void {
    const money = piece.get(MoneyNodeLogic)!;
    if (this.checkPosInNode(piece.worldPlace, this.settlementDesk)) {
      piece.moveTo(this.settlementDesk, 'place');
      // From now on it can be picked up again. Its put position stays as it was, so a piece from
      // the box still flies back to its slot.
      this.makeMovable(money);
      this.checkPlayAnim();
      return;
    }
    money.endTouchCallback();
    // The put position is measured in tempNode, where a lifted piece is at this moment.
    tween(piece)
      .to(0.2, { ...money.getPutPos() })
      .call(() => {
        this.checkPlayAnim();
        piece.destroy();
        if (soundAtHome) PlaySoundMgr.playSound(soundAtHome);
      })
      .start();
  }
}
