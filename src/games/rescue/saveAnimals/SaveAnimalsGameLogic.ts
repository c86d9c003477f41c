/*
 * Runs one field of animals against a countdown. Until the game is over, each update moves the
 * animals, and the field is won once all of them are marked out. Three tools reach in from
 * outside: turning raises a flag for the next tap, undo works through a stack of recorded moves,
 * and the claw takes up to two standing animals. What the claw takes passes through the same win
 * check as the rest, so a tool can finish the field too.
 */
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { Figure, type Node, type Point, tween } from '../../../engine';
import { notYet } from '../../../kits/input/notYet';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { SAAnimalsLogic } from './SAAnimalsLogic';

interface MoveRecord {
  animalLogic: SAAnimalsLogic;
  /** Where it stood when it was tapped. */
  movePos: Point;
}

/** One field: all animals must be out before the bomb goes off. */
export class SaveAnimalsGameLogic extends TimedStage {
  animalList: SAAnimalsLogic[] = [];
  /** The next tap turns an animal round. */
  invertFlag = false;
  /** The claw is at work. */
  isArresting = false;
  private readonly moveRecordArr: MoveRecord[] = [];
  private blackNode!: Node;
  private tipNode!: Node;
  private baozhaNode?: Node;
  private jiazi!: Node;
  private jiaziPos!: Point;

  override onLoad(): void {
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
    this.animalList = this.node.child('animalsNode')!.all(SAAnimalsLogic);
    this.blackNode = this.node.child('black')!;
    this.tipNode = this.node.child('tip')!;
    this.baozhaNode = this.node.child('baozha');
    this.jiazi = this.node.child('jiazi')!;
    this.jiaziPos = { x: this.jiazi.x, y: this.jiazi.y };
    this.tipNode.active = false;
  }
  override onDisable(): void {
    this.animalList = [];
  }

  /** The claw, or an animal that slides back, holds the touch blocker. */
  get isBusy(): boolean {
    return this.isArresting || this.animalList.some((animal) => animal.isHitting);
  }

  override onUpdate(dt: number): void {
    if (this.isGameOver) return;
    for (const animal of this.animalList) animal.move();
    super.onUpdate(dt);
  }

  invertAnimal(flag: boolean): void {
    this.invertFlag = flag;
    this.blackNode.active = flag;
    this.tipNode.active = flag;
  }

  addRecord(record: MoveRecord): void {
    this.moveRecordArr.push(record);
  }
  startBack(): void {
    // Who ran into another one and stands where it stood has nothing to take back.
    let record: MoveRecord | undefined;
    // A record whose animal still stands on its recorded place is dropped and the next one tried.
    // On an empty stack pop gives undefined, which ends the loop and leads to the tip.
    do record = this.moveRecordArr.pop();
    while (record?.animalLogic.standsAt(record.movePos));
    if (record) record.animalLogic.comeBack(record.movePos);
    else CommonTipSystem.showCommonTip('没有可撤回的动物');
  }

  startArrest(): void {
    this.isArresting = true;
    BlockTouchUI.showUI(notYet);
    const free = this.animalList.filter((animal) => !animal.isMoveOver && !animal.isMoving);
    // Of five free animals two are taken from the shuffled list; two or fewer are all taken. With
    // none, arrest ends at once and lifts the blocker again.
    this.arrest(free.length > 2 ? UtilsSystem.shuffle(free).slice(0, 2) : free);
  }
  /**
   * Takes the first animal and calls itself with the rest when its own grip is done, so the claw
   * holds one at a time. The empty list sends it home and ends the busy state.
   */
  private arrest([animal, ...rest]: readonly SAAnimalsLogic[]): void {
    const { jiazi } = this;
    if (!animal) {
      tween(jiazi).to(0.2, this.jiaziPos).start();
      this.isArresting = false;
      BlockTouchUI.hide();
      return;
    }
    const figure = jiazi.first(Figure)!;
    // The animals hang in another layer, so their own x and y would not fit the claw, a direct
    // child of this node.
    const { x, y } = this.node.toLocal(animal.node.worldPlace);
    const take = () => {
      animal.node.active = false;
      // Must be set before the win check, or the last animal taken would not count.
      animal.isMoveOver = true;
      this.updateMoveOutNum();
      this.arrest(rest);
    };
    tween(jiazi)
      .to(0.15, { x, y: y + 120 })
      .call(() => figure.play('step_1'))
      .delay(0.1)
      .by(0.1, { y: 20 })
      .call(() => {
        figure.play('step_2');
        this.scheduleOnce(take, 0.1);
      })
      .start();
  }

  updateMoveOutNum(): void {
    if (!this.isGameOver && this.checkGameResult()) this.win();
  }
  checkGameResult(): boolean {
    return this.animalList.every((animal) => animal.isMoveOver);
  }

  /**
   * A running animal counts here as good as out, unlike in checkGameResult.
   */
  protected override mayStillWin(): boolean {
    return this.isArresting || this.animalList.every((animal) => animal.isMoveOver || animal.isMoving);
  }
  protected override onTimeUp(): void {
    SoundMgr.playSound('baozha');
    if (this.checkGameResult()) this.win();
    else if (this.baozhaNode) {
      // The explosion gets one second on screen before the revive is offered.
      this.baozhaNode.active = true;
      this.baozhaNode.get(Figure)!.play('animation');
      this.scheduleOnce(() => this.gameFail(), 1);
    } else this.gameFail();
  }
  private gameFail(): void {
    this.offerRevive();
  }
}
