/*
 * Scrolls nails and bombs under a hammer and counts the nails struck. A touch only starts the
 * blow; the hammer's events halt and resume the strips, and the items report hits, which lead
 * through count to the speed, the counter and the win. A new segment is joined on when the last
 * one reaches the origin.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, instantiate, type Label, type Node, node, type Prefab, stage } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { ResponseCEventDef2 } from './ResponseCEventDef';
import { ResponseCHitSpine } from './ResponseCHitSpine';

const numbersIn = (text: string) => text.split(',').map(Number);

/** Nails and bombs pass under a hammer, which strikes at every tap. */
export class ResponseChallengeGameLogic2 extends GameLogicBase {
  static inst: ResponseChallengeGameLogic2;
  /** "3,2": nails and bombs in each segment. */
  obstacleRatio = '';
  /** The space after each item. */
  deltaX = 100;
  /**
   * Nails needed to win.
   */
  hitNum = 5;
  /** "4,6": six units a step from the fourth nail on. */
  speedArr: readonly string[] = [];
  desPrefab!: Prefab;
  obstaclePrefab!: Prefab;
  groundPrefab!: Prefab;
  counter?: Label;

  hitSpine!: ResponseCHitSpine;
  /**
   * Units per frame step, not per second: 5 over 60 steps moves the strips by 300.
   */
  currSpeed = 5;
  private isGameGoOn = true;
  private currHitNum = 0;
  private speedArrInfo = new Map<number, number>();
  private gameNode!: Node;
  private groundNode!: Node;
  private currGround?: Node;

  override onLoad(): void {
    super.onLoad();
    ResponseChallengeGameLogic2.inst = this;
    // "4,6" becomes the entry 4 to 6, looked up by the number of nails hit.
    this.speedArrInfo = new Map(this.speedArr.map(numbersIn).map(([count, speed]) => [count, speed]));
    this.hitSpine = this.node.first(ResponseCHitSpine)!;
    this.gameNode = this.node.child('gameNode')!;
    this.groundNode = this.node.child('groundNode')!;
    this.node.child('touchNode')!.on('start', () => this.hitSpine.playGongji(), this);
    this.addGround();
    this.count(0);
    console.log('初始速度', this.currSpeed);
    this.listenTo(App.inst, ResponseCEventDef2.HitStart, this.onHitStart);
    this.listenTo(App.inst, ResponseCEventDef2.HitEnd, this.onHitEnd);
    this.listenTo(App.inst, ResponseCEventDef2.HitRight, this.onHitRight);
    this.listenTo(App.inst, ResponseCEventDef2.HitWrong, this.onHitWrong);
  }

  override onUpdateFrameLoop(): void {
    if (!this.isGameGoOn) return;
    this.gameNode.x -= this.currSpeed;
    this.groundNode.x -= this.currSpeed;
    // With the last ground at 800 and the strip at -805 the sum is -5, so the next segment is due.
    if (this.groundNode.x + this.currGround!.x < 0) this.addGround();
  }

  private addGround(): void {
    const [nails, bombs] = numbersIn(this.obstacleRatio);
    const bombPlaces = this.getNumArr(nails + bombs, bombs);
    console.log('............arr', bombPlaces);
    const segment = node('segment', { x: this.currGround ? this.currGround.x + this.currGround.width : 0 });
    let width = 0;
    for (let place = 0; place < nails + bombs; place++) {
      const item = instantiate(bombPlaces.includes(place) ? this.obstaclePrefab : this.desPrefab);
      // The x of an item is its middle: with items 50 wide and a space of 100, the first two stand
      // at 25 and 175.
      item.x = width + item.width / 2;
      width += item.width + this.deltaX;
      segment.add(item);
    }
    this.gameNode.add(segment);
    // The ground is made as wide as the row of items, so both strips go on from the same x.
    this.currGround = assign(instantiate(this.groundPrefab), { x: segment.x, width });
    this.groundNode.add(this.currGround);
    // There is no time limit, so what has long left the screen has to go.
    for (const strip of [this.gameNode, this.groundNode]) if (strip.children.length > 3) strip.children[0].destroy();
  }

  private getNumArr(places: number, count: number): number[] {
    const pool = Array.from({ length: places }, (_, place) => place);
    // Each draw takes its place out of the pool, so no place comes twice; count must not exceed
    // places.
    return Array.from({ length: count }, () => pool.splice(Math.floor(stage.random() * pool.length), 1)[0]);
  }

  private count(nails: number): void {
    this.currHitNum = nails;
    // A count without an entry keeps the speed.
    this.currSpeed = this.speedArrInfo.get(nails) ?? this.currSpeed;
    if (this.counter) this.counter.text = `${Math.min(nails, this.hitNum)}/${this.hitNum}`;
  }

  private onHitStart(): void {
    PlaySoundMgr.playSound('碰撞');
    this.isGameGoOn = false;
  }
  private onHitEnd(): void {
    this.isGameGoOn = true;
  }
  private onHitRight(): void {
    this.count(this.currHitNum + 1);
    console.log('...........砸到的钉子数', this.currHitNum);
    if (this.currHitNum < this.hitNum) return;
    this.isGameGoOn = false;
    this.gameOver(true, this.winDelay);
    // The blow is still playing when the last nail is struck, so the win animation waits for the
    // same delay that gameOver is given.
    this.scheduleOnce(() => this.hitSpine.playWinAnim(), this.winDelay);
  }
  private onHitWrong(): void {
    this.isGameGoOn = false;
    this.hitSpine.playFailAnim();
    this.gameOver(false, this.loseDelay);
  }
}
