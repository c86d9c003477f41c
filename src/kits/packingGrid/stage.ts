/*
 * Puts a packing game together from its settings, looks and two logic classes. The bundle builds
 * the root with its backdrop and tool keys, and builds a stage from the stored level and its
 * number. The stage in turn holds the slots, the field of cells and the layers above them. The
 * number also picks theme and host, which therefore stay the same through both stages of a level.
 */
import swapArrows from '~icons/fluent-emoji-flat/counterclockwise-arrows-button?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import { ink, night, tone, white } from '../../art/drawing/palette';
import { at, drawing, faded, rect } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { stars } from '../../art/figures/effects';
import { asBoard } from '../../art/scenery/behind';
import { assign, type BundleContent, component, Figure, label, type Node, node, pictureNode } from '../../engine';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { gameBundle } from '../gameBundle';
import { CellLayout } from '../grids/underFinger';
import { backdrop } from '../screen/Backdrop';
import { effectPool } from '../screen/EffectPool';
import { party } from '../screen/party';
import { fitBoard, playArea } from '../screen/playArea';
import { aimAboveKeys } from '../stages/aimAboveKeys';
import { stageCurtain } from '../stages/stageCurtain';
import { toolKeys } from '../stages/toolKeys';
import { packingBot, packingGuide } from './bot';
import type { PackingLevel } from './deal';
import type { PackingLooks, PackingSettings } from './PackingDef';
import { PackingField } from './PackingField';
import type { PackingGameLogic } from './PackingGameLogic';
import type { PackingRootLogic } from './PackingRootLogic';

/**
 * What one game supplies; the rest of the stage and root is shared.
 */
export interface PackingGame {
  /**
   * Also names the root node and begins the name of the painted backdrop.
   */
  folder: string;
  /** What there is to do, in one short sentence. */
  aim: string;
  /**
   * Made anew for each stage, with the settings, looks and level set on it.
   */
  logic: new () => PackingGameLogic;
  /**
   * Must have the click methods that the tool keys call by name.
   */
  root: new () => PackingRootLogic;
  settings: PackingSettings;
  looks: PackingLooks;
}

/**
 * In board units with y up: the slots lie at 128, above the top edge of the grid at 46.
 */
const board = { width: 600, height: 1060, slotsY: 128, slotPitch: 97, gridTop: 46 };

/** Both stages of a level play in one place. */
const levelOf = (stageNumber: number) => Math.floor((stageNumber - 1) / 2);

/**
 * The tint is see-through, so what lies beneath a lit cell or slot can still be seen.
 */
const frame = (name: string, width: number, height: number, colour: string) =>
  drawing(`packing ${name} ${width}×${height}`, [0, 0, width, height], () =>
    [
      rect(2, 2, width - 4, height - 4, 20, colour, faded(0.35)),
      rect(2, 2, width - 4, height - 4, 20, 'none', `stroke="${colour}" stroke-width="7"`),
    ].join(''),
  );
const plaque = drawing(
  'packing plaque',
  [0, 0, 330, 56],
  () => rect(0, 6, 330, 56, 28, ink, faded(0.2)) + rect(0, 0, 330, 56, 28, tone.paper.base),
);
/**
 * Being one flat colour, it can be tiny and is scaled 400 times where it is used, to 3200 units a
 * side.
 */
const veil = drawing('packing veil', [0, 0, 8, 8], () => rect(0, 0, 8, 8, 0, night), 0);

/**
 * A level's own rows and columns go before the game's usual ones.
 */
function fieldNode({ settings, looks }: PackingGame, level: PackingLevel, number: number): Node {
  const { mapLine = settings.mapLine, mapRow = settings.mapRow } = level;
  // Grids of fewer columns fill the same ground.
  const zoom = settings.mapRow / mapRow;
  // With six usual columns and five in the level, zoom is 1.2, so five cells are as wide as six
  // were. Rounding to half units across and whole units down can shift the total slightly.
  const size = [Math.round(zoom * settings.gridWidth * 2) / 2, Math.round(zoom * settings.gridHeight)] as const;
  const layout = new CellLayout(mapLine, mapRow, ...size);
  const cells = layout.cells.map((cell) =>
    node('cell', { ...layout.middleOf(cell), size }, [
      pictureNode('marker', looks.marker(...size)),
      pictureNode('select', frame('select', ...size, tone.sky.base), { active: false }),
    ]),
  );
  // The y is the middle of the field, so its top edge stays at `gridTop` however many rows there
  // are. Its zIndex of 2 keeps it above the veil at 1, so the cells stay bright while two are
  // chosen for a swap. The hint about leaving through an empty column is given in the first level
  // alone, that is in stages 1 and 2.
  return node('field', { y: board.gridTop - layout.size[1] / 2, zIndex: 2 }, [
    component(PackingField, { layout, looks, zoom, wayOutText: levelOf(number) ? undefined : '旁边的也能从空列出来' }),
    pictureNode('ground', asBoard(looks.ground(...layout.size, levelOf(number) % looks.themes, layout.columns))),
    node('mapNode', { size: layout.size }, cells),
    node('pieces'),
  ]);
}

