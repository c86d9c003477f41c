/*
 * Decides a level under the ceiling from what the animals, the knife and the clock report. A
 * landed animal is sent running, or kept in `waiting` while the game is paused. The level is won
 * once all have arrived, and lost by a meeting, by a death, by a rope that the stroke has missed,
 * or by the clock while an attacker still hangs. These reports can overlap, so `onGameOver` lets
 * only the first decision through.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { GameLogicState, GamingData } from '../../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Node } from '../../../../engine';
import { CountDown } from '../../../../flow/rules/CountDown';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { RopeCutRescueGameLogic } from '../../../../kits/rescue/RopeCutRescueGameLogic';
import { CommonSpineAni } from '../../../../kits/screen/CommonSpineAni';
import { AnimalNodeLogic } from './AnimalNodeLogic';

/**
 * `isBeAttack` comes with an arrival; the other reports name just the node.
 */
type Report = Event<{ animalNode: Node; isBeAttack?: boolean }>;

/** One stroke cuts everybody down; won when all have run to the exit without a prey meeting an attacker. */
export class RopeCutRescueGameLogic1 extends RopeCutRescueGameLogic {
  beAttackAni: AnimalNodeLogic[] = [];
  attackAni: AnimalNodeLogic[] = [];
  countDown!: CountDown;
  endNode!: Node;
  /** Who has arrived. */
  private readonly attackAnimalArr = new Set<Node>();
  private readonly beAttckAnimalArr = new Set<Node>();
  /** Who has landed during a pause. */
  private readonly waiting: AnimalNodeLogic[] = [];

  override onLoad(): void {
    super.onLoad();
    this.countDown = this.node.first(CountDown)!;
    this.endNode = this.node.child('endPos')!;
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalDropGround, this.onAnimalDropGround);
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalBeAttack, this.onAnimalBeAttack);
    this.listenTo(App.inst, RopeCutRescueEvent.AnimalArriveEndPos, this.onAnimalArriveEndPos);
    this.listenTo(App.inst, RopeCutRescueEvent.KnifeMoveEnd, this.onKnifeMoveEnd);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    PlaySoundMgr.playMusic('bgm');
  }
  override onResumeGame(): void {
    super.onResumeGame();
    // `splice(0)` empties the list as it hands it over, so nobody is sent twice after a second
    // pause.
    if (GamingData.gameState === GameLogicState.Playing) for (const animal of this.waiting.splice(0)) this.send(animal);
  }
  override onUpdateFrameLoop(dt: number): void {
    // The clock runs once all prey have arrived. Without any prey 0 equals 0, and it runs from the
    // start.
    if (this.beAttckAnimalArr.size === this.beAttackAni.length) this.countDown.onUpdate(dt);
  }

  override onGameOver(outcome: boolean | Event): void {
    if (LevelOutcome.isDecided) return;
    // Called with a boolean from within this class and with an event by the app, so both forms are
    // unpacked here.
    const win = typeof outcome === 'boolean' ? outcome : (outcome.data as { result: boolean }).result;
    this.countDown.node.active = false;
    if (win) PlaySoundMgr.playSound('shengli');
    super.onGameOver(win);
  }

  private onAnimalDropGround({ data }: Report): void {
    const animal = data.animalNode.get(AnimalNodeLogic)!;
    if (GamingData.gameState === GameLogicState.Playing) this.send(animal);
    else if (GamingData.gameState === GameLogicState.Pause) this.waiting.push(animal);
  }
  /** An attacker goes to wait under a prey that still hangs ahead of it. */
  private send(animal: AnimalNodeLogic): void {
    // Takes the first match in the list's order, not the nearest. An attacker at -200 stops under
    // a prey that still hangs at 100; with none ahead it runs to the exit.
    const prey = animal.isBeAttack
      ? undefined
      : this.beAttackAni.find(({ isDrop, node }) => !isDrop && node.x >= animal.node.x);
    // The exit flag is false when there is a prey to wait for, so stopping under it doesn't count
    // as an arrival.
    animal.startRun((prey?.node ?? this.endNode).x, !prey);
  }

  private onAnimalBeAttack({ data: { animalNode } }: Report): void {
    const { x, y } = this.node.toLocal(animalNode.worldPlace);
    animalNode.get(AnimalNodeLogic)!.play('shengli');
    CommonSpineAni.showAttackEffect(this.node, { x: x + 30, y: y - animalNode.height / 2 }, 0.8, this);
    PlaySoundMgr.playSound('战斗');
    this.onGameOver(false);
  }
  private onAnimalArriveEndPos({ data: { animalNode, isBeAttack } }: Report): void {
    // Sets of nodes, so that an animal counts once however often it reports.
    (isBeAttack ? this.beAttckAnimalArr : this.attackAnimalArr).add(animalNode);
    const arrived = this.beAttckAnimalArr.size + this.attackAnimalArr.size;
    // Attackers count too: with one prey and one attacker, the win comes with the second arrival.
    if (arrived >= this.beAttackAni.length + this.attackAni.length) this.onGameOver(true);
  }
  private onKnifeMoveEnd(): void {
    // `CeilNodeLogic` lets 0.2 pass before a touched rope gives way and `isDrop` is set. Checking
    // at once would take an animal on the last touched rope for one that was missed.
    this.scheduleOnce(() => {
      const left = [...this.attackAni, ...this.beAttackAni].filter(({ isDrop }) => !isDrop);
      for (const animal of left) animal.play('shibai');
      if (left.length) this.onGameOver(false);
    }, 0.2);
  }
  private onCountDownTimeFinish(): void {
    // If all attackers are down, the end of the clock decides nothing, and the runs go on.
    if (this.attackAni.some(({ isDrop }) => !isDrop)) this.onGameOver(false);
  }
}
