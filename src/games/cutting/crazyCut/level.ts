/*
 * Builds the node trees of the belt game: one for a stage, made from its data, and one for the
 * screen around it. A stage hands its numbers to the logic component, lays out the first food and
 * wires the parts together by node names, so a renamed node must be renamed in its refs too. The
 * food hangs under IncisionLogic, and the slats and the cutting line follow that same node.
 * Heights come from the shared knife, hood and pot positions, which keeps pictures and food in
 * line.
 */
import clock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import knife from '~icons/fluent-emoji-flat/kitchen-knife?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import { inkSoft } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { cook } from '../../../art/figures/cast/cook';
import { barFill, barTrack, plaque } from '../../../art/panels/panels';
import {
  assign,
  Component,
  component,
  Figure,
  instantiate,
  type Node,
  node,
  PolygonCollider,
  ProgressBar,
  pictureNode,
  prefab,
  ref,
  sprite,
  tween,
} from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { rectangle } from '../../../kits/cutting/PolgonSprite';
import { atEdge } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { guest, words } from '../common/kitchen/parts';
import { cloth, wall } from '../common/kitchen/stall';
import { beltPicture, hoodPicture, knifePictures, linePicture, potPicture, slat, thingPicture } from './art';
import { CrazyCutAlice } from './CrazyCutAlice';
import { CrazyCutColider } from './CrazyCutColider';
import { CrazyCutGameLogic } from './CrazyCutGameLogic';
import { CrazyCutUISplitTexture } from './CrazyCutUISplitTexture';
import { type Rhythm, rhythms } from './rhythms';
import { hoodY, knifeY, potY, type Thing, things } from './things';

export interface BeltStage {
  idea: Rhythm;
  things: readonly Thing[];
  /**
   * Units a second. An item takes its length divided by this to pass the knife: a 420 long
   * baguette at 250 needs 1.68 s.
   */
  speed: number;
  /**
   * Empty belt between the end of one item and the start of the next, not between their middles.
   */
  spacing: number;
  total: number;
  seconds: number;
}

const table = 170;
const machines = ['orange', 'sky', 'teal', 'berry', 'sun', 'grape'] as const;

/** The slats run with the items. */
class Slats extends Component {
  conveyor!: Node;

  /**
   * The remainder keeps the sign of conveyor.y, so while the belt runs down the picture sinks by
   * less than one slat and then jumps back by a whole one. The jump stays unseen as long as the
   * picture repeats at that distance.
   */
  override update(): void {
    this.node.y = this.conveyor.y % slat;
  }
}

/** The blade's end falls off whenever it is shown. */
class Shard extends Component {
  private rest?: { x: number; y: number };

  /**
   * The first place is remembered once, because the fall is relative: a second break would
   * otherwise start where the first had ended.
   */
  override onEnable(): void {
    this.rest ??= { x: this.node.x, y: this.node.y };
    tween(this.node)
      .set({ ...this.rest, angle: 0 })
      .by(0.4, { x: -50, y: -70, angle: 30 })
      .start();
  }
}

const item = (name: Thing) =>
  prefab(name, () => {
    // Splitter and collider share this one picture, so the outline that is hit fits what is drawn.
    const pic = thingPicture(name);
    return node(name, {}, [
      component(CrazyCutUISplitTexture, { textureRoot: ref('picture'), pic }),
      node('picture', { size: things[name] }, [component(PolygonCollider, { points: rectangle(pic) })]),
    ]);
  });

/** What lies on the belt at the start reaches up under the hood. */
function firstItems({ things: names, spacing }: BeltStage): Node[] {
  const items: Node[] = [];
  // Here y is the lower edge of the next item. With sausages of 230 and a spacing of 85 the edges
  // are 60 and 375, and the next, 690, is past the hood at 400, so two are laid.
  for (let y = knifeY + 230; y < hoodY; ) {
    const name = names[items.length % names.length];
    // An item's y is its middle, hence the half length on top of the edge.
    items.push(assign(instantiate(item(name)), { y: y + things[name][1] / 2 }));
    y += things[name][1] + spacing;
  }
  return items;
}

