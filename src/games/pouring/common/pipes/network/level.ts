/*
 * Builds the node tree of a hose level from its data. `networkLevel` makes the shared layers for
 * hoses, pipes and heads, then `groupOf` builds each network and adds its fixed pipes to them, and
 * `portOf` adds the heads. The layers therefore have to exist before the groups are built. What
 * stays with a port goes into its group's node, while heads lie in their own layer in board
 * coordinates. The prefabs here serve the curves and sprays that are made at run time.
 */
import { crab } from '../../../../../art/figures/cast';
import { battery } from '../../../../../art/things/power';
import {
  assign,
  CircleCollider,
  component,
  Figure,
  Graphics,
  MeshSprite,
  type Node,
  node,
  Particles,
  type Point,
  pictureNode,
  prefab,
} from '../../../../../engine';
import * as art from '../art';
import {
  board,
  type GroupData,
  headRadius,
  headRest,
  mouthRadius,
  type NetworkLevel,
  type PortData,
  spoutGap,
  tubHeight,
} from '../boards';
import { hoseHandle } from '../flow/FlowPort';
import { PLCLinePoint } from '../flow/PLCLinePoint';
import { PLCPipeLine } from '../flow/PLCPipeLine';
import { PLCUtil, sampleStep } from '../flow/PLCUtil';
import type { ThemeName } from '../needs';
import { LiquidType, MachineType, PortOutType } from '../PLCDef';
import { fixedPipe, pumpHouse, waiting } from '../scenery';
import { FixedMouth } from './FixedMouth';
import { HoseReach } from './HoseReach';
import { PipelineConnectGameLogic } from './PipelineConnectGameLogic';
import { PLCAnimal } from './PLCAnimal';
import { PLCAttackAnimal } from './PLCAttackAnimal';
import { PLCEditorDraw } from './PLCEditorDraw';
import { PLCEditorLine } from './PLCEditorLine';
import { PLCMachine } from './PLCMachine';
import { PLCPipeCurve } from './PLCPipeCurve';
import { PLCPipeGroup } from './PLCPipeGroup';
import { PLCPipeHead } from './PLCPipeHead';
import { PLCPipelinePort } from './PLCPipelinePort';

/**
 * One ribbon for each liquid and one for the hose itself, which goes under `LiquidType.Pipe`, the
 * same type with which a port creates its hose.
 */
const textures = [
  { liquidType: LiquidType.Pipe, curveWidth: art.pipeWidth, source: art.hoseRibbon },
  ...art.liquids.map((liquidType) => ({
    liquidType,
    curveWidth: art.liquidWidth,
    source: art.liquidRibbon(liquidType),
  })),
];

/**
 * The keys have to match the names that `levelPrefab` puts behind `prefab/`.
 */
export const networkPrefabs = {
  'prefab/Curve': prefab('Curve', () =>
    node('Curve', {}, [component(PLCPipeCurve, { textures }), node('mesh', {}, [component(MeshSprite)])]),
  ),
  'prefab/PipeOutParticle': prefab('PipeOutParticle', () =>
    node('PipeOutParticle', {}, [
      component(Particles, {
        // Its node is turned a quarter further than the opening that it leaves.
        recipe: {
          pictures: [art.droplet],
          count: 0,
          stream: true,
          life: [0.12, 0.24],
          speed: [170, 260],
          angle: -90,
          spread: 20,
          scale: [1.15, 0.5],
          opacity: [1, 0.5],
        },
      }),
    ]),
  ),
};

/** What is told to whoever pulls at something fixed. */
const fixed = {
  funnel: '漏斗不动，拖水龙头来接',
  outlet: '出口不动，把水管拉上来',
  tank: '水箱不动，拖水龙头',
  tankOverOutlet: '水箱不动，把水管拉上来',
};
/** Opening downwards, it waits for a hose from below. */
const isOutlet = (port: PortData) => port.is === 'mouth' && port.facing < 0;

