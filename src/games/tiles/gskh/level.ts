/*
 * Builds the node trees of the game: the root with its tool keys, and a stage from a KongLevel.
 * kongStage turns the row texts into placed cabinets, works out how many tiles are needed and
 * hands that to GSKHGameLogic on the stage node. The board's height follows from the number of
 * rows, and fitBoard gets the margins to keep around it. In stage 1 a guide also points at the
 * first move, using the same plan as the bot.
 */
import { videoMark } from '../../../art/drawing/glyphs';
import { inkSoft, tone } from '../../../art/drawing/palette';
import { panda } from '../../../art/figures/cast/panda';
import { stars } from '../../../art/figures/effects';
import { plaque, stageDisc } from '../../../art/panels/panels';
import { hasVideos } from '../../../art/ui/videos';
import {
  Component,
  component,
  ease,
  label,
  type Node,
  node,
  Particles,
  pictureNode,
  sprite,
  tween,
} from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { tapGuide } from '../../../kits/input/TapGuide';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { type ParlourLook, parlour } from '../common/parlour/parlour';
import { cutWords, host } from '../common/parlour/parts';
import { cabinetCase, icons, shade, tileFace, tileWidth } from './art';
import { planOf } from './bot';
import { Cabinet } from './Cabinet';
import { GSKHGameLogic } from './GSKHGameLogic';
import { kong } from './model';
import { SaveGSKHLogic } from './SaveGSKHLogic';

/**
 * Rows may differ in length, as each is centred by itself. A suit has nine numbers, so a count in
 * kinds above 9 adds nothing. Together the counts must come to at least two kinds, because
 * shuffledGroups reshuffles until no four equal tiles are adjacent.
 */
export interface KongLevel {
  /** The cabinets, row by row from the top: "#" is dealt four tiles, "." starts empty, "v" opens for a video. */
  rows: readonly string[];
  /** Groups of four that come later. */
  waiting: number;
  /** How many kinds of 条, 筒 and 万. */
  kinds: readonly number[];
  /**
   * The time on the stage's clock.
   */
  seconds: number;
  /** How far the middle of a row stands above its ends. */
  arch: number;
}

const caseSize = [110, 458] as const;
const waitingSize = [392, 142] as const;
/**
 * Distance between slot middles in a standing cabinet. The slots run upwards: slot 0 lies at -1.5
 * × 107 - 3 = -163.5 and slot 3 at 157.5.
 */
const slotPitch = 107;
/** Room above the cabinets for the panda and the waiting tiles. */
const head = 216;
/**
 * Each look serves two stages in a row: 1 and 2 are jade, 7 and 8 wine, and 9 would be jade again.
 */
const looks: ParlourLook[] = ['jade', 'lake', 'plum', 'wine'];

/**
 * The pictures start empty, and the size comes from a sample tile, so the slots are laid out
 * before any tile is known.
 */
const slots = (placeOf: (i: number) => { x?: number; y?: number }) =>
  [0, 1, 2, 3].map((i) =>
    node(`p${i + 1}`, placeOf(i), [node('image', { size: [tileWidth, tileFace(11).height] }, [sprite(undefined)])]),
  );

/**
 * Both "." and "v" make a spare cabinet, and only "v" is a video one. Shade, sign and lock are
 * built for all kinds but start hidden.
 */
const cabinet = (kind: string, x: number, y: number) =>
  pictureNode('cabinet', cabinetCase(...caseSize), { x, y }, [
    component(Cabinet, { isSpare: kind !== '#', video: kind === 'v', videoKey: kind !== 'v' }),
    slots((i) => ({ y: (i - 1.5) * slotPitch - 3 })),
    pictureNode('Mask', shade(...caseSize, 0.5), { active: false }),
    node('临时', { active: false }, [
      pictureNode('sign', hasVideos ? videoMark(60) : icons.key, { y: 36 }),
      cutWords('words', '临时', 36, tone.grape.deep, { y: -30 }),
    ]),
    pictureNode('锁', icons.lock, { active: false }),
  ]);

/**
 * Uses the same Cabinet component as the standing ones, but with its slots side by side and a
 * light shade that is on from the start.
 */
const waitingCabinet = (y: number) =>
  pictureNode('waiting', cabinetCase(...waitingSize), { x: 70, y }, [
    component(Cabinet),
    slots((i) => ({ x: (i - 1.5) * 90, y: -3 })),
    pictureNode('Mask', shade(...waitingSize, 0.12)),
    pictureNode('等待入场', plaque(176, 46, 23, 4), { y: -waitingSize[1] / 2 - 14 }, [
      node('words', {}, [label('等待入场', 32)]),
    ]),
    pictureNode('numBg', stageDisc(true), { x: waitingSize[0] / 2 + 20 }, [
      cutWords('num', '', 42, tone.sun.deep, { y: 3 }),
    ]),
  ]);

