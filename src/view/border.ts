import type { WebGLRenderer } from 'pixi.js';
import { readEnds } from './edges';

/**
 * Milliseconds between two looks at the stage's edges. The page waits for the graphics card each time, so it looks often
 * only while their colours change; a picture that has come to rest is drawn for longer than that.
 */
const looks = { soonest: 50, latest: 200 };

/** What one sees of the host in a wide window and under a notch: there the colours along the stage's edges go on. */
export class Border {
  private isSeen = false;
  /** What a notch and a home bar take. */
  private insets: readonly string[] = ['0px', '0px'];
  private background = '';
  /** When the edges were looked at last, and when the look began that told the newest colours. */
  private looked = 0;
  private told = 0;
  private pace = looks.soonest;

  constructor(
    private readonly host: HTMLElement,
    private readonly renderer: WebGLRenderer,
  ) {}

  /** After the stage has its place. */
  resize(stageWidth: number, insets: readonly string[]): void {
    this.insets = insets;
    this.isSeen = stageWidth < innerWidth - 1 || insets.some((inset) => parseFloat(inset) > 0);
    this.looked = 0;
  }

  /** After each picture that was drawn. */
  follow(now: number): void {
    if (this.isSeen && now >= this.looked + this.pace) this.paint(now);
  }

  private async paint(now: number): Promise<void> {
    this.looked = now;
    const ends = await readEnds(this.renderer.gl);
    // A later picture may have been told before.
    if (!ends || now < this.told) return;
    this.told = now;
    const [top, bottom] = this.insets;
    const next = `linear-gradient(${ends.top} ${top}, ${ends.bottom} calc(100% - ${bottom}))`;
    this.pace = next === this.background ? Math.min(2 * this.pace, looks.latest) : looks.soonest;
    if (next !== this.background) this.host.style.background = next;
    this.background = next;
  }
}
