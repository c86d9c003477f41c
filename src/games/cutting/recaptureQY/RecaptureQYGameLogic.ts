import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Point, tween } from '../../../engine';
import {
  distance,
  distanceToRect,
  entryInto,
  pointInPolygon,
  segmentMeetsPolygon,
  segmentMeetsRect,
} from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { refuseAt } from '../../../kits/screen/refusal';
import { type PlayerAction, RecaptureQYConstant } from './RecaptureQYDef';
import { RecaptureQYGameObject } from './RecaptureQYGameObject';
import { RecaptureQYPlayerBase } from './RecaptureQYPlayerBase';
import { RecaptureQYPlayerRoot } from './RecaptureQYPlayerRoot';
import { RecaptureQYUISplitTexture } from './RecaptureQYUISplitTexture';
import { RecaptureQYUtils } from './RecaptureQYUtils';

/** What is shorter was a tap, not a try to cut. */
const shortStroke = 60;

/** Whoever wants to take hold of somebody comes down no farther beside him, if the stroke misses him or meets him. */
const [near, grasp] = [60, 120];

/** Targets are freed by cutting the ground between them and their captors, or by getting the captors off it. */
export class RecaptureQYGameLogic extends GameLogicBase {
  static inst: RecaptureQYGameLogic;

  /** How far and in how many seconds everything goes down. */
  sinkY = 50;
  sinkTime = 0.5;
  /** A target that has lost the ground jumps up, then falls. */
  beAttackerUpY = 50;
  beAttackerUpTime = 0.1;
  beAttackerDownY = 500;
  beAttackerDownTime = 0.5;
  /** There are no captors: everybody wants a piece of their own. */
  useSamePlayer = false;

  uiSplitTextures: RecaptureQYUISplitTexture[] = [];
  playerRoot!: RecaptureQYPlayerRoot;
  /** A target has left the ground: from then on nothing counts, though the outcome follows its fall. */
  isLost = false;

  static get sinkY(): number {
    return RecaptureQYGameLogic.inst.sinkY;
  }
  static get sinkTime(): number {
    return RecaptureQYGameLogic.inst.sinkTime;
  }

  /** Whether the stretch runs right through some piece, and touches nobody. */
  static checkCanCut([a, b]: readonly Point[]): boolean {
    const { uiSplitTextures, gameObjects } = RecaptureQYGameLogic.inst;
    const isCrossed = (outline: readonly Point[]) =>
      !pointInPolygon(a, outline) && !pointInPolygon(b, outline) && segmentMeetsPolygon(a, b, outline);
    return (
      uiSplitTextures.some(({ allWorldPolygon }) => allWorldPolygon.some(isCrossed)) &&
      !gameObjects.some(({ worldRect }) => segmentMeetsRect(a, b, worldRect))
    );
  }

  /** Judges one who was dropped, or, after the ground was dragged, everybody. */
  static checkDragActionPlayersInPolygons(player?: RecaptureQYPlayerBase): void {
    const { inst } = RecaptureQYGameLogic;
    if (LevelOutcome.isDecided || inst.isLost) return;
    if (!player) {
      inst.judgeAll();
      return;
    }
    const { players } = inst.playerRoot;
    if (!players.includes(player) || inst.isOnGround(player)) return;
    if (player.isAttacker) inst.playerRoot.playerSinkByIndex(players.indexOf(player), true);
    else inst.checkGameOver([player]);
  }

  static checkSpecialActionPlayersInPolygons(action: PlayerAction): void {
    const { inst } = RecaptureQYGameLogic;
    for (const player of [...inst.playerRoot.players].reverse()) if (inst.isOnGround(player)) action(player);
  }

  /** Those who are sinking too. */
  get gameObjects(): RecaptureQYGameObject[] {
    return this.playerRoot.node.all(RecaptureQYGameObject);
  }

  override onLoad(): void {
    super.onLoad();
    RecaptureQYGameLogic.inst = this;
    RecaptureQYUtils.init();
    this.uiSplitTextures = this.node.all(RecaptureQYUISplitTexture);
    this.playerRoot = this.node.first(RecaptureQYPlayerRoot)!;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    for (const picture of this.uiSplitTextures) picture.init();
    const pieces = this.uiSplitTextures.flatMap((picture) =>
      picture.textures.map((piece) => ({ gid: piece.gid, outline: picture.getTexWorldPolygon(piece) })),
    );
    for (const player of this.playerRoot.players)
      player.gid = pieces.find(({ outline }) => pointInPolygon(player.worldPos, outline))?.gid;
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic(RecaptureQYConstant.Sound.bgm);
  }
  override onDisable(): void {
    super.onDisable();
    DataUtil.resetGID();
    RecaptureQYUtils.clear();
  }
  override onUpdateFrameLoop(): void {}

