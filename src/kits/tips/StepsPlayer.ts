import { glyph } from '../../art/drawing/glyphs';
import { tone, white } from '../../art/drawing/palette';
import { drawing, rect } from '../../art/drawing/shapes';
import { assign, Label, label, type Node, node, type Point, pictureNode, type TouchEvent } from '../../engine';
import { alongWay, type Spot } from '../../engine/geometry';
import { pointingHand } from '../screen/GuideHand';
import { type Pose, TipSteps } from './TipSteps';

/** Before the fingers move, after it, and after the last step. */
const [before, after, atEnd] = [0.3, 0.5, 1.4];
/** How long pieces take that settle after it. */
const settling = 0.25;
/** How much is seen of the step that was done last, and of each one before it. */
const [pale, paler] = [0.4, 0.55];
/** The same, of a stroke that goes on. */
const drawn = 0.6;

/** Nobody remembers more steps, so a player who opens a longer tip again sees how it goes on. */
const longest = 8;

/** Twice there and back. */
const toAndFro = (done: number) => 1 - Math.abs(1 - ((4 * done) % 2));

/** On a board that is shown smaller than this, the hand grows. */
const smallestHand = 0.62;
/** A hand that is lifted is so much larger. */
const lifted = 0.25;
/** It comes down as often as it taps at one place, or at each of several. */
function liftOf(way: readonly Spot[], taps: number, done: number): number {
  if (way.length > 1) return Math.abs(Math.sin(Math.PI * done * (way.length - 1)));
  return done < 1 ? Math.abs(Math.cos(Math.PI * taps * done)) : 0;
}
/** From each place to the next it takes as long. */
function tapAlong(way: readonly Spot[], done: number): Point {
  const passed = done * (way.length - 1);
  const leg = Math.max(0, Math.min(way.length - 2, Math.floor(passed)));
  return alongWay(way.slice(leg, leg + 2), passed - leg).place;
}

/** What appears or vanishes does so at the end. */
function between(from: Pose, to: Partial<Pose>, share: number): Pose {
  const end = { ...from, ...to };
  const at = (key: 'x' | 'y' | 'angle') => from[key] + (end[key] - from[key]) * share;
  return { x: at('x'), y: at('y'), angle: at('angle'), opacity: (share < 1 ? from : end).opacity };
}

const [width, height] = [172, 50];
/** How far a ring reaches round its tap in the picture, and a line beyond its end. */
const [ringSize, lineEnd] = [40, 20];
const pill = drawing(
  'tip steps',
  [-width / 2, -height / 2, width, height],
  () =>
    rect(-width / 2, -height / 2, width, height, 25, white) +
    rect(5 - width / 2, 5 - height / 2, width - 10, height - 10, 20, tone.sky.lip),
);

/**
 * Plays the steps of a tip, which are its node's children: one after the other, from the first to the last and again,
 * while those that are done grow pale. A tap on the picture shows the next one, on its left quarter the one before.
 */
export class StepsPlayer extends TipSteps {
  /** Of which this is a copy. All copies of a tip go on where the last one was closed. */
  original?: StepsPlayer;
  private steps: readonly Node[] = [];
  private hands: readonly Node[] = [];
  private handSize = 1;
  private count?: Label;
  /** How the pieces lie at first, and before the present step. */
  private first: readonly Pose[] = [];
  private lies: Pose[] = [];
  private current = 0;
  private time = 0;

  override start(): void {
    this.steps = [...this.node.children];
    this.first = this.pieces.map(({ x, y, angle, opacity }) => ({ x, y, angle, opacity }));
    this.hands = [pointingHand(), pointingHand()];
    for (const hand of this.hands) this.node.add(hand);
    const frame = this.frame();
    if (frame) {
      this.listenTo(frame, 'end', ({ location }: TouchEvent) =>
        this.leaf(frame.toLocal(location).x > -frame.width / 4),
      );
      const [from, to] = [0, 1].map((x) => frame.toLocal(this.node.toWorld({ x, y: 0 })));
      this.handSize = Math.max(1, smallestHand / Math.hypot(to.x - from.x, to.y - from.y));
    }
    // The legs of one stroke are no steps to count.
    const isStroke = this.gestures[0].goesOn;
    if (frame && !isStroke) this.addCount(frame);
    this.turnTo(isStroke || this.steps.length <= longest ? 0 : (this.original?.current ?? 0));
    this.fade(1);
  }

