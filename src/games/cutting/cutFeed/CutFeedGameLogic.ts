/*
 * Runs a stage in which ground is cut away and falls into a box as food. News arrives as events: a
 * new outline rebuilds the walls and looks for walkers left outside, lost area becomes falling
 * bits, and a bit that reaches the box raises the percentage. A cut-off walker ends the game at
 * once, while a full box starts a chain of timed steps, eating, then changing, then the win. Both
 * endings go through closeInput, whose flag keeps a second one from starting.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import {
  assign,
  ease,
  Figure,
  type FigureData,
  instantiate,
  type Label,
  type Node,
  type Point,
  type Prefab,
  stage,
  tween,
} from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { BodyCircle, BodyPolygon, physics, RigidBody } from '../../../engine/physics';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { CutFeedBorderLogic } from './CutFeedBorderLogic';
import { type BorderNews, CutFeedEvent, type DropNews, groups, type LineInfo, type SpawnNews } from './CutFeedDef';
import { CutFeedUISplitTextureLogic } from './CutFeedUISplitTextureLogic';
import { DropItem } from './DropItem';
import { MoveItem } from './MoveItem';
import { placeInBox } from './things';

/**
 * Stopping takes the whole resource path, while PlaySoundMgr is given the bare name.
 */
const stopLoop = (name: string) => SoundMgr.stopSoundByRes(`cutFeed/res/sound/${name}`);

/** What is cut away falls into a box as food. A full box wins, a walker that is cut off loses. */
export class CutFeedGameLogic extends GameLogicBase {
  /**
   * Set in onLoad; code that reaches the splitter through it must run later.
   */
  static inst: CutFeedGameLogic;

  movesNode!: Node;
  borderPrefab!: Prefab;
  borderParent!: Node;
  /** Its parent is the whole display. */
  proLabel!: Label;
  dropsNode!: Node;
  /** Holds the character and then the explosion. */
  roleNode!: Node;
  /** What the character turns into. */
  grandFigure?: FigureData;
  dropPrefab!: Prefab;
  /** Bits that fill the box. */
  dropTotalNum = 30;
  /** With 10, a bit for each hundredth of the ground. */
  dropRatio = 10;
  /**
   * An upper limit: the meal also ends when the box runs empty.
   */
  eatNum = 20;
  /** Of a bit that is eaten. */
  moveSpeed = 300;
  /** The voices of the character: waiting, full, and as the winner. */
  daijiName = '';
  chibaoName = '';
  shengliName = '';
  isHasRole = true;

  splitter!: CutFeedUISplitTextureLogic;
  /**
   * Area of the uncut ground, by which each loss is divided; lastAera is what was left after the
   * latest cut.
   */
  tatolArea = 0;
  lastAera = 0;
  currLineInfoArr: LineInfo[] = [];
  /**
   * Bits in the box by order of arrival. The index decides a bit's place, and the meal takes from
   * the end.
   */
  currDropNode: Node[] = [];
  roleSpine?: Figure;
  baozhaSpine?: Figure;
  isGameOver = false;
  daijiSoundName = '';

  protected get box(): Node {
    return this.node.child('box')!;
  }
  private get container(): Node {
    return this.box.child('container')!;
  }

  override onLoad(): void {
    CutFeedGameLogic.inst = this;
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
    // The listeners stand before the splitter is set up, so news sent during init would be heard
    // too.
    this.listenTo(App.inst, CutFeedEvent.updateBorder, this.updateBorder);
    this.listenTo(App.inst, CutFeedEvent.updateSpawn, this.spawnDropNode);
    this.listenTo(App.inst, CutFeedEvent.dropItem, this.updatePro);
    physics.enabled = true;
    // Walkers are slow, and must bounce all the same.
    physics.bounceFrom = 3;
    for (const other of [groups.falling, groups.chute]) stage.groups.apart(groups.ground, other);
    stage.groups.apart(groups.falling, groups.falling);
    this.splitter = this.node.first(CutFeedUISplitTextureLogic)!;
    this.splitter.cutFeedGamelogic = this;
    this.splitter.init();
    // Read after init. Both start equal, so the first cut is measured against the whole ground.
    this.tatolArea = this.lastAera = this.splitter.getOrignalArea();
    if (!this.isHasRole) return;
    // Relies on the order of the children: the character first, the explosion second.
    [this.roleSpine, this.baozhaSpine] = this.roleNode.children.map((child) => child.get(Figure));
    this.roleSpine?.play('daiji', true);
    // Stays empty without a voice, and then nothing is played here or stopped later.
    this.daijiSoundName = this.daijiName && `daiji_${this.daijiName}`;
    if (this.daijiSoundName) PlaySoundMgr.playSound(this.daijiSoundName, true);
  }
  override onDisable(): void {
    super.onDisable();
    this.stopLoops();
  }

