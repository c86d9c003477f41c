/*
 * Draws the game's pictures as SVG and supplies the bomb's figure with its two motions. The glass
 * and the frame take their lines from the geometry in things.ts, from which level.ts also builds
 * the solid walls, so a change there moves both. That geometry counts y upwards and the pictures
 * count it downwards, hence the minus signs. The values that vary a picture also go into the name
 * it is drawn under.
 */
import bombRaw from '~icons/fluent-emoji-flat/bomb?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, line, oval, polygon, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { assemble, drawn } from '../../../art/figures/build/parts';
import type { FigureData, Motion } from '../../../engine';
import {
  ballRadius,
  chambersOf,
  edgesOf,
  handleOut,
  type Machine,
  type PinLook,
  spout,
  towerFoot,
  wallsOf,
  wallWidth,
} from './things';

const r = ballRadius;

/**
 * Without stripes the rim is grey and the middle white whatever tone is given, so `name` then
 * matters just for the drawing's name.
 */
function candy(name: ToneName, isStriped = true) {
  const { base, lip } = tone[name];
  return drawing(`crocodileCandy ball ${name}`, [-r, -r, 2 * r, 2 * r], () =>
    [
      disc(0, 0, r + 0.5, isStriped ? lip : tone.grey.lip),
      disc(0, -1, r - 2, isStriped ? base : white),
      isStriped ? line('M-9 3Q-8-10 3-9Q11-6 8 3Q4 9-1 4Q-3-1 2-1', white, 3.2, faded(0.85)) : '',
    ].join(''),
  );
}
export const whiteCandy = () => candy('grey', false);
export const candies = () => (['berry', 'sun', 'leaf', 'sky', 'grape', 'orange'] as const).map((name) => candy(name));

/** Swells and throbs for two seconds, then bursts. */
const baozha: Motion = {
  seconds: 3.2,
  pose(t, part) {
    // Seconds since the burst, with t as the share of the motion that has passed: t = 0.625 gives
    // 3.2 × 0.625 − 2 = 0. From there the body is gone and the blast grows, fading out by late =
    // 1, a little before the end at 1.2.
    const late = 3.2 * t - 2;
    const [body, blast] = [part('body'), part('blast')];
    // Squaring t makes the throb quicken towards the burst, while the steady swelling has reached
    // 1 + 0.45 × 0.625 ≈ 1.28 by then.
    body.scaleX = body.scaleY = 1 + 0.45 * t + 0.1 * Math.sin(160 * t * t);
    body.opacity = late < 0 ? 1 : 0;
    blast.scaleX = blast.scaleY = late < 0 ? 0.5 + 0.08 * Math.sin(90 * t) : 0.9 + Math.sqrt(late);
    blast.opacity = late < 0 ? 0.8 : Math.max(0, 1 - late * late);
  },
};
const daiji: Motion = {
  seconds: 1.4,
  // One whole sine wave swings the body by 4 to either side and ends where it began, so a repeat
  // shows no jump.
  pose(t, part) {
    part('body').angle += 4 * Math.sin(2 * Math.PI * t);
  },
};
const burst = () =>
  area(star(11, 98, 60), tone.berry.base) + area(star(9, 72, 44), tone.sun.base) + area(star(7, 40, 24), white);

export const bomb: FigureData = {
  name: 'crocodileCandy-bomb',
  width: 90,
  height: 90,
  parts: assemble([
    { ...drawn('blast', 'crocodileCandy blast', [-100, -100, 200, 200], [0, 0], burst), hidden: true },
    drawn('body', 'crocodileCandy bomb', [-50, -50, 110, 110], [0, 0], () => placed(bombRaw, 5, -5, 88)),
  ]),
  names: ['daiji', 'baozha'],
  // Any name but 'baozha' gets the idle swing.
  motion: (name) => (name === 'baozha' ? baozha : daiji),
};

/** Lies along x from its tip at 0; the handle is beyond `length`. */
export function pinPicture(length: number, name: ToneName, look: PinLook) {
  const t = tone[name];
  // The middle of the handle, as far beyond the wall as handleOf in things.ts puts the tap.
  const x = length + handleOut;
  const bar = (lip: string, base: string, hi: string) =>
    line(`M4 0H${x - 20}`, lip, 20) + line(`M4-1H${x - 20}`, base, 14) + line(`M8-4H${x - 24}`, hi, 4);
  const head = (rx: number, ry: number) =>
    oval(x, 0, rx + 4, ry + 4, white) + oval(x, 0, rx, ry, t.lip) + oval(x, -1, rx - 4, ry - 5, t.base);
  const leaf = `M${x - 34} 0Q${x - 6}-52 ${x + 44} 0Q${x - 6} 52 ${x - 34} 0Z`;
  const looks = {
    pin: () =>
      bar(tone.sun.lip, tone.sun.base, tone.sun.hi) + head(32, 32) + disc(x, 0, 17, t.lip) + disc(x, 1, 14, white),
    match: () => bar(material.woodLip, material.woodHi, white) + head(37, 25) + line(`M${x - 14}-11h22`, t.hi, 7),
    branch: () =>
      bar(tone.cocoa.deep, tone.cocoa.base, tone.cocoa.hi) +
      line(`M${length * 0.3} 3h22M${length * 0.65} 1h16`, tone.cocoa.deep, 3) +
      line(leaf, white, 10) +
      area(leaf, t.base) +
      line(`M${x - 34} 0H${x + 26}M${x - 12} 0l12-13M${x} 0l12 12`, t.lip, 4),
  };
  // The box ends 46 beyond the handle's middle. The pin in level.ts takes the same 46 off the
  // picture's width to centre its number there, so the two must change together.
  return drawing(`crocodileCandy ${look} ${length} ${name}`, [0, -44, x + 46, 88], looks[look]);
}

