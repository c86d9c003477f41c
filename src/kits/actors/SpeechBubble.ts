import { bubble } from '../../art/panels/panels';
import {
  Component,
  component,
  ease,
  Label,
  label,
  type Node,
  type NodeProps,
  node,
  Sprite,
  stage,
  stopTweens,
  textWidth,
  tween,
} from '../../engine';

const padding = { x: 30, y: 22 };
const tailHeight = 26;
/** The tail keeps clear of the round corners. */
const corner = 56;
/** Sizes go in steps, so that many lines share one picture. */
const roundUp = (length: number) => 8 * Math.ceil(length / 8);

/** What a character says. The node stands where the tail points; the bubble above it is as large as its line needs. */
export class SpeechBubble extends Component {
  /** Said at load. */
  opening = '';
  /** So long the opening stays; without it, until something else is said. */
  seconds?: number;
  /** Where the tail is, from 0 (left) to 1 (right). */
  tail = 0.5;
  /** The index that `sayAny` chose last. */
  lastPick = -1;

  get label(): Label {
    return this.node.first(Label)!;
  }
  private get body(): Node {
    return this.node.child('body')!;
  }

  override onLoad(): void {
    this.write(this.label.text || this.opening);
    if (this.seconds !== undefined) this.scheduleOnce(() => this.write(''), this.seconds);
  }

  /** An empty line hides the bubble; so does the end of `seconds`. Without a line the old one stays. */
  say(line: string | undefined, seconds?: number): void {
    if (line === undefined) return;
    const { body } = this;
    this.unscheduleAll();
    this.write(line);
    stopTweens(body);
    body.scale = 0.8;
    tween(body).to(0.18, { scale: 1 }, ease.backOut).start();
    if (seconds !== undefined) this.scheduleOnce(() => this.write(''), seconds);
  }
  /** One of the lines by chance, never the same twice running. */
  sayAny(lines: readonly string[], seconds?: number): void {
    const others = [...lines.keys()].filter((i) => i !== this.lastPick);
    this.lastPick = others[Math.floor(stage.random() * others.length)] ?? 0;
    this.say(lines[this.lastPick], seconds);
  }

  private write(line: string): void {
    const { body, label } = this;
    label.text = line;
    body.active = line !== '';
    if (!line) return;
    const widest = Math.max(...label.lines.map((text) => textWidth(text, label.size)));
    const width = roundUp(Math.max(2 * corner, widest + 2 * padding.x));
    const height = roundUp(label.node.height + 2 * padding.y);
    const tail = Math.round(corner + this.tail * (width - 2 * corner));
    const paper = body.child('paper')!;
    paper.get(Sprite)!.picture = bubble(width, height, tail);
    paper.width = width;
    paper.height = height + tailHeight;
    // The tail leans to the left.
    paper.x = width / 2 - tail + 26;
    paper.y = paper.height / 2;
    label.node.x = paper.x;
    label.node.y = tailHeight + height / 2;
  }
}

interface BubbleLook {
  name?: string;
  opening?: string;
  seconds?: number;
  tail?: number;
  /** Lines break at this width. */
  wrap?: number;
  letters?: number;
}

export const speechBubble = (
  place: NodeProps,
  { name = 'dialog', opening, seconds, tail, wrap = 380, letters = 32 }: BubbleLook = {},
): Node =>
  node(name, place, [
    component(SpeechBubble, { opening, seconds, tail }),
    node('body', {}, [node('paper', {}, [component(Sprite)]), node('text', {}, [label('', letters, { wrap })])]),
  ]);
