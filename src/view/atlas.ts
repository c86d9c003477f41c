import type { Picture } from '../engine/picture';
import { type Context, newContext } from './canvas';
import { paintSvg } from './painter/paint';
import { Shelves } from './shelves';

/** A canvas that becomes one texture. Its size never changes. */
export interface Page {
  readonly context: Context;
  readonly width: number;
  readonly height: number;
}

/**
 * One painting on a page, in whole pixels; it covers the picture's box and its margin. It begins in its upper left
 * corner and may end within its last pixel: shown `width / scale` × `height / scale` units large, it stays sharp.
 */
export interface Painting {
  readonly page: Page;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** Pixels for each unit of its width. Less than was asked for where a texture can't be so large. */
  readonly scale: number;
  /** The same for its height: a picture that is stretched one way has more pixels that way only. */
  readonly scaleY: number;
}

type Paint = (context: Context, x: number, y: number, scale: number, scaleY: number) => void;

/** What was painted on a page since the last call of `changes`. */
export interface Change {
  readonly page: Page;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Entry extends Painting {
  readonly key: string;
  readonly page: OwnedPage;
  uses: number;
}

interface OwnedPage extends Page {
  /** Missing on the page of a single large painting. */
  readonly shelves?: Shelves;
  readonly entries: Set<Entry>;
  uses: number;
  /** How many calls of `changes` it has gone without a use. */
  unused: number;
  changed?: { left: number; top: number; right: number; bottom: number };
}

const pageSize = 1024;
/** Higher paintings get a canvas of their own: a few of them would fill a page and leave gaps. */
const sharedHeight = 512;
const largestTexture = 4096;
/** So many pixels are painted in the time that a picture takes however small it is. */
const each = 10_000;
/** Clear pixels between neighbours, so that none shows at the other's edge when drawn between pixels. */
const gap = 2;
/** Frames that an unused page is kept: the next level mostly shows the same pictures again. */
const keptFrames = 60;

/**
 * Paints pictures and letters on shared pages, each once for every scale, and hands the same painting to all who show
 * it. Unused ones stay until their room is needed. Call `changes` once a frame and upload what it names.
 */
export class Atlas {
  /** Grows with all that is painted: pixels, and what reading and placing a picture takes besides, as pixels too. */
  work = 0;
  private readonly entries = new Map<string, Entry>();
  /** Unused ones, longest unused first. */
  private readonly idle = new Set<Entry>();
  private pages: OwnedPage[] = [];

  /** `onFree` hears of pages that are gone, so that their textures go too. */
  constructor(
    private readonly onFree: (page: Page) => void = () => {},
    private readonly context: typeof newContext = newContext,
  ) {}

  /** A picture's painting. Each call needs a `release`. */
  picture(picture: Picture, scale: number, scaleY = scale): Painting {
    const width = picture.width + 2 * picture.margin;
    const height = picture.height + 2 * picture.margin;
    const paint: Paint = (context, ...place) => paintSvg(context, picture.svg(), ...place);
    return this.take(picture.name, width, height, scale, paint, scaleY);
  }

  /**
   * Anything of `width` × `height` units. `paint` is called at once unless there is a painting under this name and
   * scale; it gets the upper left corner in pixels and must stay inside.
   */
  take(name: string, width: number, height: number, scale: number, paint: Paint, scaleY = scale): Painting {
    const scales = fitting(width, height, scale, scaleY);
    const key = keyOf(name, ...scales);
    let entry = this.entries.get(key);
    if (!entry) {
      const pixels = (length: number) => Math.max(1, Math.ceil(length - 1e-6));
      entry = this.place(key, pixels(width * scales[0]), pixels(height * scales[1]), ...scales);
      this.entries.set(key, entry);
      const { page, x, y } = entry;
      page.context.setTransform(1, 0, 0, 1, 0, 0);
      // Around it too: below a low neighbour may still lie what stood there before.
      page.context.clearRect(x - gap, y - gap, entry.width + 2 * gap, entry.height + 2 * gap);
      paint(page.context, x, y, ...scales);
      markChanged(entry);
      this.work += entry.width * entry.height + each;
    }
    this.idle.delete(entry);
    entry.uses++;
    entry.page.uses++;
    return entry;
  }

