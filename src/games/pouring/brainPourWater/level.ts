/*
 * Builds the node tree of one level and the figures that its scenes load by name. The level number
 * picks a scene, the scene's story picks the cup shapes, and from these the places of all cups are
 * worked out. The story's entry in the table of tellings then makes the logic, the things behind
 * the cups and the target. Throughout, the target comes after the ordinary cups, both in the list
 * of places and in the cups node, so its index equals the number of cups.
 */
import { white } from '../../../art/drawing/palette';
import { explosion } from '../../../art/figures/effects';
import { bubble, plaque, toast } from '../../../art/panels/panels';
import { wallpaper } from '../../../art/scenery/wallpaper';
import { type WorldName, world } from '../../../art/scenery/worlds';
import { shelf } from '../../../art/things/wood';
import { AutoLoad } from '../../../core/loading/AutoLoad';
import {
  type Component,
  component,
  Figure,
  label,
  type Node,
  node,
  type Pieces,
  type Point,
  type Prefab,
  pictureNode,
  prefab,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { clickInput } from '../../../kits/input/clickInput';
import { bubbles } from '../../../kits/pouring/bubbles';
import { CupNodeLogic } from '../../../kits/pouring/CupNodeLogic';
import { type CupPlace, coaster, cupBuild, cupNode, cupSize } from '../../../kits/pouring/cupNode';
import { type CupSlots, cupSlots } from '../../../kits/pouring/cups';
import { pourGuide } from '../../../kits/pouring/PourGuide';
import { pourTaps } from '../../../kits/pouring/pourTaps';
import { slotHeight } from '../../../kits/pouring/Water';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { sideboard } from '../../../kits/screen/sideboard';
import { Appear } from './Appear';
import {
  brushPicture,
  drumRims,
  flame,
  frame,
  guest,
  lamps,
  noseCone,
  rocketBack,
  sheet,
  thought,
  tower,
  tree,
  treeTag,
  wantedTag,
  wetTip,
} from './art';
import { BPWCupMgr } from './BPWCupMgr';
import { BPWDialog } from './BPWDialog';
import { BPWRoleLogic } from './BPWRoleLogic';
import { BrainPourWaterGameLogic } from './BrainPourWaterGameLogic';
import { BrainPourWaterGameLogic2 } from './BrainPourWaterGameLogic2';
import { BrainPourWaterGameLogic3 } from './BrainPourWaterGameLogic3';
import { BrainPourWaterGameLogic4 } from './BrainPourWaterGameLogic4';
import { BrainPourWaterLevelConfigJson } from './BrainPourWaterLevelConfig.json';
import type { BrainPourWaterLevel } from './board';
import { Lid } from './Lid';
import { painted, wordOf } from './pictures';
import { colourWord, type Scene, type Story, scenes } from './stories';

type Shape = NonNullable<CupPlace['shape']>;

/** The whole scene, which is fitted to the screen, and how far above its middle the story's own middle lies. */
const sceneSize = [702, 1290] as const;
/**
 * With y growing upwards, the lower shelf at -800 comes to -610 in the scene, whose lower edge is
 * at -645.
 */
const storyY = 190;
/** What the cups stand on, in one row and in two; the target is in the first. */
const shelves = { one: [-620], two: [-400, -800] };
/**
 * Stages of the filling, from 0 for untouched to 4 for full; the tree and the rocket add a stage 5
 * of their own.
 */
const quarters = [0, 1, 2, 3, 4];

/**
 * The target takes up `wide` times the room of one cup in its row. `raised` lifts it off the shelf
 * and is multiplied by the target's own scale.
 */
const looks: Record<Story, { cup: Shape; target: Shape; wide: number; raised?: number }> = {
  picture: { cup: 'tube', target: 'jar', wide: 1.25 },
  guest: { cup: 'tube', target: 'jar', wide: 1.25 },
  pot: { cup: 'glass', target: 'jar', wide: 1.2 },
  tree: { cup: 'tube', target: 'jar', wide: 1.25 },
  rocket: { cup: 'drum', target: 'tube', wide: 1.9, raised: 48 },
};
/** Where rockets start. */
const launchPads: readonly WorldName[] = ['park', 'canyon', 'sea', 'street', 'night'];

/** How wide a cup with its rim is. */
const widths: Partial<Record<Shape, number>> = { tube: 117, glass: 136, drum: 132 };

/**
 * Up to three cups share one shelf with the target; from four on there are two shelves.
 */
const shelvesFor = (cups: number) => (cups > 3 ? shelves.two : shelves.one);

/** The target stands between the cups of the upper row; its place is the last. */
function arrange(cups: number, { cup, target, wide, raised = 0 }: (typeof looks)[Story]): CupPlace[] {
  // With a single shelf `lower` is undefined, and the choices below hang on that.
  const [upper, lower] = shelvesFor(cups);
  const above = lower ? 2 : cups;
  // The room for one cup from side to side. Three tubes and a jar share 686 / 4.25, about 161
  // each; two tubes and a jar could have 211 and are held to 180.
  const reach = Math.min(180, (sceneSize[0] - 16) / (above + wide));
  // The scale at which a cup with its rim still fits its room: 161 / 117 gives about 1.38 for
  // three tubes, just under the limit of 1.4. Each shape used for ordinary cups needs an entry in
  // `widths`; a jar has none, as it is only ever a target.
  const size = Math.min(lower ? 1.1 : 1.4, reach / widths[cup]!);
  // An odd cup goes to the left of the target: of three, two stand before it and one after.
  const before = Math.ceil(above / 2);
  // The left edge of the row, chosen so that cups and target together are centred on x = 0.
  const left = (-(above + wide) / 2) * reach;
  // A place holds the middle of a cup, so half its height is added to the shelf; cups of different
  // heights then stand level.
  const place = (x: number, feet: number, shape: Shape, own = size): CupPlace => ({
    x,
    y: feet + cupSize(shape, own).height / 2,
    size: own,
    shape,
    reach,
  });
  // This is 0 when there is one shelf, so the lower row below stays empty and the undefined
  // `lower` does no harm.
  const below = cups - above;
  // A rocket stands higher, on its fins, and is larger than what it is filled from.
  const targetSize = raised ? 1.2 * size : size;
  // The order has to match the board: place i belongs to cup i, and the target is last. Cups after
  // the gap are moved on by `wide`. Three tubes stand at about -262, -101 and 262, with the jar at
  // 81 between the last two.
  return [
    ...Array.from({ length: above }, (_, i) => place(left + (i + 0.5 + (i < before ? 0 : wide)) * reach, upper, cup)),
    ...Array.from({ length: below }, (_, i) => place((i - (below - 1) / 2) * reach, lower, cup)),
    place(left + (before + wide / 2) * reach, upper + raised * targetSize, target, targetSize),
  ];
}

// ── Cups ──

/** One for each slot, the top one first. */
function slotBubbles(shape: Shape): { nodes: Node[]; qPSpine: Figure[] } {
  const { height } = cupSize(shape, cupBuild);
  // Index 0 gets the largest y. Subtracting 0.5 turns a share counted from the bottom of the cup
  // into one counted from its middle, and the 0.5 beside i aims at the middle of the slot.
  const nodes = Array.from({ length: cupSlots }, (_, i) =>
    node('bubbles', { y: (slotHeight * (cupSlots - i - 0.5) - 0.5) * height, scale: cupBuild, active: false }, [
      component(Figure, { data: bubbles }),
    ]),
  );
  return { nodes, qPSpine: nodes.map((one) => one.get(Figure)!) };
}

/**
 * `more` is spread first, so it can't replace the bubbles or the pieces over the cup. A place
 * without a shape is measured as a tube.
 */
function cup(slots: CupSlots, place: CupPlace, over: Pieces, more: Partial<CupNodeLogic> = {}): Node {
  const { nodes, qPSpine } = slotBubbles(place.shape ?? 'tube');
  return cupNode('cup', slots, place, CupNodeLogic, { ...more, qPSpine, over: [nodes, over] });
}

/**
 * Starts with four empty slots and is marked as a cup that only receives, with the wanted colour
 * as its goal. The tag comes before the other pieces.
 */
const target = (wants: number, place: CupPlace, over: Pieces = [], sign = wantedTag(wants)): Node => {
  const tag = pictureNode('tag', sign, {
    y: -0.08 * cupSize(place.shape, cupBuild).height,
    scale: cupBuild,
  });
  return cup([0, 0, 0, 0], place, [tag, over], { isOnlyGetWater: true, desColorId: wants });
};

/** A brush stands in the target, behind the glass. */
function brushIn(cupLook: Node, wants: number): Node {
  const made = pictureNode('brush', brushPicture, { x: 8, y: cupLook.height / 2 - 6, scale: 1.1 }, [
    pictureNode('wet', wetTip(wants), { active: false }),
  ]);
  // The index matters: it slips the brush in among the layers of the cup instead of on top of
  // them.
  cupLook.add(made, 1);
  return made;
}

// ── Who and what is over the cups ──

const role = (scene: Scene, x: number, y: number, scale: number): Node =>
  node('role', { x, y, scale }, [component(AutoLoad, { url: partName(scene) }), component(BPWRoleLogic)]);

/**
 * The picture hangs 12 below the y given here; figures that stand on a ledge are placed 6 above
 * that y.
 */
const ledge = (x: number, y: number, width: number): Node => pictureNode('ledge', shelf(width), { x, y: y - 12 });

/** A stage that is shown once the target is so full. */
function staged(stage: number, look: Node): Node {
  // The stage number replaces whatever name the node was made with, which is why some callers pass
  // an empty one.
  look.name = String(stage);
  look.active = false;
  // The sketch is there from the first; tips show it too.
  if (stage) look.addComponent(Appear);
  return look;
}

/** The picture on the wall with its stages, and how alike it is. */
function easel({ picture, wants }: Scene, x: number, y: number, size: number) {
  // Picture and percentage are both made from the same five stages, so their numbers agree.
  const stages = (look: (stage: number) => Node) => quarters.map((stage) => staged(stage, look(stage)));
  const colorNode = node('color', { x, y }, [
    stages((stage) => pictureNode('', painted(picture!, wants, stage, size - 96))),
  ]);
  // Sits just under the frame, and reads 0, 25, 50, 75 or 100 per cent.
  const sameNode = node('same', { x, y: y - size / 2 - 8 }, [
    stages((stage) =>
      pictureNode('', plaque(214, 58, 29, 6), {}, [node('text', { y: 1 }, [label(`相似度${25 * stage}%`, 32)])]),
    ),
  ]);
  // The frame comes first so that the picture and the label lie over it. The same two nodes are
  // also returned by name, because the logic needs them.
  return { colorNode, sameNode, nodes: [pictureNode('frame', frame(size), { x, y }), colorNode, sameNode] };
}

/** What a guest says. */
function dialog({ picture, wants }: Scene, x: number, y: number): Node {
  const text = label('', 29, { wrap: 224, lineHeight: 36, strong: false });
  const name = wordOf(picture!);
  // The four lines in `onDrawContent` match the four quarters that can be filled; the wish before
  // them belongs to the empty target. The scene must have a picture, since its word is used in the
  // text.
  return node('dialog', { x, y }, [
    pictureNode('bubble', bubble(268, 128, 130), { y: -13 }),
    node('text', {}, [text]),
    component(BPWDialog, {
      label: text,
      beforeDrawContent: `我想要\n${colourWord(wants)}的${name}！`,
      onDrawContent: ['哇，有颜色了！', '真好看！\n再来一点！', `越来越像\n${name}了！`, '对对对！\n就是这个颜色！'],
      gameWinContent: `太棒了！\n${name}画好啦！`,
      gameLoseContent: '哎呀，颜色不对……',
    }),
  ]);
}

/** What differs from story to story: the logic, what is behind the cups, and the target. */
interface Told {
  logic: Component;
  /**
   * Added ahead of the cups node, so the cups come in front.
   */
  behind: Pieces;
  last: Node;
  /** Where the surprise bursts out; without it, at the target. */
  burst?: Point;
}
type Telling = (scene: Scene, place: CupPlace) => Told;

/** Seen from the top, the tip of the turned brush is this far below its middle. */
const brushReach = 95;
const brushSpeed = 3600;
/** Seconds for which a finished work is seen before the banner covers it. */
const lookAtIt = 0.9;

/**
 * Takes what is fixed for a story first and returns the function that builds it for a scene, so
 * each level gets nodes of its own. Any logic passed in must accept the same props as
 * BrainPourWaterGameLogic.
 */
const paintingWith =
  (
    logic: typeof BrainPourWaterGameLogic,
    x: number,
    y: number,
    size: number,
    more: (scene: Scene) => Pieces,
  ): Telling =>
  (scene, place) => {
    const last = target(scene.wants, place);
    // `nodes` goes behind the cups, while the rest, the colour and likeness nodes, goes to the
    // logic.
    const { nodes, ...shown } = easel(scene, x, y, size);
    // The brush stops above the middle of the picture so that its tip lands there: at size 1.1 and
    // y 236 it ends at 236 + 104.5 = 340.5.
    const props = {
      ...shown,
      winDelay: lookAtIt,
      brushNode: brushIn(last, scene.wants),
      brushEndPos: { x, y: y + brushReach * (place.size ?? 1) },
      moveSpeed: brushSpeed,
    };
    return { logic: component(logic, props), behind: [nodes, more(scene)], last };
  };

/**
 * Being a Record over Story, the table fails to compile if a story is added without a telling.
 */
const tellings: Record<Story, Telling> = {
  picture: paintingWith(BrainPourWaterGameLogic, 0, 236, 380, ({ picture, wants }) => [
    pictureNode('model', sheet, { x: 196, y: 396, angle: -7 }, [
      pictureNode('picture', painted(picture!, wants, 4, 92)),
    ]),
  ]),
  guest: paintingWith(BrainPourWaterGameLogic2, 138, 236, 350, (scene) => [
    ledge(-218, 40, 230),
    role(scene, -218, 46, 1.45),
    dialog(scene, -206, 352),
  ]),
  pot: (scene, place) => {
    const last = target(scene.wants, place);
    brushIn(last, scene.wants);
    const idea = (stage: number) => pictureNode('idea', painted(scene.picture!, scene.wants, stage, 160));
    // Only the sketch and the finished picture exist here, with nothing between. The sketch does
    // not go through `staged`, so it is visible at once and keeps the name idea; the finished one
    // is hidden and named 4.
    const colorNode = node('color', { x: 130, y: 318 }, [idea(0), staged(4, idea(4))]);
    const way = { cupPos: { x: -60, y: 130 }, cupScale: 0.3 };
    return {
      logic: component(BrainPourWaterGameLogic3, { ...way, colorNode, winDelay: lookAtIt }),
      behind: [
        pictureNode('thought', thought(270), { x: 130, y: 318 }),
        colorNode,
        ledge(-110, 40, 300),
        role(scene, -130, 46, 1.9),
      ],
      last,
    };
  },
  // All six trees start hidden, stage 0 included, unlike the sketch of a painting. The burst is
  // set over the tree instead of the target.
  tree: (scene, place) => ({
    logic: component(BrainPourWaterGameLogic4, { isHideDesCup: false, winDelay: lookAtIt }),
    burst: { x: 96, y: 270 },
    behind: [
      ledge(0, 40, 620),
      role(scene, -196, 46, 1.7),
      node('flower', { x: 96, y: 36 }, [
        [...quarters, 5].map((stage) =>
          pictureNode(String(stage), tree(scene.wants, stage), { active: false, anchor: [0.5, 0] }, [
            component(Appear),
          ]),
        ),
      ]),
    ],
    last: target(scene.wants, place, [], treeTag(scene.wants)),
  }),
  rocket: ({ wants }, place) => {
    const { height } = cupSize(place.shape, cupBuild);
    // Lid and target need each other: the target is built with the lid inside it, so the lid can
    // be given its cup only afterwards.
    const lid = component(Lid);
    // The node's origin is the point it turns about, at the upper right of the tube. The nose is
    // shifted back by the same x and so sits over the middle.
    const hinge = { x: 56 * cupBuild, y: height / 2 };
    const last = target(wants, place, [
      node('lid', hinge, [lid, pictureNode('nose', noseCone, { x: -hinge.x, y: 66, scale: cupBuild })]),
      node('huo', { active: false }, [pictureNode('flame', flame, { y: -height / 2 - 62, scale: cupBuild })]),
    ]);
    lid.cup = last.get(CupNodeLogic)!;
    // Index 0 puts the hull behind everything else in the target.
    last.add(pictureNode('hull', rocketBack, { scale: cupBuild }), 0);
    // The tower is 780 high and is placed by its middle, so its foot is on the upper of two
    // shelves; that presumes more than three cups. Stage 5 shows the same lamps as stage 4.
    return {
      logic: component(BrainPourWaterGameLogic4, {
        isHideDesCup: false,
        isRole: false,
        isFeiChaun: true,
        winDelay: 0.1,
      }),
      behind: [
        pictureNode('tower', tower(780), { x: place.x, y: shelves.two[0] + 390 }),
        node('flower', { x: place.x, y: 390 }, [
          [...quarters, 5].map((stage) => pictureNode(String(stage), lamps(Math.min(4, stage)), { active: false })),
        ]),
      ],
      last,
    };
  },
};

export function brainPourWaterLevel({ cups, solution }: BrainPourWaterLevel, number: number): Node {
  // The position in the config is also the position in `scenes`, so both lists must keep the same
  // order. An unknown number gives -1, and reading the story of the missing scene then throws.
  const index = BrainPourWaterLevelConfigJson.findIndex(({ prefabId }) => prefabId === number);
  const scene = scenes[index];
  const { cup: shape } = looks[scene.story];
  const places = arrange(cups.length, looks[scene.story]);
  // Without a burst of its own, a story uses the target's place, which has the x and y needed.
  const { logic, behind, last, burst = places[cups.length] } = tellings[scene.story](scene, places[cups.length]);
  const cupMgr = component(BPWCupMgr);
  // A function, because each drum needs its own node; for other shapes it gives false, which adds
  // nothing.
  const rims = () => shape === 'drum' && pictureNode('rims', drumRims, { scale: cupBuild });
  const feet = shelvesFor(cups.length);
  // Later children lie over earlier ones. Each coaster finds its shelf by taking the first one
  // below the cup's middle, which works because the upper shelf is listed first: a cup on the -800
  // shelf has its middle below -400, so the search passes on to -800. A raised rocket still finds
  // -400.
  const story = node('story', { y: storyY }, [
    logic,
    scene.story !== 'rocket' && sideboard(index, Math.min(...feet) - 120),
    feet.map((y) => pictureNode('shelf', shelf(1400), { y: y - 21 })),
    places.map(({ x, y, size, shape: own }) =>
      pictureNode('coaster', coaster(own === 'jar' ? 124 : 96), {
        x,
        y: feet.find((one) => one < y)! - 5,
        scale: size,
      }),
    ),
    behind,
    node('cups', {}, [cupMgr, cups.map((slots, i) => cup(slots, places[i], [rims()])), last]),
    node('baozha', { x: burst.x, y: burst.y, size: [200, 200], scale: 1.6, active: false }, [
      component(Figure, { data: explosion }),
    ]),
    pictureNode('tipLabel', toast(330, 64), { y: 440, zIndex: 30, active: false }, [
      node('text', {}, [label('', 34, { color: white })]),
    ]),
    clickInput(),
    index === 0 && pourGuide(cupMgr, solution),
  ]);
  // The backdrop stays outside the fitted scene and is drawn for the width and height it is
  // handed.
  return node('brainPourWater', {}, [
    backdrop((width, height) =>
      scene.story === 'rocket' ? world(launchPads[index % 5], width, height) : wallpaper(index, width, height),
    ),
    node('scene', { size: sceneSize }, [fitBoard({ largest: 1 }), story]),
  ]);
}

/** What a pour sets going takes its time. */
export const brainPourWaterWords = (move: string): Solution => [
  ...pourTaps(move, LevelRoot.inst.levelNode!.first(BPWCupMgr)!.node),
  { wait: 2.2 },
];

/**
 * Used both for the url a role loads and for the key it is registered under, so the two can't
 * drift apart.
 */
const partName = ({ who, wants }: Scene) => `${who}${wants}`;

/** The figures that load themselves. */
export const parts: Record<string, Prefab> = Object.fromEntries(
  scenes
    .filter(({ who }) => who)
    .map((scene) => {
      const name = partName(scene);
      const make = () => node(name, {}, [component(Figure, { data: guest(scene.who!, scene.wants) })]);
      // Scenes with the same figure and colour give the same key; the last one wins, and it makes
      // the same figure.
      return [`brainPourWater/autoLoad/${name}`, prefab(name, make)];
    }),
);
