/*
 * Collects the game's prefabs, pictures, sounds, opening figure and order table under the paths by
 * which they are loaded. Most paths are composed from a folder or an event's name and a number, so
 * the ranges follow the limits in WuGui_Data and the rows of the order table. Importing it also
 * registers a callback that puts the orders into the shared data.
 */
import { effect } from '../../art/sound/sounds';
import type { BundleContent, Clip, Picture, Prefab } from '../../engine';
import { GameData_Mgr } from '../../store/mgr/GameData_Mgr';
import { bag, openingBag } from './bags';
import { bagPrefab } from './Gift_Bag_One';
import { gamePrefab } from './gamePrefab';
import { orderPrefab } from './Order_One';
import { bagCount, digit, orderCard, orderKey } from './orders';
import { endPrefab } from './Scene_Game_End_WuGui';
import { climbs } from './Scene_Game_WuGui';
import { turtle } from './turtles';
import { selectPrefab } from './UI_Select_Order';
import { EVENT_WUGUI, WuGui_Data } from './WuGui_Data';
import { turtlePrefab } from './WuGui_One';
import { WuGui_Order } from './WuGui_Order';

const { data: orders } = WuGui_Order;
const prefabs: Readonly<Record<string, readonly Prefab[]>> = {
  game: [gamePrefab, endPrefab, selectPrefab],
  components: [orderPrefab, turtlePrefab, bagPrefab],
};

/**
 * Counts from 1, as turtles and bags do: 3 gives 1, 2, 3. Digits and sound steps add their 0
 * themselves.
 */
const upTo = (n: number) => Array.from({ length: n }, (_, i) => i + 1);
/**
 * The folder is joined to the key without a separator: 'icon/' and 3 give `images/WuGui/icon/3`,
 * 'order/x' and 18 give `images/WuGui/order/x18`.
 */
const pictures = <K extends number>(folder: string, keys: readonly K[], make: (key: K) => Picture) =>
  Object.fromEntries(keys.map((key) => [`images/WuGui/${folder}${key}`, make(key)]));

const picture: Record<string, Picture> = {
  ...pictures('icon/', upTo(WuGui_Data.Instance._Max_WuGui_Id), turtle),
  ...pictures('gift_Bag/', upTo(WuGui_Data.Instance._Max_Bag_Id), bag),
  ...pictures('order/Order_', [0, 1, 2], orderCard),
  ...pictures('order/btn_Order_', [0, 1], (isVideo) => orderKey(isVideo === 1)),
  ...pictures('order/x', [...new Set(orders.map(({ gift_count }) => gift_count))], bagCount),
  ...pictures('num/', [0, ...upTo(9)], digit),
};

/** What a chain plays sounds higher with each step. */
const rising: Record<string, Clip> = Object.fromEntries(
  [...Object.values(EVENT_WUGUI), 'Match'].flatMap((name) =>
    [0, ...upTo(climbs)].map((step) => [
      `audio/WuGui/${name}${step ? `+${step}` : ''}`,
      effect(name === 'Match' ? 'xiaowan' : name, step)!,
    ]),
  ),
);

// Until this callback has run, `_Arr_Order_Data` is empty: no cards appear and `get_Order_Data`
// finds nothing.
GameData_Mgr.Instance.add(() => {
  WuGui_Data.Instance._Arr_Order_Data = orders;
});

/** Opening bags of turtles, to fill orders with them. */
export default {
  prefab: Object.fromEntries(
    Object.entries(prefabs).flatMap(([folder, list]) =>
      list.map((prefab) => [`prefab/${folder}/WuGui/${prefab.name}`, prefab]),
    ),
  ),
  json: { 'json/WuGui_Order': WuGui_Order },
  figure: { 'animations/WuGui/03_ske': openingBag },
  picture,
  sound: {
    ...rising,
    'audio/WuGui/PaiFa': effect('PaiFa')!,
    'audio/WuGui/Open_Gift_Bag': effect('Open_Gift_Bag')!,
  },
} satisfies BundleContent;