const frames = ['pink', 'teal', 'grape', 'orange', 'sky'] as const;
/**
 * Left, top, width and height. The middle is at −490 + 820 / 2 = −80, which makes machineY 80 in
 * the level.
 */
const box = [-270, -490, 540, 820] as const;
/** The middle of the machine's pictures in the level. */
export const machineY = -(box[1] + box[3] / 2);
/**
 * The bowl is left out because it changes neither picture: panes and walls both skip the last
 * chamber.
 */
const nameOf = ({ towers, split }: Machine) => `${towers.join(' ')} ${split}`;

export const machineBack = (machine: Machine) =>
  drawing(`crocodileCandy glass ${nameOf(machine)}`, box, () => {
    // The edges lie evenly around 0, so the rightmost one also serves, negated, for the left side.
    const wide = edgesOf(machine).at(-1)!;
    const half = [
      [wide, -towerFoot],
      [spout.half, -spout.top],
      [spout.half, -spout.bottom],
    ] as const;
    // The mirrored half is reversed so that the outline runs on round the funnel; in its first
    // order the sides would cross.
    const funnel = polygon([...half, ...half.map(([x, y]) => [-x, y] as const).reverse()]);
    // The last chamber is the funnel, which has its own polygon above.
    const rooms = chambersOf(machine).slice(0, -1);
    const panes = rooms.map(
      ({ left, right, floor, top }, i) =>
        rect(left, -top, right - left, top - floor, 0, i % 2 ? '#C4B2F7' : '#D0C1FB') +
        line(`M${left + 30} ${72 - top}l40-40M${left + 32} ${98 - top}l66-66`, white, 8, faded(0.45)),
    );
    return `<g opacity=".95">${area(funnel, '#B8A4F2')}${panes.join('')}</g>`;
  });

/**
 * Three strokes on one path: a rim of 24, white of 16, then dashes of 16 in the tone, whose gaps
 * let the white show as stripes.
 */
const wallLine = (d: string, { base, lip }: (typeof tone)[ToneName]) =>
  line(d, lip, wallWidth + 6) +
  line(d, white, wallWidth - 2) +
  `<path d="${d}" fill="none" stroke="${base}" stroke-width="${wallWidth - 2}" stroke-dasharray="18 18"/>`;

export function machineFrame(machine: Machine, level: number) {
  const name = frames[level % frames.length];
  return drawing(`crocodileCandy frame ${nameOf(machine)} ${name}`, box, () => {
    const d = wallsOf(machine)
      .map(([[ax, ay], [bx, by]]) => `M${ax} ${-ay}L${bx} ${-by}`)
      .join('');
    return wallLine(d, tone[name]);
  });
}

/** A piece of wall of that height, as the machine's own. */
export function gate(height: number, level: number) {
  // The same choice as in machineFrame, so that a gate matches the walls beside it: level 7 gives
  // 7 % 5 = 2, grape, in both. The box below is 24 wide to hold the rim, wallWidth + 6.
  const name = frames[level % frames.length];
  return drawing(`crocodileCandy gate ${height} ${name}`, [-12, 0, 24, height], () =>
    wallLine(`M0 0V${height}`, tone[name]),
  );
}

/** What is seen of the crocodile below its head. */
export const shoulders = () =>
  drawing('crocodileCandy shoulders', [-120, -60, 240, 200], () => {
    const { base, lip } = tone.leaf;
    const paw = (x: number) => line(`M${x * 0.5} 40L${x} -6`, lip, 38) + line(`M${x * 0.5} 38L${x} -8`, base, 30);
    return (
      paw(-98) + paw(98) + oval(0, 50, 72, 90, lip) + oval(-2, 48, 67, 86, base) + oval(14, 66, 36, 60, tone.lime.hi)
    );
  });

export const pond = (isFront: boolean) =>
  drawing(`crocodileCandy pond ${isFront}`, [-520, 0, 1040, 460], () => {
    // Eight repeats of two arcs, each 65 wide, run from −520 to −520 + 8 × 130 = 520, the full
    // width of the box. Changing the count or the arc leaves the water short or cut off.
    const waves = `M-520 14${'q32-22 65 0t65 0'.repeat(8)}`;
    if (!isFront) return area(`${waves}V460H-520Z`, material.waterLow);
    const pad =
      oval(0, 0, 58, 17, tone.leaf.lip) +
      oval(0, -4, 56, 15, tone.leaf.hi) +
      area(star(6, 20, 10), tone.pink.base) +
      disc(0, 0, 6, tone.sun.hi);
    // The name given to `fall` is the one that url(#pond) refers to, so both must change together.
    return [
      fall('pond', material.water, material.waterLow),
      area(`${waves}V460H-520Z`, 'url(#pond)', faded(0.88)),
      line(waves, material.waterHi, 8),
      at(-200, 48, pad),
      at(180, 110, pad, 0.8),
      line('M-90 120h60M20 170h80M-180 210h50', material.waterHi, 6, faded(0.6)),
    ].join('');
  });

export const scoreSign = () =>
  drawing('crocodileCandy sign', [-85, -42, 170, 170], () =>
    [
      rect(-9, 20, 18, 108, 5, material.woodLip),
      rect(-85, -34, 170, 84, 24, ink, faded(0.18)),
      rect(-85, -42, 170, 84, 24, material.wood),
      rect(-77, -35, 154, 68, 18, tone.paper.base),
    ].join(''),
  );
