/*
 * Plays whole games through taps and simulated time, and checks the shared Pelimo_Data, the map
 * and the windows. Each test starts from a fresh trial of the bundle, sets the level index and
 * opens the scene, mostly through begin. The first group follows the rules of hiding and finding,
 * the second the clocks, the pause and a restart.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Figure, Label, stage } from '../../engine';
import { GAME_TYPE } from '../../store/data/My_Data';
import type { Descriptor } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { tap, tryClassic } from '../../store/trial';
import content from './bundle';
import { Pelimo_Data } from './Pelimo_Data';
import { Pelimo_Mgr } from './Pelimo_Mgr';

const data = Pelimo_Data.Instance;
const game = () => Pelimo_Mgr._Game_Handler;
const map = () => game()._Map_Handler;
/**
 * Gives undefined while the window is not open, which the tests use to show that an outcome has
 * not come.
 */
const window = (descriptor: Descriptor) => Scene_Mgr.Instance.Scene_Handler(descriptor);
const { _Success, _Failed, _Pause } = Pelimo_Data.UI;

const press = (descriptor: Descriptor, button: string) => tap(window(descriptor)!._view[button]);
const textOf = (name: string) => game()._view[name].get(Label)!.text;
const freeSpots = () => [...map()._Map_Pos_One.values()].filter(({ _Role_Id }) => !_Role_Id);

/** Opens a level and chooses the first role. */
function begin(level: number): void {
  data._Select_Level_Index = level;
  Scene_Mgr.Instance.Show_Scene(Pelimo_Data.SCENE._Game, Pelimo_Data.Bundle_Name);
  // The map needs some frames to lay out its spots and its finder; until then on_Role_Click
  // ignores the tap.
  stage.run(0.5);
  tap(game()._view.Layer_Role.children[0]);
}

beforeEach(() => tryClassic(GAME_TYPE.Pelimo, 'Pelimo', content));

