// Compares our painter with the browser's own SVG images, pixel by pixel, for the picture set and our own pictures:
// node tools/comparePainter.mjs [every n-th picture of the set]
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { findChromium } from './findChromium.mjs';
import { ensurePackages, root } from './packages.mjs';

// Has to run before the two imports below. Static ones would be resolved before any line of this
// program, so these are dynamic.
ensurePackages();
const { chromium } = await import('playwright-core');
const { createServer } = await import('vite');
const every = Number(process.argv[2] ?? 8);
const set = JSON.parse(
  readFileSync(createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji-flat/icons.json')),
);
/**
 * With 8, pictures 0, 8, 16 and so on are taken, and besides them every one whose body has an id,
 * since gradients and clips are referred to by id. 1 takes the whole set.
 */
const cases = Object.entries(set.icons)
  .filter(([, { body }], i) => i % every === 0 || body.includes('id="'))
  .map(([name, { body }]) => [name, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${body}</svg>`]);

/** What the set doesn't use but our own pictures may. */
const own = {
  'leaning gradients':
    '<defs><linearGradient id="a" x2="1" y2="1"><stop stop-color="#ff0"/><stop offset=".7" stop-color="#00f"/></linearGradient><radialGradient id="b" cx=".3" cy=".4"><stop stop-color="#fff"/><stop offset="100%" stop-color="#f00" stop-opacity=".3"/></radialGradient></defs><rect width="32" height="9" rx="3" fill="url(#a)"/><path d="M2 14q14-10 28 0t-2 6a14 4 20 0 1-26-1z" fill="url(#b)"/><path d="M4 27c4-8 20 8 24-1" fill="none" stroke="url(#a)" stroke-width="3" stroke-linecap="round"/>',
  'fading groups':
    '<rect width="32" height="32" fill="#9cf"/><g opacity=".5" transform="rotate(20 16 16)"><rect x="4" y="4" width="14" height="14" fill="#f00" stroke="#000" stroke-width="2"/><circle cx="18" cy="18" r="8" fill="#0a0"/></g><g opacity=".5"><g opacity=".5"><path d="M24 2h6v6z"/></g></g>',
  'symbols and clips':
    '<symbol id="s" viewBox="0 0 10 10"><circle cx="5" cy="5" r="6" fill="#c4f"/><path d="M2 2l6 6"/></symbol><clipPath id="c"><circle cx="10" cy="10" r="7"/><rect x="14" y="14" width="14" height="14" rx="2"/></clipPath><use href="#s" x="1" y="20" width="10" height="10" stroke="#000"/><g clip-path="url(#c)" transform="translate(2 0)"><rect width="32" height="32" fill="#fa0"/><use href="#s" x="12" y="8" width="20" height="14" opacity=".6" stroke="#fff" stroke-width="2"/></g>',
  lines:
    '<g fill="none" stroke="#222" stroke-width="2"><path d="M2 4H30" stroke-dasharray="3 2"/><polyline points="4,12 10,8 16,12" stroke-linejoin="round"/><polygon points="20 8 28 8 24 14" fill="#0c0"/><line x1="2" y1="20" x2="30" y2="18" stroke-linecap="square"/><path d="M4 30L8 22L12 30"/><ellipse cx="22" cy="26" rx="7" ry="3" transform="rotate(-15 22 26)"/></g>',
};
for (const [name, inner] of Object.entries(own))
  cases.push([name, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${inner}</svg>`]);

/**
 * Serves the painter's TypeScript as modules that the page can import. A port already in use is an
 * error here, not a reason to move to the next one, and without hot reloading or watching, an edit
 * can't disturb a running comparison.
 */
const server = await createServer({
  root,
  configFile: `${root}/vite.config.ts`,
  server: { port: Number(process.env.PORT ?? 5205), strictPort: true, hmr: false, watch: null },
  logLevel: 'error',
});
await server.listen();
const browser = await chromium.launch({ executablePath: findChromium(chromium.executablePath()) });
try {
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error));
  // The empty page is answered here, not by the server, but under the server's address: so the
  // imports from /src in the page resolve, and nothing of the program itself starts.
  await page.route('**/blank.html', (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }));
  await page.goto(`http://localhost:${server.config.server.port}/blank.html`);
  // Looked up here because the page has no access to the disk; without the catalogue, only the set
  // and the pictures above are compared.
  const hasCatalogue = existsSync(`${root}/src/art/catalogue.ts`);
  // Playwright sends the function's source to the page, so it can use nothing from this module but
  // what its argument carries, and its result must survive serialization.
  const { results, sheet } = await page.evaluate(compare, { cases, hasCatalogue });
  const mean = (key) => (results.reduce((sum, result) => sum + result[key], 0) / results.length).toFixed(2);
  console.log(`${results.length} pictures, ${mean('time')} ms each; the slowest:`);
  // Sorts a copy: results must stay in the order of likeness, which the list below and the sheet
  // share.
  for (const { name, time } of results.toSorted((a, b) => b.time - a.time).slice(0, 5))
    console.log(`  ${name}: ${time.toFixed(1)} ms`);
  console.log('The least alike, ours on the left in .cache/painter.png:');
  for (const { name, off, wrong } of results.slice(0, 16))
    console.log(`  ${name}: ${wrong} pixels off, mean ${off.toFixed(2)}`);
  mkdirSync(`${root}/.cache`, { recursive: true });
  writeFileSync(`${root}/.cache/painter.png`, Buffer.from(sheet.split(',')[1], 'base64'));
} finally {
  await browser.close();
  await server.close();
}

