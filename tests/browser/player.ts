import type { Browser, Page } from 'playwright-core';
import { openBrowser } from '../../tools/browser';
import { serve } from '../../tools/server';
import type * as inside from './inside';

type Spot = readonly [x: number, y: number];

/** CSS pixels that a finger moves in a frame. */
const stride = 25;
/** What the screen showed instead. */
const picture = '.cache/failed.png';

/** A finger on the running game. */
export class Player {
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly url: string,
  ) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && this.errors.push(message.text()));
  }

  static async start(): Promise<{ player: Player; stop: () => Promise<void> }> {
    const server = await serve();
    const browser: Browser = await openBrowser();
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    // The game silences the console; errors are counted all the same.
    await page.addInitScript(() => {
      const { error } = console;
      Object.defineProperty(console, 'error', { get: () => error, set: () => {} });
    });
    const stop = async () => {
      await browser.close();
      await server.close();
    };
    return { player: new Player(page, server.url), stop };
  }

  async open(query = ''): Promise<void> {
    await this.page.goto(this.url + query);
    await this.page.evaluate("import('/tests/browser/inside.ts').then((module) => { globalThis.inside = module; })");
  }

  ask<T>(question: (from: typeof inside) => T | Promise<T>): Promise<T> {
    return this.page.evaluate(`(${question})(inside)`) as Promise<T>;
  }

  /** Waits until a part is in sight and has come to rest. */
  async see(name: string): Promise<Spot> {
    for (let last = '', tries = 0; tries < 300; tries++) {
      const spot = (await this.page.evaluate(`inside.middleOf(${JSON.stringify(name)})`)) as Spot | undefined;
      if (spot && `${spot}` === last) return spot;
      last = `${spot}`;
      await this.page.waitForTimeout(200);
    }
    await this.page.screenshot({ path: picture });
    throw new Error(`"${name}" is not there: ${picture}`);
  }

  async tap(name: string): Promise<void> {
    await this.draw([await this.see(name)]);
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