  /** After a cut it hears whether that was the last one; else it is told the outcome. */
  onGameOver({ data }: Event<boolean | { result: boolean; delay: number }>): void {
    if (LevelOutcome.isDecided || this.isLost) return;
    if (typeof data === 'object') {
      this.gameOver(data.result, data.delay);
      return;
    }
    const { playerRoot, useSamePlayer } = this;
    const isTaken = useSamePlayer ? playerRoot.playerHaveOther : playerRoot.beAttackerAroundHaveOther;
    if (!isTaken) {
      const delay = useSamePlayer ? 2 : 3;
      this.gameOver(true, delay);
      this.scheduleOnce(() => playerRoot.playGameOverPlayerAnimation(true), delay - 1);
    } else if (data) {
      this.gameOver(false, 2);
      if (useSamePlayer) playerRoot.playAttackEachOther();
      else playerRoot.playAttackerAttackBeAttackerAni();
    }
  }

  /**
   * Those whom a refused line has touched say so, and a cross shows where it met the first; an end that lies on the ground
   * is marked. `isStroke` tells a finger that has come back to its beginning from a tap.
   */
  complain([a, b]: readonly Point[], isStroke: boolean): void {
    if (this.isLost) return;
    const touched = this.gameObjects.filter(({ worldRect }) => segmentMeetsRect(a, b, worldRect));
    const onGround = [b, a].find((end) => this.isGround(end));
    // Whoever is rubbed or dragged is meant by a finger that comes down a little beside him, unless it cuts.
    const isMeant = (one: RecaptureQYGameObject) => {
      if (!(one instanceof RecaptureQYPlayerBase) || !one.node.child('grip')) return false;
      return touched.includes(one)
        ? distanceToRect(a, one.worldRect) < grasp
        : isStroke && this.isGround(a) && distanceToRect(a, one.worldRect) < near;
    };
    const meant = onGround && this.gameObjects.find(isMeant);
    const isHalf = onGround && distance(a, b) > shortStroke;
    if (meant || touched.length || isHalf) PlaySoundMgr.playSound('cuowu');
    if (meant) refuseAt(this.node, meant.node.worldPlace, '手指先按在他身上');
    else if (touched.length) {
      const entries = touched.map(({ worldRect }) => entryInto(worldRect, a, b));
      const [first] = entries.sort((one, other) => distance(a, one) - distance(a, other));
      refuseAt(this.node, first, '不能划到他们身上');
    } else if (isHalf) refuseAt(this.node, onGround, '两头都要划到水里');
    for (const { node } of touched) {
      const look = node.child('body') ?? node.child('picture');
      if (!look) continue;
      const shake = tween(look);
      for (const x of [10, -10, 8, -8, 5, 0]) shake.to(0.047, { x });
      shake.start();
    }
  }

  /** Takes those who have lost the ground. */
  checkGameOver(lost: readonly RecaptureQYPlayerBase[]): void {
    console.warn('查看多少人？？？', lost);
    const { playerRoot } = this;
    const fallen = lost.find(({ isAttacker }) => !isAttacker);
    this.isLost ||= !!fallen;
    const sink = (players: readonly RecaptureQYPlayerBase[]) => {
      for (const player of players) playerRoot.playerSinkByObject(player);
    };
    if (lost.length === playerRoot.getPlayerNum()) {
      console.log('所有角色都不在地图');
      sink(lost.filter((player) => player !== fallen));
      if (fallen) this.scheduleOnce(() => this.fall(fallen), 1);
    } else if (fallen) {
      console.log('秋雅不在');
      this.fall(fallen);
    } else {
      console.log('海盗不在地图，秋雅在');
      sink(lost);
      if (playerRoot.getPlayerNum() !== 1) return;
      this.gameOver(true, 2);
      playerRoot.playGameOverPlayerAnimation(true);
    }
  }

  isGround(place: Point): boolean {
    return this.uiSplitTextures.some(({ allWorldPolygon }) =>
      allWorldPolygon.some((outline) => pointInPolygon(place, outline)),
    );
  }

  private fall(player: RecaptureQYPlayerBase): void {
    player.dive(this.beAttackerUpTime + 0.8 * this.beAttackerDownTime, 0.1);
    tween(player.node)
      .by(this.beAttackerUpTime, { y: this.beAttackerUpY }, ease.sineOut)
      .by(this.beAttackerDownTime, { y: -this.beAttackerDownY }, ease.sineIn)
      .call(() => this.gameOver(false, 1))
      .start();
  }

  private judgeAll(): void {
    const lost: RecaptureQYPlayerBase[] = [];
    for (const child of this.playerRoot.node.children) {
      const one = child.get(RecaptureQYGameObject);
      if (!one || this.isOnGround(one)) continue;
      if (one instanceof RecaptureQYPlayerBase) lost.push(one);
      else RecaptureQYUtils.rqySinkTweenAni(child, this.sinkY, this.sinkTime);
    }
    this.checkGameOver(lost);
  }

  private isOnGround({ worldPos }: RecaptureQYGameObject): boolean {
    return this.isGround(worldPos);
  }
}