export function packingStage(game: PackingGame, level: PackingLevel, number: number): Node {
  const { logic, settings, looks } = game;
  // Centres run from −242.5 to 242.5, even about the middle. The last slot carries the lock, as
  // the rules start with five open.
  const slots = [0, 1, 2, 3, 4, 5].map((i) =>
    node('slot', { x: (i - 2.5) * board.slotPitch }, [
      pictureNode('place', looks.slot),
      i === 5 && pictureNode('lock', emoji('locked', locked, 56)),
      pictureNode('alarm', frame('alarm', 92, 96, tone.berry.base), { active: false }),
    ]),
  );
  // With three hosts, stages 1 and 2 get the first, and stages 7 and 8 get it again.
  const host = looks.hosts[levelOf(number) % looks.hosts.length];
  // Made ahead of the tree, because the guide of stage 1 has to watch the same logic that runs the
  // stage.
  const rules = component(logic, { settings, looks, level });
  return node('stage', {}, [
    rules,
    node('board', { size: [board.width, board.height] }, [
      fitBoard(),
      node('host', { x: 232, y: 388 }, [component(Figure, { data: host, auto: 'daiji' })]),
      node('lane', looks.lane),
      node('topRoot', { y: board.slotsY }, slots),
      node('showLabel', { y: 506 }, [pictureNode('plaque', plaque), node('text', {}, [label('', 30)])]),
      fieldNode(game, level, number),
      node('tempNode', { zIndex: 3 }),
      node('black', { active: false, zIndex: 1 }, [
        pictureNode('veil', veil, { scale: 400, opacity: 125 }),
        node('text', { y: 420 }, [label('点两个格子，交换位置', 44, { color: white, cut: night })]),
      ]),
      assign(effectPool(stars), { zIndex: 4 }),
    ]),
    party(),
    number === 1 && packingGuide(rules),
  ]);
}

/** Drawn in the board's space, wherever the screen puts the board. */
function paintPlace({ folder, looks }: PackingGame, width: number, height: number) {
  // The theme follows the same reckoning as the ground in the field, so the two match. Without a
  // level configuration it is that of stage 1.
  const theme = levelOf(LevelSystem.getGameLevelConfig()?.levelCfg.arrayParam?.[0] ?? 1) % looks.themes;
  const area = playArea();
  // The smaller ratio lets the whole board fit: an area of 1200 by 1060 gives 1, not 2.
  const scale = Math.min(area.width / board.width, area.height / board.height);
  // The play area is measured from the middle of the screen with y up, while the drawing counts
  // from its top left corner with y down. Hence the area's middle is subtracted from half the
  // height.
  const markup = () => at(width / 2, height / 2 - area.y - area.height / 2, looks.scenery(theme), scale);
  return drawing(`${folder} place ${theme} ${width}×${height}`, [0, 0, width, height], markup, 0);
}

/**
 * The order of the keys matters: PackingRootLogic hides the badges of the first two by their
 * index, 0 for the slot and 1 for the swap.
 */
const packingRoot = (game: PackingGame): Node =>
  node(game.folder, {}, [
    component(game.root),
    backdrop((width, height) => paintPlace(game, width, height)),
    node('levelRoot'),
    toolKeys(
      { name: '加位置', icon: 'plus', method: 'onClickAddPos' },
      { name: '交换', icon: emoji('counterclockwise-arrows-button', swapArrows), method: 'onClickChangePos' },
      { name: '装满', icon: emoji('package', parcel), method: 'onClickSendBox' },
    ),
    aimAboveKeys(game.aim),
    stageCurtain(),
  ]);

/** A whole game on the packing grid. */
export function packingBundle(
  game: PackingGame,
  levels: unknown,
  level = (data: PackingLevel, number: number) => packingStage(game, data, number),
): BundleContent {
  const { tapSound, traffic } = game.settings;
  // `flat` takes in a single sound or a list, and an absent arrival sound leaves nothing behind.
  const sound = [tapSound, '水果放入箱子音效', traffic.leave.sound, traffic.arriveSound ?? []].flat();
  return gameBundle({
    folder: game.folder,
    levels,
    level,
    root: () => packingRoot(game),
    res: { sound },
    bot: packingBot,
  });
}