  getMoveInPolygon(polygon: readonly Point[]): number {
    return this.movesNode.children.filter((walker) => pointInPolygon(walker, polygon)).length;
  }

  updateBorder({ data: { polygon } }: Event<BorderNews>): void {
    // The remainder closes the outline: with four corners the last edge runs from corner 3 back to
    // corner 0.
    this.currLineInfoArr = polygon.map((startPos, i) => ({ startPos, endPos: polygon[(i + 1) % polygon.length] }));
    this.borderParent.destroyChildren();
    for (const [i, { startPos, endPos }] of this.currLineInfoArr.entries()) {
      const border = assign(instantiate(this.borderPrefab), { name: `line${i}` });
      this.borderParent.add(border);
      border.get(CutFeedBorderLogic)!.initBorderNode(startPos, endPos);
    }
    this.checkMoveInPolygon(polygon);
  }
  checkMoveInPolygon(polygon: readonly Point[]): void {
    for (const walker of this.movesNode.children) {
      // A walker without MoveItem has been dealt with before, so a later border does not send it
      // off again.
      if (!walker.get(MoveItem) || pointInPolygon(walker, polygon)) continue;
      // Without its body, physics no longer moves the walker and the tween alone carries it to the
      // box.
      for (const part of [walker.get(MoveItem), walker.get(BodyPolygon), walker.get(RigidBody)])
        walker.removeComponent(part!);
      tween(walker).to(1.5, this.movesNode.toLocal(this.box.worldPlace)).start();
      // One cut may part several walkers: all of them fly off, but the first has set the flag and
      // the loss is reported once.
      if (this.isGameOver) continue;
      this.closeInput();
      this.onLoss();
      this.gameOver(false, 0.5);
    }
  }
  /**
   * Empty here, for subclasses to add something just before a loss is reported.
   */
  protected onLoss(): void {}

  spawnDropNode({ data: { lineCenter, subArea } }: Event<SpawnNews>): void {
    // Rounded to hundredths. From 200000 down to 150000 the share is 0.25, which gives floor(10 *
    // 0.25 * 10) = 25 bits; a sliver below half a hundredth gives none.
    const share = Number(((this.lastAera - subArea) / this.tatolArea).toFixed(2));
    this.lastAera = subArea;
    // A stroke may still have been under way when the box got full.
    if (!this.dropsNode.valid) return;
    for (let left = Math.floor(10 * share * this.dropRatio); left > 0; left--) {
      const bit = assign(instantiate(this.dropPrefab), this.dropsNode.toLocal(lineCenter));
      this.dropsNode.add(bit);
      bit.get(DropItem)!.drop();
    }
  }

