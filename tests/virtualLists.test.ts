/*
 * Checks that a row taken over by another item in a virtual list shows nothing left from the
 * earlier one. Saved levels, snacks, skins and a ranking are filled in once; then each case opens
 * a window, resizes and scrolls it, and compares the active rows with rows newly created for the
 * same index. Both are flattened by `looks` into nested arrays, so a failure shows which text,
 * picture or position differs.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { SnackCfg } from '../src/core/save/SnackCfg';
import { StorageData } from '../src/core/save/StorageData';
import { importBundle, Label, type Node, Sprite, stage } from '../src/engine';
import { type Com, create, List } from '../src/gui';
import { RankDailySystem } from '../src/menu/rankings/ScoreRank';
import { SkinSystem } from '../src/menu/skins/SkinSystem';
import { open, windowOf } from '../src/menu/windowTouches';
import { registerAll } from '../src/start/registry';
import { startAnew } from '../src/start/startAnew';

const { Main, RiverChallenge } = GameTypeDef;

registerAll();
await importBundle('bundle1');

beforeAll(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
  for (let level = 1; level <= 30; level++) StorageData.setGameTypeLevelState(RiverChallenge, level);
  // Reaches 200 so that the case with levels 181 to 240 has rows on both sides of the border: 181
  // to 200 have a state set here, 201 to 240 have none.
  for (let level = 1; level <= 200; level++) StorageData.setGameTypeLevelState(Main, level);
  StorageData.playerData.ctInfoMap = SnackCfg.slice(0, 7).map(({ id }, i) => ({ id, num: 1 + (i % 3) }));
  for (const id of [2, 5]) SkinSystem.addSkin(id);
  // Neighbouring rows must differ, or leftovers would go unnoticed. Every third name is empty:
  // player 3 has none, player 4 has one. Scores fall from 160 to 4.
  RankDailySystem.levelRankList = Array.from({ length: 40 }, (_, i) => ({
    uid: `player ${i}`,
    nname: i % 3 ? `玩家${i}` : '',
    score: 160 - 4 * i,
    aUrl: '',
  }));
}, 60000);

/** All that can be seen of a row: texts, pictures, and where they stand. */
function looks(at: Node): unknown[] {
  const label = at.get(Label);
  const shown = [at.get(Sprite)?.picture?.name, label && [label.text, label.color, label.cut, label.size]];
  const place = [at.x, at.y, at.width, at.height, at.scaleX, at.opacity].map(Math.round);
  // The order matters to the test below: the name, then six numbers of place if there is a parent,
  // then picture, label and children. Inactive children are left out, since they can't be seen.
  return [at.name, ...(at.parent ? place : []), ...shown, at.children.filter(({ active }) => active).map(looks)];
}

const lists = (of: Com): List<Com>[] =>
  of.children.flatMap((child) => (child instanceof List && child.virtual ? [child as unknown as List<Com>] : []));

test.each([
  ['LevelSelectUI', { gameType: RiverChallenge }],
  ['LevelSelectUI', { gameType: Main, minLevel: 181, maxLevel: 240, length: 60 }],
  ['MainLevelSelectUI', undefined],
  ['SkinUI', undefined],
  ['SnackPanelUI', undefined],
  ['RankUI', undefined],
  ['RankDailyUI', undefined],
] as const)('%s: a row that was used before looks like a new one, scrolled and on a screen that grew', (name, data) => {
  stage.resize(750, 1000);
  open(name, data);
  const [list] = lists(windowOf(name).contentPane as Com);
  const seen = new Set<number>();
  const check = () => {
    stage.run(0.2);
    for (let i = 0; i < list.count; i++) {
      const row = list.rowAt(i);
      // Indexes outside the view may have no row, or one that is switched off.
      if (!row?.node.active) continue;
      seen.add(i);
      const fresh = create(list.row);
      fresh.name = row.name;
      fresh.setSize(row.width, row.height);
      list.renderItem!(i, fresh);
      stage.run(0.05);
      // The row in the list has a parent, so its name and six numbers of place are cut off; the
      // fresh one hangs nowhere and has just its name to drop. Both then start at the picture.
      expect(looks(row.node).slice(7), `row ${i}`).toEqual(looks(fresh.node).slice(1));
    }
  };
  check();
  for (const height of [1000, 1334, 1624, 1000]) {
    stage.resize(750, height);
    check();
    for (const share of [1, 0.3, 0.6, 0]) {
      // With 60 items this goes to 59, 18, 35 and 0, so rows are reused in both directions.
      list.scrollTo(Math.round(share * (list.count - 1)));
      check();
    }
  }
  // Without this the test could pass having compared few rows or none.
  expect([0, list.count - 1].every((i) => seen.has(i))).toBe(true);
});
