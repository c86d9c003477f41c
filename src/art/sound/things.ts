/*
 * Lays the sounds of things, weather, vehicles and animals from a few shared builders for bubbles,
 * crackling, thuds and bangs. A recipe marked as a loop gets a ring tape, where tails that pass
 * the end sound on at the start, so its events must be spaced to fit across that seam; on the
 * other tapes such tails are lost. The four pours serve both ways, directly as loops and through a
 * wrapper that fades them. That wrapper and the pours are used while the table of recipes is being
 * built, so they have to stand above it.
 */
import { BUZZ, DRUM, METAL, MUTED, note, REED, type Recipe, ROUND, WOOD } from './recipe';
import type { Tape } from './tape';

/**
 * Takes one draw from the tape's seeded row of random numbers. A draw added, dropped or moved
 * shifts those that follow, and with them the rest of the sound.
 */
const between = (tape: Tape, low: number, high: number) => low + (high - low) * tape.random();

/** One bubble: a round blip that rises as it nears the surface. */
function bubble(tape: Tape, at: number, pitch: number, gain: number, seconds = 0.06): void {
  // The decay is twice the length, so a bubble has faded by about 30 dB when its release ends it.
  tape.glide(at, seconds, pitch, pitch * 1.7, gain, { tone: ROUND, attack: 0.006, decay: seconds * 2, release: 0.02 });
}

/** Bubbles all over the tape; `pitch` tells how high one is at each moment from 0 to 1. */
function bubbles(tape: Tape, seconds: number, count: number, pitch: (t: number) => number): void {
  for (let i = 0; i < count; i++) {
    // Each bubble stays in its own slot and starts within the first 80 percent of it, which keeps
    // them from bunching up. With 26 bubbles in 0.85 seconds a slot is about 33 ms, and the start
    // falls in its first 26 ms.
    const t = (i + tape.random() * 0.8) / count;
    bubble(tape, t * seconds, pitch(t) * between(tape, 0.75, 1.35), between(tape, 0.4, 1), between(tape, 0.035, 0.07));
  }
}

/** Noise without a beginning or an end: waves that overlap by half. Only for loops. */
function steady(tape: Tape, seconds: number, pitch: number, gain: number, sway: number, q = 1): void {
  const wave = seconds / 6;
  for (let i = 0; i < 6; i++) {
    const to = pitch * between(tape, 1 - sway, 1 + sway);
    // Swelling and fading each take one spacing, so as one wave falls the next rises and their two
    // envelopes add up to one. In a loop of 1.5 seconds the last wave runs from 1.25 to 1.75, and
    // its fading half lands under the first wave's rise.
    tape.hiss(i * wave, wave * 2, pitch, to, gain, { q, attack: wave, release: wave });
  }
}

function crackle(tape: Tape, seconds: number, count: number, low: number, high: number, gain: number): void {
  for (let i = 0; i < count; i++) {
    const pitch = between(tape, low, high);
    // One click falls at a random moment in each slot, so the crackling is uneven but leaves no
    // long holes.
    tape.strike(((i + tape.random()) / count) * seconds, pitch, gain * between(tape, 0.3, 1), 0.03, WOOD);
  }
}

function crunch(tape: Tape, at: number, p: number): void {
  tape.hiss(at, 0.08, 1500 * p, 800 * p, 0.7, { q: 0.8, attack: 0.004, decay: 0.12, release: 0.02 });
  for (let i = 0; i < 5; i++) tape.strike(at + i * 0.011, between(tape, 500, 1300) * p, 0.4, 0.03, WOOD);
}

function thud(tape: Tape, at: number, pitch: number, gain: number): void {
  // The pitch falls by an octave: 150 slides from 240 to 120, with the drum above it at 360.
  tape.glide(at, 0.14, pitch * 1.6, pitch * 0.8, gain, { tone: MUTED, attack: 0.003, decay: 0.18, release: 0.03 });
  tape.strike(at, pitch * 2.4, gain * 0.7, 0.1, DRUM);
}

function bang(tape: Tape, at: number, p: number, seconds: number, gain: number): void {
  // The decay equals the length, so tone and noise are down by 60 dB just as they end.
  tape.glide(at, seconds, 150 * p, 62 * p, gain, { tone: BUZZ, attack: 0.004, decay: seconds, release: 0.1 });
  tape.hiss(at, seconds, 1100 * p, 180 * p, gain, { q: 0.7, attack: 0.004, decay: seconds, release: 0.1 });
}

