/*
 * Runs the turns of the cat and mouse duel over one table of who holds which place. A chosen cat
 * lights the places open to it, and a tap on one asks the player's hand to carry it there. When
 * the cat has landed, the mouse answers through the same send method, and its landing either gives
 * the turn back or starts its escape. The hands and pieces are driven by events, so each stage
 * waits for the one before to announce its end.
 */
import { App } from '../../../../core/app/App';
import type { Event as Announced } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Node, type TouchEvent, tween } from '../../../../engine';
import { sayTapSends } from '../../../../kits/screen/nudge';
import { beckon, refuseAt } from '../../../../kits/screen/refusal';
import { announce } from '../../common/turns/announce';
import { DuelLogic } from '../../common/turns/DuelLogic';
import { hideLastStep, showLastStep } from '../../common/turns/lastStep';
import { TurnSeats } from '../../common/turns/TurnSeats';
import { TwoPersonGameEvent as Event, type HandRequest } from '../TwoPersonGameEvent';
import { type EndPosData, exitFrom, mouseAnswer } from './chase';
import { CatNodeLogic, MouseNodeLogic } from './pieces';

/**
 * What a place can hold in posArr.
 */
const holds = { nobody: 0, mouse: 1, cat: 2 } as const;
/**
 * Depths from back to front: a resting hand lies over the pieces, and a carried piece lies over
 * the hand. Cats take every second depth, so three of them (10, 12, 14) stay below the mouse.
 */
const order = { firstCat: 10, mouse: 16, restingHand: 18, hand: 19, carried: 20 } as const;

/** Cats against a mouse on places that ways join: one cat moves, then the mouse, until it is cornered or out. */
export class TwoPersonGameGameLogic extends DuelLogic {
  catNodeArr: readonly Node[] = [];
  mouseNode!: Node;
  /** Its children are the places. */
  posNode!: Node;
  endInfo: readonly EndPosData[] = [];
  /** The names of the computer's side and the player's. */
  DName = '';
  WName = '';
  /** All cats beckon until one is chosen. */
  isTeacher = false;
  /** The mouse is on its way out. */
  private isLost = false;

  /**
   * Indexed by place number, with a value from holds. It has to agree with the currPos of each
   * piece, which is why send changes both together.
   */
  posArr: number[] = [];
  currSelectCat?: Node;
  private clickInput!: Node;
  private playerHand!: Node;
  private AiHand!: Node;
  private seats!: TurnSeats;
  /**
   * A place outside the table reads as undefined and so counts as taken, as does every place
   * before initPosArr has run.
   */
  private readonly isFree = (place: number) => this.posArr[place] === holds.nobody;

  private get mouse(): MouseNodeLogic {
    return this.mouseNode.get(MouseNodeLogic)!;
  }

  override onLoad(): void {
    super.onLoad();
    this.clickInput = this.node.child('touchInput')!;
    this.playerHand = this.node.child('PlayerHand')!;
    this.AiHand = this.node.child('AiHand')!;
    this.seats = this.node.first(TurnSeats)!;
    this.listenTo(App.inst, Event.SelectCatNode, ({ data: cat }: Announced<Node | undefined>) =>
      this.updateCurrSelectCat(cat),
    );
    this.listenTo(App.inst, Event.MoveCatOver, () => this.onCatMoveOver());
    this.listenTo(App.inst, Event.MoveMouseOver, () => this.mouseMoveOver());
    // The delay leaves time for a cat to be chosen already, in which case none beckons.
    this.scheduleOnce(() => {
      announce(Event.HandIdle);
      if (!this.isTeacher || this.currSelectCat) return;
      for (const cat of this.catNodeArr) cat.get(CatNodeLogic)!.skeleton.play('xuanzhong', true);
    }, 0.2);
    for (const [place, node] of this.posNode.children.entries()) node.on('start', () => this.clickPosNode(place), this);
    for (const cat of this.catNodeArr) cat.on('cancel', this.onDragOff, this);
    this.initPosArr();
    this.seats.note('ai', this.DName);
    this.seats.note('player', this.WName);
    this.seats.show('player');
  }

  private initPosArr(): void {
    this.posArr = Array(11).fill(holds.nobody);
    for (const [k, cat] of this.catNodeArr.entries()) {
      cat.zIndex = order.firstCat + 2 * k;
      this.posArr[cat.get(CatNodeLogic)!.currPos] = holds.cat;
    }
    this.mouseNode.zIndex = order.mouse;
    this.posArr[this.mouse.currPos] = holds.mouse;
  }

  private updateCurrSelectCat(cat?: Node): void {
    this.currSelectCat = cat;
    // Announcing the event without a cat clears the choice: no sound, and no place stays lit.
    if (cat) PlaySoundMgr.playSound('xuanzhong');
    this.showMarkers(cat?.get(CatNodeLogic)?.getCurrPosMap().filter(this.isFree) ?? []);
  }
  private showMarkers(places: readonly number[]): void {
    for (const [place, node] of this.posNode.children.entries()) node.child('circle')!.active = places.includes(place);
  }

