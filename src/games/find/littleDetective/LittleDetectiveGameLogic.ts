import { AdaptSystem } from '../../../core/services/AdaptSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, type Node, type Point, type TouchEvent } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isDrag, isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { keepInReach } from '../../../kits/screen/playArea';
import { wordsRise } from '../../../kits/screen/refusal';
import { SceneEffects } from './SceneEffects';

type Handlers = Partial<Record<'start' | 'move' | 'end', (event: TouchEvent) => void>>;

const codeLength = 4;
export const cardSeconds = 2;
/** Touches are a double tap when they are less than 300 ms apart. */
export const doubleTapTime = 299;
export const swipeLength = 20;

/** What all scenes have: the code pad, the clue cards, and the means to build gestures. */
export class LittleDetectiveGameLogic extends GameLogicBase {
  static inst: LittleDetectiveGameLogic;

  tipNode!: Node;
  passWordString = '';
  passWordLabel!: Label;
  stirngNum = 0;
  /** The clue card that came last. */
  private card?: Node;
  private readonly finger = new FirstFinger();
  private readonly touched = new Set<Node>();

  override onLoad(): void {
    super.onLoad();
    LittleDetectiveGameLogic.inst = this;
    this.tipNode = this.part('tipNode');
    this.tipNode.children[0].scale *= AdaptSystem.defaultScale;
    this.passWordLabel = this.part('labelBox/numLabel').get(Label)!;
    PlaySoundMgr.playMusic('bgm');
  }
  override onDisable(): void {
    for (const node of this.touched) this.unlisten(node);
    super.onDisable();
  }

  clickNum(_event: unknown, digit: string): void {
    this.click();
    if (this.stirngNum >= codeLength) return;
    this.stirngNum++;
    this.passWordString += digit;
    this.passWordLabel.text = this.passWordString;
    if (this.stirngNum < codeLength) return;
    const isRight = this.passWordString === this.getAnswer();
    this.effects.showCode(isRight);
    if (isRight) this.onRightCode();
    else this.onWrongCode();
  }
  /** Nothing where the pad is a decoy. */
  getAnswer(): string | undefined {
    return undefined;
  }
  onGameOver(win: boolean): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }

  /** A card takes the place of the one before, and has its own time. */
  showTip(step: number): void {
    const card = this.tipNode.child(`step${step}`);
    if (!card) return;
    this.hideCard();
    this.card = card;
    card.active = true;
    this.tipNode.active = true;
    this.effects.raise(card);
    this.scheduleOnce(this.hideCard, cardSeconds);
  }
  private readonly hideCard = () => {
    if (this.card) this.card.active = false;
    this.tipNode.active = false;
  };

  protected onRightCode(): void {
    this.onGameOver(true);
  }
  protected onWrongCode(): void {
    this.onGameOver(false);
  }

  protected get effects(): SceneEffects {
    return this.node.get(SceneEffects)!;
  }
  protected part(path: string): Node {
    return this.node.find(path)!;
  }
  protected show(...names: string[]): void {
    for (const name of names) this.part(name).active = true;
  }
  protected hide(...names: string[]): void {
    for (const name of names) this.part(name).active = false;
  }
  protected click(): void {
    PlaySoundMgr.playSound('click');
  }
  protected writeCards(...texts: string[]): void {
    for (const [i, text] of texts.entries()) this.writeCard(i + 1, text);
  }
  protected writeCard(step: number, text: string): void {
    this.part(`tipNode/step${step}`).children[0].get(Label)!.text = text;
  }

  /** One finger at a time; a touch that slips off the node ends where it is. */
  protected listen(node: Node, handlers: Handlers): void {
    this.unlisten(node);
    this.touched.add(node);
    let from = this.placeOf(node);
    const hear = (event: TouchEvent) => {
      if (!this.finger.leads(event) || !node.active) return;
      handlers[event.type === 'cancel' ? 'end' : event.type]?.call(this, event);
      if (event.type === 'start') from = this.placeOf(node);
      else if (event.type !== 'move' && (node.x !== from.x || node.y !== from.y)) keepInReach(node);
    };
    for (const type of ['start', 'move', 'end', 'cancel'] as const) node.on(type, hear, this);
  }
  /** For what wants a tap. Whoever lets go on it has tapped it, and a finger that rests there is in nobody's way. */
  protected answerDrag(thing: Node, answer: () => void): void {
    this.listenTo(thing, 'cancel', (event) => isDrag(event) && !thing.holds(event.location) && answer());
  }
  /**
   * For what wants to be dragged, unless there is a card to read. The word stands over the thing or, where that would hide
   * a `sign`, below it.
   */
  protected answerTap(thing: Node, event: TouchEvent, sign?: Node): void {
    if (!isMereTap(event, tremor) || this.tipNode.active) return;
    const box = thing.worldBox();
    const isInWay = sign && rectsMeet(sign.worldBox(), { ...box, y: box.y + box.height, height: wordsRise });
    sayWish(thing, '拖一拖', isInWay ? thing : undefined);
  }
  protected unlisten(node: Node): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) node.off(type, undefined, this);
  }
  protected follow(node: Node, { location }: TouchEvent): void {
    node.worldPlace = location;
  }
  protected isOver(name: string, { location }: TouchEvent): boolean {
    return this.part(name).holds(location);
  }
  protected placeOf({ x, y }: Node): Point {
    return { x, y };
  }
}
