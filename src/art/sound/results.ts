/*
 * Lays out the short sounds that tell how a move or level went, as recipes reached by their names.
 * Each make writes strikes, glides and hisses straight onto the tape it is handed and returns
 * nothing, so run, chord and droop can be layered on one tape. Times are seconds from the start of
 * the sound. Strikes and glides scale with p, while hisses keep fixed pitches; only chime and done
 * use step, through rung.
 */
import { BELL, DRUM, GLASS, MARIMBA, MUTED, note, REED, type Recipe, WOOD } from './recipe';
import type { Body, Tape } from './tape';

/** Steps of the major five-note scale: whatever a climbing sound plays over, it fits. */
const SCALE = [0, 2, 4, 7, 9];
/**
 * Needs whole steps from 0 up: step 7 is one octave plus SCALE[2], so 12 + 4 = 16 half tones. A
 * negative or fractional step finds nothing in SCALE and gives NaN.
 */
const rung = (step: number) => 12 * Math.floor(step / 5) + SCALE[step % 5];

function run(tape: Tape, p: number, notes: number[], gap: number, decay: number, body: Body, gain = 1): void {
  for (const [i, tone] of notes.entries()) tape.strike(i * gap, note(tone) * p, gain, decay, body);
}

function chord(tape: Tape, at: number, p: number, gain: number, decay: number): void {
  // The five notes start 18 ms apart, the last 72 ms after `at`, so they sound strummed. They
  // overlap, hence the factor 0.45 on each.
  for (const [i, tone] of [0, 7, 12, 16, 19].entries()) {
    tape.strike(at + i * 0.018, note(tone) * p, gain * 0.45, decay, i < 2 ? MARIMBA : BELL);
  }
}

/** A buzz whose weight lies above its lowest tone, which small speakers leave out. */
const LOW_REED = [0.5, 1, 0.9, 0.5, 0.3, 0.15];

/** Some low muted notes, each sinking a little. */
function droop(tape: Tape, p: number, notes: number[], gap: number): void {
  for (const [i, tone] of notes.entries()) {
    const pitch = note(tone) * p;
    // The last note ignores gap: it lasts 0.42 s and sinks by a tenth instead of 2 %. With three
    // notes 0.24 s apart it runs from 0.48 to 0.9, inside the 0.95 s of lose.
    const last = i === notes.length - 1;
    tape.glide(i * gap, last ? 0.42 : gap, pitch, pitch * (last ? 0.9 : 0.98), 0.7, {
      tone: MUTED,
      attack: 0.012,
      decay: 0.6,
      release: 0.06,
    });
    tape.strike(i * gap, pitch, 0.5, 0.16, WOOD);
  }
}

