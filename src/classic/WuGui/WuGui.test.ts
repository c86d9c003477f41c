/*
 * Plays the game by touches on named nodes and by running the stage's clock, then compares the
 * shared data, the table and the visible labels. `begin` opens the game with an order and a lucky
 * turtle, `wait` runs time until the player is needed or the game is over, and `lay` replaces
 * chance by a known table. Each test starts from a new set-up by `tryClassic`. Where chance
 * matters, the stage is seeded or its random number is fixed.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Label, stage } from '../../engine';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { GAME_TYPE } from '../../store/data/My_Data';
import { type Descriptor, Scene_Data } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { seen, tap, tryClassic } from '../../store/trial';
import content from './bundle';
import { matches } from './rules';
import type { Scene_Game_WuGui } from './Scene_Game_WuGui';
import { GAME_STATE, WuGui_Data } from './WuGui_Data';
import { WuGui_Mgr } from './WuGui_Mgr';

const { _Game_WuGui, _Game_End_WuGui } = Scene_Data.SCENE;
const data = WuGui_Data.Instance;
/**
 * Gives undefined while the scene isn't open, so it also serves as a test for that.
 */
const open = (scene: Descriptor) => Scene_Mgr.Instance.Scene_Handler(scene);
const game = () => open(_Game_WuGui) as Scene_Game_WuGui;
/**
 * Slots are numbered from 1 but stand in this list from 0 on; an empty slot gives 0.
 */
const kinds = () => Array.from({ length: 9 }, (_, i) => game().get_WuGui_One(i + 1)._Id);
const textOf = (name: string) => seen(name)[0].first(Label)!.text;

/**
 * `order` counts the visible keys from 0 and is no id: 1 takes the second order, with 18 bags.
 */
function begin(order = 0, lucky = 10): void {
  Scene_Mgr.Instance.Show_Scene(_Game_WuGui);
  stage.run(0.5);
  tap('btn_Order', order);
  tap(`WuGui_${lucky}`);
  tap('btn_OK');
}

/** Until the player may deal, or has to choose, or the game is over. */
function wait(): void {
  const waits = () =>
    game()._Game_State !== GAME_STATE.PaiFa_Start && !seen('btn_Order').length && !open(_Game_End_WuGui);
  // At most 200 steps of 0.1, or 20 seconds of play. A game that hangs then fails at the
  // expectation below instead of looping for ever.
  for (let i = 0; i < 200 && waits(); i++) stage.run(0.1);
  expect(waits()).toBe(false);
}

/** Puts turtles on the table; 0 leaves a slot empty. */
function lay(table: readonly number[]): void {
  for (const [i, kind] of table.entries()) {
    const one = game().get_WuGui_One(i + 1);
    // There is no picture for kind 0, so an empty slot borrows that of kind 1 before its `_Id` is
    // put back to 0.
    one.init_Data(kind || 1);
    one._Id = kind;
    // The scene keeps its own list of kinds, in which -1 marks an empty slot; both records have to
    // agree.
    game()._Arr_WuGui_Id_In_Game[i] = kind || -1;
  }
}

beforeEach(() => tryClassic(GAME_TYPE.WuGui, 'WuGui', content));

describe('matches', () => {
  const line = 'SanLian';
  it.each([
    ['rows before columns', '111111111', [`${line} 123`, `${line} 456`, `${line} 789`]],
    ['a column, and the rest as a pair', '123143152', [`${line} 147`, 'Peng 29', 'Peng 36']],
    ['no line: the third stays', '100011000', ['Peng 15']],
    ['two pairs of one kind', '110000011', ['Peng 12', 'Peng 89']],
    ['a lucky pair is no wish', '090000090', ['Peng 28']],
    ['lucky ones in a line', '900090009', [`${line} 159`]],
    ['the odd lucky one', '990900000', ['Peng 12', 'XuYuan 4']],
    ['nothing', '123456780', []],
  ])('%s', (_, table, expected) => {
    // The digits are slots 1 to 9, row by row, and 9 is the lucky kind. In 123143152 the ones fill
    // the column 1, 4, 7; of the rest, the twos pair up in 2 and 9 and the threes in 3 and 6.
    const found = matches([...table].map(Number), 9);
    expect(found.map(({ event, slots }) => `${event} ${slots.join('')}`)).toEqual(expected);
  });
});