/** Swells and fades whenever it is shown. */
class Bloom extends Component {
  override onEnable(): void {
    // The set comes first because the pool shows the node again after an earlier run left it at
    // opacity 0. The whole takes 0.25 + 0.3 + 0.2 = 0.75 seconds, within the 0.8 that the pool is
    // given.
    tween(this.node)
      .set({ scale: 0.2, opacity: 255 })
      .to(0.25, { scale: 1 }, ease.backOut)
      .delay(0.3)
      .to(0.2, { opacity: 0 })
      .start();
  }
}

const kongEffect = () =>
  node('kong', {}, [
    node('petals', {}, [
      component(Particles, {
        auto: true,
        recipe: {
          pictures: [icons.blossom],
          count: 14,
          life: [0.5, 0.8],
          speed: [160, 380],
          spread: 360,
          scale: [1, 0.4],
          turn: 200,
        },
      }),
    ]),
    node('word', {}, [
      component(Bloom),
      pictureNode('blossom', icons.blossom, { scale: 3 }),
      cutWords('kong', '杠', 104, tone.berry.deep),
    ]),
  ]);

/** Shows the taps of a first move, as the tiles lie. */
class FirstMove extends Component {
  override start(): void {
    // Found on its own node, so this component has to sit beside GSKHGameLogic.
    const logic = this.node.get(GSKHGameLogic)!;
    let isOver = false;
    let planned: string | undefined;
    let move: Cabinet[] | undefined;
    const next = () => {
      // Something to undo means that a move was made. The flag stays set, so undoing that move
      // does not bring the guide back.
      isOver ||= logic.isToolBack();
      if (isOver || logic.isMasked) return undefined;
      const tiles = logic.cabList.map((cab) => cab.idList).join('|');
      // The plan is a search, so it is made again only when the tiles have changed.
      if (tiles !== planned) [planned, move] = [tiles, planOf(logic)[0]];
      if (!move) return undefined;
      const [from, to] = move;
      // With nothing selected it points at the cabinet to move from, and once that is selected at
      // the one to move to. If another is selected, it points at that one. The top slot is the
      // target.
      return (logic.source === from ? to : (logic.source ?? from)).slot(kong - 1);
    };
    logic.board.add(tapGuide(next));
  }
}

export function kongStage({ rows, waiting, kinds, seconds, arch }: KongLevel, number: number): Node {
  // Up to four in a row stand 170 apart. Six stand 732 / 6 = 122 apart, which leaves 12 between
  // cases 110 wide.
  const pitch = Math.min(170, 732 / Math.max(...rows.map((row) => row.length)));
  const rowPitch = caseSize[1] + 34;
  // Two rows with an arch of 30 give 216 + 2 × 492 - 28 + 30 = 1202.
  const height = head + rows.length * rowPitch - 28 + arch;
  const top = height / 2 - head;
  const cabinets = rows.flatMap((row, r) =>
    [...row].map((kind, i) => {
      const x = (i - (row.length - 1) / 2) * pitch;
      // The drop grows with the square of the distance from the middle. In a row of six the ends
      // lie at 305 and sink by the full arch, while the inner two at 61 sink by a twenty-fifth of
      // it.
      return cabinet(kind, x, top - caseSize[1] / 2 - r * rowPitch - arch * (x / 305) ** 2);
    }),
  );
  // Each "#" stands for one group: "#####" and ".#v#." hold seven, and four waiting make eleven
  // groups or 44 tiles. Counting in whole groups lets the board come out even.
  const groups = rows.join('').split('#').length - 1 + waiting;
  const mjTypeList = kinds.map((mjTypeNum, i) => ({ mjType: i + 1, mjTypeNum }));
  const look = looks[Math.floor((number - 1) / 2) % looks.length];
  return node('stage', {}, [
    component(GSKHGameLogic, { mjMaxNum: kong * groups, mjTypeList }),
    number === 1 && component(FirstMove),
    backdrop((w, h) => parlour(look, w, h, 290 + Math.max(0, h - 1420) * 0.3)),
    node('board', { size: [724, height] }, [
      fitBoard({ above: 190, below: 160, side: 18, spareAbove: 0.4 }),
      host(panda, { x: -270, y: top + 38, scale: 1.3 }),
      waiting
        ? waitingCabinet(top + 136)
        : pictureNode('aim', plaque(440, 84, 42), { x: 80, y: top + 120 }, [
            node('words', {}, [label('四张相同的叠在一起就是杠', 33, { color: inkSoft })]),
          ]),
      node('level', {}, cabinets),
      node('touch', { size: [750, height] }),
      effectPool(kongEffect, 0.8, '杠'),
      effectPool(stars, 0.7, '消除'),
    ]),
    // Beside the middle, where messages stand.
    node('clock', { x: 250 }, [atEdge('top', 158), countDown(seconds)]),
  ]);
}

/**
 * The keys refer to their methods by name, so these strings must change together with the click
 * methods of SaveGSKHLogic.
 */
export const kongRoot = (): Node =>
  node('GSKH', {}, [
    component(SaveGSKHLogic),
    node('levelRoot'),
    toolKeys(
      { name: '洗牌', icon: icons.shuffle, method: 'onClickShuffle' },
      { name: '消除', icon: icons.remove, method: 'onClickRemove' },
      { name: '撤回', icon: 'undo', method: 'onClickBack' },
    ),
    stageCurtain(),
  ]);
