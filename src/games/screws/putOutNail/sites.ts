/*
 * Paints what surrounds the wooden block: a workbench with drawers, and behind it a setting such
 * as a wall of tools or hanging lamps. `siteOf` picks the setting by stage number, `woodOf` hands
 * out the matching wood, and `sitePlace` puts the bench in front of the background layers. The
 * layers written here take half the width and height of the view, `w` and `h`, and return SVG text
 * in which y grows downwards.
 */
import saw from '~icons/fluent-emoji-flat/carpentry-saw?raw';
import clamp from '~icons/fluent-emoji-flat/clamp?raw';
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import ruler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import {
  across,
  clouds,
  hills,
  type Layer,
  type Place,
  place,
  sky,
  skyline,
  specks,
} from '../../../kits/screen/layers';
import { blockY } from './things';

/** A board on the wall with the tools in their places, below the display. */
const toolWall: Layer = ({ w, h }) => {
  const holes = across(w, 75, (x) => [150, 225, 300, 375].map((y) => disc(x, y - h, 6, ink, faded(0.08))).join(''));
  // The tools stand 150 apart, from x -300 to 300.
  const tools = [saw, hammer, clamp, wrench, ruler].map((raw, i) => placed(raw, (i - 2) * 150, 226 - h, 96));
  return [
    rect(-w, 118 - h, 2 * w, 300, 0, white, faded(0.4)),
    rect(-w, 412 - h, 2 * w, 14, 0, white, faded(0.6)),
    holes,
    `<g ${faded(0.5)}>${tools.join('')}</g>`,
  ].join('');
};
const sun =
  (x: number, colour: string): Layer =>
  ({ h }) =>
    disc(x, 300 - h, 96, colour, faded(0.4)) + disc(x, 300 - h, 70, colour);
const lamps: Layer = ({ w, h }) =>
  across(w, 250, (x) =>
    at(
      x,
      190 - h,
      area('M-60 40H60L430 1400H-430z', '#FFF6CC', faded(0.2)) +
        line('M0-200V0', '#8A7FB8', 6) +
        area('M-62 44Q-54-14 0-14T62 44z', tone.grape.hi) +
        rect(-34, 42, 68, 14, 7, '#FFF1A8'),
    ),
  );

/** The bench's paint, the wood of its blocks, and what is behind them. */
const sites: readonly { bench: ToneName; wood: string; behind: Layer[] }[] = [
  { bench: 'teal', wood: '#F4C48F', behind: [sky('#FFE0A3', '#FFF3D8'), toolWall] },
  {
    bench: 'berry',
    wood: '#F2D6A8',
    behind: [sky('#7CCBFF', '#E9F8FF'), sun(0, '#FFF2B8'), clouds, skyline('#C4E2F5', white, 120)],
  },
  {
    bench: 'sky',
    wood: '#EDB88A',
    behind: [sky('#A9E8F5', '#F2FCEB'), clouds, hills(-330, '#B5E8C9'), hills(-200, '#8FDCA4', 360)],
  },
  { bench: 'orange', wood: '#F0CFA6', behind: [sky('#B9A6F2', '#E9E0FF'), lamps] },
  {
    bench: 'leaf',
    wood: '#F4C48F',
    behind: [sky('#FF9FA8', '#FFE7C2'), sun(0, '#FFF3C8'), specks(4, 0.5), skyline('#F2A7AE', '#FFE9B0', 60)],
  },
];
/**
 * Stage numbers begin at 1 and the settings repeat: with five of them, stage 6 has the same one as
 * stage 1.
 */
const siteOf = (number: number) => sites[(number - 1) % sites.length];
export const woodOf = (number: number) => siteOf(number).wood;

/** Where the block of a stage stands: on a bench that begins below its half height. */
export function sitePlace(number: number, half: number): Place {
  const { bench, behind } = siteOf(number);
  const { hi, base, lip } = tone[bench];
  // The block's middle lies 50 below the origin here, as y points down, so its lower edge is at
  // `half` + 50 and the bench begins 26 above that. For a half height of 330 this gives 354, and
  // the front starts at 446.
  const top = half - blockY - 26;
  const front = top + 92;
  const drawer = (x: number) =>
    [
      rect(x - 114, front + 26, 228, 200, 24, mix(lip, white, 0.55)),
      rect(x - 114, front + 20, 228, 200, 24, mix(hi, white, 0.62)),
      rect(x - 44, front + 46, 88, 18, 9, mix(base, white, 0.5)),
    ].join('');
  // Later pieces cover earlier ones: the front is painted over the table top, and the drawers over
  // the front.
  const table: Layer = ({ w, h }) =>
    [
      rect(-w, top, 2 * w, 2 * h, 0, mix(base, white, 0.3)),
      rect(-w, top, 2 * w, 78, 0, mix(hi, white, 0.55)),
      rect(-w, top, 2 * w, 10, 0, white, faded(0.7)),
      rect(-w, front, 2 * w, 2 * h, 0, mix(hi, white, 0.35)),
      across(w, 250, drawer),
    ].join('');
  // What is drawn depends on the setting and on `half`, so those two make up the name.
  return place(`putOutNail ${number % sites.length} ${half}`, ...behind, table);
}
