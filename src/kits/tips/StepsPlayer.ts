import { tone, white } from '../../art/drawing/palette';
import { drawing, rect } from '../../art/drawing/shapes';
import { Component, Label, label, type Node, node, pictureNode } from '../../engine';
import { alongWay, lengthOf, type Spot } from '../../engine/geometry';
import { pointingHand } from '../screen/GuideHand';

/** What the fingers do in one step: each goes its way, or taps at one place, or at each of two. */
export interface Gesture {
  ways: readonly (readonly Spot[])[];
  /** 0: the fingers stay down. */
  taps: number;
  /** They go to and fro. */
  rubs?: boolean;
  /** They also do for the next one, with which it is one stroke. */
  goesOn?: boolean;
}

/** Units a second, and the shortest and the longest time of a way. */
const [pace, shortest, longest] = [520, 0.7, 3];
const secondsOfTap = 0.5;
/** Before the fingers move, after it, and after the last step. */
const [before, after, atEnd] = [0.3, 0.5, 1.4];
/** How much is seen of the step that was done last, and of each one before it. */
const [pale, paler] = [0.4, 0.55];
/** The same, of a stroke that goes on. */
const drawn = 0.6;

/** Twice there and back. */
const toAndFro = (done: number) => 1 - Math.abs(1 - ((4 * done) % 2));

/** On a board that is shown smaller than this, the hand grows. */
const smallestHand = 0.62;
/** A hand that is lifted is so much larger. */
const lifted = 0.25;
/** It comes down as often as it taps, at one place or at the ends of a way. */
const liftOf = (way: readonly Spot[], taps: number, done: number) =>
  way.length > 1 ? Math.sin(Math.PI * done) : done < 1 ? Math.abs(Math.cos(Math.PI * taps * done)) : 0;

const [width, height] = [104, 50];
const pill = drawing(
  'tip steps',
  [-width / 2, -height / 2, width, height],
  () =>
    rect(-width / 2, -height / 2, width, height, 25, white) +
    rect(5 - width / 2, 5 - height / 2, width - 10, height - 10, 20, tone.sky.lip),
);

/**
 * Plays the steps of a tip, which are its node's children: one after the other, from the first to the last and again,
 * while those that are done grow pale. A tap on the picture shows the next one.
 */
export class StepsPlayer extends Component {
  gestures: readonly Gesture[] = [];
  private steps: readonly Node[] = [];
  private hands: readonly Node[] = [];
  private handSize = 1;
  private count?: Label;
  private current = 0;
  private time = 0;

  override start(): void {
    this.steps = [...this.node.children];
    this.hands = [pointingHand(), pointingHand()];
    for (const hand of this.hands) this.node.add(hand);
    const frame = this.frame();
    if (frame) {
      this.listenTo(frame, 'end', () => this.turnTo(this.current + 1));
      const [from, to] = [0, 1].map((x) => frame.toLocal(this.node.toWorld({ x, y: 0 })));
      this.handSize = Math.max(1, smallestHand / Math.hypot(to.x - from.x, to.y - from.y));
    }
    // The legs of one stroke are no steps to count.
    if (frame && !this.gestures[0].goesOn) this.addCount(frame);
    this.turnTo(0);
    this.fade(1);
  }

  override update(dt: number): void {
    this.time += dt;
    const { current, gestures } = this;
    const { ways, taps, rubs, goesOn } = gestures[current];
    const isOneStroke = goesOn || gestures[current - 1]?.goesOn;
    const start = gestures[current - 1]?.goesOn ? 0 : before;
    const least = isOneStroke ? 0.05 : rubs ? 3 * shortest : shortest;
    const seconds = taps
      ? taps * secondsOfTap
      : Math.min(longest, Math.max(least, ...ways.map((way) => lengthOf(way) / pace)));
    const done = Math.min(1, Math.max(0, (this.time - start) / seconds));
    for (const [i, way] of ways.entries()) {
      const hand = this.hands[i];
      Object.assign(hand, alongWay(way, rubs ? toAndFro(done) : done).place);
      hand.scale = this.handSize * (1 + (taps && lifted * liftOf(way, taps, done)));
    }
    this.fade(Math.min(1, 9 * dt));
    const rest = current === gestures.length - 1 ? atEnd : goesOn ? 0 : after;
    if (this.time >= start + seconds + rest) this.turnTo(current + 1);
  }

  private turnTo(step: number): void {
    this.current = step % this.steps.length;
    this.time = 0;
    for (const [i, hand] of this.hands.entries()) hand.active = i < this.gestures[this.current].ways.length;
    if (this.count) this.count.text = `${this.current + 1}/${this.steps.length}`;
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
    if (age < 0) return 0;
    if (age && this.gestures[step].goesOn) return 255 * drawn;
    return age ? 255 * pale * paler ** (age - 1) : 255;
  }

  /** Over the picture's edge, where it hides little of the board. */
  private addCount(frame: Node): void {
    const place = { x: (frame.width - width) / 2, y: frame.y + (frame.height - height) / 2 + 15 };
    const text = node('text', {}, [label('', 30, { color: white })]);
    frame.parent!.add(pictureNode('count', pill, place, [text]));
    this.count = text.get(Label);
  }

  /** What cuts the picture out; it takes the taps. */
  private frame(): Node | undefined {
    let up = this.node.parent;
    while (up && up.name !== 'frame') up = up.parent;
    return up;
  }
}