  /** Who drags a cat to a place learns that a tap sends it there. */
  private onDragOff(event: TouchEvent): void {
    // The lit circles are the record of where the chosen cat may go, so nothing is worked out
    // again here.
    const open = this.posNode.children.filter((place) => place.child('circle')!.active);
    sayTapSends(event, open);
  }
  private clickPosNode(place: number): void {
    const cat = this.currSelectCat?.get(CatNodeLogic);
    if (!cat) {
      for (const one of this.catNodeArr) beckon(one.get(CatNodeLogic)!.skeleton.node);
      return;
    }
    // A cat needs both a way of its own to the place and nobody standing there.
    if (!cat.getCurrPosMap().includes(place) || !this.isFree(place)) {
      // The mouse may have ways that cats lack. If it could go from the cat's place to this free
      // one, the refusal says so; otherwise it gives no reason.
      const isMouseWay = this.mouse.mapInfo[cat.currPos]?.includes(place);
      const { worldPlace } = this.posNode.children[place];
      refuseAt(this.node, worldPlace, isMouseWay && this.isFree(place) ? `这条路只有${this.DName}能走` : undefined);
      return;
    }
    PlaySoundMgr.playSound('fangqizi');
    this.showMarkers([]);
    hideLastStep(this.node);
    // Stays active from here until the hand lifts the mouse in answer, or for good if the mouse is
    // cornered.
    this.clickInput.active = true;
    // Read before it is overwritten, so that catMove gets the resting depth, such as 12 for the
    // second cat, and not the carried 20.
    const { zIndex } = cat.node;
    cat.node.zIndex = order.carried;
    this.playerHand.zIndex = order.hand;
    this.send(Event.PlayerHandMove, cat, place, (to) => {
      cat.catMove(to, zIndex);
      announce(Event.SelectCatNode);
    });
  }

  private onCatMoveOver(): void {
    this.playerHand.zIndex = order.restingHand;
    if (this.isGameOver) return;
    this.seats.show('ai');
    this.scheduleOnce(() => this.answer(), 0.2);
  }

  private answer(): void {
    // The player may have moved once more before the mouse got out.
    if (this.isLost) return;
    const { mouse } = this;
    // No free neighbouring place means that the mouse is cornered and the player has won.
    const place = mouseAnswer(mouse.getCurrPosMap(), this.isFree);
    if (place === undefined) {
      announce(EventDef.GameOver, { result: true });
      return;
    }
    mouse.node.zIndex = order.carried;
    this.AiHand.zIndex = order.hand;
    // Kept now, because send has already moved currPos on to the new place when the callback runs.
    const from = this.posNode.children[mouse.currPos];
    this.send(Event.AiHandMove, mouse, place, (to) => {
      showLastStep(this.node, from.worldPlace, to);
      mouse.mouseMove(to);
      // The player may go on as soon as the mouse is lifted, before it has landed. That is why
      // answer has to look at isLost.
      this.clickInput.active = false;
    });
  }

  /** The board changes at the moment when the hand lifts the piece. */
  private send(
    event: string,
    piece: CatNodeLogic | MouseNodeLogic,
    place: number,
    lifted: HandRequest['callback'],
  ): void {
    announce(event, {
      node: piece.node,
      pos: this.posNode.children[place].worldPlace,
      callback: (to) => {
        // Both entries need the old currPos, so updateCurrPos comes last. A cat going from 3 to 5
        // sets entry 5 to 2 and entry 3 to 0.
        this.posArr[place] = this.posArr[piece.currPos];
        this.posArr[piece.currPos] = holds.nobody;
        piece.updateCurrPos(place);
        lifted(to);
      },
    } satisfies HandRequest);
  }

  private mouseMoveOver(): void {
    const { node, currPos } = this.mouse;
    node.zIndex = order.mouse;
    this.AiHand.zIndex = order.restingHand;
    this.seats.show('player');
    // Looked up only after landing, with the cats where they stand by now.
    const exit = exitFrom(currPos, this.endInfo, this.isFree);
    if (!exit || this.isGameOver) return;
    // A mouse already on the exit place slides sideways at its own height; otherwise it runs on to
    // that place.
    const { x, y } = currPos === exit.endPos ? { x: 400, y: node.y } : this.posNode.children[exit.endPos];
    // Set before the tween, as the game is announced lost only 0.3 seconds later and a cat may
    // still land meanwhile.
    this.isLost = true;
    this.clickInput.active = true;
    tween(node)
      .to(0.3, { x, y, opacity: 0 })
      .call(() => announce(EventDef.GameOver, { result: false }))
      .start();
  }
}
