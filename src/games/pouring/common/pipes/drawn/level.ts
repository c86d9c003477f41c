/*
 * Builds the node tree of one drawn level from its data: walls, drawing area, water, taps,
 * devices, jars, onlooker and keys. The helpers return subtrees, which drawnLevel puts together.
 * Taps and devices are handed the liquid of the theme's first need, and jars look up the same one.
 * Nesting matters beyond the picture, because the logic components find their partners by
 * searching below a node or its parent.
 */
import { ink, tone, white } from '../../../../../art/drawing/palette';
import { alien } from '../../../../../art/figures/cast';
import { key } from '../../../../../art/panels/keys';
import {
  Button,
  CircleCollider,
  component,
  Figure,
  Graphics,
  label,
  type Node,
  node,
  type Pieces,
  type Props,
  pictureNode,
} from '../../../../../engine';
import { rectCorners } from '../../../../../engine/geometry';
import { countDown } from '../../../../../flow/rules/CountDown';
import type { Spot } from '../../../../../kits/replay/solution';
import { atEdge } from '../../../../../kits/screen/playArea';
import * as art from '../art';
import { board, type DrawnLevel, drawnPortRadius, drawnWaterSpeed, spoutY, tubScale, wallThickness } from '../boards';
import { needs } from '../needs';
import { condition, LiquidType } from '../PLCDef';
import { fixedPipe, pumpHouse, waiting } from '../scenery';
import { type Theme, themes } from '../themes';
import { PipelineConnectGameLogic2 } from './PipelineConnectGameLogic2';
import { PLCAlien } from './PLCAlien';
import { PLCPort2Type } from './PLCDef2';
import { PLCDrawLogic } from './PLCDrawLogic';
import { type AniList, PLCJar } from './PLCJar';
import { PLCObscale } from './PLCObscale';
import { PLCObscaleMgr } from './PLCObscaleMgr';
import { PLCPort2 } from './PLCPort2';
import { PLCPortMgr2 } from './PLCPortMgr2';
import { PLCWaterRoot } from './PLCWaterRoot';
import { strokePaths } from './strokePaths';
import { WetPipe } from './WetPipe';

const pointOf = ([x, y]: Spot) => ({ x, y });
/**
 * A pen's y shifts its whole stroke while the path stays the same, which gives the pipes a shadow
 * at -6 and the water a glint at 3.
 */
const pen = (lineWidth: number, strokeColor: string, y = 0, strokeAlpha = 1) =>
  node('pen', { y }, [component(Graphics, { lineWidth, strokeColor, strokeAlpha })]);

/** Pens that have drawn these ways. */
function stroked(name: string, ways: readonly (readonly Spot[])[], pens: Pieces): Node {
  // The pens must be in the node before the drawing, since strokePaths looks them up there.
  const made = node(name, {}, pens);
  strokePaths(
    made,
    ways.map((way) => way.map(pointOf)),
  );
  return made;
}

const { rim, metal, bore } = art.pipeColours;
const ringColours = { [PLCPort2Type.起点]: 'berry', [PLCPort2Type.终点]: 'sun', [PLCPort2Type.其它]: 'leaf' } as const;

const port = ([x, y]: Spot, portType: PLCPort2Type, jar?: PLCJar) =>
  pictureNode('port', art.ringPicture(ringColours[portType]), { x, y }, [
    component(CircleCollider, { radius: drawnPortRadius }),
    component(PLCPort2, { portType, jar, terminalPortLine: true }),
  ]);

/** Ports of one parent pass water to each other, so every tap and every jar has a parent of its own. */
function tap([x, y]: Spot, liquid: LiquidType): Node {
  // The pipe ends 20 above the port's centre, while the water is drawn right up to it. Here the
  // water has no WetPipe and shows from the beginning.
  const ends = [pointOf([x, board.roof]), pointOf([x, y + 20])];
  return node('tap', {}, [
    fixedPipe(ends),
    stroked(
      'water',
      [
        [
          [x, board.roof],
          [x, y],
        ],
      ],
      [pen(31, art.tonesOf(liquid).base)],
    ),
    node('tank', { x, y: board.roof }, [
      component(Figure, { data: art.sourceFigure, skin: LiquidType[liquid], auto: 'daiji' }),
    ]),
    port([x, y], PLCPort2Type.起点),
  ]);
}