/** What tells the player how a move or a level went. */
export const results: Record<string, Recipe> = {
  refuse: {
    names: 'cuowu cuo 移动失败 No',
    seconds: 0.22,
    make(tape, p) {
      for (const at of [0, 0.1]) {
        // LOW_REED makes the octave twice as strong as the lowest tone, so at 156 Hz the buzz is
        // still heard through 312 Hz.
        tape.glide(at, 0.085, 156 * p, 146 * p, 0.8, { tone: LOW_REED, attack: 0.008, release: 0.03 });
        tape.strike(at, 290 * p, 0.4, 0.08, WOOD);
      }
    },
  },
  right: {
    names: 'dui Yes Finded',
    seconds: 0.45,
    make(tape, p) {
      run(tape, p, [19, 24], 0.09, 0.42, BELL);
      run(tape, p, [7, 12], 0.09, 0.2, MARIMBA, 0.4);
    },
  },
  chime: {
    names: 'xiaowan xiaomubiao lianxian jinqiu 移动 kinglineSuc',
    seconds: 0.5,
    make(tape, p, step) {
      tape.strike(0, note(12 + rung(step)) * p, 1, 0.55, GLASS);
      tape.strike(0, note(rung(step)) * p, 0.35, 0.2, MARIMBA);
      tape.room(0.061, 0.25);
    },
  },
  done: {
    names:
      '成功 paifangda 成功排列一组牌音效 槽位中所有牌与目标颜色相同 装满3个打包音效 SanLian Peng XuYuan QingTai end',
    seconds: 0.6,
    make(tape, p, step) {
      // Within this method the name hides the chord function above. The rung is added to all three
      // tones, so the triad stays major: step 1 gives 14, 18, 21.
      const chord = [12, 16, 19].map((tone) => tone + rung(step));
      run(tape, p, chord, 0.1, 0.4, MARIMBA);
      run(
        tape,
        p,
        chord.map((tone) => tone + 12),
        0.1,
        0.35,
        GLASS,
        0.3,
      );
      tape.room(0.047, 0.22);
    },
  },
  win: {
    names: 'shengli shengli2 Success 胜利',
    seconds: 1.3,
    make(tape, p) {
      run(tape, p, [7, 12, 16, 19, 24], 0.1, 0.4, MARIMBA);
      run(tape, p, [19, 24, 28, 31, 36], 0.1, 0.4, BELL, 0.3);
      // The runs start their last note at 0.4, so the chord and the held reeds at 0.52 land just
      // after it.
      chord(tape, 0.52, p, 1, 0.9);
      for (const [i, tone] of [12, 16, 19].entries()) {
        tape.glide(0.52, 0.6, note(tone) * p, note(tone) * p, 0.16 - i * 0.02, {
          tone: REED,
          attack: 0.03,
          release: 0.3,
          wobble: 5.5,
          depth: 0.004,
        });
      }
      tape.room(0.053, 0.25);
    },
  },
  banner: {
    names: 'complete',
    seconds: 0.9,
    make(tape, p) {
      chord(tape, 0, p, 1, 0.8);
      tape.room(0.053, 0.25);
    },
  },
  echo: {
    names: 'victory',
    seconds: 1,
    lift: -1.5,
    make(tape, p) {
      for (const [i, tone] of [12, 16, 19, 24].entries()) tape.strike(i * 0.06, note(tone) * p, 0.6, 0.7, GLASS);
      tape.room(0.071, 0.4);
    },
  },
  lose: {
    names: 'shibai Failed 失败',
    seconds: 0.95,
    make: (tape, p) => droop(tape, p, [7, 4, 0], 0.24),
  },
  blocked: { names: 'error', seconds: 0.5, lift: -1, make: (tape, p) => droop(tape, p, [4, 0], 0.11) },
  magic: {
    names: 'bianshen',
    seconds: 0.75,
    make(tape, p) {
      run(tape, p, [12, 14, 16, 19, 21, 24, 26, 28, 31, 36], 0.045, 0.3, GLASS, 0.7);
      tape.hiss(0, 0.55, 3000, 6500, 0.08, { q: 3, attack: 0.3, release: 0.2 });
      tape.room(0.043, 0.3);
    },
  },
  tint: {
    names: 'bianse',
    seconds: 0.35,
    make: (tape, p) => run(tape, p, [16, 19, 24, 28], 0.04, 0.25, GLASS),
  },
  vanish: {
    names: 'xiaoshi',
    seconds: 0.65,
    make(tape, p) {
      run(tape, p, [36, 31, 28, 24, 21, 19, 16, 12], 0.045, 0.28, GLASS, 0.7);
      tape.room(0.043, 0.3);
    },
  },
  shriek: {
    names: 'tanchutishi',
    seconds: 0.6,
    make(tape, p) {
      for (const tone of [18, 19, 25]) {
        tape.glide(0, 0.5, note(tone) * p, note(tone + 1) * p, 0.4, {
          tone: REED,
          attack: 0.012,
          release: 0.25,
          wobble: 9,
          depth: 0.008,
        });
      }
    },
  },
  gong: {
    names: 'kaichang',
    seconds: 1.2,
    make(tape, p) {
      for (const at of [0, 0.14, 0.28]) tape.strike(at, 150 * p, 1, 0.22, DRUM);
      // The ratios are not whole multiples, so the tones don't melt into one clear note. Higher
      // ones are softer and swell more slowly: gain falls from 0.5 to 0.19, attack grows from
      // 0.004 to 0.084 s.
      for (const [i, ratio] of [1, 1.51, 2.1, 2.83, 3.7].entries()) {
        tape.glide(0.42, 0.78, 262 * p * ratio, 250 * p * ratio, 0.5 / (1 + i * 0.4), {
          attack: 0.004 + i * 0.02,
          decay: 1.2,
          release: 0.2,
        });
      }
      tape.hiss(0.42, 0.3, 2500, 1500, 0.1, { attack: 0.01, release: 0.2 });
    },
  },
  whistle: {
    names: 'Out',
    seconds: 0.5,
    make(tape, p) {
      for (const [at, long] of [
        [0, 0.13],
        [0.17, 0.3],
      ]) {
        tape.glide(at, long, 1900 * p, 1980 * p, 0.8, { attack: 0.015, release: 0.05, wobble: 28, depth: 0.03 });
        tape.hiss(at, long, 2000, 2000, 0.12, { q: 3, attack: 0.01, release: 0.04 });
      }
    },
  },
  shutter: {
    names: 'ZanTing',
    seconds: 0.2,
    make(tape, p) {
      tape.strike(0, 1300 * p, 0.8, 0.05, WOOD);
      // Runs from 0.01 to 0.09 and so fills the time up to the second, lower knock.
      tape.hiss(0.01, 0.08, 2500, 1600, 0.3, { attack: 0.02, release: 0.03 });
      tape.strike(0.09, 850 * p, 1, 0.07, WOOD);
    },
  },
};
