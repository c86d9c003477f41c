/*
 * Lays the short sounds of hands on buttons, cards, pieces and boxes, each as a mix of glides,
 * strikes and bands of noise. The factor p comes from a name's place in its list, so reordering
 * names retunes them, while noises written without p stay the same. Starts, lengths and decays are
 * in seconds, and what reaches past a recipe's own length is cut off.
 */
import { DRUM, MARIMBA, type Recipe, ROUND, WOOD } from './recipe';
import type { Tape } from './tape';

/** A wooden key that gives way under the finger; `to` is where its pitch ends. */
function key(tape: Tape, p: number, to: number): void {
  // For the second name of a list p is about 1.122, so with 700 as its end the slide runs from
  // 1122 down to 786.
  tape.glide(0, 0.06, 1000 * p, to * p, 1, { tone: ROUND, attack: 0.002, decay: 0.1, release: 0.02 });
  tape.strike(0, 520 * p, 0.5, 0.07, WOOD);
  tape.hiss(0, 0.012, 2600, 1800, 0.12, { attack: 0.001, release: 0.008 });
}

/** A playing card that snaps off the finger. */
function flick(tape: Tape, at: number, p: number, gain = 1): void {
  tape.hiss(at, 0.05, 1700 * p, 3600 * p, gain, { q: 1.1, attack: 0.008, release: 0.02, decay: 0.12 });
  // The knock comes 22 ms in, when the noise has long finished its swell of 8 ms: the card brushes
  // first and snaps after.
  tape.strike(at + 0.022, 620 * p, gain * 0.5, 0.05, WOOD);
}

/** What the player's hands do to buttons, pieces, cards and boxes. */
export const taps: Record<string, Recipe> = {
  tick: {
    names: 'click click1 Button button 点击 dianji yangclick',
    seconds: 0.08,
    lift: -1,
    make: (tape, p) => key(tape, p, 700),
  },
  untick: { names: 'close', seconds: 0.09, lift: -1, make: (tape, p) => key(tape, p, 400) },
  lift: {
    names: 'xuanzhong naqi 拿取 putton 点击选中 手牌弹起音效 点击水果音效 点击鱼音效 点击食材音效 人物',
    seconds: 0.11,
    lift: -1,
    make(tape, p) {
      tape.glide(0, 0.1, 400 * p, 800 * p, 1, { tone: ROUND, attack: 0.008, decay: 0.2, release: 0.04 });
      tape.strike(0.01, 800 * p, 0.25, 0.09, MARIMBA);
    },
  },
  place: {
    names: 'fangxia fang 原地放下 移动放入另一槽位音效 移动牌音效 danpaifanghao fangqizi 水果放入箱子音效',
    seconds: 0.12,
    lift: -1,
    make(tape, p) {
      tape.strike(0, 200 * p, 0.9, 0.13, DRUM);
      tape.strike(0, 460 * p, 0.75, 0.1, WOOD);
      tape.hiss(0, 0.03, 900, 500, 0.25, { q: 0.8, attack: 0.002, release: 0.02 });
    },
  },
  clack: {
    names: '麻将',
    seconds: 0.12,
    lift: -1,
    make(tape, p) {
      for (const [at, gain] of [
        [0, 1],
        [0.045, 0.7],
      ]) {
        tape.strike(at, 2500 * p, gain, 0.045, WOOD);
        tape.strike(at, 1150 * p, gain * 0.6, 0.05, WOOD);
      }
    },
  },
  card: {
    names: '发牌 fapai2 PaiFa 翻牌 点击出牌音效',
    seconds: 0.09,
    lift: -1,
    make: (tape, p) => flick(tape, 0, p),
  },
  riffle: {
    names: 'xipai 洗牌',
    seconds: 0.55,
    make(tape, p) {
      let at = 0;
      for (let i = 0; i < 14; i++) {
        flick(tape, at, p * (0.9 + i * 0.02), 0.6 + 0.03 * i);
        // The gaps shrink from 55 ms to about 18 ms, so the shuffle speeds up. The last flick
        // starts near 0.473 and its knock rings until 0.545, just inside the 0.55 of tape; more
        // flicks or wider gaps would be cut.
        at += 0.055 - i * 0.0031;
      }
    },
  },
  unlock: {
    names: 'dakaichouti 开槽 kaiqicaowei',
    seconds: 0.4,
    make: (tape, p) => slideOpen(tape, p),
  },
  unwrap: {
    names: 'Open_Gift_Bag',
    seconds: 0.45,
    make(tape, p) {
      for (let i = 0; i < 16; i++) {
        // Start and pitch are drawn first, then the noise draws once for each sample, so a new
        // length here also moves the rustles after it.
        tape.hiss(tape.random() * 0.24, 0.02, 1700 + 1500 * tape.random(), 2000, 0.7, { q: 2, attack: 0.002 });
      }
      slideOpen(tape, p * 1.2);
    },
  },
  pop: {
    names: 'xiaochu xiaochu1 dangexiaochu 气球爆炸 破裂 消除',
    seconds: 0.1,
    make(tape, p) {
      tape.glide(0, 0.07, 500 * p, 1300 * p, 1, { tone: ROUND, attack: 0.004, decay: 0.14, release: 0.03 });
      tape.hiss(0, 0.02, 1200, 2400, 0.2, { attack: 0.001, release: 0.015 });
    },
  },
  plug: {
    names: 'cha',
    seconds: 0.16,
    make(tape, p) {
      tape.strike(0, 900 * p, 0.5, 0.04, WOOD);
      tape.strike(0.05, 420 * p, 1, 0.1, WOOD);
      tape.strike(0.05, 210 * p, 0.7, 0.1, DRUM);
    },
  },
  wait: {
    names: '稍等',
    seconds: 0.16,
    lift: -1,
    make(tape, p) {
      for (const at of [0, 0.08]) tape.strike(at, 330 * p, 1, 0.06, WOOD);
    },
  },
  unplug: {
    names: 'ba chou',
    seconds: 0.16,
    make(tape, p) {
      // A click played backwards: it swells and breaks off.
      tape.glide(0, 0.07, 260 * p, 520 * p, 0.9, { tone: ROUND, attack: 0.065, release: 0.005 });
      // It starts 2 ms before the swell is over, so that the knock falls on the break.
      tape.strike(0.068, 950 * p, 0.8, 0.07, WOOD);
    },
  },
};

/** A wooden drawer that slides and knocks against its stop. */
function slideOpen(tape: Tape, p: number): void {
  tape.hiss(0, 0.22, 500 * p, 1100 * p, 0.4, { q: 1.5, attack: 0.08, release: 0.05 });
  for (let i = 0; i < 7; i++) tape.strike(0.02 + i * 0.029, (300 + i * 18) * p, 0.14, 0.04, WOOD);
  // The sliding noise ends at 0.22 and the last small tick starts at 0.194, so the drawer stops
  // before it knocks.
  tape.strike(0.23, 330 * p, 1, 0.14, WOOD);
  tape.strike(0.23, 190 * p, 0.7, 0.12, DRUM);
}
