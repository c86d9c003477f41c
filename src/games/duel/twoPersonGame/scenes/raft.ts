/*
 * Builds a counting duel in which each move loads a boat or an ice floe that sinks under its last
 * piece, and draws the sky for such seas. raftScene lays out a pile of faint pieces and puts hull,
 * sailor and pile on one node, so that they dip and tilt together. The scene it returns hands the
 * table this pile and onPlayed, which lowers the raft while pieces remain; onEnd, given to
 * HGGameBody, does the sinking.
 */
import parcel from '~icons/fluent-emoji-flat/package?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import { material, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, line, rect } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import { mouse, polarBear } from '../../../../art/figures/cast';
import { cloudMarkup } from '../../../../art/things/nature';
import { component, ease, Figure, node, pictureNode, tween } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import type { Scene } from '../../common/counting/table';
import { figureNode } from '../../common/turns/look';
import { beads } from './beads';
import { HGGameBody } from './HGGameBody';

/** Below the middle of the screen. */
const waterLine = 200;

export const seaSky = (isPolar: boolean) => (width: number, height: number) =>
  drawing(
    `twoPersonGame sky ${isPolar} ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      // Both shores have their base at 210, just under the lowest trough of the waves at 200 + 9,
      // so the water covers the flat edge.
      const far = isPolar
        ? area('M-520 210L-330-10L-270 60L-190-50L10 210ZM90 210L270 10L330 70L400 0L560 210Z', '#E6F0FF')
        : area('M-520 210Q-330 20-120 210ZM130 210Q340-10 560 210Z', '#8FDDB2');
      return [
        isPolar ? fall('sky', '#6F7FE0', '#D9D2FF', '#FFFFFF') : fall('sky', '#45B4F7', '#CDEFFF', '#FFFFFF'),
        rect(-width / 2, -height / 2, width, height, 0, 'url(#sky)'),
        disc(250, -150, 62, tone.sun.hi, faded(0.9)),
        at(-250, -140, cloudMarkup, 0.9, 0, faded(0.85)),
        far,
      ].join('');
    },
    0,
  );

const water = (width: number, height: number) =>
  drawing(
    `twoPersonGame water ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      // One repeat is 100 wide, a rise and a dip of 9 each, since a quadratic curve reaches half
      // of its control point's 18. Rounding up covers the whole width: 750 takes 8 repeats, which
      // is 800.
      const crest = `M${-width / 2} ${waterLine}${'q25-18 50 0t50 0'.repeat(Math.ceil(width / 100))}`;
      const body = area(`${crest}V${height / 2}H${-width / 2}Z`, 'url(#water)', faded(0.93));
      return fall('water', material.water, material.waterLow, tone.sky.lip) + body + line(crest, material.waterHi, 9);
    },
    0,
  );

const boat = () =>
  drawing('twoPersonGame boat', [-320, 0, 640, 170], () =>
    [
      area('M-316 8H316Q290 170 190 170H-190Q-290 170-316 8Z', tone.berry.base),
      line('M-278 92H278', white, 14),
      rect(-324, 0, 648, 30, 14, material.woodHi),
      ...[-150, -50, 50, 150].map((x) => disc(x, 56, 17, white) + disc(x, 56, 11, tone.sky.base)),
    ].join(''),
  );
const floe = () =>
  drawing('twoPersonGame floe', [-320, 0, 640, 170], () =>
    [
      area('M-316 16H316L290 110L190 170L40 140L-130 170L-286 120Z', material.iceLip),
      area('M-316 16H120L40 140L-130 170L-286 120Z', material.ice),
      rect(-324, 0, 648, 36, 18, white),
    ].join(''),
  );

/** Something that floats, lower with every piece of its load; the last one sinks it. */
export function raftScene(amount: number, isPolar: boolean): Scene {
  const { board, places, markSize } = beads(amount);
  // Bigger loads get more but smaller pieces in a row, so a full row stays 440 to 480 wide: 4 ×
  // 110, 5 × 90 or 6 × 80. The limits 12 and 20 must stay the same in both lines.
  const across = amount > 20 ? 6 : amount > 12 ? 5 : 4;
  const size = amount > 20 ? 80 : amount > 12 ? 90 : 110;
  const load = isPolar ? emoji('penguin', penguin, size) : emoji('package', parcel, size + 8);
  // Rows fill from the left and stack upwards around x 50, clear of the sailor. With 12 pieces the
  // first lies at x -1.5 × 110 + 50 = -115 and y 0.48 × 94.6, about 45; the next row is 94.6
  // higher.
  const spots = Array.from({ length: amount }, (_, i) => ({
    x: ((i % across) - (across - 1) / 2) * size + 50,
    y: (Math.floor(i / across) + 0.48) * size * 0.86,
  }));
  // Reversed, so that the first spot, at the bottom left, is the last child and the top row comes
  // first.
  const pile = node('pile', {}, spots.map((spot) => pictureNode('load', load, { ...spot, opacity: 45 })).reverse());
  const sailor = figureNode('sailor', isPolar ? polarBear : mouse, { x: -255, scale: 1.15 });
  const dry = -80;
  // Refers to raft, which is declared further down, so it must not run before the scene is built.
  const onEnd = () => {
    sailor.get(Figure)!.play('xialuo', true);
    tween(raft).to(0.3, { angle: -14 }, ease.quadOut).to(0.8, { y: -330, angle: -24 }, ease.quadIn).start();
  };
  const raft = node('raft', { y: dry }, [
    component(HGGameBody, { onEnd, endSound: 'sink' }),
    pictureNode('hull', isPolar ? floe() : boat(), { y: -85 }),
    sailor,
    pile,
  ]);
  const onPlayed = (played: number) => {
    // The last piece belongs to onEnd; a second tween here would pull at the same y while the raft
    // sinks.
    if (played === amount) return;
    if (played > amount - 5) sailor.get(Figure)!.play('jinzhang', true);
    // The depth follows the share already played: with 20 pieces, 10 of them bring the raft from
    // -80 to -128, and 19 to about -171.
    tween(raft)
      .to(0.3, { y: dry - (96 * played) / amount }, ease.backOut)
      .start();
  };
  return { nodes: [raft, backdrop(water), board], places, markSize, pile, reach: { x: 50, y: 30 }, onPlayed };
}
