import { Color, WebGLRenderer } from 'pixi.js';
import { followMouse } from './mouse';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { audio } from '../engine/audio';
import { stage } from '../engine/stage';
import { Border } from './border';
import { Display } from './display';
import { type FontUrl, loadFont, loadLaterFont } from './font';
import { Place } from './place';
import { playWhileSeen, type Restart } from './playWhileSeen';
import { followPointers } from './pointer';
import type { RenderAside } from './soundBuffers';
import { WebSpeaker } from './speaker';
import { type Field, Typing } from './typing';

export interface View {
  /** Lets the player write into a line on the stage; answers what ends it. */
  attachField(field: Field): () => void;
  /** Fetches the characters that only games show; labels that wait for them are painted anew. */
  loadLaterFont(): void;
  /** Makes the first sounds ready, which is work that a start can do without. */
  openSpeaker(): void;
  destroy(): void;
}

interface ViewOptions {
  font?: FontUrl;
  /** Makes sounds in a worker. */
  renderAside?: RenderAside;
  restart?: Restart;
}

/** From so many pixels for each CSS pixel on nobody sees the stairs at edges; smooth ones would cost a third of all memory. */
const fine = 2.5;

/**
 * PixiJS makes some of its code from text. Where the host's Content-Security-Policy forbids that, it needs a part that does
 * without, which nobody else fetches.
 */
async function heedPolicy(): Promise<void> {
  try {
    new Function('');
  } catch {
    await import('pixi.js/unsafe-eval');
  }
}

async function openRenderer(host: HTMLElement): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas: document.createElement('canvas'),
    width: 1,
    height: 1,
    resolution: 1,
    antialias: devicePixelRatio < fine,
    backgroundAlpha: 1,
    backgroundColor: new Color(getComputedStyle(host).backgroundColor).toNumber(),
    powerPreference: 'high-performance',
    // What is no longer needed is freed here; PixiJS would also free what a quiet minute did not draw.
    gcActive: false,
    skipExtensionImports: true,
  });
  return renderer;
}

/** Shows the stage in an element that fills the window, plays its sounds and takes its touches. */
export async function attachView(host: HTMLElement, { font, renderAside, restart }: ViewOptions = {}): Promise<View> {
  await heedPolicy();
  const warn = (error: unknown) => console.warn('The font could not be loaded.', error);
  const fontReady = font && loadFont(font).catch(warn);
  const renderer = await openRenderer(host);
  await fontReady;
  const { canvas } = renderer;
  // Over what the page says until then.
  canvas.style.cssText = `display: block; position: relative;
    user-select: none; -webkit-user-select: none; -webkit-tap-highlight-color: transparent;`;
  const display = new Display(renderer);
  const border = new Border(host, renderer);
  const speaker = new WebSpeaker(renderAside);
  audio.speaker = speaker;
  const typing: Typing = new Typing(canvas, () => place.unit);
  const place = new Place(host, { renderer, display, border, typing });
  const stop = new AbortController();
  const { signal } = stop;

  const frame = (now: number, passed: number) => {
    place.check();
    stage.touches.shown(now, display.isWhole);
    const steps = stage.frame(passed);
    const isDrawn = display.draw(steps / 60);
    typing.place();
    if (isDrawn) border.follow(now);
  };

  place.follow(signal);
  host.append(canvas);
  canvas.addEventListener('webglcontextrestored', () => display.refresh(), { signal });
  const leavePointers = followPointers(canvas, () => place.unit);
  followMouse(canvas, () => place.unit, signal);
  playWhileSeen(renderer, { frame, speaker, restart }, signal);
  return {
    attachField: (field) => typing.attach(field),
    loadLaterFont() {
      if (font) loadLaterFont(font).then(() => display.refresh(), warn);
    },
    openSpeaker: () => speaker.open(),
    destroy() {
      stop.abort();
      leavePointers();
      audio.speaker = undefined;
      speaker.close();
      display.destroy();
      renderer.destroy(true);
    },
  };
}