describe('a game', () => {
  it('begins only once, and only when its map is laid out, however early and often a role is tapped', () => {
    data._Select_Level_Index = 1;
    Scene_Mgr.Instance.Show_Scene(Pelimo_Data.SCENE._Game, Pelimo_Data.Bundle_Name);
    stage.step();
    const { Layer_Role, Layer_Select } = game()._view;
    for (let steps = 0; steps < 10; steps++) {
      const { x, y } = Layer_Role.children[0].worldPlace;
      // Taps on every step, so some come before the finder exists and some after the choice has
      // closed.
      stage.finger().down(x, y).up();
      stage.step();
    }
    stage.run(14);
    // One spot for each role but the player's: a second start would have put more ids in the list.
    expect([Layer_Select.active, data._Cur_Arr_In_Pos_Id.length]).toEqual([false, map()._Cur_Role_Count - 1]);
  });

  it.each([1, 2, 3, 4])(
    'on map %i is won by who is still on the way to a free spot when the search begins',
    (level) => {
      begin(level);
      // One role goes in each round until the player's is left: 5 roles make 4 rounds, with 5, 4,
      // 3 and 2 roles at their start.
      const rounds = map()._Cur_Role_Count - 1;
      for (let round = 0; round < rounds; round++) {
        expect(data._Cur_Arr_Role_Id).toHaveLength(rounds + 1 - round);
        expect(textOf('lbl_Aim')).toContain(round ? '最后一秒' : '留到最后');
        stage.run(14.5);
        expect(data._Cur_Arr_In_Pos_Id).toHaveLength(rounds - round);
        const [from] = [map()._Cur_My_Role!._Init_Pos_Index];
        // Counts the larger of the two cell distances: from (2, 3) to (7, 5) it is 5. The farthest
        // free spot keeps the role walking when the search begins.
        const far = ({ _Pos_X_Y: { x, y } }: { _Pos_X_Y: { x: number; y: number } }) =>
          Math.max(Math.abs(x - from.x), Math.abs(y - from.y));
        tap(freeSpots().sort((a, b) => far(b) - far(a))[0].node);
        // Ends as soon as a role has been taken out; the 2400 steps only keep a round that hangs
        // from running on forever.
        for (let steps = 0; steps < 2400 && map()._Cur_Role_Count === rounds + 1 - round; steps++) stage.step();
      }
      expect([window(_Success)?.node.valid, window(_Failed)]).toEqual([true, undefined]);
      press(_Success, 'btn_Next');
      // After level 4 comes level 1 again, as 4 % 4 + 1 = 1.
      expect(data._Select_Level_Index).toBe((level % 4) + 1);
      expect(window(_Success)).toBeUndefined();
    },
  );

  it('takes a tap on a mark for its own spot, also where another is near', () => {
    begin(1);
    // The role is sent to one spot after another without arriving, so each tap has to replace the
    // choice before it.
    for (const spot of map()._Map_Pos_One.values()) {
      const { x, y } = spot._view.mark.worldPlace;
      stage.finger().down(x, y).up();
      stage.step();
      expect(data._Cur_My_Pos_Id).toBe(spot._Pos_Id);
    }
  });

  it('is lost by who stays in the open', () => {
    begin(2);
    stage.run(16);
    expect(map()._Cur_Find_Role).toBe(map()._Cur_My_Role);
    const mood = () => map()._Cur_My_Role!._view.figure.get(Figure)!.playing();
    expect(mood()).toBe('daiji');
    // Stops at the first sign of fear or once the finder has turned for home. In the second case
    // the role already plays another motion, and the check below fails instead of the loop going
    // on.
    while (!map()._Cur_Finder.hasFound) {
      stage.step();
      if (mood() === 'jinzhang') break;
    }
    expect(mood()).toBe('jinzhang');
    stage.run(30);
    expect(window(_Failed)?.node.valid).toBe(true);
    const left = game()._Count_Down._Time_S;
    stage.run(5);
    // The loss has stopped the clock, so five more seconds change nothing.
    expect(game()._Count_Down._Time_S).toBe(left);
    press(_Failed, 'btn_Main');
    expect(Scene_Mgr.Instance.isOpen).toBe(false);
  });

  it('sends back who comes to a taken spot, and the finder turns to him', () => {
    begin(2);
    stage.run(14.5);
    const role = map()._Cur_My_Role!;
    const taken = map()._Map_Pos_One.get(data._Cur_Arr_In_Pos_Id[0])!;
    tap(taken.node);
    expect(data._Cur_My_Pos_Id).toBe(taken._Pos_Id);
    stage.run(0.6);
    // The role is still on its way, so the finder has no reason yet to turn.
    expect(data._Is_UpDate_Find_Role).toBe(false);
    // Waits up to 12 seconds for the id to drop to 0, which hide does when the player's role finds
    // its spot taken.
    for (let i = 0; i < 60 && data._Cur_My_Pos_Id; i++) stage.run(0.2);
    const home = map().get_Grid(role._Init_Pos_Index)!.worldPlace;
    expect(Math.hypot(role.node.worldPlace.x - home.x, role.node.worldPlace.y - home.y)).toBeLessThan(0.01);
    expect([data._Is_UpDate_Find_Role, map()._Cur_Find_Role]).toEqual([true, role]);
    stage.run(30);
    expect(window(_Failed)?.node.valid).toBe(true);
  });

  it('begins the next round with everyone when nobody has hidden in time', () => {
    begin(2);
    // A choice left over from before: the search starts while every spot is empty, and the new
    // round must clear it.
    data._Cur_My_Pos_Id = 1;
    map().start_Find_Role();
    expect([map()._Cur_Finder.node.active, map()._Cur_Role_Count, data._Cur_My_Pos_Id]).toEqual([false, 5, 0]);
    stage.run(14);
    expect(data._Cur_Arr_In_Pos_Id).toHaveLength(4);
  });

  it('lets the player have the spot of another, who then takes his', () => {
    begin(1);
    // Keeps each id with its index, because _Arr_To_Pos_Id lists the targets in the same order as
    // the role ids.
    const others = data._Cur_Arr_Role_Id.flatMap((id, i) => (id === data._Cur_My_Role_Id ? [] : [[id, i] as const]));
    // The one with the longest way comes last.
    const [[id, place]] = others.sort(
      ([a], [b]) =>
        map()._Map_Role_One.get(b)!._Arr_Path_Grid.length - map()._Map_Role_One.get(a)!._Arr_Path_Grid.length,
    );
    const wanted = map()._Arr_To_Pos_Id[place];
    const { x, y } = map()._Map_Pos_One.get(wanted)!.node;
    const mine = map()._Cur_My_Role!;
    // Right beside it.
    Object.assign(mine.node, { x, y });
    tap(map()._Map_Pos_One.get(wanted)!.node);
    // Long enough for the player's role to get there, while the one with the longest path is still
    // walking.
    stage.run(1);
    expect([data._Cur_My_Pos_Id, map()._Map_Pos_One.get(wanted)!._Role_Id]).toEqual([wanted, mine._Role_Id]);
    stage.run(13);
    expect(data._Cur_Arr_In_Pos_Id.filter((spot) => spot === wanted)).toHaveLength(1);
    // Finding its spot taken, the other role goes on to the default spot rather than back to its
    // start.
    expect(map()._Map_Role_One.get(id)!._To_Pos_Id).toBe(data._Cur_My_Default_Pos_Id);
    // A tap on the own spot leaves it and takes it again.
    tap(map()._Map_Pos_One.get(wanted)!.node);
    expect(data._Cur_Arr_In_Pos_Id).not.toContain(wanted);
  });
});

