/*
 * Runs one weighing level. A tapped box sends a new portion to the plate, a tapped portion flies
 * back to its box, and the total changes only when a flight lands. Each landing goes through
 * checkPass, which either cures the patient and ends the level or has the dialog complain. The
 * clickInput node serves as a lock: it is up while the patient walks in and during every flight,
 * so one portion moves at a time.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, Figure, type FigureData, instantiate, Label, type Node, type Prefab, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { EffectPool } from '../../../kits/screen/EffectPool';
import type { Dialog } from './Dialog';
import { gather, spread } from './heap';

const folder = 'fillMedicine/';
const shopSound = `${folder}zhongyi_bgm`;
const flight = 0.5;
/** 0.1 + 0.2 is not quite 0.3. */
const hair = 1e-6;

/**
 * The amount is read back from the box's label, so that text must be a bare number; Number would
 * turn an added unit into NaN.
 */
const priceOf = (box: Node) => Number(box.child('price')!.get(Label)!.text);

/** Herbs go from their boxes onto the scale and back, until they add up to what the patient needs. */
export class FillMedicineGameLogic extends GameLogicBase {
  roleNode!: Node;
  priceLabel!: Label;
  dialog!: Dialog;
  /** The box named n gives the n-th. */
  goodPrefabArr: readonly Prefab[] = [];
  unit = '元';
  needPrice = 0;
  offsetPrice = 0;
  roleSound = '';
  endSound = '';
  endPosX = -160;
  /** What the patient turns into. */
  curedLook?: FigureData;

  private dialogNode!: Node;
  private plateNode!: Node;
  private gridParent!: Node;
  private clickInput!: Node;
  private total = 0;
  private isCured = false;

  get curTotalPrice(): number {
    return this.total;
  }
  set curTotalPrice(value: number) {
    // Rounding to hundredths keeps float errors from piling up over many portions: 0.1 + 0.2 is
    // stored as 0.3.
    this.total = Math.round(value * 100) / 100;
    this.priceLabel.text = this.total.toFixed(2) + this.unit;
  }

  override onLoad(): void {
    super.onLoad();
    const { node } = this;
    this.dialogNode = node.child('dialogNode')!;
    this.plateNode = node.find('cheng/plateNode')!;
    this.gridParent = node.find('kuang1/kuang2')!;
    this.clickInput = node.child('clickInput')!;
    this.curTotalPrice = 0;
    // An empty name stays empty instead of becoming the bare folder, because later code tests it
    // before playing.
    this.roleSound &&= folder + this.roleSound;
    this.endSound &&= folder + this.endSound;
    SoundMgr.playSound(shopSound, true);
    // The lock goes up before the walk starts, and openShop takes it down once the patient has
    // arrived.
    this.clickInput.active = true;
    this.patient.play('yidong', true);
    tween(this.roleNode)
      .to(0.5, { x: this.endPosX })
      .call(() => this.openShop())
      .start();
  }
  override onDisable(): void {
    super.onDisable();
    SoundMgr.stopSoundByRes(shopSound);
    SoundMgr.stopSoundByRes(this.roleSound);
  }

  checkPass(amount: number, add: boolean): void {
    // A portion that lands after the cure must not change the total or end the level a second
    // time.
    if (this.isCured) return;
    const sum = this.curTotalPrice + (add ? amount : -amount);
    // With a need of 10 and an offset of 0.5, a sum of 9.5 passes and 9.4 does not. This sum is
    // not rounded yet, hence the extra hair.
    if (Math.abs(sum - this.needPrice) <= this.offsetPrice + hair) {
      this.cure();
      return;
    }
    this.curTotalPrice = sum;
    if (this.curTotalPrice > this.needPrice) this.dialog.showExcessDialog();
    else if (this.curTotalPrice < this.needPrice) this.dialog.showNoExcessDialog();
  }

  private get patient(): Figure {
    return this.roleNode.get(Figure)!;
  }

