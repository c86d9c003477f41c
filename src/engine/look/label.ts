import type { Color } from '../color';
import type { Props } from '../component';
import { evenLines } from '../evenLines';
import { component } from '../prefab';
import { textLines } from '../textLines';
import { Drawable, drawn } from './drawable';

/** What stays together when lines break: marks, numbers and Latin words, any other sign with what closes it. */
const pieces = /(?:\[\/?(?:color|size)(?:=[^\]]*)?\]|[\w.:+%/-]+|.)[，。！？、；：…）》”]*/gu;

/** A text. Its node always has the text's size, also without a screen. */
export class Label extends Drawable {
  @drawn size = 30;
  /** 0: 1.25 times the size. */
  @drawn lineHeight = 0;
  @drawn color: Color = '#3B2B5C';
  /** The colour of the lower layer of cut letters; without it they are plain. */
  @drawn cut?: Color;
  /** Thicker letters, as keys and titles have them. */
  @drawn strong = true;
  @drawn align: 'left' | 'center' | 'right' = 'center';
  /** Lines get no wider than this, and break evenly, or like running text where it starts at the left; 0: only at "\n". */
  @drawn wrap = 0;
  /** Understands `[color=#…]…[/color]` and `[size=…]…[/size]`. */
  @drawn rich = false;
  @drawn text = '';

  /** The lines as they are shown. */
  get lines(): string[] {
    return this.text.split('\n').flatMap((line) => (this.wrap ? this.broken(line) : [line]));
  }

  override redraw(): void {
    this.measure();
    super.redraw();
  }

  override onAttach(): void {
    this.measure();
  }

  private measure(): void {
    if (!this.node) return;
    const { lines } = this;
    this.node.width = this.widthOf(lines.join('\n'));
    this.node.height = lines.length * (this.lineHeight || this.size * 1.25);
  }

  private widthOf(text: string): number {
    return Math.max(...textLines(text, this.size, this.rich).map(({ width }) => width));
  }

  private broken(line: string): string[] {
    if (this.widthOf(line) <= this.wrap) return [line];
    const found = [...line.matchAll(pieces)];
    const widths = found.map(({ 0: piece, index }) => this.widthOf(line.slice(0, index + piece.length)));
    return evenLines(
      found.map(([piece]) => piece),
      widths,
      this.wrap,
      this.align === 'left',
    );
  }
}

export const label = (text: string, size: number, props: Props<Label> = {}) =>
  component(Label, { ...props, text, size });
