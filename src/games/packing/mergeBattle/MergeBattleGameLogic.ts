/*
 * Runs a battle from the first touch to the result. Touch events grow a chain of soldiers in the
 * same row or column as the one before, and the banner shows the number that would fight. Lifting
 * the finger ends input for good and either merges the chain into a unit or sends the soldiers off
 * as they are. Both ways end in the same battle, where one fighter's number is held against the
 * enemy's. The chain array is shared by all these steps.
 */
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  ease,
  Graphics,
  instantiate,
  Label,
  type Node,
  type Point,
  type Prefab,
  type TouchEvent,
  tween,
} from '../../../engine';
import { childUnder } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { MBRankItemLogic } from './MBRankItemLogic';

export interface MergeConfig {
  /** The shortest chain that makes this unit. */
  mergeNeedNum: number;
  mergePrefab: Prefab;
}

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;
/** How finely the way between two touch events is searched, so that a quick finger skips nobody. */
const stride = 30;

/** One drag strings soldiers together; their count then fights the enemy's number. */
export default class MergeBattleGameLogic extends PlainGameLogic {
  cameraMoveTime = 0.5;
  upPrefab!: Prefab;
  mergeConfig: MergeConfig[] = [];

  touchNode!: Node;
  camreaNode!: Node;
  graphics!: Graphics;
  enemyItem!: MBRankItemLogic;
  curMergeNodeArr: Node[] = [];
  mergeItem?: MBRankItemLogic;
  roadArr: Point[] = [];
  endPos!: Point;
  private readonly finger = new FirstFinger();
  private lastPoint: Point = { x: 0, y: 0 };

  get lastTouchNode(): Node | undefined {
    return this.curMergeNodeArr.at(-1);
  }

  /** The number that would fight if the finger were lifted now. */
  private get strength(): number {
    const { length } = this.curMergeNodeArr;
    // Three in a chain with a least need of 2 count as 3. If no unit can be made, the first
    // child's own number stands, and the first touch has put the touched soldier there.
    const merges = this.mergeConfig.some(({ mergeNeedNum }) => mergeNeedNum <= length);
    return merges ? length : this.touchNode.first(MBRankItemLogic)!.hpNum;
  }