function device(ports: readonly Spot[], liquid: LiquidType): Node {
  // One stroke runs through the device's ports in the order they are given.
  const wet = stroked('water', [ports], [pen(26, art.tonesOf(liquid).base), component(WetPipe)]);
  // WetPipe sets this to 255 as soon as one of the ports has water. It searches the parent, so the
  // water and the ports have to stay siblings.
  wet.opacity = 0;
  return node('device', {}, [
    stroked(
      'pipe',
      [ports],
      [pen(52, ink, -6, 0.15), pen(52, tone.leaf.deep), pen(45, tone.leaf.base), pen(26, tone.leaf.deep)],
    ),
    wet,
    ports.map((spot) => port(spot, PLCPort2Type.其它)),
  ]);
}

const joys: Record<NonNullable<Theme['ending']>, AniList[]> = {
  stays: [{ aniName: 'shengli', loop: true }],
  flies: [
    { aniName: 'shengli' },
    {
      aniName: 'shengli',
      loop: true,
      useSpineComplete: false,
      resultAniMove: true,
      moveDir: { x: 260, y: 1700 },
      moveTime: 1.8,
    },
  ],
};

function jar([x, y]: Spot, n: number, { theme, jars }: DrawnLevel): Node {
  const [state] = needs[theme];
  const { ending } = themes[theme];
  const [animal, trouble] = waiting(theme, n, state);
  const figure = animal.get(Figure)!;
  // With an ending the jar gets lists of animations for winning and losing; without one it gets
  // just the figure.
  const result: Props<PLCJar> = ending
    ? { winAnims: [{ figure, anis: joys[ending] }], loseAnims: [{ figure, anis: [{ aniName: 'shibai', loop: true }] }] }
    : { animalSpine: figure };
  // Made once and used twice: it sits on the jar's node and is handed to the port, through which
  // the port manager reaches it for the result.
  const logic = component(PLCJar, result);
  // Tubs at the very edge are as small as in a full row.
  const places = jars.some(([jarX]) => Math.abs(jarX) > 240) ? 4 : 3;
  const scale = tubScale(places);
  const liquid = condition[state]!;
  // The spout hangs 14 lower over a pad and 8 higher over a tub. Over a pad the water also falls
  // 50 past the spout.
  const spout = spoutY(places) + (ending ? -14 : 8);
  const wet = stroked(
    'water',
    [
      [
        [x, y],
        [x, ending ? spout - 50 : spout],
      ],
    ],
    [pen(30, art.tonesOf(liquid).base), component(WetPipe)],
  );
  wet.opacity = 0;
  // In a tub the animal comes after the back and before the tub and its front, so it sits inside.
  return node('receiver', {}, [
    node('stand', { x, y: board.floor, scale }, [
      ending
        ? [pictureNode('pad', art.padPicture, { anchor: [0.5, 0] }), node('jar', {}, [logic, animal])]
        : [
            pictureNode('back', art.tubBack, { anchor: [0.5, 0] }),
            animal,
            node('jar', {}, [logic, component(Figure, { data: art.tubFigure, skin: LiquidType[liquid] })]),
            pictureNode('front', art.tubFront, { anchor: [0.5, 0] }),
          ],
      trouble,
    ]),
    fixedPipe([pointOf([x, y - 20]), pointOf([x, spout])]),
    wet,
    ending && pictureNode('spout', art.collarPicture, { x, y: spout, angle: 90 }),
    port([x, y], PLCPort2Type.终点, logic),
  ]);
}

