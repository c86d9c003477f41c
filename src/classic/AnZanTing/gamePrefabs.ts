/*
 * Builds the play scenes of the three modes from one template. The modes differ in their handler,
 * the line that tells the task, the world behind, and the look and floor of the board. The handler
 * finds its nodes by name through _view, so names such as img_Tar, img_Move, Flash, lbl_Level and
 * the btn_ ones have to match the scene classes.
 */
import { world as colour, ink, inkSoft, material } from '../../art/drawing/palette';
import { disc, drawing, faded, line } from '../../art/drawing/shapes';
import { mergeFlash } from '../../art/figures/effects';
import { plaque } from '../../art/panels/panels';
import type { WorldName } from '../../art/scenery/worlds';
import { type BoardLook, panel } from '../../art/things/boards';
import {
  type Component,
  component,
  Figure,
  label,
  Mask,
  node,
  type Picture,
  pictureNode,
  prefab,
  sprite,
} from '../../engine';
import { signKey, titledKey } from '../../store/components/keys';
import { cover, Pin } from '../../store/components/screen';
import { watchers } from '../../store/components/watchers';
import { Scene_Game_AnZanTing_2 } from './Scene_Game_AnZanTing_2';
import { Scene_Game_AnZanTing_1, Scene_Game_AnZanTing_3 } from './slide';

/** So narrow that a sliding picture is out of sight where it changes sides. */
const board = { width: 660, height: 560, rim: 14 } as const;
const { width, height, rim } = board;
/**
 * The board's middle lies this far above the scene's; the watchers and the field are placed from
 * it and move along.
 */
const boardY = 24;
/** Where a sliding picture waits for its first move: in sight, but clear of its target. */
const waiting = 335;

/**
 * Gives back a function, so the drawing waits until a scene asks for it. The frame is centred:
 * inner draws around 0, 0 and has 330 to either side and 280 up and down.
 */
const ground = (name: string, inner: () => string) => () =>
  drawing(`stop ground ${name}`, [-width / 2, -height / 2, width, height], inner, 0);
/**
 * The strokes keep within 300 across and 214 up and down, clear of the board's edge.
 */
const grain = ground('grain', () =>
  line(
    'M-290-196H-120M-40-206H250M-250 214H-60M40 204H290M-296 20H-226M236-60H300M-290 112H-250M250 96H292',
    material.woodGrain,
    9,
    faded(0.7),
  ),
);
/**
 * The discs overlap, so the inner 190 look stronger than the ring from there to 250.
 */
const spotlight = ground(
  'spotlight',
  () => disc(0, 0, 250, colour.tableLip, faded(0.22)) + disc(0, 0, 190, colour.tableLip, faded(0.28)),
);

interface Look {
  handler: new () => Component;
  task: string;
  world: WorldName;
  look: BoardLook;
  /** What lies on the board's field. */
  floor?: () => Picture;
}

/**
 * The mode's number makes the name for the prefab as well as its root node, and the bundle builds
 * the path from it.
 */
const gamePrefab = (mode: number, { handler, task, world, look, floor }: Look) => {
  const name = `Scene_Game_AnZanTing_${mode}`;
  // The field's mask measures 660 - 2 * 14 = 632 by 560 - 34 = 526. A picture waiting at 335 has
  // its middle beyond the edge at 316, so just its inner part shows. The play and stop keys share
  // one spot; show_Keys in the handler sees to it that they don't show together.
  return prefab(name, () =>
    node(name, {}, [
      component(handler),
      cover('mask'),
      cover('bg', world),
      node('head', {}, [
        component(Pin, { top: 76 }),
        pictureNode('', plaque(566, 104), { x: -68 }, [
          node('lbl_Level', { y: 20 }, [label('', 44, { color: ink })]),
          node('', { y: -24 }, [label(task, 28, { color: inkSoft })]),
        ]),
        signKey('btn_Pause', 'pause', {}, { x: 305 }),
      ]),
      pictureNode('board', panel(width, height, look), { y: boardY }),
      // On the board's upper edge, beside the target.
      watchers(200, 1.3, { y: boardY + height / 2 - 8 }),
      node('field', { y: boardY - 3, size: [width - 2 * rim, height - 34] }, [
        component(Mask),
        floor && pictureNode('', floor()),
        node('img_Tar', {}, [sprite(undefined, { fit: true })]),
        node('img_Move', { x: waiting }, [sprite(undefined, { fit: true })]),
        node('Flash', { scale: 1.6 }, [component(Figure, { data: mergeFlash })]),
      ]),
      titledKey('btn_Play', '开始', { w: 540, h: 176, size: 92, icon: 'play' }, { y: -432 }),
      titledKey('btn_Stop', '停！', { w: 540, h: 176, tone: 'berry', size: 92, icon: 'pause' }, { y: -432 }),
    ]),
  );
};

/**
 * Mode 2 has no floor and its field stays bare. Its piece doesn't wait at the side either: its
 * handler puts it on a start cell before the first move.
 */
export const gamePrefabs = [
  gamePrefab(1, {
    handler: Scene_Game_AnZanTing_1,
    task: '按住“停”，滑到洞口时松手',
    world: 'park',
    look: 'wood',
    floor: grain,
  }),
  gamePrefab(2, { handler: Scene_Game_AnZanTing_2, task: '按住“停”，跳到缺口时松手', world: 'park', look: 'sky' }),
  gamePrefab(3, {
    handler: Scene_Game_AnZanTing_3,
    task: '按住“停”，上下对齐时松手',
    world: 'table',
    look: 'table',
    floor: spotlight,
  }),
];
