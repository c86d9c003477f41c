/*
 * Drives one real browser page and checks what the stage shows, which sounds it starts, how it
 * takes touches and typing, and what memory it keeps. A server and a browser are started once; the
 * page then loads page.html, whose globals the tests call through page.evaluate. Assertions run
 * here in Node, on the plain values that come back. The tests share that one page, so sounds, body
 * padding and the mouse button carry over from one to the next, and several tests put back what
 * they changed.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Audio, Clip, Stage } from '../../src/engine';
import { openBrowser } from '../../tools/browser';
import { serve } from '../../tools/server';

/**
 * These names exist only inside the page. Code handed to page.evaluate is sent over as text, so it
 * can use them but no variable of this module; such values must go in as arguments, as `name` and
 * `padding` do.
 */
declare const cases: Record<string, (count?: number) => unknown>;
declare const heard: string[];
declare const field: { text: string; writing: boolean };
declare const leave: () => void;
declare const sounds: string[];
declare const listen: (seconds: number) => Promise<void>;
declare const audio: Audio;
declare const stage: Stage;
declare const clip: (kind: Clip['kind'], seconds: number) => Clip;

let server: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;
const errors: string[] = [];

beforeAll(async () => {
  server = await serve();
  browser = await openBrowser();
  // Later tests count on this size: 187, 333 is its middle, and 667 is the canvas's lower edge
  // when nothing is padded.
  page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  // The test's own limit is enough.
  page.setDefaultTimeout(0);
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  await page.goto(`${server.url}tests/view/page.html`);
  // An error ends the wait too. A page that fails while loading never gets its title, and the
  // check below then names the error instead of the hook running out of time.
  while (!errors.length && (await page.title()) !== 'ready') await page.waitForTimeout(100);
  expect(errors).toEqual([]);
});
afterAll(async () => {
  // This also runs when the setup failed, perhaps before either variable was set, hence the
  // question marks.
  await browser?.close();
  await server?.close();
});

/** The finger's way has come so far. */
const isHeard = (what: string) => expect.poll(() => page.evaluate(() => heard)).toContain(what);

/** A picture, a repeated one, a drawing, a mask and what it cuts away, a camera's picture, a cup, a drop. */
const onCard = ['red', 'green', 'blue', 'red', 'nothing', 'green', 'red', 'blue'];

test.each<[string, string[]]>([
  ['order', ['green', 'red', 'green', 'red']],
  ['tree', ['red', 'green', 'nothing', 'red', 'nothing']],
  ['hidden', ['nothing', 'nothing', 'red', 'nothing', 'nothing', 'red']],
  ['painted', ['red', 'green', 'blue']],
  ['filled', ['nothing', 'blue', 'red', 'blue', 'nothing']],
  ['sector', ['green', 'nothing', 'nothing', 'green', 'nothing']],
  ['cut', ['red', 'nothing', 'nothing', 'blue', 'blue']],
  ['fewer', ['red', 'red', 'green', 'nothing', '254,0,0']],
  ['gone', ['green', 'red', 'blue', 'blue', 'green', 'red', 'red', 'green', 'red']],
  ['masks', ['green', 'nothing', 'nothing', 'green', 'green']],
  ['drawing', ['red', 'red', 'red', 'blue', 'nothing', 'nothing']],
  ['figure', ['red', 'green', 'nothing', 'red', 'green']],
  ['camera', ['red', 'nothing', 'nothing', 'red', 'green']],
  ['zoom', ['red', 'green', 'nothing', 'nothing', 'red']],
  [
    'below',
    [
      'green',
      'nothing',
      'blue',
      'blue',
      'green',
      'green',
      'nothing',
      'blue',
      'green',
      'green',
      'blue',
      'green',
      'nothing',
    ],
  ],
  ['dissolved', ['green', 'red']],
  ['stream', ['red']],
  ['lost', [...onCard, ...onCard]],
  ['restless', ['soon', 'green', 'red']],
  ['instead', ['blue', 'blue', 'seen', 'touched']],
])('what the screen shows: %s', async (name, expected) => {
  // The list is shared, so without this one failing row would make the rows after it fail as well.
  errors.length = 0;
  expect(await page.evaluate((which) => cases[which](), name)).toEqual(expected);
  expect(errors).toEqual([]);
});

test('the page begins anew only when the browser never gives the graphics card back', async () => {
  expect(await page.evaluate(() => cases.lostForGood())).toEqual([0, 1]);
});

test('what is brought comes into sight as a whole', async () => {
  const seen = (await page.evaluate(() => cases.whole())) as string[];
  expect(seen.slice(-2)).toEqual(['red', 'blue']);
  // The comparison is turned round: the fixed list must contain whatever was seen on the way. A
  // state that never showed up is fine, as is seeing none, but one outside these four fails.
  expect(['nothing green nothing', 'red nothing blue', 'red blue blue', 'red red blue']).toEqual(
    expect.arrayContaining(seen.slice(0, -2)),
  );
});

