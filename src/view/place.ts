import type { WebGLRenderer } from 'pixi.js';
import { assign } from '../engine/assign';
import { stage } from '../engine/stage';
import type { Border } from './border';
import type { Display } from './display';
import { fitStage } from './screen';
import type { Typing } from './typing';

interface Parts {
  readonly renderer: WebGLRenderer;
  readonly display: Display;
  readonly border: Border;
  readonly typing: Typing;
}

/** Gives the stage the room that its host has, and anew whenever the window changes. */
export class Place {
  /** CSS pixels for each unit of the stage. */
  unit = 1;
  private pixelRatio = 1;
  /** The room is another one since the last picture. */
  private isStale = false;

  constructor(
    private readonly host: HTMLElement,
    private readonly parts: Parts,
  ) {}

  follow(signal: AbortSignal): void {
    this.resize();
    addEventListener('resize', () => this.resize(), { signal });
    // Some phones tell only after a while what their notch covers, and the window stays as large as it was.
    const observer = new ResizeObserver(() => {
      this.isStale = true;
    });
    observer.observe(this.host);
    signal.addEventListener('abort', () => observer.disconnect());
    // When the keyboard goes, the window may have changed meanwhile.
    this.host.addEventListener('focusout', () => setTimeout(() => this.resize()), { signal });
  }

  /** Before each picture. */
  check(): void {
    // A window that moves to another screen tells nobody.
    if (this.isStale || devicePixelRatio !== this.pixelRatio) this.resize();
  }

  private resize(): void {
    const { renderer, display, border, typing } = this.parts;
    // A phone's keyboard makes the window lower for a while; the stage stays as it is behind it.
    if (typing.isOpen) return;
    this.isStale = false;
    this.pixelRatio = devicePixelRatio;
    // What lies under a notch or a home bar is the host's padding.
    const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(this.host);
    const { width, height, unit, ratio, stageWidth, stageHeight } = fitStage(
      (this.host.clientWidth || innerWidth) - (parseFloat(paddingLeft) + parseFloat(paddingRight)),
      (this.host.clientHeight || innerHeight) - (parseFloat(paddingTop) + parseFloat(paddingBottom)),
      this.pixelRatio,
    );
    this.unit = unit;
    border.resize(width, [paddingTop, paddingBottom]);
    renderer.resize(Math.round(width * ratio), Math.round(height * ratio));
    assign(renderer.canvas.style, { width: `${width}px`, height: `${height}px`, margin: '0 auto' });
    stage.resize(stageWidth, stageHeight);
    display.resize(unit * ratio);
  }
}