/** What the ports of a level are built into, and whom they serve. */
interface Site {
  theme: ThemeName;
  /**
   * The receivers of the whole level, not of one group: a receiver's place here picks its figure,
   * so the count runs on from group to group.
   */
  ends: readonly PortData[];
  hoses: Node;
  pipes: Node;
  heads: Node;
}

/** Answers the port's own node, and what stands for it in its group. */
function portOf(data: PortData, group: GroupData, { theme, ends, hoses, heads }: Site): [port: Node, whole: Node] {
  const [x, y] = data.at;
  if (data.is === 'end') {
    const port = node('port', { x, y }, [component(PLCPipelinePort), node('mouth', { angle: -90 })]);
    const tub = container(theme, ends.indexOf(data), data.state);
    // The tub stands on the floor and is scaled to end `spoutGap` below the port. With a port 300
    // above the floor, a gap of 20 and a tub 200 high, the scale would be 280 / 200 = 1.4. The
    // port has to lie higher than the gap above the floor, or the scale is not positive.
    assign(tub, { x, y: board.floor, scale: (y - board.floor - spoutGap) / tubHeight });
    // The two answers differ only here: the group needs the port itself, the tree needs the
    // receiver around it.
    return [port, node('receiver', {}, [node('holder', {}, [port]), tub])];
  }
  const port = node('port', { x, y });
  const logic = port.addComponent(PLCPipelinePort, { outType: PortOutType.Process });
  if (data.is === 'mouth') {
    // This collider is what a dragged head meets, and `networkLevel` also tells mouths from other
    // ports by it. A head's collider sits on the head's own node, so its port does not count as a
    // mouth.
    port.addComponent(CircleCollider, { radius: mouthRadius });
    const words = isOutlet(data) ? fixed.outlet : fixed.funnel;
    port.add(pictureNode('mouth', art.mouthPicture, { angle: data.facing }, [component(FixedMouth, { heads, words })]));
  } else if (data.is === 'head') {
    port.add(pictureNode('collar', art.collarPicture, { angle: data.facing }));
    // The head rests off its collar on the side it faces: `headRest` above for a facing of 90, as
    // much below for -90. `isBehind` later compares this resting place with the port's. The shift
    // is vertical only, so a facing of 0 would leave the head on the collar.
    logic.headNode = node(
      'head',
      { x, y: y + Math.sign(data.facing) * headRest, angle: data.facing, size: [100, 100] },
      [
        component(CircleCollider, { radius: headRadius }),
        component(PLCPipeHead, { lineLength: data.reach, drawRoot: hoses }),
        node('ctrl', { x: -hoseHandle }),
        pictureNode('look', art.headPicture, { zIndex: 1 }),
      ],
    );
    // Heads go into the shared layer, where each finds the others as its siblings and where board
    // coordinates hold.
    heads.add(logic.headNode);
  } else {
    const isSource = data.is === 'source';
    if (isSource) logic.outType = PortOutType.Out;
    logic.machineNode = node('machine', {}, [
      component(PLCMachine, { type: isSource ? MachineType.Out : MachineType.Converter, liquidType: data.liquid }),
      component(Figure, { data: isSource ? art.sourceFigure : art.converterFigure, auto: 'daiji' }),
    ]);
    // Added before the machine, because the port reads the spray's direction from its first child.
    port.add(node('mouth', { angle: -90 }));
    port.add(logic.machineNode);
    // With an outlet in the same group the hose has to be brought up to it, so the hint names that
    // move instead of dragging the tap.
    const words = group.ports.some(isOutlet) ? fixed.tankOverOutlet : fixed.tank;
    if (isSource) port.add(node('tank', { y: 40, size: [150, 160] }, [component(FixedMouth, { heads, words })]));
  }
  return [port, port];
}

/**
 * The tub's front at 2 covers the liquid at 1, and the signs of trouble at 3 lie over both. A
 * figure that waits for `neng` also gets two batteries in the same place, of which only the empty
 * one shows at first.
 */