/** The four things that fill glasses and pipes besides water, once and as a loop. */
const pour = {
  ice(tape: Tape, p: number, seconds: number) {
    // The count follows the length to keep the density: 48 clicks in a loop of 1.5 seconds, 20 in
    // a single pour of 0.62.
    crackle(tape, seconds, Math.round(seconds * 32), 1000 * p, 2200 * p, 0.8);
    for (let i = 0; i < 4; i++) tape.strike((i / 4) * seconds, between(tape, 1500, 2300) * p, 0.4, 0.2, METAL);
  },
  poison: (tape: Tape, p: number, seconds: number) => bubbles(tape, seconds, Math.round(seconds * 7), () => 310 * p),
  fire(tape: Tape, p: number, seconds: number) {
    steady(tape, seconds, 420 * p, 0.6, 0.35, 0.7);
    crackle(tape, seconds, Math.round(seconds * 14), 700, 1900, 0.5);
  },
  power(tape: Tape, p: number, seconds: number) {
    // Whole numbers of turns in the loop, so that the hum closes.
    for (const [pitch, gain] of [
      [120, 0.5],
      [240, 0.4],
      [363, 0.3],
    ]) {
      // Rounds to a pitch with whole turns: 363 for 1.5 seconds would be 544.5 turns, which
      // becomes 545 and so about 363.3.
      const turns = Math.round(pitch * p * seconds) / seconds;
      for (const at of [0, seconds / 2]) {
        // Each copy lasts a whole loop and is silent at both its ends. The second starts in the
        // middle and wraps, so it is loudest at the seam, where the first is silent.
        tape.glide(at, seconds, turns, turns, gain, { tone: BUZZ, attack: seconds / 2, release: seconds / 2 });
      }
    }
  },
};

/** Lays a loop's sound on a tape that ends: it swells and fades. */
const once =
  (sound: (tape: Tape, p: number, seconds: number) => void): Recipe['make'] =>
  (tape, p) => {
    sound(tape, p, 0.62);
    const { samples } = tape;
    // Must come after the sound is laid, because it scales what is already on the tape. Both ramps
    // are counted in samples: at a rate of 48000 the swell takes about 19 ms and the fade about
    // 188 ms.
    for (let i = 0; i < samples.length; i++) samples[i] *= Math.min(1, i / 900, (samples.length - i) / 9000);
  };

