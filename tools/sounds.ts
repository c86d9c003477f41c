// Measures every sound, since nobody can listen to a build: npm run sounds [-- part of a name]
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deflateSync } from 'node:zlib';
import { HIGHEST_PEAK, loudness, peak } from '../src/art/sound/loudness';
import { effect, recipes } from '../src/art/sounds';
console.log(HIGHEST_PEAK);
for (const [n, r] of Object.entries(recipes)) {
  const c = effect(r.names.split(' ')[0])!;
  const t = performance.now();
  const s = c.render(44100);
  const ms = performance.now() - t;
  console.log(n.padEnd(12), c.seconds, (20 * Math.log10(peak(s))).toFixed(1), loudness(s, 44100).toFixed(1), ms.toFixed(1));
}
void [mkdirSync, writeFileSync, join, deflateSync];
