/*
 * Opens the page that the first argument names, passes on its console and errors, and saves a
 * picture once its title is `done`.
 */
import { openBrowser } from './browser';
import { serve } from './server';
const s = await serve(); const b = await openBrowser();
const p = await b.newPage({ viewport: { width: 375, height: 667 }, deviceScaleFactor: 2 });
p.on('console', (m) => console.log(m.text())); p.on('pageerror', (e) => console.log(e.stack));
await p.goto(s.url + process.argv[2]);
// Running out of time is only logged, so the picture is taken even then.
await p.waitForFunction(() => document.title === 'done', undefined, { timeout: 90000 }).catch(console.error);
await p.screenshot({ path: '/tmp/t.png' });
await b.close(); await s.close(); process.exit(0);