test('a breathing figure needs thirty pictures a second, and none below a wall; a touch is answered in the next one', async () => {
  expect(await page.evaluate(() => cases.rest())).toEqual([10, 3, 20, 0, 0]);
});

test('a quick screen draws what moves sixty times a second', async () => {
  expect(await page.evaluate(() => cases.quick())).toBe(10);
});

test('sounds begin with the first touch, and equal ones are one', async () => {
  await page.evaluate(() => {
    audio.music(clip('music', 9));
    audio.effect(clip('effect', 1));
  });
  expect(await page.evaluate(() => sounds)).toEqual([]);
  await page.mouse.click(10, 10);
  // Taking the entries out with splice leaves the list empty for the next check. Only the music
  // starts: the effect asked for before the touch is not made up for, or '+1' would stand here
  // too.
  await expect.poll(() => page.evaluate(() => sounds.splice(0))).toEqual(['+9']);
  // Effects wait for the loudspeaker, and not for long.
  const hear = () => {
    stage.step();
    audio.effect(clip('effect', 4));
    return sounds.splice(0);
  };
  await expect.poll(() => page.evaluate(hear)).toContain('+4');
  const played = await page.evaluate(() => {
    sounds.splice(0);
    // Three calls with no step between them give a single '+2', while the calls below have a step
    // before each and all sound.
    for (let i = 0; i < 3; i++) audio.effect(clip('effect', 2));
    for (let i = 0; i < 5; i++) {
      stage.step();
      audio.effect(clip('effect', 3));
    }
    // The tune is already playing, so asking for it again adds no '+9'; only the stop leaves a
    // trace.
    audio.music(clip('music', 9));
    audio.stopMusic();
    return sounds.splice(0);
  });
  // Four voices of one name: the fifth takes the place of the first.
  expect(played).toEqual(['+2', '+3', '+3', '+3', '+3', '-3', '+3', '-9']);
});

test('chimes that follow each other climb, and come down again', async () => {
  const played = await page.evaluate(() => {
    for (let i = 0; i < 11; i++) {
      stage.step();
      audio.effect({ ...clip('effect', 5), name: `chime ${i}`, climbs: true });
    }
    // The pause ends the climb, so the next chime is back at its plain pitch.
    stage.run(3);
    audio.effect({ ...clip('effect', 5), climbs: true });
    return sounds.splice(0).filter((sound) => sound.startsWith('+5'));
  });
  // The first of the eleven chimes is unshifted, and these are the other ten: up to 19 half tones,
  // then back down by the same steps.
  const higher = [2, 4, 7, 9, 12, 14, 16, 19, 16, 14].map((halfTones) => `+5 ${halfTones} higher`);
  expect(played).toEqual(['+5', ...higher, '+5']);
});

test('two games may call different sounds the same', async () => {
  const played = await page.evaluate(() => {
    // Same name, other length: if sounds were told apart by name alone, the second would not come
    // out as '+7'.
    for (const seconds of [6, 7, 6]) {
      stage.step();
      audio.effect({ ...clip('effect', seconds), name: 'tick' });
    }
    return sounds.splice(0);
  });
  expect(played).toEqual(['+6', '+7', '+6']);
});

test('a tune that was stopped goes on at its next phrase, unless it had hardly begun the last one', async () => {
  const played = await page.evaluate(async () => {
    const tune = { ...clip('music', 40), phrase: 20 };
    audio.music(tune);
    // Others may still end.
    while (!sounds.includes('+40')) await new Promise((done) => setTimeout(done, 10));
    // Traced through: stopped at 0, the tune starts over. Stopped at 2.2, it goes on at 20.
    // Stopped there at once, it takes 20 again. Stopped 2.2 after that, the next phrase would be
    // at 40, which is the end, so it starts from the beginning, and so it does after the last stop
    // at 0.
    for (const heard of [0, 2.2, 0, 2.2, 0]) {
      await listen(heard);
      audio.stopMusic();
      audio.music(tune);
    }
    audio.stopMusic();
    return sounds.splice(0).filter((sound) => sound.startsWith('+'));
  });
  expect(played).toEqual(['+40', '+40', '+40 from 20', '+40 from 20', '+40', '+40']);
});

test('a worker makes the same sounds', async () => {
  expect(await page.evaluate(() => cases.aside())).toBe(true);
});

test('many sounds at once stay below full scale, and what is cut comes and goes softly', async () => {
  const [loudest, turn, end] = (await page.evaluate(() => cases.output())) as number[];
  // The lower bound matters as well: silence would pass the other checks.
  expect(loudest).toBeGreaterThan(0.9);
  expect(loudest).toBeLessThanOrEqual(1);
  expect(turn).toBeLessThan(0.1);
  expect(end).toBeLessThan(0.001);
});

test('a sound that is made too late is heard the next time, and without a worker the page makes it', async () => {
  expect(await page.evaluate(() => cases.heardAfter(500))).toEqual([false, true]);
  expect(await page.evaluate(() => cases.heardAfter())).toContain(true);
});

