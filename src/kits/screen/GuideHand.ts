import hand from '~icons/fluent-emoji-flat/backhand-index-pointing-up?raw';
import { white } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import {
  Component,
  component,
  Graphics,
  type Node,
  node,
  type Pieces,
  sprite,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../engine';
import { alongWay, lengthOf, type Spot } from '../../engine/geometry';
import { isOnKey } from '../../engine/keys';
import { tremor } from '../../engine/units';
import { isDrag } from '../input/isTap';

type Spots = readonly Spot[];
/**
 * A touch doesn't send the hand away: its game does, once the gesture has been made, or it goes when this is so no more.
 * Meanwhile it makes way for the player's own strokes.
 */
type Stays = boolean | (() => boolean);

/** Units from where it begins: a hand that goes no farther only comes down, or taps twice. */
const strokeFrom = 60;

/** Seconds in which the hand taps twice: games want the second tap this soon. */
const doubleTap = 0.5;

/** Seconds for which the hand rests on its way: whoever copies it has to rest there, too. */
const rest = 0.9;

/** The shares of a way at which it rests: its end is no such place, and its beginning only if it is named twice. */
const restsOn = (way: Spots): number[] =>
  way.flatMap((spot, i) => {
    const isNamedAgain = i > 0 && i < way.length - 1 && !lengthOf([way[i - 1], spot]);
    return isNamedAgain ? lengthOf(way.slice(0, i)) / lengthOf(way) : [];
  });

/** Shows a gesture, again and again, until the player has made one of its kind or idle hands have lost the level. */
export class GuideHand extends Component {
  /** In the parent's space. Where it names a spot twice on its way, the hand rests. */
  way: Spots = [];
  /** Its way is a double tap, which leaves no line. */
  tapsTwice = false;
  /** Gestures that take turns with the first one. */
  more: readonly Spots[] = [];
  /** Asked for the way again after each stroke and when the screen has changed: what it points at may lie elsewhere. */
  aim?: () => Spots;
  stays: Stays = false;
  /** Whether the game has gone on by taps, where these are moves beside the stroke that it shows. */
  isPast?: () => boolean;
  /** Where it hears the player: its parent, unless that feels no finger. */
  ground?: Node;
  /** The last finger that came down under its eyes. What began before is no answer to it. */
  private press?: TouchEvent['press'];
  /** A finger draws where it would show something. */
  private makesWay = false;
  private readonly trace = node('trace', { zIndex: 99, opacity: 190 });
  private pen?: Graphics;

  /** Unseen at first, also in a picture of the level that is taken at once. */
  override onLoad(): void {
    this.node.opacity = 0;
  }
  override start(): void {
    if (!this.tapsTwice) this.pen = this.trace.addComponent(Graphics, { lineWidth: 14, strokeColor: white });
    this.node.parent!.add(this.trace);
    this.show();
    this.ground ??= this.node.parent!;
    if (!this.stays) this.ground.on('start', this.onStart, this);
    this.ground.on('move', this.onMove, this);
    App.inst.on(EventDef.LevelOutcome, this.onOutcome, this);
  }
  private show(): void {
    const fade = (opacity: number) => tween(this.node).to(0.2, { opacity });
    const seconds = this.tapsTwice ? doubleTap : Math.max(0.8, lengthOf(this.way) / 420);
    this.share = 0;
    const gesture = tween<GuideHand>(this).set({ share: 0 }).delay(0.5).then(fade(255));
    let passed = 0;
    for (const share of restsOn(this.way)) {
      gesture.to(seconds * (share - passed), { share }).delay(rest);
      passed = share;
    }
    gesture
      .to(seconds * (1 - passed), { share: 1 })
      .delay(0.25)
      .then(fade(0))
      .call(() => {
        [this.way, ...this.more] = [...this.more, this.way];
      })
      .forever()
      .start();
  }
  override onEnable(): void {
    this.listenTo(stage, 'resize', this.aimAgain);
  }
  override update(): void {
    if ((typeof this.stays === 'function' && !this.stays()) || this.isPast?.()) this.leave();
    else if (this.makesWay && !stage.touches.isInUse) {
      this.makesWay = false;
      if (this.aim) this.way = this.aim();
      this.show();
    }
  }
  override onDestroy(): void {
    for (const type of ['start', 'move'] as const) this.ground?.off(type, undefined, this);
    App.inst.off(EventDef.LevelOutcome, this.onOutcome, this);
    this.trace.destroy();
  }

  private passed = 0;
  get share(): number {
    return this.passed;
  }
  /** How much of the way it has shown. */
  set share(share: number) {
    this.passed = share;
    Object.assign(this.node, alongWay(this.way, share).place);
    this.draw(share);
  }

  /** Leaves a light line behind, as the finger shall. */
  private draw(share: number): void {
    const { pen, node: hand } = this;
    if (!pen) return;
    if (share === 0) {
      pen.clear();
      pen.moveTo(hand.x, hand.y);
      return;
    }
    pen.lineTo(hand.x, hand.y);
    pen.stroke();
    pen.moveTo(hand.x, hand.y);
  }

  /** Once the boards have found their new places. */
  private aimAgain(): void {
    stage.defer(() => {
      if (this.aim && this.on) Object.assign(this, { way: this.aim(), share: 0 });
    });
  }

  /** Whoever only taps has not yet seen what a stroke does, unless it was a key. */
  private onStart({ press, target }: TouchEvent): void {
    this.press = press;
    const [[x, y]] = this.way;
    const isStroke = this.way.some((spot) => Math.hypot(spot[0] - x, spot[1] - y) > strokeFrom);
    if (!isStroke || isOnKey(target)) this.leave();
  }
  private onMove(event: TouchEvent): void {
    // A short stroke, too, may have moved what the way is asked for.
    if (!isDrag(event, this.stays && this.aim ? tremor : undefined)) return;
    if (this.stays) this.makeWay();
    else if (event.press === this.press) this.leave();
  }
  private makeWay(): void {
    if (this.makesWay) return;
    this.makesWay = true;
    stopTweens(this);
    this.node.opacity = 0;
    this.pen?.clear();
  }

  /** Once all who hear of it have had their turn. */
  private onOutcome(): void {
    stage.defer(() => this.leave());
  }
  leave(): void {
    this.node.destroy();
  }
}

/** A hand that points; its place is that of its fingertip. */
export const pointingHand = (parts: Pieces = []): Node =>
  node('hand', { size: [96, 96], anchor: [0.42, 0.97], angle: 20, zIndex: 100 }, [
    sprite(emoji('guide-hand', hand, 96)),
    parts,
  ]);

/** A hand that shows several gestures, one after the other. */
export const guideHands = ([way, ...more]: readonly Spots[], stays: Stays = false): Node =>
  pointingHand([component(GuideHand, { way, more, stays })]);

/** A hand whose fingertip goes along the way. Where the way depends on the screen, it is a function. */
export function guideHand(way: Spots | (() => Spots), stays: Stays = false, isPast?: () => boolean): Node {
  const aim = typeof way === 'function' ? way : undefined;
  return pointingHand([component(GuideHand, { way: typeof way === 'function' ? way() : way, aim, stays, isPast })]);
}

/** A hand that taps twice. */
export function doubleTapHand(x: number, y: number, stays: Stays = false, isPast?: () => boolean): Node {
  const way = [0, 1, 0, 1, 0].map((down): Spot => [x, y - 26 + 26 * down]);
  return pointingHand([component(GuideHand, { way, tapsTwice: true, stays, isPast })]);
}

/** The hand for a gesture that a board names: a way that goes nowhere is a double tap. */
export const gestureHand = (way: Spots, stays?: Stays, isPast?: () => boolean): Node =>
  lengthOf(way) < 2 ? doubleTapHand(...way[0], stays, isPast) : guideHand(way, stays, isPast);
