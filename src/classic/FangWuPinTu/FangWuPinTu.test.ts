import { beforeEach, describe, expect, it, vi } from 'vitest';
import { addBundle, device, memoryStorage, type Node, node, stage } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import audio from '../../store/bundles/audio';
import store from '../../store/bundles/store';
import { GAME_TYPE, My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Asset_Mgr } from '../../store/mgr/Asset_Mgr';
import { GameData_Mgr } from '../../store/mgr/GameData_Mgr';
import { Res_Mgr } from '../../store/mgr/Res_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import content, { levels } from './bundle';
import { BOX_STATE, BOX_TYPE, FangWuPinTu_Data, type Grid, SELECT_ONE_JIAO } from './FangWuPinTu_Data';
import { FangWuPinTu_Mgr } from './FangWuPinTu_Mgr';
import { countSolutions } from './maker';
import { cornerSides } from './rules';
import type { Scene_Game_FangWuPinTu } from './Scene_Game_FangWuPinTu';
import { Select_One } from './Select_One';

const data = FangWuPinTu_Data.Instance;
const { SCENE, UI } = Scene_Data;
const shown = (scene: { _sceneName: string }) => Scene_Mgr.Instance.Scene_Handler(scene);
const game = () => Scene_Mgr.Instance.Scene_Handler<Scene_Game_FangWuPinTu>(SCENE._Game_FangWuPinTu)!;

beforeEach(() => {
  stage.reset();
  device.storage = memoryStorage();
  for (const output of ['log', 'info'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  Ad_Mgr.Instance._Ad_Buttons_Node = undefined;
  for (const [name, bundle] of Object.entries({ audio, store, images: {}, animations: {}, game: {} }))
    addBundle(name, bundle);
  addBundle('FangWuPinTu', content);
  Asset_Mgr.Instance.Load_Subpackage(() => {});
  Res_Mgr.Instance.Load_AllRes(() => {});
  Res_Mgr.Instance.Load_Game('FangWuPinTu', () => {});
  GameData_Mgr.Instance.init();
  My_Data.Instance._Select_Game_Type = GAME_TYPE.FangWuPinTu;
  data._Select_Level_Id = 1;
});

function open(level = 1): void {
  data._Select_Level_Id = level;
  Scene_Mgr.Instance.Show_Scene(SCENE._Game_FangWuPinTu);
  stage.run(0.3);
}

const piece = (id: number) =>
  game()
    .node.subtree()
    .map((one) => one.get(Select_One))
    .find((one) => one?._Id === id)!.node;

/** Where a piece's middle lies when its first box is this one, both from 0 on. */
function place({ width, height }: Node, row: number, column: number) {
  const board = game()._Layer_Box;
  return board.toWorld({
    x: 65 * column + 2.5 + width / 2 - board.width / 2,
    y: board.height - 65 * row - 2.5 - height / 2,
  });
}

/** Drags a piece so that its first box is this one, give or take. */
function drag(id: number, row: number, column: number, dx = 14, dy = -11): void {
  const moved = piece(id);
  const grip = moved.worldPlace;
  const { x, y } = place(moved, row, column);
  const finger = stage.finger().down(grip.x, grip.y);
  stage.step();
  finger.move((grip.x + x) / 2, (grip.y + y) / 2);
  stage.step();
  finger.move(x + dx, y - 50 + dy);
  stage.step();
  finger.up();
  stage.run(0.3);
}

function tap(name: string): void {
  const target = stage.root.subtree().filter((one) => one.name === name && one.activeInTree);
  const { x, y, width, height } = target.at(-1)!.worldBox();
  const finger = stage.finger().down(x + width / 2, y + height / 2);
  stage.run(0.1);
  finger.up();
  stage.run(0.4);
}

const home = (id: number) => levels[data._Select_Level_Id].pieces[id - 1].at;
const count = () => game()._Level_Data.select_count;

describe('the levels', () => {
  it.each([1, 2, 3, 4, 5, 6])('level %i is won by its pieces, which fit in one way only', (level) => {
    open(level);
    const { box_list, select_Rect } = game()._Level_Data;
    expect(countSolutions(box_list, select_Rect.map(({ rect }) => rect))).toBe(1);
    for (let id = 1; id <= count(); id++) {
      expect(shown(SCENE._Success_FangWuPinTu)).toBeUndefined();
      drag(id, ...home(id));
      expect(piece(id).worldPlace).toEqual(place(piece(id), ...home(id)));
    }
    stage.run(1);
    expect(shown(SCENE._Success_FangWuPinTu)).toBeDefined();
    expect(data._Select_Level_Id).toBe((level % 6) + 1);
  });
});

it('a piece that missed can be taken again', () => {
  open();
  drag(1, ...home(1));
  drag(2, 0, 3);
  expect(piece(2).parent).toBe(game()._Layer_Select);
  drag(2, ...home(2));
  expect(piece(2).parent).toBe(game().node);
});