test('the mouse is a finger, also when it leaves the window', async () => {
  await page.evaluate(() => cases.touches());
  await page.mouse.move(100, 567);
  // Each by itself: moves within a frame are told as one.
  await page.mouse.down();
  // Stage units are twice the page's pixels and count upwards from the lower edge: x is 100 * 2, y
  // is (667 - 567) * 2.
  await isHeard('start 0 200 200');
  await page.mouse.move(200, 467);
  await isHeard('move 0 400 400');
  await page.mouse.move(200, -50);
  await page.mouse.up();
  // Above the window y goes on growing, (667 + 50) * 2 = 1434, and the touch ends as a cancel.
  await isHeard('cancel 0 400 1434');
});

test('a finger that is down when the page is left is lifted', async () => {
  await page.evaluate(() => cases.touches());
  await page.mouse.move(100, 567);
  await page.mouse.down();
  await isHeard('start 0 200 200');
  await page.evaluate(() => dispatchEvent(new Event('pagehide')));
  await isHeard('cancel 0 200 200');
  // The page has already let go of the finger, but the mouse button is still down and would stay
  // so for the next test.
  await page.mouse.up();
});

test('the stage leaves free what lies under a notch or a home bar', async () => {
  const box = (padding: string) =>
    page.evaluate((value) => {
      Object.assign(document.body.style, { boxSizing: 'border-box', padding: value });
      dispatchEvent(new Event('resize'));
      const { top, bottom } = document.querySelector('canvas')!.getBoundingClientRect();
      return [top, bottom];
    }, padding);
  // The lower edge is 667 - 34 = 633. The two calls run in order, so the second also takes the
  // padding away again.
  expect([await box('47px 0 34px'), await box('0')]).toEqual([
    [47, 633],
    [0, 667],
  ]);
});

test('under a notch and a home bar go on the colours that one sees at the edges', async () => {
  await page.evaluate(() => Object.assign(document.body.style, { boxSizing: 'border-box', padding: '47px 0 34px' }));
  await page.evaluate(() => cases.ends());
  const background = () => page.evaluate(() => document.body.style.background);
  // The red may be off by one for rounding. The colours must change exactly where the padding
  // ends, 47px from the top and 34px from the bottom.
  await expect.poll(background).toMatch(/rgb\(12[678], 0, 0\) 47px, rgb\(0, 0, 255\) calc\(100% - 34px\)/);
  await page.evaluate(() => {
    Object.assign(document.body.style, { padding: '0' });
    dispatchEvent(new Event('resize'));
  });
});

test('what a notch covers may be told late, and by no event', async () => {
  const height = () => page.evaluate(() => document.querySelector('canvas')!.height);
  const before = await height();
  // No resize is sent here, unlike in the tests above, so the canvas has to follow without one.
  await page.evaluate(() => Object.assign(document.body.style, { boxSizing: 'border-box', padding: '47px 0 34px' }));
  await expect.poll(height).toBeLessThan(before);
  await page.evaluate(() => Object.assign(document.body.style, { padding: '0' }));
  await expect.poll(height).toBe(before);
});

test('a line on the stage is written into, unless something lies over it', async () => {
  await page.evaluate(() => cases.field());
  const state = () => page.evaluate(() => [field.text, field.writing]);
  // While there is no input the value is undefined, and the poll simply tries again.
  const takesClicks = (way: string) =>
    expect.poll(() => page.evaluate(() => document.querySelector('input')?.style.pointerEvents)).toBe(way);
  await takesClicks('auto');
  await page.mouse.click(187, 333);
  await page.keyboard.type('a1b2');
  // Of the four keys only the digits are taken.
  expect(await state()).toEqual(['12', true]);
  await page.keyboard.press('Enter');
  expect(await state()).toEqual(['12', false]);
  await page.evaluate(() => cases.cover());
  await takesClicks('none');
  // The input no longer takes clicks, so this one does not give it the focus and the 3 goes
  // nowhere.
  await page.mouse.click(187, 333);
  await page.keyboard.type('3');
  expect(await state()).toEqual(['12', false]);
  await page.evaluate(() => leave());
  expect(await page.locator('input').count()).toBe(0);
});

test('what has left the stage leaves the memory', async () => {
  const session = await page.context().newCDPSession(page);
  const memoryAfter = async (rounds: number) => {
    const buffers = await page.evaluate((count) => cases.rounds(count), rounds);
    // Collecting first makes the figure count what is still held, not garbage that happens to be
    // waiting.
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    return { buffers, usedSize };
  };
  // The first rounds are not measured, since things made once and then kept would look like
  // growth.
  await memoryAfter(20);
  const before = await memoryAfter(20);
  // Three times as many rounds as before: anything kept per round adds up and shows. The heap may
  // vary by less than a tenth, the buffers not at all.
  const after = await memoryAfter(60);
  expect(after.usedSize / before.usedSize).toBeLessThan(1.1);
  expect(after.buffers).toEqual(before.buffers);
});
