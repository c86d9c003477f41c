/*
 * Draws the code pad and sets its ten keys and its display at the screen's lower edge. A key calls
 * clickNum with its digit, and LittleDetectiveGameLogic looks the display up as labelBox/numLabel,
 * so these names have to match. The display's 368 is 90 above the pad's middle, right on the dark
 * window of the casing.
 */
import { ink, night, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, rect } from '../../../art/drawing/shapes';
import { key } from '../../../art/panels/keys';
import { Button, component, label, type Node, node, pictureNode } from '../../../engine';
import { atEdge } from '../../../kits/screen/playArea';

const { navy } = tone;

const casing = () =>
  drawing('littleDetective/pad', [0, 0, 702, 256], () =>
    [
      rect(0, 54, 702, 210, 36, ink, faded(0.18)),
      rect(0, 44, 702, 212, 36, navy.lip),
      rect(0, 44, 702, 202, 36, navy.base),
      rect(186, 0, 330, 100, 30, navy.base),
      rect(200, 8, 302, 60, 22, night),
      ...[24, 678].flatMap((x) => [72, 220].map((y) => disc(x, y, 6, navy.hi))),
    ].join(''),
  );

/** From the screen's lower edge to the pad's middle, and to its top. */
const padY = 278;
/**
 * 128 is half the casing's height of 256, so the top is at 406.
 */
export const padTop = padY + 128;

/**
 * Five keys to a row, 127 apart: the 6 has i = 5, so column 0, and starts the lower row at x =
 * -254.
 */
const digitKey = (digit: string, i: number) =>
  pictureNode(`num${digit}`, key(118, 84, 'paper'), { x: ((i % 5) - 2) * 127, y: i < 5 ? 14 : -74 }, [
    component(Button, { method: 'clickNum', text: digit }),
    node('digit', { y: 4 }, [label(digit, 50)]),
  ]);

/** The code pad and its display, just above the keys of any screen. */
export const codePad = (): Node[] => [
  pictureNode('pad', casing(), {}, [atEdge('bottom', padY), [...'1234567890'].map(digitKey)]),
  node('labelBox', {}, [atEdge('bottom', 368), node('numLabel', {}, [label('????', 52, { color: white })])]),
];