/** Runs in the page. */
async function compare({ cases, hasCatalogue }) {
  const { paintSvg } = await import('/src/view/painter/paint.ts');
  const { newContext } = await import('/src/view/canvas.ts');
  const { catalogue } = hasCatalogue ? await import('/src/art/catalogue.ts') : { catalogue: [] };
  const all = [
    ...cases,
    ...catalogue.map(({ group, name, picture }) => [`${group} · ${name}`, picture().svg().replace(/\n/g, ' ')]),
  ];
  const results = [];
  for (const [name, svg] of all) {
    // A viewBox of 0 0 32 32 is enlarged by 5 to 160 pixels a side; one of 1600 by 800 is shrunk
    // by 0.5 to 800 by 400, so that no side exceeds 800.
    const [, , wide, high] = /viewBox="([^"]+)"/.exec(svg)[1].split(' ').map(Number);
    const scale = Math.min(5, 800 / Math.max(wide, high));
    const [width, height] = [Math.ceil(wide * scale), Math.ceil(high * scale)];
    const ours = newContext(width, height);
    const start = performance.now();
    paintSvg(ours, svg, 0, 0, scale);
    const time = performance.now() - start;
    const image = new Image();
    // Given its final size, the browser draws the vectors at that size, where enlarging a small
    // image could blur the edges and count as a difference.
    const sized = svg.replace('<svg', `<svg width="${wide * scale}" height="${high * scale}"`);
    image.src = URL.createObjectURL(new Blob([sized], { type: 'image/svg+xml' }));
    // The image must be ready before it is drawn, and its address may be revoked only after that.
    await image.decode();
    const theirs = newContext(width, height);
    theirs.drawImage(image, 0, 0, wide * scale, high * scale);
    URL.revokeObjectURL(image.src);
    const [a, b] = [ours, theirs].map((context) => context.getImageData(0, 0, width, height).data);
    // Compared as seen on white: colours under little opacity don't count.
    const seen = (data, i) => (data[i] * data[i | 3] + 255 * (255 - data[i | 3])) / 255;
    let [sum, wrong] = [0, 0];
    for (let i = 0; i < a.length; i += 4) {
      // The channel that differs most decides for the pixel. i | 3 is the place of its opacity: 7
      // for 4, 5 and 6. Opaque black against nothing at all gives 255, as nothing is seen as
      // white.
      const off = Math.max(...[i, i + 1, i + 2].map((k) => Math.abs(seen(a, k) - seen(b, k))));
      sum += off;
      if (off > 40) wrong++;
    }
    results.push({ name, off: sum / width / height, wrong, time, ours, theirs });
    // Sorted after each picture, by pixels clearly off and then by mean difference. One that drops
    // out of the first 16 can't come back, since results are only added, so its canvases can go at
    // once.
    results.sort((a, b) => b.wrong - a.wrong || b.off - a.off);
    // Only the worst are shown; thousands of canvases would not fit into memory.
    for (const result of results.slice(16)) result.ours = result.theirs = undefined;
  }
  const size = 240;
  const sheet = newContext(8 * size, 4 * size);
  sheet.fillStyle = '#fff';
  sheet.fillRect(0, 0, 8 * size, 4 * size);
  results.slice(0, 16).forEach(({ ours, theirs }, i) => {
    [ours, theirs].forEach(({ canvas }, k) => {
      const fit = size / Math.max(canvas.width, canvas.height);
      // Four pairs a row, ours left of theirs: pair 5 lies in the second row, at x 480 and 720, y
      // 240.
      const [x, y] = [((i % 4) * 2 + k) * size, Math.floor(i / 4) * size];
      sheet.drawImage(canvas, x, y, canvas.width * fit, canvas.height * fit);
    });
  });
  // Canvases can't leave the page, so the numbers go without them and the sheet as a data URL.
  return { results: results.map(({ ours, theirs, ...rest }) => rest), sheet: sheet.canvas.toDataURL() };
}