/** Square and of bricks, so that nobody takes a wall for a pipe. */
function wallsOf({ walls }: DrawnLevel): Node {
  // Walls are given by their centre lines and grow by half the thickness on every side. The first
  // corner must hold the smaller x and y, or the sizes come out wrong.
  const half = wallThickness / 2;
  const boxes = walls.map(([ax, ay, bx, by]) => ({
    x: ax - half,
    y: ay - half,
    width: bx - ax + wallThickness,
    height: by - ay + wallThickness,
  }));
  const mortar = component(Graphics, { fillColor: art.brick.deep });
  const bricks = component(Graphics, { fillColor: art.brick.base });
  for (const { x, y, width, height } of boxes) {
    // The mortar stands out by 2 at the left, right and top and by 7 at the bottom, which leaves a
    // visible lower edge.
    mortar.rect(x - 2, y - 7, width + 4, height + 9, 6);
    mortar.fill();
    // The ends are squares, which neighbours share.
    const isFlat = width > height;
    const inner = (isFlat ? width : height) - 2 * wallThickness;
    // Bricks are stretched to fit: an inner length of 200 gives 5 bricks of 40. Below 19 the count
    // is 0 and only the two end squares are laid.
    const count = Math.round(inner / 38);
    let along = 0;
    for (const length of [wallThickness, ...Array.from({ length: count }, () => inner / count), wallThickness]) {
      // A margin of 1.5 on each side leaves a joint of 3 between neighbouring bricks.
      if (isFlat) bricks.rect(x + along + 1.5, y + 1.5, length - 3, height - 3, 4);
      else bricks.rect(x + 1.5, y + along + 1.5, width - 3, length - 3, 4);
      bricks.fill();
      along += length;
    }
  }
  // Lines are tested against the plain boxes, without the mortar that stands out around them.
  return node('walls', {}, [
    component(PLCObscaleMgr),
    node('mortar', {}, [mortar]),
    node('bricks', {}, [bricks]),
    boxes.map((box) => node('wall', {}, [component(PLCObscale, { worldPolygon: rectCorners(box) })])),
  ]);
}

/** On the roof, as far from the tanks as can be. */
function onlooker({ taps }: DrawnLevel): Node {
  // The distance to the nearest tap. With taps at -140 and 140, the places -280, 0 and 280 all
  // score 140, and the stable sort keeps -280, the first of them.
  const room = (x: number) => Math.min(...taps.map(([tapX]) => Math.abs(tapX - x)));
  const [x] = [-280, -140, 0, 140, 280].sort((a, b) => room(b) - room(a));
  return node('alien', { x, y: board.roof, scale: 0.85 }, [
    component(PLCAlien),
    component(Figure, { data: alien, auto: 'daiji' }),
  ]);
}

export function drawnLevel(level: DrawnLevel, number: number): Node {
  const { taps, jars, devices, seconds, byItself } = level;
  const liquid = condition[needs[level.theme][0]]!;
  const { base, hi } = art.tonesOf(liquid);
  // Twice the roof's height less 8, so a box centred on the origin ends 8 below the roof.
  const size = [board.width, 2 * (board.roof - 8)] as const;
  // The game logic sits at the root because it looks below itself for the countdown, the port
  // manager and the Button. It takes the first Button it finds, so another one placed before the
  // start key would be taken for it.
  return node('pipes', {}, [
    component(PipelineConnectGameLogic2, { needBtnStart: !byItself }),
    pumpHouse(level, number, 280, [
      wallsOf(level),
      // Its box keeps lines inside the house.
      node('draw', { size }, [
        component(PLCDrawLogic),
        node('touchNode', { size }),
        [pen(36, rim), pen(30, metal), pen(19, bore)],
      ]),
      node('water', {}, [
        component(PLCWaterRoot),
        component(Graphics, { lineWidth: 21, strokeColor: base }),
        pen(5, hi, 3),
      ]),
      node('ports', {}, [
        component(PLCPortMgr2, { waterSpeed: drawnWaterSpeed }),
        taps.map((spot) => tap(spot, liquid)),
        devices.map((ports) => device(ports, liquid)),
        jars.map((spot, n) => jar(spot, n, level)),
      ]),
      onlooker(level),
    ]),
    node('keys', {}, [
      atEdge('bottom', 80),
      countDown(seconds, { x: byItself ? 0 : -120 }),
      pictureNode('btnStart', key(216, 100, 'leaf'), { x: 104 }, [
        component(Button, { method: 'onClickStart' }),
        node('text', { y: 6 }, [label('开闸', 46, { color: white, cut: tone.leaf.deep })]),
      ]),
    ]),
  ]);
}