it('finds orders by number, and begins anew without forgetting the last order', () => {
  // The ids run from 1 to 5, so 0 and 6 find nothing.
  const names = [0, 3, 6].map((id) => WuGui_Mgr.Instance.get_Order_Data(id)?.gift_count);
  expect(names).toEqual([undefined, 36, undefined]);
  // Values other than 0, so that the zeros below can only come from `clear`.
  Object.assign(data, {
    _Select_Order_Gift_Count: 18,
    _ShouJi_WuGui_Count: 4,
    _Bu_Chong_Count: 1,
    _Select_Lucky_Id: 2,
  });
  WuGui_Mgr.Instance.clear();
  expect(data).toMatchObject({
    _Select_Order_Gift_Count: 18,
    _ShouJi_WuGui_Count: 0,
    _Bu_Chong_Count: 0,
    _Select_Lucky_Id: 0,
  });
});

it('offers orders, then asks for a lucky turtle, and a later choice replaces the first', () => {
  Scene_Mgr.Instance.Show_Scene(_Game_WuGui);
  stage.run(0.5);
  expect(seen('btn_Order').length).toBe(3);
  tap('btn_Order', 0);
  // No turtle is chosen yet, so this touch brings the toast and leaves the window open.
  tap('btn_OK');
  expect(textOf('lbl_Msg')).toBe('请选择幸运色~');
  tap('WuGui_2');
  tap('WuGui_7');
  tap('btn_OK');
  stage.run(1.5);
  expect([data._Select_Lucky_Id, textOf('lbl_ShengYu'), seen('btn_OK').length]).toEqual([7, '剩余:9包', 0]);
});

it('deals only when all bags have landed, and once', () => {
  begin();
  // The bags are still on their way, and the state doesn't allow dealing yet.
  tap('btn_PaiFa');
  expect(game()._Arr_Bag_To_Game).toEqual([]);
  wait();
  tap('btn_PaiFa');
  // The first touch has left the dealing state, so the second one must change nothing.
  tap('btn_PaiFa');
  expect([game()._Arr_Bag_To_Game.length, textOf('lbl_ShengYu')]).toEqual([9, '剩余:0包']);
  // The bags have left the tray but none is open yet.
  expect(kinds()).toEqual(Array(9).fill(0));
  stage.run(3.6);
  expect(kinds().every((kind) => kind >= 1 && kind <= 10)).toBe(true);
});

it('collects what matches and pays in bags', () => {
  begin();
  wait();
  // One bag left, which finds a place beside three lines' worth of turtles.
  lay([4, 4, 4, 1, 2, 3, 0, 1, 5]);
  for (const bag of game()._Arr_Bag_ShengYu.splice(1)) bag.node.destroy();
  // The argument is a difference: 9 bags less 8 leave the one that is still in the list.
  game().set_ShengYu_Count(-8);
  tap('btn_PaiFa');
  wait();
  const left = kinds().filter((kind) => kind).length;
  // Eight turtles lay there and one came out of the bag, so those missing from nine have been
  // collected.
  expect(data._ShouJi_WuGui_Count).toBe(9 - left);
  expect(kinds().slice(0, 4)).toEqual([0, 0, 0, 0]);
  // The last bag is spent, the line of fours pays 5 and the pair of ones in slots 4 and 8 pays 1.
  // The turtle that was drawn may add more.
  expect(data._ShengYu_Gift_Bag_Count).toBeGreaterThanOrEqual(6);
  expect(game()._Arr_Bag_ShengYu.length).toBe(data._ShengYu_Gift_Bag_Count);
});

it('pays for an empty table, and then the player may deal', () => {
  begin();
  wait();
  lay([7, 7, 0, 0, 0, 0, 0, 0, 0]);
  game()._Arr_Bag_ShengYu.splice(0);
  game().set_ShengYu_Count(-9);
  // A bag that opens into a lucky turtle leaves nobody behind.
  vi.spyOn(stage, 'random').mockReturnValue(0.99);
  game().bag_To_ShengYu(1, true);
  wait();
  tap('btn_PaiFa');
  stage.run(1);
  wait();
  // The pair of sevens and the lucky turtle make 3 collected. The one bag is used up, then come 1
  // for the pair, 1 for the lucky turtle and 5 for the empty table: 7.
  expect([kinds().every((kind) => !kind), data._ShengYu_Gift_Bag_Count, data._ShouJi_WuGui_Count]).toEqual([
    true,
    7,
    3,
  ]);
  vi.restoreAllMocks();
});