describe('the clock', () => {
  it('waits for the choice, takes a minute more, and ends the game', () => {
    data._Select_Level_Index = 3;
    Scene_Mgr.Instance.Show_Scene(Pelimo_Data.SCENE._Game, Pelimo_Data.Bundle_Name);
    stage.run(3);
    tap(game()._view.btn_AddTime);
    // Without a chosen role isPlaying is false, so the button leaves the clock at its full time.
    expect(textOf('lbl_Count_Down')).toBe('06:00');
    tap(game()._view.Layer_Role.children[2]);
    // Ids begin at 1, so the third card is role 3.
    expect(data._Cur_My_Role_Id).toBe(3);
    game().start_Count_Down(10);
    tap(game()._view.btn_AddTime);
    expect(textOf('lbl_Count_Down')).toBe('01:10');
    game().start_Count_Down(2);
    stage.run(3);
    expect(window(_Failed)?.node.valid).toBe(true);
  });

  it('stands still in a pause, and the round goes on after it', () => {
    begin(2);
    stage.run(2);
    const [spot, pause] = [freeSpots()[0].node, game()._view.btn_Pause].map(({ worldPlace }) => worldPlace);
    // This finger goes down on a spot before the pause and comes up during it; the release must
    // not choose the spot.
    const held = stage.finger(1).down(spot.x, spot.y);
    stage.finger().down(pause.x, pause.y).up();
    stage.run(1);
    held.up();
    stage.step();
    expect(data._Cur_My_Pos_Id).toBe(0);
    const left = game()._Count_Down._Time_S;
    stage.run(10);
    expect(game()._Count_Down._Time_S).toBe(left);
    press(_Pause, 'btn_Continue');
    stage.run(2);
    // Only the two seconds after the pause count, not the ten within it.
    expect(game()._Count_Down._Time_S).toBe(left - 2);
    expect(textOf('lbl_Tips')).toBe('躲藏倒计时：');
    stage.run(14);
    expect(textOf('lbl_Tips')).toBe('开始抓人喽！！！');
    tap(game()._view.btn_Pause);
    stage.run(1);
    const old = game();
    press(_Pause, 'btn_PlayAgain');
    stage.run(0.2);
    // The restart builds a new scene on the same level, and its setup clears the chosen role.
    expect([old.node.valid, game() !== old, data._Select_Level_Index, data._Cur_My_Role_Id]).toEqual([
      false,
      true,
      2,
      0,
    ]);
  });
});