  updatePro({ data: { otherColliderNode: bit } }: Event<DropNews>): void {
    // A bit that reports its arrival again must not count twice.
    if (this.currDropNode.includes(bit)) return;
    this.currDropNode.push(bit);
    // The new parent comes first, because the tween below aims at a place in the container's
    // coordinates.
    bit.moveTo(this.container, 'local');
    // A heap of seventy bodies would cost more than all the rest of the level.
    for (const part of [bit.get(BodyCircle), bit.get(RigidBody)]) bit.removeComponent(part!);
    const { x, y } = placeInBox(this.currDropNode.length - 1, this.dropTotalNum);
    tween(bit).to(0.2, { x, y }).by(0.08, { y: 12 }, ease.quadOut).by(0.08, { y: -12 }, ease.quadIn).start();
    const percent = Math.floor((this.currDropNode.length / this.dropTotalNum) * 100);
    // Drops the win if the game is already over, be it by a loss or by an earlier full box. Below
    // 100 the label still goes on counting.
    if (percent >= 100 && this.isGameOver) return;
    this.proLabel.text = String(Math.min(100, percent));
    if (percent < 100) return;
    this.closeInput();
    // Takes away the food still in the air; spawnDropNode checks for this. The half second after
    // it lets the last bit finish its 0.36 s of flight and bounce.
    this.dropsNode.destroy();
    this.scheduleOnce(() => this.playAnim(), 0.5);
  }

  private closeInput(): void {
    this.isGameOver = true;
    this.node.child('inputNode')!.active = true;
    this.splitter.enabled = false;
  }

  // ── The show of a win ──

  playAnim(): void {
    this.clearTable();
    const leave = (name: string, way: Partial<Point>) => tween(this.node.child(name)!).by(1, way).start();
    leave('IncisionLogic', { y: 1000 });
    leave('left', { x: -1000 });
    leave('right', { x: 1000 });
    this.scheduleOnce(() => {
      PlaySoundMgr.playSound('eat', true);
      this.roleSpine?.play('chifan', true);
    }, 0.2);
    this.nodeMove(this.eatNum);
  }
  protected clearTable(): void {
    for (const hidden of [this.proLabel.node.parent!, this.movesNode, this.borderParent]) hidden.active = false;
  }

  /** The character eats so many bits more, the last ones first. */
  nodeMove(left: number): void {
    // At zero the pop is skipped, so what lies beyond the limit stays in the box. Each bit starts
    // after the one before it is gone.
    const bit = left > 0 && this.currDropNode.pop();
    if (!bit) {
      this.stopLoops();
      this.scheduleOnce(() => this.transform(), 0.3);
      return;
    }
    const mouth = this.container.toLocal(this.roleNode.worldPlace);
    // Up by 100 first, then to the mouth at the same speed, so the distance is taken from the
    // raised place. From (0, 0) to a mouth at (300, 500) that is 500 / 300, about 1.67 s.
    tween(bit)
      .by(100 / this.moveSpeed, { y: 100 })
      .to(Math.hypot(mouth.x - bit.x, mouth.y - bit.y - 100) / this.moveSpeed, { ...mouth, opacity: 0 })
      .call(() => {
        bit.destroy();
        this.nodeMove(left - 1);
      })
      .start();
  }

  /**
   * The explosion comes 2 s in, and the figure changes 0.2 s after it, while that is playing. The
   * new data must be set before te_daiji is played. The win is reported at about 3.2 s.
   */
  private transform(): void {
    const { roleSpine, baozhaSpine } = this;
    roleSpine?.play('chibao', true);
    if (this.chibaoName) PlaySoundMgr.playSound(`chibao_${this.chibaoName}`);
    tween(this.box).to(0.5, { opacity: 0 }).start();
    tween(this.roleNode)
      .delay(1)
      .to(0.5, { x: 0 })
      .delay(0.5)
      .call(() => {
        if (baozhaSpine) baozhaSpine.node.active = true;
        baozhaSpine?.play('baozha_1');
        PlaySoundMgr.playSound('bianshen');
      })
      .delay(0.2)
      .call(() => {
        if (roleSpine && this.grandFigure) roleSpine.data = this.grandFigure;
        roleSpine?.play('te_daiji', true);
        tween(this.roleNode).by(0.3, { y: 150, scale: 1.2 }).start();
        if (this.shengliName) PlaySoundMgr.playSound(`shengli_${this.shengliName}`);
      })
      .delay(1)
      .call(() => this.gameOver(true, 1))
      .start();
  }

  /**
   * Called when the meal ends and again on disable, so leaving in the middle of the show silences
   * the loops too.
   */
  private stopLoops(): void {
    if (this.daijiSoundName) stopLoop(this.daijiSoundName);
    stopLoop('eat');
  }
}
