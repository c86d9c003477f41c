// Measures every sound and draws it, since a build can't be listened to: npm run sounds [-- recipe or mood]
// Loudness is that of an effect's loudest moment, and the mean of a tune.

import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Mood, moods } from '../src/art/music/moods';
import { music } from '../src/art/music/music';
import { render } from '../src/art/music/play';
import { type Measure, measure } from '../src/art/sound/measure';
import { effect, recipes, WAIT_LIFT } from '../src/art/sound/sounds';
import { spectrogram } from './spectrogram';

/**
 * Measured besides the recipes; the name that begins with `daiji` is measured with WAIT_LIFT, the
 * others with 0.
 */
const TALK = ['顺子', '要不起', 'daiji_ganmao'];
const SEEDS = ['menu', 'lineHome'];

/**
 * Name, sample rate and work of each row. The work is a function, so that a row which the filter
 * leaves out is never rendered. Tunes take half the rate of effects, and each mood comes once for
 * each seed.
 */
const rows: [string, number, () => Measure][] = [
  ...Object.entries(recipes).map(([name, recipe]): [string, number, () => Measure] => [
    name,
    44100,
    () => measure(effect(recipe.names.split(' ')[0])!, 44100),
  ]),
  ...TALK.map((name): [string, number, () => Measure] => [
    name,
    44100,
    () => measure(effect(name)!, 44100, name.startsWith('daiji') ? WAIT_LIFT : 0),
  ]),
  ...(Object.keys(moods) as Mood[]).flatMap((mood) =>
    SEEDS.map((seed): [string, number, () => Measure] => [
      `${mood}/${seed}`,
      22050,
      () => measure({ ...music(mood, seed), render: (rate) => render(mood, seed, rate) }, 22050),
    ]),
  ),
];

/**
 * Without an argument this is the empty text, which is part of every name, so all rows run.
 */
const wanted = process.argv[2] ?? '';
const tiles: string[] = [];
let faulty = 0;
console.log('sound               seconds  peak dB  loudness dB   ms');
for (const [name, rate, take] of rows) {
  if (!name.includes(wanted)) continue;
  // The time covers making and measuring the sound, but not drawing its tile.
  const start = performance.now();
  const { clip, samples, peak, loudness, faults } = take();
  const spent = performance.now() - start;
  const figures = [clip.seconds.toFixed(2), peak.toFixed(1), loudness.toFixed(1)];
  console.log(name.padEnd(20), figures.map((text) => text.padStart(7)).join('  '), `${spent.toFixed(0).padStart(8)}`);
  for (const fault of faults) console.log(`  ✗ ${fault}`);
  // Counts sounds, not faults: one with three faults adds 1.
  if (faults.length) faulty++;
  tiles.push(spectrogram(samples, rate, `${name} ${figures[0]} s`));
}

const across = 8;
/**
 * A tile draws 230 across and 14 + 110 + 30 = 154 down, so this leaves gaps of 10 and 16.
 */
const [width, height] = [240, 170];
const sheet = tiles.map((tile, i) => {
  // Fills row by row: the tenth tile, i = 9, comes to column 1 of row 1, at `240 170`.
  const place = `${(i % across) * width} ${Math.floor(i / across) * height}`;
  return `<g transform="translate(${place})">${tile}</g>`;
});
const folder = join(process.cwd(), '.cache');
mkdirSync(folder, { recursive: true });
/**
 * A row that is only begun counts in full: 9 tiles need 2 rows, 340 high.
 */
const size = `width="${across * width}" height="${Math.ceil(tiles.length / across) * height}"`;
writeFileSync(
  join(folder, 'sounds.svg'),
  `<svg xmlns="http://www.w3.org/2000/svg" ${size}><rect width="100%" height="100%" fill="#111"/>${sheet.join('')}</svg>`,
);
console.log(`${tiles.length} sounds, ${faulty} with faults; pictures in .cache/sounds.svg`);
// The picture is written by now, so that a run with faults can be looked at, too.
process.exit(faulty ? 1 : 0);
