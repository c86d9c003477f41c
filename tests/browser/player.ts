import type { Browser, Page } from 'playwright-core';
import { TestRunner } from 'vitest';
import { openBrowser } from '../../tools/browser';
import { serve } from '../../tools/server';

type Spot = readonly [x: number, y: number];

/** CSS pixels that a finger moves in a frame. */
const stride = 25;
/** What the screen showed instead. */
const picture = '.cache/failed.png';

/** Whether the running test is about to be ended, which would tell nobody what it waits for. */
function isTimeUp(): boolean {
  const { timeout, result } = TestRunner.getCurrentTest()!;
  return Date.now() > result!.startTime! + 0.9 * timeout;
}

/** A finger on the running game, and a module in the page that answers where things are. */
export class Player<Inside> {
  readonly errors: string[] = [];

  /** `inside`: an expression for the module in the page, or for what stands in its place. */
  private constructor(
    readonly page: Page,
    private readonly url: string,
    private readonly inside: string,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && this.errors.push(message.text()));
  }

  static async start<Inside>(module: string): Promise<{ player: Player<Inside>; stop: () => Promise<void> }> {
    const server = await serve();
    const browser = await openBrowser();
    const stop = async () => {
      await browser.close();
      await server.close();
    };
    return { player: await Player.on<Inside>(browser, server.url, `import('/tests/browser/${module}')`), stop };
  }

  /** One of several in the same browser. */
  static async on<Inside>(browser: Browser, url: string, inside: string): Promise<Player<Inside>> {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    // The test's own limit is enough.
    page.setDefaultTimeout(0);
    // The game silences the console; errors are counted all the same.
    await page.addInitScript(() => {
      const { error } = console;
      Object.defineProperty(console, 'error', { get: () => error, set: () => {} });
    });
    return new Player<Inside>(page, url, inside);
  }

  async open(query = ''): Promise<void> {
    await this.page.goto(this.url + query);
    await this.enter();
  }

  /** Also where the page has begun anew by itself. */
  async enter(): Promise<void> {
    await this.page.evaluate(`(async () => { globalThis.inside = await ${this.inside}; })()`);
  }

  /** The question travels as text: all it needs comes as its arguments. */
  ask<T, A extends unknown[]>(question: (from: Inside, ...args: A) => T | Promise<T>, ...args: A): Promise<T> {
    return this.page.evaluate(`(${question})(inside, ...${JSON.stringify(args)})`) as Promise<T>;
  }

  /** Waits until a finger could touch a part that has come to rest. */
  async see(name: string): Promise<Spot> {
    for (let last = '', looks = 0; looks < 300 && !isTimeUp(); looks++) {
      const spot = (await this.page.evaluate(`inside.middleOf(${JSON.stringify(name)})`)) as Spot | undefined;
      if (spot && `${spot}` === last) return spot;
      last = `${spot}`;
      // On a slow screen nothing moves before the next picture.
      await this.frame();
      await this.page.waitForTimeout(200);
    }
    await this.page.screenshot({ path: picture });
    throw new Error(`"${name}" is not there: ${picture}`);
  }

  async tap(name: string): Promise<void> {
    await this.draw([await this.see(name)]);
    // The next tap shall not count as the second of a quick pair, whose time runs from the picture that shows the first.
    await this.frame();
    await this.page.waitForTimeout(400);
  }

  /** Two taps as quick as a hasty finger's, however slow the screen is. */
  async tapTwice(name: string): Promise<void> {
    const { mouse } = this.page;
    await mouse.move(...(await this.see(name)));
    await Promise.all([mouse.down(), mouse.up(), mouse.down(), mouse.up()]);
  }

  /** Begins anew, as after closing the page. */
  async reload(): Promise<void> {
    await this.open(new URL(this.page.url()).search);
  }

  /** One finger along these places, at the pace at which the screen follows. */
  async draw([first, ...others]: readonly Spot[]): Promise<void> {
    const { mouse } = this.page;
    await mouse.move(...first);
    await mouse.down();
    await this.frame();
    let last = first;
    for (const spot of others) {
      const steps = Math.ceil(Math.hypot(spot[0] - last[0], spot[1] - last[1]) / stride);
      for (let i = 1; i <= steps; i++) {
        const along = (k: 0 | 1) => last[k] + ((spot[k] - last[k]) * i) / steps;
        await mouse.move(along(0), along(1));
        await this.frame();
      }
      last = spot;
    }
    await mouse.up();
    await this.frame();
  }

  private frame(): Promise<unknown> {
    return this.page.evaluate('new Promise(requestAnimationFrame)');
  }
}