  override update(dt: number): void {
    this.time += dt;
    const { current, gestures } = this;
    const { ways, taps, rubs, goesOn } = gestures[current];
    const start = gestures[current - 1]?.goesOn ? 0 : before;
    const seconds = this.secondsOf(current);
    const done = Math.min(1, Math.max(0, (this.time - start) / seconds));
    for (const [i, way] of ways.entries()) {
      const hand = this.hands[i];
      assign(hand, taps ? tapAlong(way, done) : alongWay(way, rubs ? toAndFro(done) : done).place);
      hand.scale = this.handSize * (1 + (taps && lifted * liftOf(way, taps, done)));
    }
    this.movePieces(done, Math.min(1, Math.max(0, (this.time - start - seconds) / settling)));
    this.stretchCords();
    this.fade(Math.min(1, 9 * dt));
    const rest = current === gestures.length - 1 ? atEnd : goesOn ? 0 : after;
    if (this.time >= start + seconds + rest) this.turnTo(current + 1);
  }

  /** At the first step there is no way back. */
  private leaf(forwards: boolean): void {
    this.turnTo(forwards ? this.current + 1 : Math.max(0, this.current - 1));
  }
  private turnTo(step: number): void {
    this.current = step % this.steps.length;
    this.time = 0;
    for (const [i, hand] of this.hands.entries()) hand.active = i < this.gestures[this.current].ways.length;
    if (this.count) this.count.text = `${this.current + 1}/${this.steps.length}`;
    if (this.original) this.original.current = this.current;
    this.lies = this.first.map((pose) => ({ ...pose }));
    for (const { moves = [], settles = [] } of this.gestures.slice(0, this.current))
      for (const { piece, to } of [...moves, ...settles]) assign(this.lies[piece], to);
    for (const [i, piece] of this.pieces.entries()) assign(piece, this.lies[i]);
    this.stretchCords();
  }

  private movePieces(done: number, settled: number): void {
    const { moves = [], settles = [] } = this.gestures[this.current];
    for (const { piece, to } of moves) assign(this.pieces[piece], between(this.lies[piece], to, done));
    if (!settled) return;
    for (const { piece, to } of settles) {
      const moved = moves.find((move) => move.piece === piece);
      assign(this.pieces[piece], between({ ...this.lies[piece], ...moved?.to }, to, settled));
    }
  }

  /** By this share of the way to how each step shall be seen. What can't be seen is not painted at all. */
  private fade(share: number): void {
    for (const [i, step] of this.steps.entries()) {
      step.opacity += (this.opacityOf(i) - step.opacity) * share;
      step.active = step.opacity > 3;
    }
  }
  private opacityOf(step: number): number {
    const age = this.current - step;
    // Where pieces have moved, earlier steps point at others.
    if (age < 0 || (age && this.pieces.length)) return 0;
    if (age && this.gestures[step].goesOn) return 255 * drawn;
    return age ? 255 * pale * paler ** (age - 1) : 255;
  }

  private addCount(frame: Node): void {
    const corner = this.freeCorner(frame);
    const place = { x: frame.x + corner.x, y: frame.y + corner.y };
    const text = node('text', {}, [label('', 30, { color: white })]);
    const arrows = (['back', 'forward'] as const).map((name, i) =>
      pictureNode(name, glyph(name, 30, white), { x: (i - 0.5) * (width - 36) }),
    );
    const count = pictureNode('count', pill, place, [text, arrows]);
    frame.parent!.add(count);
    this.listenTo(count, 'end', ({ location }: TouchEvent) => this.leaf(count.toLocal(location).x > 0));
    this.count = text.get(Label);
  }

  /** The first in which no step begins or ends, else the one that leaves them most room. In the frame's space. */
  private freeCorner(frame: Node): Point {
    const [x, y] = [(frame.width - width) / 2 - 12, (frame.height - height) / 2 - 12];
    const marks = this.gestures.flatMap(({ ways, taps }) =>
      ways.flatMap((way) =>
        (taps ? way : [way[0], way.at(-1)!]).map(([px, py]) => ({
          ...frame.toLocal(this.node.toWorld({ x: px, y: py })),
          reach: taps ? ringSize : lineEnd,
        })),
      ),
    );
    const corners = [
      // In this one a board leaves most room.
      { x, y: -y },
      { x: -x, y: -y },
      { x, y },
      { x: -x, y },
    ].map((at) => {
      const gaps = marks.map(
        (mark) => Math.max(Math.abs(mark.x - at.x) - width / 2, Math.abs(mark.y - at.y) - height / 2) - mark.reach,
      );
      return { at, room: Math.min(0, ...gaps) };
    });
    const most = Math.max(...corners.map(({ room }) => room));
    return corners.find(({ room }) => room === most)!.at;
  }

  /** What cuts the picture out; it takes the taps. */
  private frame(): Node | undefined {
    let up = this.node.parent;
    while (up && up.name !== 'frame') up = up.parent;
    return up;
  }
}