it.each([
  [3, 1],
  // Their tables fill up: with the last bag, and before the bags have run out.
  [1, 0],
  [65, 0],
])('game %i comes to its end by touches, after %i supplements, and the next one begins at nothing', (seed, offered) => {
  stage.seed(seed);
  begin(1, 3);
  let supplements = 0;
  let opened = 0;
  // A deal needs both a bag and an empty slot.
  const canDeal = () => data._ShengYu_Gift_Bag_Count > 0 && kinds().includes(0);
  while (!open(_Game_End_WuGui)) {
    wait();
    if (seen('btn_Order').length) {
      expect(canDeal()).toBe(false);
      supplements++;
      tap('btn_Order', 0);
    } else if (game()._Game_State === GAME_STATE.PaiFa_Start) {
      tap('btn_PaiFa');
      // Read straight after the touch, while the list holds the bags of this deal.
      opened += game()._Arr_Bag_To_Game.length;
    }
  }
  const left = kinds().filter((kind) => kind).length;
  // Each opened turtle is either still on the table or collected, so the two add up to the bags
  // opened.
  expect([supplements, canDeal(), data._ShouJi_WuGui_Count]).toEqual([offered, false, opened - left]);
  stage.run(0.6);
  tap('mask');
  expect([open(_Game_End_WuGui), data._ShouJi_WuGui_Count, seen('btn_Order').length]).toEqual([undefined, 0, 3]);
});

it('draws the last turtle by chance too, even one that leaves the table full', () => {
  stage.seed(1);
  begin(1);
  wait();
  for (let i = 0; i < 40 && kinds().includes(0); i++) {
    // Eight different kinds leave slot 5 free. A new turtle of kinds 1 to 8 makes a pair and 10 is
    // the lucky one, so only kind 9 fills the table; hence the repeated tries.
    lay([1, 2, 3, 4, 0, 5, 6, 7, 8]);
    game().bag_To_ShengYu(1, true);
    wait();
    tap('btn_PaiFa');
    wait();
  }
  expect(kinds()).not.toContain(0);
});

it.each([0, 1])('ends on a full table with %i bags left, and sells none that could not be dealt', (left) => {
  begin();
  wait();
  lay([1, 2, 3, 4, 5, 6, 7, 8, 9]);
  // Sets the count to `left` - 1, and the bag sent next brings it to `left`. For 0 it stands at -1
  // in between.
  game().set_ShengYu_Count(left - 1 - data._ShengYu_Gift_Bag_Count);
  game().bag_To_ShengYu(1, true);
  wait();
  expect([seen('btn_Order').length, open(_Game_End_WuGui)?.node.valid]).toEqual([0, true]);
});

it('stands still while it is paused, and ends when it is left', () => {
  begin();
  wait();
  tap('btn_PaiFa');
  tap('btn_Pause');
  stage.run(0.5);
  const state = game()._Game_State;
  // Ten seconds would be ample for opening the bags if the pause didn't hold the clock.
  stage.run(10);
  expect([game()._Game_State, kinds()]).toEqual([state, Array(9).fill(0)]);
  tap('btn_Continue');
  stage.run(5);
  expect(kinds()).not.toEqual(Array(9).fill(0));
  tap('btn_Pause');
  stage.run(0.5);
  tap('btn_Main');
  // Time enough for anything still pending from the deal to show itself; no end screen may appear
  // after leaving.
  stage.run(20);
  expect([Scene_Mgr.Instance.isOpen, open(_Game_End_WuGui)]).toEqual([false, undefined]);
});

it('gives a paid order with its reward only, and none to a window that is gone', () => {
  // The replacement never calls back, so the reward stays out until the test gives it by hand.
  const asked = vi.spyOn(Ad_Mgr.Instance, 'Show_Ad').mockImplementation(() => {});
  Scene_Mgr.Instance.Show_Scene(_Game_WuGui);
  stage.run(0.5);
  tap('btn_Order', 2);
  expect([seen('btn_Order').length, seen('btn_OK').length]).toEqual([3, 0]);
  tap('btn_Order', 0);
  tap('WuGui_1');
  tap('btn_OK');
  wait();
  // The third argument is the reward's callback. It comes when the free order is already running,
  // whose 9 bags must stay as they are.
  asked.mock.calls[0][2]();
  stage.run(5);
  expect([data._Select_Order_Gift_Count, data._ShengYu_Gift_Bag_Count]).toEqual([9, 9]);
  asked.mockRestore();
});

// The aim is the next multiple of ten above the count, so 40 already aims at 50. Leading zeros
// stay hidden, but a count of 0 still shows its last digit.
it.each([
  [0, 'img_Ge', 10],
  [7, 'img_Ge', 10],
  [40, 'img_Shi img_Ge', 50],
  [105, 'img_Bai img_Shi img_Ge', 110],
])('counts %i turtles into the box, and names the next aim', (count, digits, aim) => {
  data._ShouJi_WuGui_Count = count;
  Scene_Mgr.Instance.Show_Scene(_Game_End_WuGui);
  stage.run(7);
  expect(['img_Bai', 'img_Shi', 'img_Ge'].filter((name) => seen(name).length).join(' ')).toBe(digits);
  expect(seen('Mask_Box')[0].children.length).toBe(count);
  expect(textOf('lbl_Aim')).toContain(` ${aim} `);
});