/**
 * Three looks share one place, so changing between them does not shift the knife. The cracks hang
 * under the plain blade and vanish with it; the shard hangs under the broken one, so showing that
 * starts its fall.
 */
function knifeNode(): Node {
  const { plain, gold, stump, shard, cracks } = knifePictures;
  const place = { x: -235, y: 30 };
  return node('knife', { x: 300, y: knifeY + 42 }, [
    pictureNode(
      'plain',
      plain,
      place,
      cracks.map((crack) => pictureNode('crack', crack, { active: false })),
    ),
    pictureNode('gold', gold, { ...place, active: false }),
    pictureNode('broken', stump, { ...place, active: false }, [pictureNode('shard', shard, {}, [component(Shard)])]),
  ]);
}

export function beltStage(data: BeltStage, number: number): Node {
  // Stages go in pairs: 1 and 2 get look 0, 3 and 4 look 1. With six machine colours, stage 13 is
  // orange again.
  const look = Math.floor((number - 1) / 2);
  const machine = machines[look % machines.length];
  // Hood and pot come after the food in this list, to cover it where it enters and leaves. The bar
  // is no child of the score plaque, so its y of -324 repeats the track's place, -290 - 34, and
  // must move with it.
  return node('stage', {}, [
    component(CrazyCutGameLogic, {
      rhythm: rhythms[data.idea],
      total: data.total,
      conveyorSpeed: data.speed,
      spacing: data.spacing,
      newThings: data.things.map(item),
      spawnPoint: ref('spawnPoint'),
      knife: ref('knife'),
    }),
    wall(look, table),
    guest(number, { x: -272, y: table - 22, scale: 1.55 }),
    guest(number + 5, { x: 272, y: table - 22, scale: 1.55 }),
    cloth(look, table),
    pictureNode('belt', beltPicture, {}, [component(Slats, { conveyor: ref('../IncisionLogic') })]),
    node('IncisionLogic', {}, firstItems(data)),
    node('spawnPoint'),
    node('p1', { x: -200, y: knifeY }),
    node('p2', { x: 200, y: knifeY }),
    pictureNode('line', linePicture, { y: knifeY }, [
      component(CrazyCutColider, { conveyor: ref('../IncisionLogic') }),
    ]),
    pictureNode('hood', hoodPicture(machine), { y: hoodY, anchor: [0.5, 0] }),
    pictureNode('pot', potPicture(machine), { y: potY, anchor: [0.5, 1] }),
    node('cook', { x: 280, y: knifeY + 30, scale: 1.6 }, [component(Figure, { data: cook, auto: 'daiji' })]),
    knifeNode(),
    pictureNode('score', plaque(184, 150, 30), { x: -268, y: -290 }, [
      pictureNode('track', barTrack(152, 36), { y: -34 }),
    ]),
    node('process', { x: -338, y: -324, anchor: [0, 0.5], size: [140, 24] }, [
      sprite(barFill(140, 24)),
      component(ProgressBar),
    ]),
    words('label', '', 46, { x: -268, y: -262 }),
    // Beside the middle, where messages stand.
    node('clock', { x: 250 }, [atEdge('top', 158), countDown(data.seconds)]),
  ]);
}

/**
 * The method names given to the tool keys are those of CrazyCutAlice; they are plain strings here,
 * so a rename there must be made here as well.
 */
export const beltRoot = (): Node =>
  node('crazyCut', {}, [
    component(CrazyCutAlice),
    node('levelRoot'),
    node('Touch', { size: [1100, 1700] }),
    pictureNode('TipRoot', plaque(620, 216), { y: -500 }, [
      words('start', '点击屏幕开始', 46, { y: 60 }),
      words('rhythm', '', 36, { y: -6 }),
      words('rule', '按住切菜，松手停刀，切空三次，刀就断', 30, { y: -62 }, inkSoft),
    ]),
    toolKeys(
      { name: '加时', icon: emoji('crazyCut clock', clock), method: 'onClickAddTime' },
      { name: '减速', icon: emoji('crazyCut snail', snail), method: 'onClickSlow' },
      { name: '屠龙刀', icon: emoji('crazyCut knife', knife), method: 'onClickGoldKnife' },
    ),
    stageCurtain(),
  ]);