/** Sounds of things, weather and animals. */
export const things: Record<string, Recipe> = {
  coin: {
    names: '硬币 柜台收钱 拖动零钱',
    seconds: 0.45,
    make(tape, p) {
      tape.strike(0, 1480 * p, 0.7, 0.16, METAL);
      // Starting at 0.07 and ringing for 0.38, this note fills the tape exactly.
      tape.strike(0.07, 1980 * p, 1, 0.38, METAL);
    },
  },
  till: {
    names: 'zhangqian',
    seconds: 0.48,
    loop: true,
    lift: -1.5,
    make(tape, p) {
      // Four steps of 0.12 make the 0.48 of the loop, so the beat goes on evenly over the seam.
      // The last note outlasts its step by 10 ms, which sound at the start.
      for (let i = 0; i < 4; i++) tape.strike(i * 0.12, [1480, 1760, 1580, 1980][i] * p, 0.8, 0.13, METAL);
    },
  },
  beep: {
    names: '扫描商品',
    seconds: 0.12,
    lift: -1,
    make: (tape, p) => tape.glide(0, 0.11, 1800 * p, 1800 * p, 1, { tone: [1, 0, 0.08], attack: 0.006, release: 0.03 }),
  },
  slice: {
    names: 'qiege 切菜2 Cut_NingMeng',
    seconds: 0.2,
    make(tape, p) {
      tape.hiss(0, 0.11, 1500 * p, 3800 * p, 0.5, { q: 2, attack: 0.05, release: 0.04 });
      // The crunch begins while the blade's noise is still fading, so that the two run together.
      crunch(tape, 0.09, p * 1.1);
    },
  },
  chop: {
    names: '切菜',
    seconds: 0.16,
    make(tape, p) {
      tape.hiss(0, 0.04, 3000, 1800, 0.35, { attack: 0.012, release: 0.02 });
      tape.strike(0.025, 310 * p, 1, 0.12, WOOD);
      tape.strike(0.025, 520 * p, 0.5, 0.08, DRUM);
    },
  },
  snap: {
    names: 'break',
    seconds: 0.4,
    make(tape, p) {
      tape.hiss(0, 0.03, 2600, 1500, 0.6, { attack: 0.002, release: 0.02 });
      tape.strike(0, 720 * p, 0.9, 0.38, METAL);
      tape.strike(0, 310 * p, 0.6, 0.1, WOOD);
    },
  },
  blast: { names: 'baozha 炸弹 炸弹特效音效 王炸', seconds: 0.8, make: (tape, p) => bang(tape, 0, p, 0.8, 1) },
  shot: {
    names: 'kaipao',
    seconds: 0.3,
    make(tape, p) {
      thud(tape, 0, 150 * p, 1);
      tape.hiss(0, 0.06, 900, 400, 0.4, { q: 0.8, attack: 0.003, release: 0.04 });
      tape.glide(0.05, 0.22, 1300 * p, 750 * p, 0.22, { attack: 0.03, release: 0.12 });
    },
  },
  dart: {
    names: 'tu',
    seconds: 0.22,
    make(tape, p) {
      thud(tape, 0, 260 * p, 1);
      tape.glide(0.02, 0.18, 1900 * p, 1100 * p, 0.25, { attack: 0.02, release: 0.1 });
    },
  },
  kick: {
    names: 'tiqiu',
    seconds: 0.2,
    make(tape, p) {
      thud(tape, 0, 170 * p, 1);
      tape.hiss(0, 0.035, 1600, 700, 0.5, { q: 0.8, attack: 0.003, release: 0.025 });
    },
  },
  bounce: {
    names: 'tan pengzhuang 碰撞',
    seconds: 0.16,
    make(tape, p) {
      const voice = { tone: [1, 0.5, 0.3, 0.12], attack: 0.004, decay: 0.22, release: 0.04 };
      tape.glide(0, 0.15, 300 * p, 180 * p, 1, voice);
      tape.strike(0, 560 * p, 0.3, 0.05, WOOD);
    },
  },
  punch: {
    names: '战斗 diaoxue',
    seconds: 0.45,
    make(tape, p) {
      for (const [at, pitch] of [
        [0, 170],
        [0.11, 200],
        [0.2, 150],
      ]) {
        thud(tape, at + 0.02, pitch * p, 0.9);
        // The noise starts 20 ms ahead and swells for just as long, so it peaks as the thud lands.
        tape.hiss(at, 0.06, 1300, 700, 0.35, { attack: 0.02, release: 0.03 });
      }
      tape.hiss(0.2, 0.22, 1800, 900, 0.16, { attack: 0.03, release: 0.15 });
    },
  },
  fireworks: {
    names: 'yanhua',
    seconds: 1,
    make(tape, p) {
      tape.glide(0, 0.34, 700 * p, 2100 * p, 0.3, { attack: 0.05, release: 0.08, wobble: 18, depth: 0.012 });
      bang(tape, 0.36, 1.6 * p, 0.3, 0.8);
      for (let i = 0; i < 30; i++) {
        // The power crowds the sparks towards the bang: a draw of 0.5 gives about 0.35, a spark at
        // 0.58 with a gain near 0.39. Later ones are softer.
        const late = tape.random() ** 1.5;
        tape.strike(0.4 + late * 0.5, between(tape, 1300, 3000) * p, 0.6 * (1 - late), 0.04, WOOD);
      }
    },
  },
  bite: {
    names: 'chi 吃',
    seconds: 0.24,
    make(tape, p) {
      crunch(tape, 0, p);
      crunch(tape, 0.11, p * 0.85);
    },
  },
  eat: {
    names: 'eat',
    seconds: 0.72,
    loop: true,
    make(tape, p) {
      // Three bites of 0.24 fill the loop. The last starts at 0.50 and the next round's first at
      // 0.74, so the chewing keeps its beat.
      for (const [i, pitch] of [1, 0.85, 0.93].entries()) crunch(tape, 0.02 + i * 0.24, p * pitch);
    },
  },
  gulp: {
    names: 'hejiu',
    seconds: 0.55,
    make(tape, p) {
      for (const [i, pitch] of [430, 360, 300].entries()) {
        tape.glide(i * 0.17, 0.06, pitch * p * 1.3, pitch * p * 0.75, 0.9, {
          tone: ROUND,
          attack: 0.01,
          release: 0.03,
        });
        // Enters 5 ms before the falling tone ends and turns upwards: for 430 the tone drops from
        // 559 to about 323, then the bubble climbs from 344 to 585.
        bubble(tape, i * 0.17 + 0.055, pitch * p * 0.8, 1, 0.08);
      }
    },
  },
  water: {
    names: '倒水 shui_1',
    seconds: 0.95,
    make(tape, p) {
      // The square makes the pitch climb slowly at first and faster towards the end, from 380
      // through about 543 halfway to 1030, before each bubble's random spread.
      bubbles(tape, 0.85, 26, (t) => (380 + 650 * t * t) * p);
      tape.hiss(0, 0.92, 900 * p, 1900 * p, 0.14, { attack: 0.1, release: 0.2 });
    },
  },
  stream: {
    names: 'shui',
    seconds: 1.5,
    loop: true,
    make(tape, p) {
      bubbles(tape, 1.5, 40, () => 620 * p);
      steady(tape, 1.5, 1300 * p, 0.14, 0.2);
    },
  },
  ice: { names: 'bin_1', seconds: 0.7, make: once(pour.ice) },
  poison: { names: 'du_1', seconds: 0.7, make: once(pour.poison) },
  fire: { names: 'huo_1', seconds: 0.7, make: once(pour.fire) },
  power: { names: 'neng_1', seconds: 0.7, make: once(pour.power) },
  icing: { names: 'bin', seconds: 1.5, loop: true, make: (tape, p) => pour.ice(tape, p, 1.5) },
  poisoning: { names: 'du', seconds: 1.5, loop: true, make: (tape, p) => pour.poison(tape, p, 1.5) },
  burning: { names: 'huo', seconds: 1.5, loop: true, make: (tape, p) => pour.fire(tape, p, 1.5) },
  humming: { names: 'neng', seconds: 1.5, loop: true, make: (tape, p) => pour.power(tape, p, 1.5) },
  splash: { names: 'sink', seconds: 0.6, make: (tape, p) => plop(tape, 0, p) },
  ship: {
    names: '船开走音效',
    seconds: 1.2,
    make(tape, p) {
      for (const pitch of [175, 220]) {
        tape.glide(0, 0.55, pitch * p, pitch * p, 0.45, { tone: REED, attack: 0.06, release: 0.12 });
      }
      plop(tape, 0.6, p);
    },
  },
  door: {
    names: '开门 进站',
    seconds: 0.75,
    make(tape, p) {
      tape.hiss(0, 0.26, 1500, 2600, 0.25, { q: 1, attack: 0.05, release: 0.15 });
      // The slice keeps only the first overtone entry of the metal, for a plainer ring.
      tape.strike(0.16, note(16) * p, 0.9, 0.4, METAL.slice(0, 1));
      tape.strike(0.16, note(28) * p, 0.25, 0.25, WOOD);
      tape.strike(0.34, note(12) * p, 1, 0.45, METAL.slice(0, 1));
      tape.strike(0.34, note(24) * p, 0.25, 0.25, WOOD);
    },
  },
  horn: {
    names: '喇叭 汽车鸣笛',
    seconds: 0.28,
    make(tape, p) {
      for (const pitch of [400, 500]) {
        tape.glide(0, 0.27, pitch * p, pitch * p, 0.5, { tone: REED, attack: 0.012, release: 0.05 });
      }
    },
  },
  engine: {
    names: '卡车开走音效',
    seconds: 1,
    make(tape, p) {
      const voice = { tone: BUZZ, attack: 0.06, decay: 2, release: 0.45, wobble: 23, depth: 0.05 };
      tape.glide(0, 0.98, 105 * p, 230 * p, 0.8, voice);
      tape.hiss(0, 0.98, 500, 1100, 0.4, { q: 0.8, attack: 0.08, decay: 2, release: 0.45 });
    },
  },
  whoosh: {
    names: '扔绳子 changeScene',
    seconds: 0.34,
    make(tape, p) {
      tape.hiss(0, 0.2, 500 * p, 1900 * p, 1, { q: 1.8, attack: 0.14, release: 0.06 });
      // Takes over 10 ms before the rising band reaches its peak, and falls in pitch, so the two
      // pass as one sweep.
      tape.hiss(0.13, 0.2, 1700 * p, 700 * p, 0.8, { q: 1.8, attack: 0.06, release: 0.13 });
    },
  },
  oink: {
    names: '猪 猪被抓住了',
    seconds: 0.42,
    make(tape, p) {
      for (const [at, long] of [
        [0, 0.14],
        [0.18, 0.21],
      ]) {
        const voice = { tone: BUZZ, attack: 0.02, release: 0.06, wobble: 38, depth: 0.09 };
        // Swaying 38 times a second by 9 percent is too quick to be heard as vibrato and makes the
        // voice rough.
        tape.glide(at, long, 210 * p, 290 * p, 0.8, voice);
        tape.hiss(at, long, 700 * p, 1100 * p, 0.3, { q: 3, attack: 0.02, release: 0.06 });
      }
    },
  },
  yap: {
    names: '小狗叫',
    seconds: 0.4,
    make(tape, p) {
      for (const at of [0, 0.19]) {
        tape.glide(at, 0.05, 480 * p, 900 * p, 0.8, { tone: REED, attack: 0.01, release: 0.006 });
        // Starts 6 ms before the rise ends, at the same pitch of 900. The release there and the
        // attack here are both 6 ms, so the two tones cross over into one bark.
        tape.glide(at + 0.044, 0.11, 900 * p, 420 * p, 0.8, { tone: REED, attack: 0.006, decay: 0.2, release: 0.04 });
      }
    },
  },
  moo: {
    names: '牛被抓住了',
    seconds: 0.95,
    make(tape, p) {
      const voice = { tone: [1, 0.9, 0.8, 0.35, 0.15, 0.1], wobble: 5, depth: 0.012 };
      tape.glide(0, 0.3, 150 * p, 205 * p, 0.7, { ...voice, attack: 0.09, release: 0.08 });
      // Overlaps the first tone by 80 ms, which is both that tone's release and this one's attack,
      // so the call swells and sinks in one breath.
      tape.glide(0.22, 0.7, 205 * p, 135 * p, 0.8, { ...voice, attack: 0.08, release: 0.3 });
    },
  },
  hooves: {
    names: '牛奔跑',
    seconds: 0.8,
    make(tape, p) {
      for (const [at, pitch] of [
        [0, 330],
        [0.09, 390],
        [0.2, 300],
        [0.4, 330],
        [0.49, 390],
        [0.6, 300],
      ]) {
        tape.strike(at, pitch * p, 1, 0.11, WOOD);
        tape.strike(at, pitch * 0.5 * p, 0.5, 0.12, DRUM);
      }
    },
  },
  wings: {
    names: 'fly',
    seconds: 0.8,
    loop: true,
    lift: -1,
    make(tape, p) {
      for (let i = 0; i < 8; i++) {
        // Two pitches take turns, so the number of beats must stay even or the same one would meet
        // itself at the seam. Each beat lasts two steps; the last, from 0.7 to 0.9, fades under
        // the first.
        const pitch = (i % 2 ? 174 : 188) * p;
        tape.glide(i * 0.1, 0.2, pitch, pitch * 1.02, 0.6, { tone: BUZZ, attack: 0.1, release: 0.1 });
      }
    },
  },
  rub: {
    names: '砂纸',
    seconds: 0.45,
    make(tape, p) {
      tape.hiss(0, 0.19, 1100 * p, 2000 * p, 0.8, { q: 0.9, attack: 0.05, release: 0.08 });
      tape.hiss(0.22, 0.21, 1900 * p, 1000 * p, 0.8, { q: 0.9, attack: 0.05, release: 0.1 });
    },
  },
  heart: {
    names: 'Heart',
    seconds: 0.45,
    make(tape, p) {
      tape.strike(0, 128 * p, 1, 0.2, DRUM);
      tape.strike(0.19, 106 * p, 0.75, 0.22, DRUM);
    },
  },
};

function plop(tape: Tape, at: number, p: number): void {
  tape.glide(at, 0.07, 460 * p, 230 * p, 0.8, { tone: MUTED, attack: 0.004, release: 0.02 });
  bubble(tape, at + 0.06, 300 * p, 1, 0.13);
  tape.hiss(at, 0.2, 1400, 700, 0.25, { q: 0.8, attack: 0.01, decay: 0.25, release: 0.05 });
  // Five drops follow the plunge, each softer than the last, from 0.35 down to 0.15. They end 0.46
  // after the start, which a caller's tape must have room for.
  for (let i = 0; i < 5; i++) bubble(tape, at + 0.2 + i * 0.055, between(tape, 700, 1500) * p, 0.35 - i * 0.05, 0.04);
}