  override onLoad(): void {
    super.onLoad();
    this.touchNode = this.node.child('touchNode')!;
    this.camreaNode = this.node.child('Camera')!;
    this.graphics = this.node.first(Graphics)!;
    // Soldiers carry the same component, so the enemy has to be the first one found in the tree.
    this.enemyItem = this.node.first(MBRankItemLogic)!;
    // The army walks inside `touchNode`, so the markers are converted to its space.
    const placeOf = (name: string) => this.touchNode.toLocal(this.node.child(name)!.worldPlace);
    this.roadArr = ['leftPos', 'rightPos'].map(placeOf);
    this.endPos = placeOf('endPos');
    for (const type of touchTypes) this.touchNode.on(type, this.onTouch, this);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'end' || event.type === 'cancel') {
      // An interrupted touch takes the chain back and keeps listening, so the player can start
      // over.
      if (event.interrupted) this.dropChain();
      else if (this.lastTouchNode) this.release();
      return;
    }
    const { x, y } = event.location;
    const from = event.type === 'start' ? { x, y } : this.lastPoint;
    // A jump of 100 units gives 4 looks, 25 apart; a finger that rests still gets one. The loop
    // starts at 1 because the last point has been searched already.
    const looks = Math.max(1, Math.ceil(Math.hypot(x - from.x, y - from.y) / stride));
    for (let i = 1; i <= looks; i++)
      this.join(this.findTouchNode({ x: from.x + ((x - from.x) * i) / looks, y: from.y + ((y - from.y) * i) / looks }));
    this.lastPoint = { x, y };
  }
  private findTouchNode(world: Point): Node | undefined {
    const soldier = childUnder(this.touchNode, world);
    // Chained soldiers count as nobody, so going back over them neither adds them twice nor
    // shortens the chain.
    return soldier && this.curMergeNodeArr.includes(soldier) ? undefined : soldier;
  }
  private join(soldier: Node | undefined): void {
    const last = this.lastTouchNode;
    // Being in line means exactly equal x or y, at any distance. Soldiers placed with slightly
    // different coordinates could not be joined.
    if (!soldier || (last && last.x !== soldier.x && last.y !== soldier.y)) return;
    // Where nobody merges the first child fights: whoever was touched.
    if (!last) soldier.siblingIndex = 0;
    else {
      this.graphics.moveTo(last.x, last.y);
      this.graphics.lineTo(soldier.x, soldier.y);
      this.graphics.stroke();
    }
    this.curMergeNodeArr.push(soldier);
    soldier.child('liang')!.active = true;
    soldier.get(MBRankItemLogic)!.stopDaiji();
    PlaySoundMgr.playSound('连线');
    const banner = this.node.child('banner')!;
    banner.first(Label)!.text = String(this.strength);
    tween(banner).to(0.06, { scale: 1.15 }).to(0.1, { scale: 1 }).start();
  }

  private dropChain(): void {
    // `splice(0)` empties the shared array itself and hands over what was in it, so the next touch
    // finds no last soldier.
    for (const soldier of this.curMergeNodeArr.splice(0)) {
      soldier.child('liang')!.active = false;
      soldier.get(MBRankItemLogic)!.playAnim('daiji', true);
    }
    this.graphics.clear();
    this.node.child('banner')!.first(Label)!.text = '0';
  }
  private release(): void {
    const chain = this.curMergeNodeArr;
    console.log('.........开始合并', chain.length);
    // From here the chain must stay as it is, and no second release may follow.
    for (const type of touchTypes) this.touchNode.off(type, this.onTouch, this);
    for (const soldier of chain) soldier.child('liang')!.active = false;
    // Relies on the needs rising through the list: with 2, 6, 10 and 14, a chain of 7 gets the
    // second unit.
    const unit = this.mergeConfig.findLast(({ mergeNeedNum }) => mergeNeedNum <= chain.length);
    if (unit) this.merge(chain, unit.mergePrefab);
    else this.startBattle();
  }
  private merge(chain: readonly Node[], unitPrefab: Prefab): void {
    // Everyone gathers where the first soldier stood.
    const place = { x: chain[0].x, y: chain[0].y };
    this.graphics.node.active = false;
    for (const soldier of chain)
      tween(soldier)
        .to(0.4, place, ease.quadOut)
        .call(() => soldier.destroy())
        .start();
    const effect = assign(instantiate(this.upPrefab), place, { zIndex: 10 });
    this.touchNode.add(effect);
    // The unit appears at 0.3 seconds, just before the soldiers arrive at 0.4 and are destroyed.
    // The battle begins at 0.7, when they are gone and cannot be counted into the army.
    tween(this.node)
      .delay(0.3)
      .call(() => {
        const unit = assign(instantiate(unitPrefab), place, { zIndex: 1 });
        this.touchNode.add(unit);
        this.mergeItem = unit.get(MBRankItemLogic)!;
        this.mergeItem.initMergeItem(chain.length);
        PlaySoundMgr.playSound('合体');
      })
      .delay(0.4)
      .call(() => {
        effect.destroy();
        this.startBattle();
      })
      .start();
  }

  private startBattle(): void {
    const { endPos, enemyItem } = this;
    // The merged unit and all soldiers left out of the chain. They march along, but their numbers
    // add nothing.
    const army = this.touchNode.all(MBRankItemLogic);
    for (const item of army) {
      const x = DataUtil.randomMinToMax(endPos.x - 100, endPos.x + 10);
      item.startBattle([...this.roadArr, { x, y: DataUtil.randomMinToMax(endPos.y - 50, endPos.y + 100) }]);
    }
    tween(this.camreaNode).to(this.cameraMoveTime, { x: endPos.x }, ease.quadInOut).start();
    tween(this.node.child('banner')!).to(0.3, { opacity: 0 }).start();
    const fighter = this.mergeItem ?? army[0];
    for (const { node } of army) node.child('crest')!.active = node === fighter.node;
    fighter.node.zIndex = 2;
    // A draw is lost: 10 against 10 does not win.
    const win = fighter.hpNum > enemyItem.hpNum;
    // A fixed clock: the enemy fights after 1 second and the result falls at 2.5, however long the
    // walk takes. Road length and `moveSpeed` have to suit it.
    tween(this.node)
      .delay(1)
      .call(() => {
        enemyItem.enemyBattle();
        PlaySoundMgr.playSound('战斗');
      })
      .delay(1.5)
      .call(() => {
        for (const item of win ? army : [enemyItem]) item.playWinAnim();
        for (const item of win ? [enemyItem] : army) item.playFailAnim();
        this.finish({ win });
      })
      .start();
  }
}