  release(painting: Painting): void {
    const entry = painting as Entry;
    if (entry.uses === 0) throw new Error(`Released too often: ${entry.key}`);
    entry.page.uses--;
    if (--entry.uses === 0) this.idle.add(entry);
  }

  /** One box for each page that was painted on since the last call. Also frees pages that nobody has used for a while. */
  changes(): Change[] {
    const result: Change[] = [];
    this.pages = this.pages.filter((page) => {
      page.unused = page.uses > 0 ? 0 : page.unused + 1;
      if (page.unused <= keptFrames) return true;
      for (const entry of page.entries) this.forget(entry);
      this.onFree(page);
      // Browsers free a canvas's memory late unless it is made small.
      page.context.canvas.width = page.context.canvas.height = 0;
      return false;
    });
    for (const page of this.pages) {
      if (!page.changed) continue;
      const { left, top, right, bottom } = page.changed;
      result.push({ page, x: left, y: top, width: right - left, height: bottom - top });
      page.changed = undefined;
    }
    return result;
  }

  private place(key: string, width: number, height: number, scale: number, scaleY: number): Entry {
    const entry = (page: OwnedPage, x: number, y: number): Entry => {
      const made = { key, page, x, y, width, height, scale, scaleY, uses: 0 };
      page.entries.add(made);
      return made;
    };
    if (width + gap > pageSize || height + gap > sharedHeight) return entry(this.ownPage(width, height), 0, 0);
    for (const page of this.pages) {
      const spot = page.shelves?.add(width + gap, height + gap);
      if (spot) return entry(page, spot.x, spot.y);
    }
    for (const old of this.idle) {
      const { page } = old;
      if (!page.shelves) continue;
      this.forget(old);
      const spot = page.shelves.add(width + gap, height + gap);
      if (spot) return entry(page, spot.x, spot.y);
    }
    const page = this.newPage(pageSize, pageSize, true);
    const spot = page.shelves!.add(width + gap, height + gap)!;
    return entry(page, spot.x, spot.y);
  }

  /** For one large painting. A canvas and a texture of this size that are there already save half of the work. */
  private ownPage(width: number, height: number): OwnedPage {
    const left = this.pages.find(
      (page) => !page.shelves && !page.uses && page.width === width && page.height === height,
    );
    if (!left) return this.newPage(width, height, false);
    for (const entry of left.entries) this.forget(entry);
    return left;
  }

  private newPage(width: number, height: number, shared: boolean): OwnedPage {
    const page: OwnedPage = {
      context: this.context(width, height),
      width,
      height,
      shelves: shared ? new Shelves(pageSize) : undefined,
      entries: new Set(),
      uses: 0,
      unused: 0,
    };
    this.pages.push(page);
    return page;
  }

  private forget(entry: Entry): void {
    this.idle.delete(entry);
    this.entries.delete(entry.key);
    entry.page.entries.delete(entry);
    entry.page.shelves?.remove(entry, entry.width + gap);
  }
}

/** Scales at which it fits a texture. One that isn't stretched stays so. */
function fitting(width: number, height: number, scale: number, scaleY: number): [scale: number, scaleY: number] {
  const within = (wanted: number, length: number) => Math.min(wanted, largestTexture / Math.max(length, 1));
  const longer = Math.max(width, height);
  return scale === scaleY
    ? [within(scale, longer), within(scale, longer)]
    : [within(scale, width), within(scaleY, height)];
}
const keyOf = (name: string, scale: number, scaleY: number) => `${scale}|${scaleY}|${name}`;

function markChanged({ page, x, y, width, height }: Entry): void {
  const { left, top, right, bottom } = page.changed ?? { left: x, top: y, right: x, bottom: y };
  page.changed = {
    left: Math.max(0, Math.min(left, x - gap)),
    top: Math.max(0, Math.min(top, y - gap)),
    right: Math.max(right, Math.min(x + width + gap, page.width)),
    bottom: Math.max(bottom, Math.min(y + height + gap, page.height)),
  };
}
