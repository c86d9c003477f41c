import { tone } from '../../../../art/drawing/palette';
import { cableLook } from '../../../../art/things/lines';
import { component, node } from '../../../../engine';
import { LookLine } from '../../../../kits/drawing/LookLine';

const strokeColor = tone.grape.base;

/** What a `ShieldLine` needs below it: its ink, and a touch area over every screen. */
export const pen = (touchName: string) => [
  node('ink', {}, [
    component(LookLine, { lineWidth: 18, strokeColor, looks: new Map([[strokeColor, cableLook('grape', 14)]]) }),
  ]),
  node(touchName, { size: [1000, 2000] }),
];