function container(theme: ThemeName, n: number, state: LiquidType): Node {
  const charge = (name: string, colour: 'off' | 'leaf', active: boolean) =>
    pictureNode(name, battery(colour, 46), { x: -50, y: 96, active });
  const [animal, trouble] = waiting(theme, n, state, [
    component(PLCAnimal, { orignalState: state }),
    state === LiquidType.neng && [charge('empty', 'off', true), charge('charged', 'leaf', false), node('beAttackNode')],
  ]);
  return node('container', {}, [
    component(PLCMachine, { type: MachineType.Container }),
    pictureNode('back', art.tubBack, { anchor: [0.5, 0] }),
    node('liquid', { zIndex: 1 }, [component(Figure, { data: art.tubFigure })]),
    node('bing', { zIndex: 1, active: false }, [component(Figure, { data: art.tubFigure, skin: 'bin' })]),
    animal,
    pictureNode('front', art.tubFront, { anchor: [0.5, 0], zIndex: 2 }),
    trouble,
  ]);
}

function groupOf(data: GroupData, i: number, site: Site, preview: PLCEditorDraw): Node {
  const { ports, lines } = data;
  // The order of `ports` has to be kept, since a port's place in the group's list becomes its id.
  const built = ports.map((port) => portOf(port, data, site));
  const allLine = lines.map(({ ends, vertices }) => {
    // Two vertices make one line point, a place and its control: six vertices give three points.
    // They start out blank.
    const points = Array.from({ length: vertices.length / 2 }, () => new PLCLinePoint());
    return new PLCPipeLine(...ends, points, node('liquid'));
  });
  const group = component(PLCPipeGroup, { groupId: i + 1, portNodes: built.map(([port]) => port), allLine });
  const shaper = component(PLCEditorLine, { _pipeGroup: group, _graphic: preview });
  // The vertices of all lines go to the shaper as one list, in the order of the lines. This has to
  // come before the lines are sampled below, because the points were made without places.
  shaper.vertices = lines.flatMap(({ vertices }) => vertices.map(([x, y]) => ({ x, y })));
  for (const line of allLine) {
    const way: Point[] = [];
    line.init();
    PLCUtil.getLinePoints(sampleStep, line.points, way);
    // Each with its own liquid right over it, so that crossings can be read.
    site.pipes.add(fixedPipe(way));
    site.pipes.add(line.root!);
  }
  return node(`group${i + 1}`, {}, [group, shaper, built.map(([, whole]) => whole)]);
}

export function networkLevel(level: NetworkLevel, number: number): Node {
  const ends = level.groups.flatMap(({ ports }) => ports.filter((port) => port.is === 'end'));
  const site = { theme: level.theme, ends, hoses: node('curveRoot'), pipes: node('pipes'), heads: node('heads') };
  const graphic = component(Graphics);
  const preview = component(PLCEditorDraw, { graphic });
  const previewNode = node('preview', {}, [graphic, preview]);
  const groups = node('groups', {}, [previewNode, level.groups.map((data, i) => groupOf(data, i, site, preview))]);
  preview.draw();
  // Searched once the groups stand, since the ports are made while they are built.
  const mouths = groups.all(PLCPipelinePort).filter((port) => port.node.get(CircleCollider));
  // The attacker is there only if some receiver waits for `neng`. It stands at -125 when the
  // number of receivers is odd and at 0 when it is even, so three put it at the left.
  return node('pipes', {}, [
    component(PipelineConnectGameLogic),
    pumpHouse(level, number, 290, [
      node('reach', {}, [component(Graphics), component(HoseReach, { mouths })]),
      site.hoses,
      site.pipes,
      site.heads,
      groups,
      ends.some(({ state }) => state === LiquidType.neng) &&
        node('attacker', { x: ends.length % 2 ? -125 : 0, y: board.floor - 44, scale: 0.8 }, [
          component(PLCAttackAnimal),
          component(Figure, { data: crab, auto: 'daiji' }),
        ]),
    ]),
  ]);
}
