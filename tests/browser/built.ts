import type { Node, Picture, Stage } from '../../src/engine';
import type { Spot } from './inside';

/** As much of what the view shows for a node as is read here. */
interface Shown {
  readonly texture?: {
    readonly frame: { x: number; y: number; width: number; height: number };
    readonly source: { readonly resource?: HTMLCanvasElement };
  };
  readonly children?: readonly Shown[];
}

/** Ten frames a second, in which as much happens as always: without a graphics card, drawing is most of the work. */
export function drawSeldom(): void {
  let waiting: FrameRequestCallback[] = [];
  const frame = () => {
    const due = waiting;
    waiting = [];
    for (const callback of due) callback(performance.now());
  };
  globalThis.requestAnimationFrame = (callback) => {
    if (!waiting.length) setTimeout(frame, 100);
    return waiting.push(callback);
  };
}

/**
 * Takes away what Chromium 86 or iOS 15 lacks, as a page of theirs would find it. What the language itself has gained is
 * refused by the type check, but for the methods that the program brings along.
 */
export function forgetNewerFeatures(): void {
  const newer: [owner: object, names: string[]][] = [
    [Object, ['hasOwn']],
    [Array.prototype, ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with']],
    [
      Object.getPrototypeOf(Uint8Array.prototype),
      ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'with'],
    ],
    [String.prototype, ['at']],
    [AbortSignal, ['timeout', 'any']],
    [CanvasRenderingContext2D.prototype, ['roundRect', 'reset', 'createConicGradient', 'filter', 'letterSpacing']],
    [Element.prototype, ['checkVisibility', 'setHTMLUnsafe']],
    [Crypto.prototype, ['randomUUID']],
    [
      globalThis,
      ['structuredClone', 'OffscreenCanvas', 'requestIdleCallback', 'scheduler', 'navigation', 'reportError'],
    ],
  ];
  for (const [owner, names] of newer) for (const name of names) delete (owner as Record<string, unknown>)[name];
}

/**
 * Plays in a page of the built site. The page gets this function as text, with the stage that its program runs on: it
 * may use nothing from outside, and the program's classes have no names there.
 */
export function playOn(stage: Stage) {
  const canvas = document.querySelector('canvas')!;
  const frame = () => new Promise(requestAnimationFrame);
  const seen = (name: string) => stage.root.subtree().filter((node) => node.name === name && node.activeInTree);
  const isCovered = () => ['ChangeSceneAniUI', 'BlockTouchUI'].some((name) => seen(name).length);
  /** The running level, or the scene of a classic game. */
  const game = () =>
    seen('LevelRoot')[0]?.find('Root')?.children[0] ??
    stage.root.subtree().find(({ name, activeInTree }) => name.startsWith('Scene_Game_') && activeInTree);
  const until = async (what: string, isSo: () => boolean) => {
    const { frame: go } = stage;
    stage.frame = () => 0;
    for (let looks = 0; !isSo(); looks++, await frame()) {
      if (looks > 2400) throw new Error(`${what} never comes`);
      // Nobody watches the curtains. But the program gives up a game that takes long to come: for that, time goes slowly.
      stage.run(looks < 10 || game() ? 0.5 : 0.02);
    }
    stage.frame = go;
  };

  const paper = Object.assign(document.createElement('canvas'), { width: 75, height: 133 });
  const pen = paper.getContext('2d', { willReadFrequently: true })!;
  /** What is on the screen. The view asked for the next frame before this does, so it has drawn. */
  const pixels = async () => {
    await frame();
    pen.drawImage(canvas, 0, 0, 75, 133);
    return pen.getImageData(0, 0, 75, 133).data;
  };

  const isClear = ({ texture }: Shown): boolean => {
    const painted = texture?.source.resource?.getContext?.('2d');
    if (!texture || !painted) return false;
    const { x, y, width, height } = texture.frame;
    return !painted.getImageData(x, y, Math.ceil(width), Math.ceil(height)).data.some((value) => value > 0);
  };

  return {
    /** Taps these one after the other, each as soon as it is there, and pushes a list up to what lies below. */
    async tap(names: readonly string[]): Promise<void> {
      const finger = stage.finger();
      for (const name of names) {
        await until(name, () => seen(name).length > 0);
        stage.run(1);
        // Nobody taps what is still being painted.
        await until(`The picture of ${name}`, () => !stage.touches.isBlind);
        const place = () => {
          const { x, y, width, height } = seen(name)[0].worldBox();
          return { x: x + width / 2, y: y + height / 2 };
        };
        for (let tries = 0; place().y < 100 && tries < 20; tries++) {
          finger.down(375, 300);
          for (let y = 300; y < 800; y += 25) {
            stage.step();
            finger.move(375, y);
          }
          stage.run(0.5);
          finger.up();
          stage.run(0.5);
        }
        finger.down(place().x, place().y);
        stage.run(0.1);
        finger.up();
        stage.run(0.5);
      }
    },

    /** Until a game has begun and its entrance is over. */
    async untilGame(): Promise<void> {
      await until('The game', () => game() !== undefined && !isCovered());
      stage.run(3);
    },

    /** Whether the window holds the whole picture. */
    fitsWindow(): boolean {
      const { left, top, right, bottom } = canvas.getBoundingClientRect();
      return left >= 0 && top >= 0 && right <= innerWidth && bottom <= innerHeight;
    },

    /** The share of the screen on which the game can be seen: what changes when it alone is hidden. */
    async shareInSight(): Promise<number> {
      const shown = game()!;
      const { frame: go } = stage;
      stage.frame = () => 0;
      const { opacity } = shown;
      shown.opacity = opacity - 1;
      const before = await pixels();
      shown.opacity = 0;
      const after = await pixels();
      shown.opacity = opacity;
      stage.frame = go;
      const changed = before.filter((value, i) => Math.abs(value - after[i]) > 8);
      return changed.length / before.length;
    },

    /** CSS pixels of what can be touched nearest to the middle of the screen. */
    grip(): Spot {
      const { left, top, width, height } = canvas.getBoundingClientRect();
      const unit = height / stage.height;
      const centre: Spot = [left + width / 2, top + height / 2];
      const middle = (node: Node): Spot => {
        const { x, y, width, height } = node.worldBox();
        return [left + (x + width / 2 - stage.left) * unit, top + (stage.top - y - height / 2) * unit];
      };
      const far = ([x, y]: Spot) => Math.hypot(x - centre[0], y - centre[1]);
      const held = game()!
        .subtree()
        .filter((node) => node.activeInTree && node.listeners?.length);
      return held.map(middle).reduce((near, spot) => (far(spot) < far(near) ? spot : near), [left, top]);
    },

    /** Lets what was touched go on, and names pictures in sight of which nothing was painted. */
    async clearPictures(): Promise<string[]> {
      stage.run(1);
      await frame();
      await frame();
      return stage.root.subtree().flatMap((node) => {
        const object = (node.shown as { object: Shown } | undefined)?.object;
        const picture = node.components.map((one) => (one as { picture?: Picture }).picture).find(Boolean);
        if (!node.activeInTree || !object || !picture) return [];
        return [object, ...(object.children ?? [])].some(isClear) ? [`nothing is painted of "${picture.name}"`] : [];
      });
    },
  };
}
