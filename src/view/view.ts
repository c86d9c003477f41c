import { Color, WebGLRenderer } from 'pixi.js';
import { assign } from '../engine/assign';
import { followMouse } from './mouse';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { audio } from '../engine/audio';
import { stage } from '../engine/stage';
import { Display } from './display';
import { readEnds } from './edges';
import { type FontUrl, loadFont, loadLaterFont } from './font';
import { followPointers } from './pointer';
import { fitStage } from './screen';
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
  /**
   * Begins anew, if it can: the browser has taken away the means to draw, and doesn't give them back. Asked again and again;
   * they may come back while it finds out whether it can.
   */
  restart?: (isWanted: () => boolean) => void;
}

/** From so many pixels for each CSS pixel on nobody sees the stairs at edges; smooth ones would cost a third of all memory. */
const fine = 2.5;
/**
 * Milliseconds between two looks at the stage's edges. The page waits for the graphics card each time, so it looks often
 * only while their colours change; a picture that has come to rest is drawn for longer than that.
 */
const looks = { soonest: 50, latest: 200 };
/** Milliseconds after which a browser gives back a lost graphics card, or never does. */
const patience = 5000;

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

/** Shows the stage in an element that fills the window, plays its sounds and takes its touches. */
export async function attachView(host: HTMLElement, { font, renderAside, restart }: ViewOptions = {}): Promise<View> {
  await heedPolicy();
  const canvas = document.createElement('canvas');
  const renderer = new WebGLRenderer();
  const warn = (error: unknown) => console.warn('The font could not be loaded.', error);
  const fontReady = font && loadFont(font).catch(warn);
  await renderer.init({
    canvas,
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
  await fontReady;
  const display = new Display(renderer);
  const speaker = new WebSpeaker(renderAside);
  audio.speaker = speaker;
  let unit = 1;
  const typing = new Typing(canvas, () => unit);
  let pixelRatio = 1;
  let isBordered = false;
  let [looked, told, background] = [0, 0, ''];
  let pace = looks.soonest;
  /** What a notch and a home bar take. */
  let insets = ['0px', '0px'];
  /** The place for the stage is another one since the last picture. */
  let isStale = false;
  let last = 0;
  let request = 0;
  let loss: ReturnType<typeof setInterval> | undefined;
  const stop = new AbortController();
  const { signal } = stop;

  const resize = () => {
    // A phone's keyboard makes the window lower for a while; the stage stays as it is behind it.
    if (typing.isOpen) return;
    isStale = false;
    looked = 0;
    pixelRatio = devicePixelRatio;
    // What lies under a notch or a home bar is the host's padding.
    const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(host);
    insets = [paddingTop, paddingBottom];
    const padding = [
      parseFloat(paddingLeft) + parseFloat(paddingRight),
      parseFloat(paddingTop) + parseFloat(paddingBottom),
    ];
    const { width, height, ratio, stageWidth, stageHeight, ...rest } = fitStage(
      (host.clientWidth || innerWidth) - padding[0],
      (host.clientHeight || innerHeight) - padding[1],
      pixelRatio,
    );
    unit = rest.unit;
    isBordered = width < innerWidth - 1 || padding[1] > 0;
    renderer.resize(Math.round(width * ratio), Math.round(height * ratio));
    assign(canvas.style, { width: `${width}px`, height: `${height}px`, margin: '0 auto' });
    stage.resize(stageWidth, stageHeight);
    display.resize(unit * ratio);
  };

  /** In a wide window and under a notch the colours go on that one sees along the stage's edges. */
  const paintBorder = async (now: number) => {
    looked = now;
    const ends = await readEnds(renderer.gl);
    // A later picture may have been told before.
    if (!ends || now < told) return;
    told = now;
    const next = `linear-gradient(${ends.top} ${insets[0]}, ${ends.bottom} calc(100% - ${insets[1]}))`;
    pace = next === background ? Math.min(2 * pace, looks.latest) : looks.soonest;
    if (next !== background) host.style.background = next;
    background = next;
  };

  const frame = (now: number) => {
    request = requestAnimationFrame(frame);
    // A window that moves to another screen tells nobody.
    if (isStale || devicePixelRatio !== pixelRatio) resize();
    stage.touches.shown(now, display.isWhole);
    const steps = stage.frame(Math.max(0, now - last));
    last = now;
    const isDrawn = display.draw(steps / 60);
    typing.place();
    if (isBordered && isDrawn && now >= looked + pace) paintBorder(now);
  };
  const isLost = () => renderer.gl.isContextLost();
  // While nothing can be seen, the game stands still, and so do its sounds.
  const follow = () => {
    cancelAnimationFrame(request);
    const isUnseen = document.hidden || isLost();
    clearInterval(loss);
    if (isLost() && !document.hidden && restart) loss = setInterval(restart, patience, isLost);
    speaker.rest(isUnseen);
    if (isUnseen) return;
    last = performance.now();
    request = requestAnimationFrame(frame);
  };

  resize();
  host.append(canvas);
  addEventListener('resize', resize, { signal });
  // Some phones tell only after a while what their notch covers, and the window stays as large as it was.
  const observer = new ResizeObserver(() => {
    isStale = true;
  });
  observer.observe(host);
  canvas.addEventListener('webglcontextlost', follow, { signal });
  canvas.addEventListener(
    'webglcontextrestored',
    () => {
      display.refresh();
      follow();
    },
    { signal },
  );
  document.addEventListener('visibilitychange', follow, { signal });
  // When the keyboard goes, the window may have changed meanwhile.
  host.addEventListener('focusout', () => setTimeout(resize), { signal });
  const leavePointers = followPointers(canvas, () => unit);
  followMouse(canvas, () => unit, signal);
  follow();
  return {
    attachField: (field) => typing.attach(field),
    loadLaterFont() {
      if (font) loadLaterFont(font).then(() => display.refresh(), warn);
    },
    openSpeaker: () => speaker.open(),
    destroy() {
      stop.abort();
      observer.disconnect();
      cancelAnimationFrame(request);
      clearInterval(loss);
      leavePointers();
      audio.speaker = undefined;
      speaker.close();
      display.destroy();
      renderer.destroy(true);
    },
  };
}
