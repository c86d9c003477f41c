/*
 * Runs a stage in which touched screws fly into the box of their colour or into a waiting slot.
 * Boxes come one after another: nextScrewJam brings one in, its arrival calls fitting screws from
 * the slots, and screwJamMoveOut sends it off and asks for the next. The numbers wanted and
 * already sent give need, on which touches, the box tool and the test for a loss rely. onLoad must
 * list the boxes before it calls the first. The stage ends when no box is left or the slots are
 * full.
 */
import { tone, white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { assign, Component, ease, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { notYet } from '../../../kits/input/notYet';
import { sayLocked } from '../../../kits/screen/refusal';
import { placeInBox, SCScrewColorType, type SJWaitNodeInfo } from './ScrewJamEvent';
import { ScrewJamLogic } from './ScrewJamLogic';
import { SJScrewItemLogic } from './SJScrewItemLogic';

/** Screws go into the box of their colour, or wait in a slot for it. */
export default class ScrewJamGameLogic extends Component {
  boxRoot!: Node;
  gameRoot!: Node;
  bottomRoot!: Node;
  screwJamArr: ScrewJamLogic[] = [];
  screwItemArr: SJScrewItemLogic[] = [];
  waitMapInfo: SJWaitNodeInfo[] = [];
  currScrewJamLogic!: ScrewJamLogic;
  curJamIndex = 0;
  /** None while no box is in place, and once it is complete. */
  currScrweColorType = SCScrewColorType.None;
  curDesJamNum = 0;
  /** Those that still fly count too. */
  curScrewInJam = 0;
  /**
   * True while boxes change; a touch sends no screw to a box and no loss is judged meanwhile.
   */
  isMoveJam = false;
  isGameOver = false;
  /** The sixth slot is open. */
  isUnlock = false;
  /** The tool can still open it. */
  canAddWaitPos = true;

  /** How many more screws the current box wants. */
  get need(): number {
    return this.curDesJamNum - this.curScrewInJam;
  }
  /** The current box stands and takes screws. */
  get isJamOpen(): boolean {
    return !this.isGameOver && this.currScrweColorType !== SCScrewColorType.None && this.need > 0;
  }
  get isLastJam(): boolean {
    return this.currScrewJamLogic === this.screwJamArr.at(-1);
  }

  override onLoad(): void {
    [this.boxRoot, this.gameRoot, this.bottomRoot] = ['boxRoot', 'gameRoot', 'bottomRoot'].map(
      (name) => this.node.child(name)!,
    );
    this.screwJamArr = this.boxRoot.all(ScrewJamLogic);
    this.screwItemArr = this.gameRoot.all(SJScrewItemLogic);
    this.nextScrewJam();
    this.initWaitInfo();
    this.initScrewTouch();
  }

  initWaitInfo(): void {
    this.waitMapInfo = this.bottomRoot.children.slice(0, 6).map((waitNode, i) => ({ waitNode, isLock: i === 5 }));
    for (const slot of this.waitMapInfo) slot.waitNode.on('start', (event) => this.explainLock(slot, event), this);
  }
  private explainLock({ isLock, waitNode }: SJWaitNodeInfo, event: TouchEvent): void {
    if (isLock && !this.isGameOver) sayLocked(this.node, waitNode, !this.canAddWaitPos, event);
  }
  initScrewTouch(): void {
    for (const screw of this.screwItemArr) screw.node.on('start', () => this.onTouchScrew(screw), this);
  }

  nextScrewJam(): void {
    // Past the last box the slice is empty and box is undefined, which means the stage is done.
    const [box, next] = this.screwJamArr.slice(this.curJamIndex);
    if (!box) {
      // Keeps the end from being announced twice, or after a loss.
      if (this.isGameOver) return;
      this.isGameOver = true;
      App.inst.dispatchEventWith(EventDef.SubGameOver);
      return;
    }
    this.currScrewJamLogic = box;
    this.curScrewInJam = 0;
    this.curDesJamNum = box.getDesScrewNum();
    this.isMoveJam = true;
    stopTweens(box.node);
    tween(box.node)
      .to(1, { x: 0 }, ease.quadInOut)
      .call(() => {
        // The colour is set only on arrival, so until then a touched screw goes to a slot. It must
        // be set before checkWaitMove, which compares against it.
        this.currScrweColorType = box.getScrewColorType();
        this.isMoveJam = false;
        this.checkWaitMove();
        this.scheduleOnce(() => this.checkGameFail(), 0.2);
      })
      .start();
    if (next) tween(next.node).to(1, { x: -350 }, ease.quadInOut).start();
  }

  onTouchScrew(screw: SJScrewItemLogic): void {
    if (screw.getIsMoved()) return;
    this.node.child('hand')?.destroy();
    SoundMgr.playSound('xuanzhong');
    screw.letGo();
    // The colour alone is not enough: it stays set while the last touched screw is still flying,
    // and need is then 0.
    if (screw.getCurScrewColorType() === this.currScrweColorType && this.need > 0 && !this.isMoveJam) {
      this.flyToBox(screw);
      return;
    }
    const slot = this.getFirstWaitPos();
    if (!slot) {
      if (this.isMoveJam || !this.need) notYet(screw.node.worldPlace);
      return;
    }
    // The slot is taken before the flight starts, so a second touch finds another one.
    slot.waitScrewLogic = screw;
    screw.scrweMoveToEndPos(this.gameRoot.toLocal(slot.waitNode.worldPlace), () => this.checkGameFail());
  }

  getFirstWaitPos(): SJWaitNodeInfo | undefined {
    return this.waitMapInfo.find(({ waitScrewLogic, isLock }) => !waitScrewLogic && !isLock);
  }

  checkWaitMove(): void {
    for (const slot of this.waitMapInfo) {
      // An empty slot gives undefined here, which equals no colour, and is passed over.
      if (slot.waitScrewLogic?.getCurScrewColorType() !== this.currScrweColorType) continue;
      this.flyToBox(slot.waitScrewLogic);
      slot.waitScrewLogic = undefined;
      // With 3 wanted and 4 waiting, the third brings need to 0, and None stops the loop from
      // sending the fourth.
      if (!this.need) this.currScrweColorType = SCScrewColorType.None;
    }
  }

  screwJamMoveOut(): void {
    // Kept here because nextScrewJam puts the next box into the field before this one slides away.
    const box = this.currScrewJamLogic;
    this.currScrweColorType = SCScrewColorType.None;
    box.playFillAnim();
    if (!this.isGameOver) Onlooker.cheer(this.node);
    this.curJamIndex++;
    this.isMoveJam = true;
    this.scheduleOnce(() => {
      this.isMoveJam = false;
      this.nextScrewJam();
      tween(box.node).to(0.5, { x: 1000 }, ease.quadIn).start();
    }, 0.3);
  }

  checkGameFail(): void {
    // While boxes change the verdict waits; nextScrewJam asks again 0.2 seconds after the new box
    // has come.
    if (this.isMoveJam || this.isGameOver || !this.getIsGameFail()) return;
    this.isGameOver = true;
    this.showFull();
    if (this.isUnlock) MainUIUtils.showGameFail(1);
    else MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI, { selectIndex: 1 }));
  }

  /** The tray blushes, and all that fills it throbs. */
  private showFull(): void {
    tween(this.node.child('tray')!).to(0.15, { color: tone.berry.hi }).to(0.15, { color: white }).repeat(3).start();
    for (const { waitNode, waitScrewLogic } of this.waitMapInfo)
      for (const one of [waitNode, waitScrewLogic?.node])
        if (one) tween(one).to(0.15, { scale: 1.15 }).to(0.15, { scale: 1 }).repeat(3).start();
  }

  /** A box whose last screw is on its way is as good as gone: the next one may well empty the slots. */
  getIsGameFail(): boolean {
    // Lost when each slot is locked or holds a screw of another colour; one open empty slot, or
    // one waiting screw that fits, is enough to go on.
    return (
      this.need > 0 &&
      this.waitMapInfo.every(
        ({ isLock, waitScrewLogic: screw }) =>
          isLock || (screw && screw.getCurScrewColorType() !== this.currScrweColorType),
      )
    );
  }

  addWaitPos(): void {
    const slot = this.waitMapInfo.at(-1)!;
    // Sets three things to false at once: the loss is taken back, the slot unlocked and its first
    // child hidden.
    this.isGameOver = slot.isLock = slot.waitNode.children[0].active = false;
    this.isUnlock = true;
  }

  clickSendBox(): void {
    if (this.isGameOver) return;
    if (this.need) this.sendBox();
    else CommonTipSystem.showCommonTip('当前无法使用该功能!');
  }

  sendBox(): void {
    const fitting = this.screwItemArr.filter(
      (screw) => !screw.getIsMoved() && screw.getCurScrewColorType() === this.currScrweColorType,
    );
    // need is read once, before the loop raises curScrewInJam, so the number of screws taken does
    // not shrink on the way.
    for (const screw of fitting.reverse().slice(0, this.need)) {
      screw.letGo();
      assign(screw.node, this.boxPoint());
      screw.screwIntoJam(this.currScrewJamLogic, ++this.curScrewInJam, () => this.screwJamMoveOut());
    }
  }

  private boxPoint(): Point {
    const { y } = this.gameRoot.toLocal(this.currScrewJamLogic.node.worldPlace);
    return { x: placeInBox(this.curScrewInJam, this.curDesJamNum), y };
  }
  private flyToBox(screw: SJScrewItemLogic): void {
    // boxPoint must come before the increment: for the second of 3 screws it reads 1 and gives x
    // 0, and the box then gets the number 2.
    screw.scrweMoveToJam(this.boxPoint(), this.currScrewJamLogic, ++this.curScrewInJam, () => this.screwJamMoveOut());
  }
}