  private openShop(): void {
    this.patient.play('daiji', true);
    if (this.roleSound) SoundMgr.playSound(this.roleSound, true);
    tween(this.dialogNode).to(0.5, { opacity: 255 }).start();
    this.clickInput.active = false;
    for (const box of this.gridParent.children) {
      box.on('start', () => assign(box, { scale: 0.9 }), this);
      box.on('end', () => this.weigh(box), this);
      // A finger that slides off the box still counts as a press; an interrupted touch only
      // restores the size.
      box.on('cancel', (event) => (event.interrupted ? assign(box, { scale: 1 }) : this.weigh(box)), this);
    }
  }

  private weigh(box: Node): void {
    const { plateNode } = this;
    box.scale = 1;
    // A second finger may have been down before the blocker rose.
    if (this.clickInput.active || !this.node.activeInTree) return;
    SoundMgr.playSound(`${folder}click1`);
    // Boxes are named from 1, the array counts from 0. The portion takes the box's name, by which
    // takeBack later finds the way home.
    const portion = instantiate(this.goodPrefabArr[Number(box.name) - 1]);
    portion.name = box.name;
    portion.on('end', () => this.takeBack(portion), this);
    // Dragged off the scales.
    portion.on('cancel', ({ interrupted }) => !interrupted && this.takeBack(portion), this);
    plateNode.parent!.add(portion);
    // Set after the portion has its parent, so that it starts on top of the box. As a sibling of
    // the plate it can then use the plate's own x and y as its target.
    portion.worldPlace = box.worldPlace;
    this.fly(portion, { x: plateNode.x, y: plateNode.y + plateNode.height / 2 }, () => {
      portion.moveTo(plateNode, 'local');
      spread(plateNode.children);
      for (const part of [plateNode, this.node.find('cheng/pan')!])
        tween(part).to(0.08, { y: -8 }).to(0.14, { y: 0 }).start();
      SoundMgr.playSound('fangxia');
      this.checkPass(priceOf(box), true);
    });
  }

  private takeBack(portion: Node): void {
    // Only the name links a portion to its box, so box names must be unique within the grid.
    const box = this.gridParent.children.findLast(({ name }) => name === portion.name);
    // The end of the level also breaks off a touch that rests on the heap.
    if (!box || this.clickInput.active || this.isCured) return;
    SoundMgr.playSound('naqi');
    // The portion leaves the plate before the rest is spread, so that the remaining ones close the
    // gap. Its new parent is also the node in whose space the target below is worked out.
    portion.moveTo(this.node, 'place');
    gather(portion);
    spread(this.plateNode.children);
    this.fly(portion, this.node.toLocal(box.worldPlace), () => {
      // The amount comes off on landing, just as it is added on landing. This may also cure: 21
      // less 11 meets a need of 10.
      portion.destroy();
      this.checkPass(priceOf(box), false);
    });
  }

  private fly(portion: Node, { x, y }: { x: number; y: number }, arrive: () => void): void {
    // Raised here and lowered after arrive has run, so no touch gets in between the landing and
    // the new total.
    this.clickInput.active = true;
    tween(portion)
      .to(flight, { x, y })
      .call(() => {
        arrive();
        this.clickInput.active = false;
      })
      .start();
  }

  private cure(): void {
    this.isCured = true;
    // The display snaps to the prescribed amount, so a sum of 9.5 accepted for 10 is shown as
    // 10.00.
    this.curTotalPrice = this.needPrice;
    this.dialog.showNoRightDialog();
    this.patient.data = this.curedLook ?? this.patient.data;
    this.patient.play('shengli', true);
    this.node.first(EffectPool)?.play(this.roleNode.toWorld({ x: 0, y: 100 }));
    if (this.endSound) SoundMgr.playSound(this.endSound);
    // The patient's sound was started as a loop and would go on over the ending.
    SoundMgr.stopSoundByRes(this.roleSound);
    this.gameOver(true, 2);
  }
}
